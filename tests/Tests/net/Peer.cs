using System.Collections.Specialized;
using System.Net;
using System.Text;
using System.Web;
using Network;

namespace Tests;

public sealed record Form(string Path, NameValueCollection Fields)
{
    public string this[string field] => Fields[field]!;

    public string Iv => this["iv"];

    public AESManager.AESType Cipher => Iv.Length == 32 ? AESManager.AESType.PROJECT_MANAGER : AESManager.AESType.NORMAL;

    public byte[] Body() => Convert.FromBase64String(Encoding.UTF8.GetString(AESManager.DecryptRJ256(Iv, this["body"], Cipher)).TrimEnd('\0'));
}

/// <summary>The other end of the line: gives the prepared answers, one for each request, and empty ones after them.</summary>
public sealed class Peer : IDisposable
{
    private readonly HttpListener listener_ = new();

    public Peer()
    {
        var port = Random.Shared.Next(20000, 60000);
        while (true)
        {
            try
            {
                Address = $"http://localhost:{port}/";
                listener_.Prefixes.Add(Address);
                listener_.Start();
                break;
            }
            catch (HttpListenerException)
            {
                port++;
                listener_ = new HttpListener();
            }
        }
        _ = Task.Run(Serve);
    }

    public string Address { get; }

    public Queue<Func<Form, (int status, byte[] bytes)>> Answers { get; } = [];

    public List<Form> Forms { get; } = [];

    public static byte[] Answer(int result, Api.CommonResultError? error = null, string? body = null)
        => Wire.Encode(new Api.CommonResultData { result = result, error = error, body = body });

    public static byte[] Success<T>(Form form, T result)
        => Answer(0, body: AESManager.EncryptRJ256(form.Iv, Wire.Encode(result), form.Cipher));

    public void Dispose() => listener_.Close();

    private async Task Serve()
    {
        while (listener_.IsListening)
        {
            var context = await listener_.GetContextAsync();
            using var reader = new StreamReader(context.Request.InputStream);
            var form = new Form(context.Request.Url!.AbsolutePath, HttpUtility.ParseQueryString(await reader.ReadToEndAsync()));
            Forms.Add(form);
            (context.Response.StatusCode, var bytes) = Answers.TryDequeue(out var answer) ? answer(form) : (200, Success(form, new Dictionary<string, int>()));
            context.Response.Close(bytes, willBlock: true);
        }
    }
}
