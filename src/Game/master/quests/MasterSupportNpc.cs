/// <summary>Supports played by the computer.</summary>
public sealed class MasterSupportNpc : MasterBase<MasterSupportNpc.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";
        public int level;    // 0: the player's own
        public int quest;    // whose fixed support it is

        public int MasterId => id;
    }

    /// <summary>The fixed support of a quest, if it has one.</summary>
    public Items? GetScenarioNpc(int quest_id) => First(quest_id, static (row, quest) => row.quest == quest);
}
