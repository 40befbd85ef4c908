/// <summary>Subscriptions as the player buys them.</summary>
public sealed class MasterSubscriptionGroup : MasterBase<MasterSubscriptionGroup.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public Id.Atlas banner;
        public int help;

        public int MasterId => id;
    }
}
