using static AeId.FormDialogSortState;
using static AtlasId.Formation;

/// <summary>Chooses the value that a list shows under its icons.</summary>
public sealed class DialogInfoChange : DialogBase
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
    private State state_;

    private enum State
    {
        None,
        Main,
    }

    public DialogInfoChange(Action? end_action, Action? no_action, bool is_gauge)
        : base(end_action, no_action)
    {
        is_gauge_ = is_gauge;
        atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.Formation);
        ae_ = Loader.AePlayer.LoadAsync(Id.Ae.FormDialogSortState, [atlas_, Loader.Atlas.LoadAsync(Id.Atlas.Com)]);
    }

    /// <summary>What is chosen: set before the dialog opens, read when it has ended.</summary>
    public static IconInfo IconInfo { get; set; }

    protected override bool DialogTap => ae_![FrmNaka].Tap;

    protected override bool BlackTap => ae_![AeId.FormDialogSortState.Black].Tap;

    protected override void DispIn()
    {
        base.DispIn();
        ae_![TextTitle].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_INFO_CHANGE];
        ae_[GaugeButton].Visible = is_gauge_;
        Light();
        state_ = State.Main;
    }

    protected override void UpdateUI()
    {
        if (state_ != State.Main)
        {
            return;
        }
        foreach (var button in BUTTONS)
        {
            if (ae_![button.Layer].Tap)
            {
                IconInfo = (IconInfo)button.Value;
                Light();
                Close(false);
                state_ = State.None;
                return;
            }
        }
    }

    private void Light()
    {
        foreach (var button in BUTTONS)
        {
            button.Light(ae_!, atlas_!, button.Value == (int)IconInfo);
        }
    }
}
