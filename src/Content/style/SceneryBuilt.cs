/*
 * Paints the buildings and rooms that Draw puts into its picture of 1920 by 1080, after the sky is
 * there. Room and Observatory lay a wall over the sky and leave an opening in it, so sky and sun
 * show through; the quarry, market, bridges and snow gate stand in front of what was painted
 * before. Inside each method the order of the fills is the depth, and many fills are there to hide
 * the ends of earlier shapes. Most places are fixed numbers that fit one another across shapes, so
 * moving one thing usually means moving its neighbours too.
 */
using SkiaSharp;

namespace Content.Style;

/// <summary>What people built under the three skies: rooms, stalls, bridges, gates.</summary>
public static partial class Scenery
{
    /// <summary>Indoors: paper doors; with the window the archive, its shelves and what it keeps.</summary>
    private static void Room(SKCanvas canvas, Tones tones, bool window)
    {
        // Wall and wood have their own colours for each light, because the tones describe the land
        // outside. Day and dawn share a wall, and wood changes only at night.
        var wall = tones == Night ? new SKColor(0xFF3A4474) : tones == Twilight ? new SKColor(0xFFE9C9A6) : new SKColor(0xFFF3E8D0);
        var wood = tones == Night ? new SKColor(0xFF171C3C) : new SKColor(0xFF7A5A42);
        // With the even-odd rule an area inside both shapes counts as outside, so the circle added
        // below becomes a hole in the wall. Without a window the wall hides the sky altogether.
        using var all = new SKPath { FillType = SKPathFillType.EvenOdd };
        all.AddRect(new SKRect(0, 0, 1920, 1080));
        if (window)
        {
            // The hole is centred on SUN, and Draw puts the sun of a "room" there whatever the
            // look asks for, so the two stay in line.
            all.AddCircle(SUN, 400, 300);
        }
        Brush.Fill(canvas, all, Palette.Mix(wall, SKColors.White, tones == Night ? 0.06f : 0.25f), wall);
        if (window)
        {
            using var bars = new SKPath();
            for (var i = -1; i <= 1; i++)
            {
                // The side bars stand 150 off the middle, where a circle of radius 300 reaches
                // sqrt(300 * 300 - 150 * 150), about 260, up and down. The bars therefore end at
                // the rim.
                var half = i == 0 ? 300 : 260;
                Add(bars, SUN + i * 150, 400 - half, SUN + i * 150, 400 + half);
            }
            Add(bars, SUN - 300, 400, SUN + 300, 400);
            Brush.Line(canvas, bars, wood, 8);
            using var frame = new SKPath();
            // The line is 26 wide around radius 304, so it covers 291 to 317: the edge of the hole
            // and the ends of the bars vanish under it.
            frame.AddCircle(SUN, 400, 304);
            Brush.Line(canvas, frame, wood, 26);
            Brush.Line(canvas, frame, Palette.Mix(wood, wall, 0.35f), 6);
        }
        using var floor = new SKPath();
        floor.AddRect(new SKRect(0, 880, 1920, 1080));
        var straw = Palette.Mix(wall, tones == Night ? new SKColor(0xFF2A4A5C) : new SKColor(0xFFA9AE6A), 0.5f);
        Brush.Fill(canvas, floor, straw, Palette.Mix(straw, wood, 0.3f));
        using var seams = new SKPath();
        for (var i = -4; i <= 4; i++)
        {
            // The seams spread from 300 apart at the wall to 470 at the front, as if they all came
            // from one point at x 960 and y of about 527. That gives the floor its depth.
            Add(seams, 960 + 300 * i, 880, 960 + 470 * i, 1080);
        }
        Brush.Line(canvas, seams, tones == Night ? Palette.Indigo : new SKColor(0xFF4E6A58), 12);
        using var beams = new SKPath();
        Add(beams, 0, 880, 1920, 880);
        Add(beams, 0, 84, 1920, 84);
        // The plain room is done after its beams; it gets none of the furniture.
        if (!window)
        {
            Brush.Line(canvas, beams, wood, 14);
            return;
        }
        using var skirting = new SKPath();
        skirting.AddRect(new SKRect(0, 0, 1920, 62));
        Brush.Fill(canvas, skirting, Palette.Mix(wood, SKColors.Black, 0.15f), wood);
        // The beams come after the wooden strip at the top and before the furniture, so shelves
        // and desk stand in front of them.
        Brush.Line(canvas, beams, wood, 14);
        Shelves(canvas, tones, wall, wood);
        HangingScroll(canvas, tones, 890, 130);
        Desk(canvas, tones, wood);
        // Last, so that its glow, which reaches about 172 to each side, also falls on the end of
        // the shelves.
        Lantern(canvas, tones, 700, 190, 1.15f);
    }

