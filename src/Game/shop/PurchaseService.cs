/// <summary>
/// The store of the platform that the game runs on: it takes money and gives a receipt, and keeps that until it hears that the player has what was
/// paid for. So nothing is lost when the game ends in between: what is unfinished is handed in after the next login.
/// </summary>
public abstract class PurchaseService
{
    /// <summary>Brought by the start program; without one nothing can be bought.</summary>
    public static PurchaseService? Current { get; set; }

    public abstract bool IsReady { get; }

    /// <summary>Asks the player, takes the money and tells the receipt; null when nothing was paid.</summary>
    /// <param name="product">As the store calls it.</param>
    /// <param name="on_end">Gets the receipt.</param>
    public abstract void Buy(string product, Action<string?> on_end);

    /// <summary>What a product is called there.</summary>
    public abstract string? GetName(string product);

    /// <summary>Hands in every receipt that is still unfinished, and tells the player if there was any.</summary>
    public void Restore(Action on_end) => GetUnfinished(receipts => HandIn(receipts, 0, on_end));

    /// <summary>The server checks it and gives what was paid for, and only then the store forgets it. A line that breaks is tried again, or the game restarts.</summary>
    public void HandIn(string receipt, Action<Network.ApiBuyPayItem.ResultData> on_end, Action? on_error = null) => WebUtility.Connect(new Network.ApiBuyPayItem(receipt), result =>
    {
        UserData.SetData(result.receive);
        UserData.Player.MonthPay = result.month_pay;
        Finish(receipt);
        on_end(result);
    }, on_error);

    protected abstract void GetUnfinished(Action<string[]> on_end);

    protected abstract void Finish(string receipt);

    private void HandIn(string[] receipts, int next, Action on_end)
    {
        if (next < receipts.Length)
        {
            HandIn(receipts[next], _ => HandIn(receipts, next + 1, on_end), on_end);       // whoever gives up here can still play; the receipt comes up again
        }
        else if (next > 0)
        {
            Popup.OkWindow.Create(MasterData.TextSystem[Id.SYSTEM_TEXT.CURRENCY_SHOP_RESULT_CAPTION], MasterData.TextSystem[Id.SYSTEM_TEXT.CURRENCY_SHOP_RESTORE_MSG], on_end);
        }
        else
        {
            on_end();
        }
    }
}
