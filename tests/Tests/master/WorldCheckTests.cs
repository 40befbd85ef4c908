using Content.Master;

namespace Tests;

/// <summary>The generator refuses a world that doesn't hang together; the real one offers enough of everything.</summary>
public sealed class WorldCheckTests
{
    private static readonly DateTime TODAY = PlayDay.Date;

    /// <summary>What somebody may get wrong in the rows, and what the generator says to it.</summary>
    private static readonly Dictionary<string, (Action<MasterData.MasterDatas> Break, string Said)> MISTAKES = new()
    {
        ["dangling id"] = (static datas => datas.QuestEnemy[0].enemy = 999, "enemy 999 is not in Enemy"),
        ["one id twice"] = (static datas => datas.Shop[1].id = datas.Shop[0].id, "Shop has two rows"),
        ["dangling reward"] = (static datas => datas.Mission[0].item_id = 999999, "item_id 999999 is not in Items"),
        ["item without a source"] = (static datas => datas.Items = [.. datas.Items, new() { id = 999 }], "Nothing gives item 999"),
        ["seal without a source"] = (static datas => datas.Seal = [.. datas.Seal, new() { id = 999 }], "Nothing gives seal 999"),
        ["boss without its special"] = (static datas => Array.Find(datas.Enemy, static row => row.tragedy > 0)!.action_special = 0, "has a tragedy and no special move"),
        ["figure beyond the picture"] = (static datas => datas.Enemy[0].width = 120, "is 120 units wide"),
        ["sheet with 99 cells"] = (static datas => datas.EventEarlyExchange[^1].box_cnt--, "99 cells instead of 100"),
        ["free power-up"] = (static datas => datas.EventMidPowerUpCost = datas.EventMidPowerUpCost[..^1], "level 15 of its power-ups costs nothing"),
        ["draw of five"] = (static datas => datas.GachaBtn[0].count = 5, "draws 5 cards"),
        ["step without a button"] = (static datas => datas.GachaStepUp = [.. datas.GachaStepUp, new() { id = 998, gacha = 3, cnt = 4, btn = 11 }, new() { id = 999, gacha = 3, cnt = 5, btn = 11 }], "5 steps for 4 buttons"),
        ["SSR that marks don't buy"] = (static datas => datas.GachaExchange = [.. datas.GachaExchange.Where(static row => row.gacha != 1 || row.card != 1002)], "Card 1002 is an SSR that"),
        ["two pick-ups at once"] = (static datas => Array.FindLast(datas.Gacha, static row => row.type == Id.GACHA_TYPE.PICKUP)!.schedule_id = 1, "there are 2 limited pick-ups"),
        ["weeks without an event"] = (static datas => Array.Find(datas.Event, static row => row.id == 641)!.schedule_id = 19, "0 events run"),
        ["dear bundle"] = (static datas => Array.Find(datas.Shop, static row => row.item_id == 102)!.price = 501, "costs more than what is in it"),
        ["cheap medals"] = (static datas => Array.ForEach(Array.FindAll(datas.Shop, static row => row.tab_id == 301), static row => row.price /= 2), "A month of shop 301"),
        ["bigger and dearer"] = (static datas => datas.PayShop[1].price = 600, "dearer by the gem"),
        ["ranks without a party"] = (static datas => Array.ForEach(datas.PvpNpc, static row => row.rank_bottom = Math.Min(row.rank_bottom, 90000)), "nobody stands from rank 90001"),
        ["hunt beyond its power"] = (static datas => Array.Find(datas.TreasureHunt, static row => row.id == HuntGround.FERRY)!.power = 14000, "asks for more than the power"),
        ["gift that pays its giver"] = (static datas => Array.Find(datas.Shop, static row => row.item_type_id == (int)Id.ITEM_TYPES.GIFT)!.price = 2000, "gives its buyer more"),
        ["title that comes again"] = (static datas =>
        {
            var title = Array.Find(datas.EventEarlyExchange, static row => row.item_type_id == Id.ITEM_TYPES.TITLE)!;
            datas.EventEarly.First(board => board.event_id == title.event_id).exchange_max_set = title.set_no;
        }, "which one needs once"),
        ["day without a bonus"] = (static datas => datas.LoginBonusDays = datas.LoginBonusDays[1..], "has 6 days, or a gap"),
        ["item of no use"] = (static datas => datas.Items[^1].effect_type = Id.ITEM_EFFECT_TYPE.TREASURE_HUNT_SKIP, "No screen uses item"),
        ["hall without a door"] = (static datas => datas.Collect = datas.Collect[1..], "QuestArea 201 has no way in"),
        ["opening told too early"] = (static datas => Array.Find(datas.Flags, static row => row.type == Id.FLAG_TYPES.AREA_OPEN)!.param1 = 1100105, "announces 1100105"),
        ["wrong chapter"] = (static datas => Array.Find(datas.Flags, static row => row.type == Id.FLAG_TYPES.AREA_OPEN)!.param2 = 9, "says 9 about quest"),
        ["easier than before"] = (static datas => Array.Find(datas.Quest, static row => row.id == 1100104)!.battle_point = 1, "Quest 1100104 suggests no more power"),
        ["jump to nowhere"] = (static datas => datas.HomeBanner[0].value = "Moon", "jumps to \"Moon\""),
        ["SSR with a common special"] = (static datas =>
        {
            var (rare, common) = (Array.Find(datas.ActionSpecial, static row => row.id == 2002)!, Array.Find(datas.ActionSpecial, static row => row.id == 2001)!);
            (rare.text, rare.eff1, rare.eff2, rare.eff3) = (common.text, common.eff1, common.eff2, common.eff3);
        }, "and one of them is an SSR"),
        ["special that takes scrolls"] = (static datas => datas.CardSkillLvUpItem[^1].item_id1 = 601, "asks for materials"),
        ["wave that nobody is told of"] = (static datas => datas.QuestWave = [.. datas.QuestWave, new() { quest_id = 1100105, wave = 4 }], "has 4 waves; its page shows 3"),
        ["skill that no foe minds"] = (static datas => datas.ActionEfficacy[datas.ActionSkill[datas.CardSkill.First(static row => row.skill_type == Id.CARD_SKILL_TYPE.SKILL).skill_id - 1].eff1 - 1].eff = Id.EFFICACY_TYPE.PANIC, "can only cause panic"),
        ["empty wave"] = (static datas => datas.QuestEnemy = [.. datas.QuestEnemy.Where(static row => row.quest_id != 1100101 || row.wave != 2)], "nobody in one"),
    };

