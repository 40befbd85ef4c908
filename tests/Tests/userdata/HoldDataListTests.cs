namespace Tests;

public sealed class HoldDataListTests
{
    private sealed class Thing(string name) : HoldDataBase
    {
        public string Name = name;
        public int[] Shared = [1];
    }

    private sealed class ThingList : HoldDataListBase<Thing>
    {
        public string Order => string.Concat(Values.Select(thing => thing.Name));
    }

    private static ThingList List(string names)
    {
        var list = new ThingList();
        foreach (var name in names)
        {
            list.Add(name, new Thing(name.ToString()));
        }
        return list;
    }

    [Fact]
    public void Records_keep_their_places()
    {
        var list = List("abc");
        list.AddOw('b', new Thing("B"));
        Assert.Equal("aBc", list.Order);
        Assert.Throws<ArgumentException>(() => list.Add('a', new Thing("x")));

        list.Remove('a');
        list.Remove('b');
        list.Remove('?');
        list.Add('d', new Thing("d"));      // the place freed last is taken first
        Assert.Equal("dc", list.Order);
        list.Add('e', new Thing("e"));
        Assert.Equal("edc", list.Order);
        Assert.Equal("d", list.GetIndex(1).Name);
        Assert.Throws<ArgumentOutOfRangeException>(() => list.GetIndex(3));

        list.Clear();
        list.Add('f', new Thing("f"));
        list.Add('a', new Thing("a"));
        Assert.Equal("fa", list.Order);
    }

    [Fact]
    public void Keys_below_one_are_found_only_directly()
    {
        var list = new ThingList();
        list.Add(0, new Thing("tutorial"));
        list.Add(-1, new Thing("npc"));
        list.Add(1, new Thing("owned"));

        Assert.Null(list.GetAllowNull(0));
        Assert.Null(list.GetAllowNull(-1));
        Assert.Null(list.GetAllowNull(2));
        Assert.Equal("owned", list.GetAllowNull(1)!.Name);
        Assert.Equal("tutorial", list[0].Name);
    }

    [Fact]
    public void A_copy_has_values_of_its_own_and_shares_what_they_refer_to()
    {
        var list = List("ba");
        var copy = list.Clone;
        copy['a'].Name = "changed";
        copy['a'].Shared[0] = 2;

        Assert.Equal(new long[] { 'b', 'a' }, copy.Keys);
        Assert.Equal("a", list['a'].Name);
        Assert.Equal(2, list['a'].Shared[0]);
    }
}
