/// <summary>A part of the HUD. It begins to load when it is made.</summary>
public abstract class BattleUIChild(Battle battle)
{
    /// <summary>Takes taps: not in the menu, between waves and when all is decided.</summary>
    public bool Active { get; set; } = true;

    public Qx.AePlayer Ae { get; protected init; } = null!;

    /// <summary>Something is written across the whole screen, for a moment.</summary>
    public virtual bool IsCrossing => false;

    protected Battle Battle => battle;

    protected BattleRules Rules => battle.Rules;

    protected virtual Qx.Layer TargetLayer => Qx.Layer.MAIN;

    /// <summary>Everything is loaded.</summary>
    public virtual void Init()
    {
    }

    /// <summary>The rules have turned to the next wave: its pictures begin to load.</summary>
    public virtual void LoadWave()
    {
    }

    public virtual void StartWave()
    {
    }

    public virtual void Update()
    {
    }

    public virtual void Disp()
    {
        using var layer = Qx.Graphic.On(TargetLayer);
        Ae.Disp();
    }

    public virtual void Delete() => Ae.Delete();

    protected static Qx.AePlayer Load(Id.Ae id, bool unscaled = false)
    {
        var ae = Loader.AePlayer.LoadAsync(id, [Loader.Atlas.LoadAsync(Id.Atlas.Battle), Loader.Atlas.LoadAsync(Id.Atlas.Com)]);
        ae.UnscaleTime = unscaled;
        return ae;
    }

    protected static void PlayOnce(Qx.AePlayer ae, int marker)
    {
        ae.Play(marker, -1);
        ae.LoopCount = 1;
    }

    /// <summary>Plays all of it and stays at its end.</summary>
    protected static void PlayTo(Qx.AePlayer ae)
    {
        ae.Play();
        ae.Loop = false;
    }

    /// <summary>Plays a section and stays at its end.</summary>
    protected static void PlayTo(Qx.AePlayer ae, int marker)
    {
        ae.Play(marker, -1);
        ae.Loop = false;
    }
}
