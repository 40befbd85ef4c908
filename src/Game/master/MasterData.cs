/// <summary>The hub of all master tables: read-only, one file, new at every start.</summary>
public static partial class MasterData
{
    private static readonly List<IMasterBase> master_list_ = [];

    /// <summary>The rows as read; there only while the tables are built from them.</summary>
    public static MasterDatas? Datas { get; private set; }

    public static bool Ready { get; private set; }

    /// <summary>Builds every table from rows in memory.</summary>
    public static void Build(MasterDatas datas)
    {
        master_list_.Clear();
        Add();
        Datas = datas;
        foreach (var table in master_list_)
        {
            table.Create();
        }
        Datas = null;
        Ready = true;
    }
}
