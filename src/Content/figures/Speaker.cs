using SkiaSharp;

namespace Content.Figures;

/// <summary>
/// A person as stories and shops show them: for every pose a picture in two halves, so that the chest can breathe, and over it the moods as patches.
/// Poses that hold the head alike share their faces.
/// </summary>
internal sealed class Speaker
{
    private const int HEIGHT = 980;
    private const int WIDTH = 760;
    private const float SIZE = HEIGHT / 1330f;      // pixels of a unit in which bodies are drawn
    private const float SCALE = 1.6f * Living.PIXELS / HEIGHT;      // joints and corners count in the pixels of battle figures: those who speak stand nearer
    private const float SOLID = 2;      // opaque so early that of two pictures that change places one always hides what lies behind
    private const float SHUT = 8;       // eyes close at once: through lids that are only half there one would see them
    private const string REST = "rests";
    private const string BELOW = "_below";      // the same from the hips down
    private const string WHOLE = "whole";
    private const string CHEST = "chest";       // bears all that breathes
    private const string FACE = "face";

    private static readonly (string Name, Mood Mood)[] MOODS =
    [
        ("normal", Mood.CALM), ("smile", Mood.SMILE), ("sinken", Mood.SERIOUS), ("fuan", Mood.SAD), ("odoroki", Mood.SURPRISED), ("futeki", Mood.SLY), ("l5", Mood.JOY),
    ];

    private static readonly Stance[] STANCES =
    [
        new(REST, ""),
        new("points", "rest there"),
        new("gives", "give rest"),
        new("shows", "hug hug"),
        new("sits", "lap lap") { Line = static pose => pose with { Sits = true }, Words = static build => build.HipY + 122 * build.Leg / 62 },
        new("leans", "rest whisper") { Line = static pose => pose with { Lean = -17, Tilt = -7, Shoulders = 7, Chest = -12, Nod = 4 }, Face = "near" },
        new("laughs", "belly belly")
        {
            Line = static pose => pose with { Lean = 10, Tilt = -9, Nod = -12, Shoulders = -4 }, Face = "laughing", Mood = Mood.LAUGH,
            Seconds = 2.6f, Breath = [0, 1, 0.1f, 1.02f, 0.2f, 0.994f, 0.3f, 1.018f, 0.4f, 0.994f, 0.5f, 1.016f, 0.6f, 0.995f, 0.7f, 1.013f, 0.8f, 0.996f, 0.95f, 1.01f, 1.1f, 1, 1.8f, 1.012f, 2.6f, 1],
        },
        new("sleeps", "pillow pillow")
        {
            Line = static pose => pose with { Sits = true, Sunk = 76, Tilt = 46, Nod = 6, Face = -8, Lean = 0, Hips = 0, Shoulders = 0 }, Words = static build => build.ShoulderY - 76 + 158 * build.Small + 44, Face = "asleep", Mood = Mood.ASLEEP,
            Seconds = 4.6f, Breath = [0, 1, 2, 1.014f, 4.6f, 1],
        },
        new("away", "fold fold") { Line = static pose => pose with { Chest = -8, Face = 0, Tilt = -4, Wind = 0, Behind = true }, Face = "" },
    ];

    private static readonly string[] FACES = [.. STANCES.Select(static stance => stance.Face).Distinct()];

    private readonly Card card_;
    private readonly Build build_;
    private readonly Stance[] stances_;

    /// <param name="Name">The motion that stories and screens ask for.</param>
    /// <param name="Arms">Both, as <see cref="Arm.Named"/> knows them.</param>
    private sealed record Stance(string Name, string Arms)
    {
        public Func<Pose, Pose> Line { get; init; } = static pose => pose;

        /// <summary>Faces fit on all poses that name them alike; who turns away has none.</summary>
        public string Face { get; init; } = FACE;

        /// <summary>Kept whatever a story says, unless it is calm.</summary>
        public Mood Mood { get; init; }

        /// <summary>The height of the body at which a story's words begin; of who stands, they hide as much as they like.</summary>
        public Func<Build, float>? Words { get; init; }

        public float Seconds { get; init; } = 7;

        /// <summary>Height of the chest, over and over.</summary>
        public float[] Breath { get; init; } = [0, 0.985f, 0.2f, 1.01f, 0.5f, 1, 6.8f, 1, 7, 0.985f];
    }

    /// <param name="card">What she or he wears.</param>
    /// <param name="poses">Those that are needed, besides standing.</param>
    public Speaker(Card card, string[] poses)
    {
        stances_ = Array.FindAll(STANCES, stance => stance.Name == REST || poses.Contains(stance.Name));
        (card_, build_) = (card, Build.Of(card.Character));
        var hips = (int)((build_.AnkleY + 76 - build_.HipY) * SIZE);        // above the ground
        var hips_y = hips * SCALE * Living.UNIT;
        Joints = [new("effect_root", "", 0, 0), new(WHOLE, "", 0, 0), new("center_bone", "", 0, hips_y), new(CHEST, WHOLE, 0, hips_y)];
        foreach (var alike in stances_.GroupBy(static stance => stance.Face))
        {
            foreach (var stance in alike)
            {
                AddBody(stance, HEIGHT - hips);
            }
            if (alike.Key.Length > 0)
            {
                Joints.Add(new(alike.Key, CHEST, 0, hips_y, alike.Key == FACE ? SOLID : 0));
                AddFaces(alike.First());
            }
        }
        Joints.AddRange(Parts.Select(part => new Living.Joint(part.Name, part.Parent, 0, hips_y, part.Alpha)));
    }

