using System.Numerics;
using static BattleActionSpecial;

/// <summary>
/// Stages special moves as their timelines say: the cut-in, then the act with its camera, light and blows. It only follows the steps of the
/// rules, and leaves everything as it was when they end, whatever interrupted them.
/// </summary>
internal sealed class BattleSpecialShow(BattleStage stage)
{
    private const string MOTIF = "MOTIF";
    private const string HIT = "SpHit", HELP = "SpHelp", BURST = "SpBurst";
    private const float CLOSE_SECONDS = 0.25f;
    private const float SEEN_SECONDS = 0.12f;
    private const float COVERED = 0.5f;         // seconds until a cut-in hides the field
    private const float NIGHT = 0.76f;

    private static readonly Vector3 night_ = new(0.03f, 0.04f, 0.26f);

    private readonly Dictionary<int, (Qxam.Texture2D? Painting, Qxam.Texture2D? Name)> pictures_ = [];      // by special move
    private BattleActionSpecial? special_;
    private STEP step_;
    private float time_, dark_, dark_to_, dark_speed_;
    private float move_seconds_, move_time_;
    private Vector3 move_from_, move_to_;
    private bool has_struck_;   // the last time
    private float seen_ = 1, seen_to_ = 1;      // of whom he strikes or helps

    /// <summary>What is staged now.</summary>
    public BattleAction? Action => special_;

    /// <summary>How much of the world's light is taken away, 0 to 1.</summary>
    public float Dark => dark_;

    /// <summary>How far all has gone that has no part in it.</summary>
    public float Cleared => MathF.Min(1, 1.4f * dark_);

    /// <summary>What is left of the light: the colour of the one who acts.</summary>
    public Vector3 Shade { get; private set; } = night_;

    /// <summary>Who acts is alone until the camera turns to the others: nobody stands half in the picture. 0 to 1.</summary>
    public float Seen(BattleUnit unit) => special_ == null || special_.MainUnit == unit ? 1 : seen_;

    /// <summary>The cut-in covers the picture.</summary>
    public bool IsCutIn => special_ != null && step_ == STEP.CUTIN;

    public bool IsActing => special_ != null && step_ is STEP.ACT or STEP.FADE_IN or STEP.FADE_OUT;

    public void Load(BattleActionSpecial special)
    {
        if (special.Data is { } row && row.tl_act >= 0 && !pictures_.ContainsKey(row.id))
        {
            pictures_.Add(row.id, (Picture(row.cutin_image), Picture(row.cutin_name_image)));
        }
    }

    /// <summary>The names of the effects in its scene.</summary>
    public static IEnumerable<string> EffectsOf(BattleActionSpecial special) => special.Data is { tl_act: >= 0 } row
        ? [HIT, HELP, BURST, .. special.MainUnit.Battle.Times.TimeLine(row.tl_act).Cues.Where(static cue => cue.Do == BattleCue.PLAY && cue.What != MOTIF).Select(static cue => cue.What)]
        : [];

    /// <summary>More blows are to come in its scene: whoever has no HP left stands until the last one.</summary>
    public bool WillStrike(BattleUnit unit) => special_ != null && special_.MainUnit != unit && !has_struck_ && step_ is STEP.FADE_IN or STEP.ACT && Involves(unit);

    /// <summary>It acts or is hit: the light stays on it.</summary>
    public bool Involves(BattleUnit unit)
    {
        if (special_ == null || special_.MainUnit == unit)
        {
            return true;
        }
        var slot = special_.Targets[0];
        for (var i = 0; i < slot.Count; i++)
        {
            if (slot.Searcher!.Targets[i] == unit)
            {
                return true;
            }
        }
        return false;
    }

    public bool Ready
    {
        get
        {
            foreach (var (painting, name) in pictures_.Values)
            {
                if (painting is { Loading: true } || name is { Loading: true })
                {
                    return false;
                }
            }
            return true;
        }
    }

    /// <summary>The rules went on to another step.</summary>
    public void OnStep(BattleActionSpecial special)
    {
        (special_, step_, time_) = (special, special.Step, 0);
        stage.Battle.Timer.TimeScaleTimeLine = 1;
        var actor = stage.Find(special.MainUnit);
        switch (step_)
        {
            case STEP.CUTIN:
                var (painting, name) = pictures_.GetValueOrDefault(special.Data!.id);
                has_struck_ = false;
                Shade = ShadeOf(BattleBg.Of(actor.Unit.Data.Accent));
                stage.CutIn.Show(painting?.Asset, name?.Asset, special.MainUnit.Data, special.MainUnit.IsEnemy, stage.Battle.Times.TimeLine(special.Data.tl_cutin).Seconds);
                Sound.Se.Play(Id.Se.SE_016_SpecialStart);
                break;
            case STEP.FADE_IN:
                (has_struck_, seen_to_) = (false, 0);
                stage.CutIn.Hide();
                for (var i = 0; i < stage.Figures.Count; i++)
                {
                    stage.Figures[i].Rest();
                }
                actor.StepsOut = !actor.Unit.IsEnemy;
                Darken(NIGHT, CLOSE_SECONDS);
                stage.Camera.Look(actor.Center + StepForward(actor), 0.34f, CLOSE_SECONDS * 1.4f);
                break;
            case STEP.FADE_OUT:
                Leave(actor);
                break;
            case STEP.START:
                stage.CutIn.Hide();
                Leave(actor);
                special_ = null;
                break;
            case STEP.ACT_START:
                stage.CutIn.Hide();
                break;
        }
    }

