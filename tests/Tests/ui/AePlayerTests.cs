using Engine;
using Qx;

namespace Tests.Ui;

[Collection("Host")]
public class AePlayerTests
{
    [Fact]
    public void A_section_leads_into_the_next_one_which_repeats()
    {
        using var host = TestHost.Open();
        var ae = AePlayer.Create(Fixture.File().Write(), autoplay: false);
        ae.Play("In", "Loop");
        var drawn = new List<int>();
        var ends = new List<int>();
        for (var i = 0; i < 200; i++)
        {
            host.Step();
            drawn.Add(ae.Frame);
            ae.Disp();
            if (ae.EndFrame)
            {
                ends.Add(drawn[^1]);
            }
        }
        Assert.Equal(Enumerable.Range(0, 30).Concat(Enumerable.Range(0, 170).Select(i => 30 + i % 60)), drawn);
        Assert.Equal([29, 89, 89], ends);
    }

    [Fact]
    public void A_counted_player_stops_and_an_unlooped_one_holds()
    {
        using var host = TestHost.Open();
        var ae = AePlayer.Create(Fixture.File().Write(), autoplay: false);
        ae.LoopCount = 1;
        ae.Play(Priority.QX_AE_DISP, "In", null);
        host.Step(30);
        Assert.True(ae.EndFrame);
        Assert.False(ae.Active);

        ae.Loop = false;
        ae.Play("In", null);
        host.OnDraw = ae.Disp;
        host.Step(40);
        Assert.Equal((30, true, true), (ae.Frame, ae.EndFrame, ae.Active));

        ae.Play();
        host.Step(seconds: 0.3f);
        Assert.Equal(ae.SkipFrame, ae.Frame);       // a hitch doesn't jump
    }

    [Theory]
    [InlineData(AeAnchor.RIGHT | AeAnchor.TOP, -240, 0, 1)]
    [InlineData(AeAnchor.FIT, 0, 0, 0.75f)]
    [InlineData(AeAnchor.NONE, 0, 0, 1)]
    public void Edges_are_kept_while_the_window_changes_its_shape(AeAnchor anchor, float x, float y, float scale)
    {
        using var host = TestHost.Open();
        var file = Fixture.File();
        file.Anchor = anchor;
        var ae = AePlayer.Create(file.Write(), autoplay: false);
        ae.Play();
        (ae.X, ae.Y) = (ae.X + 7, ae.Y + 5);        // its owner moved it
        Host.Resize(1080, 1080);
        host.Step();
        ae.Disp();
        Assert.Equal((x + 7, y + 5, scale), (ae.X, ae.Y, ae.Scale.X));
        Host.Resize(1920, 1080);
        host.Step();
        ae.Disp();
        Assert.Equal((7f, 5f, 1f), (ae.X, ae.Y, ae.Scale.X));
    }

    [Fact]
    public void Layers_show_the_key_of_their_frame_only_in_their_range()
    {
        using var host = TestHost.Open();
        var atlas = Fixture.Atlas();
        var layer = Fixture.Layer(AeKind.ATLAS, "red");
        (layer.InFrame, layer.OutFrame) = (10, 20);
        layer.Keys.Add(AePlayer.FrameData.Box(15, 300, 0, 100, 100, ColorEx.White));
        var ae = AePlayer.Create(Fixture.File(layer).Write(), atlas, autoplay: false);
        ae.Play();
        foreach (var (frame, at_first, at_second) in new[] { (9, 0u, 0u), (10, 0xFF0000u, 0u), (14, 0xFF0000u, 0u), (15, 0u, 0xFF0000u), (20, 0u, 0xFF0000u), (21, 0u, 0u), (12, 0xFF0000u, 0u) })
        {
            ae.Frame = frame;
            host.Draw(ae.Disp);
            Assert.Equal((frame, at_first, at_second), (frame, host.Color(0, 0), host.Color(300, 0)));
        }
    }

