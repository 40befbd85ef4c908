/*
 * Paints the object a person holds, chosen by name, around an origin that the caller has already
 * put in place. Draw is one switch in which each case paints its object from back to front, so the
 * order of the calls decides what hides what, and a case restores its own shifts, turns and clips
 * by leaving their using scopes. Open, Bow and Steam are pieces that several cases borrow or that
 * would crowd a case. Reach goes with Draw: its distances fit the outlines painted here, so
 * whoever changes the width of an object has to look at both. Nothing is remembered between calls.
 */
using SkiaSharp;

namespace Content.Figures;

/// <summary>What the stories of each person are about, as they hold it before their chest with both hands. The origin is its middle.</summary>
public static class Keepsake
{
    /// <summary>
    /// Fixed tones that belong to the objects, whoever holds them. The only colour that comes from
    /// the person is the accent worked out in Draw.
    /// </summary>
    private static readonly Tone RED = Tone.Of("#D2402C"), INDIGO = Tone.Of("#34427E"), GREEN = Tone.Of("#5E9E5A");
    private static readonly SKColor WRITING = new(0xFF4A3A5E);

    /// <summary>Neither a weapon nor what a card holds.</summary>
    public static bool Is(string name) => Weapon.Height(name) == -40;

    /// <summary>How far from the middle the hands are.</summary>
    public static float Reach(string name) => name switch
    {
        "last ticket" => 104,
        "signal flags" => 34,
        "smith's hammer" => 88,
        "first bell" => 70,
        "letter" => 100,
        "lamp with a name" => 62,
        "mask" => 78,
        "flowerpot" => 56,
        "rice ball" => 84,
        "firework shell" => 82,
        "sword in its sheath" => 128,
        "tea" => 60,
        _ => 106,
    };

