using Qx;
using Tests;

namespace Tour.Pages;

/// <summary>All card pictures side by side, and the icons of everything one can own.</summary>
internal sealed class WallPage : Page
{
    public override string Name => "wall";

    public override int Order => 22;

    public override void Run(Visit visit)
    {
        PlayerWorld.Enter();
        var cards = MasterData.Card.Values.ToArray();
        for (var first = 0; first < cards.Length; first += 12)
        {
            Shoot(visit, $"cards{first / 12 + 1}", [.. cards.Skip(first).Take(12).Select(static card => card.card)], 6, 310, 520);
        }
        Shoot(visit, "card-icons", [.. cards.Select(static card => card.Icon)], 11, 172, 172);
        Shoot(visit, "seals", [.. MasterData.Seal.Values.Select(static seal => seal.Icon)], 11, 172, 172);
        Shoot(visit, "items", [.. MasterData.Items.Values.Select(static item => item.Icon)], 15, 126, 126);
    }

    private static void Shoot(Visit visit, string name, Id.Atlas[] ids, int columns, float w, float h)
    {
        Atlas[] atlases = [.. ids.Where(static id => id >= 0).Distinct().Select(static id => Loader.Atlas.LoadAsync(id))];
        TestHost.Await(static () => !Loader.System.Loading);
        var rows = (atlases.Length + columns - 1) / columns;
        visit.Host.OnDraw = () =>
        {
            Fig.Square.Disp(0, 0, 1920, 1080, 0xE9E2D0FF);
            for (var i = 0; i < atlases.Length; i++)
            {
                var picture = atlases[i][0];
                var scale = MathF.Min((w - 10) / picture.W, (h - 10) / picture.H);
                Sprite.Disp(picture, (i % columns - (columns - 1) / 2f) * w, ((rows - 1) / 2f - i / columns) * h, picture.W * scale, picture.H * scale, Qx.Attribute.NORMAL);
            }
        };
        visit.Shoot(name);
        visit.Host.OnDraw = null;
    }
}
