public sealed class PayShopDataList : HoldDataListBase<PayShopData, Network.Api.CommonResultShopData>
{
    public Network.Api.CommonShopMaintenanceResultData MaintenanceData { get; private set; } = new() { msg = "" };

    public override void SetData(Network.Api.CommonResultShopData? res)
    {
        if (res != null)
        {
            AddOw(res.id, new PayShopData(res));
        }
    }

    public void SetMaintenanceData(Network.Api.CommonShopMaintenanceResultData? res)
    {
        if (res != null)
        {
            MaintenanceData = res;
        }
        else
        {
            MaintenanceData.flag = false;
        }
    }
}
