/*
 * Reads pictures.txt once, on first use, into one AtlasPlan per block, keyed by name. The plans
 * are shared and keep growing: Animation adds the looks of the screens to the same objects that
 * Find and All hand out.
 */
namespace Content.Layout;

/// <summary>All atlases that screens use, as pictures.txt describes them.</summary>
public static class Atlases
{
    private static readonly Lazy<Dictionary<string, AtlasPlan>> all = new(Read);

    public static IEnumerable<AtlasPlan> All => all.Value.Values;

    /// <summary>
    /// Null for an atlas that is not described.
    /// </summary>
    public static AtlasPlan? Find(string name) => all.Value.GetValueOrDefault(name);

    private static Dictionary<string, AtlasPlan> Read()
    {
        var path = Repository.Source("pictures.txt");
        var atlases = new Dictionary<string, AtlasPlan>();
        foreach (var block in ScreenFile.Parse(File.ReadAllText(path), path))
        {
            var atlas = new AtlasPlan { Name = block.Name, Package = block.Number("package"), Download = block.Number("download") };
            // Two blocks of the same name throw here.
            atlases.Add(block.Name, atlas);
            foreach (var row in block.Rows)
            {
                var picture = new Layer { Name = row.Name, Number = row.Number, Note = row.Note };
                picture.Read(row.Words, _ => throw new FormatException("a picture stands nowhere"), null);
                AutoLook.Picture(picture);
                atlas.Named.Add(picture);
            }
        }
        return atlases;
    }
}
