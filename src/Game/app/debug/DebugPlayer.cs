using Network;

/// <summary>Gives the player what tests need. The server answers only when it was started for developers.</summary>
public sealed class DebugPlayer : Qx.BaseScene
{
    private const int MANY = 9999;

    protected override void Start()
    {
        (string Name, Func<Api> Request)[] gifts =
        [
            ("All cards", static () => new DebugApiAllCardCreate()),
            ("99 of each item", static () => new DebugApiAllItemChange(99)),
            ("All quests", static () => new DebugApiAllQuestOpen()),
            ("All stories", static () => new DebugApiAllStoryOpen()),
            ("Credit", static () => new DebugApiChangeCredit(MANY * 100)),
            ("Gems", static () => new DebugApiChangeCurrency(MANY, MANY)),
            ("Stamina", static () => new DebugApiChangeStamina(999)),
            ("Level 50", static () => new DebugApiChangeUserLevel(50)),
        ];
        var canvas = DebugCanvas.Create("Player");
        for (var i = 0; i < gifts.Length; i++)
        {
            var (name, request) = gifts[i];
            canvas.Button(name, i % 2 * 600 - 300, 300 - i / 2 * 110, 540, () => WebUtility.Connect(request(), _ => CommonErrorMsg.Open(name)));
        }
        // the next login brings everything anew
        canvas.Button("Back", 0, -470, 480, static () => Qx.SceneManager.LoadScene(DebugScenes.MENU));
        LoaderScreen.In(LoaderScreen.Mode.Fade, 0);
    }
}
