using Content.Master;
using Network;

namespace Tests;

/// <summary>Answers of the tables that depend on what the player owns and has done.</summary>
[Collection("Host")]
public sealed class MasterPlayerTests : IDisposable
{
    private const int CARD = 1001;
    private const int SAME_PERSON = 1002;
    private const int OPEN_QUEST = 1100101;
    private const int LOCKED_QUEST = 1300106;

    private readonly TestHost host_ = TestHost.Open();

    public void Dispose()
    {
        UserData.OnDestroy();
        MasterData.OnDestroy();
        host_.Dispose();
    }

    [Theory]
    [InlineData(0, false, 0, true, true)]
    [InlineData(-1, false, 0, false, false)]        // one fragment short
    [InlineData(0, true, 0, false, false)]          // owned already
    [InlineData(0, false, 2, true, false)]          // not released yet: no badge calls for it
    public void Cards_unlock_with_their_fragments(int more, bool is_owned, int schedule, bool unlocks, bool has_badge)
    {
        Start(datas =>
        {
            datas.EventSchedule = MasterRows.Schedules;
            Array.ForEach(datas.Card, card => card.schedule_id = card.id == CARD ? schedule : 2);
        });
        var card = MasterData.Card[CARD];
        UserData.Item.SetData([new Api.CommonItemResultData { uid = 1, item_id = card.piece, quantity = card.piece_count + more }]);
        if (is_owned)
        {
            UserData.Card.SetData([new Api.CommonCardResultData { uid = 1, card_id = CARD, lv = 1, rank = 1 }]);
        }

        Assert.Equal(unlocks, MasterData.Card.CheckUnlock(CARD));
        Assert.Equal(has_badge, MasterData.Card.CheckUnlockExist());
        Assert.False(MasterData.Card.CheckUnlock(0));
    }

    [Theory]
    [InlineData(0, 1, 0, true)]
    [InlineData(1, 1, 0, false)]                    // part of a drawn line-up
    [InlineData(0, 3, 0, false)]                    // the tab has closed
    [InlineData(0, 3, OPEN_QUEST, true)]
    [InlineData(0, 3, LOCKED_QUEST, false)]
    public void Items_come_from_open_shops_and_quests(int random_group, int schedule, int quest, bool can_be_got)
    {
        Start(datas =>
        {
            datas.EventSchedule = MasterRows.Schedules;
            datas.ShopTab = [new() { id = 1, schedule_id = schedule }];
            datas.Shop = [new() { id = 1, tab_id = 1, item_type_id = (int)Id.ITEM_TYPES.ITEM, item_id = 341, random_group = random_group }];
            datas.Drop = [new() { id = 1, quest_id = quest, item_type_id = Id.ITEM_TYPES.ITEM, item_id = 341 }];
        });
        UserData.Quest.SetOpenData([OPEN_QUEST]);

        Assert.Equal(can_be_got, MasterData.Items[341].IsGetEnable());
    }

    [Fact]
    public void The_first_story_of_a_quest_decides_alone()
    {
        Start(datas => datas.NovelStories =
        [
            new() { id = 1, chapter = 1, cond = (int)Id.STORY_CONDITION.QUEST_END, cond_param1 = OPEN_QUEST },
            new() { id = 2, chapter = 1, cond = (int)Id.STORY_CONDITION.QUEST_END, cond_param1 = OPEN_QUEST },
        ]);
        Assert.Equal(-1, MasterData.NovelStories.GetStoryIdByQuest(OPEN_QUEST, Id.STORY_CONDITION.QUEST_END));

        UserData.Story.SetEnable([1, 2]);
        Assert.Equal(1, MasterData.NovelStories.GetStoryIdByQuest(OPEN_QUEST, Id.STORY_CONDITION.QUEST_END));
        Assert.Equal(-1, MasterData.NovelStories.GetStoryIdByQuest(OPEN_QUEST, Id.STORY_CONDITION.QUEST_START));

        UserData.Story.SetData(1, true);
        Assert.Equal(-1, MasterData.NovelStories.GetStoryIdByQuest(OPEN_QUEST, Id.STORY_CONDITION.QUEST_END));
    }

    [Theory]
    [InlineData(1, 2, 1)]
    [InlineData(2, 3, -1)]      // reached before
    [InlineData(1, 9, 1)]
    [InlineData(3, 4, 2)]
    public void Trust_opens_the_stories_of_a_card(int before, int after, int part)
    {
        Start(static datas =>
        {
            datas.NovelChapters = [new() { id = 1, story_type = (int)Id.STORY_TYPE.CHARA, param1 = CARD }];
            datas.NovelStories = [new() { id = 1, sort_id = 1, chapter = 1, cond_param1 = 2 }, new() { id = 2, sort_id = 2, chapter = 1, cond_param1 = 4 }];
        });

        var story = MasterData.NovelStories.GetStoryIdByTrust(before, after, CARD);

        Assert.Equal(part, story < 0 ? story : MasterData.NovelStories[story].sort_id);
        Assert.Equal(-1, MasterData.NovelStories.GetStoryIdByTrust(before, after, SAME_PERSON));
        Assert.Equal(-1, MasterData.NovelStories.GetStoryIdByTrust(before, after, 0));
    }

    private static void Start(Action<MasterData.MasterDatas> change)
    {
        GameUtil.UpdateNowTime(PlayDay.Noon);
        var datas = MasterContent.Make(false, GameUtil.NowTime);
        change(datas);
        MasterData.Build(datas);
        UserData.Init();
    }
}
