using Tests;

namespace Tour.Pages;

/// <summary>Seals grow: levels, the skill, stars.</summary>
internal sealed class SealsPage : Page
{
    public override string Name => "seals";

    public override int Order => 43;

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        game.EnterHome(Home.SubScene.Menu);
        game.CloseAll();
        game.GrowUp();
        UISealDetail.SealList = [.. UserData.Seal.Values];
        UISealDetail.SelectSeal = UISealDetail.SealList[0];
        game.Open(Home.SubScene.SealStrength);
        game.CloseAll();
        Shoot("level");

        void Shoot(string name)
        {
            game.Settle();
            visit.Shoot(name);
        }
    }
}
