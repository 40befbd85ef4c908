using Network;
using static Id.EFFICACY_TYPE;

namespace Tests;

/// <summary>The statistics of cards and seals against sums worked out by hand.</summary>
[Collection("Host")]
public sealed class CardStatusTests
{
    private const int CARD = 1001;
    private const int SEAL = 2001;

    public CardStatusTests()
    {
        GameRows.Build(datas =>
        {
            datas.Card =
            [
                new()
                {
                    id = CARD, chara = 1, rank = 2, rank_max = 5, time = Id.TIME.NIGHT, trust_max = 3, dicipline_max = 4,
                    // level 51 of 100 lies at 50/99 of the way
                    hp_min = 100, hp_max = 1090, attack_min = 10, attack_max = 109, defence_min = 20, defence_max = 119,
                    skill_atk_min = 30, skill_atk_max = 129, skill_def_min = 40, skill_def_max = 139,
                    resist_hit = 5, resist_slash = 6, resist_thrust = 7, resist_special = 8,
                },
                new() { id = CARD + 1, chara = 1, rank = 1, rank_max = 5, time = Id.TIME.DAYTIME },
            ];
            datas.Chara =
            [
                new()
                {
                    id = 1, hp = 50, attack = 5, defence = 6, skill_atk = 7, skill_def = 8,
                    normal_critical = 10, skill_critical = 20, normal_critical_scale = 1.5f, skill_critical_scale = 1.25f,
                },
            ];
            datas.TrustStatus = [new() { id = 1, card_id = CARD, trust = 2, hp = 7, atk = 1, skill_atk = 2, def = 3, skill_def = 4 }];
            datas.CardDiciplineStatus = [new() { id = 1, card_id = CARD, dicipline = 3, hp = 11, atk = 1, skill_atk = 1, def = 1, skill_def = 1 }];
            datas.CardRankStatus = [new() { id = 1, card_id = CARD, rank = 4, hp = 13, atk = 2, skill_atk = 2, def = 2, skill_def = 2 }];
            datas.CardBlessingStatus =
            [
                new() { id = 1, hp = 0.5f, critical = 0.5f },
                new() { id = 2, hp = 1.5f, skill_critical = 2 },
                new() { id = 3, hp = -0.9f },
            ];
            datas.CardBellStatus = [new() { id = 1, hp = -2.7f, atk = 2.7f, skill_atk = 3, skill1_rate = 4.5f, skill2_rate = 0 }];
            datas.TrustLv = [new() { id = 1 }, new() { id = 2, subslot = 2, exp = 10 }, new() { id = 3, subslot = 4, exp = 20 }];
            datas.CardSkill =
            [
                new() { id = 1, card_id = CARD, skill_type = Id.CARD_SKILL_TYPE.PASSIVE, skill_id = 1, slot = 4, lv_max = 11 },
                new() { id = 2, card_id = CARD, skill_type = Id.CARD_SKILL_TYPE.PASSIVE, skill_id = 2, slot = 5, lv_max = 11, is_sub = 1 },
                new() { id = 3, card_id = CARD, skill_type = Id.CARD_SKILL_TYPE.SKILL, skill_id = 1, slot = 2, lv_max = 50, card_lv = 1, dicipline = 4 },
            ];
            datas.ActionSkill = [new() { id = 1, eff1 = 1 }];
            datas.ActionPassive = [new() { id = 1, eff1 = 0, eff2 = 1, eff3 = 2 }, new() { id = 2, eff1 = 3, eff2 = 4 }];
            datas.ActionEfficacy =
            [
                Permanent(1, Id.EFFICACY_TYPE.HP_UP, 10, 110),      // 60 at level 6 of 11
                Permanent(2, Id.EFFICACY_TYPE.ABNOMAL_CONDITION_RESISTANCE_UP, 10, 10),
                Permanent(3, Id.EFFICACY_TYPE.HP_UP, 8, 8),
                Permanent(4, Id.EFFICACY_TYPE.SKILL_RATE_DOWN, 5, 5),
            ];
            datas.Seal =
            [
                new()
                {
                    id = SEAL, rank = 1, max_rank = 3, rank_up_type = 1, hp_min = 10, hp_max = 109, attack_min = 1, attack_max = 1, resist_hit = 4, resist_slash = 3,
                },
            ];
            datas.SealRank = [new() { id = 1, rank_up_type = 1, rank = 1, lv_max = 20 }, new() { id = 2, rank_up_type = 1, rank = 2, lv_max = 40 }];
            datas.SealRankStatus = [new() { id = 1, seal_id = SEAL, rank = 2, hp = 9, atk = 8, resist_hit = 7 }];
            datas.SealSkill = [new() { id = 1, seal_id = SEAL, skill_type = Id.CARD_SKILL_TYPE.PASSIVE, skill_id = 2, lv_max = 5 }];
            datas.Quest = [new() { id = 1, area = 10 }, new() { id = 2, area = 20 }];
            datas.QuestArea = [new() { id = 10, type = Id.QUEST_TYPE.EVENT }, new() { id = 20 }];
            datas.EventMid = [new() { id = 1, event_id = 77, area = 10 }];
            datas.EventMidPowerUp = [new() { id = 5, event_id = 77 }, new() { id = 6, event_id = 77 }];
            datas.EventMidPowerUpStatus = [new() { id = 1, power_up = 5, lv = 2, hp = 100, critical = 0.9f }, new() { id = 2, power_up = 6, lv = 1, hp = 1, critical = 0.2f }];
            datas.ExpPlayer = [new() { id = 1, stamina = 50 }];
        });
        UserData.Init();
    }

