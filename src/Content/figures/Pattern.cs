using SkiaSharp;

namespace Content.Figures;

/// <summary>Woven and dyed patterns, as tiles that repeat over a piece of cloth.</summary>
public static class Pattern
{
    public static SKShader? Of(string name, SKColor color, float scale = 1)
    {
        var (w, h) = name switch
        {
            "seigaiha" => (48f, 24f),
            "asanoha" => (60f, 103.92f),
            "stripes" => (26f, 26f),
            "checks" => (44f, 44f),
            "dots" => (40f, 40f),
            "flowers" => (110f, 110f),
            "maple" => (130f, 130f),
            "stars" => (120f, 120f),
            "arrows" => (44f, 72f),
            "snow" => (120f, 120f),
            "scales" => (36f, 31f),
            "splashes" => (170f, 170f),
            "moons" => (130f, 130f),
            "" => (0f, 0f),
            _ => throw new InvalidOperationException($"no pattern is called {name}"),
        };
        if (w == 0) return null;
        using var recorder = new SKPictureRecorder();
        var ink = new Ink(recorder.BeginRecording(new SKRect(0, 0, w, h)));
        Tile(ink, name, color, w, h);
        using var picture = recorder.EndRecording();
        return picture.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, SKFilterMode.Linear, SKMatrix.CreateScale(scale, scale), new SKRect(0, 0, w, h));
    }

    private static void Tile(Ink ink, string name, SKColor color, float w, float h)
    {
        var tone = Tone.Of(color);
        void Scatter(Action<Ink> draw, float scale)
        {
            using (ink.At(w * .27f, h * .27f, 10, scale)) draw(ink);
            using (ink.At(w * .76f, h * .74f, -35, scale * .8f)) draw(ink);
            ink.Circle(w * .78f, h * .22f, 3, color);
            ink.Circle(w * .22f, h * .78f, 3.6f, color);
        }
        switch (name)
        {
            case "seigaiha":
                foreach (var (x, y) in new[] { (0f, 12f), (48f, 12f), (24f, 24f), (0f, 36f), (48f, 36f) })
                    foreach (var r in new[] { 22f, 14f, 6f })
                    {
                        using var arc = new SKPath();
                        arc.AddArc(new SKRect(x - r, y - r, x + r, y + r), 205, 130);
                        ink.Cord(arc, color, 2.2f);
                    }
                break;
            case "asanoha":
                P c = (30, 0), e = (60, 51.96f);
                for (var i = 0; i < 2; i++)
                    for (var k = 0; k < 12; k++)
                    {
                        foreach (var o in i == 0 ? new P[] { (0, 0), (60, 0), (0, h), (60, h) } : [(30, h / 2)])
                            ink.Cord(color, 1.8f, o, o.Reach(k % 2 == 0 ? 34.6f : 20, k * 30));
                    }
                break;
            case "stripes":
                ink.Cord(color, 6, (6, -5), (6, 31));
                ink.Cord(color, 1.6f, (15, -5), (15, 31));
                break;
            case "checks":
                using (var paint = new SKPaint { Color = color })
                {
                    ink.Canvas.DrawRect(0, 0, 22, 22, paint);
                    ink.Canvas.DrawRect(22, 22, 22, 22, paint);
                }
                break;
            case "dots":
                ink.Circle(10, 10, 5, color);
                ink.Circle(30, 30, 5, color);
                break;
            case "scales":
                ink.Fill(Curve.Closed(new P(0, 31, true), new P(18, 0, true), new P(36, 31, true)), color);
                break;
            case "arrows":
                ink.Fill(Curve.Closed(new P(0, 0, true), new P(22, 16, true), new P(22, 50, true), new P(0, 34, true)), color);
                ink.Fill(Curve.Closed(new P(44, 0, true), new P(22, 16, true), new P(22, 50, true), new P(44, 34, true)), color.WithAlpha((byte)(color.Alpha * .75f)));
                break;
            case "flowers": Scatter(i => Ornament.Flower(i, tone, Tone.Gold), .9f); break;
            case "maple": Scatter(i => Ornament.Maple(i, tone), 1.1f); break;
            case "snow": Scatter(i => Ornament.Snowflake(i, color, 18, 2.6f), 1); break;
            case "moons": Scatter(i => Ornament.Crescent(i, tone, 16), 1); break;
            case "stars":
                ink.Cord(color.WithAlpha(110), 1.6f, new P(24, 30), new P(62, 18, true), new P(88, 62, true), new P(50, 92));
                foreach (var (x, y, r) in new[] { (24f, 30f, 9f), (62f, 18f, 6f), (88f, 62f, 11f), (50f, 92f, 7f), (104f, 104f, 4f), (14f, 76f, 4f) })
                    using (ink.At(x, y)) Ornament.Sparkle(ink, color, r);
                break;
            case "splashes":
                foreach (var (x, y, r, hex) in new[] { (40f, 40f, 17f, 0xFFD9486E), (120f, 70f, 13f, 0xFF4BA8B8), (70f, 125f, 15f, 0xFFF0B43C), (140f, 140f, 8f, 0xFF7BA84C) })
                {
                    var blob = new SKColor((uint)hex).WithAlpha(215);
                    ink.Fill(Curve.Closed((x - r, y), (x - r * .4f, y - r), (x + r, y - r * .5f), (x + r * .8f, y + r * .7f), (x - r * .3f, y + r)), blob);
                    ink.Circle(x + r * 1.5f, y - r * .5f, r * .25f, blob);
                    ink.Circle(x - r * 1.2f, y + r * 1.1f, r * .32f, blob);
                }
                break;
        }
    }
}
