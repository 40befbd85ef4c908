namespace Content.Figures;

/// <summary>How people and blots move. Figures look to the right: forward is +x, leaning forward turns clockwise.</summary>
internal static class Motions
{
    public static List<Motion> OfPeople(List<Living.Joint> joints)
    {
        var motions = OfPeople();
        foreach (var motion in motions)
        {
            if (motion.Name is "attack" or "skill1" or "skill2" or "special")
            {
                motion.Alpha("fierce", 0, 1);
            }
            else if (motion.Name is "damage" or "stagger" or "down")
            {
                motion.Alpha("hurt", 0, 1);
            }
            else if (motion.Name is "win")
            {
                motion.Alpha("glad", 0, 1);
            }
            else if (motion.Name is "rest" or "beaten")
            {
                motion.Alpha(Figure.LAP, 0, 1).Alpha("skirt", 0, 0).Alpha("leg_left", 0, 0).Alpha("leg_right", 0, 0).High("cloak", 0, 0.66f);
            }
        }
        return motions;
    }

    private static List<Motion> OfPeople() =>
    [
        Breathing(new Motion("idle_loop", 2.4f)),
        new Motion("idle_start", 0.5f)
            .X("whole", 0, 0.12f, 0.16f, 0.2f, 0.5f, 0).Y("whole", 0, -0.1f, 0.14f, -0.16f, 0.32f, 0.03f, 0.5f, 0).High("whole", 0, 0.92f, 0.14f, 0.88f, 0.32f, 1.03f, 0.5f, 1).Wide("whole", 0, 1.04f, 0.14f, 1.08f, 0.32f, 0.98f, 0.5f, 1)
            .Turn("torso", 0, -14, 0.16f, 10, 0.5f, -4).Turn("head", 0, 8, 0.2f, -8, 0.5f, 3).Turn("arm_left", 0, -26, 0.2f, 20, 0.5f, 4).Turn("arm_right", 0, 30, 0.5f, -6)
            .Turn("leg_left", 0, 26, 0.16f, 22, 0.5f, 9).Turn("leg_right", 0, -14, 0.5f, -9).Turn("cloak", 0, -22, 0.2f, 18, 0.5f, 0).Turn("back_hair", 0, -7, 0.22f, 7, 0.5f, 0),
        new Motion("run", 0.5f)
            .Y("whole", 0, -0.04f, 0.125f, 0.17f, 0.25f, -0.04f, 0.375f, 0.17f, 0.5f, -0.04f).High("whole", 0, 0.96f, 0.125f, 1.03f, 0.25f, 0.96f, 0.375f, 1.03f, 0.5f, 0.96f).Turn("whole", 0, -7, 0.5f, -7)
            .Turn("leg_left", 0, 48, 0.25f, -46, 0.5f, 48).Turn("leg_right", 0, -46, 0.25f, 48, 0.5f, -46)
            .Turn("torso", 0, -15, 0.125f, -11, 0.25f, -15, 0.375f, -11, 0.5f, -15).Turn("head", 0, 17, 0.125f, 13, 0.25f, 17, 0.375f, 13, 0.5f, 17)
            .Turn("arm_left", 0, -34, 0.25f, -50, 0.5f, -34).Turn("arm_right", 0, -54, 0.25f, 20, 0.5f, -54).Turn("weapon", 0, 22, 0.25f, 34, 0.5f, 22)
            .Turn("cloak", 0, -24, 0.125f, -36, 0.25f, -24, 0.375f, -36, 0.5f, -24).Turn("back_hair", 0, -8, 0.125f, -13, 0.25f, -8, 0.375f, -13, 0.5f, -8),
        // on a treasure hunt there is time
        new Motion("walk", 0.9f)
            .Y("whole", 0, -0.03f, 0.225f, 0.05f, 0.45f, -0.03f, 0.675f, 0.05f, 0.9f, -0.03f).Turn("leg_left", 0, 27, 0.45f, -25, 0.9f, 27).Turn("leg_right", 0, -25, 0.45f, 27, 0.9f, -25)
            .Turn("torso", 0, -4, 0.225f, -2, 0.45f, -4, 0.675f, -2, 0.9f, -4).Turn("head", 0, 4, 0.45f, 1, 0.9f, 4).Turn("arm_left", 0, -14, 0.45f, 16, 0.9f, -14).Turn("arm_right", 0, 20, 0.45f, -16, 0.9f, 20)
            .Sway("cloak", 6, 0.2f).Sway("back_hair", 4, 0.25f),
        new Motion("search", 2.4f)
            .Y("whole", 0, -0.08f, 1.2f, -0.12f, 2.4f, -0.08f).Turn("leg_left", 0, 24, 2.4f, 24).Turn("leg_right", 0, -18, 2.4f, -18)
            .Turn("torso", 0, -34, 0.4f, -40, 0.8f, -34, 1.2f, -41, 1.6f, -35, 2.4f, -34).Turn("head", 0, 8, 0.5f, 14, 1.2f, -4, 1.7f, 22, 2, 22, 2.4f, 8)
            .Turn("arm_right", 0, 62, 0.3f, 88, 0.6f, 58, 0.9f, 90, 1.2f, 62, 1.5f, 86, 1.8f, 104, 2.1f, 104, 2.4f, 62).Turn("arm_left", 0, 26, 1.2f, 34, 2.4f, 26)
            .Sway("cloak", 3, 0.2f).Sway("back_hair", 3, 0.25f),
        new Motion("rest", 3.2f)
            .Y("whole", 0, -0.62f, 3.2f, -0.62f)
            .Turn("torso", 0, 5, 1.6f, 2, 3.2f, 5).High("torso", 0, 1, 1.6f, 1.02f, 3.2f, 1).Turn("head", 0, -3, 1, -11, 1.5f, -12, 1.7f, 2, 3.2f, -3)
            .Turn("arm_left", 0, 20, 1.6f, 24, 3.2f, 20).Turn("arm_right", 0, -14, 3.2f, -14).Sway("cloak", 2, 0.2f).Sway("back_hair", 2, 0.25f),
        // on the ground after a defeat: sighs, the weapon laid down, and looks up once
        new Motion("beaten", 4.8f)
            .Y("whole", 0, -0.82f, 4.8f, -0.82f)
            .Turn("torso", 0, -10, 0.9f, -5, 1.9f, -13, 2.5f, -12, 3, -2, 4, -3, 4.8f, -10).High("torso", 0, 1, 0.9f, 1.035f, 1.9f, 0.985f, 3, 1.01f, 4.8f, 1)
            .Turn("head", 0, -13, 0.9f, -8, 1.9f, -19, 2.5f, -18, 3, 11, 4, 10, 4.8f, -13).Turn("arm_left", 0, 14, 1.9f, 8, 3, 16, 4.8f, 14).Turn("weapon", 0, -62, 4.8f, -62)
            .Turn("arm_right", 0, 82, 1.9f, 88, 3, 80, 4.8f, 82).Sway("cloak", 2, 0.2f).Sway("back_hair", 2, 0.25f).Alpha("fierce", 0, 1),
        // gathers itself, holds its breath, and is there: the blow takes a twentieth of a second, its weight three times that
        new Motion("attack", 0.78f)
            .X("whole", 0, 0, 0.17f, -0.34f, 0.25f, -0.4f, 0.31f, 0.74f, 0.44f, 0.84f, 0.54f, 0.76f, 0.78f, 0).Y("whole", 0, 0, 0.17f, -0.1f, 0.25f, -0.12f, 0.28f, 0.2f, 0.32f, -0.06f, 0.54f, -0.04f, 0.66f, 0.08f, 0.78f, 0)
            .High("whole", 0, 1, 0.17f, 0.9f, 0.25f, 0.87f, 0.28f, 1.1f, 0.33f, 0.9f, 0.42f, 1, 0.78f, 1).Wide("whole", 0, 1, 0.17f, 1.05f, 0.25f, 1.07f, 0.28f, 0.95f, 0.33f, 1.09f, 0.42f, 1, 0.78f, 1)
            .Turn("torso", 0, -4, 0.17f, 17, 0.25f, 21, 0.31f, -25, 0.44f, -28, 0.54f, -22, 0.78f, -4).Turn("head", 0, 3, 0.17f, -10, 0.25f, -13, 0.31f, 14, 0.44f, 18, 0.78f, 3)
            .Turn("arm_left", 0, 4, 0.17f, 88, 0.25f, 104, 0.31f, -34, 0.44f, -48, 0.54f, -42, 0.78f, 4).Turn("weapon", 0, 0, 0.17f, 10, 0.25f, 24, 0.31f, -22, 0.44f, -14, 0.78f, 0)
            .Turn("arm_right", 0, -6, 0.17f, -40, 0.25f, -46, 0.31f, 46, 0.5f, 34, 0.78f, -6)
            .Turn("leg_left", 0, 9, 0.17f, 16, 0.25f, 18, 0.31f, 40, 0.5f, 36, 0.78f, 9).Turn("leg_right", 0, -9, 0.17f, -14, 0.25f, -14, 0.31f, -40, 0.5f, -34, 0.78f, -9)
            .Turn("cloak", 0, 0, 0.2f, 12, 0.31f, -8, 0.38f, -38, 0.52f, 10, 0.64f, -5, 0.78f, 0).Turn("back_hair", 0, 0, 0.2f, 4, 0.31f, -3, 0.38f, -13, 0.52f, 5, 0.64f, -2, 0.78f, 0).Strike(0.31f),
        new Motion("skill1", 1)
            .Y("whole", 0, 0, 0.2f, -0.16f, 0.38f, 0.34f, 0.52f, 0.3f, 0.66f, 0.36f, 0.84f, 0, 0.9f, -0.06f, 1, 0).High("whole", 0, 1, 0.2f, 0.88f, 0.36f, 1.08f, 0.5f, 1, 0.84f, 1, 0.9f, 0.92f, 1, 1).Wide("whole", 0, 1, 0.2f, 1.07f, 0.36f, 0.95f, 0.5f, 1, 0.9f, 1.05f, 1, 1)
            .Turn("arm_left", 0, 4, 0.2f, -30, 0.4f, 96, 0.5f, 40, 0.72f, 34, 1, 4).Turn("arm_right", 0, -6, 0.2f, 24, 0.42f, -64, 0.72f, -56, 1, -6)
            .Turn("weapon", 0, 0, 0.2f, 0, 0.4f, -70, 0.5f, -40, 0.72f, -36, 1, 0)
            .Turn("head", 0, 3, 0.2f, -12, 0.42f, 12, 0.72f, 8, 1, 3).Turn("torso", 0, -4, 0.2f, -12, 0.4f, 13, 0.5f, -11, 0.72f, -8, 1, -4)
            .Turn("leg_left", 0, 9, 0.38f, 30, 0.7f, 26, 0.9f, 12, 1, 9).Turn("leg_right", 0, -9, 0.38f, 14, 0.7f, 10, 0.9f, -12, 1, -9)
            .Turn("cloak", 0, 0, 0.24f, -10, 0.46f, 30, 0.6f, 18, 0.74f, 26, 0.92f, -14, 1, 0).Turn("back_hair", 0, 0, 0.24f, -4, 0.46f, 11, 0.6f, 6, 0.74f, 9, 0.92f, -6, 1, 0).Strike(0.5f),
        new Motion("skill2", 1.05f)
            .Wide("whole", 0, 1, 0.25f, 1, 0.36f, -1, 0.47f, 1, 0.58f, -1, 0.69f, 1, 1.05f, 1)      // turns on the spot
            .Y("whole", 0, 0, 0.22f, -0.12f, 0.45f, 0.3f, 0.7f, 0, 1.05f, 0).X("whole", 0, 0, 0.7f, 0.3f, 1.05f, 0)
            .Turn("arm_left", 0, 0, 0.22f, -30, 0.36f, 66, 0.69f, 62, 0.78f, -46, 1.05f, 0).Turn("arm_right", 0, 0, 0.36f, -66, 0.69f, -62, 1.05f, 0)
            .Turn("cloak", 0, 0, 0.47f, 16, 0.75f, -10, 1.05f, 0).Turn("leg_left", 0, 0, 0.45f, -20, 0.72f, 0).Strike(0.74f),
        new Motion("special", 1.7f)
            .Y("whole", 0, 0, 0.35f, -0.2f, 0.75f, 1.25f, 1.0f, 1.3f, 1.14f, 0, 1.24f, -0.1f, 1.7f, 0).X("whole", 0, 0, 0.35f, -0.25f, 0.8f, 0.2f, 1.14f, 0.7f, 1.4f, 0.65f, 1.7f, 0)
            .High("whole", 0, 1, 0.35f, 0.88f, 0.55f, 1.08f, 1, 1, 1.16f, 0.86f, 1.35f, 1, 1.7f, 1).Wide("whole", 0, 1, 0.35f, 1.06f, 0.55f, 0.96f, 1, 1, 1.16f, 1.08f, 1.35f, 1, 1.7f, 1)
            .Turn("arm_left", 0, 0, 0.35f, -24, 0.75f, 150, 1, 156, 1.14f, -58, 1.4f, -54, 1.7f, 0).Turn("arm_right", 0, 0, 0.35f, 20, 0.75f, -80, 1, -84, 1.14f, 24, 1.7f, 0)
            .Turn("weapon", 0, 0, 0.35f, 0, 0.75f, -80, 1, -70, 1.14f, 0)
            .Turn("torso", 0, 0, 0.35f, -10, 0.8f, 14, 1, 16, 1.14f, -20, 1.4f, -16, 1.7f, 0).Turn("head", 0, 0, 0.8f, -10, 1.14f, 14, 1.7f, 0)
            .Turn("leg_left", 0, 0, 0.75f, 34, 1, 38, 1.14f, -14, 1.7f, 0).Turn("leg_right", 0, 0, 0.75f, -20, 1, -24, 1.14f, 14, 1.7f, 0)
            .Turn("cloak", 0, 0, 0.75f, -18, 1.1f, 26, 1.35f, -6, 1.7f, 0).Turn("back_hair", 0, 0, 0.75f, -5, 1.1f, 8, 1.35f, -2, 1.7f, 0).Strike(1.14f),
        new Motion("win", 1.6f)
            .Y("whole", 0, 0, 0.12f, -0.08f, 0.34f, 0.38f, 0.56f, 0, 0.64f, -0.06f, 0.84f, 0.22f, 1.02f, 0, 1.6f, 0)
            .High("whole", 0, 1, 0.12f, 0.94f, 0.34f, 1.03f, 0.58f, 0.94f, 0.84f, 1.02f, 1.04f, 0.97f, 1.2f, 1, 1.6f, 1)
            .Turn("arm_left", 0, 0, 0.34f, 96, 0.6f, 80, 0.84f, 98, 1.6f, 88).Turn("arm_right", 0, 0, 0.34f, -60, 0.6f, -40, 0.84f, -62, 1.6f, -40)
            .Turn("weapon", 0, 0, 0.34f, -102, 1.6f, -98)
            .Turn("head", 0, 0, 0.34f, 7, 0.6f, -3, 0.84f, 7, 1.6f, 5).Turn("torso", 0, 0, 0.5f, 3, 1.6f, 3).Turn("cloak", 0, 0, 0.34f, -9, 0.56f, 8, 0.84f, -7, 1.1f, 4, 1.6f, 0),
        new Motion("damage", 0.45f)
            .X("whole", 0, 0, 0.06f, -0.42f, 0.2f, -0.34f, 0.45f, 0).Y("whole", 0, 0, 0.06f, 0.1f, 0.16f, 0, 0.45f, 0).High("whole", 0, 1, 0.06f, 0.9f, 0.16f, 1.04f, 0.3f, 1, 0.45f, 1)
            .Turn("torso", 0, -4, 0.06f, 26, 0.2f, 20, 0.45f, -4).Turn("head", 0, 3, 0.07f, -30, 0.16f, 14, 0.3f, 4, 0.45f, 3)
            .Turn("arm_left", 0, 4, 0.08f, 52, 0.22f, 36, 0.45f, 4).Turn("arm_right", 0, -6, 0.08f, -58, 0.45f, -6).Turn("leg_left", 0, 9, 0.08f, 34, 0.45f, 9).Turn("leg_right", 0, -9, 0.08f, 12, 0.45f, -9)
            .Turn("cloak", 0, 0, 0.1f, 24, 0.24f, -16, 0.45f, 0).Turn("back_hair", 0, 0, 0.1f, 12, 0.24f, -7, 0.45f, 0),
        // still on the feet, but only just
        new Motion("stagger", 1.3f)
            .X("whole", 0, -0.06f, 0.65f, 0.06f, 1.3f, -0.06f).Y("whole", 0, -0.1f, 0.32f, -0.16f, 0.65f, -0.1f, 0.98f, -0.16f, 1.3f, -0.1f).Turn("whole", 0, 5, 0.65f, -4, 1.3f, 5)
            .Turn("torso", 0, -16, 0.65f, -22, 1.3f, -16).Turn("head", 0, -14, 0.4f, -22, 0.8f, -6, 1.3f, -14).Turn("arm_left", 0, 22, 0.65f, 10, 1.3f, 22).Turn("arm_right", 0, 18, 0.65f, 30, 1.3f, 18)
            .Turn("leg_left", 0, 22, 0.65f, 14, 1.3f, 22).Turn("leg_right", 0, -8, 0.65f, -16, 1.3f, -8).Sway("cloak", 5, 0.2f).Sway("back_hair", 5, 0.25f),
        Falling(new Motion("down", 0.9f)),
    ];

