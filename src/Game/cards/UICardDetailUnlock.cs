public sealed class UICardDetailUnlock
{
    /// <summary>The master id of the card that the screen shows, or opens with.</summary>
    public static int SelectCard
    {
        get => UserData.Card.SelectUnlockCard;
        set => UserData.Card.SelectUnlockCard = value;
    }
}
