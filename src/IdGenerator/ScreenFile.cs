using System;
using System.Collections.Generic;

/// <summary>
/// The outline of a text file of screens (.ui) or of pictures: blocks that start at the left margin, their rows indented.
/// Names and numbers are read here, for the constants and for the content; what a row says beyond them belongs to the content.
/// </summary>
public sealed class ScreenFile
{
    public sealed class Block
    {
        public string Name = "", Note = "";
        public string[] Words = Array.Empty<string>();      // after the name
        public readonly List<Row> Sections = new List<Row>();
        public readonly List<Row> Rows = new List<Row>();        // layers or pictures, ascending numbers, with gaps
        public readonly List<Row> Settings = new List<Row>();
        public int Line;

        /// <summary>The words of a setting, or null.</summary>
        public string[]? Setting(string name) => Settings.Find(setting => setting.Name == name)?.Words;

        /// <summary>The number after the word, as in "download 162"; -1 without the word.</summary>
        public int Number(string word)
        {
            int at = Array.IndexOf(Words, word);
            return at < 0 ? -1 : at + 1 < Words.Length && int.TryParse(Words[at + 1], out int number) ? number : throw new FormatException($"{Name}: a number belongs after '{word}'");
        }
    }

    public sealed class Row
    {
        public int Number, Line;
        public string Name = "", Note = "";
        public string[] Words = Array.Empty<string>();
        public readonly List<Row> Changes = new List<Row>();     // lines that begin with "at": what differs in some sections
        public readonly List<Row> Keys = new List<Row>();        // lines that begin with "key": where it is at some frames
        public bool Extra;              // begins with "+": numbered behind all others, so that theirs stay
        public Row? Below;              // of an extra one: what it lies upon; null for the ground
    }

    private static readonly char[] Blanks = { ' ', '\t' };

    // words that start a setting instead of a layer
    private static readonly HashSet<string> SettingNames = new HashSet<string> { "atlas", "anchor", "enter", "leave", "window", "size", "length", "stagger" };

    public static List<Block> Parse(string text, string path)
    {
        var blocks = new List<Block>();
        var common = new List<Row>();       // settings before the first block hold for all that don't have their own
        string[] lines = text.Split('\n');
        int read = 0;
        while (read < lines.Length)
        {
            string line = lines[read++].TrimEnd();
            int line_no = read;
            if (line.Length == 0 || line[0] == '#') continue;
            while (line.Split('"').Length % 2 == 0)     // an open quote goes on in the next line
            {
                if (read == lines.Length || !lines[read].StartsWith("    ")) throw new FormatException($"{path}({line_no}): a quote has no end; lines in which it goes on are indented by four");
                line += " " + lines[read++].Trim();
            }
            string note = "";
            int hash = line.IndexOf(" # ", StringComparison.Ordinal);
            if (hash >= 0)
            {
                note = line.Substring(hash + 3).Trim();
                line = line.Substring(0, hash);
            }
            string[] words = Split(line);
            if (words.Length == 0) continue;
            if (line[0] != ' ')
            {
                if (SettingNames.Contains(words[0]))
                {
                    common.Add(new Row { Name = words[0], Words = Rest(words, 1), Line = line_no });
                    continue;
                }
                blocks.Add(new Block { Name = words[0], Words = Rest(words, 1), Note = note, Line = line_no });
                continue;
            }
            if (blocks.Count == 0) throw new FormatException($"{path}({line_no}): a row before the first name at the margin");
            Block block = blocks[blocks.Count - 1];
            if (words[0] == "sections")
            {
                for (int i = 1; i < words.Length; i++) block.Sections.Add(new Row { Name = words[i], Number = block.Sections.Count, Line = line_no });
            }
            else if (words[0] == "section")
            {
                block.Sections.Add(new Row { Name = words[1], Number = block.Sections.Count, Words = Rest(words, 2), Note = note, Line = line_no });
            }
            else if (words[0] == "at")
            {
                if (block.Rows.Count == 0) throw new FormatException($"{path}({line_no}): 'at' belongs below a layer");
                block.Rows[block.Rows.Count - 1].Changes.Add(new Row { Name = "at", Words = Rest(words, 1), Line = line_no });
            }
            else if (words[0] == "key")
            {
                if (block.Rows.Count == 0) throw new FormatException($"{path}({line_no}): 'key' belongs below a layer");
                block.Rows[block.Rows.Count - 1].Keys.Add(new Row { Name = "key", Words = Rest(words, 1), Line = line_no });
            }
            else if (words[0] == "+")
            {
                if (words.Length < 2) throw new FormatException($"{path}({line_no}): an extra row without a name");
                Row? below = block.Rows.Count == 0 ? null : block.Rows[block.Rows.Count - 1];
                block.Rows.Add(new Row { Name = words[1], Number = below?.Number ?? -1, Words = Rest(words, 2), Note = note, Line = line_no, Extra = true, Below = below });
            }
            else if (SettingNames.Contains(words[0]))
            {
                block.Settings.Add(new Row { Name = words[0], Words = Rest(words, 1), Note = note, Line = line_no });
            }
            else
            {
                int next = block.Rows.Count == 0 ? 0 : block.Rows[block.Rows.Count - 1].Number + 1, at = 0;
                if (int.TryParse(words[0], out int number))
                {
                    if (number < next) throw new FormatException($"{path}({line_no}): {block.Name} {number} comes after {next - 1}");
                    next = number;
                    at = 1;
                }
                if (words.Length <= at) throw new FormatException($"{path}({line_no}): {block.Name} {next} has no name");
                block.Rows.Add(new Row { Name = words[at], Number = next, Words = Rest(words, at + 1), Note = note, Line = line_no });
            }
        }
        foreach (Block block in blocks)
        {
            List<Row> extra = block.Rows.FindAll(row => row.Extra);
            if (extra.Count > 0)
            {
                block.Rows.RemoveAll(row => row.Extra);
                foreach (Row row in extra)
                {
                    row.Number = block.Rows.Count == 0 ? 0 : block.Rows[block.Rows.Count - 1].Number + 1;
                    block.Rows.Add(row);
                }
            }
            foreach (Row setting in common)
            {
                if (block.Setting(setting.Name) == null) block.Settings.Add(setting);
            }
        }
        return blocks;
    }

    /// <summary>At blanks, but not between quotes, which leave one mark at the word's start.</summary>
    private static string[] Split(string line)
    {
        if (line.IndexOf('"') < 0) return line.Split(Blanks, StringSplitOptions.RemoveEmptyEntries);
        var words = new List<string>();
        var word = new System.Text.StringBuilder();
        bool quoted = false, any = false;
        foreach (char letter in line)
        {
            if (letter == '"')
            {
                if (!quoted && word.Length == 0) word.Append('"');      // marks a word as lettering
                quoted = !quoted;
                any = true;
            }
            else if (!quoted && (letter == ' ' || letter == '\t'))
            {
                if (any) words.Add(word.ToString());
                word.Clear();
                any = false;
            }
            else
            {
                word.Append(letter);
                any = true;
            }
        }
        if (any) words.Add(word.ToString());
        return words.ToArray();
    }

    private static string[] Rest(string[] words, int from)
    {
        var rest = new string[words.Length - from];
        Array.Copy(words, from, rest, 0, rest.Length);
        return rest;
    }
}
