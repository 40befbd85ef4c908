using System.Globalization;
using System.Xml.Linq;
using Network;
using Server;

namespace Tests.Online;

/// <summary>What lotteries give, take and promise.</summary>
public sealed class LotteryTests() : ServerTest(debug: true)
{
    private const int EVERYDAY = 1, TEN = 2, TODAY = 3, SILVER = 4;     // the first lottery and buttons
    private const int MARK = 421, OATH_MARK = 422;
    private const int PICK_UP = 18, PICK_UP_TEN = 8;        // of the day on which tests play
    private const int STEPS = 3, STEP_1 = 11, STEP_2 = 12;
    private const int SLIP = 1, GEMS = 2;       // prices of a button
    private const int RICH = 9000;

    public override async Task InitializeAsync()
    {
        await base.InitializeAsync();
        await device_.Send<DebugApiChangeCurrency.ResultData>(DebugApiChangeCurrency.method, new DebugApiChangeCurrency.SendData { free = RICH, pay = 0 });
    }

    /// <summary>A thousand players take each button once; each card comes as often as its page says.</summary>
    [Fact]
    public async Task Cards_come_as_often_as_the_offers_page_says()
    {
        const int PLAYERS = 1000;
        var (tables, random) = (server_.Server.Rules.Tables, new Random(5));
        foreach (var gacha in tables.Gacha.Values)
        {
            var told = Read((await server_.Page($"gacha/detail/{gacha.id}"))!);
            foreach (var button in gacha.Buttons.Where(static id => id > 0).Select(id => tables.GachaBtn[id]))
            {
                var draws = Enumerable.Range(0, PLAYERS).Select(_ => Lottery.Pick(tables, gacha, button, random)).ToList();
                var usual = told.First(part => part.Title.Contains(button.caption, StringComparison.Ordinal)).Chances;
                var tenth = told.LastOrDefault(part => part.Title.Contains(button.caption, StringComparison.Ordinal)).Chances;
                Compare(usual, [.. draws.SelectMany(static cards => cards.Take(9))]);
                Compare(tenth, [.. draws.SelectMany(static cards => cards.Skip(9))]);

                void Compare(Dictionary<string, double> chances, int[] cards)
                {
                    Assert.InRange(chances.Values.Sum(), 0.99, 1.01);
                    var counts = cards.CountBy(id => LotteryPage.NameOf(tables, tables.Card[id])).ToDictionary();
                    Assert.Empty(counts.Keys.Except(chances.Keys));
                    foreach (var (name, chance) in chances)
                    {
                        var (expected, spread) = (cards.Length * chance, 5 * Math.Sqrt(cards.Length * chance * (1 - chance)) + 1);
                        Assert.True(Math.Abs(counts.GetValueOrDefault(name) - expected) <= spread, $"{gacha.name}, {button.caption}: {name} came {counts.GetValueOrDefault(name)} times, {expected:0.0} were told");
                    }
                }
            }
        }
    }

    [Fact]
    public async Task A_draw_whose_answer_was_lost_is_paid_once_and_its_cards_are_there()
    {
        var send = new ApiGachaLottery.SendData { gacha_id = EVERYDAY, button_id = TEN, currency_num = GEMS };
        var gems = Kept.free_currency;
        var first = await device_.Send<ApiGachaLottery.ResultData>(ApiGachaLottery.method, send);
        var again = await device_.Send<ApiGachaLottery.ResultData>(ApiGachaLottery.method, send, again: true);

        Assert.Equal(10, first.card_ids!.Length);
        Assert.Equal(first.card_ids, again.card_ids);
        Assert.Equal((gems - 500, 10), (Kept.free_currency, Held(MARK)));
        Assert.Empty(first.card_ids.Except(Kept.cards.Select(static card => card.card_id)));
        Assert.Equal(1, Kept.gachas.Single().buttons!.Single().count);
    }

    [Theory]
    [InlineData(EVERYDAY, 8, GEMS, "BUTTON")]           // of another lottery
    [InlineData(EVERYDAY, TODAY, GEMS, "BUTTON")]       // it has one price
    [InlineData(EVERYDAY, TEN, 0, "BUTTON")]
    [InlineData(EVERYDAY, TEN, SLIP, "SHORT")]
    [InlineData(7, SILVER, SLIP, "SHORT")]
    [InlineData(12, 7, SLIP, "GACHA")]                  // another month's
    public async Task What_is_not_on_offer_costs_nothing(int gacha, int button, int price, string code)
    {
        Assert.Equal(code, await Draw(gacha, button, price));
        Assert.Equal((RICH, 0), (Kept.free_currency, Kept.gachas.Count));
    }

