using Tests;
using static Home.SubScene;

namespace Tour.Pages;

/// <summary>Matches before and after their battles: the bridge, the rival's party, and what is told on arrival.</summary>
internal sealed class MatchesPage : Page
{
    private LiveGame game_ = null!;
    private Visit visit_ = null!;

    public override string Name => "matches";

    public override int Order => 31;

    private static PvpData Pvp => UserData.Pvp;

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        (game_, visit_) = (game, visit);
        game.EnterHome(Quest);
        game.GrowUp();
        game.Open(PvpTop);
        game.StepUntil(static () => Popup.System.Active);
        Shoot("guide");
        game.CloseAll();
        Shoot("top");

        Pvp.ChallengeCnt = 0;
        game.TapUntil("PvPTop", "UserSheet1", static () => Popup.System.Active);
        Shoot("challenges");
        game.TapUntil("DialogOutgo1", "Button1", static () => !Popup.System.Active);
        Pvp.ChallengeCnt = 2;
        Pvp.CoolTimeStart = GameUtil.NowTime;
        game.TapUntil("PvPTop", "UserSheet1", static () => Popup.System.Active);
        Shoot("wait");
        game.TapUntil("DialogOutgo1", "Button1", static () => !Popup.System.Active);
        Shoot("tired");
        Pvp.CoolTimeStart = default;

        game.TapUntil("PvPTop", "UserSheet2", static () => Home.GetCurrentSubScene() == PvpComfirm);
        for (var i = 0; i < 6; i++)
        {
            visit.Host.Step(5);
            visit.Shoot($"face-{i}");
        }
        game.Arrive(PvpComfirm);
        Shoot("face");

        Pvp.WinReward = [new() { type = (int)Id.ITEM_TYPES.ITEM, iid = 402, qty = 30 }];
        game.TapUntil("PvPCheckTitle", "BackButton", static () => Home.GetCurrentSubScene() == PvpTop);
        game.StepUntil(static () => Popup.System.Active);
        Shoot("reward");
        game.TapUntil("PvPRewardDialog", "OkButton", static () => !Popup.System.Active);

        (Pvp.IsPrev, Pvp.PrevRanking, Pvp.PrevBestRanking) = (true, 1234, 987);
        (Pvp.PrevStart, Pvp.PrevEnd) = (GameUtil.NowTime.AddDays(-40), GameUtil.NowTime.AddDays(-10));
        game.Open(Quest);
        game.Open(PvpTop);
        game.StepUntil(static () => Popup.System.Active);
        Shoot("season");
    }

    private void Shoot(string name)
    {
        game_.Settle();
        visit_.Shoot(name);
    }
}
