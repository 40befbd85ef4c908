/// <summary>Pictures and star rewards of an area at one difficulty.</summary>
public sealed class MasterQuestAreaDifficulty : MasterBase<MasterQuestAreaDifficulty.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id, area;
        public Id.DIFFICULTY_TYPE difficulty;
        public Id.Atlas bg, synopsis;
        public Id.Atlas cell, cell_next, cell_chapter;    // negative is none
        public int cnt1;    // cnt: all stars earned in the area, not those of this step
        public Id.ITEM_TYPES type1;
        public int item_id1, qty1;
        public int cnt2;
        public Id.ITEM_TYPES type2;
        public int item_id2, qty2;
        public int cnt3;
        public Id.ITEM_TYPES type3;
        public int item_id3, qty3;

        public int MasterId => id;

        public string Name => Tables.QuestArea[area].name;
    }

    public Items? this[int area_id, Id.DIFFICULTY_TYPE dif] =>
        First((area_id, dif), static (row, key) => row.area == key.area_id && row.difficulty == key.dif);
}
