using Tests;

namespace Tour.Pages;

/// <summary>What a new player sees from the icon to the end of the first area, place by place.</summary>
internal sealed class RoadPage : GamePage
{
    private const int LAST = 1100105;

    public override string Name => "road";

    public override int Order => 3;

    protected override void Play()
    {
        var number = 0;
        new NewPlayer(game_, place => visit_.Film($"{++number:00}-{place}")).Play(static () => UserData.Quest != null && UserData.Quest.IsClear(LAST) && Home.GetCurrentSubScene() == Home.SubScene.StageSelect);
    }
}
