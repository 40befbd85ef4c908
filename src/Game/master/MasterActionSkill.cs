/// <summary>A skill that fires by chance.</summary>
public sealed class MasterActionSkill : MasterBase<MasterActionSkill.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "", text = "";
        public int icon;
        public Id.ATTRIBUTE attribute;
        public float activation_rate_min, activation_rate_max;    // percent
        public int eff1, eff2, eff3;    // 0 or below is none

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.ActionSkill;
}
