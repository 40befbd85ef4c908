using QxUtil;

/// <summary>A post on the wall of the club. Its words are made once; the cells that show it come and go.</summary>
/// <param name="data">The post.</param>
/// <param name="kind">Of what it looks like.</param>
/// <param name="height">Of the row.</param>
public abstract class ClubBbsElement(BbsData data, ClubBbsElement.Look kind, float height) : RollElement((int)kind, height)
{
    public const float LOWEST = 58;

    public enum Look
    {
        MY_CHAT,
        MY_STAMP,
        OTHER_CHAT,
        OTHER_STAMP,
        SYSTEM,
        UNREAD,
    }

    /// <summary>The animation of each look.</summary>
    public static readonly Id.Ae[] ROWS = [Id.Ae.MyChat, Id.Ae.MyChatStamp, Id.Ae.OtherChat, Id.Ae.OtherChatStamp, Id.Ae.ChatSystemMessage, Id.Ae.ChatUnread];

    public BbsData Data => data;

    /// <summary>The player gives it a star.</summary>
    public virtual bool TapStar => false;

    /// <summary>The player wants something of its author.</summary>
    public virtual bool TapIcon => false;

    /// <param name="data">The post.</param>
    /// <param name="club_name">For what the club itself says.</param>
    /// <param name="sample">A note with a text.</param>
    public static ClubBbsElement? Make(BbsData data, string club_name, Qx.AePlayer sample) => (Network.Api.BbsPostType)data.Type switch
    {
        Network.Api.BbsPostType.TEXT => new ClubBbsChat(data, sample),
        Network.Api.BbsPostType.STAMP => new ClubBbsStamp(data),
        Network.Api.BbsPostType.SYSTEM => new ClubBbsSystemMessage(data, club_name),
        _ => null,
    };
}