    private static MasterActionEfficacy.Items Permanent(int id, Id.EFFICACY_TYPE eff, int min, int max) => new()
    {
        id = id,
        eff = eff,
        power_min = min,
        power_max = max,
        target = Id.TARGET_TYPE.AROUND,
        activate_type = Id.ACTIVATE_TYPE.UNDEFINE,
        hit_rate_min = 100,
        hit_rate_max = 100,
    };

    /// <summary>Level 51 with something of everything.</summary>
    private static CardData Card() => new(new Api.CommonCardResultData
    {
        uid = 5,
        card_id = CARD,
        lv = 51,
        rank = 4,
        trust = 2,
        dicipline = 3,
        blessing_1 = 3,
        blessing_2 = 1,
        blessing_3 = 3,
        bell = 1,
        skills = [new() { skill_id = 1, slot = 4, lv = 6 }, new() { skill_id = 2, slot = 5, lv = 1 }],
        status_up = new() { card_id = CARD, hp = 17, atk = 1, dff = 2, skill_atk = 3, skill_dff = 4 },
    });

    private static void Shrine() => UserData.Kinomaru.SetData(new ApiUserKinomaruStatus.ResultData
    {
        status =
        [
            new() { type = Api.KinomaruStatusType.ATTRIBUTE, target_id = (int)Id.TIME.NIGHT, hp = 1.5f, attack = -2.7f, poison = 0.5f, knockback = 3, provocation = 2 },
            new() { type = Api.KinomaruStatusType.CHARA, target_id = 1, hp = 1.75f, poison = 0.25f },
            new() { type = Api.KinomaruStatusType.CHARA, target_id = 1, hp = 1000 },
        ],
    });

    [Fact]
    public void Every_source_counts_with_its_own_rounding()
    {
        Shrine();
        var card = Card();

        // character, level, trust, discipline, rank, three blessings (1.5, 1.5, -2.7), bell, status-up, shrine (3.25)
        Assert.Equal(50 + 600 + 7 + 11 + 13 + 1 + 1 - 3 - 2 + 17 + 3, card.Hp);
        Assert.Equal(5 + 60 + 1 + 1 + 2 + 2 + 1 - 3, card.Atk);
        Assert.Equal(7 + 80 + 2 + 1 + 2 + 3 + 3, card.SkillAtk);
        Assert.Equal(6 + 70 + 3 + 1 + 2 + 2, card.Def);
        Assert.Equal(8 + 90 + 4 + 1 + 2 + 4, card.SkillDef);
        Assert.Equal((11.5f, 22f, 1.5f, 1.25f), (card.Critical, card.SkillCritical, card.CriticalScale, card.SkillCriticalScale));
        Assert.Equal((4.5f, 0f, 0.75f), (card.Skill1Up, card.Skill2Up, card.ResistPoison));
    }

    /// <summary>What the shrine gave the player stays with the player.</summary>
    [Fact]
    public void Cards_of_others_have_nothing_of_the_players_shrine()
    {
        SupportData Lent() => new(new Api.CommonResultSupportData { card = new() { card_id = CARD, lv = 51, trust = 2, rank = 4 }, subs = [new() { card = new() { card_id = CARD, lv = 51, trust = 2, rank = 4 } }] }, null);
        var (hp, power) = (Lent().Hp, Lent().CombatPower);
        Shrine();

        Assert.Equal((hp, power), (Lent().Hp, Lent().CombatPower));
    }