    [Fact]
    public void Place_scale_flip_and_alpha_of_the_player_move_its_layers()
    {
        using var host = TestHost.Open();
        var atlas = Fixture.Atlas();
        var ae = AePlayer.Create(Fixture.File(Fixture.Layer(AeKind.ATLAS, "red", x: 200)).Write(), atlas, autoplay: false);
        (ae.X, ae.Y, ae.Scale, ae.Flip, ae.Alpha) = (100, 50, new(2, 2), Flip.H, 0.5f);
        ae.Play();
        host.Draw(ae.Disp);
        Assert.InRange(host.Color(-300, 50) >> 16, 126u, 128u);
        Assert.Equal(0u, host.Color(500, 50));
        Assert.True(ae[0].CheckHit(-390, 140));
        Assert.False(ae[0].CheckHit(-410, 50));
    }

    [Theory]
    [InlineData(true, true, 0x0000FFu)]
    [InlineData(false, true, 0xFF0000u)]        // a hidden mask clips nothing
    [InlineData(true, false, 0x0000FFu)]        // a hidden player opens no mask that would clip everybody else
    public void Masks_clip_what_lies_before_them(bool mask_visible, bool player_visible, uint outside)
    {
        using var host = TestHost.Open();
        var atlas = Fixture.Atlas();
        var file = Fixture.File(Fixture.Layer(AeKind.ATLAS, "red", w: 400), Fixture.Layer(AeKind.MASK, "blue"), Fixture.Layer(AeKind.ATLAS, "red", y: 300));
        var ae = AePlayer.Create(file.Write(), atlas, autoplay: false);
        var below = AePlayer.Create(Fixture.File(Fixture.Layer(AeKind.ATLAS, "blue", w: 400)).Write(), atlas, autoplay: false);
        var above = AePlayer.Create(Fixture.File(Fixture.Layer(AeKind.ATLAS, "blue", y: -300)).Write(), atlas, autoplay: false);
        (ae[1].Visible, ae.Visible) = (mask_visible, player_visible);
        foreach (var player in new[] { below, ae, above })
        {
            player.Play();
        }
        host.Draw(() =>
        {
            below.Disp();
            ae.Disp();
            ae.Redisp();
            above.Disp();
        });
        Assert.Equal(outside, host.Color(100, 0));
        Assert.Equal(player_visible ? 0xFF0000u : 0x0000FFu, host.Color(0, 0));
        Assert.Equal(player_visible ? 0xFF0000u : 0u, host.Color(0, 300));
        Assert.Equal(0x0000FFu, host.Color(0, -300));
    }

    [Fact]
    public void Two_masks_clip_their_own_part_each()
    {
        using var host = TestHost.Open();
        var atlas = Fixture.Atlas();
        var file = Fixture.File(Fixture.Layer(AeKind.ATLAS, "red", w: 900), Fixture.Layer(AeKind.MASK, "blue", x: -300),
            Fixture.Layer(AeKind.ATLAS, "blue", w: 900), Fixture.Layer(AeKind.MASK, "blue", x: 300));
        var ae = AePlayer.Create(file.Write(), atlas, autoplay: false);
        ae.Play();
        host.Draw(ae.Disp);
        Assert.Equal((0xFF0000u, 0u, 0x0000FFu), (host.Color(-300, 0), host.Color(0, 0), host.Color(300, 0)));
    }

    [Theory]
    [InlineData(0, 0, -1234, "-1234")]
    [InlineData(3, 0, 12345, "345")]
    [InlineData(3, 0, 7, "007")]
    [InlineData(0, 2, 3.14159, "3.14")]
    [InlineData(0, 2, -0.5, "-0.50")]
    [InlineData(0, 2, 0.29, "0.29")]
    [InlineData(0, 0, 0, "0")]
    public void Numbers_are_made_of_glyphs(byte digits, byte decimals, double value, string shown)
    {
        using var host = TestHost.Open();
        var atlas = Fixture.Atlas();
        var layer = Fixture.Layer(AeKind.NUMBER, "glyph0", w: 40, h: 40);
        (layer.Digits, layer.Decimals) = (digits, decimals);
        var ae = AePlayer.Create(Fixture.File(layer).Write(), atlas, autoplay: false);
        if (decimals > 0)
        {
            ae[0].Decimal = value;
        }
        else
        {
            ae[0].Number = (long)value;
        }
        ae.Play();
        host.Draw(ae.Disp);
        var read = "";
        for (var i = 0; host.Color(i * 40, 0) is var color and not 0; i++)
        {
            read += "0123456789.-"[(int)(color & 255) / 16 - 1];
        }
        Assert.Equal(shown, read);
    }

