/// <summary>A button that draws itself into whatever is drawn, for trials in a scene of the game.</summary>
/// <param name="rect">On the virtual screen.</param>
/// <param name="text">Its label.</param>
/// <param name="color">Its ground.</param>
public sealed class DebugButton(Qx.Rect rect, string text, Qx.ColorEx color)
{
    private Qx.ColorEx text_color_ = Qx.ColorEx.White;

    /// <summary>By its centre, in parts of the virtual screen, and a tenth of that in size.</summary>
    public DebugButton(float x, float y, string text, Qx.ColorEx color) : this(x, y, 0.1f, 0.1f, text, color) { }

    /// <summary>By its centre and size, in parts of the virtual screen.</summary>
    public DebugButton(float x, float y, float w, float h, string text, Qx.ColorEx color)
        : this(new Qx.Rect((x - w / 2) * Qx.Define.DISP_W, (y - h / 2) * Qx.Define.DISP_H, w * Qx.Define.DISP_W, h * Qx.Define.DISP_H), text, color) { }

    public void Disp()
    {
        Qx.Fig.Square.Disp(rect, color);
        Qx.Text.Disp(text, rect.X + rect.W / 2, rect.Y + rect.H / 2, text_color_);
    }

    public bool IsTap() => Qx.Touch.CheckTap(rect, 0);

    public void SetColor(Qx.ColorEx value) => color = value;

    public void SetTextColor(Qx.ColorEx value) => text_color_ = value;

    public void SetAlpha(float alpha) => color.a = text_color_.a = (byte)(alpha * 255);
}
