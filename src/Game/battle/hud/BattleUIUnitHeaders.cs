using System.Numerics;

/// <summary>What floats over everybody but bosses.</summary>
public sealed class BattleUIUnitHeaders
{
    private readonly Battle battle_;
    private readonly BattleUIUnitHeader[] allies_;
    private readonly BattleUIUnitHeader[] enemies_;

    public BattleUIUnitHeaders(Battle battle, BattleEfficacyIcon icons)
    {
        battle_ = battle;
        allies_ = Make(BattleUnitManager.MAX_ALLY_NUM + 1);     // the reserve comes in beside a fallen one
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
        var allies = battle_.Rules.UnitMgr.Allies;
        if (allies.Count > 0 && allies[^1] is var last && allies_[allies.Count - 1].Unit != last)
        {
            allies_[allies.Count - 1].Bind(last);
        }
        using var layer = Qx.Graphic.On(Qx.Layer.MAIN);
        Disp(names_skill: false);
        Disp(names_skill: true);        // no neighbour's bar crosses the name
    }

    /// <summary>Somebody's skill has its name there.</summary>
    public bool IsNaming(Vector2 middle, Vector2 size) => IsNaming(allies_, middle, size) || IsNaming(enemies_, middle, size);

    public void Delete()
    {
        Array.ForEach(allies_, static header => header.Delete());
        Array.ForEach(enemies_, static header => header.Delete());
    }

    private void Disp(bool names_skill)
    {
        Disp(allies_, names_skill);
        Disp(enemies_, names_skill);
    }

    private static void Disp(BattleUIUnitHeader[] headers, bool names_skill)
    {
        for (var i = 0; i < headers.Length; i++)
        {
            headers[i].Disp(names_skill, headers.AsSpan(0, i));
        }
    }

    private static bool IsNaming(BattleUIUnitHeader[] headers, Vector2 middle, Vector2 size)
    {
        foreach (var header in headers)
        {
            if (header.IsNaming(middle, size))
            {
                return true;
            }
        }
        return false;
    }

    private static void Bind(BattleUIUnitHeader[] headers, IReadOnlyList<BattleUnit> units)
    {
        for (var i = 0; i < headers.Length; i++)
        {
            headers[i].Bind(i < units.Count && !units[i].IsBoss ? units[i] : null);
        }
    }
}
