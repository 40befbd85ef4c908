using Network;
using Server;
using Tests;
using static Home.SubScene;

namespace Tour.Pages;

/// <summary>Treasure hunts: the shelf, the leaders and their boat, the journey as it goes on, its three ends, and what it brought.</summary>
internal sealed class HuntsPage() : GamePage(debug: true)
{
    private const int OPENS = 1100103;      // the quest that leads to hunts

    public override string Name => "hunts";

    public override int Order => 6;

    protected override void Play()
    {
        game_.EnterHome(Menu);
        game_.Settle();
        game_.Change(static account => account.quests.Add(new() { id = OPENS, state = ApiGetOpenedQuest.QuestState.COMPLETED, achievement = 3, clear_count = 1 }));
        UserData.Treasure.IsUpdate = UserData.Quest.IsUpdate = true;
        game_.Await(static done => CallApi.ApiGetOpenedQuest(false, done));
        game_.Open(TreasureTop);
        Shoot("guide");
        game_.CloseAll();
        Shoot("first-visit");
        Window("TreasureTop", "HelpButton", "help");
        game_.Tap("WebViewTitle", "BackButton");
        game_.Settle();
        game_.TapUntil("TreasureTop", "NextButton", static () => Home.GetCurrentSubScene() == TreasureLeaderSelect);
        game_.Arrive(TreasureLeaderSelect);
        visit_.Host.Step(200);
        Shoot("first-leaders");

        game_.GrowUp();
        SaveLoad.Data.TreasureHuntCards.Clear();
        HuntGround.Open(game_.Server, UserData.UserID!);
        game_.Change(static account => account.free_currency = 100);
        game_.Wait(0);
        UserData.Treasure.IsUpdate = true;
        game_.Open(Menu);
        game_.Open(TreasureTop);
        game_.CloseAll();
        Shoot("shelf");
        game_.TapEntry("TreasureStageList", 4);
        Shoot("chosen");

        Leaders();
        Journey();
        Shortcuts();
        Failure();
        News();
    }

    private void Leaders()
    {
        game_.TapEntry("TreasureStageList", 1);
        game_.TapUntil("TreasureTop", "NextButton", static () => Home.GetCurrentSubScene() == TreasureLeaderSelect);
        game_.Arrive(TreasureLeaderSelect);
        visit_.Strip("candidates-film", 130, 8);
        Shoot("leaders-none");
        game_.Tap("TreasureSelect", "StartButton");
        visit_.Host.Step(20);
        visit_.Shoot("leaders-caution");
        Match();
        foreach (var leader in new[] { 1, 2, 3 })
        {
            game_.Tap("TreasureSelect", $"LeaderCard{leader}");
            Shoot($"leaders-{leader}");
        }
    }

    /// <summary>Three who have the sky and the talent in common.</summary>
    private void Match()
    {
        var alike = UserData.Card.Values.GroupBy(static card => (card.Md.time, card.Md.treasure)).First(static group => group.Count() >= 3).Take(3).ToArray();
        SaveLoad.Data.TreasureHuntCards = [.. alike.Concat(UserData.Card.Values.Except(alike).Where(card => card.Md.treasure > alike[0].Md.treasure)).Take(8).Select(static card => card.UID)];
        game_.Open(TreasureTop);
        game_.Open(TreasureLeaderSelect);
        game_.Settle();
    }

