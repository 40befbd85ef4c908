using Engine;
using Network;

/// <summary>
/// Sends a request and copies its answer into the user data before the caller goes on. Where the data is current, nothing is sent
/// and the caller goes on at once. Giving up runs the caller's error callback, or restarts the game where there is none.
/// </summary>
public static class CallApi
{
    private const double UPDATE_INTERVAL = 600;     // seconds between two looks at the server's clock

    // seconds of real time since the program started
    private static double s_last_time_;
    private static double s_last_clear_teams_update_;
    private static double s_last_rankig_update_;
    private static double s_pvp_log_update_;
    private static int s_last_tower_quest_id_ = -1;

    /// <summary>Logs in with the account kept on the device and fetches all that the player owns; the queue keeps the order.</summary>
    public static void Login(Action? on_end = null, Action? on_error = null)
    {
        // What an account before this one fetched is gone.
        (s_last_clear_teams_update_, s_last_rankig_update_, s_pvp_log_update_) = (0, 0, 0);
        Send(new ApiLogin(UserData.UserID ?? ""), result =>
        {
            GameUtil.UpdateNowTime(GameUtil.ToDateTime(result.time));       // what follows asks how long something still takes
            UserData.SetData(Network.System.UserId, result);
            var last = new DateTime(SaveLoad.Data.LastLoginTime);
            if (GameUtil.CheckDayOnce(last))
            {
                SpecialCountDataList.Clear();
                UserData.Notice.Normal = true;
            }
            SaveLoad.Data.LastLoginTime = GameUtil.NowTime.Ticks;
            SaveLoad.ForgetEnded(last);
            SaveLoad.Save();
            UserData.DateUpdateTime = GameUtil.DateUpdateTime;
            ApiGetShopList();
            ApiUserClubData();
            ApiUserKinomaruDatas();
            ApiUserKinomaruStatus();
            ApiMidPowerUpList();
            ApiGetAllList(on_end);
        }, null, on_error);
    }

    public static void ApiGetAllList(Action? on_end = null, Action? on_error = null)
        => Send(new ApiGetAllList(), result =>
        {
            UserData.Flags.SetData(result.flag_ids);
            UserData.Chara.SetData(result.charas);
            UserData.Card.SetData(result.cards);
            UserData.Equip.SetData(result.equips);
            UserData.Present.SetDataFirst(result.presents, result.present_count);
            UserData.Team.SetData(result.teams);
            UserData.Item.SetData(result.items);
            UserData.Subscription.SetData(result.subscs);
            UserData.Title.SetData(result.titles);
            UserData.Seal.SetData(result.seals);
            UserData.Stamp.SetData(result.stamps);
            UserData.Gacha.SetData(result.gachas);
            UserData.Story.SetEnable(result.story_ids);
            UserData.Story.SetData(result.story_datas);
            UserData.Follow.SetData(result.follows);
            UserData.Follow.IsRecv = true;
            UserData.Treasure.SetData(result.treasure_hunts);
            UserData.Treasure.IsUpdate = false;
            UserData.Quest.SetData(result.quests, result.limits, result.areas, true);
            UserData.Tower.SetData(result.tower_cards, result.towers, result.tower_teams);
            UserData.Tower.CheckEventId();
            UserData.Pvp.SetData(result.pvp_teams);
            ApiSetTotalPower(on_end);
        }, null, on_error);

    /// <summary>Tells the server the power of all cards when it has changed; other players see it.</summary>
    public static void ApiSetTotalPower(Action? on_end = null, Action? on_error = null)
    {
        var now = UserData.Player.TotalCombatPower;
        if (now == UserData.Player.LastTotalCombatPower)
        {
            on_end?.Invoke();
            return;
        }
        Send(new ApiSetTotalPower(now), _ => UserData.Player.LastTotalCombatPower = now, on_end, on_error);
    }

    public static void ApiFlagList(Action? on_end = null, Action? on_error = null)
        => Send(new ApiFlagList(), static result => UserData.Flags.SetData(result.flag_ids), on_end, on_error);

    public static void ApiMissionList(Action? on_end = null, Action? on_error = null)
        => Send(new ApiMissionList(), static _ => { }, on_end, on_error);

    public static void ApiUserCardList(Action? on_end = null, Action? on_error = null)
        => Send(new ApiUserCardList(), static result => UserData.Card.SetData(result.cards), on_end, on_error);

    public static void ApiUserCharaList(Action? on_end = null, Action? on_error = null)
        => Send(new ApiUserCharaList(), static result => UserData.Chara.SetData(result.charas), on_end, on_error);

    public static void ApiUserEquipList(Action? on_end = null, Action? on_error = null)
        => Send(new ApiUserEquipList(), static result => UserData.Equip.SetData(result.equips), on_end, on_error);

