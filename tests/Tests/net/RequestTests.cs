using System.Net;
using System.Text;
using System.Web;
using Network;
using Tests.Ui;

namespace Tests;

[Collection("Host")]
public sealed class RequestTests : IDisposable
{
    private readonly TestHost host_ = TestHost.Open();
    private readonly Peer peer_ = new();
    private readonly WindowKit windows_;
    private string scene_ = "";

    public RequestTests()
    {
        Engine.Scenes.Register("Restart", () => scene_ = "Restart");
        windows_ = new WindowKit(host_);
        Network.System.ClearApi();
        Network.System.Init();
        ServerSetting.ProjectManagerSet(peer_.Address, "", "");
    }

    public void Dispose()
    {
        peer_.Dispose();
        Network.System.OnDestroy();
        windows_.Dispose();
        host_.Dispose();
    }

    /// <summary>Frames pass while the sockets do their part in real time.</summary>
    private void StepUntil(Func<bool> holds)
        => Assert.True(SpinWait.SpinUntil(() =>
        {
            host_.Step();
            return holds();
        }, TimeSpan.FromSeconds(20)), "still waiting");

    private static byte[] Answer(int result, Api.CommonResultError? error = null, string? body = null)
        => Wire.Encode(new Api.CommonResultData { result = result, error = error, body = body });

    private static byte[] Success<T>(Form form, T result)
        => Answer(0, body: AESManager.EncryptRJ256(form.Iv, Wire.Encode(result), form.Cipher));

    [Fact]
    public void A_login_is_enciphered_answered_and_opens_the_session()
    {
        string? name = null;
        peer_.Answers.Enqueue(form => (200, Success(form, new ApiLogin.ResultData { name = "みつ", session_id = "s1" })));
        peer_.Answers.Enqueue(form => (200, Success(form, new ApiUserNameChange.ResultData { success = true })));
        WebUtility.Connect(new ApiLogin("account"), api => name = ((ApiLogin)api).Result.name);
        var second = new ApiUserNameChange("new");     // made before the login is answered, sent after it

        StepUntil(() => second.Done);

        Assert.Equal("みつ", name);
        Assert.True(second.Result.success);
        Assert.False(Network.System.Active);
        var (login, change) = (peer_.Forms[0], peer_.Forms[1]);
        Assert.Equal(("/user/login", "account", ""), (login.Path, login["hash"], login["session_id"]));
        Assert.Equal(("/user/change_name", "account", "s1"), (change.Path, change["hash"], change["session_id"]));
        Assert.Equal("iv,hash,date,retry,session_id,body", string.Join(',', login.Fields.AllKeys));
        Assert.Equal("new", Wire.Decode<ApiUserNameChange.SendData>(change.Body())!.name);
    }

    [Theory]
    [InlineData(500, true)]
    [InlineData(200, false)]        // an answer, but none of ours
    public void A_failed_request_is_sent_again_as_the_same_wish(int status, bool counted)
    {
        peer_.Answers.Enqueue(_ => (status, "<html>"u8.ToArray()));
        peer_.Answers.Enqueue(form => (200, counted ? Success(form, new ApiGetServerTime.ResultData()) : Success(form, new ApiCheckVersion.ResultData { resver = "2" })));
        Api api = counted ? new ApiGetServerTime() : new ApiCheckVersion("");

        StepUntil(() => WindowKit.Texts != "");
        Assert.Equal("ERROR_CAPTION|WEB_NORMAL_ERROR_TEXT|WEB_NORMAL_ERROR_BTN", WindowKit.Texts);
        windows_.TapUntil(0, () => api.Done);

        var (first, again) = (peer_.Forms[0], peer_.Forms[1]);
        Assert.Equal((first["date"], "0", counted ? "1" : "0"), (again["date"], first["retry"], again["retry"]));
        Assert.NotEqual(first.Iv, again.Iv);
        Assert.Equal(first.Body(), again.Body());
    }

    [Theory]
    [InlineData(1, "", "MAINTENANCE_CAPTION|START_UP_MAINTENANCE|OK")]
    [InlineData(1, "Back at nine", "MAINTENANCE_CAPTION|Back at nine|OK")]
    [InlineData(2, "", "ERROR_CAPTION|WEB_RESTART_TEXT|OK")]
    [InlineData(3, "", "PKG_VER_ERROR_CAPTION|WEB_RESTART_TEXT|OK")]
    [InlineData(4, "", "ERROR_CAPTION|WEB_RESTART_TEXT|OK")]
    [InlineData(1000, "", "ERROR_CAPTION|WEB_RETRY_ERROR_TEXT|OK")]
    [InlineData(1001, "", "ERROR_CAPTION|WEB_USER_ERROR_TEXT|OK")]
    [InlineData(1002, "", "ERROR_CAPTION|WEB_UESR_BAN_TEXT|OK")]
    [InlineData(2000, "", "ERROR_CAPTION|WEB_PURCHASE_ERROR_TEXT|OK")]
    [InlineData(9001, "", "ERROR_CAPTION|WEB_OTHER_DEVICE_ERROR_TEXT|OK")]
    [InlineData(9002, "", "ERROR_CAPTION|WEB_DATE_CHANGE_ERROR_TEXT|OK")]
    [InlineData(1003, "", "ERROR_CAPTION|WEB_API_ERROR_TEXT|OK")]
    [InlineData(9000, "Closed", "ERROR_CAPTION|Closed|OK")]
    [InlineData(77, null, "ERROR_CAPTION|WEB_API_ERROR_TEXT|OK")]           // a code of a later server
    public void A_refusal_restarts_the_game(int result, string? message, string texts)
    {
        var called = false;
        peer_.Answers.Enqueue(_ => (200, Answer(result, message == null ? null : new() { message = message })));
        WebUtility.Connect(new ApiMissionList(), _ => called = true, () => called = true);
        WebUtility.Connect(new ApiMissionList(), _ => called = true);

        StepUntil(() => WindowKit.Texts != "");
        Assert.Equal(texts, WindowKit.Texts);
        Assert.True(Network.System.Error);
        windows_.TapUntil(0, () => scene_ == "Restart");

        Assert.Equal((false, false, false, 1), (called, Network.System.Active, Network.System.Error, peer_.Forms.Count));
    }

