/// <summary>The three parties of a tower event, by battle number.</summary>
public sealed class TowerTeamDataList : HoldDataListBase<TeamData>
{
    public const int MAX_BATTLE_NUM = 3;

    public TowerTeamDataList()
    {
        for (var i = 0; i < MAX_BATTLE_NUM; i++)
        {
            Add(i, new TeamData(i + 1));
        }
    }

    public bool IsDirty => dic_.Values.Any(static team => team.IsDirty);

    public void DirtyReset()
    {
        foreach (var team in dic_.Values)
        {
            team.DirtyReset();
        }
    }

    public Network.Api.CommonTowerTeamSlotData[] SendData()
        => [.. Enumerable.Range(0, MAX_BATTLE_NUM).SelectMany(battle_num => this[battle_num].SendTowerData(battle_num))];

    public void SetData(Network.Api.CommonTowerTeamData? team)
    {
        foreach (var slot in team?.slots ?? [])
        {
            if (dic_.TryGetValue(slot.battle_num, out var party))
            {
                party.SetData(slot);
            }
        }
    }
}