    private static void Add(SKPath path, float x1, float y1, float x2, float y2)
    {
        // MoveTo starts a new piece, so lines gathered in one path are not joined to each other.
        // They enclose nothing and show only when stroked with Brush.Line.
        path.MoveTo(x1, y1);
        path.LineTo(x2, y2);
    }

    /// <summary>Bound books lie flat, their tags hanging out; scrolls lie in heaps. Some places are empty: the archive has room for more.</summary>
    private static void Shelves(SKCanvas canvas, Tones tones, SKColor wall, SKColor wood)
    {
        // A fixed seed of its own: the shelves hold the same things in the same places under each
        // sky, and only their colours change.
        var random = new Random(18);
        const float LEFT = 40, RIGHT = 600, TOP = 128, ROW = 150;
        using var back = new SKPath();
        back.AddRect(new SKRect(LEFT, TOP, RIGHT, 880));
        Brush.Fill(canvas, back, Palette.Mix(wood, wall, 0.3f), Palette.Mix(wood, wall, 0.14f));
        SKColor[] covers = [Palette.Indigo, new(0xFF8C3B34), new(0xFF3F6B62), new(0xFFB98A3E), new(0xFF5E4A7C), new(0xFF54688E)];
        for (var row = 0; row < 5; row++)
        {
            // The boards lie at 278, 428, 578, 728 and 878, the last one just above the floor line
            // at 880. ROW and the number of rows have to fit that height.
            var board = TOP + ROW * (row + 1);
            // A pile begins before 476 and ends less than 110 further on, so before 586, while the
            // post starts at 594. The steps forward are made in the body, a different one for each
            // kind.
            for (var x = LEFT + 26; x < RIGHT - 124;)       // the widest pile ends before the post
            {
                // One throw in nine leaves a gap, three in nine make a heap of scrolls, and the
                // other five a pile of books.
                var kind = random.Next(9);
                if (kind == 0)
                {
                    x += 60;
                    continue;
                }
                if (kind < 4)
                {
                    for (var i = 0; i < 6; i++)
                    {
                        // Six rolls in rows of three, two and one. Each row is shifted by 17, half
                        // the distance of 34, and lies 28 higher; neighbours are then about 32.8
                        // apart, just over the 32 that two radii of 16 need, so they touch without
                        // overlapping.
                        float cx = x + 17 + (i < 3 ? i * 34 : i < 5 ? 17 + (i - 3) * 34 : 34), cy = board - 24 - (i < 3 ? 0 : i < 5 ? 28 : 56);
                        using var roll = new SKPath();
                        roll.AddCircle(cx, cy, 16);
                        Brush.Fill(canvas, roll, Dim(new SKColor(0xFFF6EAD0)), Dim(new SKColor(0xFFD8C39A)));
                        using var core = new SKPath();
                        core.AddCircle(cx, cy, 5);
                        Brush.Fill(canvas, core, Dim(covers[random.Next(covers.Length)]));
                    }
                    x += 118;
                    continue;
                }
                // top is the height on which the next book lies; it begins at the upper face of
                // the board, 7 above its middle.
                float width = 92 + 20 * random.NextSingle(), top = board - 7;
                // Three to five books. At 21 and a gap of 1 each, five stay under 110 high, and
                // there is room for about 136 up to the board above.
                for (var count = 3 + random.Next(3); count > 0; count--)
                {
                    var height = 13 + 8 * random.NextSingle();
                    var r = SKRect.Create(x + 6 * random.NextSingle(), top - height, width - 8, height);
                    using var book = Brush.Round(r, 2);
                    var color = Dim(covers[random.Next(covers.Length)]);
                    Brush.Fill(canvas, book, Palette.Mix(color, wall, 0.18f), color);
                    if (random.Next(2) == 0)
                    {
                        using var tag = new SKPath();
                        // The tag starts 3 below the top of its book and is 10 longer than the
                        // book is thick, so it hangs out by 13, over the book beneath, which has
                        // been painted already.
                        tag.AddRect(SKRect.Create(r.Left + 14 + 40 * random.NextSingle(), r.Top + 3, 12, height + 10));
                        Brush.Fill(canvas, tag, Dim(new SKColor(0xFFFFF6E0)));
                    }
                    // Raises the next book by this one's thickness and a gap of 1, which keeps a
                    // line between the covers.
                    top -= height + 1;
                }
                x += width + 12;
            }
            // The board follows its row, because the tag of the lowest book can hang down to 6
            // below the middle of the board; the board, 7 deep there, covers it.
            using var plank = new SKPath();
            plank.AddRect(new SKRect(LEFT - 6, board - 7, RIGHT + 6, board + 7));
            Brush.Fill(canvas, plank, Palette.Mix(wood, wall, 0.28f), wood);
        }
        // Posts and top come last and hide the ends of the boards, which run 6 past LEFT and
        // RIGHT.
        using var sides = new SKPath();
        sides.AddRect(new SKRect(LEFT - 14, TOP - 10, LEFT + 6, 888));
        sides.AddRect(new SKRect(RIGHT - 6, TOP - 10, RIGHT + 14, 888));
        sides.AddRect(new SKRect(LEFT - 26, TOP - 16, RIGHT + 26, TOP + 4));
        Brush.Fill(canvas, sides, wood, Palette.Mix(wood, SKColors.Black, 0.2f));

        // Takes the brightness out of colours that stand in the room: at night they go towards a
        // dark blue, otherwise a little towards the wall.
        SKColor Dim(SKColor color) => Palette.Mix(color, tones == Night ? new SKColor(0xFF1F2850) : wall, tones == Night ? 0.5f : 0.25f);
    }