    /// <summary>
    /// The name has to match a case letter for letter. The accent is worked out before the name is
    /// looked at, so the look needs a colour that Tone.Of accepts, although only the step book, the
    /// ledger, the small kite and the sheathed sword use it.
    /// </summary>
    public static void Draw(Ink ink, string name, Look look)
    {
        var accent = Tone.Of(look.accent_color);
        switch (name)
        {
            case "last ticket":
                using (ink.At(0, 0, -7))
                {
                    // The points at (54, -52) and (54, 52) cut a notch into the upper and the
                    // lower edge, and the uneven points near x = -104 to -113 make the left edge
                    // look torn.
                    ink.Cel(Curve.Closed(new P(-112, -62, true), new P(46, -62, true), (54, -52), new P(62, -62, true), new P(112, -62, true), new P(112, 62, true), new P(62, 62, true), (54, 52), new P(46, 62, true), new P(-112, 62, true), (-104, 30), (-113, 4), (-105, -28)), Tone.Of("#F0DDB0"), 7, 3);
                    ink.Cord(Tone.Wood.Base, 3, new P(-94, -48, true), new P(42, -48, true), new P(42, 48, true), new P(-94, 48, true), new P(-94, -48, true));
                    // Seven dashes, from y = -44 to y = 40, each 6 long with a gap of 8. They
                    // stand at x = 54, in line with the two notches, and the last ends at 46,
                    // short of the lower notch at 52.
                    for (var y = -44; y < 50; y += 14) ink.Cord(Tone.Wood.Shade, 3, (54, y), (54, y + 6));
                    // the boat that waits
                    ink.Fill(Curve.Closed(new P(-66, 14, true), new P(16, 14, true), new P(2, 34, true), new P(-52, 34, true)), INDIGO.Base);
                    ink.Fill(Curve.Closed(new P(-26, -36, true), new P(12, 8, true), new P(-26, 8, true)), INDIGO.Base);
                    ink.Fill(Curve.Closed(new P(-32, -28, true), new P(-32, 8, true), new P(-58, 8, true)), INDIGO.Shade);
                    ink.Line(INDIGO.Base, 5, (-84, 40), (-50, 36), (-16, 42), (30, 37));
                    // The ring is stroked from a path, and the path has to live until Cord has
                    // used it; the using keeps it to the end of this scope.
                    using var stamp = new SKPath();
                    stamp.AddCircle(84, 0, 17);
                    ink.Cord(stamp, RED.Base, 5);
                    ink.Circle(84, 0, 8, RED.Base);
                }
                break;
            case "step book":
                // The pages have to be there first, as the footprints are painted on them, three
                // on each side of the fold at x = 0.
                Open(ink, Tone.Of("#C05A6A"));
                foreach (var (x, y, turn) in new[] { (-82f, 22f, 20f), (-58f, -6f, 34f), (-30f, 12f, 10f), (24f, -8f, -14f), (50f, 18f, -30f), (80f, -12f, 6f) })
                    using (ink.At(x, y, turn))
                    {
                        ink.Oval(0, 4, 7, 11, accent.Base);
                        ink.Oval(0, -10, 8, 6, accent.Base);
                        // Five toes in an arc: i = 0 sits highest at y = -19, i = -2 and i = 2
                        // lowest at -15.8, at x = -7.6 and 7.6.
                        for (var i = -2; i <= 2; i++) ink.Circle(i * 3.8f, -19 + MathF.Abs(i) * 1.6f, 2.3f, accent.Base);
                    }
                break;
            case "signal flags":
                // Place, turn and cloth are multiplied by side, so one set of numbers serves both
                // flags. Side -1 comes second and lies on top where the sticks cross. Reach puts
                // the hands at 34, close to the sticks at 30.
                foreach (var side in stackalloc[] { 1, -1 })
                    using (ink.At(side * 30, 0, side * 26))
                    {
                        ink.Cel(Curve.Closed(new P(-5, 74, true), new P(5, 74, true), new P(4, -168, true), new P(-4, -168, true)), Tone.Wood, 3, 2.4f);
                        var flag = Curve.Closed(new P(side * 4, -166, true), (side * 56, -174), new P(side * 108, -160, true), (side * 112, -112), new P(side * 104, -66, true), (side * 54, -78), new P(side * 4, -70, true));
                        ink.Cel(flag, side < 0 ? Tone.Of("#F4C84A") : Tone.Paper, 6, 3);
                        // Both patterns are clipped to the flag. The red triangle needs it, as its
                        // corners at -112 and -170 reach past the cloth.
                        using (ink.Within(flag))
                            if (side < 0) ink.Fill(Curve.Closed(new P(-4, -170, true), new P(-112, -170, true), new P(-4, -66, true)), RED.Base);
                            else ink.Fill(Curve.Closed(new P(34, -142, true), new P(80, -142, true), new P(80, -98, true), new P(34, -98, true)), INDIGO.Base);
                        // Drawn last and outside the clip, so that the patterns do not cover the
                        // inner half of the edge.
                        ink.Outline(flag, Tone.Wood.Line, 3);
                    }
                break;
            case "smith's hammer":
                using (ink.At(0, 6, -64))
                {
                    ink.Cel(Curve.Closed(new P(-11, 128, true), new P(11, 128, true), (8, 0), new P(9, -92, true), new P(-9, -92, true), (-8, 0)), Tone.Wood, 5, 2.8f);
                    // The head spans y = -128 to -76 and so hides the end of the handle, which
                    // stops at -92.
                    ink.Cel(Curve.Closed(new P(-58, -128, true), new P(44, -128, true), new P(66, -110, true), new P(66, -92, true), new P(44, -76, true), new P(-58, -76, true)), Tone.Of("#7A8098"), 11, 3.4f);
                    ink.Cel(Curve.Closed(new P(-70, -134, true), new P(-50, -134, true), new P(-50, -70, true), new P(-70, -70, true)), Tone.Steel, 6, 3);
                    ink.Line(SKColors.White.WithAlpha(160), 6, (-40, -116), (0, -119), (40, -116));
                    // The turn of 64 takes back the -64 of the hammer, so the bow hangs upright
                    // however the hammer leans. Whoever changes one angle has to change the other.
                    using (ink.At(0, -56, 64)) Bow(ink, RED, 1.5f);
                }
                break;
            case "first bell":
                // A wide dark line under a narrower light one gives a cord with a rim, here (13 -
                // 9) / 2 = 2 on each side. The mask, the parcel, the drawer, the shadow and the
                // sword use the same pair, and the dark one has to come first.
                ink.Cord(RED.Line, 13, (-34, -102), (0, -62), (34, -102));
                ink.Cord(RED.Base, 9, (-34, -102), (0, -62), (34, -102));
                ink.Cel(Curve.Closed((-76, 6), (-66, -36), (-30, -62), (30, -62), (66, -36), (76, 6), (58, 50), (0, 74), (-58, 50)), Tone.Gold, 16, 3.4f);
                ink.Line(Tone.Gold.Line, 7, (-76, 8), (0, 24), (76, 8));
                ink.Line(Tone.Gold.Line, 9, .6f, (0, 26), (0, 50), (0, 70));
                ink.Circle(0, 30, 10, Tone.Gold.Line);
                ink.Oval(-34, -26, 12, 18, SKColors.White.WithAlpha(215));
                // The cord dips to y = -62, where the bell begins, and the bow at -66 covers the
                // joint.
                using (ink.At(0, -66)) Bow(ink, RED, 1.6f);
                break;
            case "portrait":
                {
                    ink.Cel(Curve.Closed(new P(-112, -96, true), new P(112, -96, true), new P(112, 88, true), new P(-112, 88, true)), Tone.Gold, 8, 3.4f);
                    // The picture lies inside the frame and leaves 20 of it on the left and right
                    // and 19 above and below. The same curve serves as ground, as clip and as
                    // outline, so the three cannot drift apart.
                    var canvas = Curve.Closed(new P(-92, -77, true), new P(92, -77, true), new P(92, 69, true), new P(-92, 69, true));
                    ink.Fill(canvas, Ink.Down(-77, 69, new(0xFFE88A5A), new(0xFFF6D49A)));
                    // The shoulders reach down to y = 90 while the picture ends at 69; the clip
                    // cuts them off at the frame.
                    using (ink.Within(canvas))
                    {
                        // the binder, bored: the head on one hand, and asleep
                        ink.Fill(Curve.Closed((-70, 90), (-56, 40), (0, 26), (60, 38), (84, 90)), INDIGO.Base);
                        // The tilt holds for the head and its face only. It ends with this block,
                        // so the outline and the red mark after it stand straight again.
                        using var sleeper = ink.At(4, -6, 14);
                        ink.Fill(Curve.Closed((-50, -10), (-44, -52), (0, -66), (46, -50), (52, -4), (44, 20), (-44, 20)), Tone.Of("#5A3A34").Base);
                        ink.Fill(Curve.Closed((-40, -12), (0, -26), (40, -12), (38, 20), (0, 42), (-38, 20)), new SKColor(0xFFFFE0C4));
                        foreach (var side in stackalloc[] { -1, 1 }) ink.Line(Tone.Wood.Line, 6, (side * 10, 4), (side * 19, 9), (side * 29, 3));
                        ink.Oval(4, 26, 6, 5, Tone.Of("#B04048").Base);
                        ink.Line(new SKColor(0xFF8CC8E8), 7, .7f, (10, 28), (14, 36), (13, 48));
                    }
                    ink.Outline(canvas, Tone.Gold.Line, 2.6f);
                    ink.Line(RED.Base, 6, (62, 54), (70, 46), (82, 56));
                    break;
                }
            case "ledger":
                using (ink.At(0, 0, -3))
                {
                    ink.Cel(Curve.Closed(new P(-104, -70, true), new P(112, -84, true), new P(122, 62, true), new P(-96, 84, true)), Tone.Paper, 8, 3);
                    // Seven edges of pages, 3.4 apart. The lowest runs from y = 74 to 54, the
                    // highest from 53.6 to 33.6, which the cover hides, as its own lower edge runs
                    // from 56 to 38.
                    for (var i = 0; i < 7; i++) ink.Cord(Tone.Paper.Deep, 2, (-98, 74 - i * 3.4f), (120, 54 - i * 3.4f));
                    // The term x * .06 lets the tabs follow the slant of the cover: the foot of
                    // the first lies at -70 + 2.4 = -67.6, that of the last at -70 - 3.48 =
                    // -73.48. They are painted before the cover, which hides their feet.
                    foreach (var (x, tab) in new[] { (-40f, RED), (10f, Tone.Gold), (58f, INDIGO) }) ink.Cel(Curve.Closed(new P(x, -70 - x * .06f, true), new P(x + 24, -72 - x * .06f, true), new P(x + 24, -98 - x * .06f, true), new P(x, -96 - x * .06f, true)), tab, 3, 2);
                    var cover = Curve.Closed(new P(-112, -74, true), new P(106, -88, true), new P(112, 38, true), new P(-108, 56, true));
                    ink.Cel(cover, accent, 10, 3.4f);
                    ink.Cel(Curve.Closed(new P(-44, -62, true), new P(46, -68, true), new P(50, 28, true), new P(-42, 34, true)), Tone.Paper, 4, 2.4f);
                    foreach (var y in new[] { -48f, -26f, -4f, 16f }) ink.Line(WRITING, 9, .3f, (-24, y), (4, y - 7), (30, y - 1));
                    ink.Line(WRITING, 9, .2f, (4, -58), (3, -20), (-4, 26));
                    ink.Cord(Tone.Gold.Line, 9, (-88, -80), (-86, 60));
                    ink.Cord(Tone.Gold.Base, 5, (-88, -80), (-86, 60));
                    using (ink.At(-86, 52)) Ornament.Tassel(ink, Tone.Gold, 62);
                }
                break;
            case "letter":
                using (ink.At(0, 0, -5))
                {
                    ink.Cel(Curve.Closed(new P(-108, -66, true), new P(108, -66, true), new P(108, 66, true), new P(-108, 66, true)), Tone.Paper, 8, 3.2f);
                    ink.Line(Tone.Paper.Deep, 4, .9f, (-106, 64), (-40, 14), (-10, -6));
                    ink.Line(Tone.Paper.Deep, 4, .9f, (106, 64), (40, 14), (10, -6));
                    // The flap comes after the two folds and hides their inner ends at (-10, -6)
                    // and (10, -6), so they seem to run on beneath it.
                    ink.Cel(Curve.Closed(new P(-108, -66, true), new P(108, -66, true), new P(0, 16, true)), Tone.Of("#F2E4C8"), 5, 3);
                    // The seal, 23 in radius around y = 10, covers the tip of the flap at y = 16.
                    // The flap has to be there before it.
                    ink.Circle(0, 10, 23, RED.Line);
                    ink.Circle(0, 10, 20, RED.Base);
                    ink.Circle(-4, 6, 9, RED.Light.WithAlpha(130));
                    using (ink.At(8, 30, 52)) Ornament.Feather(ink, Tone.Dark, 118);
                }
                break;
            case "lamp with a name":
                // The shift of -84 is half of the 168 given to the lantern, which is drawn from
                // its top downwards, so that its middle comes to the origin. The writing below
                // counts from that top as well.
                using (ink.At(0, -84))
                {
                    Weapon.Lantern(ink, 128, 168, Tone.Of("#F6C674"), new(0xFFFFC860));
                    foreach (var (y, w) in new[] { (48f, 20f), (68f, 28f), (92f, 22f), (116f, 26f) }) ink.Line(WRITING, 9, .3f, (-w, y + 2), (0, y - 5), (w, y));
                    ink.Line(WRITING, 10, .2f, (2, 36), (0, 84), (-6, 132));
                }
                break;
            case "mask":
                {
                    var face = Curve.Twin((0, -52), new P(46, -62), new P(88, -130, true), new P(98, -36), (86, 30), (36, 86), (0, 110));
                    ink.Cel(face, Tone.Paper, 15, 3.4f);
                    // Every x in this loop is multiplied by side, so a change to one ear, eye,
                    // whisker or string changes both.
                    foreach (var side in stackalloc[] { -1, 1 })
                    {
                        ink.Fill(Curve.Closed(new P(side * 58, -62, true), new P(side * 83, -108, true), new P(side * 88, -40, true)), RED.Base);
                        ink.Fill(Curve.Closed(new P(side * 16, 20, true), (side * 42, -8), new P(side * 76, -20, true), (side * 50, 14)), Tone.Dark.Base);
                        ink.Line(RED.Base, 9, (side * 44, 42), (side * 62, 34), (side * 78, 24));
                        ink.Line(RED.Base, 7, (side * 36, 58), (side * 52, 54), (side * 66, 46));
                        ink.Cord(RED.Line, 8, (side * 92, 0), (side * 112, 34), (side * 104, 92));
                        ink.Cord(RED.Base, 5, (side * 92, 0), (side * 112, 34), (side * 104, 92));
                    }
                    ink.Fill(Curve.Closed((0, -44), (11, -26), (0, 6), (-11, -26)), RED.Base);
                    ink.Oval(0, 84, 12, 8, Tone.Dark.Base);
                    ink.Line(Tone.Dark.Base, 4, (-22, 94), (0, 100), (22, 94));
                    break;
                }
            case "parcel":
                using (ink.At(0, 0, 4))
                {
                    // The same box moved by 12 to the right and down. The front, painted over it,
                    // leaves a strip of 12 on those two sides, which gives the parcel its depth.
                    ink.Cel(Curve.Closed(new P(-96, -84, true), new P(96, -84, true), new P(108, -72, true), new P(108, 88, true), new P(-84, 88, true), new P(-96, 76, true)), Tone.Of("#B58452"), 0, 3.4f);
                    ink.Cel(Curve.Closed(new P(-96, -84, true), new P(96, -84, true), new P(96, 76, true), new P(-96, 76, true)), Tone.Of("#D9AE76"), 10, 3);
                    // a corner has torn: it is a picture book
                    var corner = Curve.Closed(new P(96, -84, true), new P(96, -22, true), (74, -30), (62, -48), (44, -52), new P(34, -84, true));
                    // The piece shares the upper right corner of the front and is laid over it, so
                    // the hole is a patch of another colour and nothing is cut out. The star is
                    // clipped to it.
                    ink.Cel(corner, INDIGO, 4, 2.6f);
                    using (ink.Within(corner)) using (ink.At(74, -62, 12, .9f)) Ornament.Star(ink, Tone.Gold);
                    foreach (var (from, to) in new (P, P)[] { ((-96, -2), (96, -2)), ((-8, -84), (-8, 76)) })
                    {
                        ink.Cord(Tone.Paper.Line, 8, from, to);
                        ink.Cord(Tone.Paper.Base, 5, from, to);
                    }
                    // The strings cross where x = -8 and y = -2, and the bow sits on just that
                    // point. It has to move when they do.
                    using (ink.At(-8, -2)) Bow(ink, Tone.Paper, 1.6f);
                }
                break;
            case "snowflakes":
                ink.Cel(Curve.Closed(new P(-114, -84, true), new P(114, -84, true), new P(118, 78, true), new P(-118, 78, true)), Tone.Of("#BFE4F2"), 9, 3.4f);
                for (var i = 0; i < 6; i++)
                {
                    // Whole-number division makes three columns and two rows: i = 4 gives column 1
                    // and row 1, so x = -70 + 70 = 0 and y = -42 + 76 = 34.
                    float x = -70 + i % 3 * 70, y = -42 + i / 3 * 76;
                    var place = Curve.Closed(new P(x - 30, y - 32, true), new P(x + 30, y - 32, true), new P(x + 30, y + 32, true), new P(x - 30, y + 32, true));
                    ink.Fill(place, Ink.Down(y - 32, y + 32, new(0xFF2C3A78), new(0xFF4A62AC)));
                    ink.Outline(place, Tone.Steel.Line, 2.4f);
                    // Turn and size follow from i, so the flakes differ from each other but look
                    // the same at each drawing. Even ones get 21, odd ones 18.
                    using (ink.At(x, y, i * 13)) Ornament.Snowflake(ink, SKColors.White, 21 - i % 2 * 3, 3.4f);
                }
                break;
            case "counted stars":
                {
                    var sky = Curve.Closed(new P(-106, -80, true), (0, -88), new P(106, -80, true), new P(104, 82, true), (0, 74), new P(-104, 82, true));
                    ink.Cel(sky, INDIGO, 9, 3.2f);
                    using (ink.Within(sky))
                    {
                        var stars = new (float X, float Y, float R)[] { (-78, -42, 17), (-42, -60, 12), (-16, -28, 19), (24, -52, 13), (60, -30, 20), (82, 10, 13), (40, 26, 16), (-6, 22, 11), (-46, 12, 15), (-78, 44, 12), (-28, 54, 17), (20, 60, 12), (70, 54, 15) };
                        // Joins the first nine of the thirteen stars in the order of the list; the
                        // last four stay single. The lines come first, so that the stars cover
                        // their ends. Putting a star in among the first nine changes the figure.
                        for (var i = 1; i < 9; i++) ink.Cord(SKColors.White.WithAlpha(110), 2.4f, (stars[i - 1].X, stars[i - 1].Y), (stars[i].X, stars[i].Y));
                        foreach (var (x, y, r) in stars) using (ink.At(x, y)) Ornament.Sparkle(ink, new SKColor(0xFFFFF2B0), r * 1.3f);
                    }
                    // The two rods come after the sky and outside its clip. Each is 18 wide around
                    // 110, so they cover the side edges of the sky, which lie at 104 to 106.
                    foreach (var x in new[] { -110f, 110f }) ink.Cel(Curve.Closed(new P(x - 9, -96, true), new P(x + 9, -96, true), new P(x + 9, 96, true), new P(x - 9, 96, true)), Tone.Gold, 5, 2.8f);
                    break;
                }
            case "flowerpot":
                ink.Cord(Tone.Wood.Base, 5, (0, 20), (2, -142));
                // The stem swings from one side of the stick to the other. Both start near y = 20,
                // where the rim of the pot covers them later.
                ink.Line(GREEN.Shade, 7, .2f, (-4, 22), (18, -14), (-16, -52), (16, -90), (-6, -128));
                // The leaves grow from x * .4, close to the stem: 28 becomes 11.2. The sign of the
                // turn is that of x, so a leaf points away from the stick.
                foreach (var (x, y, turn) in new[] { (28f, -6f, 70f), (-34f, -36f, -70f), (32f, -72f, 64f), (-26f, -104f, -58f) })
                    using (ink.At(x * .4f, y, turn)) ink.Cel(Curve.Closed(new P(0, 4, true), (-22, -16), (-15, -36), new P(0, -46, true), (15, -36), (22, -16)), GREEN, 5, 2.4f);
                foreach (var (x, y, turn) in new[] { (-20f, -132f, -18f), (26f, -112f, 40f) })       // still in bud
                    using (ink.At(x, y, turn))
                    {
                        ink.Cel(Curve.Closed(new P(-6, 6, true), (-13, -16), new P(0, -48, true), (13, -16), new P(6, 6, true)), Tone.Of("#8A6CD0"), 5, 2.4f);
                        ink.Line(Tone.Paper.Light, 4, .3f, (-3, 0), (4, -20), (0, -42));
                    }
                ink.Cel(Curve.Closed(new P(-52, 24, true), new P(52, 24, true), new P(38, 100, true), new P(-38, 100, true)), Tone.Of("#C8714A"), 10, 3.2f);
                // The rim spans y = 8 to 34. It comes last because it has to hide the upper edge
                // of the pot at 24 and the feet of stick and stem.
                ink.Cel(Curve.Closed(new P(-60, 8, true), new P(60, 8, true), new P(58, 34, true), new P(-58, 34, true)), Tone.Of("#D6845A"), 7, 3);
                break;
            case "breakfast":
                Steam(ink, -50, -54);
                Steam(ink, 56, -48);
                ink.Cel(Curve.Closed(new P(-118, 8, true), new P(118, 8, true), new P(108, 46, true), new P(-108, 46, true)), Tone.Of("#8C2F2A"), 8, 3.4f);
                ink.Cel(Curve.Closed((-118, 6), (0, -14), (118, 6), (0, 24)), Tone.Of("#B8443A"), 0, 3);
                // The rice comes before its bowl, whose rim near y = -20 hides the flat lower side
                // of the heap.
                ink.Cel(Curve.Closed((-86, -18), (-74, -46), (-50, -56), (-26, -46), (-14, -18)), Tone.Of("#FFFDF6"), 6, 2.6f);
                ink.Cel(Curve.Closed(new P(-90, -20, true), (-50, -14), new P(-10, -20, true), (-22, 6), new P(-34, 12, true), new P(-66, 12, true), (-78, 6)), INDIGO, 7, 2.8f);
                ink.Cel(Curve.Closed(new P(22, -20, true), (56, -14), new P(92, -20, true), (82, 6), new P(70, 12, true), new P(44, 12, true), (32, 6)), Tone.Of("#4A2A2E"), 6, 2.8f);
                // The soup is the other way round from the rice: it lies on the bowl and so has to
                // come after it.
                ink.Oval(57, -19, 31, 6, new SKColor(0xFFD9A25A));
                ink.Cel(Curve.Closed((-34, 14), (4, 4), (40, 14), (4, 27)), Tone.Paper, 4, 2.4f);
                ink.Cel(Curve.Closed((-22, 12), (-4, 4), (24, 8), (30, 15), (2, 19)), Tone.Of("#F08A62"), 4, 2.4f);
                break;
            case "drawer":
                // The papers are painted first and reach far below the upper edge of the front at
                // y = -26; the first, for one, goes down to about -52 + 70 = 18. The front then
                // hides their lower parts, so they seem to stand in the drawer.
                foreach (var (x, y, turn, tone) in new[] { (-70f, -52f, -16f, Tone.Paper), (-34f, -74f, -6f, Tone.Of("#F6E2A8")), (6f, -68f, 8f, Tone.Paper), (44f, -76f, -4f, Tone.Of("#F4C6C0")), (76f, -54f, 17f, Tone.Paper) })
                    using (ink.At(x, y, turn))
                    {
                        ink.Cel(Curve.Closed(new P(-34, -42, true), new P(34, -42, true), new P(34, 70, true), new P(-34, 70, true)), tone, 6, 2.6f);
                        // Each line ends 8 sooner than the one above it: at 20, 12 and 4.
                        for (var i = 0; i < 3; i++) ink.Cord(Tone.Paper.Deep, 3, (-22, -28 + i * 13), (20 - i * 8, -28 + i * 13));
                    }
                ink.Cel(Curve.Closed(new P(-118, -26, true), new P(118, -26, true), new P(118, 78, true), new P(-118, 78, true)), Tone.Wood, 9, 3.6f);
                // The first point is repeated at the end because a cord is an open line; without
                // it the left side would be missing. The ticket and the history close their frames
                // in the same way.
                ink.Cord(Tone.Wood.Shade, 4, new P(-104, -12, true), new P(104, -12, true), new P(104, 64, true), new P(-104, 64, true), new P(-104, -12, true));
                ink.Cel(Curve.Closed(new P(-50, -2, true), new P(50, -2, true), new P(50, 26, true), new P(-50, 26, true)), Tone.Paper, 4, 2.6f);
                for (var i = 0; i < 4; i++) ink.Line(WRITING, 7, .3f, (-36 + i * 21, 8), (-28 + i * 21, 18), (-22 + i * 21, 7));
                ink.Cord(Tone.Gold.Line, 10, (-22, 40), (0, 56), (22, 40));
                ink.Cord(Tone.Gold.Base, 6, (-22, 40), (0, 56), (22, 40));
                break;
            case "rice ball":
                {
                    var rice = Curve.Closed((0, -92), (40, -54), (86, 24), (76, 66), (0, 76), (-76, 66), (-86, 24), (-40, -54));
                    ink.Cel(rice, Tone.Of("#FFFDF4"), 13, 3.4f);
                    using (ink.Within(rice))
                    {
                        // The remainders scatter the 26 grains without chance, so they lie alike
                        // at each drawing. For i = 4, 164 % 150 = 14 gives x = -60, and 92 % 128 =
                        // 92 gives y = 30. Grains that fall beside the ball are cut off by the
                        // clip.
                        for (var i = 0; i < 26; i++) using (ink.At(-74 + i * 41 % 150, -62 + i * 23 % 128, i * 50)) ink.Oval(0, 0, 7, 3.4f, new SKColor(0xFFE6DDD6));
                        // The wrap reaches down to y = 90, past the rice at 76, and the clip gives
                        // it the curve of the ball. The outline after it is drawn without the
                        // clip.
                        ink.Cel(Curve.Closed(new P(-34, 8, true), new P(34, 8, true), new P(38, 90, true), new P(-38, 90, true)), Tone.Of("#2E4238"), 5, 2.8f);
                    }
                    ink.Outline(rice, Tone.Paper.Line, 3.4f);
                    break;
                }
            case "small kite":
                // The drawing is the one Weapon has; only place, tilt and size are set here.
                using (ink.At(0, -8, -7, .92f)) Weapon.Kite(ink, accent);
                break;
            case "history":
                using (ink.At(0, 0, 3))
                {
                    ink.Cel(Curve.Closed(new P(-84, -90, true), new P(96, -90, true), new P(104, 92, true), new P(-78, 96, true)), Tone.Paper, 7, 3);
                    // The lines start 1 apart at the top, from 98 to 101, and cross on their way
                    // down to 103, 100, 97 and 94.
                    for (var i = 0; i < 4; i++) ink.Cord(Tone.Paper.Deep, 2, (98 + i, -82), (103 - i * 3, 88));
                    ink.Cel(Curve.Closed(new P(-98, -96, true), new P(84, -96, true), new P(88, 88, true), new P(-94, 88, true)), Tone.Of("#6E3A5E"), 12, 3.4f);
                    ink.Cord(Tone.Gold.Base, 4, new P(-66, -80, true), new P(70, -80, true), new P(73, 72, true), new P(-63, 72, true), new P(-66, -80, true));
                    ink.Cel(Curve.Closed(new P(-32, -46, true), new P(38, -46, true), (8, -2), new P(38, 42, true), new P(-32, 42, true), (-2, -2)), Tone.Of("#DCEEF2"), 5, 2.8f);
                    ink.Fill(Curve.Closed(new P(-24, 38, true), (3, 14), new P(30, 38, true)), Tone.Gold.Base);
                    ink.Fill(Curve.Closed(new P(-16, -24, true), new P(22, -24, true), new P(3, -2, true)), Tone.Gold.Base);
                    // The two bars at y = -50 and 46 lie over the ends of the glass at -46 and 42,
                    // so they come after the glass and its sand.
                    foreach (var y in new[] { -50f, 46f }) ink.Cord(Tone.Gold.Light, 9, (-38, y), (44, y));
                    ink.Line(RED.Base, 11, .1f, (60, 84), (66, 112), (56, 138));
                }
                break;
            case "firework shell":
                // The fuse starts at (6, -78), inside the ball with its radius of 84, and is
                // painted first so that it seems to come out from behind. Glow and spark sit at
                // its other end.
                ink.Line(Tone.Paper.Shade, 9, .2f, (6, -78), (22, -112), (54, -118));
                ink.Glow(60, -120, 44, new SKColor(0xFFFFC040));
                using (ink.At(60, -120)) Ornament.Sparkle(ink, new SKColor(0xFFFFF6C0), 32);
                using (var round = new SKPath())
                {
                    round.AddCircle(0, 0, 84);
                    ink.Fill(round, Ink.Down(-84, 84, new(0xFFE9C07C), new(0xFFC28A4E)));
                    using (ink.Within(round))
                    {
                        // Each seam bulges: the one for x = 60 starts at 30, passes 72 in the
                        // middle and ends at 30. That makes the flat circle look round.
                        foreach (var x in new[] { -60f, -22f, 22f, 60f }) ink.Line(Tone.Wood.Base, 5, .5f, (x * .5f, -90), (x * 1.2f, 0), (x * .5f, 90));
                        // The band is drawn from -130 to 130 and cut to the ball by the clip.
                        ink.Line(RED.Base, 36, .5f, (-130, -4), (0, 10), (130, -4));
                        ink.Oval(-36, -42, 16, 11, SKColors.White.WithAlpha(170));
                    }
                    ink.Cord(round, Tone.Wood.Line, 3.4f);
                }
                using (ink.At(0, 6, 0, 1.7f)) Ornament.Chrysanthemum(ink, Tone.Gold, Tone.Paper);
                break;
            case "sword in its sheath":
                using (ink.At(0, 0, -5))
                {
                    ink.Cel(Curve.Closed(new P(-196, -8, true), (-60, -16), (60, -15), new P(96, -12, true), new P(96, 12, true), (0, 11), (-100, 14), new P(-198, 14, true)), Tone.Of("#F2F6FC"), 7, 3);
                    ink.Cel(Curve.Closed(new P(108, -12, true), (150, -9), new P(196, -4, true), new P(196, 19, true), (150, 14), new P(108, 12, true)), INDIGO, 5, 2.8f);
                    // Five squares turned by 45 degrees, from x = 122 to 186. The step of 1.4 lets
                    // them sink with the hilt, whose middle lies lower towards its end.
                    for (var i = 0; i < 5; i++) using (ink.At(122 + i * 16, 1 + i * 1.4f, 45)) ink.Fill(Curve.Closed(new P(-5, -5, true), new P(5, -5, true), new P(5, 5, true), new P(-5, 5, true)), Tone.Paper.Base);
                    // The sheath ends at 96 and the hilt begins at 108; the guard covers the gap
                    // between them and therefore comes after both.
                    ink.Cel(Curve.Closed((98, -24), (108, -24), (110, 0), (108, 24), (98, 24), (96, 0)), Tone.Gold, 4, 2.6f);
                    // tied: it has never been drawn
                    ink.Cord(accent.Line, 11, (52, -18), (48, 0), (54, 16));
                    ink.Cord(accent.Base, 7, (52, -18), (48, 0), (54, 16));
                    using (ink.At(50, 0)) Bow(ink, accent, 1.7f);
                }
                break;
            case "shadow":
                ink.Cord(Tone.Steel.Line, 6, (0, -92), (0, -108), (16, -118), (10, -134), (-8, -130));
                {
                    var shadow = Curve.Closed((0, -84), (24, -70), (26, -44), new P(16, -28), (66, -14), (96, 40), (84, 58), (58, 28), (52, 80), new P(66, 166, true), (34, 132), new P(14, 172, true), (-4, 130), new P(-34, 168, true), (-44, 128), new P(-68, 154, true), (-52, 76), (-60, 28), (-84, 58), (-96, 40), (-66, -14), new P(-16, -28), (-26, -44), (-24, -70));
                    // The alpha falls from F8 over F0 to B0, so what lies behind shows through
                    // more towards the hem.
                    ink.Fill(shadow, Ink.Down(-84, 170, new(0xF8564A92), new(0xF0786AB8), new(0xB0A898E0)));
                    ink.Outline(shadow, new SKColor(0xFFD8CEF8), 4);
                    ink.Cord(Tone.Paper.Base, 3, (-46, 84), (-36, 88));
                    // Six stitches, 17 apart, that step between y = 86 and 91 as i is even or odd.
                    for (var i = 0; i < 6; i++) ink.Cord(Tone.Paper.Base, 3, (-46 + i * 17, 86 + i % 2 * 5), (-38 + i * 17, 89 + i % 2 * 5));
                    ink.Line(Tone.Steel.Light, 5, .2f, (52, 88), (72, 76), (94, 66));
                    // The rod goes over the shoulders of the shadow and so is painted last. Its
                    // ends at -104 and 104 are where the hands come, as Reach gives 106.
                    ink.Cord(Tone.Wood.Line, 15, (-104, -4), (0, -36), (104, -4));
                    ink.Cord(Tone.Wood.Base, 10, (-104, -4), (0, -36), (104, -4));
                }
                break;
            case "tea":
                Steam(ink, -6, -56);
                ink.Cel(Curve.Closed(new P(-62, -38, true), (0, -30), new P(62, -38, true), (56, 18), (30, 46), new P(22, 58, true), new P(-22, 58, true), (-30, 46), (-56, 18)), Tone.Of("#5E7C8C"), 12, 3.4f);
                ink.Cel(Curve.Closed((-62, -38), (0, -52), (62, -38), (0, -24)), Tone.Of("#4E6A7A"), 0, 2.8f);
                // The tea is 50 to each side and the rim 62, so a ring of the cup stays visible
                // around it.
                ink.Oval(0, -37, 50, 9, new SKColor(0xFF9CBC50));
                ink.Line(Tone.Paper.Light.WithAlpha(200), 9, .3f, (-48, -6), (-20, 12), (20, 2), (50, 14));
                break;
            // An unknown name, or null, ends here. Reach answers 106 for such a name instead, so a
            // new keepsake needs a case here, and an entry there only if its hands are elsewhere.
            default: throw new InvalidOperationException($"no keepsake is called {name}");
        }
    }

