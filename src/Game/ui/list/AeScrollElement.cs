using Engine;

namespace QxUtil;

/// <summary>A cell of a list: a player, the players embedded into it, and the place where the list puts it.</summary>
public class AeScrollElement
{
    private const float AT_ONCE = 0.001f;

    private float timer_;
    private float wait_;

    /// <summary>From the part of a fade that is over to how much of the cell is seen.</summary>
    public Func<float, float> FadeCurve { get; init; } = static part => part;

    public Qx.AePlayer? Ae { get; private set; }

    /// <summary>Lent by the screen.</summary>
    public Qx.Atlas[]? Atlas { get; private set; }

    public Qx.AePlayer[]? ChildAe { get; private set; }

    public Qx.Atlas[]? ChildAtlas { get; private set; }

    public ElementBase? ElementBase { get; internal set; }

    public float Width { get; private set; }

    public float Height { get; private set; }

    /// <summary>The centre of the cell on the screen.</summary>
    public float X { get; set; }

    public float Y { get; set; }

    /// <summary>The fade that runs; the list calls it before it draws the cell.</summary>
    public Action? MainFunc { get; private set; }

    public bool Ready => Qx.Loadable.AllReady(Ae) && Qx.Loadable.AllReady(ChildAe) && Qx.Loadable.AllReady(ChildAtlas) && Qx.Loadable.AllReady(Atlas);

    public virtual void Init(Id.Ae ae_id, Qx.Atlas[] atlas, float width, float height, Id.Ae[]? ae_child_id, Qx.Atlas[]? atlas_child)
    {
        Ae = Loader.AePlayer.LoadAsync(ae_id, atlas);
        Atlas = atlas;
        (Width, Height) = (width, height);
        FadeIn(AT_ONCE);
        if (ae_child_id != null && atlas_child != null)
        {
            ChildAtlas = atlas_child;
            ChildAe = new Qx.AePlayer[ae_child_id.Length];
            for (var i = 0; i < ChildAe.Length; i++)
            {
                ChildAe[i] = Loader.AePlayer.LoadAsync(ae_child_id[i], atlas_child[i]);
            }
        }
    }

    public void FadeIn(float t) => (timer_, wait_, MainFunc) = (0, t, FadeInFunc);

    public void FadeOut(float t) => (timer_, wait_, MainFunc) = (0, t, FadeOutFunc);

    /// <summary>Shows the cell without a fade.</summary>
    public void FastIn()
    {
        if (!Ae!.Active)
        {
            Ae.Play();
        }
        Ae.Alpha = 1;
        MainFunc = null;
    }

    public void Disp()
    {
        if (Ready)
        {
            Ae!.X = X;
            Ae.Y = Y;
            Ae.Disp();
        }
    }

    public void DispEnd()
    {
        if (Ready)
        {
            ElementBase?.DispEnd();
        }
    }

    public void ChildStop()
    {
        foreach (var child in ChildAe ?? [])
        {
            child.Stop();
        }
    }

    public void Delete()
    {
        Ae?.Delete();
        Ae = null;
        foreach (var child in ChildAe ?? [])
        {
            child.Delete();
        }
        (ChildAe, ChildAtlas) = (null, null);
    }

    private void FadeInFunc()
    {
        if (!Ready)
        {
            return;
        }
        if (!Ae!.Active)
        {
            Ae.Play();
        }
        Ae.Alpha = FadeCurve(Math.Min(timer_ / wait_, 1));
        timer_ += Clock.DeltaTime;
        if (wait_ < timer_)
        {
            Ae.Alpha = 1;
            MainFunc = null;
        }
    }

    private void FadeOutFunc()
    {
        if (!Ready)
        {
            return;
        }
        Ae!.Alpha = 1 - FadeCurve(Math.Min(timer_ / wait_, 1));
        timer_ += Clock.DeltaTime;
        if (wait_ < timer_)
        {
            Ae.Stop();
            Ae.Alpha = 1;
            MainFunc = null;
        }
    }
}
