using Content;
using Qx;
using Math = System.Math;

namespace Tests.Content;

[Collection("Host")]
public class GalleryTests
{
    [Fact]
    public void A_packed_painting_looks_like_the_original()
    {
        using var host = TestHost.Open(960, 540);
        var art = Gallery.Find("CardBig_11002")!;
        using var original = art.Draw(false);
        var atlas = Atlas.Create(art.Write(false));
        Assert.Null(atlas.Error);

        host.Draw(() => Sprite.Disp(atlas[0], 0, 0, 1920, 1080, Qx.Attribute.NORMAL));

        foreach (var (x, y) in new[] { (200, 150), (960, 500), (1700, 900), (960, 200), (400, 1000) })
        {
            var shown = host.Color(x - 960, 540 - y);
            var drawn = original.GetPixel(x, y);
            Assert.True(Math.Abs((int)(shown >> 16) - drawn.Red) + Math.Abs((int)(shown >> 8 & 255) - drawn.Green) + Math.Abs((int)(shown & 255) - drawn.Blue) < 60, $"{shown:X6} instead of {drawn} at {x}, {y}");
        }
    }
}
