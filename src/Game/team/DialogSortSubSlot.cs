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
            new(AscendButton, (int)eOrderType.Ascending, SortAscend),
            new(DescendButton, (int)eOrderType.Descending, SortDescend),
        ],
        Keys =
        [
            new(PowerButton, (int)eSortType.Combat, SortPower),
            new(LvButton, (int)eSortType.Lv, SortLv),
            new(RareButton, (int)eSortType.Rare, SortRare),
            new(StarButton, (int)eSortType.Rank, SortStar),
            new(HpButton, (int)eSortType.Hp, SortHp),
            new(PowerNormalButton, (int)eSortType.Atk, SortPowerNormal),
            new(PowerSkillButton, (int)eSortType.SkillAtk, SortPowerSkill),
            new(GuardNormalButton, (int)eSortType.Def, SortGuardNormal),
            new(GuardSkillButton, (int)eSortType.SkillDef, SortGuardSkill),
            new(ResiBlowButton, (int)eSortType.ResistHit, SortResistBlow),
            new(ResiSlashButton, (int)eSortType.ResistSlash, SortResistSlash),
            new(ResiPokeButton, (int)eSortType.ResistThrust, SortResistPoke),
            new(ResiSpeButton, (int)eSortType.ResistSpecial, SortResistSpecial),
        ],
        Filters =
        [
            new(CardButton, (int)eFilterType.Card, SortCard),
            new(SealButton, (int)eFilterType.Seal, SortSeal),
            new(SkillButton, (int)eFilterType.SkillExist, SortSkill),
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