    /// <summary>Every source alone gives 10.9, 20.9 ... 50.9 to its columns: none is swapped, left out or rounded with another.</summary>
    [Theory]
    [InlineData("trust", "10 20 30 40 50")]
    [InlineData("discipline", "10 20 30 40 50")]
    [InlineData("rank", "10 20 30 40 50")]
    [InlineData("blessing 1", "32 62 92 122 152")]      // three times
    [InlineData("blessing 2", "10 20 30 40 50")]
    [InlineData("bell", "10 20 30 0 0")]
    [InlineData("time", "10 20 30 40 50")]
    [InlineData("character", "10 20 30 40 50")]
    [InlineData("event", "10 20 30 40 50")]
    public void Each_source_has_its_own_columns(string source, string bonus)
    {
        Shrine();
        UserData.Event.MidEventId = 77;
        UserData.Event.EventMidPow.SetData([new() { event_id = 77, power_up_id = 5, lv = 2 }]);
        UserData.Quest.QuestId = 1;
        object row = source switch
        {
            "trust" => MasterData.TrustStatus[CARD, 2],
            "discipline" => MasterData.CardDiciplineStatus[CARD, 3],
            "rank" => MasterData.CardRankStatus[CARD, 4]!,
            "blessing 1" => MasterData.CardBlessingStatus[1],
            "blessing 2" => MasterData.CardBlessingStatus[2],
            "bell" => MasterData.CardBellStatus[1],
            "time" => UserData.Kinomaru.GetStatus(Api.KinomaruStatusType.ATTRIBUTE, (int)Id.TIME.NIGHT),
            "character" => UserData.Kinomaru.GetStatus(Api.KinomaruStatusType.CHARA, 1),
            _ => MasterData.EventMidPowerUpStatus[1],
        };
        if (source is "time" or "character")        // alone: the two are rounded together
        {
            Fill(UserData.Kinomaru.GetStatus(Api.KinomaruStatusType.ATTRIBUTE, (int)Id.TIME.NIGHT), 0);
            Fill(UserData.Kinomaru.GetStatus(Api.KinomaruStatusType.CHARA, 1), 0);
        }
        var card = Card();
        int[] Values() => [card.Hp, card.Atk, card.SkillAtk, card.Def, card.SkillDef];
        int[] Shown() => [card.DispHp, card.DispAtk, card.DispSkillAtk, card.DispDef, card.DispSkillDef];

        Fill(row, 0);
        var (without, shown_without) = (Values(), Shown());
        Fill(row, 1);

        Assert.Equal(bonus, string.Join(' ', Values().Zip(without, static (with, without) => with - without)));
        Assert.Equal(source == "event" ? "0 0 0 0 0" : bonus, string.Join(' ', Shown().Zip(shown_without, static (with, without) => with - without)));
    }

    private static void Fill(object row, int times)
    {
        string[][] columns = [["hp"], ["atk", "attack"], ["skill_atk"], ["def", "defence"], ["skill_def"]];
        for (var i = 0; i < columns.Length; i++)
        {
            if (columns[i].Select(row.GetType().GetField).FirstOrDefault(static field => field != null) is { } field)
            {
                field.SetValue(row, field.FieldType == typeof(int) ? (i + 1) * 10 * times : (object)(((i + 1) * 10 + 0.9f) * times));
            }
        }
    }

