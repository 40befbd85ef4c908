/*
 * Paints a figure seen from behind, from the farthest part to the nearest, so that what is laid
 * later covers what lies under it. DrawBehind works on its own copies of the character and the
 * pose, builds a Body and a Head from them and hands the parts one after another to a Relief.
 * Body.Back and Body.OverBehind paint the clothes, and Knots decides both whether the arms rest
 * and whether Back ties an obi. Head.BackOfHead comes last and paints the hair, with the ornaments
 * mirrored over it.
 */
using SkiaSharp;

namespace Content.Figures;

// Who turns away shows the back of clothes and hair.

public static partial class Figure
{
    /// <summary>
    /// Extras are matched by their exact words. One that is not listed, such as "big bow" or "twin
    /// tails", is kept and still steers Knot and DrawnUp.
    /// </summary>
    private static readonly string[] BEFORE = ["neck bow", "beads", "hourglass", "armour", "apron", "goggles", "star clip", "gold clip", "ice pin", "feather pin", "earrings", "feather earring", "fox mask", "ribbon"];

    private static void DrawBehind(Ink ink, Character who, Pose pose, Rarity rarity, Light light)
    {
        var build = Build.Of(who);
        // The with expressions copy, so the caller's character keeps its extras. This has to come
        // before Body and Head are built, as they are given the reduced look.
        who = who with { look = who.look with { extras = [.. who.look.extras.Except(BEFORE)] } };
        // nobody's hands hide the knot of an obi
        if (Body.Knots(who)) pose = pose with { Weapon = Arm.Named("rest"), Free = Arm.Named("rest") };
        var body = new Body(ink, who, build, pose, rarity);
        var head = HeadOf(ink, who, Mood.CALM, pose);
        using var relief = new Relief(ink, light);
        relief.Lay(() =>
        {
            using var bent = ink.Bent(body.Bend);
            body.Leg(-1);
            body.Leg(1);
            body.Neck();
            using (ink.Bent(body.Flowing(.5f))) body.Bottom();
            body.Back();
        }, false);
        relief.Lay(() => { using (ink.Bent(body.Flowing(1))) body.OverBehind(); });
        // The arms lie over the outer garment. Side 1 goes first, so side -1 covers it where the
        // two meet.
        foreach (var side in (int[])[1, -1])
            relief.Lay(() => body.DrawArm(side), true, body.Chest(side), body.Seamless ? build.Limb * 2.1f : 0);
        relief.Lay(() => { using (ink.Bent(body.Bend)) body.OverShoulders(); });
        relief.Lay(() =>
        {
            Incline(ink.Canvas, build, pose);
            head.BackOfHead();
        });
    }
}

public sealed partial class Body
{
    public void Back()
    {
        var k = b_.Small;
        var tone = look_.top == "vest" ? lower_ : inner_;
        var trunk = Trunk(look_.top == "smock" ? 8 : look_.top == "coat" ? 3 : 0);
        Cloth(trunk, tone, look_.top == "vest" ? "" : look_.pattern, Dye);
        using (ink_.Within(trunk))
        {
            ink_.Line(tone.Line, 3, .3f, (0, b_.NeckY + 20), (3 * k, b_.WaistY - 40 * k), (0, b_.HipY));
            Tension(k, b_.ShoulderY);
        }
        // One or the other: Knot winds the obi itself by calling Obi, so Waist is left out.
        if (Knots(who_)) Knot(k);
        else Waist();
        // the collar stands away from the nape
        float n = b_.Neck + 12 * k, y = b_.NeckY;
        // The kind of top is asked first, so "plain collar" changes nothing on a shirt, a vest or
        // a smock.
        var collar = look_.top is "shirt" or "vest" or "smock" ? third_ : look_.Has("plain collar") ? inner_ : accent_;
        Cloth(Curve.Twin((0, y - 16 * k), (n * .7f, y - 20 * k), new P(n, y - 24 * k, true), new P(n + 14 * k, y + 4 * k, true), (n * .7f, y + 18 * k), (0, y + 24 * k)), collar, shadow: 5);
    }

    /// <summary>Whether an obi is seen from behind.</summary>
    public static bool Knots(Character who) => who.look is { top: "kimono", over: "" } && (who.sex == Sex.F || who.age == Age.CHILD);

