/// <summary>What one effect of an action does: to whom, how strongly, how long and how surely. "min" is level 1, "max" the level cap.</summary>
public sealed class MasterActionEfficacy : MasterBase<MasterActionEfficacy.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public Id.EFFICACY_TYPE eff;
        public int power_min, power_max, time_min, time_max, hit_rate_min, hit_rate_max;
        public float absorb_min, absorb_max;
        public Id.TARGET_TYPE target;
        public int target_prm1, target_prm2;
        public Id.ACTIVATE_TYPE activate_type;    // UNDEFINE: always active
        public int activate_prm1;    // group tested: 1 the unit itself, 2 its allies, 3 its enemies
        public int activate_prm2;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.ActionEfficacy;
}
