/// <summary>What clearing a shrine mission raises.</summary>
public sealed class MasterKinomaruStatusUp : MasterBase<MasterKinomaruStatusUp.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        /// <summary>
        /// These columns match those of MasterKinomaruStatusMax by name, from hp to
        /// skill_inhibition, so a status added here needs its cap added there too.
        /// </summary>
        public float hp, attack, defence, skill_atk, skill_def;
        public float poison, paralysis, confusion, panic, provocation, faint, knockback, dark, burn;
        public float skill_inhibition;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.KinomaruStatusUp;
}
