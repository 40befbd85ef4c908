/// <summary>Daily limits and tickets that quests share.</summary>
public sealed class MasterQuestLimit : MasterBase<MasterQuestLimit.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, com_flag;
        public int day_limit;    // 0 is none
        public int recover_currency, recover_count, recover_item, key_item, count;

        public int MasterId => id;

        public bool IsLimit => day_limit > 0;

        public bool IsTicket => key_item > 0;
    }
}
