using static Id.SYSTEM_TEXT;

/// <summary>The player's club as its sign and the paper under it tell of it. Whoever may change a line finds a pen beside it.</summary>
/// <param name="ae">Where it stands.</param>
/// <param name="layers">Of its lines.</param>
/// <param name="sound">Of a pen.</param>
/// <param name="on_end">After a change: the club is as it should be now, or as the server has it.</param>
public sealed class ClubRules(Qx.AePlayer ae, ClubRules.Layers layers, Id.Se sound, Action on_end)
{
    /// <summary>As everybody may read it, with the pens of the player's position.</summary>
    public void Show()
    {
        if (UserData.Club.BelongClubData is not { } club)
        {
            return;
        }
        ClubSign.Write(ae[layers.Name], club.name ?? "");
        ae[layers.Members].String = GameUtil.Text(CLUB_MEMBER_NUM, club.member_count, club.member_max);
        ae[layers.PolicyLabel].String = MasterData.TextSystem[CLUB_POLICY];
        ae[layers.Policy].String = MasterData.ClubPolicy[club.policy].text;
        ae[layers.ConditionLabel].String = MasterData.TextSystem[CLUB_CONDITION];
        ae[layers.Condition].String = MasterData.ClubEntryCondition[club.condition].name;
        ae[layers.CommentLabel].String = MasterData.TextSystem[CLUB_COMMENT];
        ae[layers.Comment].String = club.comment ?? "";
        foreach (var pen in (ReadOnlySpan<int>)[layers.NamePen, layers.PolicyPen, layers.ConditionPen, layers.CommentPen])
        {
            ae[pen].Visible = UserData.Club.IsEditEnable;
        }
    }

    /// <summary>Changes the line whose pen was taken up.</summary>
    /// <returns>One was.</returns>
    public bool Update()
    {
        Action? edit = ae[layers.NamePen].Tap ? () => ClubDesk.EditName(on_end)
            : ae[layers.PolicyPen].Tap ? () => _ = new DialogClubPolicy(policy => ClubDesk.Edit(on_end, policy: policy), null)
            : ae[layers.ConditionPen].Tap ? () => _ = new DialogClubEntryCondition(condition => ClubDesk.Edit(on_end, condition: condition), null)
            : ae[layers.CommentPen].Tap ? () => ClubDesk.EditComment(on_end)
            : null;
        if (edit != null)
        {
            Sound.Se.Play(sound);
            edit();
        }
        return edit != null;
    }

    public sealed record Layers(
        int Name, int NamePen, int Members, int PolicyLabel, int Policy, int PolicyPen, int ConditionLabel, int Condition, int ConditionPen, int CommentLabel, int Comment, int CommentPen);
}
