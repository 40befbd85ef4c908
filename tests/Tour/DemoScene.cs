using System.Globalization;
using Engine;
using Qx;
using SkiaSharp;
using static Qx.Attribute;

namespace Tour;

/// <summary>What the drawing side can do, on one screen: blends, marked-up text, a mask, a fade and the fingers on the glass.</summary>
internal sealed class DemoScene : BaseScene
{
    public const string NAME = "Demo";

    private const uint INK = 0x2B2A4CFF;
    private const uint PAPER = 0xFFF8ECFF;
    private const uint VERMILION = 0xD8492BFF;

    private static readonly Texts JAPANESE = new(
        "みつぞら綴り",
        ["通常", "加算", "スクリーン", "セピア", "モノクロ"],
        "#p暁#sあかつき#rの札に、まことの#p名#sな#rを#p綴#sつづ#rる。\n#D8492B朱#r、#2F6FB0藍#r、#3B8C5A緑#r ―― 色は文の途中で変わる。",
        "窓の形に切り抜き",
        "幕を下ろす",
        "画面に触れると、指のあとに輪が残ります。");

    private static readonly Texts ENGLISH = new(
        "Mitsuzora",
        ["Normal", "Plus", "Screen", "Sepia", "Monochrome"],
        "Write the true name on #pdawn#sakatsuki#r's card.\n#D8492BVermilion#r, #2F6FB0indigo#r, #3B8C5Agreen#r: colours change within a line.",
        "Clipped to a window",
        "Lower the curtain",
        "Touch the screen: a ring follows each finger.");

    private const float WINDOW_X = -555;

    private static readonly Rect CURTAIN_BUTTON = new(390, -400, 310, 80);

    private readonly Mask mask_ = new();
    private readonly Text.Environment title_ = new(84, Text.Align.CENTER, 0, 0, 5f);
    private readonly Text.Environment label_ = new(32, Text.Align.CENTER, 0, 0, true);
    private readonly Text.Environment body_ = new(36, Text.Align.LEFT, -1, 1, true) { SpacingY = 14 };
    private Texts texts_ = JAPANESE;
    private Engine.Texture sky_ = null!;
    private Engine.Texture card_ = null!;
    private Engine.Texture disc_ = null!;
    private Engine.Texture ring_ = null!;
    private float drift_;

    private sealed record Texts(string Title, string[] Blends, string Body, string Window, string Curtain, string Hint);

    /// <summary>Makes the scene known under <see cref="NAME"/>.</summary>
    public static void Register() => Scenes.Register(NAME, static () => new Node("Demo").Add<DemoScene>());

    protected override void Start()
    {
        texts_ = CultureInfo.CurrentUICulture.TwoLetterISOLanguageName == "ja" ? JAPANESE : ENGLISH;
        title_.SetEdge(5, INK);
        (title_.ApplyGradient, title_.GradientTop, title_.GradientBottom) = (true, 0xFFFFFFFF, 0xFFD9A0FF);
        sky_ = Paint(8, 512, PaintSky);
        card_ = Paint(220, 300, PaintCard);
        disc_ = Paint(256, 256, static canvas => canvas.DrawCircle(128, 128, 126, Brush(SKColors.White)));
        ring_ = Paint(128, 128, static canvas =>
        {
            using var pen = Brush(SKColors.White);
            (pen.Style, pen.StrokeWidth) = (SKPaintStyle.Stroke, 10);
            canvas.DrawCircle(64, 64, 56, pen);
        });
        Fade.In(0.5f, PAPER);
    }

    public override void UpdateMain()
    {
        drift_ = (drift_ + Clock.DeltaTime * 60) % 240;
        Sprite.Disp(sky_, 0, 0, Define.DISP_W, Define.DISP_H, NORMAL);
        Text.Disp(texts_.Title, 0, 430, title_);
        DrawBlends();
        DrawWindow();
        DrawTexts();
        DrawCurtain();
        DrawTouches();
    }

