using QxUtil;

/// <summary>The quests of a monthly event, the newest one on top.</summary>
public abstract class UIEventQuest : UIMonthlyEvent
{
    private const int ROWS = 7;

    private int flag_id_;

    protected abstract Home.SubScene Screen { get; }

    /// <summary>Whose quests are listed.</summary>
    protected virtual int Area => Event.Areas[0];

    protected abstract string ListName { get; }

    private protected abstract ListLayers List { get; }

    /// <summary>Announces quests that have opened.</summary>
    private protected abstract (Id.SYSTEM_TEXT Title, Id.SYSTEM_TEXT Text) Opening { get; }

    public override void Load()
    {
        base.Load();
        scroll_ = List<AeScrollView>(ListName);
    }

    public override void Init()
    {
        ae_.UpdatePos();
        var size = ae_[List.Size];
        scroll_.Init(
            ae_, List.Area, Id.Ae.StageSheet, atlas_, size.W, size.H, ROWS, 1, List.Bar,
            [Id.Ae.IconItem128, Id.Ae.NewStageSheet], [Loader.Atlas.LoadAsync(Id.Atlas.Icon), atlas_], List.Mask);
        ae_[List.TradeLabel].String = ae_[List.ForceLabel].String = MasterData.TextSystem[Id.SYSTEM_TEXT.EVENT_MID_HAVE];
    }

    public override void DispIn()
    {
        base.DispIn();
        CallApi.ApiGetOpenedQuest(false, Setup);
    }

    protected virtual void Setup()
    {
        ShowCommon([Area]);
        scroll_.Visible = false;
        scroll_.Clear();
        foreach (var quest in MasterData.Quest.Values.Where(quest => quest.area == Area).OrderByDescending(static quest => quest.id))
        {
            scroll_.Add(new StageElementEvent(quest));
        }
        state_ = State.Reload;
    }

    /// <summary>Whether a button was tapped that only this event has.</summary>
    protected abstract bool TapOwn();

    protected override void UpdateUI()
    {
        switch (state_)
        {
            case State.Reload when scroll_.Ready:
                ScrollToNext(true);
                scroll_.Show();
                state_ = State.Trigger;
                break;
            case State.Trigger:
                Celebrate();
                break;
            case State.Main when TapOwn():
                break;
            case State.Main when scroll_.FindTap() is StageElementEvent cell:
                state_ = OpenStage(cell) ? State.None : State.Main;
                break;
            case State.Main:
                TapCommon();
                break;
        }
        campaign_icons_!.UpdateMain();
    }

    /// <summary>One opening after the other; then the screen takes taps.</summary>
    private void Celebrate()
    {
        flag_id_ = UserData.Flags.EventTriggerCheck(Event.Areas);
        if (flag_id_ < 1)
        {
            state_ = State.Main;
            return;
        }
        state_ = State.None;
        _ = new DialogPleasure(DialogPleasure.Type.Difficulty, () => Popup.OkWindow.Create(
            MasterData.TextSystem[Opening.Title], MasterData.TextSystem[Opening.Text],
            () => UserData.Flags.Complete(flag_id_, () => state_ = State.Trigger)));
    }

    private protected sealed record ListLayers(int Area, int Size, int Bar, int Mask, int TradeLabel, int ForceLabel);
}
