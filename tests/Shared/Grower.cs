using Network;

namespace Tests;

/// <summary>Makes cards and seals stronger with all that a player has.</summary>
internal sealed class Grower(LiveGame game, Purse purse)
{
    private const int FRIEND = 2;           // the trust at which people tell their story
    private const int SEALS = 8;            // that get paste and knives
    private const int WEALTH = 100_000;     // coins that the party alone doesn't need

    private T Ask<T>(Api<T> api) where T : Api.ResultBodyBase, new() => game.Ask(api).Result;

    /// <summary>Each card of the party takes one step of every kind that can be paid, the lowest skill first, until nobody can.</summary>
    public void Grow(CardData[] party)
    {
        Array.ForEach(party, Raise);
        while (party.Count(Step) > 0)
        {
        }
        foreach (var card in UserData.Card.Values.Where(static card => card.Lv < card.LvMax / 2 && card.IsLvUpEnable).ToList())
        {
            Raise(card);        // what is left over brings the others along
        }
        foreach (var card in UserData.Card.Values.Except(party).OrderByDescending(static card => card.CombatPower).Take(TeamData.MAX_SLOT).ToList())
        {
            while (UserData.Player.Credit > WEALTH && Step(card))
            {
            }
        }
        foreach (var seal in UserData.Seal.Values.OrderByDescending(static seal => seal.Rarity).DistinctBy(static seal => seal.SealId).Take(SEALS).ToList())
        {
            Sharpen(seal);
        }
        purse.Count();
    }

    /// <summary>Sweets for somebody who has a story to tell.</summary>
    public void Befriend()
    {
        for (var card = UserData.Card.Values.FirstOrDefault(static card => card.TrustLv < FRIEND); card?.TrustLv < FRIEND && Treat(card);)
        {
        }
    }

    private void Raise(CardData card)
    {
        var need = MasterData.ExpChara[card.LvMax].exp - card.Exp;
        var pool = Math.Min(need, UserData.Chara[card.CharaId].Exp);
        var plan = new Dictionary<int, int>();
        if (need > pool)
        {
            ExpPlan.Fill(plan, need - pool, Id.ITEM_EFFECT_TYPE.EXP);
        }
        if (pool > 0 || plan.Values.Any(static count => count > 0))
        {
            var result = Ask(new ApiCardLvUp(card.UID, pool, [.. ExpPlan.ToSend(plan).Where(static item => item.count > 0)]));
            UserData.Kinomaru.SetData(result.kinomaru_mission);
            UserData.Card.SetData(result.card);
            UserData.Chara.SetData(result.chara);
            UserData.Item.SetData(result.items);
        }
    }

    private bool Step(CardData card)
    {
        var has_grown = false;
        if (!card.IsDiciplineMax && card.NextDicipline is { } training && Obtain(Enumerable.Range(0, 5).Select(i => (training.ItemId(i), training.Quantity(i)))))
        {
            var result = Ask(new ApiCardDiciplineUp(card.UID));
            UserData.Card.SetData(result.card);
            UserData.Item.SetData(result.items);
            UserData.Card[card.UID].AddSkill(result.new_skills);
            has_grown = true;
        }
        if (card.NextStar is { } star && UserData.Player.Credit >= star.credit && Obtain([(card.Md.piece, star.piece_count)]))
        {
            var result = Ask(new ApiCardRankUp(card.UID));
            UserData.Card.SetData(result.card);
            purse.Take(null, result.reduce);
            has_grown = true;
        }
        has_grown |= !card.IsTrustMax && Treat(card);
        if (Enumerable.Range(1, CardData.SKILL_MAX).Select(card.GetSkill).OfType<CardSkillData>().OrderBy(static skill => skill.Lv).FirstOrDefault(skill => skill.NextCost is { } cost
            && UserData.Player.Credit >= cost.credit && Obtain(Enumerable.Range(0, 3).Select(i => (cost.ItemId(i), cost.Quantity(i))))) is { } skill)
        {
            var result = Ask(new ApiCardSkillLvUp(card.UID, skill.CardSkillId, skill.Lv + 1));
            purse.Take(null, result.reduce);
            card.AddSkill(result.skill);
            UserData.Kinomaru.SetData(result.kinomaru_mission);
            has_grown = true;
        }
        if (!card.IsBellMax && UserData.Item.Values.FirstOrDefault(static item => item is { Quantity: > 0, Md.effect_type: Id.ITEM_EFFECT_TYPE.BELL_POWER_UP }) is { } stone)
        {
            var result = Ask(new ApiCardBellPowerUp(card.UID, [new() { id = stone.ItemId, count = 1 }]));
            UserData.Card.SetData(result.card);
            purse.Take(result.receive, result.reduce);
            has_grown = true;
        }
        return has_grown;
    }

