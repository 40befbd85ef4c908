/// <summary>Words that players put together as their title.</summary>
public sealed class MasterTitles : MasterBase<MasterTitles.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";
        public Id.TITLE_TYPES type;
        public string hira = "";    // reading, sorts
        public int initial_get;
        public string cond_text = "";
        public int schedule_id;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.Titles;
}
