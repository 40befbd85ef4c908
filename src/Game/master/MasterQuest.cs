/// <summary>The quests.</summary>
public sealed class MasterQuest : MasterBase<MasterQuest.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string mission_title = "";
        public Id.DIFFICULTY_TYPE difficulty;
        public int area;
        /// <summary>
        /// Test each for being at least 1 before looking it up, since a quest may have one, both or
        /// neither.
        /// </summary>
        public int before_stage1, before_stage2;    // to clear first; below 1 is none
        public int stamina;
        public int challenge;    // MasterQuestLimit
        public int battle_point, schedule_id;
        /// <summary>
        /// Each star has its own type, item id and quantity: the second star gives qty2 of
        /// item_id2, read by type2.
        /// </summary>
        public Id.ITEM_TYPES type1;    // rewards of the three stars
        public int item_id1, qty1;
        public Id.ITEM_TYPES type2;
        public int item_id2, qty2;
        public Id.ITEM_TYPES type3;
        public int item_id3, qty3;
        public Id.Atlas bg;
        public int boss;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.Quest;
}
