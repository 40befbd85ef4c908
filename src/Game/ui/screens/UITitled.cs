/// <summary>A screen under a title bar, which is an animation of its own that comes and goes with the screen's.</summary>
public abstract class UITitled : UIBaseInOut
{
    private readonly List<Qx.AePlayer> bars_ = [];
    private readonly Dictionary<Qx.AePlayer, int> back_buttons_ = [];

    protected Qx.AePlayer ae_title_ { get; set; } = null!;

    /// <summary>The place behind the screen, for those that bring their own.</summary>
    protected Qx.AePlayer ae_bg_ { get; set; } = null!;

    public override void Delete()
    {
        base.Delete();
        bars_.Clear();
        back_buttons_.Clear();
        (ae_title_, ae_bg_) = (null!, null!);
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

    /// <summary>A title bar. The back button of the one that is shown wins over all that the screen has to tap.</summary>
    /// <param name="id">The animation.</param>
    /// <param name="back_button">Its layer, for a screen that can be left at any time.</param>
    protected Qx.AePlayer TitlePart(Id.Ae id, int back_button)
    {
        var title = Part(id);
        back_buttons_[title] = back_button;
        return title;
    }

    /// <summary>What the back button does.</summary>
    protected virtual void Leave() => GoBack();

    private protected override bool Prepare()
    {
        if (!base.Prepare())
        {
            return false;
        }
        var is_leaving = back_buttons_.TryGetValue(ae_title_, out var back_button) && ae_title_[back_button].Tap;
        if (is_leaving)
        {
            Leave();
        }
        return !is_leaving;
    }

    /// <summary>A part that comes in, stays and goes out with the screen: a bar at the bottom, a help button.</summary>
    /// <inheritdoc cref="UIPanel.Part"/>
    protected Qx.AePlayer BarPart(Id.Ae id, params Qx.Atlas[] atlases)
    {
        var bar = Part(id, atlases);
        bars_.Add(bar);
        return bar;
    }

    /// <param name="option">Of several pages that belong to the screen.</param>
    protected static void OpenHelp(int option = -1)
    {
        Sound.Se.Play(Id.Se.SE_002_Decision);
        ShowHelp(option);
    }

    /// <summary>The same without a sound.</summary>
    protected static void ShowHelp(int option)
        => _ = new DialogWebView(MasterData.TextSystem[Id.SYSTEM_TEXT.URL_CAPTION_HELP], GameUtil.GetHelpURL(option), null);
}
