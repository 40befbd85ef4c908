/// <summary>Fixed conditions of shrine missions.</summary>
public sealed class MasterMissionKinomaruConditions : MasterBase<MasterMissionKinomaruConditions.Items>
{
    public sealed class Items : IMasterItem
    {
        /// <summary>
        /// The mission is named by kinomaru; id is only the key of this row.
        /// </summary>
        public int id, kinomaru, conditions, param_1, param_2, param_3;

        public int MasterId => id;
    }
}
