using System.Numerics;
using Engine;

/// <summary>
/// All of a battle that is seen and heard but its gauges and buttons: place, fighters, blows, special moves, music. It listens to the rules and
/// decides nothing.
/// </summary>
/// <remarks>
/// Make it with the battle, <see cref="Load"/>, wait for <see cref="Ready"/>, <see cref="Init"/>. After each <see cref="BattleRules.StartWave"/> comes
/// <see cref="StartWave"/>, after each <see cref="BattleRules.Advance"/> <see cref="Update"/>; <see cref="Delete"/> at the end.
/// </remarks>
public sealed class BattleStage
{
    private const string AURA = "Tragedy";          // around a boss that gathers itself
    private const float AURA_SIZE = 1.4f;
    private const string CRITICAL = "ef_HitAddCritical";
    private const float HEAVY = 0.12f;              // of the target's HP: from here on a blow is a heavy one
    private const float BOOM = 0.25f;               // and from here on it is heard as one
    private const float TRAGEDY_SECONDS = 1.2f;     // in which the sky turns
    private const float WINNERS_LENGTH = 20;        // of the way to the camera
    private const float WINNERS_DEPTH = -0.6f;
    private const float WINNERS_ROWS = 0.5f;        // farther back for each place from the middle
    private const float WINNERS_SIZE = 1.3f;
    private const float ENTRANCE = 1;       // seconds in which a great foe has the picture for itself
    private const float ALONE_SECONDS = 0.25f;
    private const float DEFEAT_SECONDS = 1.4f;      // until it is dark over the fallen
    private const float OFF_MIDDLE = 0.3f;          // as far from the camera's eye those who fight may be
    private const float SAME_BLOW = 0.3f;           // seconds into a fall
    private const int LANES = 4;

    private static readonly Vector3 tragedy_light_ = new(0.5f, 0.3f, 0.56f);      // of the sky while a boss gathers itself
    private static readonly Vector3 defeat_light_ = new(0.2f, 0.22f, 0.42f);

    private readonly List<BattleFigure> figures_ = [];
    private readonly Dictionary<BattleUnit, BattleFigure> by_unit_ = [];
    private readonly Dictionary<BattleUnit, BattleUnitEffectManager> states_ = [];
    private readonly List<(BattleUnit Unit, SpineObject Spine)> spines_ = [];
    private readonly BattleSpecialShow special_;
    private readonly BattleFormation formation_;
    private readonly BattleFall fall_;
    private Node? parent_;
    private BattleAction? blow_;        // whose hits are being dealt
    private BattleEffect? aura_;
    private float tragedy_, aspect_;
    private Vector3 view_, rested_;     // for which the sides are arranged; where the camera was
    private float entrance_;        // seconds left
    private float alone_;           // how far the others have left the stage to the great foe

    public BattleStage(BattleRules battle)
    {
        Battle = battle;
        special_ = new BattleSpecialShow(this);
        formation_ = new BattleFormation(this);
        fall_ = new BattleFall(this);
    }

    /// <summary>Somebody is seen to fall. In a special move that is its last blow, while the rules still wait for its end.</summary>
    public event Action<BattleUnit>? Fallen;

    public BattleRules Battle { get; }

    public BattlePrefabManager PrefabMgr { get; } = new();

    public BattleBg Bg { get; } = new();

    public BattleBgm Bgm { get; } = new();

    public BattleSounds Sounds { get; } = new();

    /// <summary>From <see cref="Init"/> on, as is the finish.</summary>
    public BattleCamera Camera { get; private set; } = null!;

    public BattleFinish Finish { get; private set; } = null!;

    public IReadOnlyList<BattleFigure> Figures => figures_;

    public bool Ready => PrefabMgr.Ready && Bg.Ready && special_.Ready && spines_.TrueForAll(static one => Qx.Loadable.AllReady(one.Spine));

    /// <summary>How dark it is around a special move, 0 to 1.</summary>
    public float Dark => special_.Dark;

    /// <summary>Nobody is left, or the time is up: how far night has fallen over it, 0 to 1.</summary>
    public float Defeat { get; private set; }

    internal BattleCutIn CutIn { get; private set; } = null!;

    /// <summary>Whose fall ends the battle; the great foe, if it fell under the same blow.</summary>
    public BattleFigure LastFallen => Find(Battle.UnitMgr.Boss is { } boss && Find(boss).FallTime < SAME_BLOW ? boss : Battle.UnitMgr.LastEnemy!);

