using System.Reflection;

namespace Tests;

/// <summary>
/// The way past whatever window is open: a question, a guide, a celebration, a report. All drivers ask here. New dialogs need nothing, because
/// layouts give the same names to what closes.
/// </summary>
public sealed class WayOut(LiveGame game)
{
    /// <summary>The first of them that can be touched; an explanation shows its button behind the last page.</summary>
    private static readonly string[] NAMES =
        ["CloseButton", "CancelButton", "ButtonCancel", "BackButton", "Button1", "Button22", "OkButton", "ButtonOk", "ButtonCenter", "Button", "ArrowR"];

    /// <summary>Where any tap ends a celebration; beside a window, below and above it.</summary>
    private static readonly (float X, float Y)[] PLACES = [(0, -300), (-940, -520), (0, 520)];

    private int tries_;

    /// <summary>One touch to the topmost window; there is none, and nothing happens.</summary>
    /// <param name="agree">Questions are answered by their last button, which says yes, instead of the first.</param>
    public void Touch(bool agree = false)
    {
        switch (Popup.System.Top)
        {
            case Popup.OneWindow window:
                game.Tap($"SysWindow_0{window.Buttons.Count}", $"Button{(agree ? window.Buttons.Count : 1)}");
                break;
            case DialogWebView:
                game.Tap("WebViewTitle", "BackButton");
                break;
            case DialogBase dialog when Find(dialog) is { } layer:
                game.Host.Tap(layer.X + layer.W / 2, layer.Y + layer.H / 2);
                break;
            case not null:
                var (x, y) = PLACES[tries_++ % PLACES.Length];
                game.Host.Tap(x, y);
                break;
        }
    }

    private static Qx.AeLayer? Find(DialogBase dialog)
    {
        var players = Parts<Qx.AePlayer>(dialog).Where(static player => player is { Ready: true, Active: true }).ToArray();
        return NAMES.SelectMany(name => players.Where(player => player.CheckLayerName(name)).Select(player => player[name]))
            .FirstOrDefault(static layer => layer is { Active: true, Visible: true, W: > 0 });
    }

    /// <summary>The animations and lists that a dialog or a screen consists of are its own business, so nobody else offers them.</summary>
    internal static IEnumerable<T> Parts<T>(object owner)
    {
        for (var type = owner.GetType(); type != null; type = type.BaseType)
        {
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic))
            {
                if (field.GetValue(owner) is T part)
                {
                    yield return part;
                }
            }
        }
    }
}
