/// <summary>The one window in which pages of the game's web server are read: background, frame and title bar around the page.</summary>
public sealed class WebViewWindow
{
    private readonly WebViewPlayer player_ = WebViewPlayer.Create();
    private Qx.Atlas? atlas_;       // all from the first page on
    private Qx.AePlayer ae_ = null!;
    private Qx.AePlayer ae_title_ = null!;
    private Qx.AePlayer ae_bg_ = null!;
    private string title_ = "";
    private Action? close_act_;
    private STATE state_;

    private enum STATE
    {
        NONE,
        IN,
        LOAD,
        PLAY,
        OUT,
    }

    private WebViewWindow() { }

    public static WebViewWindow? Instance { get; private set; }

    public bool Done => !player_.Playing;

    public static void Create() => Instance ??= new WebViewWindow();

    public static void OnDestroy()
    {
        Instance?.Delete();
        Instance = null;
    }

    /// <param name="title">Stands in the title bar.</param>
    /// <param name="url">Path below the address of the game's web server.</param>
    /// <param name="end">Called once the window has closed.</param>
    public void Open(string title, string url, Action? end)
    {
        if (atlas_ == null)
        {
            Load();
        }
        state_ = STATE.LOAD;
        Network.Icon.Active = true;
        close_act_ = end;
        title_ = title;
        // the pages know the player by these two
        player_.Play($"{ServerSetting.WebUrl}{url}?user={Uri.EscapeDataString(Network.System.UserId)}&session={Uri.EscapeDataString(Network.System.SessionId)}");
    }

    public void Update()
    {
        player_.Update();
        switch (state_)
        {
            case STATE.LOAD when !player_.Loading && Qx.Loadable.AllReady(ae_, ae_title_, ae_bg_):
                ae_title_[AeId.WebViewTitle.TextTitle].String = title_;
                Sound.Se.Play(Id.Se.SE_005_WindowPopup);
                PlayOnce(ae_, "In");
                ae_title_.Play("In", "Loop");
                ae_bg_.Play();
                Network.Icon.Active = false;
                state_ = STATE.IN;
                return;
            case STATE.IN when ae_.EndFrame:
                var place = ae_[AeId.WebView.PosWebView];
                player_.SetRect(place.X + place.W / 2, place.Y + place.H / 2, place.W, place.H);
                ae_.Play("Loop", null);
                ae_.Loop = true;
                state_ = STATE.PLAY;
                break;
            case STATE.PLAY when ae_title_[AeId.WebViewTitle.BackButton].Tap:
                Sound.Se.Play(Id.Se.SE_003_Cancel);
                player_.Stop();
                PlayOnce(ae_, "Out");
                PlayOnce(ae_title_, "Out");
                state_ = STATE.OUT;
                break;
            case STATE.OUT when ae_.EndFrame:
                ae_bg_.Stop();
                state_ = STATE.NONE;
                var close = close_act_;
                close_act_ = null;
                close?.Invoke();
                return;
        }
        if (state_ is not (STATE.IN or STATE.PLAY or STATE.OUT))
        {
            return;
        }
        using var layer = Qx.Graphic.On(Qx.Layer.FRONT);
        ae_bg_.Disp();
        ae_.Disp();
        if (state_ == STATE.PLAY)
        {
            player_.Disp();
        }
        ae_title_.Disp();
    }

    /// <summary>For a restart in the middle of a page.</summary>
    public void Cancel()
    {
        player_.Stop();
        Network.Icon.Active &= state_ != STATE.LOAD;
        (state_, close_act_) = (STATE.NONE, null);
    }

    private void Load()
    {
        player_.Atlas = atlas_ = Qx.Atlas.CreateAsync(Qxam.Loader.GetPath(Id.PkgAtlas.WebView));
        ae_ = Qx.AePlayer.CreateAsync(Qxam.Loader.GetPath(Id.PkgAe.WebView), atlas_, autoplay: false);
        ae_title_ = Qx.AePlayer.CreateAsync(Qxam.Loader.GetPath(Id.PkgAe.WebViewTitle), atlas_, autoplay: false);
        ae_bg_ = Qx.AePlayer.CreateAsync(Qxam.Loader.GetPath(Id.PkgAe.Bg), atlas_, autoplay: false);
    }

    private static void PlayOnce(Qx.AePlayer ae, string marker)
    {
        ae.Play(marker, null);
        ae.Loop = false;
    }

    private void Delete()
    {
        player_.Stop();
        if (atlas_ == null)
        {
            return;
        }
        ae_.Delete();
        ae_title_.Delete();
        ae_bg_.Delete();
        atlas_.Delete();
    }
}
