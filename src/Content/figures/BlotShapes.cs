using SkiaSharp;

namespace Content.Figures;

public sealed partial record Blot
{
    private Piece[] Pieces() => shape switch
    {
        "wisp" => Wisp(),
        "fox" => Fox(),
        "crab" => Crab(),
        "umbrella" => Umbrella(),
        "lantern" => Lantern(),
        "crow" => Crow(),
        "boar" => Boar(),
        "frog" => Frog(),
        "moth" => Moth(),
        "kettle" => Kettle(),
        "carp" => Carp(),
        "mask" => Mask(),
        "dragon" => Dragon(),
        _ => throw new InvalidOperationException($"no drawing for the blot {shape}"),
    };

    private void Fangs(Ink ink, float x, float y, float w)
    {
        var mouth = Curve.Closed(new P(x - w, y - w * .2f, true), (x, y), new P(x + w, y - w * .2f, true), (x + w * .6f, y + w * .46f), (x, y + w * .62f), (x - w * .6f, y + w * .46f));
        ink.Fill(mouth, new SKColor(0xFF6E1838));
        using (ink.Within(mouth))
        {
            ink.Oval(x, y + w * .62f, w * .5f, w * .26f, new SKColor(0xFFF0788A));
            for (var i = -1; i <= 1; i += 2) ink.Fill(Curve.Closed(new P(x + i * w * .62f - w * .16f, y - w * .3f, true), new P(x + i * w * .62f + w * .16f, y - w * .3f, true), new P(x + i * w * .56f, y + w * .3f, true)), SKColors.White);
        }
        ink.Outline(mouth, BLACK, 4);
    }

    private Piece[] Wisp() =>
    [
        new("puddle", "", (0, 0), i => Puddle(i, 70)),
        new("tail", "body", (0, -130), i => Wet(i, Curve.Closed(new P(40, -150, true), (70, -80), (30, -40), new P(-40, -14, true), (-6, -60), (-50, -110), new P(-50, -150, true)))),
        new("arm_left", "body", (-84, -190), i => Wet(i, Curve.Closed(new P(-70, -200, true), (-130, -210), (-160, -170), (-138, -150), (-110, -160), new P(-72, -160, true)))),
        new("arm_right", "body", (84, -190), i => Wet(i, Curve.Closed(new P(70, -200, true), (130, -230), (164, -200), (144, -172), (112, -172), new P(72, -160, true)))),
        new("body", "", (0, -180), i =>
        {
            Wet(i, Curve.Closed((0, -110), (-86, -140), (-106, -220), (-70, -300), new P(-44, -390, true), (-10, -340), new P(30, -420, true), (48, -330), new P(92, -350, true), (98, -270), (104, -200), (80, -136)));
            i.Glow(0, -190, 90, Glow.Light.WithAlpha(110), SKBlendMode.Screen);
            Eye(i, -38, -222, 25); Eye(i, 38, -222, 25);
            Fangs(i, 0, -172, 27);
            Shine(i, (-84, -240), (-70, -290), (-46, -326));
            Seal(i, 58, -290, 26, 12);
        }),
    ];

    private Piece[] Fox() =>
    [
        new("puddle", "", (0, 0), i => Puddle(i, 110)),
        .. Enumerable.Range(0, 3).Select(n => new Piece($"tail_{n + 1}", "body", (-60, -70), i =>
        {
            using var scope = i.At(-60, -70, -34 + n * 34);
            Wet(i, Curve.Closed(new P(-16, 0, true), (-66, -90), (-58, -190), new P(-6, -282, true), (48, -190), (40, -90), new P(16, 0, true)));
            i.Fill(Curve.Closed(new P(-6, -276, true), (36, -208), new P(24, -176, true), new P(0, -196, true), new P(-26, -172, true), (-44, -210)), Glow.Base);
            Shine(i, (-42, -100), (-44, -150), (-34, -190));
        })),
        new("body", "", (0, -70), i => Wet(i, Curve.Closed((-80, -6), (-96, -70), (-56, -140), (10, -180), (66, -150), (78, -80), (70, -6), (0, 4)))),
        new("leg_left", "body", (-6, -70), i => Wet(i, Curve.Closed((0, -110), (24, -80), (20, -20), (32, 2), (-12, 4), (-16, -50)), false)),
        new("leg_right", "body", (52, -70), i => Wet(i, Curve.Closed((46, -110), (78, -84), (72, -20), (84, 2), (42, 4), (38, -50)), false)),
        new("head", "body", (34, -170), i =>
        {
            Wet(i, Curve.Closed(new P(-62, -370, true), (-30, -330), (40, -334), (104, -330), new P(142, -372, true), (140, -290), (124, -230), (80, -190), new P(40, -162, true), (0, -190), (-44, -230), (-60, -290)));
            foreach (var side in stackalloc[] { -1, 1 }) i.Fill(Curve.Closed(new P(40 + side * 94, -352, true), (40 + side * 90, -306), new P(40 + side * 58, -318, true)), Glow.Base);
            Eye(i, 6, -262, 21, .5f); Eye(i, 76, -262, 21, .5f, true);
            i.Oval(40, -196, 9, 7, Glow.Light);
            i.Line(Glow.Base, 6, (40, -322), (44, -300), (40, -282));
            Shine(i, (-40, -270), (-32, -300), (-16, -316));
            Seal(i, 40, -310, 22, 4);
        }),
    ];

