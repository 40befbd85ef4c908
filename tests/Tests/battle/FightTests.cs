using static Id.EFFICACY_TYPE;
using static Id.TARGET_TYPE;
using static Tests.Battles.Ground;

namespace Tests.Battles;

/// <summary>Who is struck, how hard, and what stays on him.</summary>
public sealed class FightTests
{
    [Theory]
    [InlineData("", 380, 416)]                  // 2 x (300 - 200 / 2), spread from 0.95 to 1.04
    [InlineData("defence", 376, 411)]           // 10 points take off a quarter of them
    [InlineData("attack", 389, 426)]            // ... and add a half
    [InlineData("taunt", 285, 312)]             // counts as a defence of 300
    [InlineData("burning", 380, 416)]           // hardens against skills only
    [InlineData("burning skill", 361, 395)]
    [InlineData("resistance", 1, 5)]
    [InlineData("time", 456, 499)]              // one fifth more
    [InlineData("critical", 684, 748)]          // 1.5 x 1.2
    [InlineData("valour", 1064, 1164)]          // ... and once more the whole
    public void Hits_follow_the_formula(string circumstance, int least, int most)
    {
        const int SHORTER_THAN_A_TURN = 3;
        var ground = new Ground
        {
            IsSkill = circumstance == "burning skill",
            Foes = circumstance switch
            {
                "defence" => Own(DEFENCE_UP, 10, SHORTER_THAN_A_TURN),
                "attack" => Effect(ATTACK_UP, 10, SHORTER_THAN_A_TURN, CHARA_ALL, 2),
                "valour" => Effect(CRITICAL_UP, 1, SHORTER_THAN_A_TURN, CHARA_ALL, 2),
                "taunt" => Own(PROVOCATION, 50, SHORTER_THAN_A_TURN),
                "burning" or "burning skill" => Own(BURN, 1, SHORTER_THAN_A_TURN),
                _ => null,
            },
            Cards = 1,
            Card = card => card.Critical = circumstance is "critical" or "valour" ? 100 : 0,
            Foe = foe => foe.resist_slash = circumstance == "resistance" ? 100 : 0,
            Time = circumstance == "time" ? Id.TIME.NIGHT : Id.TIME.DAYTIME,
        };
        var hits = new HashSet<int>();
        for (var seed = 1; seed < 30; seed++)
        {
            var battle = ground.Start(seed);
            Run(battle, 6);         // the card strikes first; then the foe has acted
            battle.Events.Damaged += (unit, points, _) => _ = unit.IsEnemy && (points > 1 || circumstance == "resistance") && hits.Add(points);
            Run(battle, 15);
        }
        Assert.Equal((least, most), (hits.Min(), hits.Max()));
    }

