/// <summary>The way of every recovery that costs something: asks with the price, pays, tells that it worked. Who is short of money is shown the shop.</summary>
public abstract class RecoverConfirm(Action? on_end) : CommonBaseWindow(on_end, null)
{
    protected enum State
    {
        None,       // a window is open or the server is asked
        Main,
        CurrencyLack,
        PayShop,
        Connect,
        Success,
        End,
    }

    protected State state_ { get; set; } = State.Main;

    protected abstract Id.SYSTEM_TEXT LackText { get; }

    protected abstract (Id.SYSTEM_TEXT Title, Id.SYSTEM_TEXT Text) SuccessTexts { get; }

    public override void Update()
    {
        var state = state_;
        state_ = State.None;
        switch (state)
        {
            case State.Main:
                Ask();
                break;
            case State.Connect:
                Connect();
                break;
            case State.CurrencyLack:
                Popup.YesNoWindow.Create(
                    GameUtil.Text(Id.SYSTEM_TEXT.COM_LACK_ERROR_CAPTION, GameUtil.GetCurrencyName(Id.CURRENCY_TYPE.CURRENCY)),
                    MasterData.TextSystem[LackText], OnEnd, () => state_ = State.PayShop);
                break;
            case State.PayShop:     // away from here: nobody waits for the end any more
                Delete();
                Done = true;
                UIBaseInOut.GoToGems();
                break;
            case State.Success:
                Tell(SuccessTexts.Title, SuccessTexts.Text);
                break;
            case State.End:
                Finish();
                break;
        }
    }

    /// <summary>Offers the recovery, or says why there is none.</summary>
    protected abstract void Ask();

    /// <summary>The player agreed a moment ago; much may have changed meanwhile.</summary>
    protected abstract void Connect();

    protected void OnAgreed() => state_ = State.Connect;

    protected void OnEnd() => state_ = State.End;

    /// <summary>A text may name the hour at which the game's day begins.</summary>
    protected void Tell(Id.SYSTEM_TEXT title, Id.SYSTEM_TEXT text) => Popup.OkWindow.Create(MasterData.TextSystem[title], GameUtil.Text(text, MasterData.Constants[Id.CONSTANTS.DAY_START_TIME]), OnEnd);

    /// <summary>All recoveries of the day are used up; the text names the hour at which they come back.</summary>
    protected void TellUsedUp(Id.SYSTEM_TEXT title, Id.SYSTEM_TEXT text, string caution) => Popup.OneWindow.Create(
        MasterData.TextSystem[title], GameUtil.Text(text, MasterData.Constants[Id.CONSTANTS.DAY_START_TIME]), UserText.Get(Id.USER_TEXT.OK), OnEnd, caution);
}
