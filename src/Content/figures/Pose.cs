namespace Content.Figures;

/// <summary>
/// FIST holds a haft, PINCH a small thing, PALM carries from below; OPEN shows its inside, POINT one finger, JOIN helps the other hand, two HUG what lies before the body.
/// The others lie somewhere on the body (<see cref="Body.PlaceOf"/>), whatever its build.
/// </summary>
public enum Hand { LOOSE, FIST, PINCH, PALM, OPEN, POINT, HIP, JOIN, HUG, FOLD, CROSS, BELLY, LAP, PILLOW, WHISPER }

/// <summary>
/// Directions of upper arm and forearm in degrees: 0 hangs down, 90 points away from the body, 180 up, negative across it.
/// Aim is where a long thing in the hand points: 0 up, positive over the head. A hand that comes Near is larger, and its forearm seems shorter.
/// </summary>
public readonly record struct Arm(float Upper, float Fore, Hand Hand, float Aim = 0, bool BeforeFace = false, float Near = 1)
{
    public bool IsEmpty => Hand is Hand.LOOSE or >= Hand.FOLD;
    /// <summary>What the hand holds lies before the body.</summary>
    public bool Across => Fore < 0 || (Aim > 45 && Fore < 90);

    public static Arm Named(string name) => name switch
    {
        // with a weapon
        "raise" => new(112, 196, Hand.FIST, 66),
        "plant" => new(18, 147, Hand.FIST, -9),
        "light" => new(10, 162, Hand.FIST, 13),
        "trail" => new(30, 14, Hand.FIST, -118),
        "guard" => new(24, -80, Hand.FIST, -36),
        "cross" => new(26, 16, Hand.FIST, 50, Near: 1.15f),
        "shoulder" => new(34, -172, Hand.FIST, -16, Near: 1.2f),
        "lift" => new(50, 172, Hand.PINCH, -10),
        "show" => new(12, 142, Hand.PINCH, -16),
        "bear" => new(18, 126, Hand.PALM, Near: 1.2f),
        "give" => new(26, 112, Hand.PINCH, -16, Near: 1.2f),
        "hug" => new(0, 0, Hand.HUG),
        "join" => new(20, -60, Hand.JOIN),
        // free
        "catch" => new(8, 142, Hand.PALM, Near: 1.25f),
        "toward" => new(6, 156, Hand.OPEN, BeforeFace: true, Near: 1.6f),
        "offer" => new(18, 112, Hand.OPEN, Near: 1.3f),
        "greet" => new(26, 168, Hand.OPEN, Near: 1.1f),
        "reach" => new(56, 172, Hand.OPEN),
        "sweep" => new(44, 66, Hand.OPEN, Near: 1.25f),
        "hip" => new(44, -48, Hand.HIP),
        "cheek" => new(50, -147, Hand.POINT, BeforeFace: true),
        "point" => new(22, 170, Hand.POINT),
        "there" => new(38, 128, Hand.POINT, Near: 1.1f),
        "heart" => new(18, -112, Hand.LOOSE),
        "fist" => new(24, 166, Hand.FIST, Near: 1.1f),
        "rest" => new(12, 5, Hand.LOOSE),
        "fold" => new(0, 0, Hand.FOLD),
        "crossed" => new(0, 0, Hand.CROSS),
        "belly" => new(0, 0, Hand.BELLY),
        "lap" => new(0, 0, Hand.LAP),
        "pillow" => new(0, 0, Hand.PILLOW, BeforeFace: true),
        "whisper" => new(0, 0, Hand.WHISPER, BeforeFace: true),
        _ => throw new InvalidOperationException($"no arm is held like {name}"),
    };
}

/// <summary>
/// A stance. All angles are degrees; to the right of the picture is positive. Chest and Face turn away from us, Lean moves the head before the hips,
/// Shoulders and Hips tilt (the right end down), Nod lowers the face, Wind lifts hair and cloth.
/// </summary>
public sealed record Pose(Arm Weapon, Arm Free)
{
    public float Chest { get; init; }
    public float Face { get; init; }
    public float Tilt { get; init; }
    public float Nod { get; init; }
    public float Lean { get; init; }
    public float Shoulders { get; init; }
    public float Hips { get; init; }
    public float Stride { get; init; } = 10;
    public float Wind { get; init; }
    /// <summary>The legs lie before the body: only the lap is seen of them.</summary>
    public bool Sits { get; init; }
    /// <summary>How far the head has sunk between the shoulders.</summary>
    public float Sunk { get; init; }
    /// <summary>We see the back.</summary>
    public bool Behind { get; init; }
    /// <summary>How the picture of a card is tilted.</summary>
    public float Roll { get; init; }

