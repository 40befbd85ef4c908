using QxUtil;
using static AeId.GachaExchange;
using static Id.SYSTEM_TEXT;
using Cell = AeId.GachaExchangeCell;

/// <summary>The cards that the points of a lottery buy.</summary>
public sealed class DialogGachaExchange : DialogBase
{
    private readonly GachaData gacha_;
    private readonly Action<MasterGachaExchange.Items> on_chosen_;
    private readonly AeScrollView scroll_;
    private readonly MasterGachaExchange.Items[] rows_;
    private MasterGachaExchange.Items? chosen_;

    /// <param name="gacha">The lottery.</param>
    /// <param name="on_chosen">Gets the row of a card that the player can pay, when the dialog has closed.</param>
    public DialogGachaExchange(GachaData gacha, Action<MasterGachaExchange.Items> on_chosen)
        : base(null, null)
    {
        (gacha_, on_chosen_, rows_) = (gacha, on_chosen, MasterData.GachaExchange.GetExchange_ByGahcaId(gacha.GachaId));
        OnEnd = () => on_chosen_(chosen_!);
        atlas_ = Borrow(Id.Atlas.Gacha);
        ae_ = Part(Id.Ae.GachaExchange);
        scroll_ = List<AeScrollView>("GachaExchangeList");
    }

    protected override bool Black => true;

    protected override Qx.Layer DispLayer => Qx.Layer.TOP;

    private bool IsEnough => gacha_.GachaPt >= gacha_.Md.pt_need;

    protected override void DispIn()
    {
        base.DispIn();
        ae_[TextTitle].String = MasterData.TextSystem[GACHA_EXCHANGE_DIALOG_CAPTION];
        ae_[TextNote].String = GameUtil.Text(GACHA_EXCHANGE_DIALOG_MSG, gacha_.Md.pt_need);
        ae_[TextPt].String = gacha_.GachaPt.ToComma();
        scroll_.Init(ae_, ListArea, ScrollBarArea, ListSize, Id.Ae.GachaExchangeCell, [atlas_], (Id.Ae.IconChara128, Loader.Atlas.LoadAsync(Id.Atlas.Icon)));
        scroll_.Fill(rows_.Select(row => new ExchangeElement(row.card, gacha_.Md.pt_need, IsEnough)));
    }

    protected override void UpdateUI()
    {
        if (ae_[CancelButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Close(true);
        }
        else if (scroll_.Find<ExchangeElement>(static entry => entry.DetailTap) is { } shown)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            UserData.Gacha.PickupCardId = shown.CardId;
            _ = new DialogCardDetailPickup(Array.ConvertAll(rows_, static row => row.card));
            Close(true);
        }
        else if (scroll_.FindTap() is ExchangeElement entry)
        {
            if (!IsEnough)
            {
                Refuse(GACHA_EXCHANGE_ERROR);
                return;
            }
            Sound.Se.Play(Id.Se.SE_002_Decision);
            chosen_ = FindRow(entry.CardId);
            Close(false);
        }
    }

    private MasterGachaExchange.Items? FindRow(int card_id) => Array.Find(rows_, row => row.card == card_id);

    private sealed class ExchangeElement(int card_id, int need, bool is_enough) : ElementBase
    {
        public int CardId => card_id;

        public override bool Tap => Ready && Ae[Cell.ExchangeButton].Tap;

        public bool DetailTap => Ready && Ae[Cell.IconChara].Tap;

        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            var icon = ae_elm.ChildAe![0];
            Ae[Cell.IconChara].AePlayer = icon;
            icon.Play();
            IconUtil.SetCardMdIcon(icon, Loader.Atlas.LoadAsync(Id.Atlas.Icon), card_id);
            Ae[Cell.TextName].String = MasterData.Card[card_id].name;
            Ae[Cell.TextNeed].String = GameUtil.Text(GACHA_EXCHANGE_NEED_PT, need);
            Ae[Cell.ExchangeButtonHold].Visible = !is_enough;
            Ae[Cell.MarkHeld].Visible = UserData.Card.CheckHave(card_id);
        }
    }
}
