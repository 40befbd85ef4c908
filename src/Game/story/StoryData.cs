/// <summary>A story that the server has opened to the player.</summary>
public sealed class StoryData(int id, bool is_rcvd, bool is_lock, bool is_enable) : HoldDataBase
{
    public int MdId => Md.id;

    public MasterNovelStories.Items Md { get; } = MasterData.NovelStories[id];

    /// <summary>Watched to the end, its reward received.</summary>
    public bool IsRcvd { get; set; } = is_rcvd;

    /// <summary>Held back until its unlocking was shown.</summary>
    public bool IsLock { get; set; } = is_lock;

    public bool IsEnable { get; set; } = is_enable;

    public bool IsUnRead => !IsRcvd && !IsLock;

    /// <summary>The story gives such a reward, itself or in a set.</summary>
    public bool ExistRewardItemType(Id.ITEM_TYPES type) => FindReward(type) != null;

    /// <summary>What the story gives of this type, itself or in a set; null for nothing.</summary>
    public int? FindReward(Id.ITEM_TYPES type) => Md.item_type_id == (int)type ? Md.item_id
        : Md.item_type_id != (int)Id.ITEM_TYPES.ITEM_SET ? null
        : MasterData.ItemSetContents.Values.FirstOrDefault(row => row.item_set_id == Md.item_id && row.item_type_id == (int)type)?.item_id;
}
