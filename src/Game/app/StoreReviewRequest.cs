using Engine;

/// <summary>Opens the page on which players can rate the game.</summary>
public static class StoreReviewRequest
{
    public static void ReviewRequest() => Host.OpenAddress(UserText.Get(Id.USER_TEXT.SHARE_URL));
}
