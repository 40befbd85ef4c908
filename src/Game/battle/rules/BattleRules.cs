using Utility;

/// <summary>
/// One battle without picture or sound: units, chance, time and who wins. Nothing outside decides anything but the player's
/// <see cref="BattleInput"/>s, and nothing here knows who watches: listen to <see cref="Events"/>. Any number of battles may run at the same time,
/// each on one thread.
/// </summary>
/// <remarks>
/// The owner calls <see cref="StartWave"/>, then <see cref="Step"/> (or <see cref="Advance"/> with the seconds of a frame) until
/// <see cref="Phase"/> is WAVE_END, and again for the next wave. FINISH and LOSE are the ends; stepping on only lets the fallen vanish.
/// </remarks>
public sealed class BattleRules
{
    private readonly List<BattleInput> inputs_ = [];
    private float seconds_;
    private int done_;      // inputs

    public BattleRules(BattleHandOver hand_over, BattleTimes times, MasterTables tables)
    {
        (HandOver, Times, Tables, Constants) = (hand_over, times, tables, new BattleConstants(tables));
        Config = new BattleConfig { Kind = hand_over.Kind, Auto = hand_over.Auto, SpecialSkip = hand_over.SpecialSkip };
        Timer = new BattleTimer(Config);
        Wave = new BattleWaveData(hand_over, tables);
        Wave.Setup(1);
        Random = new Rand(hand_over.Seed);
        UnitMgr = new BattleUnitManager(this);
        UnitMgr.Init();
    }

    public enum PHASE
    {
        NONE,
        MOVE_IN,        // both sides run in
        MAIN,
        MOVE_OUT,       // the wave is beaten, the last of it vanish
        WAVE_END,       // waits for the next wave
        FINISH,         // won
        LOSE,
    }

    public BattleHandOver HandOver { get; }

    public BattleTimes Times { get; }

    public BattleConfig Config { get; }

    public MasterTables Tables { get; }

    public BattleConstants Constants { get; }

    public BattleTimer Timer { get; }

    public BattleWaveData Wave { get; }

    public BattleSpecialUtil Special { get; } = new();

    public BattleEvents Events { get; } = new();

    public BattleUnitManager UnitMgr { get; }

    public Rand Random { get; }

    public PHASE Phase { get; private set; }

    /// <summary>Cards whose special move was shown today, whoever fights with them.</summary>
    internal HashSet<int> SeenSpecials { get; } = [];

    /// <summary>Whoever shows the battle needs a moment: <see cref="Advance"/> makes no steps meanwhile.</summary>
    public bool Waits { get; set; }

    /// <summary>Steps so far.</summary>
    public int Steps { get; private set; }

    /// <summary>Nothing that happens from now on counts.</summary>
    public bool IsDecided => Phase is PHASE.FINISH or PHASE.LOSE;

    /// <summary>All that the player did, for <see cref="Replay"/>.</summary>
    public IReadOnlyList<BattleInput> Inputs => inputs_;

    public void TapSpecial(int ally) => Add(BattleInput.KIND.SPECIAL, ally);

    public void SetAuto(bool auto) => Add(BattleInput.KIND.AUTO, auto ? 1 : 0);

    public void SetSpecialSkip(BattleConfig.SKIP_TYPE skip) => Add(BattleInput.KIND.SKIP, (int)skip);

    /// <summary>The day's first showing of a card's special move is still to come, whatever this battle thinks.</summary>
    public void ForgetSpecial(int card) => Add(BattleInput.KIND.UNSEEN, card);

    /// <summary>Lets a recorded player play; before the first step.</summary>
    public void Replay(IEnumerable<BattleInput> inputs) => inputs_.AddRange(inputs);

    /// <summary>Turns to the next wave ahead of its start, for those who prepare what it looks like.</summary>
    public void NextWave()
    {
        UnitMgr.EndWave();
        Wave.Setup(Wave.Wave + 1);
        Phase = PHASE.NONE;
    }

    /// <summary>The first wave, or the next one.</summary>
    public void StartWave()
    {
        if (Phase is not (PHASE.NONE or PHASE.WAVE_END))
        {
            throw new InvalidOperationException($"A wave starts in phase {Phase}");
        }
        if (Phase == PHASE.WAVE_END)
        {
            NextWave();
        }
        Timer.StartWave();
        UnitMgr.StartWave();
        SetPhase(PHASE.MOVE_IN);
    }

