using Engine;
using Qx;
using Texture = Engine.Texture;

namespace Play;

/// <summary>What keeps the game from starting, and the choice to try again: the game's own window, though nothing may be made yet.</summary>
public sealed class StopScene : BaseScene
{
    private const float BUTTON_X = 200;
    private const float BUTTON_Y = -165;
    private const float BUTTON_W = 360;
    private const float BUTTON_H = 96;

    private static bool english_;
    private static string message_ = "";
    private static bool again_;

    private readonly Text.Environment title_ = new(37, Text.Align.CENTER, 0, 0, true);
    private readonly Text.Environment text_ = new(32, Text.Align.CENTER, 0, 0, true) { SpacingY = 16 };
    private readonly Texture sun_ = Print.Draw("painted", 940, 940, state: "hold");      // nobody paints it today
    private readonly Texture window_ = Print.Draw("window", 1060, 620);
    private readonly Texture quit_ = Print.Draw("plain", BUTTON_W, BUTTON_H, "終了する|Quit", english: english_);
    private readonly Texture retry_ = Print.Draw("primary", BUTTON_W, BUTTON_H, "リトライ|Retry", english: english_);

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
        Fig.Square.Disp(0, 0, Graphic.ScreenW, Graphic.ScreenH, Preparation.PAPER);
        Sprite.Disp(sun_, 0, 30, Qx.Attribute.NORMAL);
        Sprite.Disp(window_, 0, 0, Qx.Attribute.NORMAL);
        Text.Disp(english_ ? "The Game Cannot Start" : "ゲームを始められません", 0, 212, Preparation.PAPER, title_);
        Text.Disp(message_, 0, 35, Print.INK, text_);
        if (Button(quit_, -BUTTON_X) || Input.Back)
        {
            Host.Quit();
        }
        if (Button(retry_, BUTTON_X) || Input.Keys.Contains(Key.ENTER))
        {
            again_ = true;
            Host.Quit();
        }
    }

    private static bool Button(Texture picture, float x)
    {
        Sprite.Disp(picture, x, BUTTON_Y, Qx.Attribute.NORMAL);
        return Qx.Touch.CheckTap(x, BUTTON_Y, BUTTON_W, BUTTON_H, 0);
    }
}
