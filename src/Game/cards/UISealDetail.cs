public sealed class UISealDetail
{
    /// <summary>The seals through which the seal screens page.</summary>
    public static List<SealData> SealList
    {
        get => UserData.Seal.SealDetailList;
        set => UserData.Seal.SealDetailList = value;
    }

    /// <summary>The one that they show.</summary>
    public static SealData? SelectSeal
    {
        get => UserData.Seal.SelectSeal;
        set => UserData.Seal.SelectSeal = value;
    }
}
