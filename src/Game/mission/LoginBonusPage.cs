/// <summary>Which days of a login bonus stand on its board.</summary>
/// <param name="day">How many days were given, today with them; what begins again and again keeps counting.</param>
/// <param name="last">The days that the bonus has.</param>
/// <param name="cells">On one page.</param>
public readonly struct LoginBonusPage(int day, int last, int cells)
{
    /// <summary>The day that is given today.</summary>
    public int Today { get; } = (day - 1) % last + 1;

    /// <summary>Of a cell, from 0. Days after the last one leave their cells empty.</summary>
    public int DayOf(int cell) => (day - 1) / cells * cells + cell + 1;

    public bool IsOver(int cell) => DayOf(cell) > last;

    /// <summary>The same where the first cell is today's, and the first day follows the last.</summary>
    public int DayFromToday(int cell) => (Today - 1 + cell) % last + 1;

    /// <summary>Cells that are in use.</summary>
    public int Count => Math.Min(cells, last - (day - 1) / cells * cells);
}
