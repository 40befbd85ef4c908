/*
 * Builds the animation by sampling: the sections first get their frame spans, then each layer is
 * walked frame by frame from 0 to the last. The layer's description for the section in play gives
 * its place, PoseAt, Idle or Moved gives the deviation from it, and KeyAt joins both into a key
 * that is kept only if it differs from the one before. Making a layer also registers its pictures
 * and digits in the shared atlas plans, so the screens that use an atlas have to be made before it
 * is drawn. Positions count from the middle of the screen, with Y growing upwards.
 */
using System.Numerics;
using Content.Style;
using Qx;
using SkiaSharp;
using Math = System.Math;

namespace Content.Layout;

/// <summary>Turns a screen into an animation file: sections one after another, and a key for every frame in which something moves.</summary>
public static class Animation
{
    /// <summary>
    /// An entrance section lasts ENTER + 8 = 30 frames while the movement in Moved takes ENTER - 4
    /// = 18, so a layer may start up to 12 frames late and still arrive within its section.
    /// </summary>
    private const int ENTER = 22;
    private const int LEAVE = 12;
    private const int STAY = 60;
    private const int IDLE = 120;

    /// <summary>How a layer differs from its place at one moment.</summary>
    private record struct Pose(float X, float Y, float Scale, float Alpha, float Turn)
    {
        /// <summary>
        /// Poses are built from this with "with", because a default Pose would have scale 0 and
        /// alpha 0 and hide the layer.
        /// </summary>
        public static readonly Pose Rest = new(0, 0, 1, 1, 0);
    }

    private static readonly string[] WAYS = ["In", "Loop", "Out"];

    /// <summary>Makes the file and gives the atlases the pictures that it needs.</summary>
    public static AeFile Make(Screen screen)
    {
        var file = new AeFile { Anchor = AnchorOf(screen) };
        var idle = screen.Layers.Exists(layer => layer.Idle.Length > 0);
        // Indexed like Block.Sections, not in playing order, and both ends are inclusive.
        var spans = new (int Start, int End)[screen.Block.Sections.Count];
        var frame = 0;
        var forward = spans.Length > 0 && IsIn(screen.Block.Sections[0].Name);      // else "In" is described last and played first
        for (var turn = 0; turn < spans.Length; turn++)
        {
            var i = forward ? turn : spans.Length - 1 - turn;
            var section = screen.Block.Sections[i];
            // The length is the number given in the section's first word, else the frame of the
            // last key that a layer has there, else a default for the kind of section.
            var length = section.Words is [var given, ..] && int.TryParse(given, out var frames) ? frames : LastKey(screen, section.Name) is > 0 and var last ? last : LengthOf(Plain(screen, section.Name), idle);
            spans[i] = (frame, frame + length);
            // The end frame belongs to the section, so the next starts one later: without idle
            // layers In, Loop and Out of 30, 60 and 12 give 0-30, 31-91 and 92-104.
            frame += length + 1;
        }
        // An explicit "length" setting wins over everything. Without sections the last key under
        // the empty name decides, then IDLE or a single frame if nothing enters, else the longest
        // entrance; with sections it is the end of the last span.
        file.LastFrame = screen.Block.Setting("length") is [var whole] ? int.Parse(whole) : spans.Length == 0 && LastKey(screen, "") is > 0 and var end ? end : spans.Length == 0 ? screen.Enter is ["none", ..] or [] ? idle ? IDLE : 1 : LongestEnter(screen) : frame - 1;
        for (var i = 0; i < spans.Length; i++)
        {
            file.Markers.Add(new AeFileMarker(screen.Block.Sections[i].Name, spans[i].Start, spans[i].End));
        }
        foreach (var layer in screen.Layers)
        {
            file.Layers.Add(Make(screen, layer, file, spans));
        }
        file.Order.AddRange(screen.Order);
        return file;
    }

    /// <summary>
    /// Takes the last entry of each key list as the latest, so lists must be ascending and not
    /// empty. Gives 0 when no layer has keys for the section, which callers take as "no length
    /// known".
    /// </summary>
    private static int LastKey(Screen screen, string section)
        => screen.Layers.Select(layer => layer.Keys.TryGetValue(section, out var keys) ? keys[^1].Frame : 0).DefaultIfEmpty().Max();

    private static int LongestEnter(Screen screen) => ENTER + STAY + (screen.Layers.Count > 0 ? screen.Layers.Max(layer => Math.Max(0, layer.Late)) : 0);

