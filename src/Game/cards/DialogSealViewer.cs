/// <summary>The large picture of a seal.</summary>
/// <param name="seal_id">Of the master data.</param>
/// <param name="end_action">When it has closed.</param>
public sealed class DialogSealViewer(int seal_id, Action? end_action) : PictureViewer((Id.Atlas)MasterData.Seal[seal_id].icon_big, end_action, Qx.Layer.CARD);