    public static TheoryData<string> Mistakes => [.. MISTAKES.Keys];

    [Theory]
    [MemberData(nameof(Mistakes))]
    public void A_mistake_in_the_rows_is_refused(string mistake)
    {
        var datas = MasterContent.Make(false, TODAY);
        MISTAKES[mistake].Break(datas);

        Assert.Contains(MasterContent.Faults(datas, TODAY), fault => fault.Contains(MISTAKES[mistake].Said));
    }

    /// <summary>Lists that a player scrolls: fewer rows and a screen looks forsaken.</summary>
    [Fact]
    public void Every_screen_has_enough_to_show()
    {
        var datas = MasterContent.Make(true, TODAY);
        int Missions(Id.MISSION_TYPE type) => datas.MissionTab.Where(tab => tab.type == (int)type && tab.schedule == 0).Max(tab => datas.Mission.Count(row => row.tab == tab.id));

        Assert.All([.. datas.QuestArea.Where(static area => area.type == Id.QUEST_TYPE.MAIN)], area =>
            Assert.Equal(15, datas.Quest.Count(quest => quest.area == area.id)));
        var few = new (string Screen, int Rows, int Wanted)[]
        {
            ("areas", datas.QuestArea.Count(static area => area.type == Id.QUEST_TYPE.MAIN), 9),
            ("collect quests", datas.Collect.Length, 5),
            ("events", datas.Event.Length, 5),
            ("daily missions", Missions(Id.MISSION_TYPE.DAILY), 8),
            ("weekly missions", Missions(Id.MISSION_TYPE.WEEKLY), 6),
            ("title missions", Missions(Id.MISSION_TYPE.TITLE), 10),
            ("shop tabs", datas.ShopTab.Where(static tab => tab.shop_type != 4).Min(tab => datas.Shop.Count(row => row.tab_id == tab.id)), 6),
            ("common cards", datas.Card.Count(static card => card.rank == 1), 20),
            ("opponents", datas.PvpNpc.Length, 12),
            ("tower floors", datas.Quest.Count(static quest => quest.area == 701), 15),
            ("hunts", datas.TreasureHunt.Length, 6),
            ("shrine requests", datas.MissionKinomaru.Length, 20),
            ("login days", datas.LoginBonusDays.GroupBy(static row => row.login_bonus_id).Max(static same => same.Count()), 20),
            ("kinds of effect", datas.ActionEfficacy.Select(static row => row.eff).Distinct().Count(), 30),
            ("kinds of target", datas.ActionEfficacy.Select(static row => row.target).Distinct().Count(), 12),
        }.Where(static screen => screen.Rows < screen.Wanted);
        Assert.Empty(few);
    }
}
