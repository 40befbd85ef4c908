/// <summary>Benefits of subscriptions.</summary>
public sealed class MasterSubscription : MasterBase<MasterSubscription.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, group, type;
        public string name = "", present_text = "";
        public int present_limit, param_1, param_2, quantity;

        public int MasterId => id;
    }
}
