/// <summary>How the automatic team recommendation chooses; lies in the local save.</summary>
public sealed class RecommendSetting
{
    /// <summary>Bit n: cards of time of day n (<see cref="Id.TIME"/>) are preferred.</summary>
    public int SelectTime;

    /// <summary>Keep the main cards and refill the sub slots.</summary>
    public bool SubOnly;
}
