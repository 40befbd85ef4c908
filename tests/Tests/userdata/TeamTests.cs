using Network;
using static Network.Api.TeamSubType;

namespace Tests;

[Collection("Host")]
public sealed class TeamTests
{
    private readonly TeamData team_;

    public TeamTests()
    {
        PlayerRows.Start();
        UserData.Card.SetData([PlayerRows.Card(1, 10), PlayerRows.Card(2, 11), PlayerRows.Card(3, 12)]);
        UserData.Team.SetData(
        [
            new()
            {
                num = 2, uid = 77, name = "夜",
                slots =
                [
                    new() { card_uid = 1, slot = 1, subs = [new() { uid = 3, slot = 0 }, new() { uid = 3, slot = 2 }, new() { uid = 3, slot = 4 }] },
                    new() { card_uid = 2, slot = 3 }, new() { card_uid = 2, slot = 5 },
                ],
            },
        ]);
        team_ = UserData.Team[2];
    }

    private static string Write(TeamData team)
        => string.Join(' ', team.SendData().Select(slot => $"{slot.slot}:{slot.card_uid}({string.Join(',', slot.subs!.Select(sub => $"{sub.slot}:{sub.uid}"))})"));

    [Fact]
    public void A_save_sends_the_filled_slots_with_their_numbers()
    {
        Assert.Equal("1:1(0:3,2:3) 3:2()", Write(team_));
        Assert.False(team_.IsDirty);
        Assert.Empty(UserData.Team[0].SendData());
        Assert.Equal(("TEAM_NAME 1", "TEAM_NAME 10", "夜"), (UserData.Team.Current.Name, UserData.Team[9].Name, team_.Name));
    }

    [Fact]
    public void A_card_takes_its_sub_slots_along_and_a_new_one_brings_none()
    {
        team_.SetMainChara([UserData.Card[3], null, null, UserData.Card[1], null]);
        Assert.Equal("0:3() 3:1(0:3,2:3)", Write(team_));
        Assert.True(team_.IsDirty);
    }

    [Fact]
    public void Changes_are_marked_until_they_are_saved()
    {
        team_.Slot[1].SetMainUID(1);
        Assert.Equal("1:1(0:3,2:3) 3:2()", Write(team_));      // the same card keeps its sub slots
        Assert.True(team_.IsDirty);
        var copy = (TeamData)team_.Clone();
        Assert.True(copy.IsDirty);      // it was not saved either
        copy.DirtyReset();
        Assert.True(team_.IsDirty);
        team_.DirtyReset();
        team_.Slot[3].Sub[0].Set(3, CARD);
        Assert.True(((TeamData)team_.Clone()).IsDirty);
        team_.Slot[3].Sub[0].Remove();
        team_.DirtyReset();
        Assert.False(((TeamData)team_.Clone()).IsDirty);
        team_.DirtyReset();
        team_.Slot[1].SetMainUID(2);
        Assert.Equal("1:2() 3:2()", Write(team_));
    }

    [Theory]
    [InlineData("2026-03-04 10:00:00", 20)]       // 2 h 59 min
    [InlineData("2026-03-04 12:59:59", 0)]
    [InlineData("2026-03-04 13:05:00", 0)]        // a clock that lags behind
    [InlineData("2026-03-01 00:00:00", 55)]
    public void Lent_cards_earn_by_the_hour(string received, int points)
    {
        MasterData.Constants[(int)Id.CONSTANTS.SUPPORT_REWARD_QUANTITY_HOUR].value = 10;
        MasterData.Constants[(int)Id.CONSTANTS.SUPPORT_REWARD_QUANTITY_MAX].value = 55;
        GameUtil.UpdateNowTime(GameUtil.ToDateTime("2026-03-04 12:59:59"));
        var support = UserData.Player.Support!;
        support.SetData([new ApiUserSupport.ResultSupportData { slot = 1, card_uid = 1, receive_at = received }]);

        Assert.Equal((0, points), (support.SupportPoint(0), support.SupportPoint(1)));
    }
}
