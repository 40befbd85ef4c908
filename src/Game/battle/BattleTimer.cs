public sealed class BattleTimer
{
    public enum SPEED
    {
        X1_0,
        X2_0,
        X4_0,
        MAX,
    }
}
