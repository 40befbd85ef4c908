using Engine;
using Qx;

namespace Tests.Framework;

[Collection("Host")]
public sealed class GraphicTests
{
    [Theory]
    [InlineData(1920, 1080, 1920, 1080, 0, 0, 1, 1, 0, 0)]
    [InlineData(1280, 800, 1728, 1080, 96, 0, 0.9f, 1, 96, -54)]
    [InlineData(1080, 1080, 1440, 1440, 240, 0, 0.75f, 1, 240, -135)]
    [InlineData(2160, 1080, 1920, 960, 0, 60, 1, 0.88889f, -106.667f, 60)]
    [InlineData(2700, 1080, 2400, 960, 0, 60, 1, 0.88889f, -106.667f, 60)]
    public void The_design_fits_every_shape_of_screen(int width, int height, float w, float h, float over_w, float over_h,
        float scale_w, float scale_h, float fit_w, float fit_h)
    {
        using var host = TestHost.Open();
        Host.Resize(width, height);
        host.Step();
        float[] expected = [w, h, over_w, over_h, scale_w, scale_h, fit_w, fit_h];
        float[] fit =
        [
            Graphic.ScreenW, Graphic.ScreenH, Graphic.OverW, Graphic.OverH,
            Graphic.FitScaleW, Graphic.FitScaleH, Graphic.FitW, Graphic.FitH,
        ];
        Assert.Equal(expected, fit, (a, b) => MathF.Abs(a - b) < 0.01f);

        var (x, y) = (width * 0.75f, height * 0.25f);
        Graphic.ChangePositionOrginalToVirtual(ref x, ref y);
        Assert.Equal((w / 4, -h / 4), (MathF.Round(x, 2), MathF.Round(y, 2)));
    }

    [Theory]
    [InlineData(600, 240, -1180f, 0f)]      // 2.5:1: bars at the sides
    [InlineData(300, 300, 0f, 700f)]        // 1:1: bars above and below
    [InlineData(640, 320, null, null)]      // 2:1: the last shape without bars
    public void Bars_cover_what_lies_past_the_design(int width, int height, float? bar_x, float? bar_y)
    {
        using var host = TestHost.Open(width, height);
        host.Draw(() => Sprite.Disp(Engine.Texture.White, 0, 0, 4000, 4000, 0x336699FF, Qx.Attribute.NORMAL));
        Assert.Equal(bar_x != null, Offscreen.Active);
        Assert.Equal(0x336699u, host.Color(0, 0));
        if (Offscreen.Active)
        {
            Assert.Equal((0u, 0u), (host.Color(bar_x!.Value, bar_y!.Value), host.Color(-bar_x.Value, -bar_y.Value)));
        }
    }

    [Fact]
    public void A_window_without_size_does_no_harm()
    {
        using var host = TestHost.Open(1920, 1080);
        Host.Resize(0, 0);
        host.Step(2, draw: true);
        Assert.Equal((1920, 1080), (Graphic.ScreenW, Graphic.ScreenH));
        Host.Resize(400, 300);
        host.Draw(() => Fig.Square.Disp(0, 0, 100, 100, 0xFF0000FF));
        Assert.Equal(0xFF0000u, host.Color(0, 0));
    }

    [Theory]
    [InlineData(0.5f, 0.5f, true)]      // on the diagonal
    [InlineData(1, 0.5f, true)]
    [InlineData(0, 0.5f, true)]
    [InlineData(0.5f, 0, false)]        // of two rows that touch, one is hit
    [InlineData(0.5f, 1, false)]
    [InlineData(1.1f, 0.5f, false)]
    public void A_quad_is_hit_whichever_way_it_turns(float x, float y, bool hit)
    {
        Assert.Equal(hit, new Position4(0, 0, 1, 1).CheckHit(x, y));
        Assert.Equal(hit, new Position4(1, 0, 0, 0, 0, 1, 1, 1).CheckHit(x, y));
    }

    [Fact]
    public void Colours_convert_and_multiply()
    {
        Assert.Equal(0xFF7F00FFu, new ColorEx(1f, 0.5f, 0f, 1f).v);
        Assert.Equal(0x12345678u, (new ColorEx(0x12345678) * ColorEx.White).v);
        Assert.Equal(0xFFFFFF7Fu, ColorEx.Alpha(0.5f).v);
    }

    [Fact]
    public void Equal_states_share_a_draw_call()
    {
        using var host = TestHost.Open();
        host.Draw(() => { });
        var empty = Graphics.DrawCalls;
        host.Draw(() =>
        {
            Fig.Square.Disp(0, 0, 10, 10, 0xFF0000FF);
            Fig.Square.Disp(20, 0, 10, 10, 0x00FF00FF);
            Sprite.Disp(Engine.Texture.White, 40, 0, Qx.Attribute.NORMAL);
            Fig.Line.Disp(0, 0, 100, 100, ColorEx.White);
            Sprite.Disp(Engine.Texture.White, 40, 0, Qx.Attribute.PLUS);
        });
        Assert.Equal(3, Graphics.DrawCalls - empty);
    }

    [Fact]
    public void Pictures_that_share_a_draw_call_keep_their_own_texture()
    {
        using var host = TestHost.Open();
        Engine.Texture[] pictures = [.. Enumerable.Range(1, 10).Select(static i => new Engine.Texture(1, 1, TextureFormat.RGBA32, [(byte)(i * 20), 0, 0, 255]))];
        var usual = Graphics.TexturesAtOnce;
        Graphics.TexturesAtOnce = 8;
        host.Draw(() =>
        {
            for (var i = 0; i < pictures.Length * 2; i++)
            {
                Sprite.Disp(pictures[i * 3 % pictures.Length], i * 40 - 400, 0, 40, 40, Qx.Attribute.NORMAL);
            }
        });
        Graphics.TexturesAtOnce = usual;
        for (var i = 0; i < pictures.Length * 2; i++)
        {
            Assert.Equal((uint)(i * 3 % pictures.Length + 1) * 20 << 16, host.Color(i * 40 - 400, 0));
        }
    }

    [Fact]
    public void A_fade_covers_in_its_time_and_stops_with_the_clock()
    {
        using var host = TestHost.Open();
        void White() => Fig.Square.Disp(0, 0, 1920, 1080, ColorEx.White);

        Fade.Out(0.5f, 0xFF0000FF);
        host.Step(14);
        host.Draw(White);
        Assert.InRange(host.Color(0, 0) & 0xFF, 0x7Eu, 0x81u);      // half way after 15 of 30 frames
        Clock.TimeScale = 0;
        host.Step(60);
        Assert.True(Fade.Check());
        Clock.TimeScale = 1;
        host.Step(16);
        host.Draw(White);
        Assert.Equal((false, true, 0xFF0000u), (Fade.Check(), Fade.Displaying, host.Color(0, 0)));

        Fade.In(0);
        host.Draw(White);
        Assert.Equal(0xFFFFFFu, host.Color(0, 0));
    }
}
