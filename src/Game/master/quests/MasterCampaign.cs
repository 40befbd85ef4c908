/// <summary>Bonuses that run for a time. The server applies them; the client shows the resulting numbers.</summary>
public sealed class MasterCampaign : MasterBase<MasterCampaign.Items>
{
    public sealed class Items : MasterRow, IMasterItem, IEquatable<Items>
    {
        public int id, sort_id;
        public int schedule_id;    // unlike elsewhere 0 is never, not always
        public Id.CAMPAIGN_TYPES type;
        public float mag;
        public string name = "", caption = "", icon_caption = "", text = "";
        public Id.Atlas icon;
        public int func_type;
        public string func_value = "";
        public int func_prm;

        public int MasterId => id;

        /// <summary>Whether the targets name quest types, difficulties and areas.</summary>
        public bool IsArea => type < Id.CAMPAIGN_TYPES.STAMINA_RECOVER;

        internal bool IsRunning => Tables.EventSchedule.IsRunning(schedule_id);

        // Lists of two areas are joined without doubles.
        public bool Equals(Items? other) => other?.id == id;

        public override bool Equals(object? obj) => Equals(obj as Items);

        public override int GetHashCode() => id.GetHashCode();
    }

    /// <summary>The running campaigns in the order of display.</summary>
    public Items[] GetEnableCampaignList() => [.. Values.Where(row => row.IsRunning).OrderBy(row => row.sort_id)];

    /// <summary>The running campaigns that reach a type of quest; UNDEFINE or -1 is any difficulty, area or quest.</summary>
    public Items[] GetEnableCampaignList(Id.QUEST_TYPE quest_type, Id.DIFFICULTY_TYPE diff, int area, int quest_id) =>
    [
        .. Values
            .Where(row => row.IsRunning && Tables.CampaignTarget.CheckCampaignEnable(row.id, quest_type, diff, area, quest_id))
            .OrderBy(row => row.sort_id),
    ];

    public bool GetEnableCampaign() => First(0, static (row, _) => row.IsRunning) != null;

    /// <summary>The factor for a quest. Campaigns don't add up: the first one counts.</summary>
    public float GetMagQuest(Id.CAMPAIGN_TYPES type, int quest_id) => First((type, quest_id), static (row, key) =>
    {
        if (row.type != key.type || !row.IsRunning)
        {
            return false;
        }
        var quest = row.Tables.Quest[key.quest_id];
        var quest_type = row.Tables.QuestArea[quest.area].type;
        return row.Tables.CampaignTarget.CheckCampaignEnable(row.id, quest_type, quest.difficulty, quest.area, key.quest_id);
    })?.mag ?? 1;

    /// <summary>The factor for an area, whatever the difficulty.</summary>
    public float GetMagArea(Id.CAMPAIGN_TYPES type, int area) => First((type, area), static (row, key) =>
        row.type == key.type && row.IsRunning && row.Tables.CampaignTarget.CheckCampaignEnable(
            row.id, row.Tables.QuestArea[key.area].type, Id.DIFFICULTY_TYPE.UNDEFINE, key.area, MasterCampaignTarget.ANY))?.mag ?? 1;

    public float GetMagStaminaRecoverCost() => StaminaRecover?.mag ?? 1;

    public bool IsStaminaRecoverCostActive() => StaminaRecover != null;

    private Items? StaminaRecover => First(0, static (row, _) => row.type == Id.CAMPAIGN_TYPES.STAMINA_RECOVER && row.IsRunning);
}
