using Network;
using Server;

namespace Tests;

/// <summary>
/// Somebody who has played for long and has work on every page of growth: cards and seals at all heights, materials and fragments in plenty,
/// spare copies of the common seals. Some are always the same.
/// </summary>
public static class GrownAccount
{
    public const int LEVEL = 80;

    /// <summary>A card that nobody has grown yet.</summary>
    public const int FRESH = 1001;

    /// <summary>At the end of everything: five stars and the glitter picture.</summary>
    public const int FINISHED = 1002;

    /// <summary>One step before the last star, a new level, the first story and sub slot by trust, a new skill by training, and the top of the bell.</summary>
    public const int ALMOST = 2001;

    /// <summary>Five stars, open for blessings, and no fragments left.</summary>
    public const int POOR = 7002;

    /// <summary>Not owned, with fragments enough to free it.</summary>
    public const int FREEABLE = 5002;

    /// <summary>Not owned, with one fragment too few.</summary>
    public const int BOUND = 11002;

    /// <summary>Its first copy is fresh, others wait as material; one of them is locked, one sits in a party.</summary>
    public const int SEAL = 1001;

    private const int PLENTY = 500;
    private const int COINS = 5_000_000;
    private const int POOL = 12_345;        // experience that each person has gathered
    private const int COPIES = 6;
    private const int OWNS_SKILL = 4;       // training that teaches a card its last skill

    private static readonly int[] NOT_OWNED = [FREEABLE, BOUND, 14002, 24002];

    private static readonly HashSet<Id.ITEM_EFFECT_TYPE> MATERIALS =
    [
        Id.ITEM_EFFECT_TYPE.EXP, Id.ITEM_EFFECT_TYPE.SEAL_EXP, Id.ITEM_EFFECT_TYPE.TRUST, Id.ITEM_EFFECT_TYPE.BELL_POWER_UP, Id.ITEM_EFFECT_TYPE.DICIPLINE,
        Id.ITEM_EFFECT_TYPE.PIECE, Id.ITEM_EFFECT_TYPE.SKILL, Id.ITEM_EFFECT_TYPE.SEAL_SKILL_LEVEL,
    ];

    /// <summary>Makes the account of that key one of them. Its device has to log in again to see it.</summary>
    /// <param name="guided">The guides of first visits are behind the player.</param>
    public static void Make(GameServer server, string key, bool guided) => server.Store.Transact(() =>
    {
        var (account, rules, tables) = (server.Players.FindByKey(key)!, server.Rules, server.Rules.Tables);
        long NextUid() => server.Store.Next("uid");
        (account.level, account.exp) = (LEVEL, tables.ExpPlayer.GetPreExp(LEVEL));

        foreach (var row in tables.Items.Values.Where(static row => MATERIALS.Contains(row.effect_type) || row.item_kind == (int)Id.ITEM_KIND.KAKERA))
        {
            Hold(row.id, PLENTY);
        }
        Hold(rules[Id.CONSTANTS.CREDIT_ITEM_ID], COINS);
        Hold(tables.Card[POOR].piece, 0);
        Hold(tables.Card[BOUND].piece, tables.Card[BOUND].piece_count - 1);

        foreach (var (i, row) in tables.Card.Values.Where(static row => !NOT_OWNED.Contains(row.id)).Index())
        {
            var card = account.cards.Find(card => card.card_id == row.id);
            var grown = row.id switch
            {
                FRESH => Grow(row, 1, row.rank, 1, 0),
                FINISHED => Grow(row, LEVEL, row.rank_max, row.trust_max, row.dicipline_max, blessing: 10, bell: rules[Id.CONSTANTS.BELL_POWER_UP_MAX]),
                ALMOST => Grow(row, 40, row.rank_max - 1, 1, OWNS_SKILL - 1, bell: rules[Id.CONSTANTS.BELL_POWER_UP_MAX] - 1),
                POOR => Grow(row, 60, row.rank_max, 8, 5, blessing: 2),
                _ => Grow(row, 8 + i * 7 % 60, Math.Min(row.rank_max, row.rank + i % 3), row.chara == tables.Card[ALMOST].chara ? 1 : 1 + i % 9, 1 + i % 4, bell: i % 5 * 10),
            };
            grown.uid = card?.uid ?? NextUid();
            account.cards.RemoveAll(card => card.card_id == row.id);
            account.cards.Add(grown);
        }
        account.charas = [.. account.cards.Select(card => tables.Card[card.card_id].chara).Distinct().Select(static chara => new Api.CommonCharaResultData { chara_id = chara, exp = POOL })];

        foreach (var (i, row) in tables.Seal.Values.Index())
        {
            var copies = row.rank == 1 ? COPIES : 1;
            for (var copy = account.seals.Count(seal => seal.seal_id == row.id); copy < copies; copy++)
            {
                var seal = Growth.NewSeal(rules, NextUid(), row.id, copy == 0 ? 3 + i * 5 % 30 : 1 + copy);
                (seal.is_new, seal.rank) = (false, copy == COPIES - 1 ? row.rank + 1 : row.rank);
                account.seals.Add(seal);
            }
        }
        var spares = account.seals.FindAll(static seal => seal.seal_id == SEAL);
        spares[1].is_favorite = true;
        var team = account.teams.Find(static team => team.num == 0)!;
        var slot = team.slots!.First(slot => account.cards.Find(card => card.uid == slot.card_uid) is { card_id: not FRESH } card && tables.TrustLv[card.trust].subslot > 0);
        slot.subs = [new() { uid = spares[2].uid, type = Api.TeamSubType.SEAL }];

        account.flags.UnionWith([(int)Id.FLAGS.OPEN_BELL, (int)Id.FLAGS.OPEN_SEAL, (int)Id.FLAGS.OPEN_KINOMAR]);
        if (guided)
        {
            account.flags.UnionWith(tables.Flags.Keys.Where(static flag => flag is >= (int)Id.FLAGS.TUTORIAL_GACHA and < (int)Id.FLAGS.TUTORIAL_MAX));
            var first = tables.Gacha[rules[Id.CONSTANTS.TUTORIAL_GACHA_ID]];
            account.gachas.Add(new() { gacha_id = first.id, step = 1, buttons = [new() { button_id = first.btn1, count = 1 }] });
        }
        server.Players.Put(account);
        return true;

        void Hold(int item, int quantity)
        {
            if (account.items.Find(held => held.item_id == item) is not { } stack)
            {
                account.items.Add(stack = new() { uid = NextUid(), item_id = item });
            }
            stack.quantity = quantity;
        }

        Api.CommonCardResultData Grow(MasterCard.Items row, int lv, int rank, int trust, int training, int blessing = 0, int bell = 0)
        {
            var card = Growth.NewCard(rules, 0, row.id, lv, trust, training);
            (card.is_new, card.rank, card.bell) = (false, rank, bell);
            card.blessing_1 = card.blessing_2 = card.blessing_3 = blessing;
            foreach (var skill in card.skills!)
            {
                skill.lv = row.id == FINISHED ? Math.Min(lv, tables.CardSkill[skill.skill_id].lv_max) : Math.Max(1, lv / 4);
            }
            if (row.id == ALMOST)
            {
                (card.exp, card.trust_point) = (tables.ExpChara.GetPostExp(lv) - 1, tables.TrustLv.GetPostExp(trust) - 1);
            }
            return card;
        }
    });
}
