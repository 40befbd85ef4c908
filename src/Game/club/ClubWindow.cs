using static Id.SYSTEM_TEXT;

namespace Popup;

/// <summary>Every window in which a club asks or tells something.</summary>
public static class ClubWindow
{
    // --- joining, applying, invitations ---

    public static YesNoWindow CreateEntry(string club, Action? on_no, Action? on_yes) => Ask(CLUB_ENTRY_TITLE, CLUB_ENTRY_TEXT, on_no, on_yes, club);

    public static OkWindow CreateEntryComplete(string club, Action? on_end) => Tell(CLUB_ENTRY_TITLE, CLUB_ENTRY_COMPLETE, on_end, club);

    public static OkWindow CreateEntryTime(Action? on_end) => Tell(CLUB_ENTRY_TITLE, CLUB_ENTRY_ERROR_TIME, on_end, LeaveTime);

    public static YesNoWindow CreateApplication(string club, Action? on_no, Action? on_yes)
        => Ask(CLUB_APPLICATION_APPROVE_TITLE, CLUB_APPLICATION_APPROVE_TEXT, on_no, on_yes, club);

    public static OkWindow CreateApplicationComplete(string club, Action? on_end) => Tell(CLUB_APPLICATION_APPROVE_TITLE, CLUB_APPLICATION_APPROVE_COMPLETE, on_end, club);

    public static YesNoWindow CreateApplicationCancel(string club, Action? on_no, Action? on_yes)
        => Ask(CLUB_APPLICATION_CANCEL_TITLE, CLUB_APPLICATION_CANCEL_TEXT, on_no, on_yes, club);

    public static OkWindow CreateApplicationCancelComplete(string club, Action? on_end)
        => Tell(CLUB_APPLICATION_CANCEL_TITLE, CLUB_APPLICATION_CANCEL_COMPLETE, on_end, club);

    public static OkWindow CreateApplicationAlreadyOther(Action? on_end) => Tell(CLUB_APPLICATION_ALREADY_OTHER_TITLE, CLUB_APPLICATION_ALREADY_OTHER_TEXT, on_end);

    public static OkWindow CreateApplicationMemberMax(Action? on_end) => Tell(CLUB_APPLICATION_MEMBER_MAX_TITLE, CLUB_APPLICATION_MEMBER_MAX_TEXT, on_end);

    public static ThreeWindow CreateInvitationApprove(string club, Action? on_cancel, Action? on_regect, Action? on_yes) => ThreeWindow.Create(
        MasterData.TextSystem[COMMON_CONFIRM_CAPTION], GameUtil.Text(CLUB_INVITATION_APPROVE_TEXT, club),
        MasterData.TextSystem[COM_CANCEL], MasterData.TextSystem[COM_REJECT], MasterData.TextSystem[COM_APPROVAL], on_cancel, on_regect, on_yes, "");

    public static OkWindow CreateInvitationApproveComplete(string club, Action? on_end) => Tell(COMMON_CONFIRM_CAPTION, CLUB_INVITATION_APPROVE_COMPLETE, on_end, club);

    public static OkWindow CreateInvitationApproveRejectComplete(string club, Action? on_end) => Tell(COMMON_CONFIRM_CAPTION, CLUB_INVITATION_REGECT_CPMPLETE, on_end, club);

    // --- founding ---

    public static OkWindow CreateClubCreateEmpty(Action? on_end) => Tell(CLUB_NAME_EMPTY_TITLE, CLUB_NAME_EMPTY_TEXT, on_end);

    public static YesNoWindow CreateClubCreate(Action? on_no, Action? on_yes) => Ask(CLUB_CREATE_TITLE, CLUB_CREATE_TEXT, on_no, on_yes);

    public static OkWindow CreateClubCreateComplete(string club_name, Action? on_end) => Tell(CLUB_CREATE_COMPLETE_TITLE, CLUB_CREATE_COMPLETE_TEXT, on_end, club_name);

    public static OkWindow CreateClubCreateTime(Action? on_end) => Tell(CLUB_CREATE_TITLE, CLUB_CREATE_ERROR_TIME, on_end, LeaveTime);

    public static OkWindow CreateClubCreateDouble(Action? on_end) => Tell(CLUB_CREATE_DOUBLE_TITLE, CLUB_CREATE_DOUBLE_TEXT, on_end);