    private bool Treat(CardData card)
    {
        if (UserData.Item.Values.FirstOrDefault(item => item is { Quantity: > 0, Md.effect_type: Id.ITEM_EFFECT_TYPE.TRUST } && (item.Md.param2 == 0 || item.Md.param2 == (int)card.Md.time)) is not { } treat)
        {
            return false;
        }
        var result = Ask(new ApiCardTrustUp(card.UID, [new() { id = treat.ItemId, count = 1 }]));
        UserData.Kinomaru.SetData(result.kinomaru_mission);
        UserData.Card.SetData(result.card);
        UserData.Item.SetData(result.items);
        UserData.Story.SetEnable(result.story_ids);
        return true;
    }

    private void Sharpen(SealData seal)
    {
        var plan = new Dictionary<int, int>();
        ExpPlan.Fill(plan, MasterData.ExpSeal[seal.LvMax].exp - seal.Exp, Id.ITEM_EFFECT_TYPE.SEAL_EXP);
        if (!seal.IsLvMax && plan.Values.Any(static count => count > 0))
        {
            var result = Ask(new ApiSealLvUp(seal.UID, [.. ExpPlan.ToSend(plan).Where(static item => item.count > 0)]));
            UserData.Seal.SetData(result.seal);
            UserData.Item.SetData(result.items);
        }
        while (seal.SealSkill is { IsStrength: true } skill)
        {
            var result = Ask(new ApiSealSkillLvUp(seal.UID, skill.SealSkillId, skill.Lv + 1));
            purse.Take(null, result.reduce);
            seal.AddSkill(result.skill);
        }
    }

    /// <summary>All of it is there, some of it perhaps by exchange; or nothing was exchanged.</summary>
    private bool Obtain(IEnumerable<(int Item, int Quantity)> price)
    {
        var costs = price.Where(static cost => cost.Item > 0).ToArray();
        if (!Array.TrueForAll(costs, static cost => Worth(cost.Item) >= cost.Quantity))
        {
            return false;
        }
        return Array.TrueForAll(costs, cost => Exchange(cost.Item, cost.Quantity));
    }

    private static int Worth(int item) => UserData.Item.GetQuantity(item) + Trades(item).Sum(static trade => Worth(trade.From) / trade.Cost * trade.Gain);

    private bool Exchange(int item, int quantity)
    {
        foreach (var (from, cost, gain, rule) in Trades(item))
        {
            var times = Math.Min((quantity - UserData.Item.GetQuantity(item) + gain - 1) / gain, Worth(from) / cost);
            if (times > 0 && Exchange(from, times * cost))
            {
                UserData.Item.SetData(rule == 0 ? Ask(new ApiChangeSkillLvItem(item, times)).items : Ask(new ApiChangeRankItem(item, rule, times)).items);
            }
        }
        return UserData.Item.GetQuantity(item) >= quantity;
    }

    private static (int From, int Cost, int Gain, int Rule)[] Trades(int item) => MasterData.Items[item] switch
    {
        { effect_type: Id.ITEM_EFFECT_TYPE.SKILL, param2: > 0 } scroll when MasterData.Items[scroll.param1].frame < scroll.frame => [(scroll.param1, scroll.param2, 1, 0)],      // equal ones go in a circle
        { effect_type: Id.ITEM_EFFECT_TYPE.PIECE } piece => [.. new[] { piece.param1, piece.param2 }.Select(static (rule, i) => (MasterData.PieceChange[rule], i + 1))
            .Select(static rule => (rule.Item1.use_piece, rule.Item1.use_count, rule.Item1.get_count, rule.Item2))],
        _ => [],
    };
}
