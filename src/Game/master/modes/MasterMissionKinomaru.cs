/// <summary>Missions of the shrine.</summary>
public sealed class MasterMissionKinomaru : MasterBase<MasterMissionKinomaru.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        /// <summary>
        /// Names for these formats come from MasterKinomaruRandom.GetTargetName, which needs both
        /// the kind and the id of a target.
        /// </summary>
        public string title = "", text = "";    // formats that take the names of the random targets
        public int goal;
        public Id.KINOMARU_TYPE type;
        public int level, point, level_min, level_max, status_up, status_up_num, medal;
        /// <summary>
        /// The kind in item_type_id decides what item_id refers to, so the id alone doesn't
        /// identify a reward.
        /// </summary>
        public int item_type_id, item_id, quantity, is_present;
        public string present_text = "";
        public int present_limit, schedule_id, func_type;
        public string func_value = "";
        public int func_prm, open_quest;

        public int MasterId => id;
    }
}
