/// <summary>A pop-up that a tap closes.</summary>
public class NormalTapPop(Action? end_action, Id.Ae ae) : LongTapPop(end_action, ae)
{
    protected override bool EndProc => GameUtil.DisplayTap && state_ == State.None;
}
