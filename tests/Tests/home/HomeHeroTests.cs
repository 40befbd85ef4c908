using System.Numerics;
using static HomeHero;

namespace Tests.Hub;

public sealed class HomeHeroTests
{
    private const float FRAME = 1 / 60f;

    [Fact]
    public void Each_touch_is_answered_in_another_way_that_ends_and_leaves_the_corners_alone()
    {
        var (hero, last) = (new HomeHero(), FACE.OWN);
        for (var touch = 0; touch < 20; touch++)
        {
            hero.Reply(null);
            hero.Update(FRAME);
            Assert.NotEqual(FACE.OWN, hero.Face);
            Assert.NotEqual(last, hero.Face);
            last = hero.Face;

            var way = 0f;
            for (var frame = 0; frame < 120; frame++)
            {
                hero.Update(FRAME);
                way = MathF.Max(way, hero.Pull(new Vector2(0, 0)).Length());
                Assert.Equal(default, hero.Pull(new Vector2(4.8f, 1)));
            }
            Assert.InRange(way, 0.1f, 0.5f);
            Assert.InRange(hero.Pull(new Vector2(0, 0)).Length(), 0, 0.02f);       // breath
        }
    }
}
