using System.Numerics;
using Engine;

/// <summary>
/// Announces a special move: a torn band in the colours of its owner, the painting behind him moving against him, and the move's name written
/// over it. All of it is drawn from the time since its beginning, so that it can stop or be left at any moment.
/// </summary>
public sealed class BattleCutIn : Renderer
{
    private const float DEPTH = 55;         // over the battle's gauges
    private const float TILT = 0.1f;        // of the band, rise against width
    private const float WIDE = 1500;        // half of the widest screen, with something to spare
    private const float FLASH_SECONDS = 0.22f;
    private const int STREAKS = 26;
    private const float NAME_W = 1000, NAME_H = 250;
    private const float PLACE = 704f / 2048;        // what of the painting's width is the place; the rest is the person
    private const float PERSON_WIDE = 1344f / 1024; // against his height
    private const float FACE = 0.46f;               // of his width
    private const float PERSON_HALF = 600;          // he reaches from above the screen's upper edge to below the lower one

    /// <summary>Seconds from its beginning in which the name is written.</summary>
    public const float WRITES = 0.3f, WRITTEN = 0.58f;

    /// <summary>How far from the middle things lie: 1 on a screen of 16:9.</summary>
    private static float Spread => BattleCamera.Aspect / (16f / 9);

    private static readonly Material plain_ = new(new Shader("Battle/CutIn", new ShaderPass()));

    private Texture? painting_, name_;
    private uint color_, accent_;
    private float time_, seconds_, flash_;
    private uint flash_color_;
    private bool foe_;

    public static BattleCutIn Create()
    {
        var node = new Node("TimeLineCutin") { Layer = (int)Qx.Layer.CUTIN };
        var camera = new Node("camera", node) { Position = new Vector3(0, 0, -10) }.Add<Camera>();
        (camera.Orthographic, camera.Depth, camera.LayerMask) = (true, DEPTH, 1 << (int)Qx.Layer.CUTIN);
        var cutin = new BattleCutIn();
        node.Add(cutin);
        return cutin;
    }

    /// <param name="painting">The place on its left half, the person on its right one.</param>
    /// <param name="name">The move's name as it is written, light on nothing.</param>
    public void Show(Texture? painting, Texture? name, BattleUnitData look, bool foe, float seconds)
        => (painting_, name_, color_, accent_, foe_, time_, seconds_) = (painting, name, look.Color, look.Accent, foe, 0, seconds);

    /// <summary>Lights the whole stage for a moment.</summary>
    public void Flash(float strength, uint color) => (flash_, flash_color_) = (MathF.Max(flash_, strength), Mix(color, 0xFFFFFFFF, 0.6f));

    public void Seek(float time) => time_ = time;

    public void Hide() => seconds_ = 0;

    protected override void Update() => flash_ = MathF.Max(0, flash_ - Clock.DeltaTime / FLASH_SECONDS);

    protected override void Draw()
    {
        if (flash_ > 0)
        {
            Graphics.Use(plain_, 0, null);
            Box(-WIDE, -900, WIDE, 900, Fade(flash_color_, flash_ * flash_));
        }
        if (seconds_ <= 0 || time_ < 0)
        {
            return;
        }
        var (opens, closes) = (Out(time_ / 0.16f), In((time_ - seconds_ + 0.16f) / 0.16f));
        var half = 330 * opens * (1 - closes);
        Graphics.Use(plain_, 0, null);
        Box(-WIDE, -900, WIDE, 900, Fade(Mix(accent_, 0x0A0818FF, 0.75f), 0.78f * opens * (1 - closes)));
        if (half < 1)
        {
            return;
        }
        var side = foe_ ? -1 : 1;
        Band(0, half + 26, Mix(color_, 0xFFFFFFFF, 0.25f));
        Band(0, half + 12, 0x17122AFF);
        Band(0, half, Mix(accent_, 0x120E26FF, 0.35f));
        if (painting_ != null)
        {
            Painting(half, side);
        }
        Streaks(half, side);
        if (painting_ != null)
        {
            Person(side, closes);
        }
        if (name_ != null)
        {
            Name(side, closes);
        }
        Graphics.Use(plain_, 0, null);
        var flash = MathF.Max(0, 1 - time_ / 0.12f) + MathF.Max(0, 0.5f - MathF.Abs(time_ - 0.34f) / 0.06f) + Thump(0.3f);
        if (flash > 0)
        {
            Box(-WIDE, -900, WIDE, 900, Fade(0xFFFFFFFF, MathF.Min(1, flash) * 0.85f));
        }
    }

