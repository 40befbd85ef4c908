using Engine;

namespace Tests;

[Collection("Host")]
public sealed class SaveLoadTests : IDisposable
{
    private readonly TemporaryFolder folder_ = new();

    public SaveLoadTests()
    {
        SaveLoad.Clear();
        SaveLoad.Load();
    }

    public void Dispose() => folder_.Dispose();

    /// <summary>What other versions of the game read: change it only together with a way to read the old one.</summary>
    [Fact]
    public void The_stored_text_keeps_its_layout()
    {
        SaveLoad.Data.ResVer = "1.0";
        SaveLoad.Data.Option.BgmVolume = 0.25f;
        SaveLoad.Data.Battle.Speed = BattleTimer.SPEED.X4_0;
        SaveLoad.Data.Quest.Clear(5);
        SaveLoad.Data.TreasureHuntSD = 1L << 40;
        SaveLoad.GachaNewFlagDown(5);
        SaveLoad.GachaNewFlagDown(5);
        SortUtil.GetData(SortUtil.eList.CardList);
        SpecialCountDataList.AddSpecialViewCount(7, 1);
        SpecialCountDataList.AddSpecialViewCount(7, 2);
        SaveLoad.Save();

        var stored = Json.FromText<Serialization<string, string>>(Preferences.Get(SaveLoad.SAVE_KEY));
        Assert.StartsWith("""{"keys":["ProjectName","ResVer","Language",""", Preferences.Get(SaveLoad.SAVE_KEY));
        Assert.Equal(
            [
                "ProjectName=tvln",
                "ResVer=1.0",
                "Language=22",
                """Option={"BgmVolume":0.25,"SeVolume":0.5,"VoiceVolume":0.5,"Mute":false,"NoticeManager":true,"NoticeStamina":true,"NoticeTreasure":true,"NoticeNight":true}""",
                """Battle={"Speed":2,"Auto":false,"SpecialSkip":0}""",
                """QuestProgress={"ClearQuestIdList":[5]}""",
                """SortData={"target":[{"Key":"CardList","SortType":3,"OrderType":1,"Filter":0}]}""",
                """GachaNew={"target":[5]}""",
                """EventMissionNew={"target":[]}""",
                """OneDayLSCountData={"target":[{"Id":7,"Count":3}]}""",
                """RecommendSetting={"SelectTime":0,"SubOnly":false}""",
                """TreasureHuntCards={"target":[]}""",
                "TreasureHuntSD=1099511627776",
                "KinomaruIntroTime=0",
                "LastLoginTime=0",
                """SendIds={"Stamina":-1,"Treasure":-1}""",
            ],
            stored.keys!.Zip(stored.values!, (key, value) => $"{key}={value}"));
    }

    [Fact]
    public void Settings_come_back_in_the_next_run()
    {
        SaveLoad.Data.Option.SeVolume = 0.1f;
        SaveLoad.Data.LastLoginTime = long.MaxValue;
        SortUtil.GetData(SortUtil.eList.SealList);
        SortUtil.Update(new SortUtil.SortData { Key = "SealList", SortType = SortUtil.eSortType.Atk, Filter = 6 });
        SaveLoad.Save();
        Preferences.Reload();
        SaveLoad.Data.Option.SeVolume = 1;
        SaveLoad.Load();

        Assert.Equal(0.1f, SaveLoad.Data.Option.SeVolume);
        Assert.Equal(long.MaxValue, SaveLoad.Data.LastLoginTime);
        Assert.Equal((SortUtil.eSortType.Atk, 6), (SortUtil.GetData("SealList").SortType, SortUtil.GetData("SealList").Filter));
    }

    [Theory]
    [InlineData("{\"keys\":[")]
    [InlineData("""{"keys":["Option"],"values":["{\"BgmVolume\":"]}""")]
    [InlineData("""{"keys":[null],"values":["1"]}""")]
    [InlineData("""{"keys":["OneDayLSCountData"],"values":["{\"target\":[null]}"]}""")]
    public void A_broken_save_is_kept_aside_and_reported(string text)
    {
        Preferences.Set(SaveLoad.SAVE_KEY, text);
        SaveLoad.Clear();
        SaveLoad.Load();

        Assert.True(SaveLoad.IsBroken);
        Assert.Equal(0.5f, SaveLoad.Data.Option.BgmVolume);
        SaveLoad.Save();
        Assert.Equal(text, Preferences.Get(SaveDataBase.BROKEN_KEY));
        SaveLoad.Load();
        Assert.False(SaveLoad.IsBroken);
    }

    [Fact]
    public void Missing_and_odd_values_get_their_defaults()
    {
        Preferences.Set(SaveLoad.SAVE_KEY, """{"keys":["Language","LastLoginTime","ResVer"],"values":["abc","5"],"more":1}""");
        SaveLoad.Load();

        Assert.Equal((SaveLoad.JAPANESE, 5, Qx.Define.RES_VERSION), (SaveLoad.Data.Language, SaveLoad.Data.LastLoginTime, SaveLoad.Data.ResVer));
        Assert.True(SaveLoad.Data.Quest.IsClear(0));
    }

    [Fact]
    public void Sort_settings_start_from_the_defaults_of_their_list()
    {
        SortUtil.Load([new() { Key = "CardList", Filter = 1 }, new() { Key = "CardList", Filter = 2 }]);
        var member = SortUtil.GetData(SortUtil.eList.ClubMember);

        Assert.Equal(2, SortUtil.GetData("CardList").Filter);       // the later record counts
        Assert.Equal((SortUtil.eSortType.LastLogin, SortUtil.eOrderType.Descending), (member.SortType, member.OrderType));
        Assert.Equal(SortUtil.eSortType.Get, SortUtil.GetData("no list").SortType);
        member.Filter = 8;
        Assert.Equal(0, SortUtil.GetData(SortUtil.eList.ClubMember).Filter);

        SortUtil.Update(new SortUtil.SortData { Key = "never read" });
        Assert.DoesNotContain(SortUtil.Save(), data => data.Key == "never read");
    }
}
