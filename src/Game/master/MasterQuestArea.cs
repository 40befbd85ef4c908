/// <summary>Areas that hold quests.</summary>
public sealed class MasterQuestArea : MasterBase<MasterQuestArea.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "", title = "", outline = "";
        /// <summary>
        /// Stored on the area and not on the quest, so a quest's type is found through its area
        /// column.
        /// </summary>
        public Id.QUEST_TYPE type;
        public string disp_name = "";

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.QuestArea;
}
