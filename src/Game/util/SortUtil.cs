/*
 * Keeps one sort setting per list in dic_, under the list's name, and supplies the texts and icons
 * that show it. Load fills the dictionary from saved records and Save hands them out again. In
 * between, a caller takes a copy with GetData, changes it and gives it to Update; a change to the
 * copy alone reaches nothing. The tables are read by the number of an enum member, so a table and
 * its enum must keep the same order.
 */
using System.Globalization;

/// <summary>The sort setting of every list: one key, one direction and filter bits, kept in the local save.</summary>
public static partial class SortUtil
{
    /// <summary>By list kind.</summary>
    private static readonly eSortType[] DefaultSortType =
    [
        eSortType.Get, eSortType.Lv, eSortType.Rank, eSortType.Lv, eSortType.Lv,
        eSortType.Combat, eSortType.Combat, eSortType.Combat, eSortType.Combat, eSortType.Combat,
        eSortType.Combat, eSortType.Combat, eSortType.Combat, eSortType.Combat, eSortType.Combat,
        eSortType.Quantity, eSortType.Name, eSortType.Get, eSortType.Get, eSortType.LastLogin,
    ];

    /// <summary>
    /// The row number is the value of eSortType: Lv is 3, and row 3 holds COM_LEVELTEXT. Several
    /// keys share IconInfo.Power, so an icon does not tell which key it came from.
    /// </summary>
    private static readonly (Id.SYSTEM_TEXT Text, IconInfo Info)[] SORT_TYPE =
    [
        (Id.SYSTEM_TEXT.COM_GET, IconInfo.Power),
        (Id.SYSTEM_TEXT.COM_NAME, IconInfo.Name),
        (Id.SYSTEM_TEXT.COM_COMBAT_POWER, IconInfo.Power),
        (Id.SYSTEM_TEXT.COM_LEVELTEXT, IconInfo.Power),
        (Id.SYSTEM_TEXT.COM_STAR, IconInfo.Power),
        (Id.SYSTEM_TEXT.COM_DISCIPLINE, IconInfo.Discipline),
        (Id.SYSTEM_TEXT.COM_TRUST, IconInfo.Trust),
        (Id.SYSTEM_TEXT.COM_HP, IconInfo.Hp),
        (Id.SYSTEM_TEXT.COM_ATK, IconInfo.Atk),
        (Id.SYSTEM_TEXT.COM_DEF, IconInfo.Def),
        (Id.SYSTEM_TEXT.COM_HAVE, IconInfo.Power),
        (Id.SYSTEM_TEXT.COM_SKILL_ATK, IconInfo.SkillAtk),
        (Id.SYSTEM_TEXT.COM_SKILL_DEF, IconInfo.SkillDef),
        (Id.SYSTEM_TEXT.COM_LG_UP, IconInfo.Power),
        (Id.SYSTEM_TEXT.COM_RARITY, IconInfo.Power),
        (Id.SYSTEM_TEXT.COM_RES_HIT, IconInfo.ResistHit),
        (Id.SYSTEM_TEXT.COM_RES_SLASH, IconInfo.ResistSlash),
        (Id.SYSTEM_TEXT.COM_RES_THUR, IconInfo.ResistThrust),
        (Id.SYSTEM_TEXT.COM_RES_SPE, IconInfo.ResistSpecial),
        (Id.SYSTEM_TEXT.COM_TEAM, IconInfo.Power),
        (Id.SYSTEM_TEXT.COM_PRICE, IconInfo.Power),
        (Id.SYSTEM_TEXT.COM_KIND, IconInfo.Power),
        (Id.SYSTEM_TEXT.COM_LAST_LOGIN, IconInfo.Power),
        (Id.SYSTEM_TEXT.COM_CLUB_ENTRY, IconInfo.Power),
        (Id.SYSTEM_TEXT.COM_CLUB_POSITION, IconInfo.Power),
    ];

