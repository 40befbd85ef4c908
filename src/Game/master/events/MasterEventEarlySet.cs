/// <summary>The sheets of an early-month event.</summary>
public sealed class MasterEventEarlySet : MasterBase<MasterEventEarlySet.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, event_id, set_no;
        public int need_rare;    // rare rewards to find before the next sheet

        public int MasterId => id;
    }

    public int GetNeedRare(int event_id, int set_no) => First((event_id, set_no), static (row, key) =>
        row.event_id == key.event_id && row.set_no == key.set_no)?.need_rare ?? 0;

    /// <summary>How many sheets an event has.</summary>
    public int GetSetCount(int event_id) => CountOf(event_id, static (row, ev) => row.event_id == ev);
}
