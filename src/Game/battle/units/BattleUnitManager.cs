/// <summary>Everybody who fights, how both sides stand, and who is left.</summary>
public sealed class BattleUnitManager
{
    public const int MAX_ALLY_NUM = 5;      // and the reserve
    public const int MAX_ENEMY_NUM = 10;    // of a wave; no side is ever larger
    private const float NOWHERE = 999;

    private readonly BattleRules battle_;
    private readonly List<BattleUnit> allies_ = new(MAX_ALLY_NUM + 1);
    private readonly List<List<BattleUnit>> enemies_ = [];      // by wave
    private readonly BattleUnitBoss? boss_;
    private float center_x_;
    private bool sub_join_;

    internal BattleUnitManager(BattleRules battle)
    {
        battle_ = battle;
        var hand_over = battle.HandOver;
        AllyPositionData = new PositionData(battle.Constants.FieldScale, -1);
        EnemyPositionData = new PositionData(battle.Constants.FieldScale, 1);
        foreach (var card in hand_over.Allies)
        {
            allies_.Add(new BattleUnitCard(battle, allies_.Count, enemy: false, card));
        }
        Sub = hand_over.Reserve.CardId > 0 ? new BattleUnitCard(battle, allies_.Count, enemy: false, hand_over.Reserve) : null;
        if (hand_over.Kind == BattleConfig.KIND.PVP)
        {
            enemies_.Add([.. hand_over.Opponents.Select((card, idx) => new BattleUnitCard(battle, idx, enemy: true, card))]);
        }
        else
        {
            enemies_.AddRange(battle_.Tables.QuestEnemy.GetEnemyList(hand_over.QuestId).GroupBy(static row => row.wave).OrderBy(static wave => wave.Key).Select(CreateWave));
        }
        boss_ = enemies_.SelectMany(static wave => wave).OfType<BattleUnitBoss>().LastOrDefault();
        battle.Config.MaxWave = enemies_.Count;
        GiveDrops(hand_over.DropIds);
        if (allies_.Count is 0 or > MAX_ALLY_NUM || enemies_.Count == 0 || enemies_.Exists(static wave => wave.Count is 0 or > MAX_ENEMY_NUM))
        {
            throw new ArgumentException($"Quest {hand_over.QuestId}: {allies_.Count} allies against waves of {string.Join(", ", enemies_.Select(static wave => wave.Count))}");
        }
    }

    /// <summary>Comes in when the first ally falls.</summary>
    public BattleUnit? Sub { get; }

    /// <summary>Who acts first; the other side waits a little longer.</summary>
    public bool PreemptiveAttackAlly { get; private set; } = true;

    /// <summary>Both sides still run to their places.</summary>
    public bool IsFirstMove { get; private set; }

    /// <summary>The one that stood, or stands, last.</summary>
    public BattleUnit? LastEnemy { get; private set; }

    public PositionData AllyPositionData { get; }

    public PositionData EnemyPositionData { get; }

    public IReadOnlyList<BattleUnit> Allies => allies_;

    /// <summary>Of this wave.</summary>
    public IReadOnlyList<BattleUnit> Enemies => WaveEnemies;

    public IReadOnlyList<IReadOnlyList<BattleUnit>> EnemiesAllWave => enemies_;

    /// <summary>All who may fight, as the battle knows them before it begins.</summary>
    public IEnumerable<BattleUnit> Everybody => [.. allies_, .. enemies_.SelectMany(static wave => wave), .. Sub == null ? Array.Empty<BattleUnit>() : [Sub]];

    /// <summary>Only while the last wave fights.</summary>
    public BattleUnitBoss? Boss => battle_.Wave.Wave == battle_.Config.MaxWave ? boss_ : null;

    public bool IsAnnihilationAlly => All(allies_, static unit => unit.State == BattleUnit.STATE.INVALIDATION);

    public bool IsAnnihilationEnemy => All(WaveEnemies, static unit => unit.State == BattleUnit.STATE.INVALIDATION);

    public bool IsDeadAllAlly => All(allies_, static unit => unit.IsDead);

    public bool IsDeadAllEnemy => All(WaveEnemies, static unit => unit.IsDead);

    public bool IsDeadAllEnemyLastWave => battle_.Wave.Wave >= battle_.Config.MaxWave && IsDeadAllEnemy;

    public bool IsFinish => IsDeadAllAlly || IsDeadAllEnemyLastWave;

    private List<BattleUnit> WaveEnemies => enemies_[battle_.Wave.Wave - 1];

