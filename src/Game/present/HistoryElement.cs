using QxUtil;
using Cell = AeId.HistoryItemSheet;

/// <summary>A present that was received. Only the server knows when, for what was taken before this start: it doesn't say.</summary>
public sealed class HistoryElement(PresentData present) : PresentElement(present)
{
    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        Fill(Cell.IcomFrame, Cell.TextItemName, Cell.TextRoute, Cell.TextAcquisitionDate);
        Ae[Cell.TextReceiptDate].String = Present.RcvdDate is { } date ? DateText(Id.SYSTEM_TEXT.PRESENT_RECV_DATE, date) : "";
    }
}
