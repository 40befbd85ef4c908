/// <summary>The player's progress in the quests, and what the quest screens have selected.</summary>
public sealed class QuestData
{
    private const int DIFFICULTY_MAX = 3;

    private static bool first_boot_ = true;

    private readonly Dictionary<int, StageState> stages_ = [];
    private readonly Dictionary<int, int> clear_num_ = [];
    private readonly Dictionary<(int LimitId, int QuestId), Network.Api.CommonResultQuestLimitData> limits_ = [];
    private readonly Dictionary<(int Area, Id.DIFFICULTY_TYPE Difficulty, int Number), bool> area_mission_ = [];
    private int quest_event_id_ = -1;       // of last_quest_id_
    private int last_quest_id_;

    public QuestData()
    {
        foreach (var id in MasterData.Quest.Keys)
        {
            stages_.Add(id, StageState.Disable);
            clear_num_.Add(id, 0);
        }
        foreach (var id in MasterData.QuestArea.Keys)
        {
            for (var difficulty = 0; difficulty < DIFFICULTY_MAX; difficulty++)
            {
                for (var number = 0; number < 3; number++)
                {
                    area_mission_.Add((id, (Id.DIFFICULTY_TYPE)difficulty, number), false);
                }
            }
        }
        SelectNewAreas();
        AreaTable = [.. MasterData.QuestArea.SortedValues().Where(IsMain).Select(static area => area.id)];
    }

    public enum StageState
    {
        None,
        Disable,
        Enable,
        Star1,
        Star2,
        Star3,
    }

    /// <summary>The next quest screen must fetch the list again.</summary>
    public bool IsUpdate { get; set; } = true;

    /// <summary>By difficulty: the first main area that still holds an uncleared quest.</summary>
    public int[] NowArea { get; } = new int[DIFFICULTY_MAX];

    /// <summary>By difficulty: the area that the stage list shows, as an index into <see cref="AreaTable"/>; below 0 while none is chosen.</summary>
    public int[] NowAreaIndex { get; set; } = [-1, -1, -1];

    /// <summary>The item that the player collects and how many are needed; an id below 1 is none.</summary>
    public (int ItemId, int Quantity) LapItem { get; set; } = (-1, -1);

    public Id.DIFFICULTY_TYPE Difficulty { get; set; }

    public int AreaID { get; set; } = 100;

    /// <summary>The quest to play.</summary>
    public int QuestId { get; set; } = 1;

    /// <summary>The main areas by id.</summary>
    public int[] AreaTable { get; }

    public int AreaNum => AreaTable.Length;

    public int NowAreaId
    {
        get => AreaTable[Math.Max(0, NowAreaIndex[(int)Difficulty])];
        set
        {
            var index = Array.IndexOf(AreaTable, value);
            if (index >= 0)
            {
                NowAreaIndex[(int)Difficulty] = index;
            }
        }
    }

    public bool IsHardLock => IsLockDifficulty(Id.DIFFICULTY_TYPE.HARD);

    public bool IsVHardLock => IsLockDifficulty(Id.DIFFICULTY_TYPE.VERY_HARD);

    /// <summary>A stage of the main story is open and not cleared.</summary>
    public bool CheckEnableQuest
        => MasterData.Quest.Values.Any(quest => quest.difficulty == Id.DIFFICULTY_TYPE.NORMAL && this[quest.id] == StageState.Enable && IsMain(MasterData.QuestArea[quest.area]));

    /// <summary>The event to which the selected quest belongs; -1 for none.</summary>
    public int QuestEventId
    {
        get
        {
            if (QuestId < 0 || QuestId == MasterData.Constants[Id.CONSTANTS.TUTORIAL_STAGE])
            {
                last_quest_id_ = 0;
                quest_event_id_ = -1;
            }
            else if (QuestId != last_quest_id_ && MasterData.Quest.ContainsKey(QuestId) && MasterData.QuestArea.ContainsKey(MasterData.Quest[QuestId].area))
            {
                last_quest_id_ = QuestId;
                quest_event_id_ = MasterData.QuestArea[MasterData.Quest[QuestId].area].EventId;
            }
            return quest_event_id_;
        }
    }

