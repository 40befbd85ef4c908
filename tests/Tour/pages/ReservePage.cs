using Tests;

namespace Tour.Pages;

/// <summary>A borrowed card comes in for the first who falls, and its owner can be followed after the victory.</summary>
internal sealed class ReservePage : Page
{
    private const int QUEST = 1100105;
    private const int TRIES = 8;

    public override string Name => "reserve";

    public override int Order => 5;

    private static BattleRules Rules => LiveGame.Fight!.Rules;

    public override void Run(Visit visit)
    {
        for (var level = 1; level <= TRIES; level++)     // strong enough to win, and weak enough to lose somebody
        {
            using var game = new LiveGame(visit.Host, visit.Content, visit.English);
            if (Play(visit, game, level))
            {
                return;
            }
        }
        throw new InvalidOperationException("Nobody falls in a battle that is won");
    }

    private static bool Play(Visit visit, LiveGame game, int level)
    {
        game.EnterBattle(QUEST, level, borrows: true);
        var joined = false;
        Rules.Events.SubJoined += _ => joined = true;
        Rules.SetAuto(false);       // special moves would save everybody
        game.StepUntil(() => joined || Rules.IsDecided, "while the battle goes on");
        if (!joined)
        {
            return false;
        }
        for (var i = 0; i < 8; i++)
        {
            visit.Film($"joins-{i}");
            visit.Host.Step(9);
        }
        game.StepUntil(static () => Rules.IsDecided, "until the battle ends");
        if (Rules.Phase != BattleRules.PHASE.FINISH)
        {
            return false;
        }
        visit.Host.Step(120);
        game.Settle();
        visit.Host.Step(120);
        game.CloseAll();
        visit.Shoot("follow");
        for (var place = 1; !Popup.System.Active; place++)
        {
            game.Tap("ResultWin1", $"FollowButton{place}");     // only the lender has one
        }
        game.Settle();
        visit.Shoot("follow-asked");
        game.Tap("FollowDialog", "YesButton");
        game.Answer(0);
        game.Settle();
        visit.Shoot("followed");
        return true;
    }
}
