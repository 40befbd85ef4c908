/// <summary>A team of five slots.</summary>
public sealed class TeamData : HoldDataBase
{
    public const int MAX_SLOT = 5;

    private SlotData[] slot_ = NewSlots();
    private string? name_;
    private bool dirty_;

    public TeamData(long uid) => UID = uid;

    public TeamData(Network.Api.CommonTeamData data)
        : this(data.uid, data.name, data.slots)
    {
    }

    public TeamData(Network.ApiPvpTeamList.PvpTeamData data)
        : this(data.uid, "", data.slots)
    {
    }

    private TeamData(long uid, string? name, Network.Api.CommonTeamSlotData[]? slots)
    {
        UID = uid;
        Name = name ?? "";
        foreach (var entry in slots ?? [])
        {
            if (entry.slot is >= 0 and < MAX_SLOT)
            {
                slot_[entry.slot] = new SlotData(entry);
            }
        }
    }

    public long UID { get; }

    /// <summary>A team that nobody has named is called by its number.</summary>
    public string Name
    {
        get => name_ ??= GameUtil.Text(Id.SYSTEM_TEXT.TEAM_NAME, UID);
        set => name_ = value;
    }

    public IReadOnlyList<SlotData> Slot => slot_;

    public int SlotCnt => slot_.Count(static slot => !slot.IsEmpty);

    public int CombatPower => slot_.Sum(static slot => slot.CombatPower);

    public bool IsEmpty => SlotCnt == 0;

    public bool IsDirty => dirty_ || slot_.Any(static slot => slot.IsDirty);

    public void SetDirty() => dirty_ = true;

    public void DirtyReset()
    {
        dirty_ = false;
        foreach (var slot in slot_)
        {
            slot.DirtyReset();
        }
    }

    /// <summary>Marked as changed, and really another team than that one: a choice may have been taken back.</summary>
    public bool DiffersFrom(TeamData team) => IsDirty && !slot_.SequenceEqual(team.slot_, SlotData.SameContent);

    /// <summary>What was changed stays marked in the copy.</summary>
    public override object Clone()
    {
        var copy = (TeamData)MemberwiseClone();
        copy.slot_ = CopySlots();
        return copy;
    }

    public bool CheckUID(long uid) => slot_.Any(slot => slot.MainUID == uid);

    public bool CheckUseSubSlot() => slot_.Any(static slot => slot.SubCnt > 0);

    public void RemoveMainSlot()
    {
        foreach (var slot in slot_)
        {
            slot.SetMainUID(-1);
        }
        dirty_ = true;
    }

    public void RemoveSubUID(long uid, Network.Api.TeamSubType type)
    {
        foreach (var slot in slot_)
        {
            slot.RemoveSubUID(uid, type);
        }
        dirty_ = true;
    }

    public void RemoveSubSlot()
    {
        foreach (var slot in slot_)
        {
            slot.RemoveSubSlot();
        }
        dirty_ = true;
    }

    /// <summary>Forgets what the player no longer has: growth may have used it up since this copy was made.</summary>
    public void DropGone()
    {
        foreach (var slot in slot_)
        {
            foreach (var sub in slot.Sub)
            {
                if (sub.Instance == null)
                {
                    sub.Remove();
                }
            }
        }
    }

    /// <summary>Main cards by slot. A card that was already in the team brings its sub slots along.</summary>
    public void SetMainChara(CardData?[] cards)
    {
        var before = CopySlots();
        for (var i = 0; i < cards.Length; i++)
        {
            if (cards[i] is { } card && Array.Find(before, slot => slot.MainUID == card.UID) is { } moved)
            {
                slot_[i] = new SlotData(moved);
            }
            else
            {
                slot_[i].SetMainUID(cards[i]?.UID ?? -1);
            }
        }
        dirty_ = true;
    }

    public void SetData(Network.Api.CommonTowerTeamSlotData slot)
    {
        if (slot.slot is >= 0 and < MAX_SLOT)
        {
            slot_[slot.slot] = new SlotData(slot);
        }
    }

    public void SetTutorialData(long uid) => slot_[0] = new SlotData(uid);

    /// <summary>The filled slots as a save sends them.</summary>
    public Network.Api.CommonTeamSlotData[] SendData() => SendData(slot_);

    public Network.Api.CommonTowerTeamSlotData[] SendTowerData(int battle_num)
        => [.. SendData().Select(slot => new Network.Api.CommonTowerTeamSlotData { card_uid = slot.card_uid, slot = slot.slot, battle_num = battle_num, subs = slot.subs })];

    internal static Network.Api.CommonTeamSlotData[] SendData(SlotData[] slots)
        => [.. slots.Select((slot, number) => new Network.Api.CommonTeamSlotData { card_uid = slot.MainUID, slot = number, subs = slot.SendSubs() }).Where(static slot => slot.card_uid != -1)];

    private static SlotData[] NewSlots() => [new(-1), new(-1), new(-1), new(-1), new(-1)];

    private SlotData[] CopySlots() => Array.ConvertAll(slot_, static slot => new SlotData(slot));
}
