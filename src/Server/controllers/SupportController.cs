using Network;

namespace Server;

/// <summary>The cards that a player lends to others, and what they earn by the hour.</summary>
public static class SupportController
{
    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiUserSupport.SendData, ApiUserSupport.ResultData>(ApiUserSupport.method, static (call, _) => new() { supports = [.. call.Account.supports] });
        endpoints.On<ApiUserSupportEdit.SendData, ApiUserSupportEdit.ResultData>(ApiUserSupportEdit.method, Edit);
        endpoints.On<ApiReceiveSupportReward.SendData, ApiReceiveSupportReward.ResultData>(ApiReceiveSupportReward.method, static (call, send) =>
        {
            var receipt = call.Receipt();
            return Collect(call, receipt, slot => slot.slot == send.slot).Length == 0
                ? throw call.Early("SUPPORT")
                : new() { reward = receipt.Data, receive_at = Rules.Text(call.Now) };
        });
        endpoints.On<ApiReceiveAllSupportReward.SendData, ApiReceiveAllSupportReward.ResultData>(ApiReceiveAllSupportReward.method, static (call, _) =>
        {
            var receipt = call.Receipt();
            var slots = Collect(call, receipt, static _ => true);
            return new() { reward = receipt.Data, receive_at = Rules.Text(call.Now), slots = slots };
        });
    }

    /// <summary>A slot that stays filled keeps its hours.</summary>
    private static ApiUserSupportEdit.ResultData Edit(Call call, ApiUserSupportEdit.SendData send)
    {
        var account = call.Account;
        var slots = Slots.Check(call, send.slot_datas, Profiles.SUPPORTS);
        if (!slots.All(slot => Profiles.IsFor(slot.slot, account.cards.Find(card => card.uid == slot.card_uid)!, call.Rules)))
        {
            throw new Forgery("SUPPORT");
        }
        account.supports =
        [
            .. slots.Select(slot => new ApiUserSupport.ResultSupportData
            {
                card_uid = slot.card_uid,
                slot = slot.slot,
                subs = slot.subs,
                receive_at = account.supports.Find(old => old.slot == slot.slot)?.receive_at ?? Rules.Text(call.Now),
            }),
        ];
        account.deeds.Add(Id.FLAGS.TUTORIAL_MISSION_SUPPORT);
        return new();
    }

    // The slots that had earned something.
    private static int[] Collect(Call call, Receipt receipt, Func<ApiUserSupport.ResultSupportData, bool> is_wanted)
    {
        var rules = call.Rules;
        var slots = new List<int>();
        foreach (var slot in call.Account.supports.Where(is_wanted))
        {
            var reward = rules.Tables.Constants.GetSupportReward(Rules.Time(slot.receive_at));
            if (reward < 1)
            {
                continue;
            }
            receipt.Give(rules[Id.CONSTANTS.SUPPORT_REWARD_ITEM_TYPE], rules[Id.CONSTANTS.SUPPORT_REWARD_ITEM_ID], reward);
            slot.receive_at = Rules.Text(call.Now);
            slots.Add(slot.slot);
        }
        return [.. slots];
    }
}
