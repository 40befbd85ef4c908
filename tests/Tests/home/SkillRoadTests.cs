namespace Tests.Hub;

/// <summary>What raises a card's skills.</summary>
[Collection("Host")]
public sealed class SkillRoadTests() : RoadTest(Home.SubScene.Menu)
{
    /// <summary>Of a scroll that costs five of the grade below, which the player has 500 times.</summary>
    [Theory]
    [InlineData("Plus", 1)]
    [InlineData("Plus Plus Plus Minus", 2)]
    [InlineData("Max", 100)]
    [InlineData("Max Plus", 100)]
    [InlineData("Minus", 0)]
    public void Scrolls_are_exchanged_as_often_as_chosen(string taps, int count)
    {
        var card = UserData.Card.Values.First(static card => card.Md.time == Id.TIME.NIGHT).CardId;
        var (from, to) = (MasterData.Constants[Id.CONSTANTS.SKILL_NIGHT_1], MasterData.Constants[Id.CONSTANTS.SKILL_NIGHT_2]);
        game_.GrowUp();
        var closed = 0;

        _ = new DialogSkillItemExchange(card, () => closed++);
        game_.Settle();
        game_.Tap("DialgoConvert", "NoteButton");
        foreach (var tap in taps.Split(' '))
        {
            game_.Tap("DialgoConvert", tap + "Button");
        }
        game_.Tap("DialgoConvert", "ConvertButton");
        game_.Settle();

        Assert.Equal((500 - 5 * count, 500 + count), (Count(from), Count(to)));
        Assert.Equal((500 - 5 * count, 500 + count), (UserData.Item.GetQuantity(from), UserData.Item.GetQuantity(to)));
        Assert.Equal(0, closed);        // the dialog offers more
        game_.TapUntil("DialgoConvert", "CloseButton", static () => !Popup.System.Active);
        Assert.Equal(1, closed);
    }

    private int Count(int item) => Kept.items.Find(one => one.item_id == item)?.quantity ?? 0;
}
