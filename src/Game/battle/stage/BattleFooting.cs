/// <summary>
/// Where a fighter is seen between its blows: behind its place on the line of the rules and so deep in the field, waiting for the first of its side,
/// out of its row to act, thrown back by a blow.
/// </summary>
internal sealed class BattleFooting(BattleUnit unit)
{
    private const float STEP = 3.4f;            // units a second to another place in the row
    private const float WAIT = 12;              // the same to catch up, faster than anybody runs
    private const float OUT_DEPTH = -2.4f;
    private const float OUT_SECONDS = 0.25f;
    private const float PUSH_SECONDS = 0.22f;

    private float back_, back_to_, row_to_;
    private float wait_, wait_to_;      // how far others are behind their places until the first is back at his
    private float out_;                 // how far it has stepped out of its row, 0 to 1
    private float push_, push_width_;

    public float X => unit.X + (unit.IsEnemy ? back_ + wait_ : -back_ - wait_);

    /// <summary>How deep in the field its row is,</summary>
    public float Row { get; private set; }

    /// <summary>and it itself.</summary>
    public float Depth { get; private set; }

    /// <summary>How far it is thrown back just now.</summary>
    public float Pushed { get; private set; }

    /// <summary>It walks to another place,</summary>
    public bool Steps { get; private set; }

    /// <summary>or lets the first of its side go ahead.</summary>
    public bool Waits { get; private set; }

    /// <summary>Where it is to stand: so far behind its place on the line of the rules, and so deep in the field.</summary>
    public void Stand(float back, float depth, bool at_once)
    {
        (back_to_, row_to_) = (back, depth);
        if (at_once)
        {
            (back_, Row, wait_, wait_to_) = (back, depth, 0, 0);
        }
    }

    /// <summary>So far behind that place, as the first of the side still strikes: nobody runs into him.</summary>
    public void Wait(float back) => wait_to_ = back;

    public void Push(float width) => (push_, push_width_) = (PUSH_SECONDS, MathF.Max(push_ > 0 ? push_width_ : 0, width));

    public void Update(float seconds, bool steps_out)
    {
        push_ = MathF.Max(0, push_ - seconds);
        Pushed = push_ > 0 ? push_width_ * MathF.Sin(MathF.PI * MathF.Sqrt(1 - push_ / PUSH_SECONDS)) : 0;
        Waits = wait_to_ > wait_;
        Steps = (back_ != back_to_ || Row != row_to_ || wait_to_ < wait_) && !unit.IsDead;
        wait_ += Math.Clamp(wait_to_ - wait_, -WAIT * seconds, WAIT * seconds);
        if (Steps)
        {
            back_ += Math.Clamp(back_to_ - back_, -STEP * seconds, STEP * seconds);
            Row += Math.Clamp(row_to_ - Row, -STEP * seconds, STEP * seconds);
        }
        out_ = Math.Clamp(out_ + (steps_out ? seconds : -seconds) / OUT_SECONDS, 0, 1);
        Depth = Row + (MathF.Min(Row, OUT_DEPTH) - Row) * out_ * out_ * (3 - 2 * out_);
    }
}
