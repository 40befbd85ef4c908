using System.Globalization;
using QxUtil;
using static AeId.HomeHeader;

/// <summary>The player's level, stamina and money at the top of most screens.</summary>
public sealed class UIStatus : UIStatusBar
{
    private static readonly string[] TWO_DIGITS = [.. Enumerable.Range(0, 60).Select(static number => number.ToString("00", CultureInfo.InvariantCulture))];

    private bool is_sta_all_;       // the timer counts to full stamina, not to the next point
    private AeLayerGauge? exp_gauge_;
    private ValueObserve<int>? lv_;
    private ValueObserve<int>? exp_;
    private ValueObserve<int>? stamina_time_;
    private ValueObserve<int>? stamina_;
    private ValueObserve<int>? stamina_max_;
    private ValueObserve<int>? credit_;
    private ValueObserve<int>? currency_;

    public bool TapCurrency => ae_[CashPlusButton].Tap;

    public bool TapStamina => ae_[StaPlusButton].Tap;

    public bool TapRecoverTime => ae_[StaRecoverButton].Tap;

    private static PlayerData Player => UserData.Player;

    private DateTime RecoverTime => is_sta_all_ ? Player.StaminaRecoverAllTime : Player.StaminaRecoverTime;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Home);
        ae_ = Part(Id.Ae.HomeHeader);
    }

    public override void Delete()
    {
        base.Delete();
        foreach (var value in (ReadOnlySpan<ValueObserve<int>?>)[lv_, exp_, stamina_time_, stamina_, stamina_max_, credit_, currency_])
        {
            value?.Delete();
        }
    }

    public override void Init()
    {
        var ae = ae_;
        is_sta_all_ = false;
        (ae[StaRecoverOne].Visible, ae[StaRecoverAll].Visible) = (true, false);
        ae[TextTimeH].String = ae[TextTimeM].String = TWO_DIGITS[0];
        ae[ExpBar] = exp_gauge_ = new AeLayerGauge(ae[ExpBar]);
        lv_ = new(value => ae[TextLv].String = value.ToString(CultureInfo.InvariantCulture));
        exp_ = new(UpdateGauge);
        stamina_time_ = new(_ => UpdateTimer());
        stamina_ = new(value => ae[TextStaNow].String = value.ToString(CultureInfo.InvariantCulture));
        stamina_max_ = new(value => ae[TextStaMax].String = value.ToString(CultureInfo.InvariantCulture));
        credit_ = new(value => ae[TextCoin].String = value.ToComma());
        currency_ = new(value => ae[TextCash].String = value.ToComma());
        TextUpdate();
    }

    public override void DispIn()
    {
        base.DispIn();
        TextUpdate();
    }

    public void TextUpdate()
    {
        lv_!.Value = Player.Lv;
        exp_!.Value = Player.Exp;
        stamina_!.Value = Player.Stamina;
        stamina_max_!.Value = Player.StaminaMax;
        stamina_time_!.Value = Player.Stamina < Player.StaminaMax ? (int)(RecoverTime - GameUtil.NowTime).TotalSeconds : 0;
        credit_!.Value = Player.DispCredit;
        currency_!.Value = Player.DispCurrency;
    }

    protected override void UpdateUI()
    {
        if (!Home.HomeEnable)
        {
            return;
        }
        UpdateTap();
        TextUpdate();
    }

    private void UpdateTap()
    {
        if (TapCurrency)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            CurrencyWindow.Open();
        }
        else if (TapStamina)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new StaminaRecoverConfirm(null);
        }
        else if (TapRecoverTime)
        {
            is_sta_all_ = !is_sta_all_;
            (ae_[StaRecoverOne].Visible, ae_[StaRecoverAll].Visible) = (!is_sta_all_, is_sta_all_);
        }
    }

    private void UpdateGauge(int exp)
    {
        var pre = MasterData.ExpPlayer[Player.Lv].exp;
        var post = MasterData.ExpPlayer.GetPostExp(Player.Lv);
        exp_gauge_!.Rate = post == pre ? 1 : Math.Max(exp - pre, 0) / (float)(post - pre);
    }

    /// <summary>Counts to zero and stays there: a bar that is refreshed late must not show a negative time.</summary>
    private void UpdateTimer()
    {
        var seconds = Math.Max(stamina_time_!.Value, 0);
        var minutes = seconds / 60;
        ae_[TextTimeH].String = is_sta_all_ ? minutes.ToString(CultureInfo.InvariantCulture) : TWO_DIGITS[minutes % 60];
        ae_[TextTimeM].String = TWO_DIGITS[seconds % 60];
    }
}
