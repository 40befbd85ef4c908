/// <summary>Caps of the shrine's statuses; id 1 is for characters, 2 for times of day.</summary>
public sealed class MasterKinomaruStatusMax : MasterBase<MasterKinomaruStatusMax.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, type;
        public float hp, attack, defence, skill_atk, skill_def;
        public float poison, paralysis, confusion, panic, provocation, faint, knockback, dark, burn;
        public float skill_inhibition;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.KinomaruStatusMax;
}