    private static void HangingScroll(SKCanvas canvas, Tones tones, float x, float y)
    {
        // x is the middle of the scroll and y the top of the cloth; the rods reach a little
        // beyond, from y - 6 to y + 480.
        using var cloth = new SKPath();
        cloth.AddRect(SKRect.Create(x - 78, y, 156, 470));
        Brush.Fill(canvas, cloth, tones == Night ? new SKColor(0xFF52608E) : new SKColor(0xFF8FA8A0), tones == Night ? new SKColor(0xFF3C4876) : new SKColor(0xFF6E8A84));
        using var paper = new SKPath();
        paper.AddRect(SKRect.Create(x - 58, y + 62, 116, 320));
        Brush.Fill(canvas, paper, tones == Night ? new SKColor(0xFFB8C0DA) : new SKColor(0xFFFFF8E6), tones == Night ? new SKColor(0xFF98A2C4) : new SKColor(0xFFF3E6C6));
        using var sun = new SKPath();
        // The painted sun and hill use the tones, so the small picture shows the same light as the
        // sky outside.
        sun.AddCircle(x, y + 158, 32);
        Brush.Fill(canvas, sun, tones.Sun);
        using var hill = new SKPath();
        // The hill begins and ends at x - 58 and x + 58, the edges of the paper, so it needs no
        // clip.
        hill.MoveTo(x - 58, y + 382);
        hill.LineTo(x - 58, y + 316);
        hill.CubicTo(x - 20, y + 240, x + 6, y + 330, x + 58, y + 276);
        hill.LineTo(x + 58, y + 382);
        hill.Close();
        Brush.Fill(canvas, hill, tones.Near, tones.Far);
        using var rods = new SKPath();
        // The rods lie across both ends of the cloth and hide its cut edges; the lower one is
        // thicker and wider, like a weight.
        rods.AddRect(SKRect.Create(x - 84, y - 6, 168, 12));
        rods.AddRect(SKRect.Create(x - 92, y + 464, 184, 16));
        Brush.Fill(canvas, rods, tones.Ground);
    }

    /// <summary>A low desk under the window: an open book, a brush in its stand, a cup that somebody forgot.</summary>
    private static void Desk(SKCanvas canvas, Tones tones, SKColor wood)
    {
        using var legs = new SKPath();
        legs.AddRect(SKRect.Create(1180, 800, 26, 110));
        legs.AddRect(SKRect.Create(1590, 800, 26, 110));
        Brush.Fill(canvas, legs, Palette.Mix(wood, SKColors.Black, 0.2f));
        // The board is painted after the legs and covers their upper ends. Its top edge, 780, is
        // the height on which book, stand and cup rest; move them together.
        using var top = Brush.Round(SKRect.Create(1130, 780, 540, 30), 6);
        Brush.Fill(canvas, top, Palette.Mix(wood, tones.Light, 0.28f), wood);
        // One page drawn twice, mirrored around x 1400 where the book is bound.
        foreach (var side in new[] { -1, 1 })
        {
            using var page = new SKPath();
            page.MoveTo(1400, 780);
            page.QuadTo(1400 + side * 40, 752, 1400 + side * 104, 770);
            page.LineTo(1400 + side * 108, 780);
            page.Close();
            Brush.Fill(canvas, page, new SKColor(0xFFFFF8E6), new SKColor(0xFFE4D4B0));
        }
        using var stand = new SKPath();
        Add(stand, 1220, 780, 1220, 700);
        Add(stand, 1190, 704, 1262, 704);
        Brush.Line(canvas, stand, Palette.Mix(wood, SKColors.Black, 0.3f), 6);
        // The brushes hang from the crossbar at 704 with the hair downwards. The tips end at 764,
        // so they stay 16 clear of the desk, and the hair starts 2 above the end of the handle to
        // leave no gap.
        foreach (var x in new[] { 1200f, 1222f, 1246f })
        {
            using var brush = new SKPath();
            Add(brush, x, 706, x, 744);
            Brush.Line(canvas, brush, new SKColor(0xFFC99A5C), 5);
            using var hair = new SKPath();
            hair.AddPoly([new(x - 5, 742), new(x + 5, 742), new(x, 764)]);
            Brush.Fill(canvas, hair, Palette.Indigo);
        }
        using var cup = Brush.Round(SKRect.Create(1590, 744, 42, 36), 8);
        Brush.Fill(canvas, cup, Palette.Red, Palette.RedDeep);
    }

