using Tests;
using static UICardStrength;

namespace Tour.Pages;

/// <summary>Winning the trust of a card, and tuning its bell.</summary>
internal sealed class TrustPage : Page
{
    private const int SECOND = 60;

    private LiveGame game_ = null!;
    private Visit visit_ = null!;

    public override string Name => "trust";

    public override int Order => 41;

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        (game_, visit_) = (game, visit);
        game.EnterHome(Home.SubScene.Menu);
        game.CloseAll();
        game.GrowUp();

        Enter(Mode.Trust, GrownAccount.ALMOST);
        Shoot("guide");
        game.CloseAll();
        Shoot("trust");
        game.TapEntry("TrustItemList", 0);
        visit.Host.Step(20);
        visit.Film("trust-gains");
        game.StepUntil(static () => Popup.System.Top is DialogPleasure, "for a sub slot");
        Shoot("trust-slot");
        visit.Host.Tap(0, -300);
        game.StepUntil(static () => Popup.System.Top is Popup.OneWindow, "for what it says");
        Shoot("trust-slot-which");
        game.Answer(0);
        game.StepUntil(static () => Popup.System.Top is DialogPleasure, "for a story");
        Shoot("trust-story");
        visit.Host.Tap(0, -300);
        game.StepUntil(static () => Popup.System.Top is Popup.OneWindow, "for its offer");
        Shoot("trust-story-offer");
        game.Answer(0);
        Enter(Mode.Trust, GrownAccount.FINISHED);
        Shoot("trust-full");
        game.TapEntry("TrustItemList", 0);
        Shoot("trust-refused");

        Enter(Mode.Bell, GrownAccount.FRESH);
        game.CloseAll();
        Shoot("bell-silent");
        Hold("Item1", 2 * SECOND);
        visit.Film("bell-rings");
        game.Settle();
        Shoot("bell");
        Enter(Mode.Bell, GrownAccount.ALMOST);
        game.Tap("ReinforceCardBell", "Item1");
        game.CloseAll();
        Shoot("bell-full");
        game.Tap("ReinforceCardBell", "ResetButton");
        game.StepUntil(static () => Popup.System.Top is Popup.OneWindow, "for the question");
        Shoot("bell-reset");
        game.Answer(1);
        game.StepUntil(static () => Popup.System.Top is DialogPresentSend, "for the stones");
        Shoot("bell-reset-presents");
        game.CloseAll();
        ReadStory(GrownAccount.ALMOST);
        Shoot("story-told");
    }

    /// <summary>Up to what it gave.</summary>
    private void ReadStory(int card)
    {
        var chapter = MasterData.NovelChapters.GetCardChapter(card);
        (UserData.Novel.StoryId, UserData.Novel.NextScene) = (UserData.Story.Values.First(story => story.Md.chapter == chapter).MdId, "Home");
        Qx.SceneManager.LoadScene("Novel");
        game_.StepUntil(
            () =>
            {
                if (Qx.SceneManager.BaseScene is Novel { Player.IsWaitingForTap: true })
                {
                    visit_.Host.Tap(0, 0);
                }
                return LiveGame.Scene == "Novel" && Popup.System.Active;
            },
            "for what the story gave");
    }

    private void Enter(Mode mode, int card)
    {
        UICardDetail.CardList = [.. UserData.Card.Values];
        UICardDetail.SelectCard = UserData.Card.GetByCardId(card);
        StartMode = mode;
        game_.Open(Home.SubScene.Menu);
        game_.Open(Home.SubScene.CardStrength);
        game_.Settle();
    }

    private void Hold(string layer, int frames)
    {
        var (x, y) = TestHost.Find("ReinforceCardBell", layer);
        visit_.Host.Touch(Engine.TouchPhase.BEGAN, x, y);
        visit_.Host.Step(frames);
        visit_.Host.Touch(Engine.TouchPhase.ENDED, x, y);
        visit_.Host.Step(SECOND / 3);
    }

    private void Shoot(string name) => visit_.Shoot(game_, name);
}
