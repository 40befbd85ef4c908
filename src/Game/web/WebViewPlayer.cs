using System.Text;
using Engine;

/// <summary>Shows one page of the game's web server in a part of the screen. Links to other places open in the player's browser.</summary>
public sealed class WebViewPlayer
{
    private WebRequest? request_;
    private Job<WebPage>? parsing_;
    private WebPageView? view_;
    private Uri? address_;
    private (float X, float Y, float W, float H) rect_;

    public bool Playing { get; private set; }

    /// <summary>The page is on its way.</summary>
    public bool Loading { get; private set; }

    /// <summary>Paintings for the heads of pages.</summary>
    public Qx.Atlas? Atlas { get; set; }

    public static WebViewPlayer Create() => new();

    /// <summary>Centre and size in virtual units.</summary>
    public void SetRect(float x, float y, float w, float h)
    {
        rect_ = (x, y, w, h);
        view_?.SetRect(x, y, w, h);
    }

    public void Play(string url)
    {
        (Playing, Loading) = (true, true);
        address_ = IsOwn(url) ? new Uri(url) : null;
        request_ = WebRequest.Get(address_?.AbsoluteUri ?? "", timeout_seconds: 15);
    }

    public void Stop()
    {
        (Playing, Loading) = (false, false);
        request_?.Dispose();
        view_?.Delete();
        (request_, parsing_, view_) = (null, null, null);
    }

    /// <summary>One step of loading and, once there is something to see, of reading.</summary>
    public void Update()
    {
        if (request_ is { Done: true } answer)
        {
            request_ = null;
            var html = answer.Status == 200 ? answer.Bytes : Missing();
            var address = address_ ?? new Uri("http://localhost/");
            parsing_ = Job<WebPage>.Start(() => WebPage.Parse(html, address));
        }
        if (parsing_ is { Done: true } parsing)
        {
            parsing_ = null;
            view_?.Delete();
            var folder = address_?.AbsoluteUri[ServerSetting.WebUrl.Length..].Split('/')[0] ?? "";
            view_ = new WebPageView(parsing.Result ?? WebPage.Parse(Missing(), new Uri("http://localhost/")), Atlas, folder);
            SetRect(rect_.X, rect_.Y, rect_.W, rect_.H);
            Loading = false;
        }
        if (!Loading && view_?.Step() is { } link)
        {
            if (IsOwn(link.AbsoluteUri))
            {
                Play(link.AbsoluteUri);
            }
            else
            {
                GameUtil.OpenAddress(link.AbsoluteUri, null);
            }
        }
    }

    public void Disp() => view_?.Disp();

    private static bool IsOwn(string url) => ServerSetting.WebUrl != "" && url.StartsWith(ServerSetting.WebUrl, StringComparison.Ordinal);

    private static byte[] Missing() => Encoding.UTF8.GetBytes("<p>" + UserText.WEB_NORMAL_ERROR_TEXT.Replace("\n", "<br>") + "</p>");
}
