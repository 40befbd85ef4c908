namespace Tests;

/// <summary>How somebody who never pays spends a day.</summary>
/// <param name="Name">In tables.</param>
/// <param name="Visits">O'clock.</param>
/// <param name="Fights">Battles that they watch in a day; what was won before goes by quill.</param>
/// <param name="Duels">A day.</param>
/// <param name="Requests">Of the shrine, a day.</param>
/// <param name="Meals">That restore stamina, a day, as long as there are any.</param>
internal sealed record Habits(string Name, int[] Visits, int Fights, int Duels, int Requests, int Meals)
{
    public static readonly Habits[] ALL = [new("quick", [8, 20], 10, 3, 2, 3), new("hour", [7, 12, 18, 23], 35, 5, 3, 3)];
}
