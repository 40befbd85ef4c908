/*
 * Draws all effect forms into one transparent strip, a square cell of 160 pixels for each member
 * of Form. The public Draw prepares a cell, clipping it and putting the origin in its middle, then
 * the private Draw picks the shape for the form. Shapes come from path text or from helpers that
 * work around that origin, so none of them needs to know its cell. The random shapes use fixed
 * seeds and come out alike on each call.
 */
using SkiaSharp;

namespace Content.Style;

/// <summary>The small pictures of which effects are made, white, side by side in one row.</summary>
public enum Form
{
    /// <summary>
    /// The order is the layout of the strip: a form's number times 160 is the left edge of its
    /// cell, so BELL, number 24, starts at 3840. A form put in between shifts all later cells.
    /// </summary>
    PAPER, PETAL, DOT, GLINT, STREAK, CRESCENT, RING, GLOW, SMOKE, SPLASH, SNOW, LEAF,
    FEATHER, ARROW, BOLT, DROP, FLAME, SHARD, NOTE, COIN, STAR, STROKE, MOON, WAVE, BELL,
}

internal static class ParticleForms
{
    /// <summary>
    /// Counts by the last member, so BELL has to stay last or this has to name its successor: 24 +
    /// 1 = 25 cells.
    /// </summary>
    public const int COUNT = (int)Form.BELL + 1;
    private const int SIZE = 160;

