/// <summary>What the events of the early and the middle month have alike.</summary>
/// <param name="Row">Name and period.</param>
/// <param name="Areas">Of its quests; an early event has a second one for its bosses.</param>
/// <param name="Picture">Fills the background of its screens.</param>
/// <param name="Telop">Its caption.</param>
/// <param name="TradeItem">Pays for rewards, in the exchange or the event shop.</param>
/// <param name="ForceItem">Lets the player fight bosses, or pays for power-ups.</param>
/// <param name="TradeSchedule">Rewards are still given after the event.</param>
public sealed record MonthlyEvent(MasterEvent.Items Row, int[] Areas, Id.Atlas Picture, Id.Atlas Telop, int TradeItem, int ForceItem, int TradeSchedule)
{
    public string Term => MasterData.EventSchedule[Row.schedule_id].TermText(0);

    /// <summary>Plays what lies behind the event's screens with its painting.</summary>
    public void Paint(Qx.AePlayer place)
    {
        IconUtil.IconTaskSet(place[AeId.EventTopObj.EventTopObj_], Loader.Atlas.LoadAsync(Picture), false);
        place.Play();
    }

    /// <summary>Null for events that have no screens of their own.</summary>
    public static MonthlyEvent? Find(MasterEvent.Items row)
    {
        switch (row.type)
        {
            case Id.EVENT_TYPE.EARLY_MONTH:
                var early = MasterData.EventEarly[row.id];
                return new(row, [early.area, early.boss_area], early.top_atlas, early.telop, early.item1, early.item2, early.exchange_schedule_id);
            case Id.EVENT_TYPE.MID_MONTH:
                var mid = MasterData.EventMid[row.id];
                return new(row, [mid.area], mid.top_atlas, mid.telop, mid.shop_item, mid.power_up_item, mid.shop_schedule_id);
            default:
                return null;
        }
    }
}
