using Network;

namespace Server;

/// <summary>Towers: floor by floor with the same cards, which carry along what they suffered.</summary>
public static class TowerController
{
    private const int FULL = 100;           // gauge of the special move

    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiUserTowerDatas.SendData, ApiUserTowerDatas.ResultData>(ApiUserTowerDatas.method,
            static (call, _) => new() { cards = [.. call.Account.tower_cards], towers = Towers(call), teams = [.. call.Account.tower_teams] });
        endpoints.On<ApiTowerTeamEdit.SendData, ApiTowerTeamEdit.ResultData>(ApiTowerTeamEdit.method, Edit);
        endpoints.On<ApiTowerClearTeams.SendData, ApiTowerClearTeams.ResultData>(ApiTowerClearTeams.method, static (call, send) => new() { teams = TowerWinners.Of(call, send.quest_id) });
        endpoints.On<ApiTowerCardRecover.SendData, ApiTowerCardRecover.ResultData>(ApiTowerCardRecover.method, Recover);
        endpoints.On<ApiTowerBattleStart.SendData, ApiBattleStart.ResultData>(ApiTowerBattleStart.method, Start);
        endpoints.On<ApiTowerBattleFinish.SendData, ApiBattleFinish.ResultData>(ApiTowerBattleFinish.method, Finish);
    }

    public static Api.CommonResultTowerData[] Towers(Call call) =>
    [
        .. call.Tables.Event.Values.Where(static row => row.type == Id.EVENT_TYPE.TOWER && row.IsActive)
            .Select(row => call.Account.towers.Find(tower => tower.event_id == row.id) ?? new Api.CommonResultTowerData { event_id = row.id, time = "" }),
    ];

    /// <summary>A battle, and a look at the party, may outlast the tower: the party is still saved.</summary>
    private static ApiTowerTeamEdit.ResultData Edit(Call call, ApiTowerTeamEdit.SendData send)
    {
        var account = call.Account;
        var slots = send.slot_datas ?? [];
        var team = account.tower_teams.Find(team => team.event_id == send.event_id);
        if (call.Tables.Event.Find(send.event_id)?.type != Id.EVENT_TYPE.TOWER)
        {
            throw call.Over("TOWER");
        }
        var is_fit = slots.All(static slot => slot is { slot: >= 0 and < TeamData.MAX_SLOT, battle_num: >= 0 })
            && slots.Select(static slot => (slot.battle_num, slot.slot)).Distinct().Count() == slots.Length
            && Slots.AreOwned(call, [.. slots.Select(static slot => (slot.card_uid, slot.subs))]);
        if (!is_fit)
        {
            throw new Forgery("TEAM");
        }
        if (team == null)
        {
            account.tower_teams.Add(team = new() { uid = call.NextUid(), event_id = send.event_id });
        }
        team.slots = slots;
        return new();
    }

    /// <summary>Nobody fallen, nobody below the tower's level, nobody whom the floor doesn't admit.</summary>
    private static ApiBattleStart.ResultData Start(Call call, ApiTowerBattleStart.SendData send)
    {
        var account = call.Account;
        var row = BattleController.FindQuest(call, send.quest_id, plays: 1, is_tower: true);
        if (!IsOpen(call, send.event_id) || call.Tables.Tower.GetAreaId(send.event_id) != row.area)
        {
            throw call.Over("QUEST");
        }
        var party = Party(account, send.event_id).Select(slot => account.cards.Find(card => card.uid == slot.card_uid)!).ToArray();
        if (party.Length == 0 || !party.All(card => Slots.Admits(call, row.id, card)
            && !account.tower_cards.Exists(state => state.event_id == send.event_id && state.card_uid == card.uid && state.is_dead)))
        {
            throw new Forgery("TEAM");
        }
        return BattleController.Begin(call, row, [.. party.Select(static card => card.card_id)], send.event_id);
    }

    /// <summary>The fallen leave the parties; from a lost floor nobody comes back.</summary>
    private static ApiBattleFinish.ResultData Finish(Call call, ApiTowerBattleFinish.SendData send)
    {
        var (account, is_won) = (call.Account, send.battle_result == ApiBattleFinish.BattleResult.WIN);
        var battle = BattleController.End(call, send.log_id, send.battle_result, send.achievement, is_tower: true);
        if (is_won)
        {
            TowerWinners.Add(call, battle.quest, Party(account, battle.tower));
        }
        foreach (var uid in battle.cards.Select(id => account.cards.Find(card => card.card_id == id)!.uid))
        {
            var told = Array.Find(send.card_datas ?? [], card => card?.card_uid == uid);
            var state = account.tower_cards.Find(card => card.event_id == battle.tower && card.card_uid == uid);
            if (state == null)
            {
                account.tower_cards.Add(state = new() { event_id = battle.tower, card_uid = uid });
            }
            (state.damage, state.charge) = told == null ? (state.damage, state.charge) : (Math.Max(0, told.damage), Math.Clamp(told.charge, 0, FULL));
            state.is_dead = !is_won || told?.is_dead == true;
        }
        var team = account.tower_teams.Find(team => team.event_id == battle.tower)!;
        team.slots = [.. team.slots!.Where(slot => !account.tower_cards.Exists(state => state.event_id == battle.tower && state.card_uid == slot.card_uid && state.is_dead))];
        return BattleController.Reward(call, battle, send.achievement);
    }

    /// <summary>Once a day for free.</summary>
    private static ApiTowerCardRecover.ResultData Recover(Call call, ApiTowerCardRecover.SendData send)
    {
        var (account, receipt) = (call.Account, call.Receipt());
        var tower = Array.Find(Towers(call), tower => tower.event_id == send.event_id) ?? throw call.Over("TOWER");
        if (Rules.Time(tower.time) >= call.Rules.StartOf(call.Today))
        {
            receipt.Pay((int)Id.CURRENCY_TYPE.CURRENCY, call.Rules[Id.CONSTANTS.TOWER_RECOVER_CURRENCY]);
        }
        tower.time = Rules.Text(call.Now);
        account.towers.RemoveAll(old => old.event_id == send.event_id);
        account.towers.Add(tower);
        var cards = account.tower_cards.FindAll(card => card.event_id == send.event_id);
        cards.ForEach(static card => (card.damage, card.is_dead) = (0, false));
        return new() { cards = [.. cards], tower = tower, currency = receipt.Currency };
    }

    private static bool IsOpen(Call call, int event_id) => Array.Exists(Towers(call), tower => tower.event_id == event_id);

    private static Api.CommonTowerTeamSlotData[] Party(Account account, int event_id)
        => [.. (account.tower_teams.Find(team => team.event_id == event_id)?.slots ?? []).Where(static slot => slot.battle_num == TowerData.PARTY)];
}