    /// <summary>Steps of cut stone, a hoist, and in the middle a boulder that nobody has cut yet.</summary>
    private static void Quarry(SKCanvas canvas, Tones tones, Random random)
    {
        var pale = new SKColor(0xFFE6D2A8);
        var shade = new SKColor(0xFF8A6F62);
        for (var layer = 0; layer < 4; layer++)
        {
            // The layers go from far to near. depth runs 0, 1/3, 2/3, 1, and the farthest takes
            // the most of the mist and the far tone, so distance looks hazy.
            float depth = layer / 3f, foot = 560 + 150 * layer;
            var light = Palette.Mix(Palette.Mix(pale, tones.Mist, 0.5f), pale, depth);
            var dark = Palette.Mix(Palette.Mix(shade, tones.Far, 0.6f), shade, depth);
            foreach (var side in new[] { -1, 1 })
            {
                for (var step = 0; step < 4; step++)
                {
                    // Lower steps reach further in, which makes the stairs; the last factor
                    // shrinks from 1.1 to 0.62 for nearer layers, so they leave the farther ones
                    // open to view. The first step of the farthest layer reaches 275 to 319 and
                    // its top is at 230.
                    float reach = (250 + 130 * step + 40 * random.NextSingle()) * (1.1f - 0.16f * layer), top = foot - 330 + 96 * step;
                    // The block starts 20 outside the picture and runs below its bottom edge, so
                    // only its top and its inner side are seen. The lower steps are painted later
                    // and cover its foot.
                    var r = side < 0 ? new SKRect(-20, top, reach, 1090) : new SKRect(1920 - reach, top, 1940, 1090);
                    using var block = new SKPath();
                    block.AddRect(r);
                    var lit = side < 0 ? light : Palette.Mix(light, dark, 0.38f);       // the sun stands on the right
                    Brush.Fill(canvas, block, lit, Palette.Mix(lit, dark, 0.8f));
                    using var edge = new SKPath();
                    edge.AddRect(new SKRect(r.Left, top, r.Right, top + 12));
                    Brush.Fill(canvas, edge, Palette.Mix(lit, SKColors.White, 0.5f));
                    using var cuts = new SKPath();
                    for (var x = r.Left + 40 + 60 * random.NextSingle(); x < r.Right - 20; x += 90 + 60 * random.NextSingle())
                    {
                        // The cuts end 92 below the top, just short of the next step at 96, so
                        // they belong to one step only.
                        Add(cuts, x, top + 14, x, top + 92);
                    }
                    Brush.Line(canvas, cuts, dark.Fade(0.45f), 3);
                }
            }
        }
        using var ground = new SKPath();
        ground.AddRect(new SKRect(0, 900, 1920, 1080));
        Brush.Fill(canvas, ground, pale, Palette.Mix(pale, shade, 0.7f));
        using var hoist = new SKPath();
        Add(hoist, 470, 900, 610, 300);
        Add(hoist, 750, 900, 610, 300);
        // The crossbar meets both legs: at y 580 they are 140 * 320 / 600, about 75, in from their
        // feet at 470 and 750, that is at 545 and 675. Change the legs and these two must be
        // worked out again.
        Add(hoist, 545, 580, 675, 580);
        Brush.Line(canvas, hoist, new SKColor(0xFF6A4C38), 16);
        using var rope = new SKPath();
        // The rope hangs from the peak at 610 and ends at 700, where the stone begins; the stone
        // is 120 wide from 550, so it hangs from its middle.
        Add(rope, 610, 300, 610, 700);
        Brush.Line(canvas, rope, new SKColor(0xFFCDB07A), 6);
        using var load = new SKPath();
        load.AddRect(SKRect.Create(550, 700, 120, 84));
        Brush.Fill(canvas, load, Palette.Mix(pale, SKColors.White, 0.4f), shade);
        using var boulder = new SKPath();
        // The shadow must go down before the stone. Then come the whole stone in its dark colour,
        // the lit faces and last the outline, which would otherwise be half covered.
        boulder.AddPoly([new(808, 924), new(822, 806), new(868, 730), new(948, 700), new(1030, 722), new(1068, 800), new(1086, 924)]);
        Brush.Shadow(canvas, boulder, 16, 10, 0.3f);
        Brush.Fill(canvas, boulder, Palette.Mix(pale, shade, 0.25f), Palette.Mix(pale, shade, 0.6f));
        using var sunny = new SKPath();
        // The first five points are those of the boulder's right outline, so the lit part fits the
        // edge exactly; a change to one list belongs in the other too.
        sunny.AddPoly([new(868, 730), new(948, 700), new(1030, 722), new(1068, 800), new(1086, 924), new(1022, 924), new(996, 776), new(902, 782)]);
        Brush.Fill(canvas, sunny, Palette.Mix(pale, SKColors.White, 0.5f), pale);
        Brush.Line(canvas, boulder, shade, 4);
    }

