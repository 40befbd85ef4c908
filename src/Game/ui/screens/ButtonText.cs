using Qx;

/// <summary>A text that can be tapped, without any animation.</summary>
public sealed class ButtonText
{
    public string Message;
    public float X;
    public float Y;
    public ColorEx Color = 0x808080FF;
    public ColorEx ColorTap = 0xFFFFFFFF;

    private readonly float w_;
    private readonly float h_;
    private readonly Text.Environment env_;
    private Qx.Task? task_;

    public ButtonText(string str, float x, float y, int size)
    {
        (Message, X, Y) = (str, x, y);
        (w_, h_) = (size * str.Length, size);
        env_ = new Text.Environment(size, Text.Align.CENTER, 0, 0, escape_sequence: true);
    }

    /// <summary>Also steps itself every frame until <see cref="Delete"/>.</summary>
    public ButtonText(string str, float x, float y, int size, Priority priority) : this(str, x, y, size) => task_ = Qx.Task.Create(Update, priority);

    public bool Tap { get; private set; }

    public void Delete()
    {
        task_?.Clear();
        task_ = null;
    }

    public void Update()
    {
        var pressed = Touch.CheckTapPush(X, Y, w_, h_, 0);
        Tap = pressed && Touch.CheckTap(X, Y, w_, h_, 0);
        Text.Disp(Message, X, Y, pressed ? ColorTap : Color, env_);
    }

    /// <summary>For menus that are also steered otherwise: selected, and decided.</summary>
    public void Update(bool sel, bool dec)
    {
        var bright = Touch.CheckTapPush(X, Y, w_, h_, 0) ? Tap = Touch.CheckTap(X, Y, w_, h_, 0) : Tap;
        if (!bright)
        {
            Tap = sel && dec;
            bright = sel;
        }
        Text.Disp(Message, X, Y, bright ? ColorTap : Color, env_);
    }
}
