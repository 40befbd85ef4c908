/// <summary>An opponent: another player or an NPC.</summary>
public sealed class PvpTeamData
{
    /// <summary>The last rank with a slot that the screens hide.</summary>
    private const int HIDE_RANK = 100;

    private readonly SupportData[] slot_ = [new(), new(), new(), new(), new()];

    public PvpTeamData(Network.Api.CommonResultPvpEnemyData enemy, bool mock)
    {
        Save = enemy;
        IsNpc = enemy.is_npc;
        Ranking = enemy.rank;
        IsMock = mock;
        if (enemy.is_npc)
        {
            SetNpc(enemy.npc ?? new());
        }
        else
        {
            SetUser(enemy.user ?? new());
        }
        if (Ranking <= HIDE_RANK)
        {
            Hide[Random.Shared.Next(TeamData.MAX_SLOT)] = true;
        }
    }

    public long UserId { get; private set; }

    public bool IsNpc { get; }

    public string UserName { get; private set; } = "";

    public string UserTitle { get; private set; } = "";

    public int Lv { get; private set; }

    public int Ranking { get; }

    public int HomeCardId { get; private set; }

    /// <summary>By slot: the screens show a question mark.</summary>
    public bool[] Hide { get; } = new bool[TeamData.MAX_SLOT];

    public IReadOnlyList<SupportData> Slot => slot_;

    /// <summary>A practice opponent.</summary>
    public bool IsMock { get; }

    /// <summary>The record itself, which goes back to the server with the battle.</summary>
    public Network.Api.CommonResultPvpEnemyData Save { get; }

    public int CombatPower => slot_.Sum(static slot => slot.CombatPower);

    /// <summary>The master data alone decides whom an NPC brings.</summary>
    private void SetNpc(Network.Api.CommonResultPvpNpcData npc)
    {
        var row = MasterData.PvpNpc[npc.npc_id];
        UserId = npc.npc_id;
        Lv = row.level;
        UserName = npc.name ?? "";
        UserTitle = MasterData.Titles[npc.title_id1, npc.title_id2, npc.title_id3];
        HomeCardId = npc.card;
        for (var i = 0; i < TeamData.MAX_SLOT; i++)
        {
            if (MasterData.PvpNpcMain.GetMainSlot(row.team, i) != null)
            {
                slot_[i].SetPvpNpc(npc.npc_id, i);
            }
        }
    }

    private void SetUser(Network.Api.CommonResultPvpOtherUserData user)
    {
        UserId = user.id;
        Lv = user.lv;
        UserName = user.name ?? "";
        UserTitle = MasterData.Titles[user.title_id1, user.title_id2, user.title_id3];
        HomeCardId = user.card;
        for (var i = 0; i < TeamData.MAX_SLOT; i++)
        {
            if (Array.Find(user.team ?? [], entry => entry.slot == i) is { } entry)
            {
                slot_[i] = new SupportData(entry, null);
            }
        }
    }
}
