using QxUtil;
using Auto = AeId.DitailLvUpAuto;
using Layer = AeId.ReinforceCardLv;
using Manual = AeId.DitailLvUp;
using static Id.SYSTEM_TEXT;

/// <summary>
/// Raises a card's level with ink and with the experience that its character has pooled: one by one, which the server hears of when the player goes
/// on to something else, or as much as a chosen level needs.
/// </summary>
public sealed class CardStrengthLv : CardStrengthBase
{
    private const Id.ITEM_EFFECT_TYPE INK = Id.ITEM_EFFECT_TYPE.EXP;
    private const int POOL_COST = 10;               // the pool is spent in units of so much
    private const int PLUS_COUNT_MAX = 100;         // units that a held button takes at a time in the end
    private const float TIME_TO_MAX = 5;            // seconds until then
    private const int ROWS = 5;
    private const int COLUMNS = 4;

    private static readonly int[] ICON = [Auto.Item1, Auto.Item2, Auto.Item3];

    private readonly Qx.Atlas atlas_icon_ = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
    private readonly Qx.AePlayer ae_manual_;
    private readonly LevelTarget target_;
    private readonly Qx.AePlayer[] ae_icon_;
    private readonly AeScrollView scroll_ = ScrollList.Get<AeScrollView>("ExpItemList", "CanvasFit");
    private readonly HoldRepeat hold_ = new();
    private readonly Func<float, float> up_curve_ = Home.GetAccelCurve();
    private readonly UsedItems used_items_ = new();
    private readonly Dictionary<int, int> auto_use_count_ = [];
    private MasterItems.Items[] auto_items_ = [];
    private AeLayerGauge? exp_gauge_;
    private State state_;
    private GiftElement? select_item_;      // null stands for the pool
    private int used_;                      // of it, by this tap
    private int pool_use_;                  // used by hand and not yet sent
    private int auto_pool_use_;
    private float boost_seconds_;

    public CardStrengthLv(ReplaceableObject r_spine, StatusUpText stats_text, UICardStrength parent)
        : base(Id.Ae.ReinforceCardLv, r_spine, stats_text, parent)
    {
        Qx.Atlas[] atlases = [atlas_, Loader.Atlas.LoadAsync(Id.Atlas.Com)];
        ae_manual_ = Loader.AePlayer.LoadAsync(Id.Ae.DitailLvUp, atlases);
        target_ = new LevelTarget(
            Id.Ae.DitailLvUpAuto, new(Auto.SliderBarArea, Auto.MinusButton, Auto.PlusButton, Auto.MaxButton, Auto.TextLv, Auto.OkButton, Auto.OkButtonHold, Auto.CancelButton), atlases,
            max_sound: Id.Se.SE_002_Decision);
        ae_icon_ = Array.ConvertAll(ICON, _ => Loader.AePlayer.LoadAsync(Id.Ae.IconItem160, atlas_icon_));
    }

    private enum State
    {
        None,       // a window is open or an answer is awaited
        Load,
        Main,
        ManualPush,
        Auto,
    }

    public override int CombatLayer => Layer.TextPower;

    public override int SpineLayer => Layer.SpineSize;

    public override int IconLayer => Layer.Card;

    public override int FrameLayer => Layer.Frame;

    public override bool Ready => AllReady(atlas_icon_, ae_manual_) && AllReady(ae_icon_) && target_.Ready && base.Ready;

    private CharaData Chara => UserData.Chara[Card.CharaId];

