/// <summary>What somebody who speaks does with their hands. Each is a motion of their figure.</summary>
public enum HANDS
{
    RESTS,
    POINTS,     // to the right
    GIVES,      // holds out a card
}
