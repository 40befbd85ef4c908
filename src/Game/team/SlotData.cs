/// <summary>One slot of a team: a main card and four sub slots. Keeps uids only, so its statistics always follow the cards.</summary>
public sealed class SlotData
{
    public const int MAX_SUB = 4;

    private readonly SubSlotData[] sub_ = new SubSlotData[MAX_SUB];
    private bool is_dirty_;

    public SlotData(long uid)
    {
        MainUID = uid;
        for (var i = 0; i < MAX_SUB; i++)
        {
            sub_[i] = new SubSlotData(-1, Network.Api.TeamSubType.CARD);
        }
    }

    public SlotData(SlotData slot)
    {
        MainUID = slot.MainUID;
        for (var i = 0; i < MAX_SUB; i++)
        {
            sub_[i] = new SubSlotData(slot.sub_[i].SubUID, slot.sub_[i].Type);
        }
    }

    public SlotData(Network.Api.CommonTeamSlotData slot)
        : this(slot.card_uid) => Fill(slot.subs);

    public SlotData(Network.Api.CommonTowerTeamSlotData slot)
        : this(slot.card_uid) => Fill(slot.subs);

    /// <summary>-1 for an empty slot.</summary>
    public long MainUID { get; private set; }

    public CardData? Main => IsEmpty ? null : UserData.Card[MainUID];

    public bool IsEmpty => MainUID == -1;

    public IReadOnlyList<SubSlotData> Sub => sub_;

    public int SubCnt => sub_.Count(static sub => !sub.IsEmpty);

    public bool IsDirty => is_dirty_ || sub_.Any(static sub => sub.IsDirty);

    /// <summary>Where the card stands in battle; an empty slot is behind everybody.</summary>
    public int Pos => Main?.Md.pos ?? 600;

    public int CombatPower => Main is { } main ? main.CombatPower + SumSubs(static sub => sub.SubCombatPower) : 0;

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

    /// <summary>Another card empties the sub slots.</summary>
    public void SetMainUID(long uid)
    {
        if (uid != MainUID)
        {
            RemoveSubSlot();
        }
        MainUID = uid;
        is_dirty_ = true;
    }

    public void DirtyReset()
    {
        is_dirty_ = false;
        foreach (var sub in sub_)
        {
            sub.DirtyReset();
        }
    }

    public bool IsSubOpen(int index) => Main?.IsSubOpen(index) ?? false;

    public bool CheckSubUID(long uid, Network.Api.TeamSubType type)
    {
        foreach (var sub in sub_)
        {
            if (sub.SubUID == uid && sub.Type == type)
            {
                return true;
            }
        }
        return false;
    }

    public void RemoveSubUID(long uid, Network.Api.TeamSubType type)
    {
        foreach (var sub in sub_)
        {
            if (sub.SubUID == uid && sub.Type == type)
            {
                sub.Remove();
            }
        }
    }

    public void RemoveSubSlot()
    {
        foreach (var sub in sub_)
        {
            sub.Remove();
        }
    }

    /// <summary>The filled sub slots as a save sends them.</summary>
    internal Network.Api.CommonTeamSubData[] SendSubs()
        => [.. sub_.Select((sub, slot) => new Network.Api.CommonTeamSubData { type = sub.Type, uid = sub.SubUID, slot = slot }).Where(static sub => sub.uid != -1)];

    private void Fill(Network.Api.CommonTeamSubData[]? subs)
    {
        foreach (var entry in subs ?? [])
        {
            if (entry.slot is >= 0 and < MAX_SUB)
            {
                sub_[entry.slot] = new SubSlotData(entry);
            }
        }
    }

    private int SumSubs(Func<SubSlotData, int> value)
    {
        var sum = 0;
        foreach (var sub in sub_)
        {
            sum += value(sub);
        }
        return sum;
    }
}
