using Engine;
using Qx;

namespace Tests.Framework;

[Collection("Host")]
public sealed class SceneTests
{
    private class First : BaseScene
    {
        public int Updates { get; private set; }

        public override void UpdateMain() => Updates++;
    }

    private sealed class Second : First;

    private sealed class Album : First
    {
        private Engine.Texture[] pictures_ = [];

        protected override void Attached() => pictures_ = [.. Enumerable.Range(0, 40).Select(static _ => new Engine.Texture(4, 4, TextureFormat.RGBA32))];

        public override void UpdateMain() => Sprite.Disp(pictures_[0], 0, 0, Qx.Attribute.NORMAL);
    }

    [Fact]
    public void One_scene_is_stepped_and_none_while_the_next_one_loads()
    {
        using var host = TestHost.Open();
        Scenes.Register("First", () => new Node("scene").Add<First>());
        Scenes.Register("Second", () =>
        {
            _ = new Node("something else");
            new Node("scene").Add<Second>();
        });

        SceneManager.LoadScene("First");
        host.Step(4);
        var first = Assert.IsType<First>(SceneManager.BaseScene);
        Assert.Equal(3, first.Updates);     // the frame that makes the scene doesn't step it

        SceneManager.SetActive(false);
        host.Step(2);
        SceneManager.SetActive(true);
        Assert.Equal(3, first.Updates);

        Qx.Task.Create(() =>
        {
            Qx.Task.ClearSelf();
            SceneManager.LoadScene("Second");
        }, Priority.DEBUG_UPDATE);
        host.Step(3);
        Assert.Equal(3, first.Updates);
        Assert.Equal(1, Assert.IsType<Second>(SceneManager.BaseScene).Updates);
        Assert.Equal(("First", "Second"), (SceneManager.OldSceneName, SceneManager.SceneName));
    }

    [Fact]
    public void Pictures_of_the_old_scene_leave_the_graphics_card()
    {
        using var host = TestHost.Open();
        Scenes.Register("Album", () => new Node("scene").Add<Album>());
        Scenes.Register("Next", () => new Node("scene").Add<First>());
        GC.Collect();
        GC.WaitForPendingFinalizers();
        host.Step();
        var before = Engine.Texture.Count;
        SceneManager.LoadScene("Album");
        host.Step(3, draw: true);
        GC.Collect();       // the purge of this change must be over: while one runs, another is left out
        Clock.TimeScale = 0;
        Assert.Equal(before + 40, Engine.Texture.Count);

        SceneManager.LoadScene("Next");
        TestHost.Await(() => Engine.Texture.Count <= before, problem: () => $"{Engine.Texture.Count - before} of 40 pictures are still held");
        Assert.Equal(1, Clock.TimeScale);       // nor does the old scene's clock rule the new one
    }
}
