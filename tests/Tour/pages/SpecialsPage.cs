using Content.Master;

namespace Tour.Pages;

/// <summary>Every scene of a special move once, bosses' too, in whatever battle somebody first performs it.</summary>
internal sealed class SpecialsPage : Page
{
    private const int APART = 16;           // frames between two pictures
    private const float LONGEST = 300;      // seconds
    private const int TRIES = 6;            // battles against one boss

    private readonly HashSet<Id.Prefab> seen_ = [];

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
                Film(visit, room.Start(new Random(seed), quest, room.PartyFor(quest)));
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
        battle.Events.SpecialStepped += special => now = special.Step == BattleActionSpecial.STEP.START ? null : special;
        while (!battle.IsDecided)
        {
            visit.Host.StepUntil(() => battle.IsDecided || (now != null && !seen_.Contains(now.Data!.tl_act)), LONGEST);
            if (now?.Data is { } move && seen_.Add(move.tl_act))
            {
                for (var i = 0; now?.Data == move; i++)
                {
                    visit.Film($"{move.tl_act}-{i:00}");
                    visit.Host.Step(APART - 1);
                }
            }
        }
    }
}
