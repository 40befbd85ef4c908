using Engine;

/// <summary>Opens the page on which players can rate the game.</summary>
public static class StoreReviewRequest
{
    public static void ReviewRequest() => GameUtil.OpenAddress(UserText.SHARE_URL, null);
}
