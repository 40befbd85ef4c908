using Engine;
using Network;
using Server;
using static Home.SubScene;

namespace Tests.Hub;

/// <summary>Requests of the shrine from the choice to the reward: by taps, with whatever they ask for done elsewhere in the game.</summary>
[Collection("Host")]
public sealed class ShrineRoadTests : RoadTest
{
    private const int QUEST = 1100101;
    private const int CARD = GrownAccount.ALMOST;       // of the day, one step before a new level and a new trust
    private const int PARCEL = 301, PENNY = 401, SOLD = 9;

    private Api.CommonResultKinomaruMissionData First => Kept.shrine_missions[0];

    public ShrineRoadTests()
        : base(Menu)
    {
        game_.GrowUp(guided: true);
        SaveLoad.Data.KinomaruIntroTime = GameUtil.NowTime.Ticks;       // Miyoi has spoken today
    }

    [Theory]
    [InlineData(1, "fight")]        // with somebody
    [InlineData(12, "fight")]       // under one sky
    [InlineData(15, "fight")]       // with special moves
    [InlineData(20, "fight")]       // against blots
    [InlineData(24, "fight")]       // against a giant
    [InlineData(26, "fight")]       // in a chapter
    [InlineData(28, "fight")]       // in one quest
    [InlineData(2, "skip")]         // with tickets, once it was won
    [InlineData(5, "level")]
    [InlineData(8, "trust")]
    [InlineData(10, "skill")]
    [InlineData(17, "deliver")]     // at once: the things are there
    [InlineData(31, "draw")]
    [InlineData(33, "buy")]
    public void A_request_is_taken_on_fulfilled_and_rewarded(int request, string deed)
    {
        Hang(request);
        Open(Kinomaru);
        game_.TapUntil("MiyoruOrder", "Order1", static () => Popup.System.Active);
        game_.Answer(1);
        game_.StepUntil(static () => UserData.Kinomaru.IsActive);
        Open(Menu);
        for (var i = 0; i < 10 && !UserData.Kinomaru.IsClear; i++)
        {
            Do(deed);
        }
        var (row, card) = (MasterData.MissionKinomaru[request], UserData.Card.GetByCardId(CARD)!);
        var (parcels, hp) = (Held(PARCEL), card.Hp);
        Collect();

        Assert.NotEqual(request, First.mission_id);
        Assert.Equal((row.point, row.medal), (UserData.Kinomaru.Point, Held(PENNY)));
        Assert.Equal(parcels - (deed == "deliver" ? row.goal : 0) + (row.item_id == PARCEL ? row.quantity : 0), Held(PARCEL));
        Assert.Equal(hp + (row.status_up > 0 ? (int)MasterData.KinomaruStatusUp[row.status_up].hp : 0), card.Hp);
        game_.TapUntil("MiyoruOrder", "Order1", static () => Popup.System.Active);      // the next one waits
        game_.Answer(0);
    }

    [Fact]
    public void Miyoi_speaks_once_a_day_and_a_running_request_stays()
    {
        SaveLoad.Data.KinomaruIntroTime = 0;
        Hang(1);
        Open(Kinomaru);
        game_.TapUntil("MiyoruOrder", "Order1", static () => Popup.System.Active);      // taps hurry her, and the last one leads on
        game_.Answer(1);
        game_.StepUntil(static () => UserData.Kinomaru.IsActive);
        game_.Wait(days: 1);
        Assert.Equal((0, 1), (UserData.Kinomaru.OrderCnt, UserData.Kinomaru.ActiveMission!.mission_id));
        Open(Kinomaru);
        Assert.Equal(GameUtil.NowTime.Date, new DateTime(SaveLoad.Data.KinomaruIntroTime).Date);

        Tap("CancelButton", static () => Popup.System.Active);
        game_.Answer(1);
        game_.StepUntil(static () => !UserData.Kinomaru.IsActive);
        Assert.Equal((Api.KinomaruMissionState.STATE_NOT_SELECT, 0), (First.state, First.count));
    }

    [Fact]
    public void More_requests_cost_gems_each_time_more_until_the_day_is_over()
    {
        Hang(1);
        Change(static account => (account.shrine.select_count, account.free_currency, account.pay_currency) = (3, 101, 0));
        foreach (var left in (int[])[81, 51, 1])
        {
            Open(Kinomaru);
            game_.TapUntil("MiyoruOrder", "Order1", static () => Popup.System.Top is DialogConsume);
            game_.Settle();
            game_.Tap("DialogOutgo1", "Button2");
            game_.StepUntil(() => UserData.Player.Currency == left);
            game_.Ask(new ApiCancelKinomaruMission(1));
            Change(static _ => { });
        }
        Open(Kinomaru);
        game_.TapUntil("MiyoruOrder", "Order1", static () => Popup.System.Active);
        Assert.Contains("3", game_.Answer(0), StringComparison.Ordinal);
        Assert.Equal((3, 1), (Kept.shrine.add_count, Kept.free_currency));
    }

    [Fact]
    public void A_finger_that_rests_on_coins_reads_what_they_are()
    {
        Hang(5);
        Open(Kinomaru);
        game_.Settle();
        var ((x, y), (dx, dy)) = (TestHost.Find("MiyoruOrder", "Order1"), TestHost.Find("MiyoruOderCell", "Icon2"));
        host_.Touch(TouchPhase.BEGAN, x + dx, y + dy);
        host_.Step(90);
        Assert.False(Qx.Touch.Enable);      // the panel takes all touch while it is read
        host_.Touch(TouchPhase.ENDED, x + dx, y + dy);
        host_.Step(2);
        Assert.True(Qx.Touch.Enable);
    }

