/// <summary>Tunable fractions, by Id.CONSTANTSFLOAT.</summary>
public sealed class MasterConstantsFloat : MasterBase<MasterConstantsFloat.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public float value;

        public int MasterId => id;
    }

    public float this[Id.CONSTANTSFLOAT id] => this[(int)id].value;
}
