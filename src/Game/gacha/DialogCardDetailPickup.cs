using QxUtil;
using Frame = AeId.CardRelease;

/// <summary>Cards of a lottery before anybody owns them, each as it would be fully grown.</summary>
public sealed class DialogCardDetailPickup : DialogBase
{
    private readonly List<CardData> cards_;
    private readonly int first_;
    private readonly CardInfoPanel panel_;
    private readonly IconStrip strip_;
    private readonly Qx.AePlayer ae_title_;

    /// <param name="card_ids">Of the master data.</param>
    public DialogCardDetailPickup(int[] card_ids)
        : base(null, null)
    {
        (cards_, first_) = ([.. card_ids.Select(static id => new CardData(-1, id))], Math.Max(0, Array.IndexOf(card_ids, UserData.Gacha.PickupCardId)));
        cards_.ForEach(static card => card.SetMaxParam());
        atlas_ = Borrow(Id.Atlas.CardInfo);
        ae_ = Part(Id.Ae.CardRelease);
        ae_title_ = Part(Id.Ae.CardReleaseTitle);
        panel_ = Own(new CardInfoPanel(List<AeScrollArea>("CardPickupDetailArea"), CardInfoPanel.OVER_DIALOG, is_preview: true) { BeginsAnew = true });
        strip_ = new IconStrip(List<AeScrollView>("CardPickupIconList"));
    }

    protected override Qx.Layer DispLayer => Qx.Layer.TOP;

    protected override bool Black => true;

    protected override void DispIn()
    {
        base.DispIn();
        ae_title_.Play("In", "Loop");
        foreach (var layer in (ReadOnlySpan<int>)[Frame.WinReleaseItem, Frame.ReleaseItem, Frame.TextRelease, Frame.ReleaseButton, Frame.PickButton, Frame.PickButtonHold])
        {
            ae_[layer].Visible = false;     // nothing is unlocked here
        }
        panel_.Init(ae_, Frame.InfoArea, Frame.InfoButton);
        strip_.Init(ae_, Frame.CharaScrollArea, Frame.CharaSize, Frame.ArrowU, Frame.ArrowB);
        strip_.Fill(cards_.Select(static card => new CardIdIconElement(card, false)), first_);
        panel_.Show(cards_[first_]);
    }

    protected override void DispOut()
    {
        base.DispOut();
        ae_title_.Play("Out", null);
        ae_title_.LoopCount = 1;
        panel_.Hide();
    }

    protected override void Disp()
    {
        base.Disp();
        using var layer = Qx.Graphic.On(DispLayer);
        ae_title_.Disp();
    }

    protected override void UpdateUI()
    {
        if (!panel_.Appear())
        {
            return;
        }
        if (ae_title_[AeId.CardReleaseTitle.BackButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Close(false);
        }
        else if (panel_.LoupeTap)
        {
            panel_.OpenViewer();
        }
        else if (strip_.Step())
        {
            panel_.Show(cards_[strip_.Selected]);
        }
        else
        {
            panel_.Step();
        }
    }
}
