namespace Content.Master;

/// <summary>The master data of our world.</summary>
public static class MasterContent
{
    /// <summary>The folder of versions that a content server offers below its address.</summary>
    public const string FOLDER = "MasterData";

    /// <summary>The game day: before its start it is still yesterday, with all that ends there.</summary>
    public static DateTime Today => DateTime.Now.AddHours(-World.DAY_START).Date;

    /// <summary>
    /// Writes the file where the content server finds it and returns its path. Its schedules run around today: a server that has been
    /// off for weeks writes it again.
    /// </summary>
    public static string Write(bool english) => Write(ContentMaker.ServerOf(english), Make(english, Today));

    /// <summary>The same for any content server, and of any day.</summary>
    public static string Write(string server, MasterData.MasterDatas datas)
    {
        var path = FileOf(server);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, MasterDataWriter.Write(datas));
        return path;
    }

    /// <summary>A power cut may leave it empty.</summary>
    public static bool IsThere(string server) => new FileInfo(FileOf(server)) is { Exists: true, Length: > 0 };

    /// <summary>Builds all tables in one language and checks them; schedules run around <paramref name="today"/>.</summary>
    public static MasterData.MasterDatas Make(bool english, DateTime today) => MakeWorld(english, today).Datas;

    /// <summary>The same, with the assets that still lack a maker.</summary>
    public static (MasterData.MasterDatas Datas, World World) MakeWorld(bool english, DateTime today)
    {
        var source = Source.Read(Repository.Source("master/rows"));
        var world = new World(english, today);
        PeopleRules.AddTables(world);
        world.Add(source);
        foreach (var (line, round) in new Calendar(source).On(world.Today))
        {
            world.AddSchedule(line.Int("id"), world.Say(line["name"]), round.First, round.Last);
        }
        CardRules.Add(world, source);
        QuestRules.Add(world, source);
        PeopleRules.Add(world, source);
        GrowthRules.Add(world);
        DuelRules.Add(world, source);
        var datas = world.Finish();
        var faults = Faults(datas, today);
        return faults.Count == 0 ? (datas, world) : throw new InvalidDataException("Master data:\n" + string.Join('\n', faults.Take(50)));
    }

    /// <summary>What is wrong with a world, in sentences. Rules of meaning look rows up, so they wait until all ids lead somewhere.</summary>
    public static List<string> Faults(MasterData.MasterDatas datas, DateTime today)
    {
        var faults = MasterCheck.Faults(datas).ToList();
        return faults.Count > 0 ? faults : [.. MeaningCheck.Faults(datas, today)];
    }

    private static string FileOf(string server) => Path.Combine(server, FOLDER, "1", MasterDataFile.NAME);
}
