using Engine;
using static Engine.ParticleData;

namespace Content.Style;

/// <summary>
/// The effects of battles. Most are put together from a few gestures: a flash, sparks, an arc, a ring, things that scatter. White parts take the
/// colour of the one who strikes; the enemy's ink keeps its own.
/// </summary>
internal static class ParticlesOfBattle
{
    private const uint WHITE = 0xFFFFFFFF, INK = 0x1A1430FF, INK_EDGE = 0x5A3A8CFF, GOLD = 0xFFD98AFF, DUST = 0xC8B49AB0;

    /// <summary>By the name without "Effect_".</summary>
    private static readonly Dictionary<string, Func<ParticleData>> EFFECTS = new()
    {
        // at the one who strikes
        ["Slash"] = () => Make(0.4f, Arc(1, 0.1f, 3.4f, -20, 260), Arc(0.9f, 0, 2.6f, -10, 300)),
        ["SlashUp"] = () => Make(0.4f, Arc(1, 0.3f, 3.4f, 40, -280), Arc(0.9f, 0.2f, 2.6f, 40, -320)),
        ["Cut"] = () => Make(0.4f, Line(1.4f, 0.2f, 5, -24, 0.035f), Line(1.4f, 0.2f, 4, -24, 0.09f)),
        ["Cross"] = () => Make(0.4f, Line(1.3f, 0.2f, 3.6f, -38, 0.08f), Line(1.3f, 0.2f, 3.6f, 38, 0.08f, 0.05f)),
        ["Sweep"] = () => Make(0.45f, Arc(0.8f, 0.1f, 4.8f, -40, 380), Arc(0.8f, 0.1f, 4, -30, 420)),
        ["Thrust"] = () => Make(0.35f, Line(1.7f, 0.1f, 4.4f, 0, 0.1f), Jet(1.6f, 0.1f, 9, 14)),
        ["Smash"] = () => Make(0.6f, Arc(1, 0.4f, 3.6f, 20, -420), Dust(1.9f, -1.5f, 16), Shock(1.9f, -1.5f, 3)),
        ["Stroke"] = () => Make(0.5f, Draw(Form.STROKE, 1.6f, 0.1f, 3.8f, -18, 0.4f), Scatter(Form.DOT, 12, 4, 0.14f, 5, 1.4f)),
        ["Pray"] = () => Make(0.7f, Ring(0, 0, 1.6f, 0.5f), Rise(Form.GLINT, 10, 1.2f, 0.3f)),
        ["InkBite"] = () => Make(0.45f, Ink(Arc(1, 0, 2.8f, -20, 260)), Ink(Scatter(Form.DOT, 10, 4, 0.2f, 7, 1))),
        ["InkBiteStrong"] = () => Make(0.5f, Ink(Arc(1.6f, 0.4f, 5.4f, -20, 260)), Ink(Arc(1.6f, 0.8f, 4.4f, -40, 280)), Ink(Scatter(Form.SPLASH, 9, 6, 0.5f, 8, 1.6f))),

        // at the target
        ["HitCut"] = () => Make(0.5f, Flash(1.7f), Line(0, 0, 3.2f, 32, 0.07f), Sparks(16, 9, 0.7f)),
        ["HitCutStrong"] = () => Make(0.6f, Flash(2.8f), Line(0, 0, 4.8f, 32, 0.1f), Line(0, 0, 4, -40, 0.06f, 0.04f), Sparks(30, 13, 1), Ring(0, 0, 2.2f, 0.25f)),
        ["HitPierce"] = () => Make(0.5f, Flash(1.4f), Jet(0, 0, 12, 18), Ring(0, 0, 1.3f, 0.22f)),
        ["HitPierceStrong"] = () => Make(0.6f, Flash(2.4f), Jet(0, 0, 18, 30), Ring(0, 0, 1.6f, 0.2f), Ring(0.8f, 0, 1.1f, 0.3f)),
        ["HitBlow"] = () => Make(0.6f, Flash(2), Burst(9, 1.8f), Dust(0, -1, 10), Ring(0, 0, 2, 0.25f)),
        ["HitBlowStrong"] = () => Make(0.7f, Flash(3.2f), Burst(14, 3), Dust(0, -1, 22), Ring(0, 0, 3, 0.3f), Scatter(Form.SHARD, 14, 9, 0.4f, 16, 0.8f)),
        ["HitFire"] = () => Make(0.8f, Flash(2.4f), Rise(Form.FLAME, 18, 3.2f, 0.8f, GOLD), Sparks(16, 8, 0.5f)),
        ["HitWater"] = () => Make(0.7f, Flash(1.6f), Scatter(Form.DROP, 20, 8, 0.4f, 16, 0.6f), Ring(0, 0, 1.8f, 0.35f)),
        ["HitWind"] = () => Make(0.6f, Flash(1.5f), Arc(0, 0, 2.6f, 0, 700), Arc(0, 0, 1.9f, 180, 760), Scatter(Form.PETAL, 8, 5, 0.26f, 1, 1.4f)),
        ["HitLight"] = () => Make(0.7f, Flash(2.4f), Ring(0, 0, 2, 0.4f), Scatter(Form.GLINT, 12, 5, 0.5f, 0, 2.5f)),
        ["HitStar"] = () => Make(0.7f, Flash(2.2f), Burst(7, 1.8f), Scatter(Form.STAR, 12, 6, 0.36f, 5, 1.6f)),
        ["HitSound"] = () => Make(0.7f, Ring(0, 0, 1.2f, 0.25f), Ring(0, 0, 2, 0.38f), Ring(0, 0, 2.9f, 0.5f), Scatter(Form.NOTE, 7, 4, 0.42f, 1, 1.5f)),
        ["HitCoin"] = () => Make(0.8f, Flash(1.6f), Scatter(Form.COIN, 12, 7, 0.34f, 16, 0.5f, GOLD), Sparks(10, 7, 0.4f)),
        ["HitInk"] = () => Make(0.7f, Ink(Draw(Form.SPLASH, 0, 0, 2.2f, 20, 1, 0.3f)), Ink(Scatter(Form.DOT, 16, 7, 0.26f, 16, 0.7f)), Flash(1.2f)),
        ["HitInkStrong"] = () => Make(0.9f, Ink(Draw(Form.SPLASH, 0, 0, 3.8f, 50, 1, 0.4f)), Ink(Scatter(Form.SPLASH, 12, 9, 0.6f, 14, 0.8f)), Flash(2), Burst(10, 2)),
        ["Bless"] = () => Make(1, Halo(-0.8f, 1.8f, 0.6f), Rise(Form.GLINT, 16, 2, 0.4f), Rise(Form.DOT, 14, 2.6f, 0.12f)),
        ["ef_HitAddCritical"] = () => Make(0.6f, Flash(2.6f), Line(0, 0, 9, 30, 0.06f), Line(0, 0, 7.5f, -54, 0.055f, 0.04f), Burst(18, 3), Ring(0, 0, 3, 0.3f), Scatter(Form.SHARD, 14, 11, 0.45f, 14, 0.9f)),

        // special moves
        ["Gather"] = () => Make(1, In(Form.STREAK, 70, 4.5f, 0.6f), In(Form.DOT, 40, 3.4f, 0.16f), Glowing(1.8f, 0.9f)),
        ["InkGather"] = () => Make(1, Ink(In(Form.SPLASH, 36, 4, 0.8f)), Ink(In(Form.STREAK, 60, 5, 0.9f)), Glowing(2.4f, 0.9f)),
        ["GreatSlash"] = () => Make(0.8f, Arc(0, 0, 7.6f, -30, 320), Arc(0, 0, 6.2f, -20, 360), Line(0, 0, 12, -12, 0.05f), Sparks(46, 18, 1.4f)),
        ["GreatCut"] = () => Make(0.5f, Line(0, 0, 9, -28, 0.05f), Sparks(16, 12, 0.9f)),
        ["GreatCross"] = () => Make(0.5f, Line(0, 0, 9, 26, 0.05f), Sparks(16, 12, 0.9f)),
        ["GreatSmash"] = () => Make(1.1f, Shock(0, 0.1f, 9), Shock(0, 0.1f, 6, 0.08f), Dust(0, 0.3f, 18, 3), Pillar(9), Fountain(Form.SHARD, 34, 14, 0.5f)),
        ["Rain"] = () => Make(1.1f, Fall(Form.STREAK, 90, 1.8f), Fall(Form.GLINT, 24, 0.5f)),
        ["InkRain"] = () => Make(1.3f, Ink(Fall(Form.DROP, 90, 0.8f)), Ink(Fall(Form.STREAK, 60, 2))),
        ["InkWave"] = () => Make(1.4f, Ink(Surge(Form.WAVE, 26, 3.4f)), Ink(Surge(Form.SPLASH, 40, 1.6f)), Surge(Form.DROP, 30, 0.4f)),
        ["Halo"] = () => Make(1.4f, Shock(0, 0, 6), Shock(0, 0, 4, 0.15f), Rise(Form.GLINT, 30, 4, 0.5f, width: 7), Rise(Form.STREAK, 16, 5, 1.6f, width: 7, upright: true)),
        ["SpHit"] = () => Make(0.7f, Flash(3.4f), Burst(12, 2.6f), Sparks(32, 15, 1.1f), Ring(0, 0, 2.6f, 0.3f)),
        ["SpHelp"] = () => Make(1.2f, Halo(-0.8f, 2.2f, 0.7f), Rise(Form.GLINT, 20, 2.6f, 0.5f), Glowing(2, 0.8f)),
        ["SpBurst"] = () => Make(1, Flash(9), Ring(0, 0, 7, 0.5f), Ring(0, 0, 4.6f, 0.35f), Burst(26, 7), Sparks(60, 24, 1.8f)),

        // moments of the battle
        ["Tragedy"] = () => Loop(0.7f, Ink(In(Form.STREAK, 40, 4.4f, 1.1f)), Tint(0xFF4A6AFF, In(Form.STREAK, 26, 4, 0.8f)), Ink(Rise(Form.FLAME, 12, 3.4f, 1.1f, width: 4)), Tint(0xFF7A9CFF, Rise(Form.DOT, 16, 3.4f, 0.14f, width: 5))),
        ["ef_ConcentrationLine"] = () => Make(1.6f, Lines(170), Flash(6), Ring(0, 0, 5, 0.5f)),
        ["ef_EnemyVanish"] = () => Make(1.1f, Ink(Rise(Form.SMOKE, 16, 1.8f, 1.1f)), Ink(Scatter(Form.DOT, 24, 3, 0.2f, -3, 1.5f)), Rise(Form.GLINT, 8, 2, 0.4f)),
        ["ef_ItemTrail"] = () => Loop(0.5f, Trail(Form.GLINT, 40, 0.4f, GOLD), Trail(Form.DOT, 60, 0.16f, GOLD)),
        ["ef_StepNormal"] = () => Loop(0.56f, new Emitter { first_form = (int)Form.SMOKE, last_form = (int)Form.SMOKE, rate = 9, end = 0.56f, y = 0.06f, width = 0.5f, angle = [100, 160], speed = [0.5f, 1.3f], life = [0.35f, 0.6f], size = [0.3f, 0.55f], growth = 2, drag = 2, colors = [DUST], fade_out = 0.7f, stays = true }),

        // states: they last as long as the state does
        ["Ef_Skill01001"] = () => Make(0.6f, Ring(0, 0, 2, 0.3f), Burst(9, 1.4f), Flash(2)),
        ["Ef_Skill01006"] = () => Make(1.1f, Tint(0xB8FFC0FF, Halo(-1, 1.6f, 0.6f)), Tint(0xB8FFC0FF, Rise(Form.GLINT, 14, 2, 0.4f)), Tint(0x9CF0B0FF, Rise(Form.DOT, 14, 2.4f, 0.13f))),
        ["Ef_Skill01008"] = () => Make(1, Tint(0xD8F4FFFF, Ring(0, 0, 2, 0.6f)), Tint(0xD8F4FFFF, Scatter(Form.SNOW, 9, 3, 0.3f, -2, 2))),
        ["Ef_Skill20001"] = () => Loop(1, State(Form.DOT, 9, 0xA45AE0FF, 0.26f, 1.1f), State(Form.SMOKE, 5, 0x6A3A9C90, 0.7f, 0.6f)),
        ["Ef_Skill20002"] = () => Loop(0.8f, Around(Form.BOLT, 12, 0xFFF08AFF, 0.5f, 0.14f)),
        ["Ef_Skill20003"] = () => Loop(1, Over(Form.STAR, 5, 0xFFE07AFF, 0.34f)),
        ["Ef_Skill20004"] = () => Loop(1, Over(Form.DROP, 6, 0x9AD8FFFF, 0.26f)),
        ["Ef_Skill20005"] = () => Loop(1, State(Form.FLAME, 8, 0xFF6A4AFF, 0.5f, 1.4f)),
        ["Ef_Skill20006"] = () => Loop(1, Over(Form.STAR, 4, 0xFFF3B0FF, 0.36f), Over(Form.RING, 1, 0xFFF3B080, 1.3f)),
        ["Ef_Skill20008"] = () => Loop(1, State(Form.SMOKE, 12, 0x140E26D0, 0.9f, 0.5f)),
        ["Ef_Skill20009"] = () => Loop(0.8f, State(Form.FLAME, 18, 0xFF9A3CFF, 0.5f, 2), State(Form.DOT, 10, 0xFFE08AFF, 0.09f, 3)),
        ["Ef_Skill20011"] = () => Loop(1.2f, Around(Form.PAPER, 5, 0xF6E8C8FF, 0.34f, 0.9f)),
        ["Ef_Skill20012"] = () => Make(1, Tint(GOLD, Rise(Form.STREAK, 12, 4, 0.9f, upright: true)), Tint(GOLD, Halo(-1, 1.5f, 0.5f))),
        ["Ef_Skill20013"] = () => Make(0.6f, Arc(0, 0, 2.4f, 90, 500), Scatter(Form.FEATHER, 5, 3, 0.4f, 1, 1.5f)),
    };

