using QxUtil;
using Frame = AeId.CardRelease;

/// <summary>All about a card that the player does not own yet, as it would be fully grown, and the way to free it with its pieces.</summary>
public sealed class UICardDetailUnlock : UICardInfo
{
    private Qx.Atlas? atlas_icon_;
    private Qx.AePlayer? ae_item_icon_;
    private List<CardData> card_list_ = [];
    private State state_;

    private enum State
    {
        None,       // an answer is awaited, another screen comes, or a window is open
        Start,      // figure and icons are on their way
        Main,
        Empty,      // the last card was freed
    }

    /// <summary>The master id of the card that the screen shows, or opens with.</summary>
    public static int SelectCard
    {
        get => UserData.Card.SelectUnlockCard;
        set => UserData.Card.SelectUnlockCard = value;
    }

    public override bool Ready => AllReady(ae_item_icon_, atlas_icon_) && base.Ready;

    private CardData Card => card_list_[strip_!.Selected];

    private MasterItems.Items Piece => MasterData.Items[Card.Md.piece];

    public override void Load()
    {
        base.Load();
        atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.CardInfo);
        atlas_icon_ = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.CardRelease);
        ae_title_ = Part(Id.Ae.CardReleaseTitle);
        ae_item_icon_ = Loader.AePlayer.LoadAsync(Id.Ae.IconItem128, atlas_icon_);
        panel_ = new CardInfoPanel("CardUnlockDetailArea", CardInfoPanel.OVER_SCREEN, is_preview: true);
        strip_ = new IconStrip("CardUnlockIconList");
    }

    public override void Delete()
    {
        base.Delete();
        ae_item_icon_?.Delete();
        (atlas_icon_, ae_item_icon_) = (null, null);
        card_list_.Clear();
    }

    public override void Init()
    {
        panel_!.Init(ae_, Frame.InfoArea, Frame.InfoButton);
        strip_!.Init(ae_, Frame.CharaScrollArea, Frame.CharaSize, Frame.ArrowU, Frame.ArrowB);
        ae_[Frame.ReleaseItem].AePlayer = ae_item_icon_;
        ae_item_icon_!.Play();
    }

    public override void DispIn()
    {
        base.DispIn();
        card_list_ = [.. MasterData.Card.Values.Where(static row => !UserData.Card.CheckHave(row.id) && row.IsActive).OrderByDescending(static row => row.rank).ThenBy(static row => row.id).Select(Preview)];
        strip_!.Fill(card_list_.Select(static card => new CardIdIconElement(card, true)), Math.Max(0, card_list_.FindIndex(static card => card.CardId == SelectCard)));
        if (card_list_.Count == 0)
        {
            state_ = State.Empty;
            return;
        }
        Setup();
    }

    protected override void UpdateUI()
    {
        switch (state_)
        {
            case State.Empty:
                state_ = State.None;
                GoBack();
                break;
            case State.Start when Appear():
                state_ = State.Main;
                break;
            case State.Main when ae_title_[AeId.CardReleaseTitle.BackButton].Tap:
                state_ = State.None;
                GoBack();
                break;
            case State.Main when ae_[Frame.ReleaseButton].Tap:
                Sound.Se.Play(Id.Se.SE_002_Decision);
                state_ = State.None;
                _ = new DialogUnlockOpenConfirm(SelectCard, Unlock, GoOn);
                break;
            case State.Main when ae_[Frame.PickButton].Tap:
                FindPieces();
                break;
            case State.Main when panel_!.LoupeTap:
                state_ = State.None;
                panel_.OpenViewer(GoOn);
                break;
            case State.Main when strip_!.Step():
                Setup();
                break;
            case State.Main:
                panel_!.Step();
                break;
        }
    }

    /// <summary>The card at the end of its growth.</summary>
    private static CardData Preview(MasterCard.Items row)
    {
        var card = new CardData(-1, row.id);
        card.SetMaxParam();
        return card;
    }

    private void GoOn() => state_ = State.Main;

    private void Setup()
    {
        SelectCard = Card.CardId;
        panel_!.Show(Card);
        IconUtil.SetItemIcon(ae_item_icon_!, atlas_icon_!, Piece.id, -1);
        var (held, needed) = (UserData.Item.GetQuantity(Piece.id), Card.Md.piece_count);
        var is_enough = held >= needed;
        var text = (held, needed).ToFraction();
        ae_[Frame.TextRelease].String = is_enough ? text : GameUtil.TextRed(text);
        ae_[Frame.ReleaseButton].Visible = is_enough;
        ae_[Frame.PickButton].Visible = !is_enough;
        ae_[Frame.PickButtonHold].Visible = !is_enough && !Piece.IsGetEnable();
        state_ = State.Start;
    }

    private void FindPieces()
    {
        if (!Piece.IsGetEnable())
        {
            Refuse(MasterData.TextSystem[Id.SYSTEM_TEXT.ITEM_GET_DISABLE_ERROR]);
            return;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        state_ = State.None;
        _ = new DialogItemShortcutDialog(Piece, static () => Home.StartSubScene = Home.SubScene.CardDetailUnlock, GoOn, Card.Md.piece_count);
    }

    private void Unlock() => WebUtility.Connect(new Network.ApiCardPieceChange(Card.CardId), result =>
    {
        UserData.Card.SetData(result.card);
        UserData.Item.SetData(result.item);
        var card = UserData.Card[result.card!.uid];
        _ = new DialogCardGet(card.CardId, () =>
        {
            (UICardDetail.CardList, UICardDetail.SelectCard) = ([card], card);
            Qx.SceneManager.BaseScene.ChangeSubScene((int)Home.SubScene.CardDetail, -1);
        }, true, true);
    });
}
