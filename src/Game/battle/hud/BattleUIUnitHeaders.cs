/// <summary>What floats over everybody but bosses.</summary>
public sealed class BattleUIUnitHeaders
{
    private readonly Battle battle_;
    private readonly BattleUIUnitHeader[] allies_;
    private readonly BattleUIUnitHeader[] enemies_;

    public BattleUIUnitHeaders(Battle battle, BattleEfficacyIcon icons)
    {
        battle_ = battle;
        allies_ = Make(BattleUnitManager.MAX_ALLY_NUM);
        enemies_ = Make(BattleUnitManager.MAX_ENEMY_NUM);

        BattleUIUnitHeader[] Make(int count) => [.. Enumerable.Range(0, count).Select(_ => new BattleUIUnitHeader(battle, icons))];
    }

    public void Init()
    {
        Array.ForEach(allies_, static header => header.Init());
        Array.ForEach(enemies_, static header => header.Init());
    }

    public void StartWave()
    {
        Bind(allies_, battle_.Rules.UnitMgr.Allies);
        Bind(enemies_, battle_.Rules.UnitMgr.Enemies);
    }

    public void Disp()
    {
        using var layer = Qx.Graphic.On(Qx.Layer.MAIN);
        Array.ForEach(allies_, static header => header.Disp());
        Array.ForEach(enemies_, static header => header.Disp());
    }

    public void Delete()
    {
        Array.ForEach(allies_, static header => header.Delete());
        Array.ForEach(enemies_, static header => header.Delete());
    }

    private static void Bind(BattleUIUnitHeader[] headers, IReadOnlyList<BattleUnit> units)
    {
        for (var i = 0; i < headers.Length; i++)
        {
            headers[i].Bind(i < units.Count && !units[i].IsBoss ? units[i] : null);
        }
    }
}
