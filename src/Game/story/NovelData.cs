/// <summary>Which story the scene "Novel" plays, and where it goes afterwards.</summary>
public sealed class NovelData
{
    /// <summary>For the list that reopens it; -1 for none.</summary>
    public int ChapterId;
    public int StoryId;
    public string NextScene = "Home";
}
