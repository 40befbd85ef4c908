namespace Qx;

public static partial class Text
{
    /// <summary>Between two lines, as a part of the size of their letters.</summary>
    public const float LINE_SPACING = 0.35f;

    private const int FITS = 4096;

    private static readonly Dictionary<(string Text, Engine.Font? Font, int Size, bool Marks, Room Room), (string Text, int Size)> fits_ = [];

    /// <summary>The place that a text has to keep to.</summary>
    /// <param name="Width">Of a line.</param>
    /// <param name="Lines">The most that there are, of smaller letters as many as find the same height; 0 for a text that may run on.</param>
    /// <param name="Smallest">Size of the letters below which the end is left out instead.</param>
    public readonly record struct Room(float Width, int Lines, int Smallest)
    {
        internal int LinesOf(int size, int smaller)
        {
            const float line = 1 + LINE_SPACING;
            var height = size * (Lines * line - LINE_SPACING);
            return (int)((height / smaller + LINE_SPACING) / line + 0.01f);
        }
    }

    /// <summary>
    /// What of a text is seen in its room, and the size of its letters: it breaks into lines, gets smaller if they are too many or cut a word apart,
    /// and ends with "…" if that isn't enough.
    /// </summary>
    /// <param name="text">The whole text.</param>
    /// <param name="advance">Width of a character in letters of <paramref name="size"/>.</param>
    /// <param name="marks">Whether "#" begins markup.</param>
    /// <param name="size">That it has where there is room enough.</param>
    /// <param name="room">Where it stands.</param>
    public static (string Text, int Size) Fit(string text, Func<char, float> advance, bool marks, int size, in Room room)
    {
        var given = text.AsSpan().Count('\n') + 1;
        (string Text, int Size)? cut_apart = null;
        for (var smaller = size; ; smaller--)
        {
            var width = room.Width * size / smaller;        // measured in the first letters: no others are drawn for it
            var breaks = ChooseBreaks(text, advance, marks, width);
            var most = room.LinesOf(size, smaller);
            if (given + breaks.Count <= most)
            {
                var lines = (Cut(text, breaks), smaller);
                if (breaks.TrueForAll(place => MayBreak(text[place - 1], text[place])))
                {
                    return lines;
                }
                cut_apart ??= lines;
            }
            if (smaller <= room.Smallest)
            {
                return cut_apart ?? (Shorten(text, advance, marks, width, most, breaks), smaller);
            }
        }
    }

    /// <summary>PERF: remembered, because the cells of a list that scrolls lay out the same texts again and again.</summary>
    public static (string Text, int Size) Fit(string text, Environment env, in Room room)
    {
        var key = (text, env.Font, env.FontSize, env.EscapeSequence, room);
        if (!fits_.TryGetValue(key, out var fit))
        {
            if (fits_.Count == FITS)
            {
                fits_.Clear();
            }
            fits_[key] = fit = Fit(text, AdvanceIn(env), env.EscapeSequence, env.FontSize, room);
        }
        return fit;
    }

    /// <summary>The last line takes what it can of the rest.</summary>
    private static string Shorten(string text, Func<char, float> advance, bool marks, float width, int lines, List<int> breaks)
    {
        var starts = new List<int>(breaks) { 0 };
        for (var i = 0; i < text.Length; i++)
        {
            if (text[i] == '\n')
            {
                starts.Add(i + 1);
            }
        }
        starts.Sort();
        var last = starts[lines - 1];
        var end = last;
        for (var x = advance('…'); end < text.Length && text[end] != '\n';)
        {
            var length = MarkLength(text, end, marks);
            x += length == 0 ? advance(text[end]) : RubyWidth(text, end, length, advance);
            if (x > width)
            {
                break;
            }
            end += int.Max(length, 1);
        }
        var seen = text[..end].TrimEnd();
        return Cut(seen, breaks.FindAll(place => place <= last && place < seen.Length)) + "…";
    }
}
