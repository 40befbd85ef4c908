/// <summary>A title and the mission that gives it.</summary>
public sealed class TitlePop : IconPop
{
    private readonly int title_id_;

    private TitlePop(Action? end_action, int title_id) : base(end_action, Id.Ae.IconItem160) => title_id_ = title_id;

    protected override string LoopName => "Ditail3Loop";

    public static TitlePop Open(Action? end_action, int title_id) => new(end_action, title_id);

    public static void Set(Qx.AePlayer ae, Qx.AePlayer ae_icon, Qx.Atlas atlas_icon, int title_id, int qty)
    {
        if (!MasterData.Titles.ContainsKey(title_id))
        {
            return;
        }
        var mission = MasterData.Mission.Values.FirstOrDefault(row => (int)row.item_type_id == (int)Id.ITEM_TYPES.TITLE && row.item_id == title_id);
        var text = mission == null ? "" : GameUtil.Text(Id.SYSTEM_TEXT.COM_TITLE_TEXT, mission.text);
        Fill(ae, ae_icon, atlas_icon, Id.ITEM_TYPES.TITLE, title_id, qty, MasterData.Titles[title_id].name, text);
    }

    protected override void DispIn() => Set(ae_, ae_icon_, atlas_icon_, title_id_, -1);
}
