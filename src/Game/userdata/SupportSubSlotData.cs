/// <summary>A sub slot of somebody else's support: a card, a seal or nothing.</summary>
public sealed class SupportSubSlotData : SubSlotBase
{
    public CardData? Card;
    public SealData? Seal;
    /// <summary>
    /// An empty slot keeps CARD, so IsCard is true for it as well; ask IsEmpty to learn whether a
    /// card is really there.
    /// </summary>
    public Network.Api.TeamSubType Type = Network.Api.TeamSubType.CARD;

    public SupportSubSlotData()
    {
    }

    public SupportSubSlotData(Network.Api.CommonResultSupportSubData sub)
    {
        // A card takes precedence over a seal, and an id of 0 counts as absent. When neither is
        // present the slot simply stays empty.
        if (sub.card is { card_id: > 0 })
        {
            Card = new CardData(sub.card, CardOwner.OTHERS);
        }
        else if (sub.seal is { seal_id: > 0 })
        {
            // Type has to change together with Seal, because Instance chooses by Type and would
            // otherwise return the null Card.
            Type = Network.Api.TeamSubType.SEAL;
            Seal = new SealData(sub.seal);
        }
    }

    public SupportSubSlotData(MasterSupportNpcSub.Items row, int user_lv)
        : this(row.card_id, row.lv, row.rank, row.trust, row.dicipline, user_lv)
    {
    }

    public SupportSubSlotData(MasterPvpNpcSub.Items row, int user_lv)
        : this(row.card_id, row.lv, row.rank, row.trust, row.dicipline, user_lv)
    {
    }

    /// <summary>NPCs hold cards only; level 0 is that of the user.</summary>
    private SupportSubSlotData(int card_id, int lv, int rank, int trust, int dicipline, int user_lv)
    {
        // A row without a valid card id leaves the slot empty. Given a card, lv 0 with user_lv 40
        // makes it level 40, while lv 25 stays 25.
        if (card_id >= 1)
        {
            Card = new CardData(-1, card_id, lv == 0 ? user_lv : lv, rank, trust, dicipline, CardOwner.OTHERS);
        }
    }

    public bool IsCard => Type == Network.Api.TeamSubType.CARD;

    public bool IsSeal => Type == Network.Api.TeamSubType.SEAL;

    public bool IsEmpty => Card == null && Seal == null;

    /// <summary>
    /// For an empty slot this is the null Card, which SubSlotBase turns into zeros.
    /// </summary>
    public override ISubSlot? Instance => IsSeal ? Seal : Card;
}
