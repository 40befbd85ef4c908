using System.Globalization;
using Engine;

namespace QxUtil;

/// <summary>
/// Three pop-up lists to pick a year, a month and a day from. The date is always one that exists and has come. The owner's dialog opens a list at a
/// place of its own and steps and draws this with itself.
/// </summary>
public sealed class InputBirthday
{
    private const int YEARS_BACK = 20;

    private static readonly Qx.ColorEx PAPER = new(0xFFFDF6FFu);
    private static readonly Qx.ColorEx CHOSEN = new(0xF2D9A0FFu);
    private static readonly Qx.ColorEx BORDER = new(0xB8893AFFu);
    private static readonly Qx.ColorEx INK = new(0x2B2622FFu);

    private readonly Qx.Text.Environment environment_ = new(32, Qx.Text.Align.CENTER, 0, 0, false);
    private readonly ScrollBox scroll_ = new();
    private readonly Dictionary<int, string> labels_ = [];
    private List list_;

    private enum List
    {
        NONE,
        YEAR,
        MONTH,
        DAY,
    }

    public InputBirthday() => Reset();

    public float Height { get; set; } = 60;

    public float Width { get; set; } = 140;

    /// <summary>Most rows seen at once.</summary>
    public int Rows { get; set; } = 10;

    /// <summary>The list of years ends above it.</summary>
    public int YearMin { get; set; } = 1900;

    /// <summary>A list is open.</summary>
    public bool Active => list_ != List.NONE;

    public bool YearActive => list_ == List.YEAR;

    public bool MonthActive => list_ == List.MONTH;

    public bool DayActive => list_ == List.DAY;

    public int Year { get; private set; }

    public int Month { get; private set; }

    public int Day { get; private set; }

    public string BirthdayStr => new DateOnly(Year, Month, Day).ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);

    private static DateTime Today => GameUtil.NowTime;

    private int Months => Year == Today.Year ? Today.Month : 12;

    private int Days => (Year, Month) == (Today.Year, Today.Month) ? Today.Day : DateTime.DaysInMonth(Year, Month);

    private int Count => list_ switch
    {
        List.YEAR => Today.Year - YearMin,
        List.MONTH => Months,
        _ => Days,
    };

    /// <summary>Today, twenty years ago.</summary>
    public void Reset()
    {
        (Year, Month, Day) = (Today.Year - YEARS_BACK, Today.Month, Today.Day);
        Limit();
    }

    public void Close() => list_ = List.NONE;

    /// <summary>Opens the list with its top edge's centre at that place, the present value on top.</summary>
    public void OpenYear(float x, float y) => Open(List.YEAR, x, y, Today.Year - Year);

    public void OpenMonth(float x, float y) => Open(List.MONTH, x, y, Month - 1);

    public void OpenDay(float x, float y) => Open(List.DAY, x, y, Day - 1);

    public void Update()
    {
        if (!Active)
        {
            return;
        }
        scroll_.Step(Clock.UnscaledDeltaTime);
        if (!Qx.Touch.CheckTap(scroll_.X, scroll_.Y, scroll_.W, scroll_.H, 0))
        {
            return;
        }
        var row = (int)((scroll_.Top + scroll_.Offset - Qx.Touch.Y(0)) / Height);
        if (row >= 0 && row < Count)
        {
            Select(row);
        }
    }

    public void Disp()
    {
        if (!Active)
        {
            return;
        }
        Qx.Fig.Square.Disp(scroll_.X, scroll_.Y, scroll_.W + 6, scroll_.H + 6, BORDER);
        Qx.Fig.Square.Disp(scroll_.X, scroll_.Y, scroll_.W, scroll_.H, PAPER);
        using var clip = Qx.Clip.To(scroll_.X, scroll_.Y, scroll_.W, scroll_.H);
        var first = Math.Max((int)(scroll_.Offset / Height), 0);
        for (var row = first; row < Math.Min(first + Rows + 2, Count); row++)
        {
            var value = Value(row);
            var y = scroll_.Top + scroll_.Offset - (row + 0.5f) * Height;
            var chosen = value == (list_ == List.YEAR ? Year : list_ == List.MONTH ? Month : Day);
            Qx.Sprite.Disp(Texture.White, scroll_.X, y, Width, Height - 2, chosen ? CHOSEN : PAPER, Qx.Attribute.NORMAL);
            Qx.Text.Disp(Label(value), scroll_.X, y, INK, environment_, 1, 1, 0);
        }
    }

    private int Value(int row) => list_ == List.YEAR ? Today.Year - row : row + 1;

    private string Label(int value)
        => labels_.TryGetValue(value, out var label) ? label : labels_[value] = value.ToString(CultureInfo.InvariantCulture);

    private void Open(List list, float x, float y, int row)
    {
        list_ = list;
        (scroll_.W, scroll_.H) = (Width, Height * Math.Min(Rows, Count));
        (scroll_.X, scroll_.Y) = (x, y - scroll_.H / 2);
        scroll_.ContentHeight = Height * Count;
        scroll_.Offset = Math.Clamp(row * Height, 0, scroll_.ContentHeight - scroll_.H);
        scroll_.Velocity = 0;
    }

    private void Select(int row)
    {
        switch (list_)
        {
            case List.YEAR:
                Year = Value(row);
                break;
            case List.MONTH:
                Month = Value(row);
                break;
            case List.DAY:
                Day = Value(row);
                break;
        }
        Limit();
        Close();
    }

    private void Limit()
    {
        Month = Math.Min(Month, Months);
        Day = Math.Min(Day, Days);
    }
}
