/// <summary>What the player set for battles; lies in the local save.</summary>
public sealed class BattleOptionData
{
    public BattleTimer.SPEED Speed;
    public bool Auto;
    public BattleConfig.SKIP_TYPE SpecialSkip;
}
