using static Home.SubScene;

namespace Tests.Hub;

/// <summary>Stars, blessings and discipline, by taps.</summary>
[Collection("Host")]
public sealed class StarRoadTests : RoadTest
{
    public StarRoadTests()
        : base(Menu) => game_.GrowUp(guided: true);

    [Fact]
    public void The_last_star_opens_the_way_to_blessings()
    {
        var card = Show(GrownAccount.ALMOST, UICardStrength.Mode.StarUp);
        var (pieces, rank) = (UserData.Item.GetQuantity(card.Md.piece), card.Rank);
        game_.TapPanel("ReinforceCardStar", "InfoArea", "DitailStarUp", "ReinforceButton");
        game_.StepUntil(() =>
        {
            game_.TapPanel("ReinforceCardStar", "InfoArea", "DitailStateUp", "GuardUpButton");
            return card.Blessing > 0;
        }, "for a blessing");

        var kept = KeptCard(GrownAccount.ALMOST);
        Assert.Equal((rank + 1, 0, 1, 0), (kept.rank, kept.blessing_1, kept.blessing_2, kept.blessing_3));
        Assert.Equal(pieces - MasterData.CardRank[card.Md.rank_up_type, rank + 1]!.piece_count - MasterData.Constants[Id.CONSTANTS.BLESSING_PIECE], UserData.Item.GetQuantity(card.Md.piece));
    }

    [Fact]
    public void Training_teaches_a_skill_and_the_page_goes_on()
    {
        var card = Show(GrownAccount.ALMOST, UICardStrength.Mode.Discipline);
        var (training, skills) = (card.Dicipline, KeptCard(GrownAccount.ALMOST).skills!.Length);
        game_.Tap("ReinforceCardTrain", "TrainButton");
        game_.StepUntil(static () => Popup.System.Top is DialogPleasure, "for the celebration");
        game_.StepUntil(() =>
        {
            host_.Tap(0, -300);
            return Popup.System.Top is DialogSkillGet;
        });
        game_.Settle();
        game_.StepUntil(() =>
        {
            host_.Tap(0, 520);      // beside the window
            return !Popup.System.Active;
        });
        Assert.Equal((training + 1, skills + 1), (KeptCard(GrownAccount.ALMOST).dicipline, KeptCard(GrownAccount.ALMOST).skills!.Length));

        // the window of a material is found again by who comes back from a quest
        var material = card.NextDicipline!;
        game_.TapUntil("ReinforceCardTrain", "Item1", static () => Popup.System.Top is DialogItemShortcutDialog);
        game_.Settle();
        var quests = QxUtil.ScrollList.Get<QxUtil.AeScrollView>("ItemShortcutList", "CanvasFit").ElmList;
        game_.TapEntry("ItemShortcutList", quests.ToList().FindIndex(static place => place is StageElementShortcut { Lock: false }));
        game_.Arrive(StageDetail);
        Assert.Equal((material.item_id1, material.quantity1), UserData.Quest.LapItem);
        game_.Settle();
        Open(SupportSelect);
        QuestPlace.ReturnToQuest();     // once more
        Qx.SceneManager.LoadScene("Home");
        game_.Arrive(StageDetail);
        Open(SupportSelect);
        Assert.True(QuestPlace.ReturnFromVictory());
        Qx.SceneManager.LoadScene("Home");
        game_.StepUntil(static () => Popup.System.Top is DialogItemShortcutDialog, "for the window");
        Assert.Equal(CardStrength, Home.GetCurrentSubScene());
    }

    private CardData Show(int card_id, UICardStrength.Mode mode)
    {
        UICardDetail.CardList = [.. UserData.Card.Values];
        UICardDetail.SelectCard = UserData.Card.GetByCardId(card_id);
        UICardStrength.StartMode = mode;
        Open(CardStrength);
        return UICardDetail.SelectCard!;
    }

    private Network.Api.CommonCardResultData KeptCard(int card_id) => Kept.cards.Single(card => card.card_id == card_id);
}
