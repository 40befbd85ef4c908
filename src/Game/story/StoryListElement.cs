using QxUtil;
using Cell = AeId.StoryListCell;

/// <summary>A chapter or a story in a list, with its lock, its mark while it is unread and what reading it gives.</summary>
public sealed class StoryListElement(int id, bool chapter) : ElementBase
{
    private const int REWARD = 0, CHARA = 1;     // the players within a cell

    public bool IsChapter => chapter;

    /// <summary>As the cell showed it last.</summary>
    public bool IsLock { get; private set; }

    public override int MdId => id;

    public override bool Tap => Ready && Ae[Cell.ListSize].Tap;

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        var (reward, chara) = (ae_elm.ChildAe![REWARD], ae_elm.ChildAe[CHARA]);
        (Ae[Cell.IconReward].AePlayer, Ae[Cell.IconChara].AePlayer) = (reward, chara);
        reward.Stop();
        chara.Stop();
        if (chapter)
        {
            FillChapter(chara);
        }
        else
        {
            FillStory(UserData.Story[id], reward);
        }
        Ae[Cell.Lock].Visible = Ae[Cell.LockBlack].Visible = IsLock;
    }

    private void FillChapter(Qx.AePlayer icon)
    {
        var row = MasterData.NovelChapters[id];
        IsLock = !UserData.Story.Values.Any(story => story.Md.chapter == id);
        SetText(row.name, MasterData.NovelStories.Values.FirstOrDefault(story => story.chapter == id)?.cond_text);
        Ae[Cell.Badge].Visible = UserData.Story.GetUnReadCount(id) > 0;
        Ae[Cell.StateUp].Visible = false;
        if ((Id.STORY_TYPE)row.story_type == Id.STORY_TYPE.CHARA)
        {
            icon.Play();
            IconUtil.SetCardMdIcon(icon, AeElement!.ChildAtlas![CHARA], row.param1);
        }
    }

    private void FillStory(StoryData story, Qx.AePlayer icon)
    {
        var row = story.Md;
        IsLock = story.IsLock;
        SetText(row.name, row.cond_text);
        Ae[Cell.Badge].Visible = story.IsUnRead;
        Ae[Cell.StateUp].Visible = !story.IsRcvd && story.ExistRewardItemType(Id.ITEM_TYPES.STATUS_UP);
        if (!story.IsRcvd && row.item_type_id > 0 && (Id.ITEM_TYPES)row.item_type_id != Id.ITEM_TYPES.STATUS_UP)
        {
            icon.Play();
            IconUtil.SetRewardIcon(icon, AeElement!.ChildAtlas![REWARD], row.item_type_id, row.item_id, row.item_quantity);
        }
    }

    private void SetText(string name, string? condition) => Ae[Cell.TextList].String = IsLock ? $"{name}\n{condition}" : name;
}
