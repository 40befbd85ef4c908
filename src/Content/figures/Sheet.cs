/*
 * Draws contact sheets into a bitmap in memory and saves each as a PNG. The three writers share a
 * pattern: choose what to show, size the bitmap by a grid, then move the canvas to each cell and
 * let Figure, Speaker or the blot paint there. A restore guard undoes the moves and clips of a
 * cell before the next one starts. The file is created only after all is drawn, so an exception
 * while drawing leaves an existing file untouched. The result is 0 when encoding succeeds and 1
 * when it fails.
 */
using SkiaSharp;

namespace Content.Figures;

/// <summary>Contact sheets, to judge all figures at a glance.</summary>
public static class Sheet
{
    /// <summary>Writes a sheet with bust, icons and standing figure of every character, and of the blots.</summary>
    public static int Write(string file)
    {
        const int WIDTH = 460, HEIGHT = 420, COLUMNS = 5;
        var cast = Cast.Characters;
        // Rounds up, so a last row that is not full still gets its place: 12 characters need (12 +
        // 4) / 5 = 3 rows.
        var rows = (cast.Length + COLUMNS - 1) / COLUMNS;
        var blots = Blot.All;
        // Whole division gives 328, and seven blots take 2296 of the 2300 pixels.
        const int SMALL = WIDTH * COLUMNS / 7;
        using var sheet = new SKBitmap(WIDTH * COLUMNS, HEIGHT * rows + SMALL * ((blots.Length + 6) / 7));
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(new SKColor(0xFFF3E8D2));
        for (var i = 0; i < cast.Length; i++)
        {
            // The last card stands for the character, so each needs at least one.
            var card = cast[i].cards[^1];
            using var _ = new SKAutoCanvasRestore(canvas);
            canvas.Translate(i % COLUMNS * WIDTH, i / COLUMNS * HEIGHT);
            canvas.ClipRect(new SKRect(0, 0, WIDTH, HEIGHT));
            Figure.DrawStanding(card, canvas, new SKSize(200, HEIGHT));
            // Moves add up within a cell: the bust starts at 200, the large icon at (220, 306) and
            // the small one at (342, 318). Changing one shifts all that follow.
            canvas.Translate(200, 0);
            Figure.DrawBust(card, canvas, new SKSize(250, 300));
            canvas.Translate(20, 306);
            Figure.DrawIcon(card, canvas, 108);
            canvas.Translate(122, 12);
            Figure.DrawIcon(card, canvas, 64);
        }
        for (var i = 0; i < blots.Length; i++)
        {
            using var _ = new SKAutoCanvasRestore(canvas);
            canvas.Translate(i % 7 * SMALL, HEIGHT * rows + i / 7 * SMALL);
            blots[i].DrawStanding(canvas, new SKSize(SMALL, SMALL));
            blots[i].DrawIcon(canvas, 80);
        }
        using var stream = File.Create(file);
        return sheet.Encode(stream, SKEncodedImageFormat.Png, 90) ? 0 : 1;
    }

