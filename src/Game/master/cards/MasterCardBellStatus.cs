/// <summary>Bonuses of each bell level.</summary>
public sealed class MasterCardBellStatus : MasterBase<MasterCardBellStatus.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public float hp, atk, skill_atk, skill1_rate, skill2_rate;
        public int reset_cost;

        public int MasterId => id;
    }
}
