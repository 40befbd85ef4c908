using Network;

namespace Server;

public static class SealController
{
    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiUserSealList.SendData, ApiUserSealList.ResultData>(ApiUserSealList.method, static (call, _) => new() { seals = [.. call.Account.seals] });
        endpoints.On<ApiSealFavorite.SendData, ApiSealFavorite.ResultData>(ApiSealFavorite.method, static (call, send) =>
        {
            (call.Account.seals.Find(seal => seal.uid == send.seal_uid) ?? throw new Forgery("SEAL")).is_favorite = send.is_favorite;
            return new();
        });
        endpoints.On<ApiSealNewFlagDown.SendData, ApiSealNewFlagDown.ResultData>(ApiSealNewFlagDown.method, static (call, send) =>
        {
            call.Account.seals.FindAll(seal => (send.seal_uids ?? []).Contains(seal.uid)).ForEach(static seal => seal.is_new = false);
            return new();
        });
        endpoints.On<ApiSealLvUp.SendData, ApiSealLvUp.ResultData>(ApiSealLvUp.method, RaiseLevel);
        endpoints.On<ApiSealSkillLvUp.SendData, ApiSealSkillLvUp.ResultData>(ApiSealSkillLvUp.method, RaiseSkill);
        endpoints.On<ApiSealRankUp.SendData, ApiSealRankUp.ResultData>(ApiSealRankUp.method, AddStar);
    }

    private static ApiSealLvUp.ResultData RaiseLevel(Call call, ApiSealLvUp.SendData send)
    {
        var (record, seal) = Find(call, send.seal_uid);
        var receipt = call.Receipt();
        var exp = Growth.Feed(receipt, call.Tables, send.use_items, Id.ITEM_EFFECT_TYPE.SEAL_EXP, static item => item.param1);
        if (exp > 0)
        {
            Growth.Allow(!seal.IsLvMax);
            seal.SetExpLocal(Growth.Sum(seal.Exp, exp));
        }
        (record.lv, record.exp) = (seal.Lv, seal.Exp);
        return new() { seal = record, items = receipt.Data.items ?? [] };
    }

    private static ApiSealSkillLvUp.ResultData RaiseSkill(Call call, ApiSealSkillLvUp.SendData send)
    {
        var (record, seal) = Find(call, send.seal_uid);
        if (seal.SealSkill is not { } skill || skill.SealSkillId != send.skill_id || send.lv != skill.Lv + 1)
        {
            throw new Forgery("SKILL");
        }
        var (cost, receipt) = (skill.NextCost ?? throw new Forgery("MAX"), call.Receipt());
        receipt.Pay((int)Id.CURRENCY_TYPE.CREDIT, cost.credit);
        receipt.TakeItems(3, cost.ItemId, cost.Quantity);
        record.skills![0].lv++;
        return new() { reduce = receipt.Data, skill = record.skills[0] };
    }

    /// <summary>Uses up other copies of the seal. What is locked, or sits in any party, stays.</summary>
    private static ApiSealRankUp.ResultData AddStar(Call call, ApiSealRankUp.SendData send)
    {
        var (record, seal) = Find(call, send.seal_uid);
        var (cost, account, receipt) = (seal.NextStar ?? throw new Forgery("MAX"), call.Account, call.Receipt());
        var used = Slots.Seals(account);
        var materials = account.seals.FindAll(other => other != record && other.seal_id == record.seal_id && !other.is_favorite && !used.Contains(other.uid)
            && (send.material_uids ?? []).Contains(other.uid));
        if (materials.Count != cost.seal_count || send.material_uids!.Length != cost.seal_count)
        {
            throw new Forgery("SEAL");
        }
        receipt.Pay((int)Id.CURRENCY_TYPE.CREDIT, cost.credit);
        account.seals.RemoveAll(materials.Contains);
        record.rank++;
        return new() { seal = record, reduce = receipt.Data };
    }

    /// <summary>One of the player's own seals: its record, and the same with the rules of its growth.</summary>
    private static (Api.CommonSealResultData Record, SealData Seal) Find(Call call, long uid)
        => call.Account.seals.Find(seal => seal.uid == uid) is { } record ? (record, new SealData(record, call.Tables)) : throw new Forgery("SEAL");
}