    /// <summary>Where the camera wants to be; where it is when nothing draws it.</summary>
    public float CameraGoal(float camera_x)
    {
        if (AllyPositionData.UnitPlaceLeadAlive is not { IsDead: false } ally || EnemyPositionData.UnitPlaceLeadAlive is not { IsDead: false } enemy)
        {
            return camera_x;
        }
        return ally.Placement <= AllyPositionData.PositionLine ? MathF.Max(camera_x, ally.X) : MathF.Min(camera_x, enemy.X);
    }

    /// <summary>Where a wave's camera begins.</summary>
    public float CenterX => center_x_;

    public Network.ApiBattleFinish.BattleDetailLSData[] GetSendLSData()
        => [.. allies_.Cast<BattleUnitCard>().Select(static ally => new Network.ApiBattleFinish.BattleDetailLSData { card_id = ally.CardId, count = ally.SpecialCount })];

    public Network.ApiBattleFinish.BattleDetailEnemyData[] GetSendEnemyData()
        => [.. enemies_.SelectMany(static wave => wave).OfType<BattleUnitEnemy>().Where(static enemy => enemy.IsDead).GroupBy(static enemy => enemy.EnemyId)
            .Select(static same => new Network.ApiBattleFinish.BattleDetailEnemyData { enemy_id = same.Key, count = same.Count() })];

    /// <summary>3 when everybody stands, 2 with one or two fallen, else 1.</summary>
    public int GetStarCount() => allies_.Count(static ally => ally.IsDead) switch { 0 => 3, <= 2 => 2, _ => 1 };

    public int GetSendTragedyAvoidCount() => Boss?.TragedyAvoidCount ?? 0;

    /// <summary>A reserve that stayed out belongs to the result all the same.</summary>
    public void InitResult()
    {
        if (Sub != null && !sub_join_)
        {
            allies_.Add(Sub);
            sub_join_ = true;
        }
    }

    /// <summary>A lost tower takes everybody.</summary>
    public void FellAllies() => allies_.ForEach(static ally => ally.Fell());

    internal void Init()
    {
        allies_.ForEach(static unit => unit.Init());
        enemies_.ForEach(static wave => wave.ForEach(static unit => unit.Init()));
        Sub?.Init();
        if (battle_.HandOver.Kind == BattleConfig.KIND.PVP)
        {
            PreemptiveAttackAlly = allies_.Sum(static unit => (long)unit.GetCombatPower()) >= enemies_[0].Sum(static unit => (long)unit.GetCombatPower());
        }
    }

    internal void StartWave()
    {
        IsFirstMove = true;
        var is_first = battle_.Wave.Wave == 1;
        allies_.ForEach(static unit => unit.ClearBuffs());
        WaveEnemies.ForEach(static unit => unit.ClearBuffs());
        UpdateFrontLine();
        center_x_ = battle_.Constants.FieldCenterX + (AllyPositionData.UnitPlaceLeadAlive is { IsDead: false } lead ? lead.Placement - Lead(allies_, alive: false).Placement : 0);
        UpdateFrontLine();
        allies_.ForEach(static unit => unit.Place());
        WaveEnemies.ForEach(static unit => unit.Place());
        UpdatePositionData();
        // Everybody is clean and in place before the first passive skill acts: they reach across the field.
        allies_.ForEach(static unit => unit.ProcMgr.StartWave());
        WaveEnemies.ForEach(static unit => unit.ProcMgr.StartWave());
        allies_.ForEach(unit => unit.SettleHp(fill: is_first));
        WaveEnemies.ForEach(static unit => unit.SettleHp(fill: true));
        UpdatePositionData();
    }

    internal void EndWave()
    {
        allies_.ForEach(static unit => unit.ProcMgr.End());
        WaveEnemies.ForEach(static unit => unit.ProcMgr.End());
    }

    /// <summary>The special move that won the battle has shown what matters: the last foe falls at once.</summary>
    internal void EndSpecials() => allies_.ForEach(static unit => unit.ProcMgr.Action.Special.Stop());

    internal void ClearBuff()
    {
        allies_.ForEach(static unit => unit.ActiveBuffMgr.Clear());
        WaveEnemies.ForEach(static unit => unit.ActiveBuffMgr.Clear());
    }

    internal void Update()
    {
        var enemies = WaveEnemies;
        for (var i = 0; i < allies_.Count; i++)
        {
            allies_[i].Update();
        }
        for (var i = 0; i < enemies.Count; i++)
        {
            enemies[i].Update();
            if (LastEnemy == null || LastEnemy.IsDead && !enemies[i].IsDead)
            {
                LastEnemy = enemies[i];
            }
        }
        JoinSub();
        UpdatePositionData();
        if (IsFirstMove && !AllyPositionData.Alives.Exists(static unit => unit.FirstMove) && !EnemyPositionData.Alives.Exists(static unit => unit.FirstMove))
        {
            IsFirstMove = false;
        }
    }

