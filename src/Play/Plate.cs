using Engine;
using Qx;

namespace Play;

/// <summary>Tells players who came to something that is still being made how far it is.</summary>
public static class Plate
{
    private const float BAR_W = 620;
    private const float GLINT_W = 60;
    private const float GLINT_TIME = 1.6f;      // seconds from end to end
    private const float PROMPT_Y = -462;        // it takes the place of the title's prompt

    private static Func<float> done_ = static () => 0;
    private static float shown_;        // follows it smoothly

    /// <summary>From now on it comes whenever somebody waits.</summary>
    /// <param name="english">The language of its words.</param>
    /// <param name="done">How far the work is.</param>
    public static void Create(bool english, Func<float> done)
    {
        (done_, shown_) = (done, 0);
        var (text, words) = (english ? "Painting the rest of the world" : "この先の景色を描いています", new Text.Environment(26, Text.Align.CENTER, 0, 0, true));
        Qx.Task.Create(() => Disp(text, words), Priority.USER_SCREEN_UPDATE);
    }

    private static void Disp(string text, Text.Environment words)
    {
        if (!Supplies.IsAwaited)
        {
            shown_ = 0;         // the next wait is another one
            return;
        }
        if (Clock.FrameCount % 60 == 0)
        {
            Workshop.Hurry();
        }
        shown_ += MathF.Max(0, done_() - shown_) * 0.1f;
        var y = PROMPT_Y + Graphic.OverH;
        using var layer = Graphic.On(Layer.FRONT);
        Fig.Square.Disp(0, y, BAR_W + 120, 88, 0x262C52FF);
        Fig.Square.Disp(0, y + 44, BAR_W + 120, 2, 0xF3DC9AFF);
        Fig.Square.Disp(0, y - 44, BAR_W + 120, 2, 0xF3DC9AFF);
        Text.Disp(text, 0, y + 14, Preparation.PAPER, words);
        Fig.Square.Disp(0, y - 22, BAR_W + 4, 12, Preparation.PAPER);
        Fig.Square.Disp(0, y - 22, BAR_W, 8, 0x262C52FF);
        Fig.Square.Disp(new Rect(-BAR_W / 2, y - 26, BAR_W * shown_, 8), 0xD5452FFF);
        var way = (float)(Clock.Time / GLINT_TIME % 1);         // a great picture takes seconds, in which only this moves
        Fig.Square.Disp((way - 0.5f) * (BAR_W - GLINT_W), y - 22, GLINT_W, 8, 0xF3DC9A00 | (uint)(160 * MathF.Sin(way * MathF.PI)));
    }
}
