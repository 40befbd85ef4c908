using QxUtil;
using Auto = AeId.DitailSealLvUpAuto;
using Layer = AeId.ReinforceSealLv;
using Manual = AeId.DitailSealLvUp;

/// <summary>Raises a seal's level with seal paste: one by one, which counts at once, or as much as a chosen level needs.</summary>
public sealed class SealStrengthLv(StatusUpText stats_text, UISealStrength parent) : SealStrengthBase(Id.Ae.ReinforceSealLv, stats_text, parent)
{
    private const Id.ITEM_EFFECT_TYPE PASTE = Id.ITEM_EFFECT_TYPE.SEAL_EXP;

    private static readonly int[] ICON_MANUAL = [Manual.Item1, Manual.Item2, Manual.Item3];
    private static readonly int[] ICON_AUTO = [Auto.Item1, Auto.Item2, Auto.Item3];

    private readonly HoldRepeat hold_ = new();
    private readonly UsedItems used_items_ = new();
    private readonly Dictionary<int, int> auto_use_count_ = [];
    private Qx.AePlayer ae_manual_ = null!;
    private LevelTarget target_ = null!;
    private ItemCell[] cells_ = [];
    private AeLayerGauge exp_gauge_ = null!;
    private long[] pastes_ = [];        // the stacks that the cells show
    private State state_;
    private int chosen_;                // of them

    private enum State
    {
        Manual,
        Hold,       // the finger stays and gives more
        Auto,
    }

    protected override int CombatLayer => Layer.TextPower;

    protected override int IconLayer => Layer.Card;

    public override void Load()
    {
        base.Load();
        ae_manual_ = Part(Id.Ae.DitailSealLvUp);
        target_ = Own(new LevelTarget(
            Id.Ae.DitailSealLvUpAuto, new(Auto.SliderBarArea, Auto.MinusButton, Auto.PlusButton, Auto.MaxButton, Auto.TextLv, Auto.OkButton, Auto.OkButtonHold, Auto.CancelButton),
            max_sound: Id.Se.SE_003_Cancel));
        cells_ = Array.ConvertAll(ICON_MANUAL, _ => Own(new ItemCell()));
    }

    public override void Init()
    {
        ae_[Layer.ExpBar] = exp_gauge_ = new AeLayerGauge(ae_[Layer.ExpBar]);
        ae_manual_[Manual.TextNoItem].String = MasterData.TextSystem[Id.SYSTEM_TEXT.STRENGTH_SEAL_LVUP_ITEM_NONE];
    }

    public override void Start(SealData seal)
    {
        base.Start(seal);
        ShowManual();
    }

