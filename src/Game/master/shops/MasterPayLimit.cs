/// <summary>Most that may be spent in a month, by age. Higher ages have higher ids.</summary>
public sealed class MasterPayLimit : MasterBase<MasterPayLimit.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";
        public int age_min;
        public int pay_max;    // 0 is no cap

        public int MasterId => id;
    }

    /// <summary>Whether the month's spending may reach a sum at an age.</summary>
    public bool CheckPay(int age, int pay) => Get(age) is { } limit && (limit.pay_max == 0 || limit.pay_max >= pay);

    public Items? Get(int age) => SortedValuesDesc().Find(row => row.age_min <= age);
}