    public static void ApiUserItemList(Action? on_end = null, Action? on_error = null)
        => Send(new ApiUserItemList(), static result => UserData.Item.SetData(result.items), on_end, on_error);

    public static void ApiUserSealList(Action? on_end = null, Action? on_error = null)
        => Send(new ApiUserSealList(), static result => UserData.Seal.SetData(result.seals), on_end, on_error);

    public static void ApiUserTeamList(Action? on_end = null, Action? on_error = null)
        => Send(new ApiUserTeamList(), static result => UserData.Team.SetData(result.teams), on_end, on_error);

    public static void ApiUserTitleList(Action? on_end = null, Action? on_error = null)
        => Send(new ApiUserTitleList(), static result => UserData.Title.SetData(result.titles), on_end, on_error);

    public static void ApiSubscriptionList(Action? on_end = null, Action? on_error = null)
        => Send(new ApiUserSubscriptionList(), static result =>
        {
            UserData.Subscription.Clear();
            UserData.Subscription.SetData(result.subscs);
        }, on_end, on_error);

    public static void ApiGetGachaList(Action? on_end = null, Action? on_error = null)
        => Send(new ApiGetGachaList(), static result => UserData.Gacha.SetData(result.gachas), on_end, on_error);

    public static void ApiStoryList(Action? on_end = null, Action? on_error = null)
        => Send(new ApiStoryList(), static result => UserData.Story.SetEnable(result.story_ids), on_end, on_error);

    public static void ApiPlayedStoryList(Action? on_end = null, Action? on_error = null)
        => Send(new ApiPlayedStoryList(), static result => UserData.Story.SetData(result.story_datas), on_end, on_error);

    public static void ApiUserFollowList(Action? on_end = null, Action? on_error = null)
        => Send(new ApiUserFollowList(), static result =>
        {
            UserData.Follow.SetData(result.follows);
            UserData.Follow.IsRecv = true;
        }, on_end, on_error);

    public static void ApiGetTreasureHuntList(Action? on_end = null, Action? on_error = null)
        => SendIf(UserData.Treasure.IsUpdate, static () => new ApiGetTreasureHuntList(), static result =>
        {
            UserData.Treasure.SetData(result.treasure_hunts);
            UserData.Treasure.IsUpdate = false;
        }, on_end, on_error);

    public static void ApiUserPresentListFirst(Action? on_end = null, Action? on_error = null)
        => Send(new ApiUserPresentListFirst(), static result => UserData.Present.SetDataFirst(result.presents, result.count), on_end, on_error);

    /// <param name="page">From 1: the first page is that of <see cref="ApiUserPresentListFirst"/>.</param>
    public static void ApiUserPresentList(int page, Action? on_end = null, Action? on_error = null)
        => Send(new ApiUserPresentList(page), static result => UserData.Present.SetData(result.presents), on_end, on_error);

    public static void ApiPresentHistory(Action? on_end = null, Action? on_error = null)
        => SendIf(UserData.PresentHistory.IsUpdate, static () => new ApiPresentHistory(), static result =>
        {
            var (history, received) = (UserData.PresentHistory, UserData.PresentHistory.Values.ToArray());
            history.IsUpdate = false;
            history.Clear();
            history.SetData(result.presents);
            Array.ForEach(received, present => history.AddOw(present.UID, present));        // only these know their date
        }, on_end, on_error);

    public static void ApiGetShopList(Action? on_end = null, Action? on_error = null)
        => Send(new ApiGetShopList(), static result =>
        {
            UserData.Shop.Clear();
            UserData.Shop.SetData(result.shop_tab);
        }, on_end, on_error);

    public static void ApiGetPayShopList(Action? on_end = null, Action? on_error = null)
        => Send(new ApiGetPayShopList(), static result =>
        {
            UserData.PayShop.Clear();
            UserData.PayShop.SetData(result.pay_shops);
            UserData.PayShop.SetMaintenanceData(result.shop_mnt);
        }, on_end, on_error);

    public static void ApiUserClubData(Action? on_end = null, Action? on_error = null)
        => Send(new ApiUserClubData(), static result =>
        {
            UserData.Club.IsUpdate = false;
            UserData.Club.SetData(result);
        }, on_end, on_error);

    public static void ApiUserKinomaruDatas(Action? on_end = null, Action? on_error = null)
        => Send(new ApiUserKinomaruDatas(), static result => UserData.Kinomaru.SetData(result), on_end, on_error);

    /// <summary>What the shrine counts isn't always told with what moved it, and its days end while the game runs.</summary>
    public static void RefreshShrine(Action? on_end = null)
        => SendIf(UserData.Kinomaru.IsOutdated, static () => new ApiUserKinomaruDatas(), static result => UserData.Kinomaru.SetData(result), on_end, null);

