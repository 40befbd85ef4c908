/// <summary>All texts of the running game, by Id.SYSTEM_TEXT; keeps one language only.</summary>
public sealed class MasterTextSystem : MasterBase<MasterTextSystem.Items>
{
    public sealed class Items : IMasterItem
    {
        public Id.SYSTEM_TEXT id;
        public string ja = "", en = "";

        public int MasterId => (int)id;
    }

    protected override Items[] Master => MasterData.Datas!.TextSystem;
}
