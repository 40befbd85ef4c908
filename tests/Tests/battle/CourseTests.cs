using Content.Master;
using static BattleActionTragedy.TRAGEDY_STATE;
using static Id.EFFICACY_TYPE;
using static Id.TARGET_TYPE;
using static Tests.Battles.Ground;

namespace Tests.Battles;

/// <summary>How battles go: waves, the reserve, special moves, bosses and the end.</summary>
public sealed class CourseTests
{
    private const int KILL = 2_000_000_000;

    [Fact]
    public void Waves_follow_each_other_until_the_last_is_beaten()
    {
        var battle = new Ground { Waves = 3, Attack = [Effect(ATTACK, KILL, 0, CHARA_ALL, 2)] }.Start();
        var phases = new List<BattleRules.PHASE>();
        battle.Events.PhaseChanged += phases.Add;
        Practice.Play(battle);
        Assert.Equal("MAIN MOVE_OUT WAVE_END MOVE_IN MAIN MOVE_OUT WAVE_END MOVE_IN MAIN FINISH", string.Join(' ', phases));
        Assert.Equal((3, 15), (battle.UnitMgr.GetStarCount(), battle.UnitMgr.GetSendEnemyData().Sum(static enemy => enemy.count)));
    }

    [Fact]
    public void Who_shows_it_may_let_the_battle_wait()
    {
        var (plain, shown) = (new Ground().Start(), new Ground().Start());
        for (var frame = 0; frame < 600; frame++)
        {
            shown.Waits = frame % 100 < 40;
            shown.Advance(BattleTimer.STEP * 3);
        }
        while (plain.Steps < shown.Steps)
        {
            plain.Step();
        }
        Assert.Equal((600 - 6 * 40) * 3, shown.Steps);
        Assert.Equal(plain.GetStateHash(), shown.GetStateHash());
    }

    /// <summary>A bug report brings it all along: what a lesson gave, and the end that the player chose.</summary>
    [Fact]
    public void A_battle_that_was_given_up_can_be_played_again()
    {
        var (ground, inputs) = (new Ground { Special = Effect(ATTACK, 1000) }, Array.Empty<BattleInput>());
        var hashes = new List<ulong>();
        foreach (var is_replay in new[] { false, true })
        {
            var battle = ground.Start();
            battle.Replay(inputs);
            Run(battle, 5);
            if (!is_replay)
            {
                battle.FillGauge(0);
                battle.TapSpecial(0);
            }
            Run(battle, 4);
            if (!is_replay)
            {
                battle.Retire();
            }
            Run(battle, 1);
            Assert.Equal((BattleRules.PHASE.LOSE, 1), (battle.Phase, battle.UnitMgr.Allies[0].SpecialCount));
            inputs = [.. battle.Inputs];
            hashes.Add(battle.GetStateHash());
        }
        Assert.Equal(hashes[0], hashes[1]);
    }

    [Fact]
    public void Time_runs_out_after_ninety_seconds_and_nobody_strikes_any_more()
    {
        var battle = Practice.Play(new Ground().Start());
        Assert.Equal(BattleRules.PHASE.LOSE, battle.Phase);
        Assert.InRange(battle.Steps / 60f, 93, 93.1f);      // three of them to run in
        battle.Events.ActStarted += static act => Assert.Fail($"{act.MainUnit.Name} goes on");
        Run(battle, 10);
    }

    [Fact]
    public void The_reserve_takes_the_place_of_a_party_that_falls_at_once()
    {
        var battle = new Ground { Cards = 2, HasReserve = true, Foes = Effect(ATTACK, KILL, 0, CHARA_ALL, 2), Card = card => card.Hp = card.CardId == 5 ? HP : 1000, Foe = foe => foe.attack_min = 1000 }.Start();
        Run(battle, 5);
        var reserve = battle.UnitMgr.Allies[2];
        Run(battle, 4);
        Assert.True(battle.UnitMgr.Allies[0].IsDead && battle.UnitMgr.Allies[1].IsDead);
        Assert.InRange(reserve.X, -10, 1);
        Assert.InRange(battle.UnitMgr.Enemies[0].X, -10, 10);
    }

