using System.Text.RegularExpressions;
using Content;
using Content.Layout;
using Content.Master;
using Content.Style;

namespace Tests.Content;

/// <summary>
/// What a player would see go wrong in a layout, asked of every animation that the game's code loads: the others are still drafts, and are
/// judged from the day on which code begins to load them.
/// </summary>
public partial class LayoutTests
{
    /// <summary>Half of what every shape of window shows.</summary>
    private const float SEEN_ACROSS = 720, SEEN_UP = 480;

    private static readonly Screen[] Loaded = [.. FindLoaded()];

    [Fact]
    public void Everything_that_the_game_loads_was_placed_by_hand()
        => Report(Loaded.SelectMany(static screen => screen.Layers.Where(static layer => !layer.ByHand && layer.Name != $"Spare{layer.Number}" && Shows(layer)).Select(layer => $"{screen.File}.ui {screen.Name}.{layer.Name}")));

    [Fact]
    public void No_button_lies_over_another_one()
    {
        var faults = new List<string>();
        foreach (var screen in Loaded)
        {
            var buttons = screen.Layers.Where(static layer => layer.Is("button") && !layer.Off && layer.Alpha > 0).ToList();
            for (var i = 0; i < buttons.Count; i++)
            {
                faults.AddRange(buttons[..i].Where(other => Covered(buttons[i], other) > 0.25f).Select(other => $"{screen.File}.ui {screen.Name}: {buttons[i].Name} and {other.Name}"));
            }
        }
        Report(faults);
    }

    /// <summary>What keeps to an edge comes nearer to what doesn't: the animations that one file names are seen together.</summary>
    [Fact]
    public void Buttons_that_lie_apart_do_so_on_every_window()
    {
        var faults = new SortedSet<string>(StringComparer.Ordinal);
        foreach (var screens in GameCode().Select(static code => Named(code).Where(static screen => screen.Whole)))
        {
            var buttons = screens.SelectMany(static screen => screen.Layers.Where(static layer => layer.Is("button") && !layer.Off && layer.Alpha > 0).Select(layer => (Screen: screen, Layer: layer))).ToList();
            for (var i = 0; i < buttons.Count; i++)
            {
                var (screen, button) = buttons[i];
                foreach (var (other_screen, other) in buttons[..i].Where(other => other.Screen != screen && Covered(button, other.Layer) == 0))
                {
                    var narrow = Shift(screen, "left", "right", 960 - SEEN_ACROSS) - Shift(other_screen, "left", "right", 960 - SEEN_ACROSS);
                    var wide = Shift(screen, "bottom", "top", 540 - SEEN_UP) - Shift(other_screen, "bottom", "top", 540 - SEEN_UP);
                    if (Covered(button, other, narrow) > 0.1f || Covered(button, other, 0, wide) > 0.1f)
                    {
                        faults.Add($"{screen.File}.ui {screen.Name}.{button.Name} and {other_screen.Name}.{other.Name}");
                    }
                }
            }
        }
        Report(faults);

        static float Shift(Screen screen, string low, string high, float cut) => screen.Anchor.Contains(low) ? cut : screen.Anchor.Contains(high) ? -cut : 0;
    }

    /// <summary>A picture of its own would shine through what code shows there.</summary>
    [Fact]
    public void No_button_has_a_symbol_below_a_nested_animation()
        => Report(Loaded.SelectMany(static screen => screen.Layers.Where(static layer => layer.Is("button") && layer.Look.Icon.Length > 0)
            .SelectMany(button => screen.Layers.Where(over => over.Is("nested") && screen.Order.IndexOf(over.Number) > screen.Order.IndexOf(button.Number) && MathF.Abs(over.X - button.X) < button.W / 4 && MathF.Abs(over.Y - button.Y) < button.H / 4 && over.W > button.W / 3 && over.W < button.W * 1.5f)
                .Select(over => $"{screen.File}.ui {screen.Name}: {over.Name} on {button.Name} ({button.Look.Icon})"))));

