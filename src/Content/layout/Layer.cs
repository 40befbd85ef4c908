using System.Globalization;
using Content.Style;
using SkiaSharp;

namespace Content.Layout;

/// <summary>One layer of a screen as its row describes it: what it is for, where it stands, what it shows and how it moves.</summary>
public sealed record Layer
{
    private const int SMALLEST = 25;        // letters of notes

    public required string Name { get; init; }

    public string Note { get; init; } = "";

    public int Number { get; init; }

    /// <summary>What code does with it: text, picture, button, area, nested, gauge, number, mask, particle; several joined by '+'.</summary>
    public string Use { get; init; } = "picture";

    public bool Is(string use) => Use.Split('+').Contains(use);

    public bool Placed { get; set; }

    /// <summary>Its row says where it stands; else the machine guessed.</summary>
    public bool ByHand { get; set; }

    /// <summary>The middle; for texts the point that the alignment refers to.</summary>
    public float X { get; set; }

    public float Y { get; set; }

    public float W { get; set; }

    public float H { get; set; }

    public float FontSize { get; set; }

    /// <summary>Texts: what code writes keeps to it.</summary>
    public Qx.Text.Room Room { get; set; }

    /// <summary>Kinds of names that code writes there.</summary>
    public string[] Names { get; set; } = [];

    /// <summary>What is seen of a text that code writes there, and how large its letters are.</summary>
    public (string Text, int Size) Fit(string text)
        => Room.Lines == 0 ? (text, (int)FontSize) : Qx.Text.Fit(text, letter => Brush.Advance(letter) * FontSize, true, (int)FontSize, Room);

    /// <summary>-1 left or top, 0 middle, 1 right or bottom.</summary>
    public int Across { get; set; }

    public int Along { get; set; }

    public SKColor? Color { get; set; }

    public SKColor? Edge { get; set; }

    public float EdgeWidth { get; set; }

    public float Alpha { get; set; } = 1;

    /// <summary>Of the size, about the middle; texts take the first.</summary>
    public float ScaleX { get; set; } = 1;

    public float ScaleY { get; set; } = 1;

    public float Turn { get; set; }

    public bool Mirrored { get; set; }

    public Qx.Attribute Blend { get; set; }

    /// <summary>A picture that the atlas names; else one is drawn from the look.</summary>
    public string Picture { get; set; } = "";

    public Look Look { get; set; } = new();

    /// <summary>In previews the text; nested: the animation to show there.</summary>
    public string Sample { get; set; } = "";

    /// <summary>Code shows it only now and then: previews leave it out.</summary>
    public bool Off { get; set; }

    /// <summary>Endless movement: breathe, pulse, float, drift, spin, sway, live or fall.</summary>
    public string Idle { get; set; } = "";

    /// <summary>Where it comes from when the screen enters; empty for the screen's own way.</summary>
    public string Enter { get; set; } = "";

    public int Late { get; set; } = -1;

    /// <summary>Numbers: digits to fill up to.</summary>
    public int Digits { get; set; }

    public Recipe Particles { get; set; } = Recipe.Sparks;

    /// <summary>Sections in which it looks different.</summary>
    public Dictionary<string, Layer> Changes { get; } = [];

    /// <summary>Its way through a section; under "" through an animation that has none.</summary>
    public Dictionary<string, List<Key>> Keys { get; } = [];

    /// <summary>Another layer whose keys it goes by, from its own place.</summary>
    public string Like { get; set; } = "";

    /// <summary>A layer that it is drawn below, whatever their numbers say.</summary>
    public string Under { get; set; } = "";

    /// <summary>How it gets to a key from the one before.</summary>
    public Ease Ease { get; set; }

