/// <summary>Kinds of the random targets of shrine missions.</summary>
public sealed class MasterMissionKinomaruRandomConditions : MasterBase<MasterMissionKinomaruRandomConditions.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, kinomaru, number;
        public Id.KINOMARU_RANDOM_TYPE conditions;

        public int MasterId => id;
    }

    /// <summary>
    /// A mission's targets are told apart by number. The result is null when the mission has no
    /// target of that number, so callers must check it.
    /// </summary>
    public Items? GetCondition(int kinomaru_id, int number) =>
        First((kinomaru_id, number), static (row, key) => row.kinomaru == key.kinomaru_id && row.number == key.number);
}
