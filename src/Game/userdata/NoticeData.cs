/// <summary>What the home screen still has to tell the player.</summary>
public sealed class NoticeData
{
    /// <summary>The first login of the game day: open the information page once.</summary>
    public bool Normal { get; set; }

    /// <summary>Since this login nobody has looked for purchases that never arrived.</summary>
    public bool Purchase { get; set; }

    public List<int>? ImportantIds { get; set; }

    public bool Gacha { get; set; }

    public int[]? GachaIds { get; set; }

    /// <summary>A treasure hunt has ended.</summary>
    public bool Treasure { get; set; }

    public int NormalUnReadCount { get; set; }

    public bool Important => ImportantIds is { Count: > 0 };

    public void SetData(int[]? important_info, int[]? no_read_info, int[]? gacha_ids)
    {
        ImportantIds = important_info == null ? null : [.. important_info];
        GachaIds = gacha_ids;
        NormalUnReadCount = no_read_info?.Length ?? 0;
        Gacha = gacha_ids is { Length: > 0 };
        Purchase = true;
    }
}
