using System.Collections;
using Engine;

namespace Utility;

/// <summary>Replaces the default font by a packaged one; a missing one gives the default font back.</summary>
public static class FontManager
{
    private static bool loading_;

    public static bool Loading => loading_;

    public static void LoadAsync(string path)
    {
        loading_ = true;
        Routines.Start(Load(path));
    }

    private static IEnumerator Load(string path)
    {
        var read = Resources.ReadAsync(path);
        yield return new Until(() => read.Done);
        Qx.Text.Font = read.Result == null ? null : new Font(read.Result);
        loading_ = false;
    }
}
