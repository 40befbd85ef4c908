public sealed class UICardDetail
{
    /// <summary>What the card screen opens with.</summary>
    public static CardData? SelectCard { get; set; }

    /// <summary>The cards through which it pages.</summary>
    public static List<CardData> CardList { get; set; } = [];
}
