using Network;
using Server;

namespace Tests.Online;

/// <summary>Receipts for money: what they are good for, and for whom.</summary>
public sealed class PaidShopTests : ServerTest
{
    private const int POUCH = 2, CHEST = 4, SET = 11, PASS = 12;        // offers
    private const int BUNDLE = 102, RICE_BALL = 202;

    public override async Task InitializeAsync()
    {
        await base.InitializeAsync();
        await TellBirthday("1990-01-02");
    }

    [Fact]
    public async Task A_receipt_is_credited_once_and_to_its_owner_only()
    {
        var (receipt, thief) = (Sell(POUCH)!, await server_.Player("Kurohae"));
        Assert.Equal("RECEIPT", (await thief.Try<ApiBuyPayItem.ResultData>(ApiBuyPayItem.method, new ApiBuyPayItem.SendData { receipt = receipt })).Code);
        foreach (var forged in (string?[])[null, "", ".", "1", "1.", receipt[..^1], receipt + "0", "000000002" + receipt[9..], receipt.Replace('.', '-')])
        {
            Assert.Equal("RECEIPT", (await device_.Try<ApiBuyPayItem.ResultData>(ApiBuyPayItem.method, new ApiBuyPayItem.SendData { receipt = forged })).Code);
        }
        var free = Kept.free_currency;
        for (var times = 0; times < 3; times++)
        {
            var result = await HandIn(receipt);
            Assert.Equal((250, free + 30, 490), (result.receive!.currency!.pay, result.receive.currency.free, result.month_pay));
        }
        Assert.Equal((250, free + 30, 490), (Kept.pay_currency, Kept.free_currency, Kept.month_pay));
        Assert.Equal([receipt], server_.Server.Till.Unfinished(Kept.public_id));
        server_.Server.Till.Finish(receipt);
        Assert.Empty(server_.Server.Till.Unfinished(Kept.public_id));
    }

    /// <summary>What is paid for but not handed in yet counts, too.</summary>
    [Theory]
    [InlineData("2015-01-02", 0, 10)]       // 4,900 of 5,000 yen
    [InlineData("2008-01-02", 1, 0)]        // 9,800 of 10,000
    [InlineData("1990-01-02", 3, 10)]
    public async Task A_month_has_a_limit_that_hangs_on_the_age(string birthday, int chests, int pouches)
    {
        device_ = await server_.Player("Suzu");
        Assert.Null(Sell(POUCH));       // of no age yet
        await TellBirthday(birthday);
        Assert.Equal(chests, Enumerable.Range(0, 3).Count(_ => Sell(CHEST) != null));
        Assert.Equal(pouches, Enumerable.Range(0, 10).Count(_ => Sell(POUCH) != null));
        Assert.Equal(chests == 3, Sell(POUCH) != null);

        foreach (var receipt in server_.Server.Till.Unfinished(Kept.public_id))
        {
            await HandIn(receipt);
        }
        Assert.Equal(chests == 3, await MayBuy(POUCH));
        server_.Now = server_.Now.AddDays(32);
        await device_.Login();
        Assert.True(await MayBuy(POUCH));
    }

    [Fact]
    public async Task A_pass_brings_something_for_each_of_its_days_and_a_set_is_sold_once()
    {
        await HandIn(Sell(SET)!);
        Assert.Contains(Kept.presents, static present => present.item!.iid == BUNDLE);
        Assert.Null(Sell(SET));
        Assert.False(await MayBuy(SET));

        await HandIn(Sell(PASS)!);
        Assert.Equal(1, RiceBalls());
        await device_.Login();
        Assert.Equal(1, RiceBalls());
        server_.Now = server_.Now.AddDays(9);
        await device_.Login();
        Assert.Equal(10, RiceBalls());
        Assert.All((await device_.All()).subscs!, subscription => Assert.True(Rules.Time(subscription.finish_at) > server_.Now));
        server_.Now = server_.Now.AddDays(20);
        await device_.Login();
        Assert.Equal(30, RiceBalls());

        int RiceBalls() => Kept.presents.Count(static present => present.item!.iid == RICE_BALL && present.txt == "Archive Pass");
    }

    [Fact]
    public async Task Each_offer_has_its_page_and_the_shop_its_notices()
    {
        foreach (var product in Tables.PayShop.Values)
        {
            Assert.Contains(product.name, await server_.Page($"shop/detail/{product.id}"), StringComparison.Ordinal);
        }
        Assert.NotNull(await server_.Page("legal/commerce"));
        Assert.NotNull(await server_.Page("legal/funds"));
        Assert.Null(await server_.Page("shop/detail/999"));
    }

    private string? Sell(int offer) => server_.Server.Till.Sell(Kept.public_id, Tables.PayShop[offer].product_id);

    private Task<ApiBuyPayItem.ResultData> HandIn(string receipt) => device_.Send<ApiBuyPayItem.ResultData>(ApiBuyPayItem.method, new ApiBuyPayItem.SendData { receipt = receipt });

    private async Task<bool> MayBuy(int offer) => (await device_.Send<ApiCheckPayShop.ResultData>(ApiCheckPayShop.method, new ApiCheckPayShop.SendData { pay_shop_id = offer })).success;

    private Task<ApiSetBirthday.ResultData> TellBirthday(string date) => device_.Send<ApiSetBirthday.ResultData>(ApiSetBirthday.method, new ApiSetBirthday.SendData { birthday = date });
}
