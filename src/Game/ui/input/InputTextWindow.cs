using System.Numerics;
using Engine;

namespace QxUtil;

/// <summary>A window with one text field over its message area; the second button and Enter accept, the first and Escape cancel. One line scrolls with the caret; several lines wrap.</summary>
public sealed class InputTextWindow : Popup.OneWindow
{
    private const float FIELD_WIDTH = 720;
    private const float TEXT_WIDTH = FIELD_WIDTH - MARGIN * 2;
    private const int FONT_SIZE = 36;
    private const float LINE_HEIGHT = 54;
    private const float MARGIN = 24;
    private const float CARET_HEIGHT = 42;
    private const float CARET_WIDTH = 3;
    private const float BLINK_SECONDS = 0.5f;

    private static readonly Qx.ColorEx PAPER = new(0xFFFDF6FFu);
    private static readonly Qx.ColorEx INK = new(0x2B2622FFu);
    private static readonly Qx.ColorEx FAINT = new(0x2B262270u);
    private static readonly Qx.ColorEx BORDER = new(0xCDBB97FFu);
    private static readonly Qx.ColorEx LINE = new(0x394372FFu);
    private static readonly Qx.ColorEx SELECTED = new(0xC9D3F0FFu);

    private readonly Qx.Text.Environment environment_ = new(FONT_SIZE, Qx.Text.Align.LEFT, -1, 1, false) { SpacingY = LINE_HEIGHT - FONT_SIZE };
    private readonly List<int> breaks_ = [];
    private readonly bool multiline_;
    private readonly bool secure_;
    private readonly int max_length_;
    private readonly string placeholder_;
    private readonly string asked_;
    private readonly string limit_;
    private readonly Qx.Text.Environment left_ = new(26, Qx.Text.Align.LEFT, -1, 1, false);
    private readonly Qx.Text.Environment right_ = new(26, Qx.Text.Align.RIGHT, 1, 1, false);
    private readonly Func<string, bool> check_;
    private readonly Action<string?> on_closed_;
    private string text_;
    private string shown_ = "";
    private int caret_;
    private float caret_x_;         // in the shown text, from its corner
    private int caret_line_;
    private float scroll_x_;        // what of it has left the field
    private int scroll_line_;
    private bool all_;              // all is selected: what comes next takes its place
    private bool open_ = true;