    /// <summary>Ink has no bones: it swells, stretches and splashes as a whole, and what grows on it follows late.</summary>
    public static List<Motion> OfBlots(List<Living.Joint> joints)
    {
        const float SPLASH = 0.58f, THEN = 0.581f;
        List<Motion> motions =
        [
            new Motion("idle_loop", 2).High("whole", 0, 1, 1, 1.06f, 2, 1).Wide("whole", 0, 1, 1, 0.965f, 2, 1),
            new Motion("idle_start", 0.4f).High("whole", 0, 0.8f, 0.2f, 1.08f, 0.4f, 1).Wide("whole", 0, 1.15f, 0.2f, 0.95f, 0.4f, 1),
            new Motion("run", 0.6f).Y("whole", 0, 0, 0.3f, 0.4f, 0.6f, 0).High("whole", 0, 0.84f, 0.15f, 1.1f, 0.3f, 1, 0.5f, 1.08f, 0.6f, 0.84f).Wide("whole", 0, 1.14f, 0.15f, 0.94f, 0.3f, 1, 0.5f, 0.95f, 0.6f, 1.14f),
            Bite("attack", 0.7f, 0.9f),
            Bite("skill1", 0.95f, 0.3f),
            Bite("skill2", 1.05f, 0.8f),
            Bite("special", 1.5f, 1.1f),
            new Motion("win", 1.2f).Y("whole", 0, 0, 0.2f, 0.35f, 0.4f, 0, 0.6f, 0.35f, 0.8f, 0, 1.2f, 0).High("whole", 0, 0.9f, 0.2f, 1.1f, 0.4f, 0.86f, 0.6f, 1.1f, 0.8f, 0.88f, 1.2f, 1),
            new Motion("damage", 0.45f).X("whole", 0, 0, 0.08f, -0.3f, 0.45f, 0).Wide("whole", 0, 1, 0.08f, 0.8f, 0.2f, 1.1f, 0.45f, 1).High("whole", 0, 1, 0.08f, 1.12f, 0.2f, 0.92f, 0.45f, 1),
            new Motion("stagger", 1.1f).Turn("whole", 0, 7, 0.55f, -7, 1.1f, 7).High("whole", 0, 0.92f, 0.28f, 0.88f, 0.55f, 0.92f, 0.83f, 0.88f, 1.1f, 0.92f).Wide("whole", 0, 1.05f, 0.28f, 1.08f, 0.55f, 1.05f, 0.83f, 1.08f, 1.1f, 1.05f),
            // thrown up and back, it hangs in the air and splashes on the ground
            new Motion("down", 0.9f).X("whole", 0, 0, 0.08f, -0.3f, 0.36f, -1, SPLASH, -1.3f).Y("whole", 0, 0, 0.08f, 0.35f, 0.26f, 1.15f, 0.38f, 1.1f, SPLASH, 0)
                .Turn("whole", 0, 0, 0.3f, 34, SPLASH, 0).High("whole", 0, 1, 0.05f, 0.76f, 0.2f, 1.12f, 0.5f, 1.16f, SPLASH, 0.9f, THEN, 1.5f, 0.68f, 0.9f, 0.9f, 1)
                .Wide("whole", 0, 1, 0.05f, 1.2f, 0.2f, 0.92f, 0.5f, 0.9f, SPLASH, 1.1f, THEN, 0.7f, 0.68f, 1.06f, 0.9f, 1.1f).Alpha(Figure.FALLEN, SPLASH, 0, THEN, 1).Y("center_bone", SPLASH, 0, THEN, -0.6f),
            // a great one shudders under each crack, sinks, swells and bursts
            new Motion("fall", 1.7f).X("whole", 0, 0, 0.12f, -0.35f, 0.2f, 0.12f, 0.42f, 0.2f, 0.5f, -0.16f, 0.7f, -0.3f, 0.78f, 0.14f, 0.92f, -0.18f, 1, 0.12f, 1.2f, 0)
                .Y("whole", 0, 0, 0.12f, 0.25f, 0.9f, -0.35f, 1.2f, -0.5f, 1.5f, 0.3f).Turn("whole", 0, 0, 0.12f, 9, 0.42f, -5, 0.7f, 8, 0.92f, -7, 1.2f, 4, 1.5f, 0)
                .High("whole", 0, 1, 0.06f, 0.92f, 0.2f, 1.02f, 0.92f, 0.94f, 1.12f, 0.86f, 1.22f, 1.14f, 1.42f, 1.5f).Wide("whole", 0, 1, 0.06f, 1.05f, 0.2f, 1, 0.92f, 1.04f, 1.12f, 0.94f, 1.22f, 1.16f, 1.42f, 1.5f)
                .Alpha("whole", 0, 1, 1.24f, 1, 1.42f, 0, 1.7f, 0),
        ];
        for (var i = 0; i < joints.Count; i++)
        {
            if (joints[i].Name.StartsWith(Blot.HURT, StringComparison.Ordinal))
            {
                motions.Where(static motion => motion.Name is "damage" or "stagger" or "down" or "fall").ToList().ForEach(motion => motion.Alpha(joints[i].Name, 0, 1));
            }
            else if (joints[i].Parent is "" or "whole")
            {
                if (joints[i].Name is not ("whole" or Figure.FALLEN))
                {
                    motions.Find(static motion => motion.Name == "down")!.Alpha(joints[i].Name, SPLASH, 1, THEN, 0);
                }
            }
            else
            {
                motions.ForEach(motion => motion.Sway(joints[i].Name, 4, i * 0.17f));
            }
        }
        return motions;
    }

