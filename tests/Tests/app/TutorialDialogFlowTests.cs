namespace Tests.App;

[Collection("Host")]
public sealed class TutorialDialogFlowTests : IDisposable
{
    private readonly OnlineGame game_ = new();

    public void Dispose() => game_.Dispose();

    /// <summary>An explanation without pages or stories only remembers that it was given; of a flag without one the server need not hear.</summary>
    [Theory]
    [InlineData(7, "/flag/complete")]
    [InlineData(0, "")]
    public void The_end_comes_once_and_sets_the_flag(int tutorial, string requests)
    {
        PlayerRows.Start(datas =>
        {
            datas.Flags = [new() { id = 3001, param1 = tutorial }];
            datas.Tutorial = [new() { id = 7, bytes = -1, end_bytes = -1 }];
        });
        var ends = 0;

        _ = new TutorialDialogFlow((Id.FLAGS)3001, () => ends++);
        OnlineGame.StepUntil(() => ends > 0);
        game_.Host.Step(10);

        Assert.Equal((1, true), (ends, UserData.Flags[3001]));
        Assert.Equal(requests, string.Concat(game_.Peer.Forms.Select(static form => form.Path)));
    }
}
