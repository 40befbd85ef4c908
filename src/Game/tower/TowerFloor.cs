/// <summary>What the screens tell about a floor.</summary>
public static class TowerFloor
{
    /// <summary>Everybody who waits there, in the order of the tables.</summary>
    public static IEnumerable<MasterQuestEnemy.Items> Foes(int quest_id) => MasterData.QuestEnemy.GetEnemyList(quest_id).OrderBy(static foe => foe.id);

    /// <summary>What the first victory gives: a set is told by its contents.</summary>
    public static IEnumerable<(Id.ITEM_TYPES Type, int Id, int Quantity)> Prizes(MasterQuest.Items floor) => floor.type1 == Id.ITEM_TYPES.ITEM_SET
        ? MasterData.ItemSetContents.GetItemSets(floor.item_id1).Select(static row => ((Id.ITEM_TYPES)row.item_type_id, row.item_id, row.quantity))
        : [(floor.type1, floor.item_id1, floor.qty1)];

    /// <summary>What every victory gives.</summary>
    public static IEnumerable<(Id.ITEM_TYPES Type, int Id, int Quantity)> Drops(int quest_id)
        => MasterData.Drop.GetDropList(quest_id).Where(static drop => drop.percent == 0).OrderBy(static drop => drop.id > 0).Select(static drop => (drop.item_type_id, drop.item_id, -1));
}
