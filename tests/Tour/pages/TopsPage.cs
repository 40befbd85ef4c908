using Tests;

namespace Tour.Pages;

/// <summary>All screens of the hub side by side, of somebody who has played for long: do they belong to one game?</summary>
internal sealed class TopsPage() : GamePage(debug: true)
{
    private const int COLUMNS = 6;

    public override string Name => "tops";

    public override int Order => 3;

    // They need a draw, a club or a hunt, and have pages of their own.
    private static readonly Home.SubScene[] ELSEWHERE =
    [
        Home.SubScene.None, Home.SubScene.Information, Home.SubScene.GachaResult, Home.SubScene.Club, Home.SubScene.ClubMember, Home.SubScene.ClubRequest,
        Home.SubScene.ClubGift, Home.SubScene.TreasureLeaderSelect, Home.SubScene.TreasureActive, Home.SubScene.TreasureResult,
    ];

    protected override void Play()
    {
        EnterGrown(guided: true);
        game_.Win(MasterData.Quest.Keys.First());
        game_.Await(static done => CallApi.ApiGetPvpDatas(done));
        Choose();
        using var sheet = visit_.Sheet("screens", COLUMNS);
        foreach (var screen in Enum.GetValues<Home.SubScene>().Except(ELSEWHERE))
        {
            UserData.Pvp.SelectEnemy ??= UserData.Pvp.EnemyList[0];
            ((GameBaseScene)Qx.SceneManager.BaseScene!).ChangeSubScene((int)screen, -1);
            game_.Settle();
            game_.CloseAll();
            if (Home.GetCurrentSubScene() != screen)
            {
                continue;       // it leads on by itself
            }
            game_.StepUntil(static () => Home.HomeEnable, $"on {screen}");
            game_.Host.Step(60);
            visit_.Shoot(sheet, screen.ToString());
        }
    }

    /// <summary>What the way to a screen leaves behind.</summary>
    private static void Choose()
    {
        (UICardDetail.CardList, UICardDetail.SelectCard) = ([.. UserData.Card.Values], UserData.Card.GetByCardId(GrownAccount.ALMOST));
        (UISealDetail.SealList, UISealDetail.SelectSeal) = ([.. UserData.Seal.Values], UserData.Seal.GetIndex(1));
        UserData.Quest.QuestId = MasterData.Quest.Keys.First();
        (UserData.Event.EarlyEventId, UserData.Event.MidEventId) = (611, 621);
    }
}