    [Theory]
    [InlineData(0, 0, 1500, 0)]
    [InlineData(700, 40, 800, 40)]
    [InlineData(99999, 100, 1, 100)]
    public void Hp_of_passive_skills_are_there_from_the_start_and_damage_of_earlier_battles_too(int damage, int charge, int hp, int sp)
    {
        var battle = new Ground
        {
            Waves = 2,
            Passive = Own(HP_UP, 500),
            Special = Effect(ATTACK, 1),
            Attack = [Effect(ATTACK, KILL, 0, CHARA_ALL, 2)],
            Card = card => (card.Hp, card.Damage, card.Charge) = (1000, damage, charge),
        }.Start();
        var ally = battle.UnitMgr.Allies[0];
        Assert.Equal((hp, 1500, 1500 - hp), (ally.NowHp, ally.MaxHp, ally.CarriedDamage));
        Assert.Equal(Math.Min(100, sp + 5), ally.NowSp);        // a passive skill is an act, too
        while (battle.Phase != BattleRules.PHASE.WAVE_END)
        {
            battle.Step();
        }
        battle.StartWave();
        Assert.Equal((hp, 1500), (ally.NowHp, ally.MaxHp));
    }

    [Fact]
    public void A_tapped_special_move_strikes_while_the_battle_stands_still()
    {
        var battle = new Ground { Special = Effect(ATTACK, 1000), Card = static card => card.Charge = 100 }.Start();
        Run(battle, 3.5f);
        var hits = 0;
        battle.TapSpecial(1);
        battle.Events.Damaged += (unit, points, _) => hits += points > 3000 && battle.Special.DirectingAct ? 1 : 0;
        Run(battle, 0.1f);
        var (clock, other) = (battle.Timer.TimeElapsed, battle.UnitMgr.Allies[2].MotionMgr.Time);
        Run(battle, 2);
        Assert.Equal((clock, other), (battle.Timer.TimeElapsed, battle.UnitMgr.Allies[2].MotionMgr.Time));
        Run(battle, 1);
        Assert.Equal((1, 1), (hits, battle.UnitMgr.Allies[1].SpecialCount));
        Assert.Equal(0, battle.UnitMgr.Allies[0].SpecialCount);
        Assert.True(battle.Timer.TimeElapsed > clock);
    }

    [Fact]
    public void A_special_move_that_wins_holds_the_end_up_no_longer()
    {
        var battle = new Ground { Special = Effect(ATTACK, KILL, 0, CHARA_ALL, 2), Card = static card => card.Charge = 100 }.Start();
        Run(battle, 3.5f);
        battle.TapSpecial(1);
        Practice.Play(battle);
        Assert.Equal((BattleRules.PHASE.FINISH, BattleTimer.TIMESCALE_TYPE.NORMAL, false), (battle.Phase, battle.Timer.TimeScaleType, battle.Special.DirectingMain));
        Run(battle, 0.1f);
        Assert.All(battle.UnitMgr.Enemies, static foe => Assert.Equal(BattleMotionManager.MOTION.DOWN, foe.MotionMgr.Motion));
    }

    /// <summary>A boss at 80 percent gathers itself; the gauge holds more or less than the cards can do in five seconds.</summary>
    [Theory]
    [InlineData(1, 0, "CUTIN MAIN PASS_WAIT PASS WAIT", 1)]
    [InlineData(HP, 0, "CUTIN MAIN ACT_WAIT ACT WAIT", 0)]
    [InlineData(HP, (int)PARALYSIS, "CUTIN MAIN ACT_WAIT ACT WAIT", 0)]       // nothing stops it once it has begun
    [InlineData(HP, (int)KNOCKBACK, "CUTIN MAIN ACT_WAIT ACT WAIT", 0)]
    [InlineData(HP, (int)FAINT, "CUTIN MAIN ACT_WAIT ACT WAIT", 0)]
    public void A_tragedy_is_broken_or_strikes(int gauge, int ailment, string course, int avoided)
    {
        var battle = new Ground
        {
            IsSkill = true,
            Attack = ailment == 0 ? [Effect(ATTACK, 100)] : [Effect(ATTACK, 100), Same((Id.EFFICACY_TYPE)ailment, 2000, 9)],
            Tragedy = new() { id = 1, time_min = 5, time_max = 5, hp_min = gauge, hp_max = gauge, trigger_hp_min1 = 10, trigger_hp_max1 = 100, trigger_hp_min2 = -1, trigger_hp_min3 = -1, trigger_hp_min4 = -1, trigger_hp_min5 = -1 },
            BossSpecial = Effect(ATTACK, 100_000, 0, CHARA_ALL, 2),
            Foe = static foe => foe.attack_min = foe.skill_atk_min = 1000,
        }.Start();
        var states = new List<BattleActionTragedy.TRAGEDY_STATE>();
        var (hits, cut_in) = (0, 0);
        battle.Events.TragedyStepped += tragedy => states.Add(tragedy.TragedyState);
        battle.Events.TragedyStepped += tragedy => cut_in += tragedy.TragedyState switch { CUTIN => -battle.Steps, MAIN => battle.Steps, _ => 0 };
        battle.Events.Damaged += (unit, points, _) => hits += !unit.IsEnemy && points > 100_000 ? 1 : 0;
        Run(battle, 40);
        Assert.InRange(cut_in, 60, 66);     // everybody's special moves wait for it: it begins at once, whatever holds the boss
        Assert.Equal(course, string.Join(' ', states));
        Assert.Equal((avoided, avoided == 1 ? 0 : 5), (battle.UnitMgr.GetSendTragedyAvoidCount(), hits));
        Assert.False(battle.Special.DirectingTragedy);
    }

