using SkiaSharp;

namespace Content.Style;

/// <summary>
/// Draws looks. All pictures of one kind share their construction, so that a change here changes the whole game. Every picture keeps a
/// margin for its shadow inside its own size.
/// </summary>
public static partial class Kit
{
    private delegate void Drawing(SKCanvas canvas, Look look, SKRect area);

    private static readonly Dictionary<string, Drawing> Drawings = new()
    {
        ["window"] = Window,
        ["panel"] = Panel,
        ["dark"] = Dark,
        ["sheet"] = Sheet,
        ["well"] = Well,
        ["field"] = Field,
        ["plate"] = Plate,
        ["band"] = Band,
        ["heading"] = Heading,
        ["corner"] = Corner,
        ["crest"] = Crest,
        ["line"] = Divider,
        ["fill"] = static (canvas, look, area) =>
        {
            using var paint = new SKPaint { Color = Color(look, SKColors.Black) };
            canvas.DrawRect(area, paint);
        },
        ["primary"] = Button,
        ["secondary"] = Button,
        ["plain"] = Button,
        ["golden"] = Button,
        ["chip"] = Chip,
        ["tab"] = Tab,
        ["round"] = RoundButton,
        ["arrow"] = Arrow,
        ["icon"] = (canvas, look, area) => Icons.Draw(canvas, look.Icon, area.MidX, area.MidY, MathF.Min(area.Width, area.Height) * 0.92f, Color(look, Palette.Ink)),
        ["mark"] = Mark,
        ["badge"] = Badge,
        ["label"] = Label,
        ["gauge"] = Gauge,
        ["gaugebase"] = GaugeBase,
        ["checkbox"] = CheckBox,
        ["tick"] = Tick,
        ["frame"] = Frame,
        ["slot"] = Slot,
        ["shut"] = Shut,
        ["pointer"] = Pointer,
        ["cursor"] = Cursor,
        ["stars"] = Stars,
        ["star"] = Star,
        ["rarity"] = Rarity,
        ["emblem"] = Emblem,
        ["glow"] = Glow,
        ["ring"] = Ring,
        ["burst"] = Burst,
        ["blot"] = Blot,
        ["streak"] = Streak,
        ["sweep"] = Sweep,
        ["door"] = Door,
        ["disc"] = Disc,
        ["blind"] = Blind,
        ["letter"] = Letter,
        ["digit"] = Digit,
        ["dim"] = Dim,
        ["stamp"] = Stamp,
        ["dot"] = Dot,
        ["knob"] = Knob,
        ["scrollbar"] = Scrollbar,
        ["headline"] = Headline,
        ["coin"] = Treasure,
        ["ground"] = Ground,
        ["strip"] = Strip,
        ["cellframe"] = CellFrame,
        ["mat"] = Mat,
        ["logo"] = Logo,
        ["smallprint"] = (canvas, look, area) => Brush.Write(canvas, look.Text, area.Left + 4, area.MidY, Readable(area.Height * 0.62f, area.Height), SKColors.White, Brush.Letters.MEDIUM, area.Width - 8, SKTextAlign.Left, Palette.IndigoDeep, 2),
        ["term"] = Term,
        ["title"] = (canvas, look, area) => Brush.Write(canvas, look.Text, area.MidX, area.MidY, area.Height * 0.6f, Color(look, SKColors.White), Brush.Letters.STRONG, area.Width),
        ["note"] = Note,
        ["mist"] = Mist,
        ["person"] = Portraits.Person,
        ["shade"] = Portraits.Shade,
        ["bust"] = Portraits.Bust,
        ["foe"] = Portraits.Foe,
        ["sticker"] = Portraits.Sticker,
        ["card"] = Portraits.Card,
        ["fighter"] = Portraits.Fighter,
        ["thing"] = Thing,
        ["good"] = (canvas, look, area) => DrawGood(canvas, look.Icon, look, area),
        ["plaque"] = Plaque,
        ["seal"] = Seal,
        ["imprint"] = Imprint,
        ["ribbon"] = Ribbon,
        ["scene"] = Scenery.Draw,
        ["sun"] = Scenery.Sun,
        ["company"] = Company,
        ["caption"] = (canvas, look, area) => Brush.Write(canvas, look.Text, area.MidX, area.MidY, Readable(area.Height * 0.7f, area.Height), Color(look, Palette.InkSoft), Brush.Letters.MEDIUM, area.Width - 8),
        ["dock"] = Dock,
        ["dockend"] = DockEnd,
        ["word"] = Word,
        ["pill"] = Pill,
        ["charm"] = Charm,
        ["veil"] = Veil,
        ["mote"] = Mote,
        ["awning"] = Awning,
        ["lot"] = Lot,
        ["lampion"] = Lampion,
        ["volume"] = Volume,
        ["binding"] = Binding,
        ["shelf"] = Shelf,
        ["album"] = Album,
        ["marker"] = Marker,
        ["hanging"] = Hanging,
        ["storey"] = Storey,
        ["koto"] = Koto,
        ["bridge"] = Bridge,
        ["timber"] = Timber,
        ["planks"] = Planks,
        ["candle"] = Candle,
        ["flame"] = Flame,
        ["votive"] = Votive,
        ["vow"] = Vow,
        ["strips"] = Strips,
        ["cord"] = Cord,
        ["signboard"] = Signboard,
        ["kosatsu"] = Kosatsu,
        ["jotting"] = Jotting,
        ["jubako"] = Jubako,
        ["tablet"] = Tablet,
        ["drawer"] = Drawer,
        ["noren"] = Noren,
        ["tag"] = Tag,
        ["streamer"] = Streamer,
        ["enso"] = Enso,
        ["painted"] = Painted,
        ["parcel"] = Parcel,
        ["cloth"] = Cloth,
        ["untied"] = Untied,
        ["coffer"] = Coffer,
        ["missive"] = Missive,
        ["handscroll"] = Handscroll,
        ["inkland"] = Inkland,
        ["rolled"] = Rolled,
        ["nobori"] = Nobori,
        ["casement"] = Casement,
        ["shoji"] = Shoji,
        ["tray"] = Tray,
        ["episode"] = Episode,
        ["tracks"] = Tracks,
        ["boat"] = Boat,
        ["sail"] = Sail,
        ["goldleaf"] = Goldleaf,
        ["bare"] = Bare,
        ["unwritten"] = Unwritten,
        ["view"] = View,
        ["drop"] = Drop,
        ["torn"] = Torn,
        ["beam"] = Beam,
        ["tongue"] = Tongue,
        ["pan"] = Pan,
        ["weight"] = Weight,
        ["stones"] = Stones,
    };

