using Frame = AeId.CardInfo;

/// <summary>All about one of the player's cards, beside a strip of icons that leads to the others.</summary>
public sealed class UICardDetail() : UICardInfo("Detail", is_preview: false)
{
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
        ae_ = Part(Id.Ae.CardInfo);
        ae_title_ = TitlePart(Id.Ae.CardInfoTitle, AeId.CardInfoTitle.BackButton);
    }

    public override void Init()
    {
        panel_.Init(ae_, Frame.InfoArea, Frame.InfoButton);
        strip_.Init(ae_, Frame.CharaScrollArea, Frame.CharaSize, Frame.ArrowU, Frame.ArrowB);
    }

    public override void DispIn()
    {
        base.DispIn();
        NeedCards();
        panel_.Page = CardInfoPanel.Mode.Info;
        strip_.Fill(CardList.Select(static card => new CardIconElement(card)), Math.Max(0, CardList.IndexOf(SelectCard!)));
        Setup();
    }

    protected override void UpdateTaps()
    {
        if (ae_[Frame.ReinforceButton].Tap)
        {
            Go(Home.SubScene.CardStrength);
        }
        else if (ae_[Frame.HelpButton].Tap)
        {
            OpenHelp();
        }
        else if (panel_.StoryTap)
        {
            panel_.OpenStories();
        }
        else if (panel_.LoupeTap)
        {
            panel_.OpenViewer();
        }
        else if (strip_.Step())
        {
            SelectCard = CardList[strip_.Selected];
            Setup();
        }
        else
        {
            panel_.Step();
        }
    }

    private void Setup()
    {
        SelectCard!.UpdateStrengthBadge();
        ae_[Frame.Badge].Visible = SelectCard.StrengthEnable;
        panel_.Show(SelectCard);
    }
}
