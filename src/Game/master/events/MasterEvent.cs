/// <summary>The events of the month.</summary>
public sealed class MasterEvent : MasterBase<MasterEvent.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id, sort_id;
        public string name = "";
        public Id.EVENT_TYPE type;
        public int schedule_id, banner;
        public string text = "";

        public int MasterId => id;

        private DateTime start_, finish_;

        public bool IsActive => Tables.EventSchedule.IsActive(schedule_id);

        /// <summary>Whether the event list shows it: also while its rewards can still be exchanged.</summary>
        public bool IsEventDisp => IsActive || type switch
        {
            Id.EVENT_TYPE.EARLY_MONTH => Tables.EventSchedule.IsRunning(Tables.EventEarly[id].exchange_schedule_id),
            Id.EVENT_TYPE.MID_MONTH => Tables.EventSchedule.IsRunning(Tables.EventMid[id].shop_schedule_id),
            _ => false,
        };

        public DateTime Start => schedule_id == 0 ? DateTime.MinValue : start_ == default ? start_ = Schedule.Start : start_;

        public DateTime Finish => schedule_id == 0 ? DateTime.MaxValue : finish_ == default ? finish_ = Schedule.Finish : finish_;

        public Id.Atlas BannerAtlas => Tables.Icon[banner].icon;

        private MasterEventSchedule.Items Schedule => Tables.EventSchedule[schedule_id];
    }

    public Items[] GetEventList() => [.. Values.Where(row => row.IsEventDisp).OrderBy(row => row.sort_id)];
}