    /// <summary>The place glides by, seen through the band.</summary>
    private void Painting(float half, int side)
    {
        Graphics.Use(plain_, 0, painting_);
        var slide = 0.08f * time_;
        var (low, high) = (0.5f - half / 1500 + slide * 0.3f, 0.5f + half / 1500 + slide * 0.3f);
        var quad = Graphics.Quads(1);
        var (left, right) = (PLACE * (0.03f + slide), PLACE * (0.87f + slide));
        (left, right) = side > 0 ? (left, right) : (right, left);
        var color = Fade(0xFFFFFFFF, 0.85f);
        quad[0] = new Vertex(-WIDE, -half - WIDE * TILT, 0, color, left, low);
        quad[1] = new Vertex(WIDE, -half + WIDE * TILT, 0, color, right, low);
        quad[2] = new Vertex(WIDE, half + WIDE * TILT, 0, color, right, high);
        quad[3] = new Vertex(-WIDE, half - WIDE * TILT, 0, color, left, high);
    }

    /// <summary>He rushes in, once his move has its name he comes on, and at the end he is past us.</summary>
    private void Person(int side, float closes)
    {
        var comes = Out(time_ / 0.3f);
        var x = side * ((-980 + 560 * comes) * Spread + 80 * time_);
        var half = PERSON_HALF * (1.16f - 0.12f * Out(time_ / 0.5f) + 0.05f * time_ + Thump(0.03f) + 0.14f * In((time_ - WRITTEN) / (seconds_ - WRITTEN)) + 0.8f * closes);
        Graphics.Use(plain_, 0, painting_);
        // his own shadow in the colour of the band gives him weight
        Picture(x - side * 34, -40, half * 1.03f, side, Fade(0x120E26FF, 0.55f * (1 - closes)));
        Picture(x, -16, half, side, Fade(0xFFFFFFFF, 1 - closes));
    }

    /// <summary>The last letter is a blow: what it moves comes to rest at once.</summary>
    private float Thump(float strength) => time_ < WRITTEN ? 0 : strength * MathF.Exp((WRITTEN - time_) * 14);

    private static void Picture(float x, float y, float half, int side, uint color)
    {
        var width = half * 2 * PERSON_WIDE;
        var (back, ahead) = (x - side * width * FACE, x + side * width * (1 - FACE));
        var quad = Graphics.Quads(1);
        quad[0] = new Vertex(back, y - half, 0, color, PLACE + 0.002f, 0);
        quad[1] = new Vertex(ahead, y - half, 0, color, 1, 0);
        quad[2] = new Vertex(ahead, y + half, 0, color, 1, 1);
        quad[3] = new Vertex(back, y + half, 0, color, PLACE + 0.002f, 1);
    }

