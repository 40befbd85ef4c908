using QxUtil;

/// <summary>Picks any stage and starts its battle with the player's own teams.</summary>
public sealed class BattleCheck : Qx.BaseScene
{
    private const int SLOT_NUM = 5;
    private const int CARDS = 5;        // a main card and what sits in its sub slots
    private const string BATTLE = "Battle";

    private DebugDropdown quest_ = null!;
    private int[] stage_ids_ = [];

    protected override void Start()
    {
        var canvas = DebugCanvas.Create("Battle check");
        var areas = MasterData.QuestArea.Values.ToArray();
        canvas.Dropdown(-480, 390, 900, [.. areas.Select(static area => area.name)], i => SetArea(areas[i].id));
        quest_ = canvas.Dropdown(480, 390, 900, [], OnChangeStage);
        ShowFormation(canvas);
        canvas.Button("Start", 300, -470, 480, static () => ChangeScene(BATTLE));
        canvas.Button("Back", -300, -470, 480, static () => ChangeScene(DebugScenes.MENU));
        if (areas.Length > 0)
        {
            SetArea(areas[0].id);
        }
        LoaderScreen.In(LoaderScreen.Mode.Fade, 0);
    }

    private static void ChangeScene(string scene)
    {
        if (Engine.Scenes.Exists(scene))
        {
            Qx.SceneManager.LoadScene(scene);
        }
        else
        {
            Popup.OkWindow.Create("Battle check", "There is no battle yet.", null);
        }
    }

    /// <summary>What is chosen here changes nothing: the battle takes the player's teams.</summary>
    private static void ShowFormation(DebugCanvas canvas)
    {
        string[] names = ["なし", .. MasterData.Card.Values.Select(static card => card.name)];
        for (var i = 0; i < SLOT_NUM * CARDS; i++)
        {
            var (x, y) = ((i % CARDS - 2) * 370, 250 - i / CARDS * 140);
            canvas.Dropdown(x - 45, y, 250, names);
            canvas.Input("1", x + 130, y, 80, TextType.Digit, static _ => { });
        }
    }

    /// <summary>An area always comes with its first stage.</summary>
    private void SetArea(int area_id)
    {
        var quests = MasterData.Quest.Values.Where(quest => quest.area == area_id).ToArray();
        stage_ids_ = [.. quests.Select(static quest => quest.id)];
        quest_.SetOptions([.. quests.Select(static quest => quest.mission_title)]);
        if (quests.Length > 0)
        {
            OnChangeStage(0);
        }
    }

    private void OnChangeStage(int index) => UserData.Battle.QuestId = stage_ids_[index];
}
