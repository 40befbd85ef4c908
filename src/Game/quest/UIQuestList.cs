using QxUtil;

/// <summary>A list that leads to quests: areas, stages or banners, and the campaigns that touch them.</summary>
public abstract class UIQuestList : UITitledList
{
    public override bool Ready => campaign_icons_ is { Ready: true } && base.Ready;

    protected CampaignIcons? campaign_icons_ { get; private set; }

    public override void Load()
    {
        base.Load();
        campaign_icons_ = new CampaignIcons();
    }

    public override void Delete()
    {
        base.Delete();
        campaign_icons_?.Delete();
        campaign_icons_ = null;
    }

    /// <summary>Offers to read what a place begins with; declined, it counts as read. The story leads back to <paramref name="screen"/>.</summary>
    protected static void OfferStory(int story, Home.SubScene screen, Action on_declined)
        => StoryOffer.Ask(story, () => CallApi.ApiStoryAfterRead(story, on_declined), () => StoryOffer.Read(story, screen));

    /// <summary>To the quest of a tapped cell; false when it is locked.</summary>
    protected static bool OpenStage(QuestElement cell)
    {
        if (cell.Lock)
        {
            Refuse(cell.Quest.GetUnLockText);
            return false;
        }
        QuestPlace.Choose(cell.Quest);
        Go(Home.SubScene.StageDetail);
        return true;
    }

    /// <summary>Begins where the player left off: at the first quest that is open and not won, else at the first one that isn't locked.</summary>
    protected void ScrollToNext(bool center)
    {
        var cells = scroll_.ElmList.Cast<QuestElement>().ToList();
        var index = cells.FindIndex(static cell => cell.Next);
        index = index >= 0 ? index : cells.FindIndex(static cell => !cell.Lock);
        scroll_.SetScrollPosition(index >= 0 ? index : cells.Count - 1, center);
    }
}