    public static SKBitmap Draw()
    {
        var bitmap = new SKBitmap(SIZE * COUNT, SIZE);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.White.WithAlpha(0));
        for (var form = 0; form < COUNT; form++)
        {
            canvas.Save();
            // Set before the origin moves, so the rectangle is in pixels of the strip. It keeps
            // blurs and long strokes out of the neighbouring cells.
            canvas.ClipRect(SKRect.Create(SIZE * form, 0, SIZE, SIZE));
            // Moves first and scales afterwards; the other way round the move would be scaled too.
            // Form 2 gets its origin at 400. With the factor 0.8, a point 95 from the middle lands
            // 76 pixels away, 4 short of the cell's edge.
            canvas.Translate(SIZE * (form + 0.5f), SIZE / 2f);
            canvas.Scale(SIZE / 200f);       // each form lies within 95 of its middle
            Draw(canvas, (Form)form);
            canvas.Restore();
        }
        return bitmap;
    }

    /// <summary>
    /// Expects the origin in the middle of the cell. A case may leave the canvas turned, since the
    /// caller restores it after each form.
    /// </summary>
    private static void Draw(SKCanvas canvas, Form form)
    {
        switch (form)
        {
            case Form.PAPER: Path(canvas, "M-80 -64 L80 -70 L84 62 L-78 70 Z"); break;
            case Form.PETAL: Path(canvas, "M0 -88 C76 -40 66 56 14 84 L2 66 L-10 84 C-66 56 -76 -40 0 -88 Z"); break;
            // Full white out to 0.8 * 88 = 70.4, then fading to nothing at 88.
            case Form.DOT: Glow(canvas, 88, 0.8f); break;
            case Form.GLINT: Path(canvas, "M0 -94 C5 -14 14 -5 94 0 C14 5 5 14 0 94 C-5 14 -14 5 -94 0 C-14 -5 -5 -14 0 -94 Z"); Glow(canvas, 50, 0.1f, 120); break;
            // The blurred, wider shape goes down first and the sharp core on top, which gives a
            // bright streak with a soft hem.
            case Form.STREAK: Soft(canvas, "M-94 0 C-20 -26 60 -30 94 0 C60 30 -20 26 -94 0 Z", 5); Path(canvas, "M-60 0 C0 -12 60 -14 84 0 C60 14 0 12 -60 0 Z"); break;
            case Form.CRESCENT: Crescent(canvas); break;
            case Form.RING: Ring(canvas); break;
            case Form.GLOW: Glow(canvas, 94, 0); break;
            case Form.SMOKE:
                // Five soft discs, each moved from the middle and then undone. They are partly
                // transparent, so the cloud is denser where they overlap.
                foreach (var (x, y, r) in new[] { (-30f, 20f, 44f), (30f, 26f, 40f), (0f, -18f, 50f), (-44f, -16f, 30f), (42f, -20f, 32f) })
                {
                    canvas.Save();
                    canvas.Translate(x, y);
                    Glow(canvas, r, 0.45f, 190);
                    canvas.Restore();
                }
                break;
            case Form.SPLASH:
                using (var splash = Splash(8))
                {
                    Fill(canvas, splash);
                }
                break;
            case Form.SNOW:
                // The turns add up without a restore between them: six times 60 degrees sets the
                // arms evenly around the middle.
                for (var i = 0; i < 6; i++)
                {
                    canvas.RotateDegrees(60);
                    Path(canvas, "M-5 0 L-5 -86 L5 -86 L5 0 Z M-2 -40 L-30 -62 L-24 -68 L0 -50 L24 -68 L30 -62 L2 -40 Z");
                }
                break;
            case Form.LEAF:
                // Five blades fan out from one foot at (0, 26), from -96 to 96 degrees. The middle
                // one is 112 long, its neighbours 98 and the outer two 84.
                for (var i = -2; i <= 2; i++)
                {
                    canvas.Save();
                    canvas.Translate(0, 26);
                    canvas.RotateDegrees(i * 48);
                    Path(canvas, $"M0 0 C-26 -30 -16 -70 0 {-112 + 14 * Math.Abs(i)} C16 -70 26 -30 0 0 Z");
                    canvas.Restore();
                }
                Path(canvas, "M-3 20 L3 20 L5 86 L-5 86 Z");
                break;
            case Form.FEATHER: Path(canvas, "M-90 10 C-50 -44 40 -46 92 -18 C60 10 50 4 40 22 C20 16 14 32 -4 32 C-30 34 -50 24 -62 18 L-90 26 Z"); break;
            case Form.ARROW: Path(canvas, "M94 0 L56 -15 L60 -4 L-52 -4 L-70 -20 L-94 -20 L-78 0 L-94 20 L-70 20 L-52 4 L60 4 L56 15 Z"); break;
            case Form.BOLT: Path(canvas, "M20 -94 L-50 6 L-8 4 L-34 94 L52 -20 L10 -16 Z"); break;
            case Form.DROP: Path(canvas, "M92 0 C30 -18 -10 -56 -52 -42 C-96 -24 -96 24 -52 42 C-10 56 30 18 92 0 Z"); break;
            case Form.FLAME: Soft(canvas, "M0 -90 C16 -40 62 -20 56 30 C50 76 24 90 0 90 C-30 90 -60 70 -56 26 C-54 0 -30 -8 -34 -40 C-16 -30 -8 -56 0 -90 Z", 5); break;
            case Form.SHARD: Path(canvas, "M92 0 L-20 -30 L-88 -6 L-24 22 Z"); break;
            case Form.NOTE: Path(canvas, "M-16 -84 L60 -60 L60 -32 L0 -50 L0 46 C0 90 -74 88 -66 48 C-60 26 -34 20 -16 30 Z"); break;
            case Form.COIN:
                // Under the even-odd rule an area covered twice is empty, so the square becomes a
                // hole in the coin.
                using (var coin = new SKPath { FillType = SKPathFillType.EvenOdd })
                {
                    coin.AddCircle(0, 0, 86);
                    coin.AddRect(new SKRect(-22, -22, 22, 22));
                    Fill(canvas, coin);
                }
                break;
            case Form.STAR: Path(canvas, "M0 -92 L24 -30 L90 -28 L38 14 L56 78 L0 42 L-56 78 L-38 14 L-90 -28 L-24 -30 Z"); break;
            case Form.STROKE: Stroke(canvas); break;
            case Form.MOON: Path(canvas, "M30 -86 C-50 -90 -92 -30 -80 26 C-66 84 0 104 54 70 C-6 70 -40 20 -24 -30 C-16 -58 6 -78 30 -86 Z"); break;
            case Form.BELL:
                // Here too, even-odd turns the bars and the circle inside the body into gaps.
                // Where that circle and the slit below it overlap, three shapes cover the spot and
                // it is filled again, so moving one part can change the look of another.
                using (var bell = new SKPath { FillType = SKPathFillType.EvenOdd })
                {
                    bell.AddCircle(0, 14, 74);
                    bell.AddRect(new SKRect(-73, 6, 73, 13));
                    bell.AddRect(new SKRect(-73, 20, 73, 25));
                    bell.AddRect(new SKRect(-5, 48, 5, 87));
                    bell.AddCircle(0, 44, 12);
                    bell.AddCircle(0, -74, 19);
                    bell.AddCircle(0, -74, 10);
                    Fill(canvas, bell);
                }
                break;
            case Form.WAVE:
                Path(canvas, "M-95 60 C-78 14 -52 -50 8 -66 C56 -78 94 -46 90 -8 C88 14 76 26 60 22 C70 10 70 -8 56 -16 C62 -2 52 8 42 4 C46 -10 38 -22 24 -24 C32 -12 26 -2 14 -4 C0 4 -6 22 2 36 C12 52 50 60 95 60 Z");
                // Three loose drops. Each is a circle made of two half arcs, out to the right and
                // back.
                Path(canvas, "M60 -82 a7 7 0 1 0 14 0 a7 7 0 1 0 -14 0 Z M80 -62 a5 5 0 1 0 10 0 a5 5 0 1 0 -10 0 Z M34 -88 a4 4 0 1 0 8 0 a4 4 0 1 0 -8 0 Z");
                break;
        }
    }

    /// <summary>The way of a blade: thin at its beginning, heavy where it stops.</summary>
    private static void Crescent(SKCanvas canvas)
    {
        Soft(canvas, "M-30 -92 C70 -70 104 20 40 90 C70 20 40 -50 -30 -92 Z", 6);
        Path(canvas, "M-26 -88 C72 -62 92 24 42 84 C66 14 40 -50 -26 -88 Z");
    }

    private static void Ring(SKCanvas canvas)
    {
        // The stops are parts of the radius 94: nothing up to about 52, a faint veil to 73, full
        // white near 87 and nothing again at the rim. The default point is the origin, the middle
        // of the cell.
        using var shader = SKShader.CreateRadialGradient(default, 94, [SKColors.White.WithAlpha(0), SKColors.White.WithAlpha(40), SKColors.White, SKColors.White.WithAlpha(0)], [0.55f, 0.78f, 0.93f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true };
        canvas.DrawCircle(0, 0, 94, paint);
    }

    /// <summary>Ink that hit something: an uneven blot, tongues of all lengths, drops that flew on.</summary>
    public static SKPath Splash(int tongues)
    {
        const int ROUND = 24;
        // Every call takes the next number of one sequence, so adding, dropping or reordering a
        // call changes the rest of the blot.
        var random = new Random(21);
        SKPoint At(float turn, float reach) => new(reach * MathF.Cos(turn), reach * MathF.Sin(turn));
        // One distance from 40 to 49 for each of the 24 directions; they make the rim uneven.
        var far = Enumerable.Range(0, ROUND).Select(_ => 40 + 9 * random.NextSingle()).ToArray();
        var blot = new SKPath();
        // Starts halfway between the last direction and the first. The loop ends at 23.5 / 24 of a
        // turn, which is this same point, so the outline closes without a jump.
        blot.MoveTo(At(-0.5f * MathF.Tau / ROUND, (far[^1] + far[0]) / 2));
        for (var i = 0; i < ROUND; i++)
        {
            // The distances serve as control points, which a curve bends towards without reaching;
            // the factor 1.05 makes up for some of that. The ends lie halfway between neighbours.
            blot.QuadTo(At(i * MathF.Tau / ROUND, far[i] * 1.05f), At((i + 0.5f) * MathF.Tau / ROUND, (far[i] + far[(i + 1) % ROUND]) / 2));
        }
        blot.Close();
        for (var i = 0; i < tongues; i++)
        {
            // Each tongue stays in the first 0.7 of its own sector, so no two start in the same
            // direction. With 8 tongues, at least 13.5 of the 45 degrees lie between them.
            var turn = (i + 0.7f * random.NextSingle()) * MathF.Tau / tongues;
            // The power favours short tongues: a draw of 0.5 gives a reach of about 66, not 72.
            // The range is 54 to 90.
            var (reach, wide) = (54 + 36 * MathF.Pow(random.NextSingle(), 1.6f), 1.6f + 3 * random.NextSingle());
            // Foot and neck are angles. Dividing by reach makes the tip as wide as intended at any
            // length, 0.45 of wide to each side.
            var (foot, neck) = (0.1f + 0.12f * random.NextSingle(), wide * 0.45f / reach);
            // The foot lies at 38, inside the rim, so no gap opens. Blot, tongues and drops all
            // run the same way round, which keeps overlaps filled under the path's default rule.
            blot.MoveTo(At(turn - foot, 38));
            blot.QuadTo(At(turn - neck * 1.6f, 52), At(turn - neck, reach));
            blot.LineTo(At(turn + neck, reach));
            blot.QuadTo(At(turn + neck * 1.6f, 52), At(turn + foot, 38));
            blot.Close();
            var (end, loose) = (At(turn, reach), At(turn + 0.2f * (random.NextSingle() - 0.5f), 66 + 27 * random.NextSingle()));
            blot.AddCircle(end.X, end.Y, wide * 0.75f);
            blot.AddCircle(loose.X, loose.Y, 0.6f + 2.2f * random.NextSingle());
        }
        // The caller owns the path and disposes it, as the SPLASH case does.
        return blot;
    }

    /// <summary>A dry brush drawn from left to right.</summary>
    private static void Stroke(SKCanvas canvas)
    {
        var random = new Random(3);
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round };
        for (var i = 0; i < 34; i++)
        {
            // The 34 hairs start close together, at 0.6 of their height, and spread to 0.9 of it
            // at the right.
            var y = -34 + 2 * i;
            using var hair = new SKPath();
            hair.MoveTo(-90 + 14 * random.NextSingle(), y * 0.6f);
            // Multiplying two draws keeps most ends near 92, while a few hairs break off as early
            // as 22, which makes the tip ragged.
            hair.QuadTo(0, y - 18, 92 - 70 * random.NextSingle() * random.NextSingle(), y * 0.9f + 6);
            paint.Color = SKColors.White.WithAlpha((byte)(130 + 125 * random.NextSingle()));
            paint.StrokeWidth = 2.2f + 1.6f * random.NextSingle();
            canvas.DrawPath(hair, paint);
        }
    }

    /// <summary>
    /// With solid above 0 the disc keeps its full alpha up to that part of the radius. With 0 it
    /// falls off from the middle: for a radius of 94, alpha 255 drops to 76 at 37.6 and to 0 at the
    /// rim.
    /// </summary>
    private static void Glow(SKCanvas canvas, float radius, float solid, byte alpha = 255)
    {
        var white = SKColors.White.WithAlpha(alpha);
        using var shader = SKShader.CreateRadialGradient(default, radius, solid > 0 ? [white, white, white.WithAlpha(0)] : [white, white.WithAlpha((byte)(alpha * 0.3f)), white.WithAlpha(0)], [0, solid > 0 ? solid : 0.4f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true };
        canvas.DrawCircle(0, 0, radius, paint);
    }

    /// <summary>
    /// Takes SVG path text around the origin. The text must be valid, because the parser gives null
    /// for anything else and drawing null throws.
    /// </summary>
    private static void Path(SKCanvas canvas, string data)
    {
        using var path = SKPath.ParseSvgPathData(data);
        Fill(canvas, path);
    }

    /// <summary>
    /// Leaves the path to its owner, so callers dispose it themselves.
    /// </summary>
    private static void Fill(SKCanvas canvas, SKPath path)
    {
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        canvas.DrawPath(path, paint);
    }

    /// <summary>
    /// The blur spreads past the outline, so shapes drawn with it need some room within the cell's
    /// clip.
    /// </summary>
    private static void Soft(SKCanvas canvas, string data, float blur)
    {
        using var path = SKPath.ParseSvgPathData(data);
        using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha(190), IsAntialias = true, MaskFilter = filter };
        canvas.DrawPath(path, paint);
    }
}
