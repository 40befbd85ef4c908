using Content.Layout;
using Qx;

namespace Tests.Content;

public class ScreenTests
{
    [Fact]
    public void Every_screen_is_a_sound_file_whose_pictures_are_in_its_atlases()
    {
        var faults = new List<string>();
        foreach (var screen in Screen.Everything.Values)
        {
            var file = AeFile.Read(new Qx.BinaryReader(Animation.Make(screen).Write()));
            var pictures = screen.Atlases.Select(Atlases.Find).Where(atlas => atlas != null).SelectMany(atlas => atlas!.Pictures()).Select(picture => picture.Name).ToHashSet();
            foreach (var layer in file.Layers)
            {
                if (layer.Texture.Length > 0 && !pictures.Contains(layer.Texture))
                {
                    faults.Add($"{screen.Name}.{layer.Name} shows {layer.Texture}, which {string.Join(", ", screen.Atlases)} lack");
                }
                if (layer.Texture.Length > 0 && layer is { W: 0 } or { H: 0, Kind: AeKind.TEXT })
                {
                    faults.Add($"{screen.Name}.{layer.Name} is too small to be seen");
                }
                if (layer.Keys.Count == 0 || layer.Keys[0].Frame > layer.InFrame)
                {
                    faults.Add($"{screen.Name}.{layer.Name} has no key at its start");
                }
            }
            // lists are measured before a screen enters and while it leaves
            faults.AddRange(screen.Layers.Where(layer => layer.Use == "area" && layer.Changes.Count == 0 && file.Layers[layer.Number].Keys.DistinctBy(static key => (key.WX, key.WY, key.XX, key.YY)).Count() > 1).Select(layer => $"{screen.Name}.{layer.Name} moves"));
        }
        Assert.Empty(faults);
    }

    [Fact]
    public void Pictures_keep_their_numbers_whatever_the_screens_add()
    {
        foreach (var atlas in Atlases.All)
        {
            atlas.Add("another", new() { Kind = "badge", W = 8, H = 8 });
            var pictures = atlas.Pictures();
            Assert.All(atlas.Named, named => Assert.Equal(named.Name, pictures[named.Number].Name));
        }
    }

    [Fact]
    public void A_description_fills_gaps_keeps_quotes_and_applies_changes()
    {
        var block = Assert.Single(ScreenFile.Parse("""
            atlas Com

            Box  download 7  # a box
              sections Out In
              2 Title text "two
                words" 0,10  # its title
                at In 0,40
              Ok button
            """, "test"));
        Assert.Equal(7, block.Number("download"));
        Assert.Equal(["Com"], block.Setting("atlas")!);
        Assert.Equal([("Title", 2), ("Ok", 3)], block.Rows.Select(row => (row.Name, row.Number)));
        Assert.Equal(["text", "\"two words", "0,10"], block.Rows[0].Words);
        Assert.Equal(["In", "0,40"], block.Rows[0].Changes[0].Words);
        Assert.Throws<FormatException>(() => ScreenFile.Parse("Box\n  2 A\n  1 B", "test"));
        Assert.Contains("test(2)", Assert.Throws<FormatException>(() => ScreenFile.Parse("Box\n  A \"two\n  B \"words\"", "test")).Message);
    }
}
