/// <summary>Which quests a campaign reaches.</summary>
public sealed class MasterCampaignTarget : MasterBase<MasterCampaignTarget.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, campaign_id;
        public int param1;    // Id.QUEST_TYPE; the quest limit for QUEST_CNT
        public int param2;    // difficulty, 0 is every one
        public int param3;    // area, 0 is every one

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.CampaignTarget;
}
