using Engine;
using Qx;

namespace Play;

/// <summary>What keeps the game from starting, drawn with nothing but the system's fonts, and the choice to try again.</summary>
public sealed class StopScene : BaseScene
{
    private const float BUTTON_X = 260;
    private const float BUTTON_Y = -260;
    private const float BUTTON_W = 400;
    private const float BUTTON_H = 110;

    private static readonly ColorEx PAPER = 0xFFF8ECFF;
    private static readonly ColorEx NIGHT = 0x2B2A4CFF;
    private static readonly ColorEx SEAL = 0xE0764CFF;

    private static bool english_;
    private static string message_ = "";
    private static bool again_;

    private readonly Text.Environment title_ = new(64, Text.Align.CENTER, 0, 0, true);
    private readonly Text.Environment text_ = new(38, Text.Align.CENTER, 0, 0, true) { SpacingY = 22 };
    private readonly Text.Environment button_ = new(42, Text.Align.CENTER, 0, 0, true);

    /// <summary>True when the player wants to try again; false for leaving, also by closing the window.</summary>
    public static bool Ask(bool english, string message)
    {
        Prepare(english, message);
        again_ = false;
        Host.Run();
        Host.Reset();
        return again_;
    }

    /// <summary>Starts the scene alone.</summary>
    public static void Prepare(bool english, string message)
    {
        (english_, message_) = (english, message);
        Preparation.Show<StopScene>();
    }

    public override void UpdateMain()
    {
        Fig.Square.Disp(0, 0, Graphic.ScreenW, Graphic.ScreenH, NIGHT);
        Text.Disp(english_ ? "The game cannot start" : "ゲームを始められません", 0, 300, 0xFFE6C0FF, title_);
        Text.Disp(message_, 0, 40, PAPER, text_);
        if (Button(english_ ? "Quit" : "終了する", -BUTTON_X, PAPER, NIGHT))
        {
            Host.Quit();
        }
        if (Button(english_ ? "Try again" : "もう一度", BUTTON_X, SEAL, PAPER))
        {
            again_ = true;
            Host.Quit();
        }
    }

    private bool Button(string text, float x, ColorEx color, ColorEx ink)
    {
        Fig.Square.Disp(x, BUTTON_Y, BUTTON_W, BUTTON_H, color);
        Text.Disp(text, x, BUTTON_Y, ink, button_);
        return Qx.Touch.CheckTap(x, BUTTON_Y, BUTTON_W, BUTTON_H, 0);
    }
}