    /// <summary>Thrown off the feet, arms and legs behind the body; from the ground on it is another picture.</summary>
    private static Motion Falling(Motion motion)
    {
        const float LAND = 0.45f, THEN = 0.451f;
        return motion.X("whole", 0, 0, LAND, -0.34f, 0.62f, -0.42f).Y("whole", 0, 0, 0.2f, 0.62f, LAND, 0.3f, THEN, 0, 0.53f, 0.1f, 0.62f, 0).Turn("whole", 0, 0, 0.12f, 26, LAND, 66, THEN, 0)
            .High("whole", 0, 0.94f, 0.1f, 1.04f, LAND, 1, THEN, 0.84f, 0.53f, 1.05f, 0.62f, 1).Wide("whole", LAND, 1, THEN, 1.08f, 0.53f, 0.98f, 0.62f, 1)
            .Turn("torso", 0, 14, 0.2f, 8, LAND, -12).Turn("head", 0, -26, 0.14f, 12, LAND, 20).Turn("arm_left", 0, 40, 0.2f, 74, LAND, 60).Turn("arm_right", 0, -50, 0.2f, 36, LAND, 60)
            .Turn("leg_left", 0, 20, 0.2f, 52, LAND, 40).Turn("leg_right", 0, 0, 0.2f, 30, LAND, 10).Turn("cloak", 0, 20, 0.25f, -24, LAND, -10).Turn("back_hair", 0, 10, 0.25f, -14, LAND, -6)
            .Alpha("torso", LAND, 1, THEN, 0).Alpha("leg_left", LAND, 1, THEN, 0).Alpha("leg_right", LAND, 1, THEN, 0).Alpha(Figure.FALLEN, LAND, 0, THEN, 1)
            .Y("center_bone", LAND, 0, THEN, -0.85f);
    }