    /// <summary>What flies to the target, and what scatters around special moves: one of each for every form that needs it.</summary>
    private static readonly Dictionary<string, (Form Form, uint Color, float Size)> THINGS = new()
    {
        ["Petal"] = (Form.PETAL, 0xFFD0DCFF, 0.42f),
        ["Coin"] = (Form.COIN, GOLD, 0.42f),
        ["Paper"] = (Form.PAPER, 0xFFF6E0FF, 0.42f),
        ["Drop"] = (Form.DROP, 0xC8E4FFFF, 0.5f),
        ["Light"] = (Form.DOT, 0xF4FFC0FF, 0.3f),
        ["Cloud"] = (Form.SMOKE, WHITE, 0.9f),
        ["Ink"] = (Form.SPLASH, INK, 0.7f),
        ["Shard"] = (Form.SHARD, WHITE, 0.5f),
        ["Arrow"] = (Form.ARROW, WHITE, 1.3f),
        ["Bell"] = (Form.BELL, GOLD, 0.5f),
        ["Note"] = (Form.NOTE, WHITE, 0.6f),
        ["Flame"] = (Form.FLAME, 0xFFC070FF, 0.7f),
        ["Star"] = (Form.STAR, WHITE, 0.6f),
        ["Moon"] = (Form.MOON, 0xFFF0B8FF, 0.6f),
        ["Wave"] = (Form.WAVE, 0x8ED0F0FF, 0.9f),
        ["Stone"] = (Form.SHARD, 0xD8B894FF, 0.46f),
        ["Feather"] = (Form.FEATHER, 0x4A3A66FF, 0.7f),
        ["Maple"] = (Form.LEAF, 0xF0703CFF, 0.5f),
        ["Snow"] = (Form.SNOW, WHITE, 0.4f),
        ["Leaf"] = (Form.LEAF, 0xA8D060FF, 0.4f),
        ["Ice"] = (Form.SNOW, 0xC8ECFFFF, 0.5f),
    };

