using System.Numerics;
using static AeId.BattleUILeft;

/// <summary>The time of day, the wave, and the treasure that flies in from the fallen.</summary>
public sealed class BattleUIChildLeft : BattleUIChild
{
    private const int MAX_TREASURE_AE = 10;
    private const float ABSORB_TIME = 0.5f;
    private const float LOOP_TIME = 0.07f;
    private const float GRAVITY = 3000;         // of the flight, in units a second a second
    private const string TRAIL = "ef_ItemTrail";
    private static readonly Vector2 STEP = new(30, 30);     // between boxes of the same foe

    private readonly Treasure[] treasures_ = [.. Enumerable.Range(0, MAX_TREASURE_AE).Select(static _ => new Treasure(Load(Id.Ae.BattleTreasure)))];
    private int next_;
    private int count_;

    public BattleUIChildLeft(Battle battle)
        : base(battle)
    {
        Ae = Load(Id.Ae.BattleUILeft);
        Battle.Stage.PrefabMgr.Load(TRAIL);
        Battle.Stage.Fallen += OnFallen;
    }

    private enum STATE
    {
        NONE,
        DROP,
        LOOP,
        ABSORB,
    }

    private sealed class Treasure(Qx.AePlayer ae)
    {
        public readonly Qx.AePlayer Ae = ae;
        public STATE State;
        public float Time;
        public Vector2 Start, Speed;
        public BattleEffect? Trail;     // behind it on its way
    }

    public override void Init() => PlayTo(Ae);

    public override void StartWave()
    {
        Ae.Play(Rules.Wave.Time switch { Id.TIME.NIGHT => Night, Id.TIME.EVENING => Twilight, _ => Day }, -1);
        Ae[NumberWaveMax].Number = Rules.Config.MaxWave;
        Ae[NumberWaveNow].Number = Rules.Wave.Wave;
        Ae[NumberTreasure].Number = count_;
    }

    public override void Update()
    {
        foreach (var treasure in treasures_)
        {
            Update(treasure);
        }
    }

    public override void Disp()
    {
        base.Disp();
        using var layer = Qx.Graphic.On(TargetLayer);
        foreach (var treasure in treasures_)
        {
            treasure.Ae.Disp();
        }
    }

    public override void Delete()
    {
        Battle.Stage.Fallen -= OnFallen;
        base.Delete();
        Array.ForEach(treasures_, static treasure => treasure.Ae.Delete());
    }

    private void OnFallen(BattleUnit unit)
    {
        var place = Battle.Stage.ToScreen(unit, 0.1f);
        for (var i = 0; unit is BattleUnitEnemy enemy && i < enemy.DropItems.Count; i++)
        {
            var treasure = treasures_[next_];
            next_ = (next_ + 1) % treasures_.Length;
            treasure.Trail?.Stop(clear: false);
            treasure.Trail = null;
            (treasure.State, treasure.Time, treasure.Start) = (STATE.DROP, 0, place + STEP * i);
            (treasure.Ae.X, treasure.Ae.Y, treasure.Ae.Alpha) = (treasure.Start.X, treasure.Start.Y, 1);
            PlayTo(treasure.Ae, AeId.BattleTreasure.Drop);
        }
    }

    private void Update(Treasure treasure)
    {
        var ae = treasure.Ae;
        switch (treasure.State)
        {
            case STATE.DROP when ae.EndFrame:
                ae.Play(AeId.BattleTreasure.Loop, -1);
                ae.Loop = true;
                treasure.State = STATE.LOOP;
                break;
            case STATE.LOOP when (treasure.Time += Rules.Timer.TimeDeltaUI) > LOOP_TIME:
                PlayTo(ae, AeId.BattleTreasure.Get);
                var goal = Ae[TreasureFrame];
                treasure.Speed = (new Vector2(goal.X + goal.W / 2, goal.Y + goal.H / 2) - treasure.Start) / ABSORB_TIME + new Vector2(0, GRAVITY * ABSORB_TIME / 2);
                treasure.Trail = Battle.Stage.PrefabMgr.Play(TRAIL, Battle.Stage.Camera.ToField(new Vector2(ae.X, ae.Y)), flip: false);
                (treasure.State, treasure.Time) = (STATE.ABSORB, 0);
                break;
            case STATE.ABSORB when (treasure.Time += Rules.Timer.TimeDeltaUI) <= ABSORB_TIME:
                var place = treasure.Start + treasure.Speed * treasure.Time - new Vector2(0, GRAVITY / 2 * treasure.Time * treasure.Time);
                (ae.X, ae.Y, ae.Alpha) = (place.X, place.Y, 1 - treasure.Time / ABSORB_TIME);
                treasure.Trail?.Gobj.Position = Battle.Stage.Camera.ToField(place);
                break;
            case STATE.ABSORB:
                ae.Stop();
                treasure.Trail?.Stop(clear: false);
                (treasure.State, treasure.Trail) = (STATE.NONE, null);
                Ae[NumberTreasure].Number = ++count_;
                Sound.Se.Play(Id.Se.SE_024_TreasureCount);
                break;
        }
    }
}
