/// <summary>
/// Keeps equipment stacks by uid, where a later record replaces the held object whole.
/// </summary>
public sealed class EquipDataList : HoldDataListBase<EquipData, Network.Api.CommonEquipmentResultData>
{
    public override void SetData(Network.Api.CommonEquipmentResultData? res)
    {
        if (res != null)
        {
            AddOw(res.uid, new EquipData(res));
        }
    }
}
