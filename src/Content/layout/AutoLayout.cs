/*
 * Drafts the layout of a screen in two passes. Place first gives each layer its size, picture,
 * look and font size, then sorts the screen into a shape by its name and note, and hands the
 * layers without a position to Bar, Cell or Fill. These work on a shrinking list: each step places
 * the layers it knows, through Put, and takes them out, so the order of the steps decides who gets
 * the room. Captions must follow the placing of the buttons, because texts are laid on buttons
 * that already stand.
 */
using System.Text.RegularExpressions;

namespace Content.Layout;

/// <summary>
/// Places what nobody has placed: bars along the edges, dialogs as a window with its buttons below, cells as an icon with lines of text
/// beside it. A first draft of every screen; a row with a position of its own is left alone.
/// </summary>
public static partial class AutoLayout
{
    private enum Shape { SCREEN, TITLE, FOOT, DIALOG, CELL, ICON, BACKGROUND }

    /// <summary>
    /// The first match wins, so the order matters: "ConfirmSheet" is a cell although it contains
    /// "Confirm", and "DialogTitle" is a dialog, not a title bar.
    /// </summary>
    private static Shape ShapeOf(ScreenFile.Block block)
    {
        var name = block.Name;
        return name.Contains("Bg", StringComparison.Ordinal) || name is "Terms" or "NovelWipe" ? Shape.BACKGROUND
            : IconName().IsMatch(name) ? Shape.ICON
            : CellName().IsMatch(name) || CellNote().IsMatch(block.Note) ? Shape.CELL
            : DialogName().IsMatch(name) || block.Note.Contains("dialog", StringComparison.Ordinal) && !block.Note.Contains("dialogs", StringComparison.Ordinal) ? Shape.DIALOG
            : TitleName().IsMatch(name) ? Shape.TITLE
            : FootName().IsMatch(name) ? Shape.FOOT : Shape.SCREEN;
    }

    /// <summary>Of the design: the whole screen, or of a cell what its content needs.</summary>
    public static (float W, float H) SizeOf(ScreenFile.Block block)
    {
        switch (ShapeOf(block))
        {
            case Shape.ICON:
                return (160, 160);
            case Shape.CELL:
                var texts = block.Rows.Count(row => row.Words is ["text", ..]);
                var icons = block.Rows.Count(row => row.Words is [var use, ..] && use.StartsWith("nested", StringComparison.Ordinal));
                // A cell with up to two texts and nothing nested is a low row; a nested player
                // needs the height of 176, and three or more texts alone get 132.
                return icons == 0 && texts <= 2 ? (1100, 92) : (1180, icons > 0 ? 176 : 132);
            default:
                return (1920, 1080);
        }
    }

    /// <summary>
    /// Sizes of nested screens are read from "all", so these must be known before this runs. Anchor
    /// and Enter are filled in only where the screen gives none.
    /// </summary>
    public static void Place(Screen screen, IReadOnlyDictionary<string, Screen> all)
    {
        var captions = screen.Layers.Where(layer => layer.Is("text")).Select(layer => Caption(layer.Name)).ToHashSet();
        foreach (var layer in screen.Layers)
        {
            // Size and picture must be settled before AutoLook chooses, and all sizes before
            // anything is placed, since the placing adds up widths.
            Nested(layer, all);
            Match(layer, screen);
            AutoLook.Choose(layer, screen, layer.Look.Label.Length == 0 && captions.Contains(Caption(layer.Name)));
            if (layer.Is("text") && layer.FontSize == 0)
            {
                layer.FontSize = layer.Name.StartsWith("TextTitle", StringComparison.Ordinal) ? 38 : layer.Name.Contains("Caution", StringComparison.Ordinal) || layer.Name.Contains("Sub", StringComparison.Ordinal) ? 26 : 30;
            }
        }
        var shape = ShapeOf(screen.Block);
        // Layers with a position of their own stay out of this list, but they still serve as
        // buttons for Captions.
        var free = screen.Layers.Where(layer => !layer.Placed).ToList();
        switch (shape)
        {
            case Shape.BACKGROUND:
                // Put takes over the size only if the layer has no width; a height given without a
                // width is kept.
                free.ForEach(layer => Put(layer, 0, 0, layer.W > 0 ? layer.W : 1920, layer.H > 0 ? layer.H : 1080));
                break;
            case Shape.TITLE:
                Bar(screen, free, 478);
                screen.Anchor = screen.Anchor.Length > 0 ? screen.Anchor : ["top"];
                break;
            case Shape.FOOT:
                Bar(screen, free, -470);
                screen.Anchor = screen.Anchor.Length > 0 ? screen.Anchor : ["bottom"];
                break;
            case Shape.CELL or Shape.ICON:
                Cell(screen, free);
                break;
            case Shape.DIALOG:
                Fill(screen, free, 1080, 760, true);
                break;
            default:
                Fill(screen, free, 1760, 820, false);
                break;
        }
        if (screen.Enter.Length == 0)
        {
            screen.Enter = shape switch
            {
                _ when screen.Block.Sections.Count == 0 => ["none"],       // plays whole, over and over: an entrance would make it blink
                Shape.TITLE => ["top"],
                Shape.FOOT => ["bottom"],
                Shape.DIALOG => ["pop"],
                Shape.BACKGROUND => ["fade"],
                Shape.CELL or Shape.ICON => ["none"],
                _ => ["rise"],
            };
        }
    }

