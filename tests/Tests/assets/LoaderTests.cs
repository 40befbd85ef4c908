using Content.Store;
using Engine;
using AtlasWriter = Qx.AtlasWriter;
using EngineEx = Qx.EngineEx;
using SkiaSharp;

namespace Tests.Assets;

[Collection("Host")]
public sealed class LoaderTests : IDisposable
{
    private readonly AssetServer server_ = new();
    private readonly string folder_ = Scratch.Folder();
    private readonly TestHost host_ = TestHost.Open();

    public void Dispose()
    {
        host_.Dispose();
        server_.Dispose();
        Directory.Delete(folder_, recursive: true);
    }

    [Fact]
    public void A_scene_shares_its_atlases_and_pools_and_the_next_one_gets_new_ones()
    {
        Template.Register("test", static (node, data) => new Node(data.GetProperty("child").GetString()!, node));
        Scenes.Register("next", static () => { });
        server_.Pack(
            new StoreItem(Qxam.Group.Atlas, 7, "seven", static () => AssetFile.Pack(AssetKind.BYTES, Picture())),
            new StoreItem(Qxam.Group.Prefab, 1, "box", static () => AssetFile.Pack(AssetKind.TEMPLATE, """{"name":"Box","maker":"test","child":"Lid"}"""u8)));
        using var client = new AssetClient(server_.Address, folder_);
        Loader.System.Init();

        var atlas = Loader.Atlas.LoadAsync((Id.Atlas)7);
        var pool = Loader.Prefab.LoadAsync("box");
        Assert.Same(atlas, Loader.Atlas.LoadAsync("seven"));
        Assert.True(Loader.System.Loading);
        TestHost.Await(static () => !Loader.System.Loading);
        Assert.True(atlas.Ready);
        Assert.Same(atlas, Loader.Atlas.LoadAsync("seven"));

        var (kept, lost) = (pool.GetObject(dont_destroy: true), pool.GetObject());
        Assert.NotNull(EngineEx.FindChild(kept.Parent, "Lid"));
        Scenes.LoadAsync("next");
        host_.Step();
        Assert.Equal((true, false, false), (kept.Alive, lost.Alive, pool.Ready));
        Assert.NotSame(atlas, Loader.Atlas.LoadAsync("seven"));
        Assert.NotSame(pool, Loader.Prefab.LoadAsync("box"));
        TestHost.Await(static () => !Loader.System.Loading);
        Loader.System.OnDestroy();
    }

    [Fact]
    public void A_picture_that_does_not_exist_holds_nobody_up()
    {
        server_.Pack(new StoreItem(Qxam.Group.Ae, 1, "screen", static () => AssetFile.Pack(AssetKind.BYTES, new Qx.AeFile().Write())));
        using var client = new AssetClient(server_.Address, folder_);
        Loader.System.Init();

        var screen = Loader.AePlayer.LoadAsync((Id.Ae)1, Loader.Atlas.LoadAsync((Id.Atlas)99));

        TestHost.Await(static () => !Loader.System.Loading);
        Assert.True(screen.Ready);
        Loader.System.OnDestroy();
    }

    [Fact]
    public void Instances_are_taken_back_and_handed_out_again()
    {
        Template.Register("test", static (_, _) => { });
        Scenes.Register("next", static () => { });
        var pool = Qx.Prefab.Create(Template.Parse("""{"name":"Box","maker":"test"}"""u8.ToArray()));
        var (first, second) = (pool.GetObject(), pool.GetObject());
        pool.ReturnObject(first);
        pool.ReturnObject(second);
        Assert.False(first.ActiveInTree);
        Scenes.LoadAsync("next");
        host_.Step();
        Assert.Equal((second, first), (pool.GetObject(), pool.GetObject()));
        Assert.True(first.ActiveInTree);

        Scenes.LoadAsync("next");
        host_.Step();
        pool.ReturnObject(first);       // died with its scene
        Assert.NotSame(first, pool.GetObject());
        pool.Delete();
        pool.Delete();
        Assert.False(pool.Ready);
    }

    [Fact]
    public void Built_in_texts_are_read_in_the_order_of_their_ids()
    {
        Folders.Package = folder_;
        Directory.CreateDirectory(folder_ + "/PkgBytes");
        File.WriteAllText(folder_ + "/PkgBytes/UserText.json", """ [ {"ja":"はい","en":"Yes"}, {"ja":"いいえ","en":"No"} ] """);
        UserText.Init();
        Assert.Equal(("はい", "いいえ"), (UserText.YES, UserText.Get(Id.USER_TEXT.NO)));
    }

    private static byte[] Picture()
    {
        using var picture = new SKBitmap(8, 8);
        picture.Erase(SKColors.Red);
        var writer = new AtlasWriter();
        writer.Add("red", picture);
        return writer.Write();
    }
}
