using QxUtil;

/// <summary>Refills stamina for premium currency: asks with the price of the day, pays, and tells how it went.</summary>
public sealed class StaminaRecoverConfirm : CommonBaseWindow
{
    private readonly bool is_campaign_ = MasterData.Campaign.IsStaminaRecoverCostActive();
    private int cost_;
    private State state_ = State.Main;

    private enum State
    {
        None,       // a window is open or the server is asked
        Main,
        CurrencyLack,
        PayShop,
        Connect,
        Success,
        End,
    }

    public StaminaRecoverConfirm(Action? on_end)
        : base(on_end, null) { }

    private static PlayerData Player => UserData.Player;

    private static int Refill => MasterData.Constants[Id.CONSTANTS.CURRENCY_STAMINA_RECOVER];

    private static string RecoverNumText
        => GameUtil.Text(Id.SYSTEM_TEXT.COM_RECOVER_NUM, MasterData.StaminaRecover.RecoverMax - Player.StaminaPayCount, MasterData.StaminaRecover.RecoverMax);

    public override void Update()
    {
        var state = state_;
        state_ = State.None;
        switch (state)
        {
            case State.Main when Player.IsStaminaOverflow(Refill):
                CommonErrorMsg.Open(MasterData.TextSystem[Id.SYSTEM_TEXT.COM_STAMINA_OVER_ERROR]);
                state_ = State.End;
                break;
            case State.Main when Player.StaminaPayCount < MasterData.StaminaRecover.RecoverMax:
                AskPrice();
                break;
            case State.Main:
                Popup.OneWindow.Create(
                    MasterData.TextSystem[Id.SYSTEM_TEXT.COM_STAMINA_RECOVER_DISABLE_CAPTION],
                    GameUtil.Text(Id.SYSTEM_TEXT.COM_STAMINA_RECOVER_DISABLE_MSG, MasterData.Constants[Id.CONSTANTS.DAY_START_TIME]),
                    UserText.Get(Id.USER_TEXT.OK), OnEnd, RecoverNumText);
                break;
            case State.Connect:
                Connect();
                break;
            case State.CurrencyLack:
                Popup.YesNoWindow.Create(
                    GameUtil.Text(Id.SYSTEM_TEXT.COM_LACK_ERROR_CAPTION, GameUtil.GetCurrencyName(Id.CURRENCY_TYPE.CURRENCY)),
                    MasterData.TextSystem[Id.SYSTEM_TEXT.COM_CURRENCY_NONE_MSG], OnEnd, () => state_ = State.PayShop);
                break;
            case State.PayShop:
                Delete();
                Done = true;
                Qx.SceneManager.BaseScene.ChangeSubScene((int)Home.SubScene.ShopExchange, -1);
                break;
            case State.Success:
                Tell(Id.SYSTEM_TEXT.COM_STAMINA_COMPLETE_CAPTION, Id.SYSTEM_TEXT.COM_STAMINA_COMPLETE_MSG);
                break;
            case State.End:
                Delete();
                Done = true;
                endAction?.Invoke();
                endAction = null;
                break;
        }
    }

    private void AskPrice()
    {
        cost_ = MasterData.StaminaRecover.GetCost(Player.StaminaPayCount + 1);
        Popup.YesNoWindow.Create(
            MasterData.TextSystem[Id.SYSTEM_TEXT.COM_STAMINA_RECOVER_DIALOG_CAPTION],
            $"{GameUtil.Text(Id.SYSTEM_TEXT.COM_STAMINA_RECOVER_DIALOG_MSG, cost_, Refill)}\n{RecoverNumText}", OnEnd, () => state_ = State.Connect);
    }

    /// <summary>Much may have changed while the player thought about it.</summary>
    private void Connect()
    {
        if (Player.Currency < cost_)
        {
            state_ = State.CurrencyLack;
        }
        else if (Player.IsStaminaOverflow(Refill))
        {
            Tell(Id.SYSTEM_TEXT.COM_STAMINA_RECOVER_DISABLE_CAPTION, Id.SYSTEM_TEXT.COM_STAMINA_OVER_MSG);
        }
        else if (is_campaign_ != MasterData.Campaign.IsStaminaRecoverCostActive())
        {
            Tell(Id.SYSTEM_TEXT.COM_STAMINA_RECOVER_DISABLE_CAPTION, Id.SYSTEM_TEXT.COM_STAMINA_CAMPAIGN_END);
        }
        else
        {
            WebUtility.Connect(new Network.ApiStaminaRecover(-1, 1), api =>
            {
                var result = ((Network.ApiStaminaRecover)api).Result;
                Player.SetStamina(result.stamina);
                Player.SetCurrency(result.currency);
                UserData.Item.SetData(result.item);
                state_ = State.Success;
            });
        }
    }

    private void Tell(Id.SYSTEM_TEXT title, Id.SYSTEM_TEXT text) => Popup.OkWindow.Create(MasterData.TextSystem[title], MasterData.TextSystem[text], OnEnd);

    private void OnEnd() => state_ = State.End;
}
