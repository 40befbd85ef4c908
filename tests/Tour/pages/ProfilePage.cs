using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The player's pass, and what is changed on it.</summary>
internal sealed class ProfilePage : GamePage
{
    public override string Name => "profile";

    protected override void Play()
    {
        EnterGrown(guided: true);
        game_.Open(Profile);
        Shoot("own");
        Tap("MyProfile", "UserNameEditButton", "name");
        game_.Tap("DialogInput1", "Button1");
        game_.Settle();
        game_.Tap("MyProfile", "CommentEditButton");
        game_.Settle();
        game_.Type("DialogInput3", "InputArea", visit_.English
            ? "A binder of the archive, here by twilight."
            : "旅する書庫の綴り手です。夕方によくいます。どうぞよろしくお願いします。");
        Shoot("comment");
        Tap("DialogInput3", "Button2", "comment-changed");
        Tap("MyProfile", "CopyButton", "copied");
        Tap("MyProfile", "LoupeButton", "card");
    }
}
