/// <summary>What stamina is.</summary>
public sealed class StaminaPop : IconPop
{
    private StaminaPop(Action? end_action) : base(end_action, Id.Ae.IconItem160) { }

    protected override string LoopName => "Ditail3Loop";

    public static StaminaPop Open(Action? end_action) => new(end_action);

    public static void Set(Qx.AePlayer ae, Qx.AePlayer ae_icon, Qx.Atlas atlas_icon, int id, int qty)
        => Fill(
            ae, ae_icon, atlas_icon, Id.ITEM_TYPES.STAMINA, -1, qty,
            MasterData.TextSystem[Id.SYSTEM_TEXT.COM_STAMINA], MasterData.TextSystem[Id.SYSTEM_TEXT.COM_STAMINA_TEXT]);

    protected override void DispIn() => Set(ae_, ae_icon_, atlas_icon_, -1, -1);
}
