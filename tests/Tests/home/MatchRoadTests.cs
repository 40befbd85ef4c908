using Engine;
using Network;
using static Home.SubScene;

namespace Tests.Hub;

/// <summary>The road into a match against another player, and what stands in its way.</summary>
[Collection("Host")]
public sealed class MatchRoadTests : RoadTest
{
    private const int MARKET_QUEST = 1621101;

    public MatchRoadTests() : base(Home.SubScene.Quest)
    {
        game_.GrowUp(guided: true);
        Open(PvpTop);
    }

    private static PvpData Pvp => UserData.Pvp;

    public override void Dispose()
    {
        Clock.TimeScale = 1;
        base.Dispose();
    }

    [Fact]
    public void A_rival_is_picked_faced_and_fought()
    {
        Pick(1);
        Assert.Same(Pvp.EnemyList[1], Pvp.SelectEnemy);
        game_.TapUntil("PvPCheckTitle", "BackButton", static () => Home.GetCurrentSubScene() == PvpTop);
        game_.Arrive(PvpTop);

        UserData.Quest.QuestId = MARKET_QUEST;      // played last, with all its power-ups
        Pick(0);
        Assert.Equal(-1, UserData.Quest.QuestEventId);
        var team = Pvp.AtkTeam!;
        Pvp.AtkTeam = new TeamData(1);
        game_.Tap("PvPMockBattle", "ChallengeButton");
        game_.Settle();
        Assert.Equal((PvpComfirm, 0), (Home.GetCurrentSubScene(), Kept.pvp.used));       // nobody is sent out alone
        Pvp.AtkTeam = team;
        var enemy = Pvp.SelectEnemy!;
        game_.TapUntil("PvPMockBattle", "ChallengeButton", static () => LiveGame.Scene == "BattlePvp");
        game_.StepUntil(static () => LiveGame.Fight is { Rules.Steps: > 0 });
        Assert.Equal((1, enemy.Ranking, UserData.Battle.LogId), (Kept.pvp.used, Kept.pvp.match!.rank, Kept.pvp.match.log_id));
    }

    /// <summary>Who prepares too long is led back to the opponents; who goes on to something else is left in peace.</summary>
    [Theory]
    [InlineData(true, PvpTeamSetting, TeamMainSelect)]
    [InlineData(true, PvpTeamSetting, CardDetail)]
    [InlineData(false, PvpTeamSetting, CardDetail, CardStrength)]
    [InlineData(false, PvpTeamSetting, CardDetail, StageDetail)]
    public void The_time_runs_while_the_player_prepares(bool is_running, params Home.SubScene[] way)
    {
        Pick(2);
        UIPvpTeamSetting.IsAtk = true;
        Array.ForEach(way, Open);
        Clock.TimeScale = 1000;
        host_.Step(60);
        Clock.TimeScale = 1;
        Assert.Equal((way[^1], is_running), (Home.GetCurrentSubScene(), Popup.System.Active));
        if (is_running)
        {
            Assert.Equal(MasterData.TextSystem[Id.SYSTEM_TEXT.PVP_TEAM_TIMEUP_MSG], game_.Answer(0));
            game_.Arrive(PvpTop);
        }
    }

    /// <summary>A match that can't begin yet can be bought, once, at the price that was told.</summary>
    [Theory]
    [InlineData(5, true, 60)]       // both: first the challenges, then the wait
    [InlineData(5, false, 50)]
    [InlineData(1, true, 10)]
    public void What_is_spent_can_be_bought_back(int used, bool is_tired, int price)
    {
        game_.Change(account => (account.pvp.used, account.pvp.last, account.pvp.is_rested) = (used, GameUtil.NowTime, !is_tired));
        Open(Home.SubScene.Quest);
        Open(PvpTop);
        var gems = UserData.Player.Currency;
        game_.StepUntil(() =>
        {
            game_.Tap("PvPTop", "UserSheet1");
            if (Popup.System.Active)
            {
                game_.TapUntil("DialogOutgo1", "Button2", static () => !Popup.System.Active);
                game_.Settle();
            }
            return Home.GetCurrentSubScene() == PvpComfirm;
        });
        Assert.Equal(gems - price, UserData.Player.Currency);
    }

    /// <summary>The question says how much is missing, and leads to where one gets it.</summary>
    [Fact]
    public void Whoever_has_too_few_gems_reads_so_in_the_question()
    {
        game_.Change(static account => (account.free_currency, account.pay_currency) = (3, 0));
        game_.Await(static done => CallApi.Login(done));
        Pvp.ChallengeCnt = 0;
        game_.TapUntil("PvPTop", "UserSheet1", static () => Popup.System.Active);
        game_.Settle();
        Assert.True(LiveGame.Says("-47"));
        game_.Tap("DialogOutgo1", "Button2");
        game_.StepUntil(static () => Popup.System.Top is DialogLack);
        game_.CloseAll();
    }

    [Fact]
    public void A_wait_that_ends_while_its_price_is_told_costs_nothing()
    {
        var gems = UserData.Player.Currency;
        Pvp.CoolTimeStart = GameUtil.NowTime;
        game_.TapUntil("PvPTop", "UserSheet1", static () => Popup.System.Active);
        Pvp.CoolTimeStart = default;
        game_.TapUntil("DialogOutgo1", "Button2", static () => !Popup.System.Active);
        game_.Settle();
        Assert.Equal((false, gems), (Popup.System.Active, UserData.Player.Currency));
        Pick(0);
    }

