using Engine;
using Qx;
using QxUtil;
using static Qx.Attribute;

namespace Tests.Framework;

[Collection("Host")]
public sealed class DrawingTests
{
    private static readonly byte[] ORANGE = [200, 100, 50, 255];

    [Theory]
    [InlineData(NORMAL, 0xC86432)]
    [InlineData(PLUS, 0xE87C42)]
    [InlineData(SCREEN, 0xCF733F)]
    [InlineData(SEPIA, 0x857257)]
    [InlineData(MONOCHROME, 0x7C7C7C)]
    public void Blend_modes_mix_with_what_lies_below(Qx.Attribute attribute, uint expected)
    {
        using var host = TestHost.Open();
        var texture = new Engine.Texture(1, 1, TextureFormat.RGBA32, ORANGE);

        host.Draw(() =>
        {
            Fig.Square.Disp(0, 0, 400, 400, 0x201810FF);
            Sprite.Disp(texture, 0, 0, 200, 200, attribute);
        });

        AssertClose(expected, host.Color(0, 0));
        Assert.Equal(0x201810u, host.Color(150, 150));
    }

    [Fact]
    public void Mask_clips_pictures_and_texts_to_its_shapes_but_not_squares()
    {
        using var host = TestHost.Open();
        var white = Engine.Texture.White;
        var mask = new Mask();

        host.Draw(() =>
        {
            mask.Start();
            mask.Disp(white, -300, 0, 200, 200, false);
            mask.Disp(white, 300, 0, 200, 200, true);
            Sprite.Disp(white, -300, 0, 400, 100, 0xFF0000FF, NORMAL);
            Fig.Square.Disp(0, 300, 100, 100, 0x0000FFFF);
            mask.End();
            Sprite.Disp(white, 0, -300, 100, 100, 0x00FF00FF, NORMAL);
        });

        Assert.Equal(0xFF0000u, host.Color(-300, 0));
        Assert.Equal(0u, host.Color(-450, 0));              // outside of the shape
        Assert.Equal(0xFFFFFFu, host.Color(300, 0));        // the shape that is itself drawn
        Assert.Equal(0x0000FFu, host.Color(0, 300));
        Assert.Equal(0x00FF00u, host.Color(0, -300));       // after the section nothing is clipped
    }

    [Fact]
    public void Clips_hold_everything_inside_their_rectangle_and_inside_the_one_around_them()
    {
        using var host = TestHost.Open();
        var white = Engine.Texture.White;
        var mask = new Mask();

        host.Draw(() =>
        {
            using (Clip.To(0, 0, 400, 200))
            {
                Fig.Square.Disp(0, 0, 1920, 1080, 0xFF0000FF);
                using (Clip.To(200, 0, 200, 400))
                {
                    Fig.Square.Disp(0, 0, 1920, 1080, 0x00FF00FF);
                }
                mask.Start();
                mask.Disp(white, -200, 0, 200, 400, false);
                Sprite.Disp(white, 0, 0, 1920, 1080, 0x0000FFFF, NORMAL);
                mask.End();
            }
            Sprite.Disp(white, 0, -400, 100, 100, NORMAL);
        });

        Assert.Equal((0u, 0x0000FFu, 0xFF0000u), (host.Color(-203, 0), host.Color(-197, 0), host.Color(-97, 0)));
        Assert.Equal((0xFF0000u, 0x00FF00u, 0u), (host.Color(97, 0), host.Color(197, 97), host.Color(197, 103)));
        Assert.Equal(0xFFFFFFu, host.Color(0, -400));
    }

    /// <summary>A trimmed picture whose alpha has a texture of its own: left half clear, right half solid.</summary>
    [Fact]
    public void Parts_of_an_atlas_keep_their_place_in_the_box_and_their_separate_alpha()
    {
        using var host = TestHost.Open();
        var part = new Atlas.Texture(new Engine.Texture(1, 1, TextureFormat.RGBA32, [255, 0, 0, 255]))
        {
            TexA = new Engine.Texture(4, 1, TextureFormat.RGBA32, [0, 0, 0, 255, 0, 0, 0, 255, 255, 255, 255, 255, 255, 255, 255, 255]),
            X0 = 0.5f,
        };
        var mask = new Mask();

        host.Draw(() =>
        {
            Sprite.Disp(part, -400, 0, 400, 200, NORMAL);
            mask.Start();
            mask.Disp(part, 400, 0, 400, 200, false);
            Sprite.Disp(part, 400, 0, 400, 200, 0x00FF00FF, PLUS);
            Sprite.Disp(Engine.Texture.White, 400, 0, 400, 200, 0x0000FFFF, NORMAL);
            mask.End();
        });

        Assert.Equal((0u, 0u, 0xFF0000u), (host.Color(-500, 0), host.Color(-350, 0), host.Color(-250, 0)));
        Assert.Equal((0u, 0u, 0x0000FFu), (host.Color(300, 0), host.Color(450, 0), host.Color(550, 0)));
    }

    [Theory]
    [InlineData(960, 540, 60)]
    [InlineData(540, 540, 76)]          // keeps the width that 4:3 shows
    [InlineData(1350, 540, 53.333f)]    // wider than 2:1 counts as 2:1
    public void Cameras_of_scenes_keep_their_composition(int width, int height, float angle)
    {
        using var host = TestHost.Open(width, height);
        var node = new Node("camera");
        var camera = node.Add<Camera>();
        node.Add<GameCamera>();
        host.Step();
        Assert.Equal(angle, camera.FieldOfView, 0.01f);

        camera.FieldOfView /= 2;        // a zoom
        Host.Resize(960, 540);
        host.Step();
        Assert.Equal(30, camera.FieldOfView, 0.01f);
    }

    [Fact]
    public void Cameras_that_show_the_virtual_screen_go_on_doing_so_in_another_window()
    {
        using var host = TestHost.Open(1920, 1080);
        var camera = new Node("camera").Add<Camera>();
        camera.Resize();
        Host.Resize(1200, 1600);
        host.Step();
        Assert.Equal(Graphic.GetLayer(Layer.MAIN)!.Camera.ViewProjection, camera.ViewProjection);
    }

    [Fact]
    public void Cameras_show_a_scene_only_through_their_openings()
    {
        using var host = TestHost.Open();
        var camera = new Node("camera").Add<Camera>();
        (camera.Depth, camera.LayerMask, camera.Openings) = (99, 1 << 1, [new(Bottom: 100, Right: 300), new(-200, -100, 300, 100)]);
        camera.Resize();
        var wall = new Node("wall").Add<SpriteRenderer>();
        (wall.Node.Layer, wall.Width, wall.Height, wall.SharedMaterial) = (1, 4000, 4000, new Material(Shader.Find("Qx/QxNormal")));
        host.Look();

        Assert.Equal((0xFFFFFFu, 0xFFFFFFu, 0u), (host.Color(-800, 110), host.Color(290, 110), host.Color(310, 110)));
        Assert.Equal((0u, 0xFFFFFFu, 0xFFFFFFu, 0u), (host.Color(-210, 90), host.Color(-190, 90), host.Color(290, 90), host.Color(310, 90)));
        Assert.Equal((0xFFFFFFu, 0u), (host.Color(0, -90), host.Color(0, -110)));
    }

    private static void AssertClose(uint expected, uint color)
    {
        for (var shift = 0; shift <= 16; shift += 8)
        {
            Assert.True(int.Abs((int)(expected >> shift & 255) - (int)(color >> shift & 255)) <= 2, $"{color:X6}, expected {expected:X6}");
        }
    }
}
