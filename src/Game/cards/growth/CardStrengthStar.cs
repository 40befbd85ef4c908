using QxUtil;
using static Id.SYSTEM_TEXT;
using Bless = AeId.DitailStateUp;
using Layer = AeId.ReinforceCardStar;
using Rise = AeId.DitailStarUp;

/// <summary>What makes a card shine: more stars, and blessings once it has them all. Both are paid with pieces of the card.</summary>
public sealed class CardStrengthStar : CardStrengthBase
{
    private static readonly int[] STAR = [Layer.Star1, Layer.Star2, Layer.Star3, Layer.Star4, Layer.Star5];
    private static readonly int[] STAR_BASE = [Layer.StarBase1, Layer.StarBase2, Layer.StarBase3, Layer.StarBase4, Layer.StarBase5];

    // by the server's number of the blessing, from 1

    private static readonly int[] BTN = [Bless.PowerUpButton, Bless.GuardUpButton, Bless.CriticalUpButton];
    private static readonly int[] BTN_HOLD = [Bless.PowerUpButtonHold, Bless.GuardUpButtonHold, Bless.CriticalUpButtonHold];
    private static readonly int[] BTN_TEXT = [Bless.TextPowerUp, Bless.TextGuardUp, Bless.TextCriticalUp];

    private readonly Qx.AePlayer ae_star_;
    private readonly Qx.AePlayer ae_blessing_;
    private readonly Qx.AePlayer ae_full_;
    private readonly ItemCell cell_ = new();
    private readonly GainFlash flash_ = new();
    private bool is_star_max_;      // when the page began: it changes with the next beginning only
    private bool is_dialog_open_;
    private Id.SYSTEM_TEXT? reason_;        // why the next step can't be taken
    private State state_;

    public CardStrengthStar(ReplaceableObject r_spine, StatusUpText stats_text, UICardStrength parent)
        : base(Id.Ae.ReinforceCardStar, r_spine, stats_text, parent)
    {
        Qx.Atlas[] atlases = [atlas_, Loader.Atlas.LoadAsync(Id.Atlas.Com)];
        ae_star_ = Loader.AePlayer.LoadAsync(Id.Ae.DitailStarUp, atlases);
        ae_blessing_ = Loader.AePlayer.LoadAsync(Id.Ae.DitailStateUp, atlases);
        ae_full_ = Loader.AePlayer.LoadAsync(Id.Ae.ReinforceStarFull, atlases);
    }

    private enum State
    {
        None,       // a window is open or the server is asked
        Load,
        Main,
        StarMax,    // the last star is celebrated
    }

    public override int CombatLayer => Layer.TextPower;

    public override int SpineLayer => Layer.SpineSize;

    public override int IconLayer => Layer.Card;

    public override int FrameLayer => Layer.Frame;

    public override bool Ready => AllReady(ae_star_, ae_blessing_, ae_full_) && cell_.Ready && flash_.Ready && base.Ready;

    private MasterItems.Items Piece => MasterData.Items[Card.Md.piece];

    private Qx.AePlayer Panel => is_star_max_ ? ae_blessing_ : ae_star_;

    private (int Get, int Convert) Buttons => is_star_max_ ? (Bless.GetButton, Bless.ConvertButton) : (Rise.GetButton, Rise.ConvertButton);

    public override void Init()
    {
        base.Init();
        ae_blessing_[Bless.TextMax].String = MasterData.TextSystem[STRENGTH_BLESSING_MAX];
        is_dialog_open_ = UserData.Card.DialogOpenStar && Home.LastSubScene == Home.SubScene.None;
        UserData.Card.DialogOpenStar = false;
        cell_.Init(ae_star_, Rise.Item, framed: false);
        cell_.Init(ae_blessing_, Bless.Item, framed: false);
    }

    public override void Start(CardData card)
    {
        base.Start(card);
        is_star_max_ = card.IsStarMax;
        Ae[Layer.InfoArea].AePlayer = Panel;
        (is_star_max_ ? ae_star_ : ae_blessing_).Stop();
        Panel.Play();
        Setup();
        state_ = State.Load;
    }

