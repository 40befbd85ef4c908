/// <summary>A special move with its cut-in.</summary>
public sealed class MasterActionSpecial : MasterBase<MasterActionSpecial.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "", text = "";
        public int icon;
        public Id.ATTRIBUTE attribute;
        public Id.Prefab tl_act, tl_cutin;    // timelines
        public Id.Voice cutin_voice;
        public Id.Texture cutin_image, cutin_name_image;
        public int eff1, eff2, eff3;    // 0 or below is none

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.ActionSpecial;
}