    [Fact]
    public void What_is_read_or_tapped_stays_on_every_window()
    {
        var faults = new List<string>();
        foreach (var screen in Loaded.Where(static screen => screen.Whole && !screen.Anchor.Contains("fit")))
        {
            // what keeps to an edge moves with it
            float left = screen.Anchor.Contains("left") ? -960 : screen.Anchor.Contains("right") ? -480 : -SEEN_ACROSS, right = left + 2 * SEEN_ACROSS;
            float foot = screen.Anchor.Contains("bottom") ? -540 : screen.Anchor.Contains("top") ? -420 : -SEEN_UP, top = foot + 2 * SEEN_UP;
            foreach (var layer in screen.Layers.Where(static layer => layer.Alpha > 0 && !layer.Off && (layer.Is("button") || layer.Is("text") || layer.Look.Kind == "window")))
            {
                foreach (var english in new[] { false, true })
                {
                    var (x0, y0, x1, y1) = Box(layer, english);
                    if (x0 < left || x1 > right || y0 < foot || y1 > top)
                    {
                        faults.Add($"{screen.File}.ui {screen.Name}.{layer.Name} {(english ? "en" : "ja")}: {x0:0},{y0:0} to {x1:0},{y1:0}, seen are {left},{foot} to {right},{top}");
                        break;
                    }
                }
            }
        }
        Report(faults);
    }

    /// <summary>A window that opens by itself shows 25 units as 17 pixels.</summary>
    [Fact]
    public void Letters_are_large_enough_to_read()
        => Report(Loaded.SelectMany(static screen => screen.Layers.Where(layer => layer.Is("text") && layer.Alpha > 0 && layer.FontSize * layer.ScaleX < (screen.File == "icon" ? 20 : 25))
            .Select(layer => $"{screen.File}.ui {screen.Name}.{layer.Name}: {layer.FontSize * layer.ScaleX:0}")));

    /// <summary>What is lettered into pictures, as on buttons, in both languages.</summary>
    [Fact]
    public void Words_on_pictures_are_large_enough_to_read()
    {
        var faults = new SortedSet<string>(StringComparer.Ordinal);
        foreach (var screen in Loaded)
        {
            foreach (var layer in screen.Layers.Where(static layer => layer.Alpha > 0 && !layer.Is("text")))
            {
                var named = layer.Picture.Length > 1 ? screen.Atlases.Select(Atlases.Find).SelectMany(static atlas => atlas?.Named ?? []).FirstOrDefault(picture => picture.Name == layer.Picture) : null;
                var look = named?.Look ?? layer.Look;
                if (look.Label.Length == 0 || layer.W < 1)
                {
                    continue;
                }
                var scale = (named != null ? layer.W / named.W : 1) * layer.ScaleX;
                foreach (var english in new[] { false, true })
                {
                    Brush.Written = (text, size) =>
                    {
                        if (text.Any(char.IsLetterOrDigit) && size * scale < (screen.File == "icon" ? 19.5f : 24.5f))
                        {
                            faults.Add($"{screen.File}.ui {screen.Name}.{layer.Name}: \"{text}\" {size * scale:0.0}");
                        }
                    };
                    Kit.Draw(look with { W = named?.W ?? layer.W, H = named?.H ?? layer.H, English = english }, 1).Dispose();
                }
            }
        }
        Brush.Written = null;
        Report(faults);
    }

