using Content.Figures;
using Content.Layout;
using Content.Style;
using SkiaSharp;
using Look = Content.Style.Look;

namespace Content.Stories;

/// <summary>
/// An animal or a thing on the stage of a story: a row of things.txt, and a small figure that comes, moves and goes like people. It has nothing to
/// say, and keeps its light while others listen. docs/stories.md explains the words.
/// </summary>
public sealed class Thing
{
    /// <summary>The look that shows one in a picture.</summary>
    public const string KIND = "staged";

    /// <summary>The look of a piece that its row draws itself.</summary>
    public const string PRINT = "print";

    /// <summary>The look of a foe in the air or the water, without the shadow of those who fight.</summary>
    public const string CREATURE = "creature";

    /// <summary>The pose in which it looks the other way.</summary>
    public const string TURNED = "turned";

    private const string GROUP = "Thing_";
    private const float DETAIL = 1.25f;     // pixels a unit of the stage: the camera may come nearer
    private const float UNIT = 1 / 200f;        // of the stage, in units of figures
    private const float CYCLE = 6;      // seconds, after which all that moves is where it was

    /// <summary>Where a thing stands between the people, from back to front.</summary>
    private static readonly Dictionary<string, int> ranks_ = new() { ["far"] = -2, ["behind"] = -1, ["upon"] = 2 };

    private static readonly Dictionary<string, Life> lives_ = new()
    {
        ["floats"] = new(0, static (motion, joint) => motion.Y(joint, Swing(2, 7 * UNIT)).Turn(joint, Swing(1, 1.6f))),
        ["swims"] = new(0, static (motion, joint) => motion.Wide(joint, Swing(6, 0.035f, 0.965f)).Turn(joint, Swing(3, 2.5f)).Y(joint, Swing(2, 5 * UNIT))),
        ["flutters"] = new(0, static (motion, joint) => motion.Turn(joint, Swing(5, 5)).High(joint, Swing(8, 0.03f, 0.97f)).Y(joint, Swing(2, 9 * UNIT))),
        ["flaps"] = new(-0.5f, static (motion, joint) => motion.High(joint, Swing(10, 0.4f, 0.6f))),
        ["breathes"] = new(-0.5f, static (motion, joint) => motion.High(joint, Swing(2, 0.012f, 1.012f))),
        ["sways"] = new(-0.5f, static (motion, joint) => motion.Turn(joint, Swing(2, 2.5f))),
        ["hangs"] = new(0.5f, static (motion, joint) => motion.Turn(joint, Swing(2, 3.5f))),
        ["glows"] = new(0, static (motion, joint) => motion.Alpha(joint, Swing(4, 0.2f, 0.8f))),
    };

    private static readonly Lazy<Dictionary<string, Thing>> all_ = new(static () =>
        Rows().Select(static row => new Thing(row)).ToDictionary(static thing => thing.Name));

    private readonly List<Layer> pieces_;
    private readonly Life?[] alive_;
    private readonly int rank_ = 1;

    /// <param name="Joint">The point that stays where it is: from the foot, -0.5, to the head, 0.5.</param>
    private sealed record Life(float Joint, Func<Motion, string, Motion> Move);

    private Thing(ScreenFile.Row row)
    {
        Name = row.Name;
        var rank = Array.Find(row.Words, ranks_.ContainsKey);
        rank_ = rank == null ? rank_ : ranks_[rank];
        pieces_ = Illustration.Pieces(row.Name, [.. row.Words.Where(word => word != rank && !lives_.ContainsKey(word))], 200, 200);
        alive_ = [.. string.Join(' ', row.Words.Select(static word => word[0] == '"' ? "" : word)).Split(Illustration.NEXT).Select(static words => lives_.GetValueOrDefault(Array.Find(words.Split(' '), lives_.ContainsKey) ?? ""))];
    }

    public static IEnumerable<Thing> All => all_.Value.Values;

    public string Name { get; }

    /// <summary>Its figure, and the name by which the player knows it.</summary>
    public string Asset => GROUP + Name;

    public static Thing? Find(string name) => all_.Value.GetValueOrDefault(name);

    public static Thing Named(string name) => Find(name) ?? throw new ArgumentException($"things.txt has no row for \"{name}\"");

    /// <summary>All that the figure depends on.</summary>
    public string From(bool english) => Illustration.From(pieces_, english) + Origin.Things + rank_ + string.Join(' ', alive_.Select(static life => lives_.FirstOrDefault(known => known.Value == life).Key));

