/// <summary>Who could take over a position. It asks and changes nothing itself.</summary>
/// <param name="pos">What is handed over.</param>
/// <param name="on_end">Gets who is chosen.</param>
/// <param name="on_cancel">Nobody is.</param>
public sealed class DialogClubPositionTakeOver(Id.CLUB_POSITION pos, Action<long> on_end, Action? on_cancel) : DialogClubMembers(
    GameUtil.Text(Id.SYSTEM_TEXT.CLUB_POSITION_TAKE_OVER_TITLE, MasterData.ClubPosition[(int)pos].name), Id.SYSTEM_TEXT.CLUB_POSITION_TAKE_OVER_NONE, "ClubPositionTakeOverList", on_cancel)
{
    protected override IEnumerable<Network.Api.CommonOtherUserResultData> Members => UserData.Club.MemberList!.Values
        .Where(member => member.Position != (int)Id.CLUB_POSITION.LEADER && member.Position != (int)pos && member.Id != UserData.Club.UserID)
        .Select(static member => member.Res);

    protected override void Choose(Network.Api.CommonOtherUserResultData member)
    {
        OnCancel = OnEnd = null;
        on_end(member.id);
        Close(false);
    }
}
