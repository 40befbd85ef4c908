/// <content>
/// The orders of the lists. Each starts from the owned list's own order, filters, and sorts without disturbing equals; a key that a list
/// does not know leaves it in that order.
/// </content>
public static partial class SortUtil
{
    public static List<CardData> CardSort(SortData data)
    {
        var cards = UserData.Card.Values.Where(card => PassesCardFilter(data, card));
        return (data.SortType switch
        {
            // latest first when ascending
            eSortType.Get => Order(cards, card => card.UID, data.OrderType == eOrderType.Descending),
            eSortType.Dicipline => ById(data, cards, card => card.Dicipline),
            eSortType.Trust => ById(data, cards, card => card.TrustLv),
            eSortType.Lv => ById(data, cards, card => card.Lv),
            eSortType.Rank => ById(data, cards, card => card.Rank),
            eSortType.Team => ById(data, cards, card => (int)card.TeamUsed),
            _ => SortByStatus(data, cards),
        }).ToList();
    }

    /// <summary>A fully grown preview of every released card that the player does not own.</summary>
    public static List<CardData> UnlockCardFilter(SortData data)
    {
        var lv = MasterData.Constants[Id.CONSTANTS.PLAYER_LEVEL_MAX];
        var cards = MasterData.Card.Values
            .Where(row => !UserData.Card.CheckHave(row.id) && row.IsActive)
            .Select(row => new CardData(-1, row.id, lv, row.rank_max, row.trust_max, row.dicipline_max))
            .Where(card => PassesCardFilter(data, card));
        return (data.SortType switch
        {
            eSortType.Rank => ById(data, cards, card => card.Md.rank),
            _ => SortByStatus(data, cards),
        }).ToList();
    }

    public static List<SealData> SealSort(SortData data)
    {
        IEnumerable<SealData> seals = UserData.Seal.Values;
        IEnumerable<SealData> ById<TKey>(Func<SealData, TKey> key, IComparer<TKey>? comparer = null)
            => Order(seals, key, data.OrderType == eOrderType.Ascending, comparer).ThenBy(seal => seal.Md.id);
        return (data.SortType switch
        {
            eSortType.Get => Order(seals, seal => seal.UID, data.OrderType == eOrderType.Descending),
            eSortType.Name => ById(seal => seal.Md.hira, HiraCompare),
            eSortType.Combat => ById(seal => seal.SubCombatPower),
            eSortType.Lv => ById(seal => seal.Lv),
            eSortType.Rank => ById(seal => seal.Rank),
            eSortType.Hp => ById(seal => seal.DispSubHp),
            eSortType.Atk => ById(seal => seal.DispSubAtk),
            eSortType.Def => ById(seal => seal.DispSubDef),
            eSortType.SkillAtk => ById(seal => seal.DispSubSkillAtk),
            eSortType.SkillDef => ById(seal => seal.DispSubSkillDef),
            _ => seals,
        }).ToList();
    }

    /// <summary>What a team's sub slot can take: every card, then every seal.</summary>
    public static List<ISubSlot> SubSlotSort(SortData data)
    {
        var subs = UserData.Card.Values.Cast<ISubSlot>().Concat(UserData.Seal.Values).Where(sub => PassesSubFilter(data, sub));
        IEnumerable<ISubSlot> ById<TKey>(Func<ISubSlot, TKey> key, IComparer<TKey>? comparer = null)
            => Order(subs, key, data.OrderType == eOrderType.Ascending, comparer).ThenBy(sub => sub.SortId);
        return (data.SortType switch
        {
            eSortType.Get => Order(subs, sub => sub.UID, data.OrderType == eOrderType.Descending),
            eSortType.Name => ById(sub => sub.Hiragana, HiraCompare),
            eSortType.Combat => ById(sub => sub.SubCombatPower),
            eSortType.Lv => ById(sub => sub.Lv),
            eSortType.Rank => ById(sub => sub.Rank),
            eSortType.Rare => ById(sub => sub.Rarity),
            eSortType.Hp => ById(sub => sub.DispSubHp),
            eSortType.Atk => ById(sub => sub.DispSubAtk),
            eSortType.Def => ById(sub => sub.DispSubDef),
            eSortType.SkillAtk => ById(sub => sub.DispSubSkillAtk),
            eSortType.SkillDef => ById(sub => sub.DispSubSkillDef),
            eSortType.ResistHit => ById(sub => sub.DispSubResistHit),
            eSortType.ResistSlash => ById(sub => sub.DispSubResistSlash),
            eSortType.ResistThrust => ById(sub => sub.DispSubResistThrust),
            eSortType.ResistSpecial => ById(sub => sub.DispSubResistSpecial),
            _ => subs,
        }).ToList();
    }

    /// <summary>The items of an inventory tab, always in the order that the item table gives; kind 0 is every item held.</summary>
    public static List<ItemData> ItemSort(SortData data, int kind)
        => [.. UserData.Item.Values
            .Where(item => item.Quantity > 0 && (kind < 1 || (item.Md.item_kind == kind && item.Md.visible_flag > 0)))
            .OrderBy(item => item.Md.sort_id)];

