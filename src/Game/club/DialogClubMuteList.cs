/// <summary>The members whose posts the player doesn't see. A tap brings them back.</summary>
/// <param name="on_end">However it is closed.</param>
public sealed class DialogClubMuteList(Action? on_end)
    : DialogClubMembers(MasterData.TextSystem[Id.SYSTEM_TEXT.CLUB_MUTE_LIST_TITLE], Id.SYSTEM_TEXT.CLUB_MUTE_LIST_NONE, "ClubMuteList", on_end)
{
    protected override IEnumerable<Network.Api.CommonOtherUserResultData> Members
        => (UserData.Club.MuteUserIdList ?? []).Select(static id => UserData.Club.MemberList?.Find(id)?.Res).OfType<Network.Api.CommonOtherUserResultData>();

    protected override void Choose(Network.Api.CommonOtherUserResultData member) => Popup.ClubWindow.CreateMuteCancel(member.name ?? "", null, () =>
        ClubDesk.Ask(new Network.ApiBbsMuteCancel(member.id), _ =>
        {
            UserData.Club.MuteUserIdList?.Remove(member.id);
            SetupList();
        }, SetupList));
}