    private Piece[] Crab() =>
    [
        new("puddle", "", (0, 0), i => Puddle(i, 150)),
        .. new[] { -1, 1 }.Select(s => new Piece(s < 0 ? "legs_left" : "legs_right", "body", (s * 90, -90), i =>
        {
            for (var n = 0; n < 3; n++) Wet(i, Curve.Ribbon([(s * 80, -100 + n * 16), (s * (180 - n * 16), -130 + n * 26), (s * (216 - n * 34), -4)], t => 30 * (1 - t * .6f)), false);
        })),
        .. new[] { -1, 1 }.Select(s => new Piece(s < 0 ? "claw_left" : "claw_right", "body", (s * 110, -160), i =>
        {
            Wet(i, Curve.Ribbon([(s * 100, -150), (s * 190, -170), (s * 196, -240)], _ => 36, false), false);
            var big = s < 0 ? 1.25f : 1;
            using var scope = i.At(s * 200, -250, s * 14, s * big, big);
            Wet(i, Curve.Closed((-46, 6), (-62, -60), new P(-34, -130, true), (-22, -76), new P(4, -66, true), (26, -92), new P(38, -136, true), (64, -70), (44, 4), (0, 22)));
            Shine(i, (-44, -30), (-46, -64), (-36, -92));
        })),
        new("body", "", (0, -110), i =>
        {
            foreach (var s in stackalloc[] { -1, 1 }) Wet(i, Curve.Ribbon([(s * 30, -190), (s * 44, -230), (s * 46, -262)], _ => 18, false), false);
            Wet(i, Curve.Closed((0, -218), (90, -204), (146, -150), (130, -84), (70, -46), (0, -40), (-70, -46), (-130, -84), (-146, -150), (-90, -204)));
            i.Line(Glow.Base, 8, (-90, -150), (-50, -176), (0, -182)); i.Line(Glow.Base, 8, (90, -150), (50, -176), (0, -182));
            Eye(i, -48, -272, 24); Eye(i, 48, -272, 24, 0, true);
            Fangs(i, 0, -100, 40);
            Shine(i, (-124, -130), (-110, -168), (-74, -190));
            Seal(i, 0, -146, 32);
        }),
    ];

    private Piece[] Umbrella() =>
    [
        new("puddle", "", (0, 0), i => Puddle(i, 64)),
        new("leg", "body", (0, -110), i =>
        {
            Wet(i, Curve.Ribbon([(0, -130), (10, -70), (0, -20)], _ => 30, false), false);
            i.Cel(Curve.Closed(new P(-46, -22, true), new P(50, -22, true), new P(50, -8, true), new P(-46, -8, true)), Tone.Of("#A8604A"), 4, 3.4f);
            foreach (var x in new[] { -26f, 26f }) i.Cel(Curve.Closed(new P(x - 8, -8, true), new P(x + 8, -8, true), new P(x + 8, 8, true), new P(x - 8, 8, true)), Tone.Of("#A8604A"), 3, 3);
        }),
        .. new[] { -1, 1 }.Select(s => new Piece(s < 0 ? "arm_left" : "arm_right", "body", (s * 74, -190), i => Wet(i, Curve.Ribbon([(s * 66, -196), (s * 120, -180), (s * 150, -236)], t => 24 * (1 - t * .3f)), false))),
        new("body", "", (0, -120), i =>
        {
            Wet(i, Curve.Closed(new P(0, -440, true), (50, -330), (96, -190), new P(124, -110, true), (84, -122), new P(62, -96, true), (30, -114), new P(0, -92, true), (-30, -114), new P(-62, -96, true), (-84, -122), new P(-124, -110, true), (-96, -190), (-50, -330)));
            foreach (var x in new[] { -62f, 0f, 62f }) i.Line(Glow.Base.WithAlpha(190), 6, .8f, (0, -430), (x * .5f, -270), (x, -104));
            i.Line(Glow.Light, 10, .5f, (-70, -262), (0, -250), (70, -262));
            Eye(i, 0, -224, 42);
            var tongue = Curve.Closed(new P(-24, -152, true), (0, -147), new P(26, -152, true), (32, -112), (46, -70), (26, -50), (4, -72), (-6, -114));
            i.Cel(tongue, Tone.Of("#F0657A"), 7, 3.4f);
            i.Line(new SKColor(0xFFB83A56), 4, (4, -142), (12, -110), (24, -76));
            i.Line(BLACK, 8, (-56, -158), (0, -142), (56, -158));
            Shine(i, (-66, -206), (-44, -290), (-20, -350));
            Seal(i, 46, -188, 22, 14);
        }),
    ];