    /// <summary>
    /// Expects a name that went through Plain: "In1" does not end with "In" and would otherwise get
    /// the length of a loop.
    /// </summary>
    private static int LengthOf(string section, bool idle)
        => section.StartsWith("Level", StringComparison.Ordinal) ? 2 : IsIn(section) ? ENTER + 8 : IsOut(section) ? LEAVE : idle ? IDLE : STAY;

    /// <summary>Screens that come in several ways number or name them: In1, Loop1, Out1 or InNew, LoopNew, OutNew.</summary>
    private static string Plain(Screen screen, string section)
        => Array.Find(WAYS, way => section.Length > way.Length && section.StartsWith(way, StringComparison.Ordinal)
            && Array.TrueForAll(WAYS, other => screen.Block.Sections.Exists(one => one.Name == other + section[way.Length..]))) ?? section;

    /// <summary>A screen that is there already when a part of it lights up ("HomeIn" beside "In"): only what changes then moves.</summary>
    private static bool Stays(Screen screen, Layer layer, string section)
        => section != "In" && section.EndsWith("In", StringComparison.Ordinal) && !layer.Changes.ContainsKey(section) && screen.Block.Sections.Exists(static other => other.Name == "In");

    /// <summary>
    /// Tests the end of the name, so that "HomeIn" counts as an entrance as well as "In".
    /// </summary>
    private static bool IsIn(string section) => section.EndsWith("In", StringComparison.Ordinal) || section is "Open" or "Start" or "InFarst";

    private static bool IsOut(string section) => section.EndsWith("Out", StringComparison.Ordinal) || section == "Close";

    private static AeAnchor AnchorOf(Screen screen)
    {
        var anchor = AeAnchor.NONE;
        foreach (var word in screen.Anchor)
        {
            anchor |= Enum.Parse<AeAnchor>(word, true);
        }
        return anchor;
    }

    /// <summary>
    /// Needs file.LastFrame to be set already. Kind, size and texture come from the layer itself;
    /// what it changes in a section only reaches the keys.
    /// </summary>
    private static AeFileLayer Make(Screen screen, Layer layer, AeFile file, (int Start, int End)[] spans)
    {
        var made = new AeFileLayer { Name = layer.Name, OutFrame = file.LastFrame, W = layer.W, H = layer.H, Attr = layer.Blend, Kind = KindOf(layer) };
        switch (made.Kind)
        {
            case AeKind.TEXT:
                made.H = MathF.Round(layer.FontSize);
                made.Room = layer.Room;
                made.Alignment = (byte)(layer.Across == 0 ? 0 : layer.Across < 0 ? 1 : 2);
                made.EdgeWidth = layer.EdgeWidth;
                made.EdgeColor = Color(layer.Edge ?? Palette.Ink, 1);
                break;
            case AeKind.NUMBER:
                // Registers the tone's digits with the first known atlas and keeps the name of the
                // digit 0. Without an atlas the texture stays empty.
                made.Texture = AtlasOf(screen)?.AddDigits(layer.Look.Tone.Length > 0 ? layer.Look.Tone : "plain") ?? "";
                // Numbers code their alignment differently from texts: middle, left and right are
                // 2, 0 and 1 here, but 0, 1 and 2 above.
                made.Alignment = (byte)(layer.Across == 0 ? 2 : layer.Across < 0 ? 0 : 1);
                made.Digits = (byte)layer.Digits;
                made.GlyphStep = 0.8f;
                break;
            case AeKind.PARTICLE:
                var grains = layer.Particles;
                // Room for the grains alive at once plus two, as a power of two: a life of 100
                // with one grain every frame gives 102, so 128. The lower limit of 0.05 keeps an
                // interval of zero from dividing by zero.
                made.BufferSize = Math.Clamp((int)BitOperations.RoundUpToPowerOf2((uint)(grains.Life / MathF.Max(0.05f, grains.Every)) + 2), 16, 2048);
                made.ParticleTexture = grains.Form;
                made.Fade = grains.Fade;
                made.Attr = grains.Glows ? Qx.Attribute.PLUS : layer.Blend;
                break;
            default:
                made.Texture = TextureOf(screen, layer);
                break;
        }
        // A button or mask without a picture becomes a plain ATLAS layer. This has to come before
        // the keys, which are made for the final kind.
        if (made.Texture.Length == 0 && made.Kind is AeKind.BUTTON or AeKind.MASK)
        {
            made.Kind = AeKind.ATLAS;
        }
        var section = -1;
        for (var frame = 0; frame <= file.LastFrame; frame++)
        {
            var now = Array.FindIndex(spans, span => frame >= span.Start && frame <= span.End);
            // Frames after the last span, possible when "length" is longer than the sections, go
            // on with the section that was played last.
            section = now >= 0 ? now : section;
            var name = section >= 0 ? screen.Block.Sections[section].Name : "";
            var place = layer.Changes.GetValueOrDefault(name, layer);
            var start = section >= 0 ? spans[section].Start : 0;
            var length = section >= 0 ? spans[section].End - start : file.LastFrame;
            var keyed = layer.Keys.TryGetValue(name, out var keys);
            place = keyed ? Key.Between(keys!, frame - start) : place;
            // Explicit keys replace the entrance and exit, and only the idle movement is laid over
            // them. The minimum of 1 keeps Idle from dividing by zero.
            var pose = keyed ? Idle(place, frame - start, Math.Max(1, length)) : Still(layer) || Stays(screen, layer, name) ? Pose.Rest : PoseAt(screen, place, Plain(screen, name), frame - start, length, spans.Length == 0);
            var key = KeyAt(made.Kind, place, pose, frame);
            // Frame 0 gets a key in any case; a layer that never moves has no other.
            if (made.Keys.Count == 0 || !Same(made.Keys[^1], key))
            {
                made.Keys.Add(key);
            }
        }
        return made;
    }

