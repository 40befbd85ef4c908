using static AeId.ClubTopDialog1;

/// <summary>Asks how one gets into a club: through an open door, or by a letter that its staff answer. Nobody can found one for invited guests only.</summary>
public sealed class DialogClubEntryCondition : DialogBase
{
    private readonly Action<int> on_end_;

    /// <inheritdoc cref="DialogClubPolicy(Action{int}, Action?)"/>
    public DialogClubEntryCondition(Action<int> on_end, Action? on_cancel)
        : base(null, on_cancel)
    {
        on_end_ = on_end;
        atlas_ = Borrow(Id.Atlas.Club);
        ae_ = Part(Id.Ae.ClubTopDialog1);
    }

    protected override bool Black => true;

    protected override int FrameLayer => FrmNaka;

    protected override void DispIn()
    {
        base.DispIn();
        ae_[AeId.ClubTopDialog1.Black].Visible = false;
        ae_[TextTitle].String = MasterData.TextSystem[Id.SYSTEM_TEXT.CLUB_CONDITION];
    }

    protected override void UpdateUI()
    {
        if (ae_[SortFree].Tap)
        {
            Choose(Id.CLUB_ENTRY_CONDITION.FREE);
        }
        else if (ae_[SortApplication].Tap)
        {
            Choose(Id.CLUB_ENTRY_CONDITION.APPLICATION);
        }
        else if (ae_[CancelButton].Tap)
        {
            Close(true);
        }
    }

    private void Choose(Id.CLUB_ENTRY_CONDITION condition)
    {
        on_end_((int)condition);
        Close(false);
    }
}
