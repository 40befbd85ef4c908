using static AeId.CardListSort;
using static AtlasId.CardInfo;
using static SortUtil;

/// <summary>Orders and filters one of the lists of the card collection.</summary>
public sealed class DialogSortCard : DialogSort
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
            new(PowerButton, (int)eSortType.Combat, SortPower) { Hold = SortPowerHold },
            new(LvButton, (int)eSortType.Lv, SortLv) { Hold = SortLvHold },
            new(RareButton, (int)eSortType.Rare, SortRare) { Hold = SortRareHold },
            new(StarButton, (int)eSortType.Rank, SortStar),
            new(TrainButton, (int)eSortType.Dicipline, SortTrain) { Hold = SortTrainHold },
            new(TrustButton, (int)eSortType.Trust, SortTrust) { Hold = SortTrustHold },
            new(FormationButton, (int)eSortType.Team, SortForm) { Hold = SortFormHold },
            new(NameButton, (int)eSortType.Name, SortName),
            new(GetButton, (int)eSortType.Get, SortGet) { Hold = SortGetHold },
            new(HpButton, (int)eSortType.Hp, SortHp),
            new(PowerNormalButton, (int)eSortType.Atk, SortPowerNormal),
            new(PowerSkillButton, (int)eSortType.SkillAtk, SortPowerSkill),
            new(GuardNormalButton, (int)eSortType.Def, SortGuardNormal),
            new(GuardSkillButton, (int)eSortType.SkillDef, SortGuardSkill),
        ],
        Filters =
        [
            new(FowardButton, (int)eFilterType.Front, SortForward) { Hold = SortForwardHold },
            new(MiddleButton, (int)eFilterType.Middle, SortMiddle) { Hold = SortMiddleHold },
            new(RearButton, (int)eFilterType.Rear, SortBack) { Hold = SortBackHold },
            new(DayButton, (int)eFilterType.Day, SortDay) { Hold = SortDayHold },
            new(TwilightButton, (int)eFilterType.Twilt, SortTwilt) { Hold = SortTwiltHold },
            new(NightButton, (int)eFilterType.Night, SortNight) { Hold = SortNightHold },
        ],
        Ok = ButtonOk,
        Cancel = CancelButton,
        Reset = ResetButton,
        Title = TextTitle,
        Frame = FrmNaka,
        Black = AeId.CardListSort.Black,
    };

    /// <summary>By mode: which buttons have a use there, a bit each from the button for the front row on.</summary>
    private static readonly int[] BTN_ENABLE_BIT = [0xFFFFF, 0xFA37F, 0xFF2C0, 0xFFFC7];

    private readonly Mode mode_;

    public enum Mode
    {
        Card,
        UnlockCard,
        Seal,
        ElmLock,        // cards of one time of day
    }

    public DialogSortCard(eList sort, Mode mode, Action? end_action, Action? no_action)
        : base(sort, PANEL, Id.Ae.CardListSort, Id.Atlas.CardInfo, end_action, no_action) => mode_ = mode;

    private protected override bool IsOffered(ToggleButton button)
        => button.Layer is AscendButton or DescendButton || (BTN_ENABLE_BIT[(int)mode_] >> FowardButton - button.Layer & 1) != 0;
}
