/// <summary>The three slots that the player lends to others, one for each time of day.</summary>
public sealed class UserSupportData : HoldDataBase
{
    public const int MAX_SLOT = 3;

    private SlotData[] slot_ = [new(-1), new(-1), new(-1)];
    private DateTime[] recv_at_ = new DateTime[MAX_SLOT];       // when each slot's reward was last taken

    public IReadOnlyList<SlotData> Slot => slot_;

    public int SlotCnt => slot_.Count(static slot => !slot.IsEmpty);

    public bool IsEmpty => SlotCnt == 0;

    public bool IsDirty => slot_.Any(static slot => slot.IsDirty);

    public int CombatPower => slot_.Sum(static slot => slot.CombatPower);

    public void DirtyReset()
    {
        foreach (var slot in slot_)
        {
            slot.DirtyReset();
        }
    }

    public override object Clone()
    {
        var copy = (UserSupportData)MemberwiseClone();
        copy.slot_ = Array.ConvertAll(slot_, static slot => new SlotData(slot));
        copy.recv_at_ = [.. recv_at_];
        return copy;
    }

    public void Copy(UserSupportData team) => slot_ = Array.ConvertAll(team.slot_, static slot => new SlotData(slot));

    public void SetData(Network.ApiUserSupport.ResultSupportData[]? res)
    {
        foreach (var entry in res ?? [])
        {
            if (entry.slot is >= 0 and < MAX_SLOT)
            {
                slot_[entry.slot] = new SlotData(entry);
                recv_at_[entry.slot] = GameUtil.ToDateTime(entry.receive_at);
            }
        }
    }

    public void SetData(int slot, string? receive_at)
    {
        if (receive_at != null && slot is >= 0 and < MAX_SLOT)
        {
            recv_at_[slot] = GameUtil.ToDateTime(receive_at);
        }
    }

    public void SetData(int[]? slot, string? receive_at)
    {
        foreach (var number in slot ?? [])
        {
            SetData(number, receive_at);
        }
    }

    /// <summary>An empty slot begins to earn when it is filled.</summary>
    public void SetMainChara(int idx, long uid)
    {
        if (slot_[idx].IsEmpty)
        {
            recv_at_[idx] = GameUtil.NowTime;
        }
        slot_[idx].SetMainUID(uid);
    }

    public void SetSlot(int idx, SlotData slot) => slot_[idx] = slot;

    public void RemoveSubUID(long uid, Network.Api.TeamSubType type)
    {
        foreach (var slot in slot_)
        {
            slot.RemoveSubUID(uid, type);
        }
    }

    public Network.Api.CommonTeamSlotData[] SendData() => TeamData.SendData(slot_);

    /// <summary>The reward that a slot has gathered, by whole hours. Shown only: the server pays.</summary>
    public int SupportPoint(int slot) => slot_[slot].IsEmpty ? 0 : MasterData.Constants.GetSupportReward(recv_at_[slot]);
}
