/// <summary>Every character of the game, from the start.</summary>
public sealed class CharaDataList : HoldDataListBase<CharaData, Network.Api.CommonCharaResultData>
{
    public CharaDataList()
    {
        foreach (var id in MasterData.Chara.Keys)
        {
            // Starts at Exp 0, so a character is found before the server has reported it.
            dic_.Add(id, new CharaData(id));
        }
    }

    public override void SetData(Network.Api.CommonCharaResultData? res)
    {
        if (res != null)
        {
            // Replaces the entry made at the start, which keeps its place.
            AddOw(res.chara_id, new CharaData(res));
        }
    }
}