    /// <summary>Lists and rows are measured before the screen plays and while it leaves.</summary>
    private static bool Still(Layer layer) => layer.Use == "area" || layer.Name.EndsWith("Size", StringComparison.Ordinal);

    /// <summary>
    /// The order decides for a layer that answers to several uses: one that is both text and button
    /// becomes TEXT.
    /// </summary>
    private static AeKind KindOf(Layer layer)
        => layer.Is("text") ? AeKind.TEXT : layer.Is("number") ? AeKind.NUMBER : layer.Is("particle") ? AeKind.PARTICLE : layer.Is("nested") ? AeKind.AE
            : layer.Is("mask") ? AeKind.MASK : layer.Is("button") ? AeKind.BUTTON : AeKind.ATLAS;

    /// <summary>
    /// Names that pictures.txt does not describe are skipped; null if none is known.
    /// </summary>
    private static AtlasPlan? AtlasOf(Screen screen) => screen.Atlases.Select(Atlases.Find).FirstOrDefault(atlas => atlas != null);

    /// <summary>
    /// Returns the picture's name in the atlas and registers what is missing there. An empty string
    /// means that there is nothing to draw: the picture is "-", no atlas is known, or the layer has
    /// neither picture nor look.
    /// </summary>
    private static string TextureOf(Screen screen, Layer layer)
    {
        if (layer.Picture == "-" || AtlasOf(screen) is not { } atlas)
        {
            return "";
        }
        if (layer.Picture.Length > 0)
        {
            var holder = screen.Atlases.Select(Atlases.Find).FirstOrDefault(plan => plan?.Named.Exists(named => named.Name == layer.Picture) == true)
                ?? throw new FormatException($"{screen.Name}.{layer.Name}: no atlas of {string.Join(", ", screen.Atlases)} has a picture {layer.Picture}");
            var picture = holder.Named.Find(named => named.Name == layer.Picture)!;
            // A button needs a second picture under the same name with "On". If the atlas does not
            // describe one, it is derived from the first at the same size.
            if (layer.Is("button") && !holder.Named.Exists(named => named.Name == layer.Picture + "On"))
            {
                holder.Add(layer.Picture + "On", picture.Look with { W = picture.W, H = picture.H, State = "on" });
            }
            return layer.Picture;
        }
        if (layer.Look.Kind.Length == 0)
        {
            return "";
        }
        var look = Sized(layer);
        var name = atlas.Add(look);
        if (layer.Is("button"))
        {
            // A look in the "hold" state keeps it, so both pictures of such a button are alike.
            atlas.Add(name + "On", look with { State = look.State == "hold" ? "hold" : "on" });
        }
        return name;
    }

    /// <summary>Even colour needs no resolution; big soft things need half of it.</summary>
    private static Look Sized(Layer layer) => layer.Look.Kind == "fill" ? layer.Look with { W = 8, H = 8 } : layer.Look with { W = MathF.Ceiling(layer.W), H = MathF.Ceiling(layer.H) };

