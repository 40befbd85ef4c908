/// <summary>Extra rewards of special cards.</summary>
public sealed class MasterEventSpecialEffect : MasterBase<MasterEventSpecialEffect.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, special_card_id, item_type_id, item_id, quantity;

        public int MasterId => id;
    }
}
