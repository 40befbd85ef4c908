using Network;
using QxUtil;
using static Home.SubScene;

namespace Tests.Hub;

/// <summary>The way up the tower by taps, and what the server has of it.</summary>
[Collection("Host")]
public sealed class TowerRoadTests : RoadTest
{
    private const int FIRST = 1701101;

    public TowerRoadTests() : base(Home.SubScene.Menu) => game_.GrowUp(guided: true);

    private long[] KeptParty => [.. (Kept.tower_teams.SingleOrDefault()?.slots ?? []).Select(static slot => slot.card_uid)];

    private static long[] Shown => [.. UserData.Team.TempTeam!.Slot.Select(static slot => slot.MainUID)];

    [Fact]
    public void The_party_is_kept_and_leaves_the_teams_alone()
    {
        Open(Team);
        Recommend("FormationButtom", "OsusumeButton");
        var team = Shown;       // not saved

        Open(TowerTop);
        game_.TapUntil("TowerTop", "MainBattleButton", static () => Home.GetCurrentSubScene() == TowerDetail);
        game_.Arrive(TowerDetail);
        game_.Tap("TowerBattle", "BattleButton");
        host_.Step(60);
        Assert.Equal((TowerDetail, 0), (Home.GetCurrentSubScene(), Kept.tower_teams.Count));        // nobody would go

        Recommend("TowerBattle", "FormationButton");
        var party = Shown;
        Assert.All(party, static uid => Assert.True(UserData.Card[uid].Lv >= 30));
        Pick();
        var list = ScrollList.Get<AeScrollView>(nameof(UITowerTeamMainSelect), "CanvasFit");
        var young = list.ElmList.OfType<MainCardElement>().Index().First(static entry => entry.Item.Hindrance != null).Index + 1;
        list.SetScrollPosition(young / 6, false);
        game_.Settle();
        game_.TapEntry(nameof(UITowerTeamMainSelect), young);
        host_.Step(60);
        Assert.Equal(TowerTeamMainSelect, Home.GetCurrentSubScene());
        list.SetScrollPosition(0, false);
        game_.Settle();
        game_.TapEntry(nameof(UITowerTeamMainSelect), 0);       // takes the first card out
        game_.Arrive(TowerDetail);
        Assert.Equal([-1, .. party[1..]], Shown);

        Open(PvpTop);       // on the way through the shops
        game_.Tap("PvPTitle", "BackButton");
        game_.Arrive(TowerDetail);
        game_.Settle();
        Assert.Equal(FIRST, UserData.Quest.QuestId);

        game_.TapUntil("TowerMainBattleTitle", "BackButton", static () => Home.GetCurrentSubScene() == TowerTop);
        game_.Arrive(TowerTop);
        Assert.Equal(party[1..], KeptParty);
        Open(Team);
        Assert.Equal(team, Shown);

        Open(TowerTop);
        game_.TapUntil("TowerTop", "MockBattleButton", static () => Home.GetCurrentSubScene() == TowerDetail);
        game_.Arrive(TowerDetail);
        game_.TapUntil("TowerBattle", "BattleButton", static () => LiveGame.Scene == "BattleTower");
    }

    [Fact]
    public void The_fallen_stay_behind_until_they_are_healed()
    {
        Open(TowerTop);
        game_.TapUntil("TowerTop", "MainBattleButton", static () => Home.GetCurrentSubScene() == TowerDetail);
        game_.Arrive(TowerDetail);
        Recommend("TowerBattle", "FormationButton");
        var party = Shown;
        game_.TapUntil("TowerBattle", "BattleButton", static () => LiveGame.Scene == "BattleTower");
        game_.StepUntil(static () => LiveGame.Fight is { Rules.Steps: > 0 }, "on the way up");
        game_.Ask(new ApiTowerBattleFinish(UserData.Battle.LogId, ApiBattleFinish.BattleResult.LOSE, 0, []));
        game_.Launch();
        game_.EnterHome(TowerTop, again: true);

        UserData.Quest.QuestId = FIRST;
        Open(TowerDetail);
        Assert.True(UserData.Team.TempTeam!.IsEmpty);
        Recommend("TowerBattle", "FormationButton");
        Assert.Empty(party.Intersect(Shown));
        var gems = UserData.Player.Currency;
        game_.TapUntil("TowerBattle", "MainFullRecoveryButton", static () => Popup.System.Active);
        game_.Answer(1);
        game_.Answer(0);
        Assert.DoesNotContain(Kept.tower_cards, static card => card.is_dead);
        game_.Tap("TowerBattle", "MainFullRecoveryButton");       // nobody pays for nothing
        host_.Step(60);
        Assert.Equal((false, gems), (Popup.System.Top is Popup.OneWindow, UserData.Player.Currency));
        Recommend("TowerBattle", "FormationButton");
        Assert.Equal(party, Shown);
    }

