using Content.Master;
using Network;
using Server;

namespace Tests.Online;

/// <summary>The game's server with the real master data, an empty database and a clock of its own.</summary>
public sealed class TestServer : IAsyncDisposable
{
    private static readonly Lazy<string> content_ = new(static () => Make(PlayDay.Date));

    /// <summary>The master data as it is made on a day.</summary>
    private static string Make(DateTime day)
    {
        var folder = Scratch.Folder();
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(folder, recursive: true);
        Directory.CreateDirectory(Path.Combine(folder, "Resource", Qx.Define.RES_VERSION));
        PlayDay.Write(folder, english: true, day);
        return folder;
    }

    public static string Content => content_.Value;

    /// <summary>What a client downloads, read afresh: rows belong to one set of tables.</summary>
    public static MasterData.MasterDatas MasterDatas =>
        MasterDataFile.Read(File.ReadAllBytes(Path.Combine(Content, MasterContent.FOLDER, "1", MasterDataFile.NAME)), is_plain: false);

    private readonly HttpClient http_ = new();

    private TestServer()
    {
    }

    public GameServer Server { get; private set; } = null!;

    /// <summary>What it hands out.</summary>
    public string Folder { get; private set; } = "";

    public DateTime Now { get; set; } = PlayDay.Noon;

    /// <param name="day">Another one than that of all tests; the master data is made on it.</param>
    /// <param name="random">Draws the same lots every time.</param>
    public static async Task<TestServer> Start(bool debug = false, string? data_file = null, DateTime? day = null, Random? random = null)
    {
        var test = new TestServer();
        test.Now = day ?? test.Now;
        var folder = test.Folder = day is { } made ? Make(made) : content_.Value;
        test.Server = await GameServer.Start(new ServerOptions
        {
            ContentFolder = folder,
            English = true,
            Debug = debug,
            DataFile = data_file,
            Now = () => test.Now,
            Random = random ?? Random.Shared,
            Renew = day == null ? null : () => PlayDay.Write(folder, english: true, test.Now),
        });
        return test;
    }

    /// <summary>A new player, logged in, with <see cref="Companions"/>.</summary>
    public async Task<Device> Player(string name = "Tsuzuri")
    {
        var device = new Device(this);
        await device.Create(name);
        Companions.Gather(Server, device.Key);
        return device;
    }

    /// <summary>The status of what a browser gets that sends such a header.</summary>
    public async Task<int> Browse(string path, string header, string value)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, Server.Address + path) { Content = new FormUrlEncodedContent([]) };
        request.Headers.Add(header, value);
        using var answer = await http_.SendAsync(request);
        return (int)answer.StatusCode;
    }

    /// <summary>The status of the answer to any body.</summary>
    public async Task<int> Send(string path, string kind, string body)
    {
        using var content = new StringContent(body);
        content.Headers.ContentType = System.Net.Http.Headers.MediaTypeHeaderValue.Parse(kind);
        using var answer = await http_.PostAsync(Server.Address + path, content);
        return (int)answer.StatusCode;
    }

    public async Task<string?> Page(string path)
    {
        using var answer = await http_.GetAsync(Server.Address + "web/" + path);
        return answer.IsSuccessStatusCode ? await answer.Content.ReadAsStringAsync() : null;
    }

    internal async Task<byte[]> Post(string path, IEnumerable<KeyValuePair<string, string>> form)
    {
        using var content = new FormUrlEncodedContent(form);
        using var answer = await http_.PostAsync(Server.Address + path, content);
        return await answer.Content.ReadAsByteArrayAsync();
    }

    public async ValueTask DisposeAsync()
    {
        http_.Dispose();
        await Server.DisposeAsync();
    }
}

/// <summary>What a player's device sends, without the game around it.</summary>
/// <param name="post">Takes a form to a path of the server.</param>
public sealed class Device(Func<string, IEnumerable<KeyValuePair<string, string>>, Task<byte[]>> post)
{
    private readonly Guid id_ = Guid.NewGuid();
    private int wishes_;

    public Device(TestServer server) : this(server.Post)
    {
    }

    public string Key { get; set; } = "";

    public string Session { get; set; } = "";

    /// <summary>What the last refusal said in words.</summary>
    public string Words { get; private set; } = "";

    /// <summary>What the last answer made of the game.</summary>
    public ResultCode Result { get; private set; }

    /// <summary>Somebody new, logged in.</summary>
    public async Task Create(string name)
    {
        Key = (await Send<ApiCreate.ResultData>(ApiCreate.method, new ApiCreate.SendData { name = name })).hash!;
        await Login();
    }

    public async Task<ApiLogin.ResultData> Login()
    {
        var result = await Send<ApiLogin.ResultData>(ApiLogin.method, new ApiLogin.SendData());
        Session = result.session_id!;
        return result;
    }

    public Task<ApiGetAllList.ResultData> All() => Send<ApiGetAllList.ResultData>(ApiGetAllList.method, new ApiGetAllList.SendData());

    /// <summary>Throws when the server refuses.</summary>
    public async Task<T> Send<T>(string path, object send, bool again = false)
    {
        var (code, result) = await Try<T>(path, send, again);
        return code == "" ? result! : throw new InvalidOperationException($"{path} was refused: {code}");
    }

    /// <summary>The code of the refusal, or the result.</summary>
    /// <param name="again">The same wish once more, as after a lost answer.</param>
    public async Task<(string Code, T? Result)> Try<T>(string path, object send, bool again = false)
    {
        wishes_ += again ? 0 : 1;
        var iv = AESManager.CreateIV(AESManager.AESType.NORMAL);
        var body = (byte[])typeof(Wire).GetMethod(nameof(Wire.Encode))!.MakeGenericMethod(send.GetType()).Invoke(null, [send])!;
        var answer = Wire.Decode<Api.CommonResultData>(await post(path, new Dictionary<string, string>
        {
            ["iv"] = iv,
            ["hash"] = Key,
            ["date"] = $"wish {wishes_} of {id_}",
            ["retry"] = again ? "1" : "0",
            ["session_id"] = Session,
            ["body"] = AESManager.EncryptRJ256(iv, Convert.ToBase64String(body), AESManager.AESType.NORMAL),
        }))!;
        (Words, Result) = (answer.error?.message ?? Words, (ResultCode)answer.result);
        return answer.result == 0
            ? ("", Wire.Decode<T>(AESManager.DecryptRJ256(iv, answer.body!, AESManager.AESType.NORMAL)))
            : (answer.error!.code!, default);
    }
}
