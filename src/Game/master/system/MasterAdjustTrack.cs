/// <summary>Events reported to the attribution service.</summary>
public sealed class MasterAdjustTrack : MasterBase<MasterAdjustTrack.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, enable;
        public string token = "";
        public Id.ADJUST_TYPE type;
        public int param1, param2;

        public int MasterId => id;

        public bool Enable => enable == 1;
    }
}