    public enum Choice
    {
        AGAIN,
        GIVE_UP,
    }

    [Theory]
    [InlineData(Choice.AGAIN, true, "answered")]
    [InlineData(Choice.GIVE_UP, true, "given up")]
    [InlineData(Choice.GIVE_UP, false, "Restart")]
    public void An_error_leaves_the_choice_to_the_player(Choice choice, bool caller_can_go_on, string end)
    {
        peer_.Answers.Enqueue(_ => (200, Answer(1004, new() { code = "E7", message = "No" })));
        peer_.Answers.Enqueue(form => (200, Success(form, new ApiMissionList.ResultData())));
        WebUtility.Connect(new ApiMissionList(), _ => scene_ = "answered", caller_can_go_on ? () => scene_ = "given up" : null);

        StepUntil(() => WindowKit.Texts != "");
        Assert.Equal($"ERROR_CAPTION|No\nE7|WEB_API_ERROR_BTN1|{(caller_can_go_on ? "BACK" : "WEB_API_ERROR_BTN2")}", WindowKit.Texts);
        windows_.TapUntil(choice == Choice.GIVE_UP ? 1 : 0, () => scene_ != "");

        Assert.Equal((end, false, false), (scene_, Network.System.Active, Network.System.Error));
    }

    /// <summary>The server has done what was asked, but says so in a way that cannot be read.</summary>
    [Fact]
    public void An_unreadable_success_is_an_error_unless_nothing_was_to_be_read()
    {
        peer_.Answers.Enqueue(_ => (200, Answer(0, body: "no cipher text")));
        peer_.Answers.Enqueue(_ => (200, Answer(0)));
        var flag = new ApiFlagComplete(1);
        var list = new ApiMissionList();

        StepUntil(() => WindowKit.Texts != "");

        Assert.True(flag.Done);
        Assert.False(list.Done);
        Assert.Equal("ERROR_CAPTION|WEB_API_ERROR_TEXT\n|WEB_API_ERROR_BTN1|WEB_API_ERROR_BTN2", WindowKit.Texts);
    }

    [Fact]
    public void The_project_manager_is_asked_at_its_own_address()
    {
        using var manager = new Peer();
        ServerSetting.PROJECT_MANAGER = manager.Address;
        manager.Answers.Enqueue(form => (200, Success(form, new ApiGetProjectUrl.ResultData { api_url = "https://api/" })));
        peer_.Answers.Enqueue(form => (200, Success(form, new ApiGetServerTime.ResultData { time = "now" })));
        var urls = new ApiGetProjectUrl();
        var time = new ApiGetServerTime();

        StepUntil(() => time.Done);

        Assert.Equal(("https://api/", "now"), (urls.Result.api_url, time.Result.time));
        Assert.Equal(32, manager.Forms[0].Iv.Length);
        Assert.Equal("tvln", Wire.Decode<ApiGetProjectUrl.SendData>(manager.Forms[0].Body())!.project);
    }

    private sealed record Form(string Path, System.Collections.Specialized.NameValueCollection Fields)
    {
        public string this[string field] => Fields[field]!;

        public string Iv => this["iv"];

        public AESManager.AESType Cipher => Iv.Length == 32 ? AESManager.AESType.PROJECT_MANAGER : AESManager.AESType.NORMAL;

        public byte[] Body() => Convert.FromBase64String(Encoding.UTF8.GetString(AESManager.DecryptRJ256(Iv, this["body"], Cipher)).TrimEnd('\0'));
    }

    /// <summary>The other end of the line: gives the prepared answers, one for each request.</summary>
    private sealed class Peer : IDisposable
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

        public void Dispose() => listener_.Close();

        private async Task Serve()
        {
            while (listener_.IsListening)
            {
                var context = await listener_.GetContextAsync();
                using var reader = new StreamReader(context.Request.InputStream);
                var form = new Form(context.Request.Url!.AbsolutePath, HttpUtility.ParseQueryString(await reader.ReadToEndAsync()));
                Forms.Add(form);
                (context.Response.StatusCode, var bytes) = Answers.Dequeue()(form);
                context.Response.Close(bytes, willBlock: true);
            }
        }
    }
}