    /// <summary>Two rows of stalls along a lane that ends in the light.</summary>
    private static void Market(SKCanvas canvas, Tones tones)
    {
        using var lane = new SKPath();
        // The lane widens from 280 at y 700 to the full picture at the bottom, so it seems to run
        // away from the viewer. It is painted over the ground.
        lane.AddPoly([new(820, 700), new(1100, 700), new(1920, 1080), new(0, 1080)]);
        using var ground = new SKPath();
        ground.AddRect(new SKRect(0, 760, 1920, 1080));
        Brush.Fill(canvas, ground, tones.Near, tones.Ground);
        Brush.Fill(canvas, lane, Palette.Mix(tones.Light, tones.Near, 0.35f), Palette.Mix(tones.Near, tones.Ground, 0.3f));
        SKColor[] cloths = [Palette.Red, new(0xFF2E6E74), new(0xFFC98A2E), new(0xFF6A4A92)];
        // Counting down paints the farthest stalls first and lets the nearer ones overlap them.
        for (var i = 3; i >= 0; i--)
        {
            float size = 1.25f - 0.27f * i;
            foreach (var side in new[] { -1, 1 })
            {
                // Size, distance from the middle and foot shrink together with i: the nearest pair
                // stands 900 off at 1010 with size 1.25, the farthest 255 off at 776 with size
                // 0.44. The right row starts two cloths later, so stalls facing each other never
                // share a colour.
                Stall(canvas, tones, 960 + side * (900 - 215 * i), 1010 - 78 * i, size, cloths[(i + (side > 0 ? 2 : 0)) % 4], i * 0.16f);
            }
        }
    }

    private static void Stall(SKCanvas canvas, Tones tones, float x, float foot, float size, SKColor cloth, float far)
    {
        // x is the middle and foot the ground line; other measures hang on size. far blends the
        // colours into the distance and is at most 0.48 here, so that 0.4 + far below stays under
        // 1.
        float half = 190 * size, top = foot - 400 * size, counter = foot - 130 * size;
        var dark = Palette.Mix(tones.Ground, tones.Far, far);
        using var inside = new SKPath();
        inside.AddRect(new SKRect(x - half, top, x + half, counter));
        Brush.Fill(canvas, inside, Palette.Mix(dark, tones.Light, 0.25f), Palette.Mix(dark, tones.Light, 0.7f));
        using var posts = new SKPath();
        posts.AddRect(SKRect.Create(x - half, top, 14 * size, foot - top));
        posts.AddRect(SKRect.Create(x + half - 14 * size, top, 14 * size, foot - top));
        Brush.Fill(canvas, posts, dark);
        for (var i = 0; i < 6; i++)
        {
            using var ware = new SKPath();
            // i * 7 % 10 gives 0, 7, 4, 1, 8, 5, so the wares differ in size without a random
            // number and look the same in each stall.
            ware.AddCircle(x - half * 0.72f + i * half * 0.29f, counter - 16 * size, (18 + i * 7 % 10) * size);
            Brush.Fill(canvas, ware, Palette.Mix(i % 2 == 0 ? tones.Light : cloth, dark, far), Palette.Mix(cloth, dark, 0.4f + far));
        }
        // Painted after the wares, whose lower parts reach below the counter, so that they seem to
        // lie behind its edge.
        using var table = new SKPath();
        table.AddRect(new SKRect(x - half * 1.06f, counter, x + half * 1.06f, foot));
        Brush.Fill(canvas, table, Palette.Mix(dark, tones.Light, 0.2f), dark);
        for (var i = 0; i < 6; i++)
        {
            // Six stripes of 0.393 make 2.358, nearly the awning's whole width of 2 * 1.18 halves.
            // It is wider than the stall and overhangs it on both sides.
            float left = x - half * 1.18f + i * half * 0.393f, wide = half * 0.393f;
            using var stripe = new SKPath();
            stripe.MoveTo(x + (left - x) * 0.86f, top - 56 * size);
            // The upper edge is drawn in to 0.86 of its distance from the middle, so the cloth
            // slopes outwards, and the curve at the lower edge gives each stripe its scallop.
            stripe.LineTo(x + (left + wide - x) * 0.86f, top - 56 * size);
            stripe.LineTo(left + wide, top + 44 * size);
            stripe.QuadTo(left + wide / 2, top + 74 * size, left, top + 44 * size);
            stripe.Close();
            var color = Palette.Mix(i % 2 == 0 ? cloth : new SKColor(0xFFFFEFD0), dark, 0.1f + far);
            Brush.Fill(canvas, stripe, Palette.Mix(color, tones.Light, 0.25f), Palette.Mix(color, dark, 0.3f));
        }
    }

