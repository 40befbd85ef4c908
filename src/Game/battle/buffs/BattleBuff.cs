/// <summary>One lasting effect on a unit.</summary>
public struct BattleBuff
{
    /// <summary>-1 in a free place.</summary>
    public Id.EFFICACY_TYPE Efficacy;
    public int Power;
    public float MaxTime;       // seconds
    public float NowTime;

    public readonly bool Running => Efficacy != Id.EFFICACY_TYPE.UNDEFINE;
}
