using QxUtil;
using Frame = AeId.CardInfoOR;

/// <summary>All about one card, in a window over any screen. A tap beside it closes it.</summary>
public sealed class DialogCardDetail : DialogBase
{
    private readonly CardInfoPanel panel_;
    private bool is_resting_ = true;        // the finger that opened the dialog or turned its page is still down

    /// <param name="card">Anybody's.</param>
    /// <param name="end_action">When it has closed.</param>
    /// <param name="is_sup">The card is another player's: it leads to no stories.</param>
    public DialogCardDetail(CardData card, Action? end_action, bool is_sup)
        : base(end_action, null)
    {
        Card = card;
        atlas_ = Borrow(Id.Atlas.CardInfo);
        ae_ = Part(Id.Ae.CardInfoOR);
        panel_ = Own(new CardInfoPanel(List<AeScrollArea>("CardDetailAreaOR"), CardInfoPanel.OVER_DIALOG) { HasStories = !is_sup, HasCommas = false });
    }

    public CardData Card { get; }

    protected override Qx.Layer DispLayer => Qx.Layer.TOP;

    protected override bool Black => true;

    protected override void DispIn()
    {
        base.DispIn();
        ae_[Frame.Black].Visible = false;
        panel_.Init(ae_, Frame.InfoArea, Frame.InfoButton);
        panel_.Show(Card);
    }

    protected override void DispOut()
    {
        base.DispOut();
        panel_.Hide();
    }

    protected override void UpdateUI()
    {
        is_resting_ &= Qx.Touch.Push(0);
        if (!panel_.Appear() || is_resting_)
        {
            return;
        }
        if (panel_.LoupeTap)
        {
            panel_.OpenViewer();
        }
        else if (panel_.StoryTap)
        {
            panel_.OpenStories();
            Close(false);
        }
        else if (panel_.Step())
        {
            is_resting_ = true;
        }
        else if (GameUtil.DisplayTap && !ae_[Frame.InfoArea].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Close(false);
        }
    }
}
