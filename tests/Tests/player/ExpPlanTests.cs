namespace Tests.Player;

/// <summary>What an automatic level-up takes of the player's items.</summary>
[Collection("Host")]
public sealed class ExpPlanTests
{
    private const int LARGE = 2;
    private const int SMALL = 9;
    private const int PRECIOUS = 3;     // only used by hand

    [Theory]
    [InlineData(100, "60x1 10x5", "60x1 10x5")]
    [InlineData(100, "150x1 10x3", "10x0 150x1")]       // small ones that the large one makes needless are given back
    [InlineData(100, "150x1 10x20", "10x11")]
    [InlineData(100, "30x4 10x1", "30x3 10x1")]
    [InlineData(5, "60x1 10x5", "10x1")]
    public void Enough_is_used_and_hardly_more(int need, string held, string plan)
    {
        var stacks = held.Split(' ').Select(static stack => stack.Split('x').Select(int.Parse).ToArray()).ToArray();
        PlayerRows.Start(datas => datas.Items =
        [
            new() { id = LARGE, effect_type = Id.ITEM_EFFECT_TYPE.EXP, param1 = stacks[0][0], param2 = 1 },
            new() { id = SMALL, effect_type = Id.ITEM_EFFECT_TYPE.EXP, param1 = stacks[1][0], param2 = 1 },
            new() { id = PRECIOUS, effect_type = Id.ITEM_EFFECT_TYPE.EXP, param1 = 20 },
        ]);
        UserData.Item.SetData(
        [
            new() { uid = 1, item_id = PRECIOUS, quantity = 9 },
            new() { uid = 2, item_id = SMALL, quantity = stacks[1][1] },
            new() { uid = 3, item_id = LARGE, quantity = stacks[0][1] },
        ]);
        var uses = new Dictionary<int, int>();

        ExpPlan.Fill(uses, need, Id.ITEM_EFFECT_TYPE.EXP);

        Assert.Equal(plan, string.Join(' ', uses.Select(static use => $"{MasterData.Items[use.Key].param1}x{use.Value}")));
    }
}