    [Theory]
    [InlineData(HP_UP, HP_DOWN, "Hp")]
    [InlineData(ATTACK_UP, ATTACK_DOWN, "Atk")]
    [InlineData(SKILL_ATK_UP, SKILL_ATK_DOWN, "SkillAtk")]
    [InlineData(DEFENCE_UP, DEFENCE_DOWN, "Def")]
    [InlineData(SKILL_DEF_UP, SKILL_DEF_DOWN, "SkillDef")]
    [InlineData(CRITICAL_UP, UNDEFINE, "Critical")]
    [InlineData(SKILL_CRITICAL_UP, UNDEFINE, "SkillCritical")]
    [InlineData(HIT_UP, HIT_DOWN, "ResistHit")]
    [InlineData(SLASH_UP, SLASH_DOWN, "ResistSlash")]
    [InlineData(RUSH_UP, RUSH_DOWN, "ResistThrust")]
    [InlineData(SPECIAL_UP, SPECIAL_DOWN, "ResistSpecial")]
    [InlineData(SKILL1_UP, UNDEFINE, "Skill1Up")]
    [InlineData(SKILL2_UP, UNDEFINE, "Skill2Up")]
    [InlineData(UNDEFINE, SKILL_RATE_DOWN, "Skill1Up Skill2Up")]
    [InlineData(POISON_UP, POISON_DOWN, "ResistPoison")]
    [InlineData(PARALYSIS_UP, PARALYSIS_DOWN, "ResistParalysis")]
    [InlineData(CONFUSION_UP, CONFUSION_DOWN, "ResistConfusion")]
    [InlineData(PANIC_UP, PANIC_DOWN, "ResistPanic")]
    [InlineData(FAINT_UP, FAINT_DOWN, "ResistFaint")]
    [InlineData(DARK_UP, DARK_DOWN, "ResistDark")]
    [InlineData(BURN_UP, BURN_DOWN, "ResistBurn")]
    [InlineData(SKILL_INHIBITION_UP, SKILL_INHIBITION_DOWN, "ResistSkillInhibition")]
    [InlineData(KNOCKBACK_UP, KNOCKBACK_DOWN, "ResistKnockback")]
    [InlineData(
        ABNOMAL_CONDITION_RESISTANCE_UP, ABNOMAL_CONDITION_RESISTANCE_DOWN,
        "ResistPoison ResistParalysis ResistConfusion ResistPanic ResistFaint ResistKnockback ResistDark ResistBurn ResistSkillInhibition")]     // not the provocation
    public void Passive_skills_change_what_they_name(Id.EFFICACY_TYPE up, Id.EFFICACY_TYPE down, string stats)
    {
        var shown = typeof(CardData).GetProperties().Where(static stat => stat.Name.StartsWith("Disp", StringComparison.Ordinal) && !stat.Name.StartsWith("DispSub", StringComparison.Ordinal) && stat.PropertyType != typeof(string)).ToArray();
        float[] Values(Id.EFFICACY_TYPE kind)
        {
            MasterData.ActionEfficacy[3].eff = kind;
            var card = Card();
            return [.. shown.Select(stat => Convert.ToSingle(stat.GetValue(card)))];
        }

        var without = Values(UNDEFINE);
        foreach (var (kind, change) in new[] { (up, 8f), (down, -8f) }.Where(static one => one.Item1 != UNDEFINE))
        {
            var expected = shown.Select(stat => stats.Split(' ').Contains(stat.Name[4..]) ? change : 0);
            Assert.Equal(expected, Values(kind).Zip(without, static (with, without) => with - without));
        }
    }

    [Fact]
    public void Screens_add_the_passive_skills()
    {
        Shrine();
        var card = Card();

        Assert.Equal(card.Hp + 60 + 8, card.DispHp);        // both passives
        Assert.Equal((10.75f, 13f, 2f), (card.DispResistPoison, card.DispResistKnockback, card.DispResistProvacation));
        Assert.Equal((-0.5f, -5f), (card.DispSkill1Up, card.DispSkill2Up));
        Assert.Equal("766", card.GetStatusText(CardStatus.Hp));
        Assert.Equal("", card.GetStatusText(CardStatus.Skill2Up));
        Assert.Equal("150.00%", card.GetStatusText(CardStatus.NormalCriticalScale));
        Assert.Equal("13.00%", card.GetStatusText(CardStatus.Knockback));

        card.AddSkill([new() { skill_id = 1, slot = 4, lv = 1 }]);
        Assert.Equal(card.Hp + 10 + 8, card.DispHp);        // replaced, not added up

        var copy = (CardData)card.Clone();
        copy.AddSkill([new() { skill_id = 1, slot = 4, lv = 11 }]);
        Assert.Equal((card.Hp + 18, card.Hp + 118), (card.DispHp, copy.DispHp));
    }

