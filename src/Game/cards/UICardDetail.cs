using Frame = AeId.CardInfo;

/// <summary>All about one of the player's cards, beside a strip of icons that leads to the others.</summary>
public sealed class UICardDetail : UICardInfo
{
    private State state_;

    private enum State
    {
        None,       // another screen comes, or a window is open
        Start,      // figure and icons are on their way
        Main,
    }

    /// <summary>What the card screens open with.</summary>
    public static CardData? SelectCard
    {
        get => UserData.Card.SelectCard;
        set => UserData.Card.SelectCard = value;
    }

    /// <summary>The cards through which they page.</summary>
    public static List<CardData> CardList
    {
        get => UserData.Card.CardDetailList ??= [];
        set => UserData.Card.CardDetailList = value;
    }

    /// <summary>Who comes without a choice begins with the first card of the collection.</summary>
    public static void NeedCards()
    {
        if (CardList.Count == 0)
        {
            var cards = SortUtil.CardSort(SortUtil.GetData(SortUtil.eList.CardList));
            CardList = cards.Count > 0 ? cards : [.. UserData.Card.Values];        // the filter of the list may let none pass
            SelectCard = CardList[0];
        }
        SelectCard ??= CardList[0];
    }

    public override void Load()
    {
        base.Load();
        atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.CardInfo);
        ae_ = Part(Id.Ae.CardInfo);
        ae_title_ = Part(Id.Ae.CardInfoTitle);
        panel_ = new CardInfoPanel("CardDetailArea", CardInfoPanel.OVER_SCREEN);
        strip_ = new IconStrip("CardDetailIconList");
    }

    public override void Init()
    {
        panel_!.Init(ae_, Frame.InfoArea, Frame.InfoButton);
        strip_!.Init(ae_, Frame.CharaScrollArea, Frame.CharaSize, Frame.ArrowU, Frame.ArrowB);
    }

    public override void DispIn()
    {
        base.DispIn();
        NeedCards();
        panel_!.Page = CardInfoPanel.Mode.Info;
        strip_!.Fill(CardList.Select(static card => new CardIconElement(card)), Math.Max(0, CardList.IndexOf(SelectCard!)));
        Setup();
    }

    protected override void UpdateUI()
    {
        switch (state_)
        {
            case State.Start when Appear():
                state_ = State.Main;
                break;
            case State.Main when ae_title_[AeId.CardInfoTitle.BackButton].Tap:
                state_ = State.None;
                GoBack();
                break;
            case State.Main when ae_[Frame.ReinforceButton].Tap:
                state_ = State.None;
                Go(Home.SubScene.CardStrength);
                break;
            case State.Main when ae_[Frame.HelpButton].Tap:
                state_ = State.None;
                OpenHelp(GoOn);
                break;
            case State.Main when panel_!.StoryTap:
                state_ = State.None;
                panel_.OpenStories();
                break;
            case State.Main when panel_!.LoupeTap:
                state_ = State.None;
                panel_.OpenViewer(GoOn);
                break;
            case State.Main when strip_!.Step():
                SelectCard = CardList[strip_.Selected];
                Setup();
                break;
            case State.Main:
                panel_!.Step();
                break;
        }
    }

    private void GoOn() => state_ = State.Main;

    private void Setup()
    {
        SelectCard!.UpdateStrengthBadge();
        ae_[Frame.Badge].Visible = SelectCard.StrengthEnable;
        panel_!.Show(SelectCard);
        state_ = State.Start;
    }
}
