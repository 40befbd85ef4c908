/// <summary>Acts by itself, once at the start of every wave; its effects stay for the wave.</summary>
public sealed class BattleActionPassive : BattleAction
{
    internal BattleActionPassive(BattleUnit unit, int idx)
        : base(unit)
    {
        var data = unit.DataPassive[idx];
        if (data.Id > 0)
        {
            var row = Battle.Tables.ActionPassive[data.Id];
            Name = row.name;
            SetEffects(1, data, data.MaxLv, row.eff1, row.eff2, row.eff3);
        }
    }

    public override Id.ACTION Type => Id.ACTION.PASSIVE;

    internal override void StartWave()
    {
        base.StartWave();
        if (Enable)
        {
            ActStart();
            CheckNonHit();
            ActEnd();
        }
    }

    internal override void Update()
    {
    }
}
