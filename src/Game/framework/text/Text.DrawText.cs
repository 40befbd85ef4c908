using System.Numerics;
using Engine;

namespace Qx;

public static partial class Text
{
    /// <summary>One text: laid out when queued, drawn later.</summary>
    internal sealed class DrawText : DrawObject
    {
        private static DrawData[] glyphs_ = new DrawData[33];       // of all texts of the frame
        private static int use_;
        private static LineData[] lines_ = new LineData[Define.TEXT_LINE_MAX + 1];      // scratch of one layout

        private Font? font_;
        private ColorEx col_;       // the call's colour; while parsing the current one
        private int start_;
        private int end_;
        private bool change_color_;
        private int pass_;
        private Environment env_ = null!;
        private float w_;
        private float h_;
        private float next_x_;
        private float ruby_x_;
        private int line_;

        internal struct DrawData
        {
            public Vector3 BottomLeft;
            public Vector3 BottomRight;
            public Vector3 TopRight;
            public Vector3 TopLeft;
            public float U0;
            public float V0;
            public float U1;
            public float V1;
            public ColorEx Col;
            public char Ch;
            public int Line;
            public bool IsEdge;
        }

        private struct LineData
        {
            public float X;
            public float Y;
            public float W;
            public float H;
        }

        public string Str { get; private set; } = "";

        internal ReadOnlySpan<DrawData> Glyphs => glyphs_.AsSpan(start_, end_ - start_);

        internal static void Rewind() => use_ = 0;

        public void Set(string str, in Matrix4x4 mat, bool transform, ColorEx col, Environment env)
        {
            (Str, col_, env_, pass_) = (str, col, env, Graphic.AddPass);
            env.CaclAscent();
            font_ = env.Font!;
            (next_x_, w_, h_, line_, change_color_) = (0, 0, 0, -1, false);
            start_ = end_ = use_;
            StartLine();
            Request(str);
            Parse(str, col);
            ChangeLine();
            h_ -= env.SpacingY;
            if (start_ == end_)
            {
                return;
            }
            PlaceLines();
            for (var i = start_; i < end_; i++)
            {
                Place(ref glyphs_[i], mat, transform);
            }
            if (!change_color_)
            {
                col_ = col;
            }
        }

        public override void Clear()
        {
            base.Clear();
            (Str, font_) = ("", null);
        }

        public void RefreshUv(Font font)
        {
            if (!ReferenceEquals(font, font_))
            {
                return;
            }
            Request(Str);
            for (var i = start_; i < end_; i++)
            {
                SetUv(ref glyphs_[i], font.Get(glyphs_[i].Ch, env_.FontSize, glyphs_[i].IsEdge ? env_.EdgeTable : null));
            }
        }

        public override void Draw()
        {
            if (start_ == end_ || font_ == null)
            {
                return;
            }
            SetMaterial(Graphic.MatText, font_.Texture, pass_);
            if (env_.EdgeTable != null)
            {
                DrawGlyphs(edges: true);
            }
            DrawGlyphs(edges: false);
        }

        private void Request(string str)
        {
            font_!.Request(str, env_.FontSize);
            if (env_.EdgeTable != null)
            {
                font_.Request(str, env_.FontSize, env_.EdgeTable);
            }
        }

        /// <summary>All edges lie below all characters.</summary>
        private void DrawGlyphs(bool edges)
        {
            var edge_color = env_.EdgeCol;
            edge_color.a = col_.a;
            foreach (ref readonly var glyph in Glyphs)
            {
                if (glyph.IsEdge != edges)
                {
                    continue;
                }
                var color = edges ? edge_color : change_color_ ? glyph.Col : col_;
                var (top, bottom) = env_.ApplyGradient && !edges ? (col_ * env_.GradientTop, col_ * env_.GradientBottom) : (color, color);
                var quad = Graphics.Quads(1);
                quad[3] = Corner(glyph.TopLeft, top, glyph.U0, glyph.V1);
                quad[0] = Corner(glyph.BottomLeft, bottom, glyph.U0, glyph.V0);
                quad[1] = Corner(glyph.BottomRight, bottom, glyph.U1, glyph.V0);
                quad[2] = Corner(glyph.TopRight, top, glyph.U1, glyph.V1);
            }
        }

        private static Vertex Corner(Vector3 place, uint color, float u, float v) => new(place.X, place.Y, place.Z, color, u, v);

        private void Parse(string str, ColorEx col)
        {
            for (var i = 0; i < str.Length; i++)
            {
                var ch = str[i];
                if (ch is '\r' or '\n')
                {
                    ChangeLine();
                    StartLine();
                }
                else if (ch != '#' || !env_.EscapeSequence)
                {
                    AddChara(ch);
                }
                else if (i + 1 == str.Length)
                {
                    return;
                }
                else if (str[i + 1] == 'p')
                {
                    i = ParseRuby(str, i + 2) - 1;
                }
                else if (str[i + 1] == 'r')
                {
                    col_ = col;
                    i++;
                }
                else
                {
                    change_color_ = true;
                    uint value = 0;
                    var end = int.Min(i + 7, str.Length);
                    for (i++; i < end; i++)
                    {
                        value = value << 4 | (char.IsAsciiHexDigit(str[i]) ? HexValue(str[i]) : 0);
                    }
                    i--;
                    col_ = value << 8 | col.a;
                }
            }
        }