    /// <summary>The winners leave the field while the curtain falls. However far they come, the next wave places them anew.</summary>
    internal void RunOn()
    {
        for (var i = 0; i < allies_.Count; i++)
        {
            allies_[i].ProcMgr.Move.Update();
        }
    }

    internal void OnDead()
    {
        UpdateFrontLine();
        UpdatePositionData();
    }

    internal void UpdatePositionData()
    {
        AllyPositionData.Update(allies_);
        EnemyPositionData.Update(WaveEnemies);
    }

    private static bool All(List<BattleUnit> units, Func<BattleUnit, bool> match)
    {
        for (var i = 0; i < units.Count; i++)
        {
            if (!match(units[i]))
            {
                return false;
            }
        }
        return true;
    }

    /// <summary>Who stands first; the later one of equals. Without anybody alive, one of the fallen.</summary>
    private static BattleUnit Lead(List<BattleUnit> units, bool alive)
    {
        var (lead, nearest) = (units[0], float.MaxValue);
        for (var i = 0; i < units.Count; i++)
        {
            var place = alive && units[i].IsDead ? float.MaxValue : units[i].Placement;
            if (place <= nearest)
            {
                (lead, nearest) = (units[i], place);
            }
        }
        return lead;
    }

    private List<BattleUnit> CreateWave(IEnumerable<MasterQuestEnemy.Items> rows)
        => [.. rows.Select((row, idx) => row.boss >= 1 ? new BattleUnitBoss(battle_, idx, row) : new BattleUnitEnemy(battle_, idx, row))];

    /// <summary>The last foe of a wave carries the last drop, and what is left over when there are more drops than foes.</summary>
    private void GiveDrops(int[] drops)
    {
        foreach (var wave in drops.Where(battle_.Tables.Drop.ContainsKey).Select(id => battle_.Tables.Drop[id]).Where(drop => drop.wave >= 1 && drop.wave <= enemies_.Count).GroupBy(static drop => drop.wave))
        {
            var foes = enemies_[wave.Key - 1];
            var surplus = wave.Count() - foes.Count;
            foreach (var (number, drop) in wave.Reverse().Index())
            {
                (foes[^(1 + Math.Max(0, number - Math.Max(0, surplus)))] as BattleUnitEnemy)?.AddDrop(drop.id);
            }
        }
    }

    private void JoinSub()
    {
        if (Sub == null || sub_join_ || battle_.IsDecided)
        {
            return;
        }
        var fallen = allies_.FindIndex(static unit => unit.IsDead);
        if (fallen < 0)
        {
            return;
        }
        sub_join_ = true;
        if (AllyPositionData.UnitPlaceLeadAlive is { IsDead: false } lead)
        {
            Sub.Placement = MathF.Max(Sub.Placement, lead.Placement);
        }
        allies_.Add(Sub);
        Sub.FormIdx = fallen;
        UpdateFrontLine();      // it may stand alone now
        Sub.Place();
        UpdatePositionData();
        Sub.ProcMgr.StartWave();
        allies_.ForEach(unit => unit.SettleHp(fill: unit == Sub));
        WaveEnemies.ForEach(static unit => unit.SettleHp(fill: false));
        battle_.Events.SubJoined?.Invoke(fallen);
    }

    /// <summary>The fronts meet in the middle; where one falls back, the other follows.</summary>
    private void UpdateFrontLine()
    {
        var (allies, enemies) = (AllyPositionData, EnemyPositionData);
        var (ally, enemy) = (Lead(allies_, alive: true), Lead(WaveEnemies, alive: true));
        (allies.UnitPlaceLeadAlive, enemies.UnitPlaceLeadAlive) = (ally, enemy);
        if (ally.IsDead || enemy.IsDead)
        {
            (allies.PositionLine, enemies.PositionLine) = (NOWHERE, -NOWHERE);      // the winners run on
            return;
        }
        var (first_ally, first_enemy) = (Lead(allies_, alive: false).Placement, Lead(WaveEnemies, alive: false).Placement);
        allies.PositionLine = first_ally + (enemy.Placement - first_enemy) + center_x_;
        enemies.PositionLine = center_x_ - (ally.Placement - first_ally) - first_enemy;
    }
}
