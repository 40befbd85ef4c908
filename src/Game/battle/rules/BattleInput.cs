/// <summary>What the player did, and before which step of the battle.</summary>
public record struct BattleInput(int Step, BattleInput.KIND Kind, int Value)
{
    public enum KIND
    {
        SPECIAL,        // an ally's icon was tapped: its place in the list
        AUTO,           // 1: on
        SKIP,           // BattleConfig.SKIP_TYPE
        GAUGE,          // a lesson fills an ally's gauge: its place in the list
        RETIRE,
        UNSEEN,         // the special move of this card was not shown today
    }
}