    public override void Init()
    {
        Ae[Layer.ExpBar] = exp_gauge_ = new AeLayerGauge(Ae[Layer.ExpBar]);
        Ae[Layer.InfoArea].AePlayer = ae_manual_;
        Ae.UpdatePos();
        ae_manual_.UpdatePos();
        var size = ae_manual_[Manual.ListSize];
        scroll_.Init(
            ae_manual_, Manual.ScrollArea, Id.Ae.ReinforceItemCellLv, atlas_, size.W, size.H, ROWS, COLUMNS, Manual.ScrollBarArea, [GiftElement.ICON], [atlas_icon_]);
        ae_manual_[Manual.TextNoItem].String = MasterData.TextSystem[STRENGTH_LV_NO_ITEM];
        auto_items_ = [.. MasterData.Items.Values.Where(static item => item.effect_type == INK && item.param2 == 1).OrderByDescending(static item => item.param1).Take(ICON.Length)];
        for (var i = 0; i < auto_items_.Length; i++)
        {
            target_.Ae[ICON[i]].AePlayer = ae_icon_[i];
        }
    }

    public override void Delete()
    {
        base.Delete();
        ae_icon_.SafeDelete();
        target_.Delete();
        ae_manual_.Delete();
    }

    public override void Start(CardData card)
    {
        base.Start(card);
        ShowManual();
        scroll_.ResetScrollPosition();
        scroll_.Visible = false;
        state_ = State.Load;
    }

    public override void End()
    {
        if (state_ == State.ManualPush)
        {
            LocalReduce();
        }
        target_.Stop();
        scroll_.Node.SetActive(false);
        state_ = State.None;
        ConnectManual(null);
    }

    public override void UpdateMain()
    {
        switch (state_)
        {
            case State.Load when scroll_.Ready && PlaceFigure(Layer.Spine):
                scroll_.UpdateScrollPosition();
                scroll_.ApplyData();
                scroll_.Visible = true;
                state_ = State.Main;
                break;
            case State.Main when !UserData.Flags[Id.FLAGS.TUTORIAL_CARD_LV]:
                state_ = State.None;
                _ = new TutorialDialogFlow(Id.FLAGS.TUTORIAL_CARD_LV, () => state_ = State.Main);
                break;
            case State.Main when ae_manual_[Manual.AutoButton].Tap:
                Sound.Se.Play(Id.Se.SE_004_Tap);
                state_ = State.None;
                ConnectManual(ShowAuto);
                break;
            case State.Main:
                TapGift();
                break;
            case State.ManualPush when !Qx.Touch.Push(0):
                LocalReduce();
                break;
            case State.ManualPush when !Card.IsLvMax:
                Hold();
                break;
            case State.Auto:
                UpdateAuto();
                break;
        }
    }

    public override void Disp() => target_.Disp();

    private void ShowLevel()
    {
        Ae[Layer.TextName].String = Card.Md.name;
        Ae[Layer.TextLv].String = GameUtil.Text(COMMON_LV, Card.Lv);
        Ae[Layer.TextPower].String = Card.CombatPower.ToComma();
        Ae[Layer.TextNeedExp].String = GameUtil.Text(STRENGTH_LV_NEED_EXP, (Card.IsLvMax ? 0 : Card.NextNecExp).ToComma());
        exp_gauge_!.Rate = Card.IsLvMax ? 0 : Card.NextNecExpRate;
    }

    private static string PoolText(int left) => GameUtil.Text(STRENGTH_LV_EXP, left.ToComma());

    // --- one by one ---

