/// <summary>Stands under the last post that the player had seen.</summary>
public sealed class ClubBbsUnRead(BbsData data) : ClubBbsElement(data, Look.UNREAD, LOWEST);
