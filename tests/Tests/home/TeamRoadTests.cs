using Network;
using static Home.SubScene;

namespace Tests.Hub;

/// <summary>Roads through the team screens: an edit is never lost, and never kept when the player threw it away.</summary>
[Collection("Host")]
public sealed class TeamRoadTests : RoadTest
{
    private const int LONG = 25;        // frames

    public TeamRoadTests() : base(Home.SubScene.Home)
    {
        game_.TapUntil("WebViewTitle", "BackButton", static () => !Popup.System.Active);
        game_.GrowUp();
        UserData.Flags.Complete((int)Id.FLAGS.TUTORIAL_TEAM, null);
        game_.StepUntil(static () => !Network.System.Active);
    }

    /// <summary>The team on the server.</summary>
    private Api.CommonTeamData KeptTeam => Kept.teams.Find(static team => team.num == 0)!;

    private static string Shown => Write(UserData.Team.TempTeam!.SendData());

    /// <summary>
    /// The steps are below. What the server has at the end: the new main card (M), the new sub card (S), what the recommendation gives (R), or the
    /// team as it was.
    /// </summary>
    [Fact]
    public void Edits_are_kept_or_thrown_away_as_the_player_says()
    {
        (string Road, string Kept)[] roads =
        [
            ("main ok", "M"),
            ("main leave", ""),
            ("look1 back", ""),
            ("sub look1 ok", "S"),              // a picker that changes nothing takes nothing away
            ("sub look2 card ok", "S"),
            ("sub look1 leave", ""),
            ("main sub stay ok", "MS"),
            ("sub next previous back", "S"),
            ("main names recommend leave", "M"),      // saved before the name was asked for; what came later is dropped
            ("sub list recommend leave", "S"),
            ("recommend ok", "R"),
            ("recommend look1 ok", "R"),
            ("main away ok", "M"),              // by the tabs, without an answer to any question
            ("main cut ok", "M"),               // the line breaks: asked again, saved once
            ("main lost ok", "M"),
        ];
        var first = MakeTeam();
        foreach (var (road, kept) in roads)
        {
            Store(first);
            game_.Open(Team);
            foreach (var step in road.Split(' '))
            {
                Go(step);
            }
            game_.Arrive(Home.SubScene.Home);
            Assert.Equal((road, Expect(first, kept)), (road, Write(KeptTeam.slots!)));

            game_.Open(Team);       // the player sees what the server has
            Pick(0, "MainSlot", TeamMainSelect);
            Assert.Equal((road, Write(KeptTeam.slots!)), (road, Write(UserData.Team.TempTeam!.SendData())));
            game_.Open(Home.SubScene.Home);
        }
    }

    /// <summary>Neither a story, after which the hub is built anew, nor growth that has used up a seal of the party takes the other changes away.</summary>
    [Fact]
    public void What_was_not_saved_waits_for_the_player()
    {
        var first = MakeTeam();
        Store(first);
        game_.Open(Team);
        Go("main");
        var seal = UserData.Seal.Values.First();
        UserData.Team.TempTeam!.Slot[1].Sub[0].Set(seal.UID, Api.TeamSubType.SEAL);
        ShowCard();
        UserData.Seal.Remove(seal.UID);
        IsKeptChanged = true;
        Home.StartSubScene = StoryChara;
        ((GameBaseScene)Qx.SceneManager.BaseScene!).ChangeScene("Home", LoaderScreen.Mode.Screen);
        game_.Arrive(StoryChara);
        game_.Open(Team);
        Assert.Equal(Expect(first, "M"), Shown);

        Go("leave");
        game_.StepUntil(static () => Home.GetCurrentSubScene() != Team);
        Assert.Null(UserData.Team.TempTeam);
    }

    /// <summary>A change that was taken back is none: the way back asks nothing.</summary>
    [Fact]
    public void The_same_card_picked_again_is_no_change()
    {
        Store(MakeTeam());
        foreach (var step in new[] { "main", "ok", "main", "back" })
        {
            if (Home.GetCurrentSubScene() != Team)
            {
                game_.Open(Team);
            }
            Go(step);
        }
    }

