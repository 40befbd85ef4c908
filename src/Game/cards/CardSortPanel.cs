using static AeId.CardListSort;
using static AtlasId.CardInfo;
using static SortUtil;

/// <summary>The buttons with which cards are ordered, wherever cards are listed: the animations of these dialogs number their layers alike.</summary>
internal static class CardSortPanel
{
    public static readonly DialogSort.Panel PANEL = new()
    {
        Orders =
        [
            new(AscendButton, (int)eOrderType.Ascending, nameof(SortAscend)),
            new(DescendButton, (int)eOrderType.Descending, nameof(SortDescend)),
        ],
        Keys =
        [
            new(PowerButton, (int)eSortType.Combat, nameof(SortPower)),
            new(LvButton, (int)eSortType.Lv, nameof(SortLv)),
            new(RareButton, (int)eSortType.Rare, nameof(SortRare)),
            new(StarButton, (int)eSortType.Rank, nameof(SortStar)),
            new(TrainButton, (int)eSortType.Dicipline, nameof(SortTrain)),
            new(TrustButton, (int)eSortType.Trust, nameof(SortTrust)),
            new(FormationButton, (int)eSortType.Team, nameof(SortForm)),
            new(NameButton, (int)eSortType.Name, nameof(SortName)),
            new(GetButton, (int)eSortType.Get, nameof(SortGet)),
            new(HpButton, (int)eSortType.Hp, nameof(SortHp)),
            new(PowerNormalButton, (int)eSortType.Atk, nameof(SortPowerNormal)),
            new(PowerSkillButton, (int)eSortType.SkillAtk, nameof(SortPowerSkill)),
            new(GuardNormalButton, (int)eSortType.Def, nameof(SortGuardNormal)),
            new(GuardSkillButton, (int)eSortType.SkillDef, nameof(SortGuardSkill)),
        ],
        Filters =
        [
            new(FowardButton, (int)eFilterType.Front, nameof(SortForward)),
            new(MiddleButton, (int)eFilterType.Middle, nameof(SortMiddle)),
            new(RearButton, (int)eFilterType.Rear, nameof(SortBack)),
            new(DayButton, (int)eFilterType.Day, nameof(SortDay)),
            new(TwilightButton, (int)eFilterType.Twilt, nameof(SortTwilt)),
            new(NightButton, (int)eFilterType.Night, nameof(SortNight)),
        ],
        Ok = ButtonOk,
        Cancel = CancelButton,
        Reset = ResetButton,
        Title = TextTitle,
        Frame = FrmNaka,
        Black = AeId.CardListSort.Black,
    };
}
