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
        exp = rules.Tables.ExpChara.GetPreExp(lv),
        rank = rules.Tables.Card[id].rank,
        trust = trust,
        trust_point = rules.Tables.TrustLv.GetPreExp(trust),
        dicipline = dicipline,
        is_new = true,
        skills = [.. rules.Tables.CardSkill.GetCardSkills(id).Where(row => row.dicipline <= dicipline).Select(row => new Api.CommonSkillResultData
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
        exp = rules.Tables.ExpSeal.GetPreExp(lv),
        rank = rules.Tables.Seal[id].rank,
        is_new = true,
        skills = rules.Tables.SealSkill.GetSubSkill(id) is { } skill ? [new() { skill_id = skill.id, lv = 1 }] : [],
    };
}
