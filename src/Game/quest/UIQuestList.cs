/// <summary>A list that leads to quests: areas, stages or banners, and the campaigns that touch them.</summary>
public abstract class UIQuestList : UITitledList
{
    protected CampaignIcons campaign_icons_ { get; private set; } = null!;

    public override void Load()
    {
        base.Load();
        campaign_icons_ = Own(new CampaignIcons());
    }

    public override void UpdateMain()
    {
        base.UpdateMain();
        campaign_icons_?.UpdateMain();
    }

    /// <summary>To the quest of a tapped cell, unless it is locked.</summary>
    protected static void OpenStage(QuestElement cell)
    {
        if (cell.Lock)
        {
            Refuse(cell.Quest.GetUnLockText);
            return;
        }
        QuestPlace.Choose(cell.Quest);
        Go(Home.SubScene.StageDetail);
    }

    /// <summary>The newest quest on top; the list begins where the player left off: at the first that is open and not won, else at the first that isn't locked.</summary>
    protected void FillStages(IEnumerable<MasterQuest.Items> quests, Func<MasterQuest.Items, QuestElement> cell, bool center = true)
    {
        var cells = quests.OrderByDescending(static quest => quest.id).Select(cell).ToList();
        var index = cells.FindIndex(static cell => cell.Next);
        index = index >= 0 ? index : cells.FindIndex(static cell => !cell.Lock);
        Fill(cells, index >= 0 ? index : cells.Count - 1, center);
    }
}
