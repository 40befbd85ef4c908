/*
 * Turns the screen on display into a help page, carries out jumps given as data, and opens pages
 * in the browser. ExecuteFunc parses a scene name, stores the id that the target screen opens
 * with, and then changes the scene. It does not check whether the place is open, so callers ask
 * LeadsSomewhere first, which relies on the flags in UserData. Browser pages go through
 * OpenAddress, which completes relative addresses and reports a failed start. The records of
 * UserData must exist before jumps or help pages are asked for.
 */
using System.Globalization;
using Engine;
using static Home;
using static Id;

/// <content>Help pages, the jumps that banners, missions and campaigns name, and the questions that lead out of the game.</content>
public static partial class GameUtil
{
    /// <summary>Path of the help page for the screen that is shown. <paramref name="opt"/>: its tab or page, -1 for none.</summary>
    public static string GetHelpURL(int opt) => GetHelpPage(GetCurrentSubScene(), opt) is { } page
        ? Text(SYSTEM_TEXT.URL_BUTTON_PAGE, (int)page)
        : MasterData.TextSystem[SYSTEM_TEXT.URL_HELP];

    /// <summary>
    /// For a scene jump, on_back runs only when the name is unknown, since a successful jump leaves
    /// the caller's screen. A type without a case does nothing.
    /// </summary>
    public static void ExecuteFunc(FUNCTION_TYPE type, string value, int prm, Action? on_back, string opt_str)
    {
        switch (type)
        {
            case FUNCTION_TYPE.JUMP_SCENE when TryParse<GameScene>(value, out var scene):
                (Qx.SceneManager.BaseScene as GameBaseScene)?.ChangeScene(scene, LoaderScreen.Mode.Screen);
                break;
            case FUNCTION_TYPE.JUMP_SUBSCENE when TryParse<SubScene>(value, out var sub_scene):
                // The id is stored before the change of screen, so that it is already in place
                // when the new screen starts.
                Preselect(sub_scene, prm);
                (Qx.SceneManager.BaseScene as GameBaseScene)?.ChangeSubScene((int)(sub_scene == SubScene.Club ? UserData.Club.ClubTop : sub_scene), -1);
                break;
            // Reached only when a guard above has failed, that is, when value names no member of
            // the enum. It must stay below the two guarded cases, or it would swallow valid jumps.
            case FUNCTION_TYPE.JUMP_SCENE or FUNCTION_TYPE.JUMP_SUBSCENE:
                on_back?.Invoke();
                break;
            case FUNCTION_TYPE.WEB_VIEW:
                _ = new DialogWebView(opt_str, value, on_back);
                break;
            case FUNCTION_TYPE.OPEN_URL:
                OpenAddress(value, null);
                break;
        }
    }

    /// <summary>What <see cref="ExecuteFunc"/> would lead to is there, and open.</summary>
    public static bool LeadsSomewhere(FUNCTION_TYPE type, string value) => type != FUNCTION_TYPE.JUMP_SUBSCENE || (TryParse<SubScene>(value, out var screen) && IsOpen(screen));

    /// <summary>Some places open during play. Nothing leads there before that was announced.</summary>
    public static bool IsOpen(SubScene screen) => screen switch
    {
        SubScene.PvpTop => UserData.Flags[FLAGS.OPEN_PVP],
        SubScene.TowerTop => UserData.Flags[FLAGS.OPEN_TOWER],
        SubScene.TreasureTop or SubScene.TreasureActive => UserData.Flags[FLAGS.OPEN_TREASURE],
        SubScene.Kinomaru => UserData.Flags[FLAGS.OPEN_KINOMAR],
        _ => true,
    };

    /// <summary>Asks whether the player wants to write to the support, and opens the form.</summary>
    public static void InqueryOpen(Action? on_end)
        => Popup.YesNoWindow.Create(UserText.Get(USER_TEXT.TITLE_INQUERY_BTN), UserText.Get(USER_TEXT.TITLE_INQUIRY_MESSAGE), on_end, () =>
        {
            // on_end runs on either answer: the window gets it for a no, and OpenAddress takes it
            // over for a yes.
            OpenAddress(GetInquiryAddress(), on_end);
        });

