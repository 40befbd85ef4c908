namespace Tests;

/// <summary>Master data for one test: constants that nearly everything reads, and the rows that the test adds.</summary>
public static class MasterRows
{
    public const int DAY_START_HOUR = 4;
    public const int CARD_LEVELS = 100;
    public const int SKILL_LEVELS = 11;

    public static void Build(Action<MasterData.MasterDatas> fill)
    {
        var datas = new MasterData.MasterDatas
        {
            Constants =
            [
                Constant(Id.CONSTANTS.DAY_START_TIME, DAY_START_HOUR),
                Constant(Id.CONSTANTS.STATUS_LV_MAX_BASE, CARD_LEVELS),
                Constant(Id.CONSTANTS.SKILL_LV_MAX_BASE, SKILL_LEVELS),
            ],
        };
        fill(datas);
        MasterData.Build(datas);
    }

    public static MasterConstants.Items Constant(Id.CONSTANTS id, int value) => new() { id = (int)id, value = value };

    public static MasterTextSystem.Items Text(Id.SYSTEM_TEXT id, string text) => new() { id = id, ja = text, en = text };

    /// <summary>The first schedule always runs in a test's time, the second never did, the third is over.</summary>
    public static MasterEventSchedule.Items[] Schedules =>
    [
        new() { id = 1, start_at = "2000-01-01 00:00:00", finish_at = "2099-01-01 00:00:00" },
        new() { id = 2, start_at = "2098-01-01 00:00:00", finish_at = "2099-01-01 00:00:00" },
        new() { id = 3, start_at = "2000-01-01 00:00:00", finish_at = "2001-01-01 00:00:00" },
    ];
}
