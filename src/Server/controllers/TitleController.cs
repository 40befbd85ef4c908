using Network;

namespace Server;

/// <summary>Titles and stickers.</summary>
public static class TitleController
{
    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiUserTitleList.SendData, ApiUserTitleList.ResultData>(ApiUserTitleList.method, static (call, _) => new() { titles = [.. call.Account.titles] });
        endpoints.On<ApiTitleChange.SendData, ApiTitleChange.ResultData>(ApiTitleChange.method, static (call, send) =>
        {
            int[] titles = [send.title_id1, send.title_id2, send.title_id3];
            call.Account.title_ids = Array.TrueForAll(titles, id => id == 0 || call.Account.titles.Exists(title => title.title_id == id))
                ? titles
                : throw new Forgery("TITLE");
            call.Account.deeds.Add(Id.FLAGS.TUTORIAL_MISSION_TITLE);
            return new();
        });
        endpoints.On<ApiTitleNewFlagDown.SendData, ApiTitleNewFlagDown.ResultData>(ApiTitleNewFlagDown.method, static (call, send) =>
        {
            call.Account.titles.FindAll(title => (send.title_uids ?? []).Contains(title.uid)).ForEach(static title => title.is_new = false);
            return new();
        });
        endpoints.On<ApiUserStampList.SendData, ApiUserStampList.ResultData>(ApiUserStampList.method, static (call, _) => new() { stamps = [.. call.Account.stamps] });
        endpoints.On<ApiStampNewFlagDown.SendData, ApiStampNewFlagDown.ResultData>(ApiStampNewFlagDown.method, static (call, send) =>
        {
            call.Account.stamps.FindAll(stamp => (send.stamp_uids ?? []).Contains(stamp.uid)).ForEach(static stamp => stamp.is_new = false);
            return new();
        });
    }
}
