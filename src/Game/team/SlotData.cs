/// <summary>One slot of a team: a main card and four sub slots. Keeps uids only, so its statistics always follow the cards.</summary>
public sealed class SlotData : SlotBase
{
    public const int MAX_SUB = 4;

    /// <summary>The same card with the same in its sub slots, whatever is marked.</summary>
    public static readonly IEqualityComparer<SlotData> SameContent = EqualityComparer<SlotData>.Create(
        static (a, b) => a!.MainUID == b!.MainUID && a.sub_.Select(static sub => (sub.SubUID, sub.Type)).SequenceEqual(b.sub_.Select(static sub => (sub.SubUID, sub.Type))));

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

    /// <summary>A copy that has not been saved either.</summary>
    public SlotData(SlotData slot)
    {
        (MainUID, is_dirty_) = (slot.MainUID, slot.is_dirty_);
        for (var i = 0; i < MAX_SUB; i++)
        {
            sub_[i] = new SubSlotData(slot.sub_[i].SubUID, slot.sub_[i].Type) { IsDirty = slot.sub_[i].IsDirty };
        }
    }

    public SlotData(Network.Api.CommonTeamSlotData slot)
        : this(slot.card_uid) => Fill(slot.subs);

    public SlotData(Network.Api.CommonTowerTeamSlotData slot)
        : this(slot.card_uid) => Fill(slot.subs);

    /// <summary>-1 for an empty slot.</summary>
    public long MainUID { get; private set; }

    public override CardData? Main => IsEmpty ? null : UserData.Card.Find(MainUID);

    public bool IsEmpty => MainUID == -1;

    public IReadOnlyList<SubSlotData> Sub => sub_;

    public int SubCnt => sub_.Count(static sub => !sub.IsEmpty);

    public bool IsDirty => is_dirty_ || sub_.Any(static sub => sub.IsDirty);

    /// <summary>Where the card stands in battle; an empty slot is behind everybody.</summary>
    public int Pos => Main?.Md.pos ?? 600;

    public override int CombatPower => IsEmpty ? 0 : base.CombatPower;

    protected override IReadOnlyList<SubSlotBase?> SubSlots => sub_;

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
}
