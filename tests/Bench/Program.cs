using Engine;
using System.Numerics;
using SkiaSharp;
if (args is ["net"])
{
    Console.WriteLine($"net.codec.ratio {Bench.CodecBench.Ratio():F2}");
    return 0;
}
Host.Open(new HostOptions { Headless = true, Width = 1280, Height = 720 });
var normal = new Shader("Qx/QxNormal", new ShaderPass());
var mat = new Material(normal);
var cam = new Node("camera").Add<Camera>();
cam.ClearMode = ClearMode.COLOR_AND_DEPTH; cam.ClearColor = 0xF4E9D8FF;
cam.Node.Position = new Vector3(0, 0, -2666.5f); cam.FieldOfView = MathF.Atan2(540, 2666.5f) * 360 / MathF.PI; cam.Far = 10000;
var font = Font.BuiltIn;
int n = args.Length > 0 ? int.Parse(args[0]) : 1;
cam.AfterRender += () =>
{
    for (int k = 0; k < n; k++)
    {
        Graphics.Use(mat, 0, null);
        var q = Graphics.Quads(1);
        q[0] = new Vertex(-960, -540, 0, 0xC23B22FF, 0, 0); q[1] = new Vertex(0, -540, 0, 0xC23B22FF, 1, 0); q[2] = new Vertex(0, 0, 0, 0xFFFFFFFF, 1, 1); q[3] = new Vertex(-960, 0, 0, 0xC23B22FF, 0, 1);
        float x = -400;
        var text = "暁の札と印 Hello, 世界！";
        font.Request(text, 64);
        Graphics.Use(mat, 0, font.Texture);
        foreach (var c in text)
        {
            ref readonly var g = ref font.Get(c, 64);
            var r = Graphics.Quads(1); float l = x + g.MinX, b = 100 + g.MinY;
            r[0] = new Vertex(l, b, 0, 0x202020FF, g.U0, g.V0); r[1] = new Vertex(l + g.Width, b, 0, 0x202020FF, g.U1, g.V0);
            r[2] = new Vertex(l + g.Width, b + g.Height, 0, 0x202020FF, g.U1, g.V1); r[3] = new Vertex(l, b + g.Height, 0, 0x202020FF, g.U0, g.V1);
            x += g.Advance;
        }
    }
};
Host.Step();
var sw = System.Diagnostics.Stopwatch.StartNew();
long a = GC.GetAllocatedBytesForCurrentThread();
for (int i = 0; i < 60; i++) Host.Step();
using var bmp = Screen.Read();
Console.WriteLine($"{sw.Elapsed.TotalMilliseconds / 60} ms, {Graphics.DrawCalls} calls, {(GC.GetAllocatedBytesForCurrentThread() - a) / 60} bytes/frame");
using var d = bmp.Encode(SKEncodedImageFormat.Png, 90);
File.WriteAllBytes("/tmp/a.png", d.ToArray());
Host.Close();
return 0;
