using QxUtil;
using static Id.SYSTEM_TEXT;
using Main = AeId.StoryMain;

/// <summary>A list of stories, perhaps behind one of their chapters; the newest are on top. A story that was read leads back to its list.</summary>
public abstract class UIStoryList : UITitledList
{
    /// <summary>The open chapter; below 1 there is none.</summary>
    protected int chapter_;

    protected abstract Home.SubScene Screen { get; }

    protected abstract string ListName { get; }

    protected virtual Id.Ae Panel => Id.Ae.StoryMain;

    protected virtual int TextNoItem => Main.TextNoItem;

    /// <summary>The title that belongs to what is listed.</summary>
    protected virtual Qx.AePlayer Title => ae_title_;

    public override void Load()
    {
        base.Load();
        scroll_ = List<AeScrollView>(ListName);
        atlas_ = Borrow(Id.Atlas.Story);
        ae_ = Part(Panel);
    }

    public override void Init()
    {
        ae_[TextNoItem].String = MasterData.TextSystem[STORY_NO_ITEM];
        var icon = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
        scroll_.Init(
            ae_, Main.ListArea, Main.ScrollBarArea, Main.ListSize, Id.Ae.StoryListCell, [atlas_, Loader.Atlas.LoadAsync(Id.Atlas.Com)],
            (Id.Ae.IconItem096, icon), (Id.Ae.IconChara128, icon));
        scroll_.IsAeAnimation = true;
        scroll_.HasPlaces = true;
    }

    public override void DispIn()
    {
        chapter_ = UserData.Novel.ChapterId;
        ae_title_ = Title;
        base.DispIn();
        Build();
    }

    public override void DispOut()
    {
        base.DispOut();
        ae_[TextNoItem].Visible = false;
    }

    protected override void UpdateUI()
    {
        if (ae_title_.Active && ae_title_[AeId.StoryMainTitle.BackButton].Tap)
        {
            Leave();
        }
        else if (scroll_.FindTap() is StoryListElement cell)
        {
            Open(cell);
        }
        else
        {
            TapMore();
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
        Fill(GetCells());
        ae_[TextNoItem].Visible = scroll_.ElmList.Count == 0;
    }

    protected override void Leave()
    {
        if (chapter_ < 1)
        {
            GoBack();
            return;
        }
        Sound.Se.Play(Id.Se.SE_003_Cancel);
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
        if (cell.IsChapter)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            chapter_ = cell.MdId;
            Build();
            return;
        }
        var story = MasterData.NovelStories[cell.MdId];
        UserData.Novel.ChapterId = story.chapter;       // the story leads back to it
        Ask(COMMON_CONFIRM_CAPTION, GameUtil.Text(STORY_READ, story.name), () => StoryOffer.Read(story.id, Screen));
    }
}
