/*
 * Trims pictures, packs them into one rectangle and hands the result to AtlasFile to be
 * serialized. Add only collects parts; Write lets Place try several widths, each laid out by Fill,
 * and then has each Part copy its pixels and describe itself. X and Y of the parts are overwritten
 * by each Fill, so Draw and Entry rely on the last Fill having used the chosen width. Pictures
 * count rows from the top, the atlas from the bottom, and both Draw and Entry flip them.
 */
using SkiaSharp;

namespace Qx;

/// <summary>
/// Packs pictures into one atlas file. Transparent edges are cut off, and each picture gets a rim of its own edge pixels so that
/// its neighbours never shine through.
/// </summary>
public sealed class AtlasWriter
{
    private const int LARGEST = 4096;
    private const int RIM = 1;

    private readonly List<Part> parts_ = [];
    private readonly HashSet<string> names_ = [];

    /// <summary>
    /// Appends a picture; its number in the atlas is the count of those before it. <paramref name="scale"/> is how many units of the
    /// screen one pixel is wide; with <paramref name="edges"/> the picture serves surfaces of all sizes.
    /// </summary>
    public void Add(string name, SKBitmap picture, float scale = 1, AtlasEdges? edges = null)
    {
        // Checked early because AtlasFile.Read refuses a file in which two parts share a name.
        if (!names_.Add(name))
        {
            throw new ArgumentException($"The atlas has two pictures named \"{name}\"");
        }
        parts_.Add(new Part(name, picture, scale, edges));
    }

    /// <summary>The file.</summary>
    public byte[] Write()
    {
        var (width, height) = Place();
        var data = new byte[width * height * 4];
        // Color refers to the same array that Draw fills below, so it may be set while still all
        // zero.
        var file = new AtlasFile { Kind = 1, Width = width, Height = height, Color = data };
        // Goes by the order of adding, not the sorted order of Place, because the index in Entries
        // is the part's number.
        foreach (var part in parts_)
        {
            part.Draw(data, width);
            file.Entries.Add(part.Entry(width, height));
        }
        return file.Write();
    }

    /// <summary>Tries widths and keeps the smallest area.</summary>
    private (int Width, int Height) Place()
    {
        var order = parts_.OrderByDescending(part => part.Height).ThenByDescending(part => part.Width).ToList();
        var best = (Width: 0, Height: 0);
        var widest = order.Count == 0 ? 1 : order.Max(part => part.Width);
        // Widths grow by an eighth, at least by 4, and stay multiples of 4: 100, 112, 128, 144.
        // Starting at the widest part guarantees that Fill finds a place for each.
        for (var width = Round(widest); width <= LARGEST; width = Round(width + System.Math.Max(4, width / 8)))
        {
            var height = Fill(order, width);
            if (height <= LARGEST && (best.Width == 0 || (long)width * height < (long)best.Width * best.Height))
            {
                best = (width, height);
            }
            if (height <= Round(order.Count == 0 ? 1 : order[0].Height))
            {
                break;      // all in one row: wider only wastes
            }
        }
        if (best.Width == 0)
        {
            throw new InvalidOperationException($"{parts_.Count} pictures from \"{parts_[0].Name}\" on don't fit into {LARGEST} x {LARGEST} pixels");
        }
        // Later trials have moved the parts; the same order and width put them back where the best
        // trial had them.
        Fill(order, best.Width);
        return best;
    }

    /// <summary>Puts each part where the skyline of those before it is lowest.</summary>
    private static int Fill(List<Part> order, int width)
    {
        // One height per pixel column: the top of the last part put there. Gaps beneath a part
        // count as filled.
        var skyline = new int[width];
        var height = 4;
        foreach (var part in order)
        {
            var (best_x, best_y) = (0, int.MaxValue);
            for (var x = 0; x + part.Width <= width;)
            {
                var y = 0;
                var highest = x;
                for (var i = x; i < x + part.Width; i++)
                {
                    // With >= the last of equally high columns wins, which makes the jump below as
                    // long as possible. Skyline 5 5 0 0 and a part 2 wide: x = 0 gives y = 5 and
                    // highest = 1, so the next try is x = 2 with y = 0.
                    if (skyline[i] >= y)
                    {
                        (y, highest) = (skyline[i], i);
                    }
                }
                if (y < best_y)
                {
                    (best_x, best_y) = (x, y);
                }
                x = highest + 1;        // nothing before the end of that hill can lie lower
            }
            (part.X, part.Y) = (best_x, best_y);
            skyline.AsSpan(best_x, part.Width).Fill(best_y + part.Height);
            height = System.Math.Max(height, best_y + part.Height);
        }
        return Round(height);
    }

    private static int Round(int size) => (size + 3) & ~3;

    private sealed class Part
    {
        private readonly int picture_width_;
        private readonly int picture_height_;
        private readonly SKColor[] pixels_;
        private readonly float scale_;
        private readonly AtlasEdges? edges_;
        private readonly SKRectI used_;

        public Part(string name, SKBitmap picture, float scale, AtlasEdges? edges)
        {
            Name = name;
            (picture_width_, picture_height_, pixels_) = (picture.Width, picture.Height, picture.Pixels);
            scale_ = scale;
            // Needs the pixels and sizes set above, and FindHollow in turn needs used_, so the
            // order must stay. Edges given by the caller switch that search off.
            used_ = FindUsed();
            edges_ = edges ?? FindHollow();
        }

