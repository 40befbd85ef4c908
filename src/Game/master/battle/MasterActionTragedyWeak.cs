/// <summary>What hurts a boss more during its phase.</summary>
public sealed class MasterActionTragedyWeak : MasterBase<MasterActionTragedyWeak.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public Id.TRAGEDY_WEAK_TYPE weak_type;
        public int weak_value;
        public int weak_rate;    // percent added to a matching hit
        public string weak_text = "";

        public int MasterId => id;

        public Id.TRAGEDY_WEAK_TYPE WeakType => weak_type;

        public int WeakValue => weak_value;

        public int WeakRate => weak_rate;
    }
}
