/// <summary>One tall canvas player that scrolls. The list's place comes from its owner; there is no clipping on canvases.</summary>
public class uGUIScrollArea : uGUIScroll
{
    private uGUIPlayer? ae_;

    public void Set(uGUIPlayer ae)
    {
        ae_ = ae;
        ae.Node.SetParent(Node, keep_world: false);
        Scroll.ContentHeight = ae.H;
    }

    public void Remove() => ae_ = null;

    protected override void Show(bool visible) => ae_?.Node.SetActive(visible);

    protected override void Place()
    {
        if (ae_ != null)
        {
            ae_.X = 0;
            ae_.Y = (Scroll.H - ae_.H) / 2 + Scroll.Offset;
        }
    }
}