    /// <summary>Foes stand in the rows 1 1 2 2 3, half a step apart; attack grows with their number, HP falls; the second and fourth are of the evening.</summary>
    [Theory]
    [InlineData(NUMBER, 21, 0, "0")]
    [InlineData(NUMBER, 23, 0, "2")]
    [InlineData(NUMBER, 29, 0, "4")]                // the last there is
    [InlineData(NUMBER, 22, 150, "102")]           // with all near him
    [InlineData(NUMBER, 20, 0, "")]
    [InlineData(RANGE, 50, 250, "12")]
    [InlineData(AROUND, 0, 0, "a")]
    [InlineData(AROUND, 60, 0, "ab")]
    [InlineData(HIGH_STATUS, 21, 0, "4")]
    [InlineData(LOW_STATUS, 23, 0, "4")]
    [InlineData(HIGH_STATUS, 22, 0, "0|1|2|3|4")]   // all are equal
    [InlineData(CHARA_ALL, 1, 0, "abcde")]
    [InlineData(CHARA_ALL, 3, 0, "abcde01234")]
    [InlineData(POSITION_ALL, 22, 0, "23")]
    [InlineData(POSITION_ALL, 13, 0, "e")]
    [InlineData(STRAIGHT, 0, 0, "420|421|430|431")]
    [InlineData(TIME, 2, 2, "13")]
    [InlineData(NOT_TIME, 2, 2, "024")]
    [InlineData(POSITION_TIME, 21, 2, "1")]
    [InlineData(POSITION_RANDOM, 22, 0, "2|3")]
    [InlineData(POSITION_HIGH_STATUS, 21, 1, "1")]
    [InlineData(POSITION_LOW_STATUS, 21, 1, "0")]
    [InlineData(RESISTANCE_HIGH, 21, 40, "34")]
    [InlineData(RESISTANCE_HIGH, 22, 0, "01234")]
    [InlineData(RESISTANCE_LOW, 21, 20, "01")]
    [InlineData(CHARACTER_SELECT, 3, 0, "c")]
    [InlineData(CHARACTER_SELECT, 3, 2, "abde")]
    [InlineData(HIGH_STATUS_RANK, 21, 2, "43")]
    [InlineData(HIGH_STATUS_RANK, 21, 9, "43210")]
    [InlineData(LOW_STATUS_RANK, 21, 2, "01")]
    [InlineData(LOW_STATUS_RANK, 21, 9, "01234")]
    [InlineData(ORDER_NUMBER, 22, 1, "01")]
    [InlineData(ORDER_NUMBER, 22, 0, "43")]
    public void Every_kind_finds_its_targets(Id.TARGET_TYPE kind, int prm1, int prm2, string expected)
    {
        var ground = new Ground { Attack = [Effect(ATTACK_UP, 1, 60, kind, prm1, prm2, rate: 0)] };
        var found = new HashSet<string>();
        for (var seed = 1; seed < 40; seed++)
        {
            var battle = ground.Start(seed);
            battle.Events.ActStarted += action => _ = action.MainUnit == battle.UnitMgr.Allies[0]
                && found.Add(string.Concat(action.Targets[0].Searcher!.Targets.Select(static unit => (char)((unit.IsEnemy ? '0' : 'a') + unit.FormIdx))));
            Run(battle, 4);
        }
        Assert.Equal(expected.Split('|'), found.Order());
    }

    [Fact]
    public void Random_choice_takes_as_many_as_it_says_and_nobody_twice()
    {
        var battle = new Ground { Attack = [Effect(ATTACK_UP, 1, 60, RANDOM_CHOICE, 23, 0, rate: 0)] }.Start();
        var found = new HashSet<BattleUnit>();
        battle.Events.ActStarted += action =>
        {
            if (!action.MainUnit.IsEnemy)
            {
                var targets = action.Targets[0].Searcher!.Targets;
                Assert.Equal(3, targets.Distinct().Count());
                found.UnionWith(targets);
            }
        };
        Run(battle, 60);
        Assert.Equal(5, found.Count);
    }

    /// <summary>Unlike buffs, they raise what the card's screen says.</summary>
    [Theory]
    [InlineData(ATTACK_UP, 350, 300, 200, 200, 0)]
    [InlineData(SKILL_ATK_UP, 300, 350, 200, 200, 0)]
    [InlineData(SKILL_DEF_DOWN, 300, 300, 200, 150, 0)]
    [InlineData(CRITICAL_UP, 300, 300, 200, 200, 50)]
    public void Passive_skills_raise_their_own_figure(Id.EFFICACY_TYPE kind, int attack, int skill_attack, int defence, int skill_defence, int critical_rate)
    {
        var ally = new Ground { Cards = 1, Passive = Own(kind, 50) }.Start().UnitMgr.Allies[0];
        Assert.Equal((attack, skill_attack, defence, skill_defence, critical_rate), (ally.Attack, ally.SkillAttack, ally.Defence, ally.SkillDefence, (int)ally.CriticalRate));
    }