    /// <summary>
    /// The row number is the value of an IconInfo. Where both texts are equal, as with COM_HP,
    /// asking for the short form changes nothing.
    /// </summary>
    private static readonly (Id.SYSTEM_TEXT Text, Id.SYSTEM_TEXT Short)[] ICON_INFO =
    [
        (Id.SYSTEM_TEXT.COM_NAME, Id.SYSTEM_TEXT.COM_NAME),
        (Id.SYSTEM_TEXT.COM_COMBAT_POWER, Id.SYSTEM_TEXT.COM_COMBAT_POWER),
        (Id.SYSTEM_TEXT.COM_DISCIPLINE, Id.SYSTEM_TEXT.COM_DISCIPLINE),
        (Id.SYSTEM_TEXT.COM_TRUST, Id.SYSTEM_TEXT.COM_TRUST),
        (Id.SYSTEM_TEXT.COM_HP, Id.SYSTEM_TEXT.COM_HP),
        (Id.SYSTEM_TEXT.COM_ATK, Id.SYSTEM_TEXT.COM_ATK_SHORT),
        (Id.SYSTEM_TEXT.COM_DEF, Id.SYSTEM_TEXT.COM_DEF_SHORT),
        (Id.SYSTEM_TEXT.COM_SKILL_ATK, Id.SYSTEM_TEXT.COM_SKILL_ATK_SHORT),
        (Id.SYSTEM_TEXT.COM_SKILL_DEF, Id.SYSTEM_TEXT.COM_SKILL_DEF_SHORT),
        (Id.SYSTEM_TEXT.COM_RES_HIT, Id.SYSTEM_TEXT.COM_RES_HIT_SHORT),
        (Id.SYSTEM_TEXT.COM_RES_SLASH, Id.SYSTEM_TEXT.COM_RES_SLASH_SHORT),
        (Id.SYSTEM_TEXT.COM_RES_THUR, Id.SYSTEM_TEXT.COM_RES_THUR_SHORT),
        (Id.SYSTEM_TEXT.COM_RES_SPE, Id.SYSTEM_TEXT.COM_RES_SPE_SHORT),
        (Id.SYSTEM_TEXT.COM_TOWER_HP_LG, Id.SYSTEM_TEXT.COM_TOWER_HP_LG),
    ];

    private static readonly Dictionary<string, SortData> dic_ = [];

    /// <summary>Readings of names in the order of the Japanese syllabary.</summary>
    public static StringComparer HiraCompare { get; } = StringComparer.Create(CultureInfo.GetCultureInfo("ja-JP"), ignoreCase: true);

    /// <summary>
    /// A member's name is the key of its setting, its value the place in DefaultSortType: ItemList
    /// is 15 and starts with Quantity. Renaming a member cuts it off from settings saved under the
    /// old name.
    /// </summary>
    public enum eList
    {
        None,
        CardList,
        CardListUnlock,
        SealList,
        HomeCardList,
        MainSlotList,
        MainSlotListPvpAtk,
        MainSlotListPvpDef,
        MainSlotListTower,
        MainSlotListSupport,
        SubSlotList,
        SubSlotListPvpAtk,
        SubSlotListPvpDef,
        SubSlotListTower,
        SubSlotListSupport,
        ItemList,
        CharaStoryList,
        PresentList,
        NameTitleList,
        ClubMember,
    }

    /// <summary>
    /// A new member needs a row at the same place in SORT_TYPE.
    /// </summary>
    public enum eSortType
    {
        Get,
        Name,
        Combat,
        Lv,
        Rank,
        Dicipline,
        Trust,
        Hp,
        Atk,
        Def,
        Quantity,
        SkillAtk,
        SkillDef,
        LgUp,
        Rare,
        ResistHit,
        ResistSlash,
        ResistThrust,
        ResistSpecial,
        Team,
        Price,
        Kind,
        LastLogin,
        ClubEntry,
        ClubPosition,
    }

    public enum eOrderType
    {
        Ascending,
        Descending,
    }

