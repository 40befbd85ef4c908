using System.Numerics;
using Engine;

namespace Qx;

public static partial class Text
{
    /// <summary>How a text is laid out. Its owner may share it between texts; a change shows with the next Disp.</summary>
    public sealed class Environment
    {
        private static readonly Dictionary<float, Vector2[]> edges_ = [];      // by width; fonts know an outline by its table

        private Font font_ = DefaultFont;
        private int font_size_;
        private bool calc_ascent_ = true;

        public Environment(int font_size, Align alignment, float pivot_x, float pivot_y, bool escape_sequence)
        {
            font_size_ = font_size;
            Alignment = alignment;
            (PivotX, PivotY) = (pivot_x, pivot_y);
            EscapeSequence = escape_sequence;
        }

        public Environment(int font_size, Align alignment, float pivot_x, float pivot_y, Vector2[]? edge_table)
            : this(font_size, alignment, pivot_x, pivot_y, true) => EdgeTable = edge_table;

        public Environment(int font_size, Align alignment, float pivot_x, float pivot_y, float edge_value)
            : this(font_size, alignment, pivot_x, pivot_y, true) => SetEdge(edge_value, ColorEx.Black);

        public Align Alignment { get; set; }

        /// <summary>The point of the block that lies at the given position: -1 left or bottom, 0 centre, 1 right or top.</summary>
        public float PivotX { get; set; }

        public float PivotY { get; set; }

        /// <summary>Where copies of each glyph make its outline; none without one.</summary>
        public Vector2[]? EdgeTable { get; set; }

        public ColorEx EdgeCol { get; set; } = ColorEx.Black;

        public bool ApplyGradient { get; set; }

        public ColorEx GradientTop { get; set; } = ColorEx.White;

        public ColorEx GradientBottom { get; set; } = ColorEx.White;

        /// <summary>Extra space between lines.</summary>
        public float SpacingY { get; set; }

        /// <summary>Whether "#" begins markup.</summary>
        public bool EscapeSequence { get; set; }

        public float RubyMag { get; set; } = 0.5f;

        /// <summary>From a line's lower edge to its baseline.</summary>
        public float Ascent { get; private set; }

        /// <summary>Null gives the default font.</summary>
        public Font? Font
        {
            get => font_;
            set => (font_, calc_ascent_) = (value ?? DefaultFont, true);
        }

        public int FontSize
        {
            get => font_size_;
            set => (font_size_, calc_ascent_) = (value, true);
        }

        public void SetEdge(float edge_value, ColorEx col)
        {
            if (!edges_.TryGetValue(edge_value, out var edges))
            {
                var v = edge_value;
                var a = v * 0.70710677f;
                edges_.Add(v, edges = [new(0, v), new(a, a), new(v, 0), new(a, -a), new(0, -v), new(-a, -a), new(-v, 0), new(-a, a)]);
            }
            (EdgeTable, EdgeCol) = (edges, col);
        }

        /// <summary>The same in other letters.</summary>
        public Environment InSize(int font_size)
        {
            var other = (Environment)MemberwiseClone();
            (other.FontSize, other.SpacingY) = (font_size, SpacingY * font_size / font_size_);
            return other;
        }

        public void CaclAscent()
        {
            if (calc_ascent_)
            {
                calc_ascent_ = false;
                Ascent = (font_.NominalSize - font_.Ascent) / font_.NominalSize * font_size_;
            }
        }
    }
}