    /// <summary>An obi is tied at the back: as a drum, or as a butterfly.</summary>
    private void Knot(float k)
    {
        Obi(k);
        var tone = look_.obi_color is { } c ? Tone.Of(c) : look_.bottom == "kimono" ? accent_ : lower_;
        float y = b_.WaistY - 6 * k, w = b_.Waist;
        var dye = Tone.Mix(tone.Base, Tone.Gold.Light, .6f);
        if (look_.Has("big bow"))
        {
            foreach (var side in stackalloc[] { -1, 1 })
            {
                Cloth(Curve.Closed(new P(side * 4 * k, y + 6 * k, true), (side * 26 * k, y + 50 * k), new P(side * 44 * k, y + 112 * k, true), new P(side * 8 * k, y + 118 * k, true)), tone, look_.obi_pattern, dye, 8);
                var loop = Curve.Closed(new P(0, y - 8 * k, true), (side * 40 * k, y - 58 * k), (side * (w + 40 * k), y - 56 * k), (side * (w + 50 * k), y - 8 * k), (side * (w + 28 * k), y + 34 * k), (side * 40 * k, y + 26 * k), new P(0, y + 14 * k, true));
                Cloth(loop, tone, look_.obi_pattern, dye, 12);
                using (ink_.Within(loop)) Pull((side * 14 * k, y), side * 96, 84 * k, 11 * k, 4, 26);
            }
            // Loops and tails start near the middle, so this piece goes on last and hides where
            // they meet. The return after it keeps the drum from being painted over the bow.
            Cloth(Curve.Closed((-16 * k, y - 20 * k), (16 * k, y - 20 * k), (18 * k, y + 22 * k), (-18 * k, y + 22 * k)), tone, shadow: 6);
            return;
        }
        var drum = Curve.Closed(new P(-w * .74f, y - 46 * k, true), (0, y - 56 * k), new P(w * .74f, y - 46 * k, true), (w * .78f, y + 10 * k), new P(w * .72f, y + 52 * k, true), (0, y + 62 * k), new P(-w * .72f, y + 52 * k, true), (-w * .78f, y + 10 * k));
        Cloth(drum, tone, look_.obi_pattern, dye, 14);
        using (ink_.Within(drum)) ink_.Line(tone.Line, 4, .5f, (-w, y + 30 * k), (0, y + 38 * k), (w, y + 30 * k));
        // The same line twice, 10 and then 6 wide, leaves a rim of 2 on each side. It stands
        // outside the clip because the cord runs out to w, while the drum ends at .78 w.
        ink_.Cord(third_.Line, 10 * k, (-w, y + 4 * k), (0, y + 10 * k), (w, y + 4 * k));
        ink_.Cord(third_.Base, 6 * k, (-w, y + 4 * k), (0, y + 10 * k), (w, y + 4 * k));
    }

    /// <summary>The back of whatever is worn over the rest.</summary>
    public void OverBehind()
    {
        if (look_.over == "") return;
        var k = b_.Small;
        var sy = b_.ShoulderY;
        var (end, flare) = look_.over switch
        {
            "coat" => (P.Mix((0, b_.KneeY), (0, b_.AnkleY), .3f).Y, 1.72f),
            "cape" => (b_.KneeY + 60 * k, 2.2f),
            "happi" => (b_.HipY + 34 * k, 1.3f),
            _ => (b_.HipY + 130 * k, 1.45f),
        };
        // Up to here flare is a multiple of the hip, from here on a half width: a happi on a hip
        // of 80 gives 1.3 * 80 = 104.
        flare *= b_.Hip;
        var neck = b_.Neck + 6;
        var back = Curve.Twin((0, b_.NeckY + 4 * k), new P(neck, b_.NeckY - 10 * k, true), (b_.ShoulderX * .7f, sy - 20 * k), (b_.ShoulderX + b_.Limb * .3f, sy + 8 * k), (b_.Chest + 12, sy + 84 * k), (b_.Waist + 20, b_.WaistY), (b_.Hip + 22, b_.HipY), new P(flare, end - 8, true), (0, end + 6));
        Cloth(back, main_, look_.pattern, Dye, 16);
        using (ink_.Within(back))
        {
            ink_.Line(main_.Line, 3.4f, .6f, (0, b_.NeckY), (3 * k, b_.WaistY), (0, end + 10));
            foreach (var t in new[] { -.7f, -.36f, .4f, .74f }) Fold(20 * k, (t * b_.Waist, b_.WaistY - 30 * k), (t * b_.Hip, b_.HipY), (t * flare, end));
            Tension(k, sy);
            // The band is drawn far wider than the garment, and the clip cuts it to the hem.
            ink_.Line((rarity_ == Rarity.SSR ? Tone.Gold : accent_).Base, 22 * k, .5f, (-500, end - 20), (0, end - 10), (500, end - 20));
        }
        if (look_.over is "happi" or "haori")
            using (ink_.At(0, sy + 62 * k, 0, k * (look_.over == "happi" ? 1.9f : 1))) Ornament.Chrysanthemum(ink_, third_, accent_);
        Cloth(Curve.Twin((0, b_.NeckY - 14 * k), new P(neck + 2, b_.NeckY - 26 * k, true), new P(neck + 14 * k, b_.NeckY - 4 * k, true), (0, b_.NeckY + 16 * k)), rarity_ == Rarity.SSR ? Tone.Gold : accent_, shadow: 5);
    }
}

