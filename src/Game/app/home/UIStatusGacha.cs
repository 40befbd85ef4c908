using QxUtil;
using static AeId.GachaHeader;

/// <summary>The money and tickets at the top of the lottery screens, laid out for the lottery that is shown.</summary>
public sealed class UIStatusGacha : UIStatusBar
{
    private static readonly int[] IN = [In1, In2, In3, In4, In5, In6];
    private static readonly int[] LOOP = [Loop1, Loop2, Loop3, Loop4, Loop5, Loop6];
    private static readonly int[] OUT = [Out1, Out2, Out3, Out4, Out5, Out6];

    private readonly int[] item_ids_ = new int[2];      // the tickets shown; 0 is none
    private int ptn_;
    private Qx.Task? change_;
    private ValueObserve<int>? pay_currency_;
    private ValueObserve<int>? free_currency_;
    private ValueObserve<int>? item1_;
    private ValueObserve<int>? item2_;

    public bool TapCurrency => ae_[PlusButton].Tap;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Gacha);
        ae_ = Part(Id.Ae.GachaHeader);
    }

    public override void Delete()
    {
        base.Delete();
        pay_currency_?.Delete();
        free_currency_?.Delete();
        item1_?.Delete();
        item2_?.Delete();
    }

    public override void Init()
    {
        var ae = ae_;
        ae[IconCoin].Texture = Fee.Get(atlas_, Id.CURRENCY_TYPE.PAY_CURRENCY);
        ae[IconKiseki].Texture = Fee.Get(atlas_, Id.CURRENCY_TYPE.CURRENCY);
        pay_currency_ = new(value => ae[TextKisekiNum].String = value.ToComma());
        free_currency_ = new(value => ae[TextCoinNum].String = value.ToComma());
        item1_ = new(value => ae[TextTicketNum1].String = value.ToDispQty(true));
        item2_ = new(value => ae[TextTicketNum2].String = value.ToDispQty(true));
        TextUpdate();
    }

    /// <summary>Comes in once the lottery is known: <see cref="ChangeCurrency"/>.</summary>
    public override void DispIn() { }

    public override void DispLoop() { }

    public override void DispOut()
    {
        change_?.Clear();
        if (Active)
        {
            ae_.Play(OUT[ptn_], -1);
            ae_.LoopCount = 1;
        }
    }

    public void TextUpdate()
    {
        free_currency_!.Value = UserData.Player.DispFreeCurrency;
        pay_currency_!.Value = UserData.Player.DispPayCurrency;
        if (item_ids_[0] > 0)
        {
            item1_!.Value = UserData.Item.GetQuantity(item_ids_[0]);
        }
        if (item_ids_[1] > 0)
        {
            item2_!.Value = UserData.Item.GetQuantity(item_ids_[1]);
        }
    }

    public void ChangeCurrency(int gacha_id)
    {
        var old = ptn_;
        ptn_ = Math.Max((int)MasterData.Gacha[gacha_id].header - 1, 0);
        if (!Active)
        {
            ChangeCurrencyIn(gacha_id);
        }
        else if (old != ptn_)
        {
            change_ = ae_.Play(OUT[old], () => ChangeCurrencyIn(gacha_id));
        }
    }

    public void ChangeCurrencyIn(int gacha_id)
    {
        TextUpdate();
        ae_.Play(IN[ptn_], LOOP[ptn_]);
        switch ((Id.GACHA_HEADER)MasterData.Gacha[gacha_id].header)
        {
            case Id.GACHA_HEADER.SR:
                SetTicket(0, IconTicket2, Id.CONSTANTS.GACHA_TICKET_SR, Id.CURRENCY_TYPE.ITEM_SRGACHA);
                break;
            case Id.GACHA_HEADER.SSR:
                SetTicket(0, IconTicket2, Id.CONSTANTS.GACHA_TICKET_SSR, Id.CURRENCY_TYPE.ITEM_SSRGACHA);
                break;
            case Id.GACHA_HEADER.NORMAL:
                SetTicket(0, IconTicket1, Id.CONSTANTS.GACHA_TICKET, Id.CURRENCY_TYPE.ITEM_GACHA);
                SetTicket(1, IconTicket2, Id.CONSTANTS.GACHA_TICKET_10, Id.CURRENCY_TYPE.ITEM_GACHA10);
                break;
            case Id.GACHA_HEADER.SR_SSR:
                SetTicket(0, IconTicket1, Id.CONSTANTS.GACHA_TICKET_SR, Id.CURRENCY_TYPE.ITEM_SRGACHA);
                SetTicket(1, IconTicket2, Id.CONSTANTS.GACHA_TICKET_SSR, Id.CURRENCY_TYPE.ITEM_SSRGACHA);
                break;
        }
    }

    protected override void UpdateUI()
    {
        if (!Home.HomeEnable)
        {
            return;
        }
        if (TapCurrency)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            CurrencyWindow.Open();
        }
        TextUpdate();
    }

    private void SetTicket(int slot, int layer, Id.CONSTANTS item, Id.CURRENCY_TYPE type)
    {
        ae_[layer].Texture = Fee.Get(atlas_, type);
        item_ids_[slot] = MasterData.Constants[item];
    }
}
