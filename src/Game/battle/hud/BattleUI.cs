/// <summary>All that lies over the fight: panels, gauges, names, numbers, buttons, and what announces and covers it.</summary>
public sealed class BattleUI
{
    private readonly BattleUIChild[] childs_;
    private readonly BattleUIUnitHeaders headers_;
    private readonly BattleUINumber number_;
    private readonly BattleUIChildRight right_;
    private readonly BattleUIChildTragedy tragedy_;
    private readonly BattleUIChild[] quiet_;        // step back while a special move is acted
    private readonly Battle battle_;

    public BattleUI(Battle battle)
    {
        battle_ = battle;
        var icons = new BattleEfficacyIcon();
        headers_ = new BattleUIUnitHeaders(battle, icons);
        number_ = new BattleUINumber(battle);
        WaveFade = new BattleUIChildWaveFade(battle);
        Center = new BattleUIChildCenter(battle, icons);
        right_ = new BattleUIChildRight(battle);
        Menu = new BattleUIChildMenu(battle);
        Option = new BattleUIChildOption(battle);
        Boss = new BattleUIChildBossGauge(battle, icons);
        tragedy_ = new BattleUIChildTragedy(battle);
        // on narrow windows the great foe's name begins where the wave's stroke ends
        quiet_ = [new BattleUIChildLeft(battle), right_, new BattleUIChildButton(battle), Boss];
        childs_ =
        [
            Center, .. quiet_, new BattleUIChildBanner(battle, Id.Ae.BattleBossAlert, static rules => rules.UnitMgr.Boss != null), tragedy_,
            new BattleUIChildBanner(battle, Id.Ae.BattleStart, static rules => rules.Wave.Wave == 1 && rules.UnitMgr.Boss == null), WaveFade, Menu, Option,
        ];
    }

    public BattleUIChildWaveFade WaveFade { get; }

    public BattleUIChildCenter Center { get; }

    public BattleUIChildBossGauge Boss { get; }

    public BattleUIChildMenu Menu { get; }

    public BattleUIChildOption Option { get; }

    /// <inheritdoc cref="BattleUIChild.IsCrossing"/>
    public bool IsCrossing => Array.Exists(childs_, static child => child.IsCrossing);

    public bool TapButtonMenu => right_.Active && right_.Ae[AeId.BattleUIRight.ButtonMenu].Tap;

    public void Init()
    {
        Array.ForEach(childs_, static child => child.Init());
        headers_.Init();
    }

    public void LoadWave() => Array.ForEach(childs_, static child => child.LoadWave());

    public void StartWave()
    {
        Array.ForEach(childs_, static child => child.StartWave());
        headers_.StartWave();
    }

    public void Update()
    {
        foreach (var child in quiet_)
        {
            child.Ae.Alpha = 1 - 0.8f * MathF.Max(battle_.Stage.Dark, battle_.Stage.Defeat);
        }
        foreach (var child in childs_)
        {
            child.Update();
        }
    }

    /// <summary>Of one layer, what comes later lies on top.</summary>
    public void Disp()
    {
        headers_.Disp();
        foreach (var child in childs_)
        {
            child.Disp();
            if (child == tragedy_)
            {
                number_.Disp();     // no plate and no treasure hides a blow
            }
        }
    }

    public void SetActiveButton(bool active) => Array.ForEach(childs_, child => child.Active = active);

    public void Delete()
    {
        Array.ForEach(childs_, static child => child.Delete());
        headers_.Delete();
        number_.Delete();
    }
}
