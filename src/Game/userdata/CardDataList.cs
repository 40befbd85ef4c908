/// <summary>Every card that the player owns, and what the card screens hand to each other.</summary>
public sealed class CardDataList : HoldDataListBase<CardData>
{
    /// <summary>The cards that the detail screen pages through.</summary>
    public List<CardData>? CardDetailList { get; set; }

    public CardData? SelectCard { get; set; }

    public int SelectUnlockCard { get; set; } = -1;

    public bool DialogOpenDicipline { get; set; }

    public bool DialogOpenStar { get; set; }

    /// <summary>The growth page to open first; -1 for none.</summary>
    public UICardStrength.Mode StartMode { get; set; } = (UICardStrength.Mode)(-1);

    public void SetData(Network.Api.CommonCardResultData[]? res)
    {
        if (res == null)
        {
            return;
        }
        foreach (var record in res)
        {
            Merge(record);
        }
        UpdateStrengthBadge();
    }

    public void SetData(Network.Api.CommonCardResultData? res)
    {
        if (res != null)
        {
            Merge(res);
            UpdateStrengthBadge();
        }
    }

    /// <summary>The first record of a card counts, for every copy of it.</summary>
    public void SetData(Network.Api.CommonCardStatusUpResultData[]? res)
    {
        if (res == null)
        {
            return;
        }
        foreach (var card in dic_.Values)
        {
            if (Array.Find(res, stat => stat.card_id == card.CardId) is { } stat)
            {
                card.SetData(stat);
            }
        }
    }

    public bool CheckHave(int card_id) => GetByCardId(card_id) != null;

    public CardData? GetByCardId(int card_id)
    {
        foreach (var card in dic_.Values)
        {
            if (card.CardId == card_id)
            {
                return card;
            }
        }
        return null;
    }

    /// <summary>Of the cards with this aptitude for treasure hunts, or of all (-1).</summary>
    public int TotalCombatPower(Id.TREASURE_HUNT_TYPE hunt)
    {
        var total = 0;
        foreach (var card in dic_.Values)
        {
            if ((int)hunt == -1 || card.Md.treasure == hunt)
            {
                total += card.CombatPower;
            }
        }
        return total;
    }

    public void UpdateStrengthBadge()
    {
        foreach (var card in dic_.Values)
        {
            card.UpdateStrengthBadge();
        }
    }

    /// <summary>The fully grown card with which the tutorial's battle is fought.</summary>
    public void SetTutorialData(long uid)
    {
        const int CARD_ID = 12002;
        var card = new CardData(uid, CARD_ID);
        card.SetTutorial(uid, CARD_ID, 99, 5, 5, 8);
        card.AddSkill(120021, 80, 1);
        card.AddSkill(120023, 10, 3);
        AddOw(uid, card);
    }

    /// <summary>Marks where each card is in use. A card in several places shows the last of this order.</summary>
    public void UpdateTeamIn()
    {
        foreach (var card in dic_.Values)
        {
            card.TeamUsed = eUsed.None;
        }
        Mark(UserData.Player.Support?.Slot, eUsed.Support);
        Mark(UserData.Pvp.AtkTeam?.Slot, eUsed.Pvp);
        Mark(UserData.Pvp.DefTeam?.Slot, eUsed.Pvp);
        if (UserData.Tower.Team is { } parties)
        {
            foreach (var party in parties.Values)
            {
                Mark(party.Slot, eUsed.Tower);
            }
        }
        foreach (var team in UserData.Team.Values)
        {
            Mark(team.Slot, eUsed.Main);
        }
    }

    private void Merge(Network.Api.CommonCardResultData record)
    {
        if (dic_.TryGetValue(record.uid, out var card))
        {
            card.SetData(record);
        }
        else
        {
            dic_.Add(record.uid, new CardData(record));
        }
    }

    private void Mark(IReadOnlyList<SlotData>? slots, eUsed used)
    {
        foreach (var slot in slots ?? [])
        {
            Mark(slot.MainUID, used);
            foreach (var sub in slot.Sub)
            {
                if (sub.IsCard)
                {
                    Mark(sub.SubUID, used);
                }
            }
        }
    }

    private void Mark(long uid, eUsed used)
    {
        if (dic_.TryGetValue(uid, out var card))
        {
            card.TeamUsed = used;
        }
    }
}
