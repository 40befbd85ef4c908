/// <summary>The sheets of an early-month event.</summary>
public sealed class MasterEventEarlySet : MasterBase<MasterEventEarlySet.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, event_id, set_no;
        public int need_rare;    // rare rewards to find before the next sheet

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.EventEarlySet;
}
