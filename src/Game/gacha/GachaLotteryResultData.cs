/// <summary>One card of the last draw.</summary>
public sealed class GachaResultCard
{
    public int CardId { get; private set; } = -1;

    /// <summary>What came in place of a card that the player already had; -1 for a new card.</summary>
    public int ItemId { get; private set; } = -1;

    public int ItemNum { get; private set; }

    public bool IsEmpty => CardId == -1;

    public bool IsNew => ItemId == -1;

    public bool IsSSR => !IsEmpty && MasterData.Card[CardId].Rarity == CardRarity.SSR;

    /// <summary>Is opened in full even when the player skips.</summary>
    public bool IsSkipPerform => IsNew && IsSSR;

    public bool IsPerform => IsNew || IsSSR;

    /// <param name="card_id">The card drawn.</param>
    /// <param name="distinct">It came up earlier in the same draw.</param>
    public void SetData(int card_id, bool distinct)
    {
        CardId = card_id;
        if (distinct || UserData.Card.CheckHave(card_id))
        {
            var row = MasterData.Card[card_id];
            (ItemId, ItemNum) = (row.duplicate_item_id, row.duplicate_quantity);
        }
    }

    public void Clear() => (CardId, ItemId, ItemNum) = (-1, -1, 0);
}

/// <summary>The last draw, from the server's answer to the end of its result screen.</summary>
public sealed class GachaLotteryResultData
{
    private const int CARD_MAX = 10;

    public GachaResultCard[] Card { get; } = [.. Enumerable.Range(0, CARD_MAX).Select(static _ => new GachaResultCard())];

    /// <summary>Went to the present box.</summary>
    public Network.Api.CommonRewardItemResultData[]? Bonus { get; private set; }

    public int GachaId { get; private set; }

    public int GachaBtnId { get; private set; }

    /// <summary>What paid for the draw.</summary>
    public Id.CURRENCY_TYPE BeforeCurrency { get; private set; }

    public int BeforeGachaPt { get; private set; }

    public int BtnIdx { get; private set; }

    public bool IsSingle { get; private set; }

    public void Clear()
    {
        GachaId = GachaBtnId = BeforeGachaPt = -1;
        Bonus = null;
        foreach (var card in Card)
        {
            card.Clear();
        }
    }

    /// <summary>Keeps what the player had before the draw, then applies it to the player's data.</summary>
    public void SetData(int gacha_id, int btn_id, int idx, Network.ApiGachaLottery.ResultData res)
    {
        var gacha = UserData.Gacha[gacha_id];
        var button = gacha.GetBtnData(btn_id) ?? throw new ArgumentException($"Lottery {gacha_id} has no button {btn_id}");
        var card_ids = res.card_ids ?? [];
        GachaId = gacha_id;
        GachaBtnId = btn_id;
        BeforeCurrency = button.CurType;
        BeforeGachaPt = gacha.GachaPt;
        BtnIdx = idx;
        IsSingle = card_ids.Length == 1;
        for (var i = 0; i < Math.Min(card_ids.Length, CARD_MAX); i++)
        {
            Card[i].SetData(card_ids[i], Array.IndexOf(card_ids, card_ids[i]) < i);
        }
        Bonus = res.bonus;
        UserData.SetData(res.receive);
        UserData.SetData(res.reduce);
        button.Buy++;
        button.DayBuy++;
        gacha.StepCnt++;
        if (gacha.StepCnt >= MasterData.GachaStepUp.GetStepMax(gacha_id))
        {
            gacha.StepCnt = 0;
        }
        if (!UserData.Flags[Id.FLAGS.STORE_REVIEW] && !UserData.Gacha.IsTutotial)
        {
            UserData.IsStoreReview |= Array.Exists(Card, static card => card.IsSSR);
        }
    }
}
