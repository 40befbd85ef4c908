/// <summary>Names and pictures of the kinds of effect.</summary>
public sealed class MasterEfficacyType : MasterBase<MasterEfficacyType.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";
        public int percent;    // not 0: power is a percentage
        public int icon;    // negative is none

        public int MasterId => id;
    }

    public Items this[Id.EFFICACY_TYPE id] => this[(int)id];
}
