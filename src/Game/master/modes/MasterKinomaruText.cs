/// <summary>Lines of the shrine's keeper.</summary>
public sealed class MasterKinomaruText : MasterBase<MasterKinomaruText.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string text = "";

        public int MasterId => id;
    }

    /// <summary>Any line, each as likely as the others; empty when there is none.</summary>
    public string GetRandomText() => Count == 0 ? "" : SortedValues()[Qx.Rand.Get(Count)].text;
}
