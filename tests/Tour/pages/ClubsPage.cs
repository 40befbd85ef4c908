using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The room of a club, its members and gifts, as whoever holds which position sees them.</summary>
internal sealed class ClubsPage : GamePage
{
    public override string Name => "clubs";

    protected override void Play()
    {
        EnterGrown(guided: true);
        var club = Server.Club.All(game_.Server.Store)[0];
        _ = game_.Ask(new Network.ApiClubEntry(club.info.id));
        game_.Await(static done => CallApi.ApiUserClubData(done));
        Say("お茶をいただきに来ました。よろしくお願いします！　座布団はどこですか？", "I came for the tea. Nice to meet you all!");
        _ = game_.Ask(new Network.ApiBbsStamp(UserData.Stamp.GetIndex(0).Id));
        var player = game_.Server.Players.FindByKey(UserData.UserID!)!;

        game_.Wait(days: 1);
        game_.Open(Home.SubScene.Club);
        Shoot("member");
        var wall = QxUtil.ScrollList.Get<QxUtil.AeScrollRoll>("ClubBbsArea", "CanvasFit");
        wall.ScrollPos = 1 - ((float)wall.ElmList.TakeWhile(static row => row is not ClubBbsUnRead).Count() / wall.ElmList.Count);
        Shoot("unread");
        wall.ScrollPos = 0;
        game_.Type("ClubTop", "Input", visit_.English ? "Where are the cushions?" : "座布団、ありました！");
        game_.Settle();
        Tap("ClubTop", "SendButton", "sent");
        game_.Tap("ClubTop", "StampButton");
        game_.Settle();
        game_.TapEntry("ClubStampList", 2);
        Shoot("stickers");
        game_.Tap("StampDialog", "CancelButton");
        game_.Settle();
        var note = wall.ElmList.Last(entry => entry is ClubBbsNote { AeElement: not null } note && note.Data.UserId != player.uid);
        game_.Tap(note, "OtherChat", "Icon160");
        Shoot("menu");
        game_.Host.Tap(note.AeElement!.X - 540, Math.Max(-150, note.AeElement.Y - 84));     // the middle of the menu
        Shoot("mute");
        game_.Answer(1);
        Shoot("muted");
        game_.Answer(0);
        game_.Settle();
        Tap("ClubTopButton", "MuteButton", "mute-list");
        game_.Tap("ClubMemberDialog2", "CancelButton");
        game_.Settle();
        Tap("ClubTop", "MemberButton", "members-as-member");

        Appoint(Id.CLUB_POSITION.SUB_LEADER);
        game_.Open(Home.SubScene.Club);
        Shoot("deputy");
        game_.Open(ClubMember);
        Shoot("members-as-deputy");
        Appoint(Id.CLUB_POSITION.LEADER);
        game_.Open(ClubMember);
        Shoot("members-as-leader");
        game_.Tap(QxUtil.ScrollList.Get<QxUtil.AeScrollView>("ClubMemberList", "CanvasFit").ElmList.First(entry => ((ClubMemberElement)entry).Data.Id == player.uid), "UserSheet1", "LeaderTakeoverButton");
        Shoot("hand-over");
        game_.TapEntry("ClubPositionTakeOverList", 0);
        Shoot("hand-over-question");
        game_.Answer(0);
        game_.Settle();
        Tap("ClubMemberButton", "LeavingButton", "leave");
        game_.Answer(0);
        game_.Settle();

        game_.Open(ClubGift);
        Shoot("gifts");
        game_.Tap(QxUtil.ScrollList.Get<QxUtil.AeScrollView>("ClubGiftReceiveList", "CanvasFit").ElmList[0], "ItemSheet2", "RcvButton");
        Shoot("gift-received");
        game_.CloseAll();
        Tap("ClubGift", "SortGiftPurchase", "gifts-to-give");
        game_.TapEntry("ClubGiftPurchaseList", 0);
        game_.Settle();
        Tap("ClubGiftDialog2", "MaxButton", "how-many-gifts");
        game_.Tap("ClubGiftDialog2", "BuyButton");
        game_.Settle();
        Shoot("nothing-left-to-give");

        _ = game_.Ask(new Network.ApiClubLeave());
        _ = game_.Server.Store.Transact(() => game_.Server.Players.Find(player.uid)!.club_left_at = default);
        _ = game_.Ask(new Network.ApiClubCreate(visit_.English ? "Long Way Home" : "寄り道", visit_.English ? "We take the long way." : "いちばん遠い道で帰ります。", 1, (int)Id.CLUB_ENTRY_CONDITION.APPLICATION));
        game_.Await(static done => CallApi.ApiUserClubData(done));
        game_.Open(Home.SubScene.Club);
        Shoot("founded");
        game_.Open(ClubMember);
        Shoot("alone");
        Tap("ClubMemberButton", "DissolutionButton", "disband");
        game_.Answer(0);
        game_.Settle();
        game_.Open(ClubGift);
        Shoot("no-gifts");
        game_.Pass(TimeSpan.FromHours(2));
        _ = game_.Server.Store.Transact(() => Server.Club.Find(game_.Server.Store, UserData.Club.BelongClubData!.id)!.info.condition = (int)Id.CLUB_ENTRY_CONDITION.FREE);
        game_.Open(Home.SubScene.Club);
        game_.Open(Menu);
        game_.Pass(TimeSpan.FromMinutes(10));
        game_.Open(Home.SubScene.Club);
        Shoot("first-evening");

        void Appoint(Id.CLUB_POSITION position)
        {
            _ = game_.Server.Store.Transact(() =>
            {
                var members = Server.Club.Find(game_.Server.Store, club.info.id)!.members;
                var (own, other) = (members.Find(member => member.uid == player.uid)!, members.Find(member => member.position == (int)position)!);
                return (own.position, other.position) = (other.position, own.position);
            });
            game_.Await(static done => CallApi.ApiUserClubData(done));
        }

        void Say(string ja, string en) => _ = game_.Ask(new Network.ApiBbsPost(visit_.English ? en : ja));
    }
}
