/// <summary>Kinds of story.</summary>
public sealed class MasterStoryType : MasterBase<MasterStoryType.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";

        public int MasterId => id;
    }

    public Items this[Id.STORY_TYPE id] => this[(int)id];
}
