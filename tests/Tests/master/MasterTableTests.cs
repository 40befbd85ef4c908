namespace Tests;

[Collection("Host")]
public sealed class MasterTableTests
{
    [Fact]
    public void Rows_keep_the_order_of_the_file_and_are_found_by_id()
    {
        MasterRows.Build(datas => datas.Icon = [new() { id = 7 }, new() { id = 2 }, new() { id = 5 }]);

        Assert.Equal([7, 2, 5], MasterData.Icon.Values.Select(row => row.id));
        Assert.Equal([2, 5, 7], MasterData.Icon.SortedValues().Select(row => row.id));
        Assert.Equal(5, MasterData.Icon.GetIndex(2).id);
        Assert.Equal(2, MasterData.Icon[2].id);
        Assert.False(MasterData.Icon.ContainsKey(3));
        Assert.Throws<KeyNotFoundException>(() => MasterData.Icon[3]);
        Assert.Throws<InvalidDataException>(() => MasterRows.Build(datas => datas.Icon = [new() { id = 7 }, new() { id = 7 }]));
    }

    [Theory]
    //          experience, level, its begin, the next one's
    [InlineData(0, 1, 0, 100)]
    [InlineData(99, 1, 0, 100)]
    [InlineData(100, 2, 100, 300)]
    [InlineData(299, 2, 100, 300)]
    [InlineData(5000, 3, 300, 300)]
    public void Levels_follow_experience(int exp, int level, int begin, int next)
    {
        MasterRows.Build(datas =>
        {
            datas.ExpChara = [new() { exp = 0 }, new() { exp = 100, dicipline = 1 }, new() { exp = 300, dicipline = 1 }];
            datas.TrustLv = [new() { id = 3, exp = 300 }, new() { id = 1, exp = 0 }, new() { id = 2, exp = 100 }];
            datas.KinomaruLevel = [new() { id = 1, point = 0 }, new() { id = 2, point = 100 }, new() { id = 3, point = 300 }];
        });

        Assert.Equal((level, begin, next), (
            MasterData.ExpChara.GetLevel(exp), MasterData.ExpChara.GetPreExp(level), MasterData.ExpChara.GetPostExp(level)));
        Assert.Equal((level, begin, next), (
            MasterData.TrustLv.GetLevel(exp), MasterData.TrustLv.GetPreExp(level), MasterData.TrustLv.GetPostExp(level)));
        Assert.Equal((level, begin, next), (
            MasterData.KinomaruLevel.GetLevel(exp), MasterData.KinomaruLevel.GetPreExp(level), MasterData.KinomaruLevel.GetPostExp(level)));
    }

    [Fact]
    public void Levels_outside_a_curve_are_its_ends()
    {
        MasterRows.Build(datas =>
        {
            datas.ExpChara = [new() { id = 1, exp = 10 }, new() { id = 2, exp = 100, dicipline = 1 }, new() { id = 3, exp = 300, dicipline = 1 }];
            datas.TrustLv = [new() { id = 1, exp = 10 }, new() { id = 2, exp = 100 }];
        });

        Assert.Equal([1, 1, 3], new[] { -4, 0, 9 }.Select(level => MasterData.ExpChara[level].id));
        Assert.Equal(0, MasterData.ExpChara.GetLevel(9));       // before the first level...
        Assert.Equal(1, MasterData.TrustLv.GetLevel(9));        // ...which trust begins with
        Assert.Equal(2, MasterData.ExpChara.GetNextDisciplineLv(1));
        Assert.Equal(3, MasterData.ExpChara.GetNextDisciplineLv(5));
    }

    [Fact]
    public void A_missing_step_is_nothing_or_the_first_row()
    {
        MasterRows.Build(datas =>
        {
            datas.CardRankStatus = [new() { id = 1, card_id = 5, rank = 2, hp = 10 }, new() { id = 1, card_id = 5, rank = 3, hp = 20 }];
            datas.CardDiciplineStatus = [new() { card_id = 5, dicipline = 1, hp = 1 }, new() { card_id = 5, dicipline = 2, hp = 2 }];
            datas.TrustStatus = [new() { card_id = 5, trust = 1, hp = 3 }, new() { card_id = 5, trust = 2, hp = 4 }];
            datas.SealRankStatus = [new() { seal_id = 5, rank = 1, hp = 5 }, new() { seal_id = 5, rank = 2, hp = 6 }];
            datas.CardRank = [new() { id = 1, rank_up_type = 1, rank = 2, credit = 7 }, new() { id = 2, rank_up_type = 1, rank = 2, credit = 8 }];
            datas.CharaVoice = [new() { id = 1, card = 5001 }];
        });

        Assert.Equal(20, MasterData.CardRankStatus[5, 3]?.hp);
        Assert.Null(MasterData.CardRankStatus[5, 4]);
        Assert.Equal((2, 1), (MasterData.CardDiciplineStatus[5, 2].hp, MasterData.CardDiciplineStatus[5, 9].hp));
        Assert.Equal((4, 3), (MasterData.TrustStatus[5, 2].hp, MasterData.TrustStatus[6, 2].hp));
        Assert.Equal((6, 5), (MasterData.SealRankStatus[5, 2].hp, MasterData.SealRankStatus[5, 3].hp));
        Assert.Equal(7, MasterData.CardRank[1, 2]?.credit);
        Assert.Null(MasterData.CardRank[1, 3]);
        Assert.NotNull(MasterData.CharaVoice[5001]);
        Assert.Null(MasterData.CharaVoice[1]);
        Assert.Throws<InvalidDataException>(() => MasterRows.Build(datas =>
            datas.TrustStatus = [new() { id = 1, card_id = 5, trust = 1 }, new() { id = 2, card_id = 5, trust = 1 }]));
    }

