/// <summary>What somebody who speaks does with the whole body, as the game's own places ask for it. A figure knows more, and stories name them: each is a motion of that name.</summary>
public static class POSE
{
    public const string RESTS = "rests";
    public const string GIVES = "gives";        // holds out a card
    public const string SHOWS = "shows";        // the thing that is always about: of who keeps a shop, a drawer
    public const string LEANS = "leans";        // to somebody, a hand beside the mouth
}