    /// <summary>A nested player needs the full size of what it will hold: the note names it.</summary>
    private static void Nested(Layer layer, IReadOnlyDictionary<string, Screen> all)
    {
        if (!layer.Is("nested") && layer.Use != "area")
        {
            return;
        }
        // Tries each capitalised word of the sample, or else of the note, and takes the first that
        // names a screen that is not Whole.
        foreach (Match match in Names().Matches(layer.Sample.Length > 0 ? layer.Sample : layer.Note))
        {
            if (all.TryGetValue(match.Value, out var inner) && !inner.Whole)
            {
                layer.Sample = layer.Sample.Length > 0 ? layer.Sample : inner.Name;
                if (layer.W == 0)
                {
                    (layer.W, layer.H) = (inner.W, inner.H);
                }
                return;
            }
        }
        // Only nested layers get this fallback. An area without a size stays at 0, by which Fill
        // recognises that it has to size it.
        if (layer.Is("nested") && layer.W == 0)
        {
            (layer.W, layer.H) = (160, 160);
        }
    }

    /// <summary>A switch shows the picture that code compares it with.</summary>
    private static void Match(Layer layer, Screen screen)
    {
        // Leaves alone what already has a picture or a look, and what is neither button nor
        // picture.
        if (layer.Picture.Length > 0 || layer.Look.Kind.Length > 0 || !(layer.Is("button") || layer.Is("picture")) || layer.Is("nested"))
        {
            return;
        }
        var stem = Words.Stem(layer.Name);
        if (stem == "back")
        {
            return;
        }
        foreach (var atlas in screen.Atlases)
        {
            // The same name fits any layer; a button also accepts a picture with the same stem, as
            // long as that picture has no state. The first atlas with a match wins.
            if (Atlases.Find(atlas)?.Named.FirstOrDefault(named => named.Name == layer.Name || layer.Is("button") && named.Look.State.Length == 0 && Words.Stem(named.Name) == stem) is { } picture)
            {
                layer.Picture = picture.Name;
                if (layer.W == 0)
                {
                    (layer.W, layer.H) = (picture.W, picture.H);
                }
                return;
            }
        }
    }

    /// <summary>
    /// Marks the layer as placed. The size is only a proposal: it is used when the layer has no
    /// width, and leaving it out keeps the layer's own.
    /// </summary>
    private static void Put(Layer layer, float x, float y, float w = 0, float h = 0)
    {
        (layer.X, layer.Y, layer.Placed) = (x, y, true);
        if (w > 0 && layer.W == 0)
        {
            (layer.W, layer.H) = (w, h);
        }
    }

    /// <summary>"TextButton1" belongs to "Button1", "TextSale" to "SaleButton".</summary>
    private static string Caption(string name) => CaptionParts().Replace(name, "").ToLowerInvariant() is { Length: > 0 } stem ? stem : name.ToLowerInvariant();

