using Engine;

namespace QxUtil;

/// <summary>A window with one text field over its message area; the second button and Enter accept, the first and Escape cancel.</summary>
public sealed class InputTextWindow : Popup.OneWindow
{
    private const float FIELD_WIDTH = 720;
    private const int FONT_SIZE = 36;
    private const float LINE_HEIGHT = 54;
    private const float MARGIN = 24;
    private const float CARET_HEIGHT = 42;
    private const float BLINK_SECONDS = 0.5f;

    private static readonly Qx.ColorEx PAPER = new(0xFFFDF6FFu);
    private static readonly Qx.ColorEx INK = new(0x2B2622FFu);
    private static readonly Qx.ColorEx FAINT = new(0x2B262270u);
    private static readonly Qx.ColorEx BORDER = new(0xCDBB97FFu);
    private static readonly Qx.ColorEx LINE = new(0x394372FFu);

    private readonly Qx.Text.Environment environment_ = new(FONT_SIZE, Qx.Text.Align.LEFT, -1, 1, false) { SpacingY = LINE_HEIGHT - FONT_SIZE };
    private readonly bool multiline_;
    private readonly bool secure_;
    private readonly int max_length_;
    private readonly string placeholder_;
    private readonly Action<string?> on_closed_;
    private string text_;
    private string shown_ = "";
    private int caret_;
    private bool open_ = true;

    /// <param name="on_closed">Gets the text, or null when the player cancelled.</param>
    public InputTextWindow(string text, int max_length, bool multiline, bool secure, string placeholder, Action<string?> on_closed)
        : base(SaveLoad.IsJapanese ? "文字列を入力してください" : "Enter a text", "", "", null, SaveLoad.IsJapanese ? "戻る" : "Back", SaveLoad.IsJapanese ? "決定" : "Enter")
    {
        (text_, max_length_, multiline_, secure_, placeholder_, on_closed_) = (text, max_length, multiline, secure, placeholder, on_closed);
        caret_ = text.Length;
        Host.TextInput = true;
        OnEnd = () => Finish(Button == 1 ? text_ : null);
        UpdateShown();
    }

    private int Lines => multiline_ ? 4 : 1;

    public override void Update()
    {
        if (Qx.Touch.Enable)
        {
            Edit();
        }
        base.Update();
    }

    public override void Delete()
    {
        base.Delete();
        Finish(null);       // taken off the stack without an answer
    }

    protected override void DispOver(Qx.AePlayer ae)
    {
        var height = Lines * LINE_HEIGHT + MARGIN;
        var (left, top) = (-FIELD_WIDTH / 2, height / 2 + 24);
        Qx.Fig.Square.Disp(new Qx.Rect(left - 2, top - height - 2, FIELD_WIDTH + 4, height + 4), BORDER);
        Qx.Fig.Square.Disp(new Qx.Rect(left, top - height, FIELD_WIDTH, height), PAPER);
        Qx.Fig.Square.Disp(new Qx.Rect(left + 12, top - height + 8, FIELD_WIDTH - 24, 3), LINE);
        left += MARGIN;
        top -= (MARGIN + LINE_HEIGHT - FONT_SIZE) / 2;
        var empty = shown_.Length == 0;
        Qx.Text.Disp(empty ? placeholder_ : shown_, left, top, empty ? FAINT : INK, environment_, 1, 1, 0);
        if (Clock.RealTime % (BLINK_SECONDS * 2) < BLINK_SECONDS)
        {
            var (x, line) = FindCaret();
            var middle = top - line * LINE_HEIGHT - FONT_SIZE / 2f;
            Qx.Fig.Square.Disp(new Qx.Rect(left + x, middle - CARET_HEIGHT / 2, 3, CARET_HEIGHT), INK);
        }
    }

    private void Finish(string? text)
    {
        if (open_)
        {
            open_ = false;
            Host.TextInput = false;
            on_closed_(text);
        }
    }

    private void Edit()
    {
        var before = (text_, caret_, Input.Composition);
        Insert(Input.Typed);
        for (var i = 0; i < Input.Keys.Count; i++)
        {
            switch (Input.Keys[i])
            {
                case Key.BACKSPACE when caret_ > 0 && Input.Composition.Length == 0:
                    text_ = text_.Remove(--caret_, 1);
                    break;
                case Key.DELETE when caret_ < text_.Length:
                    text_ = text_.Remove(caret_, 1);
                    break;
                case Key.LEFT:
                    caret_ = Math.Max(caret_ - 1, 0);
                    break;
                case Key.RIGHT:
                    caret_ = Math.Min(caret_ + 1, text_.Length);
                    break;
                case Key.HOME:
                    caret_ = 0;
                    break;
                case Key.END:
                    caret_ = text_.Length;
                    break;
                case Key.PASTE:
                    Insert(Host.Clipboard);
                    break;
                case Key.COPY when !secure_:
                    Host.Clipboard = text_;
                    break;
                case Key.ENTER when Input.Composition.Length == 0:
                    if (multiline_)
                    {
                        Insert("\n");
                    }
                    else
                    {
                        Press(1);
                    }
                    break;
            }
        }
        if (Input.Back)
        {
            Press(0);
        }
        if (before != (text_, caret_, Input.Composition))
        {
            UpdateShown();
        }
    }

    private void Insert(string text)
    {
        text = text.ReplaceLineEndings(multiline_ ? "\n" : " ");
        text = text[..Math.Clamp(max_length_ - text_.Length, 0, text.Length)];
        text_ = text_.Insert(caret_, text);
        caret_ += text.Length;
    }

    private void UpdateShown()
    {
        var text = secure_ ? new string('•', text_.Length) : text_;
        shown_ = text.Insert(caret_, Input.Composition);
    }

    private (float X, int Line) FindCaret()
    {
        float x = 0;
        var line = 0;
        foreach (var character in shown_.AsSpan(0, Math.Min(caret_ + Input.Composition.Length, shown_.Length)))
        {
            if (character == '\n')
            {
                x = 0;
                line++;
            }
            else
            {
                x += environment_.Font!.Get(character, environment_.FontSize).Advance;
            }
        }
        return (x, line);
    }
}
