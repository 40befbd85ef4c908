using Network;

namespace Tests.Online;

/// <summary>Lucky boards and power-ups of the monthly events, by requests.</summary>
public sealed class EventTests() : ServerTest(debug: true)
{
    private const int KITES = 611;          // its first set may be left with one rare reward
    private const int FIREFLIES = 621;
    private const int MAPLES = 641;         // next month
    private const int BALLOON = 411;
    private const int QUEST = 1611101;      // of the kites
    private const int DEW = 414;
    private const int CELLS = 100;
    private const int HELD = 2000;

    public override async Task InitializeAsync()
    {
        await base.InitializeAsync();
        await device_.Send<DebugApiAllItemChange.ResultData>(DebugApiAllItemChange.method, new DebugApiAllItemChange.SendData { quantity = HELD });
    }

    [Fact]
    public async Task Cells_are_paid_once_and_give_what_the_set_holds()
    {
        var rows = server_.Server.Rules.Tables;
        var cost = rows.EventEarly[KITES].exchange_cost;
        await Sheets();
        var wish = Open([3, 7, 99]);
        var first = await device_.Send<ApiEarlySheetExchange.ResultData>(ApiEarlySheetExchange.method, wish);
        var again = await device_.Send<ApiEarlySheetExchange.ResultData>(ApiEarlySheetExchange.method, wish, again: true);

        Assert.Equal((BALLOON, HELD - 3 * cost), (first.use_item!.item_id, first.use_item.quantity));
        Assert.Equal(first.sheet_datas!.Select(static cell => (cell.num, cell.id)), again.sheet_datas!.Select(static cell => (cell.num, cell.id)));
        Assert.Equal("CELL", await Code(ApiEarlySheetExchange.method, wish));      // a new wish for open cells

        var rest = await device_.Send<ApiEarlySheetExchange.ResultData>(ApiEarlySheetExchange.method, Open(Enumerable.Range(0, CELLS).Except([3, 7, 99])));
        Assert.Equal(HELD - CELLS * cost, rest.use_item!.quantity);
        var drawn = (await Sheets()).datas!.GroupBy(static cell => cell.id).OrderBy(static same => same.Key).Select(static same => (same.Key, same.Count()));
        Assert.Equal(rows.EventEarlyExchange.GetRewards(KITES, 1).Select(static row => (row.id, row.box_cnt)), drawn);
        var credits = first.receive!.add_present!.Concat(rest.receive!.add_present!).Where(static sent => sent.type == (int)Id.ITEM_TYPES.CREDIT);
        Assert.Equal(40 * 3000, credits.Sum(static sent => sent.qty));
    }

    [Fact]
    public async Task The_next_set_comes_after_enough_rare_rewards()
    {
        var reset = new ApiEarlySheetReset.SendData { event_id = KITES };
        await Sheets();
        Assert.Equal("SET", await Code(ApiEarlySheetReset.method, reset));
        var rows = Tables.EventEarlyExchange;
        for (var cell = 0; !(await Sheets()).datas!.Any(opened => opened.id > 0 && rows[opened.id].rare == 1); cell++)
        {
            await device_.Send<ApiEarlySheetExchange.ResultData>(ApiEarlySheetExchange.method, Open([cell]));
        }

        var next = await device_.Send<ApiEarlySheetReset.ResultData>(ApiEarlySheetReset.method, reset);

        Assert.Equal((2, CELLS), (next.sheet!.num, next.sheet.datas!.Count(static cell => cell.item == null)));
        Assert.Equal("SET", await Code(ApiEarlySheetReset.method, reset));
    }

