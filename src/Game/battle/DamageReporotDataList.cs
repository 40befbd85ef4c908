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
}

/// <summary>The damage report of the last battle.</summary>
public sealed class DamageReporotDataList
{
    public List<DamageReporotData> Allies = [];
    public List<DamageReporotData> Enemies = [];

    public void Clear()
    {
        Allies.Clear();
        Enemies.Clear();
    }

    public void Delete() => Clear();

    public string ToJson() => Json.ToText(this);

    public void FromJson(string? json)
    {
        var read = string.IsNullOrEmpty(json) ? new DamageReporotDataList() : Json.FromText<DamageReporotDataList>(json);
        (Allies, Enemies) = (read.Allies ?? [], read.Enemies ?? []);
    }
}