    private Piece[] Lantern() =>
    [
        new("puddle", "", (0, 0), i => Puddle(i, 56)),
        new("tail", "body", (0, -90), i => Wet(i, Curve.Closed(new P(-34, -90, true), (-40, -50), new P(12, -12, true), (20, -46), new P(34, -90, true)))),
        new("jaw", "body", (0, -190), i =>
        {
            Wet(i, Curve.Closed(new P(-112, -196, true), (0, -176), new P(112, -196, true), (104, -130), (60, -84), (0, -76), (-60, -84), (-104, -130)));
            for (var n = 0; n < 2; n++) i.Line(Glow.Base.WithAlpha(190), 5, .5f, (-112, -158 + n * 34), (0, -138 + n * 34), (112, -158 + n * 34));
        }),
        new("tongue", "jaw", (0, -170), i => { i.Cel(Curve.Closed(new P(-34, -196, true), new P(34, -196, true), (42, -130), (62, -84), (34, -56), (0, -84), (-20, -130)), Tone.Of("#F0657A"), 8, 3.6f); i.Line(new SKColor(0xFFB83A56), 4, (6, -180), (16, -130), (30, -90)); }),
        new("body", "", (0, -200), i =>
        {
            i.Glow(0, -200, 190, Glow.Light.WithAlpha(130), SKBlendMode.Screen);
            Wet(i, Curve.Closed((0, -396), (64, -388), (108, -330), (122, -262), new P(116, -204, true), new P(84, -222, true), new P(58, -190, true), new P(28, -214, true), new P(0, -184, true), new P(-28, -214, true), new P(-58, -190, true), new P(-84, -222, true), new P(-116, -204, true), (-122, -262), (-108, -330), (-64, -388)));
            for (var n = 0; n < 4; n++) i.Line(Glow.Base.WithAlpha(190), 5, .5f, (-122, -362 + n * 36), (0, -342 + n * 36), (122, -362 + n * 36));
            i.Cel(Curve.Closed(new P(-58, -412, true), new P(58, -412, true), new P(58, -386, true), new P(-58, -386, true)), Tone.Of("#6A4A5A"), 6, 3.6f);
            Eye(i, -46, -288, 30, .35f); Eye(i, 46, -288, 30, .35f, true);
            Shine(i, (-98, -270), (-92, -320), (-66, -356));
            Seal(i, 0, -350, 28, 0);
        }),
    ];

    private Piece[] Crow() =>
    [
        new("puddle", "", (0, 0), i => Puddle(i, 60)),
        .. new[] { -1, 1 }.Select(s => new Piece(s < 0 ? "wing_left" : "wing_right", "body", (s * 50, -230), i =>
            Wet(i, Curve.Closed(new P(s * 36, -250, true), (s * 110, -330), (s * 190, -370), new P(s * 268, -376, true), new P(s * 226, -322, true), new P(s * 262, -300, true), new P(s * 208, -266, true), new P(s * 232, -236, true), new P(s * 170, -214, true), new P(s * 176, -180, true), (s * 100, -170), new P(s * 40, -170, true))))),
        new("tail", "body", (0, -130), i => Wet(i, Curve.Closed(new P(-34, -140, true), new P(-56, -46, true), new P(-24, -66, true), new P(0, -34, true), new P(24, -66, true), new P(56, -46, true), new P(34, -140, true)))),
        new("legs", "body", (0, -120), i =>
        {
            foreach (var x in new[] { -30f, 0f, 30f })
            {
                i.Cord(Glow.Shade, 9, new P(x, -130), new P(x * 1.3f, -52));
                foreach (var a in new[] { -38f, 0f, 38f }) i.Line(Glow.Shade, 9, .1f, (x * 1.3f, -54), new P(x * 1.3f, -54).Reach(32, a));
            }
        }),
        new("body", "", (0, -190), i => { Wet(i, Curve.Closed((0, -300), (62, -250), (66, -180), (36, -120), (0, -106), (-36, -120), (-66, -180), (-62, -250))); Seal(i, 0, -176, 34); for (var n = 0; n < 3; n++) i.Line(Glow.Base.WithAlpha(180), 5, (-30 + n * 30, -230), (-24 + n * 24, -214), (-14 + n * 18, -222)); }),
        new("head", "body", (0, -270), i =>
        {
            Wet(i, Curve.Closed((0, -392), new P(30, -420, true), (48, -374), (66, -330), (48, -282), (0, -264), (-48, -282), (-66, -330), (-48, -374), new P(-24, -412, true)));
            Eye(i, -28, -338, 20, .5f); Eye(i, 28, -338, 20, .5f, true);
            i.Cel(Curve.Closed(new P(-20, -318, true), (0, -328), new P(20, -318, true), new P(2, -256, true)), Tone.Of("#E8B04A"), 6, 3.6f);
            Shine(i, (-52, -332), (-44, -362), (-26, -380));
        }),
    ];

