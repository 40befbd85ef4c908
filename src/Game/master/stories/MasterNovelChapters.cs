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

    /// <summary>The chapter of an event, -1 if it has none.</summary>
    public int GetEventChapter(int event_id) => GetChapter(Id.STORY_TYPE.EVENT, event_id);

    /// <summary>The chapter of a card, -1 if it has none.</summary>
    public int GetCardChapter(int card_id) => GetChapter(Id.STORY_TYPE.CHARA, card_id);

    private int GetChapter(Id.STORY_TYPE type, int param) =>
        First((type, param), static (row, key) => row.story_type == (int)key.type && row.param1 == key.param)?.id ?? -1;
}