    public StageState this[int id] => stages_[id];

    /// <summary>Once a run.</summary>
    public void Init()
    {
        if (first_boot_)
        {
            first_boot_ = false;
            for (var i = 0; i < DIFFICULTY_MAX; i++)
            {
                NowArea[i] = GetNotClearAera((Id.DIFFICULTY_TYPE)i);
            }
        }
    }

    public void ClearLapItem() => LapItem = (-1, -1);

    public int GetAreaIndex(int area_id) => Math.Max(0, Array.IndexOf(AreaTable, area_id));

    public bool ContainsKey(int id) => stages_.ContainsKey(id);

    public bool IsClear(int quest_id) => stages_.GetValueOrDefault(quest_id) > StageState.Enable;

    public bool IsLock(int quest_id) => !stages_.TryGetValue(quest_id, out var state) || state == StageState.Disable;

    public bool IsNext(int area_id, Id.DIFFICULTY_TYPE difficulty) => HasState(area_id, difficulty, StageState.Enable);

    public bool IsLockArea(int area_id, Id.DIFFICULTY_TYPE difficulty)
        => Quests(area_id, difficulty).All(quest => this[quest.id] <= StageState.Disable);

    public int GetStarNum(int area_id, Id.DIFFICULTY_TYPE difficulty)
        => Quests(area_id, difficulty).Sum(quest => Math.Max(0, this[quest.id] - StageState.Enable));

    public int GetStarMax(int area_id, Id.DIFFICULTY_TYPE difficulty) => 3 * Quests(area_id, difficulty).Count();

    /// <summary>The area on which the stage list opens: the first with an open stage, else the last one before a locked one.</summary>
    public int GetNewAreaIndex(Id.DIFFICULTY_TYPE difficulty)
    {
        var areas = MainAreas();
        var index = areas.FindIndex(area => HasState(area.id, difficulty, StageState.Enable));
        if (index >= 0)
        {
            return index;
        }
        index = areas.FindIndex(area => HasState(area.id, difficulty, StageState.Disable));
        return index >= 0 ? index - 1 : 0;
    }

    /// <summary>The farthest area that the player may enter.</summary>
    public int GetLastAreaIndex(Id.DIFFICULTY_TYPE difficulty) => Math.Max(0, Array.FindLastIndex(AreaTable, area => !IsLockArea(area, difficulty)));

    public int GetNewAreaId(Id.DIFFICULTY_TYPE difficulty)
        => (MainAreas().Find(area => HasState(area.id, difficulty, StageState.Enable)) ?? MasterData.QuestArea.GetIndex(0)).id;

    /// <summary>How often all stages of an area were cleared together.</summary>
    public int GetBossAreaClearCount(int area) => MasterData.Quest.Values.Where(quest => quest.area == area).Sum(quest => clear_num_[quest.id]);

    public void ClearCountAdd(int quest_id, int add)
    {
        if (clear_num_.TryGetValue(quest_id, out var count))
        {
            var sum = (long)count + add;
            clear_num_[quest_id] = sum is < int.MinValue or > int.MaxValue ? int.MaxValue : (int)sum;
        }
    }

    /// <summary>Plays that remain today; -1 without a limit.</summary>
    public int GetRemainCount(int limit_id, int quest_id) => GetLimit(limit_id, quest_id)?.limit ?? -1;

    public int GetRecoverCount(int limit_id, int quest_id) => GetLimit(limit_id, quest_id)?.recover_count ?? -1;

    /// <summary>Plays of a quest that remain today and plays a day; none without such a limit.</summary>
    public (int Left, int Max)? GetPlays(MasterQuest.Items quest) => quest.Limit is { IsLimit: true } limit ? GetPlays(limit.id, quest.id, quest.DayLimit) : null;

    /// <summary>Plays that remain today and plays a day, with what a subscription adds.</summary>
    /// <param name="limit_id">The limit.</param>
    /// <param name="quest_id">-1 for what all quests under the limit share.</param>
    /// <param name="day_limit">Plays a day with the campaigns of now.</param>
    public (int Left, int Max) GetPlays(int limit_id, int quest_id, int day_limit)
    {
        var max = day_limit + MasterSubscription.PlaysFor(limit_id, (UserData.Subscription.GetDailyQuestSubscription() ?? []).Select(static subscription => subscription.Md));
        var left = GetRemainCount(limit_id, quest_id);
        return (left >= 0 ? left : max, max);
    }

