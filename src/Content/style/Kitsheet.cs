/*
 * Writes three kinds of overview sheet as PNG files, for looking at drawn art side by side.
 * WriteGallery lays pictures picked by the start of their name into an even grid, while
 * WritePictures and Write let pieces of unlike size flow from left to right like words in a
 * paragraph. That flow runs on three numbers: x and y are the next free corner, row is the
 * greatest height in the present line. The methods share no state, and each draws its whole sheet
 * before it opens the file at path, which is then overwritten.
 */
using SkiaSharp;

namespace Content.Style;

/// <summary>All parts of the kit on one picture, to judge them side by side.</summary>
public static class Kitsheet
{
    /// <summary>Pictures of the gallery whose names begin so.</summary>
    public static void WriteGallery(string beginning, string path)
    {
        // Holds functions, not bitmaps, so that a picture is drawn only when its turn comes and is
        // disposed before the next one. The gallery gives at most 64 pictures, the things have no
        // such limit, and names are compared exactly, upper and lower case apart.
        List<Func<SKBitmap>> art =
        [
            .. Gallery.All.Where(art => art.Name.StartsWith(beginning, StringComparison.Ordinal)).Take(64).Select(static art => (Func<SKBitmap>)(() => art.Draw(false))),
            .. Stories.Thing.All.Where(thing => thing.Asset.StartsWith(beginning, StringComparison.Ordinal)).Select(static thing => (Func<SKBitmap>)thing.Draw),
        ];
        // Drawn here only for its measures, and drawn again as number 0 in the loop. At least one
        // name has to match, as the index throws on an empty list.
        using var first = art[0]();
        // More than 24 pictures get 8 columns if the first is upright or square. Otherwise more
        // than 6 get 4 columns, and fewer get 2. So 30 pictures of 300x400 stand in 8 columns, 30
        // of 1920x1080 in 4.
        var columns = art.Count > 24 && first.Width <= first.Height ? 8 : art.Count > 6 ? 4 : 2;
        // The first picture's shape sets the height of all rows: in 4 columns of 480, a first
        // picture of 1920x1080 gives rows of 270. Beginnings with "Thing" get square cells
        // whatever the first one measures.
        var row = 1920f / columns * (beginning.StartsWith("Thing", StringComparison.Ordinal) ? 1 : first.Height / (float)first.Width);
        // Adding columns - 1 before the whole-number division rounds the rows up: 10 pictures in 4
        // columns make 13 / 4 = 3 rows, so 810 pixels at a row height of 270.
        using var bitmap = new SKBitmap(1920, (int)((art.Count + columns - 1) / columns * row));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(new SKColor(0xFF8E9CA2));
        float side = 1920f / columns;
        for (var i = 0; i < art.Count; i++)
        {
            using var picture = art[i]();
            using var image = SKImage.FromBitmap(picture);
            // The smaller factor keeps the shape and leaves 10 free in the column. A picture of
            // 1920x1080 in a column of 480 becomes 470 wide and about 264 high. Small pictures are
            // enlarged by the same rule.
            var scale = MathF.Min((side - 10) / picture.Width, (side - 10) / picture.Height);
            // The remainder gives the column and the whole-number quotient the row, so picture 5
            // of a sheet with 4 columns stands second in the second row. The quotient must be
            // taken before the multiplication by the fractional row.
            canvas.DrawImage(image, SKRect.Create(i % columns * side, i / columns * row, picture.Width * scale, picture.Height * scale), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }
        using var file = File.Create(path);
        bitmap.Encode(file, SKEncodedImageFormat.Png, 100);
    }

    /// <summary>The named pictures of all atlases, small ones in full size.</summary>
    public static void WritePictures(string path, bool english, int skip)
    {

        // The sheet has a fixed size and cuts off whatever lies outside it; a larger skip pushes
        // the start out at the top and brings later atlases into view.
        using var bitmap = new SKBitmap(2000, 2400);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(new SKColor(0xFFA9B4B8));
        float x = 10, y = 10 - skip, row = 0;
        foreach (var atlas in Layout.Atlases.All)
        {
            // The count is tested first because the second test reads entry 0. Only that entry's
            // width decides whether the atlas is left out.
            if (atlas.Named.Count == 0 || atlas.Named[0].W == 1920)
            {
                continue;
            }
            (x, y, row) = (10, y + row + 10, 0);
            // The atlas name stands in the left margin, and its pictures begin 180 further right,
            // at x = 190. Lines that wrap return to the same 190, which keeps the margin free for
            // names.
            Brush.Write(canvas, atlas.Name, x, y + 12, 20, SKColors.Black, Brush.Letters.STRONG, align: SKTextAlign.Left);
            x += 180;
            foreach (var picture in atlas.Named)
            {
                // The cap of 1 stops small pictures from being enlarged; larger ones shrink to fit
                // within 260x130.
                var scale = MathF.Min(1, MathF.Min(260 / picture.W, 130 / picture.H));
                // Tested before drawing, with the scaled width, so that a picture moves to the
                // next line whole.
                if (x + picture.W * scale > 1990)
                {
                    (x, y, row) = (190, y + row + 4, 0);
                }
                // A look without a kind has nothing to draw. Its name is then written in red and
                // its note goes to the console, but it still takes up its room in the line.
                if (picture.Look.Kind.Length > 0)
                {
                    // The listed size and the language asked for replace those in the look. The
                    // kit draws at full size and the shrinking happens on the sheet, so what is
                    // judged is the real drawing.
                    using var drawn = Kit.Draw(picture.Look with { W = picture.W, H = picture.H, English = english });
                    using var image = SKImage.FromBitmap(drawn);
                    canvas.DrawImage(image, SKRect.Create(x, y, picture.W * scale, picture.H * scale), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
                }
                else
                {
                    Console.WriteLine($"{atlas.Name} {picture.Name}: {picture.Note}");
                    Brush.Write(canvas, picture.Name, x, y + 20, 14, SKColors.Red, Brush.Letters.MEDIUM, align: SKTextAlign.Left);
                }
                x += picture.W * scale + 6;
                row = MathF.Max(row, picture.H * scale);
            }
        }
        using var file = File.Create(path);
        bitmap.Encode(file, SKEncodedImageFormat.Png, 100);
    }

    /// <summary>
    /// Draws a fixed list of kit parts over a sample scene. The order of the Put calls is the
    /// layout: each part starts where the one before ended, so adding or resizing one moves those
    /// after it. The sheet does not grow with the list, and parts beyond 3900 down are cut off, so
    /// its height must be raised along with long additions.
    /// </summary>
    public static void Write(string path)
    {
        using var bitmap = new SKBitmap(1920, 3900);
        using var canvas = new SKCanvas(bitmap);
        canvas.DrawBitmap(Kit.Draw(new Look { Kind = "scene", W = 1920, H = 1080, Icon = "hills", Tone = "day" }), 0, 0);
        // Plain ground below the scene. The parts start at y = 20, so the first lines of them lie
        // on the scene and show how they look on a picture.
        canvas.DrawRect(new SKRect(0, 1080, 1920, 3900), new SKPaint { Color = new SKColor(0xFFB9C6C9) });
        float x = 20, y = 20, row = 0;
        // Draws one part, places it at the next free corner and moves x and row on. It changes the
        // variables of the surrounding method.
        void Put(string kind, float w, float h, string icon = "", string label = "", string tone = "", string state = "", bool english = false)
        {
            // Window, panel and dark leave x at 1630. A sheet of 520 would end at 2150, past 1900,
            // so it opens a new line at y = 20 + 520 + 8 = 548.
            if (x + w > 1900)
            {
                (x, y, row) = (20, y + row + 8, 0);
            }
            using var picture = Kit.Draw(new Look { Kind = kind, W = w, H = h, Icon = icon, Label = label, Tone = tone, State = state, English = english });
            canvas.DrawBitmap(picture, x, y);
            (x, row) = (x + w + 10, MathF.Max(row, h));
        }
        Put("window", 900, 520);
        Put("panel", 420, 260);
        Put("dark", 260, 200);
        Put("sheet", 520, 130);
        Put("sheet", 520, 130, state: "act");
        Put("band", 520, 84, label: "編成|Team", icon: "cards");
        Put("plate", 460, 60, label: "第三章|Chapter 3");
        foreach (var kind in new[] { "primary", "secondary", "plain", "golden" })
        {
            foreach (var state in new[] { "", "on", "hold" })
            {
                // Only the pressed state is lettered in English, so one run of three buttons shows
                // both halves of the label.
                Put(kind, 280, 96, "check", "決定|OK", state: state, english: state == "on");
            }
        }
        foreach (var state in new[] { "", "act", "hold" })
        {
            Put("chip", 190, 68, "sword", "攻撃力|Attack", state: state);
            Put("tab", 220, 76, "cards", "カード|Cards", state: state);
        }
        foreach (var tone in new[] { "", "red", "paper", "gold" })
        {
            Put("round", 96, 96, "gear", tone: tone);
        }
        Put("arrow", 80, 110, "left");
        Put("arrow", 80, 110, "right", state: "on");
        Put("secondary", 170, 170, "swords", "クエスト|Quests");
        Put("plain", 170, 170, "cards", "編成|Team");
        foreach (var tone in new[] { "r", "sr", "ssr" })
        {
            Put("frame", 160, 160, tone: tone);
            Put("rarity", 120, 56, tone: tone);
        }
        Put("slot", 160, 160, "plus");
        Put("slot", 160, 160, "lock", tone: "dark");
        Put("shut", 160, 160, label: "信頼|Trust");
        Put("cursor", 160, 160);
        foreach (var (tone, icon) in new[] { ("day", "sun"), ("twilight", "halfsun"), ("night", "moon"), ("", "front"), ("gold", "crown"), ("green", "check"), ("paper", "lock") })
        {
            Put("mark", 56, 56, icon, tone: tone);
        }
        Put("badge", 48, 48);
        Put("label", 130, 38, label: "NEW", tone: "red");
        Put("label", 130, 38, label: "開催中|Open", tone: "gold");
        Put("stars", 200, 40, tone: "4");
        Put("star", 48, 48);
        Put("star", 48, 48, tone: "empty");
        Put("gauge", 240, 20);
        Put("gaugebase", 250, 28);
        Put("checkbox", 56, 56);
        Put("checkbox", 56, 56, state: "act");
        Put("emblem", 110, 110, tone: "day");
        Put("emblem", 110, 110, tone: "twilight");
        Put("emblem", 110, 110, tone: "night");
        Put("blot", 180, 180, tone: "2");
        Put("stamp", 130, 130);
        Put("coin", 64, 64);
        Put("coin", 64, 64, tone: "gem");
        Put("knob", 56, 56);
        Put("dot", 28, 28);
        Put("dot", 28, 28, state: "act");
        Put("headline", 620, 140, label: "新しい空|New Sky");
        Put("digit", 56, 72, label: "7", tone: "damage");
        Put("digit", 56, 72, label: "8", tone: "critical");
        Put("digit", 56, 72, label: "9", tone: "heal");
        Put("digit", 56, 72, label: "5");
        Put("field", 420, 72, "pen");
        Put("well", 300, 110);
        foreach (var tone in new[] { "", "lit" })
        {
            Put("storey", 420, 120, tone: tone);
        }
        Put("storey", 420, 120, state: "act");
        Put("storey", 420, 120, state: "hold");
        Put("timber", 90, 260);
        Put("timber", 420, 70, tone: "#6B4A3A");
        Put("koto", 600, 200);
        Put("bridge", 90, 110);
        Put("planks", 420, 160);
        Put("candle", 30, 160);
        Put("flame", 80, 110);
        Put("votive", 250, 290);
        Put("votive", 250, 290, state: "act");
        Put("cord", 24, 150);
        Put("cord", 300, 20);
        Put("signboard", 460, 130, label: "朝凪の会|Morning Calm");
        Put("tablet", 260, 70, label: "部長|Leader");
        Put("tablet", 260, 70, state: "hold");
        Put("tablet", 80, 200);
        Put("drawer", 220, 230);
        Put("drawer", 220, 230, state: "hold");
        Put("noren", 230, 90, label: "道具|Items");
        Put("noren", 230, 90, label: "道具|Items", state: "act");
        Put("tag", 240, 76, label: "1200");
        Put("streamer", 80, 260);
        Put("enso", 260, 260);
        Put("painted", 200, 200);
        Put("painted", 200, 200, state: "hold");
        Put("painted", 230, 230, state: "act");
        Put("parcel", 130, 130, tone: "red");
        Put("parcel", 130, 130, "star");
        Put("cloth", 520, 260);
        Put("missive", 320, 300, "mail");
        Put("handscroll", 720, 260);
        Put("inkland", 720, 120);
        Put("rolled", 520, 90);
        Put("rolled", 520, 90, state: "act");
        Put("nobori", 190, 420);
        Put("kosatsu", 480, 240);
        Put("casement", 240, 170, tone: "lit");
        Put("casement", 240, 170);
        Put("shoji", 320, 240);
        Put("tray", 190, 190);
        Put("goldleaf", 300, 420);
        Put("sheet", 420, 110);
        Put("bare", 420, 110, "lock");
        Put("unwritten", 720, 80, "cards");
        // Each icon takes 54 across, so a full line holds 35 of them, and the sheet needs more
        // height as the list of names grows.
        foreach (var name in Icons.Names)
        {
            Put("icon", 44, 44, name);
        }
        using var file = File.Create(path);
        bitmap.Encode(file, SKEncodedImageFormat.Png, 100);
    }
}
