namespace Network;

public sealed class ApiGetShopList()
    : Api<ApiGetShopList.ResultData>(method, Pack(new SendData()))
{
    public const string method = "shop/get_list";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonResultShopTabData[]? shop_tab;
    }
}

public sealed class ApiShopReload(int shop_tab_id)
    : Api<ApiShopReload.ResultData>(method, Pack(new SendData { shop_tab_id = shop_tab_id }))
{
    public const string method = "shop/tab_reload";

    public sealed class SendData
    {
        public int shop_tab_id;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonResultShopTabData? shop_tab;
        public CommonReceiveResultData? cost;
    }
}

/// <summary>Buys pieces of one line of an item shop, an event shop or the club gifts.</summary>
public sealed class ApiBuyItem(int shop_id, int count)
    : Api<ApiBuyItem.ResultData>(method, Pack(new SendData { shop_id = shop_id, count = count }))
{
    public const string method = "shop/buy_item";

    public sealed class SendData
    {
        public int shop_id;
        public int count;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonReceiveResultData? receive;
        public CommonReceiveResultData? reduce;
    }
}

public sealed class ApiBuyItemMulti(ApiBuyItemMulti.BuyData[] buy_datas)
    : Api<ApiBuyItemMulti.ResultData>(method, Pack(new SendData { buy_datas = buy_datas }))
{
    public const string method = "shop/buy_item_multi";

    public sealed class SendData
    {
        public BuyData[]? buy_datas;
    }

    public sealed class BuyData
    {
        public int shop_id;
        public int count;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonReceiveResultData? receive;
        public CommonReceiveResultData? reduce;
    }
}

public sealed class ApiGetPayShopList()
    : Api<ApiGetPayShopList.ResultData>(method, Pack(new SendData()))
{
    public const string method = "shop/get_pay_list";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonResultShopData[]? pay_shops;
        public CommonShopMaintenanceResultData? shop_mnt;    // none: no maintenance
    }
}

public sealed class ApiCheckPayShop(int pay_shop_id)
    : Api<ApiCheckPayShop.ResultData>(method, Pack(new SendData { pay_shop_id = pay_shop_id }))
{
    public const string method = "shop/check_pay_item";

    public sealed class SendData
    {
        public int pay_shop_id;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public bool success;
        public CommonShopMaintenanceResultData? shop_mnt;
    }
}

/// <summary>Hands in the receipt of a purchase for money; handed in again it gives nothing more, and the same answer.</summary>
public sealed class ApiBuyPayItem(string receipt)
    : Api<ApiBuyPayItem.ResultData>(method, Pack(new SendData { receipt = receipt }))
{
    public const string method = "shop/buy_pay_item";

    public sealed class SendData
    {
        public string? receipt;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonReceiveResultData? receive;
        public int month_pay;    // spent this month, with this
    }
}
