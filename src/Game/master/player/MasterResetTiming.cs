/// <summary>When counts start again.</summary>
public sealed class MasterResetTiming : MasterBase<MasterResetTiming.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";

        /// <summary>
        /// Rows are keyed by their id, not by their name.
        /// </summary>
        public int MasterId => id;
    }
}
