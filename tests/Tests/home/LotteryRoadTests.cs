using Network;

namespace Tests.Hub;

/// <summary>From a lottery's page through the draw to its cards.</summary>
[Collection("Host")]
public sealed class LotteryRoadTests : RoadTest
{
    private const int NEW = 14002;      // an SSR that a grown account lacks

    public LotteryRoadTests()
        : base(Home.SubScene.Menu)
    {
        game_.GrowUp(guided: true);
        UserData.Player.SetCurrency(game_.Ask(new DebugApiChangeCurrency(0, 500)).Result.currency);
    }

    [Fact]
    public void A_draw_is_paid_as_asked_and_shows_what_was_won()
    {
        UserData.Gacha.JumpGachaId = 1;
        Open(Home.SubScene.Gacha);
        var (gems, marks) = (UserData.Player.Currency, UserData.Item.GetQuantity(421));
        game_.Tap("GachaTop", "Button2");       // ten cards
        game_.Settle();
        game_.Tap("DialogOutgo1", "Button2");
        game_.StepUntilScene("Gacha");
        game_.FinishDraw();

        Assert.Equal((gems - 500, marks + 10), (UserData.Player.Currency, UserData.Item.GetQuantity(421)));
        Assert.All(UserData.GachaResult.Card, static card => Assert.True(UserData.Card.CheckHave(card.CardId)));
        Assert.Equal((Kept.free_currency, Kept.cards.Count), (UserData.Player.FreeCurrency, UserData.Card.Count));
        game_.Settle();
        game_.Tap("GachaResult", "RetryButton");        // nothing is left to pay with
        game_.StepUntil(static () => Popup.System.Top is DialogLack);
        game_.Settle();
        Assert.Equal(1, UserData.Gacha.JumpGachaId);
        game_.Tap("DialogLack2", "Button2");
        game_.StepUntil(static () => Popup.System.Top is DialogBirthday);
        game_.Settle();
        game_.Tap("AgeDialig", "CancelButton");
        game_.Arrive(Home.SubScene.Menu);       // nobody goes back to cards that lie there already
    }

    /// <summary>What was paid for is shown; the day is told afterwards, and its window leads on.</summary>
    [Fact]
    public void A_draw_over_the_change_of_day_ends_first()
    {
        UserData.Gacha.JumpGachaId = 1;
        Open(Home.SubScene.Gacha);
        game_.Tap("GachaTop", "Button1");
        game_.Settle();
        UserData.DateUpdateTime = DateTime.MinValue;
        game_.Tap("DialogOutgo1", "Button2");
        game_.StepUntilScene("Gacha");
        Assert.False(Popup.System.Active);
        game_.FinishDraw();
        game_.StepUntil(static () => Popup.System.Active);
        Assert.Equal(UserText.WEB_DATE_CHANGE_ERROR_TEXT, game_.Answer(0));
        game_.StepUntil(static () => LiveGame.Scene != "Home");
    }

    /// <summary>Marks are dear: a card that one has is marked, and its fragments are told before and after.</summary>
    [Fact]
    public void A_known_card_is_exchanged_for_its_fragments()
    {
        FullBox.Hold(game_.Server, UserData.UserID!, 150, 421);
        game_.Await(static done => CallApi.Login(done));
        UserData.Gacha.JumpGachaId = 1;
        Open(Home.SubScene.Gacha);
        var list = QxUtil.ScrollList.Get<QxUtil.AeScrollView>("GachaExchangeList", "CanvasFit");
        game_.Tap("GachaTop", "CardExchangeButton");
        game_.Settle();
        game_.Tap(list.ElmList[0], "GachaExchangeCell", "IconChara");
        game_.StepUntil(static () => Popup.System.Top is DialogCardDetailPickup);
        game_.Settle();
        game_.Tap("CardReleaseTitle", "BackButton");
        game_.StepUntil(static () => !Popup.System.Active);     // the list has closed, too
        game_.Settle();
        game_.Tap("GachaTop", "CardExchangeButton");
        game_.Settle();
        var entry = list.ElmList[0];
        Assert.True(entry.Ae[AeId.GachaExchangeCell.MarkHeld].Visible);
        var row = MasterData.Card[MasterData.GachaExchange.GetExchange_ByGahcaId(1)[0].card];
        var fragments = UserData.Item.GetQuantity(row.duplicate_item_id);
        game_.Tap(entry, "GachaExchangeCell", "ExchangeButton");
        game_.StepUntil(static () => Popup.System.Top is DialogCardExchangeConfirm);
        game_.Settle();
        Assert.True(LiveGame.Says($"{row.duplicate_quantity}"));
        game_.Tap("DialogOutgo2", "Button2");
        game_.StepUntil(static () => Popup.System.Top is DialogCardGet);
        game_.CloseAll();
        Assert.Equal(fragments + row.duplicate_quantity, UserData.Item.GetQuantity(row.duplicate_item_id));
    }

    [Fact]
    public void The_first_draw_of_all_is_explained_however_soon_somebody_taps()
    {
        game_.Welcome(Home.SubScene.Gacha);
        game_.TapUntil("GachaTop", "Button1", static () => Popup.System.Active);
        game_.CloseAll();
        game_.Tap("GachaTop", "Button1");
        game_.StepUntilScene("Gacha");
        game_.FinishDraw();
        game_.StepUntil(static () => Popup.System.Active, "for what is said about the new cards");
        game_.CloseAll();
        Assert.True(UserData.Flags[Id.FLAGS.TUTORIAL_GACHA]);
    }

    [Theory]
    [InlineData(30)]        // the drop waits
    [InlineData(160)]       // the brush pulls
    [InlineData(600)]       // somebody stands there
    public void Who_skips_still_meets_a_new_SSR(int frames)
    {
        var gacha = UserData.Gacha[1];
        UserData.GachaResult.Clear();
        UserData.GachaResult.SetData(1, gacha.Btns[1].BtnId, 1, new ApiGachaLottery.ResultData { card_ids = [1001, 1001, 1001, 1001, NEW, 1001, 1001, 1001, 1001, 1001] });
        Qx.SceneManager.LoadScene("Gacha");
        game_.StepUntilScene("Gacha");
        game_.Settle();
        host_.Step(120);
        if (frames > 120)
        {
            host_.Tap(0, -200);
            host_.Step(frames);
        }
        game_.Tap("GachaSkip", "SkipButton");
        game_.StepUntil(static () => Popup.System.Top is DialogCardGet || Home.GetCurrentSubScene() == Home.SubScene.GachaResult);

        Assert.IsType<DialogCardGet>(Popup.System.Top);
        game_.FinishDraw();
    }
}
