/// <summary>Where a monthly event begins. After its end the ways into battle are closed; story and rewards stay.</summary>
public abstract class UIEventTop : UIMonthlyEvent
{
    private bool is_arriving_;      // the event's story is still to be offered

    protected override Id.FLAGS? Guide => is_arriving_ ? null : Tutorial;

    protected abstract Id.FLAGS Tutorial { get; }

    /// <summary>When quests and stories were last asked for because of an event.</summary>
    protected abstract DateTime UpdateTime { get; set; }

    protected abstract Home.SubScene Screen { get; }

    private protected abstract TopLayers Top { get; }

    /// <summary>The buttons that are greyed after the event, and what they do.</summary>
    private protected abstract Way[] Ways { get; }

    public override void Init() { }

    public override void DispIn()
    {
        base.DispIn();
        is_arriving_ = true;
        Setup();
        var is_new = Event.Row.Start > UpdateTime;
        if (is_new)
        {
            UpdateTime = GameUtil.NowTime;
            UserData.Quest.IsUpdate = true;
            CallApi.ApiGetOpenedQuest(false);
        }
        Refresh(is_new);
        if (is_new)
        {
            CallApi.ApiStoryList();
        }
    }

    /// <summary>Asks for what else the event has changed.</summary>
    protected virtual void Refresh(bool is_new) { }

    protected virtual void Setup()
    {
        ShowCommon(Event.Areas);
        var is_over = !Event.Row.IsActive;
        foreach (var way in Ways)
        {
            ae_[way.Hold].Visible = is_over;
        }
        IconUtil.IconTaskSet(ae_[Top.Telop], Loader.Atlas.LoadAsync(Event.Telop), false);
        ae_[Top.TradeTag].Visible = is_over;
        ae_[Top.TradeTerm].String = is_over ? MasterData.EventSchedule[Event.TradeSchedule].TermText(2) : "";
    }

    protected override void UpdateUI()
    {
        if (is_arriving_)
        {
            if (!LoaderScreen.IsDisp && !Network.System.Active)
            {
                is_arriving_ = false;
                if (MasterData.NovelStories.GetStoryIdByEvent(EventId) is > 0 and var story)
                {
                    StoryOffer.AskOnce(story, null, () => StoryOffer.Read(story, Screen));
                }
            }
        }
        else if (FindWay() is { } way)
        {
            way.Enter();
        }
        else
        {
            TapCommon();
        }
    }

    private Way? FindWay()
    {
        foreach (var way in Ways)
        {
            if (ae_[way.Button].Tap && !ae_[way.Hold].Visible)
            {
                return way;
            }
        }
        return null;
    }

    private protected sealed record Way(int Button, int Hold, Action Enter);

    /// <param name="Telop">The event's caption.</param>
    /// <param name="TradeTerm">Until when rewards are given, after the event.</param>
    /// <param name="TradeTag">What that is written on.</param>
    private protected sealed record TopLayers(int Telop, int TradeTerm, int TradeTag);
}
