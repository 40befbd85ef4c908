using static Id.SYSTEM_TEXT;

/// <summary>Refills stamina for premium currency, at the price of the day.</summary>
public sealed class StaminaRecoverConfirm(Action? on_end) : RecoverConfirm(on_end)
{
    private readonly bool is_campaign_ = MasterData.Campaign.IsStaminaRecoverCostActive();
    private int cost_;

    protected override Id.SYSTEM_TEXT LackText => COM_CURRENCY_NONE_MSG;

    protected override (Id.SYSTEM_TEXT Title, Id.SYSTEM_TEXT Text) SuccessTexts => (COM_STAMINA_COMPLETE_CAPTION, COM_STAMINA_COMPLETE_MSG);

    private static PlayerData Player => UserData.Player;

    private static int Refill => MasterData.Constants[Id.CONSTANTS.CURRENCY_STAMINA_RECOVER];

    private static string RecoverNumText
        => GameUtil.Text(COM_RECOVER_NUM, MasterData.StaminaRecover.RecoverMax - Player.StaminaPayCount, MasterData.StaminaRecover.RecoverMax);

    protected override void Ask()
    {
        if (Player.IsStaminaOverflow(Refill))
        {
            CommonErrorMsg.Open(MasterData.TextSystem[COM_STAMINA_OVER_ERROR]);
            state_ = State.End;
        }
        else if (Player.StaminaPayCount < MasterData.StaminaRecover.RecoverMax)
        {
            cost_ = MasterData.StaminaRecover.GetCost(Player.StaminaPayCount + 1);
            _ = new DialogConsume(
                MasterData.TextSystem[COM_STAMINA_RECOVER_DIALOG_CAPTION], GameUtil.Text(COM_STAMINA_RECOVER_DIALOG_MSG, cost_, Refill), RecoverNumText,
                Id.CURRENCY_TYPE.CURRENCY, cost_, OnAgreed, OnEnd);
        }
        else
        {
            TellUsedUp(COM_STAMINA_RECOVER_DISABLE_CAPTION, COM_STAMINA_RECOVER_DISABLE_MSG, RecoverNumText);
        }
    }

    protected override void Connect()
    {
        if (Player.Currency < cost_)
        {
            state_ = State.CurrencyLack;
        }
        else if (Player.IsStaminaOverflow(Refill))
        {
            Tell(COM_STAMINA_RECOVER_DISABLE_CAPTION, COM_STAMINA_OVER_MSG);
        }
        else if (is_campaign_ != MasterData.Campaign.IsStaminaRecoverCostActive())
        {
            Tell(COM_STAMINA_RECOVER_DISABLE_CAPTION, COM_STAMINA_CAMPAIGN_END);
        }
        else
        {
            WebUtility.Connect(new Network.ApiStaminaRecover(-1, 1), result =>
            {
                Player.SetStamina(result.stamina);
                Player.SetCurrency(result.currency);
                UserData.Item.SetData(result.item);
                state_ = State.Success;
            });
        }
    }
}
