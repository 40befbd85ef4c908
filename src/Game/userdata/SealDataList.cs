/// <summary>Every seal that the player owns.</summary>
public sealed class SealDataList : HoldDataListBase<SealData, Network.Api.CommonSealResultData>
{
    /// <summary>The seals that the detail screen pages through.</summary>
    public List<SealData> SealDetailList { get; set; } = [];

    public SealData? SelectSeal { get; set; }

    public override void SetData(Network.Api.CommonSealResultData? res)
    {
        if (res == null)
        {
            return;
        }
        // A uid that is already held keeps its SealData object and is refreshed in place, so a
        // reference to it, as in SelectSeal or SealDetailList, shows the new values too.
        if (dic_.TryGetValue(res.uid, out var seal))
        {
            seal.SetData(res);
        }
        else
        {
            dic_.Add(res.uid, new SealData(res));
        }
    }

    /// <summary>Other copies of a seal that may be used up for its star rank.</summary>
    public int GetSealCount(int seal_id, long uid)
    {
        var count = 0;
        foreach (var seal in dic_.Values)
        {
            // IsTeam is only as fresh as the last UpdateTeamIn, so run that after a team has
            // changed. With uids 5, 6 and 7 of one seal_id, where 6 is locked and 7 is free,
            // asking for uid 5 gives 1.
            if (seal.SealId == seal_id && seal.UID != uid && !seal.Lock && !seal.IsTeam)
            {
                count++;
            }
        }
        return count;
    }

    public void UpdateStrengthBadge()
    {
        foreach (var seal in dic_.Values)
        {
            seal.UpdateStrengthBadge();
        }
    }

    /// <summary>Marks the seals that sit in a sub slot of any team.</summary>
    public void UpdateTeamIn()
    {
        // Mark can only set the flag, so all flags are dropped first; otherwise a seal taken out
        // of its last team would stay marked.
        foreach (var seal in dic_.Values)
        {
            seal.IsTeam = false;
        }
        foreach (var team in UserData.Team.Values)
        {
            Mark(team.Slot);
        }
        Mark(UserData.Pvp.AtkTeam?.Slot);
        Mark(UserData.Pvp.DefTeam?.Slot);
        if (UserData.Tower.Team is { } parties)
        {
            foreach (var party in parties.Values)
            {
                Mark(party.Slot);
            }
        }
        Mark(UserData.Player.Support?.Slot);
    }

    private void Mark(IReadOnlyList<SlotData>? slots)
    {
        foreach (var slot in slots ?? [])
        {
            foreach (var sub in slot.Sub)
            {
                // Sub slots hold cards as well as seals. IsCard is tested before the lookup so
                // that a card's uid is not taken for that of a seal with the same number. A uid
                // without a record here is skipped.
                if (!sub.IsEmpty && !sub.IsCard && dic_.TryGetValue(sub.SubUID, out var seal))
                {
                    seal.IsTeam = true;
                }
            }
        }
    }
}
