using System.Globalization;

namespace Content.Master;

/// <summary>Duels: a season for each month, and the parties of the computer.</summary>
public static class DuelRules
{
    private const int PAST_SEASONS = 24;        // whose results players can look up
    private const int CASTS = 4;                // with which each span of ranks is filled by turns
    private const int NEXT_CAST = 100;          // between their ids

    public static void Add(World world, Source source)
    {
        Seasons(world, source["PvpSeason"]);
        int Rank(Line line) => line.Ints("cards").Max(card => world.Find<MasterCard.Items>(card).rank);
        foreach (var line in source["PvpParty"])
        {
            // those as rare lend their people, so that the ranking doesn't repeat itself
            var alike = source["PvpParty"].Where(other => Rank(other) == Rank(line)).ToList();
            for (var cast = 0; cast < CASTS; cast++)
            {
                Party(world, line.Int("id") + cast * NEXT_CAST, line, alike[(alike.IndexOf(line) + cast) % alike.Count], source["PvpGrowth"].Last(growth => growth.Int("level") <= line.Int("level")));
            }
        }
    }

    // Its id tells a season's month for good.
    private static void Seasons(World world, IReadOnlyList<Line> skies)
    {
        var now = new DateOnly(world.Today.Year, world.Today.Month, 1);
        for (var month = now.AddMonths(-PAST_SEASONS); month <= now.AddMonths(1); month = month.AddMonths(1))
        {
            var (id, sky) = (month.Year * 100 + month.Month, skies[(month.Month - 1) % skies.Count]);
            world.AddSchedule(id, string.Format(CultureInfo.InvariantCulture, world.Say("{0:yyyy-MM}の手合わせ / Duels of {0:yyyy-MM}"), month), month, month.AddMonths(1).AddDays(-1));
            world.Add<MasterPvp.Items>(row =>
            {
                (row.id, row.schedule_id, row.is_reset, row.is_present) = (id, id, 1, 1);
                (row.time, row.bg, row.bgm) = ((int)sky.Enum<Id.TIME>("time"), (int)world.Asset<Id.Prefab>(sky["bg"]), (int)world.Asset<Id.Bgm>(sky["bgm"]));
                (row.reward_group, row.defense_max) = (sky.Int("reward_group"), sky.Int("defense_max"));
                (row.item_type_id, row.item_id, row.quantity) = ((int)Id.ITEM_TYPES.ITEM, sky.Int("item_id"), sky.Int("quantity"));
                (row.present_text, row.present_limit) = (world.Say(sky["present_text"]), sky.Int("present_limit"));
            });
        }
    }

    private static void Party(World world, int id, Line line, Line cast, Line growth)
    {
        var (level, stars, cards, titles) = (line.Int("level"), line.Int("stars"), cast.Ints("cards"), cast.Ints("titles"));
        var (trust, training) = (growth.Int("trust"), growth.Int("dicipline"));
        world.Add<MasterPvpNpc.Items>(row => (row.id, row.team, row.level, row.rank_top, row.rank_bottom) = (id, id, level, line.Int("rank_top"), line.Int("rank_bottom")));
        world.Add<MasterPvpNpcTitles.Items>(row => (row.npc_id, row.title_id1, row.title_id2, row.title_id3) = (id, titles[0], titles[1], titles[2]));
        var rank = cards.Max(card => world.Find<MasterCard.Items>(card).rank);
        var others = world.Rows<MasterCard.Items>().Where(card => card.rank <= rank && !cards.Contains(card.id)).ToArray();
        var subs = world.Find<MasterTrustLv.Items>(trust).subslot;
        for (var slot = 0; slot < cards.Length; slot++)
        {
            var main = id * 10 + slot;
            world.Add<MasterPvpNpcMain.Items>(row => (row.id, row.team, row.slot, row.card_id, row.rank, row.trust, row.dicipline) = (main, id, slot, cards[slot], Stars(cards[slot]), trust, training));
            for (var sub = 0; sub < subs; sub++)
            {
                var card = others[(slot * subs + sub) % others.Length].id;
                world.Add<MasterPvpNpcSub.Items>(row => (row.npc_main_id, row.slot, row.card_id, row.lv, row.rank, row.trust, row.dicipline) =
                    (main, sub, card, stars > 0 ? level : Math.Max(1, level / 2), Stars(card), trust, training));
            }
        }

        int Stars(int card) => stars > 0 ? stars : world.Find<MasterCard.Items>(card).rank;
    }
}