    private static Motion Breathing(Motion motion)
    {
        // ready to leap: knees apart, chest forward, and the weight goes from one foot to the other
        var (half, end) = (motion.Seconds / 2, motion.Seconds);
        return motion.Y("whole", 0, 0, half, -0.045f, end, 0).High("torso", 0, 1, half, 1.025f, end, 1).Turn("torso", 0, -4, half, -7, end, -4).Turn("head", 0, 3, half, 6, end, 3)
            .Turn("leg_left", 0, 9, half, 12, end, 9).Turn("leg_right", 0, -9, half, -12, end, -9).Turn("arm_left", 0, 4, half, -3, end, 4).Turn("arm_right", 0, -6, half, -1, end, -6)
            .Sway("weapon", 2.4f, 0.2f).Sway("cloak", 4, 0.25f).Sway("back_hair", 3.4f, 0.22f);
    }

    /// <summary>Draws back, throws itself forward and flows together again.</summary>
    private static Motion Bite(string name, float seconds, float far)
    {
        var (back, hit) = (seconds * 0.35f, seconds * 0.5f);
        return new Motion(name, seconds).X("whole", 0, 0, back, -0.25f, hit, far, seconds, 0).Y("whole", 0, 0, back, 0, (back + hit) / 2, 0.2f + far / 2, hit, 0, seconds, 0)
            .Wide("whole", 0, 1, back, 1.16f, (back + hit) / 2, 0.84f, hit, 1.3f, seconds * 0.72f, 0.94f, seconds, 1).High("whole", 0, 1, back, 0.8f, (back + hit) / 2, 1.2f, hit, 0.78f, seconds * 0.72f, 1.07f, seconds, 1).Strike(hit);
    }
}
