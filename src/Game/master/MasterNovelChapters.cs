/// <summary>Chapters of the story lists.</summary>
public sealed class MasterNovelChapters : MasterBase<MasterNovelChapters.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";
        public int sort_id, story_type;
        public int param1;    // the card or the event

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.NovelChapters;
}