    public static OkWindow CreateClubCreateNG(Action? on_end) => Tell(CLUB_CREATE_NG_TITLE, CLUB_CREATE_NG_TEXT, on_end);

    // --- name and comment ---

    public static OkWindow CreateChangeNameDouble(Action? on_end) => Tell(CLUB_NAME, CLUB_CREATE_DOUBLE_TEXT, on_end);

    public static OkWindow CreateChangeNameNG(Action? on_end) => Tell(COMMON_CONFIRM_CAPTION, CLUB_CREATE_NG_TEXT, on_end);

    public static OkWindow CreateChangeCommentNG(Action? on_end) => Tell(CLUB_COMMENT, CLUB_CREATE_NG_TEXT, on_end);

    // --- those who want to join the player's club ---

    public static YesNoWindow CreateUserApplicationApprove(string username, Action? on_no, Action? on_yes)
        => Ask(CLUB_USER_APPLICATION_APPROVE_TITLE, CLUB_USER_APPLICATION_APPROVE_TEXT, on_no, on_yes, username);

    public static OkWindow CreateUserApplicationApproveComplete(string username, Action? on_end)
        => Tell(CLUB_USER_APPLICATION_APPROVE_TITLE, CLUB_USER_APPLICATION_APPROVE_COMPLETE, on_end, username);

    public static YesNoWindow CreateUserApplicationRegect(string username, Action? on_no, Action? on_yes)
        => Ask(CLUB_USER_APPLICATION_REGECT_TITLE, CLUB_USER_APPLICATION_REGECT_TEXT, on_no, on_yes, username);

    public static OkWindow CreateUserApplicationRegectComplete(string username, Action? on_end) => OkWindow.Create(
        MasterData.TextSystem[CLUB_USER_APPLICATION_REGECT_TITLE], GameUtil.Text(CLUB_USER_APPLICATION_REGECT_COMPLETE, username),
        MasterData.TextSystem[CLUB_USER_APPLICATION_REGECT_CAUTION], on_end);

    public static OkWindow CreateUserApplicationMemberMax(Action? on_end) => OkWindow.Create(
        MasterData.TextSystem[CLUB_USER_APPLICATION_MEMBER_MAX_TITLE], MasterData.TextSystem[CLUB_USER_APPLICATION_MEMBER_MAX_TEXT],
        MasterData.TextSystem[CLUB_USER_APPLICATION_MEMBER_MAX_CAUTION], on_end);

    public static OkWindow CreateUserApplicationCancel(Action? on_end) => Tell(CLUB_USER_APPLICATION_CANCEL_TITLE, CLUB_USER_APPLICATION_CANCEL_TEXT, on_end);

    public static OkWindow CreateUserApplicationAlreadyMy(Action? on_end) => Tell(CLUB_USER_APPLICATION_ALREADY_MY_TITLE, CLUB_USER_APPLICATION_ALREADY_MY_TEXT, on_end);

    public static OkWindow CreateUserApplicationAlredyOther(Action? on_end)
        => Tell(CLUB_USER_APPLICATION_ALREADY_OTHER_TITLE, CLUB_USER_APPLICATION_ALREADY_OTHER_TEXT, on_end);

    public static YesNoWindow CreateInvitation(string username, Action? on_no, Action? on_yes) => Ask(CLUB_INVITATION_TITLE, CLUB_INVITATION_TEXT, on_no, on_yes, username);

    public static OkWindow CreateInvitationComplete(string username, Action? on_end) => Tell(CLUB_INVITATION_TITLE, CLUB_INVITATION_COMPLETE, on_end, username);

    // --- membership and positions ---

    public static OkWindow CreateLeft(string? club, Action? on_end) => Tell(CLUB_LEAVE_TITLE, CLUB_LEFT, on_end, club ?? "");

    public static YesNoWindow CreatePositionTakeOverConfirm(int position, string username, Action? on_no, Action? on_yes) => YesNoWindow.Create(
        GameUtil.Text(CLUB_POSITION_TAKE_OVER_CONFIRM_TITLE, Position(position)), GameUtil.Text(CLUB_POSITION_TAKE_OVER_CONFIRM_TEXT, username, Position(position)), on_no, on_yes);

