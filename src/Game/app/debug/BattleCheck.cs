using QxUtil;

/// <summary>Picks any stage and starts its battle with the player's own teams, as a quest or as a floor of the tower; or a match.</summary>
public sealed class BattleCheck : Qx.BaseScene
{
    private const int CARDS = 5;        // a main card and what sits in its sub slots

    private DebugDropdown quest_ = null!;
    private int[] stage_ids_ = [];

    protected override void Start()
    {
        var canvas = DebugCanvas.Create("Battle check");
        var areas = MasterData.QuestArea.Values.ToArray();
        canvas.Dropdown(-480, 390, 900, [.. areas.Select(static area => area.name)], i => SetArea(areas[i].id));
        quest_ = canvas.Dropdown(480, 390, 900, [], OnChangeStage);
        ShowFormation(canvas);
        canvas.Button("Back", -720, -470, 440, static () => ChangeScene(DebugScenes.MENU));
        canvas.Button("Start", -240, -470, 440, BeginQuest);
        canvas.Button("Match", 240, -470, 440, BeginMatch);
        canvas.Button("Tower practice", 720, -470, 440, BeginTower);
        if (areas.Length > 0)
        {
            SetArea(areas[0].id);
        }
        Battle.NextScene = "BattleCheck";
        LoaderScreen.In(LoaderScreen.Mode.Fade, 0);
    }

    private static void ChangeScene(string scene) => Qx.SceneManager.LoadScene(scene);

    /// <summary>With the current team. The server must know the battle, or it refuses the victory; and it lets nobody onto a locked stage.</summary>
    private static void BeginQuest()
    {
        var battle = UserData.Battle;
        (battle.SelectTeam, battle.SupportId, battle.NpcId, battle.TeamOrder) = (UserData.Team.SelectNo, 0, 0, [0, 1, 2, 3, 4, -1]);
        UserData.Quest.QuestId = battle.QuestId;
        if (UserData.Quest.IsLock(battle.QuestId))
        {
            WebUtility.Connect(new Network.DebugApiAllQuestOpen(), static _ => Begin());
        }
        else
        {
            Begin();
        }

        static void Begin() => Battle.BeginQuest(static () => ChangeScene("Battle"));
    }

    /// <summary>The easiest opponent on offer.</summary>
    private static void BeginMatch() => CallApi.ApiGetPvpDatas(static () =>
    {
        UserData.Pvp.SetDefaultTeam();
        UserData.Pvp.SelectEnemy = UserData.Pvp.EnemyList[^1];
        BattlePvp.Begin(static () => ChangeScene("BattlePvp"));
    });

    /// <summary>With the current team, whatever the floor admits.</summary>
    private static void BeginTower()
    {
        if (UserData.Tower.Team is { } parties)
        {
            parties[TowerData.PARTY].SetMainChara([.. UserData.Team.Current.Slot.Select(static slot => slot.Main)]);
            (UserData.Quest.QuestId, UserData.Tower.IsMock) = (UserData.Battle.QuestId, true);
            BattleTower.Begin(static () => ChangeScene("BattleTower"));
        }
    }

    /// <summary>What is chosen here changes nothing: the battle takes the player's teams.</summary>
    private static void ShowFormation(DebugCanvas canvas)
    {
        string[] names = ["なし", .. MasterData.Card.Values.Select(static card => card.name)];
        for (var i = 0; i < TeamData.MAX_SLOT * CARDS; i++)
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