    public BattleFigure Find(BattleUnit unit) => by_unit_[unit];

    /// <summary>Where gauges and numbers of a unit belong on the virtual screen: 0 is the ground, 1 its head.</summary>
    public Vector2 ToScreen(BattleUnit unit, float height) => Camera.ToScreen(Find(unit).Foot + new Vector3(0, Find(unit).Height * height, 0));

    /// <summary>Asks for everything that this battle can show, in its later waves too.</summary>
    public void Load()
    {
        foreach (var unit in Battle.UnitMgr.Everybody)
        {
            spines_.Add((unit, SpinePool.Get<SpineObject>(unit.IdSpine)));
            Sounds.Load(unit);
            special_.Load(unit.ProcMgr.Action.Special);
        }
        foreach (var effect in EffectsOf(Battle))
        {
            PrefabMgr.Load(effect);
        }
        Bg.Load(Battle.Wave.Bg);
        Sounds.Load(Battle.Wave.Bgm);
        foreach (var wave in MasterData.QuestWave.Values.Where(wave => Battle.HandOver.Kind == BattleConfig.KIND.NORMAL && wave.quest_id == Battle.HandOver.QuestId))
        {
            Bg.Load(wave.bg);
            Sounds.Load(wave.bgm);
        }
    }

    /// <summary>The names of all effects that a battle can need; some come twice, some are empty.</summary>
    public static IEnumerable<string> EffectsOf(BattleRules battle) =>
    [
        .. battle.UnitMgr.Everybody.SelectMany(static unit => new[] { unit.Data.Attack, unit.Data.Skill1, unit.Data.Skill2 }
            .SelectMany(static action => action.EffectList.SelectMany(static blow => new[] { blow.AtkEffect.Name, blow.HitEffect.Name })
                .Concat(action.VisualEffectList.Concat(action.HitVisualEffectList).Select(static timed => timed.EffectData.Name))).Append(unit.Data.Motif).Concat(BattleSpecialShow.EffectsOf(unit.ProcMgr.Action.Special))),
        .. BattleUnitEffectManager.Table.Select(static state => state.Name),
        .. BattleFall.Effects, BattleFinish.EFFECT, CRITICAL, AURA,
    ];

    public void Init()
    {
        parent_ = new Node("Unit");
        Camera = BattleCamera.Create();
        CutIn = BattleCutIn.Create();
        PrefabMgr.Init();
        Finish = new BattleFinish(this);
        foreach (var (unit, spine) in spines_)
        {
            var figure = new BattleFigure(unit, spine, parent_);
            figures_.Add(figure);
            by_unit_.Add(unit, figure);
            states_.Add(unit, new BattleUnitEffectManager(figure, PrefabMgr));
        }
        var shadows = new Node("shadows", parent_) { Layer = (int)Qx.Layer.BG };
        shadows.Add(new BattleShadows(figures_, has_rings: Battle.Config.Kind == BattleConfig.KIND.PVP));
        Listen(Battle.Events);
    }

    /// <summary>The rules have placed everybody for a wave.</summary>
    public void StartWave()
    {
        Bg.StartWave(Battle.Wave.Bg);
        Bgm.StartWave(Battle.Wave.Bgm, Battle.UnitMgr.Boss != null);
        Camera.Place = Camera.Place with { X = Battle.UnitMgr.CenterX };
        ShowPresent();
        Arrange(at_once: true);
        Update();
    }

