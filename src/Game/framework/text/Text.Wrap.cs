using System.Text;

namespace Qx;

public static partial class Text
{
    private const string NEVER_FIRST = "、。，．・：；？！）］｝」』】〉》ー～…っゃゅょぁぃぅぇぉッャュョァィゥェォ々,.!?:;)";
    private const string PAUSES = " 　、。！？…";
    private const float WORDS_FROM = 0.5f;      // of a line: where the end of a word is worth an early break
    private const int ALONE = 8;                // characters: fewer would look lost on the last line,
    private const float EVEN = 0.75f;           // so the lines before it get shorter
    private const string NEVER_LAST = "（［｛「『【〈《(";

    /// <summary>The text with line feeds where a line would get wider than <paramref name="width"/>: each takes as many characters as fit.</summary>
    public static string Wrap(string text, Func<char, float> advance, bool marks, float width)
    {
        var breaks = new List<int>();
        FindBreaks(text, advance, marks, width, breaks);
        return Cut(text, breaks);
    }

    /// <summary>Japanese lines end between words if that takes no further line, and no short word is left alone at the end.</summary>
    private static List<int> ChooseBreaks(string text, Func<char, float> advance, bool marks, float width)
    {
        List<int> breaks = [], between_words = [];
        FindBreaks(text, advance, marks, width, breaks);
        FindBreaks(text, advance, marks, width, between_words, part: WORDS_FROM);
        if (between_words.Count <= breaks.Count)
        {
            breaks = between_words;
        }
        if (breaks.Count > 0 && text.Length - breaks[^1] < ALONE)
        {
            List<int> even = [];
            FindBreaks(text, advance, marks, width * EVEN, even, part: WORDS_FROM);
            if (even.Count == breaks.Count && even.TrueForAll(place => BeginsWord(text[place - 1], text[place])))
            {
                breaks = even;
            }
        }
        return breaks;
    }

    private static string Cut(string text, List<int> breaks)
    {
        if (breaks.Count == 0)
        {
            return text;
        }
        var lines = new StringBuilder(text.Length + breaks.Count);
        var from = 0;
        foreach (var place in breaks)
        {
            lines.Append(text.AsSpan(from, place - from).TrimEnd(' ')).Append('\n');
            from = place;
        }
        return lines.Append(text, from, text.Length - from).ToString();
    }

    /// <summary>
    /// Where new lines have to begin. Latin text breaks after spaces, Japanese nearly everywhere, and a word that is wider than the line
    /// wherever it must. Marks take no room, a word with small kana above it stays whole.
    /// </summary>
    public static void FindBreaks(string text, Environment env, float width, List<int> breaks) => FindBreaks(text, AdvanceIn(env), env.EscapeSequence, width, breaks);

    private static Func<char, float> AdvanceIn(Environment env) => character => env.Font!.Get(character, env.FontSize).Advance;

    private static void FindBreaks(string text, Func<char, float> advance, bool marks, float width, List<int> breaks, float part = 1)
    {
        breaks.Clear();
        var (x, last, last_x) = (0f, 0, 0f);       // the pen; the last place for a break, and the pen there
        var is_word = false;        // begins at that place
        var first = 0;      // of the line
        for (var i = 0; i < text.Length;)
        {
            var length = MarkLength(text, i, marks);
            var size = length == 0 ? advance(text[i]) : RubyWidth(text, i, length, advance);
            if (text[i] == '\n')
            {
                (x, first, last, last_x, is_word) = (0, i + 1, i + 1, 0, false);
                i++;
                continue;
            }
            var begins = i > first && BeginsWord(text[i - 1], text[i]);
            if (i > first && (begins || !is_word) && MayBreak(text[i - 1], text[i]))
            {
                (last, last_x, is_word) = (i, x, begins && x > width * part);
            }
            while (x + size > width && i > first && text[i] != ' ')
            {
                (var place, x) = last > first ? (last, x - last_x) : (i, 0f);
                breaks.Add(place);
                (first, last, last_x, is_word) = (place, place, 0, false);
            }
            x += size;
            i += int.Max(length, 1);
        }
    }

    /// <summary>How many characters of the text appear together with the one at <paramref name="i"/>: its marks and, with small kana, the whole word.</summary>
    public static int StepLength(string text, int i, Environment env)
    {
        var from = i;
        while (i < text.Length && MarkLength(text, i, env.EscapeSequence) is var length and > 0)
        {
            i += length;
            if (text[i - length + 1] == 'p')
            {
                return i - from;
            }
        }
        var pair = i + 1 < text.Length && char.IsHighSurrogate(text[i]);
        return int.Min(i + (pair ? 2 : 1), text.Length) - from;
    }

    private static bool MayBreak(char before, char after)
        => before == ' ' || (IsWide(before) || IsWide(after)) && !NEVER_FIRST.Contains(after) && !NEVER_LAST.Contains(before);

    /// <summary>Behind a pause, and where kana are followed by something else: a particle or an ending is over there.</summary>
    public static bool BeginsWord(char before, char after)
        => MayBreak(before, after) && (PAUSES.Contains(before) || before is >= 'ぁ' and <= 'ん' and not ('お' or 'ご') && after is not (>= 'ぁ' and <= 'ん'));

    /// <summary>Japanese characters take about twice the room of others.</summary>
    public static bool IsWide(char character) => character >= 0x2E80;

    /// <summary>Of the mark that begins here; 0 where a character stands.</summary>
    private static int MarkLength(string text, int i, bool marks)
    {
        if (text[i] != '#' || !marks || i + 1 == text.Length)
        {
            return 0;
        }
        var end = text[i + 1] switch
        {
            'r' => i + 2,
            'p' => text.IndexOf("#r", i, StringComparison.Ordinal) is var close and >= 0 ? close + 2 : text.Length,
            _ => i + 7,
        };
        return int.Min(end, text.Length) - i;
    }

    /// <summary>Of the word under small kana; other marks have no width.</summary>
    private static float RubyWidth(string text, int i, int length, Func<char, float> advance)
    {
        float width = 0;
        if (text[i + 1] == 'p')
        {
            for (var at = i + 2; at < i + length && text[at] != '#'; at++)
            {
                width += advance(text[at]);
            }
        }
        return width;
    }
}
