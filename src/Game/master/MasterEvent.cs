/// <summary>The events of the month.</summary>
public sealed class MasterEvent : MasterBase<MasterEvent.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, sort_id;
        public string name = "";
        public Id.EVENT_TYPE type;
        public int schedule_id, banner;
        public string text = "";

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.Event;
}
