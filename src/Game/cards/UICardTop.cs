using QxUtil;
using static AeId.CardList;
using static AtlasId.CardInfo;
using static SortUtil;

/// <summary>The collection, a page each for the player's cards, those still to be unlocked, and the seals.</summary>
public sealed class UICardTop : UITitledList
{
    /// <summary>By mode.</summary>
    private static readonly Page[] PAGES =
    [
        new(new(CardButton, (int)Mode.Card, nameof(BtnCard)), eList.CardList, Id.SYSTEM_TEXT.CARD_LIST_NONE),
        new(new(UnfreeButton, (int)Mode.UnlockCard, nameof(BtnUnfree)), eList.CardListUnlock, Id.SYSTEM_TEXT.CARD_UNLOCK_LIST_NONE),
        new(new(SealButton, (int)Mode.Seal, nameof(BtnSeal)), eList.SealList, Id.SYSTEM_TEXT.SEAL_LIST_NONE),
    ];

    private Qx.Atlas atlas_icon_ = null!;
    private Mode mode_;

    private enum Mode
    {
        Card,
        UnlockCard,
        Seal,
    }

    private sealed record Page(ToggleButton Tab, eList List, Id.SYSTEM_TEXT NoneText)
    {
        /// <summary>The value under the icons, for as long as the game runs.</summary>
        public IconInfo Info { get; set; }
    }

    private Page Current => PAGES[(int)mode_];

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.CardInfo);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.CardList);
        ae_title_ = TitlePart(Id.Ae.CardListTitle, AeId.CardListTitle.BackButton);
        scroll_ = List<AeScrollView>("CardList");
    }

    public override void Init()
    {
        mode_ = Mode.Card;
        scroll_.Init(ae_, MainListArea, ScrollBarArea, ListSize, Id.Ae.ListChara, [atlas_icon_]);
        scroll_.IsAeAnimation = true;
        scroll_.HasPlaces = true;
    }

    public override void DispIn()
    {
        base.DispIn();
        Mark();
        if (UserData.Player.IsSupportUpdate)
        {
            CallApi.ApiUserSupport(() =>
            {
                if (!IsEnd && ae_ != null)      // page or hub may be gone when the answer comes
                {
                    Mark();     // what is lent is in use too
                }
            });
        }
        if (scroll_.Ready)
        {
            scroll_.Show();      // the cards come in with their page
        }
    }

    protected override void UpdateUI()
    {
        if (ae_[FormButton].Tap)
        {
            UserData.Quest.QuestId = -1;
            Go(Home.SubScene.Team);
        }
        else if (ae_.FindTap(PAGES, static page => page.Tab.Layer) is >= 0 and var page)
        {
            Turn((Mode)page);
        }
        else if (ae_[SortButton1].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new DialogSortCard(Current.List, (DialogSortCard.Mode)mode_, OnSorted, null);
        }
        else if (ae_[SortButton2].Tap)
        {
            Sound.Se.Play(Id.Se.SE_005_WindowPopup);
            DialogInfoChangeCard.IconInfo = Current.Info;
            _ = new DialogInfoChangeCard((DialogInfoChangeCard.Mode)mode_, OnInfoChanged, null);
        }
        else if (scroll_.FindTap() is { } entry)
        {
            Open(entry);
        }
    }

    private void Mark()
    {
        UserData.Card.UpdateStrengthBadge();
        UserData.Card.UpdateTeamIn();
        UserData.Seal.UpdateTeamIn();
        UserData.Seal.UpdateStrengthBadge();        // what sits in a party is no material
        Setup();
    }

    private void Setup()
    {
        foreach (var page in PAGES)
        {
            page.Tab.Light(ae_, atlas_, page == Current);
        }
        ae_[SealButtonHold].Visible = !UserData.Flags[Id.FLAGS.OPEN_SEAL];
        ae_[BadgeUnfree].Visible = MasterData.Card.CheckUnlockExist();

        Fill(GetEntries(GetData(Current.List)));
        ae_[TextNoItem].Visible = scroll_.ElmList.Count == 0;
        ae_[TextNoItem].String = MasterData.TextSystem[Current.NoneText];
        ae_[TextOwn].String = mode_ == Mode.Seal ? $"{UserData.Seal.Count}" : (UserData.Card.Count, MasterData.Card.Count).ToFraction();
        ShowInfo();
    }

    private IEnumerable<IconElement> GetEntries(SortData sort) => mode_ switch
    {
        Mode.Card => CardSort(sort).Select(static card => new CardListElement(card, true)),
        Mode.UnlockCard => UnlockCardFilter(sort).Select(static card => new UnlockCardListElement(card)).OrderByDescending(static entry => entry.EnableUnlock),
        _ => SealSort(sort).Select(static seal => new SealListElement(seal, true)),
    };

    private void ShowInfo()
    {
        foreach (var entry in scroll_.ElmList)
        {
            ((IconElement)entry).Info = Current.Info;
        }
        scroll_.ApplyData();
        ae_[TextSort2].String = GetIconInfoText(Current.Info, false);
    }

    private void Turn(Mode mode)
    {
        if (mode == Mode.Seal && !UserData.Flags[Id.FLAGS.OPEN_SEAL])
        {
            Refuse(Id.SYSTEM_TEXT.QUEST_TOP_UNLOCK_CONTENTS_ERROR);
            return;
        }
        Sound.Se.Play(Id.Se.SE_004_Tap);
        if (mode != mode_)
        {
            mode_ = mode;
            Setup();
        }
    }

    /// <summary>Leads to the screen of what was tapped, which pages through the list as it stands here.</summary>
    private void Open(ElementBase entry)
    {
        switch (entry)
        {
            case CardListElement { Card: var card }:
                UICardDetail.SelectCard = card;
                UICardDetail.CardList = [.. scroll_.ElmList.Cast<CardListElement>().Select(static entry => entry.Card)];
                Go(Home.SubScene.CardDetail);
                break;
            case UnlockCardListElement { Card: var card }:
                UICardDetailUnlock.SelectCard = card.CardId;
                Go(Home.SubScene.CardDetailUnlock);
                break;
            case SealListElement { Seal: var seal }:
                UISealDetail.SelectSeal = seal;
                UISealDetail.SealList = [.. scroll_.ElmList.Cast<SealListElement>().Select(static entry => entry.Seal)];
                Go(Home.SubScene.SealDetail);
                break;
        }
    }

    private void OnSorted()
    {
        Current.Info = GetIconInfo(GetData(Current.List).SortType);
        Setup();
    }

    private void OnInfoChanged()
    {
        Current.Info = DialogInfoChangeCard.IconInfo;
        ShowInfo();
    }
}
