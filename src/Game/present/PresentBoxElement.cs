using QxUtil;
using Cell = AeId.ListItemSheet;

/// <summary>A present that waits in the box. It can be chosen, or taken at once.</summary>
public sealed class PresentBoxElement(PresentData present) : PresentElement(present)
{
    public override bool Tap => Ready && (Ae[Cell.FrmNaka].Tap || Ae[Cell.CheckBox].Tap);

    /// <summary>The button that takes this one.</summary>
    public bool GetTap => Ready && Ae[Cell.ReceiptButton].Tap;

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        Fill(Cell.IcomFrame, Cell.TextItemName, Cell.TextRoute, Cell.TextDate);
        Ae[Cell.TextDeadline].String = GameUtil.Text(Id.SYSTEM_TEXT.PRESENT_RECV_LIMIT, GameUtil.GetRemainTime(Present.Limit - GameUtil.NowTime));
    }

    protected override void ShowSelect()
    {
        Ae[Cell.CheckBox].Texture = Atlas![Select ? AtlasId.Present.CheckBoxAct : AtlasId.Present.CheckBox];
        Ae[Cell.Chosen].Visible = Select;
    }
}
