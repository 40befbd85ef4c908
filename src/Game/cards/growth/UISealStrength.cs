/// <summary>Where one seal at a time grows.</summary>
public sealed class UISealStrength : UITitled
{
    /// <summary>Begins anew with the selected seal, which a page has changed.</summary>
    public void Reload() { }

    /// <summary>After each step: other steps may have become possible, or none.</summary>
    public void UpdateBadge() { }
}