    /// <summary>
    /// Writes how people talk in stories: each pose, or with moods each face of one. The line is where the words begin.
    /// </summary>
    /// <param name="file">A PNG.</param>
    /// <param name="moods">One mood in all poses, or one pose in many moods: "smile_loop", "sits+smile_close".</param>
    /// <param name="people">By their numbers; none for all.</param>
    public static int WriteSpeakers(string file, string[] moods, int[] people)
    {
        const int WIDTH = 420, HEIGHT = 860, WORDS = 600;
        // Takes the first card of each character, and only characters with a keepsake. An empty
        // people lets all of them through.
        var cards = Cast.Everybody.GroupBy(card => card.Character.id).Select(same => same.First()).Where(card => card.Character.keepsake.Length > 0 && (people.Length == 0 || people.Contains(card.Character.id))).ToArray();
        using var sheet = new SKBitmap(WIDTH * moods.Length, HEIGHT * cards.Length);
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(new SKColor(0xFFA9C9CF));
        for (var i = 0; i < cards.Length; i++)
        {
            var speaker = new Speaker(cards[i], [.. Speaker.Poses]);
            var motions = speaker.Motions();
            for (var j = 0; j < moods.Length; j++)
            {
                using var _ = new SKAutoCanvasRestore(canvas);
                canvas.Translate(j * WIDTH, i * HEIGHT);
                canvas.ClipRect(new SKRect(0, 0, WIDTH, HEIGHT));
                canvas.DrawRect(0, WORDS, WIDTH, 3, new SKPaint { Color = SKColors.White });
                // A plus sign plays several motions at once, such as a pose and a face. An unknown
                // name throws before the file is created.
                var played = moods[j].Split('+').Select(name => motions.Find(motion => motion.Name == name) ?? throw new ArgumentException($"Nobody does \"{name}\"")).ToArray();
                canvas.Translate(WIDTH / 2f, WORDS + Speaker.Hidden(cards[i].Character) * 980 / 1330f);
                foreach (var part in speaker.Parts)
                {
                    // A part is as visible as its own joint times all parents, so .8 under a
                    // parent of .5 gives .4. A name without a joint counts as 1 and ends the
                    // climb. Of the motions that show the joint the strongest wins; the cast to
                    // float? makes Max give null when there are none, and then the joint's own
                    // alpha counts.
                    float Alpha(string name) => MathF.Min(1, speaker.Joints.Find(joint => joint.Name == name) is not { } joint ? 1 : Alpha(joint.Parent) * (played.Where(motion => motion.Shows(name)).Select(motion => (float?)motion.At(name, 0.1f)[^1]).Max() ?? joint.Alpha));
                    // Parts at half strength or less are left out, so the .4 above is not drawn.
                    if (Alpha(part.Name) <= 0.5f) continue;
                    // The shifts of the whole body are summed over all motions, then turned from
                    // the units of motions into those of this part's picture.
                    var down = -played.Sum(motion => motion.At("whole", 0.1f)[2]) / Living.UNIT / part.Scale;
                    using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 * Alpha(part.Name))) };
                    canvas.DrawBitmap(part.Picture, part.Corner.X, part.Corner.Y + down, paint);
                }
            }
            // The pictures serve every mood in the row, so they may go only after the last one.
            speaker.Parts.ForEach(static part => part.Dispose());
        }
        using var stream = File.Create(file);
        return sheet.Encode(stream, SKEncodedImageFormat.Png, 90) ? 0 : 1;
    }

    /// <summary>Writes the paintings of cards, by the beginnings of their ids; without any, all. Wide ones fill a whole screen.</summary>
    public static int WriteCards(string file, bool wide, string[] beginnings)
    {
        var (width, height, columns) = wide ? (640, 360, 3) : (330, 480, 9);
        // Compares the id as text: "12" picks 12 as well as 120 and 1203.
        var cards = Cast.Cards.Where(card => beginnings.Length == 0 || beginnings.Any($"{card.id}".StartsWith)).ToArray();
        // With fewer cards than columns the sheet shrinks to fit: two wide ones give 1280 pixels,
        // not 1920.
        using var sheet = new SKBitmap(width * Math.Min(columns, cards.Length), height * ((cards.Length + columns - 1) / columns));
        using var canvas = new SKCanvas(sheet);
        for (var i = 0; i < cards.Length; i++)
        {
            using var _ = new SKAutoCanvasRestore(canvas);
            canvas.Translate(i % columns * width, i / columns * height);
            // The card is painted at full size, and this trims 2 pixels from each side, which
            // leaves 4 between neighbours.
            canvas.ClipRect(new SKRect(2, 2, width - 2, height - 2));
            Figure.DrawCard(cards[i], canvas, new SKSize(width, height));
        }
        using var stream = File.Create(file);
        return sheet.Encode(stream, SKEncodedImageFormat.Png, 90) ? 0 : 1;
    }
}
