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
        Scenes.Register("Next", () => new Node("scene").Add<First>());
        GC.Collect();
        GC.WaitForPendingFinalizers();
        host.Step();
        var before = Engine.Texture.Count;
        DrawPictures(host, 40);
        Assert.Equal(before + 40, Engine.Texture.Count);

        SceneManager.LoadScene("Next");
        TestHost.Await(() => Engine.Texture.Count <= before, problem: () => $"{Engine.Texture.Count - before} of 40 pictures are still held");
    }

    /// <summary>A method of its own, so that no local keeps them alive.</summary>
    private static void DrawPictures(TestHost host, int count)
    {
        Engine.Texture[] pictures = [.. Enumerable.Range(0, count).Select(static _ => new Engine.Texture(4, 4, TextureFormat.RGBA32))];
        host.Draw(() =>
        {
            foreach (var picture in pictures)
            {
                Sprite.Disp(picture, 0, 0, Qx.Attribute.NORMAL);
            }
        });
    }
}
