/// <summary>Every title of the game by its id.</summary>
public sealed class UserTitleDataList : HoldDataListBase<UserTitleData>
{
    public UserTitleDataList()
    {
        foreach (var id in MasterData.Titles.Keys)
        {
            Add(id, new UserTitleData(id));
        }
    }

    /// <summary>A title that this master data does not know yet is left out.</summary>
    public void SetData(Network.Api.CommonTitleResultData[]? res)
    {
        foreach (var record in res ?? [])
        {
            if (MasterData.Titles.ContainsKey(record.title_id))
            {
                AddOw(record.title_id, new UserTitleData(record));
            }
        }
    }

    /// <summary>Tells the server that the player has seen the new titles. Without any, nothing is sent and <paramref name="on_end"/> not called.</summary>
    public void NewFlagDown(Action? on_end)
    {
        long[] uids = [.. dic_.Values.Where(static title => title.IsHave && title.IsNew).Select(static title => title.UID)];
        if (uids.Length == 0)
        {
            return;
        }
        WebUtility.Connect(new Network.ApiTitleNewFlagDown(uids), _ =>
        {
            foreach (var title in dic_.Values)
            {
                title.IsNew &= !title.IsHave;
            }
            on_end?.Invoke();
        });
    }
}