    public static OkWindow CreatePositionTakeOverComplete(int position, string username, Action? on_end) => OkWindow.Create(
        GameUtil.Text(CLUB_POSITION_TAKE_OVER_CONFIRM_TITLE, Position(position)), GameUtil.Text(CLUB_POSITION_TAKE_OVER_COMPLETE, username, Position(position)), on_end);

    public static OkWindow CreateChangePosition(int position, string username, Action? on_end)
        => Tell(CLUB_CHANGE_POSITION_TITLE, CLUB_CHANGE_POSITION_TEXT, on_end, Position(position), username);

    public static YesNoWindow CreateClubMemberRegect(string username, Action? on_no, Action? on_yes)
        => Ask(COMMON_CONFIRM_CAPTION, CLUB_MEMBER_REGECT_TEXT, on_no, on_yes, username);

    public static OkWindow CreateClubMemberRegectComplete(string username, Action? on_end) => Tell(COMMON_CONFIRM_CAPTION, CLUB_MEMBER_REGECT_COMPLETE, on_end, username);

    public static YesNoWindow CreateLeave(Action? on_no, Action? on_yes) => Ask(CLUB_LEAVE_TITLE, CLUB_LEAVE_TEXT, on_no, on_yes, LeaveTime);

    public static OkWindow CreateLeaveComplete(Action? on_end) => Tell(CLUB_LEAVE_TITLE, CLUB_LEAVE_COMPLETE, on_end);

    public static YesNoWindow CreateDissolution(Action? on_no, Action? on_yes) => Ask(CLUB_DISSOLUTION_TITLE, CLUB_DISSOLUTION_TEXT, on_no, on_yes, LeaveTime);

    public static OkWindow CreateDissolutionComplete(string club_name, Action? on_end) => Tell(CLUB_DISSOLUTION_TITLE, CLUB_DISSOLUTION_COMPLETE, on_end, club_name);

    // --- board and gifts ---

    public static YesNoWindow CreateMute(string username, Action? on_no, Action? on_yes) => Ask(COMMON_CONFIRM_CAPTION, CLUB_MUTE_TEXT, on_no, on_yes, username);

    public static OkWindow CreateMuteComplete(string username, Action? on_end) => Tell(COMMON_CONFIRM_CAPTION, CLUB_MUTE_COMPLETE, on_end, username);

    public static YesNoWindow CreateMuteCancel(string username, Action? on_no, Action? on_yes) => Ask(COMMON_CONFIRM_CAPTION, CLUB_MUTE_CANCEL_TEXT, on_no, on_yes, username);

    public static OkWindow CreateBlockCancelComplete(string username, Action? on_end) => Tell(COMMON_CONFIRM_CAPTION, CLUB_MUTE_CANCEL_COMPLETE, on_end, username);

    public static YesNoWindow CreateReport(string username, Action? on_no, Action? on_yes) => Ask(COMMON_CONFIRM_CAPTION, CLUB_MUTE_REPORT_TEXT, on_no, on_yes, username);

    public static OkWindow CreateReportComplete(string username, Action? on_end) => Tell(COMMON_CONFIRM_CAPTION, CLUB_MUTE_REPORT_COMPLETE, on_end, username);

    public static OkWindow CreateGiftReceiveErrorLimit(Action? on_end) => Tell(CLUB_GIFT_RECEIVE_TITLE, CLUB_GIFT_RECEIVE_ERROR_LIMIT_TEXT, on_end);

    public static OkWindow CreateGiftReceiveErrorAlready(Action? on_end) => Tell(CLUB_GIFT_RECEIVE_TITLE, CLUB_GIFT_RECEIVE_ERROR_ALREADY_TEXT, on_end);

    /// <summary>Hours from one club to the next.</summary>
    private static string LeaveTime => $"{MasterData.Constants[Id.CONSTANTS.CLUB_LEAVE_TIME]}";

    private static string Position(int position) => MasterData.ClubPosition[position].name;

    private static YesNoWindow Ask(Id.SYSTEM_TEXT title, Id.SYSTEM_TEXT text, Action? on_no, Action? on_yes, params object[] values)
        => YesNoWindow.Create(MasterData.TextSystem[title], GameUtil.Text(text, values), on_no, on_yes);

    private static OkWindow Tell(Id.SYSTEM_TEXT title, Id.SYSTEM_TEXT text, Action? on_end, params object[] values)
        => OkWindow.Create(MasterData.TextSystem[title], GameUtil.Text(text, values), on_end);
}
