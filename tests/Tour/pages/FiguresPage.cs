using System.Numerics;
using Content.Figures;
using Engine;

namespace Tour.Pages;

/// <summary>Every motion of a few figures, one a row, as a strip of moments.</summary>
internal sealed class FiguresPage : Page
{
    private const int MOMENTS = 8;

    public override string Name => "figures";

    public override int Order => 20;

    public override void Run(Visit visit)
    {
        SkeletonRenderer.Register(SpinePool.MAKER);
        var camera = new Node("camera") { Position = new Vector3(0, 0, -10) }.Add<Camera>();
        (camera.Orthographic, camera.Depth, camera.ClearMode, camera.ClearColor) = (true, 99, ClearMode.COLOR_AND_DEPTH, 0xD8E4DCFF);
        camera.OrthographicSize = 12.6f;
        camera.LayerMask = 1 << (int)Qx.Layer.MAIN2_SPINE;
        foreach (var card in (int[])[1002, 4001, 15001])
        {
            Show(visit, $"card-{card}", Living.Write("figure", Cast.Cards.First(one => one.id == card)));
        }
        ShowMoods(visit, Living.WriteStanding("figure", Cast.Cards.First(static card => card.id == 18001)));
        foreach (var shape in (string[])["wisp", "fox", "crab"])
        {
            Show(visit, shape, Living.Write("figure", Blot.All.First(blot => blot.shape == shape)));
        }
    }

    /// <summary>A speaker with every mood, and with closed eyes.</summary>
    private static void ShowMoods(Visit visit, byte[] file)
    {
        var template = Template.Parse(file);
        var stage = new Node("stage") { Scale = new Vector3(4.4f) };
        string[] motions = ["normal_loop", "smile_loop", "sinken_loop", "fuan_loop", "odoroki_loop", "futeki_loop", "l5_loop", "normal_close"];
        for (var i = 0; i < motions.Length; i++)
        {
            var node = template.Instantiate(stage);
            node.SetLayer((int)Qx.Layer.MAIN2_SPINE);
            node.Position = new Vector3((i - 3.5f) * 1.25f, -2, 0);
            node.Get<SkeletonAnimation>()!.State.SetAnimation(0, motions[i], true);
        }
        visit.Host.Step(30);
        visit.Shoot("speaker");
        stage.Destroy();
    }

    private static void Show(Visit visit, string name, byte[] file)
    {
        var template = Template.Parse(file);
        var stage = new Node("stage");
        var motions = Enum.GetNames<SpineTimeline.ANIM>()[1..^1];
        for (var row = 0; row < motions.Length; row++)
        {
            for (var moment = 0; moment < MOMENTS; moment++)
            {
                var node = template.Instantiate(stage);
                node.SetLayer((int)Qx.Layer.MAIN2_SPINE);
                node.Position = new Vector3((row / 5 * MOMENTS + moment - MOMENTS + 0.5f) * 2.8f, 7.8f - row % 5 * 5.1f, 0);
                node.Scale = new Vector3(0.92f);
                var figure = node.Get<SkeletonAnimation>()!;
                figure.Enabled = false;
                figure.State.SetAnimation(0, motions[row], false);
                figure.Step(figure.Data.FindMotion(motions[row])!.Duration * moment / (MOMENTS - 1));
            }
        }
        visit.Shoot(name);
        stage.Destroy();
    }
}