    [Fact]
    public void Large_numbers_are_joined_from_two_constants()
    {
        MasterRows.Build(datas => datas.Constants =
            [MasterRows.Constant(Id.CONSTANTS.PVP_COOLTIME, 12), MasterRows.Constant(Id.CONSTANTS.PVP_COOLTIME + 1, 345)]);

        Assert.Equal(12_000_000_345ul, MasterData.Constants.GetULong(Id.CONSTANTS.PVP_COOLTIME));
    }

    [Theory]
    [InlineData(MasterActionEfficacy.Type.Power, "火傷 +50%")]      // 10 to 110 in ten steps, five of them
    [InlineData(MasterActionEfficacy.Type.Time, "")]
    [InlineData(MasterActionEfficacy.Type.Rate, "rate 5")]
    [InlineData((MasterActionEfficacy.Type)3, "")]
    public void Skills_tell_what_they_gain(MasterActionEfficacy.Type value, string text)
    {
        MasterRows.Build(datas =>
        {
            datas.EfficacyType = [new() { id = (int)Id.EFFICACY_TYPE.BURN, name = "火傷", percent = 1 }];
            datas.TextSystem =
            [
                MasterRows.Text(Id.SYSTEM_TEXT.COM_STATUS_UP_PER, "{0} +{1}%"), MasterRows.Text(Id.SYSTEM_TEXT.COM_STATUS_UP_RATE, "rate {1}"),
            ];
            datas.ActionEfficacy =
            [
                new() { id = 1, eff = Id.EFFICACY_TYPE.BURN, power_min = 10, power_max = 110, time_min = 5, time_max = 5, hit_rate_min = 90, hit_rate_max = 100 },
            ];
        });

        Assert.Equal(text, MasterData.ActionEfficacy[1].GetDiffStatus(value, MasterRows.SKILL_LEVELS, 1, 6));
    }

    [Fact]
    public void A_description_has_numbers_once_somebody_owns_the_skill()
    {
        const string TEXT = "{0}/{10}";
        MasterRows.Build(datas =>
        {
            datas.ActionEfficacy = [new() { id = 1, power_min = 0, power_max = 100, absorb_max = 1 }, new() { id = 2, absorb_max = 5 }];
            datas.ActionSkill = [new() { id = 1, text = TEXT, eff1 = 1, eff2 = 2 }, new() { id = 2, text = TEXT, eff1 = 1 }];
            datas.ActionPassive = [new() { id = 2, text = TEXT, eff1 = 1 }];
            datas.ActionSpecial = [new() { id = 1, text = TEXT, eff1 = 1, eff2 = 2 }];
            datas.CardSkill =
            [
                new() { id = 1, skill_type = Id.CARD_SKILL_TYPE.SKILL, skill_id = 1 },
                new() { id = 2, skill_type = Id.CARD_SKILL_TYPE.SPECIAL, skill_id = 1 },
            ];
            datas.SealSkill =
            [
                new() { id = 1, skill_type = Id.CARD_SKILL_TYPE.PASSIVE, skill_id = 2 },
                new() { id = 2, skill_type = Id.CARD_SKILL_TYPE.SKILL, skill_id = 2 },
            ];
        });

        Assert.Equal("50/2.5", MasterData.ActionSkill[1].GetParamText(6));
        Assert.Equal("100/5", MasterData.ActionSpecial[1].GetParamText(100));      // grows with the card
        Assert.Equal("50/0", MasterData.ActionPassive[2].GetParamText(6));
        Assert.Equal(TEXT, MasterData.ActionSkill[2].GetParamText(6));              // seals carry passives only
    }

    [Theory]
    [InlineData(60, false)]
    [InlineData(61, true)]
    public void Long_descriptions_need_the_large_window(int characters, bool is_big)
    {
        MasterRows.Build(datas => datas.ActionSkill = [new() { id = 1, text = "\n#ffcc00" + new string('あ', characters) }]);

        Assert.Equal(is_big, MasterData.ActionSkill[1].IsBig(1));
    }