    /// <summary>The area's reward <paramref name="num"/> (from 0) was taken.</summary>
    public bool CheckAreaMissionRecv(int area, Id.DIFFICULTY_TYPE dif, int num) => area_mission_[(area, dif, num)];

    public void SetAreaMissionRecv(int area, Id.DIFFICULTY_TYPE dif, int num) => area_mission_[(area, dif, num)] = true;

    /// <param name="res">The server's list.</param>
    /// <param name="first">At login: also choose the area that each difficulty shows.</param>
    public void SetData(Network.ApiGetOpenedQuest.ResultData? res, bool first)
    {
        if (res != null)
        {
            SetData(res.quests, res.limits, res.areas, first);
        }
    }

    public void SetData(
        Network.ApiGetOpenedQuest.ResultQuestsData[]? quests, Network.Api.CommonResultQuestLimitData[]? limits,
        Network.ApiGetOpenedQuest.ResultAreaData[]? areas, bool first)
    {
        foreach (var quest in quests ?? [])
        {
            if (stages_.ContainsKey(quest.id))
            {
                stages_[quest.id] = quest.achievement is >= 1 and <= 3 ? StageState.Enable + quest.achievement : StageState.Enable;
                clear_num_[quest.id] = quest.clear_count;
            }
        }
        foreach (var limit in limits ?? [])
        {
            SetData(limit);
        }
        foreach (var area in areas ?? [])
        {
            foreach (var number in area.received_reward_nums ?? [])
            {
                SetAreaMissionRecv(area.area, (Id.DIFFICULTY_TYPE)area.difficulty, number - 1);
            }
        }
        if (first)
        {
            SelectNewAreas();
        }
    }

    public void SetData(Network.Api.CommonResultQuestLimitData? res)
    {
        if (res != null)
        {
            limits_[(res.limit_id, res.quest_id)] = res;
        }
    }

    public void SetOpenData(int[]? ids)
    {
        foreach (var id in ids ?? [])
        {
            if (stages_.ContainsKey(id))
            {
                stages_[id] = StageState.Enable;
            }
        }
    }

    private static bool IsMain(MasterQuestArea.Items area) => area.type == Id.QUEST_TYPE.MAIN;

    /// <summary>In the order of the master data.</summary>
    private static List<MasterQuestArea.Items> MainAreas() => [.. MasterData.QuestArea.Values.Where(IsMain)];

    private static IEnumerable<MasterQuest.Items> Quests(int area_id, Id.DIFFICULTY_TYPE difficulty)
        => MasterData.Quest.Values.Where(quest => quest.area == area_id && quest.difficulty == difficulty);

    private bool HasState(int area_id, Id.DIFFICULTY_TYPE difficulty, StageState state)
        => Quests(area_id, difficulty).Any(quest => this[quest.id] == state);

    private bool IsLockDifficulty(Id.DIFFICULTY_TYPE difficulty)
        => MasterData.Quest.Values.All(quest => quest.difficulty != difficulty || this[quest.id] <= StageState.Disable);

    private int GetNotClearAera(Id.DIFFICULTY_TYPE difficulty)
    {
        var areas = MainAreas();
        var index = areas.FindIndex(area => Quests(area.id, difficulty).Any(quest => !IsClear(quest.id)));
        return index >= 0 ? index : areas.Count - 1;
    }

    private void SelectNewAreas()
    {
        for (var i = 0; i < DIFFICULTY_MAX; i++)
        {
            NowAreaIndex[i] = GetNewAreaIndex((Id.DIFFICULTY_TYPE)i);
        }
    }

    /// <summary>A quest's own record, else the one that all quests under the limit share.</summary>
    private Network.Api.CommonResultQuestLimitData? GetLimit(int limit_id, int quest_id)
        => limits_.GetValueOrDefault((limit_id, quest_id)) ?? limits_.GetValueOrDefault((limit_id, 0));
}
