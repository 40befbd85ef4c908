using QxUtil;

/// <summary>A screen all about one card, beside a strip of icons that leads to others.</summary>
/// <param name="name">Of its lists.</param>
/// <param name="is_preview">The cards are not the player's.</param>
public abstract class UICardInfo(string name, bool is_preview) : UITitled
{
    protected CardInfoPanel panel_ { get; private set; } = null!;

    protected IconStrip strip_ { get; private set; } = null!;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.CardInfo);
        panel_ = Own(new CardInfoPanel(List<AeScrollArea>($"Card{name}Area"), CardInfoPanel.OVER_SCREEN, is_preview));
        strip_ = new IconStrip(List<AeScrollView>($"Card{name}IconList"));
    }

    public override void DispOut()
    {
        base.DispOut();
        panel_.Hide();
    }

    public override void DispStop()
    {
        base.DispStop();
        panel_.Stop();
    }

    protected sealed override void UpdateUI()
    {
        if (panel_.Appear())
        {
            UpdateTaps();
        }
    }

    /// <summary>One step once the card's figure has come.</summary>
    protected abstract void UpdateTaps();
}
