/*
 * Simulates quests in bulk and writes a table of results, followed by summaries of cards and of
 * groups of quests. For each quest Write plays the party that Practice expects there, then
 * searches for the weakest party that still wins half its battles. Fight runs the battles of one
 * party side by side and averages them; Count adds the close ones to the shares, one entry per
 * trait of a card. The shares and rows fill up during the loop, so the summaries can only be
 * written after it.
 */
using System.Globalization;

namespace Content.Master;

/// <summary>
/// Plays every quest with the parties that players have when they meet it, and tells how they fare and who carries them: the ground on which the
/// rows of the master data are tuned. Players choose their cards and tap at the right moment, so they do better than these.
/// </summary>
public static class BattleReport
{
    private const int SKY = 3;      // areas of the story under one sky
    private const int TRIES = 12;   // battles that look for the weakest party

    /// <summary>What a group of cards did: battles, those won, part of the party's damage.</summary>
    private sealed class Share
    {
        /// <summary>
        /// Counted per card, not per battle: two cards of one rarity in the same battle add 2 to
        /// that rarity.
        /// </summary>
        public int Battles, Wins;
        /// <summary>
        /// Sum of fractions, where 0.25 means that a card dealt a quarter of its party's damage in
        /// one battle.
        /// </summary>
        public double Damage;
    }

    /// <summary>The battles of one party with one quest; but for the tragedies each figure is an average.</summary>
    private sealed record Fights(BattleRules[] Played, double Won, double Seconds, double Wave, double Stars, double Specials, int Come, int Broken);

    /// <param name="quests">Beginnings of the ids to play; all without one.</param>
    public static void Write(TextWriter output, int battles, IReadOnlyList<string> quests)
    {
        var practice = new Practice();
        // Ids of cards begin with a digit and the other groups with a letter, which is how the two
        // summaries are told apart below.
        var shares = new SortedDictionary<string, Share>(StringComparer.Ordinal);
        var rows = new List<(MasterQuest.Items Quest, int Level, Fights Fights)>();
        output.WriteLine("quest     foes party skills training  power  needed   asked  won %  seconds  longest wave  stars  specials  tragedies broken  name");
        // Quests without foes are skipped, so the highest level below has something to choose
        // from. Beginnings match as text: "12" takes 12, 120 and 1234.
        foreach (var quest in practice.Master.Quest.Values.Where(quest => practice.Master.QuestEnemy.GetEnemyList(quest.id).Count > 0
            && (quests.Count == 0 || quests.Any(beginning => quest.id.ToString(CultureInfo.InvariantCulture).StartsWith(beginning, StringComparison.Ordinal)))))
        {
            var party = practice.PartyFor(quest.id);
            var fights = Fight(practice, quest.id, party, battles);
            var level = (int)practice.Master.QuestEnemy.GetEnemyList(quest.id).Max(static foe => foe.lv);
            rows.Add((quest, level, fights));

            // the weakest party that wins as often as it loses; there it shows whom one would rather have along
            var (low, high) = (1, party.Level);
            // Halves the range of levels, which presumes that a higher level wins more often. From
            // 1 to 20 it tries 10 and goes on with 1 to 10 if at least 6 of 12 battles are won,
            // otherwise with 11 to 20. The quest's own level is the upper end, so that is the
            // answer if no lower one tried is enough.
            while (low < high)
            {
                var middle = (low + high) / 2;
                (low, high) = Fight(practice, quest.id, practice.PartyAt(middle), TRIES).Won >= 50 ? (low, middle) : (middle + 1, high);
            }
            // Played again with the full number of battles, as the few tries of the search give
            // only a rough figure.
            var edge = Fight(practice, quest.id, practice.PartyAt(low), battles);
            // Only close fights show what a card adds. Both bounds are left out: of 10 battles, 3
            // to 7 must be won.
            if (edge.Won is > 20 and < 80)
            {
                Array.ForEach(edge.Played, battle => Count(shares, battle));
            }
            // Under "needed" stands the power of the weakest party found, beside the battle_point
            // that the quest itself asks.
            output.WriteLine(FormattableString.Invariant(
                $"{quest.id,-9} {level,4} {party.Level,5} {party.Skills,6} {party.Training,8} {practice.Power(party),6} {practice.Power(practice.PartyAt(low)),7} {quest.battle_point,7} {fights.Won,6:0} {fights.Seconds,8:0} {fights.Wave,13:0} {fights.Stars,6:0.0} {fights.Specials,9:0.0} {fights.Come,9} {fights.Broken,6}  {quest.mission_title}"));
        }
        Write(output, "card", shares.Where(static pair => char.IsDigit(pair.Key[0])));
        output.WriteLine("\n| | foes' level | won | seconds | bosses won | seconds | tragedies broken |\n|---|---|---|---|---|---|---|");
        foreach (var group in rows.GroupBy(row => Group(practice.Master, row.Quest)))
        {
            // Without quests of its sort, Of returns two empty cells, so the columns after it stay
            // in place.
            var (others, bosses) = (group.Where(static row => row.Quest.boss == 0).ToList(), group.Where(static row => row.Quest.boss > 0).ToList());
            static string Of(List<(MasterQuest.Items Quest, int Level, Fights Fights)> some) =>
                some.Count == 0 ? "| |" : FormattableString.Invariant($"{some.Average(static row => row.Fights.Won):0} % | {some.Average(static row => row.Fights.Seconds):0} |");
            // Whole numbers, cut off: 2 broken of 3 give 66 %. The cell stays empty without
            // tragedies, which also avoids dividing by zero.
            var come = bosses.Sum(static row => row.Fights.Come);
            output.WriteLine($"| {group.Key} | {group.Min(static row => row.Level)}-{group.Max(static row => row.Level)} | {Of(others)} {Of(bosses)} {(come > 0 ? $"{100 * bosses.Sum(static row => row.Fights.Broken) / come} %" : "")} |");
        }
        Write(output, "a card of the party", shares.Where(static pair => !char.IsDigit(pair.Key[0])));
    }

