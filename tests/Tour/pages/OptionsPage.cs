using Tests;

namespace Tour.Pages;

/// <summary>The settings: volumes, battle, notices.</summary>
internal sealed class OptionsPage : GamePage
{
    public override string Name => "options";

    protected override void Play()
    {
        game_.EnterHome(Home.SubScene.Config);
        Shoot("volumes");
        Slide("BgmArea", "MaxButton");
        Slide("VoiceArea", "MinButton");
        Tap("OptionVolume", "MuteCheckArea", "muted");
        Tap("OptionButton", "SystemSetButton", "battle");
        Tap("OptionButton", "NoticeSetButton", "notices");

        void Slide(string row, string button)
        {
            var ((x, y), (dx, dy)) = (TestHost.Find("OptionVolume", row), TestHost.Find("OptionVolumeSlider", button));
            visit_.Host.Tap(x + dx, y + dy);
        }
    }
}
