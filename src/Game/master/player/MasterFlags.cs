/// <summary>What opens contents and tutorials, by Id.FLAGS.</summary>
public sealed class MasterFlags : MasterBase<MasterFlags.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id;
        public Id.FLAG_TYPES type;
        public int param1, param2;

        public int MasterId => id;

        /// <summary>The hint on a locked content.</summary>
        public string GetUnLockText
        {
            get
            {
                // A hint needs a quest in param1. A param2 below 1 means no schedule, and testing
                // that first keeps such a number from being looked up. With a schedule, the hint
                // shows only while it is active.
                if (type != Id.FLAG_TYPES.CONTENTS_OPEN || param1 < 1 || (param2 >= 1 && !Tables.EventSchedule[param2].IsActive))
                {
                    return Tables.TextSystem[Id.SYSTEM_TEXT.QUEST_TOP_UNLOCK_CONTENTS_ERROR];
                }
                // The hint names the quest's area, title and difficulty, in the order that the
                // format expects.
                var quest = Tables.Quest[param1];
                return StringFormat.Format(
                    Tables.TextSystem[Id.SYSTEM_TEXT.UNLOCK_TEXT],
                    Tables.QuestArea[quest.area].name, quest.mission_title, GameUtil.GetDifficulty(quest.difficulty));
            }
        }
    }

    /// <summary>
    /// Enum values serve as row ids, so both must keep the same numbers.
    /// </summary>
    public Items this[Id.FLAGS id] => this[(int)id];
}
