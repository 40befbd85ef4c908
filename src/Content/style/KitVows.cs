/*
 * Paints the plaques of the shrine and the row of paper strips. Vows holds each painting as a list
 * of coloured SVG paths on one common ground; Vow looks one up by the look's icon, fits that
 * ground into the area and paints the shapes in the order of the list, coloured or as a plain
 * drawing. Strips is independent of this and fills its area with as many strips as the width has
 * room for.
 */
using SkiaSharp;

namespace Content.Style;

/// <summary>What is painted on the shrine's plaques: first only drawn, coloured while the request is fulfilled.</summary>
public static partial class Kit
{
    /// <summary>
    /// The ground on which the paths are written. These numbers only fit it into the area: to
    /// change them without rewriting the paths would shift and resize each painting.
    /// </summary>
    private const float VOW_WIDTH = 240, VOW_HEIGHT = 150;

    /// <summary>Shapes from back to front, each a colour and a path on a ground of 240 x 150.</summary>
    private static readonly Dictionary<string, (uint Color, string Path)[]> Vows = new()
    {
        ["walk"] =
        [
            (0xFFF4B45C, "M164 14 a44 44 0 1 0 0.01 0 Z"),
            (0xFFCE9BA4, "M4 112 Q56 50 112 96 T236 84 V146 H4 Z"),
            (0xFF8E6296, "M4 130 Q70 98 140 124 T236 116 V146 H4 Z"),
            (0xFF5266A8, "M62 86 H80 L90 132 H52 Z"),
            (0xFFE9C98A, "M50 88 L71 68 L92 88 Z"),
            (0xFFB8546A, "M100 98 H114 L122 132 H92 Z"),
            (0xFFE9C98A, "M90 100 L107 83 L124 100 Z"),
        ],
        ["grow"] =
        [
            (0xFFF6D08A, "M120 8 a54 54 0 1 0 0.01 0 Z"),
            (0xFF7FA86A, "M64 136 V104 H74 V136 Z M112 136 V70 H124 V136 Z M164 136 V24 H178 V136 Z"),
            (0xFF9CC47E, "M69 106 Q46 104 42 84 Q66 82 69 106 Z M118 78 Q90 76 86 52 Q114 50 118 78 Z M118 96 Q142 94 148 74 Q122 72 118 96 Z M171 36 Q142 34 136 10 Q166 8 171 36 Z M171 70 Q200 68 206 44 Q176 42 171 70 Z"),
            (0xFF9A6A52, "M20 134 Q120 122 220 134 V146 H20 Z"),
        ],
        ["tea"] =
        [
            (0xFFF3BE84, "M120 6 a58 58 0 1 0 0.01 0 Z"),
            (0xFFFFFBF0, "M98 56 Q80 40 96 26 Q106 16 98 4 Q120 16 108 32 Q98 44 108 56 Z M132 56 Q114 40 130 26 Q140 16 132 4 Q154 16 142 32 Q132 44 142 56 Z"),
            (0xFF5F86B4, "M72 66 H168 Q166 122 134 128 H106 Q74 122 72 66 Z"),
            (0xFFA8C878, "M72 66 Q120 52 168 66 Q120 82 72 66 Z"),
            (0xFFF6E6C4, "M76 92 Q120 106 164 92 L162 102 Q120 116 78 102 Z"),
            (0xFF8E4A44, "M44 128 H196 Q186 146 156 146 H84 Q54 146 44 128 Z"),
        ],
        ["cup"] =       // hers, on the table
        [
            (0xFFFFFBF0, "M100 50 Q84 34 98 20 Q108 12 102 2 Q122 12 110 28 Q102 38 110 50 Z"),
            (0xFF5F86B4, "M72 62 H168 Q166 118 134 124 H106 Q74 118 72 62 Z"),
            (0xFFA8C878, "M72 62 Q120 48 168 62 Q120 78 72 62 Z"),
            (0xFFF6E6C4, "M76 88 Q120 102 164 88 L162 98 Q120 112 78 98 Z"),
            (0xFF8E4A44, "M44 124 H196 Q186 142 156 142 H84 Q54 142 44 124 Z"),
        ],
        ["craft"] =
        [
            (0xFFFFF6DE, "M34 34 H176 V122 H34 Z"),
            (0xFF6E5A9E, "M24 26 H38 V130 H24 Z M172 26 H186 V130 H172 Z"),
            (0xFF34407A, "M54 92 Q70 52 102 68 Q130 82 124 106 Q104 84 84 88 Q64 92 60 108 Z"),
            (0xFF34407A, "M146 92 L158 102 Q148 122 122 118 Q136 108 146 92 Z"),
            (0xFFC08A4E, "M206 8 L222 20 L158 102 L146 92 Z"),
        ],
        ["sky"] =
        [
            (0xFF9ED0D6, "M16 16 H84 V134 H16 Z"),
            (0xFFE8614A, "M50 34 a20 20 0 1 0 0.01 0 Z"),
            (0xFF5E9490, "M16 112 Q50 82 84 108 V134 H16 Z"),
            (0xFFF0A066, "M86 16 H154 V134 H86 Z"),
            (0xFFFFE9AC, "M98 100 a22 22 0 0 1 44 0 Z"),
            (0xFF7E4C86, "M86 98 H154 V134 H86 Z"),
            (0xFF37447E, "M156 16 H224 V134 H156 Z"),
            (0xFFF2F4FF, "M196 32 a21 21 0 1 0 13 34 a17 17 0 0 1 -13 -34 Z"),
            (0xFF1D2654, "M156 116 Q190 88 224 106 V134 H156 Z"),
        ],
        ["burst"] =
        [
            (0xFF3C4884, "M120 8 a66 66 0 1 0 0.01 0 Z"),
            (0xFFFFC65A, "M120 60 Q106 36 120 14 Q134 36 120 60 Z M120 88 Q134 112 120 134 Q106 112 120 88 Z M106 74 Q82 88 60 74 Q82 60 106 74 Z M134 74 Q158 60 180 74 Q158 88 134 74 Z"),
            (0xFFF07A5A, "M110 64 Q84 58 78 32 Q104 38 110 64 Z M130 64 Q136 38 162 32 Q156 58 130 64 Z M110 84 Q104 110 78 116 Q84 90 110 84 Z M130 84 Q156 90 162 116 Q136 110 130 84 Z"),
            (0xFFFFF6DA, "M120 62 a12 12 0 1 0 0.01 0 Z"),
        ],
        ["parcel"] =
        [
            (0xFFF3C88E, "M120 6 a60 60 0 1 0 0.01 0 Z"),
            (0xFF9C5E9E, "M64 74 H176 L190 138 H50 Z"),
            (0xFFD8A6D2, "M64 74 Q92 92 112 78 L88 138 H50 Z M176 74 Q148 92 128 78 L152 138 H190 Z"),
            (0xFFB978B6, "M116 74 Q70 66 64 28 Q100 26 120 66 Z M124 74 Q170 66 176 28 Q140 26 120 66 Z"),
            (0xFFF4D27A, "M106 62 H134 V86 H106 Z"),
        ],
        ["blot"] =
        [
            (0xFFD9C7E6, "M120 6 a62 62 0 1 0 0.01 0 Z"),
            (0xFF3A3768, "M66 126 Q34 116 52 86 Q42 50 80 54 Q96 22 126 46 Q166 36 162 78 Q186 108 152 122 Q108 142 66 126 Z"),
            (0xFFFFFBF0, "M88 70 a13 13 0 1 0 0.01 0 Z M126 68 a13 13 0 1 0 0.01 0 Z"),
            (0xFF1B1A3C, "M91 79 a5 5 0 1 0 0.01 0 Z M123 77 a5 5 0 1 0 0.01 0 Z"),
            (0xFFB98A52, "M196 10 L206 14 L184 84 L174 80 Z"),
            (0xFFF0D68A, "M168 78 L190 86 L192 132 L150 118 Z"),
        ],
        ["mask"] =
        [
            (0xFF8C5A94, "M120 4 a66 66 0 1 0 0.01 0 Z"),
            (0xFFFFF8EA, "M66 10 L104 42 H136 L174 10 L172 86 L120 144 L68 86 Z"),
            (0xFFE88A6A, "M76 28 L94 46 L78 56 Z M164 28 L146 46 L162 56 Z M112 122 H128 L120 134 Z"),
            (0xFF34305C, "M82 74 Q98 66 108 84 Q92 88 82 74 Z M158 74 Q142 66 132 84 Q148 88 158 74 Z"),
            (0xFFF0BC52, "M114 46 H126 L122 70 H118 Z"),
        ],
        ["road"] =
        [
            (0xFFF6B25E, "M72 16 a40 40 0 1 0 0.01 0 Z"),
            (0xFF7FB6BE, "M4 104 H236 V146 H4 Z"),
            (0xFFFFF8E6, "M128 10 Q190 44 184 96 H128 Z M122 30 Q92 62 92 96 H122 Z"),
            (0xFFA8623E, "M66 100 H204 L188 126 H84 Z"),
            (0xFF4F88A0, "M4 128 Q24 114 44 128 T84 128 T124 128 T164 128 T204 128 T236 124 V146 H4 Z"),
        ],
        ["gate"] =
        [
            (0xFFF2F0FF, "M180 12 a30 30 0 1 0 0.01 0 Z"),
            (0xFF5C5296, "M80 86 H160 V142 H80 Z M92 42 H148 V70 H92 Z"),
            (0xFFE8B45A, "M104 104 H136 V142 H104 Z M110 50 H130 V66 H110 Z"),
            (0xFF2F3468, "M56 90 Q84 82 92 62 H148 Q156 82 184 90 L178 96 H62 Z M72 46 Q98 38 108 12 H132 Q142 38 168 46 L162 52 H78 Z"),
        ],
        ["town"] =
        [
            (0xFFF7C98C, "M120 6 a60 60 0 1 0 0.01 0 Z"),
            (0xFFFBEFD6, "M56 62 H184 V140 H56 Z"),
            (0xFF8A5A4A, "M48 100 H192 V114 H48 Z"),
            (0xFF5F86B4, "M64 74 H96 V100 H64 Z"),
            (0xFFE9A84E, "M108 82 a9 9 0 1 0 0.01 0 Z M128 82 a9 9 0 1 0 0.01 0 Z M118 66 a9 9 0 1 0 0.01 0 Z"),
            (0xFF9C5E9E, "M148 70 H176 V100 H148 Z"),
            (0xFF4C5AA0, "M40 58 L60 24 H180 L200 58 Q180 74 160 58 Q140 74 120 58 Q100 74 80 58 Q60 74 40 58 Z"),
        ],
    };

