using static AeId.FormDialogSortState;
using static AtlasId.Formation;

/// <summary>Chooses the value under the icons where slots are filled.</summary>
public sealed class DialogInfoChange : DialogIconInfo
{
    private static readonly ToggleButton[] BUTTONS =
    [
        new(PowerButton, (int)IconInfo.Power, nameof(SortPower)),
        new(NameButton, (int)IconInfo.Name, nameof(SortName)),
        new(HpButton, (int)IconInfo.Hp, nameof(SortHp)),
        new(PowerNormalButton, (int)IconInfo.Atk, nameof(SortPowerNormal)),
        new(PowerSkillButton, (int)IconInfo.SkillAtk, nameof(SortPowerSkill)),
        new(GuardNormalButton, (int)IconInfo.Def, nameof(SortGuardNormal)),
        new(GuardSkillButton, (int)IconInfo.SkillDef, nameof(SortGuardSkill)),
        new(ResiBlowButton, (int)IconInfo.ResistHit, nameof(SortResistBlow)),
        new(ResiSlashButton, (int)IconInfo.ResistSlash, nameof(SortResistSlash)),
        new(ResiPokeButton, (int)IconInfo.ResistThrust, nameof(SortResistPoke)),
        new(ResiSpeButton, (int)IconInfo.ResistSpecial, nameof(SortResistSpecial)),
        new(GaugeButton, (int)IconInfo.Gauge, nameof(SortGauge)),
    ];

    private readonly bool is_gauge_;

    public DialogInfoChange(Action? end_action, Action? no_action, bool is_gauge)
        : base(BUTTONS, TextTitle, Id.Ae.FormDialogSortState, Id.Atlas.Formation, end_action, no_action) => is_gauge_ = is_gauge;

    /// <summary>What is chosen: set before the dialog opens, read when it has ended.</summary>
    public static IconInfo IconInfo { get; set; }

    protected override IconInfo Chosen
    {
        get => IconInfo;
        set => IconInfo = value;
    }

    protected override bool DialogTap => ae_[FrmNaka].Tap;

    protected override bool BlackTap => ae_[AeId.FormDialogSortState.Black].Tap;

    protected override void DispIn()
    {
        base.DispIn();
        ae_[GaugeButton].Visible = is_gauge_;
    }
}
