using Engine;
using Network;
using static Home.SubScene;

namespace Tests.Hub;

/// <summary>Cards win trust, their bells ring, and cards that are missing are freed: by taps, and as the server keeps it.</summary>
[Collection("Host")]
public sealed class TrustRoadTests : RoadTest
{
    private const int CANDY = 321, BOOKMARK = 324;       // 20 and 100 for a card of the day

    public TrustRoadTests() : base(Menu)
    {
        game_.CloseAll();
        game_.GrowUp(guided: true);
    }

    [Fact]
    public void Gifts_are_sent_with_a_new_level_or_when_the_page_ends()
    {
        var (candies, bookmarks) = (KeptItem(CANDY), KeptItem(BOOKMARK));
        Enter(UICardStrength.Mode.Trust, GrownAccount.FRESH);
        game_.TapEntry("TrustItemList", 1);
        game_.Settle();
        Assert.Equal((candies - 1, candies), (UserData.Item.GetQuantity(CANDY), KeptItem(CANDY)));
        Open(Menu);
        Assert.Equal((candies - 1, 20), (KeptItem(CANDY), KeptCard(GrownAccount.FRESH).trust_point));

        // a finger that stays gives no more after a new level
        Enter(UICardStrength.Mode.Trust, GrownAccount.FRESH);
        var gift = QxUtil.ScrollList.Get<QxUtil.AeScrollView>("TrustItemList", "CanvasFit").ElmList[0].AeElement!;
        host_.Touch(TouchPhase.BEGAN, gift.X, gift.Y);
        game_.StepUntil(() => KeptItem(BOOKMARK) < bookmarks);
        host_.Step(200);
        host_.Touch(TouchPhase.ENDED, gift.X, gift.Y);
        Open(Menu);
        Assert.Equal((bookmarks - 1, MasterData.TrustLv.GetLevel(120)), (KeptItem(BOOKMARK), KeptCard(GrownAccount.FRESH).trust));
    }

    /// <summary>The story leads back to the page.</summary>
    [Fact]
    public void Trust_opens_a_sub_slot_and_earns_a_story()
    {
        var chapter = MasterData.NovelChapters.GetCardChapter(GrownAccount.ALMOST);
        Assert.Equal(0, UserData.Story.GetUnReadCount(chapter));
        Enter(UICardStrength.Mode.Trust, GrownAccount.ALMOST);
        game_.TapEntry("TrustItemList", 0);
        Celebrate();
        Assert.Contains("1", game_.Answer(0), StringComparison.Ordinal);
        Celebrate();
        var story = UserData.Story.Values.Single(story => story.Md.chapter == chapter);
        Assert.Contains(story.Md.name, game_.Answer(1), StringComparison.Ordinal);
        game_.StepUntilScene("Novel");
        Assert.Equal(story.MdId, UserData.Novel.StoryId);
        Qx.SceneManager.LoadScene(UserData.Novel.NextScene);
        game_.Arrive(CardStrength);
        game_.Settle();

        var left = UserData.Item.GetQuantity(BOOKMARK);
        game_.TapEntry("TrustItemList", 0);
        host_.Step(2);
        Assert.Equal(left - 1, UserData.Item.GetQuantity(BOOKMARK));
    }

    [Fact]
    public void A_bell_rings_to_its_top_and_gives_everything_back()
    {
        Enter(UICardStrength.Mode.Bell, GrownAccount.ALMOST);
        game_.Tap("ReinforceCardBell", "Item1");        // ten for the last one
        game_.StepUntil(static () => Popup.System.Top is DialogPresentSend);
        game_.CloseAll();
        Assert.Equal(100, KeptCard(GrownAccount.ALMOST).bell);

        game_.Tap("ReinforceCardBell", "ResetButton");
        game_.Answer(1);
        game_.CloseAll();
        Assert.Equal((0, 0), (KeptCard(GrownAccount.ALMOST).bell, UserData.Card.GetByCardId(GrownAccount.ALMOST)!.Bell));
    }

    [Fact]
    public void What_rang_is_told_before_silence_is_offered()
    {
        Enter(UICardStrength.Mode.Bell, GrownAccount.FRESH);
        game_.Tap("ReinforceCardBell", "Item1");
        game_.Tap("ReinforceCardBell", "ResetButton");
        game_.Settle();
        Assert.IsType<Popup.YesNoWindow>(Popup.System.Top);
        Assert.NotEqual(0, KeptCard(GrownAccount.FRESH).bell);
    }

    /// <summary>Behind the last one that was missing there is nothing to go back to: the way leads on to the cards.</summary>
    [Fact]
    public void A_freed_card_belongs_to_the_player()
    {
        game_.Change(account =>
        {
            foreach (var row in MasterData.Card.Values.Where(row => row.id != GrownAccount.FREEABLE && !UserData.Card.CheckHave(row.id)))
            {
                account.cards.Add(Server.Growth.NewCard(game_.Server.Rules, game_.Server.Store.Next("uid"), row.id, 1, 1, 0));
            }
        });
        game_.Await(static done => CallApi.Login(done));
        Open(Card);
        Open(CardDetailUnlock);
        game_.Tap("CardRelease", "ReleaseButton");
        game_.StepUntil(static () => Popup.System.Top is DialogUnlockOpenConfirm);
        game_.TapUntil("DialogOutgo2", "Button2", static () => Popup.System.Top is DialogCardGet);
        game_.StepUntil(() =>
        {
            host_.Tap(0, 0);
            return Home.GetCurrentSubScene() == CardDetail;
        });
        game_.Arrive(CardDetail);
        game_.Settle();
        Assert.Equal((GrownAccount.FREEABLE, KeptCard(GrownAccount.FREEABLE).uid), (UICardDetail.SelectCard!.CardId, UICardDetail.SelectCard.UID));

        game_.TapUntil("CardInfoTitle", "BackButton", static () => Home.GetCurrentSubScene() != CardDetail);
        game_.Arrive(Card);
    }

    private void Enter(UICardStrength.Mode mode, int card)
    {
        UICardDetail.CardList = [.. UserData.Card.Values];
        UICardDetail.SelectCard = UserData.Card.GetByCardId(card);
        UICardStrength.StartMode = mode;
        Open(CardStrength);
    }

    private void Celebrate()
    {
        game_.StepUntil(static () => Popup.System.Top is DialogPleasure);
        game_.StepUntil(() =>
        {
            host_.Tap(0, -300);
            return Popup.System.Top is Popup.OneWindow;
        });
    }

    private Api.CommonCardResultData KeptCard(int card) => Kept.cards.Find(kept => kept.card_id == card)!;

    private int KeptItem(int item) => Kept.items.Find(kept => kept.item_id == item)!.quantity;
}
