using QxUtil;

/// <summary>The items.</summary>
public sealed class MasterItems : MasterBase<MasterItems.Items>
{
    private const int MAX_LINES = 4;

    public sealed class Items : MasterRow, IMasterItem
    {
        public int id;
        public string name = "";
        public int sort_id;
        public string text = "";
        public Id.ITEM_EFFECT_TYPE effect_type;
        public int max_count, icon, visible_flag, item_kind, sell_credit;
        public int param1, param2, param3;    // numbers of the effect
        public int frame;    // from 1

        public int MasterId => id;

        public Id.Atlas Icon => Tables.Icon[icon].icon;

        /// <summary>Whether the description needs the large pop-up.</summary>
        public bool IsBig => text.LineCount() > MAX_LINES;

        /// <summary>Trust that one gives to a card of a time of day.</summary>
        public int TrustUp(Id.TIME time) => (int)time == param2 ? param3 : param1;

        /// <summary>The first open page of the shops that sells it; none while no shop does.</summary>
        public MasterShopTab.Items? FindShopTab()
        {
            foreach (var row in Tables.Shop.Values)
            {
                if (row.item_type_id == (int)Id.ITEM_TYPES.ITEM && row.item_id == id && row.random_group == 0
                    && Tables.ShopTab.Find(row.tab_id) is { IsActive: true } tab)
                {
                    return tab;
                }
            }
            return null;
        }

        /// <summary>The quests of now that drop it, locked ones too, by their numbers.</summary>
        public IEnumerable<MasterQuest.Items> FindQuests()
            => Tables.Drop.Values.Where(drop => drop.item_type_id == Id.ITEM_TYPES.ITEM && drop.item_id == id)
                .Select(drop => Tables.Quest.Find(drop.quest_id))
                .OfType<MasterQuest.Items>()
                .Where(quest => quest.IsActive && Tables.QuestArea.Find(quest.area) is { IsOver: false })
                .Distinct()
                .OrderBy(static quest => quest.id);

        /// <summary>Whether the player can get more of it now: from an open shop or a quest.</summary>
        public bool IsGetEnable() => FindShopTab() != null || FindQuests().Any(static quest => !UserData.Quest.IsLock(quest.id));
    }

    /// <summary>The ticket that skips battles.</summary>
    public Items? GetSkipItem() => First(0, static (row, _) => row.effect_type == Id.ITEM_EFFECT_TYPE.SKIP);
}
