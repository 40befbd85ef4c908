using Content.Master;

namespace Bench.Benchmarks;

/// <summary>From the downloaded file to tables, and whether ten times the rows take ten times as long.</summary>
internal sealed class MasterLoad : Benchmark
{
    private const int TIMES = 10;
    private const int FAR = 10_000_000;     // apart from every id

    private static readonly string[] KEYS = ["id", "event_id", "card", "card_id", "seal_id"];

    public override IReadOnlyList<string> Names { get; } = ["master.load.ms", "master.load.x10.ratio"];

    public override IEnumerable<Figure> Run()
    {
        var file = MasterDataWriter.Write(MasterContent.Make(english: false, DateTime.Today));
        var large = MasterDataWriter.Write(Multiply(MasterDataFile.Read((byte[])file.Clone(), false)));
        var times = Measure(20, () => Load(file), () => Load(large));
        yield return new Figure(Names[0], times[0], "ms");
        yield return new Figure(Names[1], times[1] / times[0], "");
    }

    private static void Load(byte[] file) => MasterData.Build(MasterDataFile.Read((byte[])file.Clone(), false));

    // The same rows over and over under new keys.
    private static MasterData.MasterDatas Multiply(MasterData.MasterDatas datas)
    {
        foreach (var table in typeof(MasterData.MasterDatas).GetFields())
        {
            var rows = (Array)table.GetValue(datas)!;
            var type = table.FieldType.GetElementType()!;
            var copy = type.GetMethod("MemberwiseClone", System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.NonPublic)!;
            var keys = Array.FindAll(type.GetFields(), field => KEYS.Contains(field.Name) && field.FieldType != typeof(string));
            var many = Array.CreateInstance(type, rows.Length * TIMES);
            for (var i = 0; i < many.Length; i++)
            {
                var row = copy.Invoke(rows.GetValue(i % rows.Length), null)!;
                foreach (var key in keys)
                {
                    var value = (int)key.GetValue(row)! + i / rows.Length * FAR;
                    key.SetValue(row, key.FieldType.IsEnum ? Enum.ToObject(key.FieldType, value) : value);
                }
                if (row is MasterNovelConstants.Items constant)
                {
                    constant.name += i;
                }
                many.SetValue(row, i);
            }
            table.SetValue(datas, many);
        }
        return datas;
    }
}
