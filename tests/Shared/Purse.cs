using Network;

namespace Tests;

/// <summary>All money that came in, spent or not. Whoever gets or pays something here is not asked what was there before.</summary>
internal sealed class Purse
{
    private const int GEMS = 0;

    private static readonly int[] ITEMS = [1, 101, 102, 103, 104, 401, 402, 403];

    private readonly Dictionary<int, long> earned_ = [];
    private readonly Dictionary<int, int> held_ = [];

    /// <summary>Of an item, or 0 for gems.</summary>
    public long Earned(int item) => earned_.GetValueOrDefault(item);

    /// <summary>After each step in which something may have come in.</summary>
    public void Count()
    {
        foreach (var item in (ReadOnlySpan<int>)[GEMS, .. ITEMS])
        {
            earned_[item] = Earned(item) + Math.Max(0, Held(item) - held_.GetValueOrDefault(item));
            held_[item] = Held(item);
        }
    }

    public void Take(Api.CommonReceiveResultData? goods, Api.CommonReceiveResultData? price = null)
    {
        Count();
        UserData.SetData(price);
        foreach (var item in (ReadOnlySpan<int>)[GEMS, .. ITEMS])
        {
            held_[item] = Held(item);
        }
        UserData.SetData(goods);
        Count();
    }

    private static int Held(int item) => item == GEMS ? UserData.Player.FreeCurrency : UserData.Item.GetQuantity(item);
}
