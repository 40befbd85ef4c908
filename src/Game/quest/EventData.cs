/// <summary>The player's state in the events of the month.</summary>
public sealed class EventData
{
    /// <summary>When the early-month event was last refreshed.</summary>
    public DateTime EarlyUpdateTime { get; set; } = new(SaveLoad.Data.LastLoginTime);

    public DateTime MidUpdateTime { get; set; } = new(SaveLoad.Data.LastLoginTime);

    public bool IsEventEarlyUpdate { get; set; } = true;

    /// <summary>By event.</summary>
    public Dictionary<int, EventEarlySheets> EventEarly { get; } = [];

    /// <summary>The event that the screens show; -1 for none.</summary>
    public int EarlyEventId { get; set; } = -1;

    /// <summary>The early event's list shows the boss quests.</summary>
    public bool EarlyIsBoss { get; set; }

    public bool IsEventMidUpdate { get; set; } = true;

    public int MidEventId { get; set; } = -1;

    public EventMidPowerUp EventMidPow { get; } = new();

    public void SetData(Network.Api.CommonResultEarlyEventSheetData[]? sheets)
    {
        foreach (var sheet in sheets ?? [])
        {
            SetData(sheet);
        }
    }

    public void SetData(Network.Api.CommonResultEarlyEventSheetData? sheet)
    {
        if (sheet != null)
        {
            EventEarly[sheet.eid] = new EventEarlySheets(sheet);
        }
    }
}

/// <summary>The player's levels of the mid-month event's power-ups.</summary>
public sealed class EventMidPowerUp
{
    private readonly Dictionary<(int EventId, int PowerUpId), int> levels_ = [];

    /// <summary>0 before the first level.</summary>
    public int this[int ev_id, int pow_id] => levels_.GetValueOrDefault((ev_id, pow_id));

    public void SetData(Network.Api.CommonResultMidEventPowerUpData[]? res)
    {
        foreach (var record in res ?? [])
        {
            SetData(record);
        }
    }

    public void SetData(Network.Api.CommonResultMidEventPowerUpData? res)
    {
        if (res != null)
        {
            levels_[(res.event_id, res.power_up_id)] = res.lv;
        }
    }

    public int GetTotalLv(int ev_id) => levels_.Where(level => level.Key.EventId == ev_id).Sum(static level => level.Value);
}