    private static void Open(Ink ink, Tone cover)
    {
        ink.Cel(Curve.Closed(new P(-116, -68, true), new P(0, -50, true), new P(116, -68, true), new P(114, 62, true), new P(0, 82, true), new P(-114, 62, true)), cover, 7, 3.4f);
        // The pages end at 108 and the cover at 116, which leaves a border of it. The shade is
        // side * 6, so its sign changes with the page and the two halves mirror each other at the
        // fold.
        foreach (var side in stackalloc[] { -1, 1 })
            ink.Cel(Curve.Closed(new P(0, -50, true), (side * 50, -72), new P(side * 108, -70, true), new P(side * 106, 50, true), (side * 50, 48), new P(0, 70, true)), Tone.Paper, side * 6, 2.6f);
    }

    /// <summary>
    /// Tied around the origin, so the caller moves the canvas to the spot first. The scale applies
    /// to the whole bow: at 1.6 a loop reaches 27 * 1.6, about 43, to each side.
    /// </summary>
    private static void Bow(Ink ink, Tone tone, float scale)
    {
        using var scope = ink.At(0, 0, 0, scale);
        foreach (var side in stackalloc[] { -1, 1 })
        {
            ink.Cel(Curve.Closed(new P(0, 0, true), (side * 9, 16), new P(side * 17, 32, true), new P(side * 7, 30, true)), tone, 2, 1.6f);
            ink.Cel(Curve.Closed(new P(0, 0, true), (side * 16, -13), (side * 27, -5), (side * 16, 7)), tone, 3, 1.8f);
        }
        // The knot comes last, since tails and loops start at the origin and it has to cover that
        // point.
        ink.Cel(Curve.Closed((-5, -5), (5, -5), (5, 5), (-5, 5)), tone, 2, 1.6f);
    }

    private static void Steam(Ink ink, float x, float y)
    {
        // The step of 2 leaves out 0, which makes two wisps that mirror each other around x. They
        // rise 64 from y, and the gap between them goes from 24 to 8, 36 and 16.
        for (var i = -1; i <= 1; i += 2) ink.Line(SKColors.White.WithAlpha(170), 9, .5f, (x + i * 12, y), (x + i * 4, y - 20), (x + i * 18, y - 42), (x + i * 8, y - 64));
    }
}