    private static void Captions(List<Layer> free, List<Layer> all)
    {
        // The copy is needed because placed texts are removed from the list inside the loop.
        foreach (var text in free.Where(layer => layer.Is("text")).ToList())
        {
            if (all.Find(layer => layer.Is("button") && !layer.Is("text") && layer.Placed && Caption(layer.Name) == Caption(text.Name)) is { } button)
            {
                Put(text, button.X, button.Y + 3);
                // Dark on light or missing button pictures, white on the others; a colour of its
                // own stays.
                text.Color ??= button.Look.Kind is "plain" or "chip" or "field" || button.Look.Kind == "" ? Style.Palette.Ink : SkiaSharp.SKColors.White;
                free.Remove(text);
            }
        }
        // A "Hold" layer covers the button with the same stem, so it takes over both place and
        // size, even if it had a size.
        foreach (var cover in free.Where(layer => layer.Name.Contains("Hold", StringComparison.Ordinal)).ToList())
        {
            if (all.Find(layer => layer != cover && layer.Placed && layer.Is("button") && Words.Stem(layer.Name) == Words.Stem(cover.Name)) is { } button)
            {
                Put(cover, button.X, button.Y);
                (cover.W, cover.H) = (button.W, button.H);
                free.Remove(cover);
            }
        }
    }

    /// <summary>
    /// Fills a bar from both ends: left and right are the edges of the room still free, and each
    /// layer placed moves one of them inwards.
    /// </summary>
    private static void Bar(Screen screen, List<Layer> free, float y)
    {
        float left = -900, right = 900;
        foreach (var layer in free.Where(layer => layer.Is("button") && layer.Picture != "-").ToList())
        {
            if (Words.Stem(layer.Name) == "back" || layer.Name == "TreasureTitle")
            {
                Put(layer, left + layer.W / 2, y, 104, 104);
                left += layer.W + 20;
            }
            else
            {
                // Half the width before and half after puts the middle in place: two buttons of
                // 200 stand at 800 and 586, with a gap of 14. The first in the list is outermost.
                right -= layer.W / 2;
                Put(layer, right, y);
                right -= layer.W / 2 + 14;
            }
            free.Remove(layer);
        }
        Captions(free, screen.Layers);
        foreach (var layer in free.Where(layer => layer.Is("nested") || layer.Is("picture") && layer.Look.Kind.Length > 0).ToList())
        {
            right -= layer.W / 2;
            Put(layer, right, y);
            right -= layer.W / 2 + 10;
            free.Remove(layer);
        }
        foreach (var layer in free)
        {
            Put(layer, left + 10, y);
            if (layer.Is("text"))
            {
                layer.Across = -1;
                layer.Color ??= SkiaSharp.SKColors.White;
                layer.Edge ??= Style.Palette.IndigoDeep;
                layer.EdgeWidth = layer.EdgeWidth > 0 ? layer.EdgeWidth : 3;
                // Only texts use up room here; other layers left over share the same spot.
                left += 330;
            }
        }
    }