    /// <summary>Whoever is silenced or in panic finds back at two of three turns.</summary>
    [Theory]
    [InlineData(SKILL_INHIBITION)]
    [InlineData(PANIC)]
    public void Some_ailments_last_until_a_turn_shakes_them_off(Id.EFFICACY_TYPE ailment)
    {
        var battle = new Ground { Foes = Effect(ailment, 1, 60, CHARA_ALL, 2) }.Start();
        var ill = new HashSet<BattleUnit>();
        var (turns, cured) = (0, 0);
        battle.Events.ActStarted += action =>
        {
            if (ill.Contains(action.MainUnit))
            {
                (turns, cured) = (turns + 1, cured + (action.MainUnit.ActiveBuffMgr.IsWorking(ailment) ? 0 : 1));
            }
        };
        for (var i = 0; i < 90 * 60; i++)
        {
            ill.Clear();
            ill.UnionWith(battle.UnitMgr.Allies.Where(unit => unit.ActiveBuffMgr.IsWorking(ailment)));
            battle.Step();
        }
        Assert.InRange((float)cured / turns, 0.58f, 0.8f);
    }

    /// <summary>Only the foes have somebody of the evening.</summary>
    [Fact]
    public void Each_side_looks_for_its_own_friends()
    {
        static MasterActionEfficacy.Items WithEvening()
        {
            var effect = Effect(ATTACK_UP, 1);
            (effect.activate_type, effect.activate_prm1, effect.activate_prm2) = (Id.ACTIVATE_TYPE.TIME, 2, (int)Id.TIME.EVENING);
            return effect;
        }
        var battle = new Ground { Attack = [WithEvening()], Foes = WithEvening() }.Start();
        var active = new HashSet<(bool, bool)>();
        battle.Events.ActStarted += action => _ = (!action.MainUnit.IsEnemy || action.MainUnit.FormIdx == 0) && active.Add((action.MainUnit.IsEnemy, action.Targets[0].Active));
        Run(battle, 10);
        Assert.Equal([(false, false), (true, true)], active.Order());
    }

    /// <summary>One skill gives three effects; the totals are those of the target a moment after.</summary>
    [Theory]
    [InlineData(ATTACK_UP, ATTACK_UP, ATTACK_DOWN, "Attack 10")]
    [InlineData(SKILL_ATK_UP, SKILL_DEF_UP, HP_UP, "MaxHp 10 Attack 10 Defence 10")]      // buffs strengthen all attacks alike
    [InlineData(POISON, POISON, POISON_HEAL, "")]
    [InlineData(REGENERATION, HEAL_REMOVE, BARRIER, "Barrier 1")]
    [InlineData(DARK, DARK_DOWN, DEBUFF_UNLOCK, "")]
    [InlineData(CRITICAL_UP, SKILL_RATE_DOWN, SKILL2_UP, "CriticalScale 10 Skill1Up -10")]
    [InlineData(CONFUSION, PANIC, SKILL_INHIBITION, "Confusion 1 Panic 1 SkillInhibition 1")]
    public void Buffs_add_up(Id.EFFICACY_TYPE first, Id.EFFICACY_TYPE second, Id.EFFICACY_TYPE third, string totals)
    {
        var battle = new Ground { IsSkill = true, Cards = 1, Attack = [Effect(first, 10, 2), Same(second, 10, 2), Same(third, 10, 2)] }.Start();
        var buffs = battle.UnitMgr.Enemies[0].ActiveBuffMgr;
        var found = "";
        battle.Events.Buffed += (_, _) => found = string.Join(' ', typeof(BattleBuffManager).GetProperties()
            .Where(total => total.PropertyType == typeof(int) && total.Name != nameof(BattleBuffManager.WorkingDebuffCount) && (int)total.GetValue(buffs)! != 0)
            .Select(total => $"{total.Name} {total.GetValue(buffs)}"));

        Run(battle, 5);
        Assert.Equal(totals, found);
        Run(battle, 2.5f);
        Assert.Equal((0, 0), (buffs.Attack, buffs.WorkingDebuffCount));      // two seconds later all are over
    }
}