    [Fact]
    public void Buttons_show_when_they_are_pressed_and_tell_of_taps()
    {
        using var host = TestHost.Open();
        var atlas = Fixture.Atlas();
        var ae = AePlayer.Create(Fixture.File(Fixture.Layer(AeKind.BUTTON, "red")).Write(), atlas, autoplay: false);
        ae.Play();
        host.Draw(ae.Disp);
        Assert.Equal(0xFF0000u, host.Color(0, 0));
        host.Touch(TouchPhase.BEGAN, 10, 10);
        host.Draw(ae.Disp);
        Assert.Equal(0xFFFF00u, host.Color(0, 0));
        host.Touch(TouchPhase.ENDED, 10, 10);
        host.Step();
        Assert.True(ae[0].Tap);
        ae[0].Active = false;
        Assert.False(ae[0].Tap);
    }

    [Fact]
    public void Events_and_nested_players_run_while_their_layer_is_drawn()
    {
        using var host = TestHost.Open();
        var atlas = Fixture.Atlas();
        var moment = Fixture.Layer(AeKind.EVENT);
        (moment.InFrame, moment.OutFrame) = (10, 10);
        var ae = AePlayer.Create(Fixture.File(moment, Fixture.Layer(AeKind.AE, x: 300)).Write(), autoplay: false);
        var inner = AePlayer.Create(Fixture.File(Fixture.Layer(AeKind.ATLAS, "red")).Write(), atlas, autoplay: false);
        var calls = 0;
        ae[0].Event = () => calls++;
        ae[1].AePlayer = inner;
        inner.Play();
        ae.Play(Priority.QX_AE_DISP);
        host.Step(50);
        Assert.Equal((1, 50), (calls, inner.Frame));
        host.Draw(() => { });
        Assert.Equal(0xFF0000u, host.Color(300, 0));
    }

    [Fact]
    public void Every_kind_survives_the_file_and_steps_without_allocating()
    {
        using var host = TestHost.Open();
        var atlas = Fixture.Atlas();
        AeParticleData.Tex[0] = Engine.Texture.White;
        var bytes = Fixture.EveryKind().Write();
        Assert.Equal(bytes, AeFile.Read(new Qx.BinaryReader(bytes)).Write());

        var ae = AePlayer.CreateAsync(bytes, atlas, autoplay: true);
        Assert.False(ae.Ready);
        TestHost.Await(() => ae.Ready || ae.Error != null);
        Assert.Null(ae.Error);
        ae["text"].String = "みつぞら #FF8800綴り#r ABC";
        ae["TEXT_3D"].Number = 42;
        ae["NUMBERglyph0"].Number = -987;
        host.Step(350, draw: true);      // particles, pools and glyphs are as many as they get
        var before = GC.GetAllocatedBytesForCurrentThread();
        host.Step(100);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void Damaged_files_end_in_an_error()
    {
        using var host = TestHost.Open();
        var atlas = Fixture.Atlas();
        var bytes = Fixture.EveryKind().Write();
        for (var length = 0; length < bytes.Length; length++)
        {
            var cut = AePlayer.Create(bytes[..length], atlas, autoplay: true);
            Assert.False(cut.Ready);
            Assert.NotNull(cut.Error);
        }
        var random = new Random(3);
        for (var i = 0; i < 3000; i++)
        {
            var changed = (byte[])bytes.Clone();
            changed[random.Next(bytes.Length)] = (byte)random.Next(256);
            var ae = AePlayer.Create(changed, atlas, autoplay: true);
            Assert.True(ae.Ready || ae.Error != null);
            host.Step(3);
            ae.Delete();
        }
        var without_picture = AePlayer.CreateAsync(Fixture.File(Fixture.Layer(AeKind.BUTTON, "missing")).Write(), atlas, autoplay: true);
        TestHost.Await(() => without_picture.Error != null);
        Assert.Contains("missing", without_picture.Error!.Message);
    }
}
