namespace Tests.Hub;

/// <summary>Screens on which nothing happens.</summary>
[Collection("Host")]
public sealed class IdleTests : RoadTest
{
    private const int FRAMES = 10;

    /// <summary>Only what changes, as a countdown once a second, makes anything new.</summary>
    [Fact]
    public void A_screen_at_rest_allocates_nothing()
    {
        game_.GrowUp(guided: true);
        UserData.Player.SetData(game_.Ask(new Network.ApiSetBirthday("1990-01-02")).Result);        // the gem shop would ask for it
        game_.EnterHome();
        LookAtBoards();
        var busy = new List<string>();
        foreach (var screen in HubPlayer.DOORS.Select(HubPlayer.Behind).Distinct())
        {
            game_.CloseAll();
            Open(screen);
            game_.CloseAll();
            host_.Step(60);
            var least = long.MaxValue;
            for (var i = 0; i < 60 && least > 0; i++)
            {
                var before = GC.GetAllocatedBytesForCurrentThread();
                host_.Step(FRAMES);
                least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
            }
            if (least > 0)
            {
                busy.Add($"{screen}: {least / FRAMES}");
            }
        }
        Assert.Empty(busy);
    }
}
