/// <summary>Cards that wear the special mark in an event.</summary>
public sealed class MasterEventSpecialCard : MasterBase<MasterEventSpecialCard.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, event_id, card_id;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.EventSpecialCard;
}
