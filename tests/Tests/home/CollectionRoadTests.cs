using QxUtil;
using static Home.SubScene;
using Cell = AeId.ListChara;

namespace Tests.Hub;

/// <summary>Through the album of cards and seals, by taps.</summary>
[Collection("Host")]
public sealed class CollectionRoadTests() : RoadTest(Card)
{
    private static AeScrollView Grid => ScrollList.Get<AeScrollView>("CardList", "CanvasFit");

    private static string FirstText => Grid.ElmList[0].Ae[Cell.TextName].String;

    private static string Name(string text) => text.NameOmitted(8, "…");

    [Fact]
    public void Each_page_keeps_its_own_order_and_value()
    {
        Tap("CardList", "SealButton");      // not open yet
        Assert.IsType<CardListElement>(Grid.ElmList[0]);

        game_.Open(Menu);
        game_.GrowUp(guided: true);
        Open(Card);
        Tap("CardList", "SortButton1");
        Tap("CardListSort", "HpButton");
        Tap("CardListSort", "NightButton");
        Tap("CardListSort", "ButtonOk");
        CardData[] cards = [.. Grid.ElmList.Cast<CardListElement>().Select(static entry => entry.Card)];
        Assert.All(cards, static card => Assert.Equal(Id.TIME.NIGHT, card.Md.time));
        Assert.Equal(cards.OrderByDescending(static card => card.DispHp).Select(static card => card.DispHp), cards.Select(static card => card.DispHp));
        Assert.EndsWith(cards[0].DispHp.ToComma(), FirstText, StringComparison.Ordinal);

        Tap("CardList", "SealButton");
        Assert.Equal(UserData.Seal.Count, Grid.ElmList.Count);
        var seal = Assert.IsType<SealListElement>(Grid.ElmList[0]).Seal;
        Assert.Equal(Name(seal.Md.name), FirstText);
        Tap("CardList", "SortButton2");
        Tap("CardListSortState", "TrustButton");        // seals trust nobody
        Tap("CardListSortState", "PowerNormalButton");
        Assert.EndsWith(seal.DispSubAtk.ToComma(), FirstText, StringComparison.Ordinal);

        Tap("CardList", "CardButton");
        Assert.Equal(cards, Grid.ElmList.Cast<CardListElement>().Select(static entry => entry.Card));
        Assert.EndsWith(cards[0].DispHp.ToComma(), FirstText, StringComparison.Ordinal);
    }

    [Fact]
    public void What_is_lent_is_in_use_from_the_first_look()
    {
        game_.Open(Menu);
        game_.GrowUp(guided: true);
        var (card, seal) = (UserData.Card.Values.First(static card => card.TeamUsed == eUsed.None), UserData.Seal.Values.First(static seal => !seal.IsTeam));
        game_.Change(account =>
        {
            account.supports[0].card_uid = card.UID;
            account.supports[0].subs = [new() { uid = seal.UID, type = Network.Api.TeamSubType.SEAL }];
        });
        UserData.Player.IsSupportUpdate = true;     // as after each start
        Open(Card);
        Assert.Equal((eUsed.Support, true), (UserData.Card[card.UID].TeamUsed, UserData.Seal[seal.UID].IsTeam));
    }

    [Fact]
    public void What_is_tapped_opens_with_its_neighbours()
    {
        game_.Open(Menu);
        game_.GrowUp(guided: true);
        Open(Card);
        CardData[] cards = [.. Grid.ElmList.Cast<CardListElement>().Select(static entry => entry.Card)];
        TapCell(CardDetail, 6);
        Assert.Equal(cards[6], UICardDetail.SelectCard);
        Assert.Equal(cards, UICardDetail.CardList);

        Open(Card);
        Tap("CardList", "UnfreeButton");
        UnlockCardListElement[] locked = [.. Grid.ElmList.Cast<UnlockCardListElement>()];
        Assert.Equal(GrownAccount.BOUND, locked[^1].Card.CardId);       // whatever the order: first those that can be freed
        Assert.Equal([true, true, true, false], locked.Select(static entry => entry.EnableUnlock));
        var need = locked[^1].Card.Md.piece_count;
        Assert.Equal((false, $"{need - 1}/{need}"), (locked[^1].Ae[Cell.Release].Visible, locked[^1].Ae[Cell.TextStatus].String));
        TapCell(CardDetailUnlock, 1);
        Assert.Equal(locked[1].Card.CardId, UICardDetailUnlock.SelectCard);

        Open(Card);
        Tap("CardList", "SealButton");
        SealData[] seals = [.. Grid.ElmList.Cast<SealListElement>().Select(static entry => entry.Seal)];
        TapCell(SealDetail, 2);
        Assert.Equal(seals[2], UISealDetail.SelectSeal);
        Assert.Equal(seals, UISealDetail.SealList);
    }

    [Fact]
    public void A_seal_is_locked_when_the_server_says_so()
    {
        game_.Open(Menu);
        game_.GrowUp(guided: true);
        (UISealDetail.SealList, UISealDetail.SelectSeal) = ([.. UserData.Seal.Values], UserData.Seal.GetIndex(1));
        Open(SealDetail);
        game_.TapEntry("SealDetailIconList", 2);
        game_.Settle();
        var seal = UISealDetail.SealList[2];
        Assert.Equal(seal, UISealDetail.SelectSeal);

        var was = seal.Lock;
        TapLock();
        Assert.Equal((!was, !was), (seal.Lock, Kept.seals.Find(kept => kept.uid == seal.UID)!.is_favorite));

        IsKeptChanged = true;
        game_.Change(account => account.seals.RemoveAll(kept => kept.uid == seal.UID));
        TapLock();
        game_.Answer(1);
        game_.StepUntil(() => seal.Lock == !was, "after the refusal");
    }

    private void TapLock()
    {
        var ((x, y), (dx, dy)) = (TestHost.Find("SealInfo", "InfoArea"), TestHost.Find("CardlInfoBase", "Lock"));
        host_.Tap(x + dx, y + dy);
        game_.Settle();
    }

    private void Tap(string animation, string layer)
    {
        game_.Tap(animation, layer);
        game_.Settle();
    }

    private void TapCell(Home.SubScene screen, int index)
    {
        game_.TapEntry("CardList", index);
        game_.Arrive(screen);
    }
}
