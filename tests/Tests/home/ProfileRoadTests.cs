using static Home.SubScene;

namespace Tests.Hub;

/// <summary>What a player changes on the own pass is what others see.</summary>
[Collection("Host")]
public sealed class ProfileRoadTests() : RoadTest(Profile)
{
    [Theory]
    [InlineData("Haruka", true)]
    [InlineData("   ", false)]
    public void A_name_is_taken_or_refused_in_words(string name, bool is_taken)
    {
        var before = UserData.Player.UserName;
        game_.Tap("MyProfile", "UserNameEditButton");
        game_.Settle();
        game_.Type("DialogInput1", "TextInput", new string('\b', 20) + name);
        game_.Settle();
        game_.Tap("DialogInput1", "Button2");
        if (!is_taken)
        {
            game_.Answer(0);
        }
        game_.Settle();
        Assert.Equal(is_taken ? name : before, UserData.Player.UserName);
        Assert.Equal(UserData.Player.UserName, Kept.name);
    }

    [Fact]
    public void A_title_is_put_together_and_stays_after_going_back()
    {
        Open(UserTitle);
        game_.TapEntry("UserTitleList", 1);
        var first = UserData.Title.Values.First(static title => title.IsHave && title.Md.type == Id.TITLE_TYPES.TEXT).Id;
        game_.Tap("Name", "DecisionButton");
        game_.StepUntil(static () => Home.GetCurrentSubScene() != UserTitle);
        game_.Settle();
        Assert.Equal([first, UserData.Player.UserTitleArray[1], UserData.Player.UserTitleArray[2]], UserData.Player.UserTitleArray);
        Open(UserTitle);
        game_.TapEntry("UserTitleList", 0);
        game_.Tap("NameTitle", "BackButton");
        game_.Settle();
        Assert.Equal(first, UserData.Player.UserTitleArray[0]);
    }
}
