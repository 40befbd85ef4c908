using QxUtil;
using Layer = AeId.ReinforceCardBell;

/// <summary>Tunes the bell of a card, step by step, or stills it for a price. What a full bell has no room for comes back as a present.</summary>
public sealed class CardStrengthBell(ReplaceableObject r_spine, StatusUpText stats_text, UICardStrength parent)
    : CardStrengthBase(Id.Ae.ReinforceCardBell, r_spine, stats_text, parent)
{
    private static readonly int[] ICON = [Layer.Item1, Layer.Item2, Layer.Item3];

    private readonly UsedItems used_ = new();
    private readonly HoldRepeat hold_ = new();
    private ItemCell[] cells_ = [];
    private MasterItems.Items[] items_ = [];
    private int chosen_;                    // the item that is being used,
    private CardData before_ = null!;       // and the card before
    private bool is_done_;                  // this touch has rung; it may still be down
    private bool is_held_;                  // the finger stays and rings on

    protected override Id.FLAGS? Guide => Id.FLAGS.TUTORIAL_CARD_BELL;

    protected override int CombatLayer => Layer.TextPower;

    protected override int FigureLayer => Layer.CharaArea;

    protected override int SpineLayer => Layer.SpineSize;

    protected override int IconLayer => Layer.Card;

    protected override int FrameLayer => Layer.Frame;

    private int ResetCost => Card.Bell > 0 ? MasterData.CardBellStatus[Card.Bell].reset_cost : 0;

    public override void Load()
    {
        base.Load();
        cells_ = Array.ConvertAll(ICON, _ => Own(new ItemCell()));
    }

    public override void Init()
    {
        ae_[Layer.TextMax].String = MasterData.TextSystem[Id.SYSTEM_TEXT.STRENGTH_BELL_MAX];
        ae_[Layer.TextNote].String = MasterData.TextSystem[Id.SYSTEM_TEXT.STRENGTH_BELL_NOTE];
        items_ = [.. MasterData.Items.Values.Where(static row => row.effect_type == Id.ITEM_EFFECT_TYPE.BELL_POWER_UP).OrderByDescending(static row => row.param1).Take(ICON.Length)];
        for (var i = 0; i < ICON.Length; i++)
        {
            cells_[i].Init(ae_, ICON[i]);
            cells_[i].Hide();
        }
    }

    public override void Start(CardData card)
    {
        base.Start(card);
        ae_[Layer.TextName].String = card.Md.name;
        is_held_ = false;
        Setup();
    }

    protected override void UpdateUI()
    {
        is_done_ &= !Qx.Touch.Edge(0);
        if (is_held_)
        {
            Hold();
        }
        else if (is_done_)
        {
            return;
        }
        else if (ae_[Layer.ResetButton].Tap)
        {
            TapReset();
        }
        else if (FindItem(static layer => layer.Tap) is >= 0 and var tapped)
        {
            if (Choose(tapped))
            {
                RingOnce();
                EndRinging();
            }
        }
        else if (FindItem(static layer => layer.LongTap) is >= 0 and var held && Choose(held))
        {
            hold_.Begin();
            is_held_ = true;
        }
    }

    private void Hold()
    {
        if (!Qx.Touch.Push(0))
        {
            is_held_ = false;
            EndRinging();
        }
        else if (Held(chosen_) > 0 && !Card.IsBellMax && hold_.Beat())
        {
            RingOnce();
        }
    }

    private int FindItem(Func<Qx.AeLayer, bool> is_touched)
    {
        for (var i = 0; i < items_.Length; i++)
        {
            if (is_touched(ae_[ICON[i]]))
            {
                return i;
            }
        }
        return -1;
    }

    private int Held(int item) => UserData.Item.GetQuantity(items_[item].id);

    /// <returns>It can be used.</returns>
    private bool Choose(int item)
    {
        is_done_ = true;
        if (Card.IsBellMax)
        {
            Refuse(Id.SYSTEM_TEXT.STRENGTH_BELL_MAX_ERROR);
            return false;
        }
        if (Held(item) < 1)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            return false;
        }
        Sound.Se.Play(Id.Se.SE_004_Tap);
        (chosen_, before_) = (item, (CardData)Card.Clone());
        return true;
    }

    /// <summary>The card already shows what the server will answer.</summary>
    private void RingOnce()
    {
        used_.Use(UserData.Item.GetByMasterId(items_[chosen_].id)!);
        Network.Outbox.Add(Send);
        Card.SetBellLocal(Card.Bell + items_[chosen_].param1);
        ae_[Layer.TextTrain].String = $"+{Card.Bell}";      // a bare number while it counts up
        cells_[chosen_].ShowLeft(Held(chosen_));
    }

    private void EndRinging()
    {
        if (Card.Bell == before_.Bell)
        {
            return;
        }
        StatusUpText_Start(before_, Card);
        Cheer(OutGameVoice.Evolution);
        Setup();
        parent_.UpdateBadge();
        if (Card.IsBellMax)
        {
            Network.Outbox.Send();
        }
    }

    private void Send(bool is_async)
        => Connect(new(Card.UID, used_.Take()) { IsAsync = is_async }, Card.IsBellMax ? OnMax : null);

    /// <param name="api">The request.</param>
    /// <param name="on_end">Gets what came back as presents.</param>
    private static void Connect(Network.ApiCardBellPowerUp api, Action<Network.Api.CommonRewardItemResultData[]>? on_end) => WebUtility.Connect(api, result =>
    {
        if (Network.Outbox.IsEmpty)
        {
            Take(result.card, result.receive, result.reduce);
        }
        on_end?.Invoke(result.receive?.add_present ?? []);
    });

    private static void Take(Network.Api.CommonCardResultData? card, Network.Api.CommonReceiveResultData? receive, Network.Api.CommonReceiveResultData? reduce)
    {
        UserData.Card.SetData(card);        // the page's own, in place
        UserData.SetData(receive);
        UserData.SetData(reduce);
    }

    private static void OnMax(Network.Api.CommonRewardItemResultData[] presents)
    {
        if (presents.Length > 0)
        {
            _ = new DialogPresentSend(presents, static () => Popup.OkWindow.Create(
                MasterData.TextSystem[Id.SYSTEM_TEXT.STRENGTH_BELL_CAPTION], MasterData.TextSystem[Id.SYSTEM_TEXT.STRENGTH_BELL_MAX_CONFIRM], null));
        }
    }

    private void TapReset()
    {
        if (Card.Bell == 0)
        {
            Refuse(Id.SYSTEM_TEXT.STRENGTH_BELL_ZERO);
        }
        else if (UserData.Player.Credit < ResetCost)
        {
            Refuse(Id.SYSTEM_TEXT.STRENGTH_BELL_COIN_NONE);
        }
        else
        {
            Network.Outbox.Send();
            Ask(Id.SYSTEM_TEXT.STRENGTH_BELL_RESET_CAPTION, GameUtil.Text(Id.SYSTEM_TEXT.STRENGTH_BELL_RESET_CONFIRM, ResetCost.ToComma()), Reset);
        }
    }

    private void Reset() => WebUtility.Connect(new Network.ApiCardBellReset(Card.UID), result =>
    {
        Take(result.card, result.receive, result.reduce);
        Setup();
        parent_.UpdateBadge();
        _ = new DialogPresentSend(result.receive?.add_present, null);
    });

    private void Setup()
    {
        ae_[Layer.TextTrain].String = GameUtil.Text(Id.SYSTEM_TEXT.STRENGTH_BELL_PLUS, Card.Bell);
        ae_[Layer.TextPower].String = Card.CombatPower.ToComma();
        ae_[Layer.TextMax].Visible = Card.IsBellMax;
        var is_short = UserData.Player.Credit < ResetCost;
        ae_[Layer.TextCost].String = GameUtil.Amount(ResetCost, is_short);
        ae_[Layer.ResetButtonHold].Visible = Card.Bell == 0 || is_short;
        for (var i = 0; i < items_.Length; i++)
        {
            ShowItem(i);
        }
    }

    private void ShowItem(int item) => cells_[item].ShowStock(items_[item].id, Held(item), $"+{items_[item].param1}", Held(item) < 1);
}
