/// <summary>The large picture of a card. With five stars it glitters.</summary>
public sealed class DialogCardViewer : PictureViewer
{
    private readonly CardFoil foil_ = new();

    /// <param name="card_id">Of the master data.</param>
    /// <param name="star">The card's rank; 1 for one that the player doesn't own.</param>
    /// <param name="end_action">When it has closed.</param>
    /// <param name="layer">Over what it is shown.</param>
    public DialogCardViewer(int card_id, int star, Action? end_action, Qx.Layer layer)
        : base(MasterData.Card[card_id].card_big, end_action, layer) => Own(foil_).Set(Picture, star, MasterData.Card[card_id].kira_card_big);
}
