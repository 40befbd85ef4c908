using Content;
using Qx;
using Math = System.Math;

namespace Tests.Content;

[Collection("Host")]
public class GalleryTests
{
    private const int PATCH = 24;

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
            int red = 0, green = 0, blue = 0;       // of a patch: fine detail may be softer
            for (var i = 0; i < PATCH * PATCH; i++)
            {
                var (px, py) = (x + i % PATCH, y + i / PATCH);
                var shown = host.Color(px - 960, 540 - py);
                var drawn = original.GetPixel(px, py);
                red += (int)(shown >> 16) - drawn.Red;
                green += (int)(shown >> 8 & 255) - drawn.Green;
                blue += (int)(shown & 255) - drawn.Blue;
            }
            Assert.True((Math.Abs(red) + Math.Abs(green) + Math.Abs(blue)) / (PATCH * PATCH) < 12, $"Another colour around {x}, {y}");
        }
    }
}
