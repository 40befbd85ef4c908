namespace QxUtil;

/// <summary>Chooses a number: with a knob that follows the finger along a bar, or step by step with a pair of buttons.</summary>
/// <param name="from_present">The lowest number is how things are now: it has a step of the bar like all others, and alone it stands at the left end.</param>
/// <param name="catches">A finger that comes down beside the bar takes the knob once it reaches the bar. Not for bars in lists or side by side.</param>
public sealed class NumberSlider(bool from_present = false, bool catches = false) : IPart
{
    private readonly Qx.AePlayer ae_knob_ = Loader.AePlayer.LoadAsync(Id.Ae.SliderTab, Loader.Atlas.LoadAsync(Id.Atlas.Com));
    private readonly HoldRepeat buttons_ = new();
    private int min_;
    private int max_;
    private int start_;     // the number when the finger came down

    public bool Ready => ae_knob_.Ready;

    public int Value { get; private set; }

    /// <summary>Ends the choice before the highest number, as long as something else takes up the room.</summary>
    public int Limit { private get; set; }

    /// <summary>There is something to choose.</summary>
    public bool IsFree => max_ > min_;

    /// <summary>The knob is held: what lies behind it must not scroll.</summary>
    public bool IsDragged { get; private set; }

    /// <summary>Shows the knob and begins at the lowest number.</summary>
    public void Start(int min, int max)
    {
        (min_, max_, Value, IsDragged) = (min, Math.Max(min, max), min, false);
        Limit = max_;
        ae_knob_.Play();
    }

    public void Stop() => ae_knob_.Stop();

    public void SetMax() => Set(max_);

    public void Set(int value) => Value = Math.Clamp(value, min_, Math.Min(max_, Limit));

    /// <summary>Once a frame, where the number goes as far as the finger does: it stays when the finger comes down, wherever on the bar that is.</summary>
    /// <returns>Another number was chosen.</returns>
    public bool Pull(Qx.AeLayer bar)
    {
        if (Qx.Touch.Edge(0))
        {
            (IsDragged, start_) = (bar.Edge, Value);
        }
        IsDragged &= Qx.Touch.Push(0);
        var before = Value;
        if (IsDragged)
        {
            Set(start_ + (int)((Qx.Touch.X(0) - Qx.Touch.StartX(0)) / (bar.W / max_)));
        }
        Place(bar);
        return Value != before;
    }

    /// <summary>Once a frame, where the knob comes to the finger and held buttons count on.</summary>
    /// <returns>Another number was chosen.</returns>
    public bool Step(Qx.AeLayer bar, Qx.AeLayer minus, Qx.AeLayer plus)
    {
        var before = Value;
        if (IsFree)
        {
            IsDragged = Qx.Touch.Push(0) && ((IsDragged && !Qx.Touch.Edge(0)) || (catches ? bar.Push : bar.Edge));
            Set(IsDragged ? FindNearest(bar) : Value + buttons_.Step(plus, minus));
        }
        Place(bar);
        return Value != before;
    }

    public void Disp() => ae_knob_.Disp();

    public void Delete() => ae_knob_.Delete();

    private void Place(Qx.AeLayer bar)
    {
        ae_knob_.X = bar.X + (IsFree ? bar.W * (Value - min_) / (max_ - min_) : Value > 0 && !from_present ? bar.W : 0);      // all that there is, or nothing
        ae_knob_.Y = bar.Y + bar.H / 2;
    }

    /// <summary>The step nearest to the finger.</summary>
    private int FindNearest(Qx.AeLayer bar)
    {
        var steps = max_ - min_ + (from_present ? 1 : 0);
        return min_ + (int)MathF.Round((Qx.Touch.X(0) - bar.X) / bar.W * steps, MidpointRounding.AwayFromZero);
    }
}