    private static AePlayer.FrameData KeyAt(AeKind kind, Layer layer, Pose pose, int frame)
    {
        // Only texts and particles take the layer's own colour; pictures are multiplied with white
        // and change in alpha alone.
        var color = Color(layer.Color is { } own && kind == AeKind.TEXT ? own : kind == AeKind.TEXT ? Palette.Ink : SKColors.White, layer.Alpha * pose.Alpha);
        if (kind == AeKind.PARTICLE)
        {
            // Particles ignore the pose: position and alpha are the layer's own, and the area is
            // passed as half its width and height.
            var (_, every, life, speed, fall, size, growth, from, to, _, _) = layer.Particles;
            return AePlayer.FrameData.Particle(frame, layer.X, layer.Y, layer.W / 2, layer.H / 2, every, life, speed, fall, size, growth, 0.4f, Color(layer.Color ?? from, layer.Alpha), Color(to, 1));
        }
        return kind == AeKind.TEXT
            ? AePlayer.FrameData.Text(frame, layer.X + pose.X, layer.Y + pose.Y, color, layer.Across, layer.Along, layer.ScaleX * pose.Scale, layer.Turn + pose.Turn)
            : AePlayer.FrameData.Box(frame, layer.X + pose.X, layer.Y + pose.Y, layer.W * layer.ScaleX * pose.Scale * (layer.Mirrored ? -1 : 1), layer.H * layer.ScaleY * pose.Scale, color, layer.Turn + pose.Turn);
    }

    /// <summary>
    /// The frame number is set to 0 on both sides, because it differs between any two keys and
    /// would make each of them count as a change.
    /// </summary>
    private static bool Same(in AePlayer.FrameData a, in AePlayer.FrameData b) => (a with { Frame = 0 }).Equals(b with { Frame = 0 });

    /// <summary>
    /// Packs red, green, blue and alpha from the highest byte to the lowest: white at alpha 0.5
    /// becomes 0xFFFFFF80. Clamping keeps alpha from spilling into blue.
    /// </summary>
    private static ColorEx Color(SKColor color, float alpha)
        => (uint)(color.Red << 24 | color.Green << 16 | color.Blue << 8 | (int)MathF.Round(color.Alpha * Math.Clamp(alpha, 0, 1)));

    // ---- movement

    private static Pose PoseAt(Screen screen, Layer layer, string section, int frame, int length, bool whole)
    {
        if (whole)
        {
            // Without sections a layer either idles or enters, not both; an entrance of its own is
            // enough to make it enter.
            return screen.Enter is ["none", ..] or [] && layer.Enter.Length == 0 ? Idle(layer, frame, length) : Moved(screen, layer, frame);
        }
        if (IsIn(section))
        {
            return Moved(screen, layer, frame);
        }
        // An exit counts its frames down, so it begins at the rest pose and ends where an entrance
        // would begin.
        return IsOut(section) ? Moved(screen, layer, length - frame, length) : Idle(layer, frame, length);
    }

    /// <summary>Whole turns in every section, so that a loop closes.</summary>
    private static Pose Idle(Layer layer, int frame, int length)
    {
        var slow = MathF.Tau * frame / length;
        // A section of 360 frames gets three turns, one of 60 still gets one. Whatever uses "slow"
        // instead goes round once, however long the section is.
        var turn = slow * MathF.Max(1, MathF.Round(length / (float)IDLE));
        return layer.Idle switch
        {
            "breathe" => Pose.Rest with { Alpha = 0.72f + 0.28f * MathF.Cos(2 * turn) },
            "pulse" => Pose.Rest with { Scale = 1 + 0.035f * MathF.Sin(2 * turn) },
            "float" => Pose.Rest with { Y = MathF.Round(7 * MathF.Sin(turn)) },
            "drift" => Pose.Rest with { X = 46 * MathF.Sin(slow) },
            "sway" => Pose.Rest with { Turn = 3 * MathF.Sin(turn) },
            "spin" => Pose.Rest with { Turn = -turn * 180 / MathF.PI },
            "live" => Pose.Rest with { Scale = 1.02f - 0.012f * MathF.Cos(slow), Y = 6 * MathF.Sin(slow) },
            "fall" => Fall(layer, (float)frame / length),
            _ => Pose.Rest,
        };
    }

