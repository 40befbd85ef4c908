/// <summary>The stories open to the player, by id.</summary>
public sealed class StoryDataList : HoldDataListBase<StoryData>
{
    /// <summary>A held story was completed, or only unlocked.</summary>
    public void SetData(int id, bool rcvd)
    {
        if (dic_.TryGetValue(id, out var story))
        {
            (story.IsRcvd, story.IsLock) = (rcvd, false);
        }
    }

    public void SetData(Network.ApiPlayedStoryList.StoryResultData[]? res)
    {
        foreach (var record in res ?? [])
        {
            Open(record.id, record.played, false);
        }
    }

    public void SetData(int[]? res)
    {
        foreach (var id in res ?? [])
        {
            Open(id, false, false);
        }
    }

    /// <summary>Newly opened stories. Those that an announcement opens stay locked until it was shown.</summary>
    public void SetEnable(int[]? res)
    {
        foreach (var id in res ?? [])
        {
            Open(id, false, MasterData.NovelStories.ContainsKey(id) && (Id.STORY_CONDITION)MasterData.NovelStories[id].cond is
                Id.STORY_CONDITION.AREA_START or Id.STORY_CONDITION.QUEST_START or Id.STORY_CONDITION.QUEST_END or Id.STORY_CONDITION.BOSS_START
                or Id.STORY_CONDITION.PLAYER_LEVEL or Id.STORY_CONDITION.CHARA_RELIABILITY or Id.STORY_CONDITION.EVENT_START);
        }
    }

    public void RemoveLock(int id)
    {
        if (dic_.TryGetValue(id, out var story))
        {
            story.IsLock = false;
        }
    }

    public int GetUnReadCount(int chapter) => dic_.Values.Count(story => story.IsUnRead && story.Md.chapter == chapter);

    public int GetUnReadCount(Id.STORY_TYPE type)
        => dic_.Values.Count(story => story.IsUnRead && (Id.STORY_TYPE)MasterData.NovelChapters[story.Md.chapter].story_type == type);

    public int GetUnReadCount() => dic_.Values.Count(static story => story.IsUnRead);

    /// <summary>
    /// A story that this master data does not know yet is left out. One that is told again, as every visit of an event does, stays read and unlocked.
    /// </summary>
    private void Open(int id, bool is_rcvd, bool is_lock)
    {
        if (MasterData.NovelStories.ContainsKey(id))
        {
            var held = dic_.GetValueOrDefault(id);
            AddOw(id, new StoryData(id, is_rcvd || held is { IsRcvd: true }, is_lock && held is not { IsLock: false }, true));
        }
    }
}
