using static AeId.CardListSortState;
using static AtlasId.CardInfo;

/// <summary>Chooses the value under the icons of the card collection.</summary>
public sealed class DialogInfoChangeCard : DialogIconInfo
{
    private static readonly ToggleButton[] BUTTONS =
    [
        new(PowerButton, (int)IconInfo.Power, nameof(SortPower)),
        new(TrainButton, (int)IconInfo.Discipline, nameof(SortTrain)),
        new(TrustButton, (int)IconInfo.Trust, nameof(SortTrust)),
        new(NameButton, (int)IconInfo.Name, nameof(SortName)),
        new(HpButton, (int)IconInfo.Hp, nameof(SortHp)),
        new(PowerNormalButton, (int)IconInfo.Atk, nameof(SortPowerNormal)),
        new(PowerSkillButton, (int)IconInfo.SkillAtk, nameof(SortPowerSkill)),
        new(GuardNormalButton, (int)IconInfo.Def, nameof(SortGuardNormal)),
        new(GuardSkillButton, (int)IconInfo.SkillDef, nameof(SortGuardSkill)),
    ];

    private readonly Mode mode_;

    public enum Mode
    {
        Card,
        UnlockCard,
        Seal,
    }

    public DialogInfoChangeCard(Mode mode, Action? end_action, Action? no_action)
        : base(BUTTONS, TextTitle, Id.Ae.CardListSortState, Id.Atlas.CardInfo, end_action, no_action) => mode_ = mode;

    /// <summary>What is chosen: set before the dialog opens, read when it has ended.</summary>
    public static IconInfo IconInfo { get; set; }

    protected override IconInfo Chosen
    {
        get => IconInfo;
        set
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            IconInfo = value;
        }
    }

    protected override bool DialogTap => ae_[FrmNaka].Tap;

    protected override bool BlackTap => ae_[AeId.CardListSortState.Black].Tap;

    /// <summary>Only owned cards trust anybody or train.</summary>
    private protected override bool IsOffered(ToggleButton button) => mode_ == Mode.Card || button.Layer is not (TrainButton or TrustButton);
}
