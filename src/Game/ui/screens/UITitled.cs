using QxUtil;

/// <summary>A screen under a title bar, which is an animation of its own that comes and goes with the screen's.</summary>
public abstract class UITitled : UIBaseInOut
{
    private readonly List<Qx.AePlayer> bars_ = [];

    protected Qx.AePlayer ae_title_ { get; set; } = null!;

    /// <summary>The place behind the screen, for those that bring their own.</summary>
    protected Qx.AePlayer? ae_bg_ { get; set; }

    public override void Delete()
    {
        base.Delete();
        bars_.Clear();
        (ae_title_, ae_bg_) = (null!, null);
    }

    public override void DispIn()
    {
        base.DispIn();
        PlayIn(ae_title_);
        ae_bg_?.Play();
        bars_.ForEach(PlayIn);
    }

    public override void DispOut()
    {
        base.DispOut();
        PlayOut(ae_title_);
        bars_.ForEach(PlayOut);
    }

    public override void DispStop()
    {
        base.DispStop();
        ae_title_.Stop();
        ae_bg_?.Stop();
        bars_.ForEach(static bar => bar.Stop());
    }

    public override void Disp()
    {
        if (!Ready)
        {
            return;
        }
        if (ae_bg_ != null)
        {
            using var layer = Qx.Graphic.On(Qx.Layer.BACK);     // figures stand between the place and the screen
            ae_bg_.Disp();
        }
        base.Disp();
        ae_title_.Disp();
        foreach (var bar in bars_)
        {
            bar.Disp();
        }
    }

    /// <summary>A part that comes in, stays and goes out with the screen: a bar at the bottom, a help button.</summary>
    /// <inheritdoc cref="UIPanel.Part"/>
    protected Qx.AePlayer BarPart(Id.Ae id, params Qx.Atlas[] atlases)
    {
        var bar = Part(id, atlases);
        bars_.Add(bar);
        return bar;
    }

    /// <summary>Comes in and stays, however its last way out ended.</summary>
    protected static void PlayIn(Qx.AePlayer ae)
    {
        ae.LoopCount = 0;
        ae.Play("In", "Loop");
    }

    protected static void Go(Home.SubScene screen, Id.Se sound = Id.Se.SE_002_Decision)
    {
        Sound.Se.Play(sound);
        Qx.SceneManager.BaseScene.ChangeSubScene((int)screen, -1);
    }

    protected static void GoBack()
    {
        Sound.Se.Play(Id.Se.SE_003_Cancel);
        Qx.SceneManager.BaseScene.Back();
    }

    /// <param name="on_end">When it is closed.</param>
    /// <param name="option">Of several pages that belong to the screen.</param>
    protected static void OpenHelp(Action? on_end = null, int option = -1)
    {
        Sound.Se.Play(Id.Se.SE_002_Decision);
        _ = new DialogWebView(MasterData.TextSystem[Id.SYSTEM_TEXT.URL_CAPTION_HELP], GameUtil.GetHelpURL(option), on_end);
    }
}
