using QxUtil;
using static AeId.EventReinforced;
using static Id.SYSTEM_TEXT;

/// <summary>The power-ups of a mid-month event. Each level that the player buys makes the next one dearer, whichever it is.</summary>
public sealed class UIEventMidStrength : UIEventPlace
{
    private static readonly int[] BTN = [StrengthenButton1, StrengthenButton2, StrengthenButton3];

    private static readonly Slot[] SLOTS =
    [
        new(TextPower1, TextLevel1, StrengthenButtonHold1, ReinforcedButton1),
        new(TextPower2, TextLevel2, StrengthenButtonHold2, ReinforcedButton2),
        new(TextPower3, TextLevel3, StrengthenButtonHold3, ReinforcedButton3),
    ];

    private List<MasterEventMidPowerUp.Items> powerup_mds_ = [];

    protected override int EventId => UserData.Event.MidEventId;

    private int ResetCost => MasterData.EventMid[EventId].reset_cost;

    public override void Load()
    {
        base.Load();
        ae_ = Part(Id.Ae.EventReinforced);
        ae_title_ = TitlePart(Id.Ae.EventReinforcedTitle, AeId.EventReinforcedTitle.BackButton);
    }

    public override void DispIn()
    {
        base.DispIn();
        foreach (var slot in SLOTS)
        {
            ae_[slot.Off].Visible = ae_[slot.MaxOff].Visible = false;
        }
        CallApi.ApiMidPowerUpList(Setup);
    }

    protected override void UpdateUI()
    {
        if (ae_[HelpButton].Tap)
        {
            OpenHelp();
        }
        else if (ae_[StrengthRecetButton].Tap && !ae_[StrengthRecetHoldButton].Visible)
        {
            Ask(EVENT_MID_RESET_CONFIRM_CAPTION, GameUtil.Text(EVENT_MID_RESET_CONFIRM_MSG, MasterData.Items[Event.ForceItem].name, ResetCost), Reset);
        }
        else if (ae_.FindTap(BTN) is >= 0 and var slot && slot < powerup_mds_.Count && !ae_[SLOTS[slot].Off].Visible && !ae_[SLOTS[slot].MaxOff].Visible)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            Raise(powerup_mds_[slot].id);
        }
    }

    private void Setup()
    {
        powerup_mds_ = MasterData.EventMidPowerUp.GetPowerUpList(EventId);
        ae_[TextPassession].String = MasterData.TextSystem[EVENT_MID_HAVE];
        ae_[TextConsumption1].String = ae_[TextConsumption2].String = MasterData.TextSystem[EVENT_MID_CONSUME];
        ae_[TextReinforce].String = MasterData.TextSystem[EVENT_MID_RESET_CAUTION];
        ShowItem(Event.ForceItem, EventItem, EventItem2, EventItem3);

        var (levels, held) = (UserData.Event.EventMidPow, UserData.Item.GetQuantity(Event.ForceItem));
        var total = levels.GetTotalLv(EventId);
        var price = MasterData.EventMidPowerUpCost.GetCost(EventId, total + 1);
        ae_[TextConsumptionNum1].String = price.ToComma();
        ae_[TextReinforceItemNum2].String = GameUtil.Amount(held, held < price);
        ae_[TextConsumptionNum2].String = GameUtil.Amount(ResetCost, held < ResetCost);
        ae_[StrengthRecetHoldButton].Visible = held < ResetCost || total == 0;
        foreach (var (slot, power_up) in SLOTS.Zip(powerup_mds_))
        {
            var lv = levels[EventId, power_up.id];
            var is_max = lv >= power_up.max_lv;
            ae_[slot.Name].String = power_up.name;
            ae_[slot.Lv].String = is_max ? GameUtil.Text(EVENT_MID_STRENGTH_LV, lv, Effect(power_up.id, lv)) : GameUtil.Text(EVENT_MID_STRENGTH_LV_UP, lv, Effect(power_up.id, lv), lv + 1, Effect(power_up.id, lv + 1));
            (ae_[slot.Off].Visible, ae_[slot.MaxOff].Visible) = (held < price && !is_max, is_max);
        }
    }

    private static string Effect(int power_up, int lv) => MasterData.EventMidPowerUpStatus.PowerUpStat(power_up, lv);

    private void Raise(int power_up)
    {
        if (!Event.Row.IsActive)
        {
            TellOver();
            return;
        }
        WebUtility.Connect(new Network.ApiMidPowerUp(power_up), result =>
        {
            UserData.Event.EventMidPow.SetData(result.power_up);
            UserData.Item.SetData(result.use_item);
            Sound.Se.Play(Id.Se.SE_009_CharaLvup);
            Setup();
        });
    }

    private void Reset()
    {
        if (!Event.Row.IsActive)
        {
            TellOver();
            return;
        }
        WebUtility.Connect(new Network.ApiMidPowerUpReset(EventId), result =>
        {
            UserData.Event.EventMidPow.SetData(result.power_ups);
            UserData.SetData(result.receive);
            UserData.SetData(result.reduce);
            Setup();
        });
    }

    /// <param name="Name">Of the power-up.</param>
    /// <param name="Lv">Its level and effect.</param>
    /// <param name="Off">The player has too few items.</param>
    /// <param name="MaxOff">There is no higher level.</param>
    private sealed record Slot(int Name, int Lv, int Off, int MaxOff);
}
