namespace Content.Figures;

public enum Hand { LOOSE, GRIP, OPEN, HIP }

/// <summary>Directions of upper arm and forearm in degrees: 0 hangs down, 90 points away from the body, 180 up, negative across it.</summary>
public readonly record struct Arm(float Upper, float Fore, Hand Hand, bool BeforeFace = false)
{
    public static Arm Named(string name) => name switch
    {
        "raise" => new(118, 168, Hand.GRIP),
        "hold" => new(24, 128, Hand.GRIP),
        "low" => new(26, 46, Hand.GRIP),
        "present" => new(12, -112, Hand.GRIP, true),
        "chest" => new(22, -78, Hand.GRIP),
        "shoulder" => new(14, 164, Hand.GRIP),
        "carry" => new(31, -58, Hand.GRIP),
        "offer" => new(26, 96, Hand.OPEN),
        "greet" => new(34, 158, Hand.OPEN),
        "hip" => new(46, -46, Hand.HIP),
        "cheek" => new(10, -157, Hand.LOOSE, true),
        "spread" => new(64, 84, Hand.OPEN),
        "heart" => new(16, -104, Hand.LOOSE),
        "rest" => new(11, 6, Hand.LOOSE),
        _ => throw new InvalidOperationException($"no arm is held like {name}"),
    };
}

/// <summary>A stance: the arm on the left of the picture (it holds the weapon), the other one, and how the body leans.</summary>
public readonly record struct Pose(Arm Weapon, Arm Free, float Lean = 0, float Tilt = 0, float Turn = 8, float Stride = 10, float WeaponAngle = 0)
{
    public static Pose Named(string name, int seed)
    {
        var words = name.Split(' ');
        var side = seed % 2 == 0 ? 1 : -1;
        return new(Arm.Named(words[0]), Arm.Named(words.Length > 1 ? words[1] : "rest"), side * 2.5f, -side * (3 + seed % 4), side * (7 + seed % 4), 9 + seed % 3 * 3);
    }
}

/// <summary>Proportions, in the units of the head (its height is about 260).</summary>
public sealed record Build(
    float Neck, float NeckY, float ShoulderX, float ShoulderY, float Chest, float WaistY, float Waist, float HipY, float Hip,
    float KneeY, float AnkleY, float Upper, float Fore, float Limb, float Leg, float Hand)
{
    public float Small => Limb / 46;

    private static readonly Build WOMAN = new(24, 132, 81, 171, 75, 328, 57, 424, 87, 746, 1040, 158, 142, 42, 62, 1);
    private static readonly Build MAN = new(35, 142, 110, 184, 102, 358, 78, 444, 90, 790, 1100, 182, 162, 54, 72, 1.2f);
    private static readonly Build CHILD = new(21, 120, 63, 154, 61, 270, 53, 336, 69, 500, 652, 108, 98, 37, 54, .86f);
    private static readonly Build CHIBI = new(17, 116, 46, 136, 48, 200, 46, 238, 56, 292, 336, 56, 46, 31, 42, .72f);

    public static Build Of(Character who) => who.age == Age.CHILD ? CHILD : who.sex == Sex.M ? who.look.stature > 1.1f ? MAN with { ShoulderX = 124, Chest = 118, Waist = 94, Limb = 64, Neck = 40 } : MAN : WOMAN;
    public static Build Battle(Character who) => who.look.stature > 1.1f ? CHIBI with { ShoulderX = 54, Chest = 56, Waist = 53, Limb = 36 } : CHIBI;
}