    [Fact]
    public async Task Each_power_up_costs_more_and_a_reset_gives_it_back()
    {
        server_.Now = server_.Now.AddDays(5);
        await device_.Login();
        var rows = server_.Server.Rules.Tables;
        var ids = rows.EventMidPowerUp.GetPowerUpList(FIREFLIES).Select(static row => row.id).ToArray();
        var reset = new ApiMidPowerUpReset.SendData { event_id = FIREFLIES };
        Assert.Equal("LEVEL", await Code(ApiMidPowerUpReset.method, reset));
        int[] order = [.. Enumerable.Repeat(ids[0], 5), ids[1]];
        var held = HELD;
        for (var i = 0; i < order.Length; i++)
        {
            var up = await device_.Send<ApiMidPowerUp.ResultData>(ApiMidPowerUp.method, new ApiMidPowerUp.SendData { power_up_id = order[i] });
            held -= rows.EventMidPowerUpCost.GetCost(FIREFLIES, i + 1);
            Assert.Equal((order[i], i < 5 ? i + 1 : 1, DEW, held), (up.power_up!.power_up_id, up.power_up.lv, up.use_item!.item_id, up.use_item.quantity));
        }
        Assert.Equal("MAX", await Code(ApiMidPowerUp.method, new ApiMidPowerUp.SendData { power_up_id = ids[0] }));

        var back = await device_.Send<ApiMidPowerUpReset.ResultData>(ApiMidPowerUpReset.method, reset);

        Assert.Equal([0, 0, 0], back.power_ups!.Select(static up => up.lv));
        Assert.All([back.receive!, back.reduce!], static total => Assert.Equal(HELD - 10, total.items!.Single().quantity));
    }

    [Fact]
    public async Task What_nobody_may_have_is_refused_and_costs_nothing()
    {
        var others = Tables.EventMidPowerUp.GetPowerUpList(MAPLES)[0].id;
        (string Code, string Path, object Send)[] wishes =
        [
            ("CELL", ApiEarlySheetExchange.method, Open([])),
            ("CELL", ApiEarlySheetExchange.method, new ApiEarlySheetExchange.SendData { event_id = KITES }),
            ("CELL", ApiEarlySheetExchange.method, Open([1, 1])),
            ("CELL", ApiEarlySheetExchange.method, Open([CELLS])),
            ("EVENT", ApiEarlySheetExchange.method, new ApiEarlySheetExchange.SendData { event_id = FIREFLIES, exchange_nums = [1] }),
            ("EVENT", ApiMidPowerUp.method, new ApiMidPowerUp.SendData { power_up_id = others }),
            ("EVENT", ApiMidPowerUpReset.method, new ApiMidPowerUpReset.SendData { event_id = KITES }),
            ("POWER_UP", ApiMidPowerUp.method, new ApiMidPowerUp.SendData()),
        ];
        foreach (var (code, path, send) in wishes)
        {
            Assert.Equal(code, await Code(path, send));
        }
        await device_.Send<DebugApiAllItemChange.ResultData>(DebugApiAllItemChange.method, new DebugApiAllItemChange.SendData { quantity = 4 });
        Assert.Equal("SHORT", await Code(ApiEarlySheetExchange.method, Open([1])));
        Assert.All((await Sheets()).datas!, static cell => Assert.Null(cell.item));

        server_.Now = server_.Now.AddDays(30);
        await device_.Login();
        Assert.Equal(("EVENT", "The event has ended."), (await Code(ApiEarlySheetExchange.method, Open([1])), device_.Words));
        var team = (await device_.All()).teams![0].uid;
        Assert.Equal(("QUEST", "The event has ended."), (await Code(ApiBattleStart.method, new ApiBattleStart.SendData { team_uid = team, quest_id = QUEST }), device_.Words));
    }

    private static ApiEarlySheetExchange.SendData Open(IEnumerable<int> cells) => new() { event_id = KITES, exchange_nums = [.. cells] };

    private async Task<Api.CommonResultEarlyEventSheetData> Sheets()
        => (await device_.Send<ApiGetEarlySheets.ResultData>(ApiGetEarlySheets.method, new ApiGetEarlySheets.SendData())).sheets!.Single(static sheets => sheets.eid == KITES);
}
