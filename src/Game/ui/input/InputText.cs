namespace QxUtil;

/// <summary>
/// The game's text entry: a screen opens it and is called back with the text. While it is open the screen sees no touch, so it needs no
/// state of its own; who goes back changes nothing. A desktop has no on-screen keyboard, so the entry window is always ours.
/// </summary>
public static class InputText
{
    /// <summary>Longest text in 16-bit units.</summary>
    public static int MaxLength { get; private set; } = 15;

    public static bool IsOpen { get; private set; }

    /// <param name="max_length">Zero or less keeps the last limit.</param>
    /// <param name="accepted">Gets a text that passed all checks, without the space around it; "#", which starts markup, became "＃".</param>
    /// <param name="rejected">Says with a window of its own why that text can't be taken. Without it the entry says so. The entry stays open either way, with what was typed.</param>
    /// <param name="secure">Shows dots in place of the characters.</param>
    /// <param name="asked">What the text is for.</param>
    public static void Open(
        string text, int max_length, Action<string> accepted, Action<string>? rejected = null, TextType type = TextType.None,
        bool multiline = false, bool secure = false, string placeholder = "", string asked = "")
    {
        if (max_length > 0)
        {
            MaxLength = max_length;
        }
        IsOpen = true;
        _ = new InputTextWindow(asked, text, MaxLength, multiline, secure, placeholder, Check, OnClosed);

        bool Check(string typed)
        {
            if (TextCheck.SurrogateCheck(typed) && TextCheck.IsReadable(typed.Replace("\n", "")) && TextCheck.TextTypeCheck(TextCheck.Plain(typed, type), type))
            {
                return true;
            }
            (rejected ?? Refuse)(typed);
            return false;
        }

        void OnClosed(string? typed)
        {
            IsOpen = false;
            if (typed != null)
            {
                var text = TextCheck.ReplaceSymbol(TextCheck.Plain(typed.Trim(), type));
                accepted(text[..Math.Min(text.Length, MaxLength)]);     // "⑩" has become "10"
            }
        }
    }

    private static void Refuse(string text) => Popup.OkWindow.Create(UserText.ERROR_CAPTION, UserText.Get(Id.USER_TEXT.INPUT_REFUSED), null);
}