    /// <summary>The chapters of the player's cards, in the order of the cards; not every card has one.</summary>
    public static List<int> CharaStorySort(SortData data)
    {
        var chapters = new List<int>();
        foreach (var card in CardSort(data))
        {
            var chapter = MasterData.NovelChapters.GetCardChapter(card.CardId);
            if (chapter >= 0 && (!data.Has(eFilterType.UnRead) || UserData.Story.GetUnReadCount(chapter) > 0))
            {
                chapters.Add(chapter);
            }
        }
        return chapters;
    }

    public static List<PresentData> PresentSort(SortData data, bool is_history)
    {
        const int KINDS = 1 << (int)eFilterType.Card | 1 << (int)eFilterType.Seal | 1 << (int)eFilterType.Currency | 1 << (int)eFilterType.Coin
            | 1 << (int)eFilterType.Stamina | 1 << (int)eFilterType.SkipItem | 1 << (int)eFilterType.Kakera | 1 << (int)eFilterType.StrengthItem
            | 1 << (int)eFilterType.Other;
        var presents = (is_history ? UserData.PresentHistory : UserData.Present).Values
            .Where(present => (data.Filter & KINDS) == 0 || data.Has(present.FilterType));
        var is_ascending = data.OrderType == eOrderType.Ascending;
        return (data.SortType switch
        {
            eSortType.Get => Order(presents, present => present.UID, is_ascending),
            eSortType.Kind => Order(presents, present => (int)present.FilterType, is_ascending),
            _ => presents,
        }).ToList();
    }

    public static List<ClubMemberData> ClubMemberSort(SortData data)
    {
        IEnumerable<ClubMemberData> members = UserData.Club.MemberList?.Values ?? Enumerable.Empty<ClubMemberData>();
        var is_ascending = data.OrderType == eOrderType.Ascending;
        return (data.SortType switch
        {
            eSortType.Combat => Order(members, member => member.TotalPower, is_ascending),
            eSortType.Lv => Order(members, member => member.Lv, is_ascending),
            eSortType.LastLogin => Order(members, member => GameUtil.ToDateTime(member.LoginAt), is_ascending),
            // these two run the other way: the newest member and the lowest rank come first when ascending
            eSortType.ClubEntry => Order(members, member => member.EntryAt, !is_ascending),
            eSortType.ClubPosition => Order(members, member => member.Position, !is_ascending),
            _ => members,
        }).ToList();
    }

    private static IOrderedEnumerable<T> Order<T, TKey>(IEnumerable<T> list, Func<T, TKey> key, bool is_ascending, IComparer<TKey>? comparer = null)
        => is_ascending ? list.OrderBy(key, comparer) : list.OrderByDescending(key, comparer);

    private static IEnumerable<CardData> ById<TKey>(SortData data, IEnumerable<CardData> cards, Func<CardData, TKey> key, IComparer<TKey>? comparer = null)
        => Order(cards, key, data.OrderType == eOrderType.Ascending, comparer).ThenBy(card => card.Md.id);

    private static IEnumerable<CardData> SortByStatus(SortData data, IEnumerable<CardData> cards) => data.SortType switch
    {
        eSortType.Name => ById(data, cards, card => card.Md.hira, HiraCompare),
        eSortType.Combat => ById(data, cards, card => card.CombatPower),
        eSortType.Hp => ById(data, cards, card => card.DispHp),
        eSortType.Atk => ById(data, cards, card => card.DispAtk),
        eSortType.Def => ById(data, cards, card => card.DispDef),
        eSortType.SkillAtk => ById(data, cards, card => card.DispSkillAtk),
        eSortType.SkillDef => ById(data, cards, card => card.DispSkillDef),
        eSortType.Rare => ById(data, cards, card => card.Md.rank),
        _ => cards,
    };

    private static bool PassesCardFilter(SortData data, CardData card)
    {
        var position = card.Postion switch
        {
            ePosition.Rear => eFilterType.Rear,
            ePosition.Middle => eFilterType.Middle,
            _ => eFilterType.Front,
        };
        var time = card.Md.time switch
        {
            Id.TIME.DAYTIME => eFilterType.Day,
            Id.TIME.EVENING => eFilterType.Twilt,
            Id.TIME.NIGHT => eFilterType.Night,
            _ => eFilterType.None,
        };
        return PassesGroup(data, eFilterType.Rear, eFilterType.Front, position) && PassesGroup(data, eFilterType.Day, eFilterType.Night, time);
    }

    private static bool PassesSubFilter(SortData data, ISubSlot sub)
        => PassesGroup(data, eFilterType.Card, eFilterType.Seal, sub.SubType == Network.Api.TeamSubType.CARD ? eFilterType.Card : eFilterType.Seal)
            && (!data.Has(eFilterType.SkillExist) || sub.SubSkill != null);

    /// <summary>A group without a selected bit lets everything pass, one with some only what carries one of them.</summary>
    private static bool PassesGroup(SortData data, eFilterType first, eFilterType last, eFilterType own)
    {
        var group = (1 << (int)last + 1) - (1 << (int)first);
        return (data.Filter & group) == 0 || (data.Filter & group & 1 << (int)own) != 0;
    }
}
