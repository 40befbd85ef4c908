using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The room of a club, its members and gifts, as whoever holds which position sees them.</summary>
internal sealed class ClubsPage : Page
{
    public override string Name => "clubs";

    public override void Run(Visit visit)
    {
        using var game = new Tests.LiveGame(visit.Host, visit.Content, visit.English);
        game.EnterHome(Menu);
        game.GrowUp(guided: true);
        var club = Server.Club.All(game.Server.Store)[0];
        _ = game.Ask(new Network.ApiClubEntry(club.info.id));
        game.Await(static done => CallApi.ApiUserClubData(done));
        Say("お茶をいただきに来ました。よろしくお願いします！　座布団はどこですか？", "I came for the tea. Nice to meet you all!");
        _ = game.Ask(new Network.ApiBbsStamp(UserData.Stamp.GetIndex(0).Id));
        var player = game.Server.Players.FindByKey(UserData.UserID!)!;

        game.Wait(days: 1);
        game.Open(Home.SubScene.Club);
        Shoot("member");
        var wall = QxUtil.ScrollList.Get<QxUtil.AeScrollRoll>("ClubBbsArea", "CanvasFit");
        wall.ScrollPos = 1 - ((float)wall.ElmList.TakeWhile(static row => row is not ClubBbsUnRead).Count() / wall.ElmList.Count);
        Shoot("unread");
        wall.ScrollPos = 0;
        game.Type("ClubTop", "Input", visit.English ? "Where are the cushions?" : "座布団、ありました！");
        game.Settle();
        game.Tap("ClubTop", "SendButton");
        Shoot("sent");
        game.Tap("ClubTop", "StampButton");
        game.Settle();
        game.TapEntry("ClubStampList", 2);
        Shoot("stickers");
        game.Tap("StampDialog", "CancelButton");
        game.Settle();
        var note = wall.ElmList.Last(entry => entry is ClubBbsNote { AeElement: not null } note && note.Data.UserId != player.uid);
        game.Tap(note, "OtherChat", "Icon160");
        Shoot("menu");
        game.Host.Tap(note.AeElement!.X - 540, Math.Max(-150, note.AeElement.Y - 84));     // the middle of the menu
        Shoot("mute");
        game.Answer(1);
        Shoot("muted");
        game.Answer(0);
        game.Settle();
        game.Tap("ClubTopButton", "MuteButton");
        Shoot("mute-list");
        game.Tap("ClubMemberDialog2", "CancelButton");
        game.Settle();
        game.Tap("ClubTop", "MemberButton");
        Shoot("members-as-member");

        Appoint(Id.CLUB_POSITION.SUB_LEADER);
        game.Open(Home.SubScene.Club);
        Shoot("deputy");
        game.Open(ClubMember);
        Shoot("members-as-deputy");
        Appoint(Id.CLUB_POSITION.LEADER);
        game.Open(ClubMember);
        Shoot("members-as-leader");
        game.Tap(QxUtil.ScrollList.Get<QxUtil.AeScrollView>("ClubMemberList", "CanvasFit").ElmList.First(entry => ((ClubMemberElement)entry).Data.Id == player.uid), "UserSheet1", "LeaderTakeoverButton");
        Shoot("hand-over");
        game.TapEntry("ClubPositionTakeOverList", 0);
        Shoot("hand-over-question");
        game.Answer(0);
        game.Settle();
        game.Tap("ClubMemberButton", "LeavingButton");
        Shoot("leave");
        game.Answer(0);
        game.Settle();

        game.Open(ClubGift);
        Shoot("gifts");
        game.Tap(QxUtil.ScrollList.Get<QxUtil.AeScrollView>("ClubGiftReceiveList", "CanvasFit").ElmList[0], "ItemSheet2", "RcvButton");
        Shoot("gift-received");
        game.CloseAll();
        game.Tap("ClubGift", "SortGiftPurchase");
        Shoot("gifts-to-give");
        game.TapEntry("ClubGiftPurchaseList", 0);
        game.Settle();
        game.Tap("ClubGiftDialog2", "MaxButton");
        Shoot("how-many-gifts");
        game.Tap("ClubGiftDialog2", "BuyButton");
        game.Settle();
        Shoot("nothing-left-to-give");

        _ = game.Ask(new Network.ApiClubLeave());
        _ = game.Server.Store.Transact(() => game.Server.Players.Find(player.uid)!.club_left_at = default);
        _ = game.Ask(new Network.ApiClubCreate(visit.English ? "Long Way Home" : "寄り道", visit.English ? "We take the long way." : "いちばん遠い道で帰ります。", 1, (int)Id.CLUB_ENTRY_CONDITION.APPLICATION));
        game.Await(static done => CallApi.ApiUserClubData(done));
        game.Open(Home.SubScene.Club);
        Shoot("founded");
        game.Open(ClubMember);
        Shoot("alone");
        game.Tap("ClubMemberButton", "DissolutionButton");
        Shoot("disband");
        game.Answer(0);
        game.Settle();
        game.Open(ClubGift);
        Shoot("no-gifts");
        game.Pass(TimeSpan.FromHours(2));
        _ = game.Server.Store.Transact(() => Server.Club.Find(game.Server.Store, UserData.Club.BelongClubData!.id)!.info.condition = (int)Id.CLUB_ENTRY_CONDITION.FREE);
        game.Open(Home.SubScene.Club);
        game.Open(Menu);
        game.Pass(TimeSpan.FromMinutes(10));
        game.Open(Home.SubScene.Club);
        Shoot("first-evening");

        void Appoint(Id.CLUB_POSITION position)
        {
            _ = game.Server.Store.Transact(() =>
            {
                var members = Server.Club.Find(game.Server.Store, club.info.id)!.members;
                var (own, other) = (members.Find(member => member.uid == player.uid)!, members.Find(member => member.position == (int)position)!);
                return (own.position, other.position) = (other.position, own.position);
            });
            game.Await(static done => CallApi.ApiUserClubData(done));
        }

        void Say(string ja, string en) => _ = game.Ask(new Network.ApiBbsPost(visit.English ? en : ja));

        void Shoot(string picture) => visit.Shoot(game, picture);
    }
}
