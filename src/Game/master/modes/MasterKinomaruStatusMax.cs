/// <summary>Caps of the shrine's statuses; id 1 is for characters, 2 for times of day.</summary>
public sealed class MasterKinomaruStatusMax : MasterBase<MasterKinomaruStatusMax.Items>
{
    public sealed class Items : KinomaruStatus, IMasterItem
    {
        public int id, type;

        public int MasterId => id;
    }

    /// <summary>The cap of a status, by its place in <see cref="MasterKinomaruStatusUp.COLUMN"/>.</summary>
    public float GetStatus(int type, int stats_num) => this[type].Get(stats_num);
}
