using SkiaSharp;

namespace Content.Figures;

/// <summary>Small things that are drawn in many places: flowers, bells, leaves, stars. All about 40 units wide, around the origin.</summary>
public static class Ornament
{
    public static void Flower(Ink ink, Tone petal, Tone heart, int petals = 5)
    {
        for (var i = 0; i < petals; i++)
        {
            using var scope = ink.At(0, 0, i * 360f / petals);
            ink.Cel(Curve.Closed(new P(0, 0, true), (-11, -12), (-8, -23), new P(0, -19, true), (8, -23), (11, -12)), petal, 3, 1.8f);
            ink.Line(petal.Shade, 1.6f, (0, -4), (0, -13));
        }
        ink.Circle(0, 0, 5.5f, heart.Line);
        ink.Circle(0, 0, 4.2f, heart.Base);
        ink.Circle(-1.2f, -1.4f, 1.5f, heart.Light);
    }

    public static void Chrysanthemum(Ink ink, Tone petal, Tone heart)
    {
        for (var ring = 0; ring < 2; ring++)
            for (var i = 0; i < 12; i++)
            {
                using var scope = ink.At(0, 0, i * 30 + ring * 15, 1 - ring * .3f);
                ink.Cel(Curve.Closed(new P(0, 0, true), (-5, -14), (0, -24), (5, -14)), petal, 2, 1.6f);
            }
        ink.Circle(0, 0, 5, heart.Base);
    }

    public static void Bell(Ink ink)
    {
        var bell = Curve.Closed((0, -16), (13, -10), (17, 4), (10, 15), (0, 18), (-10, 15), (-17, 4), (-13, -10));
        ink.Cel(bell, Tone.Gold, 6, 2.2f);
        ink.Line(Tone.Gold.Line, 2.6f, (-16, 4), (0, 7), (16, 4));
        ink.Circle(0, 9, 2.6f, Tone.Gold.Line);
        ink.Line(Tone.Gold.Line, 2.4f, (0, 9), (0, 18));
        ink.Oval(-6, -6, 3.2f, 4.4f, SKColors.White.WithAlpha(220));
    }

    public static void Maple(Ink ink, Tone leaf)
    {
        var p = new List<P>();
        for (var i = 0; i < 7; i++)
        {
            var a = 180 + (i - 3) * 44;
            var tip = i is 0 or 6 ? 15 : i is 1 or 5 ? 20 : 24;
            p.Add(new P(0, 0).Reach(9, a - 22).Sharp);
            p.Add(new P(0, 0).Reach(tip, a).Sharp);
        }
        p.Add(new P(0, 0).Reach(9, 180 + 3.5f * 44).Sharp);
        ink.Line(leaf.Line, 3, (0, 0), (2, 14), (0, 22));
        ink.Cel(Curve.Closed([.. p]), leaf, 4, 1.8f);
        for (var i = 1; i < 6; i++) ink.Line(leaf.Shade, 1.5f, .1f, (0, 2), new P(0, 0).Reach(17, 180 + (i - 3) * 44));
    }

    public static void Star(Ink ink, Tone tone, int points = 5, float inner = .48f, float radius = 20)
    {
        var p = new P[points * 2];
        for (var i = 0; i < p.Length; i++) p[i] = new P(0, 0).Reach(i % 2 == 0 ? radius : radius * inner, 180 + i * 180f / points).Sharp;
        ink.Cel(Curve.Closed(p), tone, 4, 2);
    }

    public static void Sparkle(Ink ink, SKColor color, float r = 20)
    {
        var p = new P[8];
        for (var i = 0; i < 8; i++) p[i] = new P(0, 0).Reach(i % 2 == 0 ? (i % 4 == 0 ? r : r * .7f) : r * .13f, i * 45).Sharp;
        ink.Fill(Curve.Closed(p), color);
    }

    public static void Feather(Ink ink, Tone tone, float length = 64)
    {
        var f = Curve.Ribbon([(0, 0), (length * .12f, -length * .5f), (0, -length)], t => length * .3f * MathF.Sin(MathF.PI * MathF.Min(1, .08f + t * .8f)));
        ink.Cel(f, tone, 5, 2);
        ink.Line(tone.Line, 2, .1f, (0, length * .1f), (length * .1f, -length * .5f), (length * .02f, -length * .92f));
        ink.Line(tone.Line, 1.8f, (length * .08f, -length * .42f), (length * .2f, -length * .52f));
        ink.Line(tone.Line, 1.8f, (length * .08f, -length * .3f), (-length * .07f, -length * .44f));
    }

    public static void Snowflake(Ink ink, SKColor color, float r = 18, float width = 2)
    {
        for (var i = 0; i < 6; i++)
        {
            using var scope = ink.At(0, 0, i * 60);
            ink.Cord(color, width, (0, 0), (0, -r));
            ink.Cord(color, width, new P(-r * .28f, -r * .88f), new P(0, -r * .6f, true), new P(r * .28f, -r * .88f));
        }
    }

    public static void Crescent(Ink ink, Tone tone, float r = 24)
    {
        using var moon = new SKPath();
        moon.AddCircle(0, 0, r);
        using var cut = new SKPath();
        cut.AddCircle(r * .42f, -r * .2f, r * .8f);
        using var crescent = moon.Op(cut, SKPathOp.Difference);
        ink.Cord(crescent, tone.Line, 4);
        ink.Fill(crescent, Ink.Down(-r, r, tone.Light, tone.Base, tone.Shade));
    }

    public static void Tassel(Ink ink, Tone tone, float length = 50)
    {
        ink.Cel(Curve.Closed(new P(-4, 8, true), new P(4, 8, true), new P(9, length, true), (0, length + 2), new P(-9, length, true)), tone, 4, 2);
        for (var i = -1; i <= 1; i++) ink.Line(tone.Shade, 1.6f, (i * 2, 14), (i * 4, length - 2));
        ink.Circle(0, 4, 7, tone.Line);
        ink.Circle(0, 4, 5, tone.Base);
    }

    public static void FoxMask(Ink ink, Tone accent)
    {
        var face = Curve.Twin((0, -20), new P(18, -24), new P(34, -52, true), new P(38, -14), (33, 12), (14, 34), (0, 44));
        ink.Cel(face, Tone.Paper, 7, 2.8f);
        foreach (var side in stackalloc[] { -1, 1 })
        {
            ink.Fill(Curve.Closed(new P(side * 22, -24, true), new P(side * 32, -42, true), new P(side * 34, -16, true)), accent.Base);
            ink.Line(Tone.Dark.Base, 4, (side * 6, 8), (side * 17, -2), (side * 28, -6));
            ink.Line(accent.Base, 3, (side * 16, 16), (side * 29, 11));
            ink.Line(accent.Base, 2.4f, (side * 14, 22), (side * 26, 20));
        }
        ink.Line(accent.Base, 5, (0, -18), (0, 0));
        ink.Circle(0, 36, 4, Tone.Dark.Base);
    }
}