    /// <summary>The first request on offer, for that card's person or sky where it wants one.</summary>
    private void Hang(int request) => Change(account =>
    {
        var tables = game_.Server.Rules.Tables;
        var party = account.teams.Find(static team => team.num == 0)!;
        party.slots = [party.slots!.First(static slot => slot.card_uid > 0)];       // one sky
        party.slots[0].card_uid = account.cards.Find(static card => card.card_id == CARD)!.uid;
        account.shrine_missions.RemoveAll(mission => mission.mission_id == request);
        account.shrine_missions.Insert(0, new()
        {
            mission_id = request,
            state = Api.KinomaruMissionState.STATE_NOT_SELECT,
            status = "hp",
            random =
            [
                .. tables.MissionKinomaruRandomConditions.Values.Where(row => row.kinomaru == request).OrderBy(static row => row.number).Select(row => new Api.CommonResultKinomaruMissionRandomData
                {
                    condition_id = row.id,
                    target_id = row.conditions switch
                    {
                        Id.KINOMARU_RANDOM_TYPE.ITEM_DELIVERY => PARCEL,
                        Id.KINOMARU_RANDOM_TYPE.ENEMY or Id.KINOMARU_RANDOM_TYPE.BOSS => tables.QuestEnemy.GetEnemyList(QUEST)[0].enemy,
                        Id.KINOMARU_RANDOM_TYPE.ATTRIBUTE or Id.KINOMARU_RANDOM_TYPE.ATTRIBUTE_LS => (int)tables.Card[CARD].time,
                        Id.KINOMARU_RANDOM_TYPE.CHAPTER => tables.Quest[QUEST].area,
                        Id.KINOMARU_RANDOM_TYPE.BOSS_QUEST => QUEST,
                        _ => tables.Card[CARD].chara,
                    },
                }),
            ],
        });
    });

    private void Do(string deed)
    {
        var card = UserData.Card.GetByCardId(CARD)!;
        switch (deed)
        {
            case "fight":
                var log = game_.Ask(new ApiBattleStart(UserData.Team.Current.UID, QUEST, 0)).Result.log_id;
                var foes = MasterData.QuestEnemy.GetEnemyList(QUEST).Select(static foe => new ApiBattleFinish.BattleDetailEnemyData { enemy_id = foe.enemy, count = 1 });
                game_.Ask(new ApiBattleFinish(log, ApiBattleFinish.BattleResult.WIN, 3, new() { enemy_data = [.. foes], ls_datas = [new() { card_id = CARD, count = 2 }] }));
                break;
            case "skip" when !Kept.quests.Exists(static won => won.id == QUEST):
                goto case "fight";
            case "skip":
                FullBox.Hold(game_.Server, UserData.UserID!, 5, MasterData.Constants[Id.CONSTANTS.QUEST_SKIP_ITEM_ID]);
                game_.Ask(new ApiBattleSkip(UserData.Team.Current.UID, QUEST, 5));
                break;
            case "level":
                game_.Ask(new ApiCardLvUp(card.UID, 0, [new() { id = 303, count = 3 }]));
                break;
            case "trust":
                game_.Ask(new ApiCardTrustUp(card.UID, [new() { id = 321, count = 1 }]));
                break;
            case "skill":
                game_.Ask(new ApiCardSkillLvUp(card.UID, card.GetSkill(2)!.CardSkillId, card.GetSkillLv(2) + 2));
                break;
            case "draw":
                Change(static account => account.free_currency += 500);
                game_.Ask(new ApiGachaLottery(1, MasterData.Gacha[1].Buttons.First(static button => MasterData.GachaBtn[button].count == 10), 2));
                break;
            case "buy":
                game_.Ask(new ApiBuyItem(SOLD, 2));
                break;
        }
        game_.Await(static done => CallApi.RefreshShrine(done));
        Assert.Equal(First.state == Api.KinomaruMissionState.STATE_CLEAR, UserData.Kinomaru.IsClear);       // not every answer tells it: the shrine asks by itself
        Change(static _ => { });
    }

    private void Collect()
    {
        Open(Kinomaru);
        var before = Kept.shrine.point;
        Tap(MasterData.MissionKinomaru[First.mission_id].type == Id.KINOMARU_TYPE.ITEM_DELIVERY ? "GiveButton" : "GetButton", () => Kept.shrine.point > before);
        game_.Tap("MiyoruTitle", "BackButton");     // in haste: the good news come first
        game_.StepUntil(static () => !UserData.Kinomaru.IsActive);
        host_.Step(200);
        game_.CloseAll();
        Assert.Equal(Kinomaru, Home.GetCurrentSubScene());
    }

    private void Tap(string button, Func<bool> holds) => game_.StepUntil(() =>
    {
        game_.TapPanel("MiyoruTop", "ProgressArea", "MiyoruTopProg", button);
        return holds();
    });

    private static int Held(int item) => UserData.Item.GetQuantity(item);

    /// <summary>The next login tells it.</summary>
    private void Change(Action<Account> change)
    {
        game_.Change(change);
        game_.Await(static done => CallApi.Login(done));
        Open(Menu);
    }
}
