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

    /// <summary>A card's story that opens on the way from one trust level to another, -1 if none does.</summary>
    public int GetStoryIdByTrust(int before, int after, int card_id)
    {
        var chapter = MasterData.NovelChapters.GetCardChapter(card_id);
        return chapter < 0 ? -1 : First((chapter, before, after), static (row, key) =>
            row.chapter == key.chapter && key.before < row.cond_param1 && row.cond_param1 <= key.after)?.id ?? -1;
    }
}
