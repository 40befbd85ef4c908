/// <summary>The current wave and how it looks.</summary>
public sealed class BattleWaveData(BattleHandOver hand_over, MasterTables tables)
{
    /// <summary>From 1.</summary>
    public int Wave { get; private set; }

    public MasterQuestWave.Items? Data { get; private set; }

    public Id.TIME Time => IsPvp ? hand_over.Time : Data?.time ?? Id.TIME.UNDEFINE;

    public Id.Prefab Bg => IsPvp ? (Id.Prefab)(Season?.bg ?? -1) : Data?.bg ?? (Id.Prefab)(-1);

    public Id.Bgm Bgm => IsPvp ? (Id.Bgm)(Season?.bgm ?? -1) : Data?.bgm ?? (Id.Bgm)(-1);

    public Id.Atlas WipeAtlas => Data?.wipe_atlas ?? (Id.Atlas)(-1);

    public Id.Atlas WipeBlurAtlas => Data?.wipe_blur_atlas ?? (Id.Atlas)(-1);

    private bool IsPvp => hand_over.Kind == BattleConfig.KIND.PVP;

    /// <summary>None between two seasons.</summary>
    private MasterPvp.Items? Season => tables.Pvp.ContainsKey(hand_over.PvpId) ? tables.Pvp[hand_over.PvpId] : null;

    internal void Setup(int wave)
    {
        Wave = wave;
        Data = IsPvp ? null : tables.QuestWave[hand_over.QuestId, wave];
    }
}