    /// <summary>Takes over what the words say. Positions beginning with '+' count from <paramref name="before"/>, others after @Name from that layer.</summary>
    public void Read(IEnumerable<string> words, Func<string, Layer> find, Layer? before)
    {
        float from_x = 0, from_y = 0;
        foreach (var word in words)
        {
            if (word[0] == '"')
            {
                Sample = word[1..].Replace("\\n", "\n");
                Look = Look with { Label = Sample };
            }
            else if (word[0] == '@')
            {
                var other = find(word[1..]);
                (from_x, from_y) = (other.X, other.Y);
                (X, Y, Placed) = (from_x, from_y, true);
            }
            else if (word.Contains('='))
            {
                Set(word[..word.IndexOf('=')], word[(word.IndexOf('=') + 1)..]);
            }
            else if (word.Split(',') is [var x, var y] && IsNumber(x, out var across) && IsNumber(y, out var up))
            {
                if (word[0] == '+')
                {
                    (from_x, from_y) = before == null ? (0, 0) : (before.X, before.Y);
                }
                (X, Y, Placed) = (from_x + across, from_y + up, true);
            }
            else if (word.Split('x') is [var w, var h] && IsNumber(w, out var wide) && IsNumber(h, out var high))
            {
                (W, H) = (wide, high);
            }
            else if (word.EndsWith("px") && IsNumber(word[..^2], out var size))
            {
                FontSize = size;
            }
            else if (!Plain(word))
            {
                throw new FormatException($"{Name}: \"{word}\" means nothing here");
            }
        }
    }

    private static bool IsNumber(string text, out float number)
        => float.TryParse(text.Replace("+-", "-").TrimStart('+'), NumberStyles.Float, CultureInfo.InvariantCulture, out number);

    private bool Plain(string word)
    {
        switch (word)
        {
            case "left": Across = -1; return true;
            case "center": Across = 0; return true;
            case "right": Across = 1; return true;
            case "top": Along = 1; return true;
            case "bottom": Along = -1; return true;
            case "flip": Mirrored = true; return true;
            case "plus": Blend = Qx.Attribute.PLUS; return true;
            case "screen": Blend = Qx.Attribute.SCREEN; return true;
            case "hidden": Alpha = 0; return true;
            case "off": Off = true; return true;
            case "empty": Look = new Look(); Picture = "-"; Placed = true; return true;
            case "breathe" or "pulse" or "float" or "drift" or "spin" or "sway" or "live" or "fall": Idle = word; return true;
        }
        if (Is("particle") && Recipe.Find(word) is { } recipe)
        {
            Particles = recipe;
            return true;
        }
        if (Kit.Has(word))
        {
            Look = Look with { Kind = word };
            return true;
        }
        if (Palette.Find(word) is { } color)
        {
            Color = color;
            Look = Look with { Tone = word };
            return true;
        }
        return false;
    }

    private void Set(string name, string value)
    {
        switch (name)
        {
            case "picture": Picture = value; break;
            case "icon": Look = Look with { Icon = value }; break;
            case "tone": Look = Look with { Tone = value }; break;
            case "state": Look = Look with { State = value }; break;
            case "sun": Look = Look with { Sun = value }; break;
            case "alpha": Alpha = float.Parse(value, CultureInfo.InvariantCulture); break;
            case "scale":
                var scales = value.Split(':');
                (ScaleX, ScaleY) = (float.Parse(scales[0], CultureInfo.InvariantCulture), float.Parse(scales[^1], CultureInfo.InvariantCulture));
                break;
            case "under": Under = value; break;
            case "like": Like = value; break;
            case "ease": Ease = Enum.Parse<Ease>(value, true); break;
            case "every": Particles = Particles with { Every = float.Parse(value, CultureInfo.InvariantCulture) }; break;
            case "life": Particles = Particles with { Life = float.Parse(value, CultureInfo.InvariantCulture) }; break;
            case "speed": Particles = Particles with { Speed = float.Parse(value, CultureInfo.InvariantCulture) }; break;
            case "fall": Particles = Particles with { Fall = float.Parse(value, CultureInfo.InvariantCulture) }; break;
            case "grain": Particles = Particles with { Size = float.Parse(value, CultureInfo.InvariantCulture) }; break;
            case "turn": Turn = float.Parse(value, CultureInfo.InvariantCulture); break;
            case "late": Late = int.Parse(value, CultureInfo.InvariantCulture); break;
            case "enter": Enter = value; break;
            case "room":
                var room = value.Split('x', ':').Select(int.Parse).ToArray();
                Room = new(room[0], room[1], room.Length > 2 ? room[2] : SMALLEST);
                break;
            case "names": Names = value.Split('+'); break;
            case "digits": Digits = int.Parse(value, CultureInfo.InvariantCulture); break;
            case "show": Sample = value; break;
            case "edge":
                var parts = value.Split(':');
                EdgeWidth = float.Parse(parts[0], CultureInfo.InvariantCulture);
                Edge = parts.Length > 1 ? Palette.Find(parts[1]) : Palette.Ink;
                break;
            default: throw new FormatException($"{Name}: nobody knows \"{name}=\"");
        }
    }
}
