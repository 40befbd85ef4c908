using System.Globalization;
using Layer = AeId.AgeDialig;

/// <summary>Asks for the date of birth before the first purchase; the owner sends it.</summary>
public sealed class DialogBirthday : DialogBase
{
    private readonly QxUtil.InputBirthday input_birthday_ = new() { Rows = 8 };
    private int year_;
    private int month_;
    private int day_;

    public DialogBirthday(Action? on_end, Action? on_cancel)
        : base(on_end, on_cancel)
    {
        atlas_ = Borrow(Id.Atlas.Shop);
        ae_ = Part(Id.Ae.AgeDialig);
    }

    /// <summary>In the form yyyy-MM-dd.</summary>
    public string BirthdayStr => input_birthday_.BirthdayStr;

    protected override bool Black => true;

    protected override void DispIn()
    {
        base.DispIn();
        input_birthday_.Reset();
        ae_[Layer.TextTitle].String = Text(Id.SYSTEM_TEXT.BIRTHDAY_TITLE);
        ae_[Layer.TextExplanation].String = Text(Id.SYSTEM_TEXT.BIRTHDAY_EXPLAIN);
        ae_[Layer.TextAgeExplanation].String = Text(Id.SYSTEM_TEXT.BIRTHDAY_TEXT);
        ae_[Layer.TextPrecautions].String = Text(Id.SYSTEM_TEXT.BIRTHDAY_CAUTION);
        ae_[Layer.TextYear].String = Text(Id.SYSTEM_TEXT.COM_YEAR);
        ae_[Layer.TextMonth].String = Text(Id.SYSTEM_TEXT.COM_MONTH);
        ae_[Layer.TextDay].String = Text(Id.SYSTEM_TEXT.COM_DAYS);
        ShowDate();
    }

    protected override void UpdateUI()
    {
        var was_open = input_birthday_.Active;
        input_birthday_.Update();
        ShowDate();
        if (!was_open)
        {
            FindTap();
        }
        else if (input_birthday_.Active)
        {
            OpenList();
        }
    }

    protected override void Disp()
    {
        base.Disp();
        using var layer = Qx.Graphic.On(DispLayer);
        input_birthday_.Disp();
    }

    private static string Text(Id.SYSTEM_TEXT id) => MasterData.TextSystem[id];

    private void ShowDate()
    {
        Show(Layer.TextInputYear, ref year_, input_birthday_.Year);
        Show(Layer.TextInputMonth, ref month_, input_birthday_.Month);
        Show(Layer.TextInputDay, ref day_, input_birthday_.Day);
    }

    private void Show(int layer, ref int shown, int value)
    {
        if (shown != value)
        {
            shown = value;
            ae_[layer].String = value.ToString(CultureInfo.InvariantCulture);
        }
    }

    private void FindTap()
    {
        if (ae_[Layer.OkButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            Popup.YesNoWindow.Create(
                MasterData.TextSystem[Id.SYSTEM_TEXT.COMMON_CONFIRM_CAPTION], GameUtil.Text(Id.SYSTEM_TEXT.BIRTHDAY_CONFIRM_TEXT, year_, month_, day_), null, () => Close(false));
        }
        else if (ae_[Layer.CancelButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Close(true);
        }
        else
        {
            OpenList();
        }
    }

    /// <summary>A tap on a part of the date opens its list, or closes the one that is open there.</summary>
    private void OpenList()
    {
        if (ae_[Layer.InputRange1].Tap)
        {
            OpenList(ae_[Layer.InputRange1], input_birthday_.YearActive, input_birthday_.OpenYear);
        }
        else if (ae_[Layer.InputRange2].Tap)
        {
            OpenList(ae_[Layer.InputRange2], input_birthday_.MonthActive, input_birthday_.OpenMonth);
        }
        else if (ae_[Layer.InputRange3].Tap)
        {
            OpenList(ae_[Layer.InputRange3], input_birthday_.DayActive, input_birthday_.OpenDay);
        }
    }

    private void OpenList(Qx.AeLayer range, bool is_open, Action<float, float> open)
    {
        Sound.Se.Play(Id.Se.SE_002_Decision);
        if (is_open)
        {
            input_birthday_.Close();
        }
        else
        {
            open(range.X + range.W / 2, range.Y);
        }
    }
}
