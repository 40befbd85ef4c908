namespace Tests;

/// <summary>Master data for tests of the player's data: every constant, and every text as its own name with its values behind it.</summary>
internal static class GameRows
{
    private static readonly Dictionary<Id.CONSTANTS, int> VALUES = new()
    {
        [Id.CONSTANTS.DAY_START_TIME] = 4,
        [Id.CONSTANTS.STATUS_LV_MAX_BASE] = 100,
        [Id.CONSTANTS.SKILL_LV_MAX_BASE] = 11,
        [Id.CONSTANTS.PLAYER_LEVEL_MAX] = 99,
        [Id.CONSTANTS.STAMINA_RECOVER_MINUTE] = 5,
        [Id.CONSTANTS.MAX_STAMINA_OVERFLOW] = 900,
        [Id.CONSTANTS.CURRENCY_DISP_MAX] = 99999,
        [Id.CONSTANTS.CREDIT_DISP_MAX] = 99999,
        [Id.CONSTANTS.ITEM_DISP_MAX] = 9999,
        [Id.CONSTANTS.CREDIT_ITEM_ID] = 1,
        [Id.CONSTANTS.BLESSING_TOTAL_MAX] = 6,
        [Id.CONSTANTS.BLESSING_PIECE] = 3,
        [Id.CONSTANTS.BLESSING_CREDIT] = 100,
        [Id.CONSTANTS.BLESSING_COLUMN_1] = 1,
        [Id.CONSTANTS.BLESSING_COLUMN_2] = 2,
        [Id.CONSTANTS.BLESSING_COLUMN_3] = 3,
        [Id.CONSTANTS.BELL_POWER_UP_MAX] = 2,
        [Id.CONSTANTS.TUTORIAL_STAGE] = 900,
        [Id.CONSTANTS.COLLECT_COIN_LIMIT_ID] = 12,
        [Id.CONSTANTS.KINOMARU_MISSION_DAY_LIMIT] = 3,
        [Id.CONSTANTS.CLUB_LEAVE_TIME] = 24,
        [Id.CONSTANTS.CLUB_GIFT_RECEIVE_MAX] = 2,
    };

    public static void Build(Action<MasterData.MasterDatas>? fill = null)
    {
        var datas = new MasterData.MasterDatas
        {
            Constants = [.. Enum.GetValues<Id.CONSTANTS>().Distinct().Select(id => new MasterConstants.Items { id = (int)id, value = VALUES.GetValueOrDefault(id) })],
            ConstantsFloat = [new() { id = (int)Id.CONSTANTSFLOAT.CARD_SUBSLOT_PARAM_CORRECTION, value = 0.25f }],
            TextSystem = [.. Enum.GetValues<Id.SYSTEM_TEXT>().Distinct().Select(id => new MasterTextSystem.Items { id = id, ja = id is Id.SYSTEM_TEXT.COM_REMAIN_MINUTE_SEC or Id.SYSTEM_TEXT.COM_ADD_INFO ? $"{id} {{0}} {{1}}" : $"{id} {{0}}" })],
        };
        fill?.Invoke(datas);
        MasterData.Build(datas);
    }
}
