/// <summary>The music of scenes and sub-screens.</summary>
public sealed class MasterSceneBgm : MasterBase<MasterSceneBgm.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";
        public string subscene = "";    // "None": the scene's default
        public int bgm;    // -1 is silence

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.SceneBgm;
}
