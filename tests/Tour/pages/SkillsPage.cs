using Tests;

namespace Tour.Pages;

/// <summary>The skills of a card: what raises them, and the news of one that was learned.</summary>
internal sealed class SkillsPage : GamePage
{
    public override string Name => "skills";

    public override int Order => 42;

    protected override void Play()
    {
        EnterGrown();

        Open(GrownAccount.ALMOST);
        Shoot("guide");
        game_.CloseAll();
        Shoot("special");
        Tap("ReinforceCardSkill", "Item2", "scrolls");
        TapPanel("DitailSkillLs", "SkillButton");
        game_.StepUntil(static () => !Network.System.Active);
        for (var i = 0; i < 4; i++)
        {
            game_.Host.Step(15);
            visit_.Film($"raised-{i}");
        }
        Shoot("raised");
        TapPanel("DitailSkillLs", "ConvertButton");
        Shoot("exchange");
        game_.Tap("DialgoConvert", "BookButton");
        Tap("DialgoConvert", "MaxButton", "exchange-all");
        game_.TapUntil("DialgoConvert", "CloseButton", static () => !Popup.System.Active);

        game_.Tap("ReinforceCardSkill", "Item1");
        TapPanel("DitailSkillLs", "AutoButton");
        Shoot("many");
        TapPanel("DitailSkillLsAuto", "MaxButton");
        Shoot("many-all");

        Open(GrownAccount.FRESH);
        Tap("ReinforceCardSkill", "Item3", "locked");
        TapPanel("DitailSkillLs", "SkillButton");
        visit_.Host.Step(20);
        visit_.Shoot("locked-why");
        Open(GrownAccount.FINISHED);
        Shoot("highest");
        Tap("ReinforceCardSkill", "Item2", "highest-scrolls");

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
}
