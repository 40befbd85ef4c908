using Engine;
using Network;

namespace Tests;

[Collection("Host")]
public sealed class UserDataTests : IDisposable
{
    private readonly TemporaryFolder folder_ = new();
    private readonly TestHost host_ = TestHost.Open();

    public UserDataTests()
    {
        SaveLoad.Clear();
        SaveLoad.Load();
        PlayerRows.Start();
        GameUtil.UpdateNowTime(GameUtil.ToDateTime("2026-03-04 10:00:00"));
        LocalPushManager.Create();
        LocalPushManager.ChangeStaminaNotification(true);
    }

    public void Dispose()
    {
        host_.Dispose();
        folder_.Dispose();
    }

    [Fact]
    public void The_login_fills_the_player_and_keeps_the_names()
    {
        UserData.SetData("", new ApiLogin.ResultData
        {
            name = "ひなた",
            inquiry_id = "abc",
            fovorite_card_id = 11,
            currency = new() { pay = 1200, free = 99999 },
            level = 10,
            exp = 9,
            stamina = new() { stamina = 2000, recover = "0000-00-00 00:00:00", recover_count = 3 },
            title_id1 = 12,
            title_id3 = 7,
            no_read_info = [1, 2, 3],
            gacha_infos = [],
        });

        var player = UserData.Player;
        Assert.Equal((11, 10, 59, 900, 3), (player.HomeCard, player.Lv, player.StaminaMax, player.Stamina, player.StaminaPayCount));
        Assert.Equal((101199, 99999), (player.Currency, player.DispCurrency));
        Assert.Equal("朝の風", player.UserTitle);
        Assert.Equal((3, false, false), (UserData.Notice.NormalUnReadCount, UserData.Notice.Gacha, UserData.Notice.Important));
        Preferences.Reload();
        Assert.Equal(("ひなた", "abc"), (Preferences.Get("UserName"), Preferences.Get("InquiryId")));
        Assert.False(UserData.IsUserExist);
    }

    /// <summary>Wrong passwords end a transfer ID: whoever still saw it would give it to the next device.</summary>
    [Theory]
    [InlineData(null, "ABCD")]
    [InlineData(ApiLogin.TRANSFER_ENDED, "")]
    public void A_transfer_id_stays_until_it_has_ended(string? transfer, string kept)
    {
        Preferences.Set(Config.INHERIT_ID_KEY, "ABCD");
        UserData.SetData("", new ApiLogin.ResultData { level = 1, transfer = transfer });
        UserData.GetAllId();
        Assert.Equal(kept, UserData.InheritId);
    }

    [Theory]
    [InlineData(true, "MorningApprentice")]
    [InlineData(false, "Morning Apprentice")]
    public void Words_of_a_title_stand_apart_where_the_language_wants_it(bool is_japanese, string title)
    {
        var tables = new MasterTables(new() { Titles = [new() { id = 1, name = "Apprentice" }, new() { id = 8, name = "Morning" }] }, static () => default, is_japanese);
        Assert.Equal(title, tables.Titles[8, 0, 1]);
    }

    [Fact]
    public void An_answer_carries_new_states_and_removes_nothing()
    {
        UserData.SetData(new Api.CommonReceiveResultData { cards = [PlayerRows.Card(1, 10), PlayerRows.Card(2, 11)], items = [PlayerRows.Item(PlayerRows.CREDIT, 5), PlayerRows.Item(PlayerRows.BELL, 2)] });
        var card = UserData.Card[1];
        UserData.SetData(new Api.CommonReceiveResultData
        {
            cards = [PlayerRows.Card(1, 10, lv: 7)],
            items = [PlayerRows.Item(PlayerRows.CREDIT, 3), PlayerRows.Item(PlayerRows.BELL, 0)],
            charas = [new() { chara_id = 2, exp = 30 }],
            status_ups = [new() { card_id = 10, hp = 40 }],
            add_present = [new(), new(), new()],
            subscriptions = [],
        });

        Assert.Same(card, UserData.Card[1]);        // screens hold on to it
        Assert.Equal((7, 40, 2), (card.Lv, card.Hp, UserData.Card.Count));
        Assert.Equal((3, 0, 2), (UserData.Player.Credit, UserData.Item.GetQuantity(PlayerRows.BELL), UserData.Item.Count));
        Assert.Equal((30, 3), (UserData.Chara[2].Exp, UserData.Present.CountNonRcvd));
        UserData.Chara[2].Reduce(50);
        Assert.Equal(0, UserData.Chara[2].Exp);
    }

