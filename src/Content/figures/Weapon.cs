/*
 * Paints the thing a figure carries, chosen by name, and gives the numbers for posing it: its
 * lean, where the hands go, how far it slides. Draw switches on the name, builds many things in
 * place and calls Shaft, Blade, Lantern, Book or Kite for the rest; a name it doesn't know goes to
 * Keepsake. The pose methods match the same strings, each with its own fallback, so a new name has
 * to be weighed in all of them. No state is kept here. Shapes are painted from back to front, and
 * negative y lies above the hand.
 */
using SkiaSharp;

namespace Content.Figures;

/// <summary>What the characters fight with. The hand holds the origin; up is the way that the thing points.</summary>
public static class Weapon
{
    /// <summary>The other hand holds one, too.</summary>
    public static bool IsPair(string name) => name is "twin blades" or "needles" or "drumsticks";

    /// <summary>Degrees that the thing leans in the hand (mirrored for the other hand).</summary>
    public static float Angle(string name, Arm arm) => name switch
    {
        "firefly lamp" or "giant lantern" or "star globe" or "open book" or "pillow book" or "scroll" or "abacus" or "kite" or "great shield" => 0,
        "shamisen" => 58,
        "umbrella" => 17,
        "long pipe" => arm.Fore > 90 ? -12 : -50,
        "bow" => arm.Aim * .35f,
        _ => arm.Aim,
    };

    /// <summary>Where each hand holds a thing that lies before the body, from its middle.</summary>
    public static P Held(string name, int side) => name switch
    {
        "abacus" => (side * 122, 0),
        "scroll" => (side * 134, 0),
        "pillow book" => (side * 104, 8),
        "shamisen" => side < 0 ? (-62, 62) : (150, -92),
        "firefly lamp" => (side * 62, 84),
        _ => (side * Keepsake.Reach(name), 0),
    };

    /// <summary>Where the middle of such a thing lies, from the waist.</summary>
    public static float Height(string name) => name is "firefly lamp" ? -90 : name is "abacus" or "scroll" or "pillow book" or "shamisen" ? 4 : -40;

    /// <summary>How far along the haft, towards its head, the other hand takes hold.</summary>
    public static float SecondHand(string name) => name is "sword" or "katana" ? -34 : 168;

    /// <summary>Who lifts a tall thing takes it further up, so that it stays in the picture; who bears it across the body, further down.</summary>
    public static float Slide(string name, Arm arm) => arm.Across && arm.Aim > 0 ? name is "hammer" or "brush" ? -90 : -170 : arm.Fore < 165 ? 0 : name switch { "bell staff" => 200, "lantern staff" => 190, "hammer" => 110, "brush" => 130, "kite" => 120, "spear" or "naginata" => 110, _ => 0 };

    /// <summary>
    /// Both up and down are positive distances from the hand, so the bar runs from -up to down. The
    /// spear's 330 and 420 make a haft 750 long, with the longer part below the hand.
    /// </summary>
    private static void Shaft(Ink ink, Tone tone, float up, float down, float width)
    {
        ink.Cel(Curve.Closed(new P(-width / 2, -up, true), new P(width / 2, -up, true), new P(width / 2, down, true), new P(-width / 2, down, true)), tone, width * .4f, 2.6f);
        // The highlight lies left of the middle and stops 6 short of both ends, so that it stays
        // inside the outline. On the hammer's haft, 24 wide, it sits at x = -5.28.
        ink.Cord(tone.Light.WithAlpha(170), width * .16f, (-width * .22f, -up + 6), (-width * .22f, down - 6));
    }

    /// <summary>
    /// The tip lies at -length, measured from the hand and not from the guard, so a sword of 390
    /// shows 360 of steel above the guard at -30. A positive bend carries the tip to the right, a
    /// negative one to the left.
    /// </summary>
    private static void Blade(Ink ink, float length, float width, float bend, Tone wrap, bool guard = true)
    {
        // The share of bend grows towards the tip, which makes a curve and not a lean. For the
        // katana (400, 21, 34) the left edge passes x = 3.1 at y = -220, and the tip ends at x =
        // 31.9.
        var blade = Curve.Closed(new P(-width / 2, -30, true), (-width * .5f + bend * .4f, -length * .55f), new P(bend - width * .1f, -length, true), (width * .5f + bend * .55f, -length * .6f), new P(width / 2, -30, true));
        ink.Fill(blade, Ink.Between((-width, 0), (width, 0), new(0xFFF8FBFF), new(0xFFC4D0E0), new(0xFF93A2BE)));
        // The gleam takes its own shares of bend to stay on the curved steel, and ends at 93% of
        // the length, short of the tip.
        ink.Line(SKColors.White, width * .22f, (-width * .1f, -40), (-width * .06f + bend * .45f, -length * .55f), (bend * .9f, -length * .93f));
        ink.Outline(blade, Tone.Steel.Line, 2.8f);
        // Comes after the blade because the grip's top edge at -30 meets the flat foot of the
        // steel.
        Shaft(ink, wrap, 30, 44, width * .82f);
        // The five bands step by 13. Their ends run from -22 to 38, within the grip's -30 to 44; a
        // longer grip needs more bands.
        for (var i = 0; i < 5; i++) ink.Cord(Tone.Gold.Light, 2.4f, new P(-width * .36f, -22 + i * 13), new P(width * .36f, -14 + i * 13));
        // Painted last to hide the seam between steel and grip. The lighter oval is smaller and
        // one unit higher, which leaves a dark rim that is thicker below.
        if (guard) { ink.Oval(0, -30, width * 1.05f, 8.5f, Tone.Gold.Line); ink.Oval(0, -31, width * .92f, 6, Tone.Gold.Base); }
    }