    /// <summary>As many steps as a frame of so many seconds of game time wants. Small unevenness of frames makes no step more or less.</summary>
    public void Advance(float seconds)
    {
        seconds_ = Waits ? 0 : seconds_ + seconds;
        while (seconds_ > BattleTimer.STEP / 2 && !Waits)
        {
            seconds_ -= BattleTimer.STEP;
            Step();
        }
    }

    public void Step()
    {
        if (Phase == PHASE.WAVE_END)
        {
            UnitMgr.RunOn();
        }
        if (Phase is PHASE.NONE or PHASE.WAVE_END)
        {
            return;
        }
        ReadInputs();
        Steps++;
        if (Phase == PHASE.MAIN)
        {
            Timer.Update();
        }
        UnitMgr.Update();
        switch (Phase)
        {
            case PHASE.MOVE_IN when !UnitMgr.IsFirstMove || UnitMgr.IsDeadAllEnemy || UnitMgr.IsDeadAllAlly:
                SetPhase(PHASE.MAIN);
                break;
            case PHASE.MAIN when Timer.TimeUp && Timer.TimeScaleType == BattleTimer.TIMESCALE_TYPE.NORMAL || UnitMgr.IsAnnihilationAlly:
                SetPhase(PHASE.LOSE);
                break;
            case PHASE.MAIN when UnitMgr.IsDeadAllEnemy && Wave.Wave < Config.MaxWave && !UnitMgr.IsDeadAllAlly:
                UnitMgr.ClearBuff();
                SetPhase(PHASE.MOVE_OUT);
                break;
            case PHASE.MAIN when UnitMgr.IsDeadAllEnemyLastWave && MayFinish:
                SetPhase(PHASE.FINISH);
                UnitMgr.EndSpecials();
                break;
            case PHASE.MOVE_OUT when UnitMgr.IsAnnihilationEnemy:
                SetPhase(PHASE.WAVE_END);
                break;
        }
    }

    /// <summary>The player gives up.</summary>
    public void Retire() => Do(BattleInput.KIND.RETIRE, 0);

    /// <summary>The first battle lends the player a special move.</summary>
    public void FillGauge(int ally) => Do(BattleInput.KIND.GAUGE, ally);

    /// <summary>A fingerprint of everybody's state. Battles that replay each other have the same one at every step.</summary>
    public ulong GetStateHash()
    {
        var hash = 14695981039346656037;
        void Mix(int value) => hash = (hash ^ (uint)value) * 1099511628211;
        Mix(Steps);
        Mix((int)Phase);
        Mix(Random.State);
        foreach (var unit in UnitMgr.Allies.Concat(UnitMgr.Enemies))
        {
            Mix(unit.NowHp);
            Mix(unit.NowSp);
            Mix(unit.TotalDamage);
            Mix(BitConverter.SingleToInt32Bits(unit.X));
        }
        return hash;
    }

    private bool MayFinish => Timer.TimeScaleType switch
    {
        BattleTimer.TIMESCALE_TYPE.NORMAL => true,
        BattleTimer.TIMESCALE_TYPE.SPECIAL_ACT => Special.AllowFinish,
        _ => false,
    };

    private void Add(BattleInput.KIND kind, int value) => inputs_.Add(new BattleInput(Steps, kind, value));

    /// <summary>At once, without waiting for the next step.</summary>
    private void Do(BattleInput.KIND kind, int value)
    {
        Add(kind, value);
        ReadInputs();
    }

    /// <summary>A tap counts for one step.</summary>
    private void ReadInputs()
    {
        for (; done_ < inputs_.Count && inputs_[done_].Step <= Steps; done_++)
        {
            var value = inputs_[done_].Value;
            switch (inputs_[done_].Kind)
            {
                case BattleInput.KIND.SPECIAL when (uint)value < UnitMgr.Allies.Count:
                    UnitMgr.Allies[value].TapSpecial = true;
                    break;
                case BattleInput.KIND.AUTO:
                    Config.Auto = value != 0;
                    break;
                case BattleInput.KIND.SKIP:
                    Config.SpecialSkip = (BattleConfig.SKIP_TYPE)value;
                    break;
                case BattleInput.KIND.GAUGE when (uint)value < UnitMgr.Allies.Count:
                    UnitMgr.Allies[value].AddSp(BattleUnit.MAX_SP);
                    break;
                case BattleInput.KIND.UNSEEN:
                    SeenSpecials.Remove(value);
                    break;
                case BattleInput.KIND.RETIRE when !IsDecided:
                    SetPhase(PHASE.LOSE);
                    break;
            }
        }
    }

    private void SetPhase(PHASE phase)
    {
        Phase = phase;
        Events.PhaseChanged?.Invoke(phase);
    }
}
