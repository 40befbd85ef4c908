/// <summary>One tall canvas player that scrolls. There is no clipping on canvases.</summary>
public class uGUIScrollArea : uGUIScroll
{
    private uGUIPlayer? ae_;

    public void Init(Qx.Rect area) => SetArea(area);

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
