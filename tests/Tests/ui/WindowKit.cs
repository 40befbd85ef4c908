using Engine;
using Qx;

namespace Tests.Ui;

/// <summary>The system windows with plain animations. Built-in texts are their own names: "OK", "ERROR_CAPTION".</summary>
public sealed class WindowKit : IDisposable
{
    private readonly string folder_ = Scratch.Folder();
    private readonly string package_ = Folders.Package;
    private readonly TestHost host_;

    public WindowKit(TestHost host)
    {
        host_ = host;
        Folders.Package = folder_;
        var atlas = new AtlasWriter();
        using var picture = new SkiaSharp.SKBitmap(4, 4);
        atlas.Add("box", picture);
        Write("PkgAtlas/SysWindow", atlas.Write());
        Write("PkgAtlas/Connection", atlas.Write());
        Write("PkgAe/Connection", Fixture.File(Fixture.Layer(AeKind.ATLAS)).Write());
        for (var buttons = 1; buttons <= 4; buttons++)
        {
            Write($"PkgAe/SysWindow_0{buttons}", WindowFile(buttons).Write());
        }
        var texts = Enum.GetValues<Id.USER_TEXT>().Where(static id => id >= 0).Select(static id => $$"""{"ja":"{{id}}"}""");
        Write("PkgBytes/UserText.json", System.Text.Encoding.UTF8.GetBytes($"[{string.Join(',', texts)}]"));
        UserText.Init();
        Popup.System.Init();
    }

    /// <summary>What the topmost window shows: "title|text|button|button"; empty while there is none.</summary>
    public static string Texts => Popup.System.Top is Popup.OneWindow window ? $"{window.Title}|{window.Text}|{string.Join('|', window.Buttons)}" : "";

    /// <summary>Windows load on a worker: taps before they are shown must do no harm.</summary>
    public void TapUntil(int button, Func<bool> holds) => TestHost.Await(() =>
    {
        host_.Tap(ButtonX(button), 0);
        return holds();
    });

    public void Dispose()
    {
        Popup.System.OnDestroy();
        Folders.Package = package_;
        Directory.Delete(folder_, recursive: true);
    }

    private void Write(string path, byte[] bytes)
    {
        path = Path.Combine(folder_, path);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        System.IO.File.WriteAllBytes(path, bytes);
    }

    private static float ButtonX(int button) => -300 + button * 200;

    private static AeFile WindowFile(int buttons)
    {
        var file = new AeFile { LastFrame = 30, Markers = { new("Out", 0, 5), new("Loop", 5, 15), new("In", 15, 20), new("OutLow", 0, 5), new("LoopLow", 5, 15), new("InLow", 15, 20) } };
        for (var i = 0; i < 18; i++)
        {
            file.Layers.Add(Fixture.Layer(AeKind.ATLAS, frames: 30));
        }
        for (var i = 0; i < buttons; i++)
        {
            file.Layers.Add(Fixture.Layer(AeKind.BUTTON, x: ButtonX(i) - 50, y: -50, frames: 30));
            file.Layers.Add(Text());
        }
        file.Layers.AddRange([Text(), Text(), Text()]);
        return file;
    }

    private static AeFileLayer Text()
        => new() { Kind = AeKind.TEXT, OutFrame = 30, H = 30, Keys = { AePlayer.FrameData.Text(0, 0, 0, ColorEx.White) } };
}
