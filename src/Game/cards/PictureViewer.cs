using QxUtil;

/// <summary>One picture over everything, between two short moments of darkness, until it is tapped.</summary>
public abstract class PictureViewer : DialogBase
{
    private const float FADE_TIME = 0.2f;

    private readonly Id.Atlas atlas_id_;
    private readonly Qx.Layer disp_layer_;
    private State state_ = State.Load;

    private enum State
    {
        None,
        Load,
        Main,
        End,
    }

    protected PictureViewer(Id.Atlas picture, Action? end_action, Qx.Layer layer)
        : base(end_action, null)
    {
        (atlas_id_, disp_layer_) = (picture, layer);
        atlas_ = Loader.Atlas.LoadAsync(picture);
        ae_ = Loader.AePlayer.LoadAsync(Id.Ae.HomeBg, atlas_);
        LoaderScreen.Out(LoaderScreen.Mode.Fade, FADE_TIME);
    }

    protected AeLayerKiraCard Picture { get; } = new();

    public override void Update()
    {
        switch (state_)
        {
            case State.Load when !Loader.System.Loading && !LoaderScreen.IsBusy:
                LoaderScreen.In(LoaderScreen.Mode.Fade, FADE_TIME);
                Picture.Texture = atlas_ is { Ready: true } ? atlas_[0] : null;
                if (ae_ is { Ready: true })
                {
                    ae_[AeId.HomeBg.Bg] = Picture;
                    ae_.Play();
                }
                state_ = State.Main;
                break;
            case State.Main when GameUtil.DisplayTap:
                Sound.Se.Play(Id.Se.SE_003_Cancel);
                LoaderScreen.Out(LoaderScreen.Mode.Fade, FADE_TIME);
                state_ = State.End;
                break;
            case State.End when !LoaderScreen.IsBusy:
                LoaderScreen.In(LoaderScreen.Mode.Fade, FADE_TIME);
                state_ = State.None;
                Done = true;
                return;
        }
        using var layer = Qx.Graphic.On(disp_layer_);
        ae_?.Disp();
    }

    public override void Delete()
    {
        if (ae_ == null)
        {
            return;
        }
        base.Delete();
        Picture.Delete();
        Loader.Atlas.Clear(atlas_id_);
        Qx.Graphic.Clear();
        Qx.Memory.Clear();
    }
}