    public static Func<ParticleData>? Find(string name)
    {
        name = name.StartsWith("Effect_", StringComparison.Ordinal) ? name["Effect_".Length..] : name;
        if (EFFECTS.TryGetValue(name, out var make))
        {
            return make;
        }
        if (name.StartsWith("Fly", StringComparison.Ordinal) && THINGS.TryGetValue(name["Fly".Length..], out var flying))
        {
            return () => Fly(flying.Form, flying.Color, flying.Size);
        }
        return name.StartsWith("Scatter", StringComparison.Ordinal) && THINGS.TryGetValue(name["Scatter".Length..], out var thing)
            ? () => Swarm(thing.Form, thing.Color, thing.Size) : null;
    }

    private static ParticleData Make(float seconds, params Emitter[] emitters) => new() { seconds = seconds, emitters = emitters };

    private static ParticleData Loop(float seconds, params Emitter[] emitters) => new() { seconds = seconds, loop = true, emitters = emitters };

    /// <summary>The thing itself, and what it leaves behind.</summary>
    private static ParticleData Fly(Form form, uint color, float size) => new()
    {
        seconds = 0.9f,
        emitters =
        [
            Trail(Form.GLOW, 90, form is Form.ARROW ? size * 0.4f : size * 1.5f, WHITE),       // an arrow is long, not thick
            Trail(form is Form.SPLASH ? Form.DOT : Form.GLINT, 45, form is Form.ARROW ? size * 0.25f : size * 0.5f, form is Form.SPLASH ? INK : WHITE),
            new()
            {
                first_form = (int)form, last_form = (int)form, burst = 1, life = [0.9f, 0.9f], size = [size * 1.6f, size * 1.6f], colors = [color],
                turn = [0, 0], spin = form is Form.ARROW or Form.SHARD or Form.DROP ? [0, 0] : [-700, -700],
            },
        ],
    };

