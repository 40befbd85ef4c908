using Content.Figures;
using Content.Style;
using Qx;
using SkiaSharp;

namespace Content;

/// <summary>
/// The picture of a card that fills a screen. Behind the painting its atlas has the faces with which the person answers on the home screen: only the
/// part that changes, in its place of the same box.
/// </summary>
internal static class CardPainting
{
    private const int LEAST = 12;       // of 255: less is not seen
    private const int GRAIN = 8;        // what is packed repeats after so many pixels: a part that begins there shows no edge

    /// <summary>Of the head, as it is drawn: all that feels, only what is above the nose, and what is below.</summary>
    private static readonly SKRect FACE = new(-130, -100, 130, 150), EYES = FACE with { Bottom = 66 }, MOUTH = FACE with { Top = 66 };

    /// <summary>In the order in which the game knows them; who laughs already smiles instead. A mouth that speaks is that of a surprise.</summary>
    private static readonly (string Name, Mood Mood, SKRect Part)[] FACES =
        [("Blink", Mood.ASLEEP, EYES), ("Laugh", Mood.LAUGH, FACE), ("Start", Mood.SURPRISED, FACE), ("Talk", Mood.SURPRISED, MOUTH)];

    public static byte[] Write(string name, Card card, int width, int height)
    {
        var size = new SKSize(width, height);
        using var painting = new SKBitmap(width, height);
        using (var canvas = new SKCanvas(painting))
        {
            Figure.DrawCard(card, canvas, size);
        }
        var own = card.mood ?? card.Character.look.mood;
        var moods = FACES.Select(static face => face.Mood).Distinct().ToDictionary(static mood => mood,
            mood => Change(FACE, canvas => Figure.DrawCard(card with { mood = own == mood ? Mood.SMILE : mood }, canvas, size)));
        var faces = FACES.Select(face =>
        {
            var picture = Change(face.Part, canvas => canvas.DrawBitmap(moods[face.Mood], 0, 0));
            return (face.Name, Picture: picture, Place: PlaceOf(picture));
        }).ToList();

        // each with a rim of what lies around it: smoothing reaches over its edge
        using var sheet = new SKBitmap(width, height + faces.Max(static face => face.Place.Height) + 2 * GRAIN);
        using (var canvas = new SKCanvas(sheet))
        {
            canvas.DrawBitmap(painting, 0, 0);
            var x = 0;
            foreach (var (_, picture, place) in faces)
            {
                canvas.DrawBitmap(picture, SKRectI.Inflate(place, GRAIN, GRAIN), SKRect.Create(x, height, place.Width + 2 * GRAIN, place.Height + 2 * GRAIN));
                x += place.Width + 2 * GRAIN;
            }
        }
        var file = new AtlasFile { Kind = 4, Width = sheet.Width, Height = sheet.Height, Color = Dxt.Pack(sheet) };
        Add(name, new SKRectI(0, 0, width, height), 0, 0);
        var left = 0;
        foreach (var (face, picture, place) in faces)
        {
            Add(face, place, left + GRAIN, height + GRAIN);
            left += place.Width + 2 * GRAIN;
            picture.Dispose();
        }
        Array.ForEach([.. moods.Values], static mood => mood.Dispose());
        return file.Write();

        SKBitmap Change(SKRect part, Action<SKCanvas> draw)
        {
            var picture = painting.Copy();
            using var canvas = new SKCanvas(picture);
            Figure.ClipFace(card, canvas, size, part);
            draw(canvas);
            return picture;
        }

        SKRectI PlaceOf(SKBitmap picture)
        {
            var place = Difference.Between(painting, picture, LEAST) ?? SKRectI.Create(1, 1);
            return new SKRectI(Down(place.Left), Down(place.Top), Down(place.Right + GRAIN - 1), Down(place.Bottom + GRAIN - 1));
        }

        void Add(string part, SKRectI place, float x, float y)
        {
            float w = width, h = height, wide = sheet.Width, high = sheet.Height;
            file.Entries.Add(new AtlasEntry(part, w, h, place.Left / w, 1 - place.Bottom / h, place.Right / w, 1 - place.Top / h,
                x / wide, 1 - (y + place.Height) / high, (x + place.Width) / wide, 1 - y / high));
        }
    }

    private static int Down(int value) => value / GRAIN * GRAIN;
}
