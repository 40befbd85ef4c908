using System.Numerics;

namespace Engine;

/// <summary>One figure of joints: steps its motions every frame. A <see cref="SkeletonRenderer"/> on the same node draws it.</summary>
public sealed class SkeletonAnimation : Component
{
    private readonly Bone[] bones_;

    public SkeletonAnimation(SkeletonData data)
    {
        Data = data;
        State = new AnimationState(data);
        bones_ = [.. data.Bones.Select(static bone => new Bone(bone))];
        Pose();
    }

    public SkeletonData Data { get; }

    public AnimationState State { get; }

    /// <summary>In the order of the file, parents first.</summary>
    public IReadOnlyList<Bone> Bones => bones_;

    /// <summary>0xRRGGBBAA, over all parts.</summary>
    public uint Color { get; set; } = uint.MaxValue;

    /// <summary>-1 mirrors the figure.</summary>
    public float ScaleX { get; set; } = 1;

    public float ScaleY { get; set; } = 1;

    /// <summary>Follows real time instead of the game's.</summary>
    public bool UnscaledTime { get; set; }

    /// <summary>The box around all parts that are seen, as they stand: left bottom corner and size, seen from the node.</summary>
    public (float X, float Y, float Width, float Height) Bounds => GetBounds(null);

    /// <summary>The same around the parts on joints whose names begin so, seen or not; empty without any.</summary>
    public (float X, float Y, float Width, float Height) BoundsOf(string beginning) => GetBounds(beginning);

    /// <summary>Steps the figure by hand; 0 seconds show at once what was set.</summary>
    public void Step(float seconds)
    {
        State.Step(seconds);
        Pose();
    }

    internal float AlphaOf(int bone) => bones_[bone].Alpha;

    /// <summary>0 to 3 from the left bottom one counter-clockwise.</summary>
    internal Vector2 Corner(in SkeletonData.Part part, int corner)
    {
        var x = part.X + part.W * (corner is 1 or 2 ? 0.5f : -0.5f);
        var y = part.Y + part.H * (corner is 2 or 3 ? 0.5f : -0.5f);
        return Vector2.Transform(new Vector2(x, y), bones_[part.Bone].Matrix) * new Vector2(ScaleX, ScaleY);
    }

    protected override void Update() => Step(UnscaledTime ? Clock.UnscaledDeltaTime : Clock.DeltaTime);

    private (float X, float Y, float Width, float Height) GetBounds(string? beginning)
    {
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (ref readonly var part in Data.Parts.AsSpan())
        {
            if (beginning == null ? AlphaOf(part.Bone) <= 0 : !bones_[part.Bone].Name.StartsWith(beginning, StringComparison.Ordinal))
            {
                continue;
            }
            for (var corner = 0; corner < 4; corner++)
            {
                var point = Corner(part, corner);
                (min, max) = (Vector2.Min(min, point), Vector2.Max(max, point));
            }
        }
        return max.X < min.X ? default : (min.X, min.Y, max.X - min.X, max.Y - min.Y);
    }

    private void Pose()
    {
        for (var i = 0; i < bones_.Length; i++)
        {
            var bone = bones_[i];
            (bone.X, bone.Y, bone.Turn, bone.ScaleX, bone.ScaleY, bone.Alpha) = (Data.Bones[i].X, Data.Bones[i].Y, 0, 1, 1, Data.Bones[i].Alpha);
        }
        State.Apply(bones_);
        for (var i = 0; i < bones_.Length; i++)
        {
            var bone = bones_[i];
            bone.Alpha = Math.Clamp(bone.Alpha, 0, 1);
            var matrix = Matrix3x2.CreateScale(bone.ScaleX, bone.ScaleY) * Matrix3x2.CreateRotation(bone.Turn * MathF.PI / 180) * Matrix3x2.CreateTranslation(bone.X, bone.Y);
            if (Data.Bones[i].Parent is var parent and >= 0)
            {
                matrix *= bones_[parent].Matrix;
                bone.Alpha *= bones_[parent].Alpha;
            }
            bone.Matrix = matrix;
        }
    }
}
