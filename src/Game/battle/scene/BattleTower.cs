using Network;

/// <summary>A floor of the tower: what the cards suffer stays with them, and the fallen leave the party.</summary>
public sealed class BattleTower : Battle
{
    private static TowerData Tower => UserData.Tower;

    /// <summary>Up to the floor that the user data have chosen. Practice needs no leave.</summary>
    /// <param name="on_begun">Loads the scene "BattleTower".</param>
    public static void Begin(Action on_begun)
    {
        var battle = UserData.Battle;
        (battle.QuestId, battle.SupportId, battle.NpcId) = (UserData.Quest.QuestId, 0, 0);
        battle.TeamOrder = [.. Tower.Team![TowerData.PARTY].Slot.Select(static (slot, number) => slot.IsEmpty ? -1 : number), -1];
        AdjustUtil.CheckEventJoin(UserData.Quest.QuestEventId);
        if (Tower.IsMock)
        {
            battle.DropIds = [];
            on_begun();
            return;
        }
        WebUtility.Connect(new ApiTowerBattleStart(battle.QuestId, Tower.EventId), result =>
        {
            (battle.DropIds, battle.LogId) = (result.drop_ids ?? [], result.log_id);
            on_begun();
        });
    }

    /// <summary>What the cards bring back from a floor. The fallen leave the party.</summary>
    public static Api.CommonTowerCardData[] Return(BattleRules rules)
    {
        List<Api.CommonTowerCardData> cards = [];
        foreach (var unit in rules.UnitMgr.Allies)
        {
            var card = Tower.Cards![((BattleUnitCard)unit).CardUID];
            (card.Damage, card.Charge, card.IsDead) = (unit.CarriedDamage, unit.NowSp, unit.IsDead);
            cards.Add(card.SendFinish());
        }
        foreach (var slot in Tower.Team![TowerData.PARTY].Slot)
        {
            if (!slot.IsEmpty && Tower.Cards![slot.MainUID].IsDead)
            {
                slot.SetMainUID(-1);
            }
        }
        return [.. cards];
    }

    protected override BattleHandOver CreateHandOver() => BattleHandOver.Tower();

    protected override void Win()
    {
        Decide();
        Finish(ApiBattleFinish.BattleResult.WIN, Rules.UnitMgr.GetStarCount(), result =>
        {
            UserData.Quest.IsUpdate = UserData.Club.IsUpdate = true;
            (NextScene, Home.StartSubScene) = ("Home", Home.SubScene.TowerTop);
            SetReport();
            ShowResult(result);
            if (result != null)
            {
                Take(result, wins: 1);
            }
        });
    }

    /// <summary>Nobody comes back from a lost floor.</summary>
    protected override void Lose()
    {
        Decide();
        Rules.UnitMgr.FellAllies();
        PlayVoiceRandom(static lines => lines.battle_lose);
        Finish(ApiBattleFinish.BattleResult.LOSE, 0, result =>
        {
            if (result != null)
            {
                Take(result, wins: 0);
            }
            SetReport();
            NextScene = "ResultLose";
            Settle(STATE.LOSE);
        });
    }

    /// <summary>A practice tells the server nothing; a party that was changed before is saved all the same.</summary>
    private void Finish(ApiBattleFinish.BattleResult outcome, int stars, Action<ApiBattleFinish.ResultData?> on_end)
    {
        if (Tower.IsMock)
        {
            CallApi.ApiTowerTeamEdit(() => on_end(null));
            return;
        }
        var cards = Return(Rules);
        WebUtility.Connect(new ApiTowerBattleFinish(UserData.Battle.LogId, outcome, stars, cards), result => CallApi.ApiTowerTeamEdit(() => on_end(result)));
    }
}
