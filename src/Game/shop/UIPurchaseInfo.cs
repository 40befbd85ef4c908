using QxUtil;
using static AeId.PurchaselInfo;
using Cell = AeId.ShopExchangeItemSheet;

/// <summary>What the player holds of gems, as whom, and which passes run how long.</summary>
public sealed class UIPurchaseInfo : UITitled
{
    private static readonly int[] SUBSC_ICON = [Bannar3, Bannar2, Bannar];
    private static readonly int[] STUBS = [Stub3, Stub2, Stub];

    private readonly Qx.AePlayer[] ae_subsc_ = new Qx.AePlayer[SUBSC_ICON.Length];
    private readonly GameUtil.RemainTime?[] remain_time_ = new GameUtil.RemainTime?[SUBSC_ICON.Length];
    private readonly int[] help_ = new int[SUBSC_ICON.Length];

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Shop);
        ae_ = Part(Id.Ae.PurchaselInfo);
        ae_title_ = TitlePart(Id.Ae.PurchaselTitle, AeId.PurchaselTitle.BackButton);
        for (var i = 0; i < ae_subsc_.Length; i++)
        {
            ae_subsc_[i] = Part(Id.Ae.ShopExchangeItemSheet);
        }
    }

    public override void Init()
    {
        ae_[TextExplanation].String = MasterData.TextSystem[Id.SYSTEM_TEXT.PURCHASE_INFO_SPECIAL_NONE];
        for (var i = 0; i < ae_subsc_.Length; i++)
        {
            ae_[SUBSC_ICON[i]].AePlayer = ae_subsc_[i];
        }
    }

    public override void DispIn()
    {
        base.DispIn();
        var player = UserData.Player;
        ae_[TextStone].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_CURRENCY];
        ae_[TextPaidStone].String = GameUtil.Text(Id.SYSTEM_TEXT.PURCHASE_INFO_PAY, player.PayCurrency.ToComma());
        ae_[TextGratisStone].String = GameUtil.Text(Id.SYSTEM_TEXT.PURCHASE_INFO_FREE, player.FreeCurrency.ToComma());
        ae_[TextName].String = player.UserName;
        ae_[TextID].String = GameUtil.Text(Id.SYSTEM_TEXT.PURCHASE_INFO_USER_ID, UserData.InquiryId);
        IGrouping<int, SubscriptionData>[] passes = [.. UserData.Subscription.Values.Where(static held => !held.IsFinish).GroupBy(static held => held.Md.group).Take(SUBSC_ICON.Length)];
        for (var i = 0; i < ae_subsc_.Length; i++)
        {
            ae_subsc_[i].Stop();
            remain_time_[i] = null;
            ae_[STUBS[i]].Visible = i < passes.Length;
            if (i < passes.Length)
            {
                Show(i, passes[i]);
            }
        }
        ae_[TextExplanation].Visible = ae_[Place].Visible = passes.Length == 0;
    }

    protected override void UpdateUI()
    {
        foreach (var time in remain_time_)
        {
            time?.Update();
        }
        for (var i = 0; i < ae_subsc_.Length; i++)
        {
            if (ae_subsc_[i].Active && ae_subsc_[i][Cell.BtnHelp].Tap)
            {
                ShowHelp(help_[i]);
                return;
            }
        }
    }

    private void Show(int slot, IGrouping<int, SubscriptionData> pass)
    {
        var (ae, row) = (ae_subsc_[slot], MasterData.SubscriptionGroup[pass.Key]);
        ae.Play();
        foreach (var layer in (ReadOnlySpan<int>)[Cell.ItemLock, Cell.BlackItem, Cell.BlackTotal, Cell.TextLock])
        {
            ae[layer].Visible = false;
        }
        IconUtil.IconTaskSet(ae[Cell.ItemBannar], Loader.Atlas.LoadAsync(row.banner), false);
        ae[Cell.TextTotal].String = "";
        ae[Cell.TextName].String = MasterData.PayShopItem.Values.FirstOrDefault(item => (Id.ITEM_TYPES)item.item_type_id == Id.ITEM_TYPES.SUBSCRIPTION && item.item_id == pass.Key) is { } sold
            ? MasterData.PayShop[sold.pay_shop_id].name
            : "";
        ae[Cell.TextItem].String = string.Join(SaveLoad.IsJapanese ? "、" : ", ", pass.Select(static held => held.Md.name));
        remain_time_[slot] = new GameUtil.RemainTime(pass.First().FinishAt, text => ae[Cell.TextPrice].String = text);
        remain_time_[slot]!.Update();
        help_[slot] = row.help;
    }
}