    /// <summary>Arches over the river, one behind the other into the haze.</summary>
    private static void Bridges(SKCanvas canvas, Tones tones)
    {
        // Listed from the farthest to the nearest, which is the order of painting. y, size and
        // near rise together, so a new arch must be put in where it belongs by depth.
        foreach (var (x, y, size, near) in new[] { (1090f, 706f, 0.13f, 0.1f), (800f, 722f, 0.2f, 0.3f), (1230f, 752f, 0.31f, 0.5f), (560f, 816f, 0.48f, 0.75f), (1560f, 985f, 0.86f, 1f) })
        {
            float half = 900 * size, rise = 230 * size, thick = 58 * size;
            var color = Palette.Mix(Palette.Mix(Palette.RedDeep, tones.Far, 0.75f), Palette.Mix(Palette.RedDeep, tones.Ground, 0.35f), near);
            using var arch = new SKPath();
            arch.MoveTo(x - half, y);
            // A curve of this kind rises half as high as its control point, so 2 * rise brings the
            // crown to y - rise. For the nearest arch that is 985 - 198 = 787.
            arch.QuadTo(x, y - rise * 2, x + half, y);
            arch.LineTo(x + half, y + thick);
            // The factor 2.2 makes the arch 1.6 times as thick at the crown as at its ends.
            arch.QuadTo(x, y - rise * 2 + thick * 2.2f, x - half, y + thick);
            arch.Close();
            Brush.Fill(canvas, arch, Palette.Mix(color, tones.Light, 0.3f), color);
            using var rail = new SKPath();
            rail.MoveTo(x - half, y - 66 * size);
            rail.QuadTo(x, y - rise * 2 - 66 * size, x + half, y - 66 * size);
            Brush.Line(canvas, rail, Palette.Mix(color, tones.Light, 0.12f), 11 * size);
            for (var post = -8; post <= 8; post++)
            {
                // This is the same parabola as the upper edge of the arch, with t from 0 to 1 over
                // the 17 posts, so each one stands on the deck. Its foot goes 8 units of size into
                // the deck and its head stands 18 above the rail.
                float t = (post + 8) / 16f, px = x - half + 2 * half * t, py = y - 4 * rise * t * (1 - t);
                using var wood = new SKPath();
                wood.AddRect(SKRect.Create(px - 5 * size, py - 84 * size, 10 * size, 92 * size));
                Brush.Fill(canvas, wood, color);
            }
            // The farthest bridge, with near at 0.1, gets no lanterns. The added 0.2 keeps those
            // of small bridges from shrinking as much as the bridge does.
            if (near > 0.2f)
            {
                Lantern(canvas, tones, x - half * 0.5f, y - rise * 1.5f - 116 * size, 0.8f * size + 0.2f);
                Lantern(canvas, tones, x + half * 0.5f, y - rise * 1.5f - 116 * size, 0.8f * size + 0.2f);
            }
        }
    }