    /// <summary>Falls slowly across a good part of the screen, each thing at a time and a pace of its own.</summary>
    private static Pose Fall(Layer layer, float time)
    {
        // A phase from 0 to 1 taken from the position: X 100 and Y 200 give 183 % 100 / 100 =
        // 0.83. It shifts only when a layer falls; each makes one fall per section.
        var own = MathF.Abs(layer.X * 0.37f + layer.Y * 0.73f) % 100 / 100;
        var part = (time + own) % 1;
        // The path runs from half of this vector to minus half of it, so by default things fall
        // from upper right to lower left, while in the "night" tone they rise.
        var way = layer.Look.Tone == "night" ? new SKPoint(160, -220) : new SKPoint(420, 760);
        var sway = MathF.Sin((part * 3 + own) * MathF.Tau);
        // Alpha goes to 0 at both ends of the path, which hides the jump when part wraps from 1 to
        // 0. The sway makes three whole swings per fall and so joins up too.
        return new Pose((0.5f - part) * way.X + 26 * sway, (0.5f - part) * way.Y, 1, MathF.Min(1, 5 * MathF.Min(part, 1 - part)) * (layer.Look.Tone == "night" ? 0.65f + 0.35f * sway : 1), layer.Look.Tone == "night" ? 0 : 200 * part + 30 * sway);
    }

    /// <summary>The way in; the way out is the same backwards, all parts together.</summary>
    /// <param name="leave">Frames that the way out takes, 0 on the way in.</param>
    private static Pose Moved(Screen screen, Layer layer, int frame, int leave = 0)
    {
        var entering = leave == 0;
        // A layer's own way wins in both directions; the screen's Leave counts only on the way
        // out, and without it Enter is reversed.
        var way = layer.Enter.Length > 0 ? [layer.Enter] : !entering && screen.Leave.Length > 0 ? screen.Leave : screen.Enter;
        var stagger = screen.Stagger >= 0 ? screen.Stagger : way is ["rise", ..] ? 8 : 0;
        // A negative Late or Stagger means that none is given. With a stagger of 8 a layer at Y
        // 540 starts at once, one at 0 after 4 frames and one at -540 after 8, so the screen
        // builds up from the top.
        float late = !entering ? 0 : layer.Late >= 0 ? layer.Late : stagger * Math.Clamp((540 - layer.Y) / 1080, 0, 1);
        var part = Math.Clamp((frame - late) / (entering ? ENTER - 4f : leave), 0, 1);
        // A ripple ends at scale 1.1 with alpha 0; the rest pose would make it visible again.
        if (part >= 1 && way is not ["ripple", ..])
        {
            return Pose.Rest;
        }
        // Fast first, then slowing down: halfway through, 0.875 of the distance is done.
        var soft = 1 - MathF.Pow(1 - part, 3);
        var alpha = MathF.Min(1, part * 1.8f);
        var far = 1 - soft;
        // Even colour only fades, whatever way the screen enters, since moving it would bare the
        // edges.
        if (layer.Look.Kind == "fill")
        {
            return Pose.Rest with { Alpha = alpha };
        }
        switch (way.Length > 0 ? way[0] : "none")
        {
            case "none": return Pose.Rest;
            case "top": return new Pose(0, 170 * far, 1, alpha, 0);
            case "bottom": return new Pose(0, -190 * far, 1, alpha, 0);
            case "left": return new Pose(-320 * far, 0, 1, alpha, 0);
            case "right": return new Pose(320 * far, 0, 1, alpha, 0);
            case "ripple": return new Pose(0, 0, 0.25f + 0.85f * soft, MathF.Pow(1 - part, 1.5f), 0);
            case "rise": return new Pose(0, -36 * far, 1, alpha, 0);
            case "drop": return new Pose(0, 0, 1 + 0.9f * far * far, alpha, 0);
            case "pop":
                var over = part - 1;
                // Runs from 0.84 to exactly 1 and overshoots on the way, to about 1.016 at part
                // 0.58.
                var scale = 0.84f + 0.16f * (1 + 2.7f * over * over * over + 1.7f * over * over);
                // everything grows from the middle of the window
                return new Pose(layer.X * (scale - 1), layer.Y * (scale - 1), scale, MathF.Min(1, part * 2.4f), 0);
            default: return Pose.Rest with { Alpha = alpha };
        }
    }
}