    /// <summary>It falls while the allies wait for its broken tragedy to end; its companions live.</summary>
    [Fact]
    public void A_boss_that_falls_gives_the_special_moves_back()
    {
        var battle = new Ground
        {
            Tragedy = new() { id = 1, time_min = 5, time_max = 5, hp_min = 1, hp_max = 1, trigger_hp_min1 = 10, trigger_hp_max1 = 100, trigger_hp_min2 = -1, trigger_hp_min3 = -1, trigger_hp_min4 = -1, trigger_hp_min5 = -1 },
            BossSpecial = Effect(ATTACK, 1),
            Special = Effect(ATTACK, 1),
            Card = static card => card.Charge = 100,
            Foe = static foe => foe.hp_min = foe.id == 1 ? 1000 : HP,
        }.Start();
        var before = BattleActionTragedy.TRAGEDY_STATE.NONE;
        while (!battle.UnitMgr.Enemies[0].IsDead)
        {
            before = battle.UnitMgr.Boss!.ProcMgr.Action.Tragedy!.TragedyState;
            battle.Step();
        }
        Assert.Equal(PASS_WAIT, before);
        Run(battle, 0.1f);
        battle.TapSpecial(0);
        Run(battle, 0.1f);
        Assert.Equal(1, battle.UnitMgr.Allies[0].SpecialCount);
    }

