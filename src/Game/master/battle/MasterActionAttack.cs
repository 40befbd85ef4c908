/// <summary>A unit's normal attack.</summary>
public sealed class MasterActionAttack : MasterBase<MasterActionAttack.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "", text = "";
        public int attribute;    // Id.ATTRIBUTE
        public int eff1;

        public int MasterId => id;

        /// <summary>
        /// The cast checks nothing: a number that the enum doesn't define passes through as it is
        /// instead of throwing here.
        /// </summary>
        public Id.ATTRIBUTE Attribute => (Id.ATTRIBUTE)attribute;

        public int Eff1 => eff1;
    }
}
