using QxUtil;
using static Home.SubScene;

namespace Tests.Hub;

/// <summary>Through the missions, by taps, and what the player has afterwards.</summary>
[Collection("Host")]
public sealed class MissionRoadTests() : RoadTest(Menu)
{
    private const int WINS = 102, WEEK = 206, TITLE = 402, KITES = 1101;
    private const int INK = 301;

    private static AeScrollView Slips => ScrollList.Get<AeScrollView>("MissionList", "CanvasFit");

    private static MissionListElement Slip(int mission) => Slips.ElmList.Cast<MissionListElement>().Single(slip => slip.MdId == mission);

    [Fact]
    public void Rewards_are_given_once_and_their_slips_go_down()
    {
        Count((WINS, 3), (WEEK, 4));
        Visit(Mission);
        Assert.Equal([true, true, false], Slips.ElmList.Cast<MissionListElement>().Take(3).Select(static slip => slip.Data.IsAchieved));
        var ink = UserData.Item.GetQuantity(INK);

        Press(101);     // the login itself
        game_.StepUntil(static () => UserData.Mission[101].IsRcvd);
        game_.Settle();
        Assert.Equal(ink + 5, UserData.Item.GetQuantity(INK));
        Assert.Equal((WINS, 101), (Slips.ElmList[0].MdId, Slips.ElmList[^1].MdId));
        Assert.Equal(MissionListElement.BTN_TYPE.NONE, Slip(101).BtnType);

        game_.Tap("Mission", "WeeklyButton");
        game_.Settle();
        var gems = UserData.Player.FreeCurrency;
        game_.Tap("Mission", "AllRcvButton");
        game_.StepUntil(static () => UserData.Mission[WEEK].IsRcvd);
        game_.Settle();
        game_.Tap("Mission", "AllRcvButton");       // nothing is left
        game_.Settle();
        Assert.Equal(gems + 100, UserData.Player.FreeCurrency);
        Assert.True(Kept.missions.Find(static mission => mission.mission_id == WEEK)!.fin);
    }

    [Fact]
    public void New_titles_are_announced()
    {
        Count((TITLE, 10));
        Visit(Mission);
        game_.Tap("Mission", "NameButton");
        game_.Settle();
        Press(TITLE);
        game_.StepUntil(static () => Popup.System.Top is DialogTitle);
    }

    /// <summary>The stamp is still wet.</summary>
    [Fact]
    public void Who_leaves_at_once_hears_of_the_title_too()
    {
        Count((TITLE, 10));
        Visit(Mission);
        game_.Tap("Mission", "NameButton");
        game_.Settle();
        Press(TITLE);
        game_.StepUntil(static () => UserData.Mission[TITLE].IsRcvd && Qx.Touch.Enable);
        game_.Tap("HomeFooter", "ShopButton");
        game_.StepUntil(static () => Popup.System.Top is DialogTitle);
        Assert.Equal(Shop, Home.GetCurrentSubScene());
        game_.CloseAll();
        game_.Arrive(Shop);
        Assert.False(Slips.Visible);
    }

    /// <summary>A slip has a way to where it is done only if there is such a place.</summary>
    [Fact]
    public void Slips_lead_only_to_places_that_are_open()
    {
        Visit(Mission);
        Assert.All(Slips.ElmList.Cast<MissionListElement>().Where(static slip => slip.BtnType == MissionListElement.BTN_TYPE.CHALLENGE),
            static slip => Assert.NotEqual(None, Enum.Parse<Home.SubScene>(slip.Data.Md.func_value)));
        Press(WINS);
        game_.Arrive(AreaSelect);
    }

    /// <summary>When two festivals overlap, the missions of the first can still be taken, and are shown first.</summary>
    [Fact]
    public void Event_missions_have_their_own_time()
    {
        Count((KITES, 3));
        UserData.Mission.EventNewFlagDown();
        game_.Wait(days: 5);
        Assert.Equal(3, Kept.missions.Single(static held => held.mission_id == KITES).count);       // of its last day
        Count((KITES + 100, 30));
        Visit(MissionEvent);
        var banners = ScrollList.Get<AeScrollView>("MissionEventBannerList", "CanvasFit");
        Assert.Equal([true, false], banners.ElmList.Select(static banner => banner.Select));
        var kites = ScrollList.Get<AeScrollView>("MissionEventList", "CanvasFit").ElmList.Cast<MissionListElement>();
        Assert.DoesNotContain(kites, static slip => slip.BtnType == MissionListElement.BTN_TYPE.CHALLENGE);     // the festival is over
        game_.Tap("EventMission", "EventPaformanceButton");
        game_.Settle();
        game_.Tap("EventMission", "AllRcvButton");
        game_.StepUntil(static () => UserData.Mission[KITES + 100].IsRcvd);
        game_.Settle();

        game_.Wait(days: 0);
        Assert.Contains(1, SaveLoad.Data.EventMissionNew);
        SaveLoad.Data.LastLoginTime = MasterData.EventSchedule[MasterData.MissionSchedule[1].schedule_id_reward].Start.AddHours(-1).Ticks;       // in the round before
        game_.Wait(days: 0);
        Assert.DoesNotContain(1, SaveLoad.Data.EventMissionNew);

        UserData.Mission.EventNewFlagDown();
        game_.Wait(days: 7);
        Assert.DoesNotContain(1, SaveLoad.Data.EventMissionNew);       // they are new when they come again
        Visit(MissionEvent);
        Assert.Equal(2, Assert.Single(banners.ElmList).MdId);
    }

    private void Visit(Home.SubScene screen)
    {
        Open(screen);
        game_.CloseAll();       // the guide
    }

    private void Press(int mission)
    {
        var cell = Slip(mission).AeElement!;
        var (x, y) = TestHost.Find("MissionList", "RcvButton");
        host_.Tap(cell.X + x, cell.Y + y);
    }

    private void Count(params (int Mission, int Count)[] counts) => game_.Change(account =>
    {
        foreach (var (mission, count) in counts)
        {
            account.missions.RemoveAll(held => held.mission_id == mission);
            account.missions.Add(new() { mission_id = mission, count = count });
        }
    });
}
