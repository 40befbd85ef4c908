using QxUtil;

/// <summary>The first step in the hub: important notices and new lotteries one after the other, then the login bonus or the home screen.</summary>
public sealed class UIInformation : UIBaseInOut
{
    private State state_;

    private enum State
    {
        None,       // a page is open, or the next screen is on its way
        Main,
    }

    public override bool Ready => true;

    public override void DispIn() => state_ = State.Main;

    public override void DispLoop() { }

    protected override void UpdateUI()
    {
        if (state_ != State.Main)
        {
            return;
        }
        state_ = State.None;
        if (UserData.Notice.Important)
        {
            var id = UserData.Notice.ImportantIds![0];
            UserData.Notice.ImportantIds.RemoveAt(0);
            _ = new DialogWebView(MasterData.TextSystem[Id.SYSTEM_TEXT.URL_CAPTION_IMPORTANT], GameUtil.Text(Id.SYSTEM_TEXT.URL_INFORMATION_PAGE, id), () => state_ = State.Main);
            return;
        }
        if (UserData.Notice.Gacha)
        {
            UserData.Notice.Gacha = false;
            _ = new DialogGachaIntrodution(() => state_ = State.Main);
            return;
        }
        var target = UserData.LoginBonus.On ? Home.SubScene.LoginBonus : Home.SubScene.Home;
        if (target == Home.SubScene.Home && LoaderScreen.IsDisp)
        {
            LoaderScreen.In(LoaderScreen.Mode.None);
        }
        Qx.SceneManager.BaseScene.ChangeSubScene((int)target, -1);
    }
}
