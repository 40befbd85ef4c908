using Engine;

/// <summary>A match against another player's party: one wave, special moves come by themselves, the rank moves.</summary>
public sealed class BattlePvp : Battle
{
    protected override bool HasPlace => false;

    private static PvpData Pvp => UserData.Pvp;

    private static string Opponent => Json.ToText(new PvpBattleDatas { Enemy = Pvp.SelectEnemy!.Save });

    /// <summary>Against the opponent and with the party that the user data have chosen. Practice needs no leave.</summary>
    /// <param name="on_begun">Loads the scene "BattlePvp".</param>
    public static void Begin(Action on_begun)
    {
        Pvp.RandomSeed = unchecked((int)DateTime.Now.Ticks);
        if (Pvp.SelectEnemy!.IsMock)
        {
            on_begun();
            return;
        }
        WebUtility.Connect(new Network.ApiPvpStart(Pvp.SelectEnemy.Ranking, Opponent, Pvp.RandomSeed), result =>
        {
            UserData.Battle.LogId = result.log_id;
            on_begun();
        });
    }

    protected override BattleHandOver CreateHandOver() => BattleHandOver.Pvp();

    protected override void LoadConfig(BattleHandOver hand_over) => (hand_over.Auto, hand_over.SpecialSkip) = (true, Options.SpecialSkip);

    protected override void Created()
    {
        base.Created();
        Rules.Config.LockAuto = true;
    }

    protected override ResultWin CreateResult() => new BattlePvpResultWin(this);

    protected override void Win()
    {
        Decide();
        SetReport();
        Finish(Network.ApiBattleFinish.BattleResult.WIN, result =>
        {
            Settle(STATE.WIN);
            ((BattlePvpResultWin)Result!).Start(result?.rank, Rules.UnitMgr.Allies, EndFight);
            Take(result);
            (NextScene, Home.StartSubScene) = ("Home", Home.SubScene.PvpTop);
        });
    }

    protected override void Lose()
    {
        Decide();
        SetReport();
        PlayVoiceRandom(static lines => lines.battle_lose);
        Finish(Network.ApiBattleFinish.BattleResult.LOSE, result =>
        {
            Take(result);
            NextScene = "ResultLose";
            Settle(STATE.LOSE);
        });
    }

    /// <param name="outcome">Of the fight.</param>
    /// <param name="on_end">Gets nothing after a practice.</param>
    private static void Finish(Network.ApiBattleFinish.BattleResult outcome, Action<Network.ApiPvpFinish.ResultData?> on_end)
    {
        var (enemy, report) = (Pvp.SelectEnemy!, UserData.DamageReport.ToJson());
        if (enemy.IsMock)
        {
            WebUtility.Connect(new Network.ApiMockPvpFinish(enemy.UserId, enemy.IsNpc, Opponent, Pvp.RandomSeed, outcome, report), _ => on_end(null));
        }
        else
        {
            WebUtility.Connect(new Network.ApiPvpFinish(UserData.Battle.LogId, outcome, report), on_end);
        }
    }

    /// <summary>Only a ranked match gives anything.</summary>
    private static void Take(Network.ApiPvpFinish.ResultData? result)
    {
        Pvp.WinReward = result?.result_rewards;
        Pvp.IsHistoryUpdate = true;
        if (result != null)
        {
            Victory.Take(result.rewards);
        }
    }
}
