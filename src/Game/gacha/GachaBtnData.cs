/// <summary>A button that draws from a lottery, with what was drawn with it.</summary>
public sealed class GachaBtnData
{
    public GachaBtnData(int id)
    {
        BtnId = id;
        IsTicket = id >= 1 && !IsCurrency(Md.currency1) && !IsCurrency(Md.currency2);
    }

    /// <summary>-1: nothing stands in this place.</summary>
    public int BtnId { get; }

    public int Buy { get; set; }

    public int DayBuy { get; set; }

    public MasterGachaBtn.Items Md => MasterData.GachaBtn[BtnId];

    /// <summary>Which of the two prices the next draw takes: the second only when the first cannot be paid.</summary>
    public int CurIndex => !IsEmpty && (int)Md.currency2 != -1 && !CurrencyEnough(0) ? 1 : 0;

    public Id.CURRENCY_TYPE CurType => CurIndex == 0 ? Md.currency1 : Md.currency2;

    public int Num => CurIndex == 0 ? Md.num1 : Md.num2;

    /// <summary>The item that is the price; -1 when it is none.</summary>
    public int ItemId => MasterData.CurrencyType[(int)CurType] is { item_type_id: Id.ITEM_TYPES.ITEM } row ? row.item_id : -1;

    public bool IsPay => CurType == Id.CURRENCY_TYPE.PAY_CURRENCY;

    public bool IsLimit => !IsEmpty && Md.limit > 0;

    public bool IsDayLimit => !IsEmpty && Md.day_limit > 0;

    public bool IsDisable
        => IsEmpty || (IsLimit && Buy >= Md.limit) || (IsDayLimit && DayBuy >= Md.day_limit)
            || (!IsLimit && !IsDayLimit && IsTicket && !CurrencyEnough(CurIndex));

    /// <summary>Draws still allowed; 0 also without a limit.</summary>
    public int CanBuyNum => (IsLimit, IsDayLimit) switch
    {
        (true, true) => Math.Min(Md.limit - Buy, Md.day_limit - DayBuy),
        (true, false) => Md.limit - Buy,
        (false, true) => Md.day_limit - DayBuy,
        _ => 0,
    };

    private bool IsEmpty => BtnId == -1;

    private bool IsTicket { get; }

    /// <summary>The player can pay a price; -1 is the one of the next draw.</summary>
    public bool CurrencyEnough(int index)
    {
        if (IsEmpty)
        {
            return false;
        }
        return (index == -1 ? CurIndex : index) == 0
            ? GameUtil.GetCurrencyNum(Md.currency1, false) >= Md.num1
            : GameUtil.GetCurrencyNum(Md.currency2, false) >= Md.num2;
    }

    private static bool IsCurrency(Id.CURRENCY_TYPE type) => type is Id.CURRENCY_TYPE.PAY_CURRENCY or Id.CURRENCY_TYPE.CURRENCY;
}
