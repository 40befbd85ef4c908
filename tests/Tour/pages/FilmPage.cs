using Tests;

namespace Tour.Pages;

/// <summary>
/// A battle as time passes, to its result and what follows: one picture every few frames, and what happened in between. Only on demand, as in
/// ./tour DIR --film quest=1100105,from=100,to=900,step=12,level=9
/// Films of the same seed show the same fight, also before and after a change of its looks.
/// duel=1 is a match, duel=2 one for practice, tower=1701101 a floor; speed is 1, 2 or 4, borrow=1 puts a lent card in the reserve,
/// auto=0 saves all special moves, which loses to a great foe, and whole=1 keeps each picture in its full size.
/// </summary>
internal sealed class FilmPage : Page
{
    private const int COLUMNS = 8;

    private static readonly Dictionary<string, int> choice_ = new() { ["quest"] = 1100105, ["duel"] = 0, ["tower"] = 0, ["from"] = 0, ["to"] = 1200, ["step"] = 20, ["level"] = 9, ["seed"] = 7, ["speed"] = 1, ["whole"] = 0, ["borrow"] = 0, ["auto"] = 1 };

    private readonly List<string> log_ = [];
    private int frame_;

    public override string Name => "film";

    public override int Order => 62;

    /// <summary>Takes "from=100,to=900"; false for what it doesn't know.</summary>
    public static bool Choose(string words)
    {
        foreach (var word in words.Split(','))
        {
            if (word.Split('=') is not [var name, var number] || !choice_.ContainsKey(name) || !int.TryParse(number, out var value))
            {
                return false;
            }
            choice_[name] = value;
        }
        return choice_["step"] > 0 && choice_["from"] <= choice_["to"];
    }

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English, random: new Random(choice_["seed"]));
        Enter(game);
        var rules = LiveGame.Fight!.Rules;
        rules.Random.SetSeed(choice_["seed"]);
        rules.SetAuto(choice_["auto"] == 1);
        rules.Timer.SetSpeed((BattleTimer.SPEED)(choice_["speed"] / 2), slow: false);
        Listen(rules.Events);
        using (var sheet = visit.Sheet($"{choice_["quest"]}", COLUMNS))
        {
            for (; frame_ <= choice_["to"] && LiveGame.Scene != "Home"; frame_++)
            {
                Wait(visit.Host);
                if (frame_ >= choice_["from"] && (frame_ - choice_["from"]) % choice_["step"] == 0)
                {
                    visit.Shoot(sheet, frame_.ToString());
                    if (choice_["whole"] == 1)
                    {
                        visit.Keep($"{frame_:00000}");
                    }
                }
                else
                {
                    visit.Host.Step();
                }
                if (rules.IsDecided && frame_ % 150 == 0)
                {
                    GoOn(game, page: frame_ / 150 % 2 + 1);
                }
            }
        }
        visit.Write($"{choice_["quest"]}", log_);
    }

    /// <summary>Files and answers come in real time: the fight stands still meanwhile, or no two films would agree.</summary>
    private static void Wait(TestHost host)
    {
        while (Loader.System.Loading || (Network.System.Active && !Network.System.Error))
        {
            host.Step(seconds: 0);
            Thread.Sleep(1);
        }
    }

    /// <summary>Through the windows and pages of a result.</summary>
    private static void GoOn(LiveGame game, int page)
    {
        if (Popup.System.Active)
        {
            game.WayOut.Touch();
            return;
        }
        game.Tap(page == 1 ? "ResultWin1Button2" : "ResultWin2Button", "NextButton");
        game.Tap("PvPResultButton2", "NextButton");
    }

    private static void Enter(LiveGame game)
    {
        if (choice_["duel"] > 0)
        {
            game.EnterDuel(practice: choice_["duel"] == 2, choice_["level"]);
        }
        else if (choice_["tower"] > 0)
        {
            game.EnterTower(choice_["tower"], practice: false, choice_["level"]);
        }
        else
        {
            game.EnterBattle(choice_["quest"], choice_["level"], borrows: choice_["borrow"] == 1);
        }
    }

    private void Listen(BattleEvents events)
    {
        events.PhaseChanged += phase => Note($"{phase}");
        events.ActStarted += act => Note($"{act.MainUnit.Name}: {act.Type} {act.Name}");
        events.ActEnded += (act, is_cut) => Note($"{act.MainUnit.Name}: {act.Type} {act.Name} {(is_cut ? "interrupted" : "over")}");
        events.SpecialStepped += special => Note($"{special.MainUnit.Name}: special move, {special.Step}");
        events.TragedyStepped += tragedy => Note($"{tragedy.MainUnit.Name}: great attack, {tragedy.TragedyState}");
        events.Damaged += (unit, points, is_critical) => Note($"{unit.Name} -{points}{(is_critical ? " critical" : "")}");
        events.Healed += (unit, points, _) => Note($"{unit.Name} +{points}");
        events.Buffed += (unit, effect) => Note($"{unit.Name} gets {effect}");
        events.Fell += unit => Note($"{unit.Name} falls");
        events.SubJoined += place => Note($"the reserve joins at {place}");
    }

    private void Note(string what)
    {
        if (frame_ >= choice_["from"])
        {
            log_.Add($"{frame_,5} {what}");
        }
    }
}
