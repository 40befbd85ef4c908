using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The player's pass, and what is changed on it.</summary>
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
        game.Tap("MyProfile", "CommentEditButton");
        game.Settle();
        game.Type("DialogInput3", "InputArea", visit.English
            ? "A binder of the archive, here by twilight."
            : "旅する書庫の綴り手です。夕方によくいます。どうぞよろしくお願いします。");
        Shoot("comment");
        game.Tap("DialogInput3", "Button2");
        Shoot("comment-changed");
        game.Tap("MyProfile", "CopyButton");
        Shoot("copied");
        game.Tap("MyProfile", "LoupeButton");
        Shoot("card");

        void Shoot(string picture) => visit.Shoot(game, picture);
    }
}
