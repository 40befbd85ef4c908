using static AeId.OptionSystem;
using static Id.SYSTEM_TEXT;

/// <summary>The options' pane for battles: when special moves are skipped.</summary>
public sealed class UIConfigSystem : UIBaseInOut
{
    private static readonly (int Area, int Check, int Text, BattleConfig.SKIP_TYPE Skip, Id.SYSTEM_TEXT Words)[] CHOICES =
    [
        (LimitCheckArea1, LimitCheck1, Text1, BattleConfig.SKIP_TYPE.ONCE, CONFIG_BATTLE_LIMIT_SKIP_ONCE),
        (LimitCheckArea2, LimitCheck2, Text2, BattleConfig.SKIP_TYPE.EVERY, CONFIG_BATTLE_LIMIT_SKIP_ON),
        (LimitCheckArea3, LimitCheck3, Text3, BattleConfig.SKIP_TYPE.NONE, CONFIG_BATTLE_LIMIT_SKIP_OFF),
    ];

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Option);
        ae_ = Part(Id.Ae.OptionSystem);
    }

    public override void Init()
    {
        ae_[TextTitle].String = MasterData.TextSystem[CONFIG_BATTLE_LIMIT_SKIP_TITLE];
        ae_[TextSystem].String = MasterData.TextSystem[CONFIG_BATTLE_LIMIT_SKIP_CAUTION];
        foreach (var choice in CHOICES)
        {
            ae_[choice.Text].String = MasterData.TextSystem[choice.Words];
        }
    }

    public override void DispIn()
    {
        base.DispIn();
        SetLimitCheck(SaveLoad.Data.Battle.SpecialSkip);
    }

    protected override void UpdateUI()
    {
        foreach (var choice in CHOICES)
        {
            if (ae_[choice.Area].Tap)
            {
                Sound.Se.Play(Id.Se.SE_004_Tap);
                SetLimitCheck(choice.Skip);
            }
        }
    }

    private void SetLimitCheck(BattleConfig.SKIP_TYPE skip)
    {
        SaveLoad.Data.Battle.SpecialSkip = skip;
        foreach (var choice in CHOICES)
        {
            ae_.Light(choice.Check, choice.Text, choice.Skip == skip);
        }
    }
}
