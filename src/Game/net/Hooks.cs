namespace Network;

/// <summary>A window that a request has opened; polled.</summary>
public interface IWindow
{
    bool Done { get; }

    /// <summary>The second button was chosen.</summary>
    bool Result { get; }
}

/// <summary>What requests need of the parts built on top of them; the start of the program fills it in.</summary>
public static class Hooks
{
    public delegate IWindow OpenWindowFunc(string caption, string text, string button1, string? button2);

    public static OpenWindowFunc OpenWindow { get; set; } = (caption, text, _, _) => throw new InvalidOperationException($"No window kit to show \"{caption}: {text}\"");

    /// <summary>Assets are being loaded.</summary>
    public static Func<bool> Loading { get; set; } = () => false;

    public static Action<float> StopMusic { get; set; } = _ => { };
}
