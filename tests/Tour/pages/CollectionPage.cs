using Tests;
using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The album of cards and seals, of a new player and of one who has played for long.</summary>
internal sealed class CollectionPage : Page
{
    public override string Name => "collection";

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        game.EnterHome(Card);
        Shoot("first");
        Tap("CardList", "SealButton", "refused");

        game.Open(Menu);
        game.GrowUp(guided: true);
        game.Open(Card);
        Shoot("cards");
        Tap("CardList", "SortButton1", "sort");
        game.Tap("CardListSort", "HpButton");
        Tap("CardListSort", "ButtonOk", "cards-hp");
        Tap("CardList", "SortButton2", "values");
        Tap("CardListSortState", "NameButton", "cards-names");
        Tap("CardList", "UnfreeButton", "locked");
        game.Tap("CardList", "SortButton1");
        game.Settle();
        game.Tap("CardListSort", "FowardButton");
        Tap("CardListSort", "ButtonOk", "locked-none");
        Tap("CardList", "SealButton", "seals");
        Tap("CardList", "SortButton1", "seals-sort");
        game.Tap("CardListSort", "CancelButton");
        game.Settle();
        game.TapEntry("CardList", 0);
        game.Arrive(SealDetail);
        Shoot("seal");
        var (x, y) = TestHost.Find("SealInfo", "InfoArea");
        visit.Host.Tap(x - 146, y - 254);       // beside a seal the glass lies elsewhere than beside a card
        Shoot("seal-picture");

        void Tap(string animation, string layer, string picture)
        {
            game.Tap(animation, layer);
            Shoot(picture);
        }

        void Shoot(string picture) => visit.Shoot(game, picture);
    }
}
