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
    private readonly Qx.AePlayer ae_auto_;
    private readonly ItemCell[] cells_ = [new(), new(), new()];
    private readonly NumberSlider slider_ = new();
    private readonly HoldRepeat hold_ = new();
    private readonly Dictionary<int, int> item_use_count_ = [];     // used one by one and not yet sent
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
        ae_auto_ = Loader.AePlayer.LoadAsync(Id.Ae.DitailSealLvUpAuto, atlases);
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

    public override bool Ready => AllReady(ae_manual_, ae_auto_) && slider_.Ready && Array.TrueForAll(cells_, static cell => cell.Ready) && base.Ready;

    public override void Init()
    {
        Ae[Layer.ExpBar] = exp_gauge_ = new AeLayerGauge(Ae[Layer.ExpBar]);
        ae_manual_[Manual.TextNoItem].String = MasterData.TextSystem[Id.SYSTEM_TEXT.STRENGTH_SEAL_LVUP_ITEM_NONE];
    }

    public override void Delete()
    {
        base.Delete();
        slider_.Delete();
        cells_.SafeDelete();
        ae_auto_.Delete();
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
        slider_.Stop();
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

    public override void Disp() => slider_.Disp();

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
        var (panel, other) = is_auto_ ? (ae_auto_, ae_manual_) : (ae_manual_, ae_auto_);
        Ae[Layer.InfoArea].AePlayer = panel;
        panel.Play(exp_items_.Count switch { 1 => "One", 2 => "Two", _ => "Three" }, null);
        other.Stop();
        for (var i = 0; i < cells_.Length; i++)
        {
            cells_[i].Init(panel, (is_auto_ ? ICON_AUTO : ICON_MANUAL)[i], framed: !is_auto_);
            cells_[i].Hide();
        }
        if (is_auto_)
        {
            slider_.Start(Seal.Lv, Math.Min(MasterData.ExpSeal.GetLevel(Seal.Exp + ExpPlan.TotalExp(PASTE)), Seal.LvMax));
            ShowTarget();
            state_ = State.Auto;
            return;
        }
        slider_.Stop();
        for (var i = 0; i < cells_.Length && i < exp_items_.Count; i++)
        {
            ShowItem(i, exp_items_[i].Quantity);
        }
        ae_manual_[Manual.TextNoItem].Visible = exp_items_.Count == 0;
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
            var item = exp_items_[select_item_idx_];
            item.Reduce(used_);
            item_use_count_[item.ItemId] = item_use_count_.GetValueOrDefault(item.ItemId) + used_;
            parent_.UpdateBadge();
        }
        Setup();
    }

    private void ConnectManual(Action? on_end)
    {
        if (item_use_count_.Count == 0)
        {
            on_end?.Invoke();
            return;
        }
        var items = ExpPlan.ToSend(item_use_count_);
        item_use_count_.Clear();
        Connect(items, on_end);
    }

    // --- up to a level ---

    private void UpdateAuto()
    {
        if (slider_.Step(ae_auto_[Auto.SliderBarArea], ae_auto_[Auto.MinusButton], ae_auto_[Auto.PlusButton]))
        {
            ShowTarget();
        }
        if (ae_auto_[Auto.OkButton].Tap)
        {
            TapOk();
        }
        else if (ae_auto_[Auto.CancelButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            SetMode(is_auto: false);
        }
        else if (ae_auto_[Auto.MaxButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            slider_.SetMax();
            ShowTarget();
        }
    }

    private void ShowTarget()
    {
        var is_higher = slider_.Value > Seal.Lv;
        ae_auto_[Auto.TextLv].String = GameUtil.Text(Id.SYSTEM_TEXT.COMMON_LV, slider_.Value);
        ae_auto_[Auto.OkButtonHold].Visible = !is_higher;
        auto_use_count_.Clear();
        Ae[Layer.TextPowerPlus].String = "";
        if (is_higher)
        {
            ExpPlan.Fill(auto_use_count_, MasterData.ExpSeal[slider_.Value].exp - Seal.Exp, PASTE);
            var after = (SealData)Seal.Clone();
            after.SetLvLocal(slider_.Value);
            Ae[Layer.TextPowerPlus].String = GameUtil.Text(Id.SYSTEM_TEXT.COM_STATUS_UP, GameUtil.GetStatusName(CardStatus.Combat), DiffStatus(CardStatus.Combat, Seal, after));
        }
        for (var i = 0; i < cells_.Length && i < exp_items_.Count; i++)
        {
            ShowItem(i, exp_items_[i].Quantity - auto_use_count_.GetValueOrDefault(exp_items_[i].ItemId));
        }
    }

    private void TapOk()
    {
        if (slider_.Value == Seal.Lv)
        {
            Refuse(Seal.IsLvMax ? Id.SYSTEM_TEXT.STRENGTH_LV_MAX : slider_.IsFree ? Id.SYSTEM_TEXT.STRENGTH_LV_AUTO_UNSPECIFIED : Id.SYSTEM_TEXT.STRENGTH_ITEM_LACK);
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
        WebUtility.Connect(new Network.ApiSealLvUp(Seal.UID, items), api =>
        {
            var result = ((Network.ApiSealLvUp)api).Result;
            UserData.Seal.SetData(result.seal);     // Seal itself, in place
            UserData.Item.SetData(result.items);
            on_end?.Invoke();
        });
    }
}
