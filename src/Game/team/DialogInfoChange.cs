using static AeId.FormDialogSortState;
using static AtlasId.Formation;

/// <summary>Chooses the value under the icons where slots are filled.</summary>
public sealed class DialogInfoChange : DialogIconInfo
{
    private static readonly ToggleButton[] BUTTONS =
    [
        new(PowerButton, (int)IconInfo.Power, SortPower),
        new(NameButton, (int)IconInfo.Name, SortName),
        new(HpButton, (int)IconInfo.Hp, SortHp),
        new(PowerNormalButton, (int)IconInfo.Atk, SortPowerNormal),
        new(PowerSkillButton, (int)IconInfo.SkillAtk, SortPowerSkill),
        new(GuardNormalButton, (int)IconInfo.Def, SortGuardNormal),
        new(GuardSkillButton, (int)IconInfo.SkillDef, SortGuardSkill),
        new(ResiBlowButton, (int)IconInfo.ResistHit, SortResistBlow),
        new(ResiSlashButton, (int)IconInfo.ResistSlash, SortResistSlash),
        new(ResiPokeButton, (int)IconInfo.ResistThrust, SortResistPoke),
        new(ResiSpeButton, (int)IconInfo.ResistSpecial, SortResistSpecial),
        new(GaugeButton, (int)IconInfo.Gauge, SortGauge),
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

    protected override bool DialogTap => ae_![FrmNaka].Tap;

    protected override bool BlackTap => ae_![AeId.FormDialogSortState.Black].Tap;

    protected override void DispIn()
    {
        base.DispIn();
        ae_![GaugeButton].Visible = is_gauge_;
    }
}
