using QxUtil;
using Frame = AeId.CardRelease;

/// <summary>All about a card that the player does not own yet, as it would be fully grown, and the way to free it with its pieces.</summary>
public sealed class UICardDetailUnlock() : UICardInfo("Unlock", is_preview: true)
{
    private Qx.Atlas atlas_icon_ = null!;
    private Qx.AePlayer ae_item_icon_ = null!;
    private List<CardData> card_list_ = [];

    /// <summary>The master id of the card that the screen shows, or opens with.</summary>
    public static int SelectCard
    {
        get => UserData.Card.SelectUnlockCard;
        set => UserData.Card.SelectUnlockCard = value;
    }

    private CardData Card => card_list_[strip_.Selected];

    private MasterItems.Items Piece => MasterData.Items[Card.Md.piece];

    public override void Load()
    {
        base.Load();
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.CardRelease);
        ae_title_ = TitlePart(Id.Ae.CardReleaseTitle, AeId.CardReleaseTitle.BackButton);
        ae_item_icon_ = Part(Id.Ae.IconItem128, atlas_icon_);
    }

    public override void Init()
    {
        panel_.Init(ae_, Frame.InfoArea, Frame.InfoButton);
        strip_.Init(ae_, Frame.CharaScrollArea, Frame.CharaSize, Frame.ArrowU, Frame.ArrowB);
        ae_[Frame.ReleaseItem].AePlayer = ae_item_icon_;
        ae_item_icon_.Play();
    }

    public override void DispIn()
    {
        base.DispIn();
        card_list_ = [.. MasterData.Card.Values.Where(static row => !UserData.Card.CheckHave(row.id) && row.IsActive).OrderByDescending(static row => row.rank).ThenBy(static row => row.id).Select(Preview)];
        strip_.Fill(card_list_.Select(static card => new CardIdIconElement(card, true)), Math.Max(0, card_list_.FindIndex(static card => card.CardId == SelectCard)));
        if (card_list_.Count > 0)
        {
            Setup();
        }
    }

    protected override void UpdateTaps()
    {
        if (card_list_.Count == 0)
        {
            Qx.SceneManager.BaseScene.Back();       // the last card was freed
        }
        else if (ae_[Frame.ReleaseButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new DialogUnlockOpenConfirm(SelectCard, Unlock, null);
        }
        else if (ae_[Frame.PickButton].Tap)
        {
            FindPieces();
        }
        else if (panel_.LoupeTap)
        {
            panel_.OpenViewer();
        }
        else if (strip_.Step())
        {
            Setup();
        }
        else
        {
            panel_.Step();
        }
    }

    /// <summary>The card at the end of its growth.</summary>
    private static CardData Preview(MasterCard.Items row)
    {
        var card = new CardData(-1, row.id);
        card.SetMaxParam();
        return card;
    }

    private void Setup()
    {
        SelectCard = Card.CardId;
        panel_.Show(Card);
        IconUtil.SetItemIcon(ae_item_icon_, atlas_icon_, Piece.id, -1);
        var (held, needed) = (UserData.Item.GetQuantity(Piece.id), Card.Md.piece_count);
        var is_enough = held >= needed;
        var text = (held, needed).ToFraction();
        ae_[Frame.TextRelease].String = is_enough ? text : GameUtil.TextRed(text);
        ae_[Frame.ReleaseButton].Visible = is_enough;
        ae_[Frame.PickButton].Visible = !is_enough;
        ae_[Frame.PickButtonHold].Visible = !is_enough && !Piece.IsGetEnable();
    }

    private void FindPieces()
    {
        if (!Piece.IsGetEnable())
        {
            Refuse(Id.SYSTEM_TEXT.ITEM_GET_DISABLE_ERROR);
            return;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        panel_.Hide();
        _ = new DialogItemShortcutDialog(Piece, null, panel_.ComeBack, Card.Md.piece_count);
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
