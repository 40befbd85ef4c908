using System.Globalization;
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Content.Style;

/// <summary>
/// What lies in a binder's chest, as on a coloured woodblock print: flat colours within a line of ink. Each thing is a few layers from the lowest to the
/// highest on a square of 100 units around (0, 0), parted by ';'. A layer begins with its colour:
/// "w M..." is a face with a line around it, "~w M..." one without, "-k3 M..." a line three units wide, "=t8 M..." a cord, "@sun 0,4 30 r" an icon;
/// "@sky" is the sun or moon of the tone's time of day.
/// "*5 M-40 0 H40 (b M0 0 O6;-w2 M-3 0 H3)" is what stands in brackets, drawn around (0, 0), five times evenly along a path, or along each of its lines.
/// Before the path, "along" turns them with it (on a circle, y goes outwards), "place~9,4 turn~20 size~0.3" lets each differ by up to so much, and "seed=2" deals that anew.
/// </summary>
public static partial class Kit
{
    private const float INKED = 3.4f;       // the line around a face

    private const string CIRCLE = "m-{0} 0 a{0} {0} 0 1 0 {1} 0 a{0} {0} 0 1 0 -{1} 0 Z";

    private static readonly Dictionary<string, string> Goods = new()
    {
        ["slip"] = "w M-20 -32 L0 -43 L20 -32 V40 H-20 Z;-t2.6 M-14 -28 L0 -35 L14 -28 V34 H-14 Z;~t M0 -12 O10;-k4 M-7 6 H7 M0 2 V27 M-8 16 H8",
        ["slips"] = "w M-34 -24 L-18 -38 L2 -32 L-10 40 L-42 34 Z;w M34 -24 L18 -38 L-2 -32 L10 40 L42 34 Z;w M-19 -32 L0 -43 L19 -32 V41 H-19 Z;~t M0 -19 O9;t M-43 4 Q0 12 43 4 V18 Q0 26 -43 18 Z;g M0 14 O8",
        ["quill"] = "l M-27 26 C-36 -4 -8 -40 38 -42 C42 -10 18 26 -17 30 Z;-t3 M-14 18 L8 14 M-10 5 L18 0 M-1 -10 L26 -14 M-22 10 L-24 -4 M-12 0 L-12 -16 M0 -12 L4 -28;-k4 M-38 42 L22 -26;~k M-42 46 L-30 28 L-24 34 Z",
        ["riceball"] = "w M0 -38 C13 -38 43 18 41 29 C39 40 -39 40 -41 29 C-43 18 -13 -38 0 -38 Z;~p M-28 30 C-10 36 10 36 28 30 C38 28 40 20 37 14 C42 26 40 37 0 37 C-34 37 -41 32 -38 22 Z;k M-16 38 V6 H16 V38 Q0 40 -16 38 Z;-t2 M-10 14 H10 M-10 22 H10 M-10 30 H10",
        ["lunchbox"] = "r M-43 -26 H43 V28 Q43 36 35 36 H-35 Q-43 36 -43 28 Z;~k M-36 -20 H36 V29 H-36 Z;~w M-33 -17 H-2 V26 H-33 Z;~r M-17 4 O6;~a M2 -17 H33 V3 H2 Z;-w2.4 M4 -9 H31 M4 -3 H31;~n M2 7 H16 V26 H2 Z;~o M25 17 O9;=g5 M-43 -28 H43",
        ["pass"] = "t M-42 -24 H42 V-7 A8 8 0 0 0 42 9 V26 H-42 V9 A8 8 0 0 0 -42 -7 Z;~w M-33 -16 H16 V18 H-33 Z;@sky -8,1 30 t;-w2.6 M26 -17 V-10 M26 -4 V4 M26 10 V19",
        ["vial"] = "~w M-9 -30 H9 V-18 C25 -12 31 2 31 14 C31 32 22 40 0 40 C-22 40 -31 32 -31 14 C-31 2 -25 -12 -9 -18 Z;~t M-29 8 Q-14 0 0 8 T29 8 C30 31 22 38 0 38 C-22 38 -30 31 -29 8 Z;-k3.4 M-9 -30 V-18 C-25 -12 -31 2 -31 14 C-31 32 -22 40 0 40 C22 40 31 32 31 14 C31 2 25 -12 9 -18 V-30;b M-12 -43 H12 V-28 H-12 Z;-w4 M-20 12 Q-20 24 -12 30",
        ["bottle"] = "~w M-11 -26 H11 V-16 H28 Q35 -16 35 -8 V40 H-35 V-8 Q-35 -16 -28 -16 H-11 Z;~t M-33 -2 Q-16 -9 0 -2 T33 -2 V38 H-33 Z;-k3.4 M-11 -26 V-16 H-28 Q-35 -16 -35 -8 V40 H35 V-8 Q35 -16 28 -16 H11 V-26;b M-14 -43 H14 V-25 H-14 Z;w M-21 6 H21 V30 H-21 Z;-k4 M-10 18 H10 M0 11 V25",
        ["inkstick"] = "k M-26 -20 L18 -44 L36 -10 L-8 14 Z;-g2.6 M-18 -17 L15 -35 L27 -12 L-6 6 Z;@sun 4,-14 20 g;d M-42 16 H42 L34 40 H-34 Z;~k M-30 20 H30 L26 28 H-26 Z;~t M-25 24 Q0 20 25 24 L23 27 H-23 Z",
        ["paste"] = "w M-39 2 H39 Q37 38 0 38 Q-37 38 -39 2 Z;-u3 M-32 14 Q-24 6 -16 14 T0 14 T16 14 T32 14 M-22 26 Q-14 19 -7 26 T7 26 T22 26;t M0 0 E39,14;~l M-6 -3 E22,6;b M24 -40 L32 -34 L12 -4 L5 -8 Z",
        ["candy"] = "l M-16 -10 L-44 -26 L-36 0 L-44 24 L-16 12 Z;l M16 -12 L44 -24 L36 0 L44 26 L16 10 Z;t M0 0 O24;-w4 M0 -15 A15 15 0 0 1 13 8 A11 11 0 0 1 -9 7 A7 7 0 0 1 3 -4",
        ["pressed"] = "=r3 M0 -30 C-14 -50 18 -48 6 -34;w M-20 -30 H20 V42 H-20 Z;-g2.4 M-15 -25 H15 V37 H-15 Z;-n3 M0 30 V2 M0 22 Q10 20 11 12 M0 16 Q-9 14 -10 6;~t M0 -16 O6 M9 -9 O6 M6 2 O6 M-6 2 O6 M-9 -9 O6;~g M0 -6 O4.5",
        ["echo"] = "t M-36 22 L-27 -14 L-6 -34 L24 -24 L37 8 L26 34 L-14 38 Z;~l M-27 -14 L-6 -34 L2 -8 L-16 6 Z;~d M2 -8 L37 8 L26 34 L-14 38 L-16 6 Z;-w3 M-6 14 Q2 6 10 14 M-12 22 Q2 8 16 22",
        ["shard"] = "g M-34 34 C-34 -8 -20 -34 6 -42 L16 -22 L4 -8 L22 6 L12 18 L24 34 Q-4 42 -34 34 Z;-G3 M-30 20 Q-8 26 14 20 M-24 -6 Q-10 -2 4 -8;-n3 M-26 6 L-16 10 M-10 -22 L-2 -20",
        ["spool"] = "b M-28 -41 H28 V-29 H-28 Z;t M-20 -29 H20 V29 H-20 Z;-d3 M-20 -18 L20 -24 M-20 -8 L20 -14 M-20 2 L20 -4 M-20 12 L20 6 M-20 22 L20 16;b M-28 29 H28 V41 H-28 Z;=t4 M20 20 Q40 18 34 38",
        ["braid"] = "=t10 M-34 36 C-40 -10 30 -2 16 -28 C6 -44 -24 -34 -14 -14 C-4 6 40 0 34 36;-w2 M-33 24 L-26 20 M-18 6 L-12 10 M22 8 L16 12 M31 24 L24 20 M-10 -32 L-8 -24 M14 -18 L7 -20;l M-40 32 H-26 L-28 46 H-40 Z;l M40 32 H26 L28 46 H40 Z",
        ["brocade"] = "t M-40 -16 H26 V30 H-40 Z;~g M-28 0 O6 M-8 14 O6 M12 0 O6;-g2.4 M-38 -10 H26 M-38 24 H26;d M28 7 E13,25;~l M28 7 E7,15;-k2.4 M28 7 E3,7;=r4 M-24 -18 V32",
        ["tally"] = "=r3 M0 -32 C-16 -54 16 -54 2 -34;b M-23 -24 L-11 -40 H11 L23 -24 V42 H-23 Z;~w M0 10 O18;@sky 0,10 27 d;~k M0 -28 O4",
        ["penny"] = "s M0 0 O38;-k2.4 M0 0 O30;k M-10 -10 H10 V10 H-10 Z;-t4 M0 -26 V-17 M0 17 V26 M-26 0 H-17 M17 0 H26",
        ["medal"] = "t M-24 -44 H-4 L6 -6 L-10 0 Z;t M24 -44 H4 L-6 -6 L10 0 Z;g M0 14 O28;-G2.6 M0 14 O21;@swords 0,14 30 G",
        ["needle"] = "b M0 0 O40;w M0 0 O30;-k2.4 M0 -27 V-22 M0 22 V27 M-27 0 H-22 M22 0 H27;r M-6 -4 L14 -20 L6 4 Z;k M-6 -4 L-14 20 L6 4 Z;~g M0 0 O4",
        ["balloon"] = "r M0 0 O38;~w M0 -38 C-14 -20 -14 20 0 38 C14 20 14 -20 0 -38 Z;~a M0 -38 C-24 -26 -36 -12 -36 8 C-32 24 -16 34 0 38 C-22 22 -24 -18 0 -38 Z;~u M0 -38 C24 -26 36 -12 36 8 C32 24 16 34 0 38 C22 22 24 -18 0 -38 Z;-k3.4 M0 0 O38;w M0 -34 O6;w M0 34 O5",
        ["confetti"] = "r M-30 -30 L-12 -36 L-8 -22 L-26 -16 Z;a M14 -38 L30 -30 L22 -16 L8 -24 Z;u M-38 4 L-22 0 L-18 14 L-34 18 Z;w M-4 -8 L12 -10 L12 6 L-4 8 Z;n M24 2 L40 8 L34 22 L20 16 Z;a M-18 24 L-4 20 L0 34 L-14 38 Z;r M12 24 L26 28 L20 42 L8 36 Z",
        ["chip"] = "b M0 0 O38;-B2.6 M0 0 O30;@lantern 0,0 42 B",
        ["dew"] = "n M-40 18 C-30 -16 6 -36 42 -34 C42 2 18 36 -20 34 C-30 34 -38 28 -40 18 Z;-w2.4 M-40 34 C-22 16 6 -8 32 -26;u M4 -20 C14 -6 20 2 20 12 A16 16 0 0 1 -12 12 C-12 2 -6 -6 4 -20 Z;~w M-2 12 O4.5",
        ["maple"] = "=B3 M0 20 L4 44;r M0 -42 L9 -18 L30 -30 L24 -6 L44 0 L26 12 L30 30 L0 20 L-30 30 L-26 12 L-44 0 L-24 -6 L-30 -30 L-9 -18 Z;-a2.6 M0 18 V-26 M0 16 L26 2 M0 16 L-26 2;a M0 -6 C8 6 12 10 12 17 A12 12 0 0 1 -12 17 C-12 10 -8 6 0 -6 Z;~w M-4 17 O3.4",
        ["float"] = "B M-38 26 H38 L30 40 H-30 Z;w M-24 -22 H24 V26 H-24 Z;~a M-20 -18 H20 V22 H-20 Z;~w M0 -6 C10 6 10 8 10 12 A10 10 0 0 1 -10 12 C-10 8 -10 6 0 -6 Z;-B3.4 M-24 2 H24 M0 -22 V26;B M-32 -34 H32 L26 -20 H-26 Z",
        ["wick"] = "a M0 -46 C16 -26 18 -16 14 -6 C10 4 -10 4 -14 -6 C-18 -16 -8 -26 0 -46 Z;~w M0 -24 C7 -14 7 -10 5 -5 C3 0 -3 0 -5 -5 C-7 -10 -5 -14 0 -24 Z;-k3.4 M0 -6 V8;u M-13 6 H13 L10 42 H-10 Z;-w2.6 M-6 14 V34",
        ["ribbon"] = "=g4 M0 -30 C-12 -50 14 -48 4 -32;t M-17 -30 H17 V44 L0 30 L-17 44 Z;-g2.6 M-11 -24 H11 V30 M-11 -24 V30;@brush 0,0 24 g",
        ["page"] = "w M-30 -38 L18 -42 L34 -26 L28 -10 L34 6 L24 22 L30 38 L-22 42 L-32 28 L-26 10 L-36 -8 Z;-k3 M16 -30 V26 M4 -28 V20 M-8 -26 V28 M-20 -24 V8;~t M-18 22 O6",
        ["blankpage"] = "w M-30 -38 L18 -42 L34 -26 L28 -10 L34 6 L24 22 L30 38 L-22 42 L-32 28 L-26 10 L-36 -8 Z;~p M18 -42 L34 -26 L16 -24 Z;-k2.4 M18 -42 L16 -24 L34 -26",
        ["rolledscroll"] = "G M-46 -8 H46 V8 H-46 Z;w M-34 -19 H34 V19 H-34 Z;~p M-34 8 H34 V18 H-34 Z;t M-34 -19 H-22 V19 H-34 Z;t M22 -19 H34 V19 H22 Z;r M-6 -20 H6 V20 H-6 Z;=r4 M0 18 Q-12 30 -8 42 M0 18 Q12 28 10 40",
        ["chisel"] = "s M-42 38 L-34 18 L-14 -2 L-2 10 L-22 30 Z;-w2.4 M-34 30 L-12 8;g M-16 -6 L-4 -18 L14 0 L2 12 Z;t M-4 -18 L22 -42 Q34 -44 40 -36 Q44 -28 38 -22 L14 0 Z;-w3 M8 -22 L26 -36",
        ["bundle"] = "t M-42 -4 Q-46 38 -32 42 H32 Q46 38 42 -4 Q20 -18 0 -16 Q-20 -18 -42 -4 Z;-d3 M0 -12 Q-18 8 -38 12 M0 -12 Q18 8 38 12;l M0 -12 Q-14 -46 -40 -36 Q-32 -14 0 -12 Q14 -46 40 -36 Q32 -14 0 -12 Z;t M-10 -20 H10 V-4 H-10 Z",
        ["lacquer"] = "t M-40 -14 H40 V38 H-40 Z;~d M-40 20 H40 V37 H-40 Z;t M-44 -30 H44 V-12 H-44 Z;@wave 0,14 30 g;=r6 M0 -30 V38 M-44 -20 H44;r M0 -26 Q-10 -46 -26 -38 Q-22 -24 0 -26 Q10 -46 26 -38 Q22 -24 0 -26 Z",
        ["crate"] = "b M-38 -30 H38 V38 H-38 Z;-B3 M-38 -8 H38 M-38 15 H38;B M-42 -36 H-28 V42 H-42 Z;B M42 -36 H28 V42 H42 Z;@question 0,4 44 w",
        ["tea"] = "B M-34 32 H34 L26 42 H-26 Z;t M-24 -14 H24 L20 28 Q18 34 10 34 H-10 Q-18 34 -20 28 Z;~l M0 -13 E22,5;-w3 M-16 6 Q-8 0 0 6 T16 6;-w3.4 M-10 -24 Q-18 -32 -10 -42 M8 -24 Q0 -32 8 -42",
        ["firework"] = "-r5 M0 -24 V-44 M17 -17 L31 -31 M-17 -17 L-31 -31;-a5 M24 0 H44 M-24 0 H-44;-u5 M17 17 L31 31 M-17 17 L-31 31 M0 24 V44;t M0 0 O19;-r4 M-17 -6 Q0 2 17 -6 M-17 6 Q0 14 17 6",
        ["nameplate"] = "=r3 M0 -34 C-14 -52 14 -52 2 -36;b M-25 -34 H25 V42 H-25 Z;-g3 M-18 -27 H18 V35 H-18 Z;@crown 0,-10 26 g;-B4 M-8 12 H8 M0 8 V28 M-8 22 H8",
    };

