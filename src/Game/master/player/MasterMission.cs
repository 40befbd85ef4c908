/// <summary>The ordinary missions. The server counts their progress.</summary>
public sealed class MasterMission : MasterBase<MasterMission.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string title = "", text = "";
        public int item_type_id, item_id, quantity, tab, conditions, goal, param_1, param_2, param_3;
        public int disp_trigger_id;
        public int func_type;    // the jump offered
        public string func_value = "";
        public int func_prm;

        public int MasterId => id;
    }
}
