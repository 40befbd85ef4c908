using static AeId.FormDialogSortMain;
using static AtlasId.Formation;
using static SortUtil;

/// <summary>Orders and filters the cards that a main slot or the home screen can take.</summary>
public sealed class DialogSortMainSlot : DialogSort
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
        Black = AeId.FormDialogSortMain.Black,
    };

    public DialogSortMainSlot(Action? end_action, Action? no_action)
        : base(SortKind, PANEL, Id.Ae.FormDialogSortMain, Id.Atlas.Formation, end_action, no_action)
    {
    }

    /// <summary>The list whose setting is edited; set before the dialog opens.</summary>
    public static eList SortKind { get; set; }
}
