namespace Content.Master;

/// <summary>The master data of our world.</summary>
public static class MasterContent
{
    /// <summary>Builds all tables in one language and checks them; schedules run around <paramref name="today"/>.</summary>
    public static MasterData.MasterDatas Make(bool english, DateTime today) => MakeWorld(english, today).Datas;

    /// <summary>The same, with the assets that still lack a maker.</summary>
    public static (MasterData.MasterDatas Datas, World World) MakeWorld(bool english, DateTime today)
    {
        var source = Source.Read(Repository.Source("master/rows"));
        var world = new World(english, today);
        PeopleRules.AddTables(world);
        world.Add(source);
        CardRules.Add(world, source);
        QuestRules.Add(world, source);
        PeopleRules.Add(world, source);
        GrowthRules.Add(world);
        var datas = world.Finish();
        var faults = MasterCheck.Faults(datas).ToList();
        return faults.Count == 0 ? (datas, world) : throw new InvalidDataException("Master data:\n" + string.Join('\n', faults.Take(50)));
    }
}
