using Main = AeId.StoryMain;

/// <summary>Stories in chapters. The title names the kind, and inside a chapter the chapter.</summary>
public abstract class UIStoryGeneral : UIStoryList
{
    private Qx.AePlayer ae_title_type_ = null!;
    private Qx.AePlayer ae_title_chapter_ = null!;
    private Qx.AePlayer? ae_title_old_;     // makes room for the other one

    protected abstract Id.STORY_TYPE StoryType { get; }

    protected abstract Id.Ae AeIdTitle { get; }

    protected override Qx.AePlayer Title => chapter_ < 1 ? ae_title_type_ : ae_title_chapter_;

    public override void Load()
    {
        base.Load();
        ae_title_ = ae_title_type_ = Part(AeIdTitle);
        ae_title_chapter_ = Part(Id.Ae.StoryChapterTitle);
    }

    public override void Delete()
    {
        base.Delete();
        ae_title_old_ = null;
    }

    public override void DispIn()
    {
        base.DispIn();
        ae_[Main.QuestButton].Visible = StoryType == Id.STORY_TYPE.MAIN;
        ae_[Main.EventButton].Visible = StoryType == Id.STORY_TYPE.EVENT;
    }

    public override void DispOut()
    {
        base.DispOut();
        if (ae_title_old_ != null && ae_title_old_ != ae_title_)
        {
            ae_title_.Stop();      // never came
        }
    }

    public override void DispStop()
    {
        base.DispStop();
        ae_title_old_?.Stop();
        ae_title_old_ = null;
    }

    public override void Disp()
    {
        base.Disp();
        if (ae_title_old_ != ae_title_)     // it may be wanted again before it is gone
        {
            ae_title_old_?.Disp();
        }
    }

    protected override void UpdateUI()
    {
        if (ae_title_old_ is { EndFrame: true })
        {
            ae_title_old_.Stop();
            ae_title_old_ = null;
            ae_title_.Play("In", "Loop");
        }
        base.UpdateUI();
    }

    protected override IEnumerable<StoryListElement> GetCells() => chapter_ >= 1
        ? GetStories(story => story.Md.chapter == chapter_)
        : UserData.Story.Values.Select(static story => MasterData.NovelChapters[story.Md.chapter]).Distinct()
            .Where(chapter => (Id.STORY_TYPE)chapter.story_type == StoryType).OrderByDescending(static chapter => chapter.sort_id)
            .Select(static chapter => new StoryListElement(chapter.id, true));

    protected override void Build()
    {
        if (chapter_ >= 1)
        {
            ae_title_chapter_[AeId.StoryChapterTitle.TextMain].String = MasterData.NovelChapters[chapter_].name;
        }
        if (ae_title_ != Title)
        {
            if (ae_title_old_ == null)
            {
                ae_title_old_ = ae_title_;
                PlayOut(ae_title_old_);
            }
            ae_title_ = Title;
        }
        base.Build();
    }
}
