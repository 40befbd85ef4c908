/// <summary>One card with its sub slots that somebody else lends or fights with: another player or an NPC.</summary>
public sealed class SupportData : SlotBase
{
    private const int SUB_MAX = 4;

    private CardData? main_;

    public string UserName = "";
    public int Lv;

    /// <summary>By sub slot; null where nothing sits.</summary>
    public SupportSubSlotData?[] Sub = new SupportSubSlotData?[SUB_MAX];
    public SupportType Type = SupportType.ScenarioNpc;

    /// <summary>The lender's public profile; none for an NPC.</summary>
    public Network.Api.CommonOtherUserResultData? User;

    /// <summary>An empty place, filled by <see cref="SetPvpNpc"/> or not at all.</summary>
    public SupportData()
    {
    }

    public SupportData(Network.Api.CommonResultSupportData sup, Network.Api.CommonOtherUserResultData? user)
    {
        Type = SupportType.Guest;
        SupportId = sup.uid;
        Time = (Id.TIME)(sup.slot + 1);      // the server counts the times of day from 0
        main_ = sup.card is { card_id: > 0 } ? new CardData(sup.card, CardOwner.OTHERS) : null;
        foreach (var entry in sup.subs ?? [])
        {
            SetSub(entry.slot, new SupportSubSlotData(entry));
        }
        User = user;
        if (user != null)
        {
            UserName = user.name ?? "";
            Lv = user.lv;
            Type = UserData.Club.MemberList?.ContainsKey(user.id) == true ? SupportType.Club
                : UserData.Follow.ContainsKey(user.id) ? SupportType.Follow
                : SupportType.Guest;
        }
    }

    /// <summary>A support NPC; <paramref name="scenario"/>: the one whom the quest's story brings along.</summary>
    public SupportData(int npc_id, bool scenario)
    {
        var npc = MasterData.SupportNpc[npc_id];
        NpcId = npc_id;
        UserName = npc.name;
        Type = scenario ? SupportType.ScenarioNpc : SupportType.Npc;
        Lv = npc.level == 0 ? UserData.Player.Lv : npc.level;
        if (MasterData.SupportNpcMain.GetMainSlot(npc_id) is not { } main)
        {
            return;
        }
        SetMain(main.card_id, main.lv, main.rank, main.trust, main.dicipline);
        foreach (var row in MasterData.SupportNpcSub.Values)
        {
            if (row.npc_main_id == main.id)
            {
                SetSub(row.slot, new SupportSubSlotData(row, Lv));
            }
        }
    }

    public enum SupportType
    {
        ScenarioNpc,
        Follow,
        Club,
        Guest,
        Npc,
    }

    /// <summary>The lent slot; 0 for an NPC.</summary>
    public long SupportId { get; private set; }

    /// <summary>0 for a player.</summary>
    public long NpcId { get; private set; }

    /// <summary>The time of day that the entry serves.</summary>
    public Id.TIME Time { get; private set; }

    public override CardData? Main => main_;

    public bool IsEmpty => Main == null;

    protected override IReadOnlyList<SubSlotBase?> SubSlots => Sub;

    /// <summary>Takes a slot of an NPC's team in battles against players.</summary>
    public void SetPvpNpc(int pvp_npc_id, int slot)
    {
        var npc = MasterData.PvpNpc[pvp_npc_id];
        NpcId = pvp_npc_id;
        Type = SupportType.Npc;
        Lv = npc.level == 0 ? UserData.Player.Lv : npc.level;
        main_ = null;
        Array.Clear(Sub);
        if (MasterData.PvpNpcMain.GetMainSlot(npc.team, slot) is not { } main)
        {
            return;
        }
        SetMain(main.card_id, main.lv, main.rank, main.trust, main.dicipline);
        foreach (var row in MasterData.PvpNpcSub.Values)
        {
            if (row.npc_main_id == main.id)
            {
                SetSub(row.slot, new SupportSubSlotData(row, Lv));
            }
        }
    }

    private void SetMain(int card_id, int lv, int rank, int trust, int dicipline)
    {
        main_ = new CardData(-1, card_id, lv == 0 ? Lv : lv, rank, trust, dicipline, CardOwner.OTHERS);
        Time = main_.Md.time;
    }

    private void SetSub(int slot, SupportSubSlotData sub)
    {
        if (slot is >= 0 and < SUB_MAX)
        {
            Sub[slot] = sub;
        }
    }
}
