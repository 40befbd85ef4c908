/// <summary>Timed expeditions that the server plays out.</summary>
public sealed class MasterTreasureHunt : MasterBase<MasterTreasureHunt.Items>
{
    /// <summary>A reward of any kind, by <see cref="Id.ITEM_TYPES"/>.</summary>
    public readonly record struct Reward(int Type, int Id, int Quantity);

    public sealed class Items : MasterRow, IMasterItem
    {
        public int id;
        public string name = "";
        public int power, before_quest, before_treasure, schedule_id;
        public Id.Atlas bg, title, title_blur;
        public int item_type_id, item_id, quantity;

        public int MasterId => id;

        private int card_num_ = -1;
        private int time_ = -1;
        private List<MasterTreasureHuntCard.Items> card_list_ = [];
        private List<Reward> main_list_ = [];
        private List<Reward> drop_list_ = [];

        public int CardNum => card_num_ < 0 ? card_num_ = CardList.Count : card_num_;

        public List<MasterTreasureHuntCard.Items> CardList =>
            card_list_.Count > 0 ? card_list_ : card_list_ = Tables.TreasureHuntCard.GetCards(id);

        public int TimeMinutes => time_ < 0 ? time_ = CardList.Sum(card => card.time) : time_;

        /// <summary>What the hunt is made for, each thing once.</summary>
        public List<Reward> MainReward => main_list_.Count > 0 ? main_list_ : main_list_ = Tables.TreasureHuntDrop.GetRewards(id, 1);

        /// <summary>What it can give besides, each thing once.</summary>
        public List<Reward> DropReward => drop_list_.Count > 0 ? drop_list_ : drop_list_ = Tables.TreasureHuntDrop.GetRewards(id, 0);
    }

    /// <summary>Cards of the longest hunt.</summary>
    public int GetCardMax() => Values.Select(row => row.CardNum).DefaultIfEmpty().Max();
}
