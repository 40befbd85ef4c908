/// <summary>The supports on offer before a quest: players by the uid of their lent slot, then NPCs under -1, -2, ...</summary>
public sealed class SupportDataList : HoldDataListBase<SupportData>
{
    /// <summary>Fetch the list again before it is shown.</summary>
    public bool IsUpdate { get; set; } = true;

    public void SetData(Network.ApiGetSupportList.ResultData res)
    {
        Clear();
        foreach (var user in res.users ?? [])
        {
            foreach (var support in MasterData.Known(user.supports, sup => new SupportData(sup, user)))
            {
                AddOw(support.SupportId, support);
            }
        }
        var key = 0;
        foreach (var npc_id in res.npc_ids ?? [])
        {
            AddOw(--key, new SupportData(npc_id, false));
        }
    }
}
