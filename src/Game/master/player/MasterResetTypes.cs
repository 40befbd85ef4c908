/// <summary>How often counts start again.</summary>
public sealed class MasterResetTypes : MasterBase<MasterResetTypes.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";

        public int MasterId => id;
    }

    /// <summary>
    /// Spares callers the cast; the enum's numbers must match the ids of the rows.
    /// </summary>
    public Items this[Id.RESET_TYPE id] => this[(int)id];
}
