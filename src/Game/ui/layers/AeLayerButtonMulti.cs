using Qx;

namespace QxUtil;

/// <summary>A button that shows some layers while it is pressed and others while it is not.</summary>
public sealed class AeLayerButtonMulti(AeLayerButton btn, AeLayer? tap_area) : AeLayerButton(btn.Tex, btn.TexTap)
{
    public AeLayer? TapArea = tap_area;

    private readonly List<AeLayer> m_OffList = [];
    private readonly List<AeLayer> m_OnList = [];

    public void AddLayer(AeLayer? off, AeLayer? on)
    {
        if (off != null)
        {
            m_OffList.Add(off);
        }
        if (on != null)
        {
            m_OnList.Add(on);
        }
    }

    protected override bool Pressed()
    {
        var pressed = TapArea != null ? Active && TapArea.Push : base.Pressed();
        foreach (var layer in m_OffList)
        {
            layer.Visible = !pressed;
        }
        foreach (var layer in m_OnList)
        {
            layer.Visible = pressed;
        }
        return pressed;
    }
}