    /// <summary>Three hours under the snow, from the boat to the cloth.</summary>
    private void Journey()
    {
        game_.StepUntil(() =>
        {
            game_.Tap("TreasureSelect", "StartButton");
            return UserData.Treasure.HuntData != null;
        });
        visit_.Strip("departure-film", 320, 10, 8);
        game_.Arrive(TreasureActive);
        visit_.Strip("review-film", 300, 15, 5);
        Shoot("journey-00");
        game_.Change(static account =>
        {
            account.hunt!.rare.Add(new() { type = (int)Id.ITEM_TYPES.ITEM, iid = 331, qty = 1 });
            account.hunt.drop.AddRange(Enumerable.Range(601, 9).Select(static id => new Api.CommonRewardItemResultData { type = (int)Id.ITEM_TYPES.ITEM, iid = id, qty = 2 }));
        });
        Window("TreasureHuntBottom", "GetButton", "found-nothing");
        game_.Tap("TreasureItem", "OkButton");
        game_.Settle();
        visit_.Strip("searching-film", 1200, 50, 6);
        for (var step = 1; step < UserData.Treasure.HuntData!.card_results!.Length; step++)
        {
            Pass((int)(GameUtil.ToDateTime(UserData.Treasure.HuntData.card_results[step - 1].finish_at) - GameUtil.NowTime).TotalMinutes + 1);
            if (step is 1 or 3)
            {
                visit_.Strip($"travel-{step}-film", 300, 12, 5);
            }
            visit_.Host.Step(300);
            for (var moment = 1; moment <= 4; moment++)
            {
                visit_.Host.Step(130);
                visit_.Film($"journey-{step}{moment}");
            }
        }
        Window("TreasureHuntBottom", "GetButton", "found");
        game_.Tap("TreasureItem", "OkButton");
        game_.Settle();
        visit_.Host.Touch(Engine.TouchPhase.BEGAN, -300, 0);
        for (var x = -300; x < 500; x += 40)
        {
            visit_.Host.Touch(Engine.TouchPhase.MOVED, x, 0);
            visit_.Host.Step();
        }
        visit_.Host.Touch(Engine.TouchPhase.ENDED, 500, 0);
        visit_.Host.Step(60);
        visit_.Shoot("looking-back");
        game_.Open(Menu);
        game_.Open(TreasureActive);
        Pass(6);
        Film("success");
        Unload("success");
    }

    private void Shortcuts()
    {
        Start(HuntGround.FERRY);
        game_.Open(TreasureActive);
        game_.Settle();
        Window("TreasureHuntBottom", "SkipButton", "shorten");
        game_.Tap("DialogOutgo1", "Button2");
        Film("shortened");
        Unload("shortened");
        Start(HuntGround.CORNER);
        UserData.Player.TreasurePayCount = 3;
        game_.Open(TreasureActive);
        game_.Settle();
        Window("TreasureHuntBottom", "SkipButton", "shorten-no-more");
        game_.Answer(0);
        Pass(1);
        Unload("short");
    }

    private void Failure()
    {
        game_.Change(account => account.cards = account.cards.ConvertAll(card => Growth.NewCard(game_.Server.Rules, card.uid, card.card_id, 1, 1, 0)));
        game_.Wait(0);
        Start(HuntGround.STAR);
        Pass((int)(GameUtil.ToDateTime(UserData.Treasure.HuntData!.finish_at) - GameUtil.NowTime).TotalMinutes);
        game_.Open(TreasureActive);
        game_.Settle();
        Pass(1);
        Film("failure");
        Unload("failure");

        Start(HuntGround.CORNER);
        game_.Change(static account =>
        {
            var course = account.hunt!.course;
            course.card_results = [course.card_results![0]];
            (course.card_results[0].is_clear, course.card_results[0].items) = (false, null);
            account.hunt.rare = account.hunt.drop = account.hunt.clear = [];
        });
        game_.Wait(0);
        game_.Open(TreasureActive);
        Pass(2);
        Unload("empty");
    }

    /// <summary>It ended while the player was elsewhere.</summary>
    private void News()
    {
        Start(HuntGround.CORNER);
        game_.Open(Menu);
        Pass(2);
        game_.Wait(0);
        game_.Open(Home.SubScene.Home);
        UserData.Notice.Normal = false;
        Window("news");
        game_.Answer(1);
        game_.StepUntil(static () => Home.GetCurrentSubScene() == TreasureResult);
    }

    private void Start(int hunt) => UserData.Treasure.SetData(game_.Ask(new ApiTreasureHuntStart([.. UserData.Card.Keys.Take(2)], hunt, 0, 0, 0)).Result.start_data);

    /// <summary>How it ends, and the moment when its outcome is read.</summary>
    private void Film(string name)
    {
        visit_.Strip($"{name}-film", 120, 8, 5);
        visit_.Film($"{name}-stamp");
    }

    private void Unload(string name)
    {
        game_.StepUntil(static () => Home.GetCurrentSubScene() == TreasureResult);
        visit_.Strip($"{name}-unloading", 120, 8, 5);
        game_.StepUntil(static () => !Network.System.Active && !Loader.System.Loading);
        visit_.Host.Step(120);
        Shoot($"{name}-result");
        Go("TreasureResultButton", "NextButton");
    }

    private void Pass(int minutes) => game_.Pass(TimeSpan.FromMinutes(minutes));
}
