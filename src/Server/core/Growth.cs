using Network;

namespace Server;

/// <summary>Cards and seals as they are when somebody gets them and at a given growth, and what all ways to grow have in common.</summary>
public static class Growth
{
    public static Api.CommonCardResultData NewCard(Call call, int id) => NewCard(call.Rules, call.NextUid(), id, 1, 1, 0);

    public static Api.CommonSealResultData NewSeal(Call call, int id) => NewSeal(call.Rules, call.NextUid(), id, 1);

    public static Api.CommonCardResultData NewCard(Rules rules, long uid, int id, int lv, int trust, int dicipline) => new()
    {
        uid = uid,
        card_id = id,
        lv = lv,
        exp = rules.Tables.ExpChara.GetPreExp(lv),
        rank = rules.Tables.Card[id].rank,
        trust = trust,
        trust_point = rules.Tables.TrustLv.GetPreExp(trust),
        dicipline = dicipline,
        is_new = true,
        skills = [.. Skills(rules.Tables, id, dicipline, lv)],
    };

    /// <summary>What a card can do at a stage of training. A special move begins at the card's own level.</summary>
    public static IEnumerable<Api.CommonSkillResultData> Skills(MasterTables tables, int card, int dicipline, int lv)
        => tables.CardSkill.GetCardSkills(card).Where(row => row.dicipline <= dicipline)
            .Select(row => new Api.CommonSkillResultData { skill_id = row.id, slot = row.slot, lv = row.card_lv == 1 ? lv : 1 });

    public static Api.CommonSealResultData NewSeal(Rules rules, long uid, int id, int lv) => new()
    {
        uid = uid,
        seal_id = id,
        lv = lv,
        exp = rules.Tables.ExpSeal.GetPreExp(lv),
        rank = rules.Tables.Seal[id].rank,
        is_new = true,
        skills = rules.Tables.SealSkill.GetSubSkill(id) is { } skill ? [new() { skill_id = skill.id, lv = 1 }] : [],
    };

    /// <summary>Takes the items that somebody gives to a card or seal, and tells what they are worth together. A kind may come with a count of 0.</summary>
    public static long Feed(Receipt receipt, MasterTables tables, Api.CommonSendUseItemData[]? items, Id.ITEM_EFFECT_TYPE kind, Func<MasterItems.Items, int> worth)
    {
        var sum = 0L;
        foreach (var item in items ?? [])
        {
            var row = tables.Items.Find(item?.id ?? 0);
            if (row == null || row.effect_type != kind)
            {
                throw new Forgery("ITEM");
            }
            receipt.TakeItem(row.id, item!.count);
            sum += (long)item.count * worth(row);
        }
        return sum;
    }

    /// <summary>No wrap-around, however much somebody gives.</summary>
    public static int Sum(int now, long more) => (int)Math.Min(now + more, int.MaxValue);

    /// <summary>Refuses a step at the end of the way, before anything is lost on it.</summary>
    public static void Allow(bool can_grow)
    {
        if (!can_grow)
        {
            throw new Forgery("MAX");
        }
    }
}
