namespace Tests.Hub;

/// <summary>Pages of the game's web server, read in the game.</summary>
[Collection("Host")]
public sealed class PageRoadTests() : RoadTest(Home.SubScene.Menu)
{
    [Theory]
    [InlineData("help/index.html", false)]
    [InlineData("nowhere.html", false)]
    [InlineData("help/index.html", true)]
    public void A_page_comes_or_says_why_not_and_closes_once(string path, bool is_server_away)
    {
        var (ends, web) = (0, ServerSetting.WebUrl);
        ServerSetting.ProjectManagerSet(ServerSetting.ApiUrl, is_server_away ? "http://127.0.0.1:1/" : web, ServerSetting.ResourceBaseUrl);
        _ = new DialogWebView("Help", path, () => ends++);
        game_.StepUntil(static () => !WebViewWindow.Instance!.Done && !Network.Icon.Active);
        ServerSetting.ProjectManagerSet(ServerSetting.ApiUrl, web, ServerSetting.ResourceBaseUrl);
        game_.Settle();
        game_.Tap("WebViewTitle", "BackButton");
        game_.Tap("WebViewTitle", "BackButton");
        game_.Settle();
        Assert.Equal((1, true, false), (ends, WebViewWindow.Instance!.Done, Popup.System.Active));
        Assert.True(Qx.Touch.Enable);
    }

    /// <summary>Whatever leads back to the title closes the page, and touch comes back.</summary>
    [Fact]
    public void A_page_on_its_way_can_be_dropped()
    {
        _ = new DialogWebView("Help", "help/index.html", null);
        host_.Step(2);
        Popup.System.Cancel();
        game_.Settle();
        Assert.Equal((true, false, true), (WebViewWindow.Instance!.Done, Network.Icon.Active, Qx.Touch.Enable));
    }
}
