using QxUtil;
using Auto = AeId.DitailSealLvUpAuto;
using Layer = AeId.ReinforceSealLv;
using Manual = AeId.DitailSealLvUp;

/// <summary>
/// Raises a seal's level with seal paste: one by one, which the server hears of when the player goes on to something else, or as much as a chosen
/// level needs.
/// </summary>
public sealed class SealStrengthLv : SealStrengthBase
{
    private const Id.ITEM_EFFECT_TYPE PASTE = Id.ITEM_EFFECT_TYPE.SEAL_EXP;

    private static readonly int[] ICON_MANUAL = [Manual.Item1, Manual.Item2, Manual.Item3];
    private static readonly int[] ICON_AUTO = [Auto.Item1, Auto.Item2, Auto.Item3];

    private readonly Qx.AePlayer ae_manual_;
    private readonly LevelTarget target_;
    private readonly ItemCell[] cells_ = [new(), new(), new()];
    private readonly HoldRepeat hold_ = new();
    private readonly UsedItems used_items_ = new();
    private readonly Dictionary<int, int> auto_use_count_ = [];
    private List<ItemData> exp_items_ = [];
    private AeLayerGauge? exp_gauge_;
    private State state_;
    private bool is_auto_;
    private int select_item_idx_;
    private int used_;      // by this tap

    public SealStrengthLv(StatusUpText stats_text, UISealStrength parent) : base(Id.Ae.ReinforceSealLv, stats_text, parent)
    {
        Qx.Atlas[] atlases = [atlas_, Loader.Atlas.LoadAsync(Id.Atlas.Com)];
        ae_manual_ = Loader.AePlayer.LoadAsync(Id.Ae.DitailSealLvUp, atlases);
        target_ = new LevelTarget(
            Id.Ae.DitailSealLvUpAuto, new(Auto.SliderBarArea, Auto.MinusButton, Auto.PlusButton, Auto.MaxButton, Auto.TextLv, Auto.OkButton, Auto.OkButtonHold, Auto.CancelButton), atlases,
            max_sound: Id.Se.SE_003_Cancel);
    }

    private enum State
    {
        None,       // an answer is awaited
        Main,
        ManualPush,
        Auto,
    }

    public override int CombatLayer => Layer.TextPower;

    public override int IconLayer => Layer.Card;

    public override bool Ready => AllReady(ae_manual_) && target_.Ready && Array.TrueForAll(cells_, static cell => cell.Ready) && base.Ready;

    public override void Init()
    {
        Ae[Layer.ExpBar] = exp_gauge_ = new AeLayerGauge(Ae[Layer.ExpBar]);
        ae_manual_[Manual.TextNoItem].String = MasterData.TextSystem[Id.SYSTEM_TEXT.STRENGTH_SEAL_LVUP_ITEM_NONE];
    }

    public override void Delete()
    {
        base.Delete();
        cells_.SafeDelete();
        target_.Delete();
        ae_manual_.Delete();
    }

    public override void Start(SealData seal)
    {
        base.Start(seal);
        is_auto_ = false;
        Setup();
    }

    public override void End()
    {
        if (state_ == State.ManualPush)
        {
            LocalReduce();
        }
        target_.Stop();
        ConnectManual(null);
    }

    public override void UpdateMain()
    {
        switch (state_)
        {
            case State.Main when ae_manual_[Manual.AutoButton].Tap:
                Sound.Se.Play(Id.Se.SE_004_Tap);
                ConnectManual(() => SetMode(is_auto: true));
                break;
            case State.Main:
                TapItem();
                break;
            case State.ManualPush when !Qx.Touch.Push(0):
                LocalReduce();
                break;
            case State.ManualPush when !Seal.IsLvMax && used_ < exp_items_[select_item_idx_].Quantity && hold_.Beat():
                UseOne();
                break;
            case State.Auto:
                UpdateAuto();
                break;
        }
    }

    public override void Disp() => target_.Disp();

    private void SetMode(bool is_auto)
    {
        is_auto_ = is_auto;
        Setup();
    }

    private void Setup()
    {
        exp_items_ = ExpPlan.FindItems(PASTE, automatic: true);
        Ae[Layer.TextName].String = Seal.Md.name;
        Ae[Layer.TextPowerPlus].String = "";
        ShowLevel();
        var panel = is_auto_ ? target_.Ae : ae_manual_;
        Ae[Layer.InfoArea].AePlayer = panel;
        for (var i = 0; i < cells_.Length; i++)
        {
            cells_[i].Init(panel, (is_auto_ ? ICON_AUTO : ICON_MANUAL)[i], framed: !is_auto_);
            cells_[i].Hide();
        }
        if (is_auto_)
        {
            ae_manual_.Stop();
            var reach = (long)Seal.Exp + ExpPlan.TotalExp(PASTE);
            target_.Start(Seal.Lv, Math.Min(MasterData.ExpSeal.GetLevel((int)Math.Min(reach, int.MaxValue)), Seal.LvMax), exp_items_.Count);
            ShowTarget();
            state_ = State.Auto;
            return;
        }
        target_.Stop();
        ae_manual_.Play(LevelTarget.Section(exp_items_.Count), null);
        ae_manual_[Manual.TextNoItem].Visible = exp_items_.Count == 0;
        for (var i = 0; i < cells_.Length && i < exp_items_.Count; i++)
        {
            ShowItem(i, exp_items_[i].Quantity);
        }
        state_ = State.Main;
    }