    /// <summary>
    /// The body hangs from y = 0 down to h, so the caller places its top and not its middle. It
    /// bulges to 1.08 times w. Only the crest "star" adds anything; null or another word gives a
    /// plain lantern.
    /// </summary>
    internal static void Lantern(Ink ink, float w, float h, Tone paper, SKColor light, string? crest = null)
    {
        // The halo goes down before the paper, which then covers its middle.
        ink.Glow(0, h / 2, w * 1.9f, light.WithAlpha(120), SKBlendMode.Screen);
        var body = Curve.Closed((0, 0), (w * .36f, h * .04f), (w * .54f, h * .3f), (w * .54f, h * .68f), (w * .36f, h * .96f), (0, h), (-w * .36f, h * .96f), (-w * .54f, h * .68f), (-w * .54f, h * .3f), (-w * .36f, h * .04f));
        ink.Fill(body, paper.Base);
        using (ink.Within(body))
        {
            ink.Glow(0, h * .55f, w * .62f, new SKColor(0xFFFFF6C8), squash: 1.15f);
            // Six ribs divide the height in sevenths and sag by 7 in the middle. With h = 200 the
            // first goes from 25.6 at its ends to 32.6. The ends at .7 w lie outside the body, and
            // the enclosing Within scope trims them.
            for (var i = 1; i < 7; i++) ink.Line(paper.Shade, 2.2f, .5f, (-w * .7f, h * i / 7 - 3), (0, h * i / 7 + 4), (w * .7f, h * i / 7 - 3));
            ink.Edge(body, -w * .08f, -3, paper.Shade.WithAlpha(150));
        }
        // The outline waits until the Within scope has closed, or the outer half of its stroke
        // would be cut away.
        ink.Outline(body, paper.Line, 3);
        // Dividing by 70 ties the crest to the lantern's width: 190 gives a factor of about 2.7.
        if (crest == "star") using (ink.At(0, h * .5f, 0, w / 70)) Ornament.Chrysanthemum(ink, Tone.Of("#C83C3C"), Tone.Gold);
        // The two caps cover the narrow ends of the body and stand out by 6 at each, so the whole
        // lantern is h + 12 tall.
        foreach (var y in new[] { 0f, h }) ink.Cel(Curve.Closed(new P(-w * .32f, y - 6, true), new P(w * .32f, y - 6, true), new P(w * .32f, y + 6, true), new P(-w * .32f, y + 6, true)), Tone.Dark, 3, 2);
    }

    /// <summary>
    /// Here w is half the width: the cover reaches from -w to w, with the spine at x = 0.
    /// </summary>
    private static void Book(Ink ink, float w, Tone cover, bool glow)
    {
        if (glow) ink.Glow(0, -30, w * 1.3f, new SKColor(255, 244, 190, 150), SKBlendMode.Screen);
        // The cover is painted first and is larger than the pages at the sides and the foot, so a
        // rim of it stays in sight there.
        ink.Cel(Curve.Closed(new P(-w, -34, true), new P(0, -12, true), new P(w, -34, true), new P(w * .97f, 34, true), new P(0, 54, true), new P(-w * .97f, 34, true)), cover, 6, 3.2f);
        foreach (var side in stackalloc[] { -1, 1 })
        {
            // Each x and the third argument of Cel carry side, so that one set of numbers makes
            // both pages as mirror images.
            ink.Cel(Curve.Closed(new P(0, -14, true), (side * w * .4f, -38), new P(side * w * .93f, -40, true), new P(side * w * .9f, 24, true), (side * w * .4f, 24), new P(0, 46, true)), Tone.Paper, side * 5, 2.4f);
            // Odd lines end at .66 of w and even ones at .8, which gives the writing a ragged
            // edge. Five steps of 9.5 keep it on the page.
            for (var i = 0; i < 5; i++) ink.Cord(Tone.Paper.Deep, 2, (side * w * .16f, -12 + i * 9.5f), (side * w * .45f, -24 + i * 9.5f), (side * w * (.8f - i % 2 * .14f), -26 + i * 9.5f));
        }
        // The bookmark begins at y = 40, above the foot of the pages, and has to follow them to
        // lie on top.
        ink.Line(cover.Base, 5, .1f, (0, 40), (6, 60), (2, 84));
    }

