using QxUtil;
using static Home.SubScene;

/// <summary>The screens of one monthly event: its painting behind them, its name above, and the ways to all that belongs to it.</summary>
public abstract class UIMonthlyEvent : UIQuestList
{
    private Qx.AePlayer ae_painting_ = null!;       // behind the event's own picture

    /// <summary>The event that is shown, as it was when the screen opened.</summary>
    protected MonthlyEvent Event { get; private set; } = null!;

    protected abstract int EventId { get; }

    protected abstract Id.Ae Animation { get; }

    protected abstract Home.SubScene Exchange { get; }

    private protected abstract Layers Common { get; }

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Events);
        ae_ = Part(Animation);
        ae_title_ = TitlePart(Id.Ae.TitleText, AeId.TitleText.BackButton);
        ae_painting_ = Part(Id.Ae.EventTopBg);
        ae_bg_ = Part(Id.Ae.EventTopObj);
    }

    public override void DispIn()
    {
        base.DispIn();
        Event = MonthlyEvent.Find(MasterData.Event[EventId])!;
        ae_title_[AeId.TitleText.TextTitle].String = Event.Row.name;
        ae_painting_.Play();
        Event.Paint(ae_bg_);
    }

    public override void DispStop()
    {
        base.DispStop();
        ae_painting_.Stop();
    }

    public override void Disp()
    {
        if (Ready)
        {
            using var layer = Qx.Graphic.On(Qx.Layer.BACK);
            ae_painting_.Disp();
        }
        base.Disp();
    }

    /// <summary>Fills what all these screens show.</summary>
    /// <param name="areas">Whose campaigns appear.</param>
    protected void ShowCommon(int[] areas)
    {
        var campaigns = areas.SelectMany(static area => MasterData.Campaign.GetEnableCampaignList(Id.QUEST_TYPE.EVENT, Id.DIFFICULTY_TYPE.UNDEFINE, area, -1));
        campaign_icons_.Set(ae_, Common.Campaigns, [.. campaigns.Distinct()]);
        ae_[Common.Period].String = GameUtil.Text(Id.SYSTEM_TEXT.EVENT_TERMS_TEXT, Event.Term);
        ShowItem(Common.TradeIcon, Common.TradeCount, Event.TradeItem);
        ShowItem(Common.ForceIcon, Common.ForceCount, Event.ForceItem);
    }

    protected static string GetBossText(int area)
        => GameUtil.Text(Id.SYSTEM_TEXT.EVENT_EARLY_BOSS_COUNT, UserData.Quest.GetBossAreaClearCount(area).ToComma());

    /// <summary>The buttons that all these screens have.</summary>
    protected void TapCommon()
    {
        if (ae_[Common.Story].Tap)
        {
            UserData.Novel.ChapterId = MasterData.NovelChapters.GetEventChapter(EventId);
            Go(StoryEvent);
        }
        else if (ae_[Common.Exchange].Tap)
        {
            Go(Exchange);
        }
        else if (ae_[Common.Mission].Tap)
        {
            Go(MissionEvent);
        }
        else if (ae_[Common.Help].Tap)
        {
            OpenHelp();
        }
        else if (campaign_icons_.Tap)
        {
            campaign_icons_.OpenPop();
        }
    }

    private void ShowItem(int icon, int count, int item)
    {
        if (MasterData.Items.Find(item) is { } row)
        {
            IconUtil.IconTaskSet(ae_[icon], Loader.Atlas.LoadAsync(row.Icon), false);
            ae_[count].String = UserData.Item.GetQuantity(item).ToComma();
        }
    }

    private protected sealed record Layers(
        int Story, int Exchange, int Mission, int Help, int Period, int TradeIcon, int TradeCount, int ForceIcon, int ForceCount, int[] Campaigns);
}
