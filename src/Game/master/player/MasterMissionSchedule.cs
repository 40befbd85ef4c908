/// <summary>Periods of event missions.</summary>
public sealed class MasterMissionSchedule : MasterBase<MasterMissionSchedule.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string title = "";
        public int schedule_id;
        public int schedule_id_reward;    // while rewards can still be taken
        public int bunner;

        public int MasterId => id;
    }
}