    private void ShowManual()
    {
        ShowLevel();
        Ae[Layer.TextPowerPlus].String = "";
        Ae[Layer.InfoArea].AePlayer = ae_manual_;
        target_.Stop();
        ae_manual_.Play();
        ae_manual_[Manual.TextOwn].String = PoolText(Chara.Exp);
        ae_manual_[Manual.PoolButtonHold].Visible = Card.IsLvMax || Chara.Exp < POOL_COST;
        scroll_.Node.SetActive(true);
        scroll_.Clear();
        foreach (var item in ExpPlan.FindItems(INK, automatic: false))
        {
            scroll_.Add(new GiftElement(item, GameUtil.Text(STRENGTH_LV_EXP_PLUS, item.Md.param1), Card.IsLvMax));
        }
        scroll_.ApplyData();
        ae_manual_[Manual.TextNoItem].Visible = scroll_.ElmList.Count == 0;
        state_ = State.Main;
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
        (select_item_, used_, boost_seconds_) = (gift, 0, 0);
        if (is_tap)
        {
            Use(1);
            LocalReduce();
            return;
        }
        hold_.Begin();
        scroll_.Pause = true;
        state_ = State.ManualPush;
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
            Use(Math.Min(1, gift.Item.Quantity - used_));
            return;
        }
        boost_seconds_ += is_fast ? Engine.Clock.DeltaTime : 0;
        var units = (int)MathF.Round(up_curve_(Math.Min(1, boost_seconds_ / TIME_TO_MAX)) * PLUS_COUNT_MAX) + 1;
        var missing = (MasterData.ExpChara[Card.LvMax].exp - Card.Exp + POOL_COST - 1) / POOL_COST;
        Use(Math.Min(Math.Min(units, missing), Chara.Exp / POOL_COST - used_));
    }

    /// <summary>The card already shows what the server will answer.</summary>
    private void Use(int units)
    {
        if (units == 0)
        {
            return;
        }
        used_ += units;
        select_item_?.ShowLeft(used_);
        if (select_item_ == null)
        {
            ae_manual_[Manual.TextOwn].String = PoolText(Chara.Exp - used_ * POOL_COST);
        }
        var before = (CardData)Card.Clone();
        if (Card.SetExpLocal(Card.Exp + units * (select_item_?.Item.Md.param1 ?? POOL_COST)))
        {
            Cheer(OutGameVoice.Lvup);
            stats_text_.Reset();
            StatusUpText_Start(before, Card);
        }
        ShowLevel();
    }

    /// <summary>The finger has left: what it used is gone.</summary>
    private void LocalReduce()
    {
        scroll_.Pause = false;
        if (select_item_?.Item is { } item)
        {
            used_items_.Use(item, used_);
        }
        else
        {
            Chara.Reduce(used_ * POOL_COST);
            pool_use_ += used_ * POOL_COST;
        }
        ShowManual();
        parent_.UpdateBadge();
    }

    private void ConnectManual(Action? on_end)
    {
        if (used_items_.IsEmpty && pool_use_ == 0)
        {
            on_end?.Invoke();
            return;
        }
        var pool = pool_use_;
        pool_use_ = 0;
        Connect(pool, used_items_.Take(), on_end);
    }

    // --- up to a level ---

    private void ShowAuto()
    {
        ShowLevel();
        Ae[Layer.InfoArea].AePlayer = target_.Ae;
        scroll_.Node.SetActive(false);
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
        Ae[Layer.TextPowerPlus].String = "";
        if (target_.IsHigher)
        {
            ExpPlan.Fill(auto_use_count_, need - auto_pool_use_, INK);
            var after = (CardData)Card.Clone();
            after.SetLvLocal(target_.Value);
            Ae[Layer.TextPowerPlus].String = GameUtil.Text(COM_STATUS_UP, GameUtil.GetStatusName(CardStatus.Combat), DiffStatus(CardStatus.Combat, Card, after));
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
            Refuse(Card.IsLvMax ? STRENGTH_LV_MAX_ERROR : STRENGTH_LV_AUTO_LV_NO_SELECT);
            return;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        state_ = State.None;
        var before = (CardData)Card.Clone();
        Connect(auto_pool_use_, ExpPlan.ToSend(auto_use_count_), () =>
        {
            Cheer(OutGameVoice.Lvup);
            StatusUpText_Start(before, Card);
            ShowAuto();
            parent_.UpdateBadge();
        });
    }

    private void Connect(int pool, Network.Api.CommonSendUseItemData[] items, Action? on_end)
        => WebUtility.Connect(new Network.ApiCardLvUp(Card.UID, pool, items), result =>
        {
            UserData.Card.SetData(result.card);     // Card itself, in place
            UserData.Chara.SetData(result.chara);
            UserData.Item.SetData(result.items);
            UserData.Kinomaru.SetData(result.kinomaru_mission);
            on_end?.Invoke();
        });
}