    internal static void Kite(Ink ink, Tone accent)
    {
        // The tails start at y = 90 and the paper reaches down to 96, so painting them first hides
        // where they begin. Only the middle one keeps a fixed yellow.
        foreach (var i in new[] { -1, 0, 1 }) ink.Cel(Curve.Ribbon([(i * 50, 90), (i * 60 + 22, 160), (i * 56 - 14, 220), (i * 66 + 20, 290)], _ => 13, false), i == 0 ? Tone.Of("#F2C84B") : accent, 3, 2.2f);
        ink.Cel(Curve.Closed(new P(0, -130, true), new P(104, -40, true), new P(72, 96, true), new P(-72, 96, true), new P(-104, -40, true)), Tone.Paper, 9, 3.6f);
        // This field and the triangle after it share the point (0, 16); move it in both or a gap
        // opens.
        ink.Fill(Curve.Closed(new P(0, -116, true), new P(90, -38, true), new P(0, 16, true), new P(-90, -38, true)), accent.Base);
        ink.Fill(Curve.Closed(new P(0, 16, true), new P(62, 84, true), new P(-62, 84, true)), new SKColor(0xFFE8663A));
        // A pale disc of 29 under a red one of 22 leaves a ring 7 wide.
        ink.Circle(0, -34, 29, new SKColor(0xFFFFF4D8));
        ink.Circle(0, -34, 22, new SKColor(0xFFE8482E));
        // The two spars come last, as they run across the painted fields; they cross near (0,
        // -52).
        ink.Cord(Tone.Wood.Base, 4, (0, -126), (0, 94));
        ink.Cord(Tone.Wood.Base, 4, (-100, -38), (0, -52), (100, -38));
    }

