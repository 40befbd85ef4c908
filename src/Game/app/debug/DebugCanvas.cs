using Engine;
using QxUtil;

/// <summary>
/// Plain controls on a canvas, placed by their centre. One control is touched at a time: while a dropdown shows its list, everything else
/// waits.
/// </summary>
public sealed class DebugCanvas : Component
{
    private const int FONT_SIZE = 28;
    private const float LIST_ROW = 54;
    private const int LIST_ROWS = 14;
    private const float LIST_TOP = 380;

    private static readonly Qx.ColorEx GROUND = 0x20243AFF;
    private static readonly Qx.ColorEx BUTTON = 0x4C5890FF;
    private static readonly Qx.ColorEx FIELD = 0x2F3554FF;
    private static readonly Qx.ColorEx LIST = 0x101322FF;

    private readonly List<(uGUILayer Area, Action OnTap)> buttons_ = [];
    private DebugDropdown? open_;
    private Node? list_;
    private uGUILayer[] rows_ = [];
    private ScrollBox scroll_ = new();

    /// <summary>Where the design is cut, everything moves closer together.</summary>
    public static float SpreadX => 1 - Qx.Graphic.OverW * 2 / Qx.Define.DISP_W;

    public static float SpreadY => 1 - Qx.Graphic.OverH * 2 / Qx.Define.DISP_H;

    /// <summary>The canvas and what is on it are shown and touched.</summary>
    public bool Shown
    {
        get => Node.ActiveSelf;
        set => Node.SetActive(value);
    }

    /// <summary>An empty canvas, found by scenes as "Canvas".</summary>
    public static DebugCanvas Create() => new Node("Canvas").Add<DebugCanvas>();

    /// <summary>One that fills the screen.</summary>
    public static DebugCanvas Create(string title)
    {
        var canvas = Create();
        canvas.Box(0, 0, 1920, 1080, GROUND);
        canvas.Text(title, 0, 490, 40);
        return canvas;
    }

    public uGUILayer Text(string text, float x, float y, int size = FONT_SIZE) => Add(Node, text, x * SpreadX, y * SpreadY, 0, 0, size);

    public uGUILayer Button(string text, float x, float y, float w, Action on_tap) => Button(text, x, y, w, BUTTON, on_tap);

    public DebugDropdown Dropdown(float x, float y, float w, IReadOnlyList<string> options, Action<int>? on_change = null)
    {
        var dropdown = new DebugDropdown(options) { OnChange = on_change };
        dropdown.Label = Button("", x, y, w, FIELD, () => Open(dropdown));
        dropdown.Value = 0;
        return dropdown;
    }

    /// <summary>A number or text that the player types.</summary>
    public uGUILayer Input(string text, float x, float y, float w, TextType type, Action<string> on_change)
    {
        uGUILayer? label = null;
        label = Button(text, x, y, w, FIELD, () =>
        {
            InputText.Open(label!.String, 8, typed =>
            {
                label.String = typed;
                on_change(typed);
            }, type: type);
        });
        return label;
    }

    protected override void Update()
    {
        if (open_ != null)
        {
            StepList();
            return;
        }
        for (var i = 0; i < buttons_.Count; i++)
        {
            if (buttons_[i].Area.Tap)
            {
                buttons_[i].OnTap();
                return;
            }
        }
    }

    private static uGUILayer Add(Node parent, string text, float x, float y, float w, float h, int size = FONT_SIZE)
    {
        var layer = new Node(text, parent) { Position = new(x, y, 0) }.Add<uGUILayer>();
        (layer.HasText, layer.W, layer.H) = (true, w, h);
        layer.Environment = new Qx.Text.Environment(size, Qx.Text.Align.CENTER, 0, 0, false) { SpacingY = size / 3 };
        layer.String = text;
        return layer;
    }

    private uGUILayer Box(float x, float y, float w, float h, Qx.ColorEx color) => Box(Node, x, y, w, h, color);

    private static uGUILayer Box(Node parent, float x, float y, float w, float h, Qx.ColorEx color)
    {
        var layer = Add(parent, "", x, y, w, h);
        (layer.HasGauge, layer.Rate, layer.Col) = (true, 1, color);
        return layer;
    }

    private uGUILayer Button(string text, float x, float y, float w, Qx.ColorEx color, Action on_tap)
    {
        buttons_.Add((Box(x * SpreadX, y * SpreadY, w * SpreadX, 60, color), on_tap));
        return Text(text, x, y);
    }

    private void Open(DebugDropdown dropdown)
    {
        open_ = dropdown;
        list_ = new Node("List", Node);
        Box(list_, 0, 0, 1920, 1080, 0x00000090);
        Box(list_, 0, LIST_TOP - LIST_ROWS * LIST_ROW / 2, 1100, LIST_ROWS * LIST_ROW + 20, LIST);
        rows_ = [.. Enumerable.Range(0, LIST_ROWS).Select(i => Add(list_, "", 0, LIST_TOP - (i + 0.5f) * LIST_ROW, 1100, LIST_ROW))];
        scroll_ = new ScrollBox
        {
            W = 1100,
            H = LIST_ROWS * LIST_ROW,
            Y = LIST_TOP - LIST_ROWS * LIST_ROW / 2,
            ContentHeight = dropdown.Options.Count * LIST_ROW,
        };
        scroll_.Offset = Math.Clamp(dropdown.Value * LIST_ROW, 0, Math.Max(0, scroll_.ContentHeight - scroll_.H));
        ShowRows();
    }

    /// <summary>Whole rows: canvases clip nothing.</summary>
    private void StepList()
    {
        scroll_.Step(Clock.UnscaledDeltaTime);
        ShowRows();
        if (!GameUtil.DisplayTap)
        {
            return;
        }
        var row = Array.FindIndex(rows_, static layer => layer.Tap);
        var (dropdown, value) = (open_!, row + First);
        open_ = null;
        list_!.Destroy();
        if (row >= 0 && value < dropdown.Options.Count)
        {
            dropdown.Choose(value);
        }
    }

    private int First => Math.Max(0, (int)MathF.Round(scroll_.Offset / LIST_ROW));

    private void ShowRows()
    {
        for (var i = 0; i < rows_.Length; i++)
        {
            var option = First + i;
            rows_[i].String = option < open_!.Options.Count ? open_.Options[option] : "";
            rows_[i].Col = option == open_.Value ? 0xE9C46AFF : Qx.ColorEx.White;
        }
    }
}
