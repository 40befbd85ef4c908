/// <summary>Bonuses for each blessing point of a kind.</summary>
public sealed class MasterCardBlessingStatus : MasterBase<MasterCardBlessingStatus.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public float hp, atk, skill_atk, def, skill_def, critical, skill_critical;

        public int MasterId => id;
    }
}
