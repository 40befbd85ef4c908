namespace Qx;

/// <summary>Trigonometry on angles of 65536 steps a turn; only the low 16 bits of an angle count.</summary>
public static class Math
{
    public const double PI = 3.141592653589793;

    public static readonly float[] SinTbl = MakeSinTbl();

    public static float Sin(int r) => SinTbl[r & 0xFFFF];

    public static float Sin(float r) => Sin((int)r);

    public static float Cos(int r) => SinTbl[(r + 0x4000) & 0xFFFF];

    public static float Cos(float r) => Cos((int)r);

    public static float Tan(short r) => (float)System.Math.Tan((r & 0xFFFF) * PI / 32768);

    public static int Atan(float a) => (int)(System.Math.Atan(a) * 32768 / PI);

    /// <summary>The angle whose <see cref="Sin(int)"/> and <see cref="Cos(int)"/> point towards (x, y).</summary>
    public static int Atan(float x, float y) => (int)(System.Math.Atan2(x, y) * 32768 / PI);

    public static float Sqrt(float a) => MathF.Sqrt(a);

    /// <summary>Where the limits cross, the lower one wins.</summary>
    public static float Limit(float v, float min, float max) => MathF.Max(v > max ? max : v, min);

    public static int Limit(int v, int min, int max) => System.Math.Max(System.Math.Min(v, max), min);

    private static float[] MakeSinTbl()
    {
        var table = new float[65536];
        for (var i = 0; i < table.Length; i++)
        {
            table[i] = (float)System.Math.Round(System.Math.Sin(2 * PI * i / 65536), 6);
        }
        return table;
    }
}
