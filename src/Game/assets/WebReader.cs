using Engine;

namespace Qxam;

/// <summary>One download, started at once; polled by its owner.</summary>
public sealed class WebReader
{
    private readonly WebRequest request_;

    public WebReader(string url)
    {
        Url = url;
        request_ = WebRequest.Get(url, Installer.TimeOut);
    }

    public string Url { get; }

    public bool Done => request_.Done;

    /// <summary>Share of the body that has arrived, 0 to 1.</summary>
    public float Progress => request_.Progress;

    /// <summary>The body, once done.</summary>
    public byte[] Bytes => request_.Bytes;

    /// <summary>Why it failed; null while it runs and when all went well.</summary>
    public string? Error => request_.Done ? request_.Error : null;

    public void Close() => request_.Dispose();
}
