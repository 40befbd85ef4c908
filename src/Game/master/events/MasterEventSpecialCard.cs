/// <summary>Cards that wear the special mark in an event.</summary>
public sealed class MasterEventSpecialCard : MasterBase<MasterEventSpecialCard.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, event_id, card_id;

        public int MasterId => id;
    }

    /// <summary>The id of a card's row in an event, -1 if it isn't special there.</summary>
    public int GetSpecialId(int ev_id, int card_id) =>
        First((ev_id, card_id), static (row, key) => row.event_id == key.ev_id && row.card_id == key.card_id)?.id ?? -1;
}