    /// <summary>Once a frame, after the rules went on.</summary>
    public void Update()
    {
        var (frame, seconds) = (Clock.DeltaTime, Battle.Timer.TimeDeltaWave);
        special_.Update(frame);
        Finish.Update();
        UpdateEntrance(Battle.Timer.IsPause ? 0 : Clock.UnscaledDeltaTime);        // at any speed it can be seen
        alone_ = Math.Clamp(alone_ + (Battle.Waits ? frame : -frame) / ALONE_SECONDS, 0, 1);
        if (!Finish.IsActive)
        {
            Camera.UpdateMoveX(CameraGoal(), Battle.Constants.UnitMoveSpeed * seconds);
        }
        if (aspect_ != BattleCamera.Aspect || HasMoved())
        {
            Arrange(at_once: aspect_ == 0);
        }
        formation_.Wait(Battle.UnitMgr.AllyPositionData.OrderPlaceAlives);
        formation_.Wait(Battle.UnitMgr.EnemyPositionData.OrderPlaceAlives);
        Camera.Step(frame);
        UpdateSky(frame);
        // behind a cut-in everything stands still
        var staged = special_.IsCutIn ? 0 : frame;
        var fall = Finish.IsActive ? Clock.UnscaledDeltaTime * Finish.FallPace : Battle.UnitMgr.IsDeadAllEnemyLastWave ? frame * BattleFinish.SLOW_FALL : frame;
        for (var i = 0; i < figures_.Count; i++)
        {
            var figure = figures_[i];
            if (!figure.Visible)
            {
                continue;
            }
            if (figure.Unit.IsDead && !figure.IsFallen && !special_.WillStrike(figure.Unit))
            {
                Fell(figure);
            }
            var involved = special_.Involves(figure.Unit);
            figure.Light = (involved ? 1 : 1 - 0.7f * special_.Dark) * (1 - 0.45f * Defeat);
            figure.Presence = (involved ? special_.Seen(figure.Unit) : 1 - special_.Cleared) * (figure.Unit.IsBoss ? 1 : 1 - alone_);
            var before = figure.FallTime;
            figure.Update(seconds, staged, fall, Bg.Light);
            PlayTimed(figure);
            if (figure.IsFallen)
            {
                fall_.Update(figure, before);
            }
        }
        PrefabMgr.Update(special_.IsCutIn ? 0 : frame, special_.IsActing);
        Bg.Update();
        Bgm.Update();
        blow_ = null;       // poison needs nobody
    }

    /// <summary>The fight is over: some of the fighters celebrate side by side, the others are gone.</summary>
    /// <param name="place">Where each stands, across the virtual screen.</param>
    public void ShowWinners(IReadOnlyList<BattleUnit> units, Func<int, float> place)
    {
        figures_.ForEach(static figure => figure.Visible = false);
        Camera.LookAway(0);
        Camera.Place = Camera.Place with { X = 0 };
        Camera.SetLength(WINNERS_LENGTH);
        Camera.Step(0);
        for (var i = 0; i < units.Count; i++)
        {
            var (figure, depth) = (Find(units[i]), WINNERS_DEPTH + WINNERS_ROWS * MathF.Abs(i - (units.Count - 1) / 2f));
            var (left, right) = (Camera.ToScreen(new(-1, 0, depth)).X, Camera.ToScreen(new(1, 0, depth)).X);
            figure.Visible = true;
            figure.Rise();
            figure.Act("win");
            figure.Stand(0, 0, at_once: true);
            figure.Zoom = WINNERS_SIZE;
            figure.ActOffset = new Vector3((place(i) * 2 / (right - left) - units[i].X) * (units[i].IsEnemy ? -1 : 1), 0, depth);
        }
    }

    public void HideWinners() => figures_.ForEach(static figure => figure.Visible = false);

    /// <summary>The battle is lost: its foes are gone before the field is covered, and with them what they suffer from.</summary>
    public void HideEnemies()
    {
        foreach (var figure in figures_.Where(static figure => figure.Unit.IsEnemy))
        {
            figure.Visible = false;
            states_[figure.Unit].StopAll(clear: true);
        }
    }

    /// <summary>In place of <see cref="Update"/> from <see cref="ShowWinners"/> on.</summary>
    public void UpdateWinners()
    {
        Camera.Step(Clock.DeltaTime);
        Bg.Mood = Vector3.One;
        Bg.Near = 1;
        for (var i = 0; i < figures_.Count; i++)
        {
            if (figures_[i].Visible)
            {
                figures_[i].Light = figures_[i].Presence = 1;
                figures_[i].Update(0, Clock.DeltaTime, 0, Bg.Light);
            }
        }
        Bg.Update();
        Bgm.Update();
    }

    public void Delete()
    {
        special_.Delete();
        PrefabMgr.Delete();
        Bg.Delete();
        Bgm.Delete();
        Sounds.Delete();
        spines_.ForEach(static one => SpinePool.Release(one.Spine));
        spines_.Clear();
        figures_.Clear();
        parent_?.Destroy();
        Camera?.Node.Destroy();
        CutIn?.Node.Destroy();
        parent_ = null;
    }

