namespace Tour.Pages;

/// <summary>The settings: volumes, battle, notices.</summary>
internal sealed class OptionsPage : Page
{
    public override string Name => "options";

    public override void Run(Visit visit)
    {
        using var game = new Tests.LiveGame(visit.Host, visit.Content, visit.English);
        game.EnterHome(Home.SubScene.Config);
        Shoot("volumes");
        Slide("BgmArea", "MaxButton");
        Slide("VoiceArea", "MinButton");
        game.Tap("OptionVolume", "MuteCheckArea");
        Shoot("muted");
        game.Tap("OptionButton", "SystemSetButton");
        Shoot("battle");
        game.Tap("OptionButton", "NoticeSetButton");
        Shoot("notices");

        void Slide(string row, string button)
        {
            var ((x, y), (dx, dy)) = (Tests.TestHost.Find("OptionVolume", row), Tests.TestHost.Find("OptionVolumeSlider", button));
            visit.Host.Tap(x + dx, y + dy);
        }

        void Shoot(string picture) => visit.Shoot(game, picture);
    }
}
