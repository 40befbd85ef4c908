using SkiaSharp;

namespace Content.Style;

/// <summary>What the places are built of: storeys, posts, boards, drawers, cords. Each serves as a row, a cell or a wing of a screen.</summary>
public static partial class Kit
{
    private static readonly SKColor WoodPale = new(0xFFE9CFA0), Wood = new(0xFFA87650), WoodDark = new(0xFF5E3B30), Lacquer = new(0xFF8E2F2A), LacquerDeep = new(0xFF4A191F);

    /// <summary>A floor of the tower, eaves over a wall. There is light in its windows; "act" is lit as a whole, "hold" stands dark and in cloud.</summary>
    private static void Storey(SKCanvas canvas, Look look, SKRect area)
    {
        var (act, closed) = (look.State == "act", look.State == "hold");
        float eave = area.Height * 0.4f, inset = MathF.Min(area.Width * 0.08f, eave * 0.9f), sink = look.State == "on" ? 0.18f : 0;
        var wall = new SKRect(area.Left + inset, area.Top + eave * 0.7f, area.Right - inset, area.Bottom);
        using var body = Box(wall);
        var (top, bottom) = act ? (Palette.PaperLight, new SKColor(0xFFF6DC98)) : closed ? (new SKColor(0xFF2A3262), new SKColor(0xFF1D2450)) : (new SKColor(0xFF46528E), new SKColor(0xFF262E5E));
        Brush.Fill(canvas, body, Palette.Mix(top, SKColors.Black, sink), Palette.Mix(bottom, SKColors.Black, sink));
        foreach (var x in new[] { wall.Left + eave * 0.9f, wall.Right - eave * 0.9f })
        {
            using var window = Brush.Round(new SKRect(x - eave * 0.42f, wall.Top + eave * 0.72f, x + eave * 0.42f, wall.Bottom - eave * 0.28f), 3);
            Brush.Fill(canvas, window, closed ? new SKColor(0xFF161B3C) : new SKColor(0xFFFFEDB4), closed ? new SKColor(0xFF1C2248) : new SKColor(0xFFF3A544));
            using var bars = new SKPath();
            bars.MoveTo(x, window.Bounds.Top);
            bars.LineTo(x, window.Bounds.Bottom);
            Brush.Line(canvas, bars, new SKColor(0xFF161B3C).Fade(0.6f), 3);
        }
        using (var rail = new SKPath())     // a balcony runs around every floor
        {
            var foot = wall.Bottom - eave * 0.1f;
            foreach (var up in new[] { 0.02f, 0.34f })
            {
                rail.MoveTo(wall.Left - inset * 0.35f, foot - eave * up);
                rail.LineTo(wall.Right + inset * 0.35f, foot - eave * up);
            }
            for (var x = wall.Left - inset * 0.3f; x <= wall.Right + inset * 0.35f; x += wall.Width / 16)
            {
                rail.MoveTo(x, foot);
                rail.LineTo(x, foot - eave * 0.34f);
            }
            Brush.Line(canvas, rail, act ? Palette.GoldDeep.Fade(0.8f) : new SKColor(0xFF161B3C).Fade(0.8f), 3);
        }
        using var roof = new SKPath();
        float y = area.Top + 2, tip = inset * 0.1f + 2;
        roof.MoveTo(area.Left + inset * 1.3f, y);
        roof.LineTo(area.Right - inset * 1.3f, y);
        roof.QuadTo(area.Right - inset * 0.9f, y + eave * 0.62f, area.Right - tip, y + eave * 0.52f);
        roof.LineTo(area.Right - tip - 6, y + eave * 0.82f);
        roof.QuadTo(area.MidX, y + eave * 1.12f, area.Left + tip + 6, y + eave * 0.82f);
        roof.LineTo(area.Left + tip, y + eave * 0.52f);
        roof.QuadTo(area.Left + inset * 0.9f, y + eave * 0.62f, area.Left + inset * 1.3f, y);
        roof.Close();
        Brush.Shadow(canvas, roof, 5, 6, 0.5f);
        Brush.Fill(canvas, roof, act ? new SKColor(0xFFF0C860) : new SKColor(0xFF6475AE), act ? Palette.GoldDeep : new SKColor(0xFF1A2046));
        using (var ridge = Brush.Round(new SKRect(area.Left + inset * 1.2f, y - 1, area.Right - inset * 1.2f, y + 5), 3))
        {
            Brush.Fill(canvas, ridge, act ? SKColors.White : new SKColor(0xFF9AA8D6));
        }
        if (closed)     // cloud drifts in from both ends and leaves the floor's name clear
        {
            foreach (var (x, down, wide) in new[] { (0.01f, 0.5f, 0.24f), (0.08f, 0.74f, 0.26f), (0.73f, 0.58f, 0.26f), (0.68f, 0.8f, 0.22f) })
            {
                var cloud = SKRect.Create(area.Left + (area.Width * x), area.Top + (area.Height * down), area.Width * wide, area.Height * 0.15f);
                using var band = Brush.Round(cloud, cloud.Height / 2);
                Brush.Fill(canvas, band, SKColors.White.Fade(0.42f), SKColors.White.Fade(0.06f));
            }
        }
    }

    /// <summary>The body of a koto, seen from above: it runs on past both edges of the screen, between two dark rims with a thread of gold.</summary>
    private static void Koto(SKCanvas canvas, Look look, SKRect area)
    {
        var rim = area.Height * 0.07f;
        using var body = new SKPath();      // slightly arched, as the real one is
        body.MoveTo(area.Left, area.Top + rim * 1.6f);
        body.QuadTo(area.MidX, area.Top - rim * 0.6f, area.Right, area.Top + rim * 1.6f);
        body.LineTo(area.Right, area.Bottom - rim);
        body.QuadTo(area.MidX, area.Bottom + rim * 0.2f, area.Left, area.Bottom - rim);
        body.Close();
        Brush.Shadow(canvas, body, 16, 18, 0.5f);
        Brush.Fill(canvas, body, new SKColor(0xFFC08A58), new SKColor(0xFF74462F));
        Grain(canvas, body, WoodDark.Fade(0.16f), 22);
        canvas.Save();
        canvas.ClipPath(body, SKClipOperation.Intersect, true);
        foreach (var (y, bend) in new[] { (area.Top + rim * 1.6f, -rim * 2.2f), (area.Bottom - rim, rim * 1.2f) })
        {
            using var edge = new SKPath();
            edge.MoveTo(area.Left, y);
            edge.QuadTo(area.MidX, y + bend, area.Right, y);
            Brush.Line(canvas, edge, new SKColor(0xFF2B1B2A), rim * 1.6f);
            Brush.Line(canvas, edge, Palette.GoldLight.Fade(0.75f), 4);
        }
        canvas.Restore();
    }

    /// <summary>The movable bridge of a koto string: two ivory feet that meet in a point under the string.</summary>
    private static void Bridge(SKCanvas canvas, Look look, SKRect area)
    {
        var r = Inset(area, 6);
        using var feet = new SKPath();
        feet.MoveTo(r.MidX - r.Width * 0.1f, r.Top);
        feet.LineTo(r.MidX + r.Width * 0.1f, r.Top);
        feet.QuadTo(r.MidX + r.Width * 0.16f, r.Top + r.Height * 0.55f, r.Right, r.Bottom);
        feet.LineTo(r.MidX + r.Width * 0.2f, r.Bottom);
        feet.QuadTo(r.MidX, r.Top + r.Height * 0.5f, r.MidX - r.Width * 0.2f, r.Bottom);
        feet.LineTo(r.Left, r.Bottom);
        feet.QuadTo(r.MidX - r.Width * 0.16f, r.Top + r.Height * 0.55f, r.MidX - r.Width * 0.1f, r.Top);
        feet.Close();
        Brush.Shadow(canvas, feet, 6, 6, 0.55f);
        Brush.Fill(canvas, feet, SKColors.White, new SKColor(0xFFE8CFA2));
        Brush.Line(canvas, feet, WoodDark.Fade(0.5f), 2);
    }

