using QxUtil;

/// <summary>A titled screen that is mostly a list, if it has one. Each opening begins with the list hidden: the screen fills it and shows it.</summary>
public abstract class UITitledList : UITitled
{
    protected AeScrollView? scroll_ { get; set; }

    public override void Delete()
    {
        base.Delete();
        scroll_ = null;
    }

    public override void DispIn()
    {
        base.DispIn();
        if (scroll_ != null)
        {
            scroll_.Node.SetActive(true);
            scroll_.Visible = false;
            FindUtil.AsFirstSibling(scroll_.Node);
        }
    }

    public override void DispOut()
    {
        base.DispOut();
        if (scroll_ != null)
        {
            scroll_.Visible = false;
            scroll_.Node.SetActive(false);
        }
    }

    /// <summary>Shows a list whose cells are loaded.</summary>
    protected static void Show(AeScrollView list)
    {
        foreach (var cell in list.AeElmList)
        {
            cell.FastIn();
        }
        list.UpdateScrollPosition();
        list.ApplyData();
        list.Visible = true;
    }
}
