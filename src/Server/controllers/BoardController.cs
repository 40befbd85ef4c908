using Network;

namespace Server;

/// <summary>The board of the player's club.</summary>
public static class BoardController
{
    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiBbsPageLoad.SendData, ApiBbsPageLoad.ResultData>(ApiBbsPageLoad.method, static (call, send) => new() { bbs = Page(call, Visit(call), send.page) });
        endpoints.On<ApiBbsReload.SendData, ApiBbsReload.ResultData>(ApiBbsReload.method, static (call, send) =>
        {
            var club = Visit(call);
            return new() { count = club.posts.Count, bbs = send.last_id == 0 ? Page(call, club, 0) : Show(call, club.posts.Where(post => post.data.id > send.last_id)) };
        });
        endpoints.On<ApiBbsPost.SendData, ApiBbsPost.ResultData>(ApiBbsPost.method, static (call, send) =>
        {
            var text = !Names.IsEmpty(send.text) && Names.IsReadable(send.text, ApiBbsPost.TEXT_MAX) ? send.text : throw new Forgery("TEXT");
            Post(call, Api.BbsPostType.TEXT, text, 0);
            return new();
        });
        endpoints.On<ApiBbsStamp.SendData, ApiBbsStamp.ResultData>(ApiBbsStamp.method, static (call, send) =>
        {
            Post(call, Api.BbsPostType.STAMP, null, call.Account.stamps.Exists(stamp => stamp.stamp_id == send.stamp_id) ? send.stamp_id : throw new Forgery("STAMP"));
            return new();
        });
        endpoints.On<ApiBbsStar.SendData, ApiBbsStar.ResultData>(ApiBbsStar.method, static (call, send) => new() { star = Mark(call, send.post_id, static post => post.stars) });
        endpoints.On<ApiBbsPostReport.SendData, ApiBbsPostReport.ResultData>(ApiBbsPostReport.method, static (call, send) =>
        {
            Mark(call, send.post_id, static post => post.reports);
            return new();
        });
        endpoints.On<ApiBbsMute.SendData, ApiBbsMute.ResultData>(ApiBbsMute.method, static (call, send) =>
        {
            call.Account.mutes.TryAdd(send.user_id != call.Account.uid && call.Player(send.user_id) != null ? send.user_id : throw new Forgery("PLAYER"), call.Now);
            return new();
        });
        endpoints.On<ApiBbsMuteCancel.SendData, ApiBbsMuteCancel.ResultData>(ApiBbsMuteCancel.method, static (call, send) =>
        {
            call.Account.mutes.Remove(send.user_id);
            return new();
        });
        endpoints.On<ApiBbsMuteDetailList.SendData, ApiBbsMuteDetailList.ResultData>(ApiBbsMuteDetailList.method, static (call, _) => new()
        {
            mutes =
            [
                .. call.Account.mutes.Where(mute => call.Player(mute.Key) != null)
                    .Select(mute => Profiles.Fill(call, call.Player(mute.Key)!, new ApiBbsMuteDetailList.MuteOtherUserResultData { mute_at = Rules.Text(mute.Value) })),
            ],
        });
    }

    public static Api.CommonBbsPostResultData[] Page(Call call, Club club, int page)
    {
        var size = call.Rules[Id.CONSTANTS.BBS_PAGE_COUNT];
        return page < 0 ? [] : Show(call, club.posts.AsEnumerable().Reverse().Skip((int)Math.Min(int.MaxValue, (long)page * size)).Take(size).Reverse());
    }

    /// <summary>Whoever looks at the board has read it. The overview of the club doesn't count: it comes with every login.</summary>
    private static Club Visit(Call call)
    {
        var club = Membership.Own(call);
        ClubLife.Live(call, club);
        call.Account.last_post_id = club.posts is [.., var newest] ? newest.data.id : 0;
        return club;
    }

    private static Api.CommonBbsPostResultData[] Show(Call call, IEnumerable<Club.Post> posts)
    {
        var shown = posts.ToList();
        foreach (var post in shown)
        {
            (post.data.star, post.data.star_checked) = (post.stars.Count, post.stars.Contains(call.Account.uid));
        }
        return [.. shown.Select(static post => post.data)];
    }

    private static void Post(Call call, Api.BbsPostType type, string? text, int param)
    {
        var club = Visit(call);
        call.Account.last_post_id = club.Add(call.Store, call.Account, type, text, param, call.Now).data.id;
        call.Missions.Count(MissionCondition.POST);
    }

    private static int Mark(Call call, long id, Func<Club.Post, HashSet<long>> marks)
    {
        var club = Membership.Own(call);
        var post = club.posts.Find(post => post.data.id == id && post.data.user_id != call.Account.uid) ?? throw call.Refuse("POST", Id.SYSTEM_TEXT.SERVER_POST_GONE);
        marks(post).Add(call.Account.uid);
        return marks(post).Count;
    }
}
