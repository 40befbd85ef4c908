using QxUtil;
using Cell = AeId.ListChara;

/// <summary>What a slot could take, marked when it is in use there already.</summary>
public abstract class SlotCandidateElement : IconElement
{
    private bool sub_;

    /// <summary>It is a main card.</summary>
    public override bool Select
    {
        get => base.Select;
        set
        {
            base.Select = value;
            ShowMarks();
        }
    }

    /// <summary>It sits in a sub slot.</summary>
    public bool IsSub
    {
        get => sub_;
        set
        {
            sub_ = value;
            ShowMarks();
        }
    }

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        Ae.VisibleReset(true, false);       // the cell may have held the remove button
        Fill();
        ShowMarks();
    }

    protected abstract void Fill();

    private void ShowMarks()
    {
        if (Ready)
        {
            Ae[Cell.Unselectable].Visible = Select || sub_;
            Ae[Cell.UsedMain].Visible = Select;
            Ae[Cell.UsedSub].Visible = sub_;
        }
    }
}
