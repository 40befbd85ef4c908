/// <summary>Tutorials, by Id.TUTORIAL_ID.</summary>
public sealed class MasterTutorial : MasterBase<MasterTutorial.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string text = "", text_explain = "";
        public int bytes, end_bytes;    // scripts before and after the pages, below 0 is none
        public int chara;

        public int MasterId => id;
    }
}
