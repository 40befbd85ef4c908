using System.Collections;
using Engine;

/// <summary>The scene before everything, at launch and after a restart: waits for the assets that ship with the program.</summary>
public sealed class GameStart : Qx.BaseScene
{
    public const string NAME = "_Start_";

    /// <summary>Where the player comes in.</summary>
    public static string FirstScene { get; set; } = "";

    protected override void Start() => Routines.Start(Run());

    private static IEnumerator Run()
    {
        UserEntry.InitPkg();
        while (!UserEntry.PkgReady)
        {
            if (!Popup.System.Active)
            {
                Host.SkipAhead();
            }
            yield return null;
        }
        Qx.SceneManager.LoadScene(FirstScene);
    }
}
