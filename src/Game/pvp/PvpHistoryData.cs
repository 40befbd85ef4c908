using System.Text.Json;
using Engine;

/// <summary>What travels with a battle to the server and comes back in its log, as JSON.</summary>
public sealed class PvpBattleDatas
{
    public Network.Api.CommonResultPvpEnemyData? Enemy;

    /// <summary>An opponent whose snapshot can't be read comes without a team.</summary>
    public static Network.Api.CommonResultPvpEnemyData Read(string? text)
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

/// <summary>A battle of the past.</summary>
public sealed class PvpHistoryData(Network.ApiGetPvpLogs.PvpLogData log)
{
    public string DamageReport = log.damage_report ?? "";

    public bool IsWin { get; } = log.battle_result == Network.ApiBattleFinish.BattleResult.WIN;

    public PvpTeamData Enemy { get; } = new(PvpBattleDatas.Read(log.battle_datas), false);
}
