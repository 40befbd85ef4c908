namespace Qxam;

public static class Setting
{
    public const string HASH_FILE = "hash.bin";
    public const string LIST_FILE = "list.bin";
    public const string INST_FILE = "inst.bin";
    public const string DATA_FILE = "data.bin";

    /// <summary>Item reads that run at the same time.</summary>
    public const int SimultaneousLoadCount = 16;

    /// <summary>Key of the asset list; the packer that wrote the list must have used the same.</summary>
    public static ulong DecodeKey { get; set; } = 0x6D69_747A_6F72_6131;
}
