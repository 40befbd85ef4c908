using Network;

namespace Server;

/// <summary>What a new player begins with. The ids are rows of the master data; one that is missing there is our mistake and throws.</summary>
public static class Starter
{
    private const int SEALS = 3;
    private const int TITLE = 2;        // "Binder"
    private const int SUB_SKILL_STAGE = 1;      // training at which a card can lend its skill

    /// <summary>Haru, who gives a memory away in the prologue, and whom it mentions beside him: Mio of the lookout and Suzu of the bell.</summary>
    private static readonly int[] CARDS = [1001, 3002, 5003];

    /// <summary>Coins, slips, ink, rice balls, quills and training thread.</summary>
    private static readonly (int Item, int Quantity)[] ITEMS = [(1, 10000), (101, 3), (301, 30), (311, 10), (202, 3), (201, 10), (341, 10), (321, 5), (322, 5), (323, 5)];

    /// <summary>Waits in the present box: the binder's kit and gems for the first ten cards.</summary>
    private static readonly (Id.ITEM_TYPES Type, int Id, int Quantity)[] PRESENTS = [(Id.ITEM_TYPES.ITEM_SET, 1, 1), (Id.ITEM_TYPES.FREE_CURRENCY, 0, 500), (Id.ITEM_TYPES.ITEM, 102, 1)];

    public static Account Create(Call call, string name)
    {
        var (rules, now) = (call.Rules, call.Now);
        var account = new Account { name = name, created = now, last_login = now, wins_trust = true, level = 1, free_currency = 100, stamina = rules.Tables.ExpPlayer[1].stamina, stamina_at = now };
        call.Players.Register(account, call.Random);
        Equip(account, rules, call.NextUid, CARDS, [.. rules.Tables.Seal.Values.Where(static row => row.rank == 1).Take(SEALS).Select(static row => row.id)], 1, now);
        call.Enter(account);        // the first day's requests speak of those cards
        for (var num = 1; num < rules[Id.CONSTANTS.TEAM_COUNT_INIT]; num++)
        {
            account.teams.Add(new() { uid = call.NextUid(), num = num, slots = [] });
        }
        account.teams.ForEach(team => team.name = call.Say(Id.SYSTEM_TEXT.TEAM_NAME, team.num + 1));

        var receipt = call.Receipt();
        foreach (var (item, quantity) in ITEMS)
        {
            receipt.Give((int)Id.ITEM_TYPES.ITEM, item, quantity);
        }
        foreach (var row in rules.Tables.Titles.Values.Where(static row => row.initial_get == 1))
        {
            receipt.Give((int)Id.ITEM_TYPES.TITLE, row.id, 1);
        }
        account.title_ids = [TITLE, 0, 0];
        foreach (var row in rules.Tables.Stamp.Values)
        {
            receipt.Give((int)Id.ITEM_TYPES.STAMP, row.id, 1);
        }
        foreach (var (type, id, quantity) in PRESENTS)
        {
            receipt.Send((int)type, id, quantity, call.Say(Id.SYSTEM_TEXT.SERVER_PRESENT_JOURNEY));
        }
        account.items.ForEach(static item => item.is_new = false);
        account.titles.ForEach(static title => title.is_new = false);
        account.stamps.ForEach(static stamp => stamp.is_new = false);
        return account;
    }

    /// <summary>Cards and seals, with the first of them in a party, and one for each time of day lent to others.</summary>
    public static void Equip(Account account, Rules rules, Func<long> next_uid, IReadOnlyList<int> cards, IReadOnlyList<int> seals, int level, DateTime now)
    {
        var trust = Math.Clamp(1 + level / 10, 1, rules.Tables.TrustLv.Count);
        account.cards.AddRange(cards.Select(id => Growth.NewCard(rules, next_uid(), id, level, trust, SUB_SKILL_STAGE)));
        account.seals.AddRange(seals.Select(id => Growth.NewSeal(rules, next_uid(), id, level)));
        account.cards.ForEach(static card => card.is_new = false);
        account.seals.ForEach(static seal => seal.is_new = false);
        account.charas.AddRange(cards.Select(id => rules.Tables.Card[id].chara).Distinct().Select(static chara => new Api.CommonCharaResultData { chara_id = chara }));
        account.home_card = cards[0];
        account.teams.Add(new() { uid = next_uid(), num = 0, slots = [] });
        Join(account, rules, account.cards, now);
    }

    /// <summary>The first draw: only people whom the player doesn't know yet come, and the rarest join the party at once.</summary>
    public static int[] Draw(Call call, MasterGacha.Items gacha, MasterGachaBtn.Items button, Receipt goods)
    {
        var cards = Lottery.Give(call, gacha, button, goods, call.Account.charas.Select(static chara => chara.chara_id));
        Join(call.Account, call.Rules, call.Account.cards.OrderByDescending(card => call.Tables.Card[card.card_id].Rarity), call.Now);
        return cards;
    }

    /// <summary>Free places in the first party, and among the cards lent to others, are taken by the first who may.</summary>
    public static void Join(Account account, Rules rules, IEnumerable<Api.CommonCardResultData> cards, DateTime now)
    {
        var party = account.teams.Find(static team => team.num == 0)!;
        var slots = party.slots!.ToList();
        var newcomers = cards.Where(card => !slots.Exists(slot => slot.card_uid == card.uid)).Take(TeamData.MAX_SLOT - slots.Count).ToList();
        party.slots = [.. slots, .. newcomers.Select((card, i) => new Api.CommonTeamSlotData { card_uid = card.uid, slot = slots.Count + i, subs = [] })];
        for (var slot = 0; slot < Profiles.SUPPORTS; slot++)
        {
            if (!account.supports.Exists(lent => lent.slot == slot) && cards.FirstOrDefault(card => Profiles.IsFor(slot, card, rules)) is { } card)
            {
                account.supports.Add(new() { card_uid = card.uid, slot = slot, subs = [], receive_at = Rules.Text(now) });
            }
        }
    }
}
