/// <summary>Where a monthly event begins. After its end the ways into battle are closed; story and rewards stay.</summary>
public abstract class UIEventTop : UIMonthlyEvent
{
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
        Setup();
        if (Event.Row.Start > UpdateTime)
        {
            UpdateTime = GameUtil.NowTime;
            UserData.Quest.IsUpdate = true;
            Refresh(true, () => CallApi.ApiStoryList(CheckStory));
        }
        else
        {
            Refresh(false, CheckStory);
        }
    }

    /// <summary>Asks for what the event has changed.</summary>
    protected virtual void Refresh(bool is_new, Action on_end)
    {
        if (is_new)
        {
            CallApi.ApiGetOpenedQuest(false, on_end);
        }
        else
        {
            on_end();
        }
    }

    protected virtual void Setup()
    {
        ShowCommon(Event.Areas);
        var is_over = !Event.Row.IsActive;
        foreach (var way in Ways)
        {
            ae_[way.Hold].Visible = is_over;
        }
        IconUtil.IconTaskSet(ae_[Top.Telop], Loader.Atlas.LoadAsync(Event.Telop), false);
        ae_[Top.TradeTerm].String = is_over ? MasterData.EventSchedule[Event.TradeSchedule].TermText(2) : "";
    }

    protected override void UpdateUI()
    {
        switch (state_)
        {
            case State.StoryCheck when !LoaderScreen.IsBusy && !Network.System.Active:
                if (MasterData.NovelStories.GetStoryIdByEvent(EventId) is > 0 and var story)
                {
                    state_ = State.None;
                    OfferStory(story, Screen, OnEnd);
                }
                else
                {
                    state_ = State.Main;
                }
                break;
            case State.Main when !UserData.Flags[Tutorial]:
                state_ = State.None;
                _ = new TutorialDialogFlow(Tutorial, OnEnd);
                break;
            case State.Main when FindWay() is { } way:
                way.Enter();
                break;
            case State.Main:
                TapCommon();
                break;
        }
        campaign_icons_!.UpdateMain();
    }

    private void CheckStory() => state_ = State.StoryCheck;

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
    private protected sealed record TopLayers(int Telop, int TradeTerm);
}
