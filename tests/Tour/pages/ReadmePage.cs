using Content;
using Tests;

namespace Tour.Pages;

/// <summary>What the README shows: four places in one picture, docs/game.jpg. Only on demand, as ./tour --readme.</summary>
internal sealed class ReadmePage : Page
{
    private const int WIDTH = 800;          // of each place
    private const int SEED = 5;             // of a fight that shows well

    public static bool IsWanted { get; set; }

    public override string Name => "readme";

    public override void Run(Visit visit)
    {
        if (!IsWanted)
        {
            return;
        }
        using var sheet = new ContactSheet(Path.Combine(Repository.Root, "docs", "game.jpg"), columns: 2, WIDTH);
        using (var game = new LiveGame(visit.Host, visit.Content, visit.English))
        {
            game.EnterHome(Home.SubScene.Menu);
            game.GrowUp(guided: true);
            foreach (var quest in MasterData.Quest.Values.Where(static quest => quest.area == UserData.Quest.AreaTable[0] && quest.difficulty == Id.DIFFICULTY_TYPE.NORMAL).OrderBy(static quest => quest.id))
            {
                game.Win(quest.id);     // else the home screen points the way
            }
            game.Await(static done => CallApi.ApiGetOpenedQuest(false, done));
            GameUtil.UpdateNowTime(PlayDay.Date.AddHours(21));
            UserData.Player.HomeCard = 13002;
            Home.CardChange();
            UserData.Event.EarlyEventId = 611;
            foreach (var screen in (Home.SubScene[])[Home.SubScene.Home, Home.SubScene.Gacha, Home.SubScene.EarlyEventTop])
            {
                game.Open(screen);
                game.Settle();
                game.CloseAll();
                game.Host.Step(120);
                game.StepUntil(static () => Home.BanneInstance is not { Active: true, PosX: not 0 }, "for the festival's banner");
                visit.Shoot(sheet, "");
            }
        }
        using (var game = new LiveGame(visit.Host, visit.Content, visit.English, random: new Random(SEED)))
        {
            game.EnterBattle(1100105, level: 9, borrows: true);
            var rules = LiveGame.Fight!.Rules;
            var is_struck = false;      // the great foe, by somebody who leapt there
            rules.Events.Damaged += (unit, _, _) => is_struck |= unit == rules.UnitMgr.Boss && LiveGame.Fight.Stage.Figures.Any(figure => figure.Foe?.Unit == unit && figure.Unit.ProcMgr.Action.Running);
            rules.Random.SetSeed(SEED);
            rules.SetAuto(true);
            do
            {
                is_struck = false;
                game.StepUntil(() => is_struck, "before the great foe");
                game.Host.Step(10);     // it flashes first
            }
            while (rules.Special.DirectingMain || rules.UnitMgr.Boss is not { IsTragedy: false } || LiveGame.Fight.UI.IsCrossing);       // a great move, ours or its own, or words about it hide the others
            visit.Shoot(sheet, "");
        }
    }
}
