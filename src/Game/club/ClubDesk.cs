using Network;
using static Id.SYSTEM_TEXT;

/// <summary>What the screens of a club have in common: how they ask the server, and how its staff change name, comment, policy and condition.</summary>
public static class ClubDesk
{
    public const int NAME_MAX = 15;
    public const int COMMENT_MAX = 45;

    /// <summary>
    /// Asks for something that a club's members may do. If the server refuses, somebody has changed the player's position since the screen was drawn,
    /// or closed the door behind him: the screen then learns how things stand, and one without a club goes home.
    /// </summary>
    /// <param name="api">The request.</param>
    /// <param name="on_end">Gets the answer.</param>
    /// <param name="on_refused">The screen draws itself anew.</param>
    public static void Ask<T>(Api<T> api, Action<T> on_end, Action on_refused) where T : Api.ResultBodyBase, new()
        => WebUtility.Connect(api, on_end, () => LookAgain(on_refused));

    /// <inheritdoc cref="Ask"/>
    public static void LookAgain(Action on_refused) => CallApi.ApiUserClubData(() =>
    {
        if (UserData.Club.Belong)
        {
            on_refused();
        }
        else
        {
            UIBaseInOut.GoHome();
        }
    });

    /// <summary>Opens a page of the club. Whoever has lost it meanwhile hears so and goes home.</summary>
    public static void Enter(Action show)
    {
        if (UserData.Club.Belong)
        {
            show();
        }
        else
        {
            Popup.ClubWindow.CreateLeft(UserData.Club.LeaveName, UIBaseInOut.GoHome);
        }
    }

    public static void EditName(Action on_end)
    {
        var club = UserData.Club.BelongClubData!;
        _ = new DialogInput1(MasterData.TextSystem[CLUB_NAME_EDIT_TITLE], MasterData.TextSystem[CLUB_NAME_EDIT_TEXT], club.name ?? "", NAME_MAX, name =>
        {
            if (name == "")
            {
                TellEmpty();
            }
            else
            {
                Edit(on_end, name: name);
            }
        }, null);
    }

    public static void EditComment(Action on_end) => _ = new DialogInput3(
        MasterData.TextSystem[CLUB_COMMENT_EDIT_TITLE], MasterData.TextSystem[CLUB_COMMENT_EDIT_TEXT], UserData.Club.BelongClubData!.comment ?? "", COMMENT_MAX,
        comment => Edit(on_end, comment: comment), null);

    /// <summary>Changes what is named and keeps the rest.</summary>
    /// <param name="on_end">The club is as it should be now, or as the server has it.</param>
    public static void Edit(Action on_end, string? name = null, string? comment = null, int? policy = null, int? condition = null)
    {
        var club = UserData.Club.BelongClubData!;
        var send = (Name: name ?? club.name ?? "", Comment: comment ?? club.comment ?? "", Policy: policy ?? club.policy, Condition: condition ?? club.condition);
        Ask(new ApiClubEdit(send.Name, send.Comment, send.Policy, send.Condition), result =>
        {
            if (!result.name_check)
            {
                Popup.ClubWindow.CreateChangeNameDouble(null);
            }
            else if (!result.name_ng_check)
            {
                Popup.ClubWindow.CreateChangeNameNG(null);
            }
            else if (!result.comment_ng_check)
            {
                Popup.ClubWindow.CreateChangeCommentNG(null);
            }
            else if (!result.empty_check)
            {
                TellEmpty();
            }
            else
            {
                (club.name, club.comment, club.policy, club.condition) = send;
                on_end();
            }
        }, on_end);
    }

    private static void TellEmpty() => Popup.OkWindow.Create(MasterData.TextSystem[COMMON_ERROR_CAPTION], MasterData.TextSystem[COM_INPUT_EMPTY_ERROR], null);
}
