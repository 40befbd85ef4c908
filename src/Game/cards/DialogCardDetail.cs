using Frame = AeId.CardInfoOR;

/// <summary>All about one card, in a window over any screen. A tap beside it closes it.</summary>
public sealed class DialogCardDetail : DialogBase
{
    private readonly CardInfoPanel panel_;
    private State state_;

    private enum State
    {
        None,       // a viewer is open, or the dialog leaves
        Push,       // the finger that opened the dialog or turned its page still rests
        Start,
        Main,
    }

    /// <param name="card">Anybody's.</param>
    /// <param name="end_action">When it has closed.</param>
    /// <param name="is_sup">The card is another player's: it leads to no stories.</param>
    public DialogCardDetail(CardData card, Action? end_action, bool is_sup)
        : base(end_action, null)
    {
        Card = card;
        panel_ = new CardInfoPanel("CardDetailAreaOR", CardInfoPanel.OVER_DIALOG) { HasStories = !is_sup };
        atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.CardInfo);
        ae_ = Loader.AePlayer.LoadAsync(Id.Ae.CardInfoOR, [atlas_, Loader.Atlas.LoadAsync(Id.Atlas.Com)]);
    }

    public CardData Card { get; }

    protected override Qx.Layer DispLayer => Qx.Layer.TOP;

    protected override bool Black => true;

    public override void Delete()
    {
        if (ae_ == null)
        {
            return;
        }
        base.Delete();
        panel_.Delete();
    }

    protected override void DispIn()
    {
        base.DispIn();
        ae_[Frame.Black].Visible = false;
        panel_.Init(ae_, Frame.InfoArea, Frame.InfoButton);
        panel_.Show(Card);
        state_ = State.Start;
    }

    protected override void DispOut()
    {
        base.DispOut();
        panel_.Hide();
    }

    protected override void UpdateUI()
    {
        switch (state_)
        {
            case State.Start when panel_.Appear():
                state_ = State.Push;
                break;
            case State.Push when !Qx.Touch.Push(0):
                state_ = State.Main;
                break;
            case State.Main when panel_.LoupeTap:
                state_ = State.None;
                panel_.OpenViewer(() => state_ = State.Main);
                break;
            case State.Main when panel_.StoryTap:
                state_ = State.None;
                panel_.OpenStories();
                Close(false);
                break;
            case State.Main when panel_.Step():
                state_ = State.Push;
                break;
            case State.Main when GameUtil.DisplayTap && !ae_[Frame.InfoArea].Tap:
                Sound.Se.Play(Id.Se.SE_003_Cancel);
                state_ = State.None;
                Close(false);
                break;
        }
    }
}
