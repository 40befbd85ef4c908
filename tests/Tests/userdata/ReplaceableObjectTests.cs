using System.Numerics;
using Content.Store;
using Engine;
using SkiaSharp;
using Tests.Assets;

namespace Tests;

[Collection("Host")]
public sealed class ReplaceableObjectTests : IDisposable
{
    private const Id.Prefab FIRST = (Id.Prefab)1;
    private const Id.Prefab SECOND = (Id.Prefab)2;

    private readonly AssetServer server_ = new();
    private readonly string folder_ = Scratch.Folder();
    private readonly TestHost host_ = TestHost.Open();
    private readonly AssetClient client_;
    private readonly ReplaceableObject shown_ = new();

    public ReplaceableObjectTests()
    {
        server_.Pack(new StoreItem(Qxam.Group.Prefab, 1, "first", Figure), new StoreItem(Qxam.Group.Prefab, 2, "second", Figure),
            new StoreItem(Qxam.Group.Prefab, 3, "broken", static () => AssetFile.Pack(AssetKind.TEMPLATE, "{}"u8.ToArray())));
        client_ = new AssetClient(server_.Address, folder_);
        Loader.System.Init();
        SpinePool.Init();
    }

    public void Dispose()
    {
        shown_.Delete();
        SpinePool.OnDestroy();
        Loader.System.OnDestroy();
        client_.Dispose();
        host_.Dispose();
        server_.Dispose();
        Directory.Delete(folder_, recursive: true);
    }

    [Fact]
    public void The_next_figure_takes_the_place_of_the_last_and_fades_in()
    {
        SpineObject? ready = null;
        shown_.InitFunc = spine => ready = spine;
        Assert.True(shown_.LoadChara<SpineObject>(FIRST));
        Assert.False(shown_.ChangeChara<SpineObject>(SECOND));       // still loading
        shown_.FadeIn(1);       // nothing to fade yet
        WaitUntilIdle();
        Assert.Equal((true, false, null), (shown_.Ready, shown_.Spine!.Visible, ready));
        Assert.False(shown_.LoadChara<SpineObject>(FIRST));
        Assert.False(shown_.LoadChara<SpineObject>((Id.Prefab)(-1)));

        var first = shown_.Spine;
        first.Trans!.Position = new Vector3(3, 4, 5);
        Assert.True(shown_.ChangeChara<SpineObject>("second"));
        TestHost.Await(() => ready != null);
        Assert.Equal((shown_.Spine, new Vector3(3, 4, 5), 0f), (ready, ready!.Trans!.Position, ready.Alpha));
        Assert.Equal((false, Vector3.Zero), (first.Use, first.Trans.Position));
        WaitUntilIdle();
        Assert.Equal(1, ready.Alpha);

        Assert.True(shown_.LoadChara<SpineObject>(FIRST));
        Assert.Same(first, shown_.Spine);       // it waited in the pool
    }

    [Theory]
    [InlineData(3)]     // a damaged file
    [InlineData(9)]     // not in the list
    public void A_figure_that_never_comes_does_not_block_the_next(int gap)
    {
        Assert.True(shown_.ChangeChara<SpineObject>((Id.Prefab)gap));
        WaitUntilIdle();
        Assert.False(shown_.Ready);
        Assert.True(shown_.ChangeChara<SpineObject>(FIRST));
        TestHost.Await(() => shown_.Ready);
    }

    [Fact]
    public void A_figure_that_faded_out_stays_hidden_until_the_screen_wants_it()
    {
        shown_.Visible = true;
        shown_.LoadChara<SpineObject>(FIRST);
        WaitUntilIdle();
        Assert.True(shown_.Spine!.Visible);

        shown_.FadeOut(0.05f);
        host_.Step();
        Assert.InRange(shown_.Spine.Alpha, 0.55f, 0.65f);
        Assert.False(shown_.LoadChara<SpineObject>(SECOND));
        WaitUntilIdle();
        Assert.Equal((0f, false, false), (shown_.Spine.Alpha, shown_.Visible, shown_.Spine.Visible));

        shown_.FadeIn(0);
        host_.Step();
        Assert.Equal((true, 1f, false), (shown_.Idle, shown_.Spine.Alpha, shown_.Spine.Visible));
    }

    private static byte[] Figure()
    {
        using var picture = new SKBitmap(4, 4);
        using var png = picture.Encode(SKEncodedImageFormat.Png, 100);
        return AssetFile.Pack(AssetKind.TEMPLATE, System.Text.Encoding.UTF8.GetBytes($$"""
            {"name":"Figure","maker":"{{SpinePool.MAKER}}","picture":"{{Convert.ToBase64String(png.ToArray())}}",
            "bones":[["root",-1,0,0,1]],"parts":[],"events":[],"motions":[]}
            """));
    }

    private void WaitUntilIdle() => TestHost.Await(() => shown_.Idle);
}
