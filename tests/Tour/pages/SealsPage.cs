namespace Tour.Pages;

/// <summary>Seals grow: levels one by one and up to a chosen one, the skill, stars; each also at its end.</summary>
internal sealed class SealsPage : GamePage
{
    private const int GAINS = 40;       // frames until the first texts stand out

    public override string Name => "seals";

    public override int Order => 43;

    protected override void Play()
    {
        EnterGrown();
        UISealDetail.SealList = [.. UserData.Seal.Values.OrderBy(static seal => seal.SealId).ThenBy(static seal => seal.UID)];
        UISealDetail.SelectSeal = UISealDetail.SealList[0];
        game_.Open(Home.SubScene.SealDetail);
        game_.Settle();
        game_.Tap("SealInfo", "ReinforceButton");
        game_.Arrive(Home.SubScene.SealStrength);
        Shoot("guide");
        game_.CloseAll();
        Shoot("level");
        TapPanel("DitailSealLvUp", "Item1");
        visit_.Host.Step(GAINS);
        visit_.Shoot("level-gains");
        TapPanel("DitailSealLvUp", "AutoButton");
        Shoot("target");
        TapPanel("DitailSealLvUpAuto", "PlusButton");
        TapPanel("DitailSealLvUpAuto", "PlusButton");
        Shoot("target-chosen");
        TapPanel("DitailSealLvUpAuto", "MaxButton");
        TapPanel("DitailSealLvUpAuto", "OkButton");
        Shoot("target-reached");
        TapPanel("DitailSealLvUpAuto", "CancelButton");
        Shoot("level-highest");

        Tap("ReinforceSeal", "SkillButton", "skill");
        TapSkill();
        game_.StepUntil(static () => !Network.System.Active);
        visit_.Host.Step(GAINS);
        visit_.Shoot("skill-gains");
        while (!UISealDetail.SelectSeal.SealSkill!.IsLvMax)
        {
            TapSkill();
            game_.Settle();
        }
        Shoot("skill-highest");

        Tap("ReinforceSeal", "StarButton", "stars");
        game_.TapEntry("SealStarUpList", 0);
        Shoot("stars-chosen");
        Tap("ReinforceSealStar", "ReinforceButton", "stars-question");
        game_.Answer(1);
        game_.StepUntil(static () => !Network.System.Active);
        visit_.Host.Step(GAINS);
        visit_.Shoot("stars-gains");
        UISealDetail.SelectSeal = UISealDetail.SealList[^1];        // nobody has two of these
        game_.Tap("ReinforceSeal", "InfoButton");
        game_.Arrive(Home.SubScene.SealDetail);
        game_.Settle();
        game_.Tap("SealInfo", "ReinforceButton");
        game_.Arrive(Home.SubScene.SealStrength);
        game_.Settle();
        Tap("ReinforceSeal", "StarButton", "stars-none");

        void TapPanel(string panel, string layer)
        {
            game_.TapPanel("ReinforceSealLv", "InfoArea", panel, layer);
            visit_.Host.Step(2);
        }

        void TapSkill() => game_.TapPanel("ReinforceSealSkill", "InfoArea", "DitailSealSkillUp", "SkillButton");
    }
}
