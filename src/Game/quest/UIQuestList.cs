using QxUtil;

/// <summary>A list that leads to quests: areas, stages or banners, and the campaigns that touch them.</summary>
public abstract class UIQuestList : UITitledList
{
    public override bool Ready => campaign_icons_ is { Ready: true } && base.Ready;

    protected CampaignIcons? campaign_icons_ { get; private set; }

    public override void Load()
    {
        base.Load();
        campaign_icons_ = new CampaignIcons();
    }

    public override void Delete()
    {
        base.Delete();
        campaign_icons_?.Delete();
        campaign_icons_ = null;
    }

    protected static void Go(Home.SubScene screen)
    {
        Sound.Se.Play(Id.Se.SE_002_Decision);
        Qx.SceneManager.BaseScene.ChangeSubScene((int)screen, -1);
    }

    protected static void Back()
    {
        Sound.Se.Play(Id.Se.SE_003_Cancel);
        Qx.SceneManager.BaseScene.Back();
    }

    /// <summary>Says why something can't be entered yet.</summary>
    protected static void Refuse(string reason)
    {
        Sound.Se.Play(Id.Se.SE_003_Cancel);
        CommonErrorMsg.Open(reason);
    }

    protected static void OpenHelp(Action on_end)
    {
        Sound.Se.Play(Id.Se.SE_002_Decision);
        _ = new DialogWebView(MasterData.TextSystem[Id.SYSTEM_TEXT.URL_CAPTION_HELP], GameUtil.GetHelpURL(-1), on_end);
    }

    /// <summary>Offers to read what a place begins with; declined, it counts as read. The story leads back to <paramref name="screen"/>.</summary>
    protected static void OfferStory(int story, Home.SubScene screen, Action on_declined)
        => Popup.TwoWindow.Create(
            MasterData.TextSystem[Id.SYSTEM_TEXT.STORY_OPEN_DIALOG_TITLE],
            GameUtil.Text(Id.SYSTEM_TEXT.STORY_OPEN_DIALOG_MSG, MasterData.NovelStories[story].name),
            MasterData.TextSystem[Id.SYSTEM_TEXT.STORY_OPEN_DIALOG_NO], MasterData.TextSystem[Id.SYSTEM_TEXT.STORY_OPEN_DIALOG_YES],
            () => CallApi.ApiStoryAfterRead(story, on_declined), () =>
            {
                (UserData.Novel.StoryId, UserData.Novel.NextScene) = (story, "Home");
                Home.StartSubScene = screen;
                ((GameBaseScene)Qx.SceneManager.BaseScene!).ChangeScene("Novel", LoaderScreen.Mode.Screen);
            }, "");

    /// <summary>To the quest of a tapped cell; false when it is locked. The player comes back to <paramref name="list"/> after the battle.</summary>
    protected static bool OpenStage(QuestElement cell, Home.SubScene list)
    {
        if (cell.Lock)
        {
            Refuse(cell.Quest.GetUnLockText);
            return false;
        }
        UserData.Quest.QuestId = cell.Quest.id;
        Home.StartSubScene = list;
        Go(Home.SubScene.StageDetail);
        return true;
    }

    /// <summary>Begins where the player left off: at the first quest that is open and not won, else at the first one that isn't locked.</summary>
    protected void ScrollToNext(bool center)
    {
        var cells = scroll_!.ElmList.Cast<QuestElement>().ToList();
        var index = cells.FindIndex(static cell => cell.Next);
        index = index >= 0 ? index : cells.FindIndex(static cell => !cell.Lock);
        scroll_.SetScrollPosition(index >= 0 ? index : cells.Count - 1, center);
    }

    /// <summary>Shows a list whose cells are loaded.</summary>
    protected static void Show(AeScrollView list)
    {
        foreach (var cell in list.AeElmList)
        {
            cell.FastIn();
        }
        list.UpdateScrollPosition();
        list.ApplyData();
        list.Visible = true;
    }
}
