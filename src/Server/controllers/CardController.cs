using Network;

namespace Server;

/// <summary>Cards, the people on them, and equipment.</summary>
public static class CardController
{
    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiUserCardList.SendData, ApiUserCardList.ResultData>(ApiUserCardList.method, static (call, _) => new() { cards = [.. call.Account.cards] });
        endpoints.On<ApiUserCharaList.SendData, ApiUserCharaList.ResultData>(ApiUserCharaList.method, static (call, _) => new() { charas = [.. call.Account.charas] });
        endpoints.On<ApiUserEquipList.SendData, ApiUserEquipList.ResultData>(ApiUserEquipList.method, static (_, _) => new() { equips = [] });      // the game has none
        endpoints.On<ApiCardNewFlagDown.SendData, ApiCardNewFlagDown.ResultData>(ApiCardNewFlagDown.method, static (call, send) =>
        {
            call.Account.cards.FindAll(card => (send.card_uids ?? []).Contains(card.uid)).ForEach(static card => card.is_new = false);
            return new();
        });
        endpoints.On<ApiCardPieceChange.SendData, ApiCardPieceChange.ResultData>(ApiCardPieceChange.method, Unlock);
        endpoints.On<ApiCardLvUp.SendData, ApiCardLvUp.ResultData>(ApiCardLvUp.method, RaiseLevel);
        endpoints.On<ApiCardSkillLvUp.SendData, ApiCardSkillLvUp.ResultData>(ApiCardSkillLvUp.method, RaiseSkill);
        endpoints.On<ApiCardRankUp.SendData, ApiCardRankUp.ResultData>(ApiCardRankUp.method, AddStar);
        endpoints.On<ApiCardBlessingUp.SendData, ApiCardBlessingUp.ResultData>(ApiCardBlessingUp.method, Bless);
        endpoints.On<ApiCardDiciplineUp.SendData, ApiCardDiciplineUp.ResultData>(ApiCardDiciplineUp.method, Train);
        endpoints.On<ApiCardTrustUp.SendData, ApiCardTrustUp.ResultData>(ApiCardTrustUp.method, RaiseTrust);
        endpoints.On<ApiCardBellPowerUp.SendData, ApiCardBellPowerUp.ResultData>(ApiCardBellPowerUp.method, RaiseBell);
        endpoints.On<ApiCardBellReset.SendData, ApiCardBellReset.ResultData>(ApiCardBellReset.method, ResetBell);
    }

    private static ApiCardLvUp.ResultData RaiseLevel(Call call, ApiCardLvUp.SendData send)
    {
        var (record, card) = Find(call, send.card_uid);
        var receipt = call.Receipt();
        var exp = send.use_exp + Growth.Feed(receipt, call.Tables, send.use_items, Id.ITEM_EFFECT_TYPE.EXP, static item => item.param1);
        var chara = receipt.TakeCharaExp(card.CharaId, send.use_exp);
        if (exp > 0)
        {
            Growth.Allow(!card.IsLvMax);
            var sum = Growth.Sum(card.Exp, exp);
            card.SetExpLocal(sum);
            chara.exp = Growth.Sum(chara.exp, sum - card.Exp);      // what the highest level didn't need stays with the person
        }
        var levels = card.Lv - record.lv;
        (record.lv, record.exp) = (card.Lv, card.Exp);
        return new() { card = record, chara = chara, items = receipt.Data.items ?? [], kinomaru_mission = Count(call, card, Id.KINOMARU_RANDOM_TYPE.CHARA_LEVEL, levels) };
    }

    /// <summary>Each level on the way has its price.</summary>
    private static ApiCardSkillLvUp.ResultData RaiseSkill(Call call, ApiCardSkillLvUp.SendData send)
    {
        var (record, card) = Find(call, send.card_uid);
        var skill = Array.Find(record.skills ?? [], skill => skill.skill_id == send.skill_id) ?? throw new Forgery("SKILL");
        var (grown, receipt) = (card.GetSkill(skill.slot)!, call.Receipt());
        Growth.Allow(send.lv > grown.Lv);
        while (grown.Lv < send.lv)
        {
            var cost = grown.NextCost ?? throw new Forgery("MAX");
            receipt.Pay((int)Id.CURRENCY_TYPE.CREDIT, cost.credit);
            receipt.TakeItems(3, cost.ItemId, cost.Quantity);
            grown.Lv++;
        }
        var levels = grown.Lv - skill.lv;
        skill.lv = grown.Lv;
        return new() { reduce = receipt.Data, skill = skill, kinomaru_mission = Count(call, card, Id.KINOMARU_RANDOM_TYPE.CHARA_SKILL_LEVEL, levels) };
    }

    private static ApiCardRankUp.ResultData AddStar(Call call, ApiCardRankUp.SendData send)
    {
        var (record, card) = Find(call, send.card_uid);
        var (cost, receipt) = (card.NextStar ?? throw new Forgery("MAX"), call.Receipt());
        receipt.TakeItem(card.Md.piece, cost.piece_count);
        receipt.Pay((int)Id.CURRENCY_TYPE.CREDIT, cost.credit);
        record.rank++;
        return new() { card = record, reduce = receipt.Data };
    }

    private static ApiCardBlessingUp.ResultData Bless(Call call, ApiCardBlessingUp.SendData send)
    {
        var (record, card) = Find(call, send.card_uid);
        var receipt = call.Receipt();
        Growth.Allow(card.IsStarMax && !card.IsBlessingMax);
        receipt.TakeItem(card.Md.piece, call.Rules[Id.CONSTANTS.BLESSING_PIECE]);
        receipt.Pay((int)Id.CURRENCY_TYPE.CREDIT, call.Rules[Id.CONSTANTS.BLESSING_CREDIT]);
        var count = send.blessing_num switch
        {
            1 => ++record.blessing_1,
            2 => ++record.blessing_2,
            3 => ++record.blessing_3,
            _ => throw new Forgery("BLESSING"),
        };
        Growth.Allow(count <= call.Rules[Id.CONSTANTS.BLESSING_ONE_MAX]);
        return new() { card = record, reduce = receipt.Data };
    }

    private static ApiCardDiciplineUp.ResultData Train(Call call, ApiCardDiciplineUp.SendData send)
    {
        var (record, card) = Find(call, send.card_uid);
        var receipt = call.Receipt();
        Growth.Allow(!card.IsDiciplineMax);
        var cost = card.NextDicipline ?? throw new Forgery("MAX");
        receipt.TakeItems(5, cost.ItemId, cost.Quantity);
        record.dicipline++;
        var learned = Growth.Skills(call.Tables, record.card_id, record.dicipline, 1).Where(skill => card.GetSkill(skill.slot) == null).ToArray();
        record.skills = [.. record.skills ?? [], .. learned];
        call.Missions.Count(MissionCondition.TRAIN_CARD);
        return new() { card = record, items = receipt.Data.items ?? [], new_skills = learned };
    }

    private static ApiCardTrustUp.ResultData RaiseTrust(Call call, ApiCardTrustUp.SendData send)
    {
        var (record, card) = Find(call, send.card_uid);
        var (receipt, known) = (call.Receipt(), Progress.Stories(call));
        var points = Growth.Feed(receipt, call.Tables, send.use_items, Id.ITEM_EFFECT_TYPE.TRUST, item => item.TrustUp(card.Md.time));
        if (points > 0)
        {
            Growth.Allow(!card.IsTrustMax);
            card.SetTrustPtLocal(Growth.Sum(card.TrustPt, points));
        }
        var levels = card.TrustLv - record.trust;
        (record.trust, record.trust_point) = (card.TrustLv, card.TrustPt);
        return new()
        {
            card = record,
            items = receipt.Data.items ?? [],
            story_ids = [.. Progress.Stories(call).Except(known)],
            kinomaru_mission = Count(call, card, Id.KINOMARU_RANDOM_TYPE.CHARA_TRUST, levels),
        };
    }

    /// <summary>What a full bell has no room for comes back as a present.</summary>
    private static ApiCardBellPowerUp.ResultData RaiseBell(Call call, ApiCardBellPowerUp.SendData send)
    {
        var (record, card) = Find(call, send.card_uid);
        Receipt price = call.Receipt(), back = call.Receipt();
        var power = Growth.Feed(price, call.Tables, send.use_items, Id.ITEM_EFFECT_TYPE.BELL_POWER_UP, static item => item.param1);
        if (power > 0)
        {
            Growth.Allow(!card.IsBellMax);
            record.bell = Math.Min(Growth.Sum(card.Bell, power), card.BellMax);
            GiveBellItems(call, back, power - (record.bell - card.Bell), Id.CONSTANTS.BELL_OVER_PRESENT_LIMIT_DAY);
        }
        return new() { card = record, receive = back.Data, reduce = price.Data };
    }

    /// <summary>The bell falls silent, and all that rang in it comes back.</summary>
    private static ApiCardBellReset.ResultData ResetBell(Call call, ApiCardBellReset.SendData send)
    {
        var (record, card) = Find(call, send.card_uid);
        Receipt price = call.Receipt(), back = call.Receipt();
        var cost = call.Tables.CardBellStatus.Find(card.Bell) ?? throw new Forgery("BELL");
        price.Pay((int)Id.CURRENCY_TYPE.CREDIT, cost.reset_cost);
        GiveBellItems(call, back, card.Bell, Id.CONSTANTS.BELL_RESET_PRESENT_LIMIT_DAY);
        record.bell = 0;
        return new() { card = record, receive = back.Data, reduce = price.Data };
    }

    // In as few items as there are for that.
    private static void GiveBellItems(Call call, Receipt receipt, long power, Id.CONSTANTS days)
    {
        foreach (var item in call.Tables.Items.Values.Where(static item => item is { effect_type: Id.ITEM_EFFECT_TYPE.BELL_POWER_UP, param1: > 0 }).OrderByDescending(static item => item.param1))
        {
            if (power >= item.param1)
            {
                receipt.Send((int)Id.ITEM_TYPES.ITEM, item.id, (int)(power / item.param1), call.Say(Id.SYSTEM_TEXT.SERVER_PRESENT_BELL), call.Rules[days]);
                power %= item.param1;
            }
        }
    }

    /// <summary>One of the player's own cards: its record, and the same with the rules of its growth.</summary>
    private static (Api.CommonCardResultData Record, CardData Card) Find(Call call, long uid)
        => call.Account.cards.Find(card => card.uid == uid) is { } record ? (record, new Owner(call.Account, call.Rules).Card(record)) : throw new Forgery("CARD");

    private static Api.CommonResultKinomaruMissionData? Count(Call call, CardData card, Id.KINOMARU_RANDOM_TYPE kind, int levels)
        => Shrine.Count(call, (type, target) => type == kind && target == card.CharaId ? levels : 0);

    private static ApiCardPieceChange.ResultData Unlock(Call call, ApiCardPieceChange.SendData send)
    {
        var row = call.Tables.Card.Find(send.card_id);
        if (row == null || row.piece_count < 1 || !row.IsActive || call.Account.cards.Exists(card => card.card_id == row.id))
        {
            throw new Forgery("CARD");
        }
        var receipt = call.Receipt();
        receipt.TakeItem(row.piece, row.piece_count);
        receipt.Give((int)Id.ITEM_TYPES.CARD, row.id, 1);
        return new() { card = receipt.Data.cards![0], item = receipt.Item(row.piece) };
    }
}