    /// <summary>
    /// Battles is at least 1 here, as Count raises it right after it adds a share.
    /// </summary>
    private static void Write(TextWriter output, string title, IEnumerable<KeyValuePair<string, Share>> shares)
    {
        output.WriteLine($"\n| {title} | won | part of the damage |\n|---|---|---|");
        foreach (var (name, share) in shares)
        {
            output.WriteLine(FormattableString.Invariant($"| {name} | {100.0 * share.Wins / share.Battles:0} % | {100 * share.Damage / share.Battles:0} % |"));
        }
    }

    /// <summary>
    /// Needs at least one battle, since an average over none throws.
    /// </summary>
    private static Fights Fight(Practice practice, int quest, Economy.Party party, int battles)
    {
        // The battles run at the same time, so each writes only to its own place in these arrays,
        // while the two counters they share go through Interlocked.
        var played = new BattleRules[battles];
        var waves = new int[battles];
        var (come, broken) = (0, 0);
        Engine.Crew.Work(battles, number =>
        {
            // The seed depends on quest and number alone, so parties of different levels meet the
            // same seeds and the search compares like with like. Up to 100 battles, neighbouring
            // ids share no seed.
            var battle = practice.Start(new Random(quest * 100 + number), quest, party);
            battle.Events.TragedyStepped += tragedy => _ = tragedy.TragedyState switch
            {
                BattleActionTragedy.TRAGEDY_STATE.MAIN => Interlocked.Increment(ref come),
                BattleActionTragedy.TRAGEDY_STATE.PASS_WAIT => Interlocked.Increment(ref broken),
                _ => 0,
            };
            var began = 0;
            // A wave counts from MOVE_IN to the last change of phase before the next one: with
            // MOVE_IN at step 300 and changes at 500 and 900 it lasts 600. The start is reset
            // before measuring, so the time up to the next MOVE_IN isn't added.
            battle.Events.PhaseChanged += phase =>
            {
                began = phase == BattleRules.PHASE.MOVE_IN ? battle.Steps : began;
                waves[number] = Math.Max(waves[number], battle.Steps - began);
            };
            played[number] = Practice.Play(battle);
        });
        // A battle that ends in any phase but FINISH counts as not won.
        var won = played.Where(static battle => battle.Phase == BattleRules.PHASE.FINISH).ToArray();
        // STEP turns steps into seconds. Stars are averaged over the won battles only, with 0 if
        // there are none; the other averages take in the lost ones too.
        return new Fights(played, 100.0 * won.Length / battles, played.Average(static battle => battle.Steps) * BattleTimer.STEP, waves.Average() * BattleTimer.STEP,
            won.Select(static battle => battle.UnitMgr.GetStarCount()).DefaultIfEmpty().Average(), played.Average(static battle => battle.UnitMgr.Allies.Sum(static ally => ally.SpecialCount)), come, broken);
    }

    /// <summary>
    /// Main quests are split by difficulty and sky: with three areas to a sky, ids 1 to 3 are day,
    /// 4 to 6 twilight and later ones night.
    /// </summary>
    private static string Group(MasterTables master, MasterQuest.Items quest)
    {
        var area = master.QuestArea[quest.area];
        return area.type switch
        {
            Id.QUEST_TYPE.MAIN => $"{quest.difficulty.ToString().ToLowerInvariant().Replace('_', ' ')}, {((area.id - 1) / SKY) switch { 0 => "day", 1 => "twilight", _ => "night" }}",
            Id.QUEST_TYPE.DAILY => "training halls",
            Id.QUEST_TYPE.EXTRA => "side stories",
            Id.QUEST_TYPE.EVENT => "events",
            Id.QUEST_TYPE.TOWER => "tower",
            _ => "first battle",
        };
    }

    /// <summary>Damage counts for the last wave, as in the player's report.</summary>
    private static void Count(SortedDictionary<string, Share> shares, BattleRules battle)
    {
        // At least 1, so a party that dealt no damage gives shares of 0 instead of a division by
        // zero.
        var total = Math.Max(1.0, battle.UnitMgr.Allies.Sum(static ally => (double)ally.TotalDamage));
        // Resistance is judged by one foe for the whole battle: the boss, or the first enemy if
        // there is none.
        var foe = battle.UnitMgr.Enemies.FirstOrDefault(static foe => foe.IsBoss) ?? battle.UnitMgr.Enemies[0];
        foreach (var ally in battle.UnitMgr.Allies.Cast<BattleUnitCard>())
        {
            var row = battle.Tables.Card[ally.CardId];
            var resistance = foe.GetResist((Id.ATTRIBUTE)battle.Tables.ActionAttack[row.action_attack].attribute);
            // Each card counts in six groups at once. A resistance of 9 is "feared", 10 to 39
            // "ordinary", and from 40 on "resisted".
            foreach (var group in new[]
            {
                $"place: {row.Postion}", $"cards of: {row.time}", $"rarity: {row.Rarity}", $"{ally.CardId} {ally.Name}",
                row.time == battle.Wave.Time ? "hour: their own" : "hour: another",
                resistance < 10 ? "attack: feared" : resistance < 40 ? "attack: ordinary" : "attack: resisted",
            })
            {
                if (!shares.TryGetValue(group, out var share))
                {
                    shares.Add(group, share = new Share());
                }
                share.Battles++;
                share.Wins += battle.Phase == BattleRules.PHASE.FINISH ? 1 : 0;
                share.Damage += ally.TotalDamage / total;
            }
        }
    }
}
