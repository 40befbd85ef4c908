/// <summary>Which items an automatic level-up uses. Those count that their master row allows for it; the plan is what is sent, in its order.</summary>
public static class ExpPlan
{
    /// <summary>What the player holds of items that give experience to a card or a seal, the strongest first.</summary>
    public static List<ItemData> FindItems(Id.ITEM_EFFECT_TYPE type, bool automatic)
        => [.. UserData.Item.Values.Where(item => item.Quantity > 0 && item.Md.effect_type == type && (!automatic || item.Md.param2 == 1)).OrderByDescending(static item => item.Md.param1)];

    /// <summary>All that those items give.</summary>
    public static int TotalExp(Id.ITEM_EFFECT_TYPE type)
        => (int)Math.Min(int.MaxValue, FindItems(type, automatic: true).Sum(static item => (long)item.Quantity * item.Md.param1));

    /// <summary>Adds items to the plan until they give what is needed: large ones as far as they fit, small ones for the rest, then what is too much goes.</summary>
    /// <param name="plan">Units by item.</param>
    /// <param name="need">Experience that the items shall give.</param>
    /// <param name="type">What gives it.</param>
    public static void Fill(Dictionary<int, int> plan, int need, Id.ITEM_EFFECT_TYPE type)
    {
        var items = FindItems(type, automatic: true);
        var rest = need;
        foreach (var item in items)
        {
            var count = Math.Min(item.Quantity, (rest - 1) / item.Md.param1);
            if (count > 0)
            {
                Add(item, count);
            }
        }
        foreach (var item in items.OrderBy(static item => item.Md.param1))
        {
            if (rest <= 0)
            {
                break;
            }
            var left = item.Quantity - plan.GetValueOrDefault(item.ItemId);
            if (left > 0)
            {
                Add(item, Math.Min(left, rest / item.Md.param1 + 1));
            }
        }
        foreach (var item in items.OrderBy(static item => item.Md.param1))
        {
            if (plan.TryGetValue(item.ItemId, out var count))
            {
                var spare = Math.Clamp((-rest - 1) / item.Md.param1, 0, count);
                plan[item.ItemId] = count - spare;
                rest += spare * item.Md.param1;
            }
        }

        void Add(ItemData item, int count)
        {
            plan[item.ItemId] = plan.GetValueOrDefault(item.ItemId) + count;
            rest -= count * item.Md.param1;
        }
    }

    /// <summary>The plan as requests carry it.</summary>
    public static Network.Api.CommonSendUseItemData[] ToSend(Dictionary<int, int> plan)
        => [.. plan.Select(static use => new Network.Api.CommonSendUseItemData { id = use.Key, count = use.Value })];
}
