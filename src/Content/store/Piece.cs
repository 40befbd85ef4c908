namespace Content.Store;

/// <summary>One file to make. What it is made from decides whether it is made again.</summary>
/// <param name="Group">The group's folder, such as "Atlas" or "PkgAe".</param>
/// <param name="Id">Number in its group; -1 for files that ship with the program.</param>
/// <param name="From">All that the file depends on.</param>
internal sealed record Piece(string Group, int Id, string Name, string From, Func<byte[]> Make)
{
    public MadeFile? Made { get; set; }

    /// <summary>A file of its own in the package.</summary>
    public bool Shipped => Id < 0;

    /// <summary>Seconds that one core takes, about: the longest come first, and the player's bar moves evenly.</summary>
    public float Cost => Group switch
    {
        "Bgm" => 3,
        "Atlas" when Name.StartsWith("CardBig_", StringComparison.Ordinal) => 1.3f,
        "Prefab" => 0.6f,
        "PkgAtlas" => 0.5f,
        "Texture" => 0.4f,
        "Atlas" when Name.StartsWith("Card_", StringComparison.Ordinal) => 0.35f,
        "Atlas" => 0.15f,
        "Se" => 0.06f,
        "Voice" => 0.04f,
        _ => 0.01f,
    };
}