    private static ParticleData Swarm(Form form, uint color, float size) => Make(1.2f,
        new Emitter
        {
            first_form = (int)form,
            last_form = (int)form,
            burst = form is Form.WAVE ? 14 : 26,
            reach = [0.9f + size / 2, 1.9f + size / 2],     // around whoever stands there: the face stays free
            speed = [3, 10],
            life = [0.8f, 1.7f],
            size = [size * 0.6f, size * 1.4f],
            turn = form is Form.WAVE ? [-24, 24] : [0, 360],        // water stays upright
            spin = form is Form.WAVE ? [-30, 30] : [-300, 300],
            tumble = form is Form.PETAL or Form.PAPER or Form.COIN or Form.LEAF or Form.FEATHER ? [0.8f, 2.2f] : [0, 0],
            gravity = form is Form.COIN or Form.SHARD ? 9 : 1.4f,
            drag = 2.2f,
            sway = 0.2f,
            colors = [color, color, form is Form.SPLASH ? INK_EDGE : Lighter(color)],
            fade_out = 0.3f,
        },
        Scatter(Form.GLINT, 12, 6, 0.5f, 0, 2.4f));

    // --- gestures; x points forward

    private static Emitter Flash(float size) => new()
    {
        first_form = (int)Form.GLOW,
        last_form = (int)Form.GLOW,
        burst = 2,
        life = [0.1f, 0.16f],
        size = [size, size * 1.3f],
        growth = 1.4f,
        turn = [0, 0],
        colors = [WHITE, 0xFFFFFFC0],
        fade_out = 0.6f,
        glows = true,
        tinted = true,
    };

