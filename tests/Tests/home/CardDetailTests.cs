using static Home.SubScene;

namespace Tests.Hub;

/// <summary>Looking at cards: on their screen, and in the window over others.</summary>
[Collection("Host")]
public sealed class CardDetailTests : RoadTest
{
    private const int HOLD = 40;        // frames
    private const float PAGE_X = 248, STORIES_Y = -35, PAGE_Y = 100;       // in the paper beside the picture
    private const float LOUPE_X = -608, LOUPE_Y = -314;                    // in the window

    public CardDetailTests()
        : base(Story) => game_.GrowUp(guided: true);

    private static CardData Shown => UICardDetail.SelectCard!;

    [Fact]
    public void A_card_leads_to_its_neighbour_to_its_persons_stories_and_to_its_growth()
    {
        (UICardDetail.CardList, UICardDetail.SelectCard) = ([.. UserData.Card.Values.Take(9)], UserData.Card.Values.First());
        Open(CardDetail);
        game_.Tap("CardInfo", "ProfileButton");
        var strip = QxUtil.ScrollList.Get<QxUtil.AeScrollView>("CardDetailIconList", "CanvasFit").ElmList;
        var middle = strip[2].AeElement!.Y;
        game_.TapEntry("CardDetailIconList", 4);        // the lowest in view
        game_.Settle();
        Assert.Same(UICardDetail.CardList[4], Shown);
        Assert.Equal(middle, strip[4].AeElement!.Y, 1f);

        host_.Tap(PAGE_X, STORIES_Y);       // the page is still the person's
        game_.Arrive(StoryChara);
        Assert.Equal(MasterData.NovelChapters.GetCardChapter(Shown.CardId), UserData.Novel.ChapterId);
        game_.Settle();

        Open(CardDetail);
        host_.Tap(PAGE_X, STORIES_Y);       // now it shows values
        host_.Step(10);
        Assert.Equal(CardDetail, Home.GetCurrentSubScene());
        game_.Tap("CardInfo", "ReinforceButton");
        game_.Arrive(CardStrength);
        Assert.Same(UICardDetail.CardList[4], Shown);
    }

    [Fact]
    public void The_window_waits_for_the_finger_that_opened_it_and_closes_beside_it()
    {
        var closed = 0;
        host_.Touch(Engine.TouchPhase.BEGAN, 0, 500);
        var window = new DialogCardDetail(UserData.Card.GetByCardId(GrownAccount.POOR)!, () => closed++, is_sup: true);
        game_.Settle();
        host_.Touch(Engine.TouchPhase.ENDED, 0, 500);
        host_.Step(HOLD);
        Assert.False(window.Done);

        game_.Tap("CardInfoOR", "ProfileButton");
        host_.Step(HOLD);
        host_.Tap(PAGE_X - 82, STORIES_Y - 17);      // nobody goes to a stranger's stories
        host_.Tap(PAGE_X, PAGE_Y);
        host_.Step(HOLD);
        Assert.False(window.Done);
        Assert.Equal(Story, Home.GetCurrentSubScene());

        host_.Tap(LOUPE_X, LOUPE_Y);
        game_.StepUntil(() => Popup.System.Top is DialogCardViewer);
        game_.Settle();
        host_.Tap(0, 500);
        game_.StepUntil(() => Popup.System.Top == window);
        game_.Settle();
        Assert.Equal(0, closed);
        host_.Tap(0, 500);
        game_.StepUntil(static () => !Popup.System.Active);
        Assert.Equal(1, closed);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_new_card_leaves_the_white_light_to_who_goes_on_with_it(bool fade_end)
    {
        var covered = false;
        _ = new DialogCardGet(GrownAccount.FRESH, () => covered = LoaderScreen.IsDisp && !LoaderScreen.IsBusy, fade: true, fade_end);
        game_.Settle();
        Assert.False(LoaderScreen.IsDisp);
        host_.Tap(0, 0);
        game_.StepUntil(static () => !Popup.System.Active);
        Assert.Equal(!fade_end, covered);
    }
}