    private static void DrawGood(SKCanvas canvas, string name, Look look, SKRect area) => DrawPrint(canvas, Goods[name], look, area);

    private static void DrawPrint(SKCanvas canvas, string drawing, Look look, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        canvas.Scale(area.Width / 100);
        DrawLayers(canvas, drawing, look, new Random(1));
        canvas.Restore();
    }

    private static void DrawLayers(SKCanvas canvas, string drawing, Look look, Random random)
    {
        foreach (var layer in Layers(drawing))
        {
            if (layer.StartsWith('*'))
            {
                Repeat(canvas, layer, look, random);
                continue;
            }
            var (colour, data) = (layer[..layer.IndexOf(' ')], layer[(layer.IndexOf(' ') + 1)..]);
            if (colour[0] == '@')
            {
                var words = data.Split(' ');
                var at = Array.ConvertAll(words[0].Split(','), Number);
                Icons.Draw(canvas, colour == "@sky" ? SkyOf(look) : colour[1..], at[0], at[1], Number(words[1]), Dye(words[2][0], look), 2.6f);
                continue;
            }
            using var path = PathOf(data);
            var face = colour[^1];
            switch (colour[0])
            {
                case '~':
                    Brush.Fill(canvas, path, Dye(face, look));
                    break;
                case '-':
                    Line(canvas, path, Dye(colour[1], look), Number(colour[2..]));
                    break;
                case '=':
                    Line(canvas, path, Palette.IndigoDeep, Number(colour[2..]) + INKED * 1.6f);
                    Line(canvas, path, Dye(colour[1], look), Number(colour[2..]));
                    break;
                default:
                    var dye = Dye(face, look);
                    Brush.Fill(canvas, path, Palette.Mix(dye, SKColors.White, 0.16f), Palette.Mix(dye, SKColors.Black, 0.1f));
                    Line(canvas, path, Palette.IndigoDeep, INKED);
                    break;
            }
        }
    }