    /// <summary>Floorboards that run away from whoever stands on them.</summary>
    private static void Planks(SKCanvas canvas, Look look, SKRect area)
    {
        var color = Color(look, new SKColor(0xFF6A4A44));
        const int BOARDS = 14;
        using var floor = Box(area);
        Brush.Fill(canvas, floor, Palette.Mix(color, SKColors.Black, 0.45f), Palette.Mix(color, SKColors.White, 0.06f));
        float Far(float board) => area.MidX + (board - BOARDS / 2f) * area.Width / BOARDS;
        float Near(float board) => area.MidX + (board - BOARDS / 2f) * area.Width / BOARDS * 2.1f;
        var random = new Random(4);
        for (var i = -1; i <= BOARDS; i++)
        {
            using var board = new SKPath();
            board.MoveTo(Far(i), area.Top);
            board.LineTo(Far(i + 1), area.Top);
            board.LineTo(Near(i + 1), area.Bottom);
            board.LineTo(Near(i), area.Bottom);
            board.Close();
            canvas.Save();
            canvas.ClipRect(area);
            Brush.Fill(canvas, board, SKColors.White.Fade(0.01f + 0.07f * random.NextSingle()));
            Brush.Line(canvas, board, new SKColor(0xFF241A2C).Fade(0.55f), 3);
            canvas.Restore();
        }
    }

