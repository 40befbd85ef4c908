using static AtlasId.Story;
using static SortUtil;
using Main = AeId.StoryChara;

/// <summary>The chapters of the people whose cards the player has, in an order of the player's choice, perhaps only those with something unread.</summary>
public sealed class UIStoryChara : UIStoryList
{
    private const eList LIST = eList.CharaStoryList;

    private bool unread_;

    protected override Home.SubScene Screen => Home.SubScene.StoryChara;

    protected override string ListName => "StoryCharaList";

    protected override Id.Ae Panel => Id.Ae.StoryChara;

    protected override int TextNoItem => Main.TextNoItem;

    public override void Load()
    {
        base.Load();
        ae_title_ = Part(Id.Ae.StoryCharaTitle);
    }

    protected override IEnumerable<StoryListElement> GetCells() => chapter_ < 1
        ? CharaStorySort(GetData(LIST)).Select(static chapter => new StoryListElement(chapter, true))
        : GetStories(story => story.Md.chapter == chapter_ && (!unread_ || story.IsUnRead));

    protected override void Build()
    {
        ShowChoice();
        base.Build();
    }

    protected override void TapMore()
    {
        if (ae_[Main.SortButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new DialogSortCharaStory(LIST, Build, null);
        }
        else if (ae_[Main.AllButton].Tap)
        {
            Choose(false);
        }
        else if (ae_[Main.UnreadButton].Tap)
        {
            Choose(true);
        }
    }

    private void Choose(bool unread)
    {
        Sound.Se.Play(unread == unread_ ? Id.Se.SE_004_Tap : Id.Se.SE_002_Decision);
        if (unread == unread_)
        {
            return;
        }
        var sort = GetData(LIST);
        sort.Filter ^= 1 << (int)eFilterType.UnRead;
        Update(sort);
        Build();
    }

    private void ShowChoice()
    {
        var sort = GetData(LIST);
        unread_ = sort.Has(eFilterType.UnRead);
        ae_[Main.TextSort].String = GetSortText(sort.SortType);
        ae_[Main.UnreadButton].Texture = atlas_[unread_ ? BtnUnreadAct : BtnUnread];
        ae_[Main.AllButton].Texture = atlas_[unread_ ? BtnAll : BtnAllAct];
    }
}
