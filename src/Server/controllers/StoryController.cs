using Network;

namespace Server;

public static class StoryController
{
    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiStoryList.SendData, ApiStoryList.ResultData>(ApiStoryList.method, static (call, _) => new() { story_ids = Progress.Stories(call) });
        endpoints.On<ApiPlayedStoryList.SendData, ApiPlayedStoryList.ResultData>(ApiPlayedStoryList.method, static (call, _) => new() { story_datas = [.. call.Account.stories] });
        endpoints.On<ApiStoryAfterRead.SendData, ApiStoryAfterRead.ResultData>(ApiStoryAfterRead.method, static (call, send) =>
        {
            Find(call, send.story_id);
            return new();
        });
        endpoints.On<ApiStoryComplete.SendData, ApiStoryComplete.ResultData>(ApiStoryComplete.method, Complete);
    }

    /// <summary>Sent again after every login for the first stories: the reward is given once.</summary>
    private static ApiStoryComplete.ResultData Complete(Call call, ApiStoryComplete.SendData send)
    {
        var story = Find(call, send.story_id);
        if (story.played)
        {
            return new();
        }
        story.played = true;
        var row = call.Tables.NovelStories[story.id];
        var receipt = call.Receipt();
        foreach (var (type, id, quantity) in receipt.PartsOf(row.item_type_id, row.item_id, row.item_quantity).Where(static part => part.Type > 0 && part.Quantity > 0))
        {
            if (type == (int)Id.ITEM_TYPES.STATUS_UP || IsPrologue(call, row.id))
            {
                receipt.Give(type, id, quantity, row.name);
            }
            else
            {
                receipt.Send(type, id, quantity, row.name);     // the story's end tells what waits in the present box, and nothing else
            }
        }
        return new() { reward = receipt.Data };
    }

    /// <summary>Whoever comes from there is in the middle of other beginnings.</summary>
    private static bool IsPrologue(Call call, int story) => story == call.Rules[Id.CONSTANTS.TUTORIAL_STORY1] || story == call.Rules[Id.CONSTANTS.TUTORIAL_STORY2];

    // An open story; from now on it is known to the player.
    private static ApiPlayedStoryList.StoryResultData Find(Call call, int id)
    {
        var story = call.Account.stories.Find(story => story.id == id);
        if (story == null)
        {
            var row = call.Tables.NovelStories.Find(id) ?? throw new Forgery("STORY");
            if (!Progress.IsOpen(call, row))
            {
                throw row.cond == (int)Id.STORY_CONDITION.EVENT_START ? call.Over("STORY") : new Forgery("STORY");
            }
            call.Account.stories.Add(story = new() { id = id });
        }
        return story;
    }
}
