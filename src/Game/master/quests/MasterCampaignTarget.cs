/// <summary>Which quests a campaign reaches.</summary>
public sealed class MasterCampaignTarget : MasterBase<MasterCampaignTarget.Items>
{
    public const int ANY = -1;

    public sealed class Items : IMasterItem
    {
        public int id, campaign_id;
        public int param1;    // Id.QUEST_TYPE; the quest limit for QUEST_CNT
        public int param2;    // difficulty, 0 is every one
        public int param3;    // area, 0 is every one

        public int MasterId => id;
    }

    public Items[] GetCampaignTarget(int campaign_id) => All(campaign_id, static (row, campaign) => row.campaign_id == campaign);

    /// <summary>Whether a campaign reaches such quests; UNDEFINE or -1 is any difficulty, area or quest.</summary>
    public bool CheckCampaignEnable(int campaign_id, Id.QUEST_TYPE quest_type, Id.DIFFICULTY_TYPE diff, int area, int quest_id)
    {
        var campaign = Tables.Campaign[campaign_id];
        return campaign.type switch
        {
            Id.CAMPAIGN_TYPES.QUEST_CNT => IsLimitReached(campaign_id, quest_type, diff, area, quest_id),
            _ when campaign.IsArea => First((campaign_id, quest_type, diff, area), static (row, key) =>
                row.campaign_id == key.campaign_id
                && row.param1 == (int)key.quest_type
                && (key.diff == Id.DIFFICULTY_TYPE.UNDEFINE || row.param2 == 0 || row.param2 == (int)key.diff)
                && (key.area == ANY || row.param3 == 0 || row.param3 == key.area)) != null,
            _ => false,
        };
    }

    // Such a campaign names limits, and a quest is reached through the limit that it shares.
    private bool IsLimitReached(int campaign_id, Id.QUEST_TYPE quest_type, Id.DIFFICULTY_TYPE diff, int area, int quest_id)
    {
        foreach (var quest in Tables.Quest.Values)
        {
            if ((quest_id == ANY || quest.id == quest_id)
                && (diff == Id.DIFFICULTY_TYPE.UNDEFINE || quest.difficulty == diff)
                && (area == ANY || quest.area == area)
                && Tables.QuestArea.ContainsKey(quest.area) && Tables.QuestArea[quest.area].type == quest_type
                && First((campaign_id, quest.challenge), static (row, key) =>
                    row.campaign_id == key.campaign_id && row.param1 == key.challenge) != null)
            {
                return true;
            }
        }
        return false;
    }
}
