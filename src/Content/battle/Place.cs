/*
 * Builds the scenery of a battle as UTF-8 JSON from a name made of a prefix, a place and a tone.
 * The work is deferred: the name is split at once, but nothing is painted until the returned
 * function is called. Then the tone and place give a palette, the place gives a list of layers,
 * and each layer is painted to a bitmap and stored as Base64 WebP beside its position and motion.
 * Particle settings for the air are added from the same two words. No state is kept between calls.
 */
using System.Text.Json.Nodes;
using Content.Style;
using Engine;
using SkiaSharp;

namespace Content.Battle;

/// <summary>
/// The places where battles are fought, such as Battle_Bg_harbour_day: pictures that stand one behind the other in the depth of the field, the ground
/// on which everybody stands, and what is in the air. The field's units; the fighters stand between z -1 and 2.
/// </summary>
public static class Place
{
    private const string PREFIX = "Battle_Bg_";

    /// <summary>A picture in the field: middle of its lower edge, size, and how it moves.</summary>
    private sealed record Layer(float Z, float Y, float Width, float Height, int Pixels, Action<Painter> Draw)
    {
        public bool Flat { get; init; }
        /// <summary>
        /// Set for the layers around z -7, on the near side of the fighters.
        /// </summary>
        public bool Before { get; init; }
        public float Drift { get; init; }
        public float Sway { get; init; }
        /// <summary>
        /// In field units, not pixels. It is painted into the picture, so like Pixels it does not
        /// appear in the JSON.
        /// </summary>
        public float Blur { get; init; }
    }

    /// <summary>
    /// Exactly two parts must follow the prefix: Battle_Bg_harbour_day gives harbour and day, while
    /// Battle_Bg_harbour gives null. The words themselves are not checked, so an unknown place or
    /// tone still yields a picture through the default cases further down.
    /// </summary>
    public static Func<byte[]>? Find(string name)
        => name.StartsWith(PREFIX, StringComparison.Ordinal) && name[PREFIX.Length..].Split('_') is [var place, var tone] ? () => Write(name, place, tone) : null;

    private static byte[] Write(string name, string place, string tone)
    {
        var colors = PlaceColors.Of(tone, place);
        var layers = new JsonArray();
        foreach (var layer in Layers(place, colors))
        {
            // Paint hands over ownership of the bitmap; it is released at the end of each round,
            // before the next layer is painted.
            using var picture = Paint(layer, colors);
            // The format must keep transparency, since the layers stand in front of one another.
            using var file = picture.Encode(SKEncodedImageFormat.Webp, 90);
            layers.Add(new JsonObject
            {
                ["picture"] = Convert.ToBase64String(file.ToArray()),
                ["y"] = layer.Y,
                ["z"] = layer.Z,
                ["width"] = layer.Width,
                ["height"] = layer.Height,
                ["flat"] = layer.Flat,
                ["before"] = layer.Before,
                ["drift"] = layer.Drift,
                ["sway"] = layer.Sway,
            });
        }
        var json = new JsonObject
        {
            ["name"] = name,
            ["maker"] = "place",
            ["light"] = Particles.Color(colors.Figures),
            ["weather"] = Particles.Json(Weather(place, tone)),
            ["layers"] = layers,
        };
        return System.Text.Encoding.UTF8.GetBytes(json.ToJsonString());
    }

    private static SKBitmap Paint(Layer layer, PlaceColors colors)
    {
        // The height follows from the layer's proportions and is cut to whole pixels: 2048 wide
        // for 46 by 13.5 units gives 601.
        var bitmap = new SKBitmap(layer.Pixels, (int)(layer.Pixels * layer.Height / layer.Width));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        // The last transform set is the first applied to a point, so the order of these three
        // calls matters. Together they let a painter draw in field units with y upwards and the
        // origin at the middle of the lower edge: (0, 0) lands at the bottom centre of the bitmap,
        // (-Width / 2, Height) at its top left corner.
        canvas.Scale(layer.Pixels / layer.Width);
        canvas.Translate(layer.Width / 2, layer.Height);
        canvas.Scale(1, -1);
        if (layer.Blur > 0)
        {
            using var filter = SKImageFilter.CreateBlur(layer.Blur, layer.Blur);
            using var paint = new SKPaint { ImageFilter = filter };
            // Everything drawn until Restore is gathered and blurred as one picture, so shapes
            // that overlap do not blur into each other one by one. Without Restore the drawing
            // would not reach the bitmap.
            canvas.SaveLayer(paint);
            layer.Draw(new Painter(canvas, layer.Width, layer.Height, colors));
            canvas.Restore();
        }
        else
        {
            layer.Draw(new Painter(canvas, layer.Width, layer.Height, colors));
        }
        return bitmap;
    }

