using Network;

namespace Server;

/// <summary>Cards and seals as they are when somebody gets them, and at a given growth.</summary>
public static class Growth
{
    public static Api.CommonCardResultData NewCard(Call call, int id, int lv = 1, int trust = 1, int dicipline = 0) => NewCard(call.Rules, call.NextUid(), id, lv, trust, dicipline);

    public static Api.CommonSealResultData NewSeal(Call call, int id, int lv = 1) => NewSeal(call.Rules, call.NextUid(), id, lv);

    public static Api.CommonCardResultData NewCard(Rules rules, long uid, int id, int lv, int trust, int dicipline) => new()
    {
        uid = uid,
        card_id = id,
        lv = lv,
        exp = rules.Data.ExpChara[lv - 1].exp,
        rank = rules.Cards[id].rank,
        trust = trust,
        trust_point = rules.Data.TrustLv[trust - 1].exp,
        dicipline = dicipline,
        is_new = true,
        skills = [.. rules.CardSkills[id].Where(row => row.dicipline <= dicipline).Select(row => new Api.CommonSkillResultData
        {
            skill_id = row.id,
            slot = row.slot,
            lv = row.card_lv == 1 ? lv : 1,
        })],
    };

    public static Api.CommonSealResultData NewSeal(Rules rules, long uid, int id, int lv) => new()
    {
        uid = uid,
        seal_id = id,
        lv = lv,
        exp = rules.Data.ExpSeal[lv - 1].exp,
        rank = rules.Seals[id].rank,
        is_new = true,
        skills = [.. rules.SealSkills[id].Take(1).Select(static row => new Api.CommonSkillResultData { skill_id = row.id, lv = 1 })],
    };
}
