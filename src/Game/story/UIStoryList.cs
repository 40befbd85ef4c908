using QxUtil;
using static Id.SYSTEM_TEXT;
using Main = AeId.StoryMain;

/// <summary>A list of stories, perhaps behind one of their chapters; the newest are on top. A story that was read leads back to its list.</summary>
public abstract class UIStoryList : UITitledList
{
    private const int ROWS = 5;

    protected enum State
    {
        NONE,       // a window is open, or another screen comes
        START,
        MAIN,
    }

    protected State state_ { get; set; }

    /// <summary>The open chapter; below 1 there is none.</summary>
    protected int chapter_ { get; set; }

    protected abstract Home.SubScene Screen { get; }

    protected abstract string ListName { get; }

    protected virtual Id.Ae Panel => Id.Ae.StoryMain;

    protected virtual int TextNoItem => Main.TextNoItem;

    public override void Load()
    {
        base.Load();
        scroll_ = List<AeScrollView>(ListName);
        atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.Story);
        ae_ = Part(Panel);
    }

    public override void Init()
    {
        ae_[TextNoItem].String = MasterData.TextSystem[STORY_NO_ITEM];
        ae_.UpdatePos();
        var (size, icon) = (ae_[Main.ListSize], Loader.Atlas.LoadAsync(Id.Atlas.Icon));
        scroll_.Init(
            ae_, Main.ListArea, Id.Ae.StoryListCell, [atlas_, Loader.Atlas.LoadAsync(Id.Atlas.Com)], size.W, size.H, ROWS, 1, Main.ScrollBarArea,
            [Id.Ae.IconItem096, Id.Ae.IconChara128], [icon, icon]);
        scroll_.IsAeAnimation = true;
    }

    public override void DispIn()
    {
        chapter_ = UserData.Novel.ChapterId;
        base.DispIn();
        ae_[TextNoItem].Visible = false;
        state_ = State.START;
    }

    public override void DispOut()
    {
        base.DispOut();
        ae_[TextNoItem].Visible = false;
    }

    protected override void UpdateUI()
    {
        scroll_.Pause = state_ != State.MAIN;
        switch (state_)
        {
            case State.START when scroll_.Ready:
                Build();
                scroll_.Show();
                state_ = State.MAIN;
                break;
            case State.MAIN when ae_title_.Active && ae_title_[AeId.StoryMainTitle.BackButton].Tap:
                Leave();
                break;
            case State.MAIN when scroll_.FindTap() is StoryListElement cell:
                Open(cell);
                break;
            case State.MAIN:
                TapMore();
                break;
        }
    }

    /// <summary>What else can be touched.</summary>
    protected virtual void TapMore() { }

    protected abstract IEnumerable<StoryListElement> GetCells();

    /// <summary>The player's stories of one kind, the newest first.</summary>
    protected static IEnumerable<StoryListElement> GetStories(Func<StoryData, bool> belongs)
        => UserData.Story.Values.Where(belongs).OrderByDescending(static story => story.Md.sort_id).Select(static story => new StoryListElement(story.MdId, false));

    protected virtual void Build()
    {
        scroll_.Clear();
        foreach (var cell in GetCells())
        {
            scroll_.Add(cell);
        }
        ae_[TextNoItem].Visible = scroll_.ElmList.Count == 0;
        scroll_.ResetScrollPosition();
    }

    private void Leave()
    {
        Sound.Se.Play(Id.Se.SE_003_Cancel);
        if (chapter_ < 1)
        {
            state_ = State.NONE;
            Qx.SceneManager.BaseScene.Back();
            return;
        }
        chapter_ = -1;
        Build();
    }

    private void Open(StoryListElement cell)
    {
        if (cell.IsLock)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            return;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        if (cell.IsChapter)
        {
            chapter_ = cell.MdId;
            Build();
            return;
        }
        var story = MasterData.NovelStories[cell.MdId];
        UserData.Novel.ChapterId = story.chapter;
        state_ = State.NONE;
        Popup.YesNoWindow.Create(MasterData.TextSystem[COMMON_CONFIRM_CAPTION], GameUtil.Text(STORY_READ, story.name), () => state_ = State.MAIN, () => StoryOffer.Read(story.id, Screen));
    }
}