public sealed partial class Head
{
    public void BackOfHead()
    {
        Ears();
        BackHair();
        using var bent = ink_.Bent(Back);
        // Painted before the flip below, since the strands differ from side to side and would come
        // out mirrored.
        Crown();
        // what she wears on her right is on our right now
        ink_.Canvas.Scale(-1, 1);
        BackOrnaments();
        FrontOrnaments();
    }

    /// <summary>Hair that falls from its whorl in three layers, the lowest first, or is drawn up to where it is tied.</summary>
    private void Crown()
    {
        if (look_.back == "up")
        {
            DrawnUp();
            return;
        }
        var end = look_.back switch { "bob" => 126, "medium" => 200, "wavy" => 460, "messy" => 350, "long" => 500, "very long" => 820, _ => 116 };
        // Only the fallback of 116 lies below 120, so a style without an entry counts as cropped,
        // while a bob at 126 does not.
        var cropped = end < 120;
        for (var layer = 0; layer < 3; layer++)
        {
            var count = 7 - layer;
            for (var i = 0; i < count; i++)
            {
                // Alternates between the two ends and closes in on the middle. With 7 strands the
                // places are 0, 6, 1, 5, 2, 4, 3, which makes at -1, 1, -.67, .67, -.33, .33, 0,
                // so the middle strand lies on top.
                var at = (i % 2 == 0 ? i / 2 : count - 1 - i / 2) * 2f / (count - 1) - 1;       // the outer ones first
                var uneven = (i * 5 + layer * 3) % 7;
                // Higher layers and outer strands end sooner. For "long", the first strand of the
                // lowest layer ends at 500 - 0 - 50 - 14 + 0 = 436, the middle one of the top
                // layer at 500 - 240 - 0 - 14 + 5 * 9 = 291.
                var down = end - layer * (cropped ? 46 : end * .24f) - MathF.Abs(at) * (cropped ? 40 : end * .1f) - 14 + uneven * (3 + end * .012f);
                var wide = 104 - layer * 6;
                P root = (-10 + at * 14, -128 + MathF.Abs(at) * 6), side = (at * wide * .9f, -66 + layer * 4);
                P tip = (at * wide * (cropped ? .7f : .84f) + (uneven - 3) * (cropped ? 2.4f : 5), down);
                P middle = P.Mix(side, tip, .5f) + (at * (cropped ? 18 : 10), 0);
                Draw(end > 160 ? S(60 + end * .03f, root, side, middle, P.Mix(middle, tip, .55f) + ((uneven - 3) * 4, 0), tip) : S(60, root, side, middle, tip), -140, MathF.Max(90, end));
            }
        }
        using (ink_.Within(Skull)) Ring();
    }

    private static Curve Skull => Curve.Twin((0, -142), (80, -118), (104, -40), (95, 26), (60, 70), (0, 90));

    /// <summary>Smooth, to one knot or to both sides.</summary>
    private void DrawnUp()
    {
        var parted = look_.Has("twin tails") || look_.Has("two buns");
        var skull = Skull;
        ink_.Fill(skull, HairPaint(-140, 170));
        using (ink_.Within(skull))
        {
            ink_.Edge(skull, -12, -6, hair_.Shade);
            for (var i = 0; i < 22; i++)
            {
                // Runs from -1 at i = 0 to 1 at i = 21 and never meets 0, the nearest being about
                // .05 on either side. So the sign below sends each strand of parted hair to one of
                // the two ties.
                var at = i / 10.5f - 1;
                P tie = parted ? (MathF.Sign(at) * 84, -84) : look_.Has("ponytail") ? (22, -126) : look_.Has("low tail") ? (-74, 84) : (2, -134);
                P nape = (at * 92, 92 - at * at * 56), side = P.Mix(nape, tie, .5f) + (at * (parted ? -4 : 44), parted ? 10 : 0);
                ink_.Line(i % 3 == 1 ? hair_.Light.WithAlpha(150) : hair_.Deep.WithAlpha(170), i % 3 == 1 ? 4.6f : 3.4f, .35f, nape, side, tie);
            }
            if (parted) ink_.Line(hair_.Line, 4.4f, .5f, (0, -146), (2, -40), (0, 96));
            Ring();
        }
        ink_.Outline(skull, hair_.Line, 3.2f);
    }
}
