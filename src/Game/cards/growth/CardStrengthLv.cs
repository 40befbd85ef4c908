using QxUtil;
using Auto = AeId.DitailLvUpAuto;
using Layer = AeId.ReinforceCardLv;
using Manual = AeId.DitailLvUp;
using static Id.SYSTEM_TEXT;

/// <summary>
/// Raises a card's level with ink and with the experience that its character has pooled: one by one, which counts at once, or as much as a chosen
/// level needs.
/// </summary>
public sealed class CardStrengthLv(ReplaceableObject r_spine, StatusUpText stats_text, UICardStrength parent)
    : CardStrengthBase(Id.Ae.ReinforceCardLv, r_spine, stats_text, parent)
{
    private const Id.ITEM_EFFECT_TYPE INK = Id.ITEM_EFFECT_TYPE.EXP;
    private const int POOL_COST = 10;               // the pool is spent in units of so much
    private const int PLUS_COUNT_MAX = 100;         // units that a held button takes at a time in the end
    private const float TIME_TO_MAX = 5;            // seconds until then

    private static readonly int[] ICON = [Auto.Item1, Auto.Item2, Auto.Item3];

    private readonly HoldRepeat hold_ = new();
    private readonly Func<float, float> up_curve_ = Home.GetAccelCurve();
    private readonly UsedItems used_items_ = new();
    private readonly Dictionary<int, int> auto_use_count_ = [];
    private Qx.Atlas atlas_icon_ = null!;
    private Qx.AePlayer ae_manual_ = null!;
    private Qx.AePlayer[] ae_icon_ = [];
    private LevelTarget target_ = null!;
    private AeScrollView scroll_ = null!;
    private AeLayerGauge exp_gauge_ = null!;
    private MasterItems.Items[] auto_items_ = [];
    private State state_;
    private GiftElement? select_item_;      // null stands for the pool
    private int pool_use_;                  // used by hand and not yet sent
    private int auto_pool_use_;
    private float boost_seconds_;

    private enum State
    {
        Manual,
        Hold,       // the finger stays and gives more
        Auto,
    }

    protected override Id.FLAGS? Guide => Id.FLAGS.TUTORIAL_CARD_LV;

    protected override int CombatLayer => Layer.TextPower;

    protected override int FigureLayer => Layer.Spine;

    protected override int SpineLayer => Layer.SpineSize;

    protected override int IconLayer => Layer.Card;

    protected override int FrameLayer => Layer.Frame;

    private CharaData Chara => UserData.Chara[Card.CharaId];

    public override void Load()
    {
        base.Load();
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_manual_ = Part(Id.Ae.DitailLvUp);
        target_ = Own(new LevelTarget(
            Id.Ae.DitailLvUpAuto, new(Auto.SliderBarArea, Auto.MinusButton, Auto.PlusButton, Auto.MaxButton, Auto.TextLv, Auto.OkButton, Auto.OkButtonHold, Auto.CancelButton),
            max_sound: Id.Se.SE_002_Decision));
        ae_icon_ = Array.ConvertAll(ICON, _ => Part(Id.Ae.IconItem160, atlas_icon_));
        scroll_ = List<AeScrollView>("ExpItemList");
    }

    public override void Init()
    {
        ae_[Layer.ExpBar] = exp_gauge_ = new AeLayerGauge(ae_[Layer.ExpBar]);
        ae_[Layer.InfoArea].AePlayer = ae_manual_;
        ae_.UpdatePos();
        scroll_.Init(ae_manual_, Manual.ScrollArea, Manual.ScrollBarArea, Manual.ListSize, Id.Ae.ReinforceItemCellLv, [atlas_], (GiftElement.ICON, atlas_icon_));
        scroll_.IsCentred = true;
        ae_manual_[Manual.TextNoItem].String = MasterData.TextSystem[STRENGTH_LV_NO_ITEM];
        auto_items_ = [.. MasterData.Items.Values.Where(static item => item.effect_type == INK && item.param2 == 1).OrderByDescending(static item => item.param1).Take(ICON.Length)];
        for (var i = 0; i < auto_items_.Length; i++)
        {
            target_.Ae[ICON[i]].AePlayer = ae_icon_[i];
        }
    }

    public override void Start(CardData card)
    {
        base.Start(card);
        scroll_.Fill(FindGifts());
        ShowManual();
    }

    public override void End()
    {
        base.End();
        scroll_.Pause = false;
        target_.Stop();
    }

    public override void Disp() => target_.Disp();

    protected override void UpdateUI()
    {
        switch (state_)
        {
            case State.Manual when ae_manual_[Manual.AutoButton].Tap:
                Sound.Se.Play(Id.Se.SE_004_Tap);
                Network.Outbox.Send();
                ShowAuto();
                break;
            case State.Manual:
                TapGift();
                break;
            case State.Hold when !Qx.Touch.Push(0):
                EndGiving();
                break;
            case State.Hold when !Card.IsLvMax:
                Hold();
                break;
            case State.Auto:
                UpdateAuto();
                break;
        }
    }

    private void ShowLevel()
    {
        ae_[Layer.TextName].String = Card.Md.name;
        ae_[Layer.TextLv].String = GameUtil.Text(COMMON_LV, Card.Lv);
        ae_[Layer.TextPower].String = Card.CombatPower.ToComma();
        ae_[Layer.TextNeedExp].String = GameUtil.Text(STRENGTH_LV_NEED_EXP, Card.IsLvMax ? 0 : Card.NextNecExp);
        exp_gauge_.Rate = Card.IsLvMax ? 0 : Card.NextNecExpRate;
    }

    private static string PoolText(int left) => GameUtil.Text(STRENGTH_LV_EXP, left);

    // --- one by one ---

    private IEnumerable<GiftElement> FindGifts()
        => ExpPlan.FindItems(INK, automatic: false).Select(item => new GiftElement(item, GameUtil.Text(STRENGTH_LV_EXP_PLUS, item.Md.param1), Card.IsLvMax));

    private void ShowManual()
    {
        ShowLevel();
        ae_[Layer.TextPowerPlus].String = "";
        ae_[Layer.InfoArea].AePlayer = ae_manual_;
        target_.Stop();
        ae_manual_.Play();
        ae_manual_[Manual.TextOwn].String = PoolText(Chara.Exp);
        ae_manual_[Manual.PoolButtonHold].Visible = Card.IsLvMax || Chara.Exp < POOL_COST;
        ae_manual_[Manual.TextNoItem].Visible = scroll_.ElmList.Count == 0;
        state_ = State.Manual;
    }

    private void TapGift()
    {
        var pool = ae_manual_[Manual.PoolButton];
        if (pool.Tap || pool.LongTap)
        {
            if (ae_manual_[Manual.PoolButtonHold].Visible)
            {
                Refuse(Chara.Exp < POOL_COST ? STRENGTH_LV_NO_POOL_EXP : STRENGTH_LV_MAX_ERROR);
                return;
            }
            Sound.Se.Play(Id.Se.SE_008_GetItem);
            Begin(null, pool.Tap);
        }
        else if ((scroll_.FindTap() ?? scroll_.FindLongTap()) is GiftElement gift)
        {
            if (gift.IsOff)
            {
                Refuse(STRENGTH_LV_MAX_ERROR);
                return;
            }
            Sound.Se.Play(Id.Se.SE_004_Tap);
            Begin(gift, gift.Tap);
        }
    }

    private void Begin(GiftElement? gift, bool is_tap)
    {
        (select_item_, boost_seconds_) = (gift, 0);
        if (is_tap)
        {
            Use(1);
            EndGiving();
            return;
        }
        hold_.Begin();
        scroll_.Pause = true;
        state_ = State.Hold;
    }

    /// <summary>A held stack gives one after the other, the pool ever more at a time.</summary>
    private void Hold()
    {
        var is_fast = hold_.IsFullSpeed;
        if (!hold_.Beat())
        {
            return;
        }
        if (select_item_ is { } gift)
        {
            Use(Math.Min(1, gift.Item.Quantity));
            return;
        }
        boost_seconds_ += is_fast ? Engine.Clock.DeltaTime : 0;
        var units = (int)MathF.Round(up_curve_(Math.Min(1, boost_seconds_ / TIME_TO_MAX)) * PLUS_COUNT_MAX) + 1;
        var missing = (MasterData.ExpChara[Card.LvMax].exp - Card.Exp + POOL_COST - 1) / POOL_COST;
        Use(Math.Min(Math.Min(units, missing), Chara.Exp / POOL_COST));
    }

    /// <summary>The card already shows what the server will answer.</summary>
    private void Use(int units)
    {
        if (units == 0)
        {
            return;
        }
        if (select_item_ is { } gift)
        {
            used_items_.Use(gift.Item, units);
            gift.ShowLeft();
        }
        else
        {
            Chara.Reduce(units * POOL_COST);
            pool_use_ += units * POOL_COST;
            ae_manual_[Manual.TextOwn].String = PoolText(Chara.Exp);
        }
        Network.Outbox.Add(Send);
        var before = (CardData)Card.Clone();
        if (Card.SetExpLocal(Card.Exp + units * (select_item_?.Item.Md.param1 ?? POOL_COST)))
        {
            Cheer(OutGameVoice.Lvup, by_hand: true);
            stats_text_.Reset();
            StatusUpText_Start(before, Card);
        }
        ShowLevel();
    }

    private void EndGiving()
    {
        scroll_.Pause = false;
        scroll_.Refill(FindGifts());
        ShowManual();
        parent_.UpdateBadge();
    }

    private void Send(bool is_async)
    {
        var pool = pool_use_;
        pool_use_ = 0;
        Connect(new(Card.UID, pool, used_items_.Take()) { IsAsync = is_async }, () =>
        {
            ae_manual_[Manual.TextOwn].String = PoolText(Chara.Exp);        // what was too much has come back
            if (state_ == State.Auto)
            {
                ShowTarget();
            }
        });
    }

    // --- up to a level ---

    private void ShowAuto()
    {
        ShowLevel();
        ae_[Layer.InfoArea].AePlayer = target_.Ae;
        scroll_.Visible = false;
        ae_manual_.Stop();
        var reach = (long)Card.Exp + Chara.Exp + ExpPlan.TotalExp(INK);
        target_.Start(Card.Lv, Math.Min(MasterData.ExpChara.GetLevel((int)Math.Min(reach, int.MaxValue)), Card.LvMax), auto_items_.Length);
        ShowTarget();
        state_ = State.Auto;
    }

    private void UpdateAuto()
    {
        switch (target_.Step())
        {
            case LevelTarget.Choice.Changed:
                ShowTarget();
                break;
            case LevelTarget.Choice.Ok:
                TapOk();
                break;
            case LevelTarget.Choice.Cancel:
                scroll_.Fill(FindGifts());
                ShowManual();
                break;
        }
    }

    /// <summary>What the chosen level brings, and what it leaves of pool and items.</summary>
    private void ShowTarget()
    {
        var need = target_.IsHigher ? MasterData.ExpChara[target_.Value].exp - Card.Exp : 0;
        auto_pool_use_ = Math.Min(need, Chara.Exp);
        auto_use_count_.Clear();
        ae_[Layer.TextPowerPlus].String = "";
        if (target_.IsHigher)
        {
            ExpPlan.Fill(auto_use_count_, need - auto_pool_use_, INK);
            var after = (CardData)Card.Clone();
            after.SetLvLocal(target_.Value);
            ae_[Layer.TextPowerPlus].String = GameUtil.Text(COM_STATUS_UP, GameUtil.GetStatusName(CardStatus.Combat), DiffStatus(CardStatus.Combat, Card, after));
        }
        target_.Ae[Auto.TextOwn].String = PoolText(Chara.Exp - auto_pool_use_);
        for (var i = 0; i < auto_items_.Length; i++)
        {
            var id = auto_items_[i].id;
            IconUtil.SetItemIcon(ae_icon_[i], atlas_icon_, id, -1);
            ae_icon_[i][AeId.IconItem160.TextNum].String = (UserData.Item.GetQuantity(id) - auto_use_count_.GetValueOrDefault(id)).ToDispQty(true);
            ae_icon_[i].Play();
        }
    }

    private void TapOk()
    {
        if (!target_.IsHigher)
        {
            if (Card.IsLvMax || target_.IsFree)
            {
                Refuse(Card.IsLvMax ? STRENGTH_LV_MAX_ERROR : STRENGTH_LV_AUTO_LV_NO_SELECT);
            }
            else
            {
                Sound.Se.Play(Id.Se.SE_003_Cancel);     // there is none to choose
            }
            return;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        var before = (CardData)Card.Clone();
        Connect(new(Card.UID, auto_pool_use_, ExpPlan.ToSend(auto_use_count_)), () =>
        {
            Cheer(OutGameVoice.Lvup);
            StatusUpText_Start(before, Card);
            ShowAuto();
            parent_.UpdateBadge();
        });
    }

    private static void Connect(Network.ApiCardLvUp api, Action? on_end) => WebUtility.Connect(api, result =>
    {
        UserData.Kinomaru.SetData(result.kinomaru_mission);
        if (Network.Outbox.IsEmpty)
        {
            UserData.Card.SetData(result.card);     // the page's own, in place
            UserData.Chara.SetData(result.chara);
            UserData.Item.SetData(result.items);
        }
        on_end?.Invoke();
    });
}
