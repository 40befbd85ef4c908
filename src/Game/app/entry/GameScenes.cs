using Engine;

/// <summary>Every scene by its name. A scene is one node with its behaviour.</summary>
public static class GameScenes
{
    public static void Register()
    {
        GameStart.FirstScene = "Terms";
        Add<GameStart>(GameStart.NAME);
        Add<Terms>("Terms");
        Add<Title>("Title");
        Add<Tutorial>("Tutorial");
        Add<UserCreate>("UserCreate");
        Add<FullInstall>("FullInstall");
        Add<Restart>("Restart");
        Add<Home>("Home");
        Add<Gacha>("Gacha");
        Add<Battle>("Battle");
        Add<BattlePvp>("BattlePvp");
        Add<BattleTower>("BattleTower");
        Add<TutorialBattle>("TutorialBattle");
        Add<ResultLose>("ResultLose");
        Add<Novel>("Novel");
        Add<TutorialAdv>("TutorialAdv");
    }

    internal static void Add<T>(string name)
        where T : Qx.BaseScene, new()
        => Scenes.Register(name, () => new Node(name).Add<T>());
}
