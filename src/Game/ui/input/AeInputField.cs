namespace QxUtil;

/// <summary>Enters a text for a layer of an animation and shows it there.</summary>
public static class AeInputField
{
    public static void Open(
        Qx.AeLayer text_layer, int max_length, Action<string>? accepted = null, TextType type = TextType.None, bool multiline = false,
        bool secure = false, string placeholder = "")
        => InputText.Open(text_layer.String, max_length, text =>
        {
            text_layer.String = text;
            accepted?.Invoke(text);
        }, null, type, multiline, secure, placeholder);
}
