/// <summary>Who stands in the waves.</summary>
public sealed class MasterQuestEnemy : MasterBase<MasterQuestEnemy.Items>
{
    public sealed class Items : MasterRow, IMasterItem, IEquatable<Items>
    {
        public int id, enemy, quest_id, wave;
        public float lv;
        public int boss;    // 1 or above: the wave's boss
        public int pos;

        public int MasterId => id;

        public int CombatPower => Tables.Enemy[enemy].CombatPower(lv);

        // The same enemy at the same level is one entry of a quest's list, wherever it stands.
        public bool Equals(Items? other) => other != null && other.enemy == enemy && other.lv == lv;

        public override bool Equals(object? obj) => Equals(obj as Items);

        public override int GetHashCode() => enemy.GetHashCode();
    }

    public List<Items> GetEnemyList(int quest_id) => [.. All(quest_id, static (row, quest) => row.quest_id == quest)];

    /// <summary>Whom one goes there for: the strongest of the last wave.</summary>
    public Items? GetGreatest(int quest_id) => GetEnemyList(quest_id).MaxBy(static foe => (foe.wave, foe.boss, foe.CombatPower));

    public List<Items> GetEnemyList(int quest_id, int wave) =>
        [.. All((quest_id, wave), static (row, key) => row.quest_id == key.quest_id && row.wave == key.wave)];
}
