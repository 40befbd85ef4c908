using System.Collections.Concurrent;

namespace Content.Master;

/// <summary>
/// Plays every quest with parties of its foes' level, and tells how they fare and who carries them: the ground on which the rows of the master data
/// are tuned. Players choose their cards, fill their sub slots and tap at the right moment, so they do better than these.
/// </summary>
public static class BattleReport
{
    /// <summary>What a group of cards did: battles, those won, part of the party's damage.</summary>
    private sealed class Share
    {
        public int Battles, Wins;
        public double Damage;
    }

    public static void Write(TextWriter output, int battles)
    {
        var practice = new Practice();
        var shares = new ConcurrentDictionary<string, Share>();
        output.WriteLine("quest    level  power   asked  won %  seconds  stars  specials  tragedies broken  name");
        foreach (var quest in practice.Master.Quest.Values.Where(quest => practice.Master.QuestEnemy.GetEnemyList(quest.id).Count > 0))
        {
            var lv = Math.Clamp((int)practice.Master.QuestEnemy.GetEnemyList(quest.id)[0].lv, 1, practice.Master.LvMax);
            var played = new BattleRules[battles];
            var (come, broken) = (0, 0);
            Parallel.For(0, battles, number =>
            {
                var battle = practice.Start(new Random(number), quest.id, lv);
                battle.Events.TragedyStepped += tragedy => _ = tragedy.TragedyState switch
                {
                    BattleActionTragedy.TRAGEDY_STATE.MAIN => Interlocked.Increment(ref come),
                    BattleActionTragedy.TRAGEDY_STATE.PASS_WAIT => Interlocked.Increment(ref broken),
                    _ => 0,
                };
                played[number] = Practice.Play(battle);
            });
            var won = played.Where(static battle => battle.Phase == BattleRules.PHASE.FINISH).ToArray();
            var power = Enumerable.Range(0, battles).Average(number => practice.Start(new Random(number), quest.id, lv).UnitMgr.Allies.Sum(static ally => ally.GetCombatPower()));
            output.WriteLine(FormattableString.Invariant(
                $"{quest.id,-9} {lv,5} {power,7:0} {quest.battle_point,7} {100.0 * won.Length / battles,6:0} {played.Average(static battle => battle.Steps) * BattleTimer.STEP,8:0} {won.Select(static battle => battle.UnitMgr.GetStarCount()).DefaultIfEmpty().Average(),6:0.0} {played.Average(static battle => battle.UnitMgr.Allies.Sum(static ally => ally.SpecialCount)),9:0.0} {come,6} {broken,9}  {quest.mission_title}"));
            foreach (var battle in played)
            {
                Count(shares, battle);
            }
        }
        output.WriteLine("\ncards                          battles  won %  damage % (a fifth is even)");
        foreach (var (name, share) in shares.OrderBy(static pair => pair.Key, StringComparer.Ordinal))
        {
            output.WriteLine(FormattableString.Invariant($"{name,-30} {share.Battles,7} {100.0 * share.Wins / share.Battles,6:0} {100 * share.Damage / share.Battles,9:0}"));
        }
    }

    /// <summary>Damage counts for the last wave, as in the player's report.</summary>
    private static void Count(ConcurrentDictionary<string, Share> shares, BattleRules battle)
    {
        var total = Math.Max(1.0, battle.UnitMgr.Allies.Sum(static ally => (double)ally.TotalDamage));
        foreach (var ally in battle.UnitMgr.Allies.Cast<BattleUnitCard>())
        {
            var row = battle.Tables.Card[ally.CardId];
            foreach (var group in new[] { $"place {row.Postion}", $"time {row.time}", $"rarity {row.Rarity}", $"{ally.CardId} {ally.Name}" })
            {
                var share = shares.GetOrAdd(group, static _ => new Share());
                share.Battles++;
                share.Wins += battle.Phase == BattleRules.PHASE.FINISH ? 1 : 0;
                share.Damage += ally.TotalDamage / total;
            }
        }
    }
}
