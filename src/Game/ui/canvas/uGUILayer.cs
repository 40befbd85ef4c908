using Engine;

/// <summary>
/// One element of a canvas template, with the surface of an animation layer: a text, a text that can be typed, a picture, a button or a
/// gauge. Its node's position is where its pivot stands.
/// </summary>
public class uGUILayer : Component
{
    private readonly Action draw_;
    private Qx.Atlas.Texture? tex_;
    private uGUIPlayer? child_;
    private string text_ = "";

    public uGUILayer() => draw_ = Draw;

    /// <summary>What the element has; texts and pictures set on one without them are dropped.</summary>
    public bool HasText { get; set; }

    public bool HasImage { get; set; }

    public bool HasGauge { get; set; }

    public float PivotX { get; set; } = 0.5f;

    public float PivotY { get; set; } = 0.5f;

    public float W { get; set; }

    public float H { get; set; }

    public Qx.Text.Environment Environment { get; set; } = Qx.Text.Default;

    public string String
    {
        get => text_;
        set
        {
            if (HasText)
            {
                text_ = RemoveEscape(value);
            }
        }
    }

    public Qx.Atlas.Texture? Texture
    {
        get => tex_;
        set
        {
            if (HasImage)
            {
                tex_ = value;
                Col = Qx.ColorEx.White;
            }
        }
    }

    public Qx.ColorEx Col { get; set; } = Qx.ColorEx.White;

    /// <summary>0 to 1 of a gauge.</summary>
    public float Rate { get; set; }

    /// <summary>A player shown in place of the picture.</summary>
    public uGUIPlayer? Ae
    {
        get => child_;
        set
        {
            child_ = value;
            if (value == null)
            {
                return;
            }
            value.Node.SetParent(Node, keep_world: false);
            value.Node.Position = default;
            if (HasImage)
            {
                Col = new Qx.ColorEx(0xFFFFFF00u);
            }
        }
    }

    public bool Visible
    {
        get => Node.ActiveSelf;
        set => Node.SetActive(value);
    }

    /// <summary>Takes touch.</summary>
    public bool Active { get; set; } = true;

    /// <summary>The element's centre.</summary>
    public float X => Node.WorldMatrix.M41 + W * (0.5f - PivotX);

    public float Y => Node.WorldMatrix.M42 + H * (0.5f - PivotY);

    public bool Push => Touchable && Qx.Touch.CheckPush(X, Y, W, H, 0);

    public bool Tap => Touchable && Qx.Touch.CheckTap(X, Y, W, H, 0);

    public bool LongTap => Touchable && Qx.Touch.CheckLongTap(X, Y, W, H, 0);

    public bool Drag => Touchable && Qx.Touch.CheckDrag(X, Y, W, H, 0);

    private bool Touchable => Active && Node.ActiveInTree;

    /// <summary>The text without its markup: readings above words, colours.</summary>
    public static string RemoveEscape(string text)
    {
        var plain = new System.Text.StringBuilder(text.Length);
        for (var i = 0; i < text.Length; i++)
        {
            if (text[i] != '#')
            {
                plain.Append(text[i]);
                continue;
            }
            var kind = i + 1 < text.Length ? text[i + 1] : '\0';
            if (kind is 'p' or 'r')
            {
                i++;
            }
            else if (kind == 's')
            {
                var end = text.IndexOf("#r", i, StringComparison.Ordinal);
                i = end < 0 ? text.Length : end + 1;
            }
            else
            {
                i += 6;     // a colour
            }
        }
        return plain.ToString();
    }

    protected override void Update() => QxUtil.uGUICamera.Draw(draw_);

    private void Draw()
    {
        var alpha = Qx.ColorEx.Alpha(GroupAlpha());
        var width = HasGauge ? W * Math.Clamp(Rate, 0, 1) : W;
        if (tex_ != null)
        {
            Qx.Sprite.Disp(tex_, X - (W - width) / 2, Y, width, H, Col * alpha, Qx.Attribute.NORMAL);
        }
        else if (HasGauge)
        {
            Qx.Fig.Square.Disp(X - (W - width) / 2, Y, width, H, Col * alpha);
        }
        if (text_.Length > 0)
        {
            Qx.Text.Disp(text_, X, Y, Col * alpha, Environment, 1, 1, 0);
        }
    }

    private float GroupAlpha()
    {
        var alpha = 1f;
        for (var node = Node; node != null; node = node.Parent)
        {
            alpha *= node.Get<uGUIPlayer>()?.Alpha ?? 1;
        }
        return alpha;
    }
}
