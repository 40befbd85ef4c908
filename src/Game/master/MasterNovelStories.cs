/// <summary>The stories with what unlocks them and what reading them gives.</summary>
public sealed class MasterNovelStories : MasterBase<MasterNovelStories.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";
        public int sort_id, chapter;
        public int bytes;    // the script
        public int cond, cond_param1;
        public string cond_text = "";
        public int item_type_id, item_id, item_quantity;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.NovelStories;
}
