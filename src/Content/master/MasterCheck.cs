using System.Reflection;

namespace Content.Master;

/// <summary>Finds rows that name what doesn't exist, empty tables, and curves with gaps.</summary>
public static class MasterCheck
{
    /// <summary>Fields that name a row of another table, "Table.field" before "field" of any table. 0 and below is none.</summary>
    private static readonly Dictionary<string, string> REFERENCES = new()
    {
        ["schedule_id"] = "EventSchedule",
        ["schedule_id_reward"] = "EventSchedule",
        ["exchange_schedule_id"] = "EventSchedule",
        ["shop_schedule_id"] = "EventSchedule",
        ["event_id"] = "Event",
        ["card_id"] = "Card",
        ["seal_id"] = "Seal",
        ["quest_id"] = "Quest",
        ["limit_id"] = "EventLimit",
        ["enemy"] = "Enemy",
        ["area"] = "QuestArea",
        ["boss_area"] = "QuestArea",
        ["challenge"] = "QuestLimit",
        ["before_stage1"] = "Quest",
        ["before_stage2"] = "Quest",
        ["before_quest"] = "Quest",
        ["before_treasure"] = "TreasureHunt",
        ["treasure_hunt_id"] = "TreasureHunt",
        ["random_item_id"] = "RandomItems",
        ["item_set_id"] = "ItemSets",
        ["gacha"] = "Gacha",
        ["banner_id"] = "Icon",
        ["bunner"] = "Icon",
        ["card_icon"] = "Icon",
        ["icon"] = "Icon",
        ["banner"] = "Icon",
        ["eff1"] = "ActionEfficacy",
        ["eff2"] = "ActionEfficacy",
        ["eff3"] = "ActionEfficacy",
        ["action_attack"] = "ActionAttack",
        ["action_skill"] = "ActionSkill",
        ["action_skill2"] = "ActionSkill",
        ["action_special"] = "ActionSpecial",
        ["action_passive1"] = "ActionPassive",
        ["action_passive2"] = "ActionPassive",
        ["action_passive3"] = "ActionPassive",
        ["action_passive4"] = "ActionPassive",
        ["action_passive5"] = "ActionPassive",
        ["action_passive6"] = "ActionPassive",
        ["tragedy"] = "ActionTragedy",
        ["weak1"] = "ActionTragedyWeak",
        ["weak2"] = "ActionTragedyWeak",
        ["weak3"] = "ActionTragedyWeak",
        ["weak4"] = "ActionTragedyWeak",
        ["weak5"] = "ActionTragedyWeak",
        ["piece"] = "Items",
        ["duplicate_item_id"] = "Items",
        ["use_piece"] = "Items",
        ["recover_item"] = "Items",
        ["key_item"] = "Items",
        ["pt_item"] = "Items",
        ["item1"] = "Items",
        ["item2"] = "Items",
        ["shop_item"] = "Items",
        ["power_up_item"] = "Items",
        ["item_id1"] = "Items",
        ["item_id2"] = "Items",
        ["item_id3"] = "Items",
        ["item_id4"] = "Items",
        ["item_id5"] = "Items",
        ["btn1"] = "GachaBtn",
        ["btn2"] = "GachaBtn",
        ["btn3"] = "GachaBtn",
        ["lmt_btn"] = "GachaBtn",
        ["btn"] = "GachaBtn",
        ["campaign_id"] = "Campaign",
        ["power_up"] = "EventMidPowerUp",
        ["special_card_id"] = "EventSpecialCard",
        ["pay_shop_id"] = "PayShop",
        ["login_bonus_id"] = "LoginBonus",
        ["tutorial_id"] = "Tutorial",
        ["kinomaru"] = "MissionKinomaru",
        ["status_up"] = "KinomaruStatusUp",
        ["npc_id"] = "SupportNpc",
        ["gift_id"] = "Gift",
        ["open_quest"] = "Quest",
        ["currency_type"] = "CurrencyType",
        ["item_kind"] = "ItemKind",
        ["story_type"] = "StoryType",
        ["title_id1"] = "Titles",
        ["title_id2"] = "Titles",
        ["title_id3"] = "Titles",
        ["Card.chara"] = "Chara",
        ["Card.gacha"] = "",
        ["CharaVoice.card"] = "Card",
        ["GachaExchange.card"] = "Card",
        ["GachaPickUp.card"] = "Card",
        ["GachaBtn.item1"] = "",
        ["GachaBtn.item2"] = "",
        ["GiftDistributionQuantity.gift_id"] = "GiftDistribution",
        ["Mission.tab"] = "MissionTab",
        ["MissionTab.schedule"] = "MissionSchedule",
        ["NovelStories.chapter"] = "NovelChapters",
        ["PayShop.icon"] = "",
        ["PayShop.tab_id"] = "PayShopTab",
        ["Pvp.schedule_id"] = "EventSchedule",
        ["Pvp.reward_group"] = "ItemSets",
        ["PvpNpcTitles.npc_id"] = "PvpNpc",
        ["PvpNpcSub.npc_main_id"] = "PvpNpcMain",
        ["SupportNpcSub.npc_main_id"] = "SupportNpcMain",
        ["SupportNpc.quest"] = "Quest",
        ["Shop.tab_id"] = "ShopTab",
        ["ShopReloadCost.tab_id"] = "ShopTab",
        ["Subscription.group"] = "SubscriptionGroup",
        ["Tutorial.chara"] = "NovelChara",
        ["Quest.item_id1"] = "",
        ["Quest.item_id2"] = "",
        ["Quest.item_id3"] = "",
        ["QuestAreaDifficulty.item_id1"] = "",
        ["QuestAreaDifficulty.item_id2"] = "",
        ["QuestAreaDifficulty.item_id3"] = "",
    };

