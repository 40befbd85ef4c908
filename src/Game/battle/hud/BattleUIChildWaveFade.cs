using static AeId.BattleWaveFade;

/// <summary>Covers the field between two waves and shows which place comes next, and when.</summary>
public sealed class BattleUIChildWaveFade : BattleUIChild
{
    private static readonly int[] layers_ = [Time, TimeBlur, Place, PlaceBlur];

    private readonly Qx.Atlas?[] pictures_ = new Qx.Atlas?[4];

    public BattleUIChildWaveFade(Battle battle)
        : base(battle)
    {
        Ae = Load(Id.Ae.BattleWaveFade, unscaled: true);
        LoadWave();
    }

    public bool IsFading => Ae.Active && !Ae.EndFrame;

    protected override Qx.Layer TargetLayer => Qx.Layer.FRONT;

    /// <summary>A wave without a place of its own keeps the one before.</summary>
    public override void LoadWave()
    {
        var wave = Rules.Wave;
        var (time, blur) = wave.Time switch
        {
            Id.TIME.NIGHT => (Id.Atlas.Wipe_WipeTM_Night, Id.Atlas.Wipe_WipeTM_Night_Blur),
            Id.TIME.EVENING => (Id.Atlas.Wipe_WipeTM_Twilt, Id.Atlas.Wipe_WipeTM_Twilt_Blur),
            _ => (Id.Atlas.Wipe_WipeTM_Day, Id.Atlas.Wipe_WipeTM_Day_Blur),
        };
        Id.Atlas[] ids = [time, blur, wave.WipeAtlas, wave.WipeBlurAtlas];
        for (var i = 0; i < ids.Length; i++)
        {
            pictures_[i] = ids[i] > 0 ? Loader.Atlas.LoadAsync(ids[i]) : pictures_[i];
        }
    }

    /// <param name="pause">Holds the first moment, under a loading screen.</param>
    public void TimeElapsed(bool pause)
    {
        for (var i = 0; i < layers_.Length; i++)
        {
            Ae[layers_[i]].Visible = true;
            Ae[layers_[i]].Texture = pictures_[i] is { Ready: true, Length: > 0 } atlas ? atlas[0] : null;
        }
        PlayTo(Ae, Rules.Config.Kind == BattleConfig.KIND.PVP ? AeId.BattleWaveFade.In : Day);       // a match tells no place: its sky waits to be lifted
        Ae.Pause = pause;
        if (!pause && Rules.Wave.Wave == 1)
        {
            Sound.Se.Play(Id.Se.SE_025_BattleStarting);
        }
    }

    /// <summary>Uncovers the field.</summary>
    public void In()
    {
        PlayOnce(Ae, AeId.BattleWaveFade.In);
        Ae.Pause = false;
    }

    /// <summary>Covers it.</summary>
    public void Out()
    {
        Array.ForEach(layers_, layer => Ae[layer].Visible = false);
        PlayTo(Ae, AeId.BattleWaveFade.Out);
        Sound.Se.Play(Id.Se.SE_022_WaveStart);
    }
}
