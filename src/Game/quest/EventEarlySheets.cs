/// <summary>The exchange sheets of an early-month event: one set of cells, 25 of them on a sheet.</summary>
public sealed class EventEarlySheets
{
    public const int SHEET_REWARD_NUM = 25;

    private readonly List<ScratchData> scratch_list_;

    public EventEarlySheets(Network.Api.CommonResultEarlyEventSheetData data)
    {
        EventId = data.eid;
        DispSetNo = data.num;
        SetNo = Math.Min(data.num, MasterData.EventEarly[data.eid].exchange_max_set);
        scratch_list_ = [.. (data.datas ?? []).Select(static detail => new ScratchData(detail))];
    }

    public int EventId { get; }

    /// <summary>The set whose contents apply: the last one repeats.</summary>
    public int SetNo { get; }

    public int DispSetNo { get; }

    public int SetMax => scratch_list_.Count;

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
        => MasterData.EventEarlyExchange[reward_id].box_cnt - scratch_list_.Count(cell => cell.RewardId == reward_id);

    /// <summary>Rare rewards still in the set, and all of the set.</summary>
    public (int Remain, int Total) GetRareNum()
    {
        var total = MasterData.EventEarlyExchange.GetRewardNum(EventId, SetNo, true);
        return (total - scratch_list_.Count(static cell => cell.IsRare), total);
    }

    public sealed class ScratchData
    {
        public int Num;

        /// <summary>0 while the cell is closed.</summary>
        public int RewardId;
        public Network.Api.CommonRewardItemResultData? Reward;
        public bool IsSelect;

        public ScratchData(Network.Api.CommonResultEarlyEventSheetDetailData detail) => SetData(detail);

        public bool IsOpen => Reward != null;

        public bool IsRare => RewardId != 0 && MasterData.EventEarlyExchange[RewardId].rare == 1;

        public void SetData(Network.Api.CommonResultEarlyEventSheetDetailData detail)
            => (Num, RewardId, Reward, IsSelect) = (detail.num, detail.id, detail.item, false);
    }
}
