using System.Numerics;
using Engine;

namespace Qx;

/// <summary>
/// Draws marked-up texts: "#RRGGBB" colours what follows, "#r" goes back to the call's colour, "#p漢字#sかんじ#r" sets small kana over a
/// word. Lines break at line feeds only.
/// </summary>
public static partial class Text
{
    private static CommandPool<DrawText> pool_ = null!;
    private static Font default_font_ = null!;
    private static bool rebuilding_;
    private static bool rebuilt_again_;

    public enum Align
    {
        LEFT,
        CENTER,
        RIGHT,
    }

    public static Environment Default { get; private set; } = null!;

    /// <summary>The font of <see cref="Default"/>; null gives the packaged one back.</summary>
    public static Font? Font
    {
        get => Default.Font;
        set => Default.Font = value;
    }

    internal static Font DefaultFont => default_font_;

    internal static void Init()
    {
        default_font_ = Resources.Exists(Define.TEXT_FONT_FILE) ? new Font(Resources.Read(Define.TEXT_FONT_FILE)) : Engine.Font.BuiltIn;
        Default = new Environment(Define.TEXT_SIZE, Align.CENTER, 0, 0, true);
        pool_ = new CommandPool<DrawText>(33);
        fits_.Clear();      // it holds fonts, and with them their textures
        Engine.Font.TextureRebuilt += OnTextureRebuilt;
    }

    internal static void Update()
    {
        foreach (var text in pool_.Used)
        {
            text.Clear();
        }
        pool_.Rewind();
        DrawText.Rewind();
    }

    public static void Disp(string str, float x, float y, float scale_x = 1, float scale_y = 1, ushort rot = 0)
        => Disp(str, x, y, ColorEx.White, Default, scale_x, scale_y, rot);

    public static void Disp(string str, float x, float y, ColorEx col, float scale_x = 1, float scale_y = 1, ushort rot = 0)
        => Disp(str, x, y, col, Default, scale_x, scale_y, rot);

    public static void Disp(string str, float x, float y, Environment env, float scale_x = 1, float scale_y = 1, ushort rot = 0)
        => Disp(str, x, y, ColorEx.White, env, scale_x, scale_y, rot);

    /// <summary><paramref name="rot"/> turns clockwise, 65536 for a full turn.</summary>
    public static void Disp(string str, float x, float y, ColorEx col, Environment env, float scale_x = 1, float scale_y = 1, ushort rot = 0)
    {
        var matrix = Matrix4x4.CreateTranslation(x, y, 0);
        var transform = scale_x != 1 || scale_y != 1 || rot != 0;
        if (transform)
        {
            var (sin, cos) = (Math.Sin(rot), Math.Cos(rot));
            (matrix.M11, matrix.M12) = (cos * scale_x, -sin * scale_x);
            (matrix.M21, matrix.M22) = (sin * scale_y, cos * scale_y);
        }
        Add(str, matrix, transform, col, env);
    }

    public static void Disp(string str, in Matrix4x4 mat) => Add(str, mat, true, ColorEx.White, Default);

    public static void Disp(string str, in Matrix4x4 mat, ColorEx col) => Add(str, mat, true, col, Default);

    public static void Disp(string str, in Matrix4x4 mat, Environment env) => Add(str, mat, true, ColorEx.White, env);

    /// <summary><paramref name="mat"/> leads from the text's own units to virtual ones.</summary>
    public static void Disp(string str, in Matrix4x4 mat, ColorEx col, Environment env) => Add(str, mat, true, col, env);

    private static void Add(string str, in Matrix4x4 mat, bool transform, ColorEx col, Environment env)
    {
        var text = pool_.Get();
        text.Set(str, mat, transform, col, env);
        text.Disp();
    }

    /// <summary>Glyphs moved inside their texture: texts that are already laid out look theirs up again.</summary>
    private static void OnTextureRebuilt(Font font)
    {
        rebuilt_again_ = true;
        if (rebuilding_)
        {
            return;
        }
        rebuilding_ = true;
        for (var round = 0; rebuilt_again_ && round < 3; round++)       // what doesn't fit then never will
        {
            rebuilt_again_ = false;
            foreach (var text in pool_.Used)
            {
                text.RefreshUv(font);
            }
        }
        rebuilding_ = false;
    }
}
