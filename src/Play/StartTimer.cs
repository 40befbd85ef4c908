using System.Diagnostics;
using Engine;

namespace Play;

/// <summary>
/// Hurries through the start as somebody new who reads nothing, tells after how many seconds the title and the first line of the story stood
/// there, and ends the program.
/// </summary>
public sealed class StartTimer : Component
{
    private const int TOUCH = 3;        // frames

    /// <summary>Taken by turns: the title itself, then the box of its terms and their last button.</summary>
    private static readonly (float X, float Y)[] TITLE = [(0, 100), (-236, -146), (352, -260)];

    private static readonly (float X, float Y) YES = (212, -190);       // of a question

    private int frames_;
    private bool is_titled_;

    public static void Create()
    {
        var node = new Node(nameof(StartTimer));
        node.Persist();
        node.Add<StartTimer>();
    }

    protected override void Update()
    {
        if (!is_titled_ && Qx.SceneManager.BaseScene is Title && LoaderScreen.IsBusy)      // it is being uncovered
        {
            is_titled_ = true;
            Tell("title");
        }
        if (Qx.SceneManager.BaseScene is Novel { Player.IsWaitingForTap: true })
        {
            Tell("story");
            Host.Quit();
            return;
        }
        var (touch, step) = Math.DivRem(frames_++, TOUCH * 2);
        var (x, y) = Popup.System.Active ? YES : TITLE[touch % TITLE.Length];
        Qx.Graphic.ChangePositionVirtualToOrginal(ref x, ref y);
        if (step % TOUCH == 0)
        {
            Input.Send(0, step == 0 ? TouchPhase.BEGAN : TouchPhase.ENDED, x, y);
        }
    }

    private static void Tell(string what)
        => Console.WriteLine(FormattableString.Invariant($"{what} {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds:0.000}"));
}
