/// <summary>What opens contents and tutorials, by Id.FLAGS.</summary>
public sealed class MasterFlags : MasterBase<MasterFlags.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public Id.FLAG_TYPES type;
        public int param1, param2;

        public int MasterId => id;
    }

    /// <summary>
    /// MasterData.Datas must be set before this is read: the ! only quiets the compiler, and a null
    /// throws here.
    /// </summary>
    protected override Items[] Master => MasterData.Datas!.Flags;
}