    [Theory]
    [InlineData(15, 5000, true)]
    [InlineData(15, 5001, false)]
    [InlineData(18, 10000, true)]
    [InlineData(25, 999999, true)]
    [InlineData(3, 1, false)]
    public void Spending_is_capped_by_age(int age, int pay, bool is_allowed)
    {
        MasterRows.Build(datas => datas.PayLimit =
            [new() { id = 1, age_min = 5, pay_max = 5000 }, new() { id = 2, age_min = 16, pay_max = 10000 }, new() { id = 3, age_min = 20 }]);

        Assert.Equal(is_allowed, MasterData.PayLimit.CheckPay(age, pay));
    }

    [Theory]
    [InlineData(1, 0, "0")]
    [InlineData(1, 1, "120")]       // whole numbers come first
    [InlineData(2, 0, "0.00%")]
    [InlineData(2, 1, "5.00%")]
    [InlineData(3, 0, "0%")]
    [InlineData(3, 1, "2.5 percent")]
    [InlineData(3, 2, "0")]
    public void Power_ups_are_written_in_their_own_unit(int power_up, int level, string text)
    {
        MasterRows.Build(datas =>
        {
            datas.TextSystem = [MasterRows.Text(Id.SYSTEM_TEXT.COMMON_PERCENT, "{0} percent")];
            datas.EventMidPowerUpStatus =
            [
                new() { id = 1, power_up = 1, lv = 1, atk = 120, critical = 0.05f },
                new() { id = 2, power_up = 2, lv = 1, critical = 0.05f },
                new() { id = 3, power_up = 3, lv = 1, rare_drop = 2.5f },
            ];
            datas.EventMidPowerUpStatus[0].critical = power_up == 1 && level == 0 ? 0 : 0.05f;
        });

        Assert.Equal(text, MasterData.EventMidPowerUpStatus.PowerUpStat(power_up, level));
    }

    [Fact]
    public void Hunts_list_each_reward_once_and_open_random_items()
    {
        const int ITEM = (int)Id.ITEM_TYPES.ITEM;
        const int RANDOM = (int)Id.ITEM_TYPES.RANDOM_ITEM;
        MasterRows.Build(datas =>
        {
            datas.TreasureHunt = [new() { id = 1 }, new() { id = 2 }];
            datas.TreasureHuntCard =
                [new() { id = 1, treasure_hunt_id = 1, time = 90 }, new() { id = 2, treasure_hunt_id = 1, time = 45 }, new() { id = 3, treasure_hunt_id = 2 }];
            datas.TreasureHuntDrop =
            [
                new() { id = 1, treasure_hunt_id = 1, is_main = 1, item_type_id = ITEM, item_id = 5, quantity = 10 },
                new() { id = 2, treasure_hunt_id = 1, is_main = 1, item_type_id = ITEM, item_id = 5, quantity = 20 },
                new() { id = 3, treasure_hunt_id = 1, is_main = 1, item_type_id = RANDOM, item_id = 8 },
                new() { id = 4, treasure_hunt_id = 1, is_main = 0, item_type_id = ITEM, item_id = 9, quantity = 1 },
                new() { id = 5, treasure_hunt_id = 2, is_main = 1, item_type_id = ITEM, item_id = 4, quantity = 1 },
            ];
            datas.RandomItemTable =
            [
                new() { id = 1, random_item_id = 8, item_type_id = ITEM, item_id = 6, quantity = 1 },
                new() { id = 2, random_item_id = 8, item_type_id = ITEM, item_id = 5, quantity = 99 },
                new() { id = 3, random_item_id = 7, item_type_id = ITEM, item_id = 3, quantity = 1 },
            ];
        });
        var hunt = MasterData.TreasureHunt[1];

        Assert.Equal([new(ITEM, 5, 10), new(ITEM, 6, 1)], hunt.MainReward);
        Assert.Equal([new(ITEM, 9, 1)], hunt.DropReward);
        Assert.Equal((135, 2, 2), (hunt.TimeMinutes, hunt.CardNum, MasterData.TreasureHunt.GetCardMax()));
    }

    [Fact]
    public void Areas_know_their_event()
    {
        MasterRows.Build(datas =>
        {
            datas.QuestArea =
            [
                new() { id = 1, type = Id.QUEST_TYPE.EVENT }, new() { id = 2, type = Id.QUEST_TYPE.EVENT },
                new() { id = 3, type = Id.QUEST_TYPE.TOWER }, new() { id = 4, type = Id.QUEST_TYPE.MAIN },
            ];
            datas.EventEarly = [new() { event_id = 61, area = 9, boss_area = 1 }];
            datas.EventMid = [new() { event_id = 62, area = 1 }, new() { event_id = 63, area = 2 }];
            datas.Tower = [new() { id = 1, event_id = 64, area = 3 }, new() { id = 2, event_id = 65, area = 4 }];
        });

        Assert.Equal([61, 63, 64, -1], MasterData.QuestArea.Values.Select(row => row.EventId));
    }
}