    /// <param name="seconds">Of the frame.</param>
    public void Update(float seconds)
    {
        dark_ += Math.Clamp(dark_to_ - dark_, -dark_speed_ * seconds, dark_speed_ * seconds);
        seen_ += Math.Clamp(seen_to_ - seen_, -seconds / SEEN_SECONDS, seconds / SEEN_SECONDS);
        if (special_ == null)
        {
            return;
        }
        if (step_ == STEP.CUTIN)
        {
            var before = time_;
            time_ = special_.StepTime;
            stage.CutIn.Seek(time_);
            if (before < BattleCutIn.WRITES && time_ >= BattleCutIn.WRITES)
            {
                Sound.Se.Play(Id.Se.SE_312_NameStroke);
            }
            if (before < BattleCutIn.WRITTEN && time_ >= BattleCutIn.WRITTEN)
            {
                Sound.Se.Play(Id.Se.SE_313_NameDone);
            }
            if (time_ > COVERED && special_.HasAct)     // the scene is set behind it
            {
                Darken(NIGHT, CLOSE_SECONDS);
                seen_to_ = 0;
            }
            return;
        }
        var actor = stage.Find(special_.MainUnit);
        if (step_ == STEP.ACT)
        {
            var line = stage.Battle.Times.TimeLine(special_.Data!.tl_act);
            var (from, to) = (time_, special_.StepTime);
            foreach (var cue in line.Cues)
            {
                if (cue.Time >= from && cue.Time < to)
                {
                    Play(cue, actor);
                }
            }
            for (var i = 0; i < line.Hits.Length; i++)
            {
                if (line.Hits[i] >= from && line.Hits[i] < to)
                {
                    Hit(actor, is_last: i == line.Hits.Length - 1);
                }
            }
            time_ = to;
        }
        if (move_seconds_ > 0)
        {
            move_time_ = MathF.Min(move_time_ + seconds, move_seconds_);
            var part = 1 - MathF.Pow(1 - move_time_ / move_seconds_, 3);
            actor.ActOffset = Vector3.Lerp(move_from_, move_to_, part);
        }
    }

    public void Delete()
    {
        foreach (var (painting, name) in pictures_.Values)
        {
            painting?.Release();
            name?.Release();
        }
        pictures_.Clear();
    }

    /// <summary>Night in somebody's own colour; who wears none has a blue one.</summary>
    private static Vector3 ShadeOf(Vector3 color)
    {
        const float DEEP = 0.42f, OWN = 0.8f;
        var (most, least) = (MathF.Max(color.X, MathF.Max(color.Y, color.Z)), MathF.Min(color.X, MathF.Min(color.Y, color.Z)));
        return most == 0 ? night_ : Vector3.Lerp(night_, color * color / (most * most) * DEEP, (1 - least / most) * OWN);
    }

    private static Qxam.Texture2D? Picture(Id.Texture id) => id >= 0 ? Qxam.Loader.LoadAsync(id) : null;

    private void Darken(float strength, float seconds) => (dark_to_, dark_speed_) = (strength, 1 / MathF.Max(seconds, 0.01f));

    private void Leave(BattleFigure actor)
    {
        Darken(0, CLOSE_SECONDS * 2);
        seen_to_ = 1;
        stage.Camera.LookAway(CLOSE_SECONDS * 1.6f);
        if (!stage.Battle.IsDecided)        // who won it stays before the fallen
        {
            actor.ActOffset = Vector3.Zero;
        }
        actor.StepsOut = false;
        move_seconds_ = 0;
        for (var i = 0; i < stage.Figures.Count; i++)
        {
            stage.Figures[i].Act("");
        }
    }

    /// <summary>Whoever helps his own side stands before it, not among those whom he helps. Gives the way there.</summary>
    private Vector3 StepForward(BattleFigure actor)
    {
        const float ROOM = 1.25f;       // against both widths
        var (slot, side, way) = (special_!.Targets[0], actor.Unit.IsEnemy ? -1 : 1, 0f);
        for (var i = 0; i < slot.Count; i++)
        {
            var target = stage.Find(slot.Searcher!.Targets[i]);
            if (target != actor && target.Unit.IsEnemy == actor.Unit.IsEnemy)
            {
                way = MathF.Max(way, side * (target.Home - actor.Home) + (target.Unit.SpineWidth + actor.Unit.SpineWidth) / 2 * ROOM);
            }
        }
        if (way > 0)
        {
            (move_from_, move_to_, move_seconds_, move_time_) = (actor.ActOffset, new Vector3(way, 0, 0), CLOSE_SECONDS, 0);
        }
        return new(side * way, 0, 0);
    }

