using Network;
using static SortUtil;

namespace Tests;

[Collection("Host")]
public sealed class SortTests
{
    private const int FRONT = 1 << (int)eFilterType.Front;
    private const int MIDDLE = 1 << (int)eFilterType.Middle;
    private const int TIMES = 1 << (int)eFilterType.Day | 1 << (int)eFilterType.Twilt | 1 << (int)eFilterType.Night;

    public SortTests()
    {
        PlayerRows.Start();
        // uid, card, level: A(10) いday front, B(11) あ night middle, C(12) い no time rear
        UserData.Card.SetData([PlayerRows.Card(5, 12, 1), PlayerRows.Card(2, 10, 3), PlayerRows.Card(9, 11, 1), PlayerRows.Card(3, 10, 2)]);
        UserData.Seal.SetData([new() { uid = 4, seal_id = 20, lv = 2, rank = 1 }]);
    }

    [Theory]
    [InlineData(eSortType.Get, eOrderType.Ascending, 0, "9 5 3 2")]       // the newest first
    [InlineData(eSortType.Get, eOrderType.Descending, 0, "2 3 5 9")]
    [InlineData(eSortType.Lv, eOrderType.Ascending, 0, "9 5 3 2")]      // equals by card
    [InlineData(eSortType.Lv, eOrderType.Descending, 0, "2 3 9 5")]
    [InlineData(eSortType.Name, eOrderType.Ascending, 0, "9 2 3 5")]      // equal readings by card, then as owned
    [InlineData(eSortType.Name, eOrderType.Descending, 0, "2 3 5 9")]
    [InlineData(eSortType.Quantity, eOrderType.Ascending, 0, "5 2 9 3")]      // not a key of cards
    [InlineData(eSortType.Quantity, eOrderType.Ascending, FRONT, "2 3")]
    [InlineData(eSortType.Quantity, eOrderType.Ascending, FRONT | MIDDLE, "2 9 3")]
    [InlineData(eSortType.Quantity, eOrderType.Ascending, TIMES, "2 9 3")]
    [InlineData(eSortType.Quantity, eOrderType.Ascending, 1 << (int)eFilterType.Other, "5 2 9 3")]
    public void Cards(eSortType type, eOrderType order, int filter, string uids)
        => Assert.Equal(uids, string.Join(' ', CardSort(new SortData { SortType = type, OrderType = order, Filter = filter }).Select(card => card.UID)));

    [Theory]
    [InlineData(eSortType.Lv, 0, "2 3 4 9 5")]
    [InlineData(eSortType.Trust, 1 << (int)eFilterType.Seal, "4")]
    [InlineData(eSortType.Trust, 1 << (int)eFilterType.Seal | 1 << (int)eFilterType.Card, "5 2 9 3 4")]
    [InlineData(eSortType.Trust, 1 << (int)eFilterType.SkillExist, "")]
    public void Sub_slots_take_cards_and_seals(eSortType type, int filter, string uids)
        => Assert.Equal(uids, string.Join(' ', SubSlotSort(new SortData { SortType = type, OrderType = eOrderType.Descending, Filter = filter }).Select(sub => sub.UID)));

    [Fact]
    public void Previews_are_fully_grown_cards_that_the_player_lacks()
    {
        Assert.Empty(UnlockCardFilter(default));        // the fourth card is not released
        UserData.Card.Remove(9);
        var card = Assert.Single(UnlockCardFilter(new SortData { SortType = eSortType.Lv }));
        Assert.Equal((-1, 11, 99, 5, 3, 5), (card.UID, card.CardId, card.Lv, card.Rank, card.TrustLv, card.Dicipline));
    }

    [Fact]
    public void Items_by_tab()
    {
        UserData.Item.SetData([PlayerRows.Item(PlayerRows.CREDIT, 1), PlayerRows.Item(PlayerRows.EXP_OTHER, 1), PlayerRows.Item(PlayerRows.EXP_AUTO, 1), PlayerRows.Item(PlayerRows.BELL, 0)]);
        Assert.Equal([PlayerRows.EXP_OTHER, PlayerRows.EXP_AUTO], ItemSort(default, (int)Id.ITEM_KIND.STRENGTH).Select(item => item.ItemId));
        Assert.Equal([PlayerRows.EXP_OTHER, PlayerRows.EXP_AUTO, PlayerRows.CREDIT], ItemSort(default, 0).Select(item => item.ItemId));
        Assert.Empty(ItemSort(default, (int)Id.ITEM_KIND.CREDIT));      // held, but never listed on its own tab
    }

    [Theory]
    [InlineData(eSortType.Kind, eOrderType.Ascending, 0, "3 1 4 2")]
    [InlineData(eSortType.Get, eOrderType.Descending, 0, "4 3 2 1")]
    [InlineData(eSortType.Name, eOrderType.Ascending, 1 << (int)eFilterType.Other, "2")]
    [InlineData(eSortType.Name, eOrderType.Ascending, 6, "1 2 3 4")]
    public void Presents_by_what_they_hold(eSortType type, eOrderType order, int filter, string uids)
    {
        static Api.CommonPresentBoxResultData Present(int uid, Id.ITEM_TYPES type, int id) => new() { uid = uid, time = "2099-01-01 00:00:00", item = new() { type = (int)type, iid = id, qty = 2 } };
        UserData.Present.SetDataFirst(
            [
                Present(1, Id.ITEM_TYPES.FREE_CURRENCY, 0), Present(2, Id.ITEM_TYPES.PAY_CURRENCY, 0), Present(3, Id.ITEM_TYPES.CARD, 10),
                Present(4, Id.ITEM_TYPES.ITEM, PlayerRows.MATERIAL),
            ],
            301);

        Assert.Equal(uids, string.Join(' ', PresentSort(new SortData { SortType = type, OrderType = order, Filter = filter }, false).Select(present => present.UID)));
        Assert.Equal(("ticket×2", eFilterType.SkipItem, true), (UserData.Present[4].Title, UserData.Present[4].FilterType, UserData.Present.AddLoadEnable));
    }

    [Theory]
    [InlineData(eSortType.LastLogin, eOrderType.Descending, "2 1 3")]
    [InlineData(eSortType.ClubEntry, eOrderType.Ascending, "3 2 1")]
    [InlineData(eSortType.ClubPosition, eOrderType.Descending, "1 3 2")]
    [InlineData(eSortType.Name, eOrderType.Descending, "1 2 3")]
    public void Club_members(eSortType type, eOrderType order, string ids)
    {
        UserData.Club.SetData(new ApiUserClubData.ResultData
        {
            members =
            [
                new() { id = 1, position = 1, login_at = "2026-01-02 00:00:00", entry_at = "2020-01-01 00:00:00" },
                new() { id = 2, position = 3, login_at = "2026-01-03 00:00:00", entry_at = "2021-01-01 00:00:00" },
                new() { id = 3, position = 2, login_at = "2026-01-01 00:00:00", entry_at = "2022-01-01 00:00:00" },
            ],
        });
        Assert.Equal(ids, string.Join(' ', ClubMemberSort(new SortData { SortType = type, OrderType = order }).Select(member => member.Id)));
    }
}
