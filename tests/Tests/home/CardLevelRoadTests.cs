using static Home.SubScene;

namespace Tests.Hub;

/// <summary>Cards gain levels under real fingers: what the player sees is what the server keeps.</summary>
[Collection("Host")]
public sealed class CardLevelRoadTests : RoadTest
{
    private const int SMALL = 301;      // 500 experience
    private const int PRECIOUS = 303;   // only given by hand
    private const int LONG = 120;       // frames

    private readonly CardData card_;

    public CardLevelRoadTests() : base(Menu)
    {
        game_.CloseAll();
        game_.GrowUp(guided: true);
        UICardDetail.CardList = [.. UserData.Card.Values];
        UICardDetail.SelectCard = card_ = UserData.Card.GetByCardId(GrownAccount.FRESH)!;
        UICardStrength.StartMode = UICardStrength.Mode.Lvup;
        Open(CardStrength);
    }

    private (int Lv, int Exp, int Small, int Precious, int Pool) Shown
        => (card_.Lv, card_.Exp, UserData.Item.GetQuantity(SMALL), UserData.Item.GetQuantity(PRECIOUS), UserData.Chara[card_.CharaId].Exp);

    private (int Lv, int Exp, int Small, int Precious, int Pool) Stored
    {
        get
        {
            var (account, card) = (Kept, Kept.cards.Find(card => card.uid == card_.UID)!);
            return (card.lv, card.exp, Quantity(SMALL), Quantity(PRECIOUS), account.charas.Find(chara => chara.chara_id == card_.CharaId)!.exp);

            int Quantity(int item) => account.items.Find(one => one.item_id == item)!.quantity;
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Ink_and_pool_count_at_once_and_are_sent_when_the_player_goes_on(bool to_a_level)
    {
        var before = Shown;
        game_.TapEntry("ExpItemList", 2);
        host_.Step(3);
        Assert.Equal((before.Exp + 500, before.Small - 1), (Shown.Exp, Shown.Small));
        TapPanel("PoolButton", LONG);

        var drained = before.Pool - Shown.Pool;
        Assert.True(drained is > 50 and <= 12_340 && drained % 10 == 0, $"{drained}");
        Assert.Equal(before.Exp + 500 + drained, Shown.Exp);
        Assert.Equal(before, Stored);

        if (to_a_level)
        {
            TapPanel("AutoButton");
        }
        else
        {
            game_.TapEntry("CardStrengthIconList", 1);      // another card
            game_.Settle();
        }
        Assert.Equal(Shown, Stored);
        Assert.NotEqual(before, Stored);
    }

    /// <summary>The finger is still down when the screen is left.</summary>
    [Fact]
    public void Nothing_given_is_lost_on_the_way_out()
    {
        var before = Shown;
        var pool = TestHost.Find("ReinforceCardLv", "InfoArea");
        var (x, y) = TestHost.Find("DitailLvUp", "PoolButton");
        host_.Touch(Engine.TouchPhase.BEGAN, pool.X + x, pool.Y + y);
        host_.Step(LONG);
        ((GameBaseScene)Qx.SceneManager.BaseScene!).ChangeSubScene((int)Menu, -1);
        game_.Arrive(Menu);

        Assert.True(Shown.Pool < before.Pool);
        Assert.Equal(Shown, Stored);
    }

    [Fact]
    public void A_chosen_level_takes_the_pool_first_and_spares_what_is_precious()
    {
        var before = Shown;
        TapPanel("AutoButton");
        Choose("OkButton");         // nothing is chosen yet
        Assert.Equal(before, Shown);
        Choose("PlusButton");
        Choose("OkButton");
        Assert.Equal((before.Lv + 1, before.Small), (Shown.Lv, Shown.Small));
        Assert.Equal(Shown, Stored);

        Choose("MaxButton");
        Choose("OkButton");
        Assert.Equal((card_.LvMax, before.Precious), (Shown.Lv, Shown.Precious));
        Assert.InRange(Shown.Pool, 0, MasterData.Items[SMALL].param1 - 1);        // what was too much of the last vial is kept
        Assert.Equal(Shown, Stored);
        var power = card_.CombatPower;
        Choose("OkButton");         // refused
        Choose("CancelButton");
        game_.TapEntry("ExpItemList", 0);
        game_.Settle();
        Assert.Equal((power, before.Precious), (card_.CombatPower, Shown.Precious));

        void Choose(string layer)
        {
            game_.TapPanel("ReinforceCardLv", "InfoArea", "DitailLvUpAuto", layer);
            game_.Settle();
        }
    }

    [Fact]
    public void A_finger_that_reaches_the_bar_takes_the_knob_along()
    {
        TapPanel("AutoButton");
        var area = TestHost.Find("ReinforceCardLv", "InfoArea");
        var (x, y) = TestHost.Find("DitailLvUpAuto", "SliderBarArea");
        host_.Touch(Engine.TouchPhase.BEGAN, area.X + x, area.Y + y - 100);
        host_.Step(3);
        host_.Touch(Engine.TouchPhase.MOVED, area.X + x, area.Y + y);
        host_.Step(3);
        host_.Touch(Engine.TouchPhase.MOVED, area.X + x + 500, area.Y + y);
        host_.Step(3);
        host_.Touch(Engine.TouchPhase.ENDED, area.X + x + 500, area.Y + y);
        host_.Step(3);
        game_.TapPanel("ReinforceCardLv", "InfoArea", "DitailLvUpAuto", "OkButton");
        game_.Settle();
        Assert.Equal(card_.LvMax, card_.Lv);
    }

    [Fact]
    public void The_last_page_opens_again_but_the_cards_own_screen_leads_to_its_level()
    {
        var levels = QxUtil.ScrollList.Get<QxUtil.AeScrollView>("ExpItemList", "CanvasFit").Node;
        var tabs = QxUtil.ScrollList.Get<QxUtil.AeScrollArea>("CardStrengthBtnArea", "CanvasFit");
        Assert.True(levels.ActiveInTree);
        var (x, y) = TestHost.Find("ReinforceCard", "ButtonScrollArea");
        var (dx, dy) = TestHost.Find("ReinforceRightButton", "SkillButton");
        host_.Tap(x + dx, y + dy);
        game_.Settle();
        Assert.False(levels.ActiveInTree);

        Open(Menu);
        Open(CardStrength);
        host_.Step(200);
        Assert.False(levels.ActiveInTree);
        Assert.True(tabs.AeElmList[0].Ae.Active);

        Open(CardDetail);
        Open(CardStrength);
        Assert.True(levels.ActiveInTree);

        UICardStrength.StartMode = UICardStrength.Mode.Skill;       // who left that page for another place is awaited there
        Open(CardDetail);
        Open(CardStrength);
        Assert.False(levels.ActiveInTree);
    }

    private void TapPanel(string layer, int frames = 3)
    {
        game_.TapPanel("ReinforceCardLv", "InfoArea", "DitailLvUp", layer, frames);
        game_.Settle();
    }
}
