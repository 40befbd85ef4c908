using Network;
using QxUtil;
using static Id.LOGIN_BONUS_TYPE;

/// <summary>What the login brought, the first that a player sees on a day: one board after the other. After that it can be seen again.</summary>
public sealed class UILoginBonus : UIBaseInOut
{
    private readonly List<DialogLoginBonusBase> boards_ = [];
    private DialogLoginBonusBase? now_;
    private int count_;     // boards that were opened
    private State state_;

    private enum State
    {
        None,       // a board or a window is open
        Next,
        End,        // the screen is being covered
    }

    public override bool Ready => true;

    protected override bool IsFinished => boards_.TrueForAll(static board => board.Ready);

    public override void Delete()
    {
        base.Delete();
        DeleteBoards();
    }

    public override void DispIn()
    {
        var results = UserData.LoginBonus.ResultList.Where(static result => result.is_disp || !UserData.LoginBonus.On);
        boards_.AddRange(results.OrderBy(static result => MasterData.LoginBonus[result.login_bonus_id].sort_id).Select(MakeBoard).OfType<DialogLoginBonusBase>());
        boards_.ForEach(static board => board.Load());
        (now_, count_, state_) = (null, 0, State.Next);
    }

    public override void DispLoop()
    {
        if (LoaderScreen.IsDisp)
        {
            LoaderScreen.In(LoaderScreen.Mode.None);
        }
    }

    public override void DispOut() => DeleteBoards();

    public override void Disp() => now_?.Disp();

    public override void UpdateMain()
    {
        base.UpdateMain();
        now_?.UpdateMain();
    }

    protected override void UpdateUI()
    {
        switch (state_)
        {
            case State.Next when boards_.Count == 0:
                state_ = State.None;
                Popup.OkWindow.Create(MasterData.TextSystem[Id.SYSTEM_TEXT.COMMON_CONFIRM_CAPTION], MasterData.TextSystem[Id.SYSTEM_TEXT.LOGINBONUS_NONE], Leave);
                break;
            case State.Next when count_ < boards_.Count:
                state_ = State.None;
                now_ = boards_[count_++];
                now_.Open(null);
                break;
            case State.Next:
                Leave();
                break;
            case State.End when !LoaderScreen.IsBusy:
                state_ = State.None;
                LoaderScreen.In(LoaderScreen.Mode.Screen);
                UserData.LoginBonus.On = false;
                Qx.SceneManager.BaseScene.Back();
                break;
        }
    }

    private DialogLoginBonusBase? MakeBoard(ApiLogin.ResultLoginBonusData result) => (Id.LOGIN_BONUS_TYPE)MasterData.LoginBonus[result.login_bonus_id].type switch
    {
        CEREMONY or RETURN => new DialogLoginBonusCeremony(result, Next),
        DAILY => new DialogLoginBonusDaily(result, Next),
        EVENT => new DialogLoginBonusEvent(result, Next),
        ANNIVERSARY => new DialogLoginBonusAnniversary(result, Next),
        _ => null,
    };

    private void Next() => state_ = State.Next;

    private void Leave()
    {
        LoaderScreen.Out(LoaderScreen.Mode.Screen);
        state_ = State.End;
    }

    private void DeleteBoards()
    {
        boards_.ForEach(static board => board.Delete());
        boards_.Clear();
        now_ = null;
    }
}
