using QxUtil;
using Cell = AeId.ListChara;

/// <summary>What a slot could take, marked when it is in use there already.</summary>
public abstract class SlotCandidateElement : IconElement
{
    private bool sub_;

    /// <summary>Why it can't be taken, if so.</summary>
    public Hindrance? Hindrance { get; init; }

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

    protected override void ShowSelect() => ShowMarks();

    protected abstract void Fill();

    private void ShowMarks()
    {
        if (Ready)
        {
            Ae[Cell.Unselectable].Visible = Select || sub_ || Hindrance != null;
            Ae[Cell.Unselectable].Texture = Atlas![Hindrance == null ? AtlasId.Icon.CursorList : AtlasId.Icon.Black];      // what is in use keeps its colours
            Ae[Cell.UsedMain].Visible = Select && Hindrance == null;
            Ae[Cell.UsedSub].Visible = sub_ && Hindrance == null;
            if (Hindrance != null)
            {
                (Ae[Cell.TextStatus].String, Ae[Cell.TextLv].String) = (Hindrance.Mark, "");       // they share their place
            }
        }
    }
}
