using System.Text.Json;
using Engine;

/// <summary>Who dealt how much damage. (The names are spelled like that everywhere.)</summary>
public sealed class DamageReporotData
{
    public enum eType
    {
        ALLY,
        ENEMY,
    }

    public int Id;      // card of an ally, row of the quest's enemies
    public eType Type;
    public int Damage;

    public DamageReporotData()
    {
    }

    public DamageReporotData(BattleUnit unit)
    {
        Damage = unit.TotalDamage;
        (Type, Id) = unit is BattleUnitEnemy enemy ? (eType.ENEMY, enemy.QuestEnemyId) : (eType.ALLY, ((BattleUnitCard)unit).CardId);
    }

    /// <summary>Reports of others may name what the master data no longer have; such a row keeps an empty icon.</summary>
    public void SetIcon(Qx.AePlayer ae, Qx.Atlas atlas)
    {
        if (Type == eType.ENEMY && MasterData.QuestEnemy.ContainsKey(Id))
        {
            IconUtil.SetEnemyIcon(ae, atlas, MasterData.QuestEnemy[Id]);
        }
        else if (Type == eType.ALLY && MasterData.Card.ContainsKey(Id))
        {
            IconUtil.SetCardMdIcon(ae, atlas, Id);
        }
    }
}

/// <summary>The damage report of the last battle, most first.</summary>
public sealed class DamageReporotDataList
{
    public List<DamageReporotData> Allies = [];
    public List<DamageReporotData> Enemies = [];

    public void SetAllies(IReadOnlyList<BattleUnit> allies) => Set(Allies, allies);

    public void SetEnemies(IReadOnlyList<BattleUnit> enemies) => Set(Enemies, enemies);

    public void Clear()
    {
        Allies.Clear();
        Enemies.Clear();
    }

    public void Delete() => Clear();

    public string ToJson() => Json.ToText(this);

    /// <summary>The text may be another player's: what cannot be read is an empty report.</summary>
    public void FromJson(string? json)
    {
        Clear();
        if (string.IsNullOrEmpty(json))
        {
            return;
        }
        try
        {
            var read = Json.FromText<DamageReporotDataList>(json);
            Allies.AddRange((read.Allies ?? []).Where(static row => row != null));
            Enemies.AddRange((read.Enemies ?? []).Where(static row => row != null));
        }
        catch (JsonException)
        {
            Clear();
        }
    }

    private static void Set(List<DamageReporotData> report, IReadOnlyList<BattleUnit> units)
    {
        report.Clear();
        report.AddRange(units.Select(static unit => new DamageReporotData(unit)).OrderByDescending(static row => row.Damage));
    }
}
