/// <summary>The quests.</summary>
public sealed class MasterQuest : MasterBase<MasterQuest.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id;
        public string mission_title = "";
        public Id.DIFFICULTY_TYPE difficulty;
        public int area;
        public int before_stage1, before_stage2;    // to clear first; below 1 is none
        public int stamina;
        public int challenge;    // MasterQuestLimit
        public int battle_point, schedule_id;
        public Id.ITEM_TYPES type1;    // rewards of the three stars
        public int item_id1, qty1;
        public Id.ITEM_TYPES type2;
        public int item_id2, qty2;
        public Id.ITEM_TYPES type3;
        public int item_id3, qty3;
        public Id.Atlas bg;
        public int boss;

        public int MasterId => id;

        public bool IsActive => Tables.EventSchedule.IsActive(schedule_id);

        /// <summary>The hint why the quest is locked.</summary>
        public string GetUnLockText
        {
            get
            {
                if (before_stage1 < 1 || (schedule_id > 0 && !Tables.EventSchedule[schedule_id].IsActive))
                {
                    return Tables.TextSystem[Id.SYSTEM_TEXT.QUEST_TEAM_AREA_NOT_OPEN];
                }
                var first = Tables.Quest[before_stage1];
                if (before_stage2 < 1)
                {
                    return StringFormat.Format(Tables.TextSystem[Id.SYSTEM_TEXT.UNLOCK_TEXT], first.AreaName, first.mission_title);
                }
                var second = Tables.Quest[before_stage2];
                return StringFormat.Format(
                    Tables.TextSystem[Id.SYSTEM_TEXT.UNLOCK_TEXT2],
                    [first.AreaName, first.mission_title, second.AreaName, second.mission_title]);
            }
        }

        private string AreaName => Tables.QuestArea[area].disp_name;
    }

    public List<int> GetQuestList(int area, Id.DIFFICULTY_TYPE difficulty) =>
        [.. Values.Where(row => row.area == area && row.difficulty == difficulty).Select(row => row.id)];
}