    /// <summary>What a story can say behind a mood.</summary>
    public static IEnumerable<string> Poses => STANCES.Skip(1).Select(static stance => stance.Name);

    /// <summary>What the words hide of somebody who stands, from the ground up.</summary>
    public static float Hidden(Character who) => who.age == Age.CHILD ? 308 : 457;

    public List<Part> Parts { get; } = [];

    public List<Living.Joint> Joints { get; }

    public List<Motion> Motions()
    {
        List<Motion> motions = [Breathe(new Motion("idle_loop", 3.2f)), Talk(new Motion("talk_loop", 1.5f)), new Motion(REST, 1)];
        foreach (var stance in stances_.Skip(1))
        {
            var motion = new Motion(stance.Name, stance.Seconds).Alpha(REST, 0, 0).Alpha(REST + BELOW, 0, 0).Alpha(stance.Name, 0, SOLID).Alpha(stance.Name + BELOW, 0, SOLID).High(CHEST, stance.Breath);
            if (stance.Face != FACE)
            {
                motion.Alpha(FACE, 0, 0).Alpha(stance.Face, 0, SOLID);
            }
            if (stance.Words is { } words)
            {
                var edge = build_.AnkleY + 76 - Hidden(card_.Character);
                motion.Y(WHOLE, 0, (words(build_) - edge) * SIZE * SCALE * Living.UNIT);
            }
            motions.Add(motion);
        }
        foreach (var (name, mood) in MOODS)
        {
            motions.Add(Breathe(Feel("_loop", 3.2f)));
            motions.Add(Blink(Feel("_blink", 0.22f)));
            motions.Add(Breathe(Each(Feel("_close", 3.2f), name + (mood is Mood.SMILE or Mood.JOY ? "_arches" : "_lids"), 0, SHUT)));
            motions.Add(Breathe(Each(Feel("_loop_blush", 3.2f), "cheeks", 0, 1)));
            motions.Add(Blink(Each(Feel("_blink_blush", 0.22f), "cheeks", 0, 1)));

            Motion Feel(string kind, float seconds) => Each(new Motion(name + kind, seconds), name, 0, 1);

            Motion Blink(Motion motion) => Each(motion, name + "_lids", 0, 0, 0.05f, SHUT, 0.15f, SHUT, 0.22f, 0);
        }
        return motions;
    }

    /// <summary>On the faces of all poses; the body hides those that it does not need.</summary>
    private static Motion Each(Motion motion, string patch, params float[] keys)
    {
        foreach (var face in FACES)
        {
            motion.Alpha($"{face}_{patch}", keys);
        }
        return motion;
    }

    private static Motion Breathe(Motion motion) => motion.High(CHEST, 0, 1, 1.5f, 1.009f, 3.2f, 1);

    /// <summary>The mouth opens and closes with the syllables, and rests for a breath.</summary>
    private static Motion Talk(Motion motion)
        => Each(motion, "mouth", 0, 0, 0.05f, 1, 0.13f, 1, 0.18f, 0, 0.25f, 0, 0.3f, 1, 0.36f, 1, 0.41f, 0, 0.46f, 1, 0.58f, 1, 0.63f, 0, 0.78f, 0, 0.83f, 1, 0.9f, 1, 0.95f, 0, 1.02f, 1, 1.12f, 1, 1.17f, 0, 1.5f, 0);

    /// <summary>As she or he points or holds something out, without what fights.</summary>
    public static Card Gesturing(Card card, string gesture)
        => card with { pose = (Array.Find(STANCES, known => known.Name == gesture)?.Arms ?? throw new ArgumentException($"Nobody \"{gesture}\"")) + " calm", Character = Holding(card.Character, "card") };

    private static Character Holding(Character who, string thing) => who with { look = who.look with { weapon = thing } };

    private Pose PoseOf(Stance stance) => stance.Line(Pose.Named((stance.Name == REST ? card_.Character.stands : stance.Arms) + " calm"));

    /// <summary>On the canvas of a whole picture, the feet at its lower edge.</summary>
    private Ink Stand(SKCanvas canvas)
    {
        canvas.Translate(WIDTH / 2f, HEIGHT - (build_.AnkleY + 76) * SIZE);
        canvas.Scale(SIZE);
        return new Ink(canvas) { Pen = 0.72f };
    }

