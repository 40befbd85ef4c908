/// <summary>The player has reached a new level: a celebration, then what it is now.</summary>
public sealed class UserLvUpConfirm(int lv, Action? on_end) : CommonBaseWindow(on_end, null)
{
    private State state_ = State.Pleasure;

    private enum State
    {
        None,       // a window is open
        Pleasure,
        Confirm,
        End,
    }

    public override void Update()
    {
        var state = state_;
        state_ = State.None;
        switch (state)
        {
            case State.Pleasure:
                _ = new DialogPleasure(DialogPleasure.Type.UserLv, () => state_ = State.Confirm);
                break;
            case State.Confirm:
                Popup.OkWindow.Create(
                    MasterData.TextSystem[Id.SYSTEM_TEXT.COM_USER_LV_UP_TITLE], GameUtil.Text(Id.SYSTEM_TEXT.COM_USER_LV_UP_MSG, lv), () => state_ = State.End);
                break;
            case State.End:
                CallApi.ApiGetShopList(Finish, Finish);     // some wares wait for a level
                break;
        }
    }
}