    private void DrawBlends()
    {
        for (var i = 0; i < (int)MAX; i++)
        {
            var x = -560 + i * 280;
            Sprite.Disp(card_, x, 180, (Qx.Attribute)i);
            Text.Disp(texts_.Blends[i], x, 0, PAPER, label_);
        }
    }

    private void DrawWindow()
    {
        mask_.Start();
        mask_.Disp(disc_, WINDOW_X, -230, 270, 270, disp: true);
        for (var i = -3; i < 4; i++)
        {
            var x = WINDOW_X + i * 80 + drift_ % 80;
            Sprite.Disp(Engine.Texture.White, new Position4(x - 80, -390, x - 40, -390, x + 40, -70, x, -70), VERMILION, NORMAL);
        }
        Text.Disp("綴", WINDOW_X, -230, PAPER, title_, 1.5f, 1.5f, (ushort)(drift_ / 240 * 65536));
        mask_.End();
        Text.Disp(texts_.Window, WINDOW_X, -400, PAPER, label_);
    }

    private void DrawTexts()
    {
        Sprite.Disp(Engine.Texture.White, new Rect(-380, -260, 1080, 180), 0xFFF8ECE0, NORMAL);
        Text.Disp(texts_.Body, -345, -98, INK, body_);
        Text.Disp(texts_.Hint, 0, -360, PAPER, label_);
    }

    private void DrawCurtain()
    {
        Fig.Square.Disp(CURTAIN_BUTTON, VERMILION);
        Text.Disp(texts_.Curtain, CURTAIN_BUTTON.X + CURTAIN_BUTTON.W / 2, CURTAIN_BUTTON.Y + CURTAIN_BUTTON.H / 2, PAPER, label_);
        if (Fade.Displaying && !Fade.Check())
        {
            Fade.In(0.5f, INK);
        }
    }

    private void DrawTouches()
    {
        var touches = Input.Touches;
        for (var i = 0; i < touches.Count; i++)
        {
            var (x, y) = (touches[i].X, touches[i].Y);
            Graphic.ChangePositionOrginalToVirtual(ref x, ref y);
            Sprite.Disp(ring_, x, y, 0xFFE27AFF, NORMAL);
            Fig.Line.Disp(x, y - 90, x, y + 90, PAPER);
            Fig.Line.Disp(x - 90, y, x + 90, y, PAPER);
            var button = new Position4(CURTAIN_BUTTON.X, CURTAIN_BUTTON.Y, CURTAIN_BUTTON.W, CURTAIN_BUTTON.H);
            if (touches[i].Phase == TouchPhase.ENDED && button.CheckHit(x, y))
            {
                Fade.Out(0.5f, INK);
            }
        }
    }

    private static SKPaint Brush(SKColor color) => new() { Color = color, IsAntialias = true };

    private static Engine.Texture Paint(int width, int height, Action<SKCanvas> paint)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        paint(canvas);
        return Engine.Texture.FromBitmap(bitmap);
    }

    private static void PaintSky(SKCanvas canvas)
    {
        using var brush = Brush(SKColors.White);
        using var dusk = SKShader.CreateLinearGradient(new SKPoint(0, 0), new SKPoint(0, 512),
            [new SKColor(0xFF2B2A4C), new SKColor(0xFF6B5B95), new SKColor(0xFFE0A080)], [0, 0.55f, 1], SKShaderTileMode.Clamp);
        brush.Shader = dusk;
        canvas.DrawRect(0, 0, 8, 512, brush);
    }

    /// <summary>A moon over hills, on a card with round corners.</summary>
    private static void PaintCard(SKCanvas canvas)
    {
        using var card = new SKRoundRect(new SKRect(0, 0, 220, 300), 18);
        canvas.ClipRoundRect(card, antialias: true);
        canvas.Clear(new SKColor(0xFF3C5A8C));
        using var moon = Brush(new SKColor(0xFFFFE6A8));
        canvas.DrawCircle(145, 95, 48, moon);
        using var far = Brush(new SKColor(0xFF5E8C7A));
        canvas.DrawOval(60, 300, 130, 110, far);
        using var near = Brush(new SKColor(0xFFD8693F));
        canvas.DrawOval(190, 320, 130, 100, near);
    }
}
