using Content;
using Network;
using QxUtil;
using Tests;

namespace Bench.Benchmarks;

/// <summary>A frame of the club's wall while a thousand posts run past. All of them were seen once before.</summary>
internal sealed class ClubBoard : Benchmark
{
    private const int POSTS = 1000;
    private const int FRAMES = 1200;

    public override IReadOnlyList<string> Names => ["club.frame.ms", "club.frame.alloc"];

    public override IEnumerable<Figure> Run()
    {
        using var host = TestHost.Open(64, 36);
        using var game = new LiveGame(host, ContentMaker.Make(), english: false);
        game.EnterHome(Home.SubScene.Menu);
        _ = game.Ask(new ApiClubEntry(UserData.Club.ClubSearchs!.Values.First(static club => club.condition == (int)Id.CLUB_ENTRY_CONDITION.FREE).id));
        game.Await(static done => CallApi.ApiUserClubData(done));
        game.Open(Home.SubScene.Club);
        game.Settle();
        var (first, last) = (UserData.Club.BbsList!.Keys.Min(), UserData.Club.BbsList.GetIndex(0));
        UserData.Club.SetData(new ApiBbsPageLoad.ResultData
        {
            bbs =
            [
                .. Enumerable.Range(1, POSTS).Select(i => new Api.CommonBbsPostResultData
                {
                    id = first - i,
                    user_id = i % 4 == 0 ? UserData.Club.UserID : last.UserId,
                    type = i % 9 == 0 ? Api.BbsPostType.STAMP : i % 13 == 0 ? Api.BbsPostType.SYSTEM : Api.BbsPostType.TEXT,
                    param = 1 + i % 4,
                    text = "お茶をいただきに来ました。よろしくお願いします！"[..(5 + i % 18)],
                    name = last.Name,
                    card = last.Card,
                    time = last.Time,
                    star = i % 7,
                }),
            ],
        });
        var note = Loader.AePlayer.LoadAsync(Id.Ae.OtherChat, Loader.Atlas.LoadAsync(Id.Atlas.Club));
        game.Settle();
        var wall = ScrollList.Get<AeScrollRoll>("ClubBbsArea", "CanvasFit");
        wall.Fill(UserData.Club.Posts.Select(post => ClubBbsElement.Make(post, "", note)!));      // the screen would ask for news, which bring the club's own posts back
        Scroll();
        Scroll();
        var (time, allocated) = (ThreadTime(), GC.GetAllocatedBytesForCurrentThread());
        Scroll();
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        yield return new Figure("club.frame.ms", (ThreadTime() - time) / FRAMES, "ms");
        yield return new Figure("club.frame.alloc", (double)allocated / FRAMES, "bytes");

        void Scroll()
        {
            for (var i = 0; i < FRAMES; i++)
            {
                wall.ScrollPos = 1 - (float)i / FRAMES;
                host.Step(1, draw: true);
            }
        }
    }
}
