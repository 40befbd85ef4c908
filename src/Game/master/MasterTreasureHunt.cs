/// <summary>Timed expeditions that the server plays out.</summary>
public sealed class MasterTreasureHunt : MasterBase<MasterTreasureHunt.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";
        public int power, before_quest, before_treasure, schedule_id;
        public Id.Atlas bg, title, title_blur;
        /// <summary>
        /// These three are read as one: item_type_id says what kind of thing item_id names, and
        /// quantity says how many of it.
        /// </summary>
        public int item_type_id, item_id, quantity;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.TreasureHunt;
}
