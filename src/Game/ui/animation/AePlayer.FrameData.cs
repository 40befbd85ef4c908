using System.Runtime.InteropServices;

namespace Qx;

public sealed partial class AePlayer
{
    /// <summary>A section of the timeline.</summary>
    public struct Marker
    {
        public int StartFrame;
        public int EndFrame;
    }

    /// <summary>
    /// One key of a layer. Pictures: corner (WX, WY, WZ), edges (XX, XY, XZ) and (YX, YY, YZ). Other kinds use the same values in their own way;
    /// the functions here make keys for each.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    public struct FrameData
    {
        public Attribute Attr;
        public int Frame;
        public ColorEx Color;

        /// <summary>End colour of particles; turn of a text.</summary>
        public ColorEx Color2;

        public float XX;
        public float XY;
        public float XZ;
        public float XW;
        public float YX;
        public float YY;
        public float YZ;
        public float YW;
        public float WX;
        public float WY;
        public float WZ;
        public float WW;

        /// <summary>A picture, button, mask, number or nested animation, by its centre and size; turned counter-clockwise.</summary>
        public static FrameData Box(int frame, float x, float y, float w, float h, ColorEx color, float degrees = 0)
        {
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            var key = new FrameData { Frame = frame, Color = color, XX = w * cos, XY = w * sin, YX = -h * sin, YY = h * cos };
            key.WX = x - (key.XX + key.YX) / 2;
            key.WY = y - (key.XY + key.YY) / 2;
            return key;
        }

        /// <summary>
        /// A text. The pivot says which point of it lies at (x, y): -1 left or bottom, 0 the middle, 1 right or top. Turned clockwise.
        /// </summary>
        public static FrameData Text(int frame, float x, float y, ColorEx color, float pivot_x = 0, float pivot_y = 0, float scale = 1, float degrees = 0) => new()
        {
            Frame = frame,
            Color = color,
            Color2 = (uint)(short)(int)(degrees * 65536 / 360),
            XX = x,
            XY = y,
            XZ = scale,
            XW = scale,
            YX = pivot_x,
            YY = pivot_y,
        };

        /// <summary>
        /// Particles. <paramref name="spacing"/> is the time between two births and <paramref name="life"/> their age, in frames;
        /// <paramref name="size"/> half a side, which changes by <paramref name="growth"/> over the life.
        /// </summary>
        public static FrameData Particle(int frame, float x, float y, float spread_x, float spread_y, float spacing, float life, float speed, float gravity,
            float size, float growth, float variance, ColorEx from, ColorEx to) => new()
            {
                Frame = frame,
                Color = from,
                Color2 = to,
                XX = spacing,
                XY = 1 / life,
                XZ = x,
                XW = y,
                YX = spread_x,
                YY = spread_y,
                YZ = speed,
                YW = gravity,
                WX = size,
                WY = growth,
                WZ = variance,
            };

        /// <summary>The same with depth; their gravity belongs to the layer.</summary>
        public static FrameData Particle3d(int frame, float x, float y, float z, float spread_x, float spread_y, float spread_z, float spacing, float life,
            float speed, float size, float growth, float variance, ColorEx from, ColorEx to) => new()
            {
                Frame = frame,
                Color = from,
                Color2 = to,
                XX = spacing,
                XY = 1 / life,
                XZ = x,
                XW = y,
                YX = z,
                YY = spread_x,
                YZ = spread_y,
                YW = spread_z,
                WX = speed,
                WY = size,
                WZ = growth,
                WW = variance,
            };
    }
}
