/// <summary>What the player's experience is.</summary>
public sealed class PlayerExpPop : IconPop
{
    private PlayerExpPop(Action? end_action) : base(end_action, Id.Ae.IconItem160) { }

    protected override string LoopName => "Ditail3Loop";

    public static PlayerExpPop Open(Action? end_action) => new(end_action);

    public static void Set(Qx.AePlayer ae, Qx.AePlayer ae_icon, Qx.Atlas atlas_icon, int id, int qty)
        => Fill(
            ae, ae_icon, atlas_icon, Id.ITEM_TYPES.PLAYER_EXP, -1, qty,
            MasterData.TextSystem[Id.SYSTEM_TEXT.COM_USER_EXP_NAME], MasterData.TextSystem[Id.SYSTEM_TEXT.COM_USER_EXP_TEXT]);

    protected override void DispIn() => Set(ae_, ae_icon_, atlas_icon_, -1, -1);
}
