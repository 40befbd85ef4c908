using System.Text.RegularExpressions;

namespace Content.Layout;

/// <summary>What buttons and switches say: a word in both languages and an icon, found by the name of a layer or picture.</summary>
public static partial class Words
{
    public sealed record Word(string Ja, string En, string Icon)
    {
        public string Label => $"{Ja}|{En}";
    }

    private static readonly Dictionary<string, Word> Known = File.ReadLines(Repository.Source("style/words.tsv")).Skip(1)
        .Select(line => line.Split('\t')).ToDictionary(cells => cells[0], cells => new Word(cells[1], cells[2], cells[3]));

    /// <summary>"SortHpAct", "HpButton" and "HpButtonHold" are all "hp".</summary>
    public static string Stem(string name)
    {
        var stem = Before().Replace(name, "");
        string last;
        do
        {
            last = stem;
            stem = After().Replace(stem, "");
        }
        while (stem != last);
        return stem.ToLowerInvariant();
    }

    public static Word? Find(string name)
        => Known.GetValueOrDefault(name.StartsWith("SortBack", StringComparison.Ordinal) ? "rear" : Stem(name));     // the row of a team, not a way back

    [GeneratedRegex("^(Btn|Sort|Tab|Swt|Button|Text)(?=[A-Z])")]
    private static partial Regex Before();

    [GeneratedRegex("(?<=.)(Button|Buton|BUtton|Btn|Hold|Act|On|Off|[0-9]+)$")]
    private static partial Regex After();
}