    /// <summary>What burns down: wax, a little of it run over the edge.</summary>
    private static void Candle(SKCanvas canvas, Look look, SKRect area)
    {
        var color = Color(look, new SKColor(0xFFF6E6C4));
        using var wax = Brush.Round(area, MathF.Min(6, area.Width / 4));
        using var shader = SKShader.CreateLinearGradient(new SKPoint(area.Left, 0), new SKPoint(area.Right, 0), [Palette.Mix(color, SKColors.White, 0.5f), color, Palette.Mix(color, new SKColor(0xFFB4622E), 0.5f)], [0.1f, 0.5f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true };
        canvas.DrawPath(wax, paint);
        Brush.Line(canvas, wax, new SKColor(0xFF5E3B30).Fade(0.7f), 2);
    }

    /// <summary>A candle's flame in its light; it stands on the lower edge.</summary>
    private static void Flame(SKCanvas canvas, Look look, SKRect area)
    {
        float x = area.MidX, foot = area.Bottom - area.Height * 0.26f, tip = area.Top + area.Height * 0.18f, half = area.Width * 0.17f;
        using (var light = SKShader.CreateRadialGradient(new SKPoint(x, (foot + tip) / 2), area.Width * 0.5f, [new SKColor(0xB0FFC860), new SKColor(0x40FFA040), new SKColor(0x00FF9030)], [0, 0.5f, 1], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = light })
        {
            canvas.DrawRect(area, paint);
        }
        foreach (var (size, top, bottom) in new[] { (1f, new SKColor(0xFFF08A2C), new SKColor(0xFFFFC24E)), (0.55f, new SKColor(0xFFFFE9A0), new SKColor(0xFFFFFDF0)) })
        {
            using var tongue = new SKPath();
            var high = foot + (tip - foot) * size;
            tongue.MoveTo(x, high);
            tongue.CubicTo(x + half * size * 0.5f, high + (foot - high) * 0.4f, x + half * size * 1.5f, foot, x, foot);
            tongue.CubicTo(x - half * size * 1.5f, foot, x - half * size * 0.5f, high + (foot - high) * 0.4f, x, high);
            Brush.Fill(canvas, tongue, top, bottom);
        }
    }

    /// <summary>An upright timber, rounded by its shading: a post of a gate, a pillar. As broad as it is high it lies: a beam.</summary>
    private static void Timber(SKCanvas canvas, Look look, SKRect area)
    {
        var color = Color(look, new SKColor(0xFF9A2F26));      // the gate's red: darker than any button
        var lies = area.Width > area.Height;
        using var shader = SKShader.CreateLinearGradient(new SKPoint(area.Left, area.Top), lies ? new SKPoint(area.Left, area.Bottom) : new SKPoint(area.Right, area.Top),
            [Palette.Mix(color, SKColors.White, 0.06f), Palette.Mix(color, SKColors.White, 0.22f), color, Palette.Mix(color, SKColors.Black, 0.5f)], [0, 0.22f, 0.55f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(area, paint);
        if (!lies)
        {
            using var foot = Box(new SKRect(area.Left, area.Bottom - area.Width * 0.7f, area.Right, area.Bottom));
            Brush.Fill(canvas, foot, Palette.IndigoDeep.Fade(0.9f), new SKColor(0xFF15183A));
        }
    }

    /// <summary>A wooden plaque that hangs by two holes: a roof-shaped head, pale grain, room for words. Chosen it is gilded, closed it is turned over.</summary>
    private static void Votive(SKCanvas canvas, Look look, SKRect area)
    {
        var r = new SKRect(area.Left + 8, area.Top + 6, area.Right - 8, area.Bottom - 14);
        var head = MathF.Min(r.Height * 0.16f, r.Width * 0.14f);
        using var wood = new SKPath();
        wood.AddPoly([new(r.MidX, r.Top), new(r.Right, r.Top + head), new(r.Right, r.Bottom), new(r.Left, r.Bottom), new(r.Left, r.Top + head)]);
        Brush.Shadow(canvas, wood, 7, 7, 0.42f);
        Brush.Fill(canvas, wood, Pressed(look, new SKColor(0xFFF8E6C4)), Pressed(look, WoodPale));
        Grain(canvas, wood, WoodDark.Fade(0.1f), 7);
        using var roof = new SKPath();
        roof.AddPoly([new(r.Left - 5, r.Top + head + 4), new(r.MidX, r.Top - 1), new(r.Right + 5, r.Top + head + 4), new(r.Right + 5, r.Top + head + 18), new(r.MidX, r.Top + 14), new(r.Left - 5, r.Top + head + 18)]);
        Brush.Fill(canvas, roof, look.State == "act" ? Palette.GoldLight : WoodDark, look.State == "act" ? Palette.GoldDeep : new SKColor(0xFF3A2430));
        if (look.State == "act")
        {
            using var edge = Box(Inset(new SKRect(r.Left, r.Top + head + 18, r.Right, r.Bottom), 5));
            Brush.Leaf(canvas, edge, 4);
        }
        Caption(canvas, look, new SKRect(r.Left, r.Top + head, r.Right, r.Bottom), Palette.Ink);
    }

    /// <summary>A red cord with its knot at the lower end; things hang on it. The tone is another colour.</summary>
    private static void Cord(SKCanvas canvas, Look look, SKRect area)
    {
        var color = Color(look, new SKColor(0xFFB23A2C));
        var lies = area.Width > area.Height;
        var thick = MathF.Min(8, MathF.Min(area.Width, area.Height) * 0.5f);
        using var cord = new SKPath();
        cord.MoveTo(lies ? area.Left : area.MidX, lies ? area.MidY : area.Top);
        cord.LineTo(lies ? area.Right : area.MidX, lies ? area.MidY : area.Bottom - thick);
        Brush.Line(canvas, cord, Palette.Mix(color, SKColors.Black, 0.4f), thick);
        Brush.Line(canvas, cord, Palette.Mix(color, SKColors.White, 0.1f), thick * 0.55f);
        if (!lies)
        {
            using var knot = new SKPath();
            knot.AddCircle(area.MidX, area.Bottom - thick * 1.1f, MathF.Min(area.Width / 2, thick * 1.1f));
            Brush.Fill(canvas, knot, Palette.Mix(color, SKColors.White, 0.2f), Palette.Mix(color, SKColors.Black, 0.3f));
        }
    }

    /// <summary>A dark signboard in a frame, for names in brush and gold. A tone makes it another wood.</summary>
    private static void Signboard(SKCanvas canvas, Look look, SKRect area)
    {
        var r = new SKRect(area.Left + 8, area.Top + 6, area.Right - 8, area.Bottom - 14);
        var rim = MathF.Min(14, r.Height * 0.1f);
        using var frame = Box(r);
        Brush.Shadow(canvas, frame, 4, 6, 0.5f);
        Brush.Fill(canvas, frame, Wood, WoodDark);
        using var board = Box(Inset(r, rim));
        var color = Color(look, new SKColor(0xFF2B2338));
        Brush.Fill(canvas, board, Palette.Mix(color, SKColors.Black, 0.25f), Palette.Mix(color, SKColors.White, 0.06f));
        Grain(canvas, board, SKColors.White.Fade(0.04f), 5);
        Brush.Leaf(canvas, board, 2);
        if (look.Text.Length > 0)
        {
            Brush.Write(canvas, look.Text, r.MidX, r.MidY, r.Height * 0.5f, Palette.GoldLight, look.English ? Brush.Letters.BOOK : Brush.Letters.HAND, r.Width - 4 * rim);
        }
    }

    /// <summary>A notice board at the roadside: boards between two posts, under a long roof that reaches beyond them.</summary>
    private static void Kosatsu(SKCanvas canvas, Look look, SKRect area)
    {
        float eave = area.Width * 0.055f, post = area.Width * 0.022f, inset = area.Width * 0.075f;
        var color = Color(look, new SKColor(0xFF8A5F4A));
        var wall = new SKRect(area.Left + inset, area.Top + eave * 0.6f, area.Right - inset, area.Bottom);
        using var boards = Box(wall);
        Brush.Shadow(canvas, boards, 12, 6, 0.5f);
        Brush.Fill(canvas, boards, Palette.Mix(color, SKColors.Black, 0.4f), color);
        Grain(canvas, boards, WoodDark.Fade(0.2f), 30);
        using var joints = new SKPath();
        for (var i = 1; i < 6; i++)
        {
            joints.MoveTo(wall.Left, wall.Top + wall.Height * i / 6);
            joints.LineTo(wall.Right, wall.Top + wall.Height * i / 6);
        }
        Brush.Line(canvas, joints, new SKColor(0xFF2E1C24).Fade(0.6f), 2);
        foreach (var x in new[] { wall.Left, wall.Right })
        {
            Timber(canvas, look with { Tone = "#5E3B38" }, new SKRect(x - post / 2, wall.Top, x + post / 2, area.Bottom + post));
        }
        using var roof = new SKPath();
        float top = area.Top + 2, ridge = area.Width * 0.06f;
        roof.MoveTo(area.Left + ridge, top);
        roof.LineTo(area.Right - ridge, top);
        roof.QuadTo(area.Right - ridge * 0.6f, top + eave * 0.62f, area.Right, top + eave * 0.7f);
        roof.LineTo(area.Right - 4, top + eave * 0.94f);
        roof.QuadTo(area.MidX, top + eave * 1.1f, area.Left + 4, top + eave * 0.94f);
        roof.LineTo(area.Left, top + eave * 0.7f);
        roof.QuadTo(area.Left + ridge * 0.6f, top + eave * 0.62f, area.Left + ridge, top);
        roof.Close();
        canvas.Save();
        canvas.ClipRect(new SKRect(wall.Left - post / 2, area.Top, wall.Right + post / 2, area.Bottom));
        Brush.Shadow(canvas, roof, 9, 10, 0.6f);       // on the boards: beside them is air
        canvas.Restore();
        Brush.Fill(canvas, roof, new SKColor(0xFF5A6699), new SKColor(0xFF1B2146));
        canvas.Save();
        canvas.ClipPath(roof, SKClipOperation.Intersect, true);
        using var tiles = new SKPath();
        for (var i = -40; i <= 40; i++)     // they fan out towards both ends
        {
            tiles.MoveTo(area.MidX + i * area.Width * 0.0115f, top);
            tiles.LineTo(area.MidX + i * area.Width * 0.013f, top + eave * 1.1f);
        }
        Brush.Line(canvas, tiles, new SKColor(0xFF141A3A).Fade(0.4f), 2);
        canvas.Restore();
        using var crest = Brush.Round(new SKRect(area.Left + ridge * 0.9f, top - 2, area.Right - ridge * 0.9f, top + eave * 0.13f), 4);
        Brush.Fill(canvas, crest, new SKColor(0xFF9AA8D6), new SKColor(0xFF4A5690));
    }

    /// <summary>What somebody has written down and pinned to the wall. What the player wrote ("act") has a red corner.</summary>
    private static void Jotting(SKCanvas canvas, Look look, SKRect area)
    {
        const float FOLD = 30;
        var r = new SKRect(area.Left + 6, area.Top + 4, area.Right - 6, area.Bottom - 10);
        var act = look.State == "act";
        using var paper = new SKPath();
        paper.AddPoly([new(r.Left, r.Top), new(r.Right, r.Top), new(r.Right, r.Bottom - (act ? FOLD : 0)), new(r.Right - (act ? FOLD : 0), r.Bottom), new(r.Left, r.Bottom)]);
        Brush.Shadow(canvas, paper, 5, 6, 0.4f);
        Brush.Fill(canvas, paper, Palette.PaperLight, Palette.Mix(Palette.PaperLight, Palette.PaperShade, 0.5f));
        if (act)
        {
            using var fold = new SKPath();
            fold.AddPoly([new(r.Right, r.Bottom - FOLD), new(r.Right - FOLD, r.Bottom), new(r.Right - FOLD, r.Bottom - FOLD)]);
            Brush.Fill(canvas, fold, Palette.Red, Palette.RedDeep);
        }
        using var pin = new SKPath();
        pin.AddCircle(r.Left + 15, r.Top + 13, 5.5f);
        Brush.Shadow(canvas, pin, 2, 3, 0.5f);
        Brush.Fill(canvas, pin, Wood, WoodDark);
    }

    /// <summary>A tiered box of black lacquer, lined with red: the upper tier stands open, what it holds lies in it. Closed ("hold") it has its lid on. A flat one is a single tier.</summary>
    private static void Jubako(SKCanvas canvas, Look look, SKRect area)
    {
        var r = new SKRect(area.Left + 10, area.Top + 6, area.Right - 10, area.Bottom - 16);
        SKColor high = new(0xFF55404E), low = new(0xFF1F1420);
        using var body = Brush.Round(r, 10);
        Brush.Shadow(canvas, body, 9, 9, 0.5f);
        Brush.Fill(canvas, body, high, low);
        if (r.Width > r.Height * 2)
        {
            using var rim = Brush.Round(Inset(r, 7), 6);
            Brush.Leaf(canvas, rim, 2);
            return;
        }
        var open = r.Top + r.Height * 0.58f;
        using (var inside = Brush.Round(new SKRect(r.Left + 16, r.Top + 16, r.Right - 16, open), 8))
        {
            Brush.Fill(canvas, inside, LacquerDeep, Lacquer);
        }
        for (var i = 0; i < 2; i++)     // the tiers below
        {
            var (top, bottom) = (open + 14 + i * (r.Bottom - open - 14) / 2, open + 14 + (i + 1) * (r.Bottom - open - 14) / 2);
            using var tier = Brush.Round(new SKRect(r.Left, top, r.Right, bottom - 3), 7);
            Brush.Fill(canvas, tier, high, low);
            using var line = new SKPath();
            line.MoveTo(r.Left + 10, bottom - 12);
            line.LineTo(r.Right - 10, bottom - 12);
            Brush.Line(canvas, line, Palette.Gold.Fade(0.8f), 2);
        }
        if (look.State == "hold")
        {
            using var lid = Brush.Round(new SKRect(r.Left - 6, r.Top - 2, r.Right + 6, open + 8), 12);
            Brush.Shadow(canvas, lid, 5, 6, 0.5f);
            Brush.Fill(canvas, lid, Palette.Mix(high, SKColors.White, 0.08f), low);
            using var edge = Brush.Round(Inset(new SKRect(r.Left - 6, r.Top - 2, r.Right + 6, open + 8), 9), 7);
            Brush.Leaf(canvas, edge, 2.5f);
        }
    }

    /// <summary>A name tag of wood on its peg. Closed or long away: turned over, bare.</summary>
    private static void Tablet(SKCanvas canvas, Look look, SKRect area)
    {
        var r = new SKRect(area.Left + 5, area.Top + 4, area.Right - 5, area.Bottom - 9);
        using var wood = Brush.Round(r, 6);
        Brush.Shadow(canvas, wood, 3.5f, 4, 0.4f);
        var back = look.State == "hold";
        Brush.Fill(canvas, wood, Pressed(look, back ? new SKColor(0xFFB98F66) : new SKColor(0xFFF6E2BC)), Pressed(look, back ? Wood : WoodPale));
        Grain(canvas, wood, WoodDark.Fade(back ? 0.16f : 0.09f), 3);
        using var peg = new SKPath();
        var hangs = r.Height > r.Width * 0.5f;
        peg.AddCircle(hangs ? r.MidX : r.Left + 20, hangs ? r.Top + 18 : r.MidY, 6.5f);
        Brush.Fill(canvas, peg, WoodDark, new SKColor(0xFF2E1C24));
        if (look.State == "act")
        {
            Brush.Leaf(canvas, wood, 5);
        }
        Caption(canvas, look, r, Palette.Ink);
    }

    /// <summary>An open drawer, seen from above its front: what lies in it goes into the upper part, its price onto the front below. Sold: pushed shut.</summary>
    private static void Drawer(SKCanvas canvas, Look look, SKRect area)
    {
        var r = new SKRect(area.Left + 6, area.Top + 4, area.Right - 6, area.Bottom - 10);
        var shut = look.State == "hold";
        var front = r.Top + r.Height * (shut ? 0.06f : 0.68f);
        using (var hole = Box(new SKRect(r.Left, r.Top, r.Right, r.Bottom - 8)))
        {
            Brush.Fill(canvas, hole, new SKColor(0xFF2A1622), LacquerDeep);
        }
        if (!shut)
        {
            using var inside = new SKPath();
            inside.AddPoly([new(r.Left + 16, r.Top + 8), new(r.Right - 16, r.Top + 8), new(r.Right - 4, front), new(r.Left + 4, front)]);
            Brush.Fill(canvas, inside, new SKColor(0xFFD9C6A4), Palette.PaperLight);      // lined with paper
        }
        using var face = Brush.Round(new SKRect(r.Left, front, r.Right, r.Bottom), 5);
        Brush.Shadow(canvas, face, 6, shut ? 2 : 7, 0.5f);
        Brush.Fill(canvas, face, Pressed(look, Palette.Mix(Color(look, Wood), SKColors.White, 0.08f)), Pressed(look, Palette.Mix(Color(look, Wood), SKColors.Black, 0.35f)));
        Grain(canvas, face, WoodDark.Fade(0.2f), 4);
        using var edge = Brush.Round(Inset(new SKRect(r.Left, front, r.Right, r.Bottom), 5), 3);
        Brush.Line(canvas, edge, WoodDark.Fade(0.5f), 1.5f);
        if (shut)
        {
            using var ring = new SKPath();
            ring.AddCircle(r.MidX, r.Top + r.Height * 0.24f, 15);      // above what is written on it
            Brush.Leaf(canvas, ring, 5);
        }
        if (look.State == "act")
        {
            Brush.Leaf(canvas, face, 4);
        }
    }

    /// <summary>A short curtain in a doorway, split in the middle: the tabs of shops. The open one is lifted into the light.</summary>
    private static void Noren(SKCanvas canvas, Look look, SKRect area)
    {
        var act = look.State == "act";
        var color = act ? Palette.PaperLight : Color(look, Palette.Indigo);
        var r = new SKRect(area.Left + 5, area.Top + 10, area.Right - 5, area.Bottom - (act ? 7 : 13));
        using var cloth = new SKPath();
        cloth.AddPoly([new(r.Left, r.Top), new(r.Right, r.Top), new(r.Right - 3, r.Bottom), new(r.MidX + 4, r.Bottom), new(r.MidX, r.Bottom - r.Height * 0.24f), new(r.MidX - 4, r.Bottom), new(r.Left + 3, r.Bottom)]);
        Brush.Shadow(canvas, cloth, 4, 5, 0.4f);
        Brush.Fill(canvas, cloth, Pressed(look, Palette.Mix(color, SKColors.White, 0.08f)), Pressed(look, Palette.Mix(color, SKColors.Black, act ? 0.08f : 0.3f)));
        using var rod = Brush.Round(new SKRect(area.Left, area.Top + 4, area.Right, area.Top + 14), 5);
        Brush.Fill(canvas, rod, Wood, WoodDark);
        Caption(canvas, look, new SKRect(r.Left, r.Top, r.Right, r.Bottom - r.Height * 0.12f), act ? Palette.Ink : SKColors.White);
    }

    /// <summary>A slip of paper on a cord or a ring: a price, a date, an errand. With a state "hold" it is torn off.</summary>
    private static void Slip(SKCanvas canvas, Look look, SKRect area, float hole)
    {
        var r = new SKRect(area.Left + 4, area.Top + 3, area.Right - 4, area.Bottom - 8);
        var cut = MathF.Min(18, r.Height * 0.3f);
        using var paper = new SKPath();
        paper.AddPoly([new(r.Left + cut, r.Top), new(r.Right, r.Top), new(r.Right, r.Bottom), new(r.Left + cut, r.Bottom), new(r.Left, r.Bottom - cut), new(r.Left, r.Top + cut)]);
        Brush.Shadow(canvas, paper, 3.5f, 3, 0.32f);
        var color = Color(look, Palette.PaperLight);
        Brush.Fill(canvas, paper, Pressed(look, look.State == "act" ? new SKColor(0xFFFFF3CF) : color), Pressed(look, look.State == "act" ? new SKColor(0xFFF8E2A6) : Palette.Mix(color, Palette.PaperShade, 0.45f)));
        using var eye = new SKPath();
        eye.AddCircle(r.Left + cut + hole * 0.4f, r.MidY, hole);
        Brush.Line(canvas, eye, Palette.RedDeep, hole * 0.5f);
        Brush.Fill(canvas, eye, Palette.IndigoDeep);
        Caption(canvas, look, new SKRect(r.Left + cut, r.Top, r.Right, r.Bottom), Palette.Ink);
    }

    private static void Tag(SKCanvas canvas, Look look, SKRect area) => Slip(canvas, look, area, MathF.Min(8, area.Height * 0.1f));

    /// <summary>A narrow paper strip that hangs by a thread: wishes, favours. The tone tints it.</summary>
    private static void Streamer(SKCanvas canvas, Look look, SKRect area)
    {
        var color = Color(look, Palette.PaperLight);
        var r = new SKRect(area.Left + 6, area.Top + 26, area.Right - 6, area.Bottom - 9);
        using var thread = new SKPath();
        thread.MoveTo(r.MidX, area.Top);
        thread.LineTo(r.MidX, r.Top + 12);
        using var paper = Box(r);
        Brush.Shadow(canvas, paper, 4, 4, 0.35f);
        Brush.Fill(canvas, paper, Palette.Mix(color, SKColors.White, 0.25f), Palette.Mix(color, Palette.PaperShade, 0.4f));
        Brush.Line(canvas, thread, Palette.RedDeep, 3);
        Caption(canvas, look, r, Palette.Ink);
    }

    /// <summary>A circle in one pull of the brush, whose dry end runs on outside its beginning: closed, so that nobody takes it for a gauge. What it counts stands inside.</summary>
    private static void Enso(SKCanvas canvas, Look look, SKRect area)
    {
        var color = Color(look, Palette.Indigo);
        float radius = MathF.Min(area.Width, area.Height) * 0.42f, x = area.MidX, y = area.MidY;
        var random = new Random(6);
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round, StrokeWidth = radius * 0.016f, Color = color.Fade(0.92f) };
        const int HAIRS = 26;
        for (var i = 0; i < HAIRS; i++)     // all hairs set down together; they run dry one after another
        {
            var side = (i - HAIRS / 2f) / HAIRS;
            float from = 118 + 5 * random.NextSingle(), to = from + 366 + 70 * random.NextSingle();
            using var hair = new SKPath();
            for (var angle = from; angle < to; angle += 2)
            {
                var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
                var r = radius * (1 + side * 0.2f + 0.13f * MathF.Pow(MathF.Max(0, (angle - from - 250) / 150), 2));
                if (angle == from)
                {
                    hair.MoveTo(x + r * cos, y + r * 0.98f * sin);
                }
                else
                {
                    hair.LineTo(x + r * cos, y + r * 0.98f * sin);
                }
            }
            canvas.DrawPath(hair, paint);
        }
    }

    /// <summary>A sun as somebody painted it who never saw one move. Still to come it is an outline ("hold"), today it is pressed in gold ("act").</summary>
    private static void Painted(SKCanvas canvas, Look look, SKRect area)
    {
        float side = MathF.Min(area.Width, area.Height), r = side * (look.State == "act" ? 0.4f : 0.45f), x = area.MidX, y = area.MidY;
        using var sun = new SKPath();
        sun.AddCircle(x, y, r);
        if (look.State == "hold")
        {
            Brush.Fill(canvas, sun, Palette.Paper, Palette.PaperShade);
            Brush.Line(canvas, sun, Palette.InkSoft.Fade(0.7f), 3.5f);
            return;
        }
        if (look.State == "act")
        {
            using var rays = new SKPath();
            for (var i = 0; i < 32; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 32);
                rays.MoveTo(x + r * 1.06f * cos, y + r * 1.06f * sin);
                rays.LineTo(x + r * (i % 2 == 0 ? 1.22f : 1.13f) * cos, y + r * (i % 2 == 0 ? 1.22f : 1.13f) * sin);
            }
            Brush.Line(canvas, rays, Palette.Gold, side * 0.014f);
            Brush.Fill(canvas, sun, new SKColor(0xFFFFE9A8), Palette.Gold);
            Brush.Leaf(canvas, sun, side * 0.02f);
            return;
        }
        var color = Color(look, Palette.Red);
        Brush.Fill(canvas, sun, Palette.Mix(color, SKColors.White, 0.14f), color);
        canvas.Save();
        canvas.ClipPath(sun, SKClipOperation.Intersect, true);
        using var mist = new SKPath();
        for (var i = 0; i < 3; i++)     // where the brush ran dry
        {
            mist.MoveTo(x - r * (0.9f - i * 0.2f), y + r * (0.34f + i * 0.2f));
            mist.LineTo(x + r * (0.75f - i * 0.1f), y + r * (0.34f + i * 0.2f));
        }
        Brush.Line(canvas, mist, Palette.PaperLight.Fade(0.55f), r * 0.06f);
        canvas.Restore();
    }

    /// <summary>A present, wrapped in cloth and knotted; the tone is the cloth's, an icon is woven into it.</summary>
    private static void Parcel(SKCanvas canvas, Look look, SKRect area)
    {
        var color = Color(look, Palette.Indigo);
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        var side = MathF.Min(area.Width, area.Height) / 100;
        canvas.Scale(side);
        using var body = SKPath.ParseSvgPathData("M-40 -8 Q-44 36 -32 40 H32 Q44 36 40 -8 Q20 -20 0 -18 Q-20 -20 -40 -8 Z");
        Brush.Shadow(canvas, body, 3, 4, 0.4f);
        Brush.Fill(canvas, body, Palette.Mix(color, SKColors.White, 0.2f), Palette.Mix(color, SKColors.Black, 0.25f));
        using var folds = SKPath.ParseSvgPathData("M0 -14 Q-18 6 -38 10 M0 -14 Q18 6 38 10 M0 -14 Q-4 14 -12 38");
        Brush.Line(canvas, folds, Palette.Mix(color, SKColors.Black, 0.35f).Fade(0.5f), 1.6f);
        using var ears = SKPath.ParseSvgPathData("M0 -14 Q-14 -46 -38 -34 Q-30 -14 0 -14 Q14 -46 38 -34 Q30 -14 0 -14 Z");
        Brush.Fill(canvas, ears, Palette.Mix(color, SKColors.White, 0.36f), Palette.Mix(color, SKColors.White, 0.04f));
        Brush.Line(canvas, ears, Palette.Mix(color, SKColors.Black, 0.35f).Fade(0.5f), 1.2f);
        using var knot = Brush.Round(new SKRect(-10, -23, 10, -7), 6);
        Brush.Fill(canvas, knot, Palette.Mix(color, SKColors.White, 0.3f), Palette.Mix(color, SKColors.Black, 0.1f));
        if (look.Icon.Length > 0)
        {
            Icons.Draw(canvas, look.Icon, 0, 17, 30, Palette.GoldLight, 2.4f);
        }
        canvas.Restore();
    }

    /// <summary>A cloth spread out, waves woven into it: the ground for what lies about. Its corners are drawn out to both sides, but not between two rods ("hung").</summary>
    private static void Cloth(SKCanvas canvas, Look look, SKRect area)
    {
        var color = Color(look, Palette.Indigo);
        var r = Inset(area, 10);
        using var cloth = new SKPath();
        var slack = look.State == "hung" ? 0 : 1;
        cloth.MoveTo(r.Left, r.Top);
        cloth.QuadTo(r.MidX, r.Top + r.Height * 0.1f * slack, r.Right, r.Top);
        cloth.QuadTo(r.Right - r.Width * 0.03f * slack, r.MidY, r.Right, r.Bottom);
        cloth.QuadTo(r.MidX, r.Bottom - r.Height * 0.06f * slack, r.Left, r.Bottom);
        cloth.QuadTo(r.Left + r.Width * 0.03f * slack, r.MidY, r.Left, r.Top);
        cloth.Close();
        Brush.Shadow(canvas, cloth, 9, 8, 0.45f);
        Brush.Fill(canvas, cloth, Palette.Mix(color, SKColors.White, 0.07f), Palette.Mix(color, SKColors.Black, 0.34f));
        Waves(canvas, cloth, r.Left);
    }

    /// <summary>
    /// The left half of a wrapping cloth that was just untied; the right one is the same, flipped. Its corners still remember the knot: they are
    /// drawn out into the wings, and creases run from them.
    /// </summary>
    private static void Untied(SKCanvas canvas, Look look, SKRect area)
    {
        var color = Color(look, Palette.Indigo);
        float wide = area.Width, high = area.Height;
        SKPoint At(float x, float y) => new(area.Left + wide * x, area.Top + high * y);
        using var cloth = new SKPath();
        cloth.MoveTo(At(1, 0.075f));
        cloth.QuadTo(At(0.62f, 0.1f), At(0.3f, 0.055f));
        cloth.CubicTo(At(0.2f, 0.04f), At(0.14f, 0.1f), At(0.02f, 0.02f));
        cloth.CubicTo(At(0.05f, 0.14f), At(0.17f, 0.13f), At(0.215f, 0.24f));
        cloth.QuadTo(At(0.262f, 0.5f), At(0.215f, 0.76f));
        cloth.CubicTo(At(0.17f, 0.87f), At(0.05f, 0.86f), At(0.02f, 0.98f));
        cloth.CubicTo(At(0.14f, 0.9f), At(0.2f, 0.96f), At(0.3f, 0.945f));
        cloth.QuadTo(At(0.62f, 0.9f), At(1, 0.925f));
        using var hem = new SKPath(cloth);
        cloth.Close();
        canvas.Save();
        canvas.ClipRect(area);
        Brush.Shadow(canvas, cloth, 11, 9, 0.45f);
        canvas.Restore();
        Brush.Fill(canvas, cloth, Palette.Mix(color, SKColors.White, 0.1f), Palette.Mix(color, SKColors.Black, 0.34f));
        Waves(canvas, cloth, area.Right);
        canvas.Save();
        canvas.ClipPath(cloth, SKClipOperation.Intersect, true);
        foreach (var (corner, way) in new[] { (0.02f, 1f), (0.98f, -1f) })
        {
            foreach (var (x, y, shade) in new[] { (0.62f, 0.1f, 0.13f), (0.42f, 0.22f, 0.17f), (0.3f, 0.4f, 0.13f) })
            {
                using var crease = new SKPath();
                crease.MoveTo(At(0.02f, corner));
                crease.QuadTo(At(0.2f, corner + 0.11f * way), At(x, corner + y * way));
                crease.QuadTo(At(0.2f, corner + 0.075f * way), At(0.02f, corner));
                crease.Close();
                Brush.Fill(canvas, crease, SKColors.Black.Fade(shade * 1.6f));
                canvas.Translate(0, -5 * way);
                Brush.Line(canvas, crease, SKColors.White.Fade(shade * 0.6f), 2);
                canvas.Translate(0, 5 * way);
            }
        }
        canvas.Restore();
        canvas.Save();
        canvas.ClipPath(cloth, SKClipOperation.Intersect, true);
        Brush.Line(canvas, hem, Palette.GoldLight.Fade(0.3f), 7);
        canvas.Restore();
    }

    /// <summary>One half of a travelling chest, open and seen from above: a wooden rim with brass corners around a lining of woven waves.</summary>
    private static void Coffer(SKCanvas canvas, Look look, SKRect area)
    {
        var r = new SKRect(area.Left + 10, area.Top + 8, area.Right - 10, area.Bottom - 16);
        var rim = MathF.Min(34, r.Width * 0.06f);
        using var box = Brush.Round(r, 12);
        Brush.Shadow(canvas, box, 9, 9, 0.5f);
        Brush.Fill(canvas, box, Palette.Mix(Wood, SKColors.White, 0.1f), WoodDark);
        Grain(canvas, box, WoodDark.Fade(0.22f), 16);
        using var inside = Brush.Round(Inset(r, rim), 5);
        Brush.Fill(canvas, inside, new SKColor(0xFF1C1634), Palette.IndigoDeep);
        using var lining = Brush.Round(new SKRect(r.Left + rim, r.Top + rim + 12, r.Right - rim, r.Bottom - rim), 5);      // the rim throws its shadow on it
        Brush.Fill(canvas, lining, Color(look, Palette.Indigo), Palette.Mix(Color(look, Palette.Indigo), SKColors.Black, 0.28f));
        Waves(canvas, lining, r.MidX);
        Brush.Line(canvas, inside, Palette.GoldDeep.Fade(0.6f), 2);
        var side = rim * 2.6f;
        foreach (var (x, y) in new[] { (r.Left, r.Top), (r.Right, r.Top), (r.Left, r.Bottom), (r.Right, r.Bottom) })
        {
            float right = x == r.Left ? 1 : -1, down = y == r.Top ? 1 : -1;
            using var brass = new SKPath();
            brass.AddPoly(
            [
                new(x - 3 * right, y - 3 * down), new(x + side * right, y - 3 * down), new(x + (side - rim * 0.5f) * right, y + rim * 0.8f * down),
                new(x + rim * 0.8f * right, y + rim * 0.8f * down), new(x + rim * 0.8f * right, y + (side - rim * 0.5f) * down), new(x - 3 * right, y + side * down),
            ]);
            Brush.Shadow(canvas, brass, 2, 2, 0.4f);
            Brush.Fill(canvas, brass, Palette.GoldLight, Palette.GoldDeep);
            using var nail = new SKPath();
            nail.AddCircle(x + rim * 0.36f * right, y + rim * 0.36f * down, 4);
            nail.AddCircle(x + side * 0.68f * right, y + rim * 0.36f * down, 4);
            nail.AddCircle(x + rim * 0.36f * right, y + side * 0.68f * down, 4);
            Brush.Fill(canvas, nail, WoodDark);
        }
    }

    /// <summary>Woven into cloth: waves in rows, the same to both sides of <paramref name="middle"/>.</summary>
    private static void Waves(SKCanvas canvas, SKPath cloth, float middle)
    {
        const float WAVE = 56;
        var r = cloth.Bounds;
        canvas.Save();
        canvas.ClipPath(cloth, SKClipOperation.Intersect, true);
        using var waves = new SKPath();
        var first = middle - 2 * WAVE * MathF.Ceiling((middle - r.Left) / (2 * WAVE) + 1);
        for (var row = 0; row * WAVE / 2 < r.Height + WAVE; row++)
        {
            for (var x = first + row % 2 * WAVE; x < r.Right + WAVE; x += WAVE * 2)
            {
                foreach (var radius in new[] { WAVE, WAVE * 0.66f, WAVE * 0.32f })
                {
                    waves.AddArc(new SKRect(x - radius, r.Top + row * WAVE / 2 + WAVE - radius, x + radius, r.Top + row * WAVE / 2 + WAVE + radius), 207, 126);
                }
            }
        }
        Brush.Line(canvas, waves, Palette.GoldLight.Fade(0.11f), 2.4f);
        canvas.Restore();
    }

    /// <summary>A letter: one sheet that was folded twice. With an icon or word it is sealed at its foot.</summary>
    private static void Missive(SKCanvas canvas, Look look, SKRect area)
    {
        var edge = MathF.Min(12, area.Height * 0.04f);
        var r = new SKRect(area.Left + edge, area.Top + edge * 0.7f, area.Right - edge, area.Bottom - edge * 1.35f);
        using var sheet = Box(r);
        Brush.Shadow(canvas, sheet, edge * 0.7f, edge * 0.5f, 0.36f);
        for (var i = 0; i < 3; i++)
        {
            using var part = Box(new SKRect(r.Left, r.Top + r.Height * i / 3, r.Right, r.Top + r.Height * (i + 1) / 3 + (i < 2 ? 1 : 0)));
            Brush.Fill(canvas, part, i == 1 ? Palette.Paper : Palette.PaperLight, i == 1 ? Palette.PaperLight : Palette.Paper);
        }
        if (look.Icon.Length > 0 || look.Text.Length > 0)
        {
            var side = MathF.Min(96, r.Height * 0.2f);
            Stamp(canvas, look, SKRect.Create(r.Right - side - 22, r.Bottom - side - 18, side, side));
        }
    }

    /// <summary>A painted scroll unrolled across the screen: paper between two strips of brocade, a roll on either side.</summary>
    private static void Handscroll(SKCanvas canvas, Look look, SKRect area)
    {
        var roll = MathF.Min(46, area.Height * 0.12f);
        var r = new SKRect(area.Left + roll, area.Top + 16, area.Right - roll, area.Bottom - 24);
        using var sheet = Box(r);
        Brush.Shadow(canvas, sheet, 9, 8, 0.45f);
        Brush.Washi(canvas, sheet, Palette.PaperLight, Palette.Paper);
        foreach (var y in new[] { r.Top, r.Bottom - 22 })
        {
            using var hem = Box(new SKRect(r.Left, y, r.Right, y + 22));
            Brush.Fill(canvas, hem, Palette.Mix(Color(look, Palette.Indigo), SKColors.White, 0.1f), Color(look, Palette.Indigo));
        }
        foreach (var x in new[] { r.Left, r.Right })
        {
            foreach (var (half, out_by, color) in new[] { (roll * 0.24f, 14f, Palette.GoldDeep), (roll, 0f, Palette.PaperShade) })
            {
                var bar = new SKRect(x - half, r.Top - out_by, x + half, r.Bottom + out_by);
                using var shader = SKShader.CreateLinearGradient(new SKPoint(bar.Left, 0), new SKPoint(bar.Right, 0), [Palette.Mix(color, SKColors.Black, 0.25f), Palette.Mix(color, SKColors.White, 0.5f), Palette.Mix(color, SKColors.Black, 0.4f)], [0, 0.35f, 1], SKShaderTileMode.Clamp);
                using var paint = new SKPaint { Shader = shader, IsAntialias = true };
                canvas.DrawRoundRect(bar, 5, 5, paint);
            }
        }
    }

    /// <summary>Three washes of ink, the nearest the darkest; towards its foot the land dissolves in the paper.</summary>
    private static void Inkland(SKCanvas canvas, Look look, SKRect area)
    {
        var random = new Random(7);
        for (var range = 0; range < 3; range++)
        {
            using var land = new SKPath();
            float x = area.Left, step = area.Height * (1.5f - range * 0.25f), y = area.Top + area.Height * (0.26f + range * 0.2f), rise = area.Height * (0.24f - range * 0.04f);
            land.MoveTo(x, area.Bottom);
            land.LineTo(x, y);
            for (var last = y; x < area.Right; x += step)
            {
                var next = y + rise * (random.NextSingle() * 2 - 1);
                land.CubicTo(x + step * 0.5f, last, x + step * 0.5f, next, x + step, next);
                last = next;
            }
            land.LineTo(x, area.Bottom);
            land.Close();
            Brush.Fill(canvas, land, Palette.Indigo.Fade(0.16f + range * 0.07f), Palette.Indigo.Fade(0));
        }
    }

    /// <summary>A rolled scroll, lying: a row of a shelf. Chosen, its band is gold.</summary>
    private static void Rolled(SKCanvas canvas, Look look, SKRect area)
    {
        var r = new SKRect(area.Left + 26, area.Top + 6, area.Right - 26, area.Bottom - 12);
        using (var rod = Brush.Round(new SKRect(area.Left + 6, r.MidY - r.Height * 0.2f, area.Right - 6, r.MidY + r.Height * 0.2f), 6))
        {
            Brush.Fill(canvas, rod, Palette.Gold, Palette.GoldDeep);
        }
        using var paper = Brush.Round(r, 9);
        Brush.Shadow(canvas, paper, 4, 5, 0.4f);
        var act = look.State == "act";
        Brush.Fill(canvas, paper, Pressed(look, act ? new SKColor(0xFFFFF3CF) : Palette.PaperLight), Pressed(look, act ? new SKColor(0xFFF3D894) : Palette.PaperShade));
        foreach (var x in new[] { r.Left + 6, r.Right - 30 })
        {
            using var hem = Box(new SKRect(x, r.Top, x + 24, r.Bottom));
            Brush.Fill(canvas, hem, act ? Palette.GoldLight : Palette.Mix(Color(look, Palette.Indigo), SKColors.White, 0.15f), act ? Palette.GoldDeep : Palette.Mix(Color(look, Palette.Indigo), SKColors.Black, 0.3f));
        }
        Caption(canvas, look, r, Palette.Ink);
    }

    /// <summary>A tall banner of cloth on its pole, as stands beside roads and before fights; a word runs down it.</summary>
    private static void Nobori(SKCanvas canvas, Look look, SKRect area)
    {
        var color = Color(look, Palette.Indigo);
        using var pole = Brush.Round(new SKRect(area.Left + 6, area.Top, area.Left + 17, area.Bottom), 5);
        Brush.Fill(canvas, pole, Wood, WoodDark);
        using var arm = Brush.Round(new SKRect(area.Left + 6, area.Top + 20, area.Right - 8, area.Top + 30), 5);
        var r = new SKRect(area.Left + 20, area.Top + 26, area.Right - 12, area.Bottom - 34);
        using var cloth = Box(r);
        Brush.Shadow(canvas, cloth, 7, 6, 0.4f);
        Brush.Fill(canvas, cloth, Pressed(look, Palette.Mix(color, SKColors.White, 0.12f)), Pressed(look, Palette.Mix(color, SKColors.Black, 0.32f)));
        using var inner = Box(Inset(r, 8));
        Brush.Line(canvas, inner, look.State == "act" ? Palette.GoldLight : Palette.PaperLight.Fade(0.45f), look.State == "act" ? 4 : 2);
        Brush.Fill(canvas, arm, Wood, WoodDark);
    }

    /// <summary>A house front with one wide paper window under its eaves: lit when somebody was here lately, else dusk, "asleep" dark; "hold" is closed with boards.</summary>
    private static void Casement(SKCanvas canvas, Look look, SKRect area)
    {
        var eave = MathF.Min(56, area.Height * 0.2f);
        using var wall = Box(new SKRect(area.Left + 14, area.Top + eave * 0.5f, area.Right - 14, area.Bottom - 6));
        Brush.Shadow(canvas, wall, 6, 5, 0.45f);
        Brush.Fill(canvas, wall, new SKColor(0xFF4A3238), new SKColor(0xFF35222C));
        var r = new SKRect(area.Left + 24, area.Top + eave + 4, area.Right - 24, area.Bottom - 18);
        using var pane = Box(r);
        var (top, bottom) = (look.State, look.Tone) switch
        {
            ("hold", _) => (Wood, WoodDark),
            (_, "lit") => (new SKColor(0xFFFFF6DA), new SKColor(0xFFFBD58A)),
            (_, "asleep") => (new SKColor(0xFF5A6294), new SKColor(0xFF3A4272)),
            _ => (new SKColor(0xFFC2C8E2), new SKColor(0xFF98A2CC)),
        };
        Brush.Fill(canvas, pane, Pressed(look, top), Pressed(look, bottom));
        if (look.State == "hold")
        {
            Grain(canvas, pane, Palette.Ink.Fade(0.35f), 4);
        }
        else
        {
            using var lattice = new SKPath();
            for (var i = 1; i < 6; i++)
            {
                lattice.MoveTo(r.Left + r.Width * i / 6, r.Top);
                lattice.LineTo(r.Left + r.Width * i / 6, r.Bottom);
            }
            lattice.MoveTo(r.Left, r.MidY);
            lattice.LineTo(r.Right, r.MidY);
            Brush.Line(canvas, lattice, new SKColor(0xFF4A3238).Fade(0.1f), 4);
        }
        using var roof = new SKPath();
        roof.MoveTo(area.Left + eave * 0.7f, area.Top + 2);
        roof.LineTo(area.Right - eave * 0.7f, area.Top + 2);
        roof.QuadTo(area.Right - eave * 0.45f, area.Top + eave * 0.66f, area.Right, area.Top + eave * 0.72f);
        roof.LineTo(area.Right - 5, area.Top + eave);
        roof.LineTo(area.Left + 5, area.Top + eave);
        roof.LineTo(area.Left, area.Top + eave * 0.72f);
        roof.QuadTo(area.Left + eave * 0.45f, area.Top + eave * 0.66f, area.Left + eave * 0.7f, area.Top + 2);
        roof.Close();
        Brush.Shadow(canvas, roof, 5, 5, 0.4f);
        Brush.Fill(canvas, roof, new SKColor(0xFF46528E), new SKColor(0xFF1F2750));
        using var ridge = Brush.Round(new SKRect(area.Left + eave * 0.66f, area.Top, area.Right - eave * 0.66f, area.Top + 5), 3);
        Brush.Fill(canvas, ridge, new SKColor(0xFF9AA8D6));
    }

    /// <summary>A sliding door of two leaves: paper in a lattice with the evening behind it, and boards below. It ends above the floor.</summary>
    private static void Shoji(SKCanvas canvas, Look look, SKRect area)
    {
        var rail = MathF.Min(22, area.Height * 0.07f);
        using var frame = Box(area);
        Brush.Shadow(canvas, frame, 8, 6, 0.5f);
        Brush.Fill(canvas, frame, WoodDark, new SKColor(0xFF3A2430));
        for (var leaf = 0; leaf < 2; leaf++)
        {
            var half = (area.Width - 3 * rail) / 2;
            var r = SKRect.Create(area.Left + rail + leaf * (half + rail), area.Top + rail, half, area.Height - 2 * rail);
            var foot = r.Bottom - r.Height * 0.24f;
            using var paper = Box(new SKRect(r.Left, r.Top, r.Right, foot));
            Brush.Fill(canvas, paper, new SKColor(0xFFFFF3D2), new SKColor(0xFFF9C987));
            using var lattice = new SKPath();
            for (var i = 1; i < 4; i++)
            {
                lattice.MoveTo(r.Left + r.Width * i / 4, r.Top);
                lattice.LineTo(r.Left + r.Width * i / 4, foot);
                lattice.MoveTo(r.Left, r.Top + (foot - r.Top) * i / 4);
                lattice.LineTo(r.Right, r.Top + (foot - r.Top) * i / 4);
            }
            Brush.Line(canvas, lattice, WoodDark, 5);
            using var boards = Box(new SKRect(r.Left, foot + rail * 0.6f, r.Right, r.Bottom));
            Brush.Fill(canvas, boards, Wood, Palette.Mix(Wood, WoodDark, 0.6f));
            Grain(canvas, boards, WoodDark.Fade(0.3f), 5);
            using var pull = new SKPath();
            pull.AddCircle(leaf == 0 ? r.Right - 22 : r.Left + 22, foot - 36, 11);
            Brush.Fill(canvas, pull, new SKColor(0xFF2B1B2A), WoodDark);
            Brush.Leaf(canvas, pull, 2.5f);
        }
    }

    /// <summary>A red lacquered tray or compartment with a black bottom; things lie in it.</summary>
    private static void Tray(SKCanvas canvas, Look look, SKRect area)
    {
        var r = new SKRect(area.Left + 5, area.Top + 4, area.Right - 5, area.Bottom - 9);
        using var rim = Brush.Round(r, 9);
        Brush.Shadow(canvas, rim, 5, 5, 0.42f);
        var color = Color(look, Lacquer);
        Brush.Fill(canvas, rim, Pressed(look, Palette.Mix(color, SKColors.White, 0.16f)), Pressed(look, Palette.Mix(color, SKColors.Black, 0.35f)));
        using var bottom = Brush.Round(Inset(r, 11), 5);
        Brush.Fill(canvas, bottom, new SKColor(0xFF1E1428), new SKColor(0xFF3A2034));
        Brush.Line(canvas, bottom, look.State == "act" ? Palette.GoldLight : Palette.GoldLight.Fade(0.35f), look.State == "act" ? 5 : 1.5f);
    }

    /// <summary>One leaf of a folding screen: gold leaf in squares, clouds of plain paper, a lacquered frame.</summary>
    private static void Goldleaf(SKCanvas canvas, Look look, SKRect area)
    {
        using var frame = Box(area);
        Brush.Fill(canvas, frame, new SKColor(0xFF3A2034), new SKColor(0xFF1E1428));
        var r = Inset(area, 12);
        using var leaf = Box(r);
        Brush.Fill(canvas, leaf, new SKColor(0xFFF0D184), new SKColor(0xFFC7943A));
        canvas.Save();
        canvas.ClipPath(leaf, SKClipOperation.Intersect, true);
        using var squares = new SKPath();
        const float SIDE = 92;
        for (var x = r.Left + SIDE; x < r.Right; x += SIDE)
        {
            squares.MoveTo(x, r.Top);
            squares.LineTo(x, r.Bottom);
        }
        for (var y = r.Top + SIDE; y < r.Bottom; y += SIDE)
        {
            squares.MoveTo(r.Left, y);
            squares.LineTo(r.Right, y);
        }
        Brush.Line(canvas, squares, Palette.GoldDeep.Fade(0.22f), 2);
        var random = new Random((int)area.Width + (look.Icon.Length > 0 ? look.Icon[0] : 0));
        for (var i = 0; i < 7; i++)
        {
            float high = 44, wide = r.Width * (0.35f + 0.5f * random.NextSingle());
            using var cloud = Brush.Round(SKRect.Create(i % 2 == 0 ? r.Left - 40 : r.Right + 40 - wide, r.Top + (i < 3 ? i * 40 : r.Height - (i - 2) * 40), wide, high), high / 2);
            Brush.Fill(canvas, cloud, new SKColor(0xFFFFF0C0).Fade(0.75f), new SKColor(0xFFF3D690).Fade(0.5f));
        }
        canvas.Restore();
        Brush.Leaf(canvas, leaf, 3);
    }

    /// <summary>What is not open yet: bare paper on which only the outline was printed.</summary>
    private static void Bare(SKCanvas canvas, Look look, SKRect area)
    {
        var r = new SKRect(area.Left + 6, area.Top + 4, area.Right - 6, area.Bottom - 9);
        using var sheet = Brush.Card(r, 9);
        Brush.Shadow(canvas, sheet, 3, 2, 0.2f);
        Brush.Fill(canvas, sheet, new SKColor(0xFFF4EEE0), new SKColor(0xFFEDE5D3));
        using var line = Brush.Card(Inset(r, 5), 8);
        Brush.Line(canvas, line, Palette.Ink.Fade(0.55f), 1.6f);
        if (look.Icon.Length > 0 && look.Text.Length == 0)
        {
            Icons.Draw(canvas, look.Icon, r.Width > r.Height * 2 ? r.Right - r.Height * 0.5f : r.MidX, r.MidY, r.Height * 0.42f, Palette.InkSoft, 2.2f);      // where no title reaches
            return;
        }
        Caption(canvas, look, r, Palette.Ink);
    }

    /// <summary>A line of a record that is still to be written: its rule. With an icon, also outlines where the result and a party's cards will stand.</summary>
    private static void Unwritten(SKCanvas canvas, Look look, SKRect area)
    {
        const int MARKS = 5;
        var side = area.Height * 0.58f;
        using var marks = new SKPath();
        if (look.Icon.Length > 0)
        {
            for (var i = 0; i < MARKS; i++)
            {
                marks.AddRoundRect(SKRect.Create(area.Right - area.Height - side - i * area.Height * 0.66f, area.MidY - side / 2, side, side), 8, 8);
            }
            marks.AddCircle(area.Left + 44, area.MidY, side / 2);
            marks.AddRoundRect(SKRect.Create(area.Left + 104, area.MidY - side * 0.57f, side * 1.14f, side * 1.14f), 8, 8);
        }
        Brush.Line(canvas, marks, Palette.Ink.Fade(0.3f), 2);
        using var rule = new SKPath();
        rule.MoveTo(area.Left + 20, area.Bottom - 2);
        rule.LineTo(area.Right - 20, area.Bottom - 2);
        Brush.Line(canvas, rule, Palette.GoldDeep.Fade(0.5f), 2);
    }

    /// <summary>A way to a place: its view in a frame, its name on ink below. The icon is the scene's, the tone its sky; closed, it shows faintly through bare paper.</summary>
    private static void View(SKCanvas canvas, Look look, SKRect area)
    {
        var r = new SKRect(area.Left + 7, area.Top + 5, area.Right - 7, area.Bottom - 11);
        if (look.State == "on")
        {
            r.Offset(0, 3);
        }
        using var shape = Brush.Card(r, 14);
        Brush.Shadow(canvas, shape, 5, 5, 0.45f);
        var line = look.Text.Length > 0 ? MathF.Min(58, r.Height * 0.27f) : 0;
        var name = new SKRect(r.Left, r.Bottom - line, r.Right, r.Bottom);
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        canvas.Save();
        var scale = MathF.Max(r.Width / 1920, (r.Height - line) / 1080) * (line > 0 ? 1.5f : 1);
        var high = line > 0 ? r.Bottom - line - 1010 * scale : Math.Clamp(r.MidY - 660 * scale, r.Bottom - 1080 * scale, r.Top);      // of a strip the horizon is seen
        canvas.Translate(Math.Clamp(r.MidX - (line > 0 ? Scenery.FocusOf(look.Icon) : 960) * scale, r.Right - 1920 * scale, r.Left), high);
        canvas.Scale(scale);
        Scenery.Draw(canvas, look with { State = "" }, new SKRect(0, 0, 1920, 1080));
        canvas.Restore();
        if (look.State == "hold")
        {
            Brush.Fill(canvas, shape, new SKColor(0xFFF4EEE0).Fade(0.84f), new SKColor(0xFFEDE5D3));
            Icons.Draw(canvas, "lock", r.MidX, r.Top + (r.Height - line) * 0.52f, MathF.Min(64, r.Height * 0.3f), Palette.InkSoft, 2);
        }
        else
        {
            using var ink = Box(name);
            Brush.Fill(canvas, ink, Palette.Indigo, Palette.IndigoDeep);
        }
        if (look.State == "on")
        {
            Brush.Fill(canvas, shape, Palette.Ink.Fade(0.2f));
        }
        canvas.Restore();
        if (line > 0)
        {
            Brush.Write(canvas, look.Text, name.MidX, name.MidY, line * 0.56f, look.State == "hold" ? Palette.Ink : SKColors.White, Brush.Letters.STRONG, r.Width * 0.88f);
        }
        using var edge = Brush.Card(Inset(r, 3), 13);
        if (look.State == "hold")
        {
            Brush.Line(canvas, edge, Palette.Ink.Fade(0.55f), 1.6f);
        }
        else
        {
            Brush.Leaf(canvas, edge, 3.5f);
        }
    }

    private static SKPath Box(SKRect r)
    {
        var path = new SKPath();
        path.AddRect(r);
        return path;
    }

    /// <summary>A finger darkens what it presses.</summary>
    private static SKColor Pressed(Look look, SKColor color) => look.State == "on" ? Palette.Mix(color, SKColors.Black, 0.14f) : color;

    /// <summary>Long lines of wood, the same for pieces of one size.</summary>
    private static void Grain(SKCanvas canvas, SKPath shape, SKColor color, int lines)
    {
        var r = shape.Bounds;
        var random = new Random((int)(r.Width + r.Height));
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        using var grain = new SKPath();
        for (var i = 0; i < lines; i++)
        {
            float y = r.Top + r.Height * (i + 0.3f + 0.5f * random.NextSingle()) / lines, bend = r.Height * 0.1f * (random.NextSingle() - 0.5f);
            grain.MoveTo(r.Left, y);
            grain.CubicTo(r.Left + r.Width * 0.3f, y + bend, r.Left + r.Width * 0.6f, y - bend, r.Right, y + bend * 0.5f);
        }
        Brush.Line(canvas, grain, color, 2);
        canvas.Restore();
    }
}