    private Piece[] Boar() =>
    [
        new("puddle", "", (0, 0), i => Puddle(i, 170)),
        new("legs_back", "body", (-110, -80), i => { foreach (var x in new[] { -150f, -92f }) Wet(i, Curve.Closed((x - 26, -100), (x + 30, -100), (x + 20, -30), new P(x + 24, 2, true), new P(x - 20, 2, true), (x - 16, -34)), false); }),
        new("legs_front", "body", (60, -80), i => { foreach (var x in new[] { 30f, 96f }) Wet(i, Curve.Closed((x - 26, -100), (x + 30, -100), (x + 20, -30), new P(x + 24, 2, true), new P(x - 20, 2, true), (x - 16, -34)), false); }),
        new("body", "", (-30, -130), i =>
        {
            Wet(i, Curve.Closed(new P(-220, -130, true), (-206, -210), new P(-190, -262, true), new P(-158, -250, true), new P(-130, -304, true), new P(-96, -284, true), new P(-60, -338, true), new P(-26, -306, true), new P(20, -350, true), new P(44, -304, true), new P(92, -324, true), (130, -220), (110, -110), (30, -60), (-90, -52), (-180, -70)));
            for (var n = 0; n < 5; n++) i.Line(Glow.Base.WithAlpha(200), 8, .3f, (-170 + n * 52, -222 - n * 8), (-158 + n * 52, -180 - n * 8), (-166 + n * 52, -146));
            Seal(i, -70, -130, 42);
        }),
        new("head", "body", (70, -190), i =>
        {
            foreach (var x in new[] { 50f, 152f }) Wet(i, Curve.Closed(new P(x - 26, -260, true), new P(x + (x < 100 ? -22 : 26), -330, true), new P(x + 26, -254, true)), false);
            Wet(i, Curve.Closed((100, -284), (164, -262), (190, -196), (182, -120), (140, -76), (100, -70), (58, -78), (20, -122), (14, -196), (40, -262)));
            Eye(i, 60, -204, 22, .75f); Eye(i, 140, -204, 22, .75f, true);
            i.Cel(Curve.Closed((100, -158), (142, -144), (146, -112), (100, -98), (54, -112), (58, -144)), Tone.Of(Tone.Mix(INDIGO, Glow.Base, .55f)), 7, 3.6f);
            foreach (var x in new[] { 82f, 118f }) i.Oval(x, -128, 8, 11, BLACK);
            foreach (var s in stackalloc[] { -1, 1 }) i.Cel(Curve.Closed(new P(100 + s * 46, -92, true), (100 + s * 82, -112), new P(100 + s * 92, -176, true), (100 + s * 66, -134), new P(100 + s * 40, -112, true)), Tone.Paper, 6, 3.4f);
            Shine(i, (36, -200), (48, -240), (76, -260));
        }),
    ];

    private Piece[] Frog() =>
    [
        new("puddle", "", (0, 0), i => Puddle(i, 130)),
        .. new[] { -1, 1 }.Select(s => new Piece(s < 0 ? "leg_left" : "leg_right", "body", (s * 90, -60), i => { Wet(i, Curve.Closed((s * 66, -112), (s * 140, -120), (s * 162, -60), (s * 130, -14), (s * 74, -10))); Wet(i, Curve.Closed((s * 80, -22), (s * 150, -20), (s * 182, -2), (s * 150, 8), (s * 70, 6)), false); })),
        new("body", "", (0, -110), i =>
        {
            Wet(i, Curve.Closed((0, -270), new P(46, -276), (78, -318), (118, -300), (122, -250), (140, -180), (122, -80), (66, -24), (0, -16), (-66, -24), (-122, -80), (-140, -180), (-122, -250), (-118, -300), (-78, -318), (-46, -276)));
            i.Fill(Curve.Closed((0, -148), (74, -130), (84, -80), (50, -40), (0, -32), (-50, -40), (-84, -80), (-74, -130)), Tone.Mix(Glow.Light, INDIGO, .35f));
            Eye(i, -80, -276, 31); Eye(i, 80, -276, 31, 0, true);
            i.Line(BLACK, 9, (-96, -190), (0, -164), (96, -190));
            i.Line(Glow.Light, 3, (-90, -184), (0, -158), (90, -184));
            foreach (var s in stackalloc[] { -1, 1 }) i.Oval(s * 92, -212, 17, 9, new SKColor(0xB0F0789A));
            Shine(i, (-122, -160), (-118, -204), (-104, -230));
            Seal(i, 0, -86, 38);
        }),
        .. new[] { -1, 1 }.Select(s => new Piece(s < 0 ? "arm_left" : "arm_right", "body", (s * 70, -110), i => Wet(i, Curve.Closed((s * 54, -112), (s * 88, -104), (s * 82, -40), (s * 100, 0), (s * 40, 4), (s * 52, -46)), false))),
        new("hat", "body", (0, -280), i =>
        {
            i.Cel(Curve.Closed(new P(-86, -296, true), (-60, -352), (10, -372), (70, -340), new P(104, -288, true), (40, -306), (-30, -308)), Tone.Of("#6FAE58"), 9, 3.8f);
            foreach (var x in new[] { -44f, 0f, 50f }) i.Line(Tone.Of("#6FAE58").Shade, 5, .1f, (8, -366), (x * .7f + 4, -336), (x, -308));
            i.Line(Tone.Of("#6FAE58").Shade, 10, .1f, (8, -366), (16, -390), (34, -402));
        }),
    ];