    [Fact]
    public void Nobody_is_healed_for_a_tower_that_ended_meanwhile()
    {
        Open(TowerTop);
        game_.TapUntil("TowerTop", "MainBattleButton", static () => Home.GetCurrentSubScene() == TowerDetail);
        game_.Arrive(TowerDetail);
        UserData.Tower.Cards![UserData.Card.Values.First().UID].IsDead = true;
        game_.TapUntil("TowerBattle", "MainFullRecoveryButton", static () => Popup.System.Active);
        GameUtil.UpdateNowTime(UserData.Tower.Finish.AddMinutes(1));
        game_.Answer(1);
        Assert.Contains(MasterData.TextSystem[Id.SYSTEM_TEXT.COM_SCHEDULE_OUT], game_.Answer(0));
        game_.Await(static done => CallApi.Login(done));        // sets the clock right
    }

    /// <summary>Floor after floor with real battles: wounds go along, a defeat takes everybody, and after the day's healing the way leads on.</summary>
    [Fact]
    public void A_grown_party_climbs_falls_and_goes_on()
    {
        Open(TowerTop);
        for (var floor = FIRST; floor < FIRST + 2; floor++)
        {
            Climb(floor);
            Assert.True(UserData.Quest.IsClear(floor));
        }
        var wounds = Kept.tower_cards.ToDictionary(static card => card.card_uid, static card => (card.damage, card.charge));

        // one alone against a whole floor
        var weakest = UserData.Card.Values.Where(static card => UserData.Tower.FindHindrance(card, FIRST + 2) == null).MinBy(static card => card.CombatPower)!;
        UserData.Tower.Team![TowerData.PARTY].SetMainChara([weakest, null, null, null, null]);
        Climb(FIRST + 2, is_chosen: true);
        Assert.Equal((TowerDetail, false), (Home.GetCurrentSubScene(), UserData.Quest.IsClear(FIRST + 2)));
        Assert.True(Kept.tower_cards.Single(card => card.card_uid == weakest.UID).is_dead);
        Assert.Empty(KeptParty);
        Assert.Equal(wounds, Kept.tower_cards.Where(card => card.card_uid != weakest.UID).ToDictionary(static card => card.card_uid, static card => (card.damage, card.charge)));

        game_.TapUntil("TowerBattle", "MainFullRecoveryButton", static () => Popup.System.Active);
        game_.Answer(1);
        game_.Answer(0);
        Assert.All(Kept.tower_cards, static card => Assert.Equal((0, false), (card.damage, card.is_dead)));
        Open(TowerTop);
        Climb(FIRST + 2);
        Assert.True(UserData.Quest.IsClear(FIRST + 2));
    }

    /// <summary>The game has stayed open, and the tower stands there anew.</summary>
    [Fact]
    public void Wounds_of_the_last_round_are_forgotten()
    {
        Open(TowerTop);
        var card = UserData.Card.Values.First().UID;
        (UserData.Tower.Cards![card].IsDead, UserData.Tower.TowerUpdateTime) = (true, MasterData.Event[UserData.Tower.EventId].Start.AddDays(-1));
        Open(Home.SubScene.Quest);
        Open(TowerTop);
        Assert.False(UserData.Tower.Cards![card].IsDead);
    }

    /// <summary>Through the floor's own screen into the battle, and on until the hub is back.</summary>
    /// <param name="floor">Where the tower leads.</param>
    /// <param name="is_chosen">The party stands already.</param>
    private void Climb(int floor, bool is_chosen = false)
    {
        game_.TapUntil("TowerTop", "MainBattleButton", static () => Home.GetCurrentSubScene() == TowerDetail);
        game_.Arrive(TowerDetail);
        game_.Settle();
        Assert.Equal(floor, UserData.Quest.QuestId);
        if (!is_chosen)
        {
            Recommend("TowerBattle", "FormationButton");
        }
        game_.TapUntil("TowerBattle", "BattleButton", static () => LiveGame.Scene == "BattleTower");
        game_.StepUntil(static () => LiveGame.Fight is { Rules.Steps: > 0 }, "on the way up");
        var kept = Kept.tower_cards;
        Assert.All(LiveGame.Fight!.Rules.HandOver.Allies, card => Assert.Equal(kept.Find(state => state.card_uid == card.Uid)?.damage ?? 0, card.Damage));
        new NewPlayer(game_).Play(static () => LiveGame.Scene == "Home" && Home.HomeEnable);
        game_.Settle();
        game_.CloseAll();
    }

    private void Recommend(string screen, string button)
    {
        game_.TapUntil(screen, button, static () => Popup.System.Active);
        game_.TapUntil("FormDialogOsusume", "ButtonOk", static () => !Popup.System.Active);
        game_.Settle();
    }

    private void Pick()
    {
        game_.StepUntil(() =>
        {
            game_.TapPanel("TowerBattle", "Partypos1", "TowerPartySheet", "MainIcon");
            return Home.GetCurrentSubScene() == TowerTeamMainSelect;
        });
        game_.Arrive(TowerTeamMainSelect);
        game_.Settle();
    }
}
