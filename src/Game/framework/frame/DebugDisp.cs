using System.Text;

namespace Qx;

/// <summary>Lines over everything else, for looking into a running game. A line shows for one frame.</summary>
public static class DebugDisp
{
    private const int LINES = 32;

    private static readonly StringBuilder str_ = new(1024);

    public static void Disp(string str)
    {
        if (str_.Length == 0)
        {
            Task.Create(Draw, Priority.DEBUG_METER);
        }
        str_.Append(str).Append('\n');
    }

    private static void Draw()
    {
        var env = new Text.Environment((int)Define.DISP_H / LINES, Text.Align.LEFT, -1, 1, escape_sequence: false);
        env.SetEdge(4, ColorEx.Black);
        using var layer = Graphic.On(Layer.FRONT);
        Text.Disp(str_.ToString(), -Graphic.ScreenW / 2, Graphic.ScreenH / 2, env);
        str_.Clear();
        Task.ClearSelf();
    }
}
