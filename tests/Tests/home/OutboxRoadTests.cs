using Server;
using static Home.SubScene;

namespace Tests.Hub;

/// <summary>What a player has seen grow is still grown at the next start, however the game ended.</summary>
[Collection("Host")]
public sealed class OutboxRoadTests : RoadTest
{
    private const int CARD = GrownAccount.FRESH;
    private static readonly Id.ITEM_EFFECT_TYPE[] FOOD = [Id.ITEM_EFFECT_TYPE.EXP, Id.ITEM_EFFECT_TYPE.SEAL_EXP, Id.ITEM_EFFECT_TYPE.TRUST, Id.ITEM_EFFECT_TYPE.BELL_POWER_UP];

    private const int TWO_SECONDS = 130;        // frames, and a moment for the request to leave

    public OutboxRoadTests() : base(Menu)
    {
        game_.CloseAll();
        game_.GrowUp(guided: true);
        UICardDetail.CardList = [.. UserData.Card.Values];
        UICardDetail.SelectCard = UserData.Card.GetByCardId(CARD);
        UISealDetail.SealList = [.. UserData.Seal.Values];
        UISealDetail.SelectSeal = UserData.Seal.Values.First(static seal => seal.SealId == GrownAccount.SEAL);
    }

    public enum End
    {
        REST,       // the process is killed two seconds later
        CLOSE,      // the window is closed at once
        MIDNIGHT,   // the new day leads to the title
    }

    [Theory]
    [InlineData("level", End.REST, Fault.NONE)]
    [InlineData("seal", End.REST, Fault.NONE)]
    [InlineData("level", End.CLOSE, Fault.CUT_AFTER)]
    [InlineData("trust", End.CLOSE, Fault.NONE)]
    [InlineData("bell", End.CLOSE, Fault.CUT_BEFORE)]
    [InlineData("seal", End.CLOSE, Fault.HTTP_500)]
    [InlineData("trust", End.MIDNIGHT, Fault.NONE)]
    [InlineData("bell", End.MIDNIGHT, Fault.CUT_AFTER)]
    public void What_was_seen_to_grow_stays(string page, End end, Fault fault)
    {
        var before = Seen();
        Grow(page);
        var seen = Seen();
        Assert.NotEqual(before, seen);
        game_.Server.Faults.Next(fault);
        switch (end)
        {
            case End.REST:
                host_.Step(TWO_SECONDS);
                game_.Settle();
                break;
            case End.CLOSE:
                Qx.Task.Create(Engine.Host.Quit, Qx.Priority.QX_FADE);
                Engine.Host.Run();
                break;
            case End.MIDNIGHT:
                PassMidnight();
                game_.Answer(0);
                if (fault != Fault.NONE)
                {
                    game_.Answer(0);
                }
                game_.StepUntil(static () => LiveGame.Scene == "Title");
                break;
        }
        game_.Launch();
        game_.EnterHome(again: true);
        Assert.Equal(seen, Seen());
    }

    /// <summary>Taps go on while a request is under way, and one may leave behind the other: no answer takes anything back.</summary>
    [Theory]
    [InlineData("level", false)]
    [InlineData("level", true)]
    [InlineData("seal", true)]
    [InlineData("trust", false)]
    [InlineData("bell", false)]
    public void An_answer_is_no_step_back(string page, bool both_are_sent)
    {
        Grow(page);
        var seen = game_.Server.Store.Transact(() =>        // nothing is answered meanwhile
        {
            game_.StepUntil(static () => Network.System.Active);
            Feed(page);
            for (var taps = 0; page is "trust" or "bell" && !Network.System.HoldsTouch; taps++)
            {
                Assert.True(taps < 100, "Neither a new level nor a full bell is told at once");
                Feed(page);
            }
            if (both_are_sent)
            {
                Network.Outbox.Send();
            }
            return Seen();
        });
        game_.StepUntil(() =>
        {
            Assert.Equal(seen, Seen());
            return Network.Outbox.IsEmpty;
        });
        game_.Settle();
        Assert.Equal(seen, Seen());
        Assert.Equal(seen.Exp, Kept.cards.Find(static card => card.card_id == CARD)!.exp);
        Assert.Equal(seen.Seals, Kept.seals.Sum(static seal => seal.exp));
    }

    private void Grow(string page)
    {
        UICardStrength.StartMode = page switch { "trust" => UICardStrength.Mode.Trust, "bell" => UICardStrength.Mode.Bell, _ => UICardStrength.Mode.Lvup };
        Open(page == "seal" ? SealStrength : CardStrength);
        Feed(page);
    }

    private void Feed(string page)
    {
        switch (page)
        {
            case "level":
                game_.TapEntry("ExpItemList", 2);
                break;
            case "trust":
                game_.TapEntry("TrustItemList", 1);
                break;
            case "bell":
                game_.Tap("ReinforceCardBell", "Item1");
                break;
            case "seal":
                game_.TapPanel("ReinforceSealLv", "InfoArea", "DitailSealLvUp", "Item2");
                break;
        }
    }

    /// <summary>For both sides: the window comes at once.</summary>
    private void PassMidnight()
    {
        game_.Change(static account => account.day = account.day.AddDays(-1));
        UserData.DateUpdateTime = DateTime.MinValue;
    }

    /// <summary>Everything that the four pages change.</summary>
    private static (int Exp, int Trust, int Bell, int Seals, int Items) Seen()
    {
        var card = UserData.Card.GetByCardId(CARD)!;
        return (card.Exp, card.TrustPt, card.Bell, UserData.Seal.Values.Sum(static seal => seal.Exp),
            UserData.Item.Values.Where(static item => FOOD.Contains(item.Md.effect_type)).Sum(static item => item.Quantity));
    }
}
