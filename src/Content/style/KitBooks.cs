using SkiaSharp;

namespace Content.Style;

/// <summary>The archive's books: bound with thread along the right edge, their title on a slip of paper.</summary>
public static partial class Kit
{
    /// <summary>A book that faces us, to be touched. The icon names the place on its cover, the tone the sky or, as a card's number, who stands there.</summary>
    private static void Volume(SKCanvas canvas, Look look, SKRect area)
    {
        var pressed = look.State == "on";
        var r = new SKRect(area.Left + 12, area.Top + 8, area.Right - 14, area.Bottom - 12);
        if (pressed)
        {
            r.Offset(0, 4);
        }
        var is_person = char.IsDigit(look.Tone.FirstOrDefault());
        var sky = Sky.Find(look.Tone);
        var cloth = is_person ? Palette.Violet : look.Icon == "field" ? Palette.Green : sky.Deep;
        using (var pages = new SKPath())
        {
            pages.AddRect(new SKRect(r.Left + 5, r.Top + 6, r.Right + 6, r.Bottom + 6));
            Brush.Shadow(canvas, pages, pressed ? 6 : 12, pressed ? 3 : 9, 0.5f);
            Brush.Fill(canvas, pages, Palette.PaperShade, Palette.PaperEdge);
        }
        using var cover = new SKPath();
        cover.AddRect(r);
        Brush.Fill(canvas, cover, Palette.Mix(cloth, SKColors.White, pressed ? 0 : 0.1f), Palette.Mix(cloth, SKColors.Black, 0.38f));
        Weave(canvas, r);

        var spine = r.Width * 0.1f;
        var picture = new SKRect(r.Left + 16, r.Top + 16, r.Right - spine - 10, r.Bottom - 16);
        canvas.Save();
        using (var window = Brush.Card(picture, 18))
        {
            canvas.ClipPath(window, SKClipOperation.Intersect, true);
        }
        canvas.Translate(picture.Left, picture.Top);
        Scenery.Draw(canvas, new Look { Icon = look.Icon, Tone = is_person ? "twilight" : look.Tone }, new SKRect(0, 0, picture.Width, picture.Height));
        if (is_person)
        {
            canvas.Translate(picture.Width * -0.06f, picture.Height * 0.2f);
            Portraits.Bust(canvas, look, new SKRect(0, 0, picture.Width * 1.34f, picture.Height * 0.86f));
        }
        canvas.Restore();
        using (var window = Brush.Card(picture, 18))
        {
            Brush.Leaf(canvas, window, 2.5f);
        }
        Thread(canvas, new SKRect(r.Right - spine, r.Top, r.Right, r.Bottom));
        Slip(canvas, look, new SKRect(picture.Left + 16, picture.Top - 6, picture.Left + 16 + r.Width * 0.2f, picture.Top + r.Height * 0.6f));
        if (pressed)
        {
            Brush.Fill(canvas, cover, Palette.Ink.Fade(0.2f));
        }
    }

    /// <summary>The paper with the title: in Japanese from top to bottom, in English along the book.</summary>
    private static void Slip(SKCanvas canvas, Look look, SKRect r)
    {
        using var slip = new SKPath();
        slip.AddRect(r);
        Brush.Shadow(canvas, slip, 4, 3, 0.4f);
        Brush.Washi(canvas, slip, Palette.PaperLight, Palette.Paper);
        using (var edge = new SKPath())
        {
            edge.AddRect(Inset(r, 5));
            Brush.Line(canvas, edge, Palette.Ink.Fade(0.7f), 1.5f);
        }
        var room = r.Height - 36;
        if (look.English)
        {
            canvas.Save();
            canvas.Translate(r.MidX, r.MidY);
            canvas.RotateDegrees(90);
            Brush.Write(canvas, look.Text, 0, 0, r.Width * 0.56f, Palette.Ink, Brush.Letters.STRONG, room);
            canvas.Restore();
            return;
        }
        var size = MathF.Min(r.Width * 0.66f, room / look.Text.Length);
        for (var i = 0; i < look.Text.Length; i++)
        {
            Brush.Write(canvas, look.Text[i].ToString(), r.MidX, r.MidY + (i - (look.Text.Length - 1) / 2f) * MathF.Min(size * 1.2f, room / look.Text.Length), size, Palette.Ink);
        }
    }

    /// <summary>A book's back in a list: cloth and thread; the tone is the cloth's.</summary>
    private static void Binding(SKCanvas canvas, Look look, SKRect area)
    {
        using var cloth = new SKPath();
        cloth.AddRect(area);
        var color = Color(look, Palette.Indigo);
        Brush.Fill(canvas, cloth, Palette.Mix(color, SKColors.White, 0.08f), Palette.Mix(color, SKColors.Black, 0.35f));
        Weave(canvas, area);
        Thread(canvas, new SKRect(area.Left, area.Top, area.Right - 4, area.Bottom));
        using var edge = new SKPath();
        edge.AddRect(new SKRect(area.Right - 3, area.Top, area.Right, area.Bottom));
        Brush.Fill(canvas, edge, Palette.GoldLight, Palette.Gold);
    }