    private void AddBody(Stance stance, int hips)
    {
        var who = Holding(card_.Character, stance.Name == "shows" ? card_.Character.keepsake : "card");
        using var picture = new SKBitmap(WIDTH, HEIGHT, SKColorType.Rgba8888, SKAlphaType.Premul);
        using (var canvas = new SKCanvas(picture))
        {
            Figure.DrawPerson(Stand(canvas), who, PoseOf(stance), stance.Mood, card_.rarity, Light.Of(who.time));
        }
        using var pixels = picture.PeekPixels();
        var box = Cutout.Filled(pixels)!.Value;
        var alpha = stance.Name == REST ? SOLID : 0;
        Add(stance.Name + BELOW, WHOLE, picture, box with { Top = hips - 2 }, default, alpha);      // a little under the chest, so that nothing shows between them
        Add(stance.Name, CHEST, picture, box with { Bottom = hips }, default, alpha);
    }

    /// <summary>Whoever laughs aloud or sleeps keeps that face, and only moves the lips.</summary>
    private void AddFaces(Stance stance)
    {
        var pose = PoseOf(stance);
        using var whole = new SKNoDrawCanvas(WIDTH, HEIGHT);
        Stand(whole);
        Figure.Incline(whole, build_, pose);
        var place = SKRectI.Ceiling(whole.TotalMatrix.MapRect(new SKRect(-108, -70, 108, 136)), true);
        using var skin = Blank();
        using var hair = Blank();
        Draw(skin, Mood.CALM, static head => head.Skin());
        Draw(hair, Mood.CALM, static head => head.Locks());
        using var calm = Face(stance.Mood);
        if (stance.Mood == Mood.CALM)
        {
            foreach (var (name, mood) in MOODS)
            {
                using var face = Face(mood);
                using var lids = Face(mood, Mood.ASLEEP);
                AddChange(name, calm, face);
                AddChange(name + "_lids", face, lids);
                if (mood is Mood.SMILE or Mood.JOY)
                {
                    using var arches = Face(mood, Mood.LAUGH);
                    AddChange(name + "_arches", face, arches);
                }
            }
        }
        using var open = Face(Mood.SURPRISED);
        AddPatch("mouth", open, Draw(Blank(), Mood.CALM, static head => head.Lips()));
        AddPatch("cheeks", Draw(Blank(), Mood.CALM, static head => head.Flush()));

        SKBitmap Blank() => new(place.Width, place.Height, SKColorType.Rgba8888, SKAlphaType.Premul);

        // skin and hair stay
        SKBitmap Face(Mood mood, Mood? lids = null)
        {
            var picture = Draw(skin.Copy(), mood, static head => head.Features(), lids);
            using (var canvas = new SKCanvas(picture))
            {
                canvas.DrawBitmap(hair, 0, 0);
            }
            return Draw(picture, mood, static head => head.Brows(), lids);
        }

        SKBitmap Draw(SKBitmap picture, Mood mood, Action<Head> draw, Mood? lids = null)
        {
            using var canvas = new SKCanvas(picture);
            canvas.Translate(-place.Left, -place.Top);
            var ink = Stand(canvas);
            Figure.Incline(canvas, build_, pose);
            draw(Figure.HeadOf(ink, card_.Character, mood, pose, lids));
            return picture;
        }

        void AddChange(string name, SKBitmap one, SKBitmap other) => AddPatch(name, other, Difference.Mask(one, other));

        void AddPatch(string name, SKBitmap picture, SKBitmap? mask = null)
        {
            using (mask)
            {
                using var pixels = (mask ?? picture).PeekPixels();
                if (Cutout.Filled(pixels) is { } box)
                {
                    Add($"{stance.Face}_{name}", stance.Face, picture, box, place.Location, 0, mask);
                }
            }
        }
    }

    /// <param name="name">Of the piece and its joint.</param>
    /// <param name="parent">The joint on which it hangs.</param>
    /// <param name="from">The picture it is cut out of.</param>
    /// <param name="box">What of it.</param>
    /// <param name="corner">Where that picture lies in the whole one.</param>
    /// <param name="alpha">Whether it is seen at first.</param>
    /// <param name="mask">Leaves of it only what is opaque here.</param>
    private void Add(string name, string parent, SKBitmap from, SKRectI box, SKPointI corner, float alpha, SKBitmap? mask = null)
    {
        var picture = new SKBitmap(Math.Max(1, box.Width), Math.Max(1, box.Height), SKColorType.Rgba8888, SKAlphaType.Premul);
        using (var canvas = new SKCanvas(picture))
        {
            canvas.Clear(SKColors.Transparent);
            canvas.DrawBitmap(from, -box.Left, -box.Top);
            if (mask != null)
            {
                using var keep = new SKPaint { BlendMode = SKBlendMode.DstIn };
                canvas.DrawBitmap(mask, -box.Left, -box.Top, keep);
            }
        }
        var hips = build_.AnkleY + 76 - build_.HipY;
        Parts.Add(new Part(name, parent, picture, new SKPoint(corner.X + box.Left - WIDTH / 2f, corner.Y + box.Top - HEIGHT), new SKPoint(0, -(int)(hips * SIZE))) { Scale = SCALE, Alpha = alpha });
    }
}
