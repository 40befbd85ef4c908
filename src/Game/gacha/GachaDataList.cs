/// <summary>The lotteries on offer, and what their screens hand to each other.</summary>
public sealed class GachaDataList : HoldDataListBase<GachaData>
{
    /// <summary>The points of ended lotteries were not settled in this run yet.</summary>
    public bool IsFirst { get; set; } = true;

    /// <summary>The tutorial's draw is under way.</summary>
    public bool IsTutotial { get; set; }

    /// <summary>The lottery that the screen opens with.</summary>
    public int JumpGachaId { get; set; } = -1;

    /// <summary>The card that was last looked at among those that points buy. Where it is shown, too, it is the first.</summary>
    public int PickupCardId { get; set; } = -1;

    public bool IsGachaPtCheck => IsFirst || dic_.Values.Any(static gacha => gacha.IsGachaPtCheck && gacha.IsEnd);

    public void SetData(Network.ApiGetGachaList.GachaResultData[]? res)
    {
        foreach (var record in res ?? [])
        {
            if (MasterData.Gacha.ContainsKey(record.gacha_id))
            {
                AddOw(record.gacha_id, new GachaData(record));
            }
        }
    }

    /// <summary>There is a lottery that the player has not seen yet.</summary>
    public bool CheckNewGachaId() => dic_.Values.Any(static gacha => !SaveLoad.Data.GachaNew.Contains(gacha.GachaId));

    /// <summary>The player could draw somewhere.</summary>
    public bool GachaEnableExist()
        => dic_.Values.Any(static gacha => gacha.Btns.Any(static button => button.BtnId >= 0 && !button.IsDisable && button.CurrencyEnough(-1)));
}
