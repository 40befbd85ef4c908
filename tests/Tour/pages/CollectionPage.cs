using Tests;
using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The album of cards and seals, of a new player and of one who has played for long.</summary>
internal sealed class CollectionPage : GamePage
{
    public override string Name => "collection";

    protected override void Play()
    {
        game_.EnterHome(Card);
        Shoot("first");
        Tap("CardList", "SealButton", "refused");

        game_.Open(Menu);
        game_.GrowUp(guided: true);
        game_.Open(Card);
        Shoot("cards");
        Tap("CardList", "SortButton1", "sort");
        game_.Tap("CardListSort", "HpButton");
        Tap("CardListSort", "ButtonOk", "cards-hp");
        Tap("CardList", "SortButton2", "values");
        Tap("CardListSortState", "NameButton", "cards-names");
        Tap("CardList", "UnfreeButton", "locked");
        game_.Tap("CardList", "SortButton1");
        game_.Settle();
        game_.Tap("CardListSort", "FowardButton");
        Tap("CardListSort", "ButtonOk", "locked-none");
        Tap("CardList", "SealButton", "seals");
        Tap("CardList", "SortButton1", "seals-sort");
        game_.Tap("CardListSort", "CancelButton");
        game_.Settle();
        game_.TapEntry("CardList", 0);
        game_.Arrive(SealDetail);
        Shoot("seal");
        var ((x, y), (dx, dy)) = (TestHost.Find("SealInfo", "InfoArea"), TestHost.Find("CardlInfoBase", "LoupeButton", "Seal"));
        visit_.Host.Tap(x + dx, y + dy);
        Shoot("seal-picture");
    }
}
