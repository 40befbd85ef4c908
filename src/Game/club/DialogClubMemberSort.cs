using Pictures = AtlasId.Club;
using static AeId.ClubMemberDialog1;
using static SortUtil;

/// <summary>Orders the members of a club.</summary>
public sealed class DialogClubMemberSort : DialogSort
{
    private static readonly Panel PANEL = new()
    {
        Orders =
        [
            new(SortAscend, (int)eOrderType.Ascending, nameof(Pictures.SortAscend)),
            new(SortDescend, (int)eOrderType.Descending, nameof(Pictures.SortDescend)),
        ],
        Keys =
        [
            new(SortLogin, (int)eSortType.LastLogin, nameof(Pictures.SortLogin)),
            new(SortSeason, (int)eSortType.ClubEntry, nameof(Pictures.SortSeason)),
            new(SortUserLv, (int)eSortType.Lv, nameof(Pictures.SortUserLv)),
            new(SortPower, (int)eSortType.Combat, nameof(Pictures.SortPower)),
        ],
        Ok = OkButton,
        Cancel = CancelButton,
        Reset = SortReset,
        Title = TextTitle,
        Frame = FrmNaka,
    };

    public DialogClubMemberSort(Action? end_action, Action? no_action)
        : base(eList.ClubMember, PANEL, Id.Ae.ClubMemberDialog1, Id.Atlas.Club, end_action, no_action)
    {
    }

    protected override bool Black => true;

    protected override bool BlackTap => GameUtil.DisplayTap;

    protected override void DispIn()
    {
        base.DispIn();
        ae_[AeId.ClubMemberDialog1.Black].Visible = false;
    }
}
