/// <summary>What goes along on a treasure hunt, by aptitude: the power of a collection, or what leaders add to it in percent. Game and server reckon alike.</summary>
public readonly record struct HuntPower(int Search, int Explore, int Combat)
{
    public int Total => Search + Explore + Combat;

    public static HuntPower operator +(HuntPower a, HuntPower b) => new(a.Search + b.Search, a.Explore + b.Explore, a.Combat + b.Combat);

    /// <summary>Never below nothing.</summary>
    public static HuntPower operator -(HuntPower a, HuntPower b) => new(Math.Max(0, a.Search - b.Search), Math.Max(0, a.Explore - b.Explore), Math.Max(0, a.Combat - b.Combat));

    public static HuntPower Of(Id.TREASURE_HUNT_TYPE type, int value) => type switch
    {
        Id.TREASURE_HUNT_TYPE.SEARCH => new(value, 0, 0),
        Id.TREASURE_HUNT_TYPE.EXPLORE => new(0, value, 0),
        Id.TREASURE_HUNT_TYPE.COMBAT => new(0, 0, value),
        _ => default,
    };

    public static HuntPower Of(IEnumerable<CardData> cards) => cards.Aggregate(default(HuntPower), static (sum, card) => sum + Of(card.Md.treasure, card.CombatPower));

    public HuntPower Raise(HuntPower percent)
        => new(GameUtil.PercentCalc(Search, percent.Search), GameUtil.PercentCalc(Explore, percent.Explore), GameUtil.PercentCalc(Combat, percent.Combat));

    public bool Covers(HuntPower need) => Search >= need.Search && Explore >= need.Explore && Combat >= need.Combat;
}