    private void Listen(BattleEvents events)
    {
        events.EffectPlayed += OnEffectPlayed;
        events.EffectStopped += (unit, effect, clear) => states_[unit].Stop(effect, clear);
        events.Spoken += Sounds.Speak;
        events.ActStarted += OnActStarted;
        events.StrikeStarted += OnStrikeStarted;
        events.StrikeHit += OnStrikeHit;
        events.Damaged += OnDamaged;
        events.Healed += OnHealed;
        events.SpecialStepped += special_.OnStep;
        events.SubJoined += OnSubJoined;
        events.PhaseChanged += OnPhaseChanged;
    }

    /// <summary>Only those who fight in this wave are seen.</summary>
    private void ShowPresent()
    {
        foreach (var figure in figures_)
        {
            figure.Visible = Battle.UnitMgr.Allies.Contains(figure.Unit) || Battle.UnitMgr.Enemies.Contains(figure.Unit);
        }
    }

    private void UpdateSky(float seconds)
    {
        var gathers = Battle.UnitMgr.Boss is { IsDead: false, ProcMgr.Action.Tragedy.TragedyState: not (BattleActionTragedy.TRAGEDY_STATE.NONE or BattleActionTragedy.TRAGEDY_STATE.WAIT) } boss && Find(boss).Visible;
        if (gathers && aura_ is not { IsActive: true } && PrefabMgr.Play(AURA, Vector3.Zero, flip: true, AURA_SIZE) is { } aura)
        {
            aura.Follow(Find(Battle.UnitMgr.Boss!), center: true);
            aura_ = aura;
        }
        else if (!gathers && aura_ != null)
        {
            aura_.Stop(clear: false);
            aura_ = null;
        }
        tragedy_ = Math.Clamp(tragedy_ + (gathers ? seconds : -seconds) / TRAGEDY_SECONDS, 0, 1);
        var is_lost = Battle.UnitMgr.IsDeadAllAlly || (Battle.Phase == BattleRules.PHASE.LOSE && Battle.Timer.TimeUp);
        Defeat = Battle.Phase == BattleRules.PHASE.FINISH ? MathF.Max(0, Defeat - seconds / DEFEAT_SECONDS)     // a last blow that was on its way has won
            : is_lost && !special_.IsActing ? MathF.Min(1, Defeat + seconds / DEFEAT_SECONDS) : Defeat;
        var mood = Vector3.Lerp(Vector3.Lerp(Vector3.One, tragedy_light_, tragedy_), special_.Shade, special_.Dark);
        Bg.Mood = Vector3.Lerp(mood, defeat_light_, Defeat);
        Bg.Near = 1 - MathF.Max(alone_, special_.Cleared);
    }

    private void OnActStarted(BattleAction action)
    {
        if (action.Type is not (Id.ACTION.ATTACK or Id.ACTION.SKILL))
        {
            return;
        }
        var (actor, slot) = (Find(action.MainUnit), action.Targets[0]);
        var foe = action.ActData.EffectList is [{ EffectType: BattleEffectType.Normal }, ..] && slot.Count > 0 && slot.Searcher!.Targets[0] is var unit && unit.IsEnemy != actor.Unit.IsEnemy ? Find(unit) : null;
        actor.Leap(foe, foe == null ? 0 : FreeLane(actor, foe));
    }

    /// <summary>The nearest place before somebody where nobody else strikes.</summary>
    private int FreeLane(BattleFigure actor, BattleFigure foe)
    {
        var taken = 0;
        for (var i = 0; i < figures_.Count; i++)
        {
            var other = figures_[i];
            taken |= other != actor && other.Foe == foe && other.Unit.ProcMgr.Action.Running ? 1 << other.Lane : 0;
        }
        return Math.Min(System.Numerics.BitOperations.TrailingZeroCount(~taken), LANES - 1);
    }

    /// <summary>What belongs to an action at times of its own: sounds, and effects on the one who acts and on the first whom he means.</summary>
    private void PlayTimed(BattleFigure figure)
    {
        var (from, to) = figure.Acted;
        if (from == to || figure.Unit.ProcMgr.Action.NowAction is not { ActData: var data } action)
        {
            return;
        }
        foreach (var sound in data.SeList)
        {
            if (IsDue(sound.Time))
            {
                Sound.Se.Play(sound.Name);
            }
        }
        Play(data.VisualEffectList, figure);
        if (action.Targets[0] is { Count: > 0 } slot)
        {
            Play(data.HitVisualEffectList, Find(slot.Searcher!.Targets[0]));
        }

        bool IsDue(float time) => time >= from && time < to;

        void Play(BattleVisualEffectData[] timed, BattleFigure on)
        {
            foreach (var entry in timed)
            {
                if (IsDue(entry.Time))
                {
                    var effect = entry.EffectData;
                    PrefabMgr.Play(effect.Name, on.Foot + new Vector3(effect.X * (on.Unit.IsEnemy ? -1 : 1), effect.Y, effect.Z), on.Unit.IsEnemy, effect.Scale, effect.Rotate, figure.Unit.Data.Color);
                }
            }
        }
    }

