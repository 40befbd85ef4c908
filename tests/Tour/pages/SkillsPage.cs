using Tests;

namespace Tour.Pages;

/// <summary>The skills of a card: what raises them, and the news of one that was learned.</summary>
internal sealed class SkillsPage : Page
{
    private Visit visit_ = null!;
    private LiveGame game_ = null!;

    public override string Name => "skills";

    public override int Order => 42;

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        (visit_, game_) = (visit, game);
        game.EnterHome(Home.SubScene.Menu);
        game.CloseAll();
        game.GrowUp();

        Open(GrownAccount.ALMOST);
        Shoot("guide");
        game.CloseAll();
        Shoot("special");
        game.Tap("ReinforceCardSkill", "Item2");
        Shoot("scrolls");
        TapPanel("DitailSkillLs", "SkillButton");
        game.StepUntil(static () => !Network.System.Active);
        for (var i = 0; i < 4; i++)
        {
            game.Host.Step(15);
            visit.Film($"raised-{i}");
        }
        Shoot("raised");
        TapPanel("DitailSkillLs", "ConvertButton");
        Shoot("exchange");
        game.Tap("DialgoConvert", "BookButton");
        game.Tap("DialgoConvert", "MaxButton");
        Shoot("exchange-all");
        game.TapUntil("DialgoConvert", "CloseButton", static () => !Popup.System.Active);

        game.Tap("ReinforceCardSkill", "Item1");
        TapPanel("DitailSkillLs", "AutoButton");
        Shoot("many");
        TapPanel("DitailSkillLsAuto", "MaxButton");
        Shoot("many-all");

        Open(GrownAccount.FRESH);
        game.Tap("ReinforceCardSkill", "Item3");
        Shoot("locked");
        TapPanel("DitailSkillLs", "SkillButton");
        visit.Host.Step(20);
        visit.Shoot("locked-why");
        Open(GrownAccount.FINISHED);
        Shoot("highest");
        game.Tap("ReinforceCardSkill", "Item2");
        Shoot("highest-scrolls");

        _ = new DialogSkillGet(UserData.Card.Values.First(), 1, null);
        Shoot("learned");
    }

    private void Open(int card)
    {
        UICardDetail.CardList = [.. UserData.Card.Values];
        UICardDetail.SelectCard = UserData.Card.GetByCardId(card);
        UICardStrength.StartMode = UICardStrength.Mode.Skill;
        game_.Open(Home.SubScene.Menu);
        game_.Open(Home.SubScene.CardStrength);
        game_.Settle();
    }

    private void TapPanel(string panel, string layer) => game_.TapPanel("ReinforceCardSkill", "InfoArea", panel, layer);

    private void Shoot(string name) => visit_.Shoot(game_, name);
}
