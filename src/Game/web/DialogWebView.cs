/// <summary>Shows a page of the game's web server; every screen opens its help, notices and rules with this.</summary>
public sealed class DialogWebView : DialogBase
{
    private readonly string title_;
    private readonly string url_;
    private WebViewWindow? web_ = WebViewWindow.Instance;

    /// <param name="title">Stands in the title bar.</param>
    /// <param name="url">Path below the address of the game's web server.</param>
    /// <param name="end">Called after the page has closed.</param>
    public DialogWebView(string title, string url, Action? end)
        : base(end, null) => (title_, url_) = (title, url);

    protected override bool Ready => true;

    public override void Delete()
    {
        base.Delete();
        web_?.Cancel();
        web_ = null;
    }

    protected override void UpdateUI() => web_!.Update();

    protected override void DispIn() => web_!.Open(title_, url_, () => Close(false));

    protected override void DispLoop() { }

    protected override void DispOut() { }

    protected override void DispStop() { }
}
