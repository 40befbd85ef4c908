using System.Numerics;
using Engine;
using Qx;

namespace QxUtil;

/// <summary>A node's place below its parent, to be put back later.</summary>
public record struct TransformValue(Vector3 Pos, Quaternion Rot, Vector3 Scale);

public static partial class ExtensionMethod
{
    /// <summary>Device pixels to virtual units.</summary>
    public static Vector2 ScreenToQxPos(this Vector2 point)
    {
        Graphic.ChangePositionOrginalToVirtual(ref point.X, ref point.Y);
        return point;
    }

    public static Vector2 ScreenToQxPos(this Vector3 point) => new Vector2(point.X, point.Y).ScreenToQxPos();

    /// <summary>Virtual units to device pixels.</summary>
    public static Vector2 QxToScreenPos(this Vector2 point)
    {
        Graphic.ChangePositionVirtualToOrginal(ref point.X, ref point.Y);
        return point;
    }

    public static Vector2 QxToScreenPos(this Vector3 point) => new Vector2(point.X, point.Y).QxToScreenPos();

    public static bool IsNull(this Node? node) => node is not { Alive: true };

    public static void SetLayerAll(this Node node, int layer) => node.SetLayer(layer);

    /// <summary>Hangs the node under another one, at its origin; without one at the top level of the scene.</summary>
    public static void SetParentOrigin(this Node? go, Node? parent)
    {
        if (go is not { Alive: true })
        {
            return;
        }
        if (parent is not { Alive: true })
        {
            go.SetParent(null);
            return;
        }
        go.SetParent(parent);
        go.Position = Vector3.Zero;
    }

    public static void RemoveClone(this Node node) => node.Name = node.Name.Replace("(Clone)", "");

    public static TransformValue CopyValue(this Node node) => new(node.Position, node.Rotation, node.Scale);

    public static void SetValue(this Node node, TransformValue value) => (node.Position, node.Rotation, node.Scale) = (value.Pos, value.Rot, value.Scale);

    /// <summary>Makes the plane z = 0 of a scene's camera coincide with the virtual screen, from now on and in every window.</summary>
    public static void Resize(this Camera camera) => (camera.Node.Get<GameCamera>() ?? camera.Node.Add<GameCamera>()).ShowScreen();
}
