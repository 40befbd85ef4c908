/// <summary>Tunable whole numbers, by Id.CONSTANTS.</summary>
public sealed class MasterConstants : MasterBase<MasterConstants.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string key = "";
        public int value;

        public int MasterId => id;
    }

    public int this[Id.CONSTANTS id] => this[(int)id].value;

    /// <summary>What a lent card has earned since it was last paid, by whole hours.</summary>
    public int GetSupportReward(DateTime paid_at) => (int)Math.Clamp(
        this[Id.CONSTANTS.SUPPORT_REWARD_QUANTITY_HOUR] * (long)(Tables.Now - paid_at).TotalHours, 0, this[Id.CONSTANTS.SUPPORT_REWARD_QUANTITY_MAX]);

    /// <summary>A large number kept in two rows: the upper part, then its lower nine digits.</summary>
    public ulong GetULong(Id.CONSTANTS id_hi) => (ulong)(this[id_hi] * 1_000_000_000L + this[id_hi + 1]);
}