    private void OnStrikeStarted(BattleAction action, int number)
    {
        var (data, actor) = (action.ActData.EffectList[number], Find(action.MainUnit));
        var (effect, slot) = (data.AtkEffect, action.Targets[0]);
        var start = (data.EffectType == BattleEffectType.Normal ? actor.Center : actor.Hand) + new Vector3(effect.X * (actor.Unit.IsEnemy ? -1 : 1), effect.Y, effect.Z);
        if (PrefabMgr.Play(effect.Name, start, actor.Unit.IsEnemy, effect.Scale, effect.Rotate, actor.Unit.Data.Color) is { } played && slot.Count > 0 && data.EffectType != BattleEffectType.Normal)
        {
            var target = Find(slot.Searcher!.Targets[0]);
            played.Fly(new BattleFlight(data.EffectType, start, target.Foot, target.Center, actor.Unit.IsEnemy, data.HitTime));
        }
    }

    private void OnStrikeHit(BattleAction action, int number)
    {
        blow_ = action;
        var (effect, slot, actor) = (action.ActData.EffectList[number].HitEffect, action.Targets[0], action.MainUnit);
        for (var i = 0; i < slot.Count; i++)
        {
            PrefabMgr.Play(effect.Name, Find(slot.Searcher!.Targets[i]).Center + new Vector3(effect.X, effect.Y, effect.Z), actor.IsEnemy, effect.Scale, effect.Rotate, actor.Data.Color);
        }
    }

    private void OnDamaged(BattleUnit unit, int points, bool critical)
    {
        var (figure, is_staged) = (Find(unit), Battle.Special.DirectingAct);
        if (critical && (blow_ ?? special_.Action) is { } by && PrefabMgr.Play(CRITICAL, figure.Center, !unit.IsEnemy, 1, 0, by.MainUnit.Data.Color) is { } effect)
        {
            effect.IsScene = is_staged;
        }
        if (is_staged || figure.IsFallen || Battle.IsDecided)
        {
            return;     // a timeline says how the rest looks, who is down feels nothing, and after the last blow nobody does
        }
        var heavy = critical || points > unit.MaxHp * HEAVY || blow_ is { Type: Id.ACTION.SKILL };
        figure.Hurt(unit.IsBoss ? 0.08f : heavy ? 0.55f : 0.25f);
        if (blow_ == null)
        {
            return;     // poison and the like
        }
        var stop = heavy ? 0.1f : 0.045f;
        figure.Hold(stop);
        Find(blow_.MainUnit).Hold(stop);
        Sounds.Hit(blow_.Attribute, critical || points > unit.MaxHp * BOOM, blow_.MainUnit is BattleUnitEnemy);
        Camera.Kick((unit.IsEnemy ? 1 : -1) * (heavy ? 0.09f : 0.03f));
        if (heavy)
        {
            Camera.Shake(critical ? 0.16f : 0.1f, 0.2f);
        }
    }

    private void OnHealed(BattleUnit unit, int points, bool effect)
    {
        if (effect)
        {
            states_[unit].Play(BattleUnitEffectManager.EFFECT.HEAL);
        }
    }

    private void OnSubJoined(int idx)
    {
        ShowPresent();
        Arrange(at_once: false);
    }

    /// <summary>Those who still stand close the gaps.</summary>
    private void Arrange(bool at_once)
    {
        (aspect_, view_) = (BattleCamera.Aspect, View);
        formation_.Arrange(Battle.UnitMgr.AllyPositionData.OrderPlaceAlives, view_.X, at_once);
        formation_.Arrange(Battle.UnitMgr.EnemyPositionData.OrderPlaceAlives, view_.Y, at_once);
    }

