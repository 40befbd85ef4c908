/// <summary>Fills a team with the strongest of what the player owns.</summary>
public static class TeamRecommendation
{
    /// <param name="team">What is filled.</param>
    /// <param name="setting">The player's wishes.</param>
    /// <param name="admits">Who can be a main card; everybody without it.</param>
    public static void Fill(TeamData team, RecommendSetting setting, Func<CardData, bool>? admits = null)
    {
        if (!setting.SubOnly)
        {
            FillMain(team, setting.SelectTime, admits);
        }
        FillSub(team);
    }

    /// <summary>Cards of the preferred times of day come first, however strong the others are.</summary>
    private static void FillMain(TeamData team, int times, Func<CardData, bool>? admits)
    {
        team.RemoveMainSlot();
        var cards = UserData.Card.Values.Where(static card => card.Md.time is Id.TIME.DAYTIME or Id.TIME.EVENING or Id.TIME.NIGHT)
            .Where(card => admits?.Invoke(card) != false)
            .OrderByDescending(card => times >> (int)card.Md.time & 1).ThenByDescending(static card => card.CombatPower);
        foreach (var (slot, card) in team.Slot.Zip(cards))
        {
            slot.SetMainUID(card.UID);
        }
    }

    /// <summary>The strongest for the first slots; of equals, cards before seals.</summary>
    private static void FillSub(TeamData team)
    {
        team.RemoveSubSlot();
        var subs = UserData.Card.Values.Where(card => !team.CheckUID(card.UID)).Cast<ISubSlot>().Concat(UserData.Seal.Values).OrderByDescending(static sub => sub.SubCombatPower);
        var open = team.Slot.SelectMany(static slot => slot.Sub.Take(slot.Main?.SubSlot ?? 0));
        foreach (var (place, sub) in open.Zip(subs))
        {
            place.Set(sub.UID, sub.SubType);
        }
    }
}
