/*
 * Turns the .ui files into screens whose layers have places, changes per section, keys and a
 * drawing order. The first use of Everything or Find reads the whole folder in three passes: all
 * blocks become screens, then missing sizes are measured, then the layers are read, since placing
 * them may need the size of any other screen. Within a screen ReadLayers goes from rows to places,
 * then to changes and keys, which start from copies of the placed layers, and last to the order.
 */
using System.Globalization;
using Content.Style;

namespace Content.Layout;

/// <summary>One animation: its layers in drawing order with places for all of them, those that nobody placed by hand included.</summary>
public sealed class Screen
{
    /// <summary>
    /// Read once, on first use. A failure is kept as well: later uses throw the same exception
    /// again without reading the files anew.
    /// </summary>
    private static readonly Lazy<Dictionary<string, Screen>> All = new(ReadAll);

    private Screen(ScreenFile.Block block, string file)
    {
        Block = block;
        File = file;
        Atlases = block.Setting("atlas") ?? [];
        Anchor = block.Setting("anchor") ?? [];
        Enter = block.Setting("enter") is { Length: > 0 } enter ? enter : [];
        Leave = block.Setting("leave") is { Length: > 0 } leave ? leave : [];
        // -1 says that no stagger was given, as 0 can be written.
        Stagger = block.Setting("stagger") is [var frames] ? float.Parse(frames, CultureInfo.InvariantCulture) : -1;
        // The size comes from a setting, or else from the word after "size" among the block's own
        // words. "300x200" gives W 300 and H 200; without a size both stay 0 until Measure.
        var size = block.Setting("size") is [var given] ? given : Array.IndexOf(block.Words, "size") is >= 0 and var at ? block.Words[at + 1] : null;
        if (size?.Split('x') is [var w, var h])
        {
            (W, H) = (float.Parse(w, CultureInfo.InvariantCulture), float.Parse(h, CultureInfo.InvariantCulture));
        }
    }

    public ScreenFile.Block Block { get; }

    public string Name => Block.Name;

    /// <summary>
    /// The file's name without folder and ending. It hides the class File in here, so ReadAll has
    /// to write System.IO.File.
    /// </summary>
    public string File { get; }

    public string[] Atlases { get; }

    public string[] Anchor { get; set; }

    public string[] Enter { get; set; }

    public string[] Leave { get; }

    /// <summary>Frames by which the lowest part comes later than the highest.</summary>
    public float Stagger { get; set; }

    /// <summary>The design's size: the whole screen, or that of a cell or icon.</summary>
    public float W { get; set; }

    public float H { get; set; }

    /// <summary>
    /// Judged by the width alone, and only of use once the size is known.
    /// </summary>
    public bool Whole => W == 1920;

    /// <summary>
    /// A layer's index is its Number, on which Order and the lookups by row number rely.
    /// </summary>
    public List<Layer> Layers { get; } = [];

    /// <summary>Numbers of the layers from the lowest to the highest.</summary>
    public List<int> Order { get; } = [];

    public static IReadOnlyDictionary<string, Screen> Everything => All.Value;

    public static Screen Find(string name) => All.Value.TryGetValue(name, out var screen) ? screen : throw new ArgumentException($"There is no animation \"{name}\"");

    private static Dictionary<string, Screen> ReadAll()
    {
        var screens = new Dictionary<string, Screen>();
        // Sorted by ordinal so that the order doesn't hang on the file system. Names must be
        // unique across the files, as Add throws on a second one.
        foreach (var file in Directory.GetFiles(Repository.Source("screens"), "*.ui").Order(StringComparer.Ordinal))
        {
            foreach (var block in ScreenFile.Parse(System.IO.File.ReadAllText(file), file))
            {
                screens.Add(block.Name, new Screen(block, Path.GetFileNameWithoutExtension(file)));
            }
        }
        foreach (var screen in screens.Values)
        {
            screen.Measure();
        }
        foreach (var screen in screens.Values)
        {
            try
            {
                screen.ReadLayers(screens);
            }
            catch (FormatException wrong)
            {
                // Adds file, screen and line to what the readers below only know by layer; other
                // kinds of exception pass unchanged.
                throw new FormatException($"{screen.File}.ui, {screen.Name} (line {screen.Block.Line}): {wrong.Message}", wrong);
            }
        }
        return screens;
    }

    /// <summary>Cells are measured first: the screens that hold them ask for their size.</summary>
    private void Measure()
    {
        if (W == 0)
        {
            (W, H) = AutoLayout.SizeOf(Block);
        }
    }

