/// <summary>Targets that shrine missions draw from.</summary>
public sealed class MasterKinomaruRandom : MasterBase<MasterKinomaruRandom.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id;
        public Id.KINOMARU_RANDOM_TYPE type;
        /// <summary>
        /// What target_id means depends on type: a card, an enemy, an area, a quest, an item, or
        /// the number of a difficulty or time of day.
        /// </summary>
        public int target_id, open_quest;

        public int MasterId => id;

        public string TargetName => Tables.KinomaruRandom.GetTargetName(type, target_id);
    }

    /// <summary>
    /// Picks the table or enum that target_id belongs to by its type. Character types share one
    /// lookup, since trust, level and skill level still concern a character. A type without a case
    /// gives an empty text.
    /// </summary>
    public string GetTargetName(Id.KINOMARU_RANDOM_TYPE type, int target_id) => type switch
    {
        Id.KINOMARU_RANDOM_TYPE.CHARA or Id.KINOMARU_RANDOM_TYPE.CHARA_TRUST
            or Id.KINOMARU_RANDOM_TYPE.CHARA_LEVEL or Id.KINOMARU_RANDOM_TYPE.CHARA_SKILL_LEVEL => Tables.Chara[target_id].name,
        Id.KINOMARU_RANDOM_TYPE.ENEMY or Id.KINOMARU_RANDOM_TYPE.BOSS => Tables.Enemy[target_id].name,
        Id.KINOMARU_RANDOM_TYPE.CHAPTER => Tables.QuestArea[target_id].name,
        Id.KINOMARU_RANDOM_TYPE.DIFFICULTY => GameUtil.GetDifficulty((Id.DIFFICULTY_TYPE)target_id),
        Id.KINOMARU_RANDOM_TYPE.ATTRIBUTE or Id.KINOMARU_RANDOM_TYPE.ATTRIBUTE_LS => GameUtil.GetTimeText((Id.TIME)target_id),
        Id.KINOMARU_RANDOM_TYPE.ITEM_DELIVERY => Tables.Items[target_id].name,
        Id.KINOMARU_RANDOM_TYPE.BOSS_QUEST => Tables.Quest[target_id].mission_title,
        _ => "",
    };

    /// <summary>
    /// Only CHARA rows count, not those on trust or levels. A character in two rows appears twice.
    /// </summary>
    public int[] GetCharaIdList() =>
        [.. SortedValues().Where(row => row.type == Id.KINOMARU_RANDOM_TYPE.CHARA).Select(row => row.target_id)];
}
