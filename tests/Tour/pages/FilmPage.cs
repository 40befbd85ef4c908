using Tests;

namespace Tour.Pages;

/// <summary>
/// A battle as time passes: one picture every few frames, and what happened in between. Only on demand, as in
/// ./tour DIR --film quest=1100105,from=100,to=900,step=12,level=9
/// </summary>
internal sealed class FilmPage : Page
{
    private const int COLUMNS = 8;

    private static readonly Dictionary<string, int> choice_ = new() { ["quest"] = 1100105, ["from"] = 0, ["to"] = 1200, ["step"] = 20, ["level"] = 9 };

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
        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        game.EnterBattle(choice_["quest"], choice_["level"]);
        var rules = LiveGame.Fight!.Rules;
        rules.SetAuto(true);
        Listen(rules.Events);
        using (var sheet = visit.Sheet($"{choice_["quest"]}", COLUMNS))
        {
            for (; frame_ <= choice_["to"] && LiveGame.Fight != null; frame_++)
            {
                if (frame_ >= choice_["from"] && (frame_ - choice_["from"]) % choice_["step"] == 0)
                {
                    visit.Shoot(sheet, frame_.ToString());
                }
                else
                {
                    visit.Host.Step();
                }
                if (Loader.System.Loading || Network.System.Active)
                {
                    Thread.Sleep(1);
                }
            }
        }
        visit.Write($"{choice_["quest"]}", log_);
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