    private static Emitter Glowing(float size, float seconds) => new()
    {
        first_form = (int)Form.GLOW,
        last_form = (int)Form.GLOW,
        burst = 1,
        life = [seconds, seconds],
        size = [size, size],
        growth = 2,
        colors = [0xFFFFFFB0],
        fade_in = 0.4f,
        fade_out = 0.2f,
        glows = true,
        tinted = true,
    };

    private static Emitter Sparks(int count, float speed, float length) => new()
    {
        first_form = (int)Form.STREAK,
        last_form = (int)Form.STREAK,
        burst = count,
        reach = [0.1f, 0.4f],
        speed = [speed * 0.25f, speed],
        life = [0.16f, 0.42f],
        size = [length * 0.4f, length],
        tall = 0.14f,
        growth = 0.3f,
        turn = [0, 0],
        aims = true,
        gravity = 4,
        drag = 5,
        colors = [WHITE, 0xFFFFE0FF],
        fade_out = 0.3f,
        glows = true,
        tinted = true,
    };

    /// <summary>Forward in a narrow cone: what pierces comes out on the other side.</summary>
    private static Emitter Jet(float x, float y, float speed, int count) => new()
    {
        first_form = (int)Form.STREAK,
        last_form = (int)Form.STREAK,
        burst = count,
        x = x,
        y = y,
        angle = [-16, 16],
        reach = [0, 0.8f],
        speed = [speed * 0.4f, speed * 1.4f],
        life = [0.14f, 0.34f],
        size = [0.7f, 1.8f],
        tall = 0.08f,
        growth = 0.4f,
        turn = [0, 0],
        aims = true,
        drag = 4,
        colors = [WHITE],
        fade_out = 0.4f,
        glows = true,
        tinted = true,
    };

