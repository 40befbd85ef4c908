using Network;

namespace Tests;

[Collection("Host")]
public sealed class RecommendationTests
{
    private const int DAY = 1 << (int)Id.TIME.DAYTIME;
    private const int ALL = DAY | 1 << (int)Id.TIME.EVENING | 1 << (int)Id.TIME.NIGHT;

    /// <summary>By uid, from 1. Trust opens 0, 2 and 4 sub slots.</summary>
    private static readonly (Id.TIME Time, int Attack, int Trust)[] CARDS =
    [
        (Id.TIME.DAYTIME, 500, 2), (Id.TIME.NIGHT, 900, 3), (Id.TIME.EVENING, 800, 1), (Id.TIME.UNDEFINE, 999, 1),
        (Id.TIME.DAYTIME, 700, 2), (Id.TIME.NIGHT, 600, 1), (Id.TIME.DAYTIME, 300, 1),
    ];

    public RecommendationTests()
    {
        PlayerRows.Start(static datas =>
        {
            datas.Card = [.. CARDS.Select(static (card, i) => new MasterCard.Items { id = i + 1, chara = 1, rank = 1, rank_max = 5, time = card.Time, attack_min = card.Attack, attack_max = card.Attack })];
            datas.TrustLv = [new() { id = 1 }, new() { id = 2, subslot = 2 }, new() { id = 3, subslot = 4 }];
        });
        UserData.Card.SetData([.. CARDS.Select(static (card, i) => new Api.CommonCardResultData { uid = i + 1, card_id = i + 1, lv = 1, rank = 1, trust = card.Trust })]);
        UserData.Seal.SetData([new Api.CommonSealResultData { uid = 1, seal_id = 20, lv = 1, rank = 1 }]);
    }

    [Theory]
    [InlineData(0, false, "2(4,7,seal) 3() 5() 6() 1()")]       // the strongest; one that belongs to no time of day can only help
    [InlineData(ALL, false, "2(4,7,seal) 3() 5() 6() 1()")]
    [InlineData(DAY, false, "5(4,6) 1(seal) 7() 2() 3()")]
    [InlineData(DAY, true, "7() 2(4,3,5,6)")]       // the main cards stay, what sat in their sub slots doesn't
    public void The_strongest_stand_in_front(int times, bool sub_only, string expected)
    {
        var team = new TeamData(1);
        team.Slot[0].SetMainUID(7);
        team.Slot[3].SetMainUID(2);
        team.Slot[3].Sub[3].Set(1, Api.TeamSubType.CARD);

        TeamRecommendation.Fill(team, new RecommendSetting { SelectTime = times, SubOnly = sub_only });

        Assert.Equal(expected, string.Join(' ', team.SendData().Select(static slot => $"{slot.card_uid}({string.Join(',', slot.subs!.Select(static sub => sub.type == Api.TeamSubType.SEAL ? "seal" : $"{sub.uid}"))})")));
        Assert.True(team.IsDirty);
    }
}
