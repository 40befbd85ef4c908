/// <summary>The exchange sheets of an early-month event: one set of cells, 25 of them on a sheet.</summary>
public sealed class EventEarlySheets
{
    public const int SHEET_REWARD_NUM = 25;

    private readonly MasterTables tables_;
    private readonly List<ScratchData> scratch_list_;

    public EventEarlySheets(Network.Api.CommonResultEarlyEventSheetData data)
        : this(data, MasterData.Tables)
    {
    }

    /// <summary>The server goes by the same rules, with tables of its own.</summary>
    public EventEarlySheets(Network.Api.CommonResultEarlyEventSheetData data, MasterTables tables)
    {
        tables_ = tables;
        EventId = data.eid;
        DispSetNo = data.num;
        SetNo = Math.Min(data.num, tables.EventEarly[data.eid].exchange_max_set);
        scratch_list_ = [.. (data.datas ?? []).Select(detail => new ScratchData(detail, tables))];
    }

    public int EventId { get; }

    /// <summary>The set whose contents apply: the last one repeats.</summary>
    public int SetNo { get; }

    public int DispSetNo { get; }

    public int SetMax => scratch_list_.Count;

    /// <summary>All rewards of the set, in the order of the line-up.</summary>
    public IEnumerable<MasterEventEarlyExchange.Items> Rewards => tables_.EventEarlyExchange.GetRewards(EventId, SetNo);

    /// <summary>The player has found enough to leave the set early.</summary>
    public bool IsRareEnough => tables_.EventEarlySet.GetNeedRare(EventId, DispSetNo) is > 0 and var need && GetRareNum() is var (remain, total) && total - remain >= need;

    public void SetData(Network.Api.CommonResultEarlyEventSheetDetailData[]? details)
    {
        foreach (var detail in details ?? [])
        {
            if (detail.num >= 0 && detail.num < SetMax)
            {
                scratch_list_[detail.num].SetData(detail);
            }
        }
    }

    public List<ScratchData> GetRewardList(int sheet_no) => scratch_list_.GetRange(sheet_no * SHEET_REWARD_NUM, SHEET_REWARD_NUM);

    public bool IsOpenAll() => scratch_list_.TrueForAll(static cell => cell.RewardId != 0);

    /// <summary>How many of a reward are still in the set.</summary>
    public int GetRewardRemainNum(int reward_id)
        => tables_.EventEarlyExchange[reward_id].box_cnt - scratch_list_.Count(cell => cell.RewardId == reward_id);

    /// <summary>Rare rewards still in the set, and all of the set.</summary>
    public (int Remain, int Total) GetRareNum()
    {
        var total = tables_.EventEarlyExchange.GetRewardNum(EventId, SetNo, true);
        return (total - scratch_list_.Count(static cell => cell.IsRare), total);
    }

    public sealed class ScratchData
    {
        public int Num;

        /// <summary>0 while the cell is closed.</summary>
        public int RewardId;
        public Network.Api.CommonRewardItemResultData? Reward;
        public bool IsSelect;

        private readonly MasterTables tables_;

        public ScratchData(Network.Api.CommonResultEarlyEventSheetDetailData detail, MasterTables tables)
        {
            tables_ = tables;
            SetData(detail);
        }

        public bool IsOpen => Reward != null;

        public bool IsRare => RewardId != 0 && tables_.EventEarlyExchange[RewardId].rare == 1;

        public void SetData(Network.Api.CommonResultEarlyEventSheetDetailData detail)
            => (Num, RewardId, Reward, IsSelect) = (detail.num, detail.id, detail.item, false);
    }
}
