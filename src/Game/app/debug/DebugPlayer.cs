using Network;

/// <summary>Gives the player what tests need. The server answers only when it was started for developers.</summary>
public sealed class DebugPlayer : Qx.BaseScene
{
    private const int MANY = 9999;

    protected override void Start()
    {
        (string Name, Action<Action> Ask)[] gifts =
        [
            ("All cards", Ask(static () => new DebugApiAllCardCreate())),
            ("99 of each item", Ask(static () => new DebugApiAllItemChange(99))),
            ("All quests", Ask(static () => new DebugApiAllQuestOpen())),
            ("All stories", Ask(static () => new DebugApiAllStoryOpen())),
            ("Credit", Ask(static () => new DebugApiChangeCredit(MANY * 100))),
            ("Gems", Ask(static () => new DebugApiChangeCurrency(MANY, MANY))),
            ("Stamina", Ask(static () => new DebugApiChangeStamina(999))),
            ("Level 50", Ask(static () => new DebugApiChangeUserLevel(50))),
        ];
        var canvas = DebugCanvas.Create("Player");
        for (var i = 0; i < gifts.Length; i++)
        {
            var (name, ask) = gifts[i];
            canvas.Button(name, i % 2 * 600 - 300, 300 - i / 2 * 110, 540, () => ask(() => CommonErrorMsg.Open(name)));
        }
        // the next login brings everything anew
        canvas.Button("Back", 0, -470, 480, static () => Qx.SceneManager.LoadScene(DebugScenes.MENU));
        LoaderScreen.In(LoaderScreen.Mode.Fade, 0);
    }

    /// <summary>A request sends itself when it is made.</summary>
    private static Action<Action> Ask<T>(Func<Api<T>> make) where T : Api.ResultBodyBase, new() => on_end => WebUtility.Connect(make(), _ => on_end());
}
