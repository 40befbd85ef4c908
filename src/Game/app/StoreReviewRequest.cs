/// <summary>Opens the page on which players can rate the game.</summary>
public static class StoreReviewRequest
{
    private const string PAGE = "help/review";

    public static void ReviewRequest() => GameUtil.OpenAddress(PAGE, null);
}
