/// <summary>A character with the experience that the player has pooled for it.</summary>
public sealed class CharaData : HoldDataBase
{
    public CharaData(Network.Api.CommonCharaResultData res)
        : this(res.chara_id) => Exp = res.exp;

    public CharaData(int chara_id) => Md = MasterData.Chara[chara_id];

    public MasterChara.Items Md { get; private set; }

    public int CharaId => Md.id;

    public int Exp { get; private set; }

    public void SetData(Network.Api.CommonCharaResultData res)
    {
        Md = MasterData.Chara[res.chara_id];
        Exp = res.exp;
    }

    /// <summary>What the player spends, before the server answers.</summary>
    public void Reduce(int reduce) => Exp = Math.Max(0, Exp - reduce);
}

/// <summary>Every character of the game, from the start.</summary>
public sealed class CharaDataList : HoldDataListBase<CharaData, Network.Api.CommonCharaResultData>
{
    public CharaDataList()
    {
        foreach (var id in MasterData.Chara.Keys)
        {
            dic_.Add(id, new CharaData(id));
        }
    }

    public override void SetData(Network.Api.CommonCharaResultData? res)
    {
        if (res != null)
        {
            AddOw(res.chara_id, new CharaData(res));
        }
    }
}