    /// <summary>Never shown, then once a day: what was left out is still to be seen, and then no more.</summary>
    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]      // today's first battle has shown it
    public void Once_a_day_begins_with_what_is_seen(bool is_new, int expected)
    {
        var battle = new Ground { Special = Effect(ATTACK, 1), Cards = 1 }.Start();
        var shown = 0;
        battle.Events.SpecialStepped += special => shown += special.Step == BattleActionSpecial.STEP.FADE_IN ? 1 : 0;
        battle.SetSpecialSkip(BattleConfig.SKIP_TYPE.EVERY);
        Run(battle, 6);
        for (var use = 1; use <= 3; use++)
        {
            battle.FillGauge(0);
            battle.TapSpecial(0);
            Run(battle, 8);
            Assert.Equal((use, use == 1 ? 0 : expected), (battle.UnitMgr.Allies[0].SpecialCount, shown));
            if (use == 1)
            {
                battle.SetSpecialSkip(BattleConfig.SKIP_TYPE.ONCE);
                if (is_new)
                {
                    battle.ForgetSpecial(1);
                }
            }
        }
    }

    /// <summary>The helper in reserve is the same card as the last of the party.</summary>
    [Fact]
    public void Once_a_day_counts_for_a_twin_too()
    {
        var battle = new Ground { Special = Effect(ATTACK, 1), HasReserve = true }.Start();
        battle.SetSpecialSkip(BattleConfig.SKIP_TYPE.ONCE);
        battle.FillGauge(4);
        Run(battle, 4);
        battle.TapSpecial(4);
        Run(battle, 4);
        Assert.Equal((false, true), (((BattleUnitCard)battle.UnitMgr.Allies[0]).IsSpecialViewed, ((BattleUnitCard)battle.UnitMgr.Sub!).IsSpecialViewed));
    }

    /// <summary>The gauge empties under one of them; the next would begin at once.</summary>
    [Fact]
    public void Special_moves_wait_for_a_tragedy_that_ends()
    {
        var battle = new Ground
        {
            Auto = true,
            Tragedy = new() { id = 1, time_min = 50, time_max = 50, hp_min = 5000, hp_max = 5000, trigger_hp_min1 = 10, trigger_hp_max1 = 100, trigger_hp_min2 = -1, trigger_hp_min3 = -1, trigger_hp_min4 = -1, trigger_hp_min5 = -1 },
            BossSpecial = Effect(ATTACK, 1),
            Special = Effect(ATTACK, 1000),
            Card = static card => card.Charge = 100,
        }.Start();
        var specials = 0;
        battle.Events.ActStarted += action =>
        {
            if (action.Type == Id.ACTION.SPECIAL && !action.MainUnit.IsEnemy)
            {
                specials++;
                Assert.False(battle.Special.DirectingTragedy);
            }
        };
        Run(battle, 60);
        Assert.Equal(1, battle.UnitMgr.GetSendTragedyAvoidCount());
        Assert.True(specials >= 5);
    }

    /// <summary>One of the cards resists what the foe does to all.</summary>
    [Theory]
    [InlineData(PARALYSIS)]
    [InlineData(FAINT)]
    public void Who_cannot_move_begins_no_special_move(Id.EFFICACY_TYPE ailment)
    {
        var battle = new Ground
        {
            Foes = Effect(ailment, 600, 60, CHARA_ALL, 2),
            Special = Effect(ATTACK, 1),
            Card = static card => (card.Charge, card.ResistParalysis, card.ResistFaint) = card.CardId == 1 ? (100, 100, 100) : (100, 0, 0),
        }.Start();
        var (free, held) = (battle.UnitMgr.Allies[0], battle.UnitMgr.Allies[1]);
        while (held.ActiveBuffMgr.Paralysis < 1 && !held.ProcMgr.Faint.Running)
        {
            battle.Step();
        }
        Run(battle, 0.1f);
        Assert.Equal((true, false), (free.IsEnableSpecial, held.IsEnableSpecial));      // as their icons say
        battle.TapSpecial(1);
        Run(battle, 0.1f);
        battle.TapSpecial(0);
        Run(battle, 0.1f);
        Assert.Equal((1, 0), (free.SpecialCount, held.SpecialCount));
    }

    [Fact]
    public void Who_was_thrown_back_returns_and_can_be_thrown_again()
    {
        var battle = new Ground { IsSkill = true, Attack = [Effect(ATTACK, 1), Same(KNOCKBACK, 1)] }.Start();
        var (foe, throws, was_thrown) = (battle.UnitMgr.Enemies[0], 0, false);
        for (var i = 0; i < 30 * 60; i++)
        {
            battle.Step();
            throws += foe.ProcMgr.KnockBack.LockProc && !was_thrown ? 1 : 0;
            was_thrown = foe.ProcMgr.KnockBack.LockProc;
        }
        Assert.True(throws > 5, $"{throws} throws");
    }

    /// <summary>What the battle shows, and how fast, changes nothing.</summary>
    [Fact]
    public void Speed_and_uneven_frames_change_nothing()
    {
        var ground = new Ground { Special = Effect(ATTACK, 1000), Auto = true };
        var (steps, frames) = (ground.Start(), ground.Start());
        Run(steps, 30);
        for (var frame = 0; frames.Steps < steps.Steps; frame++)
        {
            frames.Advance(BattleTimer.STEP * (frame % 2 == 0 ? 3.8f : 4.2f));
        }
        Run(steps, (frames.Steps - steps.Steps) / 60f);
        Assert.Equal(steps.GetStateHash(), frames.GetStateHash());
    }

    [Theory]
    [InlineData("101 102", " | | |101|102")]                                        // the last foes carry the last drops
    [InlineData("101 102 103 104 105 106 107", "101|102|103|104|107 106 105")]      // ... and what is left over
    [InlineData("201 101 301 901", " | | | |101")]                                  // other waves, and rows that are gone
    public void Foes_carry_what_the_server_chose(string drops, string carried)
    {
        var battle = new Ground { Waves = 2, DropIds = Array.ConvertAll(drops.Split(' '), int.Parse) }.Start();
        Assert.Equal(carried.Replace(" |", "|"), string.Join('|', battle.UnitMgr.Enemies.Select(static foe => string.Join(' ', ((BattleUnitEnemy)foe).DropItems))));
    }

    [Theory]
    [InlineData("")]
    [InlineData("no report")]
    [InlineData("{\"Allies\":[null],\"Enemies\":null}")]
    public void Reports_of_others_may_be_broken(string text)
    {
        var report = new DamageReporotDataList();
        report.SetAllies(Practice.Play(new Ground { Attack = [Effect(ATTACK, KILL, 0, CHARA_ALL, 2)] }.Start()).UnitMgr.Allies);
        Assert.Equal(report.Allies.Select(static row => row.Damage).OrderDescending(), report.Allies.Select(static row => row.Damage));
        Assert.NotEqual(0, report.Allies[0].Damage);

        report.FromJson(text);
        Assert.Empty(report.Allies.Concat(report.Enemies));
    }
}
