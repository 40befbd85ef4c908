using Engine;

/// <summary>Opens the page on which players can rate the game.</summary>
public static class StoreReviewRequest
{
    /// <summary>There is a store to write in; a page of the game's own server is none.</summary>
    public static bool IsPossible => UserText.SHARE_URL.Contains("://", StringComparison.Ordinal);

    public static void ReviewRequest() => GameUtil.OpenAddress(UserText.SHARE_URL, null);
}