    /// <summary>Parted by each ';' that is not in brackets.</summary>
    private static IEnumerable<string> Layers(string drawing)
    {
        var (from, depth) = (0, 0);
        for (var i = 0; i < drawing.Length; i++)
        {
            depth += drawing[i] switch { '(' => 1, ')' => -1, _ => 0 };
            if (drawing[i] == ';' && depth == 0)
            {
                yield return drawing[from..i].Trim();
                from = i + 1;
            }
        }
        yield return drawing[from..].Trim();
    }

    private static void Repeat(SKCanvas canvas, string layer, Look look, Random random)
    {
        var words = Repetition().Match(layer);
        if (!words.Success)
        {
            throw new FormatException($"\"{layer}\" is no \"*COUNT [along] [place~X,Y] [turn~DEGREES] [size~PART] [seed=NUMBER] PATH (LAYERS)\"");
        }
        var count = int.Parse(words.Groups["count"].Value, CultureInfo.InvariantCulture);
        random = words.Groups["seed"] is { Success: true } seed ? new Random(int.Parse(seed.Value, CultureInfo.InvariantCulture)) : random;
        using var path = PathOf(words.Groups["path"].Value);
        using var line = new SKPathMeasure(path);
        do
        {
            var step = line.Length / Math.Max(1, line.IsClosed ? count : count - 1);
            for (var i = 0; i < count; i++)
            {
                line.GetPositionAndTangent(step * i, out var at, out var way);
                var (x, y, turn, size) = (Stray("x"), Stray("y"), Stray("turn"), Stray("size"));
                canvas.Save();
                canvas.Translate(at.X + x, at.Y + y);
                canvas.RotateDegrees(turn + (words.Groups["along"].Success ? MathF.Atan2(way.Y, way.X) * 180 / MathF.PI : 0));
                canvas.Scale(1 + size);
                DrawLayers(canvas, words.Groups["layers"].Value, look, random);
                canvas.Restore();
            }
        }
        while (line.NextContour());

        // always dealt, so that two drawings with the same rows have the same places
        float Stray(string word) => (random.NextSingle() * 2 - 1) * (words.Groups[word] is { Success: true } most ? Number(most.Value) : 0);
    }

