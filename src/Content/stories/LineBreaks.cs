using Content.Layout;
using Content.Style;

namespace Content.Stories;

/// <summary>Where the lines of the message window end: between words, and where a reader draws breath.</summary>
public static class LineBreaks
{
    private const int LINES = 3;        // of the message window
    private const string PAUSES = "。、！？…』）―,.!?;:—";

    /// <summary>Breaks the text into the window's lines and turns the writer's marks into the game's.</summary>
    public static string Fit(string text, string language, Action<string> wrong)
    {
        var window = Screen.Find("Adv");
        var size = window.Layers[AeId.Adv.TextMain1].FontSize;
        var log = Screen.Find("AdvLogCell");
        var log_text = log.Layers[AeId.AdvLogCell.TextMain];
        var log_width = log.Layers[AeId.AdvLogCell.LogSize].W / 2 - log_text.X;
        var width = Math.Min(window.Layers[AeId.Adv.setting].W, log_width * size / log_text.FontSize);      // the log repeats the lines
        var parts = text.Split('{', '}');
        for (var i = 1; i < parts.Length; i += 2)       // {漢字|かんじ} and {important}
        {
            parts[i] = parts[i].Split('|') is [var word, var reading] ? $"#p{word}#s{reading}#r" : $"{NovelUILog.EMPHASIS}{parts[i]}#r";
        }
        var whole = string.Concat(parts).Replace("\\n", "\n").Replace("▼", "▼ ");       // the character after a wait mark is swallowed
        var lines = Wrap(width);
        if (lines.Length > LINES)
        {
            wrong($"{lines.Length} lines in {language}, {LINES} fit: {lines[LINES]}");
        }
        for (var narrower = width; narrower > width / 2 && Wrap(narrower) is var even && even.Length == lines.Length; narrower -= size)
        {
            if (Ease(even) >= Ease(lines))
            {
                lines = even;       // lines of about the same length, no single letter on the last one
            }
        }
        if (language == "Japanese" && lines.Length <= LINES && !whole.Contains('\n') && !whole.Contains('▼'))
        {
            lines = BreakBetweenWords(whole, lines, line => Qx.Text.Wrap(line, Width, true, width).Length == line.Length);
        }
        for (var i = 0; i < lines.Length - 1; i++)
        {
            if (lines[i].LastIndexOf(NovelUILog.EMPHASIS, StringComparison.Ordinal) > lines[i].LastIndexOf("#r", StringComparison.Ordinal))
            {
                (lines[i], lines[i + 1]) = (lines[i] + "#r", NovelUILog.EMPHASIS + lines[i + 1]);      // each line stands for itself
            }
        }
        return string.Join('\n', lines);

        float Width(char character) => Brush.Measure(character.ToString(), size, Brush.Letters.STRONG);

        string[] Wrap(float wide) => [.. Qx.Text.Wrap(whole, Width, true, wide).Split('\n').Select(static line => line.TrimStart('　'))];
    }

    /// <summary>How many lines end where a reader draws breath; a last line of a few letters is worse than none that does.</summary>
    private static int Ease(string[] lines)
        => lines[^1].Length * 3 < lines[0].Length ? -1 : lines.SkipLast(1).Count(static line => line.Replace("#r", "", StringComparison.Ordinal).TrimEnd() is [.., var last] && PAUSES.Contains(last));

    /// <summary>
    /// Keeps lines that end between words. Otherwise it looks for such ends itself, behind a pause if there is one, with lines about equally long;
    /// where there are none, the lines stay as they are.
    /// </summary>
    private static string[] BreakBetweenWords(string whole, string[] lines, Predicate<string> fits)
    {
        var ends = WordEnds(whole);
        var at = 0;
        if (lines.SkipLast(1).All(line => ends.Contains(at = whole.IndexOf(line, at, StringComparison.Ordinal) + line.Length)))
        {
            return lines;
        }
        var best = (Ease: int.MinValue, Gap: 0, Lines: lines);
        for (var i = 0; i < ends.Count; i++)
        {
            Try([whole[..ends[i]], whole[ends[i]..]]);
            for (var j = i + 1; j < ends.Count; j++)
            {
                Try([whole[..ends[i]], whole[ends[i]..ends[j]], whole[ends[j]..]]);
            }
        }
        return best.Lines;

        void Try(string[] parts)
        {
            parts = Array.ConvertAll(parts, static part => part.TrimStart('　'));
            var ease = Ease(parts) - parts.Length;
            var gap = parts.Max(static part => part.Length) - parts.Min(static part => part.Length);
            if ((ease > best.Ease || (ease == best.Ease && gap < best.Gap)) && Array.TrueForAll(parts, fits))
            {
                best = (ease, gap, parts);
            }
        }
    }

    /// <summary>Behind a pause, and where kana are followed by something else: a particle or an ending is over there.</summary>
    private static List<int> WordEnds(string whole)
    {
        var ends = new List<int>();
        var (before, mark) = (' ', -1);       // the letter before, and where marks in front of the next one begin
        for (var i = 0; i < whole.Length; i++)
        {
            if (whole[i] == '#')
            {
                if (i + 1 < whole.Length && whole[i + 1] == 's')
                {
                    i = whole.IndexOf("#r", i, StringComparison.Ordinal) + 1;       // a reading, and the end of its word
                    mark = -1;
                    continue;
                }
                var is_end = whole[i + 1] == 'r';
                mark = is_end ? -1 : i;
                i += whole[i + 1] is 'p' or 'r' ? 1 : NovelUILog.EMPHASIS.Length - 1;
                continue;
            }
            var is_kana = before is >= 'ぁ' and <= 'ん' and not ('お' or 'ご');
            if (PAUSES.Contains(before) ? !PAUSES.Contains(whole[i]) : is_kana && whole[i] is not (>= 'ぁ' and <= 'ん') && !PAUSES.Contains(whole[i]) && !char.IsPunctuation(whole[i]))
            {
                ends.Add(mark >= 0 ? mark : i);
            }
            (before, mark) = (whole[i], -1);
        }
        return ends;
    }
}
