using static AeId.FormDialogSortSub;
using static AtlasId.Formation;
using static SortUtil;

/// <summary>Orders and filters the cards and seals that a sub slot can take.</summary>
public sealed class DialogSortSubSlot : DialogSort
{
    private static readonly Panel PANEL = new()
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
            new(HpButton, (int)eSortType.Hp, nameof(SortHp)),
            new(PowerNormalButton, (int)eSortType.Atk, nameof(SortPowerNormal)),
            new(PowerSkillButton, (int)eSortType.SkillAtk, nameof(SortPowerSkill)),
            new(GuardNormalButton, (int)eSortType.Def, nameof(SortGuardNormal)),
            new(GuardSkillButton, (int)eSortType.SkillDef, nameof(SortGuardSkill)),
            new(ResiBlowButton, (int)eSortType.ResistHit, nameof(SortResistBlow)),
            new(ResiSlashButton, (int)eSortType.ResistSlash, nameof(SortResistSlash)),
            new(ResiPokeButton, (int)eSortType.ResistThrust, nameof(SortResistPoke)),
            new(ResiSpeButton, (int)eSortType.ResistSpecial, nameof(SortResistSpecial)),
        ],
        Filters =
        [
            new(CardButton, (int)eFilterType.Card, nameof(SortCard)),
            new(SealButton, (int)eFilterType.Seal, nameof(SortSeal)),
            new(SkillButton, (int)eFilterType.SkillExist, nameof(SortSkill)),
        ],
        Ok = ButtonOk,
        Cancel = CancelButton,
        Reset = ResetButton,
        Title = TextTitle,
        Frame = FrmNaka,
        Black = AeId.FormDialogSortSub.Black,
    };

    public DialogSortSubSlot(Action? end_action, Action? no_action)
        : base(SortKind, PANEL, Id.Ae.FormDialogSortSub, Id.Atlas.Formation, end_action, no_action)
    {
    }

    /// <summary>The list whose setting is edited; set before the dialog opens.</summary>
    public static eList SortKind { get; set; }
}