    /// <summary>The farthest first.</summary>
    private static IEnumerable<Layer> Layers(string place, PlaceColors colors)
    {
        if (place == "room")
        {
            yield return new(40, -2, 64, 30, 1024, static p => p.Sky());
            yield return new(26, -1, 50, 21, 1536, static p => p.Lattice());
            yield return new(16, 0, 42, 17, 2048, static p => p.Shelves());
            yield return new(10, 0, 36, 15, 1536, static p => p.Beams()) { Sway = 0.02f };
        }
        else
        {
            // Far layers need fewer pixels for each unit: the sky has 1024 / 180, about 6, the
            // layer at z 17 has 2048 / 46, about 45.
            yield return new(130, -12, 180, 86, 1024, static p => p.Sky());
            yield return new(115, 6, 150, 34, 1536, static p => p.Clouds()) { Drift = 0.004f };
            yield return new(80, -3, 120, 30, 1536, static p => p.Mountains()) { Blur = 0.12f };
            // Hills and shrine have no case here and get the woods, as does an unknown place.
            yield return new(44, -1, 76, 22, 2048, place switch
            {
                "harbour" => static p => p.Sea(),
                "town" => static p => p.Roofs(3.4f, 4),
                "field" => static p => p.Terraces(),
                "tower" => static p => p.Pagoda(),
                _ => static p => p.Woods(2.8f),
            })
            { Blur = 0.04f };
            yield return new(17, 0, 46, 13.5f, 2048, place switch
            {
                "harbour" => static p => p.Quay(),
                "town" => static p => p.Street(),
                "field" => static p => p.Fence(),
                "shrine" => static p => p.Gates(),
                "tower" => static p => p.Wall(),
                _ => static p => p.Grove(),
            });
        }
        if (place != "room")
        {
            yield return new(12, 0, 46, 15, 512, static p => p.Shafts());
        }
        // Counted from z -11, its 28 units end at 17, where the nearest scenery outside the room
        // stands.
        yield return new(-11, 0, 54, 28, 1536, place switch
        {
            "room" or "harbour" => static p => p.Planks(),
            "field" or "hills" => static p => p.Meadow(),
            _ => static p => p.Flags(),
        })
        { Flat = true };
        if (place is not ("room" or "town" or "harbour"))
        {
            yield return new(-7.4f, 0, 23, 1.9f, 2048, static p => p.NearGrass()) { Before = true, Sway = 0.05f, Blur = 0.03f };
        }
        yield return new(-7.2f, 4.2f, 15, 1.7f, 1536, place is "town" or "harbour" or "room" ? static p => p.NearLanterns() : static p => p.NearBranches()) { Before = true, Sway = -0.06f, Blur = 0.025f };
    }

