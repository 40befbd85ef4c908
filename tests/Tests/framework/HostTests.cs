using Engine;

namespace Tests.Framework;

[Collection("Host")]
public sealed class HostTests
{
    [Fact]
    public void A_mistake_costs_a_frame_and_not_the_game()
    {
        using var host = TestHost.Open();
        var frames = 0;
        Qx.Task.Create(() =>
        {
            frames++;
            if (frames < 3)
            {
                throw new InvalidOperationException("a mistake, made on purpose");
            }
            Host.Quit();
        }, Qx.Priority.QX_SCENE_MAIN);

        Host.Run();

        Assert.Equal(3, frames);
    }
}
