/// <summary>The player's own values: level, stamina, money, titles.</summary>
public sealed class PlayerData
{
    private readonly int recover_minutes_ = MasterData.Constants[Id.CONSTANTS.STAMINA_RECOVER_MINUTE];

    public PlayerData()
    {
        Stamina = StaminaMax;
        HomeCard = MasterData.Card.GetIndex(1).id;
    }

    public string UserName { get; set; } = "";

    /// <summary>The profile's text.</summary>
    public string IntroText { get; set; } = "";

    /// <summary>Ids of the three parts of the title, 0 where one is empty.</summary>
    public int[] UserTitleArray { get; private set; } = [0, 0, 0];

    public int Lv { get; private set; } = 1;

    public int Exp { get; private set; }

    public int FollowMax { get; private set; }

    public int Age { get; private set; }

    /// <summary>What the player paid this month.</summary>
    public int MonthPay { get; set; }

    public int HomeCard { get; set; }

    /// <summary>The total combat power that the server knows.</summary>
    public int LastTotalCombatPower { get; set; }

    public bool IsLvCap => Lv == MasterData.Constants[Id.CONSTANTS.PLAYER_LEVEL_MAX];

    public int TotalCombatPower => UserData.Card.TotalCombatPower((Id.TREASURE_HUNT_TYPE)(-1));

    public string UserTitle => MasterData.Titles[UserTitleArray[0], UserTitleArray[1], UserTitleArray[2]];

    // --- the support slots lent to other players, and where their screens stand ---

    public UserSupportData? Support { get; set; } = new();

    public int SelectIndex { get; set; }

    public int SelectSubIndex { get; set; }

    public Id.TIME SelectElement { get; set; }

    public bool IsSupportUpdate { get; set; } = true;

    // --- money: screens show the capped values ---

    public int PayCurrency { get; private set; }

    public int FreeCurrency { get; private set; }

    public int Currency => PayCurrency + FreeCurrency;

    public int Credit => UserData.Item.Credit?.Quantity ?? 0;

    public int DispCurrency => Math.Min(Currency, CurrencyDispMax);

    public int DispPayCurrency => Math.Min(PayCurrency, CurrencyDispMax);

    public int DispFreeCurrency => Math.Min(FreeCurrency, CurrencyDispMax);

    public int DispCredit => Math.Min(Credit, MasterData.Constants[Id.CONSTANTS.CREDIT_DISP_MAX]);

    private static int CurrencyDispMax => MasterData.Constants[Id.CONSTANTS.CURRENCY_DISP_MAX];

    // --- stamina ---

    /// <summary>May lie above <see cref="StaminaMax"/> after items.</summary>
    public int Stamina { get; set; }

    public int StaminaMax => MasterData.ExpPlayer[Lv].stamina;

    /// <summary>When the next point comes back; the smallest date when none is awaited.</summary>
    public DateTime StaminaRecoverTime { get; private set; }

    public DateTime StaminaRecoverAllTime { get; private set; }

    public int StaminaPayCount { get; set; }

    public int TreasurePayCount { get; set; }

    /// <summary>A purchase keeps within the month's limit for the player's age.</summary>
    public bool PayCheck(int pay) => MasterData.PayLimit.CheckPay(Age, pay + MonthPay);

    public bool IsStaminaOverflow(int recover) => Stamina + recover > MasterData.Constants[Id.CONSTANTS.MAX_STAMINA_OVERFLOW];

    public void SetData(Network.ApiLogin.ResultData result)
    {
        UserName = result.name ?? "";
        HomeCard = result.fovorite_card_id;
        IntroText = result.text ?? "";
        FollowMax = result.follow_max;
        SetCurrency(result.currency);
        Lv = result.level;
        Exp = result.exp;
        SetStamina(result.stamina);
        LastTotalCombatPower = result.total_power;
        TreasurePayCount = result.treasure_shortcut_count;
        Age = result.age;
        MonthPay = result.month_pay;
        UserTitleArray = [result.title_id1, result.title_id2, result.title_id3];
    }

    public void SetData(Network.Api.CommonPlayerExpResultData? res)
    {
        if (res == null)
        {
            return;
        }
        Lv = res.lv;
        Exp = res.exp;
        SetStamina(res.stamina);
        FollowMax = MasterData.ExpPlayer[Lv].follow_max;
    }

    public void SetData(Network.ApiSetBirthday.ResultData? res) => Age = res?.age ?? Age;

    public void SetCurrency(Network.Api.CommonCurrencyResultData? res)
    {
        if (res != null)
        {
            SetCurrency(res.pay, res.free);
        }
    }

    public void SetCurrency(int pay, int free) => (PayCurrency, FreeCurrency) = (pay, free);

    /// <summary>Free currency goes first.</summary>
    public void ReduceCurrency(int reduce)
    {
        var free = Math.Min(reduce, FreeCurrency);
        FreeCurrency -= free;
        PayCurrency = Math.Max(0, PayCurrency - (reduce - free));
    }

    /// <summary>Takes the server's stamina and sets the reminder for when it is full. Any answer without stamina cancels the reminder.</summary>
    public void SetStamina(Network.Api.CommonStaminaResultData? res)
    {
        LocalPushManager.CancelStamina();
        if (res == null)
        {
            return;
        }
        Stamina = res.stamina;
        StaminaRecoverTime = GameUtil.ToDateTime(res.recover);
        if (Stamina < StaminaMax)
        {
            StaminaRecoverAllTime = StaminaRecoverTime.AddMinutes((StaminaMax - Stamina - 1) * recover_minutes_);
            LocalPushManager.SendAt(StaminaRecoverAllTime, Id.SYSTEM_TEXT.PUSH_STAMINA_TITLE, Id.SYSTEM_TEXT.PUSH_STAMINA_TEXT, LocalPushManager.LocalPush.Stamina);
        }
        else
        {
            StaminaRecoverAllTime = StaminaRecoverTime;
        }
        StaminaPayCount = res.recover_count;
        Stamina = Math.Min(Stamina, MasterData.Constants[Id.CONSTANTS.MAX_STAMINA_OVERFLOW]);
    }

    /// <summary>Every frame: what has come back since the server's last word.</summary>
    public void UpdateStamina()
    {
        if (StaminaRecoverTime == DateTime.MinValue)
        {
            return;
        }
        var max = StaminaMax;
        if (Stamina >= max)
        {
            return;
        }
        var now = GameUtil.NowTime;
        while (now >= StaminaRecoverTime && Stamina < max)
        {
            Stamina++;
            StaminaRecoverTime = StaminaRecoverTime.AddMinutes(recover_minutes_);
        }
    }
}
