using Tests;

namespace Tour.Pages;

/// <summary>Seals grow: levels one by one and up to a chosen one, the skill, stars; each also at its end.</summary>
internal sealed class SealsPage : Page
{
    private const int GAINS = 40;       // frames until the first texts stand out

    public override string Name => "seals";

    public override int Order => 43;

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        game.EnterHome(Home.SubScene.Menu);
        game.CloseAll();
        game.GrowUp();
        UISealDetail.SealList = [.. UserData.Seal.Values.OrderBy(static seal => seal.SealId).ThenBy(static seal => seal.UID)];
        UISealDetail.SelectSeal = UISealDetail.SealList[0];
        game.Open(Home.SubScene.SealDetail);
        game.Settle();
        game.Tap("SealInfo", "ReinforceButton");
        game.Arrive(Home.SubScene.SealStrength);
        Shoot("guide");
        game.CloseAll();
        Shoot("level");
        TapPanel("DitailSealLvUp", "Item1");
        visit.Host.Step(GAINS);
        visit.Shoot("level-gains");
        TapPanel("DitailSealLvUp", "AutoButton");
        Shoot("target");
        TapPanel("DitailSealLvUpAuto", "PlusButton");
        TapPanel("DitailSealLvUpAuto", "PlusButton");
        Shoot("target-chosen");
        TapPanel("DitailSealLvUpAuto", "MaxButton");
        TapPanel("DitailSealLvUpAuto", "OkButton");
        game.Settle();
        visit.Shoot("target-reached");
        TapPanel("DitailSealLvUpAuto", "CancelButton");
        Shoot("level-highest");

        game.Tap("ReinforceSeal", "SkillButton");
        Shoot("skill");
        TapSkill();
        game.StepUntil(static () => !Network.System.Active);
        visit.Host.Step(GAINS);
        visit.Shoot("skill-gains");
        while (!UISealDetail.SelectSeal.SealSkill!.IsLvMax)
        {
            TapSkill();
            game.Settle();
        }
        Shoot("skill-highest");

        game.Tap("ReinforceSeal", "StarButton");
        Shoot("stars");
        game.TapEntry("SealStarUpList", 0);
        Shoot("stars-chosen");
        game.Tap("ReinforceSealStar", "ReinforceButton");
        Shoot("stars-question");
        game.Answer(1);
        game.StepUntil(static () => !Network.System.Active);
        visit.Host.Step(GAINS);
        visit.Shoot("stars-gains");
        UISealDetail.SelectSeal = UISealDetail.SealList[^1];        // nobody has two of these
        game.Tap("ReinforceSeal", "InfoButton");
        game.Arrive(Home.SubScene.SealDetail);
        game.Settle();
        game.Tap("SealInfo", "ReinforceButton");
        game.Arrive(Home.SubScene.SealStrength);
        game.Settle();
        game.Tap("ReinforceSeal", "StarButton");
        Shoot("stars-none");

        void Shoot(string name) => visit.Shoot(game, name);

        void TapPanel(string panel, string layer)
        {
            game.TapPanel("ReinforceSealLv", "InfoArea", panel, layer);
            visit.Host.Step(2);
        }

        void TapSkill() => game.TapPanel("ReinforceSealSkill", "InfoArea", "DitailSealSkillUp", "SkillButton");
    }
}
