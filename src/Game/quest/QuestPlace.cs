using static Home.SubScene;

/// <summary>
/// Where the player is among the quests. Whatever leads to a quest or an event chooses it here, be it a list, an item that falls there or a jump:
/// then the lists around it show its surroundings, and the way back from the battle leads to the one in which it stands.
/// </summary>
public static class QuestPlace
{
    private static int last_;       // of the quests; others may have let go of it to look at cards

    private static int floor_;

    private static QuestData Progress => UserData.Quest;

    private static MasterQuest.Items Current => MasterData.Quest[Progress.QuestId];

    public static void Choose(MasterQuest.Items quest)
    {
        last_ = Progress.QuestId = quest.id;
        var area = MasterData.QuestArea[quest.area];
        if (MasterData.Event.Find(area.EventId) is { } row)
        {
            Choose(row);
            UserData.Event.EarlyIsBoss = row.type == Id.EVENT_TYPE.EARLY_MONTH && MasterData.EventEarly[row.id].boss_area == area.id;
            Home.StartSubScene = row.type switch
            {
                Id.EVENT_TYPE.TOWER => TowerTop,
                Id.EVENT_TYPE.MID_MONTH => MidEventQuest,
                Id.EVENT_TYPE.EARLY_MONTH => EarlyEventQuest,
                _ => Home.StartSubScene,        // a special event's own screens know their way
            };
        }
        else if (area.type is Id.QUEST_TYPE.DAILY or Id.QUEST_TYPE.EXTRA)
        {
            UICollectQuest.SelectCollect = MasterData.Collect.Values.FirstOrDefault(collect => collect.area == area.id)?.id ?? -1;
            Home.StartSubScene = CollectQuest;
        }
        else
        {
            Progress.Difficulty = quest.difficulty;
            Progress.NowAreaId = area.id;
            Home.StartSubScene = StageSelect;
        }
    }

    /// <summary>Gives the screen with which the event begins.</summary>
    public static Home.SubScene Choose(MasterEvent.Items? row)
    {
        switch (row?.type)
        {
            case Id.EVENT_TYPE.TOWER:
                return TowerTop;
            case Id.EVENT_TYPE.MID_MONTH:
                UserData.Event.MidEventId = row.id;
                return MidEventTop;
            case Id.EVENT_TYPE.EARLY_MONTH:
                UserData.Event.EarlyEventId = row.id;
                return EarlyEventTop;
            default:
                return EventList;
        }
    }

    /// <summary>The quest is a floor of the tower, which has pages of its own.</summary>
    public static bool IsFloor(MasterQuest.Items quest) => MasterData.QuestArea[quest.area].type == Id.QUEST_TYPE.TOWER;

    /// <summary>For screens that need a quest and may be opened without one: that of last time, else the first.</summary>
    public static void Resume()
    {
        if (!MasterData.Quest.ContainsKey(Progress.QuestId))
        {
            Choose(MasterData.Quest[Progress.IsLock(last_) ? MasterData.Quest.SortedValues().First().id : last_]);
        }
    }

    /// <summary>The same for screens that need a floor of the tower: a gem shop or a duel on the way has let go of it.</summary>
    public static void ResumeFloor()
    {
        var area = UserData.Tower.AreaId;
        if (MasterData.Quest.Find(Progress.QuestId)?.area != area)
        {
            Progress.QuestId = MasterData.Quest.Find(floor_)?.area == area ? floor_ : MasterData.Quest.SortedValues().First(quest => quest.area == area).id;
        }
        floor_ = Progress.QuestId;
    }

    /// <summary>The hub goes on with the list in which the quest stands, whatever was looked at meanwhile.</summary>
    public static void ReturnToList() => Choose(Current);

    /// <summary>Likewise, but whoever came for something that falls there goes on where it is needed.</summary>
    /// <returns>That is the case.</returns>
    public static bool ReturnFromVictory()
    {
        ReturnToList();
        var asker = Home.BeforeQuest;
        var is_needed = asker is CardStrength or CardDetailUnlock or Item or Kinomaru;
        if (is_needed)
        {
            Home.StartSubScene = asker;
        }
        return is_needed;
    }

    /// <summary>The hub goes on with the quest itself, to try again.</summary>
    public static void ReturnToQuest()
    {
        Choose(Current);
        Home.StartSubScene = IsFloor(Current) ? TowerDetail : StageDetail;
    }

    /// <summary>An area that has just opened is shown on the map first, an event that nobody has chosen begins with the choice, and of hunts there is the one that runs, or the choice.</summary>
    public static Home.SubScene Redirect(Home.SubScene target) => target switch
    {
        StageSelect when UserData.Flags.AreaTriggerCheck() > 0 || UserData.Flags.DifficultTriggerCheck() >= 1 => AreaSelect,
        >= EarlyEventTop and <= EarlyEventLineup when !MasterData.EventEarly.ContainsKey(UserData.Event.EarlyEventId) => EventList,
        >= MidEventTop and <= MidEventStrength when !MasterData.EventMid.ContainsKey(UserData.Event.MidEventId) => EventList,
        TreasureTop or TreasureLeaderSelect when UserData.Treasure.HuntData != null => TreasureActive,
        TreasureActive or TreasureResult when UserData.Treasure.HuntData == null => TreasureTop,
        _ => target,
    };
}