    public static void ApiUserKinomaruStatus(Action? on_end = null, Action? on_error = null)
        => Send(new ApiUserKinomaruStatus(), static result => UserData.Kinomaru.SetData(result), on_end, on_error);

    public static void ApiMidPowerUpList(Action? on_end = null, Action? on_error = null)
        => SendIf(UserData.Event.IsEventMidUpdate, static () => new ApiMidPowerUpList(), static result =>
        {
            UserData.Event.EventMidPow.SetData(result.power_ups);
            UserData.Event.IsEventMidUpdate = false;
        }, on_end, on_error);

    public static void GetServerTime(bool force_update, Action? on_end = null, Action? on_error = null)
        => SendIf(force_update || Clock.RealTime - s_last_time_ >= UPDATE_INTERVAL, static () => new ApiGetServerTime(),
            static _ => s_last_time_ = Clock.RealTime, on_end, on_error);

    /// <summary>An account for the debug tools.</summary>
    public static void Create(Action? on_end = null, Action? on_error = null)
        => Send(new ApiCreate("test"), result =>
        {
            if (result.success)
            {
                UserData.SetUserID(result.hash!, on_end);
            }
            else
            {
                on_error?.Invoke();
            }
        }, null, on_error);

    public static void ApiUserTeamEdit(int no, Action? on_end = null, Action? on_error = null)
    {
        var team = UserData.Team[no];
        SendIf(team.IsDirty, () => new ApiUserTeamEdit(no, team.SendData()), _ =>
        {
            CompleteOnce(Id.FLAGS.TUTORIAL_MISSION_TEAM);
            if (team.CheckUseSubSlot())
            {
                CompleteOnce(Id.FLAGS.TUTORIAL_MISSION_SUBSLOT);
            }
            team.DirtyReset();
        }, on_end, on_error);
    }

    public static void ApiTowerTeamEdit(Action? on_end = null, Action? on_error = null)
    {
        var team = UserData.Tower.Team;     // none: no tower is open
        SendIf(team is { IsDirty: true }, () => new ApiTowerTeamEdit(UserData.Tower.EventId, team!.SendData()), _ => team!.DirtyReset(), on_end, on_error);
    }

    public static void ApiStoryAfterRead(int story_id, Action? on_end = null, Action? on_error = null)
        => Send(new ApiStoryAfterRead(story_id), _ => UserData.Story.RemoveLock(story_id), on_end, on_error);

    public static void ApiStoryComplete(int story_id, Action? on_end = null, Action? on_error = null) => ApiStoryComplete(story_id, _ => on_end?.Invoke(), on_error);

    /// <param name="story_id">The story.</param>
    /// <param name="on_end">Gets what reading it gave.</param>
    /// <param name="on_error">The player gives up.</param>
    public static void ApiStoryComplete(int story_id, Action<Api.CommonReceiveResultData?> on_end, Action? on_error = null)
        => WebUtility.Connect(new ApiStoryComplete(story_id), result =>
        {
            AdjustUtil.CheckScenario(story_id);
            AdjustUtil.CheckEventClear(story_id);
            UserData.Story.SetData(story_id, true);
            UserData.SetData(result.reward);
            on_end(result.reward);
        }, on_error);

    public static void ApiGetOpenedQuest(bool first, Action? on_end = null, Action? on_error = null)
        => SendIf(UserData.Quest.IsUpdate, static () => new ApiGetOpenedQuest(), result =>
        {
            UserData.Quest.SetData(result, first);
            UserData.Quest.IsUpdate = false;
        }, on_end, on_error);

    public static void ApiGetSupportList(Action? on_end = null, Action? on_error = null)
        => Send(new ApiGetSupportList(), static result => UserData.Support.SetData(result), on_end, on_error);

    public static void ApiUserSupport(Action? on_end = null, Action? on_error = null)
        => SendIf(UserData.Player.IsSupportUpdate, static () => new ApiUserSupport(), static result =>
        {
            UserData.Player.IsSupportUpdate = false;
            UserData.Player.Support?.SetData(result.supports);
        }, on_end, on_error);

    public static void ApiUserTowerDatas(Action? on_end = null, Action? on_error = null)
        => SendIf(UserData.Tower.IsUpdate, static () => new ApiUserTowerDatas(), static result =>
        {
            UserData.Tower.SetData(result);
            UserData.Tower.CheckEventId();
        }, on_end, on_error);

    public static void ApiTowerClearTeams(int quest_id, Action? on_end = null, Action? on_error = null)
        => SendIf(quest_id != s_last_tower_quest_id_ || IntervalPassed(s_last_clear_teams_update_), () => new ApiTowerClearTeams(quest_id), result =>
        {
            (s_last_tower_quest_id_, s_last_clear_teams_update_) = (quest_id, Clock.RealTime);
            UserData.Tower.SetData(result);
        }, on_end, on_error);

