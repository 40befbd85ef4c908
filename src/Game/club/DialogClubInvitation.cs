using Network;
using Popup;

/// <summary>People whom the player knows and who belong to no club. A tap asks one of them to join.</summary>
/// <param name="people">Whom the player knows.</param>
/// <param name="on_end">Somebody was asked, or things have changed meanwhile: the screen draws itself anew.</param>
public sealed class DialogClubInvitation(Api.CommonOtherUserResultData[] people, Action on_end)
    : DialogClubMembers(MasterData.TextSystem[Id.SYSTEM_TEXT.CLUB_INVITATION_TITLE], Id.SYSTEM_TEXT.CLUB_INVITATION_NONE, "ClubInvitationList", null)
{
    protected override IEnumerable<Api.CommonOtherUserResultData> Members => people;

    /// <summary>Finds out whom the player knows: those whom he follows, then those who lend cards.</summary>
    public static void Open(Action on_end) => CallApi.ApiUserFollowList(() => WebUtility.Connect(new ApiGetSupportList(), result => _ = new DialogClubInvitation(
        [
            .. UserData.Follow.Values.Select(static follow => follow.User).Concat(result.users ?? []).DistinctBy(static user => user.id)
                .Where(static user => string.IsNullOrEmpty(user.club) && !UserData.Club.IsAtDoor(user.id)),
        ],
        on_end)));

    protected override void Choose(Api.CommonOtherUserResultData member) => ClubWindow.CreateInvitation(member.name ?? "", null, () =>
    {
        Close(false);
        ClubDesk.Ask(new ApiClubInvitation(member.id), _ =>
        {
            UserData.Club.AddInvitation(member);
            ClubWindow.CreateInvitationComplete(member.name ?? "", on_end);
        }, on_end);
    });
}
