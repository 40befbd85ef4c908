using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using System.Text;
using WebRequest = Engine.WebRequest;

namespace Tests;

public sealed class WebRequestTests
{
    private static async Task Wait(WebRequest request)
    {
        for (var watch = Stopwatch.StartNew(); !request.Done; await Task.Delay(10))
        {
            Assert.True(watch.Elapsed.TotalSeconds < 60, "the request never ended");
        }
    }

    /// <summary>Answers one connection with raw bytes, then closes it, or leaves it open and silent.</summary>
    private static async Task<string> Serve(TcpListener listener, string answer, bool close)
    {
        using var line = await listener.AcceptTcpClientAsync();
        var stream = line.GetStream();
        var buffer = new byte[8192];
        var request = "";
        while (!request.EndsWith("end=1") && await stream.ReadAsync(buffer) is > 0 and var count)
        {
            request += Encoding.ASCII.GetString(buffer, 0, count);
        }
        await stream.WriteAsync(Encoding.ASCII.GetBytes(answer));
        if (!close)
        {
            _ = await stream.ReadAsync(buffer);
        }
        return request;
    }

    [Theory]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 2\r\n\r\nhi", true, false, 200, "hi")]
    [InlineData("HTTP/1.1 404 No\r\nContent-Length: 2\r\n\r\nno", true, false, 404, "no")]      // an answer, not a network error
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 9\r\n\r\ncut", true, true, 0, "")]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 9\r\n\r\nhang", false, true, 0, "")]
    [InlineData("no http at all\r\n\r\n", true, true, 0, "")]
    public async Task A_request_ends_as_answer_or_network_error(string answer, bool close, bool network_error, int status, string body)
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        var served = Serve(listener, answer, close);
        using var request = WebRequest.Post($"http://{listener.LocalEndpoint}/a", [new("text", "a b+&ü"), new("end", "1")], timeout_seconds: close ? 40 : 10);        // a busy machine takes some of them before the other end has heard anything
        await Wait(request);
        Assert.Equal((network_error, status, body), (request.NetworkError, request.Status, Encoding.ASCII.GetString(request.Bytes)));
        Assert.Equal(status != 200, request.Error != null);
        Assert.EndsWith("\r\n\r\ntext=a+b%2B%26%C3%BC&end=1", await served);
    }

    [Fact]
    public async Task Files_are_read_by_address()
    {
        var path = Path.GetTempFileName();
        File.WriteAllText(path, "store");
        using var there = WebRequest.Get(new Uri(path).AbsoluteUri);
        await Wait(there);
        File.Delete(path);
        using var gone = WebRequest.Get(new Uri(path).AbsoluteUri);
        await Wait(gone);
        Assert.Equal("store", Encoding.ASCII.GetString(there.Bytes));
        Assert.Equal((1f, false, true), (there.Progress, there.NetworkError, gone.NetworkError));
    }
}
