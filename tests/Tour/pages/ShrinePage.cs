using Network;
using Server;
using Tests;
using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The shrine: Miyoi's welcome, the requests, one of them from its beginning to its reward, a delivery, and what all of them have given.</summary>
internal sealed class ShrinePage : GamePage
{
    private const int WALK = 1, DELIVERY = 18, CLEANING = 21, SHOPPING = 33;      // requests
    private const int INK = 301;

    public override string Name => "shrine";

    public override int Order => 32;

    protected override void Play()
    {
        game_.EnterHome(Menu);
        game_.Open(Kinomaru);
        game_.StepUntil(static () => Popup.System.Active);
        Look("guide");
        game_.CloseAll();
        for (var i = 0; i < 5; i++)
        {
            visit_.Host.Step(40);
            visit_.Shoot($"welcome-{i}");
        }
        visit_.Host.Step(300);
        game_.Tap("MiyoruIntro", "TextName");
        Look("beginner");

        game_.GrowUp();
        Hang(WALK, CLEANING, DELIVERY, SHOPPING);
        game_.Open(Kinomaru);
        Look("requests");

        game_.TapUntil("MiyoruOrder", "Order1", static () => Popup.System.Active);
        Look("take-on");
        game_.Answer(1);
        game_.StepUntil(static () => UserData.Kinomaru.IsActive);
        Look("begun");
        TapProgress("CancelButton");
        Look("give-up");
        game_.Answer(0);

        Move(2);
        Look("under-way");
        Move(3);
        Look("fulfilled");
        TapProgress("GetButton");
        for (var i = 0; i < 6; i++)
        {
            visit_.Host.Step(10);
            visit_.Shoot($"reward-{i}");
        }
        game_.StepUntil(static () => Popup.System.Active);
        Look("strength");
        game_.CloseAll();
        Look("next");

        Hang(DELIVERY, WALK, CLEANING, SHOPPING);
        FullBox.Hold(game_.Server, UserData.UserID!, 4, INK);
        Visit(Kinomaru, static account => account.shrine_missions[0].state = Api.KinomaruMissionState.STATE_SELECT);
        Look("delivery");
        game_.TapPanel("MiyoruTop", "SupplyArea", "MiyoruTopSupp", "Item1");
        Look("where");
        game_.CloseAll();
        FullBox.Hold(game_.Server, UserData.UserID!, 12, INK);
        Visit(Kinomaru, static _ => { });
        Look("delivery-ready");

        Hang(CLEANING, WALK, DELIVERY, SHOPPING);
        Visit(Kinomaru, static account => (account.shrine.select_count, account.free_currency, account.pay_currency) = (3, 500, 0));
        Look("day-done");
        game_.TapUntil("MiyoruOrder", "Order4", static () => Popup.System.Active);
        Look("one-more");
        game_.TapUntil("DialogOutgo1", "Button1", static () => !Popup.System.Active);
        game_.TapUntil("MiyoruOrderUpper", "RenewButton", static () => Popup.System.Active);
        Look("others");
        game_.Answer(1);
        game_.StepUntil(static () => UserData.Kinomaru.ReloadCnt == 1);
        Look("others-came");

        Visit(Kinomaru, static account => account.shrine_statuses =
        [
            new() { type = Api.KinomaruStatusType.ATTRIBUTE, target_id = 1, hp = 420, attack = 31, defence = 12, skill_atk = 50, poison = 1.2f, burn = 3 },
            new() { type = Api.KinomaruStatusType.CHARA, target_id = 1, hp = 100, attack = 5 },
        ]);
        Go("MiyoruTopUpper", "ListButton");
        Look("favours");
        QxUtil.ScrollList.Get<QxUtil.AeScrollArea>("KinomaruPossibilityArea", "CanvasFit").ScrollPos = 0;
        Look("favours-people");
    }

    private void TapProgress(string button) => game_.TapPanel("MiyoruTop", "ProgressArea", "MiyoruTopProg", button);

    /// <summary>These requests are on offer.</summary>
    private void Hang(params int[] missions) => Visit(Menu, account =>
    {
        var tables = game_.Server.Rules.Tables;
        account.shrine_missions =
        [
            .. missions.Select(id => new Api.CommonResultKinomaruMissionData
            {
                mission_id = id,
                state = Api.KinomaruMissionState.STATE_NOT_SELECT,
                status = "hp",
                random =
                [
                    .. tables.MissionKinomaruRandomConditions.Values.Where(row => row.kinomaru == id).OrderBy(static row => row.number).Select(row => new Api.CommonResultKinomaruMissionRandomData
                    {
                        condition_id = row.id,
                        target_id = row.conditions == Id.KINOMARU_RANDOM_TYPE.ITEM_DELIVERY ? INK : row.conditions == Id.KINOMARU_RANDOM_TYPE.CHARA ? 10 : 1,
                    }),
                ],
            }),
        ];
    });

    private void Move(int count) => Visit(Kinomaru, account =>
    {
        account.shrine_missions[0].count = count;
        account.shrine_missions[0].state = count == 3 ? Api.KinomaruMissionState.STATE_CLEAR : Api.KinomaruMissionState.STATE_SELECT;
    });

    /// <summary>Comes back after something has changed.</summary>
    private void Visit(Home.SubScene screen, Action<Account> change)
    {
        game_.Change(change);
        game_.Await(static done => CallApi.Login(done));
        game_.Open(Menu);
        game_.Open(screen);
    }

    private void Look(string name)
    {
        game_.Settle();
        visit_.Host.Step(40);       // pages follow each other
        Shoot(name);
    }
}