    /// <summary>Written from its first letter to its last.</summary>
    private void Name(int side, float closes)
    {
        var written = Math.Clamp((time_ - WRITES) / (WRITTEN - WRITES), 0, 1);
        if (written <= 0)
        {
            return;
        }
        var size = (1 + 0.5f * MathF.Pow(1 - written, 3) + 0.03f * time_ + Thump(0.12f)) * MathF.Min(1, Spread);
        var (w, h) = (NAME_W / 2 * size, NAME_H / 2 * size);
        var (x, y) = (side * (BattleCamera.Aspect * 540 - 40 - w - 24 * time_) + 2400 * side * closes, -190 + side * 33f);
        Graphics.Use(plain_, 0, name_);
        var quad = Graphics.Quads(1);
        var right = -w + 2 * w * written;
        quad[0] = new Vertex(x - w, y - h - w * TILT, 0, uint.MaxValue, 0, 0);
        quad[1] = new Vertex(x + right, y - h + right * TILT, 0, uint.MaxValue, written, 0);
        quad[2] = new Vertex(x + right, y + h + right * TILT, 0, uint.MaxValue, written, 1);
        quad[3] = new Vertex(x - w, y + h - w * TILT, 0, uint.MaxValue, 0, 1);
    }

    private void Streaks(float half, int side)
    {
        Graphics.Use(plain_, 0, null);
        for (var i = 0; i < STREAKS; i++)
        {
            // an even scatter without chance: each frame the same
            var (place, speed, width) = (i * 0.618f % 1, 1.4f + i * 0.37f % 1.3f, 2 + i * 7 % 9);
            var x = side * ((i * 0.377f + time_ * speed) % 1 * 2 * WIDE * 1.3f - WIDE * 1.3f);
            var y = (place * 2 - 1) * half;
            var length = 220 + 340 * (i * 0.271f % 1);
            var color = Fade(i % 3 == 0 ? 0xFFFFFFFF : Mix(color_, 0xFFFFFFFF, 0.4f), 0.16f + 0.4f * (i * 0.53f % 1));
            var quad = Graphics.Quads(1);
            quad[0] = new Vertex(x, y + x * TILT, 0, Fade(color, 0), 0.5f, 0.5f);
            quad[1] = new Vertex(x + side * length, y + (x + side * length) * TILT - width / 2, 0, color, 0.5f, 0.5f);
            quad[2] = new Vertex(x + side * length, y + (x + side * length) * TILT + width / 2, 0, color, 0.5f, 0.5f);
            quad[3] = new Vertex(x, y + x * TILT + 1, 0, Fade(color, 0), 0.5f, 0.5f);
        }
    }

    private static void Band(float y, float half, uint color)
    {
        var quad = Graphics.Quads(1);
        quad[0] = new Vertex(-WIDE, y - half - WIDE * TILT, 0, color, 0.5f, 0.5f);
        quad[1] = new Vertex(WIDE, y - half + WIDE * TILT, 0, color, 0.5f, 0.5f);
        quad[2] = new Vertex(WIDE, y + half + WIDE * TILT, 0, color, 0.5f, 0.5f);
        quad[3] = new Vertex(-WIDE, y + half - WIDE * TILT, 0, color, 0.5f, 0.5f);
    }

    private static void Box(float left, float bottom, float right, float top, uint color)
    {
        var quad = Graphics.Quads(1);
        quad[0] = new Vertex(left, bottom, 0, color, 0.5f, 0.5f);
        quad[1] = new Vertex(right, bottom, 0, color, 0.5f, 0.5f);
        quad[2] = new Vertex(right, top, 0, color, 0.5f, 0.5f);
        quad[3] = new Vertex(left, top, 0, color, 0.5f, 0.5f);
    }

    private static float Out(float part) => 1 - MathF.Pow(1 - Math.Clamp(part, 0, 1), 3);

    private static float In(float part) => MathF.Pow(Math.Clamp(part, 0, 1), 2);

    private static uint Fade(uint color, float alpha) => (color & 0xFFFFFF00) | (uint)((color & 0xFF) * Math.Clamp(alpha, 0, 1));

    private static uint Mix(uint from, uint to, float part)
    {
        var mixed = 0u;
        for (var shift = 0; shift < 32; shift += 8)
        {
            float a = from >> shift & 0xFF, b = to >> shift & 0xFF;
            mixed |= (uint)(a + (b - a) * part) << shift;
        }
        return mixed;
    }
}
