namespace QxUtil;

/// <summary>Enters a text for a layer of an animation and shows it there.</summary>
public sealed class AeInputField
{
    private static AeInputField? instance_;

    private Qx.AeLayer? text_layer_;
    private Qx.Task? task_;

    public static AeInputField Instance => instance_ ??= new AeInputField();

    public bool Done { get; private set; }

    public bool IsError { get; private set; }

    public bool IsActive { get; private set; }

    public string Text { get; private set; } = "";

    public void Open(
        string default_text, Qx.AeLayer text_layer, int max_length, TextType texttype = TextType.None, bool multiline = false, bool secure = false,
        string placeholder = "")
    {
        (Text, Done, IsError, IsActive) = (default_text, false, false, true);
        text_layer_ = text_layer as Qx.AeLayerText;
        InputText.Instance.Open(default_text, max_length, texttype, multiline, secure, placeholder);
        task_ ??= Qx.Task.Create(Update, Qx.Priority.QX_SCENE_MAIN);
    }

    private void Update()
    {
        var input = InputText.Instance;
        if (input.IsOpen)
        {
            return;
        }
        task_?.Clear();
        task_ = null;
        IsActive = false;
        Done = input.IsDone() && !input.IsError || input.IsCancel;
        IsError = input.IsError;
        Text = input.Text;
        if (Done && text_layer_ != null)
        {
            text_layer_.String = Text;
        }
    }
}