    /// <summary>Opens a page in the player's browser; where none starts, the player gets the address.</summary>
    /// <param name="address">A whole one, or a page of the game's web server.</param>
    /// <param name="on_end">When the browser was asked.</param>
    public static void OpenAddress(string address, Action? on_end)
    {
        // Anything with a scheme is used as it stands. Otherwise the configured web root is put in
        // front, or the web folder under PROJECT_MANAGER when none is set. The parts are joined
        // without adding a slash, so WebUrl has to end with one.
        if (!address.Contains("://", StringComparison.Ordinal))
        {
            address = (ServerSetting.WebUrl is { Length: > 0 } web ? web : ServerSetting.PROJECT_MANAGER + "web/") + address;
        }
        if (Host.OpenAddress(address))
        {
            on_end?.Invoke();
            return;
        }
        // Only the part before the question mark is shown, because the query can carry the
        // player's id and name, as that of GetInquiryAddress does. The window receives on_end in
        // place of the direct call above.
        Popup.OkWindow.Create(UserText.ERROR_CAPTION, UserText.Get(USER_TEXT.BROWSER_ERROR) + "\n" + address.Split('?')[0], on_end);
    }

    public static void StoreReviewDialog(Action? on_end)
        => Popup.YesNoWindow.Create(
            MasterData.TextSystem[SYSTEM_TEXT.STORE_REVIEW_DIALOG_TITLE], MasterData.TextSystem[SYSTEM_TEXT.STORE_REVIEW_DIALOG_MSG], on_end, () =>
            {
                StoreReviewRequest.ReviewRequest();
                on_end?.Invoke();
            });

    /// <summary>
    /// The user_id sent is the inquiry id from the preferences, not the account's UserID. Each
    /// value is escaped so that it cannot split the query: a player called A&amp;B is sent as
    /// A%26B. The text for INQUIRY_URL must not contain a query of its own, since the question mark
    /// is added here.
    /// </summary>
    public static string GetInquiryAddress()
        => string.Create(
            CultureInfo.InvariantCulture,
            $"{UserText.Get(USER_TEXT.INQUIRY_URL)}?user_id={Escape(Preferences.Get(Config.INQUIRY_ID_KEY))}&user_name={Escape(UserData.Name)}&device={Escape(Device.Model)}&os={Escape(WebUtility.GetOs())}");

    /// <summary>
    /// Null means that the screen has no page of its own, and GetHelpURL then falls back to the
    /// general help. The range arms depend on the order in which SubScene is declared, so a member
    /// inserted inside a range takes that range's page. Likewise the sums need consecutive
    /// HELP_PAGE members: CardStrength with opt 3 gives the third page after CARD_POWER_UP, and
    /// with -1 CARD_POWER_UP itself.
    /// </summary>
    public static HELP_PAGE? GetHelpPage(SubScene screen, int opt) => screen switch
    {
        SubScene.CardDetail or SubScene.CardDetailUnlock => HELP_PAGE.CARD_BASIC,
        SubScene.CardStrength => opt is >= 1 and <= 6 ? HELP_PAGE.CARD_POWER_UP + opt : HELP_PAGE.CARD_POWER_UP,
        SubScene.SealDetail => HELP_PAGE.STICKER,
        SubScene.SealStrength => opt is >= 0 and <= 2 ? HELP_PAGE.STICKER_POWER_UP + opt : HELP_PAGE.CARD_POWER_UP,
        >= SubScene.Story and <= SubScene.StoryChara => HELP_PAGE.STORY,
        SubScene.Quest => HELP_PAGE.QUEST_TOP,
        SubScene.StageSelect => HELP_PAGE.QUEST_CHOICE,
        SubScene.StageDetail => GetStageHelpPage(),
        SubScene.SupportSelect => HELP_PAGE.SUPPORT_SELECT,
        SubScene.CollectQuest => HELP_PAGE.DAILY_QUEST,
        >= SubScene.PvpTop and <= SubScene.PvpComfirm => HELP_PAGE.PV_TOP,
        SubScene.PvpTeamSetting => HELP_PAGE.PV_DEFENSE,
        SubScene.Gacha or SubScene.GachaResult => HELP_PAGE.GACHA,
        SubScene.PurchaseInfo => (HELP_PAGE)opt,
        SubScene.Mission or SubScene.MissionEvent => HELP_PAGE.MISSION,
        SubScene.Present => HELP_PAGE.PRESENT_BOX,
        SubScene.Shop => HELP_PAGE.NON_BILLING_SHOP,
        SubScene.ShopExchange => HELP_PAGE.BILLING_SHOP,
        SubScene.ShopEvent => HELP_PAGE.EVENT_SHOP,
        SubScene.Profile => HELP_PAGE.PROFILE,
        >= SubScene.SupportSetting and <= SubScene.SupportSubSelect => HELP_PAGE.SUPPORT_MY_CONFIGURATION,
        SubScene.Follow => HELP_PAGE.USER_FOLLOW,
        >= SubScene.Team and <= SubScene.TeamSubSelect => HELP_PAGE.FORMATION,
        >= SubScene.EventList and <= SubScene.MidEventStrength => HELP_PAGE.EVENT,
        SubScene.TreasureTop => HELP_PAGE.TREASURE,
        SubScene.TreasureLeaderSelect => HELP_PAGE.TREASURE_LEADER,
        SubScene.TreasureActive => HELP_PAGE.TREASURE_HUNT,
        >= SubScene.TowerTop and <= SubScene.TowerTeamMainSelect => HELP_PAGE.EXPEDITION_TOP,
        SubScene.Club => HELP_PAGE.CLUB_TOP,
        SubScene.ClubSearch or SubScene.ClubCreate => HELP_PAGE.CLUB_APPLICATION,
        SubScene.ClubMember => HELP_PAGE.CLUB_MEMBER,
        SubScene.ClubRequest => HELP_PAGE.CLUB_ACCEPTANCE,
        SubScene.ClubGift => HELP_PAGE.CLUB_PURCHASE,
        SubScene.Kinomaru or SubScene.KinomaruPossibility => HELP_PAGE.MIYORI_MISSION_BEFORE_ORDER,
        _ => null,
    };