    [Fact]
    public async Task Todays_card_comes_back_with_the_day_and_steps_follow_each_other()
    {
        Assert.Equal("", await Draw(EVERYDAY, TODAY, SLIP));
        Assert.Equal("LIMIT", await Draw(EVERYDAY, TODAY, SLIP));
        server_.Now = server_.Now.AddDays(15);
        await device_.Login();
        Assert.Equal("", await Draw(EVERYDAY, TODAY, SLIP));

        Assert.Equal("BUTTON", await Draw(STEPS, STEP_2, SLIP));
        Assert.Equal("", await Draw(STEPS, STEP_1, SLIP));
        Assert.Equal("", await Draw(STEPS, STEP_2, SLIP));
        Assert.Equal("BUTTON", await Draw(STEPS, STEP_2, SLIP));
    }

    /// <summary>Points buy a card; those of a lottery that ends become points that stay.</summary>
    [Fact]
    public async Task Points_buy_a_card_or_outlive_their_lottery()
    {
        var row = Tables.GachaExchange.GetExchange_ByGahcaId(PICK_UP)[0];
        var exchange = new ApiGachaPointExchange.SendData { exchange_id = row.id };
        for (var i = 0; i < 11; i++)
        {
            Assert.Equal(i < 10 ? "SHORT" : "", (await device_.Try<ApiGachaPointExchange.ResultData>(ApiGachaPointExchange.method, exchange)).Code);
            Assert.Equal("", i < 11 ? await Draw(PICK_UP, PICK_UP_TEN, SLIP) : "");
        }
        Assert.Equal(10, Held(OATH_MARK));
        Assert.Contains(Kept.cards, card => card.card_id == row.card);

        server_.Now = server_.Now.AddDays(10);
        await device_.Login();
        var tables = server_.Server.Rules.Tables;
        FullBox.Hold(server_.Server, device_.Key, tables.Gacha[PICK_UP].pt_need, OATH_MARK);
        var next = tables.GachaExchange.Values.First(row => tables.Gacha[row.gacha] is { type: Id.GACHA_TYPE.PICKUP } gacha && tables.EventSchedule.IsActive(gacha.schedule_id));
        Assert.Equal("SHORT", (await device_.Try<ApiGachaPointExchange.ResultData>(ApiGachaPointExchange.method, new ApiGachaPointExchange.SendData { exchange_id = next.id })).Code);
        var settled = await device_.Send<ApiGachaPointCheck.ResultData>(ApiGachaPointCheck.method, new ApiGachaPointCheck.SendData());
        var later = await device_.Send<ApiGachaPointCheck.ResultData>(ApiGachaPointCheck.method, new ApiGachaPointCheck.SendData());
        Assert.Equal(PICK_UP, Assert.Single(settled.gacha_ids!));
        Assert.Empty(later.gacha_ids!);
        Assert.Equal((0, 100), (Held(OATH_MARK), Kept.presents.Single(static present => present.item?.iid == MARK).item!.qty));
    }

    private async Task<string> Draw(int gacha, int button, int price)
        => (await device_.Try<ApiGachaLottery.ResultData>(ApiGachaLottery.method, new ApiGachaLottery.SendData { gacha_id = gacha, button_id = button, currency_num = price })).Code;

    /// <summary>The chances under each heading of a page, by the card's name.</summary>
    private static List<(string Title, Dictionary<string, double> Chances)> Read(string page)
    {
        var parts = new List<(string Title, Dictionary<string, double> Chances)>();
        foreach (var element in XElement.Parse(page[page.IndexOf("<html", StringComparison.Ordinal)..]).Descendants())
        {
            if (element.Name.LocalName == "h2")
            {
                parts.Add((element.Value, []));
            }
            else if (element.Name.LocalName == "li")
            {
                var space = element.Value.LastIndexOf('\u3000');
                parts[^1].Chances.Add(element.Value[..space], double.Parse(element.Value[(space + 1)..^1], CultureInfo.InvariantCulture) / 100);
            }
        }
        return parts;
    }
}