        public string Name { get; }

        public int X { get; set; }

        public int Y { get; set; }

        public int Width => used_.Width + 2 * RIM;

        public int Height => used_.Height + 2 * RIM;

        public AtlasEntry Entry(int width, int height)
        {
            float w = picture_width_, h = picture_height_;
            float x = X + RIM, y = Y + RIM;
            // The texture area leaves out the rim. Box fractions count from the bottom: in a
            // picture 100 high with Top = 20 and Bottom = 90, Y0 = 1 - 90/100 = 0.1 and Y1 = 1 -
            // 20/100 = 0.8.
            return new AtlasEntry(Name, w * scale_, h * scale_, used_.Left / w, 1 - used_.Bottom / h, used_.Right / w, 1 - used_.Top / h,
                x / width, y / height, (x + used_.Width) / width, (y + used_.Height) / height, edges_);
        }

        public void Draw(byte[] data, int width)
        {
            for (var row = 0; row < Height; row++)
            {
                // Row 0 is the lower rim: it asks for row Bottom, which the clamp turns into
                // Bottom - 1, the same row that row 1 gets. The upper rim repeats Top likewise.
                var source_y = System.Math.Clamp(used_.Bottom - 1 - (row - RIM), used_.Top, used_.Bottom - 1);
                for (var column = 0; column < Width; column++)
                {
                    var source_x = System.Math.Clamp(used_.Left + column - RIM, used_.Left, used_.Right - 1);
                    var color = pixels_[source_y * picture_width_ + source_x];
                    if (color.Alpha == 0)
                    {
                        color = Neighbour(source_x, source_y);
                    }
                    var at = ((Y + row) * width + X + column) * 4;
                    (data[at], data[at + 1], data[at + 2], data[at + 3]) = (color.Alpha, color.Red, color.Green, color.Blue);
                }
            }
        }

        /// <summary>A frame is drawn without its clear middle: seen or not, each pixel costs the same.</summary>
        private AtlasEdges? FindHollow()
        {
            const int LEAST = 64 * 64, MARGIN = 2;
            var clear = SKRectI.Create(used_.MidX, used_.MidY, 1, 1);
            if (!IsClear(clear))
            {
                return null;
            }
            // The single | tries all four sides in each round; || would stop at the first side
            // that grew and stretch the area one way. Each call already sees what the one before
            // it added.
            while (Grow(clear with { Left = clear.Left - 1, Right = clear.Left })
                | Grow(clear with { Left = clear.Right, Right = clear.Right + 1 })
                | Grow(clear with { Top = clear.Top - 1, Bottom = clear.Top })
                | Grow(clear with { Top = clear.Bottom, Bottom = clear.Bottom + 1 }))
            {
            }
            // 68 x 68 clear pixels shrink to 64 x 64 = 4096 and just pass; 67 x 68 leave 63 x 64 =
            // 4032 and give no hollow.
            clear.Inflate(-MARGIN, -MARGIN);
            return clear.Width > 0 && clear.Height > 0 && clear.Width * clear.Height >= LEAST
                ? new AtlasEdges(clear.Left * scale_, (picture_height_ - clear.Bottom) * scale_, (picture_width_ - clear.Right) * scale_, clear.Top * scale_, IsHollow: true)
                : null;

            bool Grow(SKRectI strip)
            {
                // Contains must come first: it keeps IsClear from indexing outside the pixels.
                var grows = used_.Contains(strip) && IsClear(strip);
                clear = grows ? SKRectI.Union(clear, strip) : clear;
                return grows;
            }
        }

        private bool IsClear(SKRectI area)
        {
            for (var y = area.Top; y < area.Bottom; y++)
            {
                for (var x = area.Left; x < area.Right; x++)
                {
                    if (pixels_[y * picture_width_ + x].Alpha != 0)
                    {
                        return false;
                    }
                }
            }
            return true;
        }

        /// <summary>A transparent pixel takes the colour of what it touches: smoothing blends the colours and would draw a dark rim.</summary>
        private SKColor Neighbour(int x, int y)
        {
            // Goes through the 3 x 3 block from its top left and takes the first visible pixel,
            // not a mean.
            for (var i = 0; i < 9; i++)
            {
                int near_x = x + i % 3 - 1, near_y = y + i / 3 - 1;
                if (near_x >= 0 && near_y >= 0 && near_x < picture_width_ && near_y < picture_height_)
                {
                    var color = pixels_[near_y * picture_width_ + near_x];
                    if (color.Alpha != 0)
                    {
                        return color.WithAlpha(0);
                    }
                }
            }
            return SKColor.Empty;
        }

        private SKRectI FindUsed()
        {
            var (left, top, right, bottom) = (picture_width_, picture_height_, 0, 0);
            for (var y = 0; y < picture_height_; y++)
            {
                for (var x = 0; x < picture_width_; x++)
                {
                    if (pixels_[y * picture_width_ + x].Alpha != 0)
                    {
                        (left, right) = (System.Math.Min(left, x), System.Math.Max(right, x + 1));
                        (top, bottom) = (System.Math.Min(top, y), y + 1);
                    }
                }
            }
            // right is exclusive, so 0 means that no pixel was visible. One clear pixel then
            // stands for the picture, because Clamp in Draw throws on an empty range.
            return right == 0 ? new SKRectI(0, 0, 1, 1) : new SKRectI(left, top, right, bottom);
        }
    }
}