        private static uint HexValue(char ch) => ch <= '9' ? ch - (uint)'0' : (ch | 0x20u) - 'a' + 10;

        /// <summary>Base characters up to "#s", then small ones up to "#r"; gives the place after them.</summary>
        private int ParseRuby(string str, int from)
        {
            var base_left = next_x_;
            var i = from;
            for (; i < str.Length && !IsMark(str, i, 's'); i++)
            {
                AddChara(str[i]);
            }
            i = int.Min(i + 2, str.Length);
            var first = use_;
            ruby_x_ = 0;
            for (; i < str.Length && !IsMark(str, i, 'r'); i++)
            {
                AddRuby(str[i]);
            }
            var shift = new Vector3((base_left + next_x_) / 2 - ruby_x_ * env_.RubyMag / 2, 0, 0);
            foreach (ref var glyph in glyphs_.AsSpan(first, use_ - first))
            {
                glyph.BottomLeft += shift;
                glyph.TopRight += shift;
            }
            var height = env_.FontSize + (env_.FontSize >> 1);
            ref var line = ref lines_[line_];
            (line.Y, line.H) = (-height, env_.SpacingY + height);
            return int.Min(i + 2, str.Length);
        }

        private static bool IsMark(string str, int i, char mark) => str[i] == '#' && i + 1 < str.Length && str[i + 1] == mark;

        private void AddChara(char ch)
        {
            AddGlyph(ch, next_x_, env_.Ascent, 1);
            next_x_ += font_!.Get(ch, env_.FontSize).Advance;
        }

        private void AddRuby(char ch)
        {
            AddGlyph(ch, ruby_x_ * env_.RubyMag, env_.Ascent * env_.RubyMag + env_.FontSize, env_.RubyMag);
            ruby_x_ += font_!.Get(ch, env_.FontSize).Advance;
        }

        /// <summary>A character with its pen at that place, and its edge if the text has one.</summary>
        private void AddGlyph(char ch, float x, float y, float scale)
        {
            if (env_.EdgeTable is { } edges)
            {
                AddGlyph(ch, font_!.Get(ch, env_.FontSize, edges), x, y, scale, true);
            }
            AddGlyph(ch, font_!.Get(ch, env_.FontSize), x, y, scale, false);
        }

        /// <summary>Two corners are enough until the text is placed.</summary>
        private void AddGlyph(char ch, in Glyph glyph, float x, float y, float scale, bool is_edge)
        {
            if (use_ == glyphs_.Length)
            {
                Array.Resize(ref glyphs_, use_ * 2);
            }
            ref var data = ref glyphs_[use_++];
            data.BottomLeft = new Vector3(x + glyph.MinX * scale, y + glyph.MinY * scale, 0);
            data.TopRight = data.BottomLeft + new Vector3(glyph.Width * scale, glyph.Height * scale, 0);
            (data.Ch, data.Col, data.Line, data.IsEdge) = (ch, col_, line_, is_edge);
            SetUv(ref data, glyph);
            end_ = use_;
        }

        private static void SetUv(ref DrawData data, in Glyph glyph) => (data.U0, data.V0, data.U1, data.V1) = (glyph.U0, glyph.V0, glyph.U1, glyph.V1);

        private void StartLine()
        {
            if (++line_ == lines_.Length)
            {
                Array.Resize(ref lines_, line_ * 2);
            }
            lines_[line_] = new LineData { H = env_.SpacingY + env_.FontSize, Y = -env_.FontSize };
        }

        private void ChangeLine()
        {
            lines_[line_].W = next_x_;
            h_ += lines_[line_].H;
            w_ = MathF.Max(w_, next_x_);
            next_x_ = 0;
        }

        private void PlaceLines()
        {
            var left = w_ * (env_.PivotX + 1) * -0.5f;
            var top = h_ * (env_.PivotY - 1) * -0.5f;
            for (var i = 0; i <= line_; i++)
            {
                ref var line = ref lines_[i];
                line.Y += top;
                line.X = left + env_.Alignment switch
                {
                    Align.LEFT => 0,
                    Align.CENTER => (w_ - line.W) / 2,
                    _ => w_ - line.W,
                };
                top -= line.H;
            }
        }

        private static void Place(ref DrawData glyph, in Matrix4x4 mat, bool transform)
        {
            ref readonly var line = ref lines_[glyph.Line];
            var offset = new Vector3(line.X, line.Y, 0);
            var (low, high) = (glyph.BottomLeft + offset, glyph.TopRight + offset);
            if (transform)
            {
                glyph.BottomLeft = Vector3.Transform(low, mat);
                glyph.BottomRight = Vector3.Transform(new Vector3(high.X, low.Y, 0), mat);
                glyph.TopRight = Vector3.Transform(high, mat);
                glyph.TopLeft = Vector3.Transform(new Vector3(low.X, high.Y, 0), mat);
                return;
            }
            low += mat.Translation;
            high += mat.Translation;
            (glyph.BottomLeft, glyph.BottomRight) = (low, new Vector3(high.X, low.Y, low.Z));
            (glyph.TopRight, glyph.TopLeft) = (high, new Vector3(low.X, high.Y, low.Z));
        }
    }
}
