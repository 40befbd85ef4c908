using Tests;
using static UICardStrength;

namespace Tour.Pages;

/// <summary>Winning the trust of a card, and tuning its bell.</summary>
internal sealed class TrustPage : GamePage
{
    private const int SECOND = 60;

    public override string Name => "trust";

    public override int Order => 41;

    protected override void Play()
    {
        EnterGrown();

        Enter(Mode.Trust, GrownAccount.ALMOST);
        Shoot("guide");
        game_.CloseAll();
        Shoot("trust");
        game_.TapEntry("TrustItemList", 0);
        visit_.Host.Step(20);
        visit_.Film("trust-gains");
        game_.StepUntil(static () => Popup.System.Top is DialogPleasure, "for a sub slot");
        Shoot("trust-slot");
        visit_.Host.Tap(0, -300);
        game_.StepUntil(static () => Popup.System.Top is Popup.OneWindow, "for what it says");
        Shoot("trust-slot-which");
        game_.Answer(0);
        game_.StepUntil(static () => Popup.System.Top is DialogPleasure, "for a story");
        Shoot("trust-story");
        visit_.Host.Tap(0, -300);
        game_.StepUntil(static () => Popup.System.Top is Popup.OneWindow, "for its offer");
        Shoot("trust-story-offer");
        game_.Answer(0);
        Enter(Mode.Trust, GrownAccount.FINISHED);
        Shoot("trust-full");
        game_.TapEntry("TrustItemList", 0);
        Shoot("trust-refused");

        Enter(Mode.Bell, GrownAccount.FRESH);
        game_.CloseAll();
        Shoot("bell-silent");
        Hold("Item1", 2 * SECOND);
        visit_.Film("bell-rings");
        game_.Settle();
        Shoot("bell");
        Enter(Mode.Bell, GrownAccount.ALMOST);
        game_.Tap("ReinforceCardBell", "Item1");
        game_.CloseAll();
        Shoot("bell-full");
        game_.Tap("ReinforceCardBell", "ResetButton");
        game_.StepUntil(static () => Popup.System.Top is Popup.OneWindow, "for the question");
        Shoot("bell-reset");
        game_.Answer(1);
        game_.StepUntil(static () => Popup.System.Top is DialogPresentSend, "for the stones");
        Shoot("bell-reset-presents");
        game_.CloseAll();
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
}
