/// <summary>Rules of the tower's floors.</summary>
public sealed class MasterTowerRules : MasterBase<MasterTowerRules.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, sort_id;
        public Id.TOWER_RULE_CATEGORY category;
        public string text = "";
        public int quest_id;
        public Id.TOWER_RULE_TYPE type;
        public int param1, param2, param3;

        public int MasterId => id;

        /// <summary>Whether a rule on times of day admits one; ask only such a rule.</summary>
        public bool CheckTimeType(int time) =>
            type == Id.TOWER_RULE_TYPE.TYPE_LIMIT && (time == param1 || time == param2 || time == param3);
    }

    public Items? GetRule(int quest_id, Id.TOWER_RULE_CATEGORY category) =>
        First((quest_id, category), static (row, key) => row.quest_id == key.quest_id && row.category == key.category);

    public Items? GetRule(int quest_id, Id.TOWER_RULE_TYPE type) =>
        First((quest_id, type), static (row, key) => row.quest_id == key.quest_id && row.type == key.type);

    /// <summary>A card of that time of day may go up to a floor.</summary>
    public bool Admits(int quest_id, Id.TIME time) => GetRule(quest_id, Id.TOWER_RULE_TYPE.TYPE_LIMIT)?.CheckTimeType((int)time) != false;

    /// <summary>How many battles a floor has.</summary>
    public int GetBattleNum(int quest_id) => GetRule(quest_id, Id.TOWER_RULE_TYPE.SERIES) is { } series
        ? 1 + (series.param2 > 0 ? 1 : 0) + (series.param3 > 0 ? 1 : 0)
        : 1;
}