    private static void Cell(Screen screen, List<Layer> free)
    {
        if (free.Count == 0)
        {
            return;     // somebody has thought of everything
        }
        float w = screen.W, h = screen.H, left = -w / 2 + 24, right = w / 2 - 24;
        foreach (var layer in free.Where(layer => layer.Use == "area" || AutoLook.BigFrame().IsMatch(layer.Name) || layer.Name.Contains("Size", StringComparison.Ordinal)).ToList())
        {
            (layer.W, layer.H) = (w, h);
            Put(layer, 0, 0);
            free.Remove(layer);
        }
        // Without a background look, the first placed layer as wide as the cell becomes the sheet.
        // The loop above must run first, as it gives its layers exactly this width.
        if (!screen.Layers.Exists(layer => layer.Look.Kind is "sheet" or "panel" or "cellframe") && screen.Layers.Find(layer => layer.Placed && layer.W == w && layer.Picture.Length == 0 && !layer.Is("text")) is { } ground)
        {
            ground.Look = ground.Look with { Kind = "sheet" };
        }
        foreach (var layer in free.Where(layer => layer.Is("nested")).ToList())
        {
            // Shrinks to the height of the cell but never enlarges: in a cell of 176, a player 320
            // high gets 160 / 320 = 0.5.
            var scale = MathF.Min(1, (h - 16) / MathF.Max(1, layer.H));
            (layer.W, layer.H) = (layer.W * scale, layer.H * scale);
            Put(layer, left + layer.W / 2, 0);
            left += layer.W + 16;
            free.Remove(layer);
        }
        foreach (var layer in free.Where(layer => layer.Is("button")).ToList())
        {
            if (layer.H > h - 8)
            {
                // The width goes first, because its factor needs the old height.
                layer.W *= (h - 12) / layer.H;
                layer.H = h - 12;
            }
            Put(layer, right - layer.W / 2, 0);
            right -= layer.W + 12;
            free.Remove(layer);
        }
        Captions(free, screen.Layers);
        // Reversed, so the text listed last gets the top line.
        var texts = free.Where(layer => layer.Is("text")).Reverse().ToList();
        var lines = texts.Count > 1 ? h > 150 ? 3 : 2 : 1;
        // Rounded up: five texts on three lines need two columns. They fill a column from top to
        // bottom before the next begins.
        var columns = (texts.Count + lines - 1) / Math.Max(1, lines);
        for (var i = 0; i < texts.Count; i++)
        {
            var text = texts[i];
            // In a cell of 176 with three lines the texts stand at about 47.6, 0 and -47.6, and
            // the next line caps their font at 176 / 4 = 44.
            Put(text, left + i / lines * (right - left) / Math.Max(1, columns), ((lines - 1) / 2f - i % lines) * h / (lines + 0.7f));
            text.FontSize = MathF.Min(text.FontSize, h / (lines + 1));
            text.Across = -1;
        }
        var x = right;
        foreach (var layer in free.Where(layer => !layer.Placed))
        {
            // What is left lines up from the right edge near the top. Layers wider than the cell
            // or higher than 0.6 of it are centred in that direction instead.
            Put(layer, layer.W > w ? 0 : x - layer.W / 2, layer.H > h * 0.6f ? 0 : h / 2 - layer.H / 2 - 8);
            x -= layer.W > w ? 0 : layer.W + 6;
        }
    }

