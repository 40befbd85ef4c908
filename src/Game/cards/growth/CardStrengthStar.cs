using QxUtil;
using static Id.SYSTEM_TEXT;
using Bless = AeId.DitailStateUp;
using Layer = AeId.ReinforceCardStar;
using Rise = AeId.DitailStarUp;

/// <summary>What makes a card shine: more stars, and blessings once it has them all. Both are paid with pieces of the card.</summary>
public sealed class CardStrengthStar(ReplaceableObject r_spine, StatusUpText stats_text, UICardStrength parent)
    : CardStrengthBase(Id.Ae.ReinforceCardStar, r_spine, stats_text, parent)
{
    private static readonly int[] STAR = [Layer.Star1, Layer.Star2, Layer.Star3, Layer.Star4, Layer.Star5];
    private static readonly int[] STAR_BASE = [Layer.StarBase1, Layer.StarBase2, Layer.StarBase3, Layer.StarBase4, Layer.StarBase5];

    // by the server's number of the blessing, from 1

    private static readonly int[] BTN = [Bless.PowerUpButton, Bless.GuardUpButton, Bless.CriticalUpButton];
    private static readonly int[] BTN_HOLD = [Bless.PowerUpButtonHold, Bless.GuardUpButtonHold, Bless.CriticalUpButtonHold];
    private static readonly int[] BTN_TEXT = [Bless.TextPowerUp, Bless.TextGuardUp, Bless.TextCriticalUp];

    private Qx.AePlayer ae_star_ = null!;
    private Qx.AePlayer ae_blessing_ = null!;
    private Qx.AePlayer ae_full_ = null!;
    private ItemCell cell_ = null!;
    private GainFlash flash_ = null!;
    private bool is_star_max_;      // when the page began: it changes with the next beginning only
    private bool is_dialog_open_;
    private bool is_celebrating_;   // the last star
    private Id.SYSTEM_TEXT? reason_;        // why the next step can't be taken

    protected override Id.FLAGS? Guide => is_star_max_ ? Id.FLAGS.TUTORIAL_CARD_BLESSING : Id.FLAGS.TUTORIAL_CARD_STAR;

    protected override int CombatLayer => Layer.TextPower;

    protected override int FigureLayer => Layer.CharaArea;

    protected override int SpineLayer => Layer.SpineSize;

    protected override int IconLayer => Layer.Card;

    protected override int FrameLayer => Layer.Frame;

    private MasterItems.Items Piece => MasterData.Items[Card.Md.piece];

    private Qx.AePlayer Panel => is_star_max_ ? ae_blessing_ : ae_star_;

    private (int Get, int Convert) Buttons => is_star_max_ ? (Bless.GetButton, Bless.ConvertButton) : (Rise.GetButton, Rise.ConvertButton);

    public override void Load()
    {
        base.Load();
        ae_star_ = Part(Id.Ae.DitailStarUp);
        ae_blessing_ = Part(Id.Ae.DitailStateUp);
        ae_full_ = Part(Id.Ae.ReinforceStarFull);
        cell_ = Own(new ItemCell());
        flash_ = Own(new GainFlash());
    }

    public override void Init()
    {
        ae_blessing_[Bless.TextMax].String = MasterData.TextSystem[STRENGTH_BLESSING_MAX];
        cell_.Init(ae_star_, Rise.Item);
        cell_.Init(ae_blessing_, Bless.Item);
    }

    public override void Start(CardData card)
    {
        base.Start(card);
        (is_star_max_, is_celebrating_) = (card.IsStarMax, false);
        is_dialog_open_ = UserData.Card.DialogOpenStar && Home.LastSubScene == Home.SubScene.None;
        UserData.Card.DialogOpenStar = false;
        ae_[Layer.InfoArea].AePlayer = Panel;
        (is_star_max_ ? ae_star_ : ae_blessing_).Stop();
        Panel.Play();
        Setup();
    }

    public override void End()
    {
        base.End();
        flash_.Stop();
        ae_full_.Stop();
    }

    public override void Disp() => flash_.Disp();

    protected override void UpdateUI()
    {
        if (is_celebrating_)
        {
            if (!stats_text_.IsActive)
            {
                parent_.Reload();       // back to here, for blessings
            }
        }
        else if (is_dialog_open_)
        {
            is_dialog_open_ = false;
            ShowPlaces(-1, is_again: false);
        }
        else if (Panel[Buttons.Get].Tap)
        {
            if (!Piece.IsGetEnable())
            {
                Refuse(STRENGTH_ITEM_GET_DISABLE);
                return;
            }
            Sound.Se.Play(Id.Se.SE_002_Decision);
            ShowPlaces(Card.NextStar?.piece_count ?? -1, is_again: true);
        }
        else if (Panel[Buttons.Convert].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new DialogPieceExchange(Card.CardId, OnExchanged, null);
        }
        else if (is_star_max_)
        {
            var blessing = ae_blessing_.FindTap(BTN) + 1;
            if (blessing > 0 && IsAllowed())
            {
                WebUtility.Connect(new Network.ApiCardBlessingUp(Card.UID, blessing), OnBlessed);
            }
        }
        else if (ae_star_[Rise.ReinforceButton].Tap && IsAllowed())
        {
            WebUtility.Connect(new Network.ApiCardRankUp(Card.UID), OnRisen);
        }
    }

    /// <summary>Where to get pieces. Who leaves for one of the places finds the window again on the way back.</summary>
    private void ShowPlaces(int needed, bool is_again)
    {
        _ = new DialogItemShortcutDialog(Piece, () =>
        {
            UICardStrength.StartMode = UICardStrength.Mode.StarUp;
            UserData.Card.DialogOpenStar |= is_again;
        }, null, needed);
    }

    private void OnExchanged()
    {
        Setup();
        parent_.UpdateBadge();
    }

    /// <summary>Says why not; else the server is asked.</summary>
    private bool IsAllowed()
    {
        if (reason_ is { } reason)
        {
            Refuse(reason);
            return false;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        return true;
    }

    private void OnRisen(Network.ApiCardRankUp.ResultData result)
    {
        Apply(result.card, result.reduce);
        Cheer(OutGameVoice.Evolution);
        flash_.Start(ae_[STAR[Card.Rank - 1]]);
        if (!Card.IsStarMax)
        {
            return;
        }
        ae_star_.Stop();
        ae_[Layer.InfoArea].AePlayer = ae_full_;
        ae_full_.Play();
        is_celebrating_ = true;
    }

    private void OnBlessed(Network.ApiCardBlessingUp.ResultData result)
    {
        Apply(result.card, result.reduce);
        Chime();
        r_spine_.Strike();
        flash_.Start(ae_[Layer.Card]);
    }

    private void Apply(Network.Api.CommonCardResultData? card, Network.Api.CommonReceiveResultData? reduce)
    {
        var before = (CardData)Card.Clone();
        UserData.Card.SetData(card);
        UserData.SetData(reduce);
        StatusUpText_Start(before, Card);
        Setup();
        parent_.UpdateBadge();
    }

    private void Setup()
    {
        ae_[Layer.TextPower].String = Card.CombatPower.ToComma();
        ae_[Layer.TextName].String = Card.Md.name;
        ae_[Layer.TextProtect].String = is_star_max_ ? GameUtil.Text(STRENGTH_BLESSING_PLUS, Card.Blessing.ToComma()) : "";
        for (var i = 0; i < STAR.Length; i++)
        {
            ae_[STAR[i]].Visible = !is_star_max_ && Card.Rank > i;
            ae_[STAR_BASE[i]].Visible = !is_star_max_;
        }
        if (is_star_max_)
        {
            ShowPrice(Bless.TextCost, MasterData.Constants[Id.CONSTANTS.BLESSING_PIECE], MasterData.Constants[Id.CONSTANTS.BLESSING_CREDIT]);
            ShowBlessings();
        }
        else if (Card.NextStar is { } cost)
        {
            ShowPrice(Rise.TextCost, cost.piece_count, cost.credit);
            ae_star_[Rise.ReinforceButtonHold].Visible = reason_ != null;
            ae_star_[Rise.ReinforceBadge].Visible = reason_ == null;
        }
        else
        {
            cell_.Hide();
            ae_star_[Rise.TextCost].String = "";
        }
    }

    private void ShowPrice(int text, int pieces, int credit)
    {
        var is_poor = UserData.Player.Credit < credit;
        reason_ = !cell_.ShowPrice(Piece.id, pieces) ? STRENGTH_ITEM_LACK : is_poor ? STRENGTH_COIN_LACK : null;
        Panel[text].String = GameUtil.Amount(credit, is_poor);
        var (button, is_on) = ((Qx.AeLayerButton)Panel[Buttons.Get], Piece.IsGetEnable());
        button.Tex = atlas_[is_on ? AtlasId.CardInfo.BtnPick : AtlasId.CardInfo.BtnPickHold];
        button.TexTap = atlas_[is_on ? AtlasId.CardInfo.BtnPickOn : AtlasId.CardInfo.BtnPickHold];
    }

    private void ShowBlessings()
    {
        if (Card.IsBlessingMax)
        {
            reason_ = STRENGTH_BLESSING_MAX_ERROR;
        }
        ae_blessing_[Bless.TextMax].Visible = Card.IsBlessingMax;
        int[] counts = [Card.BlessingOni, Card.BlessingKizuna, Card.BlessingKami];
        for (var i = 0; i < BTN.Length; i++)
        {
            ae_blessing_[BTN_TEXT[i]].String = "+" + counts[i].ToComma();
            ae_blessing_[BTN_HOLD[i]].Visible = reason_ != null;
        }
    }
}
