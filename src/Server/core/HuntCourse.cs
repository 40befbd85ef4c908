using Network;
using Kind = Id.TREASURE_HUNT_CARD_TYPE;

namespace Server;

/// <summary>
/// A treasure hunt from its first to its last step, drawn when the leaders set off: what comes later only shows it. A step needs power of its kind and
/// uses it up; where too little is left the hunt ends, and what was found until then stays.
/// </summary>
public static class HuntCourse
{
    public static Hunt Begin(Call call, MasterTreasureHunt.Items row, long[] leaders)
    {
        var owner = new Owner(call.Account, call.Rules);
        var cards = call.Account.cards.ConvertAll(owner.Card);
        var bonus = LeaderBonus.Of([.. leaders.Select(uid => cards.Find(card => card.UID == uid)!.Md)], call.Tables.Constants);
        var left = HuntPower.Of(cards).Raise(bonus.Percent);
        var (hunt, end, steps) = (new Hunt(), call.Now, new List<Api.CommonResultTreasureHuntCardData>());
        hunt.course = new() { log_id = call.NextUid(), treasure_hunt_id = row.id, leaders = leaders, search = left.Search, explore = left.Explore, combat = left.Combat };
        foreach (var slot in row.CardList)
        {
            var kind = slot.card_type == Kind.RANDOM ? DrawKind(call) : slot.card_type;
            var need = Need(slot, kind);
            var is_clear = left.Covers(need);
            left -= need;
            end = end.AddMinutes(slot.time);
            steps.Add(new()
            {
                treasure_hunt_card_id = slot.id,
                type = (int)kind,
                finish_at = Rules.Text(end),
                is_clear = is_clear,
                search = left.Search,
                explore = left.Explore,
                combat = left.Combat,
                items = is_clear ? Find(call, row, slot, hunt) : null,
            });
            if (!is_clear)
            {
                break;
            }
        }
        if (steps[^1].is_clear)
        {
            hunt.clear.AddRange(Main(call, row).Select(drop => Reward(call, drop, drop.quantity - Share(row, drop) * Stops(row))));
            hunt.clear.RemoveAll(static reward => reward.qty <= 0);
        }
        hunt.course.finish_at = Rules.Text(call.Now.AddMinutes(row.TimeMinutes));     // also where it will fail: nobody knows that yet
        hunt.course.card_results = [.. steps];
        return hunt;
    }

    private static Kind DrawKind(Call call) => Draw.One([Kind.SEARCH, Kind.EXPLORE, Kind.COMBAT], call.Random);

    private static HuntPower Need(MasterTreasureHuntCard.Items slot, Kind kind) => kind switch
    {
        Kind.SEARCH => new(slot.search, 0, 0),
        Kind.EXPLORE => new(0, slot.explore, 0),
        Kind.COMBAT => new(0, 0, slot.combat),
        Kind.TOTAL => new(slot.search, slot.explore, slot.combat),
        _ => default,
    };

    /// <summary>
    /// What a hunt is made for lies along the way, and a share of it at the end; here and there something small besides. A lucky place holds one thing for
    /// certain, and perhaps something rare.
    /// </summary>
    private static Api.CommonRewardItemResultData[] Find(Call call, MasterTreasureHunt.Items row, MasterTreasureHuntCard.Items slot, Hunt hunt)
    {
        var is_lucky = slot.only_drop == 1;
        var drops = call.Tables.TreasureHuntDrop.Values.Where(drop => drop.treasure_hunt_id == row.id && drop.card_group == (is_lucky ? 0 : slot.card_group)).ToList();
        List<Api.CommonRewardItemResultData> found = [], rare = [.. drops.Where(drop => drop.is_rare == 1 && IsDrawn(drop)).Select(Whole)];
        if (is_lucky)
        {
            found.Add(Whole(Draw.One(drops.Where(static drop => drop is { is_main: 0, is_rare: 0 }), static drop => drop.rate, call.Random)));
        }
        else
        {
            found.AddRange(Main(call, row).Select(drop => Reward(call, drop, Share(row, drop))).Where(static reward => reward.qty > 0));
            found.AddRange(drops.Where(drop => drop is { is_main: 0, is_rare: 0 } && IsDrawn(drop)).Select(Whole));
        }
        hunt.rare.AddRange(rare);
        hunt.drop.AddRange(found);
        return [.. rare, .. found];

        bool IsDrawn(MasterTreasureHuntDrop.Items drop) => !IsHeld(call, drop) && call.Random.Next(drop.rate_base) < drop.rate;

        Api.CommonRewardItemResultData Whole(MasterTreasureHuntDrop.Items drop) => Reward(call, drop, drop.quantity);
    }

    private static IEnumerable<MasterTreasureHuntDrop.Items> Main(Call call, MasterTreasureHunt.Items row)
        => call.Tables.TreasureHuntDrop.Values.Where(drop => drop.treasure_hunt_id == row.id && drop is { is_main: 1, is_rare: 0 });

    private static int Stops(MasterTreasureHunt.Items row) => row.CardList.Count(static slot => slot.only_drop == 0);

    private static int Share(MasterTreasureHunt.Items row, MasterTreasureHuntDrop.Items drop) => drop.quantity / (Stops(row) + 1);

    /// <summary>A title is worth nothing to whoever has it.</summary>
    private static bool IsHeld(Call call, MasterTreasureHuntDrop.Items drop)
        => drop.item_type_id == (int)Id.ITEM_TYPES.TITLE && call.Account.titles.Exists(title => title.title_id == drop.item_id);

    private static Api.CommonRewardItemResultData Reward(Call call, MasterTreasureHuntDrop.Items drop, int quantity)
        => call.Rules.Reward(drop.item_type_id, drop.item_id, quantity);
}
