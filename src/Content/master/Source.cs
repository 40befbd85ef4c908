using System.Globalization;

namespace Content.Master;

/// <summary>
/// The sources of the master data: files of blocks. "[Name]" opens one, the next line names the columns, each further line is a row;
/// cells stand between bars, "#" starts a remark. Blocks named like a table become its rows as they stand; the others feed rules.
/// </summary>
public sealed class Source
{
    private readonly Dictionary<string, List<Line>> blocks_ = [];

    public IEnumerable<string> Names => blocks_.Keys;

    public IReadOnlyList<Line> this[string block] => blocks_.TryGetValue(block, out var lines) ? lines : throw new ArgumentException($"No source has a block [{block}]");

    public static Source Read(string folder)
    {
        var source = new Source();
        foreach (var file in Directory.GetFiles(folder, "*.rows").Order(StringComparer.Ordinal))
        {
            source.ReadFile(file);
        }
        return source;
    }

    private void ReadFile(string file)
    {
        List<Line>? block = null;
        string[]? columns = null;
        var number = 0;
        foreach (var text in File.ReadLines(file).Select(line => line.Trim()))
        {
            number++;
            if (text.Length == 0 || text[0] == '#')
            {
                continue;
            }
            if (text[0] == '[')
            {
                block = [];
                columns = null;
                if (!blocks_.TryAdd(text.Trim('[', ']'), block))
                {
                    throw new FormatException($"{Path.GetFileName(file)}({number}): {text} stands somewhere else too");
                }
                continue;
            }
            var cells = text.Split('|', StringSplitOptions.TrimEntries);
            if (columns == null)
            {
                columns = cells;
                continue;
            }
            var place = $"{Path.GetFileName(file)}({number})";
            block!.Add(cells.Length == columns.Length
                ? new Line(place, columns, cells)
                : throw new FormatException($"{place}: {cells.Length} cells under {columns.Length} columns"));
        }
    }
}

/// <summary>One row of a source.</summary>
public sealed class Line(string place, string[] columns, string[] cells)
{
    public string Place => place;

    public string[] Columns => columns;

    public string this[string column] => Array.IndexOf(columns, column) is var i and >= 0
        ? cells[i]
        : throw new ArgumentException($"{place}: there is no column {column}");

    public int Int(string column) => int.TryParse(this[column], out var value) ? value : throw Wrong(column, "a number");

    public float Number(string column) => float.TryParse(this[column], CultureInfo.InvariantCulture, out var value) ? value : throw Wrong(column, "a number");

    public T Enum<T>(string column) where T : struct, Enum => System.Enum.TryParse<T>(this[column], out var value) ? value : throw Wrong(column, $"one of {typeof(T).Name}");

    /// <summary>The words of a cell.</summary>
    public string[] Words(string column) => this[column].Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public int[] Ints(string column) => Array.ConvertAll(Words(column), int.Parse);

    public FormatException Wrong(string column, string expected) => new($"{place}: {column} is \"{this[column]}\", expected {expected}");
}