    /// <summary>
    /// Paints one thing at the current origin; for a pair the caller has to paint the second. The
    /// name must match a case exactly, capitals included. Rarity changes three things alone: the
    /// hammer's caps, the band of the fan and the paper of the talismans.
    /// </summary>
    public static void Draw(Ink ink, string name, Look look, Rarity rarity)
    {
        var accent = Tone.Of(look.accent_color);
        var main = Tone.Of(look.main_color);
        // True for SSR only. The hammer adds its own test, since its caps turn gold for SR as
        // well.
        var fine = rarity == Rarity.SSR;
        switch (name)
        {
            case "sword": Blade(ink, 390, 32, 6, accent); break;
            // The 44 matches the lower end of the grip that Blade asks of Shaft; change the two
            // together.
            case "katana": Blade(ink, 400, 21, 34, Tone.Of("#3A5CA8")); using (ink.At(0, 44)) Ornament.Tassel(ink, accent, 54); break;
            case "twin blades": Blade(ink, 250, 24, -28, Tone.Dark); break;
            case "drumsticks":
                ink.Cel(Curve.Closed(new P(-9, 60, true), new P(9, 60, true), (12, -120), (8, -196), (-8, -196), (-12, -120)), Tone.Of("#E8C08A"), 6, 2.8f);
                // Four slanted bands climb by 15 each, from y = 40 below the hand to -11 above it.
                for (var i = 0; i < 4; i++) ink.Cord(accent.Base, 8, (-11, 40 - i * 15), (11, 34 - i * 15));
                using (ink.At(0, 58)) Ornament.Tassel(ink, accent, 50);
                break;
            case "needles":
                foreach (var a in new[] { -14f, 0f, 14f })
                    using (ink.At(0, 0, a)) { ink.Cel(Curve.Closed(new P(-4, 20, true), new P(4, 20, true), new P(3, -120, true), new P(0, -190, true), new P(-3, -120, true)), Tone.Steel, 2, 2); ink.Oval(0, 8, 1.6f, 7, Tone.Steel.Line); }
                // The thread stands outside the loop, so the three needles share one and it lies
                // over them.
                ink.Line(accent.Base, 3.4f, .1f, (0, 14), (40, 70), (10, 130), (60, 190));
                break;
            case "hammer":
                Shaft(ink, Tone.Wood, 260, 120, 24);
                // The head reaches from -318 to -226 and so covers the top of the haft, which ends
                // at -260.
                ink.Cel(Curve.Closed(new P(-104, -318, true), new P(104, -318, true), new P(112, -226, true), new P(-112, -226, true)), Tone.Of("#6E7488"), 14, 3.6f);
                // The caps span 88 to 130 from the middle and so straddle the head's ends at 104
                // to 112.
                foreach (var side in stackalloc[] { -1, 1 }) ink.Cel(Curve.Closed(new P(side * 88, -326, true), new P(side * 124, -330, true), new P(side * 130, -214, true), new P(side * 92, -218, true)), fine || rarity == Rarity.SR ? Tone.Gold : Tone.Steel, 7, 3);
                using (ink.At(0, -272, 0, 1.3f)) Ornament.Chrysanthemum(ink, Tone.Gold, accent);
                for (var i = 0; i < 6; i++) ink.Cord(accent.Base, 8, (-12, -14 + i * 14), (12, -20 + i * 14));
                break;
            case "spear":
                Shaft(ink, Tone.Wood, 330, 420, 16);
                ink.Cel(Curve.Closed(new P(0, -492, true), (24, -420), new P(11, -340, true), new P(-11, -340, true), (-24, -420)), Tone.Steel, 8, 2.8f);
                ink.Line(Tone.Steel.Deep, 3, (0, -470), (0, -350));
                // Five tufts spread from the neck of the spear, i * 5 at the root and i * 16 at
                // the widest. Each thins from 14 to 4.2 along its length.
                for (var i = -2; i <= 2; i++) ink.Cel(Curve.Ribbon([(i * 5, -330), (i * 16, -300), (i * 12, -262)], t => 14 * (1 - t * .7f)), Tone.Of("#E8C868"), 3, 2);
                // The haft ends at -330 and the blade starts at -340. This collar, from -346 to
                // -328, closes the gap and covers the roots of the tufts, so it must come last.
                ink.Cel(Curve.Closed(new P(-12, -346, true), new P(12, -346, true), new P(12, -328, true), new P(-12, -328, true)), accent, 3, 2.2f);
                break;
            case "naginata":
                Shaft(ink, Tone.Of("#5A3550"), 320, 430, 17);
                ink.Cel(Curve.Closed(new P(-12, -330, true), (-20, -430), new P(40, -560, true), (24, -430), new P(13, -330, true)), Tone.Steel, 9, 3);
                ink.Line(SKColors.White, 4, (-7, -350), (-6, -430), (26, -530));
                // The collar bridges the haft's end at -320 and the blade's foot at -330.
                ink.Cel(Curve.Closed(new P(-20, -338, true), new P(20, -338, true), new P(16, -316, true), new P(-16, -316, true)), Tone.Gold, 4, 2.4f);
                using (ink.At(8, -312, 8)) Ornament.Tassel(ink, accent, 66);
                break;
            case "bell staff":
                Shaft(ink, Tone.Of("#C8483C"), 270, 340, 14);
                // The top ring has three bells and the two below have five each, 13 in all. The
                // spacing shrinks from 30 to 28 and 26, and the outer bells hang 5 lower for each
                // step from the middle.
                for (var ring = 0; ring < 3; ring++)
                    for (var i = -1 - (ring > 0 ? 1 : 0); i <= 1 + (ring > 0 ? 1 : 0); i++)
                        using (ink.At(i * (30 - ring * 2), -330 + ring * 42 + MathF.Abs(i) * 5, i * 8, .86f)) Ornament.Bell(ink);
                ink.Cel(Curve.Closed((0, -372), (10, -362), (8, -346), (-8, -346), (-10, -362)), Tone.Gold, 3, 2.2f);
                // The streamers all start at (0, -214); each further one ends 18 more to the left,
                // from -44 to -98, and overlaps the one before.
                foreach (var (i, c) in new[] { (0, "#D8352A"), (1, "#F2C84B"), (2, "#4B9A6B"), (3, "#FFFFFF") })
                    ink.Cel(Curve.Ribbon([(0, -214), (-26 - i * 16, -150 + i * 6), (-14 - i * 18, -70 + i * 10), (-44 - i * 18, 10 + i * 6)], t => 13 * (1 - t * .2f), false), Tone.Of(c), 3, 2);
                break;
            case "lantern staff":
                Shaft(ink, Tone.Wood, 300, 350, 17);
                // The hook is painted twice along the same points, 13 wide and then 6, which
                // leaves a dark rim. The two lists must stay equal, and the lantern's x of -74 is
                // that of the hook's end.
                ink.Cord(Tone.Dark.Line, 13, (0, -296), (-16, -340), (-62, -342), (-74, -306));
                ink.Cord(Tone.Dark.Light, 6, (0, -296), (-16, -340), (-62, -342), (-74, -306));
                using (ink.At(-74, -298)) Lantern(ink, 92, 116, Tone.Of("#F2B45C"), new(0xFFFFC860));
                break;
            case "brush":
                Shaft(ink, Tone.Of("#B5533C"), 230, 190, 23);
                // The gold sleeve hides the end of the haft at -230. The hair starts at -266, 2
                // inside the sleeve, so that no gap shows.
                ink.Cel(Curve.Closed(new P(-17, -268, true), new P(17, -268, true), new P(14, -226, true), new P(-14, -226, true)), Tone.Gold, 5, 2.6f);
                ink.Cel(Curve.Closed(new P(-18, -266, true), (-36, -318), (-20, -368), new P(12, -420, true), (30, -350), (32, -306), new P(18, -266, true)), Tone.Paper, 9, 3);
                // The wet part shares the tip (12, -420) with the hair. No Within scope trims it,
                // so its sides have to be kept along the hair's edge by hand.
                ink.Fill(Curve.Closed((-30, -334), (-14, -326), (6, -338), (31, -330), (24, -368), new P(12, -420, true), (-18, -372)), accent.Base);
                foreach (var (x, y, r) in new[] { (44f, -410f, 8f), (60f, -380f, 5f), (-20f, -420f, 6f) }) ink.Circle(x, y, r, accent.Base);
                break;
            case "fan":
                {
                    for (var i = 0; i < 9; i++)
                    {
                        // The scope ends with each pass of the loop, so the turns don't add up.
                        // From -68 to 68 in steps of 17 there are nine leaves. At 150 out, 17
                        // degrees span about 44.5 and a leaf is 44 wide, so they just meet;
                        // another count needs another step or width.
                        using var scope = ink.At(0, 6, -68 + i * 17);
                        ink.Cel(Curve.Closed(new P(-3, -10, true), new P(-22, -150, true), (0, -157), new P(22, -150, true), new P(3, -10, true)), i % 2 == 0 ? Tone.Of("#FFF1E0") : Tone.Of("#F9D9CC"), 3, 2);
                        ink.Fill(Curve.Closed(new P(-21, -146, true), (0, -154), new P(21, -146, true), new P(17, -120, true), (0, -126), new P(-17, -120, true)), fine ? Tone.Gold.Base : accent.Base);
                        ink.Cord(Tone.Wood.Base, 4, (0, -6), (0, -84));
                    }
                    using (ink.At(0, -78, 0, 1.25f)) Ornament.Flower(ink, accent, Tone.Gold);
                    using (ink.At(-6, 12, 14)) Ornament.Tassel(ink, accent, 74);
                    break;
                }
            case "bow":
                // The string goes first, so that the bow's limbs cover its two ends.
                ink.Cord(Tone.Paper.Base, 2.4f, (22, -330), (22, 250));
                ink.Cel(Curve.Ribbon([(34, -344), (10, -300), (-26, -170), (0, -6), (-18, 120), (8, 220), (34, 262)], _ => 15, false), Tone.Of("#2F5C80"), 4, 2.8f);
                // The offsets from y = -150 follow the bow's curve: the band at -240 starts at x =
                // -20.6, the one at 180 at x = -6.2. They are fitted to the points of the ribbon
                // above and must change with them.
                foreach (var y in new[] { -240f, -110f, 90f, 180f }) ink.Cord(Tone.Gold.Base, 5, (-26 + MathF.Abs(y + 150) * .06f, y), (2 + MathF.Abs(y + 150) * .03f, y - 4));
                ink.Cel(Curve.Closed(new P(-9, -36, true), new P(10, -36, true), new P(8, 36, true), new P(-11, 36, true)), accent, 4, 2.4f);
                break;
            case "abacus":
                // The frame ends at 120 on either side, and Held puts the hands at 122; keep the
                // two in step.
                ink.Cel(Curve.Closed(new P(-120, -44, true), new P(120, -44, true), new P(120, 38, true), new P(-120, 38, true)), Tone.Wood, 6, 3.4f);
                ink.Fill(Curve.Closed(new P(-108, -33, true), new P(108, -33, true), new P(108, 28, true), new P(-108, 28, true)), new SKColor(0xFFF6E2B8));
                for (var i = 0; i < 9; i++)
                {
                    float x = -96 + i * 24;
                    ink.Cord(Tone.Wood.Deep, 2, (x, -33), (x, 28));
                    // The remainders shift the beads from rod to rod. Rod 5, for example, has them
                    // at -20, 4, 15 and 22. The first bead stays above the beam at -13 and the
                    // others below it. Rods 0, 4 and 8 take the accent.
                    foreach (var y in new[] { -26f + i % 2 * 6, -4 + i % 3 * 4, 9 + i % 3 * 3, 22f }) { ink.Oval(x, y, 10, 5.4f, Tone.Gold.Line); ink.Oval(x, y, 8, 4, i % 4 == 0 ? accent.Base : Tone.Gold.Base); }
                }
                ink.Cord(Tone.Wood.Shade, 6, (-112, -13), (112, -13));
                break;
            case "shamisen":
                Shaft(ink, Tone.Of("#7A3A30"), 330, 60, 17);
                // The body covers the foot of the neck, which ends at 60, and lies wholly below
                // the origin.
                ink.Cel(Curve.Closed((-58, 52), (0, 44), (58, 52), (66, 110), (58, 170), (0, 178), (-58, 170), (-66, 110)), Tone.Of("#8C4632"), 10, 3.4f);
                ink.Cel(Curve.Closed((-48, 62), (0, 55), (48, 62), (54, 110), (48, 160), (0, 167), (-48, 160), (-54, 110)), Tone.Paper, 6, 2.4f);
                // The strings widen from 4 to 6.4 off the middle and end at 150, still on the
                // skin.
                foreach (var x in new[] { -4f, 0f, 4f }) ink.Cord(Tone.Gold.Shade, 1.5f, (x, -330), (x * 1.6f, 150));
                for (var i = 0; i < 3; i++) ink.Cord(Tone.Gold.Line, 8, (-26, -300 + i * 22), (26, -306 + i * 22));
                // Painted after the strings to cover their upper ends at -330.
                ink.Cel(Curve.Closed(new P(-10, -326, true), (-14, -358), new P(10, -374, true), new P(10, -326, true)), Tone.Of("#7A3A30"), 4, 2.6f);
                break;
            case "talisman":
                for (var i = 0; i < 5; i++)
                {
                    using var scope = ink.At(0, 8, -44 + i * 22);
                    ink.Cel(Curve.Closed(new P(-23, -44, true), new P(23, -44, true), new P(25, -142, true), new P(-25, -142, true)), fine ? Tone.Of("#FFE9A8") : Tone.Paper, 4, 2.6f);
                    // The first corner is given again at the end, because Cord takes a list of
                    // points here and would leave the frame open.
                    ink.Cord(accent.Base, 2.6f, new P(-17, -52, true), new P(17, -52, true), new P(18, -134, true), new P(-18, -134, true), new P(-17, -52, true));
                    ink.Line(accent.Base, 7, (-8, -122), (8, -104), (-7, -86), (9, -66));
                    ink.Circle(0, -94, 5, accent.Shade);
                }
                break;
            case "card":
                {
                    using var scope = ink.At(0, -4, 6);
                    ink.Cel(Curve.Closed(new P(-47, -26, true), new P(47, -26, true), new P(47, -158, true), new P(-47, -158, true)), Tone.Paper, 5, 3);
                    ink.Cord(Tone.Gold.Base, 3.4f, new P(-38, -36, true), new P(38, -36, true), new P(38, -148, true), new P(-38, -148, true), new P(-38, -36, true));
                    ink.Circle(0, -92, 25, accent.Base);
                    // The bars have the paper's colour, so they show only as cuts through the
                    // disc. They reach 26 from the middle and the disc 25, which slices it from
                    // side to side.
                    for (var i = 0; i < 3; i++) ink.Cord(Tone.Paper.Base, 3.4f, (-26, -84 + i * 8), (26, -84 + i * 8));
                    break;
                }
            case "great shield":
                {
                    // Twin gets the right half alone, from the top middle to the bottom middle, so
                    // an edit there changes both sides.
                    var shield = Curve.Twin(new P(0, -230), new P(110, -200, true), (124, -60), (104, 120), new P(0, 262, true));
                    ink.Cel(shield, Tone.Of("#7E93B8"), 16, 4.2f);
                    using (ink.Within(shield)) ink.Fill(Curve.Twin(new P(0, -196), new P(84, -172, true), (95, -56), (80, 100), new P(0, 212, true)), Ink.Down(-200, 210, new(0xFF3C4C80), new(0xFF2A3462)));
                    // The border repeats the points of the inner panel; the two lists must stay
                    // equal or the gold leaves the edge.
                    ink.Outline(Curve.Twin(new P(0, -196), new P(84, -172, true), (95, -56), (80, 100), new P(0, 212, true)), Tone.Gold.Base, 6);
                    using (ink.At(0, -20)) { Ornament.Snowflake(ink, Tone.Steel.Deep, 74, 17); Ornament.Snowflake(ink, SKColors.White, 74, 10); using (ink.At(0, 0, 0, 1)) Ornament.Star(ink, Tone.Gold, 6, .6f, 17); }
                    foreach (var (x, y) in new[] { (-98f, -184f), (98f, -184f), (-108f, -40f), (108f, -40f), (0f, 234f) }) { ink.Circle(x, y, 8, Tone.Gold.Line); ink.Circle(x, y, 5.6f, Tone.Gold.Light); }
                    break;
                }
            case "star globe":
                {
                    ink.Glow(0, -92, 170, new SKColor(140, 200, 255, 130), SKBlendMode.Screen);
                    using var globe = new SKPath();
                    globe.AddCircle(0, -92, 66);
                    // The globe spans -158 to -26, and the shading from -160 to -20 just takes it
                    // in.
                    ink.Fill(globe, Ink.Down(-160, -20, new(0xFF1C2458), new(0xFF3A56A8), new(0xFF8CC8F0)));
                    using (ink.Within(globe))
                    {
                        // These points are those of the first four stars in the next line, so that
                        // the lines join them. The last two stars stand alone.
                        ink.Cord(SKColors.White.WithAlpha(120), 2, new P(-34, -112), new P(-6, -130, true), new P(24, -100, true), new P(8, -64));
                        foreach (var (x, y, r) in new[] { (-34f, -112f, 11f), (-6f, -130f, 8f), (24f, -100f, 14f), (8f, -64f, 9f), (-30f, -68f, 6f), (42f, -70f, 5f) }) using (ink.At(x, y)) Ornament.Sparkle(ink, SKColors.White, r);
                    }
                    ink.Cord(globe, new SKColor(0xFF1A2050), 4);
                    using var ring = new SKPath();
                    ring.AddOval(new SKRect(-104, -112, 104, -72));
                    using (ink.At(0, 0, -14))
                    {
                        using var front = new SKPath();
                        // Skia counts degrees clockwise from the right, so -20 with a sweep of 220
                        // runs through the bottom to 200. The open part at the top makes the ring
                        // seem to pass behind the globe.
                        front.AddArc(new SKRect(-82, -112, 118, -66), -20, 220);
                        ink.Cord(front, Tone.Gold.Line, 9);
                        ink.Cord(front, Tone.Gold.Base, 5);
                    }
                    ink.Line(SKColors.White.WithAlpha(210), 9, (-48, -112), (-34, -136), (-12, -148));
                    break;
                }
            case "umbrella":
                {
                    // Scaling comes before the shift, so the -52 is itself enlarged: a point at y
                    // lands at 1.45 * (y - 52), and the shaft's top at -300 comes to -510.4.
                    ink.Canvas.Scale(1.45f);
                    ink.Canvas.Translate(0, -52);
                    Shaft(ink, Tone.Wood, 300, 150, 9);
                    var tone = Tone.Of("#7A6CB8");
                    for (var i = 0; i < 8; i++)
                    {
                        float a = -1 + i / 4f, b = -1 + (i + 1) / 4f;
                        // A point on the rim for t from -1 to 1. The middle lies at (0, -252) and
                        // the ends at about y = -194, so the rim droops outwards. The .94 keeps
                        // the root above zero at both ends.
                        P Rim(float t) => new(t * 250, -236 - MathF.Sqrt(1 - t * t * .94f) * 16 + t * t * 46);
                        // Each panel's b is the next one's a, so neighbours share an edge without
                        // a gap. The sides bulge by 24 and the rim is lifted by 12 between ribs,
                        // which gives the scallops.
                        ink.Cel(Curve.Closed(new P(0, -366, true), (P.Mix((0, -366), Rim(a), .5f) + (a * 26, -24f)), Rim(a).Sharp, (P.Mix(Rim(a), Rim(b), .5f) + (0f, -12f)), Rim(b).Sharp, (P.Mix((0, -366), Rim(b), .5f) + (b * 26, -24f))), i % 2 == 0 ? tone : Tone.Of("#9486CC"), 4, 2.6f);
                    }
                    ink.Line(accent.Light, 9, .5f, (-150, -288), (0, -322), (150, -288));
                    // The cap hides the point at -366 where all eight panels meet.
                    ink.Cel(Curve.Closed((-9, -384), (9, -384), (12, -360), (-12, -360)), Tone.Gold, 3, 2.4f);
                    break;
                }
            case "long pipe":
                ink.Cel(Curve.Closed(new P(-4, 70, true), new P(4, 70, true), new P(6, -150, true), new P(-6, -150, true)), Tone.Dark, 3, 2.4f);
                ink.Cel(Curve.Closed(new P(-7, -140, true), new P(7, -140, true), (8, -186), new P(24, -200, true), new P(20, -220, true), new P(-12, -208, true)), Tone.Gold, 3, 2.4f);
                ink.Cel(Curve.Closed(new P(-5, 40, true), new P(5, 40, true), new P(4, 84, true), new P(-4, 84, true)), Tone.Gold, 2, 2.2f);
                // Each puff rises by 30, grows by 8 and loses 26 of its alpha: 130, 104, 78, 52. A
                // seventh puff would go below zero, and the cast to byte would wrap round to a
                // strong one.
                for (var i = 0; i < 4; i++) ink.Glow(26 + i * 14, -230 - i * 30, 16 + i * 8, new SKColor(220, 210, 250, (byte)(130 - i * 26)));
                break;
            case "firefly lamp":
                ink.Cord(Tone.Gold.Line, 6, (0, 0), (-14, 18), (0, 34), (14, 18), (0, 0));
                using (ink.At(0, 34))
                {
                    ink.Glow(0, 64, 160, new SKColor(200, 250, 110, 150), SKBlendMode.Screen);
                    var glass = Curve.Closed((0, 4), (38, 18), (46, 70), (34, 112), (0, 120), (-34, 112), (-46, 70), (-38, 18));
                    // The first byte of each colour is its alpha, here below full, so the glow
                    // painted before shines through the glass.
                    ink.Fill(glass, Ink.Down(0, 120, new SKColor(0xE08CC880), new SKColor(0xF0F0FFB0)));
                    foreach (var (x, y) in new[] { (-16f, 50f), (14f, 36f), (8f, 78f), (-12f, 92f), (24f, 64f) }) { ink.Glow(x, y, 16, new SKColor(0xFFF6FF90)); ink.Circle(x, y, 3.6f, SKColors.White); }
                    ink.Outline(glass, Tone.Of("#3A5A4A").Line, 3.2f);
                    ink.Line(SKColors.White.WithAlpha(200), 6, (-30, 36), (-36, 64), (-30, 92));
                    foreach (var y in new[] { 4f, 120f }) ink.Cel(Curve.Closed(new P(-28, y - 7, true), new P(28, y - 7, true), new P(34, y + 7, true), new P(-34, y + 7, true)), Tone.Gold, 4, 2.4f);
                }
                break;
            case "giant lantern":
                ink.Cel(Curve.Closed(new P(-5, -10, true), new P(5, -10, true), new P(5, 30, true), new P(-5, 30, true)), Tone.Wood, 2, 2);
                using (ink.At(0, -202)) Lantern(ink, 190, 200, Tone.Of("#F5874A"), new(0xFFFFA848), "star");
                break;
            case "open book": using (ink.At(-8, -44)) Book(ink, 92, accent, true); break;
            case "pillow book":
                using (ink.At(0, 10, -6))
                {
                    ink.Cel(Curve.Closed((-96, -46), (0, -58), (96, -46), (108, 0), (96, 50), (0, 60), (-96, 50), (-108, 0)), Tone.Of("#D9CCF0"), 12, 3.4f);
                    ink.Line(accent.Base, 6, (-88, 38), (0, 47), (88, 38));
                    using (ink.At(0, -4, 0, 1.3f)) Ornament.Crescent(ink, Tone.Gold, 22);
                    // The sign of x * y is the same for opposite corners, so each diagonal pair
                    // shares one angle.
                    foreach (var (x, y) in new[] { (-102f, -48f), (102f, -48f), (-102f, 52f), (102f, 52f) }) using (ink.At(x, y, x * y > 0 ? -45 : 45, .6f)) Ornament.Tassel(ink, accent, 34);
                }
                break;
            case "scroll":
                ink.Cel(Curve.Closed(new P(-126, -52, true), (-40, -40), (40, -52), new P(126, -40, true), new P(126, 46, true), (40, 34), (-40, 48), new P(-126, 36, true)), Tone.Paper, 6, 3);
                // Columns run from right to left, 18.5 apart, from x = 92 to -93. The remainder
                // makes their feet uneven, between 8 and 25: the first four end at 8, 15, 22 and
                // 11.
                for (var i = 0; i < 11; i++) ink.Line(Tone.Dark.Base, 4.6f, (92 - i * 18.5f, -30), (94 - i * 18.5f, -6), (90 - i * 18.5f, 8 + i * 7 % 18));
                // The rollers cover the paper's cut ends at 126. Held places the hands at 134,
                // just by them.
                foreach (var x in new[] { -132f, 132f })
                    using (ink.At(x, 0)) { ink.Cel(Curve.Closed(new P(-13, -58, true), new P(13, -58, true), new P(13, 54, true), new P(-13, 54, true)), accent, 5, 2.8f); foreach (var y in new[] { -62f, 58f }) ink.Oval(0, y, 9, 7, Tone.Gold.Shade); }
                break;
            case "kite":
                ink.Cord(Tone.Paper.Base, 2.6f, (0, 0), (-30, -90), (-34, -190));
                using (ink.At(-40, -300, -16)) Kite(ink, accent);
                break;
            // Names without a case are passed on unchecked, as Held does with Keepsake.Reach.
            default: Keepsake.Draw(ink, name, look); break;
        }
    }
}
