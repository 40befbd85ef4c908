/// <summary>Tunable whole numbers, by Id.CONSTANTS.</summary>
public sealed class MasterConstants : MasterBase<MasterConstants.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string key = "";
        public int value;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.Constants;
}