    private Piece[] Moth() =>
    [
        new("shadow", "", (0, 0), i => Puddle(i, 60)),
        .. new[] { -1, 1 }.Select(s => new Piece(s < 0 ? "wing_left" : "wing_right", "body", (s * 24, -240), i =>
        {
            Wet(i, Curve.Closed(new P(s * 18, -216, true), (s * 120, -220), (s * 170, -150), new P(s * 130, -76, true), (s * 90, -110), (s * 50, -120), new P(s * 14, -170, true)));
            Wet(i, Curve.Closed(new P(s * 18, -270, true), (s * 110, -380), (s * 220, -410), new P(s * 276, -350, true), (s * 250, -290), new P(s * 252, -232, true), (s * 200, -226), new P(s * 170, -194, true), (s * 90, -200), new P(s * 16, -216, true)));
            foreach (var (x, y, r) in new[] { (174f, -306f, 40f), (104f, -158f, 22f) })
            {
                i.Circle(s * x, y, r, Glow.Base); i.Circle(s * x, y, r * .74f, BLACK); i.Circle(s * x, y, r * .5f, Glow.Light); i.Circle(s * x, y, r * .24f, new SKColor(0xFFD8392E));
            }
            for (var n = 0; n < 3; n++) i.Line(Glow.Base.WithAlpha(200), 5, .2f, (s * 40, -262), (s * (90 + n * 10), -290 - n * 26), (s * (130 + n * 26), -336 - n * 22));
        })),
        new("body", "", (0, -240), i =>
        {
            Wet(i, Curve.Closed((0, -250), (34, -220), (32, -150), (14, -96), new P(0, -70, true), (-14, -96), (-32, -150), (-34, -220)));
            for (var n = 0; n < 4; n++) i.Line(Glow.Base, 7, .5f, (-30, -200 + n * 28), (0, -192 + n * 28), (30, -200 + n * 28));
            for (var n = -5; n <= 5; n++) i.Cel(Curve.Ribbon([(n * 8, -256), (n * 12, -236), (n * 13, -216 + MathF.Abs(n) * 3)], t => 17 * (1 - t * .8f)), Tone.Of("#EFE4F4"), 3, 2.4f);
        }),
        new("head", "body", (0, -260), i =>
        {
            foreach (var s in stackalloc[] { -1, 1 }) i.Cel(Curve.Ribbon([(s * 20, -320), (s * 40, -370), (s * 86, -394)], t => 26 * MathF.Sin(MathF.PI * (.1f + t * .85f))), Tone.Of(Glow.Base), 4, 3);
            Wet(i, Curve.Closed((0, -342), (44, -322), (50, -284), (28, -252), (0, -246), (-28, -252), (-50, -284), (-44, -322)));
            Eye(i, -22, -296, 19); Eye(i, 22, -296, 19, 0, true);
            Seal(i, 0, -328, 16, 0);
        }),
    ];

