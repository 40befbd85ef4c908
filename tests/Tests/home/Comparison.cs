using Server;

namespace Tests.Hub;

/// <summary>
/// All that the game knows of the player beside all that the server keeps. A screen that takes only a part of an answer shows here, whatever
/// its own test looks at.
/// </summary>
internal static class Comparison
{
    /// <summary>One line for each difference.</summary>
    public static string Tell(GameServer server, Account kept)
    {
        var (player, quest) = (UserData.Player, UserData.Quest);
        var differences = new List<string>();
        var now = GameUtil.NowTime;     // more has come back where frames passed faster than time; both round to seconds
        int[] stamina = [.. new[] { -2, 2 }.Select(seconds => Stamina.Now(kept, server.Rules, now.AddSeconds(seconds)).stamina)];
        Compare("player", [(player.Lv, player.Exp, player.PayCurrency, player.FreeCurrency, player.HomeCard)], [(kept.level, kept.exp, kept.pay_currency, kept.free_currency, kept.home_card)]);
        Compare("stamina", [player.Stamina], [stamina.Contains(player.Stamina) ? player.Stamina : stamina[0]]);
        Compare("presents", [UserData.Present.PresentCount + UserData.Present.PresentCountLocal], [kept.presents.Count]);
        Compare("items", UserData.Item.Values.Where(static item => item.Quantity > 0).Select(static item => (item.ItemId, item.Quantity)),
            kept.items.Where(static item => item.quantity > 0).Select(static item => (item.item_id, item.quantity)));
        Compare("cards", UserData.Card.Values.Select(static card => (card.UID, card.CardId, card.Lv, card.Exp, card.Rank, card.TrustLv, (card.TrustPt, card.Dicipline, card.Blessing, card.Bell))),
            kept.cards.Select(static card => (card.uid, card.card_id, card.lv, card.exp, card.rank, card.trust, (card.trust_point, card.dicipline, card.blessing_1 + card.blessing_2 + card.blessing_3, card.bell))));
        Compare("skills", kept.cards.SelectMany(static card => card.skills!.Select(skill => (card.uid, skill.slot, UserData.Card.GetAllowNull(card.uid)?.GetSkillLv(skill.slot) ?? 0))),
            kept.cards.SelectMany(static card => card.skills!.Select(skill => (card.uid, skill.slot, skill.lv))));
        Compare("seals", UserData.Seal.Values.Select(static seal => (seal.UID, seal.SealId, seal.Lv, seal.Exp, seal.Rank, seal.Lock)),
            kept.seals.Select(static seal => (seal.uid, seal.seal_id, seal.lv, seal.exp, seal.rank, seal.is_favorite)));
        Compare("people", UserData.Chara.Values.Where(static chara => chara.Exp > 0).Select(static chara => (chara.CharaId, chara.Exp)),
            kept.charas.Where(static chara => chara.exp > 0).Select(static chara => (chara.chara_id, chara.exp)));
        Compare("titles", UserData.Title.Values.Where(static title => title.IsHave).Select(static title => title.Id), kept.titles.Select(static title => title.title_id));
        Compare("stickers", UserData.Stamp.Keys.Select(static id => (int)id), kept.stamps.Select(static stamp => stamp.stamp_id));
        Compare("flags", MasterData.Flags.Keys.Where(static flag => UserData.Flags[flag]), kept.flags.Where(MasterData.Flags.ContainsKey));
        Compare("missions", kept.missions.Select(static mission => (mission.mission_id, UserData.Mission.GetAllowNull(mission.mission_id)?.Count ?? 0, UserData.Mission.GetAllowNull(mission.mission_id)?.IsRcvd == true)),
            kept.missions.Select(static mission => (mission.mission_id, mission.count, mission.fin)));
        Compare("stories", UserData.Story.Values.Where(static story => story.IsRcvd).Select(static story => story.MdId), kept.stories.Where(static story => story.played).Select(static story => story.id));
        Compare("quests", MasterData.Quest.Keys.Where(quest.IsClear).Select(id => (id, quest[id] - QuestData.StageState.Enable)), kept.quests.Select(static quest => (quest.id, quest.achievement)));
        Compare("shrine", [(UserData.Kinomaru.Lv, UserData.Kinomaru.Point, UserData.Kinomaru.OrderCnt)], [(kept.shrine.level, kept.shrine.point, kept.shrine.select_count)]);
        Compare("favours", kept.shrine_statuses.Select(static status => (status.type, status.target_id, UserData.Kinomaru.GetStatus(status.type, status.target_id).hp)),
            kept.shrine_statuses.Select(static status => (status.type, status.target_id, status.hp)));
        return string.Join('\n', differences);

        void Compare<T>(string what, IEnumerable<T> shown, IEnumerable<T> stored)
        {
            T[] game = [.. shown], truth = [.. stored];
            var (wrong, missing) = (game.Except(truth).Take(5).ToArray(), truth.Except(game).Take(5).ToArray());
            if (wrong.Length + missing.Length > 0)
            {
                differences.Add($"{what}: the game has {string.Join(' ', wrong)}; the server has {string.Join(' ', missing)}");
            }
        }
    }
}
