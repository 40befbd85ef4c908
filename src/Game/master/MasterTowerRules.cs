/// <summary>Rules of the tower's floors.</summary>
public sealed class MasterTowerRules : MasterBase<MasterTowerRules.Items>
{
    public sealed class Items : IMasterItem
    {
        /// <summary>
        /// sort_id is kept apart from id, so rules can be put in another order without changing the
        /// key that MasterId returns.
        /// </summary>
        public int id, sort_id;
        public Id.TOWER_RULE_CATEGORY category;
        public string text = "";
        public int quest_id;
        public Id.TOWER_RULE_TYPE type;
        public int param1, param2, param3;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.TowerRules;
}