    private Piece[] Kettle() =>
    [
        new("puddle", "", (0, 0), i => Puddle(i, 100)),
        new("tail", "body", (-90, -90), i => { Wet(i, Curve.Closed(new P(-80, -70, true), (-150, -60), (-206, -110), (-200, -190), (-160, -200), (-140, -140), new P(-80, -120, true))); i.Line(Glow.Base, 15, (-190, -150), (-176, -136), (-150, -146)); }),
        new("leg_left", "body", (-50, -50), i => Wet(i, Curve.Closed((-72, -66), (-24, -66), (-26, -16), (-20, 4), (-78, 4), (-70, -20)), false)),
        new("leg_right", "body", (50, -50), i => Wet(i, Curve.Closed((72, -66), (24, -66), (26, -16), (20, 4), (78, 4), (70, -20)), false)),
        new("body", "", (0, -110), i =>
        {
            var pot = Tone.Of("#6A5A6E");
            i.Cel(Curve.Closed(new P(104, -150, true), (150, -160), new P(176, -214, true), new P(150, -222, true), (128, -190), new P(96, -190, true)), pot, 7, 4);
            i.Cel(Curve.Closed((0, -220), (90, -200), (128, -136), (106, -62), (50, -36), (0, -32), (-50, -36), (-106, -62), (-128, -136), (-90, -200)), pot, 20, 4.4f);
            for (var row = 0; row < 3; row++) for (var n = -4; n <= 4; n++) i.Circle(n * (24 - row * 2), -92 + row * 19 - MathF.Abs(n) * 2, 5, pot.Light);
            Shine(i, (-104, -120), (-94, -166), (-56, -196));
            Seal(i, 0, -138, 40);
        }),
        new("arms", "body", (0, -140), i => { foreach (var s in stackalloc[] { -1, 1 }) Wet(i, Curve.Closed((s * 96, -160), (s * 126, -140), (s * 116, -96), (s * 84, -84), (s * 78, -120)), false); }),
        new("head", "body", (0, -210), i =>
        {
            foreach (var s in stackalloc[] { -1, 1 }) { Wet(i, Curve.Closed((s * 44, -330), (s * 60, -372), (s * 92, -362), (s * 88, -312)), false); i.Oval(s * 70, -342, 11, 14, Glow.Base); }
            Wet(i, Curve.Closed((0, -346), (64, -334), (100, -286), new P(112, -244, true), (76, -220), (0, -206), (-76, -220), new P(-112, -244, true), (-100, -286), (-64, -334)));
            foreach (var s in stackalloc[] { -1, 1 }) i.Fill(Curve.Closed((s * 14, -292), (s * 56, -306), (s * 82, -270), (s * 44, -246), (s * 16, -260)), BLACK);
            Eye(i, -40, -276, 20); Eye(i, 40, -276, 20, 0, true);
            i.Oval(0, -248, 12, 9, Glow.Light);
            i.Line(Glow.Light, 4, (-18, -232), (-8, -226), (0, -232)); i.Line(Glow.Light, 4, (18, -232), (8, -226), (0, -232));
            i.Cel(Curve.Closed((-56, -340), (0, -372), (56, -340), (0, -330)), Tone.Of("#6A5A6E"), 5, 3.6f);
            i.Cel(Curve.Closed((-10, -376), (0, -388), (10, -376), (6, -364), (-6, -364)), Tone.Gold, 3, 3);
        }),
        new("steam", "body", (160, -220), i => { for (var n = 0; n < 4; n++) i.Glow(172 + n * 9, -236 - n * 36, 26 + n * 9, new SKColor(240, 232, 255, (byte)(170 - n * 34))); }),
    ];

    private Piece[] Carp() =>
    [
        new("shadow", "", (0, 0), i => Puddle(i, 110)),
        new("tail", "body", (-100, -210), i =>
        {
            Wet(i, Curve.Closed(new P(-90, -230, true), (-170, -300), new P(-260, -340, true), (-220, -250), new P(-206, -216, true), (-230, -160), new P(-274, -96, true), (-170, -130), new P(-90, -180, true)));
            for (var n = -1; n <= 1; n++) i.Line(Glow.Base.WithAlpha(200), 6, .2f, (-110, -206 + n * 12), (-170, -212 + n * 44), (-226, -216 + n * 84));
        }),
        new("fin_top", "body", (0, -270), i => Wet(i, Curve.Closed(new P(-60, -262, true), new P(-50, -350, true), (0, -330), new P(40, -352, true), (60, -310), new P(84, -282, true)))),
        new("body", "", (0, -210), i =>
        {
            var trunk = Curve.Closed((-120, -210), (-60, -276), (50, -300), (150, -276), (206, -216), (188, -170), (130, -132), (30, -122), (-60, -148));
            Wet(i, trunk);
            using (i.Within(trunk))
                for (var row = 0; row < 5; row++)
                    for (var n = 0; n < 6; n++)
                    {
                        using var scale = new SKPath();
                        float x = -100 + n * 34 + row % 2 * 17, y = -262 + row * 28;
                        scale.AddArc(new SKRect(x - 18, y - 18, x + 18, y + 18), -70, 140);
                        i.Cord(scale, Glow.Base.WithAlpha(210), 4);
                    }
            Shine(i, (-40, -254), (20, -282), (80, -284));
            Seal(i, 40, -200, 34);
        }),
        new("fin_side", "body", (60, -150), i => Wet(i, Curve.Closed(new P(76, -160, true), (40, -110), new P(-10, -76, true), (10, -120), new P(34, -160, true)))),
        new("head", "body", (110, -210), i =>
        {
            Wet(i, Curve.Closed(new P(112, -286, true), (170, -270), (214, -226), (222, -196), (196, -160), new P(116, -130, true), (98, -206)), false);
            Eye(i, 158, -226, 26);
            i.Cel(Curve.Closed((206, -206), (236, -212), (242, -186), (224, -172), (204, -178)), Tone.Of(Glow.Base), 5, 3.6f);
            i.Oval(226, -191, 8, 10, BLACK);
            i.Line(Glow.Base, 7, .1f, (206, -172), (216, -140), (196, -112));
            i.Line(Glow.Base, 7, .1f, (190, -164), (186, -136), (164, -120));
        }),
    ];