    public byte[] Write(bool english)
    {
        List<Part> parts = [];
        List<Living.Joint> joints = [];
        var motion = new Motion("idle_loop", CYCLE);
        for (var i = 0; i < pieces_.Count; i++)
        {
            var piece = pieces_[i];
            var (name, parent) = ("piece" + i, i > 0 ? "piece0" : "");
            using var whole = Lit(piece, english, DETAIL);
            using var pixels = whole.PeekPixels();
            var box = Cutout.Filled(pixels) ?? throw new InvalidDataException($"{Name}: nothing is seen of piece {i + 1}");
            var picture = new SKBitmap();
            whole.ExtractSubset(picture, box);      // many pieces have air around
            var joint = piece.Y + (alive_[i]?.Joint ?? 0) * piece.H;
            parts.Add(new Part(name, parent, picture, new SKPoint(piece.X * DETAIL - whole.Width / 2f + box.Left, -piece.Y * DETAIL - whole.Height / 2f + box.Top), new SKPoint(piece.X * DETAIL, -joint * DETAIL)) { Scale = UNIT / Living.UNIT / DETAIL });
            joints.Add(new Living.Joint(name, parent, piece.X * UNIT, joint * UNIT));
            alive_[i]?.Move(motion, name);
        }
        return Living.Write(Asset, parts, joints, [motion, new Motion(POSE.RESTS, 0.3f), new Motion(TURNED, 0.3f).Wide("piece0", 0, -1)], rank_);
    }

    /// <summary>Around all its pieces, y down.</summary>
    private SKRect Box => pieces_.Select(static piece => SKRect.Create(piece.X - Size(piece).Width / 2, -piece.Y - Size(piece).Height / 2, Size(piece).Width, Size(piece).Height)).Aggregate(SKRect.Union);

    /// <summary>How far it reaches above its middle.</summary>
    internal float Top => -Box.Top;

    /// <summary>By itself, in its own size.</summary>
    public SKBitmap Draw() => Kit.Draw(new Look { Kind = KIND, Icon = Name, W = Box.Width, H = Box.Height });

    public void Draw(SKCanvas canvas, bool english, SKRect area)
    {
        canvas.Save();
        var scale = MathF.Min(area.Width / Box.Width, area.Height / Box.Height);
        canvas.Translate(area.MidX, area.MidY);
        canvas.Scale(scale);
        canvas.Translate(-Box.MidX, -Box.MidY);
        foreach (var piece in pieces_)
        {
            canvas.Save();
            canvas.Translate(piece.X, -piece.Y);
            using var picture = Lit(piece, english, MathF.Max(1, scale));
            using var image = SKImage.FromBitmap(picture);
            canvas.DrawImage(image, SKRect.Create(-Size(piece).Width / 2, -Size(piece).Height / 2, Size(piece).Width, Size(piece).Height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            canvas.Restore();
        }
        canvas.Restore();
    }

    /// <summary>A piece as it lies. Along the edges of a print lies light from the upper left, and violet shadow along the others, as on people.</summary>
    private static SKBitmap Lit(Layer piece, bool english, float detail)
    {
        var room = Size(piece);
        var picture = new SKBitmap((int)MathF.Ceiling(room.Width * detail), (int)MathF.Ceiling(room.Height * detail), SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(picture);
        canvas.Clear(SKColors.Transparent);
        canvas.Save();
        canvas.Scale(detail);
        canvas.Translate(room.Width / 2, room.Height / 2);
        Illustration.Draw(canvas, piece, english, detail);
        canvas.Restore();
        if (piece.Look.Kind is not (PRINT or "good"))
        {
            return picture;
        }
        using var image = SKImage.FromBitmap(picture);
        var size = MathF.Min(piece.W, piece.H) * detail;
        foreach (var (side, color, blend) in ((float, SKColor, SKBlendMode)[])[(1, new(0xB0A07CB4), SKBlendMode.Multiply), (-1, new(0xD0FFFFFF), SKBlendMode.SoftLight)])     // neither greys a line of ink
        {
            using var layer = new SKPaint { BlendMode = blend };
            using var soft = SKImageFilter.CreateBlur(size * 0.035f, size * 0.035f);
            using var cut = new SKPaint { BlendMode = SKBlendMode.DstOut, ImageFilter = soft };
            canvas.SaveLayer(layer);
            canvas.DrawImage(image, 0, 0);
            canvas.DrawColor(color, SKBlendMode.SrcIn);
            canvas.DrawImage(image, -side * size * 0.04f, -side * size * 0.06f, cut);
            canvas.Restore();
        }
        return picture;
    }

    private static SKSize Size(Layer piece)
    {
        var (sin, cos) = MathF.SinCos(piece.Turn * MathF.PI / 180);
        return new(MathF.Abs(piece.W * cos) + MathF.Abs(piece.H * sin), MathF.Abs(piece.W * sin) + MathF.Abs(piece.H * cos));
    }

    private static IEnumerable<ScreenFile.Row> Rows()
    {
        var path = Repository.Source("stories/things.txt");
        return ScreenFile.Parse(File.ReadAllText(path), path).SelectMany(static block => block.Rows);
    }

    /// <summary>Keys that go there and back so many times.</summary>
    private static float[] Swing(int times, float far, float middle = 0)
    {
        List<float> keys = [0, middle];
        for (var i = 0; i < times * 2; i++)
        {
            keys.AddRange([CYCLE * (i + 0.5f) / (times * 2), middle + (i % 2 == 0 ? far : -far)]);
        }
        return [.. keys, CYCLE, middle];
    }
}
