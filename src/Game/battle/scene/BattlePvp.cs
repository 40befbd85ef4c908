using Engine;

/// <summary>A match against another player's party: one wave, special moves come by themselves, the rank moves.</summary>
public sealed class BattlePvp : Battle
{
    private const int NO_RANK = 99999;      // of a practice

    private BattlePvpResultWin result_ = null!;

    protected override ResultWin Result => result_;

    private static PvpData Pvp => UserData.Pvp;

    protected override BattleHandOver CreateHandOver() => BattleHandOver.Pvp();

    protected override void LoadConfig(BattleHandOver hand_over) => (hand_over.Auto, hand_over.SpecialSkip) = (true, Options.SpecialSkip);

    protected override void Created()
    {
        base.Created();
        Rules.Config.LockAuto = true;
        result_ = new BattlePvpResultWin(this);
    }

    protected override void Win()
    {
        Decide();
        SetReport();
        Finish(Network.ApiBattleFinish.BattleResult.WIN, api =>
        {
            var rank = (api as Network.ApiPvpFinish)?.Result.rank ?? NO_RANK;
            State = STATE.WIN;
            result_.Start(rank, Rules.UnitMgr.Allies, EndFight);
            Take(api);
            (NextScene, Home.StartSubScene) = ("Home", Home.SubScene.PvpTop);
        });
    }

    protected override void Lose()
    {
        Decide();
        SetReport();
        PlayVoiceRandom(static lines => lines.battle_lose);
        Finish(Network.ApiBattleFinish.BattleResult.LOSE, api =>
        {
            Take(api);
            NextScene = "ResultLose";
            State = STATE.LOSE;
        });
    }

    private static void Finish(Network.ApiBattleFinish.BattleResult result, Action<Network.Api> on_end)
    {
        var (enemy, report) = (Pvp.SelectEnemy!, UserData.DamageReport.ToJson());
        Network.Api api = enemy.IsMock
            ? new Network.ApiMockPvpFinish(enemy.UserId, enemy.IsNpc, Json.ToText(new PvpBattleDatas { Enemy = enemy.Save }), Pvp.RandomSeed, result, report)
            : new Network.ApiPvpFinish(UserData.Battle.LogId, result, report);
        WebUtility.Connect(api, on_end);
    }

    /// <summary>Only a ranked match gives anything.</summary>
    private static void Take(Network.Api api)
    {
        var result = (api as Network.ApiPvpFinish)?.Result;
        Pvp.WinReward = result?.result_rewards;
        if (result != null)
        {
            UserData.SetData(result.rewards);
            Pvp.IsHistoryUpdate = true;
        }
    }
}
