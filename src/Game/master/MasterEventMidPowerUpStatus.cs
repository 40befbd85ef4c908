/// <summary>What each level of a power-up gives.</summary>
public sealed class MasterEventMidPowerUpStatus : MasterBase<MasterEventMidPowerUpStatus.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, power_up, lv, hp, atk, skill_atk, def, skill_def;
        public float critical;    // added to both critical multipliers
        public float rare_drop;    // percent

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.EventMidPowerUpStatus;
}