    private Piece[] Mask() =>
    [
        new("puddle", "", (0, 0), i => Puddle(i, 190)),
        .. new[] { -1, 1 }.Select(s => new Piece(s < 0 ? "sleeve_left" : "sleeve_right", "body", (s * 110, -380), i =>
        {
            Wet(i, Curve.Closed(new P(s * 90, -410, true), (s * 210, -430), new P(s * 318, -470, true), (s * 330, -330), new P(s * 300, -170, true), new P(s * 250, -214, true), new P(s * 216, -150, true), (s * 170, -230), new P(s * 90, -290, true)));
            i.Line(Glow.Base, 13, .5f, (s * 300, -452), (s * 312, -330), (s * 286, -196));
            for (var n = 0; n < 4; n++) i.Cel(Curve.Ribbon([(s * 312, -440 + n * 12), (s * (352 + n * 4), -460 + n * 26), (s * (392 - n * 6), -436 + n * 34)], t => 17 * (1 - t)), Tone.Paper, 3, 2.8f);
        })),
        new("body", "", (0, -250), i =>
        {
            Wet(i, Curve.Closed((0, -440), (110, -410), (140, -300), (170, -150), new P(216, -10, true), new P(150, -40, true), new P(100, 4, true), new P(44, -34, true), new P(0, 10, true), new P(-44, -34, true), new P(-100, 4, true), new P(-150, -40, true), new P(-216, -10, true), (-170, -150), (-140, -300), (-110, -410)));
            foreach (var s in stackalloc[] { -1, 1 }) i.Cel(Curve.Ribbon([(s * 76, -420), (s * 30, -330), (s * -16, -240)], _ => 30, false), Tone.Of(Glow.Base), 6, 3.6f);
            for (var n = 0; n < 7; n++)
                using (i.At(-120 + n * 40, -150 + n % 2 * 50, n * 23 - 60)) { i.Cel(Curve.Closed(new P(-19, -25, true), new P(19, -25, true), new P(19, 25, true), new P(-19, 25, true)), Tone.Paper, 4, 2.6f); for (var k = 0; k < 3; k++) i.Cord(Tone.Paper.Deep, 2.4f, (-11, -13 + k * 12), (11, -13 + k * 12)); }
            Seal(i, 0, -224, 54);
        }),
        new("hair", "head", (0, -480), i => Wet(i, Curve.Closed((0, -680), (110, -650), (150, -540), new P(196, -390, true), (130, -430), new P(110, -380, true), (0, -400), new P(-110, -380, true), (-130, -430), new P(-196, -390, true), (-150, -540), (-110, -650)))),
        new("head", "body", (0, -420), i =>
        {
            i.Glow(0, -520, 210, Glow.Light.WithAlpha(130), SKBlendMode.Screen);
            var face = Curve.Closed((0, -646), (78, -620), (98, -530), (72, -440), (0, -396), (-72, -440), (-98, -530), (-78, -620));
            i.Cel(face, Tone.Paper, 14, 4.4f);
            foreach (var s in stackalloc[] { -1, 1 })
            {
                i.Oval(s * 42, -590, 17, 9, INDIGO.WithAlpha(190));
                i.Fill(Curve.Closed(new P(s * 16, -530, true), (s * 42, -546), new P(s * 72, -536, true), (s * 44, -520)), BLACK);
                i.Circle(s * 44, -532, 5, new SKColor(0xFFF04A5A));
                i.Line(BLACK, 7, .1f, (s * 44, -520), (s * 48, -484), (s * 42, -452));
            }
            i.Line(Tone.Paper.Deep, 5, (0, -530), (9, -490), (-4, -484));
            i.Fill(Curve.Closed((-24, -452), (0, -460), (24, -452), (0, -438)), new SKColor(0xFFB82E44));
            i.Line(Tone.Paper.Deep, 4, .1f, (60, -626), (30, -580), (46, -556), (20, -530));
            foreach (var x in new[] { -74f, -26f, 26f, 74f }) i.Cel(Curve.Closed(new P(x - 13, -640 + MathF.Abs(x) * .3f, true), new P(x, -716 + MathF.Abs(x) * .5f, true), new P(x + 13, -640 + MathF.Abs(x) * .3f, true)), Tone.Gold, 5, 3.4f);
        }),
    ];

