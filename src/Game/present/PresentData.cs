/// <summary>A present in the box or in its history.</summary>
public sealed class PresentData : HoldDataBase
{
    public PresentData(Network.Api.CommonPresentBoxResultData data)
        : this(data.uid, data.receive_time, data.time, data.item == null ? "" : GameUtil.GetRewardItemText(data.item), data.txt)
        => Items = data.item;

    public PresentData(long uid, string? get_date, string? lmt, string title, string? text)
    {
        UID = uid;
        GetDate = GameUtil.ToDateTime(get_date);
        Limit = GameUtil.ToDateTime(lmt);
        Title = title;
        Text = text ?? "";
    }

    public long UID { get; }

    public DateTime GetDate { get; }

    /// <summary>Can be taken until then.</summary>
    public DateTime Limit { get; }

    /// <summary>When the player took it, by the server's clock; null where only the server knows, as for what was taken before this start.</summary>
    public DateTime? RcvdDate { get; set; }

    public string Title { get; }

    /// <summary>Where it came from.</summary>
    public string Text { get; }

    public Network.Api.CommonRewardItemResultData? Items { get; }

    public bool IsLimit => GameUtil.NowTime > Limit;

    public SortUtil.eFilterType FilterType => (Id.ITEM_TYPES?)Items?.type switch
    {
        Id.ITEM_TYPES.ITEM => FilterOf(MasterData.Items[Items!.iid]),
        Id.ITEM_TYPES.CREDIT => SortUtil.eFilterType.Coin,
        Id.ITEM_TYPES.FREE_CURRENCY => SortUtil.eFilterType.Currency,
        Id.ITEM_TYPES.CARD => SortUtil.eFilterType.Card,
        Id.ITEM_TYPES.STAMINA => SortUtil.eFilterType.Stamina,
        Id.ITEM_TYPES.SEAL => SortUtil.eFilterType.Seal,
        _ => SortUtil.eFilterType.Other,
    };

    private static SortUtil.eFilterType FilterOf(MasterItems.Items item) => item switch
    {
        { effect_type: Id.ITEM_EFFECT_TYPE.SKIP } => SortUtil.eFilterType.SkipItem,
        { effect_type: Id.ITEM_EFFECT_TYPE.PIECE } => SortUtil.eFilterType.Kakera,
        { item_kind: (int)Id.ITEM_KIND.CREDIT } => SortUtil.eFilterType.Coin,
        { item_kind: (int)Id.ITEM_KIND.STRENGTH } => SortUtil.eFilterType.StrengthItem,
        _ => SortUtil.eFilterType.Other,
    };
}
