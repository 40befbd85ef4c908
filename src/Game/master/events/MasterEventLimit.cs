/// <summary>Time and level windows of offers in the shops.</summary>
public sealed class MasterEventLimit : MasterBase<MasterEventLimit.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";
        public int after_tutorial, lv_min, lv_max;

        public int MasterId => id;
    }
}
