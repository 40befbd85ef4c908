/// <summary>What a card carries from floor to floor of a tower event.</summary>
public sealed class TowerCard : HoldDataBase
{
    public TowerCard(Network.Api.CommonTowerCardData data)
        : this(data.card_uid, data.event_id) => (Damage, Charge, IsDead) = (data.damage, data.charge, data.is_dead);

    public TowerCard(long uid, int ev_id) => (UID, EventID) = (uid, ev_id);

    public int EventID { get; }

    public long UID { get; }

    /// <summary>Hit points lost so far.</summary>
    public int Damage { get; set; }

    /// <summary>Of the special move, 0 to 100.</summary>
    public int Charge { get; set; }

    public bool IsDead { get; set; }

    public float HpRate => UserData.Card[UID].Hp is > 0 and var hp ? (hp - Damage) / (float)hp : 0;

    public float LsRate => Charge / 100f;

    public Network.Api.CommonTowerCardData SendFinish()
        => new() { card_uid = UID, event_id = EventID, damage = Damage, charge = Charge, is_dead = IsDead };
}

/// <summary>The cards of one tower event. A card that was not in the tower yet is unhurt.</summary>
public sealed class TowerCardList : HoldDataListBase<TowerCard>
{
    public new TowerCard this[long uid]
    {
        get
        {
            if (!dic_.TryGetValue(uid, out var card))
            {
                card = AddData(uid, UserData.Tower.EventId);
            }
            return card;
        }
    }

    public TowerCard AddData(long uid, int ev_id) => dic_[uid] = new TowerCard(uid, ev_id);

    public void SetData(Network.Api.CommonTowerCardData card) => AddOw(card.card_uid, new TowerCard(card));
}
