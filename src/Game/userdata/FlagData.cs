/// <summary>Which tutorials, openings and prompts the player has behind them. Flags only ever turn on.</summary>
public sealed class FlagData
{
    private readonly Dictionary<int, bool> dic_ = [];

    public FlagData()
    {
        foreach (var id in MasterData.Flags.Keys)
        {
            dic_.Add(id, false);
        }
    }

    public bool this[int id] => dic_[id];

    public bool this[Id.FLAGS flag] => dic_[(int)flag];

    public void SetData(Network.ApiFlagList.ResultData? res) => SetData(res?.flag_ids);

    public void SetData(int[]? flag_ids)
    {
        foreach (var id in flag_ids ?? [])
        {
            if (dic_.ContainsKey(id))
            {
                dic_[id] = true;
            }
        }
    }

    /// <summary>Sets the flag here at once, then on the server.</summary>
    public void Complete(int id, Action? on_end)
    {
        dic_[id] = true;
        WebUtility.Connect(new Network.ApiFlagComplete(id), _ => on_end?.Invoke());
    }

    public int AreaTriggerCheck() => PlayableQuestCheck(Id.FLAG_TYPES.AREA_OPEN);

    public int DifficultTriggerCheck() => PlayableQuestCheck(Id.FLAG_TYPES.DIFFICULT_OPEN);

    /// <summary>Only what belongs to one event: its own screens announce it.</summary>
    public int EventTriggerCheck(int[] areas) => PlayableQuestCheck(Id.FLAG_TYPES.EVENT_OPEN, areas);

    /// <summary>Contents open when their quest is cleared, not yet when it can be played.</summary>
    /// <param name="is_wanted">Which flags count; all without it.</param>
    public int ContentTriggerCheck(Func<int, bool>? is_wanted = null)
    {
        foreach (var (id, is_set) in dic_)
        {
            if (!is_set && MasterData.Flags[id] is { type: Id.FLAG_TYPES.CONTENTS_OPEN } row && IsOpen(row) && is_wanted?.Invoke(id) != false)
            {
                return id;
            }
        }
        return -1;
    }

    public bool IsContentOpen(Id.FLAGS flag) => IsOpen(MasterData.Flags[(int)flag]);

    private static bool IsOpen(MasterFlags.Items row)
        => (row.param1 < 1 || UserData.Quest.IsClear(row.param1))
            && (row.param2 < 1 || (MasterData.EventSchedule.ContainsKey(row.param2) && MasterData.EventSchedule[row.param2].IsActive));

    private int PlayableQuestCheck(Id.FLAG_TYPES type, int[]? areas = null)
    {
        foreach (var (id, is_set) in dic_)
        {
            if (!is_set && MasterData.Flags[id] is var row && row.type == type
                && UserData.Quest.ContainsKey(row.param1) && UserData.Quest[row.param1] >= QuestData.StageState.Enable
                && (areas == null || areas.Contains(MasterData.Quest[row.param1].area)))
            {
                return id;
            }
        }
        return -1;
    }
}
