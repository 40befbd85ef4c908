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
            foreach (var sup in user.supports ?? [])
            {
                AddOw(sup.uid, new SupportData(sup, user));
            }
        }
        var key = 0;
        foreach (var npc_id in res.npc_ids ?? [])
        {
            AddOw(--key, new SupportData(npc_id, false));
        }
    }
}