    /// <summary>Lists on one side, the rest in rows beside them, buttons at the foot.</summary>
    private static void Fill(Screen screen, List<Layer> free, float w, float h, bool dialog)
    {
        foreach (var layer in free.Where(layer => layer.Look.Kind == "fill" && !layer.Is("mask")).ToList())
        {
            // A fill that is fully opaque is dimmed so that what lies behind it shows; any other
            // alpha is kept.
            layer.Alpha = layer.Alpha == 1 ? 0.6f : layer.Alpha;
            Put(layer, 0, 0);
            free.Remove(layer);
        }
        float y = dialog ? 0 : -20;
        var frame = free.Find(layer => AutoLook.BigFrame().IsMatch(layer.Name));
        if (frame == null && dialog && free.Count > 0 && !screen.Layers.Exists(layer => layer.Look.Kind is "window" or "panel"))
        {
            // A dialog that has neither window nor panel turns its first "Spare" layer into one,
            // even if that layer already had a place.
            frame = screen.Layers.Find(layer => layer.Name.StartsWith("Spare", StringComparison.Ordinal));
        }
        if (frame != null)
        {
            frame.Picture = "";
            frame.Look = frame.Look with { Kind = dialog ? "window" : "panel" };
            (frame.W, frame.H) = (w, h);
            Put(frame, 0, y);
            free.Remove(frame);
        }
        // The room for content inside the frame. A dialog of 1080 by 760 gets -490 to 490 across
        // and 230 down to -280; a screen of 1760 by 820 around -20 gets -830 to 830 and 340 down
        // to -360.
        float left = -w / 2 + 50, right = w / 2 - 50, top = y + h / 2 - (dialog ? 150 : 50), foot = y - h / 2 + (dialog ? 100 : 70);
        if (free.Find(layer => layer.Name.StartsWith("TextTitle", StringComparison.Ordinal)) is { } title)
        {
            Put(title, 0, dialog ? y + h / 2 - 98 : top);
            title.Color ??= dialog ? SkiaSharp.SKColors.White : Style.Palette.Ink;
            // A dialog's title stands above the content room at 282, so only other screens give up
            // 60 for it.
            top -= dialog ? 0 : 60;
            free.Remove(title);
        }
        var buttons = free.Where(layer => layer.Is("button") && layer.Look.Kind is "plain" or "primary" or "secondary").ToList();
        for (var i = 0; i < buttons.Count; i++)
        {
            const int across = 5;
            // The last row may be shorter and is centred by its own count: seven buttons make rows
            // of five and two.
            var in_row = Math.Min(across, buttons.Count - i / across * across);
            var width = MathF.Min(buttons[i].W, (right - left) / in_row - 10);
            buttons[i].W = width;
            // Further rows stack upwards in steps of 100, the first standing at the foot.
            Put(buttons[i], (i % across - (in_row - 1) / 2f) * (width + 24), foot + i / across * 100);
            free.Remove(buttons[i]);
        }
        // Lifts the foot above the buttons: by 70 for one row, by 170 for two. Without buttons it
        // sinks by 30.
        foot += (buttons.Count + 4) / 5 * 100 - 30;
        Captions(free, screen.Layers);
        var areas = free.Where(layer => layer.Use == "area" && layer.W == 0).ToList();
        var lists = areas.Where(layer => ListName().IsMatch(layer.Name)).ToList();
        foreach (var area in areas.Except(lists))
        {
            Put(area, 0, 0, 300, 120);
            free.Remove(area);
        }
        var rest = free.Where(layer => layer.Use != "area" && !layer.Is("mask") && (layer.W > 0 || layer.Is("text"))).Reverse().ToList();
        for (var i = 0; i < lists.Count; i++)
        {
            // Beside more than three other layers a list gets 62 percent of the width at the
            // right, otherwise all of it. Several lists share the same place.
            var width = rest.Count > 3 && !dialog ? (right - left) * 0.62f : right - left;
            Put(lists[i], right - width / 2, (top + foot) / 2, width, top - foot);
            free.Remove(lists[i]);
        }
        if (lists.Count > 0 && rest.Count > 3 && !dialog)
        {
            // Takes 64 percent away, 2 more than the list uses, which leaves a gap between the
            // two.
            right -= (right - left) * 0.64f;
        }
        // Three or more tall players whose names differ only in the number at the end form one
        // row. ToList is needed because the loop removes from rest.
        foreach (var row in rest.Where(layer => layer.Is("nested") && layer.H > 300).GroupBy(layer => layer.Name.TrimEnd('0', '1', '2', '3', '4', '5', '6', '7', '8', '9')).Where(row => row.Count() > 2).ToList())
        {
            var many = row.OrderBy(layer => layer.Number).ToList();
            // Too many for the width overlap: five of 400 in a width of 1660 stand 332 apart
            // instead of 420.
            var step = MathF.Min(many[0].W + 20, (right - left) / many.Count);
            for (var i = 0; i < many.Count; i++)
            {
                Put(many[i], (left + right) / 2 + (i - (many.Count - 1) / 2f) * step, top - many[i].H / 2);
                rest.Remove(many[i]);
            }
            top -= many[0].H;
        }
        Flow(rest, left, right, top, foot);
        foreach (var mask in free.Where(layer => layer.Is("mask")))
        {
            // A mask covers the first list exactly, or the middle of the frame if there is none.
            var list = lists.FirstOrDefault();
            (mask.W, mask.H) = (list?.W ?? w - 100, list?.H ?? h - 200);
            Put(mask, list?.X ?? 0, list?.Y ?? y);
        }
        // Reached only by bars that Flow did not take, those without a width; they stand just
        // right of the list.
        foreach (var bar in free.Where(layer => !layer.Placed && layer.Name.Contains("Bar", StringComparison.Ordinal)))
        {
            var list = lists.FirstOrDefault();
            Put(bar, (list?.X ?? 0) + (list?.W ?? w) / 2 + 16, list?.Y ?? y, 12, list?.H ?? h - 200);
        }
        foreach (var layer in free.Where(layer => !layer.Placed))
        {
            Put(layer, 0, 0, 160, 60);
        }
    }