    /// <summary>The gate in the mountain wall; snow lies on all that is level.</summary>
    private static void SnowGate(SKCanvas canvas, Tones tones, Random random)
    {
        // Snow, stone and wood have fixed colours; the tone of the sky comes in through the far
        // colour mixed into the house, the passage and the lanterns.
        var snow = new SKColor(0xFFE8EEFF);
        var snow_shade = new SKColor(0xFF8E9CCB);
        var wood = new SKColor(0xFF2B2550);
        using var wall = new SKPath();
        wall.AddRect(new SKRect(-10, 560, 1930, 960));
        Brush.Fill(canvas, wall, new SKColor(0xFF4A5688), new SKColor(0xFF2C3566));
        using var stones = new SKPath();
        for (var row = 0; row < 6; row++)
        {
            Add(stones, 0, 620 + row * 60, 1920, 620 + row * 60);
            // Every other row starts 60 further on, half the distance between joints, so the
            // stones are laid in a bond. The small throw keeps the rows from looking ruled.
            for (var x = 60 * (row % 2) + 30 * random.NextSingle(); x < 1920; x += 120)
            {
                Add(stones, x, 620 + row * 60, x, 680 + row * 60);
            }
        }
        Brush.Line(canvas, stones, new SKColor(0xFF1E2650).Fade(0.55f), 4);
        // The snow goes over the wall's upper edge at 560 and the house is painted after it, so
        // the house stands in front of both.
        Drift(new SKRect(-10, 520, 1930, 582));
        using var house = new SKPath();
        house.AddRect(new SKRect(560, 330, 1360, 960));
        Brush.Fill(canvas, house, Palette.Mix(wood, tones.Far, 0.3f), wood);
        using var way = new SKPath();
        // The lit passage spans 960 - 230 to 960 + 230, the same x at which the doors hang.
        way.AddRect(new SKRect(730, 500, 1190, 960));
        Brush.Fill(canvas, way, tones.Light, Palette.Mix(tones.Light, tones.Far, 0.55f));
        foreach (var side in new[] { -1, 1 })
        {
            using var door = new SKPath();
            // The free edge of each door, 96 off the middle, is shorter than the hinged one, 400
            // against 460, so both seem to stand open away from the viewer.
            door.AddPoly([new(960 + side * 230, 500), new(960 + side * 96, 540), new(960 + side * 96, 940), new(960 + side * 230, 960)]);
            Brush.Fill(canvas, door, new SKColor(0xFF6A4468), new SKColor(0xFF3A2A54));
            for (var i = 0; i < 12; i++)
            {
                using var nail = new SKPath();
                // The remainder gives three columns and the whole-number division four rows: the
                // fifth nail, i = 4, sits at 130 + 34 = 164 off the middle and at y 690.
                nail.AddCircle(960 + side * (130 + 34 * (i % 3)), 600 + 90 * (i / 3), 7);
                Brush.Fill(canvas, nail, Palette.GoldLight, Palette.GoldDeep);
            }
        }
        // The lower, wider roof first, then the upper one. The eaves of the upper end at 362 and
        // the top of the lower lies at 378, so the two stay apart.
        foreach (var (half, y) in new[] { (470f, 470f), (400f, 300f) })
        {
            using var roof = new SKPath();
            roof.MoveTo(960 - half * 1.16f, y + 36);
            roof.QuadTo(960 - half * 0.86f, y + 12, 960 - half * 0.66f, y - 92);
            roof.LineTo(960 + half * 0.66f, y - 92);
            roof.QuadTo(960 + half * 0.86f, y + 12, 960 + half * 1.16f, y + 36);
            roof.Close();
            Brush.Fill(canvas, roof, snow, snow_shade);
            // The dark band runs from just above the ends of the snow to 62 below y and covers its
            // lower edge, which makes the snow look as if it lay on wood.
            using var eaves = new SKPath();
            eaves.MoveTo(960 - half * 1.16f, y + 34);
            eaves.QuadTo(960, y + 8, 960 + half * 1.16f, y + 34);
            eaves.LineTo(960 + half * 1.08f, y + 62);
            eaves.QuadTo(960, y + 38, 960 - half * 1.08f, y + 62);
            eaves.Close();
            Brush.Fill(canvas, eaves, wood);
        }
        Lantern(canvas, tones, 650, 640, 1.3f);
        Lantern(canvas, tones, 1270, 640, 1.3f);
        // Painted last, so the snow on the ground hides the feet of wall, house and doors.
        using var ground = new SKPath();
        ground.MoveTo(-10, 1090);
        ground.LineTo(-10, 880);
        ground.CubicTo(300, 850, 560, 960, 960, 948);
        ground.CubicTo(1340, 960, 1620, 850, 1930, 890);
        ground.LineTo(1930, 1090);
        ground.Close();
        Brush.Fill(canvas, ground, snow, snow_shade);

        void Drift(SKRect r)
        {
            using var bank = new SKPath();
            bank.MoveTo(r.Left, r.Bottom);
            bank.LineTo(r.Left, r.MidY);
            // Each bump is 160 wide and begins and ends at the middle height, so the pieces join.
            // The last may end past r.Right; the line drawn back from there is out of sight, since
            // r itself reaches beyond the picture.
            for (var x = r.Left; x < r.Right; x += 160)
            {
                // The throw moves the control point by up to 20 and so the crest by up to 10,
                // enough to keep the bumps from being alike.
                bank.QuadTo(x + 80, r.Top + 20 * random.NextSingle(), x + 160, r.MidY);
            }
            bank.LineTo(r.Right, r.Bottom);
            bank.Close();
            Brush.Fill(canvas, bank, snow, snow_shade);
        }
    }