    [GeneratedRegex(@"^\*(?<count>[1-9]\d*)( (?<along>along)| place~(?<x>[\d.]+),(?<y>[\d.]+)| turn~(?<turn>[\d.]+)| size~(?<size>[\d.]+)| seed=(?<seed>\d+))* (?<path>M[^()]+) \((?<layers>.+)\)$")]
    private static partial Regex Repetition();

    private static SKPath PathOf(string data) => SKPath.ParseSvgPathData(Round(data)) ?? throw new FormatException($"\"{data}\" is no path");

    private static string SkyOf(Look look) => look.Tone switch { "violet" => "halfsun", "indigo" => "moon", _ => "sun" };

    private static void Line(SKCanvas canvas, SKPath path, SKColor color, float width)
    {
        using var paint = new SKPaint { Color = color, IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round };
        canvas.DrawPath(path, paint);
    }

    /// <summary>"O10" is a circle around the point before it, "E30,10" an ellipse.</summary>
    private static string Round(string data) => string.Join(' ', data.Split(' ').Select(static word => word[0] switch
    {
        'O' => string.Format(CultureInfo.InvariantCulture, CIRCLE, Number(word[1..]), Number(word[1..]) * 2),
        'E' when word[1..].Split(',') is [var wide, var high] => string.Format(CultureInfo.InvariantCulture, "m-{0} 0 a{0} {1} 0 1 0 {2} 0 a{0} {1} 0 1 0 -{2} 0 Z", Number(wide), Number(high), Number(wide) * 2),
        _ => word,
    }));

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    private static SKColor Dye(char letter, Look look)
    {
        var tone = Color(look, Palette.Indigo);
        return letter switch
        {
            't' => tone,
            'l' => Palette.Mix(tone, SKColors.White, 0.5f),
            'd' => Palette.Mix(tone, SKColors.Black, 0.3f),
            'w' => new(0xFFFFF9EA),
            'p' => new(0xFFE6DAC4),
            'k' => Palette.IndigoDeep,
            'r' => Palette.Red,
            'a' => Palette.Amber,
            'o' => new(0xFFE07A3C),
            'g' => new(0xFFE3B452),
            'G' => Palette.GoldDeep,
            's' => Palette.Silver,
            'n' => Palette.Green,
            'u' => new(0xFF9CC8DE),
            'b' => new(0xFFCB9663),
            'B' => new(0xFF7B4B30),
            _ => throw new FormatException($"There is no dye '{letter}'"),
        };
    }
}