    public override void End()
    {
        base.End();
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
                TapItem();
                break;
            case State.Hold when !Qx.Touch.Push(0):
                EndUsing();
                break;
            case State.Hold when !Seal.IsLvMax && Paste(chosen_).Quantity > 0 && hold_.Beat():
                UseOne();
                break;
            case State.Auto:
                UpdateAuto();
                break;
        }
    }

    /// <summary>As it is held now: every answer of the server brings new stacks.</summary>
    private ItemData Paste(int cell) => UserData.Item[pastes_[cell]];

    private void ShowCells(Qx.AePlayer panel, int[] places)
    {
        pastes_ = [.. ExpPlan.FindItems(PASTE, automatic: true).Take(cells_.Length).Select(static item => item.UID)];
        ae_[Layer.TextName].String = Seal.Md.name;
        ae_[Layer.TextPowerPlus].String = "";
        ae_[Layer.InfoArea].AePlayer = panel;
        for (var i = 0; i < cells_.Length; i++)
        {
            cells_[i].Init(panel, places[i]);
            cells_[i].Hide();
        }
        ShowLevel();
    }

    private void ShowLevel()
    {
        ae_[Layer.TextLv].String = GameUtil.Text(Id.SYSTEM_TEXT.COMMON_LV, Seal.Lv);
        ae_[Layer.TextPower].String = Seal.SubCombatPower.ToComma();
        ae_[Layer.TextNeedExp].String = GameUtil.Text(Id.SYSTEM_TEXT.STRENGTH_LV_NEED_EXP, Seal.IsLvMax ? 0 : Seal.NextNecExp);
        exp_gauge_!.Rate = Seal.IsLvMax ? 0 : Seal.NextNecExpRate;
    }

    // --- one by one ---

    private void ShowManual()
    {
        target_.Stop();
        ShowCells(ae_manual_, ICON_MANUAL);
        ae_manual_.Play(LevelTarget.Section(pastes_.Length), null);
        ae_manual_[Manual.TextNoItem].Visible = pastes_.Length == 0;
        for (var i = 0; i < pastes_.Length; i++)
        {
            ShowItem(i);
        }
        state_ = State.Manual;
    }

    private void ShowItem(int cell)
        => cells_[cell].ShowStock(Paste(cell).ItemId, Paste(cell).Quantity, GameUtil.Text(Id.SYSTEM_TEXT.STRENGTH_LV_EXP_PLUS, Paste(cell).Md.param1), Seal.IsLvMax);

    private void TapItem()
    {
        for (var i = 0; i < pastes_.Length; i++)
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
            chosen_ = i;
            if (cell.Tap)
            {
                UseOne();
                EndUsing();
                return;
            }
            hold_.Begin();
            state_ = State.Hold;
            return;
        }
    }

    /// <summary>The seal already shows what the server will answer.</summary>
    private void UseOne()
    {
        var worth = Paste(chosen_).Md.param1;
        used_items_.Use(Paste(chosen_));
        Network.Outbox.Add(Send);
        var before = (SealData)Seal.Clone();
        if (Seal.SetExpLocal(Seal.Exp + worth))
        {
            Press();
            stats_text_.Reset();
            StatusUpText_Start(before, Seal);
        }
        cells_[chosen_].ShowLeft(Paste(chosen_).Quantity);
        ShowLevel();
    }

    private void EndUsing()
    {
        parent_.UpdateBadge();
        ShowManual();
    }

    private void Send(bool is_async) => Connect(new(Seal.UID, used_items_.Take()) { IsAsync = is_async }, null);

    // --- up to a level ---

    private void ShowAuto()
    {
        ae_manual_.Stop();
        ShowCells(target_.Ae, ICON_AUTO);
        var reach = (long)Seal.Exp + ExpPlan.TotalExp(PASTE);
        target_.Start(Seal.Lv, Math.Min(MasterData.ExpSeal.GetLevel((int)Math.Min(reach, int.MaxValue)), Seal.LvMax), pastes_.Length);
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

    private void ShowTarget()
    {
        auto_use_count_.Clear();
        ae_[Layer.TextPowerPlus].String = "";
        if (target_.IsHigher)
        {
            ExpPlan.Fill(auto_use_count_, MasterData.ExpSeal[target_.Value].exp - Seal.Exp, PASTE);
            var after = (SealData)Seal.Clone();
            after.SetLvLocal(target_.Value);
            ae_[Layer.TextPowerPlus].String = GameUtil.Text(Id.SYSTEM_TEXT.COM_STATUS_UP, GameUtil.GetStatusName(CardStatus.Combat), DiffStatus(CardStatus.Combat, Seal, after));
        }
        for (var i = 0; i < pastes_.Length; i++)
        {
            cells_[i].ShowStock(Paste(i).ItemId, Paste(i).Quantity - auto_use_count_.GetValueOrDefault(Paste(i).ItemId), "", is_covered: false);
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
        Connect(new(Seal.UID, ExpPlan.ToSend(auto_use_count_)), () =>
        {
            Press();
            StatusUpText_Start(before, Seal);
            parent_.UpdateBadge();
            ShowAuto();
        });
    }

    private static void Connect(Network.ApiSealLvUp api, Action? on_end) => WebUtility.Connect(api, result =>
    {
        if (Network.Outbox.IsEmpty)
        {
            UserData.Seal.SetData(result.seal);     // the page's own, in place
            UserData.Item.SetData(result.items);
        }
        on_end?.Invoke();
    });
}
