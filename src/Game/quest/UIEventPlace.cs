using static Id.SYSTEM_TEXT;

/// <summary>A place of a monthly event where something is had for its items: the event's painting lies behind it.</summary>
public abstract class UIEventPlace : UITitledList
{
    /// <summary>The event that is shown, as it was when the screen opened.</summary>
    protected MonthlyEvent Event { get; private set; } = null!;

    protected abstract int EventId { get; }

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Events);
        ae_bg_ = Part(Id.Ae.EventTopObj);
    }

    public override void Init() { }

    public override void DispIn()
    {
        base.DispIn();
        Event = MonthlyEvent.Find(MasterData.Event[EventId])!;
        Event.Paint(ae_bg_);
    }

    /// <summary>The player's sheets of an early-month event; when its board is closed there are none, and the way leads home.</summary>
    protected void FetchSheets(Action<EventEarlySheets> on_end)
    {
        var event_id = EventId;
        UserData.Event.IsEventEarlyUpdate |= !UserData.Event.EventEarly.ContainsKey(event_id);      // it may have begun after the last answer
        CallApi.ApiGetEarlySheets(() =>
        {
            if (UserData.Event.EventEarly.TryGetValue(event_id, out var sheets))
            {
                on_end(sheets);
            }
            else
            {
                TellOver();
            }
        });
    }

    public static void TellOver()
        => Popup.OkWindow.Create(MasterData.TextSystem[COMMON_ERROR_CAPTION], MasterData.TextSystem[COM_SCHEDULE_OUT], GoHome);

    /// <summary>Shows an item's picture wherever the screen names it.</summary>
    protected void ShowItem(int item, params ReadOnlySpan<int> layers)
    {
        foreach (var layer in layers)
        {
            IconUtil.IconTaskSet(ae_[layer], Loader.Atlas.LoadAsync(MasterData.Items[item].Icon), false);
        }
    }
}