    private static ParticleData Weather(string place, string tone)
    {
        // The first match wins, so order carries meaning: a room keeps its dots at night, shrine
        // and hills get snow before the general night case, and a field at dusk has leaves, not
        // feathers.
        var (form, colors, size, count) = (place, tone) switch
        {
            ("room", _) => (Form.DOT, new uint[] { 0xFFF0C8A0 }, 0.05f, 26),
            ("shrine" or "hills", "night") => (Form.SNOW, [0xFFFFFFE0], 0.13f, 60),
            (_, "night") => (Form.DOT, [0xE8FF9CFF, 0xC8F0FFFF], 0.09f, 22),
            ("town" or "harbour", "dusk") => (Form.DOT, [0xFFC46AFF, 0xFFE0A0FF], 0.07f, 26),
            (_, "dusk") => (Form.LEAF, [0xF0803CFF, 0xD84A3CFF, 0xF8B850FF], 0.22f, 20),
            ("field", _) => (Form.FEATHER, [0xFFFFFFD0], 0.12f, 18),
            ("tower", _) => (Form.PAPER, [0xFFF8E4FF], 0.16f, 12),
            _ => (Form.PETAL, [0xFFD0DCFF, 0xFFB0C4FF, 0xFFF0F2FF], 0.16f, 26),
        };
        // Dots start in a tall low band and move upwards; the other forms start in a thin band
        // high up and fall towards negative x, which is why they begin shifted to x 3.
        var rises = form == Form.DOT;
        return new ParticleData
        {
            seconds = 8,
            loop = true,
            emitters =
            [
                new()
                {
                    // The burst is a whole-number division, the rate is not: a count of 26 gives 8
                    // at once and about 4.33 as rate.
                    first_form = (int)form, last_form = (int)form, burst = rises ? 0 : count / 3, rate = count / 6f, end = 8, x = rises ? 0 : 3, y = rises ? 3 : 9, width = 24, height = rises ? 6 : 1, angle = rises ? [60, 120] : [228, 262],
                    speed = rises ? [0.1f, 0.5f] : [1, 2.1f], life = rises ? [2.5f, 5] : [6, 8], size = [size * 0.6f, size * 1.4f], spin = [-70, 70], tumble = form is Form.DOT or Form.SNOW ? [0, 0] : [0.2f, 0.7f], sway = 0.4f,
                    colors = colors, fade_in = rises ? 0.3f : 0.05f, fade_out = rises ? 0.4f : 0.1f, glows = rises,
                },
            ],
        };
    }
}

/// <summary>The colours of a place at its time of day, from far to near.</summary>
internal sealed record PlaceColors(SKColor High, SKColor Middle, SKColor Low, SKColor Cloud, SKColor CloudShade, SKColor Far, SKColor Half, SKColor Near, SKColor Dark, SKColor Ground, SKColor GroundShade, SKColor Light, SKColor Sun, SKColor Figures)
{
    /// <summary>Of what lies away from the light.</summary>
    public SKColor Shade => IsDay ? new SKColor(0xFF5A4A86) : Dark;

    /// <summary>
    /// Dusk sets neither this nor IsDay, so "not night" does not mean day.
    /// </summary>
    public bool IsNight { get; private init; }

    public bool IsDay { get; private init; }

    /// <summary>
    /// The tone picks the palette, with day for an unknown one; the place then may replace the two
    /// ground colours. Night keeps its own ground everywhere, and at dusk only field and hills
    /// change. The copies made by "with" keep the day and night flags.
    /// </summary>
    public static PlaceColors Of(string tone, string place)
    {
        // Adds full opacity, so the colours below are written as plain RGB: 0x4A3A86 becomes
        // 0xFF4A3A86.
        static SKColor C(uint color) => new(0xFF000000 | color);
        var colors = tone switch
        {
            "dusk" => new PlaceColors(C(0x4A3A86), C(0xD0628A), C(0xFFC070), C(0xFFCFA8), C(0xC06C92), C(0x9A5E98), C(0x74467E), C(0x553468), C(0x2E2148), C(0xC98A74), C(0x7E4F6E), C(0xFFD486), C(0xFFF0C0), C(0xFFF0E2)),
            "night" => new PlaceColors(C(0x0E1540), C(0x2A4090), C(0x86A0DC), C(0x6A84C8), C(0x34488E), C(0x3E5498), C(0x2C3C78), C(0x202C5E), C(0x10163A), C(0x5468A4), C(0x2C3A74), C(0xFFE29A), C(0xF6F8FF), C(0xDCE4FF)) { IsNight = true },
            _ => new PlaceColors(C(0x4FB0D4), C(0xA6DEDC), C(0xFFF0CC), C(0xFFFFFF), C(0xC4E2E6), C(0x7CBCC4), C(0x72B4A0), C(0x58A078), C(0x2C5460), C(0xF0DFBA), C(0xC6A98C), C(0xFFF0C0), C(0xEE5A40), C(0xFFFFFF)) { IsDay = true },
        };
        // the ground of a place: grass, planks, stone
        return place switch
        {
            "field" or "hills" when colors.IsDay => colors with { Ground = C(0xA8CC78), GroundShade = C(0x6EA05E) },
            "field" or "hills" when !colors.IsNight => colors with { Ground = C(0xC0946A), GroundShade = C(0x7E5A62) },
            "harbour" or "room" when colors.IsDay => colors with { Ground = C(0xD8B88E), GroundShade = C(0xA88262) },
            _ => colors,
        };
    }
}
