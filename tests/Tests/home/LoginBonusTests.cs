using Network;
using static Home.SubScene;

namespace Tests.Hub;

/// <summary>What a login brings, and a month of it.</summary>
[Collection("Host")]
public sealed class LoginBonusTests() : RoadTest(Menu)
{
    private const int GEMS = -1, COINS = -2, RICE = 202, INK = 301;

    private readonly Dictionary<int, int> owed_ = [];

    [Theory]
    [InlineData(10, 7, 7, 3, 8, true)]       // a second week
    [InlineData(5, 7, 7, 5, 1, false)]
    [InlineData(16, 20, 14, 16, 15, false)]  // the second page
    [InlineData(30, 1, 7, 1, 29, true)]      // one day, again and again
    public void A_page_shows_the_days_around_today(int day, int last, int cells, int today, int first, bool is_over)
    {
        var page = new LoginBonusPage(day, last, cells);
        Assert.Equal((today, first, is_over), (page.Today, page.DayOf(0), page.IsOver(0)));
        Assert.Equal((today, today % last + 1), (page.DayFromToday(0), page.DayFromToday(1)));
    }

    /// <summary>Logs in every day but some, looks at the boards, plays a little, takes everything, eats and trains: it all arrives, and there is always a way on.</summary>
    [Fact]
    public void In_thirty_days_nothing_is_lost()
    {
        var (shown, seen) = (0, new HashSet<int>());
        var last = 0;
        for (var day = 1; day <= 30; day++)
        {
            if (day % 9 == 0)
            {
                continue;       // a day off
            }
            game_.Wait(day - last);
            last = day;
            var results = UserData.LoginBonus.ResultList.Where(static result => result.is_disp).ToList();
            Assert.Contains(results, static result => MasterData.LoginBonus[result.login_bonus_id].type == (int)Id.LOGIN_BONUS_TYPE.DAILY);
            shown += results.Count;
            seen.UnionWith(results.Select(static result => result.login_bonus_id));
            LookAtBoards();
            game_.Win(1100101);
            game_.Win(1100101);
            game_.Win(1100101);
            TakeMissions();
            if (day % 5 == 0)
            {
                TakePresents();
                Eat();
                Train();
            }
        }
        TakePresents();
        Assert.Empty(Kept.presents);
        Assert.True(shown > 50 && seen.Count >= 5, $"{shown} boards of {seen.Count} kinds");
    }

    /// <summary>However fast the player taps, no board is left out, and each tells what it gives.</summary>
    [Fact]
    public void Every_board_tells_its_gift()
    {
        game_.Wait(1);
        var boards = UserData.LoginBonus.ResultList.Count(static result => result.is_disp);
        Assert.True(boards > 1);
        game_.Open(LoginBonus);
        HashSet<object> told = [];
        game_.StepUntil(() =>
        {
            host_.Tap(0, -300);
            if (Popup.System.Top is DialogPresentSend gift)
            {
                told.Add(gift);
            }
            return Home.GetCurrentSubScene() == Menu;
        }, "past the boards");
        Assert.Equal(boards, told.Count);
        Assert.False(UserData.LoginBonus.On);
    }

    /// <summary>Their introduction leaves the screen covered.</summary>
    [Fact]
    public void The_first_board_is_seen_after_new_lotteries()
    {
        game_.Wait(1);
        UserData.Notice.SetData(null, null, [2, 3]);
        game_.Open(Information);
        game_.StepUntil(() =>
        {
            if (Popup.System.Top is DialogGachaIntrodution)
            {
                host_.Tap(0, -300);
            }
            return Popup.System.Top is DialogPresentSend;
        }, "to the first board's gift");
        Assert.Equal((null, false), (UserData.Notice.GachaIds, LoaderScreen.IsDisp));
        game_.CloseAll();
    }

    /// <summary>The boards still stand there when the next day begins: it brings its own.</summary>
    [Fact]
    public void A_new_day_begins_before_the_boards()
    {
        game_.Wait(1);
        var gifts = Kept.presents.Count;
        game_.Open(LoginBonus);
        game_.Pass(TimeSpan.FromHours(16));
        game_.StepUntil(static () => Popup.System.Top is DialogPresentSend, "while today's is told");
        game_.CloseAll();
        game_.StepUntil(static () => LiveGame.Scene == "Title", "into the new day");
        game_.EnterHome(Information, again: true);
        Assert.Contains(UserData.LoginBonus.ResultList, static result => result is { login_bonus_id: 1, day: 3, is_disp: true });
        Assert.True(Kept.presents.Count > gifts);
        LookAtBoards();
    }

    private static Dictionary<int, int> Holdings()
    {
        var all = UserData.Item.Values.GroupBy(static item => item.ItemId).ToDictionary(static items => items.Key, static items => items.Sum(static item => item.Quantity));
        all[GEMS] = UserData.Player.FreeCurrency;
        all[COINS] = UserData.Player.Credit;
        return all;
    }

