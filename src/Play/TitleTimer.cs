using System.Diagnostics;
using System.Globalization;
using Engine;

namespace Play;

/// <summary>Taps the logos away, tells how long the title took since the program started, and ends the program.</summary>
public sealed class TitleTimer : Component
{
    private bool down_;

    public static void Create()
    {
        var node = new Node("TitleTimer");
        node.Persist();
        node.Add<TitleTimer>();
    }

    protected override void Update()
    {
        if (Qx.SceneManager.BaseScene is Title && LoaderScreen.IsBusy)      // it is being uncovered
        {
            Console.WriteLine((DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds.ToString("0.000", CultureInfo.InvariantCulture));
            Host.Quit();
            return;
        }
        down_ = !down_;
        Input.Send(0, down_ ? TouchPhase.BEGAN : TouchPhase.ENDED, 100, 100);
    }
}
