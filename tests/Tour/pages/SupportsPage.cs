using Network;
using Tests;

namespace Tour.Pages;

/// <summary>The supports: who comes along into a battle, what the player lends to others, and what sits in a sub slot.</summary>
internal sealed class SupportsPage : Page
{
    public override string Name => "supports";

    public override int Order => 31;

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        game.EnterHome();
        ShootDetails(visit, game);
    }

    private static void ShootDetails(Visit visit, LiveGame game)
    {
        var cards = UserData.Card.Values;
        (string Name, ISubSlot Item)[] items =
        [
            ("detail-card", cards.First(static card => card.Md.Rarity == CardRarity.SSR || card.Rank > 1)),
            ("detail-seal", UserData.Seal.Values.First()),
        ];
        foreach (var (name, item) in items)
        {
            _ = new DialogSubSlotDetail(item, null);
            game.StepUntil(static () => Popup.System.Active);
            game.Settle();
            visit.Shoot(name);
            visit.Host.Tap(0, -530);
            game.StepUntil(static () => !Popup.System.Active);
        }
    }
}