    /// <summary>The camera has come to rest where the near ones hide other faces than before.</summary>
    private bool HasMoved()
    {
        const float ASIDE = 1, NEARER = 2.5f;
        var (now, is_resting) = (View, Camera.Place == rested_);
        rested_ = Camera.Place;
        return is_resting && (MathF.Abs(now.X - view_.X) > ASIDE || MathF.Abs(now.Y - view_.Y) > ASIDE || MathF.Abs(now.Z - view_.Z) > NEARER)
            && Lead(Battle.UnitMgr.AllyPositionData)?.MotionMgr.Motion != BattleMotionManager.MOTION.RUN && Lead(Battle.UnitMgr.EnemyPositionData)?.MotionMgr.Motion != BattleMotionManager.MOTION.RUN;
    }

    /// <summary>From the camera's eye ahead to the first ally and to the first foe, and how far off it is. While they run in, both are in the middle.</summary>
    private Vector3 View => Battle.Phase is BattleRules.PHASE.NONE or BattleRules.PHASE.MOVE_IN ? new(0, 0, Camera.Off)
        : new((Lead(Battle.UnitMgr.AllyPositionData)?.X ?? Camera.Place.X) - Camera.Place.X, Camera.Place.X - (Lead(Battle.UnitMgr.EnemyPositionData)?.X ?? Camera.Place.X), Camera.Off);

    private static BattleUnit? Lead(PositionData side) => side.OrderPlaceAlives is [var first, ..] ? first : null;

    private void Fell(BattleFigure figure)
    {
        figure.Fall();
        Sound.Se.Play(Id.Se.SE_218_down);
        figure.Lies = Battle.UnitMgr.IsDeadAllAlly && !figure.Unit.IsEnemy;
        Arrange(at_once: false);
        states_[figure.Unit].StopAll(clear: false);
        Camera.Shake(figure.Unit.IsBoss ? 0.4f : 0.08f, figure.Unit.IsBoss ? 0.8f : 0.2f);
        if (figure.Lies)
        {
            Camera.Look(figure.Center, 0.16f, DEFEAT_SECONDS);
        }
        Fallen?.Invoke(figure.Unit);
    }

    /// <summary>What is left of the fallen goes up in smoke.</summary>
    internal void Vanish(BattleUnit unit) => states_[unit].Play(BattleUnitEffectManager.EFFECT.DOWN);

    /// <summary>The fall is the stage's, and so is its end.</summary>
    private void OnEffectPlayed(BattleUnit unit, BattleUnitEffectManager.EFFECT effect)
    {
        if (effect != BattleUnitEffectManager.EFFECT.DOWN)
        {
            states_[unit].Play(effect);
        }
    }

    /// <summary>Once a great foe has come to its place, the fight waits until everybody has seen it.</summary>
    private void OnPhaseChanged(BattleRules.PHASE phase)
    {
        if (phase == BattleRules.PHASE.MAIN && Battle.UnitMgr.Boss is { IsDead: false } boss)
        {
            (Battle.Waits, entrance_) = (true, ENTRANCE);
            Find(boss).Act("skill1");
            Camera.Look(Find(boss).Center, 0.36f, 0.3f);
            Camera.Shake(0.12f, 0.7f);
            Sound.Se.Play(Id.Se.SE_311_Roar);       // whatever else sounds just now
        }
    }

    private void UpdateEntrance(float seconds)
    {
        if (Battle.Waits && (entrance_ -= seconds) <= 0)
        {
            Battle.Waits = false;
            Find(Battle.UnitMgr.Boss!).Act("");
            Camera.LookAway(0.3f);
        }
    }

    /// <summary>The front, as long as those who fight stand around the middle of the picture.</summary>
    private float CameraGoal()
    {
        var (allies, enemies, goal) = (Battle.UnitMgr.AllyPositionData.Alives, Battle.UnitMgr.EnemyPositionData.Alives, Battle.UnitMgr.CameraGoal(Camera.Place.X));
        if (allies.Count == 0 || enemies.Count == 0 || Battle.UnitMgr.IsFirstMove)
        {
            return goal;
        }
        var (left, right) = (float.MaxValue, float.MinValue);
        for (var i = 0; i < allies.Count; i++)
        {
            left = MathF.Min(left, Find(allies[i]).Home - allies[i].SpineWidth / 2);
        }
        for (var i = 0; i < enemies.Count; i++)
        {
            right = MathF.Max(right, Find(enemies[i]).Home + enemies[i].SpineWidth / 2);
        }
        return Math.Clamp(goal, (left + right) / 2 - OFF_MIDDLE, (left + right) / 2 + OFF_MIDDLE);
    }
}
