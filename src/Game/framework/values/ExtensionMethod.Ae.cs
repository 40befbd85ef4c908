using System.Numerics;
using Qx;

namespace QxUtil;

public static partial class ExtensionMethod
{
    /// <summary>Which of these layers is tapped, by its place in the list; -1 for none.</summary>
    public static int FindTap(this Qx.AePlayer ae, int[] layers)
    {
        for (var i = 0; i < layers.Length; i++)
        {
            if (ae[layers[i]].Tap)
            {
                return i;
            }
        }
        return -1;
    }

    /// <summary>Which of these entries has its layer tapped, by its place in the list; -1 for none.</summary>
    public static int FindTap<T>(this AePlayer ae, T[] entries, Func<T, int> layer)
    {
        for (var i = 0; i < entries.Length; i++)
        {
            if (ae[layer(entries[i])].Tap)
            {
                return i;
            }
        }
        return -1;
    }

    /// <summary>Begins to play while it springs up out of nothing, as what is dealt out one by one.</summary>
    public static void SpringUp(this AePlayer ae)
    {
        const float SECONDS = 0.3f;

        ae.Play();
        Engine.Tween.Start(0, 1, SECONDS, Engine.Tween.OutQuad, alpha => ae.Alpha = alpha);
        Engine.Tween.Start(0.8f, 1, SECONDS, Engine.Tween.OutElastic, scale => ae.Scale = new(scale));
    }

    public static void SafeDelete(this AePlayer? ae) => ae?.Delete();

    public static void SafeDelete(this AePlayer?[]? aes) => Array.ForEach(aes ?? [], SafeDelete);

    public static void SafeDelete(this Atlas? atlas) => atlas?.Delete();

    public static void SafeDelete(this Atlas?[]? atlases) => Array.ForEach(atlases ?? [], SafeDelete);

    public static void SafeDelete(this ISafeDelete? item) => item?.Delete();

    public static void SafeDelete(this ISafeDelete?[]? items) => Array.ForEach(items ?? [], SafeDelete);

    /// <summary>Shows or hides every layer, and with <paramref name="child"/> those of the players in it too.</summary>
    public static void VisibleReset(this AePlayer ae, bool visible, bool child)
    {
        for (var i = 0; i < ae.Length; i++)
        {
            ae[i].Visible = visible;
            if (child)
            {
                ae[i].AePlayer?.VisibleReset(visible, child: false);
            }
        }
    }

    /// <summary>The box around the player's own place and all its layers as they were last drawn.</summary>
    public static Vector2 GetSize(this AePlayer ae)
    {
        var min = new Vector2(ae.X, ae.Y);
        var max = min;
        for (var i = 0; i < ae.Length; i++)
        {
            var corner = new Vector2(ae[i].X, ae[i].Y);
            var other = corner + new Vector2(ae[i].W, ae[i].H);
            min = Vector2.Min(min, Vector2.Min(corner, other));
            max = Vector2.Max(max, Vector2.Max(corner, other));
        }
        return max - min;
    }

    /// <summary>Plays one section and calls back once at its end. The player's owner goes on stepping it.</summary>
    public static Qx.Task Play(this AePlayer ae, string marker, Action? end_act) => ae.Play(ae.GetMarkerNo(marker), end_act);

    public static Qx.Task Play(this AePlayer ae, int marker, Action? end_act)
    {
        ae.Play(marker, -1);
        return Qx.Task.Create(() =>
        {
            if (ae.EndFrame)
            {
                Qx.Task.ClearSelf();
                end_act?.Invoke();
            }
            else if (!ae.Active)
            {
                Qx.Task.ClearSelf();        // stopped before its end
            }
        }, Priority.QX_SCENE_MAIN);
    }
}
