using Network;

namespace Content.Master;

/// <summary>
/// Five common cards, which an ordinary player grows evenly with whatever there is, by the prices and limits that hold in the game. Nothing that
/// the lottery would add is counted.
/// </summary>
internal sealed class GrowingParty
{
    private const int COINS = 1;
    private const int FIRST_TRAINING = 1;   // newcomers' cards have it
    private const double LENT = 0.088;      // what a sub slot adds to the card's own power, as measured: the others grow as well

    private readonly MasterTables tables_;
    private readonly IDictionary<int, double> items_;       // the player's
    private readonly CardHolder owner_;
    private readonly (Api.CommonCardResultData Record, CardData Card)[] cards_;

    public GrowingParty(MasterTables tables, IDictionary<int, double> items)
    {
        (tables_, items_, owner_) = (tables, items, new CardHolder(tables, 1));
        var common = tables.Card.Values.Where(static card => card.rank == 1).DistinctBy(static card => card.chara).GroupBy(static card => card.time).ToList();
        cards_ =
        [
            .. Enumerable.Range(0, 2).SelectMany(i => common.Select(cards => cards.ElementAt(i))).Take(TeamData.MAX_SLOT).Select(row =>
            {
                var record = new Api.CommonCardResultData
                {
                    card_id = row.id, lv = 1, rank = row.rank, trust = 1, dicipline = FIRST_TRAINING,
                    skills = [.. Skills(row.id, FIRST_TRAINING)],
                };
                return (record, new CardData(record, owner_));
            }),
        ];
    }

    public int Level => Average(static card => card.Lv);

    public int Training => Average(static card => card.Dicipline);

    public int Trust => Average(static card => card.TrustLv);

    public int Stars => Average(static card => card.Rank);

    public int Bell => Average(static card => card.Bell);

    /// <summary>But for the special moves.</summary>
    public int Skill => (int)cards_.SelectMany(static pair => pair.Record.skills!.Where(static skill => skill.slot > 1)).Average(static skill => skill.lv);

    /// <summary>As the party screen shows it, with somebody in every open sub slot.</summary>
    public int Power => cards_.Sum(static pair => (int)(pair.Card.CombatPower * (1 + (LENT * pair.Card.SubSlot))));

    /// <param name="lv">Of the player, which no card outgrows.</param>
    /// <param name="exp">What each of the cards has earned in battles and not used yet; what it has no room for stays.</param>
    public void Grow(int lv, ref double exp)
    {
        owner_.Lv = lv;
        var pool = exp;
        foreach (var (record, card) in cards_)
        {
            var need = Math.Max(0, tables_.ExpChara[lv].exp - card.Exp);
            card.SetExpLocal(card.Exp + (int)Math.Min(need, pool + Ink(need - pool)));
            exp = Math.Min(exp, Math.Max(0, pool - need));
            (record.lv, record.exp) = (card.Lv, card.Exp);
        }
        while (cards_.Count(pair => Step(pair.Record, pair.Card)) > 0)
        {
        }
    }

    // Each card takes one step of every kind that can be paid, the lowest skill first.
    private bool Step(Api.CommonCardResultData card, CardData grown)
    {
        var has_grown = false;
        if (!grown.IsDiciplineMax && grown.NextDicipline is { } training && Pay(Enumerable.Range(0, 5).Select(i => (training.ItemId(i), training.Quantity(i)))))
        {
            card.dicipline++;
            card.skills = [.. card.skills!, .. Skills(card.card_id, card.dicipline).Where(skill => grown.GetSkill(skill.slot) == null)];
            has_grown = true;
        }
        if (grown.NextStar is { } star && Pay([(grown.Md.piece, star.piece_count), (COINS, star.credit)]))
        {
            card.rank++;
            has_grown = true;
        }
        var treats = tables_.Items.Values.Where(item => item.effect_type == Id.ITEM_EFFECT_TYPE.TRUST && (item.param2 == 0 || item.param2 == (int)grown.Md.time));
        if (!grown.IsTrustMax && treats.FirstOrDefault(treat => Pay([(treat.id, 1)])) is { } given)
        {
            grown.SetTrustPtLocal(grown.TrustPt + given.TrustUp(grown.Md.time));
            (card.trust, card.trust_point) = (grown.TrustLv, grown.TrustPt);
            has_grown = true;
        }
        foreach (var skill in card.skills!.OrderBy(static skill => skill.lv))
        {
            if (grown.GetSkill(skill.slot)?.NextCost is { } cost && Pay([(COINS, cost.credit), .. Enumerable.Range(0, 3).Select(i => (cost.ItemId(i), cost.Quantity(i)))]))
            {
                skill.lv++;
                has_grown = true;
                break;
            }
        }
        if (!grown.IsBellMax && tables_.Items.Values.FirstOrDefault(item => item.effect_type == Id.ITEM_EFFECT_TYPE.BELL_POWER_UP && Pay([(item.id, 1)])) is { } stone)
        {
            card.bell = Math.Min(grown.BellMax, card.bell + stone.param1);
            has_grown = true;
        }
        grown.SetData(card);
        return has_grown;
    }

    private IEnumerable<Api.CommonSkillResultData> Skills(int card, int training)
        => tables_.CardSkill.GetCardSkills(card).Where(row => row.dicipline <= training).Select(static row => new Api.CommonSkillResultData { skill_id = row.id, slot = row.slot, lv = 1 });

    private bool Pay(IEnumerable<(int Item, int Quantity)> price)
    {
        var costs = price.Where(static cost => cost.Item > 0).ToArray();
        if (!Array.TrueForAll(costs, cost => Worth(cost.Item) >= cost.Quantity))
        {
            return false;
        }
        Array.ForEach(costs, cost => Take(cost.Item, cost.Quantity));
        return true;
    }

    // How many the player has or can trade for.
    private double Worth(int item) => Held(item) + Trades(item).Sum(trade => Worth(trade.From) / trade.Cost);

    private void Take(int item, double quantity)
    {
        var own = Math.Min(Held(item), quantity);
        items_[item] = Held(item) - own;
        quantity -= own;
        foreach (var (from, cost) in Trades(item))
        {
            var some = Math.Min(quantity, Worth(from) / cost);
            if (some > 0)
            {
                Take(from, some * cost);
                quantity -= some;
            }
        }
    }

    private (int From, double Cost)[] Trades(int item) => tables_.Items[item] switch
    {
        { effect_type: Id.ITEM_EFFECT_TYPE.SKILL, param2: > 0 } scroll when tables_.Items[scroll.param1].frame < scroll.frame => [(scroll.param1, scroll.param2)],     // equal ones go in a circle
        { effect_type: Id.ITEM_EFFECT_TYPE.PIECE } piece => [.. new[] { tables_.PieceChange[piece.param1], tables_.PieceChange[piece.param2] }.Select(static row => (row.use_piece, row.use_count / (double)row.get_count))],
        _ => [],
    };

    // As much experience as there is ink for, at most what is needed.
    private double Ink(double need)
    {
        var sum = 0.0;
        foreach (var ink in tables_.Items.Values.Where(static item => item.effect_type == Id.ITEM_EFFECT_TYPE.EXP))
        {
            var some = Math.Clamp((need - sum) / ink.param1, 0, Held(ink.id));
            items_[ink.id] = Held(ink.id) - some;
            sum += some * ink.param1;
        }
        return sum;
    }

    private double Held(int item) => items_.TryGetValue(item, out var quantity) ? quantity : 0;

    private int Average(Func<CardData, int> value) => (int)cards_.Average(pair => value(pair.Card));
}