    /// <summary>The open album: a page of dark paper for cards, with a faint cloud in its corner, over the pages below and the cover's cloth.</summary>
    private static void Album(SKCanvas canvas, Look look, SKRect area)
    {
        var r = new SKRect(area.Left + 8, area.Top + 6, area.Right - 8, area.Bottom - 14);
        var cloth = Color(look, Palette.RedDeep);
        using (var cover = new SKPath())
        {
            cover.AddRect(r);
            Brush.Shadow(canvas, cover, 9, 7, 0.5f);
            Brush.Fill(canvas, cover, Palette.Mix(cloth, SKColors.White, 0.06f), Palette.Mix(cloth, SKColors.Black, 0.4f));
            Brush.Leaf(canvas, cover, 2);
        }
        for (var i = 3; i > 0; i--)
        {
            using var below = new SKPath();
            below.AddRect(new SKRect(r.Left + 8, r.Top + 8, r.Right - 14 + i * 3, r.Bottom - 14 + i * 3));
            Brush.Fill(canvas, below, i % 2 == 0 ? Palette.PaperShade : Palette.PaperEdge);
        }
        var page = new SKRect(r.Left + 8, r.Top + 8, r.Right - 14, r.Bottom - 14);
        using var paper = new SKPath();
        paper.AddRect(page);
        Brush.Fill(canvas, paper, new SKColor(0xFF343C6C), new SKColor(0xFF1D2247));
        canvas.Save();
        canvas.ClipPath(paper, SKClipOperation.Intersect, true);
        PageCloud(canvas, page.Right, page.Bottom);
        canvas.Restore();
    }

    /// <summary>Bands of mist that grow out of the right lower corner, as painters cover what they leave out.</summary>
    private static void PageCloud(SKCanvas canvas, float right, float bottom)
    {
        const float BAND = 30;
        ReadOnlySpan<float> lengths = [150, 112, 132, 60];
        using var cloud = new SKPath();
        for (var i = 0; i < lengths.Length; i++)
        {
            var low = bottom - i * (BAND - 1);
            using var band = Brush.Round(new SKRect(right - lengths[i], low - BAND, right + BAND, low), BAND / 2);
            cloud.AddPath(band);
        }
        Brush.Fill(canvas, cloud, SKColors.White.Fade(0.09f), SKColors.White.Fade(0.04f));
    }

    /// <summary>A slip at the left edge of a book that leads to one of its pages.</summary>
    private static void Marker(SKCanvas canvas, Look look, SKRect area)
    {
        var act = look.State == "act";
        var r = new SKRect(area.Left + (act ? 4 : 22), area.Top + 4, area.Right, area.Bottom - 8);
        const float CORNER = 14;
        using var body = new SKPath();
        body.MoveTo(r.Right, r.Top);
        body.LineTo(r.Right, r.Bottom);
        body.LineTo(r.Left + CORNER, r.Bottom);
        body.ArcTo(new SKRect(r.Left - CORNER, r.Bottom - CORNER, r.Left + CORNER, r.Bottom + CORNER), 0, -90, false);
        body.LineTo(r.Left, r.Top + CORNER);
        body.ArcTo(new SKRect(r.Left - CORNER, r.Top - CORNER, r.Left + CORNER, r.Top + CORNER), 90, -90, false);
        body.Close();
        Brush.Shadow(canvas, body, 4, 3, 0.4f);
        if (look.State == "hold")
        {
            Brush.Fill(canvas, body, new SKColor(0xFFF4EEE0), new SKColor(0xFFEDE5D3));
            Brush.Line(canvas, body, Palette.Ink.Fade(0.55f), 1.6f);
            Caption(canvas, look, new SKRect(r.Left + 8, r.Top, r.Right, r.Bottom), Palette.Ink);
            return;
        }
        Brush.Fill(canvas, body, act ? Palette.PaperLight : new SKColor(0xFF4A5488), act ? Palette.Paper : Palette.IndigoDeep);
        if (act)
        {
            using var sun = new SKPath();
            sun.AddRect(new SKRect(r.Left + 7, r.Top + 18, r.Left + 11, r.Bottom - 18));
            Brush.Fill(canvas, sun, Palette.Gold);
        }
        Caption(canvas, look, new SKRect(r.Left + 8, r.Top, r.Right, r.Bottom), act ? Palette.Ink : SKColors.White);
    }

    /// <summary>A board to stand books on: lacquer with a leaf of gold along its edge.</summary>
    private static void Shelf(SKCanvas canvas, Look look, SKRect area)
    {
        var top = area.Height * 0.42f;
        using var board = new SKPath();
        board.AddRect(new SKRect(area.Left, area.Top, area.Right, area.Top + top));
        Brush.Fill(canvas, board, new SKColor(0xFF7A3B34), new SKColor(0xFF4E2028));
        using var front = new SKPath();
        front.AddRect(new SKRect(area.Left, area.Top + top, area.Right, area.Bottom));
        Brush.Fill(canvas, front, new SKColor(0xFF3A1A26), new SKColor(0xFF1C0F1E));
        using var leaf = new SKPath();
        leaf.AddRect(new SKRect(area.Left, area.Top + top - 2, area.Right, area.Top + top + 3));
        Brush.Fill(canvas, leaf, Palette.GoldLight, Palette.GoldDeep);
    }

    /// <summary>Cloth shimmers in fine rows.</summary>
    private static void Weave(SKCanvas canvas, SKRect r)
    {
        using var paint = new SKPaint { Color = SKColors.White.Fade(0.05f) };
        for (var y = r.Top + 3; y < r.Bottom; y += 6)
        {
            canvas.DrawRect(new SKRect(r.Left, y, r.Right, y + 2), paint);
        }
    }

    /// <summary>Four stitches and the thread between them.</summary>
    private static void Thread(SKCanvas canvas, SKRect r)
    {
        const int STITCHES = 4;
        using var thread = new SKPath();
        thread.MoveTo(r.Left, r.Top);
        thread.LineTo(r.Left, r.Bottom);
        for (var i = 0; i < STITCHES; i++)
        {
            var y = r.Top + r.Height * (i + 0.5f) / STITCHES;
            thread.MoveTo(r.Left, y);
            thread.LineTo(r.Right, y);
        }
        Brush.Line(canvas, thread, Palette.GoldLight.Fade(0.85f), 2.4f);
    }
}
