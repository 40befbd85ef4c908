using System.Text.Json.Nodes;
using Content;
using Content.Battle;
using Content.Master;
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

    /// <summary>What stands on the ground before everybody goes on to the edge of the picture, wherever the camera is and whatever the window's shape.</summary>
    [Fact]
    public void Grass_has_no_end_within_the_picture()
    {
        var numbers = MasterContent.Make(false, PlayDay.Date).ConstantsFloat.ToDictionary(static row => (Id.CONSTANTSFLOAT)row.id, static row => row.value);
        var (away, slope) = (-numbers[Id.CONSTANTSFLOAT.BATTLE_CAMERA_POS_Z] * BattleCamera.FARTHEST, Math.Tan(numbers[Id.CONSTANTSFLOAT.BATTLE_CAMERA_FIELD_OF_VIEW] * Math.PI / 360));
        var layers = JsonNode.Parse(Place.Find("Battle_Bg_field_day")!())!["layers"]!.AsArray();
        var near = layers.Where(static layer => layer!["before"]!.GetValue<bool>() && layer["y"]!.GetValue<float>() == 0).ToArray();
        Assert.NotEmpty(near);
        Assert.All(near, layer => Assert.True(layer!["width"]!.GetValue<float>() / 2 >= BattleCamera.RANGE + (away + layer["z"]!.GetValue<float>()) * slope * Define.EXTEND_ASPECT_MAX));
    }
}