    public static bool Has(string kind) => Drawings.ContainsKey(kind);

    /// <summary><paramref name="scale"/> is how many pixels a unit of the screen gets.</summary>
    public static SKBitmap Draw(Look look, float scale = 1)
    {
        int width = Math.Max(1, (int)MathF.Ceiling(look.W)), height = Math.Max(1, (int)MathF.Ceiling(look.H));
        var bitmap = new SKBitmap(new SKImageInfo((int)MathF.Ceiling(width * scale), (int)MathF.Ceiling(height * scale), SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(bitmap.Width / (float)width, bitmap.Height / (float)height);
        if (!Drawings.TryGetValue(look.Kind, out var drawing))
        {
            throw new ArgumentException($"The kit has no \"{look.Kind}\"");
        }
        drawing(canvas, look, new SKRect(0, 0, width, height));
        if (look.Kind is "sheet" or "panel" or "window" or "cellframe")
        {
            // atlases cut transparent edges off, but rows are measured by these pictures: a hint of ink in two corners keeps their size
            canvas.Flush();
            bitmap.SetPixel(0, 0, new SKColor(0x02F8F1E1));
            bitmap.SetPixel(bitmap.Width - 1, bitmap.Height - 1, new SKColor(0x02F8F1E1));
        }
        return bitmap;
    }

    private static SKColor Color(Look look, SKColor otherwise) => Palette.Find(look.Tone) ?? otherwise;

    /// <summary>Words of the screen are no smaller than 25 units, if their line has that much room.</summary>
    private static float Readable(float size, float line) => MathF.Max(size, MathF.Min(25.2f, line * 0.9f));

    private static SKRect Inset(SKRect r, float by) => new(r.Left + by, r.Top + by, r.Right - by, r.Bottom - by);

    // ---- surfaces

    /// <summary>A dialog: a sheet of paper behind whose upper edge the sun rises, and the ink band of its title.</summary>
    private static void Window(SKCanvas canvas, Look look, SKRect area)
    {
        var sky = Sky.Find(look.Tone);
        const float band = 76, rise = 30;
        var paper = new SKRect(area.Left + 26, area.Top + 14 + rise, area.Right - 26, area.Bottom - 34);
        using var sheet = Brush.Card(paper, 18);
        Brush.Shadow(canvas, sheet, 16, 12, 0.5f);
        using (var sun = new SKPath())
        {
            sun.AddCircle(paper.Left + 104, paper.Top + 10, 52);
            Brush.Fill(canvas, sun, sky.Accent, Palette.Mix(sky.Accent, sky.Deep, 0.6f));
        }
        Brush.Washi(canvas, sheet, Palette.PaperLight, Palette.Paper);
        canvas.Save();
        canvas.ClipPath(sheet, SKClipOperation.Intersect, true);
        Hills(canvas, paper, sky);
        using (var inner = Brush.Card(Inset(paper, 9), 15))
        {
            Brush.Leaf(canvas, inner, 1.6f);
        }
        canvas.Restore();
        var title = new SKRect(area.Left + 8, paper.Top + 16, area.Right - 8, paper.Top + 16 + band);
        using var stroke = Brush.Stroke(title);
        Brush.Shadow(canvas, stroke, 4, 3, 0.25f);
        Brush.Fill(canvas, stroke, Palette.Indigo, Palette.IndigoDeep);
    }

    /// <summary>Far hills at the foot of a sheet, hardly darker than the paper.</summary>
    private static void Hills(SKCanvas canvas, SKRect r, Sky sky)
    {
        for (var layer = 0; layer < 2; layer++)
        {
            using var hill = new SKPath();
            float y = r.Bottom - r.Height * (0.16f - 0.07f * layer), rise = MathF.Min(60, r.Height * 0.12f);
            hill.MoveTo(r.Left, r.Bottom);
            hill.LineTo(r.Left, y);
            hill.CubicTo(r.Left + r.Width * 0.2f, y - rise * (1 - layer), r.Left + r.Width * 0.35f, y + rise * 0.5f, r.Left + r.Width * 0.55f, y);
            hill.CubicTo(r.Left + r.Width * 0.72f, y - rise * 1.3f, r.Left + r.Width * 0.86f, y - rise * (0.2f + layer), r.Right, y + rise * 0.3f);
            hill.LineTo(r.Right, r.Bottom);
            hill.Close();
            Brush.Fill(canvas, hill, Palette.PaperShade.Fade(0.75f), Palette.PaperShade.Fade(0));
        }
    }

    private static void Panel(SKCanvas canvas, Look look, SKRect area)
    {
        var r = new SKRect(area.Left + 12, area.Top + 8, area.Right - 12, area.Bottom - 16);
        using var sheet = Brush.Card(r, 14);
        Brush.Shadow(canvas, sheet, 7, 5, 0.32f);
        Brush.Fill(canvas, sheet, Palette.PaperLight, Palette.Paper);      // without fibres: they would be stretched
        using var inner = Brush.Card(Inset(r, 6), 12);
        Brush.Leaf(canvas, inner, 1.2f);
        if (look.Text.Length > 0)
        {
            Brush.Write(canvas, look.Text, r.Left + 34, r.Top + 34, 26, Palette.Ink, Brush.Letters.STRONG, r.Width - 60, SKTextAlign.Left);
        }
    }

    private static void Dark(SKCanvas canvas, Look look, SKRect area)
    {
        using var sheet = Brush.Card(Inset(area, 3), 12);
        Brush.Fill(canvas, sheet, new SKColor(0xE01E2140), new SKColor(0xE0151731));
        using var inner = Brush.Card(Inset(area, 8), 11);
        Brush.Line(canvas, inner, Palette.GoldLight.Fade(0.35f), 1.2f);
    }

    /// <summary>A row or cell of a list: paper with a coloured spine.</summary>
    private static void Sheet(SKCanvas canvas, Look look, SKRect area)
    {
        var r = new SKRect(area.Left + 6, area.Top + 4, area.Right - 6, area.Bottom - 9);
        using var sheet = Brush.Card(r, 9);
        Brush.Shadow(canvas, sheet, 3.5f, 3, 0.28f);
        var chosen = look.State == "act";
        Brush.Fill(canvas, sheet, chosen ? new SKColor(0xFFFFF3CF) : Palette.PaperLight, chosen ? new SKColor(0xFFF8E2A6) : Palette.Paper);
        canvas.Save();
        canvas.ClipPath(sheet, SKClipOperation.Intersect, true);
        using var spine = new SKPath();
        spine.AddRect(new SKRect(r.Left, r.Top, r.Left + 9, r.Bottom));
        Brush.Fill(canvas, spine, Color(look, Palette.Indigo));
        canvas.Restore();
        if (chosen)
        {
            using var inner = Brush.Card(Inset(r, 2), 8);
            Brush.Leaf(canvas, inner, 3);
        }
        else if (look.State == "on")
        {
            Brush.Fill(canvas, sheet, Palette.Ink.Fade(0.12f));
        }
    }

    /// <summary>The ground of a list, sunk into the sheet.</summary>
    private static void Well(SKCanvas canvas, Look look, SKRect area)
    {
        using var ground = Brush.Card(Inset(area, 1), 10);
        Brush.Fill(canvas, ground, Palette.PaperShade.Fade(0.85f), Palette.PaperShade.Fade(0.5f));
        using var edge = new SKPath();
        edge.MoveTo(area.Left + 12, area.Top + 1.5f);
        edge.LineTo(area.Right - 12, area.Top + 1.5f);
        Brush.Line(canvas, edge, Palette.PaperEdge, 2);
    }

    /// <summary>A place to write into: white paper over a line of ink.</summary>
    private static void Field(SKCanvas canvas, Look look, SKRect area)
    {
        var r = Inset(area, 2);
        using var ground = Brush.Round(r, 8);
        Brush.Fill(canvas, ground, look.State == "on" ? Palette.PaperShade : SKColors.White, PaperOrWhite(look));
        Brush.Line(canvas, ground, Palette.PaperEdge, 1.5f);
        using var line = new SKPath();
        line.MoveTo(r.Left + 12, r.Bottom - 5);
        line.LineTo(r.Right - 12, r.Bottom - 5);
        Brush.Line(canvas, line, Palette.Indigo, 2);
        if (look.Icon.Length > 0)
        {
            Icons.Draw(canvas, look.Icon, r.Right - 30, r.MidY, 28, Palette.InkSoft);
        }
    }

    private static SKColor PaperOrWhite(Look look) => look.State == "on" ? Palette.PaperShade : Palette.PaperLight;

    /// <summary>Behind text that stands on a picture: ink that fades out to both sides.</summary>
    private static void Plate(SKCanvas canvas, Look look, SKRect area)
    {
        var color = Color(look, Palette.IndigoDeep);
        using var shader = SKShader.CreateLinearGradient(new SKPoint(area.Left, 0), new SKPoint(area.Right, 0),
            [color.Fade(0), color.Fade(0.82f), color.Fade(0.82f), color.Fade(0)], [0, 0.16f, 0.84f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(area, paint);
        using var gold = SKShader.CreateLinearGradient(new SKPoint(area.Left, 0), new SKPoint(area.Right, 0),
            [Palette.GoldLight.Fade(0), Palette.GoldLight.Fade(0.8f), Palette.GoldLight.Fade(0)], SKShaderTileMode.Clamp);
        paint.Shader = gold;
        canvas.DrawRect(new SKRect(area.Left, area.Top, area.Right, area.Top + 1.5f), paint);
        canvas.DrawRect(new SKRect(area.Left, area.Bottom - 1.5f, area.Right, area.Bottom), paint);
        if (look.Text.Length > 0)
        {
            Brush.Write(canvas, look.Text, area.MidX, area.MidY, area.Height * 0.5f, SKColors.White, Brush.Letters.STRONG, area.Width * 0.8f);
        }
    }

    /// <summary>The ink stroke under titles.</summary>
    private static void Band(SKCanvas canvas, Look look, SKRect area)
    {
        var color = Color(look, Palette.Indigo);
        using var stroke = Brush.Stroke(new SKRect(area.Left + 3, area.Top + 3, area.Right - 3, area.Bottom - 7));
        Brush.Shadow(canvas, stroke, 3, 3, 0.3f);
        Brush.Fill(canvas, stroke, color, Palette.Mix(color, SKColors.Black, 0.3f));
        if (look.Icon.Length > 0)
        {
            Icons.Draw(canvas, look.Icon, area.Left + area.Height * 0.75f, area.MidY - 2, area.Height * 0.5f, Palette.GoldLight);
        }
        if (look.Text.Length > 0)
        {
            Brush.Write(canvas, look.Text, area.MidX, area.MidY - 3, area.Height * 0.44f, SKColors.White, Brush.Letters.STRONG, area.Width * 0.76f);
        }
    }

    /// <summary>A screen's name in the left upper corner, beside the way back.</summary>
    private static void Heading(SKCanvas canvas, Look look, SKRect area)
    {
        using var stroke = Brush.Stroke(new SKRect(area.Left + 3, area.Top + 5, area.Right - 3, area.Bottom - 9));
        Brush.Shadow(canvas, stroke, 4, 4, 0.35f);
        Brush.Fill(canvas, stroke, Palette.Indigo, Palette.IndigoDeep);
        using var sun = new SKPath();
        sun.AddCircle(area.Left + area.Height * 0.72f, area.MidY - 2, area.Height * 0.31f);
        Brush.Fill(canvas, sun, new SKColor(0xFF4C5890), Palette.IndigoDeep);
        Brush.Leaf(canvas, sun, 2.5f);
        Icons.Draw(canvas, look.Icon, area.Left + area.Height * 0.72f, area.MidY - 2, area.Height * 0.36f, Palette.GoldLight, 2.3f);
        Brush.Write(canvas, look.Text, area.Left + area.Height * 1.22f, area.MidY - 2, area.Height * 0.42f, SKColors.White, Brush.Letters.STRONG, area.Width - area.Height * 2, SKTextAlign.Left);
    }

    private static void Divider(SKCanvas canvas, Look look, SKRect area)
    {
        var color = Color(look, Palette.Gold);
        var flat = area.Width >= area.Height;
        using var shader = SKShader.CreateLinearGradient(new SKPoint(0, 0), flat ? new SKPoint(area.Width, 0) : new SKPoint(0, area.Height),
            [color.Fade(0), color, color, color.Fade(0)], [0, 0.12f, 0.88f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(flat ? new SKRect(0, area.MidY - 1, area.Right, area.MidY + 1) : new SKRect(area.MidX - 1, 0, area.MidX + 1, area.Bottom), paint);
    }

    // ---- what can be touched

    private static void Button(SKCanvas canvas, Look look, SKRect area)
    {
        var (top, bottom, word) = look.Kind switch
        {
            "primary" => (new SKColor(0xFFE8604A), Palette.RedDeep, SKColors.White),
            "secondary" => (new SKColor(0xFF4C5890), Palette.IndigoDeep, SKColors.White),
            "golden" => (Palette.GoldLight, new SKColor(0xFFD2A243), Palette.Ink),
            _ => (Palette.PaperLight, Palette.PaperShade, Palette.Ink),
        };
        if (look.State == "hold")
        {
            (top, bottom, word) = (new SKColor(0xFFD3CEC4), new SKColor(0xFFB9B3A8), new SKColor(0xFF817C76));
        }
        else if (look.State == "act")
        {
            (top, bottom, word) = (Palette.GoldLight, new SKColor(0xFFD2A243), Palette.Ink);
        }
        var pressed = look.State == "on";
        var r = new SKRect(area.Left + 7, area.Top + 5, area.Right - 7, area.Bottom - 11);
        if (pressed)
        {
            r.Offset(0, 3);
            (top, bottom) = (Palette.Mix(top, SKColors.Black, 0.16f), Palette.Mix(bottom, SKColors.Black, 0.1f));
        }
        var corner = MathF.Min(13, r.Height * 0.2f);
        using var body = Brush.Card(r, corner);
        Brush.Shadow(canvas, body, pressed ? 2 : 4, pressed ? 1 : 4, 0.4f);
        Brush.Fill(canvas, body, top, bottom);
        canvas.Save();      // light from above
        canvas.ClipPath(body, SKClipOperation.Intersect, true);
        using (var light = new SKPath())
        {
            light.AddRect(new SKRect(r.Left, r.Top, r.Right, r.Top + r.Height * 0.45f));
            Brush.Fill(canvas, light, SKColors.White.Fade(pressed ? 0.05f : 0.2f), SKColors.White.Fade(0));
        }
        canvas.Restore();
        using var inner = Brush.Card(Inset(r, 4.5f), corner * 0.85f);
        Brush.Line(canvas, inner, look.State == "hold" ? word.Fade(0.3f) : look.Kind == "plain" ? Palette.Gold.Fade(0.7f) : look.Kind == "golden" ? Palette.GoldDeep.Fade(0.6f) : Palette.GoldLight.Fade(0.75f), 1.3f);
        Caption(canvas, look, r, word);
    }

    /// <summary>An icon, a word, or both side by side in the middle.</summary>
    private static void Caption(SKCanvas canvas, Look look, SKRect r, SKColor color)
    {
        var text = look.Text;
        if (text.Length == 0)
        {
            if (look.Icon.Length > 0)
            {
                // on a wide button code writes the word, so the icon stands before it
                var wide = r.Width > r.Height * 3.2f;
                Icons.Draw(canvas, look.Icon, wide ? r.Left + r.Height * 0.72f : r.MidX, r.MidY, MathF.Min(r.Width, r.Height) * (wide ? 0.46f : 0.58f), color);
            }
            return;
        }
        var tall = r.Height > r.Width * 0.6f && look.Icon.Length > 0;
        if (tall)
        {
            Icons.Draw(canvas, look.Icon, r.MidX, r.Top + r.Height * 0.36f, MathF.Min(r.Width, r.Height) * 0.44f, color);
            Brush.Write(canvas, text, r.MidX, r.Bottom - r.Height * 0.215f, Math.Clamp(r.Height * 0.19f, 25, 37), color, Brush.Letters.STRONG, r.Width * 0.94f);
            return;
        }
        var size = Math.Clamp(r.Height * 0.42f, 27, 34);
        var icon = look.Icon.Length > 0 ? size * 1.15f : 0;
        var gap = icon > 0 ? size * 0.3f : 0;
        var room = r.Width * 0.94f - icon - gap - 4;
        var width = MathF.Min(room, Brush.Measure(text, size, Brush.Letters.STRONG));
        var left = r.MidX - (icon + gap + width) / 2;
        if (icon > 0)
        {
            Icons.Draw(canvas, look.Icon, left + icon / 2, r.MidY, icon, color, 2.2f);
        }
        Brush.Write(canvas, text, left + icon + gap + width / 2, r.MidY, size, color, Brush.Letters.STRONG, room);
    }

    /// <summary>Small switch of filters and orders: paper when off, ink with a gold mark when on.</summary>
    private static void Chip(SKCanvas canvas, Look look, SKRect area)
    {
        var r = new SKRect(area.Left + 4, area.Top + 3, area.Right - 4, area.Bottom - 7);
        using var body = Brush.Card(r, MathF.Min(9, r.Height * 0.18f));
        Brush.Shadow(canvas, body, 2.5f, 2, 0.3f);
        var act = look.State == "act";
        if (look.State == "hold")
        {
            Brush.Fill(canvas, body, new SKColor(0xFFD3CEC4), new SKColor(0xFFC3BDB2));
            Caption(canvas, look, r, new SKColor(0xFF8D8882));
            return;
        }
        if (act)
        {
            Brush.Fill(canvas, body, Palette.Indigo, Palette.IndigoDeep);
            using var inner = Brush.Card(Inset(r, 3), MathF.Min(8, r.Height * 0.16f));
            Brush.Line(canvas, inner, Palette.GoldLight, 1.6f);
        }
        else
        {
            Brush.Fill(canvas, body, look.State == "on" ? Palette.PaperShade : Palette.PaperLight, look.State == "on" ? Palette.PaperEdge : Palette.PaperShade);
        }
        Caption(canvas, look, r, act ? Palette.GoldLight : Palette.Ink);
    }

    private static void Tab(SKCanvas canvas, Look look, SKRect area)
    {
        var act = look.State == "act";
        var r = new SKRect(area.Left + 3, area.Top + (act ? 3 : 11), area.Right - 3, area.Bottom);
        using var body = new SKPath();
        var corner = 14f;
        body.MoveTo(r.Left, r.Bottom);
        body.LineTo(r.Left, r.Top + corner);
        body.ArcTo(new SKRect(r.Left - corner, r.Top - corner, r.Left + corner, r.Top + corner), 90, -90, false);
        body.LineTo(r.Right - corner, r.Top);
        body.ArcTo(new SKRect(r.Right - corner, r.Top - corner, r.Right + corner, r.Top + corner), 180, -90, false);
        body.LineTo(r.Right, r.Bottom);
        body.Close();
        Brush.Fill(canvas, body, act ? Palette.PaperLight : new SKColor(0xFF424B7C), act ? Palette.Paper : new SKColor(0xFF2A3058));
        if (act)
        {
            using var sun = new SKPath();
            sun.AddRect(new SKRect(r.Left + 18, r.Top + 6, r.Right - 18, r.Top + 10));
            Brush.Fill(canvas, sun, Palette.Gold);
        }
        Caption(canvas, look, r, act ? Palette.Ink : new SKColor(0xFFDDE0EE));
    }

    private static void RoundButton(SKCanvas canvas, Look look, SKRect area)
    {
        var pressed = look.State == "on";
        var radius = MathF.Min(area.Width, area.Height) / 2 - 8;
        var y = area.MidY - 3 + (pressed ? 3 : 0);
        using var disc = new SKPath();
        disc.AddCircle(area.MidX, y, radius);
        Brush.Shadow(canvas, disc, 4, 4, 0.4f);
        var (top, bottom, line) = look.Tone switch
        {
            "red" => (new SKColor(0xFFE8604A), Palette.RedDeep, SKColors.White),
            "paper" => (Palette.PaperLight, Palette.PaperShade, Palette.Ink),
            "gold" => (Palette.GoldLight, new SKColor(0xFFD2A243), Palette.Ink),
            _ => (new SKColor(0xFF4C5890), Palette.IndigoDeep, SKColors.White),
        };
        if (look.State == "hold")
        {
            (top, bottom, line) = (new SKColor(0xFFD3CEC4), new SKColor(0xFFB9B3A8), new SKColor(0xFF817C76));
        }
        if (pressed)
        {
            (top, bottom) = (Palette.Mix(top, SKColors.Black, 0.18f), Palette.Mix(bottom, SKColors.Black, 0.12f));
        }
        Brush.Fill(canvas, disc, top, bottom);
        using var ring = new SKPath();
        ring.AddCircle(area.MidX, y, radius - 4);
        Brush.Line(canvas, ring, look.Tone == "paper" ? Palette.Gold.Fade(0.7f) : Palette.GoldLight.Fade(0.75f), 1.3f);
        if (look.Icon.Length > 0)
        {
            Icons.Draw(canvas, look.Icon, area.MidX, y, radius * 1.12f, line, 2.1f);
        }
        else if (look.Text.Length > 0)
        {
            Brush.Write(canvas, look.Text, area.MidX, y, radius * 0.6f, line, Brush.Letters.STRONG, radius * 1.6f);
        }
    }

    /// <summary>A page arrow that stands free on any picture.</summary>
    private static void Arrow(SKCanvas canvas, Look look, SKRect area)
    {
        var icon = look.Icon.Length > 0 ? look.Icon : "right";
        var size = MathF.Min(area.Width, area.Height) * 0.74f;
        if (look.State != "on")
        {
            Icons.Draw(canvas, icon, area.MidX, area.MidY + 3, size, new SKColor(0x66000020), 5.5f);
        }
        Icons.Draw(canvas, icon, area.MidX, area.MidY, size, Palette.IndigoDeep, 5.5f);
        Icons.Draw(canvas, icon, area.MidX, area.MidY, size, look.State == "on" ? Palette.Gold : Palette.GoldLight, 2.8f);
    }

    private static void CheckBox(SKCanvas canvas, Look look, SKRect area)
    {
        var side = MathF.Min(area.Width, area.Height) - 8;
        var r = SKRect.Create(area.MidX - side / 2, area.MidY - side / 2, side, side);
        using var box = Brush.Round(r, side * 0.16f);
        Brush.Fill(canvas, box, SKColors.White, Palette.Paper);
        Brush.Line(canvas, box, look.State == "on" ? Palette.Gold : Palette.Indigo, side * 0.06f);
        if (look.State == "act")
        {
            Icons.Draw(canvas, "check", area.MidX, area.MidY, side * 0.92f, Palette.Red, 4);
        }
    }

    private static void Tick(SKCanvas canvas, Look look, SKRect area)
        => Icons.Draw(canvas, "check", area.MidX, area.MidY, MathF.Min(area.Width, area.Height) * 0.86f, Color(look, Palette.Red), 4);
}
