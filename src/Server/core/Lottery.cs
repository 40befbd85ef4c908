namespace Server;

/// <summary>What a lottery holds: the server draws by it, and the lottery's page tells it to players.</summary>
public static class Lottery
{
    /// <summary>All lots together weigh this much: half percents, because featured cards share half of their rarity's chance.</summary>
    public const int WHOLE = 200;

    private const int TEN = 10;

    /// <summary>Cards that are all as likely; featured ones are likelier than others of their rarity.</summary>
    public sealed record Lot(CardRarity Rarity, bool IsFeatured, MasterCard.Items[] Cards, int Weight);

    /// <summary>The rarest first.</summary>
    /// <param name="tables">Of the game.</param>
    /// <param name="gacha">The lottery.</param>
    /// <param name="button">Holds the chances of SSR and SR, as SSR x 100 + SR.</param>
    /// <param name="is_tenth">The last of ten cards, which is never worse than the lottery promises.</param>
    public static Lot[] Lots(MasterTables tables, MasterGacha.Items gacha, MasterGachaBtn.Items button, bool is_tenth)
    {
        var (ssr, sr) = (button.rule / 100, button.rule % 100);
        int[] percents = [100 - ssr - sr, sr, ssr];
        var least = is_tenth ? gacha.bonus - 1 : 0;
        for (var rarity = 0; rarity < least; rarity++)
        {
            percents[least] += percents[rarity];
            percents[rarity] = 0;
        }
        var featured = tables.GachaPickUp.GetPickupIds_ByGahcaId(gacha.id);
        var cards = tables.Card.Values.Where(static card => card.IsActive).ToLookup(card => (card.Rarity, IsFeatured: featured.Contains(card.id)));
        return
        [
            .. from same in cards
               let is_shared = cards.Contains((same.Key.Rarity, !same.Key.IsFeatured))
               let percent = percents[(int)same.Key.Rarity]
               where percent > 0
               orderby same.Key descending
               select new Lot(same.Key.Rarity, same.Key.IsFeatured && is_shared, [.. same], is_shared ? percent : 2 * percent),
        ];
    }

    /// <inheritdoc cref="Pick"/>
    public static int[] Give(Call call, MasterGacha.Items gacha, MasterGachaBtn.Items button, Receipt goods, IEnumerable<int>? known = null)
    {
        var cards = Pick(call.Tables, gacha, button, call.Random, known);
        Array.ForEach(cards, card => goods.Give((int)Id.ITEM_TYPES.CARD, card, 1, gacha.name));
        return cards;
    }

    /// <summary>The cards of one draw, in the order in which they are revealed.</summary>
    /// <param name="tables">Of the game.</param>
    /// <param name="gacha">The lottery.</param>
    /// <param name="button">The one that was touched.</param>
    /// <param name="random">Draws the lots.</param>
    /// <param name="known">People who won't come, as then nobody comes twice; null where everybody may.</param>
    public static int[] Pick(MasterTables tables, MasterGacha.Items gacha, MasterGachaBtn.Items button, Random random, IEnumerable<int>? known = null)
    {
        var usual = Lots(tables, gacha, button, is_tenth: false);
        var tenth = Lots(tables, gacha, button, is_tenth: true);
        var met = known?.ToHashSet();
        var cards = new int[button.count];
        for (var i = 0; i < cards.Length; i++)
        {
            var lot = Draw.One(i == TEN - 1 ? tenth : usual, static lot => lot.Weight, random);
            var strangers = met == null ? lot.Cards : Array.FindAll(lot.Cards, card => !met.Contains(card.chara));
            var card = Draw.One(strangers.Length > 0 ? strangers : Array.FindAll(lot.Cards, card => !cards.Contains(card.id)), random);      // whoever knows them all meets a new side of somebody
            cards[i] = card.id;
            met?.Add(card.chara);
        }
        return cards;
    }
}
