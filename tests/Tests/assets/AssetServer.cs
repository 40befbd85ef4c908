using System.Collections.Concurrent;
using Content.Store;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Hosting;
using Microsoft.Extensions.Logging;

namespace Tests.Assets;

public enum Fault
{
    NONE,
    REFUSED,        // nobody listens
    DROPPED,        // the line is cut half-way
    TOO_LONG,       // status 200 with another body, such as an error page
    WRONG_BYTES,
    STATUS_500,
    SILENCE,        // accepted, never answered
}

/// <summary>A content server on loopback that can be told to fail, and that remembers what it was asked for.</summary>
public sealed class AssetServer : IDisposable
{
    private readonly string folder_ = Scratch.Folder();
    private readonly ConcurrentQueue<string> asked_ = [];
    private WebApplication? app_;
    private int port_;

    public AssetServer() => Listen();

    /// <summary>What happens to requests for item files, or for the file named by <see cref="FaultyFile"/>.</summary>
    public Fault Fault { get; private set; }

    public string FaultyFile { get; set; } = "";

    public TimeSpan Delay { get; set; }

    public string Address => $"http://127.0.0.1:{port_}";

    /// <summary>Names of the files asked for since the last look, hash and list included.</summary>
    public string[] TakeAsked()
    {
        var asked = asked_.ToArray();
        asked_.Clear();
        return asked;
    }

    public int AskedCount => asked_.Count;

    public void Pack(params StoreItem[] items) => PackEdition("", items);

    /// <summary>Another language or version, below the address with that ending.</summary>
    public void PackEdition(string path, params StoreItem[] items) => StorePacker.WriteServer(folder_ + path + "/Android", items, folder_ + "/rooms.tsv");

    public void Break(Fault fault)
    {
        Fault = fault;
        if (fault == Fault.REFUSED)
        {
            Close();
        }
    }

    /// <summary>A sound file of so many samples, 8000 a second.</summary>
    public static byte[] Silence(int samples) => new Engine.AudioClip(new short[samples], channels: 1, rate: 8000).Pack();

    public void Mend()
    {
        Fault = Fault.NONE;
        if (app_ == null)
        {
            Listen();
        }
    }

    public void Dispose()
    {
        Close();
        Directory.Delete(folder_, recursive: true);
    }

    private void Listen()
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.ClearProviders();
        builder.WebHost.UseUrls($"http://127.0.0.1:{port_}");
        app_ = builder.Build();
        app_.Run(Answer);
        app_.StartAsync().Wait();
        port_ = new Uri(app_.Urls.First()).Port;
    }

    private void Close()
    {
        app_?.DisposeAsync().AsTask().Wait();
        app_ = null;
    }

    private async Task Answer(HttpContext context)
    {
        var path = context.Request.Path.Value!;
        var name = Path.GetFileName(path);
        asked_.Enqueue(name);
        await Task.Delay(Delay);
        var body = await File.ReadAllBytesAsync(folder_ + path);
        switch (name == FaultyFile ? Fault : Fault.NONE)
        {
            case Fault.STATUS_500:
                context.Response.StatusCode = 500;
                return;
            case Fault.SILENCE:
                await Task.Delay(Timeout.Infinite, context.RequestAborted).ContinueWith(static _ => { }, TaskScheduler.Default);
                return;
            case Fault.TOO_LONG:
                body = [.. body, .. body];
                break;
            case Fault.WRONG_BYTES:
                body[^1] ^= 1;
                break;
            case Fault.DROPPED:
                context.Response.ContentLength = body.Length;
                await context.Response.Body.WriteAsync(body.AsMemory(0, body.Length / 2));
                await context.Response.Body.FlushAsync();
                context.Abort();
                return;
        }
        context.Response.ContentLength = body.Length;
        await context.Response.Body.WriteAsync(body);
    }
}