    private void TakeMissions()
    {
        Open(Mission);
        game_.CloseAll();
        foreach (var (tab, button) in new[] { (1, "DailyButton"), (2, "WeeklyButton") })
        {
            game_.Tap("Mission", button);
            game_.Settle();
            var ready = UserData.Mission.Values.Where(mission => mission.TabMd.id == tab && mission is { IsAchieved: true, IsRcvd: false }).ToList();
            if (ready.Count == 0)
            {
                continue;
            }
            var before = Holdings();
            game_.Tap("Mission", "AllRcvButton");
            game_.StepUntil(() => UserData.Mission.CountNoReceiveOfTab(tab) == 0, "after taking all");
            game_.Settle();
            game_.CloseAll();
            Arrived(before, ready.SelectMany(static mission => new MissionListElement(mission).RewardList));
        }
    }

    private void TakePresents()
    {
        while (Kept.presents.Count > 0)
        {
            var (before, left) = (Holdings(), Kept.presents);
            Open(Present);
            game_.Tap("PresentList", "LumpButton");
            Confirm<UIPresentConfirm>("DialogPresentBunch2", "Button2");
            Confirm<UIPresentComplete>("DialogPresentBunch1", "Button1");
            game_.CloseAll();
            var rest = Kept.presents.Select(static present => present.uid).ToHashSet();
            Assert.True(rest.Count < left.Count);
            Arrived(before, left.Where(present => !rest.Contains(present.uid)).Select(static present => present.item!));
        }
    }

    private void Eat()
    {
        var (held, stamina) = (UserData.Item.GetQuantity(RICE), UserData.Player.Stamina);
        Open(Item);
        game_.TapEntry("ItemList", Entries("ItemList").FindIndex(static entry => entry.MdId == RICE));
        game_.Settle();
        game_.Tap("ItemList", "SaleButton");
        game_.Settle();
        game_.Tap("ItemStaminaDialog", "SaleButton");
        game_.StepUntil(static () => Popup.System.Top is DialogConsume);
        game_.Settle();
        game_.Tap("DialogOutgo1", "Button2");
        game_.Answer(0);
        game_.StepUntil(static () => !Popup.System.Active);
        Assert.Equal(held - 1, UserData.Item.GetQuantity(RICE));
        Assert.InRange(UserData.Player.Stamina, stamina + 30, stamina + 31);        // some may have come back meanwhile
    }

    /// <summary>One vial of ink for somebody who still learns from it.</summary>
    private void Train()
    {
        var (card, held) = (UserData.Card.Values.MinBy(static card => card.Exp)!, UserData.Item.GetQuantity(INK));
        UICardDetail.CardList = [.. UserData.Card.Values];
        UICardDetail.SelectCard = card;
        UICardStrength.StartMode = UICardStrength.Mode.Lvup;
        Open(CardStrength);
        game_.CloseAll();
        var exp = card.Exp;
        game_.TapEntry("ExpItemList", Entries("ExpItemList").Count - 1);      // the smallest stands last
        host_.Step(3);
        Assert.Equal((exp + 500, held - 1), (card.Exp, UserData.Item.GetQuantity(INK)));
        Open(Menu);
    }

    private static List<QxUtil.ElementBase> Entries(string list) => [.. QxUtil.ScrollList.Get<QxUtil.AeScrollView>(list, "CanvasFit").ElmList];

    private void Arrived(Dictionary<int, int> before, IEnumerable<Api.CommonRewardItemResultData> rewards)
    {
        owed_.Clear();
        foreach (var reward in rewards.SelectMany(Open))
        {
            var key = (Id.ITEM_TYPES)reward.type switch { Id.ITEM_TYPES.ITEM => reward.iid, Id.ITEM_TYPES.FREE_CURRENCY => GEMS, Id.ITEM_TYPES.CREDIT => COINS, _ => 0 };
            owed_[key] = owed_.GetValueOrDefault(key) + reward.qty;
        }
        owed_.Remove(0);
        var now = Holdings();
        Assert.Equal(owed_, owed_.ToDictionary(static owed => owed.Key, owed => now.GetValueOrDefault(owed.Key) - before.GetValueOrDefault(owed.Key)));
    }

    private static IEnumerable<Api.CommonRewardItemResultData> Open(Api.CommonRewardItemResultData reward) => (Id.ITEM_TYPES)reward.type == Id.ITEM_TYPES.ITEM_SET
        ? MasterData.ItemSetContents.GetItemSets(reward.iid).Select(content => new Api.CommonRewardItemResultData { type = content.item_type_id, iid = content.item_id, qty = content.quantity * reward.qty })
        : [reward];

    private void Confirm<T>(string window, string button) where T : PresentListDialog
    {
        game_.StepUntil(static () => Popup.System.Top is T, $"for {typeof(T).Name}");
        game_.Settle();
        game_.Tap(window, button);
        game_.Settle();
    }
}
