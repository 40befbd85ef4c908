using QxUtil;

/// <summary>A screen under a title bar, which is an animation of its own that comes and goes with the screen's.</summary>
public abstract class UITitled : UIBaseInOut
{
    public override bool Ready => AllReady(ae_title_) && AllReady(ae_bars_) && (ae_bg_ == null || AllReady(ae_bg_)) && base.Ready;

    protected Qx.AePlayer? ae_title_ { get; set; }

    /// <summary>The place behind the screen, for those that bring their own.</summary>
    protected Qx.AePlayer? ae_bg_ { get; set; }

    /// <summary>More that comes and goes with the screen: a bar at the bottom, a help button.</summary>
    protected Qx.AePlayer[] ae_bars_ { get; set; } = [];

    public override void Delete()
    {
        base.Delete();
        ae_title_?.Delete();
        ae_title_ = null;
        ae_bg_?.Delete();
        ae_bg_ = null;
        Array.ForEach(ae_bars_, static bar => bar.Delete());
        ae_bars_ = [];
    }

    public override void DispIn()
    {
        base.DispIn();
        ae_title_!.Play("In", "Loop");
        ae_bg_?.Play();
        Array.ForEach(ae_bars_, static bar => bar.Play("In", "Loop"));
    }

    public override void DispOut()
    {
        base.DispOut();
        PlayOut(ae_title_!);
        Array.ForEach(ae_bars_, PlayOut);
    }

    public override void DispStop()
    {
        base.DispStop();
        ae_title_!.Stop();
        ae_bg_?.Stop();
        Array.ForEach(ae_bars_, static bar => bar.Stop());
    }

    public override void Disp()
    {
        if (Ready && ae_bg_ != null)
        {
            using var layer = Qx.Graphic.On(Qx.Layer.BACK);     // figures stand between the place and the screen
            ae_bg_.Disp();
        }
        base.Disp();
        if (!Ready)
        {
            return;
        }
        ae_title_!.Disp();
        foreach (var bar in ae_bars_)
        {
            bar.Disp();
        }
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

    /// <summary>Says why something can't be entered yet.</summary>
    protected static void Refuse(string reason)
    {
        Sound.Se.Play(Id.Se.SE_003_Cancel);
        CommonErrorMsg.Open(reason);
    }

    /// <param name="on_end">When it is closed.</param>
    /// <param name="option">Of several pages that belong to the screen.</param>
    protected static void OpenHelp(Action on_end, int option = -1)
    {
        Sound.Se.Play(Id.Se.SE_002_Decision);
        _ = new DialogWebView(MasterData.TextSystem[Id.SYSTEM_TEXT.URL_CAPTION_HELP], GameUtil.GetHelpURL(option), on_end);
    }
}