    public static void ApiGetEarlySheets(Action? on_end = null, Action? on_error = null)
        => SendIf(UserData.Event.IsEventEarlyUpdate, static () => new ApiGetEarlySheets(), static result =>
        {
            UserData.Event.SetData(result.sheets);
            UserData.Event.IsEventEarlyUpdate = false;
        }, on_end, on_error);

    public static void ApiGetPvpDatas(Action? on_end = null, Action? on_error = null)
        => Send(new ApiGetPvpDatas(), static result =>
        {
            UserData.SetData(result.rewards);
            UserData.Pvp.SetData(result);
        }, on_end, on_error);

    public static void ApiGetTopRanking(Action? on_end = null, Action? on_error = null)
        => SendIf(IntervalPassed(s_last_rankig_update_), static () => new ApiGetTopRanking(), static result =>
        {
            s_last_rankig_update_ = Clock.RealTime;
            UserData.Pvp.SetData(result);
        }, on_end, on_error);

    /// <summary>The first page is fetched once, further ones whenever the list is scrolled to them.</summary>
    public static void ApiGetOldRankings(int page, bool first, Action? on_end = null, Action? on_error = null)
        => SendIf(!first || UserData.Pvp.OldRanking.IsUpdate, () => new ApiGetOldRankings(page), result =>
        {
            if (first)
            {
                UserData.Pvp.OldRanking.SetDataFirst(result.ranks, result.count);
            }
            else
            {
                UserData.Pvp.OldRanking.SetData(result.ranks);
            }
            UserData.Pvp.OldRanking.IsUpdate = false;
        }, on_end, on_error);

    public static void ApiPvpTeamList(Action? on_end = null, Action? on_error = null)
        => SendIf(UserData.Pvp.IsTeamUpdate, static () => new ApiPvpTeamList(), static result => UserData.Pvp.SetData(result), on_end, on_error);

    public static void ApiPvpTeamEdit(bool is_defence, Action? on_end = null, Action? on_error = null)
    {
        var team = is_defence ? UserData.Pvp.DefTeam : UserData.Pvp.AtkTeam;
        SendIf(team is { IsDirty: true }, () => new ApiPvpTeamEdit(is_defence, team!.SendData()), _ => team!.DirtyReset(), on_end, on_error);
    }

    public static void ApiGetPvpLogs(Action? on_end = null, Action? on_error = null)
        => SendIf(UserData.Pvp.IsHistoryUpdate || IntervalPassed(s_pvp_log_update_), static () => new ApiGetPvpLogs(), static result =>
        {
            s_pvp_log_update_ = Clock.RealTime;
            UserData.Pvp.IsHistoryUpdate = false;
            UserData.Pvp.SetData(result);
        }, on_end, on_error);

    public static void ApiSealFavorite(long uid, bool is_favorite, Action? on_end = null, Action? on_error = null)
        => Send(new ApiSealFavorite(uid, is_favorite), static _ => { }, on_end, on_error);

    public static void ApiBbsPageLoad(int page, Action? on_end = null, Action? on_error = null)
        => Send(new ApiBbsPageLoad(page), static result => UserData.Club.SetData(result), on_end, on_error);

    public static void ApiBbsReload(long last_id, Action? on_end = null, Action? on_error = null)
        => Send(new ApiBbsReload(last_id), static result => UserData.Club.SetData(result), on_end, on_error);

    public static void ApiUnreadInfoCount(Action? on_end = null, Action? on_error = null)
        => Send(new ApiUnreadInfoCount(), static result => UserData.Notice.NormalUnReadCount = result.count, on_end, on_error);

    /// <summary>More than some minutes of real time have gone by since <paramref name="last_time"/>; 0 stands for never.</summary>
    public static bool CheckInterval(int minutes, double last_time) => last_time == 0 || Clock.RealTime - last_time > minutes * 60;

    private static bool IntervalPassed(double last_time) => CheckInterval(MasterData.Constants[Id.CONSTANTS.TOWER_CLEAR_TEAM_UPDATE], last_time);

    internal static void CompleteOnce(Id.FLAGS flag)
    {
        if (!UserData.Flags[flag])
        {
            UserData.Flags.Complete((int)flag, null);
        }
    }

    private static void Send<T>(Api<T> api, Action<T> copy, Action? on_end, Action? on_error) where T : Api.ResultBodyBase, new()
        => WebUtility.Connect(api, result =>
        {
            copy(result);
            on_end?.Invoke();
        }, on_error);

    private static void SendIf<T>(bool stale, Func<Api<T>> make, Action<T> copy, Action? on_end, Action? on_error) where T : Api.ResultBodyBase, new()
    {
        if (stale)
        {
            Send(make(), copy, on_end, on_error);
        }
        else
        {
            on_end?.Invoke();
        }
    }
}