    private void ReadLayers(Dictionary<string, Screen> screens)
    {
        foreach (var row in Block.Rows)
        {
            // Fills gaps in the numbering: if row 5 comes after three layers, Spare3 and Spare4
            // are added and the row lands at index 5. This needs rows with rising numbers.
            while (Layers.Count < row.Number)
            {
                Layers.Add(new Layer { Name = $"Spare{Layers.Count}", Number = Layers.Count, Placed = true, Picture = "-" });
            }
            var words = row.Words.Length > 0 && IsUse(row.Words[0]) ? row.Words[1..] : row.Words;
            var layer = new Layer { Name = row.Name, Note = row.Note, Number = row.Number, Use = words.Length < row.Words.Length ? row.Words[0] : "picture" };
            Layers.Add(layer);
            // The layer is already in the list, so the one before it is [^2]; the first layer has
            // none and gets null.
            layer.Read(words, FindLayer, row.Below is { } below ? Layers[below.Number] : Layers.Count > 1 ? Layers[^2] : null);
            // Has to be noted before AutoLayout gives places to the others.
            layer.ByHand = layer.Placed;
        }
        AutoLayout.Place(this, screens);
        foreach (var row in Block.Rows)
        {
            var layer = Layers[row.Number];
            foreach (var change in row.Changes)
            {
                // One change may serve several sections: the leading words that name sections are
                // taken off, and those sections share one changed copy.
                var sections = change.Words.TakeWhile(word => Block.Sections.Exists(section => section.Name == word)).ToArray();
                var other = layer with { };
                other.Read(change.Words[sections.Length..], FindLayer, layer);
                foreach (var section in sections)
                {
                    layer.Changes[section] = other;
                }
            }
            var keys = row.Keys;
            // The other row's keys replace this row's own, but are read against this layer's
            // place.
            if (layer.Like.Length > 0)
            {
                keys = Block.Rows.Find(other => other.Name == layer.Like)?.Keys ?? throw new FormatException($"{layer.Name}: like={layer.Like} names no layer");
            }
            foreach (var key in keys)
            {
                ReadKey(layer, key.Words);
            }
        }
        // Extra rows move directly above the row they name, or to the bottom without one: with 3
        // above 1, the order 0 1 2 3 becomes 0 1 3 2. Layers with Under then move directly below
        // their target. Each is removed first, so that the index is counted without it.
        Order.AddRange(Enumerable.Range(0, Layers.Count));
        foreach (var row in Block.Rows.Where(static row => row.Extra))
        {
            Order.Remove(row.Number);
            Order.Insert(row.Below == null ? 0 : Order.IndexOf(row.Below.Number) + 1, row.Number);
        }
        foreach (var layer in Layers.Where(static layer => layer.Under.Length > 0))
        {
            Order.Remove(layer.Number);
            Order.Insert(Order.IndexOf(FindLayer(layer.Under).Number), layer.Number);
        }
    }

    /// <summary>"key [SECTION] FRAME words": what the words leave out stays as it was at the key before.</summary>
    private void ReadKey(Layer layer, string[] words)
    {
        var section = words.Length > 0 && Block.Sections.Exists(section => section.Name == words[0]) ? words[0] : "";
        words = section.Length > 0 ? words[1..] : words;
        // With a single section its name may be left out.
        section = section.Length == 0 && Block.Sections.Count == 1 ? Block.Sections[0].Name : section;
        if (words.Length == 0 || !int.TryParse(words[0], out var frame))
        {
            throw new FormatException($"{layer.Name}: a key begins with {(Block.Sections.Count > 0 ? "a section and " : "")}its frame");
        }
        if (section.Length == 0 && Block.Sections.Count > 0)
        {
            throw new FormatException($"{layer.Name}: to which section does the key at {frame} belong?");
        }
        var start = layer.Changes.GetValueOrDefault(section, layer);
        var late = Math.Max(0, layer.Late);
        if (!layer.Keys.TryGetValue(section, out var keys))
        {
            // Until a key at frame 0 is written, the section starts from the layer's own place.
            // Late shifts all keys: with 10, a key at 30 stands at 40.
            layer.Keys[section] = keys = [new Key(late, start)];
        }
        if (frame + late < keys[^1].Frame)
        {
            throw new FormatException($"{layer.Name}: the key at {frame} stands behind a later one");
        }
        // Copies the key before, but its ease isn't handed on: without a word for it, it is OUT
        // again.
        var place = keys[^1].Place with { Ease = Ease.OUT };
        place.Read(words[1..], FindLayer, start);
        if (keys.Count == 1 && frame == 0)
        {
            keys.Clear();
        }
        keys.Add(new Key(frame + late, place));
    }

    /// <summary>
    /// While rows are being read this finds only layers up to the current one; changes, keys and
    /// Under come later and can name any.
    /// </summary>
    private Layer FindLayer(string name) => Layers.Find(layer => layer.Name == name) ?? throw new FormatException($"@{name} names no layer before it");

    /// <summary>
    /// All parts must be known: "text+button" is a use, while a word with one unknown part is left
    /// to Layer.Read.
    /// </summary>
    private static bool IsUse(string word) => word.Split('+').All(use => use is "text" or "picture" or "button" or "area" or "nested" or "gauge" or "number" or "mask" or "particle");
}
