using Network;

/// <summary>What the server answers to a quest that was fought or skipped, on any road, comes into the user data here.</summary>
public static class Victory
{
    /// <summary>A match, with which no quest was won.</summary>
    public static void Take(Api.CommonReceiveResultData? rewards) => Take(0, 0, null, rewards, null, null);

    /// <param name="quest_id">The quest.</param>
    /// <param name="count">How often it was won; 0 for a defeat, which gives back what the server says.</param>
    /// <param name="player">The player's experience.</param>
    /// <param name="rewards">What was given.</param>
    /// <param name="story_ids">Stories that can be read from now on.</param>
    /// <param name="limit">What is left of the quest's attempts.</param>
    public static void Take(
        int quest_id, int count, Api.CommonPlayerExpResultData? player, Api.CommonReceiveResultData? rewards, int[]? story_ids, Api.CommonResultQuestLimitData? limit)
    {
        UserData.SetData(rewards);
        UserData.Player.SetData(player);        // after the rewards: those without stamina drop the reminder that this sets
        UserData.Story.SetEnable(story_ids);
        UserData.Quest.SetData(limit);
        if (count == 0 || quest_id == MasterData.Constants[Id.CONSTANTS.TUTORIAL_STAGE])
        {
            return;
        }
        UserData.Quest.ClearCountAdd(quest_id, count);
        UserData.Quest.IsUpdate = UserData.Treasure.IsUpdate = UserData.Support.IsUpdate = UserData.Club.IsUpdate = true;     // others may have changed with it
    }
}