    /// <summary>Whatever is picked twice changes places: nothing ever stands in a team twice.</summary>
    [Fact]
    public void Picks_change_places()
    {
        var team = new TeamData(1);
        var cards = SortUtil.CardSort(SortUtil.GetData(SortUtil.eList.MainSlotList)).Where(static card => card.SubSlot > 1).Take(4).Select(static card => card.UID).ToArray();
        var (a, b, x, y) = (cards[0], cards[1], cards[2], cards[3]);
        team.Slot[0].SetMainUID(a);
        team.Slot[0].Sub[0].Set(x, Api.TeamSubType.CARD);
        team.Slot[2].SetMainUID(b);
        team.Slot[2].Sub[0].Set(y, Api.TeamSubType.CARD);
        Store(team);
        game_.Open(Team);

        PickCard(0, "MainSlot", TeamMainSelect, b);     // with all that belongs to them
        Assert.Equal($"0:{b}(0:CARD{y}) 2:{a}(0:CARD{x})", Shown);
        PickCard(0, "SubSlot1", TeamSubSelect, x);      // from another slot
        Assert.Equal($"0:{b}(0:CARD{x}) 2:{a}(0:CARD{y})", Shown);
        PickCard(0, "SubSlot2", TeamSubSelect, y);      // into an empty one
        Assert.Equal($"0:{b}(0:CARD{x},1:CARD{y}) 2:{a}()", Shown);

        Pick(0, "SubSlot2", TeamSubSelect);
        game_.Tap("FormSubSlotButton", "SubSlot1");     // on the bar
        game_.Arrive(Team);
        Assert.Equal($"0:{b}(0:CARD{y},1:CARD{x}) 2:{a}()", Shown);
        Pick(2, "MainSlot", TeamMainSelect);
        game_.Tap("FormMainSlotButton", "MainSlot4");       // the second slot, which is empty
        game_.Arrive(Team);
        Assert.Equal($"0:{b}(0:CARD{y},1:CARD{x}) 1:{a}()", Shown);

        PickCard(1, "MainSlot", TeamMainSelect, x, asked: true);
        Assert.Equal($"0:{b}(0:CARD{y}) 1:{x}()", Shown);
        PickCard(1, "MainSlot", TeamMainSelect, b);
        Assert.Equal($"0:{x}() 1:{b}(0:CARD{y})", Shown);

        Pick(1, "SubSlot2", TeamSubSelect);
        TapCard(x);     // a main card can't help at the same time
        Assert.Equal(TeamSubSelect, Home.GetCurrentSubScene());
    }

    /// <summary>The finger still moves when it lets go, or the team stays.</summary>
    [Fact]
    public void Swipes_turn_to_another_team()
    {
        game_.Open(Team);
        Assert.Equal([1, 0, 9, 9], new[] { Swipe(-200, -11), Swipe(200, 11), Swipe(100, 50), Swipe(-200, -10) });

        int Swipe(float way, float last)
        {
            var (x, y) = TestHost.Find("Formation", "FrmNaka");
            host_.Touch(Engine.TouchPhase.BEGAN, x, y);
            host_.Step();
            host_.Touch(Engine.TouchPhase.MOVED, x + way, y);
            host_.Step();
            host_.Touch(Engine.TouchPhase.ENDED, x + way + last, y);
            host_.Step(3);
            return UserData.Team.TempNo;
        }
    }

    [Fact]
    public void A_team_is_the_same_after_a_restart()
    {
        game_.Open(Team);
        Go("next");
        Go("recommend");
        Go("main");
        Go("clear");
        game_.TapUntil("FormationButtom", "PartyNameButton", static () => Popup.System.Active);
        game_.Settle();
        game_.Type("DialogInput1", "ImputArea", new string('\b', 10) + "夜の組");
        game_.TapUntil("DialogInput1", "Button2", static () => !Popup.System.Active);
        game_.StepUntil(static () => !Network.System.Active);
        Go("ok");
        game_.Arrive(Home.SubScene.Home);
        var saved = Write(UserData.Team[1].SendData());

        game_.Launch();
        game_.EnterHome(again: true);

        Assert.Equal(("夜の組", saved), (UserData.Team[1].Name, Write(UserData.Team[1].SendData())));
        game_.Open(Team);       // on the first one
        Go("next");
        Assert.Equal(saved, Shown);
        Assert.Contains(saved, static letter => letter == '(');
    }

    private static string Write(Api.CommonTeamSlotData[] slots)
        => string.Join(' ', slots.Select(static slot => $"{slot.slot}:{slot.card_uid}({string.Join(',', slot.subs!.Select(static sub => $"{sub.slot}:{sub.type}{sub.uid}"))})"));

    /// <summary>The weakest cards that have a sub slot: the first ones of every list stay free.</summary>
    private static TeamData MakeTeam()
    {
        var team = new TeamData(1);
        foreach (var (slot, card) in team.Slot.Zip(UserData.Card.Values.Where(static card => card.SubSlot > 0).OrderBy(static card => card.CombatPower)))
        {
            slot.SetMainUID(card.UID);
        }
        return team;
    }

