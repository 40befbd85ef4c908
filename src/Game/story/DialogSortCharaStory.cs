using static AeId.StorySort;
using static AtlasId.Story;
using static SortUtil;

/// <summary>Orders and filters the stories of the player's cards.</summary>
public sealed class DialogSortCharaStory : DialogSort
{
    private static readonly Panel PANEL = new()
    {
        Orders =
        [
            new(AscendButton, (int)eOrderType.Ascending, SortAscend),
            new(DescendButton, (int)eOrderType.Descending, SortDescend),
        ],
        Keys =
        [
            new(PowerButton, (int)eSortType.Combat, SortPower),
            new(LvButton, (int)eSortType.Lv, SortLv),
            new(RareButton, (int)eSortType.Rare, SortRare),
            new(StarButton, (int)eSortType.Rank, SortStar),
            new(TrainButton, (int)eSortType.Dicipline, SortTrain),
            new(TrustButton, (int)eSortType.Trust, SortTrust),
            new(FormationButton, (int)eSortType.Team, SortForm),
            new(NameButton, (int)eSortType.Name, SortName),
            new(GetButton, (int)eSortType.Get, SortGet),
            new(HpButton, (int)eSortType.Hp, SortHp),
            new(PowerNormalButton, (int)eSortType.Atk, SortPowerNormal),
            new(PowerSkillButton, (int)eSortType.SkillAtk, SortPowerSkill),
            new(GuardNormalButton, (int)eSortType.Def, SortGuardNormal),
            new(GuardSkillButton, (int)eSortType.SkillDef, SortGuardSkill),
        ],
        Filters =
        [
            new(FowardButton, (int)eFilterType.Front, SortForward),
            new(MiddleButton, (int)eFilterType.Middle, SortMiddle),
            new(RearButton, (int)eFilterType.Rear, SortBack),
            new(DayButton, (int)eFilterType.Day, SortDay),
            new(TwilightButton, (int)eFilterType.Twilt, SortTwilt),
            new(NightButton, (int)eFilterType.Night, SortNight),
        ],
        Ok = ButtonOk,
        Cancel = CancelButton,
        Reset = ResetButton,
        Title = TextTitle,
        Frame = FrmNaka,
        Black = AeId.StorySort.Black,
    };

    public DialogSortCharaStory(eList sort, Action? end_action, Action? no_action)
        : base(sort, PANEL, Id.Ae.StorySort, Id.Atlas.Story, end_action, no_action)
    {
    }

    protected override Id.Se ResetSe => Id.Se.SE_004_Tap;

    /// <summary>The list has a switch of its own for what is still unread.</summary>
    protected override int OtherFilters => 1 << (int)eFilterType.UnRead;
}
