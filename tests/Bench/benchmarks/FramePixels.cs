using Content;
using Engine;
using Network;
using QxUtil;
using Silk.NET.OpenGL;
using Tests;
using static SDL.SDL3;

namespace Bench.Benchmarks;

/// <summary>A whole frame of a window of common size to its last pixel: the home screen at rest, and a list of cards that a finger drags.</summary>
internal sealed class FramePixels : Benchmark
{
    private const int FRAMES = 300;
    private const int CARDS = 200;
    private const int DRAG_FRAMES = 60;     // down, then up again
    private const int LOWEST = -240;        // within the list

    public override IReadOnlyList<string> Names => ["home.frame.pixels.ms", "list.frame.pixels.ms"];

    public override IEnumerable<Figure> Run()
    {
        using var host = TestHost.Open(1280, 720);
        using var game = new LiveGame(host, ContentMaker.Make(), english: false);
        using var gl = GL.GetApi(static name => SDL_GL_GetProcAddress(name));
        game.EnterHome();
        game.Settle();
        game.TapUntil("WebViewTitle", "BackButton", static () => !Popup.System.Active);
        game.Settle();
        void Frame()
        {
            host.Step(draw: true);
            gl.Finish();
        }
        yield return new Figure("home.frame.pixels.ms", Measure(FRAMES, Frame)[0], "ms");

        int[] cards = [.. MasterData.Card.Keys];
        UserData.Card.SetData([.. Enumerable.Range(0, CARDS).Select(i => new Api.CommonCardResultData { uid = 1_000_000 + i, card_id = cards[i % cards.Length], lv = 1 + i % 50, rank = 3 })]);
        Qx.SceneManager.BaseScene.ChangeSubScene((int)Home.SubScene.HomeCardSelect, -1);
        game.StepUntil(static () => Home.HomeEnable && Home.GetCurrentSubScene() == Home.SubScene.HomeCardSelect);
        game.Settle();
        var frame = 0;
        host.Touch(TouchPhase.BEGAN, 0, LOWEST);
        var dragged = Measure(FRAMES, () =>
        {
            var way = frame++ % (DRAG_FRAMES * 2);
            host.Touch(TouchPhase.MOVED, 0, LOWEST + 10 * Math.Min(way, DRAG_FRAMES * 2 - way));
            Frame();
        });
        yield return new Figure("list.frame.pixels.ms", dragged[0], "ms");
    }
}
