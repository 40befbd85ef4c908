using System.Numerics;

namespace Engine;

/// <summary>A joint of one figure as it stands now.</summary>
public sealed class Bone
{
    internal float X;
    internal float Y;
    internal float Turn;
    internal float ScaleX;
    internal float ScaleY;
    internal float Alpha;

    internal Bone(in SkeletonData.BoneData data) => (Name, Rest) = (data.Name, data.Alpha);

    public string Name { get; }

    internal float Rest { get; }        // the alpha while no motion says otherwise

    /// <summary>From the bone to the figure's own node.</summary>
    public Matrix3x2 Matrix { get; internal set; } = Matrix3x2.Identity;

    /// <summary>The joint, seen from the figure's own node.</summary>
    public Vector2 Place => Matrix.Translation;
}