    private Piece[] Dragon()
    {
        P[] coil = [(-250, -60), (-120, -20), (60, -40), (190, -110), (170, -230), (20, -270), (-130, -300), (-170, -410), (-70, -480), (20, -470)];
        return
        [
            new("puddle", "", (0, 0), i => Puddle(i, 270)),
            new("tail", "body", (-200, -50), i => Wet(i, Curve.Closed(new P(-200, -92, true), (-290, -110), new P(-356, -190, true), new P(-330, -120, true), new P(-372, -110, true), new P(-316, -74, true), new P(-340, -30, true), (-270, -34), new P(-200, -20, true)))),
            new("body", "", (0, -60), i =>
            {
                var line = Curve.Open(coil).Sides[0];
                for (var n = 6; n < line.Length - 6; n += 4)
                {
                    var d = new P(line[n + 1].X - line[n - 1].X, line[n + 1].Y - line[n - 1].Y).Unit;
                    P at = new(line[n].X, line[n].Y), up = d.Left;
                    i.Cel(Curve.Closed((at + up * 40 - d * 20).Sharp, (at + up * 92 - d * 16).Sharp, (at + up * 40 + d * 20).Sharp), Glow, 5, 3.4f);
                }
                var trunk = Curve.Ribbon(coil, t => 70 + 50 * MathF.Sin(MathF.PI * MathF.Min(1, t * 1.05f)), false);
                Wet(i, trunk);
                using (i.Within(trunk))
                    for (var n = 2; n < line.Length - 2; n += 2)
                    {
                        var d = new P(line[n + 1].X - line[n - 1].X, line[n + 1].Y - line[n - 1].Y).Unit;
                        P at = new(line[n].X, line[n].Y);
                        i.Line(Tone.Mix(Glow.Base, INDIGO, .25f), 8, at - d.Left * 8, at - d.Left * 34 + d * 9, at - d.Left * 66);
                    }
                Seal(i, 30, -262, 50, 8);
            }),
            .. new[] { -1, 1 }.Select(s => new Piece(s < 0 ? "claw_left" : "claw_right", "body", (s < 0 ? -150 : 160, -250), i =>
            {
                P from = s < 0 ? (-150, -330) : (150, -190), to = from + (s * 110, -20f);
                Wet(i, Curve.Ribbon([from, P.Mix(from, to, .5f) + (0f, 36f), to], _ => 42, false), false);
                for (var n = 0; n < 4; n++) i.Cel(Curve.Ribbon([to, to.Reach(40, s * (40 + n * 36)), to.Reach(72, s * (30 + n * 36))], t => 22 * (1 - t)), Tone.Paper, 4, 3);
            })),
            new("head", "body", (0, -470), i =>
            {
                // mane, horns, whiskers
                for (var n = 0; n < 9; n++) i.Cel(Curve.Ribbon([(10, -540), new P(10, -540).Reach(120, 120 + n * 15), new P(10, -540).Reach(196 + n % 2 * 26, 108 + n * 18)], t => 58 * (1 - t)), n % 2 == 0 ? Glow : Tone.Of(Glow.Shade), 8, 3.4f);
                foreach (var s in stackalloc[] { -1, 1 })
                {
                    i.Cel(Curve.Ribbon([(20 + s * 44, -610), (20 + s * 86, -680), (20 + s * 70, -742)], t => 30 * (1 - t * .9f)), Tone.Gold, 7, 3.6f);
                    i.Cel(Curve.Ribbon([(20 + s * 74, -664), (20 + s * 112, -682), (20 + s * 124, -716)], t => 19 * (1 - t)), Tone.Gold, 4, 3);
                }
                Wet(i, Curve.Closed((20, -630), (90, -614), (124, -556), (106, -500), (84, -440), (50, -412), (20, -406), (-10, -412), (-44, -440), (-66, -500), (-84, -556), (-50, -614)));
                Eye(i, -26, -552, 25, .8f); Eye(i, 66, -552, 25, .8f, true);
                i.Cel(Curve.Closed((20, -506), (70, -490), (78, -452), (20, -440), (-38, -452), (-30, -490)), Tone.Of(Tone.Mix(INDIGO, Glow.Base, .5f)), 8, 4);
                foreach (var s in stackalloc[] { -1, 1 })
                {
                    i.Oval(20 + s * 24, -478, 8, 10, BLACK);
                    i.Line(Glow.Light, 9, .08f, (20 + s * 52, -474), (20 + s * 124, -490), (20 + s * 170, -430), (20 + s * 220, -448));
                    i.Cel(Curve.Closed(new P(20 + s * 50, -446, true), new P(20 + s * 34, -442, true), new P(20 + s * 42, -404, true)), Tone.Paper, 3, 2.8f);
                }
                i.Line(BLACK, 9, (-36, -444), (20, -428), (76, -444));
                Shine(i, (-64, -552), (-50, -592), (-20, -612));
                Seal(i, 20, -590, 26, 0);
            }),
        ];
    }
}
