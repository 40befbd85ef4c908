namespace Engine;

/// <summary>
/// A request in the background, polled by the frame: once <see cref="Done"/> is true the other values stand still.
/// A status such as 404 is an answer, not a network error. File addresses ("file://...") read from the disk.
/// </summary>
public sealed class WebRequest : IDisposable
{
    private const int CHUNK_BYTES = 64 * 1024;

    private static readonly HttpClient client_ = new(new SocketsHttpHandler
    {
        UseCookies = false,
        PooledConnectionLifetime = TimeSpan.FromMinutes(5),     // follow a host that moves
    })
    { Timeout = Timeout.InfiniteTimeSpan };

    private readonly CancellationTokenSource cancel_ = new();
    private readonly float timeout_seconds_;
    private volatile bool done_;
    private volatile float progress_;

    private WebRequest(string address, HttpContent? form, float timeout_seconds)
    {
        timeout_seconds_ = timeout_seconds;
        Job.Begin();
        _ = Task.Run(async () =>
        {
            await Work(address, form);
            Job.End();
        });
    }

    public bool Done => done_;

    /// <summary>Share of the answer that has arrived, 0 to 1; stays 0 while its length is unknown.</summary>
    public float Progress => progress_;

    /// <summary>No whole answer came: no connection, cut off, timed out, no such file.</summary>
    public bool NetworkError { get; private set; }

    /// <summary>HTTP status; 200 for a file that could be read, 0 without an answer.</summary>
    public int Status { get; private set; }

    /// <summary>What went wrong, a network error or a status of 400 and above; null otherwise. Never holds the address.</summary>
    public string? Error { get; private set; }

    /// <summary>The answer's body, also of an answer with a bad status; empty after a network error.</summary>
    public byte[] Bytes { get; private set; } = [];

    /// <param name="address">http, https or file address.</param>
    /// <param name="timeout_seconds">How long the line may stay silent before the request fails; 0: as long as it likes.</param>
    public static WebRequest Get(string address, float timeout_seconds = 0) => new(address, null, timeout_seconds);

    /// <summary>Posts URL-encoded form fields in the given order.</summary>
    public static WebRequest Post(string address, IEnumerable<KeyValuePair<string, string>> form, float timeout_seconds = 0)
        => new(address, new FormUrlEncodedContent(form), timeout_seconds);

    /// <summary>Drops the request; an unfinished one never becomes done.</summary>
    public void Dispose() => cancel_.Cancel();

    private async Task Work(string address, HttpContent? form)
    {
        using var silence = CancellationTokenSource.CreateLinkedTokenSource(cancel_.Token);
        try
        {
            Listen(silence);
            if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme is not ("http" or "https" or "file"))
            {
                throw new IOException();        // ends like a host that does not answer
            }
            if (uri.IsFile)
            {
                Bytes = await File.ReadAllBytesAsync(uri.LocalPath, silence.Token);
                Status = 200;
            }
            else
            {
                using var message = new HttpRequestMessage(form == null ? HttpMethod.Get : HttpMethod.Post, uri) { Content = form };
                using var answer = await client_.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, silence.Token);
                Bytes = await Read(answer.Content, silence);
                Status = (int)answer.StatusCode;
                Error = Status >= 400 ? $"HTTP {Status}" : null;
            }
            progress_ = 1;
        }
        catch (Exception e)     // whatever it was, the one who waits must hear of it
        {
            if (cancel_.IsCancellationRequested)
            {
                return;
            }
            NetworkError = true;
            Error = e switch
            {
                OperationCanceledException => "Timed out",
                HttpRequestException http => $"No connection ({http.HttpRequestError})",
                _ => "Cannot be read",
            };
        }
        done_ = true;
    }

    private async Task<byte[]> Read(HttpContent content, CancellationTokenSource silence)
    {
        var length = content.Headers.ContentLength;
        using var body = new MemoryStream();
        using var stream = await content.ReadAsStreamAsync(silence.Token);
        var chunk = new byte[CHUNK_BYTES];
        int count;
        while ((count = await stream.ReadAsync(chunk, silence.Token)) > 0)
        {
            body.Write(chunk, 0, count);
            if (length > 0)
            {
                progress_ = Math.Min(1, body.Length / (float)length);
            }
            Listen(silence);
        }
        return body.ToArray();
    }

    private void Listen(CancellationTokenSource silence)
    {
        if (timeout_seconds_ > 0)
        {
            silence.CancelAfter(TimeSpan.FromSeconds(timeout_seconds_));
        }
    }
}