    [Theory]
    // stamina 10 of 50, a point in 3 minutes, then one every 5: full 198 minutes from now
    [InlineData("2026-03-04 10:00:00", "2026-03-04 10:03:00", true, 11880)]
    [InlineData("2026-03-04 00:12:00", "2026-03-04 00:15:00", true, -1)]        // 03:30: the player sleeps
    [InlineData("2026-03-04 00:12:00", "2026-03-04 00:15:00", false, 11880)]
    [InlineData("2026-03-04 03:42:00", "2026-03-04 03:45:00", true, 11880)]     // 07:00
    public void A_reminder_comes_with_full_stamina(string now, string next, bool quiet_nights, int seconds)
    {
        SaveLoad.Data.Option.NoticeNight = quiet_nights;
        GameUtil.UpdateNowTime(GameUtil.ToDateTime(now));
        var stamina = new Api.CommonStaminaResultData { stamina = 10, recover = next };
        UserData.Player.SetStamina(stamina);
        UserData.Player.SetStamina(stamina);

        Assert.Equal(seconds < 0 ? [] : [seconds], LocalNotification.List.Select(pending => pending.Seconds));
        UserData.SetData(new Api.CommonReceiveResultData { player = new() { lv = 1, stamina = stamina } });
        Assert.Empty(LocalNotification.List);       // the answer had no stamina of its own
        Assert.Equal((10, -1), (UserData.Player.Stamina, SaveLoad.Data.SendIds.Stamina));
    }

    /// <summary>However often an answer touches the reminder, and none when nothing was pending.</summary>
    [Fact]
    public void A_reminder_is_stored_once_an_answer()
    {
        var file = new FileInfo(folder_["preferences.json"]);
        UserData.SetData(new Api.CommonReceiveResultData());
        LocalPushManager.Update();
        Assert.False(file.Exists);

        var stamina = new Api.CommonStaminaResultData { stamina = 10, recover = "2026-03-04 10:03:00" };
        UserData.SetData(new Api.CommonReceiveResultData { player = new() { lv = 1, stamina = stamina }, stamina = stamina });
        file.Refresh();
        Assert.False(file.Exists);
        LocalPushManager.Update();
        file.Refresh();
        Assert.True(file.Exists);
        Preferences.Reload();
        SaveLoad.Load();
        Assert.Equal(LocalNotification.List.Single().Id, SaveLoad.Data.SendIds.Stamina);
    }

    /// <summary>Stamina that is full at two in the night.</summary>
    [Fact]
    public void A_reminder_follows_the_settings_at_once()
    {
        GameUtil.UpdateNowTime(GameUtil.ToDateTime("2026-03-03 23:00:00"));
        UserData.Player.SetStamina(new Api.CommonStaminaResultData { stamina = 10, recover = "2026-03-03 23:03:00" });
        foreach (var (wanted, quiet, count) in new[] { (true, false, 1), (false, false, 0), (true, false, 1), (true, true, 0), (true, false, 1) })
        {
            SaveLoad.Data.Option.NoticeNight = quiet;
            LocalPushManager.ChangeStaminaNotification(wanted);
            Assert.Equal(count, LocalNotification.List.Count);
        }
    }

    [Fact]
    public void After_a_restart_the_settings_of_the_new_account_count()
    {
        var stamina = new Api.CommonStaminaResultData { stamina = 10, recover = "2026-03-04 10:03:00" };
        UserData.Player.SetStamina(stamina);
        SaveLoad.Data.Option.NoticeStamina = false;
        LocalPushManager.Create();
        Assert.Empty(LocalNotification.List);       // the old account's
        UserData.Player.SetStamina(stamina);
        Assert.Empty(LocalNotification.List);

        SaveLoad.Data.Option.NoticeStamina = true;
        LocalPushManager.Create();
        UserData.Player.SetStamina(stamina);
        Assert.Single(LocalNotification.List);
    }

    [Fact]
    public void Stamina_comes_back_with_time_up_to_its_limit()
    {
        UserData.Player.SetStamina(new Api.CommonStaminaResultData { stamina = 46, recover = "2026-03-04 10:05:00" });
        UserData.Player.UpdateStamina();
        Assert.Equal(46, UserData.Player.Stamina);
        host_.Step(14, seconds: 60);
        UserData.Player.UpdateStamina();
        Assert.Equal(48, UserData.Player.Stamina);
        host_.Step(60, seconds: 60);
        UserData.Player.UpdateStamina();
        Assert.Equal(50, UserData.Player.Stamina);
    }

