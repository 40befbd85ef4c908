using QxUtil;
using Cell = AeId.IconChara128;

/// <summary>An icon in the strip through which a screen pages; a cursor marks the one that is shown.</summary>
public abstract class StripElement : ElementBase
{
    public override bool Tap => Ready && Ae[Cell.Iconframe].Tap;

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        Fill();
        ShowSelect();       // icons begin without a cursor
    }

    protected override void ShowSelect() => Ae[Cell.Cursor].Visible = Select;

    protected abstract void Fill();
}