    /// <summary>The icon is the painting's name. In the state "act" it is coloured.</summary>
    private static void Vow(SKCanvas canvas, Look look, SKRect area)
    {
        // The smaller ratio lets the whole ground fit with its proportions kept. An area of 480 x
        // 600 gives min(2, 4) = 2, so the painting is 480 x 300 with 150 free above and below.
        var scale = MathF.Min(area.Width / VOW_WIDTH, area.Height / VOW_HEIGHT);
        canvas.Save();
        // Moving comes before scaling, so the distance is in the area's units and half the ground
        // has to be multiplied by the scale. After Scale the same numbers would be scaled twice.
        canvas.Translate(area.MidX - VOW_WIDTH / 2 * scale, area.MidY - VOW_HEIGHT / 2 * scale);
        canvas.Scale(scale);
        // The icon must be a key of the table, otherwise the lookup throws. Later shapes cover
        // earlier ones, so a new shape belongs in the list at its depth, not simply at the end.
        foreach (var (color, data) in Vows[look.Icon])
        {
            // Each string must be valid SVG path data, and may hold several closed outlines that
            // share a colour. Circles are written as an arc that ends 0.01 beside its start,
            // because an arc back to the very same point is dropped: "M164 14 a44 44 0 1 0 0.01 0
            // Z" begins at the top and has its middle at 164, 58.
            using var shape = SKPath.ParseSvgPathData(data);
            if (look.State == "act")
            {
                Brush.Fill(canvas, shape, Palette.Mix(new SKColor(color), SKColors.White, 0.1f), Palette.Mix(new SKColor(color), SKColors.Black, 0.08f));
                // The line is drawn under the scale too: 2.4 becomes 4.8 when the painting is
                // doubled. It follows the fill of its own shape, which would otherwise cover its
                // inner half.
                Brush.Line(canvas, shape, new SKColor(0xFF3A2440).Fade(0.85f), 2.4f);
            }
            else
            {
                // The table's colour isn't used in this state: each shape gets the same opaque
                // paper tone, and the lines alone tell them apart.
                Brush.Fill(canvas, shape, new SKColor(0xFFF4E0BC));         // hides the lines behind it
                Brush.Line(canvas, shape, WoodDark.Fade(0.75f), 2.6f);
            }
        }
        canvas.Restore();
    }

