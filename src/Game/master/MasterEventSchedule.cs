/// <summary>Periods of server time, named by schedule_id all over the tables. Both ends are outside the period.</summary>
public sealed class MasterEventSchedule : MasterBase<MasterEventSchedule.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "", start_at = "", finish_at = "";
        public int day_of_week;    // bit n opens weekday n, 0 is Sunday; 0 or below is every day

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.EventSchedule;
}
