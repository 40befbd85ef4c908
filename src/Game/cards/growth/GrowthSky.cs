using Engine;

/// <summary>The great sun or moon before which cards and seals grow. Another sky fades in over the last, the first over the hub's own place.</summary>
public sealed class GrowthSky : IPart
{
    private static readonly string[] SECTION = ["Day", "Twilight", "Night"];        // by Id.TIME - 1

    private Qx.AePlayer ae_ = Load();
    private Qx.AePlayer ae_last_ = Load();
    private Id.TIME time_;
    private bool is_leaving_;

    public bool Ready => Qx.Loadable.AllReady(ae_, ae_last_);

    public void Show(Id.TIME time)
    {
        is_leaving_ = false;
        if (time == time_)
        {
            return;
        }
        (ae_, ae_last_, time_) = (ae_last_, ae_, time);
        var section = SECTION[(int)time - 1];
        ae_.Play(section, null);
        ae_.Alpha = 0;
        IconUtil.IconTaskSet(ae_[AeId.ReinforceBg.Bg], Loader.Atlas.LoadAsync($"Scene_hills_{UIBg.SkyOf(time)}"), keep: false);
    }

    public void Hide()
    {
        is_leaving_ = true;
        ae_last_.Stop();
    }

    /// <summary>When the screen is gone.</summary>
    public void Stop()
    {
        time_ = default;
        ae_.Stop();
        ae_last_.Stop();
    }

    /// <summary>Once a frame, before the screen draws.</summary>
    public void Disp()
    {
        using var layer = Qx.Graphic.On(Qx.Layer.BACK);
        var step = Clock.DeltaTime / UIBg.FADE_TIME;
        ae_.Alpha = is_leaving_ ? Math.Max(0, ae_.Alpha - step) : ae_[AeId.ReinforceBg.Bg].Texture == null ? 0 : Math.Min(1, ae_.Alpha + step);
        ae_last_.Disp();
        ae_.Disp();
    }

    public void Delete()
    {
        ae_.Delete();
        ae_last_.Delete();
    }

    private static Qx.AePlayer Load() => Loader.AePlayer.LoadAsync(Id.Ae.ReinforceBg, [Loader.Atlas.LoadAsync(Id.Atlas.CardInfo), Loader.Atlas.LoadAsync(Id.Atlas.Com)]);
}
