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

    /// <summary>
    /// Skill cells by number, and buttons of the panel below. Of a card on level 40 that has its first three skills and the fifth on level 10.
    /// </summary>
    [Theory]
    [InlineData("2 Skill", 2, 11)]
    [InlineData("2 Skill Skill", 2, 12)]
    [InlineData("1 Skill", 1, 11)]
    [InlineData("1 Auto Plus Plus Plus Minus Ok", 1, 12)]
    [InlineData("1 Auto Max Ok", 1, 40)]        // a special move follows its card
    [InlineData("1 Auto Max Ok Max Ok", 1, 40)]
    [InlineData("1 Auto Ok", 1, 10)]
    [InlineData("1 Auto Max Cancel Skill", 1, 11)]
    [InlineData("1 Auto Max 2 Skill", 2, 11)]
    [InlineData("4 Skill", 4, 0)]       // not learned yet
    public void Skills_are_raised_as_far_as_chosen(string road, int slot, int level)
    {
        game_.GrowUp(guided: true);
        UICardDetail.SelectCard = UserData.Card.GetByCardId(GrownAccount.ALMOST);
        UICardDetail.CardList = [UICardDetail.SelectCard!];
        UICardStrength.StartMode = UICardStrength.Mode.Skill;
        Open(Home.SubScene.CardStrength);
        var credit = UserData.Player.Credit;

        var panel = "DitailSkillLs";
        foreach (var step in road.Split(' '))
        {
            if (int.TryParse(step, out _))
            {
                game_.Tap("ReinforceCardSkill", "Item" + step);
                panel = "DitailSkillLs";
            }
            else
            {
                game_.TapPanel("ReinforceCardSkill", "InfoArea", panel, step + "Button");
                panel = step == "Auto" ? "DitailSkillLsAuto" : step == "Cancel" ? "DitailSkillLs" : panel;
            }
            game_.StepUntil(static () => !Network.System.Active);
            host_.Step(20);     // the sign of a request takes touch a moment longer
        }

        var card = UserData.Card.GetByCardId(GrownAccount.ALMOST)!;
        var type = MasterData.CardSkill.GetCardSkills(card.CardId).Single(row => row.slot == slot).lv_up_type;
        var price = Enumerable.Range(11, Math.Max(0, level - 10)).Sum(lv => MasterData.CardSkillLvUpItem[type, lv]!.credit);
        Assert.Equal(level, card.GetSkillLv(slot));
        Assert.Equal(level, Kept.cards.Find(kept => kept.uid == card.UID)!.skills!.SingleOrDefault(skill => skill.slot == slot)?.lv ?? 0);
        Assert.Equal(credit - price, UserData.Player.Credit);
    }
}