    [Fact]
    public void Texts_keep_to_what_they_stand_on()
    {
        var faults = new List<string>();
        foreach (var screen in Loaded)
        {
            foreach (var text in screen.Layers.Where(static layer => layer.Is("text") && (layer.Sample.Length > 0 || layer.Room.Lines > 0) && layer.Alpha > 0))
            {
                // the smallest surface below the anchor point
                var ground = screen.Layers.Where(layer => IsGround(layer) && screen.Order.IndexOf(layer.Number) < screen.Order.IndexOf(text.Number) && MathF.Abs(text.X - layer.X) < layer.W / 2 && MathF.Abs(text.Y - layer.Y) < layer.H / 2).MinBy(static layer => layer.W * layer.H);
                foreach (var english in new[] { false, true })
                {
                    var (x0, _, x1, _) = Box(text, english);
                    if (ground != null && (x0 < ground.X - ground.W / 2 || x1 > ground.X + ground.W / 2))
                    {
                        faults.Add($"{screen.File}.ui {screen.Name}.{text.Name} {(english ? "en" : "ja")} is {x1 - x0:0} wide, {ground.Name} {ground.W:0}");
                    }
                }
            }
        }
        Report(faults);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Every_name_can_be_read_wherever_it_is_shown(bool english) => Report(NameCheck.Faults(MasterContent.Make(english, PlayDay.Date), english));

    [Fact]
    public void Atlases_have_room_for_sharp_pictures()
    {
        foreach (var screen in Screen.Everything.Values)
        {
            Animation.Make(screen);
        }
        Report(Atlases.All.Where(static atlas => atlas.Sharpness() < 0.9f).Select(static atlas => $"{atlas.Name} is drawn at {atlas.Sharpness():P0}"));
    }

    /// <summary>Where a layout's pictures lie is up to its "atlas"; the preview finds them anywhere, the game only in what the screen lends: its own atlas and Com.</summary>
    [Fact]
    public void Every_picture_lies_in_an_atlas_that_its_screen_lends()
    {
        var faults = Loaded.Where(static screen => screen.Atlases.Length == 0 && screen.Layers.Exists(HasPicture)).Select(static screen => $"{screen.File}.ui {screen.Name} names no atlas").ToList();
        foreach (var code in GameCode())
        {
            if (Lent().Matches(code) is not [var lent])
            {
                continue;       // a base or somebody else lends it
            }
            foreach (var screen in Parts().Matches(code).Select(static part => Screen.Find(part.Groups[1].Value)).Where(static screen => screen.Layers.Exists(HasPicture)))
            {
                faults.AddRange(screen.Atlases.Except([lent.Groups[1].Value, "Com"]).Select(atlas => $"{screen.File}.ui {screen.Name}: its atlas is {atlas}, but {lent.Groups[1].Value} is lent"));
            }
        }
        Report(faults);
    }

    private static void Report(IEnumerable<string> faults) => Assert.True(!faults.Any(), string.Join('\n', faults));

    private static IEnumerable<Screen> FindLoaded()
        => GameCode().SelectMany(Named).Distinct().OrderBy(static screen => screen.Name, StringComparer.Ordinal);

    private static IEnumerable<Screen> Named(string code) => Names().Matches(code).Select(static match => match.Groups[1].Value).Distinct().Where(Screen.Everything.ContainsKey).Select(Screen.Find);

    private static IEnumerable<string> GameCode()
        => Directory.GetFiles(Repository.Source("../Game"), "*.cs", SearchOption.AllDirectories)
            .Where(static path => !path.Contains("/obj/") && !path.Contains("/debug/"))       // screens of developers
            .Select(File.ReadAllText);

    private static bool HasPicture(Layer layer) => layer.Picture.Length > 1 || (layer.Picture.Length == 0 && layer.Look.Kind.Length > 0);

    private static bool Shows(Layer layer) => layer.Is("text") || layer.Is("button") || layer.Is("nested") || layer.Is("number") || layer.Look.Kind.Length > 0 || layer.Picture.Length > 1;

    private static bool IsGround(Layer layer)
        => layer.Look.Kind is "window" or "panel" or "sheet" or "dark" or "field" or "pill" or "label" or "primary" or "secondary" or "plain" or "golden" or "chip" or "tab";

    /// <summary>How much of the smaller one lies under or over the other.</summary>
    private static float Covered(Layer a, Layer b, float across = 0, float up = 0)
    {
        var (x, y) = (a.X + across, a.Y + up);
        var wide = MathF.Min(x + a.W / 2, b.X + b.W / 2) - MathF.Max(x - a.W / 2, b.X - b.W / 2);
        var high = MathF.Min(y + a.H / 2, b.Y + b.H / 2) - MathF.Max(y - a.H / 2, b.Y - b.H / 2);
        return wide <= 0 || high <= 0 ? 0 : wide * high / MathF.Min(a.W * a.H, b.W * b.H);
    }

    private static (float X0, float Y0, float X1, float Y1) Box(Layer layer, bool english)
    {
        if (!layer.Is("text"))
        {
            var shadow = layer.Look.Kind == "window" ? 14 : 0;      // may be cut off
            return (layer.X - layer.W / 2 + shadow, layer.Y - layer.H / 2 + shadow, layer.X + layer.W / 2 - shadow, layer.Y + layer.H / 2 - shadow);
        }
        var lines = (layer.Sample.Split('|') is [var ja, var en] ? english ? en : ja : layer.Sample).Split('\n');
        float wide = layer.Room.Lines > 0 ? layer.Room.Width : lines.Max(line => Brush.Measure(line, layer.FontSize, Brush.Letters.STRONG)), high = Math.Max(layer.Room.Lines, lines.Length) * layer.FontSize;
        var left = layer.X - wide * (layer.Across + 1) / 2;
        return (left, layer.Y - high / 2, left + wide, layer.Y + high / 2);
    }

    [GeneratedRegex(@"Id\.(?:Pkg)?Ae\.([A-Za-z0-9_]+)")]
    private static partial Regex Names();

    [GeneratedRegex(@"\batlas_ = Borrow\(Id\.Atlas\.(\w+)\)")]
    private static partial Regex Lent();

    /// <summary>What is loaded without naming atlases.</summary>
    [GeneratedRegex(@"Part\(Id\.Ae\.(\w+)(?:\)|, AeId)")]
    private static partial Regex Parts();
}