    /// <summary>A star of short thick rays.</summary>
    private static Emitter Burst(int count, float size) => new()
    {
        first_form = (int)Form.STREAK,
        last_form = (int)Form.STREAK,
        burst = count,
        reach = [size * 0.4f, size * 0.7f],
        speed = [size * 2, size * 5],
        life = [0.12f, 0.24f],
        size = [size * 0.6f, size * 1.3f],
        tall = 0.13f,
        turn = [0, 0],
        aims = true,
        drag = 8,
        colors = [WHITE],
        fade_out = 0.5f,
        glows = true,
        tinted = true,
    };

    private static Emitter Arc(float x, float y, float size, float turn, float spin) => new()
    {
        first_form = (int)Form.CRESCENT,
        last_form = (int)Form.CRESCENT,
        burst = 1,
        x = x,
        y = y,
        life = [0.2f, 0.2f],
        size = [size, size],
        growth = 1.15f,
        turn = [turn, turn],
        spin = [-spin, -spin],
        colors = [0xFFFFFFE8],
        fade_in = 0.12f,
        fade_out = 0.55f,
        glows = size > 3,
        tinted = true,
    };

    private static Emitter Line(float x, float y, float length, float turn, float thick, float begin = 0) => new()
    {
        first_form = (int)Form.STREAK,
        last_form = (int)Form.STREAK,
        burst = 1,
        begin = begin,
        x = x,
        y = y,
        life = [0.2f, 0.2f],
        size = [length * 0.8f, length * 0.8f],
        tall = thick,
        growth = 1.3f,
        turn = [turn, turn],
        colors = [WHITE],
        fade_out = 0.7f,
        glows = thick > 0.05f,
        tinted = thick > 0.05f,
    };

    private static Emitter Draw(Form form, float x, float y, float size, float turn, float tall, float life = 0.32f) => new()
    {
        first_form = (int)form,
        last_form = (int)form,
        burst = 1,
        x = x,
        y = y,
        life = [life, life],
        size = [size * 0.85f, size * 0.85f],
        tall = tall,
        growth = 1.25f,
        turn = [turn, turn],
        colors = [WHITE],
        fade_out = 0.6f,
        tinted = true,
    };

    private static Emitter Ring(float x, float y, float size, float life) => new()
    {
        first_form = (int)Form.RING,
        last_form = (int)Form.RING,
        burst = 1,
        x = x,
        y = y,
        life = [life, life],
        size = [size * 0.4f, size * 0.4f],
        growth = 3.4f,
        colors = [0xFFFFFFD0],
        fade_out = 0.8f,
        glows = true,
        tinted = true,
    };

    /// <summary>A ring that opens around the feet.</summary>
    private static Emitter Halo(float y, float size, float life)
    {
        var ring = Ring(0, y, size * 1.2f, life);
        ring.tall = 0.3f;
        ring.turn = [0, 0];
        return ring;
    }

    /// <summary>A ring that runs over the ground.</summary>
    private static Emitter Shock(float x, float y, float size, float begin = 0) => new()
    {
        first_form = (int)Form.RING,
        last_form = (int)Form.RING,
        burst = 1,
        begin = begin,
        x = x,
        y = y,
        life = [0.5f, 0.5f],
        size = [size * 0.3f, size * 0.3f],
        tall = 0.22f,
        growth = 4,
        turn = [0, 0],
        colors = [WHITE],
        fade_out = 0.8f,
        glows = true,
        tinted = true,
    };

