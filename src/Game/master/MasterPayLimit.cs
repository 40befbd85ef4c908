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

    protected override Items[] Master => MasterData.Datas!.PayLimit;
}
