/// <summary>What the screens before a battle hand over to it. Lives for the whole run.</summary>
public sealed class BattleData
{
    public int QuestId = 1100101;

    /// <summary>Key of the team in <c>UserData.Team</c>.</summary>
    public int SelectTeam;

    /// <summary>The borrowed support; below 1 there is none, or the one of <see cref="NpcId"/>.</summary>
    public long SupportId;
    public long NpcId;

    /// <summary>Five places on the field and the reserve: a slot of the team, 5 for the support, below 0 for nobody.</summary>
    public int[]? TeamOrder;

    /// <summary>Rows of the drop table that the server chose.</summary>
    public int[] DropIds = [];

    /// <summary>The server's number of this battle, sent back at its end.</summary>
    public long LogId = -1;
}
