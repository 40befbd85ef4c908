/// <summary>Periods of server time, named by schedule_id all over the tables. Both ends are outside the period.</summary>
public sealed class MasterEventSchedule : MasterBase<MasterEventSchedule.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id;
        public string name = "", start_at = "", finish_at = "";
        public int day_of_week;    // bit n opens weekday n, 0 is Sunday; 0 or below is every day

        public int MasterId => id;

        private DateTime start_, finish_;

        public DateTime Start => start_ == default ? start_ = GameUtil.ToDateTime(start_at) : start_;

        public DateTime Finish => finish_ == default ? finish_ = GameUtil.ToDateTime(finish_at) : finish_;

        public bool IsActive
        {
            get
            {
                var now = Tables.Now;
                return Start < now && now < Finish && (!IsDayOfWeek || (day_of_week >> (int)Tables.GetDayOfWeek(now) & 1) != 0);
            }
        }

        /// <summary>Whether it has begun, whatever the weekday and the end.</summary>
        public bool IsStart => Start < Tables.Now;

        public bool IsDayOfWeek => day_of_week > 0;

        public TimeSpan RestTime => Finish > Tables.Now ? Finish - Tables.Now : TimeSpan.Zero;

        public string TermText(int type) => GameUtil.TermText(Finish, type);
    }

    /// <summary>Whether what names a schedule is on: 0 is always, a schedule that doesn't exist is never.</summary>
    public bool IsActive(int schedule_id) => schedule_id == 0 || IsRunning(schedule_id);

    /// <summary>Whether there is such a schedule and it runs.</summary>
    public bool IsRunning(int schedule_id) => ContainsKey(schedule_id) && this[schedule_id].IsActive;
}
