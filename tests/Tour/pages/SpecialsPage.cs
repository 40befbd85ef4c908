using Content.Master;
using static BattleActionSpecial;

namespace Tour.Pages;

/// <summary>Every scene of a special move once, bosses' too, and everybody's cut-in, in whatever battle somebody first performs it.</summary>
internal sealed class SpecialsPage : Page
{
    private const int CUTIN = 56;           // frames until its name is written
    private const int APART = 16;           // frames between two pictures
    private const float LONGEST = 300;      // seconds
    private const int TRIES = 6;            // battles against one boss

    private readonly HashSet<Id.Prefab> seen_ = [];
    private readonly HashSet<int> seen_cutins_ = [];
    private bool is_last_seen_;         // a special move that wins the battle

    public override string Name => "specials";

    public override int Order => 61;

    public override void Run(Visit visit)
    {
        PlayerWorld.Enter();
        var room = new Practice();
        foreach (var (scene, quest) in Bosses(room.Master))
        {
            for (var seed = 1; seed <= TRIES && !seen_.Contains(scene); seed++)
            {
                // a weak party that saves its special moves sees the boss's
                var (weak, level) = (seed % 2 == 1, (int)room.Master.QuestEnemy.GetEnemyList(quest).Max(static foe => foe.lv));
                var battle = room.Start(new Random(seed), quest, weak ? room.PartyAt(Math.Max(1, level * 2 / (2 + seed))) : room.PartyFor(quest));
                battle.SetAuto(!weak);
                Film(visit, battle);
            }
        }
    }

    /// <summary>For each scene a quest whose boss performs it.</summary>
    private static IEnumerable<(Id.Prefab Scene, int Quest)> Bosses(MasterTables master)
        => master.QuestEnemy.Values.Where(static foe => foe.boss >= 1)
            .Select(foe => (master.ActionSpecial[master.Enemy[foe.enemy].action_special].tl_act, foe.quest_id)).DistinctBy(static one => one.tl_act);

    private void Film(Visit visit, BattleRules battle)
    {
        using var fight = new Fight(visit.Host, battle);
        BattleActionSpecial? now = null;
        var wins = false;
        battle.Events.SpecialStepped += special =>
        {
            now = special.Step is STEP.CUTIN or STEP.FADE_IN or STEP.ACT ? special : null;
            wins |= battle.Phase == BattleRules.PHASE.FINISH;
        };
        while (!battle.IsDecided)
        {
            visit.Host.StepUntil(() => battle.IsDecided || (now != null && !IsSeen(now)), LONGEST);
            if (now is not { Data: { } move })
            {
                continue;
            }
            if (now.Step == STEP.CUTIN)
            {
                seen_cutins_.Add(move.id);
                visit.Host.Step(CUTIN);
                visit.Film($"cutin-{move.id}");
                continue;
            }
            seen_.Add(move.tl_act);
            for (var i = 0; now?.Data == move && !battle.IsDecided; i++)
            {
                visit.Film($"{move.tl_act}-{i:00}");
                visit.Host.Step(APART - 1);
            }
        }
        if (wins && !is_last_seen_)
        {
            is_last_seen_ = true;
            for (var i = 0; i < 12; i++)
            {
                visit.Film($"last-{i:00}");
                visit.Host.Step(APART - 1);
            }
        }
    }

    private bool IsSeen(BattleActionSpecial special) => special.Step == STEP.CUTIN ? seen_cutins_.Contains(special.Data!.id) : seen_.Contains(special.Data!.tl_act);
}
