using System.Globalization;
using Engine;

/// <summary>Downloads everything that is missing while the player leafs through four pages of pictures, then loads the next scene.</summary>
public sealed class FullInstall : Qx.BaseScene
{
    private enum State { None, Start, Load, Download, SeInit, End }

    private const int TEXT_MAX = 3;
    private const float TEXT_SECONDS = 1;

    private readonly string[] texts_ = new string[TEXT_MAX];
    private readonly int[] start_frame_ = new int[4];       // of the pages, first to last
    private readonly List<Qxam.Item> missing_ = [];

    private State state_ = State.Start;
    private Qx.Atlas atlas_dl_ = null!;
    private Qx.AePlayer ae_dl_ = null!;
    private Qx.AePlayer ae_bg_ = null!;
    private Qx.AePlayer ae_text_ = null!;
    private Qx.AePlayer ae_obj_ = null!;
    private Qx.AePlayer ae_fade_ = null!;
    private Qxam.Downloader? dl_;
    private QxUtil.AeLayerGauge? gauge_;
    private long size_;
    private long install_size_;
    private float timer_;
    private int timer_cnt_;

    public static string NextScene { get; set; } = "Restart";

    public bool Ready => Qx.Loadable.AllReady(atlas_dl_, ae_dl_, ae_bg_, ae_text_, ae_obj_, ae_fade_);

    public override void UpdateMain()
    {
        switch (state_)
        {
            case State.Start when Qxam.Installer.Installed:
                Sound.Se.LoadAssetBundle();
                state_ = State.SeInit;
                break;
            case State.Start:
                Load();
                state_ = State.Load;
                break;
            case State.Load when Ready:
                StartDownload();
                state_ = State.Download;
                break;
            case State.Download when dl_!.Done && !LoaderScreen.IsBusy:
                ae_dl_[AeId.Download.Comment].String = "";
                ShowSize(install_size_);
                Sound.Se.LoadAssetBundle();
                state_ = State.SeInit;
                break;
            case State.Download:
                ShowProgress();
                LeafThrough();
                break;
            case State.SeInit when !Sound.Se.Loading:
                LoaderScreen.Out(LoaderScreen.Mode.Screen);
                Sound.Bgm.Stop(LoaderScreen.FADE_SECONDS);
                state_ = State.End;
                break;
            case State.End when !LoaderScreen.IsBusy:
                Qx.SceneManager.LoadScene(NextScene);
                state_ = State.None;
                break;
        }
        ae_bg_?.Disp();
        ae_obj_?.Disp();
        ae_text_?.Disp();
        ae_fade_?.Disp();
        ae_dl_?.Disp();
    }

    /// <summary>The frame at which the neighbouring page starts, round in a circle.</summary>
    public int GetNextMarker(bool next)
    {
        var page = Array.FindLastIndex(start_frame_, start => ae_dl_.Frame > start);
        return page < 0 ? 0 : start_frame_[(page + (next ? 1 : start_frame_.Length - 1)) % start_frame_.Length];
    }

    protected override void Start()
    {
        base.Start();
        for (var i = 0; i < TEXT_MAX; i++)
        {
            texts_[i] = UserText.FULLINSTALL_LOADING + string.Concat(Enumerable.Repeat(UserText.Get(Id.USER_TEXT.FULLINSTALL_LOADING_UPDATE), i + 1));
        }
        Host.KeepAwake = true;
    }

    protected override void Destroyed()
    {
        ae_fade_?.Delete();
        ae_obj_?.Delete();
        ae_text_?.Delete();
        ae_bg_?.Delete();
        ae_dl_?.Delete();
        atlas_dl_?.Delete();
        Host.KeepAwake = false;
        base.Destroyed();
    }

    private void Load()
    {
        atlas_dl_ = Loader.PkgAtlas.Load(Id.PkgAtlas.Download);
        ae_dl_ = Loader.PkgAePlayer.Load(Id.PkgAe.Download, atlas_dl_);
        ae_bg_ = Loader.PkgAePlayer.Load(Id.PkgAe.DownloadBg, atlas_dl_);
        ae_text_ = Loader.PkgAePlayer.Load(Id.PkgAe.DownloadText, atlas_dl_);
        ae_obj_ = Loader.PkgAePlayer.Load(Id.PkgAe.DownloadObject, atlas_dl_);
        ae_fade_ = Loader.PkgAePlayer.Load(Id.PkgAe.DownloadFade, atlas_dl_);
        SoundUtil.BgmPlay(Id.Bgm.BGM_OP_SHORT, vol: 1, loop: true, wait: 0, fade: 0.5f);
    }

    private void StartDownload()
    {
        var ae = ae_dl_;
        start_frame_[0] = ae.GetMarkerData(AeId.Download.In1).StartFrame;
        start_frame_[1] = ae.GetMarkerData(AeId.Download.In2).StartFrame;
        start_frame_[2] = ae.GetMarkerData(AeId.Download.In3).StartFrame;
        start_frame_[3] = ae.GetMarkerData(AeId.Download.In4).StartFrame;
        for (var grp = 0; grp < Qxam.Loader.GroupCount; grp++)
        {
            missing_.AddRange(Qxam.Loader.GetItems(grp).Where(static item => item.Active && !Qxam.Installer.Check(item.index)));
        }
        install_size_ = Math.Max(1, missing_.Sum(static item => (long)item.size));
        dl_ = Qxam.Downloader.Create();
        gauge_ = new QxUtil.AeLayerGauge(ae[AeId.Download.bar]);
        ae[AeId.Download.bar] = gauge_;
        ae[AeId.Download.Comment].String = texts_[0];
        ShowSize(0);
        ae_bg_.Play();
        ae_obj_.Play();
        ae_text_.Play();
        ae_fade_.Play();
        ae.Play();
        LoaderScreen.In(LoaderScreen.Mode.None);
        dl_.Start();
    }

    private void ShowProgress()
    {
        timer_ += Clock.DeltaTime;
        if (timer_ > TEXT_SECONDS)
        {
            timer_ = 0;
            timer_cnt_ = (timer_cnt_ + 1) % TEXT_MAX;
            ae_dl_[AeId.Download.Comment].String = texts_[timer_cnt_];
        }
        var size = 0L;
        foreach (var item in missing_)
        {
            size += Qxam.Installer.Check(item.index) ? item.size : 0;
        }
        if (size != size_)
        {
            ShowSize(size);
        }
    }

    private void ShowSize(long size)
    {
        size_ = size;
        gauge_!.Rate = (float)((double)size / install_size_);
        ae_dl_[AeId.Download.Count].String = string.Format(CultureInfo.InvariantCulture, UserText.FULLINSTALL_SIZE,
            size * 100 / install_size_, GameUtil.Megabytes(size), GameUtil.Megabytes(install_size_));
    }

    private void LeafThrough()
    {
        var right = ae_dl_[AeId.Download.TapAreaR].Tap;
        if (!right && !ae_dl_[AeId.Download.TapAreaL].Tap)
        {
            return;
        }
        var frame = GetNextMarker(right);
        ae_dl_.Frame = ae_text_.Frame = ae_fade_.Frame = ae_obj_.Frame = frame;
    }
}