    private static Emitter Dust(float x, float y, int count, float size = 1) => new()
    {
        first_form = (int)Form.SMOKE,
        last_form = (int)Form.SMOKE,
        burst = count,
        x = x,
        y = y,
        width = size,
        angle = [-10, 190],
        speed = [1 * size, 5 * size],
        life = [0.4f, 0.9f],
        size = [0.4f * size, 0.8f * size],
        growth = 2,
        gravity = -0.6f,
        drag = 5,
        spin = [-60, 60],
        colors = [DUST, 0xE8DCC8A0],
        fade_out = 0.8f,
    };

    private static Emitter Scatter(Form form, int count, float speed, float size, float gravity, float drag, uint color = WHITE) => new()
    {
        first_form = (int)form,
        last_form = (int)form,
        burst = count,
        reach = [0.1f, 0.5f],
        speed = [speed * 0.3f, speed],
        life = [0.35f, 0.8f],
        size = [size * 0.6f, size * 1.2f],
        spin = [-360, 360],
        gravity = gravity,
        drag = drag,
        growth = 0.6f,
        colors = [color],
        fade_out = 0.35f,
        glows = form is Form.GLINT,
        tinted = color == WHITE,
    };

    private static Emitter Fountain(Form form, int count, float speed, float size) => new()
    {
        first_form = (int)form,
        last_form = (int)form,
        burst = count,
        width = 4,
        angle = [60, 120],
        speed = [speed * 0.4f, speed],
        life = [0.6f, 1.1f],
        size = [size * 0.5f, size * 1.4f],
        spin = [-400, 400],
        gravity = 26,
        colors = [0xC8B49AFF, 0x8A7466FF, WHITE],
        fade_out = 0.2f,
    };

    private static Emitter Pillar(float height) => new()
    {
        first_form = (int)Form.GLOW,
        last_form = (int)Form.GLOW,
        burst = 2,
        y = height * 0.35f,
        life = [0.25f, 0.4f],
        size = [2.6f, 3.4f],
        tall = height / 3.2f,
        turn = [0, 0],
        growth = 1.4f,
        colors = [0xFFFFFFD0],
        fade_out = 0.8f,
        glows = true,
        tinted = true,
    };

    private static Emitter Rise(Form form, int count, float speed, float size, uint color = WHITE, float width = 1.6f, bool upright = false) => new()
    {
        first_form = (int)form,
        last_form = (int)form,
        burst = count / 3,
        rate = count * 2,
        end = 0.5f,
        y = -0.7f,
        width = width,
        height = 1,
        angle = [80, 100],
        speed = [speed * 0.4f, speed],
        life = [0.4f, 0.9f],
        size = [size * 0.5f, size],
        tall = upright ? 0.1f : 1,
        turn = upright ? [0, 0] : [-12, 12],
        aims = upright,
        drag = 1,
        growth = 0.6f,
        colors = [color],
        fade_in = 0.1f,
        fade_out = 0.6f,
        glows = form is not Form.SMOKE,
        tinted = color == WHITE,
    };

    /// <summary>From all around to the middle.</summary>
    private static Emitter In(Form form, float rate, float far, float size) => new()
    {
        first_form = (int)form,
        last_form = (int)form,
        rate = rate,
        end = 0.7f,
        reach = [far * 0.7f, far],
        speed = [-far * 2.6f, -far * 1.8f],
        life = [0.34f, 0.42f],
        size = [size * 0.6f, size],
        tall = form == Form.STREAK ? 0.1f : 1,
        growth = 0.4f,
        turn = [0, 0],
        aims = true,
        colors = [WHITE],
        fade_in = 0.3f,
        fade_out = 0.2f,
        glows = true,
        tinted = true,
    };

    private static Emitter Fall(Form form, int count, float size) => new()
    {
        first_form = (int)form,
        last_form = (int)form,
        rate = count,
        end = 0.8f,
        x = -3,
        y = 9,
        width = 9,
        angle = [-72, -66],
        speed = [20, 28],
        life = [0.36f, 0.42f],
        size = [size * 0.7f, size * 1.2f],
        tall = form == Form.STREAK ? 0.08f : 1,
        turn = [0, 0],
        aims = true,
        colors = [WHITE],
        fade_out = 0.15f,
        glows = true,
        tinted = true,
    };

