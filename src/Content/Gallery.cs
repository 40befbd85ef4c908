using Content.Figures;
using Content.Layout;
using Content.Style;
using Qx;
using SkiaSharp;
using Look = Content.Style.Look;

namespace Content;

/// <summary>
/// Single pictures in atlases of their own: cards, icons, backgrounds, banners. Master data name them by number; the numbers come from here.
/// </summary>
public sealed class Gallery
{
    private static readonly SKSizeI SCREEN = new(1920, 1080);
    private static readonly string[] CardKinds = ["Card", "CardBig", "Cardicon", "Cardpiece"];
    private static readonly Lazy<Dictionary<string, Gallery>> all = new(Read);

    private readonly Func<bool, string> from_;
    private readonly Func<bool, SKBitmap> draw_;

    private Gallery(string name, int number, Func<bool, string> from, Func<bool, SKBitmap> draw)
    {
        (Name, Number, from_, draw_) = (name, number, from, draw);
    }

    private Gallery(string name, int number, Look look)
        : this(name, number, english => (Portraits.Shows(look) ? Origin.KitWithPeople : Origin.Kit) + (look with { English = english }).Key, english => Kit.Draw(look with { English = english }))
    {
    }

    public string Name { get; }

    /// <summary>Its atlas: an Id.Atlas value, for most without a member of its own.</summary>
    public int Number { get; }

    public static IEnumerable<Gallery> All => all.Value.Values;

    public static Gallery? Find(string name) => all.Value.GetValueOrDefault(name);

    public static int NumberOf(string name) => all.Value.TryGetValue(name, out var art) ? art.Number : throw new ArgumentException($"gallery.txt has no row for \"{name}\": a name is its block, \"_\" and the row");

    /// <summary>The parts of a card that are pictures: "Card" (600 x 840), "CardBig" (1920 x 1080), "Cardicon" and, torn, "Cardpiece" (240 x 240).</summary>
    public static int NumberOfCard(int card_id, string kind) => 2000 + (card_id / 1000 * 10 + card_id % 1000) * 4 + Array.IndexOf(CardKinds, kind);

    /// <summary>All that the picture depends on.</summary>
    public string From(bool english) => from_(english);

    public SKBitmap Draw(bool english) => draw_(english);

    public byte[] Write(bool english)
    {
        if (Name.Split('_') is ["CardBig", var id])
        {
            return CardPainting.Write(Name, Cast.Cards.First(card => card.id == int.Parse(id)), SCREEN.Width, SCREEN.Height);
        }
        using var picture = Draw(english);
        var writer = new AtlasWriter();
        writer.Add(Name, picture);
        return writer.Write();
    }

    private static Dictionary<string, Gallery> Read()
    {
        var gallery = new Dictionary<string, Gallery>();
        var path = Repository.Source("gallery.txt");
        foreach (var block in ScreenFile.Parse(System.IO.File.ReadAllText(path), path))
        {
            foreach (var row in block.Rows)
            {
                var size = block.Setting("size")![0].Split('x').Select(float.Parse).ToArray();
                var picture = new Layout.Layer { Name = row.Name, Note = row.Note };
                var scene = row.Words.Contains(Illustration.NEXT);
                if (!scene)
                {
                    picture.Read(row.Words, _ => throw new FormatException("a picture stands nowhere"), null);
                }
                if (scene || picture.X != 0 || picture.Y != 0)
                {
                    var illustration = new Illustration(row.Name, row.Words, size[0], size[1]);
                    Add(new Gallery($"{block.Name}_{row.Name}", block.Number("from") + row.Number, illustration.From, illustration.Draw));
                    continue;
                }
                Add(new Gallery($"{block.Name}_{row.Name}", block.Number("from") + row.Number, picture.Look with { W = picture.W > 0 ? picture.W : size[0], H = picture.H > 0 ? picture.H : size[1] }));
            }
        }
        foreach (var card in Cast.Cards)
        {
            foreach (var kind in CardKinds)
            {
                Add(new Gallery($"{kind}_{card.id}", NumberOfCard(card.id, kind), _ => kind + From(card, kind), _ => Draw(card, kind)));
            }
        }
        return gallery;

        void Add(Gallery art) => gallery.Add(art.Name, art);
    }

    private static string From(Card card, string kind)
        => kind switch { "Cardicon" => Origin.Portrait(card), "Cardpiece" => Origin.Kit + Origin.Portrait(card), _ => Origin.Painting(card) };

    private static SKBitmap Draw(Card card, string kind)
    {
        var (w, h) = kind switch { "Card" => (600, 840), "CardBig" => (SCREEN.Width, SCREEN.Height), _ => (240, 240) };
        var bitmap = new SKBitmap(w, h);
        using var canvas = new SKCanvas(bitmap);
        if (kind == "Cardicon")
        {
            Figure.DrawIcon(card, canvas, w);
        }
        else if (kind == "Cardpiece")
        {
            Kit.Scrap(canvas, w, canvas => Figure.DrawIcon(card, canvas, w));
        }
        else
        {
            Figure.DrawCard(card, canvas, new SKSize(w, h));
        }
        return bitmap;
    }
}
