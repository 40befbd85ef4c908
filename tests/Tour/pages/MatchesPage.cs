using static Home.SubScene;

namespace Tour.Pages;

/// <summary>Matches before and after their battles: the bridge, the rival's party, and what is told on arrival.</summary>
internal sealed class MatchesPage : GamePage
{
    public override string Name => "matches";

    public override int Order => 31;

    private static PvpData Pvp => UserData.Pvp;

    protected override void Play()
    {
        EnterGrown();
        game_.Open(PvpTop);
        Window("guide");
        game_.CloseAll();
        Shoot("top");

        Pvp.ChallengeCnt = 0;
        Window("PvPTop", "UserSheet1", "challenges");
        game_.TapUntil("DialogOutgo1", "Button1", static () => !Popup.System.Active);
        Pvp.ChallengeCnt = 2;
        Pvp.CoolTimeStart = GameUtil.NowTime;
        Window("PvPTop", "UserSheet1", "wait");
        game_.TapUntil("DialogOutgo1", "Button1", static () => !Popup.System.Active);
        Shoot("tired");
        Pvp.CoolTimeStart = default;

        game_.TapUntil("PvPTop", "UserSheet2", static () => Home.GetCurrentSubScene() == PvpComfirm);
        for (var i = 0; i < 6; i++)
        {
            visit_.Host.Step(5);
            visit_.Shoot($"face-{i}");
        }
        game_.Arrive(PvpComfirm);
        Shoot("face");
        Go("PvPMockBattle", "FormationButton");
        Shoot("attack-party");
        Go("FormationTitle", "BackButton");

        Pvp.WinReward = [new() { type = (int)Id.ITEM_TYPES.ITEM, iid = 402, qty = 30 }];
        game_.TapUntil("PvPCheckTitle", "BackButton", static () => Home.GetCurrentSubScene() == PvpTop);
        Window("reward");
        game_.TapUntil("PvPRewardDialog", "OkButton", static () => !Popup.System.Active);

        (Pvp.IsPrev, Pvp.PrevRanking, Pvp.PrevBestRanking) = (true, 1234, 987);
        (Pvp.PrevStart, Pvp.PrevEnd) = (GameUtil.NowTime.AddDays(-40), GameUtil.NowTime.AddDays(-10));
        game_.Open(Quest);
        game_.Open(PvpTop);
        Window("season");
        game_.CloseAll();
        ShowLists();
    }

    private void ShowLists()
    {
        game_.Open(PvpHistory);
        Shoot("log-empty");
        var enemy = Pvp.EnemyList[0];
        var log = game_.Ask(new Network.ApiPvpStart(enemy.Ranking, Engine.Json.ToText(new PvpBattleDatas { Enemy = enemy.Save }), 1)).Result.log_id;
        game_.Ask(new Network.ApiPvpFinish(log, Network.ApiBattleFinish.BattleResult.WIN, ""));
        game_.Open(PvpRanking);
        Shoot("ranking");
        for (var i = 0; i < 8; i++)
        {
            var best = Pvp.TopRanking[i * 7];
            game_.Ask(new Network.ApiMockPvpFinish(
                best.UserId, best.IsNpc, Engine.Json.ToText(new PvpBattleDatas { Enemy = best.Save }), 1, (Network.ApiBattleFinish.BattleResult)(1 + i % 2), ""));
        }
        game_.Settle();
        game_.StepUntil(() =>
        {
            game_.TapEntry("PvpRankingList", 1);
            return Home.GetCurrentSubScene() == PvpComfirm;
        });
        game_.Arrive(PvpComfirm);
        Shoot("practice");
        Pvp.IsHistoryUpdate = true;
        game_.Open(PvpHistory);
        game_.Settle();
        Tap("PvPHistory", "SortAttack", "log-attack");
        Tap("PvPHistory", "SortMimicry", "log-practice");
        game_.Open(PvpRankingPast);
        Shoot("past-empty");
        Pvp.OldRanking.SetDataFirst([.. MasterData.Pvp.Values.Select(static (season, i) => new Network.ApiGetOldRankings.PvpOldRankingData { pvp_id = season.id, rank = 900 + i * 77, best = 80 + i })], 5);
        game_.Open(PvpTop);
        game_.Open(PvpRankingPast);
        Shoot("past");
    }
}
