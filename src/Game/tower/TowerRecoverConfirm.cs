using static Id.SYSTEM_TEXT;

/// <summary>Heals all cards that were in the tower: once a day for nothing, else for premium currency.</summary>
public sealed class TowerRecoverConfirm(Action? on_end) : RecoverConfirm(on_end)
{
    protected override Id.SYSTEM_TEXT LackText => COM_CURRENCY_NONE_MSG;

    protected override (Id.SYSTEM_TEXT Title, Id.SYSTEM_TEXT Text) SuccessTexts => (TOWER_RECOVER_DIALOG_TITLE, TOWER_RECOVER_DONE_DIALOG_MSG);

    private static TowerData Tower => UserData.Tower;

    private static bool IsFree => Tower.RecoverEnable(Tower.EventId);

    private static int Cost => MasterData.Constants[Id.CONSTANTS.TOWER_RECOVER_CURRENCY];

    private static int Hour => MasterData.Constants[Id.CONSTANTS.DAY_START_TIME];

    protected override void Ask()
        => Popup.YesNoWindow.Create(MasterData.TextSystem[TOWER_RECOVER_DIALOG_TITLE], IsFree ? GameUtil.Text(TOWER_RECOVER_DIALOG_MSG, Hour) : GameUtil.Text(TOWER_RECOVER_DIALOG_MSG_PAY, Cost), OnEnd, OnAgreed);

    protected override void Connect()
    {
        if (!Tower.IsOpen)
        {
            OnEnd();
            UIEventPlace.TellOver();
            return;
        }
        if (!IsFree && UserData.Player.Currency < Cost)
        {
            state_ = State.CurrencyLack;
            return;
        }
        WebUtility.Connect(new Network.ApiTowerCardRecover(Tower.EventId), result =>
        {
            Tower.SetData(result);
            UserData.Player.SetCurrency(result.currency);
            state_ = State.Success;
        });
    }
}
