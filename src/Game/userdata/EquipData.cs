/// <summary>A stack of equipment as the server reports it. No screen shows any yet.</summary>
public sealed class EquipData : HoldDataBase
{
    public EquipData(Network.Api.CommonEquipmentResultData res) => SetData(res);

    public bool IsNew { get; set; }

    public long UID { get; private set; } = -1;

    public int EquipId { get; private set; } = -1;

    public int Quantity { get; set; }

    public void SetData(Network.Api.CommonEquipmentResultData res)
    {
        UID = res.uid;
        EquipId = res.equipment_id;
        Quantity = res.quantity;
        IsNew = res.is_new;
    }
}