    private static HELP_PAGE GetStageHelpPage()
    {
        // Both keys are checked before the rows are read, so a quest or area that the master data
        // lacks gets the general details page.
        if (!MasterData.Quest.ContainsKey(UserData.Quest.QuestId) || !MasterData.QuestArea.ContainsKey(MasterData.Quest[UserData.Quest.QuestId].area))
        {
            return HELP_PAGE.QUEST_DETAILS;
        }
        var area = MasterData.QuestArea[MasterData.Quest[UserData.Quest.QuestId].area];
        // An event area whose event is not in the master data fails the guard and ends in the last
        // arm, like any other type.
        return area.type switch
        {
            QUEST_TYPE.DAILY => HELP_PAGE.DAILY_QUEST_DETAILS,
            QUEST_TYPE.EVENT when MasterData.Event.ContainsKey(area.EventId) => (EVENT_TYPE)MasterData.Event[area.EventId].type switch
            {
                EVENT_TYPE.EARLY_MONTH => HELP_PAGE.FM_EVENT_QUEST_DETAILS,
                EVENT_TYPE.MID_MONTH => HELP_PAGE.M_EVENT_QUEST_DETAILS,
                _ => HELP_PAGE.QUEST_DETAILS,
            },
            _ => HELP_PAGE.QUEST_DETAILS,
        };
    }

    /// <summary>What the screen opens with.</summary>
    private static void Preselect(SubScene screen, int prm)
    {
        // Screens not listed here ignore prm. The two event ranges follow the declaration order of
        // SubScene, as in GetHelpPage.
        switch (screen)
        {
            case >= SubScene.EarlyEventTop and <= SubScene.EarlyEventLineup:
                UserData.Event.EarlyEventId = prm;
                break;
            case >= SubScene.MidEventTop and <= SubScene.MidEventStrength:
                UserData.Event.MidEventId = prm;
                break;
            case SubScene.Gacha:
                UserData.Gacha.JumpGachaId = prm;
                break;
        }
    }

    /// <summary>
    /// Enum.TryParse also accepts numbers, so a text such as 9999 would pass as a member that does
    /// not exist; IsDefined rejects it. Names must match in case.
    /// </summary>
    private static bool TryParse<T>(string value, out T member) where T : struct, Enum => Enum.TryParse(value, out member) && Enum.IsDefined(member);

    /// <summary>
    /// Uri.EscapeDataString throws on null, and UserData.Name is null until it has been loaded, so
    /// null becomes an empty value.
    /// </summary>
    private static string Escape(string? value) => Uri.EscapeDataString(value ?? "");
}