    /// <summary>Paper strips side by side on their string, one more for every wish that came true.</summary>
    private static void Strips(SKCanvas canvas, Look look, SKRect area)
    {
        const float STEP = 22;
        // A fixed seed, with two draws for each strip in the same order: when the row gets longer,
        // the strips that hung there before keep their length and lean. A further draw in the loop
        // would change them all.
        var random = new Random(9);
        SKColor[] papers = [Palette.PaperLight, new(0xFFF6C9B4), new(0xFFF3D684), new(0xFFD9C2EA), new(0xFFBFDDD6)];
        // The width decides the number, and a strip that has no full step left is omitted: an area
        // 100 wide holds four and leaves 12 free at the right.
        for (var (x, i) = (area.Left, 0); x + STEP <= area.Right; x += STEP, i++)
        {
            var length = area.Height * (0.76f + 0.18f * random.NextSingle());
            var lean = 5 * (random.NextSingle() - 0.5f);
            using var paper = new SKPath();
            // The paper is 17 wide in a step of 22, so 5 remain between neighbours. Only the lower
            // corners are moved by the lean, at most 2.5 to either side, so the strip hangs askew
            // from a fixed upper edge.
            paper.AddPoly([new(x + 2, area.Top + 5), new(x + STEP - 3, area.Top + 5), new(x + STEP - 3 + lean, area.Top + length), new(x + 2 + lean, area.Top + length)]);
            Brush.Shadow(canvas, paper, 2, 2, 0.3f);
            // Steps of two through five papers give 0, 2, 4, 1, 3 and begin again, so all of them
            // are used and neighbours differ. With an even number of papers half would never
            // appear: six would give 0, 2, 4 only.
            Brush.Fill(canvas, paper, papers[i * 2 % papers.Length], Palette.Mix(papers[i * 2 % papers.Length], Palette.PaperShade, 0.5f));
            using var knot = new SKPath();
            knot.AddCircle(x + STEP / 2, area.Top + 5, 3.5f);
            Brush.Fill(canvas, knot, new SKColor(0xFFB23A2C));
        }
    }
}