    /// <summary>A member's value is its bit number in <see cref="SortData.Filter"/>.</summary>
    public enum eFilterType
    {
        /// <summary>
        /// Takes bit 0, so a Filter of 1 is not the same as a Filter of 0.
        /// </summary>
        None,
        Rear,
        Middle,
        Front,
        Day,
        Twilt,
        Night,
        UnRead,
        Card,
        Seal,
        SkillExist,
        Currency,
        Coin,
        Stamina,
        SkipItem,
        Kakera,
        StrengthItem,
        Other,
        /// <summary>
        /// 18, the count of the members above; their bits 0 to 17 fit into the int.
        /// </summary>
        Max,
    }

    public struct SortData
    {
        public string Key;
        public eSortType SortType;
        public eOrderType OrderType;
        public int Filter;      // 0: everything passes

        /// <summary>
        /// Leaves Key as it is, because the key decides which default applies. It acts on this
        /// copy, so a caller has to pass the result to Update.
        /// </summary>
        public void Reset()
        {
            // TryParse accepts digits too: "15" becomes ItemList, while "99" parses without being
            // a member and would read past the table. IsDefined turns that into None, where null
            // and unknown keys also end.
            var list = Enum.TryParse<eList>(Key, out var kind) && Enum.IsDefined(kind) ? kind : eList.None;
            (SortType, OrderType, Filter) = (DefaultSortType[(int)list], eOrderType.Descending, 0);
        }

        /// <summary>
        /// Shifts the wanted bit down to place 0: Filter 8 is binary 1000, so Front (3) gives true
        /// and Middle (2) false. With Filter 0 the answer is false for each type, so a caller has
        /// to test for 0 before leaving anything out.
        /// </summary>
        internal readonly bool Has(eFilterType type) => (Filter >> (int)type & 1) != 0;
    }

    public static void Load(List<SortData> data)
    {
        dic_.Clear();
        foreach (var record in data)
        {
            // A null key would make the dictionary throw. Of two records with the same key the
            // later one stays.
            if (record.Key != null)
            {
                dic_[record.Key] = record;
            }
        }
    }

    /// <summary>
    /// A new list of copies, including defaults that GetData made and nobody changed.
    /// </summary>
    public static List<SortData> Save() => [.. dic_.Values];

    public static SortData GetData(eList list_enum) => GetData(list_enum.ToString());

    /// <summary>A copy of the list's setting, made with its defaults when nobody asked before.</summary>
    public static SortData GetData(string key)
    {
        if (!dic_.TryGetValue(key, out var data))
        {
            // The key has to be set before Reset, which reads it to choose the sort type.
            data.Key = key;
            data.Reset();
            dic_.Add(key, data);
        }
        return data;
    }

    /// <summary>Puts a changed setting in force and into the local save.</summary>
    public static void Update(SortData data)
    {
        // A key that neither Load nor GetData has brought in is ignored, and no save follows. A
        // null key throws.
        if (dic_.ContainsKey(data.Key))
        {
            dic_[data.Key] = data;
            SaveLoad.Save();
        }
    }

    /// <summary>
    /// A number outside the table gives an empty text instead of an exception.
    /// </summary>
    public static string GetSortText(eSortType type)
        => type >= 0 && (int)type < SORT_TYPE.Length ? MasterData.TextSystem[SORT_TYPE[(int)type].Text] : "";

    /// <summary>
    /// Whatever is not Ascending reads as descending, undefined values too.
    /// </summary>
    public static string GetOrderText(eOrderType type)
        => MasterData.TextSystem[type == eOrderType.Ascending ? Id.SYSTEM_TEXT.COM_ASC : Id.SYSTEM_TEXT.COM_DESC];

    public static IconInfo GetIconInfo(eSortType type) => type >= 0 && (int)type < SORT_TYPE.Length ? SORT_TYPE[(int)type].Info : IconInfo.Power;

    public static string GetIconInfoText(IconInfo info, bool is_short)
    {
        if (info < 0 || (int)info >= ICON_INFO.Length)
        {
            return "";
        }
        var texts = ICON_INFO[(int)info];
        return MasterData.TextSystem[is_short ? texts.Short : texts.Text];
    }
}
