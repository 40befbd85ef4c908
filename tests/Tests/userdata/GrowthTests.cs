using Network;

namespace Tests;

/// <summary>Which steps of growth the player is offered.</summary>
[Collection("Host")]
public sealed class GrowthTests
{
    public GrowthTests()
    {
        PlayerRows.Start();
        PlayerRows.PlayerLevel(30);
    }

    [Theory]
    // pooled, stacks usable by the automatic level-up (100 each), others (200 each) of 1000 that are needed
    [InlineData(400, 5, 3, false)]      // 900 together; no stack alone
    [InlineData(400, 6, 0, true)]
    [InlineData(0, 0, 5, true)]         // one stack alone may be of any kind
    [InlineData(1000, 0, 0, true)]
    [InlineData(999, 0, 4, false)]
    public void A_level_up_needs_enough_experience(int pooled, int automatic, int other, bool enabled)
    {
        UserData.Chara.SetData(new Api.CommonCharaResultData { chara_id = 1, exp = pooled });
        UserData.Item.SetData([PlayerRows.Item(PlayerRows.EXP_AUTO, automatic), PlayerRows.Item(PlayerRows.EXP_OTHER, other)]);
        UserData.Card.SetData(PlayerRows.Card(1, 10));

        Assert.Equal(enabled, UserData.Card[1].IsLvUpEnable);
        Assert.False(new CardData(-1, 10, 30, 1, 1, 0).IsLvUpEnable);       // no card outgrows its owner
    }

    [Theory]
    [InlineData(2, 10, 500, true, false)]
    [InlineData(2, 9, 500, false, false)]
    [InlineData(2, 10, 499, false, false)]
    [InlineData(3, 99, 999, false, false)]      // no row for the next star
    [InlineData(5, 3, 100, false, true)]        // at the end of its stars it takes blessings
    [InlineData(5, 2, 100, false, false)]
    public void Stars_and_blessings_cost_pieces_and_credit(int rank, int pieces, int credit, bool star, bool blessing)
    {
        UserData.Item.SetData([PlayerRows.Item(PlayerRows.PIECE, pieces), PlayerRows.Item(PlayerRows.CREDIT, credit)]);
        var card = new CardData(PlayerRows.Card(1, 10, rank: rank));

        Assert.Equal((star, blessing), (card.IsStarUpEnable, card.IsBlessingEnable));
    }

    [Fact]
    public void The_level_holds_the_discipline_back()
    {
        UserData.Item.SetData([PlayerRows.Item(PlayerRows.MATERIAL, 2), PlayerRows.Item(PlayerRows.BELL, 1)]);

        Assert.False(new CardData(PlayerRows.Card(1, 10, lv: 9)).IsDiciplineUpEnable);
        var card = new CardData(PlayerRows.Card(1, 10, lv: 10));
        Assert.Equal((true, 1, false), (card.IsDiciplineUpEnable, card.DiciplineMax, card.IsDiciplineMdMax));
        UserData.Item.SetData(PlayerRows.Item(PlayerRows.MATERIAL, 1));
        Assert.False(card.IsDiciplineUpEnable);
        Assert.True(card.IsBellEnable);
    }

    [Fact]
    public void Trust_items_work_best_at_their_time_of_day()
    {
        UserData.Item.SetData(PlayerRows.Item(PlayerRows.TRUST, 2));
        Assert.True(new CardData(PlayerRows.Card(1, 10)).IsTrustEnable);        // 2 x 25 reaches 50
        Assert.False(new CardData(PlayerRows.Card(2, 11)).IsTrustEnable);
    }

    [Fact]
    public void Previews_stop_at_the_limits()
    {
        var card = new CardData(PlayerRows.Card(1, 10));

        Assert.True(card.SetExpLocal(2500));
        Assert.Equal((3, 500, 0.5f), (card.Lv, card.NextNecExp, card.NextNecExpRate));
        Assert.False(card.SetExpLocal(2600));
        Assert.True(card.SetExpLocal(999999));
        Assert.Equal((30, 29000), (card.Lv, card.Exp));
        Assert.True(card.SetTrustPtLocal(999));
        Assert.Equal((3, 120), (card.TrustLv, card.TrustPt));
        PlayerRows.PlayerLevel(60);
        card.SetExpLocal(999999);
        Assert.Equal(1, card.NextNecExpRate);       // the curve has ended: a full gauge
    }

    [Fact]
    public void Seals_need_copies_that_are_free()
    {
        UserData.Item.SetData([PlayerRows.Item(PlayerRows.CREDIT, 10), PlayerRows.Item(PlayerRows.SEAL_EXP, 2)]);
        UserData.Seal.SetData([new() { uid = 1, seal_id = 20, lv = 1, rank = 1 }, new() { uid = 2, seal_id = 20, lv = 1, rank = 1, is_favorite = true }]);
        var seal = UserData.Seal[1];
        Assert.Equal((false, false), (seal.IsStarUpEnable, seal.IsLvUpEnable));

        UserData.Seal[2].Lock = false;
        UserData.Item.SetData(PlayerRows.Item(PlayerRows.SEAL_EXP, 3));
        Assert.Equal((true, true), (seal.IsStarUpEnable, seal.IsLvUpEnable));
        Assert.True(seal.SetExpLocal(999999));
        Assert.Equal((20, 5700), (seal.Lv, seal.Exp));
    }
}