    [Theory]
    [InlineData(10, 100, 30, 0, 80)]
    [InlineData(10, 5, 30, 0, 0)]
    [InlineData(40, 5, 30, 10, 5)]
    public void Free_currency_is_spent_first(int free, int pay, int spent, int free_left, int pay_left)
    {
        UserData.Player.SetCurrency(pay, free);
        UserData.Player.ReduceCurrency(spent);
        Assert.Equal((free_left, pay_left), (UserData.Player.FreeCurrency, UserData.Player.PayCurrency));
    }

    [Fact]
    public void Cards_show_where_they_are_in_use()
    {
        UserData.Card.SetData([PlayerRows.Card(1, 10), PlayerRows.Card(2, 11), PlayerRows.Card(3, 12)]);
        UserData.Seal.SetData([new() { uid = 9, seal_id = 20, rank = 1 }, new() { uid = 8, seal_id = 20, rank = 1 }, new() { uid = 7, seal_id = 20, rank = 1, is_favorite = true }]);
        UserData.Player.Support!.SetMainChara(0, 3);
        UserData.Player.Support.Slot[0].Sub[1].Set(1, Api.TeamSubType.CARD);
        UserData.Player.Support.Slot[0].Sub[2].Set(9, Api.TeamSubType.SEAL);
        UserData.Team[4].SetMainChara([UserData.Card[1]]);
        UserData.Card.UpdateTeamIn();
        UserData.Seal.UpdateTeamIn();

        Assert.Equal([eUsed.Main, eUsed.None, eUsed.Support], UserData.Card.Values.Select(card => card.TeamUsed));
        Assert.Equal([true, false, false], UserData.Seal.Values.Select(seal => seal.IsTeam));
        Assert.Equal((1, 0), (UserData.Seal.GetSealCount(20, 9), UserData.Seal.GetSealCount(20, 8)));
    }

    [Fact]
    public void A_restart_begins_with_nothing()
    {
        var club = UserData.Club;
        UserData.Player.SetCurrency(1, 1);
        UserData.OnDestroy();
        UserData.OnDestroy();
        Assert.Same(club, UserData.Club);
        UserData.Init();
        Assert.Equal((0, 0, 11), (UserData.Player.Currency, UserData.Card.Count, UserData.Player.HomeCard));
        Assert.NotSame(club, UserData.Club);
    }

    [Fact]
    public void Supports_come_from_players_then_from_the_computer()
    {
        UserData.Follow.SetData([new() { id = 1 }, new() { id = 2 }]);
        UserData.Club.SetData(new ApiUserClubData.ResultData { members = [new() { id = 2 }] });
        Api.CommonResultSupportData Slot(long uid, int slot) => new()
        {
            uid = uid,
            slot = slot,
            card = slot == 1 ? null : PlayerRows.Card(1, 10),
            subs = [new() { slot = 3, card = PlayerRows.Card(2, 11) }, new() { slot = 9, card = PlayerRows.Card(2, 11) }],
        };
        UserData.Support.SetData(new ApiGetSupportList.ResultData
        {
            users = [new() { id = 1, supports = [Slot(31, 0), Slot(32, 1)] }, new() { id = 2, supports = [Slot(33, 2)] }, new() { id = 3, supports = [Slot(34, 2)] }, new() { id = 4 }],
        });

        Assert.Equal([31, 32, 33, 34], UserData.Support.Keys);
        Assert.Equal(
            [SupportData.SupportType.Follow, SupportData.SupportType.Follow, SupportData.SupportType.Club, SupportData.SupportType.Guest],
            UserData.Support.Values.Select(support => support.Type));
        Assert.Equal([Id.TIME.DAYTIME, Id.TIME.EVENING, Id.TIME.NIGHT, Id.TIME.NIGHT], UserData.Support.Values.Select(support => support.Time));
        Assert.True(UserData.Support[32].IsEmpty);
        Assert.Equal((UserData.Support[32].Sub[3]!.SubCombatPower, 0f), (UserData.Support[32].CombatPower, UserData.Support[32].Critical));
    }
}
