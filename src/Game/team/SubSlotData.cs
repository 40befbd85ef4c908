/// <summary>One sub slot of the player's own: the uid of a card or a seal.</summary>
public sealed class SubSlotData : SubSlotBase
{
    public SubSlotData(long uid, Network.Api.TeamSubType type) => (SubUID, Type) = (uid, type);

    public SubSlotData(Network.Api.CommonTeamSubData data) => (SubUID, Type) = (data.uid, data.type);

    /// <summary>-1 for an empty slot.</summary>
    public long SubUID { get; private set; }

    public Network.Api.TeamSubType Type { get; private set; }

    public bool IsDirty { get; set; }

    public bool IsEmpty => SubUID == -1;

    public bool IsCard => !IsEmpty && Type == Network.Api.TeamSubType.CARD;

    /// <summary>None either when it has been used up since.</summary>
    public override ISubSlot? Instance
        => IsEmpty ? null : Type == Network.Api.TeamSubType.SEAL ? UserData.Seal.Find(SubUID) : UserData.Card.Find(SubUID);

    public void DirtyReset() => IsDirty = false;

    public void Set(SubSlotData sub) => Set(sub.SubUID, sub.Type);

    public void Set(long uid, Network.Api.TeamSubType type)
    {
        (SubUID, Type) = (uid, type);
        IsDirty = true;
    }

    public void Remove() => Set(-1, Network.Api.TeamSubType.CARD);
}