    /// <summary>Under the open dome: the great telescope, rings of brass, and a small bed by the window.</summary>
    private static void Observatory(SKCanvas canvas, Tones tones)
    {
        var wall = tones == Dawn ? new SKColor(0xFF5B4A78) : new SKColor(0xFF1B2350);
        var deep = tones == Dawn ? new SKColor(0xFF3A3060) : new SKColor(0xFF0E1434);
        // The even-odd rule turns the shape added below into a hole in the dome, through which the
        // sky and the hills painted before remain visible.
        using var dome = new SKPath { FillType = SKPathFillType.EvenOdd };
        dome.AddRect(new SKRect(0, 0, 1920, 1080));
        using var open = new SKPath();
        // The opening runs from 1010 to 1750, so its middle is 1380, where the sun usually stands.
        // The same path is used again for the golden rim.
        open.MoveTo(1010, 870);
        open.LineTo(1010, 420);
        open.CubicTo(1020, 190, 1180, 40, 1380, 40);
        open.CubicTo(1580, 40, 1740, 190, 1750, 420);
        open.LineTo(1750, 870);
        open.Close();
        dome.AddPath(open);
        Brush.Fill(canvas, dome, wall, deep);
        using var ribs = new SKPath();
        for (var i = 0; i < 5; i++)
        {
            ribs.MoveTo(-20, 200 + 180 * i);
            // The ribs end at x 1010, the left side of the opening; the rim is painted after them
            // and covers their ends.
            ribs.QuadTo(520, 20 + 190 * i, 1010, 330 + 130 * i);
        }
        Brush.Line(canvas, ribs, Palette.Mix(wall, tones.Light, 0.16f), 6);
        Brush.Line(canvas, open, Palette.Mix(Palette.GoldDeep, deep, 0.35f), 22);
        Brush.Leaf(canvas, open, 6);
        using var floor = new SKPath();
        floor.AddRect(new SKRect(0, 880, 1920, 1080));
        Brush.Fill(canvas, floor, Palette.Mix(wall, tones.Light, 0.25f), deep);
        foreach (var (rx, ry, turn) in new[] { (250f, 250f, 0f), (250f, 82f, -24f), (250f, 110f, 52f) })
        {
            // Each ring is turned around the common middle at 420, 400. Without Save and Restore
            // the turns would add up, and the third ring would stand at 28 degrees instead of 52.
            canvas.Save();
            canvas.RotateDegrees(turn, 420, 400);
            using var ring = new SKPath();
            ring.AddOval(new SKRect(420 - rx, 400 - ry, 420 + rx, 400 + ry));
            Brush.Leaf(canvas, ring, turn == 0 ? 12 : 7);
            canvas.Restore();
        }
        using var star = new SKPath();
        star.AddCircle(420, 400, 46);
        Brush.Fill(canvas, star, tones.Sun, Palette.Mix(tones.Sun, tones.Light, 0.5f));
        using var post = new SKPath();
        // The stand begins at 650, the lowest point of the round ring: 400 + 250.
        post.AddPoly([new(408, 650), new(432, 650), new(470, 892), new(370, 892)]);
        Brush.Fill(canvas, post, Palette.Gold, Palette.GoldDeep);
        canvas.Save();
        // The tubes are laid out level and turned as one. At -33 degrees the right end goes up:
        // its middle at 1470 comes to about x 1391 and y 373, well inside the opening.
        canvas.RotateDegrees(-33, 980, 640);
        // Each tube starts 20 before the end of the one on its left, so no gap shows where the
        // thickness changes.
        foreach (var (left, right, half) in new[] { (640f, 900f, 34f), (880f, 1180f, 52f), (1160f, 1440f, 74f), (1420f, 1470f, 88f) })
        {
            using var tube = new SKPath();
            tube.AddRect(new SKRect(left, 640 - half, right, 640 + half));
            Brush.Fill(canvas, tube, Palette.GoldLight, Palette.Mix(Palette.GoldDeep, deep, 0.45f));
            using var band = new SKPath();
            band.AddRect(new SKRect(right - 16, 640 - half - 6, right, 640 + half + 6));
            Brush.Fill(canvas, band, Palette.Gold, Palette.Mix(Palette.GoldDeep, deep, 0.6f));
        }
        canvas.Restore();
        using var mount = new SKPath();
        // Painted after Restore, so it stands upright. The middle of its top, 980 at 640, is the
        // point the telescope turns on; the two have to move together.
        mount.AddPoly([new(945, 640), new(1015, 640), new(1080, 900), new(880, 900)]);
        Brush.Fill(canvas, mount, Palette.Mix(Palette.GoldDeep, deep, 0.4f), deep);
        using var bed = Brush.Round(SKRect.Create(1330, 800, 380, 92), 14);
        Brush.Fill(canvas, bed, Palette.Mix(deep, tones.Light, 0.3f), deep);
        using var quilt = new SKPath();
        quilt.MoveTo(1336, 826);
        quilt.CubicTo(1400, 760, 1520, 772, 1600, 800);
        quilt.LineTo(1600, 862);
        quilt.LineTo(1336, 862);
        quilt.Close();
        Brush.Fill(canvas, quilt, tones.Mist, Palette.Mix(tones.Mist, tones.Far, 0.5f));
        // The pillow overlaps the quilt by 10 and is painted over its end.
        using var pillow = Brush.Round(SKRect.Create(1590, 776, 112, 52), 22);
        Brush.Fill(canvas, pillow, SKColors.White, tones.Mist);
    }
}
