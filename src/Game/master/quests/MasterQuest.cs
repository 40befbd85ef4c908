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

        /// <summary>Stamina for one play now.</summary>
        public int StaminaCost => Scaled(Id.CAMPAIGN_TYPES.STAMINA_CONSUME, stamina);

        /// <summary>What a win teaches the player...</summary>
        public int PlayerExp => Scaled(Id.CAMPAIGN_TYPES.PLAYER_EXP, Tables.Constants[Id.CONSTANTS.QUEST_PLAYER_EXP] * stamina);

        /// <summary>...and the character of each card that fought, who passes it on.</summary>
        public int CardExp => Scaled(Id.CAMPAIGN_TYPES.CARD_EXP, Tables.Constants[Id.CONSTANTS.QUEST_CARD_EXP] * stamina);

        /// <summary>The limit that the quest stands under, if any.</summary>
        public MasterQuestLimit.Items? Limit => Tables.QuestLimit.Find(challenge);

        /// <summary>Plays a day under that limit, without what the player has bought; 0 is no limit.</summary>
        public int DayLimit => Scaled(Id.CAMPAIGN_TYPES.QUEST_CNT, Limit?.day_limit ?? 0);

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
                    return StringFormat.Format(Tables.TextSystem[Id.SYSTEM_TEXT.UNLOCK_TEXT], first.AreaName, first.mission_title, Tables.TextSystem[Id.SYSTEM_TEXT.NORMAL + (int)first.difficulty]);
                }
                var second = Tables.Quest[before_stage2];
                return StringFormat.Format(
                    Tables.TextSystem[Id.SYSTEM_TEXT.UNLOCK_TEXT2],
                    [first.AreaName, first.mission_title, second.AreaName, second.mission_title]);
            }
        }

        internal int Scaled(Id.CAMPAIGN_TYPES type, float value) => Math.Max(0, (int)MathF.Floor(Tables.Campaign.GetMagQuest(type, id) * value));

        private string AreaName => Tables.QuestArea[area].disp_name;
    }

    public List<int> GetQuestList(int area, Id.DIFFICULTY_TYPE difficulty) =>
        [.. Values.Where(row => row.area == area && row.difficulty == difficulty).Select(row => row.id)];
}
