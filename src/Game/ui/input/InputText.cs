namespace QxUtil;

/// <summary>
/// The game's text entry: opened by a screen, then asked once a frame until it is done, cancelled or rejected. A desktop has no
/// on-screen keyboard, so the entry window is always ours.
/// </summary>
public sealed class InputText
{
    private static InputText? s_instance_;

    private TextType text_type_;

    public static InputText Instance => s_instance_ ??= new InputText();

    public string Text { get; private set; } = "";

    /// <summary>Longest text in 16-bit units.</summary>
    public int MaxLength { get; private set; } = 15;

    public bool IsOpen { get; private set; }

    public bool IsCancel { get; private set; }

    /// <summary>The text was rejected.</summary>
    public bool IsError { get; private set; }

    public bool IsEmpty => string.IsNullOrEmpty(Text);

    /// <param name="max_length">Zero or less keeps the last limit.</param>
    /// <param name="secure">Shows dots in place of the characters.</param>
    public void Open(string default_text, int max_length, TextType texttype = TextType.None, bool multiline = false, bool secure = false, string placeholder = "")
    {
        Text = default_text ?? "";
        IsCancel = false;
        IsError = false;
        text_type_ = texttype;
        if (max_length > 0)
        {
            MaxLength = max_length;
        }
        IsOpen = true;
        _ = new InputTextWindow(Text, MaxLength, multiline, secure, placeholder, OnClosed);
    }

    /// <summary>True in the frame in which an accepted text is there.</summary>
    public bool IsDone()
    {
        if (IsError || IsCancel || IsOpen)
        {
            return false;
        }
        if (!TextCheck.SurrogateCheck(Text))
        {
            IsError = true;
            Text = "";
        }
        if (!TextCheck.TextTypeCheck(Text, text_type_))
        {
            IsError = true;
            Text = "";
            return false;
        }
        Text = TextCheck.ReplaceSymbol(Text);
        Text = Text.Length > MaxLength ? Text[..MaxLength] : Text;
        return true;
    }

    public void Clear() => Text = "";

    public void Delete()
    {
        Text = "";
        s_instance_ = null;
    }

    private void OnClosed(string? text)
    {
        IsOpen = false;
        IsCancel = text == null;
        Text = text ?? Text;
    }
}