    /// <summary>The log is older than the tables: a rival or a card may be gone since.</summary>
    [Fact]
    public void Matches_against_the_forgotten_are_left_out_of_the_log()
    {
        var known = Pvp.EnemyList[0].Save;
        var gone = new Api.CommonResultPvpEnemyData { is_npc = true, npc = new() { npc_id = 999_999 } };
        var party = new Api.CommonResultPvpEnemyData { user = new() { team = [new() { card = new() { card_id = 999_999 } }] } };
        Pvp.SetData(new ApiGetPvpLogs.ResultData { offense = Array.ConvertAll([gone, known, party], static enemy => new ApiGetPvpLogs.PvpLogData { battle_datas = Json.ToText(new PvpBattleDatas { Enemy = enemy }) }) });
        Assert.Equal(known.rank, Assert.Single(Pvp.AtkHistory).Enemy.Ranking);
    }

    /// <summary>Each of the two parties is changed for itself, and the teams for quests stay as they are.</summary>
    [Fact]
    public void Parties_for_matches_are_kept_when_the_player_says_so()
    {
        var team = UserData.Team.Current;
        var (before, attack, defence) = (Write(team), Write(Pvp.AtkTeam!), Write(Pvp.DefTeam!));
        Recommend("PvPTop", "SetButton");
        game_.TapUntil("Formation", "Unit3", static () => Home.GetCurrentSubScene() == TeamMainSelect);        // below its card
        game_.Arrive(TeamMainSelect);
        game_.TapUntil("FormMainSlotTitle", "BackButton", static () => Home.GetCurrentSubScene() == PvpTeamSetting);
        game_.Arrive(PvpTeamSetting);
        game_.Tap("FormationTitle", "BackButton");
        game_.Answer(1);        // thrown away
        game_.Arrive(PvpTop);
        Assert.Equal((defence, 0), (Write(Pvp.DefTeam!), Kept.pvp_teams.Count));

        Pick(0);
        Recommend("PvPMockBattle", "FormationButton");
        game_.TapUntil("FormationButtom", "OkButton", static () => Home.GetCurrentSubScene() == PvpComfirm);
        game_.Arrive(PvpComfirm);
        var best = (TeamData)team.Clone();
        TeamRecommendation.Fill(best, SaveLoad.Data.Recommend);
        Assert.NotEqual(attack, Write(best));
        var kept = Kept.pvp_teams.Single();
        Assert.Equal((false, Write(best), Write(best)), (kept.is_defense, Write(new TeamData(kept)), Write(Pvp.AtkTeam!)));
        Assert.Equal((before, defence), (Write(team), Write(Pvp.DefTeam!)));
    }

    /// <summary>The best can be fought for practice, which the log remembers with its report.</summary>
    [Fact]
    public void Practice_leads_from_the_ranking_into_the_log()
    {
        game_.TapUntil("PvPTop", "RankingButton", static () => Home.GetCurrentSubScene() == PvpRanking);
        game_.Arrive(PvpRanking);
        game_.Settle();
        game_.TapEntry("PvpRankingList", 1);
        game_.Arrive(PvpComfirm);
        var enemy = Pvp.SelectEnemy!;
        Assert.Equal((true, 2), (enemy.IsMock, enemy.Ranking));
        var report = new DamageReporotDataList { Allies = [new() { Id = 1001, Damage = 9 }] }.ToJson();
        game_.Ask(new Network.ApiMockPvpFinish(enemy.UserId, enemy.IsNpc, Json.ToText(new PvpBattleDatas { Enemy = enemy.Save }), 1, Network.ApiBattleFinish.BattleResult.WIN, report));

        Open(PvpHistory);
        game_.TapUntil("PvPHistory", "SortMimicry", static () => QxUtil.ScrollList.Get<QxUtil.AeScrollView>("PvpHistoryList", "CanvasFit").ElmList.Count == 1);
        game_.Settle();
        var cell = QxUtil.ScrollList.Get<QxUtil.AeScrollView>("PvpHistoryList", "CanvasFit").ElmList[0].AeElement!;
        var (x, y) = TestHost.Find("PvPHistorySheet", "ReportButton");
        host_.Tap(cell.X + x, cell.Y + y);
        game_.StepUntil(static () => Popup.System.Top is ResultDamageReport);
        Assert.Equal(9, UserData.DamageReport.Allies.Single().Damage);
        game_.CloseAll();
    }

    private static string Write(TeamData team)
        => string.Join(' ', team.SendData().Select(static slot => $"{slot.slot}:{slot.card_uid}({string.Join(',', slot.subs!.Select(static sub => sub.uid))})"));

    private void Recommend(string screen, string button)
    {
        game_.TapUntil(screen, button, static () => Home.GetCurrentSubScene() == PvpTeamSetting);
        game_.Arrive(PvpTeamSetting);
        game_.Settle();
        game_.TapUntil("FormationButtom", "OsusumeButton", static () => Popup.System.Active);
        game_.TapUntil("FormDialogOsusume", "ButtonOk", static () => !Popup.System.Active);
        game_.Settle();
    }

    private void Pick(int rival)
    {
        game_.TapUntil("PvPTop", $"UserSheet{rival + 1}", static () => Home.GetCurrentSubScene() == PvpComfirm);
        game_.Arrive(PvpComfirm);
        game_.Settle();
    }
}
