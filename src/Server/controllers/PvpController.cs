using Network;

namespace Server;

/// <summary>Matches against other players' parties. The client fights them; who may, whom one meets and what it changes is decided here.</summary>
public static class PvpController
{
    private const int LONGEST = 200_000;        // characters that a client may leave in a log: two whole parties take a tenth

    /// <summary>Medals for each match; the season pays in the same kind.</summary>
    private const int WON = 30, LOST = 15;

    /// <summary>Steps between the computer's parties by which somebody's luck may shift the opponents.</summary>
    private const int FORM = 6;

    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiPvpTeamList.SendData, ApiPvpTeamList.ResultData>(ApiPvpTeamList.method, static (call, _) => new() { teams = [.. call.Account.pvp_teams] });
        endpoints.On<ApiPvpTeamEdit.SendData, ApiPvpTeamEdit.ResultData>(ApiPvpTeamEdit.method, static (call, send) =>
        {
            var account = call.Account;
            var slots = Slots.Check(call, send.slot_datas, TeamData.MAX_SLOT);
            var team = account.pvp_teams.Find(team => team.is_defense == send.is_defense);
            if (team == null)
            {
                account.pvp_teams.Add(team = new() { uid = call.NextUid(), is_defense = send.is_defense });
            }
            team.slots = slots;
            return new();
        });
        endpoints.On<ApiGetPvpDatas.SendData, ApiGetPvpDatas.ResultData>(ApiGetPvpDatas.method, Open);
        endpoints.On<ApiPvpStart.SendData, ApiPvpStart.ResultData>(ApiPvpStart.method, Start);
        endpoints.On<ApiPvpFinish.SendData, ApiPvpFinish.ResultData>(ApiPvpFinish.method, Finish);
        endpoints.On<ApiMockPvpFinish.SendData, ApiMockPvpFinish.ResultData>(ApiMockPvpFinish.method, FinishMock);
        endpoints.On<ApiGetPvpLogs.SendData, ApiGetPvpLogs.ResultData>(ApiGetPvpLogs.method, static (call, _) =>
        {
            var log = MatchLog.Of(call, call.Account.uid);
            return new() { offense = MatchLog.Fresh(call, log.offense), defense = MatchLog.Fresh(call, log.defense), mock = MatchLog.Fresh(call, log.mock) };
        });
        endpoints.On<ApiGetTopRanking.SendData, ApiGetTopRanking.ResultData>(ApiGetTopRanking.method, static (call, _) =>
        {
            var ladder = Ladder.Of(call, Season(call).id);
            return new() { ranking = [.. Enumerable.Range(1, call.Rules[Id.CONSTANTS.PVP_TOP_RANKING_COUNT]).Select(rank => Ladder.Opponent(call, rank, ladder.HolderOf(rank)))] };
        });
        endpoints.On<ApiGetOldRankings.SendData, ApiGetOldRankings.ResultData>(ApiGetOldRankings.method, static (call, send) =>
        {
            var past = call.Account.pvp_past.FindAll(season => call.Tables.Pvp.ContainsKey(season.pvp_id));       // the tables let go of old ones
            var page = call.Rules[Id.CONSTANTS.PVP_OLD_RANKING_COUNT];
            return new() { ranks = [.. past.Skip((int)Math.Clamp((long)send.page * page, 0, past.Count)).Take(page)], count = past.Count };
        });
        endpoints.On<ApiRecoverPvpLimit.SendData, ApiRecoverPvpLimit.ResultData>(ApiRecoverPvpLimit.method, static (call, _) =>
        {
            var currency = Buy(call, call.Account.pvp.used > 0, Id.CONSTANTS.PVP_CHALLENGE_COUNT_RECOVER);
            call.Account.pvp.used = 0;
            return new() { pvp_data = Standing(call), currency = currency };
        });
        endpoints.On<ApiResetCoolTime.SendData, ApiResetCoolTime.ResultData>(ApiResetCoolTime.method, static (call, _) =>
        {
            var currency = Buy(call, IsTired(call), Id.CONSTANTS.PVP_COOLTIME_CANCEL);
            call.Account.pvp.is_rested = true;
            return new() { pvp_data = Standing(call), currency = currency };
        });
    }

    /// <summary>
    /// New opponents each time. The first visit in a season closes the player's last one. What there is to tell is told once in a session, and in the next
    /// one again if nothing more was heard of the player: the window may never have opened.
    /// </summary>
    private static ApiGetPvpDatas.ResultData Open(Call call, ApiGetPvpDatas.SendData send)
    {
        var (account, season, receipt) = (call.Account, Season(call), call.Receipt());
        // One that comes after a later one, or was closed before, only bears another name: the clock was set back, and perhaps forth again.
        var is_new = account.pvp.id < season.id && !account.pvp_past.Exists(past => past.pvp_id == account.pvp.id);
        var last = (is_new ? Close(call, receipt) : null) ?? (account.pvp_news?.season is { } told && call.Tables.Pvp.ContainsKey(told.pvp_id) ? told : null);
        var untold = account.pvp.untold + (account.pvp_news?.defenses ?? 0);
        account.pvp.untold = 0;
        account.pvp_news = last == null && untold == 0 ? null : new() { session = account.session_id, season = last, defenses = untold };
        account.pvp = is_new ? new() { best = account.pvp.best, form = account.pvp.form } : account.pvp;
        account.pvp.id = season.id;
        var ladder = Ladder.Of(call, season.id);
        account.pvp.offers = ladder.Offer(call);
        return new()
        {
            enemy = [.. account.pvp.offers.OrderBy(static offer => offer.Key).Select(offer => Ladder.Opponent(call, offer.Key, offer.Value))],
            pvp_data = ladder.Standing(call),
            defense_rewards = [],
            defense_count = untold,
            rewards = receipt.Data,
            last_season = last,
            pvp_id = season.id,
        };
    }

    /// <summary>A match is spent when it begins.</summary>
    private static ApiPvpStart.ResultData Start(Call call, ApiPvpStart.SendData send)
    {
        var season = call.Account.pvp;
        if (season.id != Season(call).id || !season.offers.TryGetValue(send.rank, out var opponent))
        {
            throw new Forgery("OPPONENT");
        }
        if (!HasParty(call.Account))
        {
            throw new Forgery("TEAM");
        }
        if (season.used >= call.Rules[Id.CONSTANTS.PVP_CHALLENGE_COUNT])
        {
            throw new Forgery("LIMIT");
        }
        if (IsTired(call))
        {
            throw call.Early("LIMIT");
        }
        season.match = new() { log_id = call.Store.Next("battle"), rank = send.rank, opponent = opponent, enemy = Ladder.Opponent(call, send.rank, opponent), seed = send.random_seed };
        (season.used, season.last, season.is_rested) = (season.used + 1, call.Now, false);
        return new() { log_id = season.match.log_id };
    }

    private static ApiPvpFinish.ResultData Finish(Call call, ApiPvpFinish.SendData send)
    {
        var (account, season) = (call.Account, call.Account.pvp);
        if (season.match is not { } match || match.log_id != send.log_id || send.battle_result is not (ApiBattleFinish.BattleResult.WIN or ApiBattleFinish.BattleResult.LOSE))
        {
            throw new Forgery("BATTLE");
        }
        var (is_won, report, ladder) = (send.battle_result == ApiBattleFinish.BattleResult.WIN, Kept(send.damage_report), Ladder.Of(call, season.id));
        (season.match, season.last, season.form) = (null, call.Now, Math.Clamp(season.form + (is_won ? 1 : -1), -FORM, FORM));
        MatchLog.Add(call, account.uid, static log => log.offense, match.enemy, new() { battle_result = send.battle_result, damage_report = report, seed = match.seed });
        if (match.opponent != 0 && call.Player(match.opponent) is { is_neighbour: false } defender)
        {
            Tell(call, ladder, defender, is_won, report, match);
        }
        if (is_won)
        {
            ladder.Win(call, account.uid, match.rank, match.opponent);
            var rank = ladder.RankOf(call, account.uid);
            season.best = Better(season.best, rank);
            season.season_best = Better(season.season_best, rank);
        }
        call.Missions.Count(MissionCondition.DUEL);

        var row = call.Tables.Pvp[season.id];
        var (receipt, reward) = (call.Receipt(), new Api.CommonRewardItemResultData { type = row.item_type_id, iid = row.item_id, qty = is_won ? WON : LOST });
        receipt.Give(reward.type, reward.iid, reward.qty, row.present_text);
        return new() { rank = ladder.RankOf(call, account.uid), rewards = receipt.Data, rank_rewards = [], result_rewards = [reward] };
    }

    /// <summary>Practice is remembered and changes nothing. It may outlast the season, and its opponent's time among the best.</summary>
    private static ApiMockPvpFinish.ResultData FinishMock(Call call, ApiMockPvpFinish.SendData send)
    {
        if (send.battle_result is not (ApiBattleFinish.BattleResult.WIN or ApiBattleFinish.BattleResult.LOSE))
        {
            throw new Forgery("BATTLE");
        }
        var said = PvpBattleDatas.Read(send.battle_datas).rank;      // many ranks have the same party
        var opponent = send.is_npc
            ? Enumerable.Range(1, call.Rules[Id.CONSTANTS.PVP_TOP_RANKING_COUNT]).OrderBy(rank => rank != said).Select(rank => Ladder.Opponent(call, rank, holder: 0)).FirstOrDefault(opponent => opponent.npc!.npc_id == send.enemy_id)
            : call.Player(send.enemy_id) is { } player ? Ladder.Opponent(call, Ladder.Of(call, call.Account.pvp.id).RankOf(call, player.uid), player, is_defense: true) : null;
        if (opponent == null)
        {
            throw new Forgery("OPPONENT");
        }
        MatchLog.Add(call, call.Account.uid, static log => log.mock, opponent, new()
        {
            battle_result = send.battle_result,
            damage_report = Kept(send.damage_report),
            seed = send.random_seed,
        });
        return new();
    }

    /// <summary>The one who was attacked sees the match from the other side. Who fought is known here: the attacker's report only says how hard.</summary>
    private static void Tell(Call call, Ladder ladder, Account defender, bool is_lost, string report, Match match)
    {
        var attacker = Ladder.Opponent(call, ladder.RankOf(call, call.Account.uid), call.Account, is_defense: false);
        var damage = new DamageReporotDataList();
        damage.FromJson(report);
        (damage.Allies, damage.Enemies) = (Fought(damage.Enemies, match.enemy), Fought(damage.Allies, attacker));
        MatchLog.Add(call, defender.uid, static log => log.defense, attacker, new()
        {
            battle_result = is_lost ? ApiBattleFinish.BattleResult.LOSE : ApiBattleFinish.BattleResult.WIN,
            damage_report = damage.ToJson(),
            seed = match.seed,
        });
        Days.Settle(defender, call.Rules, call.Now);
        (defender.pvp.defenses, defender.pvp.untold) = (defender.pvp.defenses + 1, defender.pvp.untold + 1);
    }

    private static List<DamageReporotData> Fought(List<DamageReporotData> rows, Api.CommonResultPvpEnemyData party) =>
    [
        .. rows.Where(row => Array.Exists(party.user?.team ?? [], slot => slot.card?.card_id == row.Id)).DistinctBy(static row => row.Id)
            .Select(static row => new DamageReporotData { Id = row.Id, Damage = Math.Max(0, row.Damage) }),
    ];

    // Whoever fought gets the season's thanks and what the final rank is worth.
    private static ApiGetPvpDatas.PvpLastSeasonResultData? Close(Call call, Receipt receipt)
    {
        var (account, season) = (call.Account, call.Account.pvp);
        if (season.last == default || call.Tables.Pvp.Find(season.id) is not { } row)
        {
            return null;
        }
        var rank = Ladder.Of(call, season.id).RankOf(call, account.uid);
        var best = Better(season.season_best, rank);
        var band = (call.Tables.PvpNpc.Spans.Count(npc => npc.rank_top <= rank) - 1) / MasterPvpNpc.BAND;
        receipt.Send((int)Id.ITEM_TYPES.ITEM_SET, row.reward_group + band, 1, row.present_text, row.present_limit);
        receipt.Send(row.item_type_id, row.item_id, row.quantity, row.present_text, row.present_limit);
        account.pvp_past.Insert(0, new() { pvp_id = row.id, rank = rank, best = best });
        return new() { pvp_id = row.id, ranking = rank, season_best = best };
    }

    private static MasterPvp.Items Season(Call call)
        => call.Tables.Pvp.Values.FirstOrDefault(static row => row.IsActive) ?? throw call.Refuse("SEASON", Id.SYSTEM_TEXT.QUEST_PVP_NONE);

    // The one saved for matches, else any: that is what the client offers.
    private static bool HasParty(Account account)
        => account.pvp_teams.Find(static team => !team.is_defense) is { } saved ? saved.slots is { Length: > 0 } : account.teams.Exists(static team => team.slots is { Length: > 0 });

    private static Api.CommonResultPvpData Standing(Call call) => Ladder.Of(call, call.Account.pvp.id).Standing(call);

    private static bool IsTired(Call call)
        => call.Account.pvp is { is_rested: false } season && season.last != default && season.last.AddMinutes(call.Rules[Id.CONSTANTS.PVP_COOLTIME]) > call.Now;

    private static Api.CommonCurrencyResultData Buy(Call call, bool is_needed, Id.CONSTANTS price)
    {
        var receipt = call.Receipt();
        receipt.Pay((int)Id.CURRENCY_TYPE.CURRENCY, is_needed ? call.Rules[price] : throw call.Refuse("LIMIT", Id.SYSTEM_TEXT.SERVER_NOT_NEEDED));
        return receipt.Currency;
    }

    // 0 is no rank yet.
    private static int Better(int best, int rank) => best == 0 ? rank : Math.Min(best, rank);

    private static string Kept(string? text) => text is { Length: > LONGEST } ? throw new Forgery("FORMAT") : text ?? "";
}
