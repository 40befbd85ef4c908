/// <summary>Lines of the shrine's keeper.</summary>
public sealed class MasterKinomaruText : MasterBase<MasterKinomaruText.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        /// <summary>
        /// Starts empty instead of null, so a row built without a text can still be measured or
        /// joined.
        /// </summary>
        public string text = "";

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.KinomaruText;
}
