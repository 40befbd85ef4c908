using Network;

namespace Server;

/// <summary>What members buy for their club. The buyer is rewarded at once, the others fetch their share before it spoils.</summary>
public static class Gifts
{
    private const int CLUB_LEVEL = 1;       // clubs have no other

    public static Api.CommonResultGiftCountData Count(Account account) => new() { buy_count = account.gifts_bought, receive_count = account.gifts_taken };

    public static void Buy(Call call, Account buyer, Receipt receipt, int id, int quantity)
    {
        var club = Membership.ClubOf(call, buyer);
        if (quantity > call.Rules[Id.CONSTANTS.CLUB_GIFT_PURCHASE_MAX] - buyer.gifts_bought)
        {
            throw new Forgery("LIMIT");
        }
        buyer.gifts_bought += quantity;
        club.Say(call.Store, buyer, Club.GIFTS, call.Now);
        call.Missions.Count(MissionCondition.BRING_GIFT, quantity);
        for (var i = 0; i < quantity; i++)
        {
            Add(call, club, buyer, call.Tables.Gift.Find(id) ?? throw new Forgery("GIFT"), call.Now);
            foreach (var row in call.Tables.GiftReceive.GetByGiftId(id))
            {
                Reward(receipt, row.item_type_id, row.item_id, row.quantity, row.is_present, row.present_text, row.present_limit);
            }
        }
    }

    public static void Add(Call call, Club club, Account buyer, MasterGift.Items row, DateTime time)
        => club.gifts.Add(new() { uid = call.NextUid(), gift = row.id, buyer = buyer.uid, name = buyer.name, until = time.AddHours(row.limit_hour) });

    /// <summary>Other members' gifts that the player has taken or still may.</summary>
    public static Api.CommonResultGiftData[] List(Call call, Club club)
    {
        club.gifts.RemoveAll(gift => gift.until < call.Now);
        return [.. club.gifts.Where(gift => gift.takers.Contains(call.Account.uid) || HasShare(call, gift)).Select(gift => Show(call, gift))];
    }

    public static ApiClubReceiveGift.ResultData Take(Call call, Club club, long uid)
    {
        var (account, receipt) = (call.Account, call.Receipt());
        var gift = club.gifts.Find(gift => gift.uid == uid);
        var is_free = gift != null && gift.until >= call.Now && HasShare(call, gift) && account.gifts_taken < call.Rules[Id.CONSTANTS.CLUB_GIFT_RECEIVE_MAX];
        if (is_free)
        {
            gift!.takers.Add(account.uid);
            account.gifts_taken++;
            foreach (var row in call.Tables.GiftDistribution.GetByGiftId(gift.gift))
            {
                var quantity = call.Tables.GiftDistributionQuantity.GetByGiftDistributionId(row.id, CLUB_LEVEL)?.quantity ?? 0;
                Reward(receipt, row.item_type_id, row.item_id, quantity, row.is_present, row.present_text, row.present_limit);
            }
        }
        return new() { success = is_free, gift = gift == null ? null : Show(call, gift), rewards = receipt.Data, gift_count = Count(account) };
    }

    private static bool HasShare(Call call, Club.Gift gift)
        => gift.buyer != call.Account.uid && !gift.takers.Contains(call.Account.uid) && gift.takers.Count < call.Tables.Gift[gift.gift].distribution;

    private static Api.CommonResultGiftData Show(Call call, Club.Gift gift) => new()
    {
        uid = gift.uid,
        user_id = gift.buyer,
        gift_id = gift.gift,
        receive_limit_at = Rules.Text(gift.until),
        user_name = gift.name,
        receive_count = gift.takers.Count,
        is_received = gift.takers.Contains(call.Account.uid),
    };

    private static void Reward(Receipt receipt, int type, int id, int quantity, int is_present, string text, int days)
    {
        if (is_present == 1 && quantity > 0)
        {
            receipt.Send(type, id, quantity, text, days);
        }
        else
        {
            receipt.Give(type, id, quantity, text);
        }
    }
}