    [Fact]
    public void Combat_power_follows_the_displayed_values()
    {
        Shrine();
        var card = Card();

        // whole part: 766*1200/37500=24, (69+98)*1200/800=250, (84+109)*1050/800=253
        // criticals (11.5+22)*300/15=670, skills (6+1)*350/10=245, scales 2.75*250/20=34.375,
        // resistances 10.75 + seven of 10 + the shrine's knock-back 3, times 10
        Assert.Equal(24 + 250 + 253 + 670 + 245 + 34 + 837, card.CombatPower);     // .375 + .5 stays below one
        Assert.Equal(3450, BattleCalc.CalcCombatPower(37500, 400, 400, 400, 400, 0, 0, 0, 0, 9, 9, 9, 9, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0));
        Assert.Equal((10, 100, 55, 100), (BattleCalc.CalcParam(10, 100, 10, 1), BattleCalc.CalcParam(10, 100, 10, 10), BattleCalc.CalcParam(10, 100, 10, 5.5f), BattleCalc.CalcParam(10, 100, 1, 3)));
        Assert.Equal(3, BattleCalc.CalcParam(0, 10, 10, 4));
    }

    [Fact]
    public void A_sub_slot_lends_a_quarter_and_the_bonus_of_its_own_skill()
    {
        var card = Card();

        Assert.Equal(card.Hp / 4, card.SubHp);
        Assert.Equal(card.SubHp + 8, card.DispSubHp);
        Assert.Equal((1, 1, 1, 2), (card.SubResistHit, card.SubResistSlash, card.SubResistThrust, card.SubResistSpecial));
        Assert.Equal((5, 1), (card.SubSkill!.Slot, card.SubSkill.Lv));
        Assert.Equal((true, false, 3, 0), (card.IsSubOpen(1), card.IsSubOpen(2), card.SubOpenTrust(3), card.SubOpenTrust(4)));
    }

    [Theory]
    [InlineData(-1, 1, 0)]      // no event chosen
    [InlineData(77, 2, 0)]      // a quest outside the event
    [InlineData(77, 1, 101)]
    public void The_event_strengthens_cards_in_its_own_quests(int event_id, int quest_id, int bonus)
    {
        var card = Card();
        var (hp, shown, scale) = (card.Hp, card.DispHp, card.CriticalScale);
        UserData.Event.MidEventId = event_id;
        UserData.Event.EventMidPow.SetData([new() { event_id = 77, power_up_id = 5, lv = 2 }, new() { event_id = 77, power_up_id = 6, lv = 1 }]);
        UserData.Quest.QuestId = quest_id;

        Assert.Equal((hp + bonus, shown), (card.Hp, card.DispHp));
        Assert.Equal(bonus == 0 ? scale : scale + 1, card.CriticalScale);       // 0.9 + 0.2, rounded down
    }

    [Fact]
    public void A_plain_card_has_base_level_and_trust_alone()
    {
        var card = new CardData(-1, CARD, 1, 2, 2, 0);

        Assert.Equal((50 + 100 + 7, 0f, 0f), (card.Hp, card.Skill1Up, card.Skill2Up));
        Assert.Equal([0, 0, 0, 1, 1], Enumerable.Range(1, 5).Select(card.GetSkillLv));      // the third skill needs discipline 4
        Assert.Equal(50 + 7, new CardData(-1, CARD + 1, 1, 1, 1, 0).Hp);        // without a trust row of its own it takes the first
    }

    [Fact]
    public void Seals_grow_with_their_rank_but_show_plain_resistances()
    {
        var record = new Api.CommonSealResultData { uid = 1, seal_id = SEAL, lv = 20, rank = 1, skills = [new() { skill_id = 1, lv = 3 }] };
        var seal = new SealData(record);
        Assert.Equal((10 + 19, 10 + 19 + 8, 4, true), (seal.SubHp, seal.DispSubHp, seal.SubResistHit, seal.IsLvMax));

        record.rank = 2;
        record.skills = null;
        seal.SetData(record);
        Assert.Equal((10 + 19 + 9, 4 + 7, 4, false), (seal.SubHp, seal.SubResistHit, seal.DispSubResistHit, seal.IsLvMax));
        Assert.Equal(3, seal.SubSkill!.Lv);     // a record without skills takes none away
        // 46*1200/37500=1, 9*1200/800=13, skill 3*350/10=105
        Assert.Equal(1 + 13 + 105, seal.SubCombatPower);
        Assert.Equal(seal.DispSubHp, ((SealData)seal.Clone()).DispSubHp);
    }

    [Fact]
    public void A_skill_that_follows_the_card_ends_with_it()
    {
        CardSkillData Skill(int card_lv, int lv) => new(3, lv, 2, new CardData(-1, CARD, card_lv, 2, 1, 0));

        Assert.Equal((60, true, false), (Skill(60, 50).LvMax, Skill(60, 50).IsLvMax, Skill(60, 49).IsLvMax));
        Assert.True(Skill(30, 30).IsLvMax);
    }
}