    public override void Delete()
    {
        base.Delete();
        cell_.Delete();
        flash_.Delete();
        ae_star_.Delete();
        ae_blessing_.Delete();
        ae_full_.Delete();
    }

    public override void End()
    {
        base.End();
        flash_.Stop();
        ae_full_.Stop();
    }

    public override void Disp() => flash_.Disp();

    public override void UpdateMain()
    {
        var tutorial = is_star_max_ ? Id.FLAGS.TUTORIAL_CARD_BLESSING : Id.FLAGS.TUTORIAL_CARD_STAR;
        switch (state_)
        {
            case State.Load when PlaceFigure(Layer.CharaArea):
                state_ = State.Main;
                break;
            case State.Main when !UserData.Flags[tutorial]:
                state_ = State.None;
                _ = new TutorialDialogFlow(tutorial, GoOn);
                break;
            case State.Main when is_dialog_open_:
                is_dialog_open_ = false;
                ShowPlaces(-1, is_again: false);
                break;
            case State.Main when Panel[Buttons.Get].Tap:
                if (!Piece.IsGetEnable())
                {
                    Refuse(STRENGTH_ITEM_GET_DISABLE);
                    break;
                }
                Sound.Se.Play(Id.Se.SE_002_Decision);
                ShowPlaces(Card.NextStar?.piece_count ?? -1, is_again: true);
                break;
            case State.Main when Panel[Buttons.Convert].Tap:
                Sound.Se.Play(Id.Se.SE_002_Decision);
                state_ = State.None;
                _ = new DialogPieceExchange(Card.CardId, OnExchanged, GoOn);
                break;
            case State.Main when is_star_max_:
                var blessing = ae_blessing_.FindTap(BTN) + 1;
                if (blessing > 0 && IsAllowed())
                {
                    WebUtility.Connect(new Network.ApiCardBlessingUp(Card.UID, blessing), OnBlessed);
                }
                break;
            case State.Main when ae_star_[Rise.ReinforceButton].Tap && IsAllowed():
                WebUtility.Connect(new Network.ApiCardRankUp(Card.UID), OnRisen);
                break;
            case State.StarMax when !stats_text_.IsActive:
                state_ = State.None;
                parent_.Reload();       // back to here, for blessings
                break;
        }
    }

    private void GoOn() => state_ = State.Main;

    /// <summary>Where to get pieces. Who leaves for one of the places finds the window again on the way back.</summary>
    private void ShowPlaces(int needed, bool is_again)
    {
        state_ = State.None;
        _ = new DialogItemShortcutDialog(Piece, () =>
        {
            (Home.StartSubScene, UICardStrength.StartMode) = (Home.SubScene.CardStrength, UICardStrength.Mode.StarUp);
            UserData.Card.DialogOpenStar |= is_again;
        }, GoOn, needed);
    }

    private void OnExchanged()
    {
        Setup();
        parent_.UpdateBadge();
        GoOn();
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
        state_ = State.None;
        return true;
    }

    private void OnRisen(Network.ApiCardRankUp.ResultData result)
    {
        Apply(result.card, result.reduce);
        Cheer(OutGameVoice.Evolution);
        flash_.Start(Ae[STAR[Card.Rank - 1]]);
        if (!Card.IsStarMax)
        {
            GoOn();
            return;
        }
        ae_star_.Stop();
        Ae[Layer.InfoArea].AePlayer = ae_full_;
        ae_full_.Play();
        state_ = State.StarMax;
    }

    private void OnBlessed(Network.ApiCardBlessingUp.ResultData result)
    {
        Apply(result.card, result.reduce);
        Chime();
        r_spine_.Strike();
        flash_.Start(Ae[Layer.Card]);
        GoOn();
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
        Ae[Layer.TextPower].String = Card.CombatPower.ToComma();
        Ae[Layer.TextName].String = Card.Md.name;
        Ae[Layer.TextProtect].String = is_star_max_ ? GameUtil.Text(STRENGTH_BLESSING_PLUS, Card.Blessing.ToComma()) : "";
        for (var i = 0; i < STAR.Length; i++)
        {
            Ae[STAR[i]].Visible = !is_star_max_ && Card.Rank > i;
            Ae[STAR_BASE[i]].Visible = !is_star_max_;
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
