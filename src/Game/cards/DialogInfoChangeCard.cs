using static AeId.CardListSortState;
using static AtlasId.CardInfo;

/// <summary>Chooses the value under the icons of the card collection.</summary>
public sealed class DialogInfoChangeCard : DialogIconInfo
{
    private static readonly ToggleButton[] BUTTONS =
    [
        new(PowerButton, (int)IconInfo.Power, SortPower),
        new(TrainButton, (int)IconInfo.Discipline, SortTrain) { Hold = SortTrainHold },
        new(TrustButton, (int)IconInfo.Trust, SortTrust) { Hold = SortTrustHold },
        new(NameButton, (int)IconInfo.Name, SortName),
        new(HpButton, (int)IconInfo.Hp, SortHp),
        new(PowerNormalButton, (int)IconInfo.Atk, SortPowerNormal),
        new(PowerSkillButton, (int)IconInfo.SkillAtk, SortPowerSkill),
        new(GuardNormalButton, (int)IconInfo.Def, SortGuardNormal),
        new(GuardSkillButton, (int)IconInfo.SkillDef, SortGuardSkill),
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

    protected override bool DialogTap => ae_![FrmNaka].Tap;

    protected override bool BlackTap => ae_![AeId.CardListSortState.Black].Tap;

    /// <summary>Only owned cards trust anybody or train.</summary>
    private protected override bool IsOffered(ToggleButton button) => mode_ == Mode.Card || button.Layer is not (TrainButton or TrustButton);
}
