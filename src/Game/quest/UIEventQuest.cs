using QxUtil;

/// <summary>The quests of a monthly event, the newest one on top.</summary>
public abstract class UIEventQuest : UIMonthlyEvent
{
    private const int ROWS = 7;

    private bool is_checking_;      // what has opened is still to be announced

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
        is_checking_ = true;
        CallApi.ApiGetOpenedQuest(false, Setup);
    }

    protected virtual void Setup()
    {
        ShowCommon([Area]);
        FillStages(MasterData.Quest.Values.Where(quest => quest.area == Area), static quest => new StageElementEvent(quest));
    }

    /// <summary>Whether a button was tapped that only this event has.</summary>
    protected abstract bool TapOwn();

    protected override void UpdateUI()
    {
        if (is_checking_ && scroll_.Visible)
        {
            is_checking_ = false;
            Celebrate();
        }
        else if (scroll_.FindTap() is StageElementEvent cell)
        {
            OpenStage(cell);
        }
        else if (!TapOwn())
        {
            TapCommon();
        }
    }

    /// <summary>One opening after the other.</summary>
    private void Celebrate()
    {
        if (UserData.Flags.EventTriggerCheck(Event.Areas) is > 0 and var flag)
        {
            _ = new DialogPleasure(DialogPleasure.Type.Difficulty, () => Popup.OkWindow.Create(
                MasterData.TextSystem[Opening.Title], MasterData.TextSystem[Opening.Text], () => UserData.Flags.Complete(flag, () => is_checking_ = true)));
        }
    }

    private protected sealed record ListLayers(int Area, int Size, int Bar, int Mask, int TradeLabel, int ForceLabel);
}
