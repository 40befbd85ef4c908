using QxUtil;
using Server;
using static Home.SubScene;

namespace Tests.Hub;

/// <summary>Roads through the support screens, by taps, and what the server has at their end.</summary>
[Collection("Host")]
public sealed class SupportRoadTests() : RoadTest(Menu)
{
    private const int LONG = 25;        // frames
    private const int QUEST = 1100101;  // its story brings somebody along

    [Fact]
    public void The_battle_begins_with_whom_the_player_chose()
    {
        var story = MasterData.NovelStories.Values.First(static story => (Id.STORY_CONDITION)story.cond == Id.STORY_CONDITION.AREA_START);
        var place = (story.cond, story.cond_param1);
        (story.cond, story.cond_param1) = ((int)Id.STORY_CONDITION.QUEST_START, QUEST);
        try
        {
            UserData.Quest.QuestId = QUEST;
            game_.Open(SupportSelect);
            game_.Settle();
            host_.Tap(200, 300);        // the first of the list, who goes to the reserve
            game_.Tap("SupportSelect", "UnitElmNightButton");
            game_.Tap("SupportSelect", "UnitElmDayButton");
            Assert.True(ScrollList.Get<AeScrollView>("SupportSelectList", "CanvasFit").ElmList[0].Select);
            Drag("SupportIcon", "Icon2");
            game_.Tap("SupportSelect", "DecisionButton");
            game_.StepUntil(static () => Popup.System.Active, "for the question about the story");
        }
        finally
        {
            (story.cond, story.cond_param1) = place;        // other cases share the tables
        }

        var battle = UserData.Battle;
        Assert.Equal([0, 5, 2, 3, 4, 1], battle.TeamOrder!);
        Assert.Equal((0, MasterData.SupportNpc.GetScenarioNpc(QUEST)!.id), (battle.SupportId, battle.NpcId));
        Assert.Equal((battle.LogId, QUEST), (Kept.battle!.log_id, Kept.battle.quest));
        game_.Answer(0);
        game_.StepUntil(static () => LiveGame.Scene == "Battle", "on the way to the battle");
    }

    [Fact]
    public void Lent_cards_are_saved_and_pay()
    {
        game_.GrowUp();
        game_.Change(account => account.supports.ForEach(slot => slot.receive_at = Rules.Text(game_.Server.Now.AddMinutes(-150))));
        var coins = UserData.Player.Credit;
        game_.Open(SupportSetting);
        game_.Settle();

        game_.Tap("SupportSet", "RcvButton1");
        game_.StepUntil(() => UserData.Player.Credit == coins + 200, "for the coins of one slot");
        game_.Tap("SupportSet", "RcvButton1");      // it has just been emptied
        game_.Settle();
        Pick("UnitArea3", "MainSlot", SupportMainSelect, 1);
        var night = UserData.Player.Support!.Slot[2];
        Assert.Equal(Id.TIME.NIGHT, night.Main!.Md.time);
        Assert.Equal(night.MainUID, Kept.supports.Find(static slot => slot.slot == 2)!.card_uid);

        Pick("UnitArea3", "MainSlot", SupportMainSelect, 0);        // the first cell empties the slot
        Assert.DoesNotContain(Kept.supports, static slot => slot.slot == 2);
        Assert.Equal(0, UserData.Player.Support.SupportPoint(2));
        Assert.Equal(coins + 400, UserData.Player.Credit);      // and pays what was left in it
        game_.Tap("SupportSetButton", "AllRcvButton");
        game_.StepUntil(() => UserData.Player.Credit == coins + 600, "for the others");
        game_.Settle();

        // a card of trust, so that it has a sub slot
        Pick("UnitArea3", "MainSlot", SupportMainSelect, 1);
        Pick("UnitArea3", "SubSlot1", SupportSubSelect, 2);
        var sub = UserData.Player.Support.Slot[2].Sub[0];
        Assert.False(sub.IsEmpty);
        Assert.Equal(sub.SubUID, Kept.supports.Find(static slot => slot.slot == 2)!.subs!.Single().uid);
        Assert.Equal(0, UserData.Player.Support.SupportPoint(2));       // begins to earn now
    }

    private void Pick(string unit, string part, Home.SubScene picker, int cell)
    {
        var (x, y) = TestHost.Find("SupportSet", unit);
        var (dx, dy) = TestHost.Find("SupportUnit", part);
        game_.StepUntil(() =>
        {
            host_.Tap(x + dx, y + dy);
            return Home.GetCurrentSubScene() == picker;
        }, $"on the way to {picker}");
        game_.Arrive(picker);
        game_.StepUntil(() =>
        {
            game_.TapCell(cell);
            return Home.GetCurrentSubScene() == SupportSetting;
        }, $"on the way back from {picker}");
        game_.Arrive(SupportSetting);
        game_.Settle();
    }

    private void Drag(string from, string to)
    {
        var ((x, y), (to_x, to_y)) = (TestHost.Find("SupportSelect", from), TestHost.Find("SupportSelect", to));
        host_.Touch(Engine.TouchPhase.BEGAN, x, y);
        host_.Step(LONG);
        host_.Touch(Engine.TouchPhase.MOVED, to_x, to_y);
        host_.Step(2);
        host_.Touch(Engine.TouchPhase.ENDED, to_x, to_y);
        host_.Step(3);
    }
}
