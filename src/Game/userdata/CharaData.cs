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
