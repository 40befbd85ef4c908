using Network;
using Tests.Ui;

namespace Tests;

[Collection("Host")]
public sealed class RequestTests : IDisposable
{
    private readonly OnlineGame game_ = new();
    private string scene_ = "";

    public RequestTests() => Engine.Scenes.Register("Restart", () => scene_ = "Restart");

    public void Dispose() => game_.Dispose();

    [Fact]
    public void A_login_is_enciphered_answered_and_opens_the_session()
    {
        string? name = null;
        game_.Peer.Answers.Enqueue(form => (200, Peer.Success(form, new ApiLogin.ResultData { name = "みつ", session_id = "s1" })));
        game_.Peer.Answers.Enqueue(form => (200, Peer.Success(form, new ApiUserNameChange.ResultData { success = true })));
        WebUtility.Connect(new ApiLogin("account"), result => name = result.name);
        var second = new ApiUserNameChange("new");     // made before the login is answered, sent after it

        OnlineGame.StepUntil(() => second.Done);

        Assert.Equal("みつ", name);
        Assert.True(second.Result.success);
        Assert.False(Network.System.Active);
        var (login, change) = (game_.Peer.Forms[0], game_.Peer.Forms[1]);
        Assert.Equal(("/user/login", "account", ""), (login.Path, login["hash"], login["session_id"]));
        Assert.Equal(("/user/change_name", "account", "s1"), (change.Path, change["hash"], change["session_id"]));
        Assert.Equal("iv,hash,date,retry,session_id,body", string.Join(',', login.Fields.AllKeys));
        Assert.Equal("new", Wire.Decode<ApiUserNameChange.SendData>(change.Body())!.name);
    }

    /// <summary>Anybody may ask while a window is open: what lies below it stays out of reach, also when the answer has come.</summary>
    [Fact]
    public void No_answer_gives_touch_back_below_a_window()
    {
        game_.Peer.Answers.Enqueue(form => (200, Peer.Success(form, new ApiGetServerTime.ResultData())));
        Popup.OkWindow.Create("", "", null);
        var (api, frames, touched) = (new ApiGetServerTime(), 0, false);
        var screen = Qx.Task.Create(() => touched |= Qx.Touch.Enable, Qx.Priority.QX_SCENE_MAIN);
        OnlineGame.StepUntil(() => api.Done && ++frames > 60);
        screen.Clear();
        Assert.False(touched);
    }

    [Theory]
    [InlineData(500, true)]
    [InlineData(200, false)]        // an answer, but none of ours
    public void A_failed_request_is_sent_again_as_the_same_wish(int status, bool counted)
    {
        game_.Peer.Answers.Enqueue(_ => (status, "<html>"u8.ToArray()));
        game_.Peer.Answers.Enqueue(form => (200, counted ? Peer.Success(form, new ApiGetServerTime.ResultData()) : Peer.Success(form, new ApiCheckVersion.ResultData { resver = "2" })));
        Api api = counted ? new ApiGetServerTime() : new ApiCheckVersion("");

        OnlineGame.StepUntil(() => WindowKit.Texts != "");
        Assert.Equal("ERROR_CAPTION|WEB_NORMAL_ERROR_TEXT|WEB_NORMAL_ERROR_BTN", WindowKit.Texts);
        game_.Windows.TapUntil(0, () => api.Done);

        var (first, again) = (game_.Peer.Forms[0], game_.Peer.Forms[1]);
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
        game_.Peer.Answers.Enqueue(_ => (200, Peer.Answer(result, message == null ? null : new() { message = message })));
        WebUtility.Connect(new ApiMissionList(), _ => called = true, () => called = true);
        WebUtility.Connect(new ApiMissionList(), _ => called = true);

        OnlineGame.StepUntil(() => WindowKit.Texts != "");
        Assert.Equal(texts, WindowKit.Texts);
        Assert.True(Network.System.Error);
        game_.Windows.TapUntil(0, () => scene_ == "Restart");

        Assert.Equal((false, false, false, 1), (called, Network.System.Active, Network.System.Error, game_.Peer.Forms.Count));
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
        game_.Peer.Answers.Enqueue(_ => (200, Peer.Answer(1004, new() { code = "E7", message = "No" })));
        game_.Peer.Answers.Enqueue(form => (200, Peer.Success(form, new ApiMissionList.ResultData())));
        WebUtility.Connect(new ApiMissionList(), _ => scene_ = "answered", caller_can_go_on ? () => scene_ = "given up" : null);

        OnlineGame.StepUntil(() => WindowKit.Texts != "");
        Assert.Equal($"ERROR_CAPTION|No\nE7|WEB_API_ERROR_BTN1|{(caller_can_go_on ? "BACK" : "WEB_API_ERROR_BTN2")}", WindowKit.Texts);
        game_.Windows.TapUntil(choice == Choice.GIVE_UP ? 1 : 0, () => scene_ != "");

        Assert.Equal((end, false, false), (scene_, Network.System.Active, Network.System.Error));
    }

    /// <summary>The server has done what was asked, but says so in a way that cannot be read.</summary>
    [Fact]
    public void An_unreadable_success_is_an_error_unless_nothing_was_to_be_read()
    {
        game_.Peer.Answers.Enqueue(_ => (200, Peer.Answer(0, body: "no cipher text")));
        game_.Peer.Answers.Enqueue(_ => (200, Peer.Answer(0)));
        var flag = new ApiFlagComplete(1);
        var list = new ApiMissionList();

        OnlineGame.StepUntil(() => WindowKit.Texts != "");

        Assert.True(flag.Done);
        Assert.False(list.Done);
        Assert.Equal("ERROR_CAPTION|WEB_API_ERROR_TEXT\n|WEB_API_ERROR_BTN1|WEB_API_ERROR_BTN2", WindowKit.Texts);
    }

    [Fact]
    public void The_project_manager_is_asked_at_its_own_address()
    {
        using var manager = new Peer();
        ServerSetting.PROJECT_MANAGER = manager.Address;
        manager.Answers.Enqueue(form => (200, Peer.Success(form, new ApiGetProjectUrl.ResultData { api_url = "https://api/" })));
        game_.Peer.Answers.Enqueue(form => (200, Peer.Success(form, new ApiGetServerTime.ResultData { time = "now" })));
        var urls = new ApiGetProjectUrl();
        var time = new ApiGetServerTime();

        OnlineGame.StepUntil(() => time.Done);

        Assert.Equal(("https://api/", "now"), (urls.Result.api_url, time.Result.time));
        Assert.Equal(32, manager.Forms[0].Iv.Length);
        Assert.Equal("tvln", Wire.Decode<ApiGetProjectUrl.SendData>(manager.Forms[0].Body())!.project);
    }
}
