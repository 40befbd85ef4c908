using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The player's pass, and the titles that stand on it.</summary>
internal sealed class ProfilePage : Page
{
    public override string Name => "profile";

    public override void Run(Visit visit)
    {
        using var game = new Tests.LiveGame(visit.Host, visit.Content, visit.English);
        game.EnterHome(Menu);
        game.GrowUp(guided: true);
        game.Open(Profile);
        Shoot("own");
        game.Tap("MyProfile", "UserNameEditButton");
        Shoot("name");
        game.Tap("DialogInput1", "Button1");
        game.Settle();
        game.Tap("MyProfile", "CopyButton");
        Shoot("copied");
        game.Tap("MyProfile", "LoupeButton");
        Shoot("card");
        game.CloseAll();
        game.Open(UserTitle);
        Shoot("titles");
        game.TapEntry("UserTitleList", 1);
        Shoot("title-chosen");
        game.Tap("Name", "NamePlateB");
        Shoot("title-joint");
        game.Tap("Name", "SortButton");
        Shoot("title-sort");

        void Shoot(string picture)
        {
            game.Settle();
            visit.Shoot(picture);
        }
    }
}