    /// <summary>Without anything in the hands, for talking: the same body, but quieter.</summary>
    public Pose Talking => this with
    {
        Weapon = Arm.Named("rest"),
        Free = Free.Hand is Hand.HIP ? Free : Arm.Named("rest"),
        Lean = Lean * .3f,
        Wind = Wind * .4f,
        Shoulders = Shoulders * .7f,
    };

    /// <summary>Two words for the arms, and one for the line of the body.</summary>
    public static Pose Named(string name)
    {
        var words = name.Split(' ');
        var pose = new Pose(Arm.Named(words[0]), Arm.Named(words[1]));
        return words[2] switch
        {
            "calm" => pose with { Chest = 10, Face = -12, Tilt = 4, Lean = 2, Shoulders = 3, Hips = -4, Wind = -6 },
            "proud" => pose with { Chest = -14, Face = 14, Tilt = -4, Nod = -5, Lean = -5, Shoulders = 5, Hips = -7, Wind = 10 },
            "shy" => pose with { Chest = 12, Face = 16, Tilt = 8, Nod = 7, Lean = 3, Shoulders = 4, Hips = -5, Wind = 6 },
            "merry" => pose with { Chest = -12, Face = -14, Tilt = -9, Nod = -3, Lean = -7, Shoulders = -6, Hips = 7, Stride = 14, Wind = 14 },
            "lunge" => pose with { Chest = -20, Face = -17, Tilt = -6, Nod = 5, Lean = -15, Shoulders = -9, Hips = 6, Stride = 20, Wind = 44, Roll = -9 },
            "leap" => pose with { Chest = 16, Face = 15, Tilt = 9, Nod = -6, Lean = 13, Shoulders = 10, Hips = -8, Stride = 20, Wind = -46, Roll = 8 },
            "turn" => pose with { Chest = 24, Face = -20, Tilt = -5, Nod = 2, Lean = 8, Shoulders = 6, Hips = -6, Wind = 30, Roll = 6 },
            "sway" => pose with { Chest = -18, Face = 18, Tilt = 7, Nod = 3, Lean = -9, Shoulders = 7, Hips = -9, Wind = -30, Roll = -6 },
            "glance" => pose with { Chest = 27, Face = -13, Tilt = -9, Nod = 3, Lean = 5, Shoulders = 9, Hips = -7, Wind = 24, Roll = 5 },
            "doze" => pose with { Chest = 8, Face = 15, Tilt = 15, Nod = 10, Lean = 6, Shoulders = 7, Hips = -4, Wind = -14 },
            "peek" => pose with { Chest = -16, Face = -9, Tilt = 12, Nod = 4, Lean = -11, Shoulders = 9, Hips = -6, Wind = 16, Roll = -6 },
            _ => throw new InvalidOperationException($"no body stands {words[2]}"),
        };
    }
}

/// <summary>Proportions, in the units of the head (its height is about 260, times Head).</summary>
public sealed record Build(
    float Neck, float NeckY, float ShoulderX, float ShoulderY, float Chest, float WaistY, float Waist, float HipY, float Hip,
    float KneeY, float AnkleY, float Upper, float Fore, float Limb, float Leg, float Hand, float Head = 1)
{
    public float Small => Limb / 46;

    public Build Held(Pose pose) => pose.Sunk == 0 ? this : this with
    {
        NeckY = NeckY - pose.Sunk,
        ShoulderY = ShoulderY - pose.Sunk,
        WaistY = WaistY - pose.Sunk,
        HipY = HipY - pose.Sunk,
        KneeY = KneeY - pose.Sunk,
        AnkleY = AnkleY - pose.Sunk,
    };

    private static readonly Build WOMAN = new(24, 132, 83, 171, 75, 328, 57, 424, 87, 722, 990, 160, 142, 42, 62, 1.16f, .88f);
    private static readonly Build MAN = new(36, 136, 116, 182, 104, 358, 80, 444, 92, 744, 1020, 184, 162, 56, 80, 1.42f, .87f);
    private static readonly Build CHILD = new(21, 120, 63, 154, 61, 270, 53, 336, 69, 500, 652, 108, 98, 37, 54, .95f);
    private static readonly Build CHIBI = new(17, 116, 46, 136, 48, 200, 46, 238, 56, 292, 336, 56, 46, 31, 42, .72f);

    public static Build Of(Character who) => who.age == Age.CHILD ? CHILD : who.sex == Sex.M ? who.look.stature > 1.1f ? MAN with { ShoulderX = 128, Chest = 120, Waist = 96, Limb = 66, Neck = 42 } : MAN : WOMAN;
    public static Build Battle(Character who) => who.look.stature > 1.1f ? CHIBI with { ShoulderX = 54, Chest = 56, Waist = 53, Limb = 36 } : CHIBI;
}