    private void Play(BattleCueData cue, BattleFigure actor)
    {
        float Value(int idx, float usual = 0) => idx < cue.Values.Length ? cue.Values[idx] : usual;
        var (look, flip) = (actor.Unit.Data, actor.Unit.IsEnemy);
        switch (cue.Do)
        {
            case BattleCue.LOOK:
                seen_to_ = cue.What == "TARGETS" ? 1 : seen_to_;
                stage.Camera.Look(Place(cue.What, actor) + new Vector3(0, Value(2), 0), Value(1), Value(0));
                break;
            case BattleCue.MOVE:
                (move_from_, move_seconds_, move_time_) = (actor.ActOffset, MathF.Max(Value(0), 0.01f), 0);
                var way = cue.What == "TARGETS" ? MathF.Abs(Targets(actor).X - actor.Foot.X + (actor.Unit.IsEnemy ? -1 : 1) * actor.ActOffset.X) : 0;
                // before those whom he strikes, so that they never hide him
                move_to_ = new Vector3(way + Value(1), Value(2), cue.What == "TARGETS" ? Targets(actor).Z - 1.6f - (actor.Foot.Z - actor.ActOffset.Z) : 0);
                break;
            case BattleCue.MOTION:
                actor.Act(cue.What);
                break;
            case BattleCue.PLAY:
                var name = cue.What == MOTIF ? look.Motif : cue.What;
                var place = (Value(0) > 0 ? Targets(actor) : actor.Foot) + new Vector3(0, Value(1), 0);
                Scene(name, place, flip, Value(2, 1), look.Color);
                break;
            case BattleCue.SHAKE:
                stage.Camera.Shake(Value(1), Value(0));
                break;
            case BattleCue.FLASH:
                stage.CutIn.Flash(Value(0), look.Color);
                break;
            case BattleCue.DARK:
                Darken(Value(1), Value(0));
                if (Value(1) == 0)
                {
                    stage.Camera.LookAway(Value(0));       // whoever comes back into the light is in the picture
                }
                break;
            case BattleCue.PACE:
                stage.Battle.Timer.TimeScaleTimeLine = Value(0, 1);
                break;
            case BattleCue.SOUND:
                Sound.Se.Play(cue.What);
                break;
        }
    }

    private void Hit(BattleFigure actor, bool is_last)
    {
        has_struck_ = is_last;
        var (slot, look) = (special_!.Targets[0], actor.Unit.Data);
        var strikes = slot.EffType == Id.EFFICACY_TYPE.ATTACK;
        for (var i = 0; i < slot.Count; i++)
        {
            var target = stage.Find(slot.Searcher!.Targets[i]);
            Scene(strikes ? HIT : HELP, target.Center, actor.Unit.IsEnemy, is_last ? 1.5f : 1, look.Color);
            if (strikes)
            {
                target.Act("damage", then: is_last ? "stagger" : "");
                target.Hurt(is_last ? 0.9f : 0.45f);
                target.Hold(is_last ? 0.14f : 0.05f);
            }
        }
        if (strikes)
        {
            stage.Camera.Shake(is_last ? 0.55f : 0.22f, is_last ? 0.5f : 0.2f);
            stage.Sounds.Hit(special_.Attribute, is_last, actor.Unit.IsEnemy);
            actor.Hold(is_last ? 0.12f : 0.04f);
        }
        if (is_last)
        {
            Scene(strikes ? BURST : look.Motif, Targets(actor) + new Vector3(0, 1.4f, 0), actor.Unit.IsEnemy, 1, look.Color);
            stage.CutIn.Flash(strikes ? 0.75f : 0.35f, look.Color);
        }
    }

    private void Scene(string name, Vector3 place, bool flip, float size, uint color)
    {
        if (stage.PrefabMgr.Play(name, place, flip, size, 0, color) is { } effect)
        {
            effect.IsScene = true;
        }
    }

    private Vector3 Place(string who, BattleFigure actor) => who == "TARGETS" ? Targets(actor) + new Vector3(0, 1.6f, 0) : actor.Center;

    /// <summary>On the ground in the middle of those who are hit.</summary>
    private Vector3 Targets(BattleFigure actor)
    {
        var slot = special_!.Targets[0];
        var sum = Vector3.Zero;
        for (var i = 0; i < slot.Count; i++)
        {
            sum += stage.Find(slot.Searcher!.Targets[i]).Foot;
        }
        return slot.Count > 0 ? sum / slot.Count : actor.Foot;
    }
}
