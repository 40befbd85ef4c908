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
    private const float TRAGEDY_PITCH = 0.9f;
    private const float WINNERS_LENGTH = 20;        // of the way to the camera
    private const float WINNERS_DEPTH = -0.6f;
    private const float WINNERS_SIZE = 1.3f;

    private static readonly Vector3 tragedy_light_ = new(0.5f, 0.3f, 0.56f);      // of the sky while a boss gathers itself

    private readonly List<BattleFigure> figures_ = [];
    private readonly Dictionary<BattleUnit, BattleFigure> by_unit_ = [];
    private readonly Dictionary<BattleUnit, BattleUnitEffectManager> states_ = [];
    private readonly List<(BattleUnit Unit, SpineObject Spine)> spines_ = [];
    private readonly BattleSpecialShow special_;
    private readonly BattleFormation formation_;
    private Node? parent_;
    private BattleAction? blow_;        // whose hits are being dealt
    private BattleEffect? aura_;
    private float tragedy_, aspect_;

    public BattleStage(BattleRules battle)
    {
        Battle = battle;
        special_ = new BattleSpecialShow(this);
        formation_ = new BattleFormation(this);
    }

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

    internal BattleCutIn CutIn { get; private set; } = null!;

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
        foreach (var wave in MasterData.QuestWave.Values.Where(wave => Battle.HandOver.Kind == BattleConfig.KIND.NORMAL && wave.quest_id == Battle.HandOver.QuestId))
        {
            Bg.Load(wave.bg);
        }
    }

    /// <summary>The names of all effects that a battle can need; some come twice, some are empty.</summary>
    public static IEnumerable<string> EffectsOf(BattleRules battle) =>
    [
        .. battle.UnitMgr.Everybody.SelectMany(static unit => new[] { unit.Data.Attack, unit.Data.Skill1, unit.Data.Skill2 }.SelectMany(static action => action.EffectList)
            .SelectMany(static blow => new[] { blow.AtkEffect.Name, blow.HitEffect.Name }).Append(unit.Data.Motif).Concat(BattleSpecialShow.EffectsOf(unit.ProcMgr.Action.Special))),
        .. BattleUnitEffectManager.Table.Select(static state => state.Name),
        BattleFinish.EFFECT, CRITICAL, AURA,
    ];

    public void Init()
    {
        parent_ = new Node("Unit");
        Camera = BattleCamera.Create();
        CutIn = BattleCutIn.Create();
        PrefabMgr.Init();
        Finish = new BattleFinish(Battle.Timer, Camera, PrefabMgr);
        foreach (var (unit, spine) in spines_)
        {
            var figure = new BattleFigure(unit, spine, parent_);
            figures_.Add(figure);
            by_unit_.Add(unit, figure);
            states_.Add(unit, new BattleUnitEffectManager(figure, PrefabMgr, Sounds));
        }
        var shadows = new Node("shadows", parent_) { Layer = (int)Qx.Layer.BG };
        shadows.Add(new BattleShadows(figures_));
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
        if (!Finish.IsActive)
        {
            Camera.UpdateMoveX(Battle.UnitMgr.CameraGoal(Camera.Place.X), Battle.Constants.UnitMoveSpeed * seconds);
        }
        if (aspect_ != BattleCamera.Aspect)
        {
            Arrange(at_once: aspect_ == 0);
        }
        Camera.Step(frame);
        UpdateSky(frame);
        var acting = special_.IsActing;
        for (var i = 0; i < figures_.Count; i++)
        {
            var figure = figures_[i];
            if (figure.Visible)
            {
                figure.Light = special_.Involves(figure.Unit) ? 1 : 1 - 0.7f * special_.Dark;
                figure.Presence = special_.Involves(figure.Unit) ? 1 : Math.Clamp(1 - 1.4f * special_.Dark, 0, 1);
                var falls = Finish.IsActive && figure == Finish.Fallen;
                figure.Update(seconds, acting ? frame : falls ? MathF.Max(0, Clock.UnscaledDeltaTime * 0.6f - seconds) : 0, Bg.Light);
            }
        }
        PrefabMgr.Update(seconds, acting);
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
        var (left, right) = (Camera.ToScreen(new(-1, 0, WINNERS_DEPTH)).X, Camera.ToScreen(new(1, 0, WINNERS_DEPTH)).X);
        for (var i = 0; i < units.Count; i++)
        {
            var figure = Find(units[i]);
            figure.Visible = true;
            figure.Act("win", loop: true);
            figure.Stand(0, 0, at_once: true);
            figure.Zoom = WINNERS_SIZE;
            figure.ActOffset = new Vector3((place(i) * 2 / (right - left) - units[i].X) * (units[i].IsEnemy ? -1 : 1), 0, WINNERS_DEPTH);
        }
    }

    public void HideWinners() => figures_.ForEach(static figure => figure.Visible = false);

    /// <summary>In place of <see cref="Update"/> from <see cref="ShowWinners"/> on.</summary>
    public void UpdateWinners()
    {
        Camera.Step(Clock.DeltaTime);
        Bg.Mood = Vector3.One;
        for (var i = 0; i < figures_.Count; i++)
        {
            if (figures_[i].Visible)
            {
                figures_[i].Light = figures_[i].Presence = 1;
                figures_[i].Update(0, Clock.DeltaTime, Bg.Light);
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
        events.EffectPlayed += (unit, effect) => states_[unit].Play(effect);
        events.EffectStopped += (unit, effect, clear) => states_[unit].Stop(effect, clear);
        events.Spoken += Sounds.Speak;
        events.ActStarted += OnActStarted;
        events.StrikeStarted += OnStrikeStarted;
        events.StrikeHit += OnStrikeHit;
        events.Damaged += OnDamaged;
        events.Healed += OnHealed;
        events.SpecialStepped += special_.OnStep;
        events.SubJoined += OnSubJoined;
        events.Fell += OnFell;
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
        var gathers = Battle.UnitMgr.Boss is { IsDead: false, ProcMgr.Action.Tragedy.TragedyState: not (BattleActionTragedy.TRAGEDY_STATE.NONE or BattleActionTragedy.TRAGEDY_STATE.WAIT) };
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
        Bg.Mood = Vector3.Lerp(Vector3.Lerp(Vector3.One, tragedy_light_, tragedy_), special_.Shade, special_.Dark);
        Bgm.Pitch = 1 + (TRAGEDY_PITCH - 1) * tragedy_;
    }

    private void OnActStarted(BattleAction action)
    {
        if (action.Type is not (Id.ACTION.ATTACK or Id.ACTION.SKILL))
        {
            return;
        }
        var (actor, slot) = (Find(action.MainUnit), action.Targets[0]);
        actor.Leap = default;
        if (action.ActData.EffectList is [{ EffectType: BattleEffectType.Normal }, ..] && slot.Count > 0 && slot.Searcher!.Targets[0] is var unit && unit.IsEnemy != actor.Unit.IsEnemy)
        {
            var target = Find(unit);
            var way = MathF.Abs(target.Foot.X - actor.Foot.X) - (unit.SpineWidth + actor.Unit.SpineWidth) * 0.42f;
            actor.Leap = new Vector2(MathF.Max(0, way), target.Foot.Z - 0.3f - actor.Foot.Z);
        }
    }

    private void OnStrikeStarted(BattleAction action, int number)
    {
        var (data, actor) = (action.ActData.EffectList[number], Find(action.MainUnit));
        var (effect, slot) = (data.AtkEffect, action.Targets[0]);
        var start = (data.EffectType == BattleEffectType.Normal ? actor.Center : actor.Hand) + new Vector3(effect.X * (actor.Unit.IsEnemy ? -1 : 1), effect.Y, effect.Z);
        Sounds.Swing();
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
        if (Battle.Special.DirectingAct)
        {
            return;     // its timeline says how that looks
        }
        var figure = Find(unit);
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
        if (critical)
        {
            PrefabMgr.Play(CRITICAL, figure.Center, !unit.IsEnemy, 1, 0, blow_.MainUnit.Data.Color);
        }
    }

    private void OnHealed(BattleUnit unit, int points, bool effect)
    {
        if (effect)
        {
            states_[unit].Play(BattleUnitEffectManager.EFFECT.HEAL);
            Sounds.Play(Id.Se.SE_308_Heal, 0.5f);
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
        aspect_ = BattleCamera.Aspect;
        formation_.Arrange(Battle.UnitMgr.AllyPositionData.OrderPlaceAlives, at_once);
        formation_.Arrange(Battle.UnitMgr.EnemyPositionData.OrderPlaceAlives, at_once);
    }

    private void OnFell(BattleUnit unit)
    {
        Arrange(at_once: false);
        states_[unit].StopAll();
        Camera.Shake(unit.IsBoss ? 0.4f : 0.08f, unit.IsBoss ? 0.8f : 0.2f);
        Sounds.Play(Id.Se.SE_218_down);
    }
}
