using QxUtil;
using Layer = AeId.ReinforceCardBell;

/// <summary>
/// Tunes the bell of a card, step by step, or stills it for a price. The steps show at once; the server hears of them at the highest level, before the
/// bell is stilled, and when the page ends.
/// </summary>
public sealed class CardStrengthBell(ReplaceableObject r_spine, StatusUpText stats_text, UICardStrength parent)
    : CardStrengthBase(Id.Ae.ReinforceCardBell, r_spine, stats_text, parent)
{
    private static readonly int[] ICON = [Layer.Item1, Layer.Item2, Layer.Item3];

    private readonly ItemCell[] cells_ = [new(), new(), new()];
    private readonly UsedItems used_ = new();
    private readonly HoldRepeat hold_ = new();
    private MasterItems.Items[] items_ = [];
    private int chosen_;        // the item that is being used,
    private int count_;         // and how many of it
    private bool is_done_;      // this touch has rung; it may still be down
    private State state_;

    private enum State
    {
        None,
        Load,
        Main,
        Hold,       // the finger stays and rings on
    }

    public override int CombatLayer => Layer.TextPower;

    public override int SpineLayer => Layer.SpineSize;

    public override int IconLayer => Layer.Card;

    public override int FrameLayer => Layer.Frame;

    public override bool Ready => Array.TrueForAll(cells_, static cell => cell.Ready) && base.Ready;

    private int ResetCost => Card.Bell > 0 ? MasterData.CardBellStatus[Card.Bell].reset_cost : 0;

    private int Power => items_[chosen_].param1;

    public override void Init()
    {
        Ae[Layer.TextMax].String = MasterData.TextSystem[Id.SYSTEM_TEXT.STRENGTH_BELL_MAX];
        Ae[Layer.TextNote].String = MasterData.TextSystem[Id.SYSTEM_TEXT.STRENGTH_BELL_NOTE];
        items_ = [.. MasterData.Items.Values.Where(static row => row.effect_type == Id.ITEM_EFFECT_TYPE.BELL_POWER_UP).OrderByDescending(static row => row.param1).Take(ICON.Length)];
        for (var i = 0; i < ICON.Length; i++)
        {
            cells_[i].Init(Ae, ICON[i], framed: true);
            cells_[i].Hide();
        }
    }

    public override void Delete()
    {
        base.Delete();
        cells_.SafeDelete();
    }

    public override void Start(CardData card)
    {
        base.Start(card);
        Ae[Layer.TextName].String = card.Md.name;
        Setup();
        state_ = State.Load;
    }

    public override void End()
    {
        base.End();
        if (state_ == State.Hold)
        {
            Note();
        }
        state_ = State.None;
        Send(null);
    }

    public override void UpdateMain()
    {
        is_done_ &= !Qx.Touch.Edge(0);
        switch (state_)
        {
            case State.Load when PlaceFigure(Layer.CharaArea):
                state_ = State.Main;
                break;
            case State.Main when !UserData.Flags[Id.FLAGS.TUTORIAL_CARD_BELL]:
                state_ = State.None;
                _ = new TutorialDialogFlow(Id.FLAGS.TUTORIAL_CARD_BELL, GoOn);
                break;
            case State.Main when is_done_:
                break;
            case State.Main when Ae[Layer.ResetButton].Tap:
                TapReset();
                break;
            case State.Main when FindItem(static layer => layer.Tap) is >= 0 and var item:
                if (Choose(item))
                {
                    count_ = 1;
                    EndRinging();
                }
                break;
            case State.Main when FindItem(static layer => layer.LongTap) is >= 0 and var item:
                if (Choose(item))
                {
                    hold_.Begin();
                    state_ = State.Hold;
                }
                break;
            case State.Hold when !Qx.Touch.Push(0):
                EndRinging();
                break;
            case State.Hold when count_ < Held(chosen_) && Card.Bell + count_ * Power < Card.BellMax && hold_.Beat():
                count_++;
                ShowBell(Math.Min(Card.Bell + count_ * Power, Card.BellMax));
                ShowItem(chosen_, count_);
                break;
        }
    }

    private void GoOn() => state_ = State.Main;

    private int FindItem(Func<Qx.AeLayer, bool> is_touched)
    {
        for (var i = 0; i < items_.Length; i++)
        {
            if (is_touched(Ae[ICON[i]]))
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
        (chosen_, count_) = (item, 0);
        return true;
    }

    private void EndRinging()
    {
        state_ = State.Main;
        if (count_ == 0)
        {
            return;
        }
        var before = (CardData)Card.Clone();
        Note();
        StatusUpText_Start(before, Card);
        Cheer(OutGameVoice.Evolution);
        Setup();
        parent_.UpdateBadge();
        if (Card.IsBellMax)
        {
            state_ = State.None;
            Send(OnMax);
        }
    }

    private void Note()
    {
        used_.Use(UserData.Item.GetByMasterId(items_[chosen_].id)!, count_);
        Card.SetBellLocal(Card.Bell + count_ * Power);
    }

    /// <param name="on_end">Gets what came back as presents: a full bell has no room for more.</param>
    private void Send(Action<Network.Api.CommonRewardItemResultData[]>? on_end)
    {
        if (used_.IsEmpty)
        {
            on_end?.Invoke([]);
            return;
        }
        WebUtility.Connect(new Network.ApiCardBellPowerUp(Card.UID, used_.Take()), result =>
        {
            Take(result.card, result.receive, result.reduce);
            on_end?.Invoke(result.receive?.add_present ?? []);
        });
    }

    private static void Take(Network.Api.CommonCardResultData? card, Network.Api.CommonReceiveResultData? receive, Network.Api.CommonReceiveResultData? reduce)
    {
        UserData.Card.SetData(card);
        UserData.SetData(receive);
        UserData.SetData(reduce);
    }

    private void OnMax(Network.Api.CommonRewardItemResultData[] presents)
    {
        if (presents.Length == 0)
        {
            GoOn();
            return;
        }
        _ = new DialogPresentSend(presents, () => Popup.OkWindow.Create(
            MasterData.TextSystem[Id.SYSTEM_TEXT.STRENGTH_BELL_CAPTION], MasterData.TextSystem[Id.SYSTEM_TEXT.STRENGTH_BELL_MAX_CONFIRM], GoOn));
    }

    private void TapReset()
    {
        if (Card.Bell == 0)
        {
            Refuse(Id.SYSTEM_TEXT.STRENGTH_BELL_ZERO);
            return;
        }
        if (UserData.Player.Credit < ResetCost)
        {
            Refuse(Id.SYSTEM_TEXT.STRENGTH_BELL_COIN_NONE);
            return;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        state_ = State.None;
        Send(_ => Popup.YesNoWindow.Create(
            MasterData.TextSystem[Id.SYSTEM_TEXT.STRENGTH_BELL_RESET_CAPTION], GameUtil.Text(Id.SYSTEM_TEXT.STRENGTH_BELL_RESET_CONFIRM, ResetCost.ToComma()), GoOn, Reset));
    }

    private void Reset() => WebUtility.Connect(new Network.ApiCardBellReset(Card.UID), result =>
    {
        Take(result.card, result.receive, result.reduce);
        Setup();
        parent_.UpdateBadge();
        _ = new DialogPresentSend(result.receive?.add_present, GoOn);
    });

    private void Setup()
    {
        ShowBell(Card.Bell);
        Ae[Layer.TextPower].String = Card.CombatPower.ToComma();
        Ae[Layer.TextMax].Visible = Card.IsBellMax;
        var is_short = UserData.Player.Credit < ResetCost;
        Ae[Layer.TextCost].String = is_short ? GameUtil.TextRed(ResetCost.ToComma()) : ResetCost.ToComma();
        Ae[Layer.ResetButtonHold].Visible = Card.Bell == 0 || is_short;
        for (var i = 0; i < items_.Length; i++)
        {
            ShowItem(i, 0);
        }
    }

    private void ShowBell(int bell) => Ae[Layer.TextTrain].String = GameUtil.Text(Id.SYSTEM_TEXT.STRENGTH_BELL_PLUS, bell);

    private void ShowItem(int item, int used)
    {
        var left = Held(item) - used;
        cells_[item].ShowStock(items_[item].id, left, $"+{items_[item].param1}", left < 1);
    }
}
