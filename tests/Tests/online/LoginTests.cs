using Engine;
using Network;
using Server;
using Tests.Ui;

namespace Tests.Online;

/// <summary>The client's own code talks to the server over the line, from the first request on.</summary>
[Collection("Host")]
public sealed class LoginTests : IDisposable
{
    private readonly TemporaryFolder folder_ = new();
    private readonly TestHost host_ = TestHost.Open();
    private readonly WindowKit windows_;
    private readonly TestServer server_ = Task.Run(static () => TestServer.Start()).GetAwaiter().GetResult();
    private string scene_ = "";

    public LoginTests()
    {
        windows_ = new WindowKit(host_);
        Network.System.ClearApi();
        Network.System.Init();
        ServerSetting.PROJECT_MANAGER = server_.Server.Address;
        Scenes.Register("Restart", () => scene_ = "Restart");
        SaveLoad.Clear();
        SaveLoad.Load();
        MasterData.Build(TestServer.MasterDatas);
        UserData.Init();
    }

    public void Dispose()
    {
        Network.System.OnDestroy();
        windows_.Dispose();
        Task.Run(async () => await server_.DisposeAsync()).GetAwaiter().GetResult();
        host_.Dispose();
        folder_.Dispose();
    }

    [Fact]
    public void A_new_player_comes_from_the_first_request_to_the_home_screen()
    {
        var urls = new ApiGetProjectUrl();
        Until(() => urls.Done);
        ServerSetting.ProjectManagerSet(urls.Result.api_url!, urls.Result.web_url!, urls.Result.resource_url!);
        var versions = new ApiCheckVersion("");
        Until(() => versions.Done);
        Assert.Equal((0, true), (versions.Result.check, versions.Result.versions!.Contains(Qx.Define.VERSION)));

        Create();
        Login();

        Assert.Equal(("Tsuzuri", 3, 10), (UserData.Name, UserData.Card.Count, UserData.Team.Count));
        Assert.Equal(server_.Now.Date, GameUtil.NowTime.Date);
        Assert.True(UserData.Player.TotalCombatPower > 0);
        Assert.Equal(UserData.Player.TotalCombatPower, UserData.Player.LastTotalCombatPower);
        Assert.True(UserData.Quest.CheckEnableQuest);
        Assert.Equal(4, UserData.Kinomaru.Mission!.Length);

        CallApi.ApiStoryComplete(MasterData.Constants[Id.CONSTANTS.TUTORIAL_STORY1]);
        CallApi.ApiStoryComplete(MasterData.Constants[Id.CONSTANTS.TUTORIAL_STORY2]);
        Idle();
        var gems = UserData.Player.FreeCurrency;
        Login();
        CallApi.ApiStoryComplete(MasterData.Constants[Id.CONSTANTS.TUTORIAL_STORY1]);
        Idle();
        Assert.Equal(gems, UserData.Player.FreeCurrency);
    }

    /// <summary>Whatever the line does, the player taps "again" and has paid once.</summary>
    [Theory]
    [InlineData(Fault.CUT_BEFORE)]
    [InlineData(Fault.CUT_AFTER)]
    [InlineData(Fault.HTTP_500)]
    [InlineData(Fault.GARBAGE)]
    [InlineData(Fault.CUT_ANSWER)]
    [InlineData(Fault.SILENCE)]
    public void A_bad_line_costs_nothing(Fault fault)
    {
        Connect();
        Create();
        Login();
        var gems = UserData.Player.FreeCurrency;
        var stamina = UserData.Player.Stamina;

        server_.Server.Faults.Next(fault);
        Api.TimeOut = fault == Fault.SILENCE ? 1 : Api.TimeOut;
        var recovery = new ApiStaminaRecover(-1, 1);
        windows_.TapUntil(0, () => recovery.Done);
        Api.TimeOut = 30;

        Assert.Equal((gems - 10, stamina + 100), (recovery.Result.currency!.free, recovery.Result.stamina!.stamina));
        Login();
        Assert.Equal(gems - 10, UserData.Player.FreeCurrency);
    }

    /// <summary>Each request of the chain may be the one that is lost.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(6)]
    [InlineData(7)]
    public void The_login_goes_on_after_a_lost_answer(int request)
    {
        Connect();
        Create();
        for (var i = 0; i < request; i++)
        {
            server_.Server.Faults.Next(Fault.NONE);
        }
        server_.Server.Faults.Next(Fault.CUT_AFTER);
        var is_in = false;
        CallApi.Login(() => is_in = true);
        windows_.TapUntil(0, () => is_in);

        Assert.Equal(3, UserData.Card.Count);
        Assert.Equal(UserData.Player.TotalCombatPower, UserData.Player.LastTotalCombatPower);
    }

    [Theory]
    [InlineData(ResultCode.MAINTENANCE)]
    [InlineData(ResultCode.RESOURCE_VER)]
    [InlineData(ResultCode.PACKAGE_VER)]
    [InlineData(ResultCode.USER_ERROR)]
    [InlineData(ResultCode.OTHER_DEVICE_ERROR)]
    [InlineData(ResultCode.DATE_CHANGE_ERROR)]
    public void A_refused_login_restarts_the_game_and_the_next_one_succeeds(ResultCode result)
    {
        Connect();
        Create();
        server_.Server.Faults.Next(result);
        CallApi.Login(() => scene_ = "home");
        windows_.TapUntil(0, () => scene_ != "");
        Assert.Equal("Restart", scene_);

        Login();
        Assert.Equal(3, UserData.Card.Count);
    }

    /// <summary>A second device with the same account takes the session over.</summary>
    [Fact]
    public void The_device_that_logged_in_first_is_sent_back()
    {
        Connect();
        Create();
        Login();
        var other = Task.Run(() => new Device(server_) { Key = UserData.UserID! }.Login());
        Until(() => other.IsCompletedSuccessfully);

        CallApi.ApiMissionList();
        Until(() => WindowKit.Texts != "");
        Assert.Contains("WEB_OTHER_DEVICE_ERROR_TEXT", WindowKit.Texts);
    }

    private static void Until(Func<bool> holds) => OnlineGame.StepUntil(holds);

    private static void Idle() => Until(static () => !Network.System.Active);

    private void Connect() => ServerSetting.ProjectManagerSet(server_.Server.Address, server_.Server.Address + "web/", server_.Server.Address);

    private static void Create()
    {
        var create = new ApiCreate("Tsuzuri");
        Until(() => create.Done);
        Assert.True(create.Result.success);
        UserData.SetUserID(create.Result.hash!, null);
    }

    private static void Login()
    {
        var is_in = false;
        CallApi.Login(() => is_in = true);
        Until(() => is_in);
    }
}
