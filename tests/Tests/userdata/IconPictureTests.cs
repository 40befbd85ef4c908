using Qx;
using SkiaSharp;

namespace Tests;

[Collection("Host")]
public sealed class IconPictureTests : IDisposable
{
    private readonly TestHost host_ = TestHost.Open();
    private readonly AeLayerAtlas layer_ = new(null);

    public void Dispose()
    {
        IconUtil.Clear();
        host_.Dispose();
    }

    [Fact]
    public void A_cell_that_scrolled_on_shows_only_its_last_picture()
    {
        var (old, current) = (Atlas.Create(), Atlas.Create());
        IconUtil.IconTaskSet(layer_, old, keep: false);
        IconUtil.IconTaskSet(layer_, current, keep: false);
        Assert.Null(layer_.Texture);

        current.SetData(Picture());
        host_.Step();
        old.SetData(Picture());
        host_.Step();
        Assert.Equal((true, current[0]), (layer_.Visible, layer_.Texture));
    }

    /// <summary>The slot was emptied while its card's picture was on its way.</summary>
    [Fact]
    public void A_layer_that_was_hidden_stays_hidden()
    {
        var atlas = Atlas.Create();
        IconUtil.IconTaskSet(layer_, atlas, keep: false);
        layer_.Visible = false;
        atlas.SetData(Picture());
        host_.Step();
        Assert.False(layer_.Visible);
    }

    [Fact]
    public void A_new_scene_drops_the_pictures_on_their_way()
    {
        var atlas = Atlas.Create();
        IconUtil.IconTaskSet(layer_, atlas, keep: true);
        IconUtil.Clear();
        atlas.SetData(Picture());
        host_.Step();
        Assert.Equal((true, null), (layer_.Visible, layer_.Texture));
    }

    private static byte[] Picture()
    {
        using var picture = new SKBitmap(8, 8);
        var writer = new AtlasWriter();
        writer.Add("picture", picture);
        return writer.Write();
    }
}
