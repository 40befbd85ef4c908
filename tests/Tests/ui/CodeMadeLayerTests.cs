using System.Numerics;
using Engine;
using Qx;
using QxUtil;

namespace Tests.Ui;

[Collection("Host")]
public class CodeMadeLayerTests
{
    [Theory]
    [InlineData(AeLayerGauge.HORIZONTAL, false, -40, 0)]
    [InlineData(AeLayerGauge.HORIZONTAL, true, 40, 0)]
    [InlineData(AeLayerGauge.VERTICAL, false, 0, -40)]
    [InlineData(AeLayerGauge.VERTICAL, true, 0, 40)]
    public void A_gauge_fills_from_its_edge(int direction, bool reverse, float x, float y)
    {
        using var host = TestHost.Open();
        var ae = Player(AeKind.ATLAS);
        var gauge = new AeLayerGauge(ae[0]) { Direction = direction, IsReverse = reverse, Rate = 0.25f };
        ae[0] = gauge;
        host.Draw(ae.Disp);
        Assert.Equal((0xFF0000u, 0u, 0u), (host.Color(x, y), host.Color(x / 4, y / 4), host.Color(-x, -y)));
        gauge.Rate = 1.5f;
        host.Draw(ae.Disp);
        Assert.Equal((1f, 0xFF0000u), (gauge.Rate, host.Color(-x, -y)));
    }

    [Fact]
    public void A_button_with_a_touch_area_of_its_own_switches_layers()
    {
        using var host = TestHost.Open();
        var ae = Player(AeKind.BUTTON);
        var area = Player(AeKind.ATLAS);
        area.X = 400;
        var (off, on) = (new AeLayer(), new AeLayer());
        var button = new AeLayerButtonMulti((AeLayerButton)ae[0], area[0]);
        button.AddLayer(off, on);
        ae[0] = button;
        host.OnDraw = () =>
        {
            area.Disp();
            ae.Disp();
        };
        host.Step(2);
        Assert.Equal((true, false), (off.Visible, on.Visible));
        host.Touch(TouchPhase.BEGAN, 400, 0);
        host.Step(2);
        Assert.Equal((false, true), (off.Visible, on.Visible));
    }

    [Fact]
    public void A_typewriter_types_skips_and_ends()
    {
        using var host = TestHost.Open();
        var text = new AeFileLayer { Kind = AeKind.TEXT, H = 40, OutFrame = 100, Keys = { AePlayer.FrameData.Text(0, 0, 0, ColorEx.White) } };
        var ae = AePlayer.Create(Fixture.File(text).Write(), autoplay: true);
        var typewriter = new AeLayerMsgTxt((AeLayerText)ae[0]) { String = "暁の札と印" };
        ae[0] = typewriter;
        host.Step();
        Assert.Equal("暁", typewriter.Str);
        host.Step(4);
        Assert.Equal("暁の", typewriter.Str);
        typewriter.Skip();
        host.Step(4);
        Assert.Equal((5, true), (typewriter.MsgPos, typewriter.IsEnd));

        typewriter.String = "#FF0000暁#r#p漢字#sかんじ#r#";        // marks come with the character behind them
        host.Step();
        Assert.Equal("#FF0000暁", typewriter.Str);
        host.Step(4);
        Assert.Equal("#FF0000暁#r#p漢字#sかんじ#r", typewriter.Str);
        host.Step(4);
        Assert.True(typewriter.IsEnd);

        typewriter.String = "again";
        typewriter.CheckEnd = () => true;
        host.Step();
        Assert.Equal((5, null), (typewriter.MsgPos, typewriter.CheckEnd));
    }

    [Fact]
    public void A_node_follows_its_layer()
    {
        using var host = TestHost.Open();
        var ae = Player(AeKind.ATLAS);
        (ae.X, ae.Y) = (300, -200);
        var node = new Node("marked");
        ae[0] = new AeLayerSceneObject(node, Graphic.GetLayer(Layer.MAIN)!.Camera);
        host.Draw(ae.Disp);
        Assert.InRange(node.Position.X, 299, 301);
        Assert.InRange(node.Position.Y, -201, -199);
    }

    [Fact]
    public void An_object_fades_with_all_that_hangs_on_it()
    {
        using var host = TestHost.Open();
        var node = new Node("lantern");
        var material = new Material(Shader.Find("Qx/QxNormal"));
        material.SetVector("_TintColor", new Vector4(1, 0.5f, 0, 0.8f));
        new Node("light", node).Add(new SpriteRenderer { SharedMaterial = material });
        var fade = node.Add<FadeObj>();
        fade.Init(get_render: true);
        fade.FadeIn(0.5f);
        Assert.Equal(0, Alpha());
        host.Step(15);
        Assert.InRange(Alpha(), 0.35f, 0.45f);
        host.Step(20);
        Assert.Equal((0.8f, false), (Alpha(), fade.Fade));

        float Alpha() => material.TryGetVector("_TintColor", out var color) ? color.W : -1;
    }

    private static AePlayer Player(AeKind kind)
    {
        var ae = AePlayer.Create(Fixture.File(Fixture.Layer(kind, "red")).Write(), Fixture.Atlas(), autoplay: false);
        ae.Play();
        return ae;
    }
}