    private void ShowLevel()
    {
        Ae[Layer.TextLv].String = GameUtil.Text(Id.SYSTEM_TEXT.COMMON_LV, Seal.Lv);
        Ae[Layer.TextPower].String = Seal.SubCombatPower.ToComma();
        Ae[Layer.TextNeedExp].String = GameUtil.Text(Id.SYSTEM_TEXT.STRENGTH_LV_NEED_EXP, (Seal.IsLvMax ? 0 : Seal.NextNecExp).ToComma());
        exp_gauge_!.Rate = Seal.IsLvMax ? 0 : Seal.NextNecExpRate;
    }

    private void ShowItem(int idx, int quantity)
        => cells_[idx].ShowStock(exp_items_[idx].ItemId, quantity, is_auto_ ? "" : GameUtil.Text(Id.SYSTEM_TEXT.STRENGTH_LV_EXP_PLUS, exp_items_[idx].Md.param1.ToComma()), !is_auto_ && Seal.IsLvMax);

    // --- one by one ---

    private void TapItem()
    {
        for (var i = 0; i < cells_.Length && i < exp_items_.Count; i++)
        {
            var cell = ae_manual_[ICON_MANUAL[i]];
            if (!cell.Tap && !cell.LongTap)
            {
                continue;
            }
            if (Seal.IsLvMax)
            {
                Refuse(Id.SYSTEM_TEXT.STRENGTH_LV_MAX);
                return;
            }
            Sound.Se.Play(Id.Se.SE_004_Tap);
            (select_item_idx_, used_) = (i, 0);
            if (cell.Tap)
            {
                UseOne();
                LocalReduce();
                return;
            }
            hold_.Begin();
            state_ = State.ManualPush;
            return;
        }
    }

    /// <summary>The seal already shows what the server will answer.</summary>
    private void UseOne()
    {
        var item = exp_items_[select_item_idx_];
        used_++;
        ShowItem(select_item_idx_, item.Quantity - used_);
        var before = (SealData)Seal.Clone();
        if (Seal.SetExpLocal(Seal.Exp + item.Md.param1))
        {
            Press();
            stats_text_.Reset();
            StatusUpText_Start(before, Seal);
        }
        ShowLevel();
    }

    private void LocalReduce()
    {
        if (used_ > 0)
        {
            used_items_.Use(exp_items_[select_item_idx_], used_);
            parent_.UpdateBadge();
        }
        Setup();
    }

    private void ConnectManual(Action? on_end)
    {
        if (used_items_.IsEmpty)
        {
            on_end?.Invoke();
            return;
        }
        Connect(used_items_.Take(), on_end);
    }

    // --- up to a level ---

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
                SetMode(is_auto: false);
                break;
        }
    }

    private void ShowTarget()
    {
        auto_use_count_.Clear();
        Ae[Layer.TextPowerPlus].String = "";
        if (target_.IsHigher)
        {
            ExpPlan.Fill(auto_use_count_, MasterData.ExpSeal[target_.Value].exp - Seal.Exp, PASTE);
            var after = (SealData)Seal.Clone();
            after.SetLvLocal(target_.Value);
            Ae[Layer.TextPowerPlus].String = GameUtil.Text(Id.SYSTEM_TEXT.COM_STATUS_UP, GameUtil.GetStatusName(CardStatus.Combat), DiffStatus(CardStatus.Combat, Seal, after));
        }
        for (var i = 0; i < cells_.Length && i < exp_items_.Count; i++)
        {
            ShowItem(i, exp_items_[i].Quantity - auto_use_count_.GetValueOrDefault(exp_items_[i].ItemId));
        }
    }

    private void TapOk()
    {
        if (!target_.IsHigher)
        {
            Refuse(Seal.IsLvMax ? Id.SYSTEM_TEXT.STRENGTH_LV_MAX : target_.IsFree ? Id.SYSTEM_TEXT.STRENGTH_LV_AUTO_UNSPECIFIED : Id.SYSTEM_TEXT.STRENGTH_ITEM_LACK);
            return;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        var before = (SealData)Seal.Clone();
        Connect(ExpPlan.ToSend(auto_use_count_), () =>
        {
            Press();
            StatusUpText_Start(before, Seal);
            parent_.UpdateBadge();
            Setup();
        });
    }

    private void Connect(Network.Api.CommonSendUseItemData[] items, Action? on_end)
    {
        state_ = State.None;
        WebUtility.Connect(new Network.ApiSealLvUp(Seal.UID, items), result =>
        {
            UserData.Seal.SetData(result.seal);     // Seal itself, in place
            UserData.Item.SetData(result.items);
            on_end?.Invoke();
        });
    }
}
