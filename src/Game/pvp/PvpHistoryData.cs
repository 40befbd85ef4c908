using System.Text.Json;
using Engine;

/// <summary>What travels with a battle to the server and comes back in its log, as JSON.</summary>
public sealed class PvpBattleDatas
{
    public Network.Api.CommonResultPvpEnemyData? Enemy;
}

/// <summary>A battle of the past.</summary>
public sealed class PvpHistoryData(Network.ApiGetPvpLogs.PvpLogData log)
{
    public string DamageReport = log.damage_report ?? "";

    public bool IsWin { get; } = log.battle_result == Network.ApiBattleFinish.BattleResult.WIN;

    public PvpTeamData Enemy { get; } = new(ReadEnemy(log.battle_datas), false);

    /// <summary>An opponent whose snapshot can't be read comes without a team.</summary>
    private static Network.Api.CommonResultPvpEnemyData ReadEnemy(string? text)
    {
        try
        {
            return Json.FromText<PvpBattleDatas>(text ?? "").Enemy ?? new();
        }
        catch (JsonException)
        {
            return new();
        }
    }
}