    /// <summary>Whole numbers that name no row. A column in neither list is a fault: whoever adds one says what it is.</summary>
    private static readonly HashSet<string> NUMBERS = [.. """
        id sort_id value type kind set_no slot number page day wave team group priority order pos boss
        lv lv_min lv_max max_lv card_lv level level_min level_max rank rank_max max_rank need_rare rare rank_top rank_bottom trust trust_max dicipline dicipline_max subslot
        rank_up_type lv_up_type dicipline_type
        hp hp_min hp_max atk attack attack_min attack_max def defence defence_min defence_max
        skill_atk skill_atk_min skill_atk_max skill_def skill_def_min skill_def_max resist_hit resist_slash resist_thrust resist_special
        power power_min power_max time time_min time_max hit_rate_min hit_rate_max attribute weak_value weak_rate percent battle_point
        trigger_hp_min1 trigger_hp_max1 trigger_hp_min2 trigger_hp_max2 trigger_hp_min3 trigger_hp_max3 trigger_hp_min4 trigger_hp_max4 trigger_hp_min5 trigger_hp_max5
        exp point pt pt_need stamina follow_max treasure_bonus status_up_num medal lg_recover
        quantity quantity1 quantity2 quantity3 quantity4 quantity5 item_quantity item1_quantity item2_quantity duplicate_quantity qty1 qty2 qty3 piece_count seal_count
        cnt cnt1 cnt2 cnt3 box_cnt count count_limit count_min count_max use_count get_count max_count goal num1 num2 limit day_limit pay_max age_min
        cost price credit sell_credit reset_cost exchange_cost exchange_max_set recover_currency recover_count reload_max defense_max distribution
        weight rondom_weight rate rate_base random_group card_group reduce search explore combat only_drop
        reset_type reset_timing shop_type function_type func_type func_prm opt conditions cond disp_trigger_id rule bonus notice_tag info_disp web_view frame help
        com_flag visible_flag initial_get after_tutorial enable is_ev is_main is_present is_rare is_recommend is_reset is_sub
        present_limit limit_hour day_of_week subsc_day subsc_buy
        bg bgm bytes end_bytes bg_atlas logo_atlas icon_big icon_status
        activate_prm1 activate_prm2 target_prm1 target_prm2 param1 param2 param3 param_1 param_2 param_3 cond_param1 target_id skill_id
        """.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)];

    /// <summary>Kind, id: the pairs of fields that name a reward.</summary>
    internal static readonly (string Type, string Item)[] REWARDS =
    [
        ("item_type_id", "item_id"), ("type1", "item_id1"), ("type2", "item_id2"), ("type3", "item_id3"),
        ("item1_type_id", "item1_id"), ("item2_type_id", "item2_id"), ("pt_item_type_id", "pt_item_id"), ("duplicate_item_type", "duplicate_item_id"),
    ];

    /// <summary>Constants that name a row.</summary>
    private static readonly (string Table, Id.CONSTANTS[] Constants)[] CONSTANTS =
    [
        ("Items",
        [
            Id.CONSTANTS.CREDIT_ITEM_ID, Id.CONSTANTS.GACHA_TICKET, Id.CONSTANTS.GACHA_TICKET_10, Id.CONSTANTS.GACHA_TICKET_SR, Id.CONSTANTS.GACHA_TICKET_SSR,
            Id.CONSTANTS.QUEST_SKIP_ITEM_ID, Id.CONSTANTS.KINOMARU_COIN_ITEM_ID, Id.CONSTANTS.SKILL_DAY_1, Id.CONSTANTS.SKILL_DAY_2, Id.CONSTANTS.SKILL_DAY_3,
            Id.CONSTANTS.SKILL_EVENING_1, Id.CONSTANTS.SKILL_EVENING_2, Id.CONSTANTS.SKILL_EVENING_3, Id.CONSTANTS.SKILL_NIGHT_1, Id.CONSTANTS.SKILL_NIGHT_2, Id.CONSTANTS.SKILL_NIGHT_3,
        ]),
        ("Icon", [Id.CONSTANTS.ICON_CURRENCY, Id.CONSTANTS.ICON_STAMINA, Id.CONSTANTS.ICON_EXP, Id.CONSTANTS.ICON_TITLE]),
        ("CardBlessingStatus", [Id.CONSTANTS.BLESSING_COLUMN_1, Id.CONSTANTS.BLESSING_COLUMN_2, Id.CONSTANTS.BLESSING_COLUMN_3]),
        ("CardBellStatus", [Id.CONSTANTS.BELL_POWER_UP_MAX]),
        ("QuestArea", [Id.CONSTANTS.COLLECT_EXP_AREA_ID, Id.CONSTANTS.COLLECT_COIN_AREA_ID]),
        ("QuestLimit", [Id.CONSTANTS.COLLECT_EXP_LIMIT_ID, Id.CONSTANTS.COLLECT_COIN_LIMIT_ID]),
        ("Gacha", [Id.CONSTANTS.CONSTANT_GACHA_ID, Id.CONSTANTS.TUTORIAL_GACHA_ID]),
        ("NovelStories", [Id.CONSTANTS.TUTORIAL_STORY1, Id.CONSTANTS.TUTORIAL_STORY2]),
        ("Quest", [Id.CONSTANTS.TUTORIAL_STAGE]),
        ("NovelChara", [Id.CONSTANTS.KINOMARU_MIYORU_NOVEL_ID]),
    ];

    public static IEnumerable<string> Faults(MasterData.MasterDatas datas)
    {
        var tables = typeof(MasterData.MasterDatas).GetFields().ToDictionary(table => table.Name, table => (IMasterItem[])table.GetValue(datas)!);
        var ids = tables.ToDictionary(table => table.Key, table => table.Value.Select(row => row.MasterId).ToHashSet());

        foreach (var (table, rows) in tables)
        {
            if (rows.Length == 0)
            {
                yield return $"{table} is empty";
                continue;
            }
            foreach (var (id, _) in rows.CountBy(static row => row.MasterId).Where(static count => count.Value > 1))
            {
                yield return $"{table} has two rows {id}";
            }
            foreach (var field in rows[0].GetType().GetFields().Where(field => field.FieldType == typeof(int)))
            {
                var target = REFERENCES.GetValueOrDefault($"{table}.{field.Name}") ?? REFERENCES.GetValueOrDefault(field.Name);
                if (string.IsNullOrEmpty(target))
                {
                    if (target == null && !NUMBERS.Contains(field.Name) && !Array.Exists(REWARDS, pair => pair.Type == field.Name || pair.Item == field.Name))
                    {
                        yield return $"{table}.{field.Name} is declared neither as a reference nor as a number";
                    }
                    continue;
                }
                foreach (var row in rows.Where(row => (int)field.GetValue(row)! is var id and > 0 && !ids[target].Contains(id)))
                {
                    yield return $"{table} {row.MasterId}: {field.Name} {field.GetValue(row)} is not in {target}";
                }
            }
            foreach (var fault in REWARDS.SelectMany(reward => RewardFaults(table, rows, reward.Type, reward.Item, ids)))
            {
                yield return fault;
            }
        }
        foreach (var (table, constants) in CONSTANTS)
        {
            foreach (var constant in constants.Where(constant => !ids[table].Contains(Array.Find(datas.Constants, row => row.id == (int)constant)?.value ?? -1)))
            {
                yield return $"{constant} is not in {table}";
            }
        }
        foreach (var (name, exps) in new[]
        {
            ("ExpChara", datas.ExpChara.Select(row => row.exp)), ("ExpPlayer", datas.ExpPlayer.Select(row => row.exp)), ("ExpSeal", datas.ExpSeal.Select(row => row.exp)),
            ("TrustLv", datas.TrustLv.Select(row => row.exp)), ("KinomaruLevel", datas.KinomaruLevel.Select(row => row.point)),
        })
        {
            var curve = exps.ToList();
            if (curve[0] != 0 || curve.Zip(curve.Skip(1)).Any(step => step.First >= step.Second))
            {
                yield return $"{name} does not rise from 0";
            }
        }
    }

    private static IEnumerable<string> RewardFaults(string table, IMasterItem[] rows, string type_name, string item_name, Dictionary<string, HashSet<int>> ids)
    {
        FieldInfo? type = rows[0].GetType().GetField(type_name), item = rows[0].GetType().GetField(item_name);
        if (type == null || item == null)
        {
            yield break;
        }
        foreach (var row in rows)
        {
            var target = TableOf((Id.ITEM_TYPES)Convert.ToInt32(type.GetValue(row), System.Globalization.CultureInfo.InvariantCulture));
            if (target != null && !ids[target].Contains((int)item.GetValue(row)!))
            {
                yield return $"{table} {row.MasterId}: {item_name} {item.GetValue(row)} is not in {target}";
            }
        }
    }

    private static string? TableOf(Id.ITEM_TYPES type) => type switch
    {
        Id.ITEM_TYPES.ITEM => "Items",
        Id.ITEM_TYPES.ITEM_SET => "ItemSets",
        Id.ITEM_TYPES.CARD => "Card",
        Id.ITEM_TYPES.SEAL => "Seal",
        Id.ITEM_TYPES.SUBSCRIPTION => "SubscriptionGroup",
        Id.ITEM_TYPES.STATUS_UP => "StatusUp",
        Id.ITEM_TYPES.RANDOM_ITEM => "RandomItems",
        Id.ITEM_TYPES.TITLE => "Titles",
        Id.ITEM_TYPES.STAMP => "Stamp",
        Id.ITEM_TYPES.GIFT => "Gift",
        _ => null,
    };
}