    /// <summary>Rows from the top, each centred; texts count as wide as their usual content.</summary>
    private static void Flow(List<Layer> layers, float left, float right, float top, float foot)
    {
        var row = new List<(Layer Layer, float W, float H)>();
        var y = top;
        void Close()
        {
            if (row.Count == 0)
            {
                return;
            }
            var high = row.Max(item => item.H);
            var x = (left + right) / 2 - row.Sum(item => item.W) / 2;
            foreach (var (layer, w, _) in row)
            {
                // Rows that would sink below the foot all stay at 20 above it, on top of each
                // other.
                Put(layer, x + w / 2, MathF.Max(foot + 20, y - high / 2));
                x += w;
            }
            y -= high;
            row.Clear();
        }
        foreach (var layer in layers)
        {
            // In a dialog 980 wide, three usual texts of 300 fit in a row at -300, 0 and 300, and
            // a fourth starts a new one.
            var (w, h) = layer.Is("text") ? (MathF.Min(right - left, layer.Name.Contains("Main", StringComparison.Ordinal) ? 2000 : 300), layer.FontSize * (layer.Name.Contains("Main", StringComparison.Ordinal) ? 4 : 1.6f)) : (layer.W + 16, layer.H + 14);
            // A layer wider than the room gets a row to itself, since closing an empty row does
            // nothing.
            if (row.Sum(item => item.W) + w > right - left)
            {
                Close();
            }
            row.Add((layer, w, h));
        }
        Close();
    }

    /// <summary>
    /// Matches the whole name, unlike the cell, title and foot patterns, which are tied only to its
    /// end.
    /// </summary>
    [GeneratedRegex("^(Icon(Chara|Item|Skill|Campaign)[0-9]*|ListChara|ListSeal|ItemIcon|.*Knob|Slider(Bar|Tab)?|ItemSliderBar|BattleUnitIcon|BattleSupportIcon|Btn[A-Za-z]*Icon)$")]
    private static partial Regex IconName();

    [GeneratedRegex("(Sheet[0-9]?|Cell[A-Za-z]{0,5}|ListItem|ItemSheet[0-9]?|ListIndex|Index|Inedx|PresentItem(Short)?|List(Clear|Next)|MyChat(Stamp)?|OtherChat(Stamp)?|ChatUnread|ChatSystemMessage|MissionList|Talker|LogLine)$")]
    private static partial Regex CellName();

    [GeneratedRegex("^(row|cell|list row|board row)")]
    private static partial Regex CellNote();

    /// <summary>
    /// Matches anywhere in the name except for "Ditail", which must begin it. Cells and icons are
    /// tested before.
    /// </summary>
    [GeneratedRegex("(Dialog|Dialgo|Dialig|Confirm|SortState|SortSub|SortMain|^Ditail|NarrowDown|StorySort|ItemSort|CardListSort|BattleMenu|UserSetting|TakeOver|SignUp|Output|SysWindow)")]
    private static partial Regex DialogName();

    [GeneratedRegex("(Title[0-9]?|Upper)$")]
    private static partial Regex TitleName();

    [GeneratedRegex("(Bottom|Buttom|Footer|Button[0-9]?)$")]
    private static partial Regex FootName();

    /// <summary>
    /// Tells the areas that Fill stretches into lists from those that get a small default size.
    /// </summary>
    [GeneratedRegex("(List|Scroll).*Area$|^ScrollSpace|ListArea|^(Main|Sub)ListArea")]
    private static partial Regex ListName();

    /// <summary>
    /// At least five characters, so short capitalised words in a note are not looked up as screens.
    /// </summary>
    [GeneratedRegex("[A-Z][A-Za-z0-9]{4,}")]
    private static partial Regex Names();

    /// <summary>
    /// "Button" goes only before a capital or at the end, so "Button1" keeps its name and stays
    /// distinct from "Button2".
    /// </summary>
    [GeneratedRegex("^Text|Button(?=[A-Z]|$)|^Btn")]
    private static partial Regex CaptionParts();
}