    private static Emitter Surge(Form form, int count, float size) => new()
    {
        first_form = (int)form,
        last_form = (int)form,
        rate = count * 1.4f,
        end = 0.7f,
        x = -7,
        y = 0.8f,
        width = 3,
        height = 1.6f,
        angle = [0, 24],
        speed = [10, 18],
        life = [0.6f, 1],
        size = [size * 0.7f, size * 1.2f],
        turn = [-14, 14],
        gravity = 3,
        growth = 1.3f,
        colors = [WHITE],
        fade_in = 0.1f,
        fade_out = 0.4f,
        tinted = true,
    };

    /// <summary>Long wedges that point at the middle from the border of the picture.</summary>
    private static Emitter Lines(float rate) => new()
    {
        first_form = (int)Form.STREAK,
        last_form = (int)Form.STREAK,
        burst = 40,
        rate = rate,
        end = 1.2f,
        reach = [7, 10],
        speed = [1, 3],
        life = [0.08f, 0.18f],
        size = [4, 8],
        tall = 0.05f,
        turn = [180, 180],
        aims = true,
        colors = [WHITE, 0xFFFFFFB0],
    };

    private static Emitter Trail(Form form, float rate, float size, uint color) => new()
    {
        first_form = (int)form,
        last_form = (int)form,
        rate = rate,
        end = 0.9f,
        speed = [0, 0.6f],
        life = [0.12f, 0.3f],
        size = [size * 0.6f, size],
        growth = 0.2f,
        colors = [color],
        fade_out = 0.5f,
        glows = color != INK,
        tinted = color == WHITE,
        stays = true,
    };

    private static Emitter State(Form form, float rate, uint color, float size, float speed) => new()
    {
        first_form = (int)form,
        last_form = (int)form,
        rate = rate,
        end = 1,
        y = -0.6f,
        width = 1.3f,
        height = 1.4f,
        angle = [80, 100],
        speed = [speed * 0.5f, speed],
        life = [0.5f, 0.9f],
        size = [size * 0.6f, size],
        growth = 0.7f,
        turn = [-14, 14],
        colors = [color],
        fade_in = 0.2f,
        fade_out = 0.5f,
    };

    private static Emitter Around(Form form, float rate, uint color, float size, float life) => new()
    {
        first_form = (int)form,
        last_form = (int)form,
        rate = rate,
        end = 1,
        reach = [0.6f, 1.2f],
        life = [life, life * 1.5f],
        size = [size * 0.7f, size * 1.2f],
        colors = [color],
        fade_in = 0.1f,
        fade_out = 0.3f,
    };

    private static Emitter Over(Form form, float rate, uint color, float size) => new()
    {
        first_form = (int)form,
        last_form = (int)form,
        rate = rate,
        end = 1,
        y = 2,
        width = 1.3f,
        height = 0.2f,
        life = [0.7f, 1],
        size = [size, size],
        tall = form == Form.RING ? 0.3f : 1,
        turn = form == Form.RING ? [0, 0] : [-30, 30],
        spin = form == Form.RING ? [0, 0] : [90, 200],
        sway = form == Form.RING ? 0 : 0.5f,
        colors = [color],
        fade_in = 0.2f,
        fade_out = 0.3f,
    };

    /// <summary>The same of dark ink, which never shines.</summary>
    private static uint Lighter(uint color)
    {
        static uint Half(uint part) => (part + 255) / 2;
        return Half(color >> 24) << 24 | Half(color >> 16 & 255) << 16 | Half(color >> 8 & 255) << 8 | color & 255;
    }

    private static Emitter Ink(Emitter emitter)
    {
        (emitter.glows, emitter.tinted, emitter.colors) = (false, false, [INK, INK, INK_EDGE]);
        return emitter;
    }

    private static Emitter Tint(uint color, Emitter emitter)
    {
        (emitter.tinted, emitter.colors) = (false, [color]);
        return emitter;
    }
}
