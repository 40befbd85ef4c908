using static Home.SubScene;

namespace Tests.Hub;

/// <summary>What the player sets is heard at once and stays, however the game ends.</summary>
[Collection("Host")]
public sealed class OptionsRoadTests : RoadTest
{
    public OptionsRoadTests() : base(Menu)
    {
        game_.CloseAll();
        SaveLoad.Data.Option = new OptionData();
        Open(Home.SubScene.Config);
    }

    private static OptionData Option => SaveLoad.Data.Option;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]      // the window is closed on the open screen
    public void Settings_stay(bool leaves)
    {
        Slide("BgmArea", "MinusButton");
        Slide("SeArea", "MinButton");
        Slide("SeArea", "MinusButton");
        Slide("VoiceArea", "MaxButton");
        game_.Tap("OptionVolume", "MuteCheckArea");
        Assert.Equal((0.4f, 0f, 1f, 0f), (Sound.Bgm.Volume, Sound.Se.Volume, Sound.Voice.Volume, Sound.System.Volume));
        Choose("SystemSetButton");
        game_.Tap("OptionSystem", "LimitCheckArea2");
        Choose("NoticeSetButton");
        TapSwitch(row: 1, "CheckArea1");
        if (leaves)
        {
            game_.Tap("OptionTitle", "BackButton");
            game_.Settle();
        }
        else
        {
            Qx.Task.Create(Engine.Host.Quit, Qx.Priority.QX_FADE);
            Engine.Host.Run();
        }
        game_.Launch();
        game_.EnterHome(again: true);

        Assert.Equal((0.4f, 0f, 1f, true), (Option.BgmVolume, Option.SeVolume, Option.VoiceVolume, Option.Mute));
        Assert.Equal((0.4f, 0f), (Sound.Bgm.Volume, Sound.System.Volume));
        Assert.Equal(BattleConfig.SKIP_TYPE.EVERY, SaveLoad.Data.Battle.SpecialSkip);
        Assert.Equal((true, false, true, true), (Option.NoticeManager, Option.NoticeStamina, Option.NoticeTreasure, Option.NoticeNight));
    }

    private void Choose(string tab)
    {
        game_.Tap("OptionButton", tab);
        game_.Settle();
    }

    private void Slide(string row, string button)
    {
        var ((x, y), (dx, dy)) = (TestHost.Find("OptionVolume", row), TestHost.Find("OptionVolumeSlider", button));
        host_.Tap(x + dx, y + dy);
    }

    private void TapSwitch(int row, string button)
    {
        var cell = QxUtil.ScrollList.Get<QxUtil.AeScrollView>("ConfigNoticeList", "CanvasFit").ElmList[row].AeElement!;
        var (x, y) = TestHost.Find("OptionNoticeSheet", button);
        host_.Tap(cell.X + x, cell.Y + y);
    }
}