    private static string Expect(TeamData first, string kept)
    {
        var team = (TeamData)first.Clone();
        if (kept.Contains('R'))
        {
            TeamRecommendation.Fill(team, new RecommendSetting());
        }
        if (kept.Contains('M'))
        {
            team.Slot[0].SetMainUID(SortUtil.CardSort(SortUtil.GetData(SortUtil.eList.MainSlotList))[0].UID);
        }
        if (kept.Contains('S'))
        {
            var sub = SortUtil.SubSlotSort(SortUtil.GetData(SortUtil.eList.SubSlotList))[2];
            team.Slot[1].Sub[0].Set(sub.UID, sub.SubType);
        }
        return Write(team.SendData());
    }

    private void Store(TeamData team)
    {
        var copy = (TeamData)team.Clone();
        copy.SetDirty();
        UserData.Team.AddOw(0, copy);
        CallApi.ApiUserTeamEdit(0);
        game_.StepUntil(static () => !Network.System.Active);
    }

    private void Go(string step)
    {
        switch (step)
        {
            case "main":
                Pick(0, "MainSlot", TeamMainSelect);
                game_.TapCell(1);
                if (Popup.System.Active)
                {
                    game_.Answer(1);        // it sits in a sub slot
                }
                game_.Arrive(Team);
                break;
            case "sub":
                Pick(1, "SubSlot1", TeamSubSelect);
                game_.TapCell(3);
                game_.Arrive(Team);
                break;
            case "clear":
                Pick(1, "SubSlot1", TeamSubSelect);
                game_.TapCell(0);
                game_.Arrive(Team);
                break;
            case "look1":
                Pick(3, "MainSlot", TeamMainSelect);
                Leave("FormMainSlotTitle", Team);
                break;
            case "look2":
                Pick(3, "SubSlot1", TeamSubSelect);
                Leave("FormSubSlotTitle", Team);
                break;
            case "card":
                ShowCard();
                Leave("CardInfoTitle", Team);
                break;
            case "away":
                ShowCard();
                game_.TapUntil("HomeFooter", "HomeButton", static () => Home.GetCurrentSubScene() == Home.SubScene.Home);
                game_.Open(Team);
                break;
            case "recommend":
                game_.TapUntil("FormationButtom", "OsusumeButton", static () => Popup.System.Active);
                game_.TapUntil("FormDialogOsusume", "ButtonOk", static () => !Popup.System.Active);
                break;
            case "next" or "previous":
                game_.Tap("Formation", step == "next" ? "ArrowR" : "ArrowL");
                game_.Settle();
                break;
            case "names":
                game_.TapUntil("FormationButtom", "PartyNameButton", static () => Popup.System.Active);
                game_.TapUntil("DialogInput1", "Button1", static () => !Popup.System.Active);
                break;
            case "list":
                game_.TapUntil("FormationButtom", "PartySelectButton", static () => Popup.System.Active);
                game_.TapUntil("FormDialogSelect", "CancelButton", static () => !Popup.System.Active);
                break;
            case "cut" or "lost":
                game_.Server.Faults.Next(step == "cut" ? Server.Fault.CUT_BEFORE : Server.Fault.CUT_AFTER);
                game_.Tap("FormationButtom", "OkButton");
                game_.Answer(0);
                break;
            case "ok" when Home.GetCurrentSubScene() == Team:
                game_.TapUntil("FormationButtom", "OkButton", static () => Home.GetCurrentSubScene() != Team);
                break;
            case "back":
                Leave("FormationTitle", Home.SubScene.Home);
                break;
            case "stay" or "leave":
                game_.Tap("FormationTitle", "BackButton");
                game_.Answer(step == "stay" ? 0 : 1);
                break;
        }
        host_.Step(2);
    }

    private void Pick(int slot, string part, Home.SubScene screen)
    {
        game_.StepUntil(() =>
        {
            game_.TapTeam(slot, part);
            return Home.GetCurrentSubScene() == screen;
        });
        game_.Arrive(screen);
        game_.Settle();
    }

    private void PickCard(int slot, string part, Home.SubScene screen, long uid, bool asked = false)
    {
        Pick(slot, part, screen);
        TapCard(uid);
        if (asked)
        {
            game_.Answer(1);
        }
        game_.Arrive(Team);
    }

    private void TapCard(long uid)
    {
        var list = QxUtil.ScrollList.Get<QxUtil.AeScrollView>(Home.GetCurrentSubScene() == TeamMainSelect ? nameof(UITeamMainSelect) : nameof(UITeamSubSelect), "CanvasFit");
        game_.TapCell(list.ElmList.ToList().FindIndex(cell => cell.UID == uid));
    }

    private void ShowCard()
    {
        game_.TapTeam(2, "MainSlot", LONG);
        game_.Arrive(CardDetail);
    }

    /// <summary>By the screen's own way back, without a question.</summary>
    private void Leave(string title, Home.SubScene screen)
    {
        game_.TapUntil(title, "BackButton", () => Home.GetCurrentSubScene() == screen);
        Assert.False(Popup.System.Active);
        game_.Arrive(screen);
    }
}
