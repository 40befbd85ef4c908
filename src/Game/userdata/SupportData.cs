/// <summary>One card with its sub slots that somebody else lends or fights with: another player or an NPC.</summary>
public sealed class SupportData : HoldDataBase
{
    private const int SUB_MAX = 4;

    public string UserName = "";
    public int Lv;
    public CardData? Main;      // none: an empty place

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
        Main = sup.card is { card_id: > 0 } ? new CardData(sup.card) : null;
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

    public bool IsEmpty => Main == null;

    public int CombatPower => (Main?.CombatPower ?? 0) + SumSubs(static sub => sub.SubCombatPower);

    public int Hp => (Main?.Hp ?? 0) + SumSubs(static sub => sub.Hp);

    public int Atk => (Main?.Atk ?? 0) + SumSubs(static sub => sub.Atk);

    public int Def => (Main?.Def ?? 0) + SumSubs(static sub => sub.Def);

    public int SkillAtk => (Main?.SkillAtk ?? 0) + SumSubs(static sub => sub.SkillAtk);

    public int SkillDef => (Main?.SkillDef ?? 0) + SumSubs(static sub => sub.SkillDef);

    public int ResistHit => (Main?.ResistHit ?? 0) + SumSubs(static sub => sub.ResistHit);

    public int ResistSlash => (Main?.ResistSlash ?? 0) + SumSubs(static sub => sub.ResistSlash);

    public int ResistThrust => (Main?.ResistThrust ?? 0) + SumSubs(static sub => sub.ResistThrust);

    public int ResistSpecial => (Main?.ResistSpecial ?? 0) + SumSubs(static sub => sub.ResistSpecial);

    // the main card's alone

    public float Skill1Up => Main?.Skill1Up ?? 0;

    public float Skill2Up => Main?.Skill2Up ?? 0;

    public float Critical => Main?.Critical ?? 0;

    public float SkillCritical => Main?.SkillCritical ?? 0;

    public float CriticalScale => Main?.CriticalScale ?? 0;

    public float SkillCriticalScale => Main?.SkillCriticalScale ?? 0;

    public float ResistPoison => Main?.ResistPoison ?? 0;

    public float ResistParalysis => Main?.ResistParalysis ?? 0;

    public float ResistConfusion => Main?.ResistConfusion ?? 0;

    public float ResistPanic => Main?.ResistPanic ?? 0;

    public float ResistProvacation => Main?.ResistProvacation ?? 0;

    public float ResistFaint => Main?.ResistFaint ?? 0;

    public float ResistKnockback => Main?.ResistKnockback ?? 0;

    public float ResistDark => Main?.ResistDark ?? 0;

    public float ResistBurn => Main?.ResistBurn ?? 0;

    public float ResistSkillInhibition => Main?.ResistSkillInhibition ?? 0;

    /// <summary>Takes a slot of an NPC's team in battles against players.</summary>
    public void SetPvpNpc(int pvp_npc_id, int slot)
    {
        var npc = MasterData.PvpNpc[pvp_npc_id];
        NpcId = pvp_npc_id;
        Type = SupportType.Npc;
        Lv = npc.level == 0 ? UserData.Player.Lv : npc.level;
        Main = null;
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
        Main = new CardData(-1, card_id, lv == 0 ? Lv : lv, rank, trust, dicipline);
        Time = Main.Md.time;
    }

    private void SetSub(int slot, SupportSubSlotData sub)
    {
        if (slot is >= 0 and < SUB_MAX)
        {
            Sub[slot] = sub;
        }
    }

    private int SumSubs(Func<SupportSubSlotData, int> value)
    {
        var sum = 0;
        foreach (var sub in Sub)
        {
            sum += sub == null ? 0 : value(sub);
        }
        return sum;
    }
}

/// <summary>The supports on offer before a quest: players by the uid of their lent slot, then NPCs under -1, -2, ...</summary>
public sealed class SupportDataList : HoldDataListBase<SupportData>
{
    /// <summary>Fetch the list again before it is shown.</summary>
    public bool IsUpdate { get; set; } = true;

    public void SetData(Network.ApiGetSupportList.ResultData res)
    {
        Clear();
        foreach (var user in res.users ?? [])
        {
            foreach (var sup in user.supports ?? [])
            {
                AddOw(sup.uid, new SupportData(sup, user));
            }
        }
        var key = 0;
        foreach (var npc_id in res.npc_ids ?? [])
        {
            AddOw(--key, new SupportData(npc_id, false));
        }
    }
}