    /// <param name="asked">What the text is for: stands below the field.</param>
    /// <param name="check">Whether the text may be accepted; says itself why not.</param>
    /// <param name="on_closed">Gets the text, or null when the player cancelled.</param>
    public InputTextWindow(
        string asked, string text, int max_length, bool multiline, bool secure, string placeholder, Func<string, bool> check, Action<string?> on_closed)
        : base(UserText.Get(Id.USER_TEXT.INPUT_CAPTION), "", "", null, UserText.BACK, UserText.Get(Id.USER_TEXT.INPUT_ENTER))
    {
        (text_, max_length_, multiline_, secure_, placeholder_, check_, on_closed_) = (text, max_length, multiline, secure, placeholder, check, on_closed);
        asked_ = asked;
        limit_ = GameUtil.Text(Id.USER_TEXT.INPUT_LIMIT, max_length);
        caret_ = text.Length;
        Host.TextInput = true;
        PlaceInput();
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

    /// <summary>A word that is still being composed counts as typed.</summary>
    protected override bool MayEnd(int button)
    {
        if (button == 0)
        {
            return true;
        }
        if (Input.Composition.Length > 0)
        {
            Insert(Input.Composition);
            Host.TextInput = false;     // ends the composition
            Host.TextInput = true;
            UpdateShown();
        }
        return check_(text_);
    }

    protected override void DispOver(Qx.AePlayer ae)
    {
        var height = Lines * LINE_HEIGHT + MARGIN;
        var (left, top) = (-FIELD_WIDTH / 2, height / 2 + 24);
        Qx.Fig.Square.Disp(new Qx.Rect(left - 2, top - height - 2, FIELD_WIDTH + 4, height + 4), BORDER);
        Qx.Fig.Square.Disp(new Qx.Rect(left, top - height, FIELD_WIDTH, height), all_ ? SELECTED : PAPER);
        Qx.Fig.Square.Disp(new Qx.Rect(left + 12, top - height + 8, FIELD_WIDTH - 24, 3), LINE);
        Qx.Text.Disp(asked_, left, top - height - 14, INK, left_);
        Qx.Text.Disp(limit_, -left, top - height - 14, INK, right_);
        left += MARGIN;
        top -= (MARGIN + LINE_HEIGHT - FONT_SIZE) / 2;
        var empty = shown_.Length == 0;
        using var clip = Qx.Clip.To(0, top - (height - MARGIN - LINE_HEIGHT + FONT_SIZE) / 2, TEXT_WIDTH + CARET_WIDTH * 2, height - MARGIN);
        Qx.Text.Disp(empty ? placeholder_ : shown_, left - scroll_x_, top + scroll_line_ * LINE_HEIGHT, empty ? FAINT : INK, environment_, 1, 1, 0);
        if (!all_ && Clock.RealTime % (BLINK_SECONDS * 2) < BLINK_SECONDS)
        {
            var middle = top - (caret_line_ - scroll_line_) * LINE_HEIGHT - FONT_SIZE / 2f;
            Qx.Fig.Square.Disp(new Qx.Rect(left + caret_x_ - scroll_x_, middle - CARET_HEIGHT / 2, CARET_WIDTH, CARET_HEIGHT), INK);
        }
    }

    private void PlaceInput()
    {
        var height = Lines * LINE_HEIGHT + MARGIN;
        var (from, to) = (new Vector2(-FIELD_WIDTH / 2, 24 - height / 2).QxToScreenPos(), new Vector2(FIELD_WIDTH / 2, 24 + height / 2).QxToScreenPos());
        Host.PlaceTextInput(from.X, from.Y, to.X - from.X, to.Y - from.Y);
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
        if (Qx.Touch.Edge(0) && Input.Composition.Length == 0)
        {
            PutCaret(Qx.Touch.X(0), Qx.Touch.Y(0));
        }
        Insert(Input.Typed);
        for (var i = 0; i < Input.Keys.Count; i++)
        {
            var all = all_;
            all_ &= Input.Keys[i] is Key.COPY or Key.PASTE or Key.ENTER;
            switch (Input.Keys[i])
            {
                case Key.SELECT_ALL:
                    all_ = text_.Length > 0;
                    break;
                case Key.BACKSPACE or Key.DELETE when all:
                    (text_, caret_) = ("", 0);
                    break;
                case Key.CUT when !secure_ && all:
                    Host.Clipboard = text_;
                    (text_, caret_) = ("", 0);
                    break;
                case Key.BACKSPACE when caret_ > 0 && Input.Composition.Length == 0:
                    var end = caret_;
                    caret_ = Before(caret_);
                    text_ = text_.Remove(caret_, end - caret_);
                    break;
                case Key.DELETE when caret_ < text_.Length:
                    text_ = text_.Remove(caret_, After(caret_) - caret_);
                    break;
                case Key.LEFT:
                    caret_ = all ? 0 : Before(caret_);
                    break;
                case Key.RIGHT:
                    caret_ = all ? text_.Length : After(caret_);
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
        if (text.Length == 0)
        {
            return;
        }
        if (all_)
        {
            (text_, caret_, all_) = ("", 0, false);
        }
        text = TextCheck.Clean(text.ReplaceLineEndings(multiline_ ? "\n" : " "));        // a paste brings anything
        var room = Math.Clamp(max_length_ - text_.Length, 0, text.Length);
        text = text[..(room > 0 && char.IsHighSurrogate(text[room - 1]) ? room - 1 : room)];
        text_ = text_.Insert(caret_, text);
        caret_ += text.Length;
    }

    /// <summary>To the gap between two characters that is nearest to a tap into the field.</summary>
    private void PutCaret(float x, float y)
    {
        var height = Lines * LINE_HEIGHT + MARGIN;
        var (left, top) = (MARGIN - FIELD_WIDTH / 2, height / 2 + 24);
        if (MathF.Abs(x) > FIELD_WIDTH / 2 || y > top || y < top - height)
        {
            return;
        }
        all_ = false;
        var line = scroll_line_ + (int)Math.Clamp((top - MARGIN / 2 - y) / LINE_HEIGHT, 0, Lines - 1);
        var text = secure_ ? new string('•', text_.Length) : text_;
        var nearest = float.MaxValue;
        for (var i = 0; ; i = After(i))
        {
            var (place_x, place_line) = Place(text, i);
            var distance = MathF.Abs(left + place_x - scroll_x_ - x) + Math.Abs(place_line - line) * FIELD_WIDTH * 2;
            if (distance < nearest)
            {
                (nearest, caret_) = (distance, i);
            }
            if (i == text_.Length)
            {
                return;
            }
        }
    }

    /// <summary>The place one character further back; an emoji takes two.</summary>
    private int Before(int place) => Math.Max(place - (place > 1 && char.IsLowSurrogate(text_[place - 1]) ? 2 : 1), 0);

    private int After(int place) => Math.Min(place + (place + 1 < text_.Length && char.IsHighSurrogate(text_[place]) ? 2 : 1), text_.Length);

    private void UpdateShown()
    {
        var text = secure_ ? new string('•', text_.Length) : text_;
        shown_ = text.Insert(caret_, Input.Composition);
        var caret = caret_ + Input.Composition.Length;
        breaks_.Clear();
        if (multiline_)
        {
            Qx.Text.FindBreaks(shown_, environment_, TEXT_WIDTH, breaks_);
        }
        (caret_x_, caret_line_) = Place(shown_, caret);
        for (var i = breaks_.Count - 1; i >= 0; i--)
        {
            shown_ = shown_.Insert(breaks_[i], "\n");
        }
        scroll_x_ = multiline_ ? 0 : Math.Clamp(scroll_x_, Math.Max(caret_x_ - TEXT_WIDTH, 0), caret_x_);
        scroll_line_ = Math.Clamp(scroll_line_, Math.Max(caret_line_ - Lines + 1, 0), caret_line_);
    }

    /// <summary>Where the gap before a character stands, from the text's corner.</summary>
    private (float X, int Line) Place(string text, int index)
    {
        var (x, line) = (0f, 0);
        for (var i = 0; i < index; i++)
        {
            if (text[i] == '\n' || breaks_.Contains(i))
            {
                x = 0;
                line++;
            }
            x += text[i] == '\n' ? 0 : environment_.Font!.Get(text[i], FONT_SIZE).Advance;
        }
        return breaks_.Contains(index) ? (0, line + 1) : (x, line);
    }
}
