namespace Server;

/// <summary>What the people of the game have to say, newest first; each player has their own unread ones.</summary>
public static class Notices
{
    public static int[] Unread(Account account, bool english, bool important = false)
        => [.. PageFiles.Of(english, "notices").Elements("article").Where(notice => !important || notice.Attribute("class")?.Value == "important")
            .Select(static notice => (int)notice.Attribute("id")!).Where(id => !account.notices_read.Contains(id))];
}
