/*
 * Draws what a card's scene names, either as fixed scenery from the Elements table or as small
 * things that Drift scatters through the air. Behind tries both for a name and throws when neither
 * knows it, apart from dawn, noon and midnight, which the constructor has already turned into
 * palette and time. DrawBefore later asks Drift for the same names again, mostly for fewer and
 * larger pieces. Many positions are shares of half_, so scenery spreads with the width of the
 * picture. Later strokes cover earlier ones, which fixes the order of steps inside a method.
 */
using SkiaSharp;

namespace Content.Figures;

public sealed partial class Scene
{
    /// <summary>What can stand behind a person, by its name in the card's scene.</summary>
    private static readonly Dictionary<string, Action<Scene>> Elements = new()
    {
        ["halo"] = static scene => scene.Halo(),
        ["sun"] = static scene => scene.Sun(),
        ["low sun"] = static scene => scene.LowSun(),
        ["moon"] = static scene => scene.Moon(),
        ["crescent"] = static scene => scene.Crescent(),
        ["stars"] = static scene => scene.Stars(),
        ["galaxy"] = static scene => scene.Galaxy(),
        ["constellations"] = static scene => scene.Constellations(),
        ["shooting stars"] = static scene => scene.ShootingStars(),
        ["clouds"] = static scene => scene.Clouds(),
        ["cloud sea"] = static scene => scene.CloudSea(),
        ["gold clouds"] = static scene => scene.GoldClouds(),
        ["mountains"] = static scene => scene.Mountains(),
        ["hills"] = static scene => scene.Hills(),
        ["snow hills"] = static scene => scene.SnowHills(),
        ["terraces"] = static scene => scene.Terraces(),
        ["sea"] = static scene => scene.Sea(),
        ["boats"] = static scene => scene.Boats(),
        ["pier"] = static scene => scene.Pier(),
        ["lighthouse"] = static scene => scene.Lighthouse(),
        ["torii"] = static scene => scene.Torii(),
        ["cherry trees"] = static scene => scene.CherryTrees(),
        ["maples"] = static scene => scene.Maples(),
        ["pines"] = static scene => scene.Pines(),
        ["houses"] = static scene => scene.Rooftops(),
        ["rooftops"] = static scene => scene.Rooftops(),
        ["market"] = static scene => scene.Market(),
        ["lantern strings"] = static scene => scene.LanternStrings(),
        ["bridge"] = static scene => scene.Bridge(),
        ["forge"] = static scene => scene.Forge(),
        ["blades"] = static scene => scene.Blades(),
        ["room"] = static scene => scene.Room(),
        ["studio"] = static scene => scene.Studio(),
        ["library"] = static scene => scene.Library(),
        ["observatory"] = static scene => scene.Observatory(),
        ["gate"] = static scene => scene.Gate(),
        ["inn"] = static scene => scene.Inn(),
        ["banquet"] = static scene => scene.Banquet(),
        ["shell moon"] = static scene => scene.ShellMoon(),
        ["fireworks"] = static scene => scene.Fireworks(),
        ["kites"] = static scene => scene.Kites(),
        ["great kite"] = static scene => scene.GreatKite(),
        ["bells"] = static scene => scene.Bells(),
        ["web"] = static scene => scene.Web(),
        ["bolts"] = static scene => scene.Bolts(),
        ["roll"] = static scene => scene.Roll(),
        ["coins"] = static scene => scene.Coins(),
        ["cards"] = static scene => scene.Cards(),
        ["three skies"] = static scene => scene.ThreeSkies(),
        ["puddles"] = static scene => scene.Puddles(),
        ["medicine chest"] = static scene => scene.MedicineChest(),
        ["jars"] = static scene => scene.Jars(),
        ["great wave"] = static scene => scene.GreatWaves(),
        ["cloud whale"] = static scene => scene.CloudWhale(),
        ["great clock"] = static scene => scene.GreatClock(),
        ["strokes"] = static scene => scene.Strokes(),
        ["aurora"] = static scene => scene.Aurora(),
        ["moonbow"] = static scene => scene.Moonbow(),
        ["wisteria"] = static scene => scene.Wisteria(),
        ["hydrangeas"] = static scene => scene.Hydrangeas(),
        ["sunflowers"] = static scene => scene.Sunflowers(),
        ["camellias"] = static scene => scene.Camellias(),
        ["golden rice"] = static scene => scene.GoldenRice(),
        ["pampas"] = static scene => scene.Pampas(),
        ["bamboo"] = static scene => scene.Bamboo(),
        ["wishes"] = static scene => scene.Wishes(),
        ["river lamps"] = static scene => scene.RiverLamps(),
        ["sky lanterns"] = static scene => scene.SkyLanterns(),
        ["hot spring"] = static scene => scene.HotSpring(),
        ["great drum"] = static scene => scene.GreatDrum(),
        ["umbrellas"] = static scene => scene.Umbrellas(),
        ["rain dolls"] = static scene => scene.RainDolls(),
        ["carp banners"] = static scene => scene.CarpBanners(),
    };

    /// <summary>
    /// Twilight counts as lit as well as night: windows turn yellow and the paper walls of Room
    /// glow.
    /// </summary>
    private bool IsLit => time_ != TimeOfDay.DAY;

    /// <summary>
    /// Takes the colour as it is by day and gives it back unchanged then. Otherwise it is mixed
    /// with violet or dark blue, with the larger weight of .62 at night. Colours that go through
    /// Hex alone stay the same at all hours.
    /// </summary>
    private SKColor Shadowed(string hex) => time_ switch
    {
        TimeOfDay.DAY => Hex(hex),
        TimeOfDay.TWILIGHT => Tone.Mix(Hex(hex), Hex("#5E3A70"), .45f),
        _ => Tone.Mix(Hex(hex), Hex("#18204E"), .62f),
    };

    private void Behind(string element)
    {
        // Null for a name that drifts, such as petals; the call below is then skipped, and Drift
        // decides whether the name is known.
        var draw = Elements.GetValueOrDefault(element);
        draw?.Invoke(this);
        // Drift does its painting inside this condition, so it has to stay the first operand:
        // placed after draw == null it would be left out for names found in the table. Dawn, noon
        // and midnight pass without drawing anything; foxfire passes because Drift draws it.
        if (!Drift(element, before: false) && draw == null && element is not ("dawn" or "noon" or "midnight"))
        {
            throw new InvalidOperationException($"no part of a scene is called {element}");
        }
    }

    /// <summary>Small things in the air: some behind the person, larger ones before.</summary>
    private bool Drift(string element, bool before)
    {
        // Behind the person 26 pieces at .8, which the random factor in Scatter turns into .48 to
        // 1.12; before the person 5 at 2.2, or 1.32 to 3.08. Several cases adjust the count, so
        // snow has 78 and 15.
        var (count, size) = before ? (5, 2.2f) : (26, .8f);
        void Scatter(int n, Action<int> draw, float turn = 360)
        {
            for (var i = 0; i < n; i++)
            {
                var x = Next(-half_, half_);
                // before the person they keep to the corners
                if (before && MathF.Abs(x) < half_ * .8f) x = MathF.CopySign(half_ * Next(.88f, 1.06f), x);
                var y = Next(20, 980);
                // Empties the band where the person is: 300 goes up to 70 and 479 to 249, 480 goes
                // down to 740 and 719 to 979. Nothing before the person is then centred between
                // 250 and 720.
                if (before && y is > 230 and < 720) y += y < 480 ? -230 : 260;
                // The callback draws around (0, 0) in a frame that is moved, turned and scaled for
                // it; i lets it vary colour or shape. The turn runs from 0 up to the limit, to one
                // side, so a small limit keeps a thing upright.
                using (At(x, y, Next(0, turn), size * Next(.6f, 1.4f))) draw(i);
            }
        }
        switch (element)
        {
            case "petals": Scatter(count + 6, i => ink_.Cel(Curve.Closed(new P(0, 13, true), (-10, 0), new P(-5, -13, true), new P(0, -9, true), new P(5, -13, true), (10, 0)), Tone.Of(i % 3 == 0 ? "#FFE3EA" : "#F9A9BC"), 3, 1.4f)); break;
            case "leaves": Scatter(count, i => Ornament.Maple(ink_, Tone.Of(i % 3 == 0 ? "#F8B04A" : i % 3 == 1 ? "#E0603A" : "#B8384A"))); break;
            case "feathers": Scatter(count - 3, i => Ornament.Feather(ink_, i % 4 == 0 ? Tone.Of("#8A5AB0") : Tone.Dark, 64)); break;
            case "papers":
                Scatter(before ? 4 : count, i =>
                {
                    using var sheet = At(0, 0, 0, before ? .62f : 1);
                    ink_.Cel(Curve.Closed(new P(-26, -34, true), (0, -39), new P(26, -31, true), (29, 0), new P(24, 36, true), (0, 31), new P(-27, 34, true), (-23, 0)), Tone.Paper, 6, 2.2f);
                    for (var k = 0; k < 4; k++) ink_.Cord(Tone.Paper.Deep, 2.2f, (-16, -20 + k * 12), (15, -19 + k * 12));
                });
                break;
            // Every fifth piece is a crystal, the rest are plain dots: 16 of the 78 behind are
            // crystals, and 3 of the 15 before.
            case "snow": Scatter(count * 3, i => { if (i % 5 == 0) Ornament.Snowflake(ink_, SKColors.White.WithAlpha(235), 15, 2.2f); else ink_.Circle(0, 0, 5, SKColors.White.WithAlpha(225)); }); break;
            case "rain":
                // Rain goes past Scatter, because its drops must slant the same way and may not be
                // turned at random. A stroke runs 14 to the left and 74 times size down, about 59
                // behind and 163 before. Starting up to 80 beyond the right border and 60 above
                // the top lets drops enter from outside. Before the person they are fewer, wider
                // and fainter, but not kept to the corners.
                for (var i = 0; i < count * 5; i++) { P p = (Next(-half_, half_ + 80), Next(-60, 980)); ink_.Line(SKColors.White.WithAlpha(before ? (byte)90 : (byte)140), before ? 3.4f : 2.2f, p, p + (-14f, 74f * size)); }
                break;
            case "sparks": Scatter(count * 2, i => { ink_.Glow(0, 0, 16, new SKColor(255, 150, 50, 200), SKBlendMode.Screen); ink_.Line(new SKColor(0xFFFFE9A0), 4.6f, (0, -12), (2, 0), (0, 12)); }); break;
            case "fireflies": Scatter(count + 16, i => { ink_.Glow(0, 0, 34, new SKColor(190, 250, 90, 210), SKBlendMode.Screen); ink_.Circle(0, 0, 4.6f, new SKColor(0xFFFBFFC8)); }); break;
            case "foxfire":
                // The turn limit of 12 degrees keeps the flames pointing up; with the default of
                // 360 they would point in any direction.
                Scatter(before ? 2 : 13, i =>
                {
                    ink_.Glow(0, 0, 74, new SKColor(110, 190, 255, 170), SKBlendMode.Screen);
                    ink_.Fill(Curve.Closed((0, 24), (-19, 8), (-12, -16), new P(4, -50, true), (14, -18), (19, 6)), Ink.Down(-44, 24, Hex("#5A7AF0"), Hex("#8CE0FF"), SKColors.White));
                }, turn: 12);
                break;
            case "bubbles": Scatter(count, i => { ink_.Circle(0, 0, 22, new SKColor(200, 180, 255, 70)); using var r = new SKPath(); r.AddCircle(0, 0, 22); ink_.Cord(r, SKColors.White.WithAlpha(170), 2); ink_.Oval(-8, -9, 6, 4, SKColors.White); }); break;
            case "notes":
                Scatter(count - 4, i =>
                {
                    var c = Hex(i % 2 == 0 ? "#FFE6A0" : "#FFFFFF");
                    ink_.Oval(-6, 14, 10, 7.5f, c); ink_.Cord(c, 4, (3, 12), (3, -24)); ink_.Line(c, 8, .2f, (3, -24), (15, -14), (17, 2));
                });
                break;
            case "ink":
                Scatter(count - 2, i => ink_.Fill(Curve.Closed((-24, 0), (-12, -15), (6, -10), (21, -17), (26, 4), (8, 14), (-10, 18)), Hex(((i & 3) switch { 0 => "#D9486E", 1 => "#4BA8B8", 2 => "#F0B43C", _ => "#3E3650" }))));
                break;
            case "ice":
                Scatter(count, i => ink_.Cel(Curve.Closed(new P(0, -44, true), new P(12, -8, true), new P(5, 32, true), new P(-9, 12, true)), Tone.Of("#C8E4FC"), 5, 1.8f));
                break;
            case "butterflies":
                Scatter(before ? 3 : count, i =>
                {
                    var tone = Tone.Of((i % 3) switch { 0 => "#E0506A", 1 => "#F4D8E4", _ => "#8C7CD8" });
                    // Both wings come from the same points with x times side, so a change keeps
                    // the butterfly symmetrical. The body follows last and covers the seam at x =
                    // 0.
                    foreach (var side in stackalloc[] { -1, 1 })
                    {
                        ink_.Cel(Curve.Closed(new P(0, 0, true), (side * 18, -34), (side * 42, -30), (side * 34, -2)), tone, 3, 1.8f);
                        ink_.Cel(Curve.Closed(new P(0, 0, true), (side * 28, 4), (side * 26, 26), (side * 8, 22)), tone, 3, 1.8f);
                    }
                    ink_.Cord(tone.Line, 3.4f, (0, -12), (0, 16));
                }, turn: 70);
                break;
            case "sheep":
                Scatter(before ? 2 : 11, i =>
                {
                    ink_.Fill(Curve.Closed((-46, 6), (-40, -24), (-14, -34), (14, -36), (40, -22), (48, 6), (26, 24), (-24, 26)), Hex("#F6F2FF"));
                    ink_.Line(Hex("#C4B8E4"), 5, (-30, 12), (-14, 18), (4, 10));
                    ink_.Line(Hex("#C4B8E4"), 5, (4, -12), (18, -6), (28, -14));
                    foreach (var x in stackalloc[] { -22f, -6, 14, 28 }) ink_.Cord(Hex("#5A4A78"), 6, (x, 22), (x - 3, 36));
                    // The head comes after the fleece so that it covers the fleece's left end, and
                    // the white stroke after the head. The turn limit of 24 degrees keeps the legs
                    // below.
                    ink_.Fill(Curve.Closed((-46, -16), (-62, -10), (-60, 10), (-46, 12), (-38, -2)), Hex("#5A4A78"));
                    ink_.Line(SKColors.White, 3, (-56, -1), (-52, 2), (-48, -1));
                }, turn: 24);
                break;
            case "cranes":
                Scatter(before ? 3 : count - 8, i =>
                {
                    var tone = Tone.Of((i & 3) switch { 0 => "#F4F0E4", 1 => "#F0A0A8", 2 => "#F4D080", _ => "#A0C8F0" });
                    ink_.Cel(Curve.Closed(new P(-10, 4, true), new P(-46, -46, true), new P(14, -6, true)), tone, 4, 1.8f);
                    // The with expression copies the tone and puts the lighter colour in as its
                    // base, so this wing stands out while tone itself stays unchanged for the
                    // parts that follow.
                    ink_.Cel(Curve.Closed(new P(-16, 6, true), new P(30, -54, true), new P(20, 4, true)), tone with { Base = tone.Light }, 4, 1.8f);
                    ink_.Cel(Curve.Closed(new P(12, 0, true), new P(56, -26, true), new P(50, -14, true), new P(16, 14, true)), tone, 3, 1.8f);
                    ink_.Cel(Curve.Closed(new P(-14, 0, true), new P(-52, 20, true), new P(0, 20, true), new P(18, 8, true)), tone, 4, 1.8f);
                }, turn: 40);
                break;
            default: return false;
        }
        return true;
    }
    private void Sun()
    {
        ink_.Glow(half_ * .42f, 230, 330, light_.WithAlpha(210), SKBlendMode.Screen);
        ink_.Circle(half_ * .42f, 230, 112, Tone.Mix(light_, SKColors.White, .6f));
    }

    private void LowSun()
    {
        ink_.Glow(-half_ * .3f, 600, 520, light_.WithAlpha(235), SKBlendMode.Screen);
        ink_.Circle(-half_ * .3f, 600, 190, Tone.Mix(light_, Hex("#FF7A4A"), time_ == TimeOfDay.DAY ? .3f : .5f));
        // Four bars in the colour of the low sky cut the disc. Their tops are 32 apart and their
        // bottoms 36, so they thicken from 7 to 19 on the way down; 200 to either side is enough
        // for the radius of 190.
        for (var i = 0; i < 4; i++) Box(-half_ * .3f - 200, 640 + i * 32, -half_ * .3f + 200, 647 + i * 36, low_.WithAlpha(190));
    }

    private void Moon()
    {
        ink_.Glow(half_ * .36f, 235, 360, light_.WithAlpha(150), SKBlendMode.Screen);
        ink_.Circle(half_ * .36f, 235, 145, Hex("#F6F2DC"));
        foreach (var (x, y, r) in new[] { (-40f, -30f, 30f), (36f, 22f, 42f), (-18f, 62f, 22f) }) ink_.Circle(half_ * .36f + x, 235 + y, r, Hex("#E4DFC8"));
    }

    private void Crescent()
    {
        using (At(-half_ * .55f, 170, -20, 3.2f)) Ornament.Crescent(ink_, new(Hex("#F8EFC4"), Hex("#E0CF9A"), default, Hex("#FFFFF0"), Hex("#8A86B0")), 24);
        ink_.Glow(-half_ * .55f, 170, 220, light_.WithAlpha(100), SKBlendMode.Screen);
    }

    private void Stars()
    {
        for (var i = 0; i < 130; i++) ink_.Circle(Next(-half_, half_), Next(0, 640), Next(.8f, 3), SKColors.White.WithAlpha((byte)Next(90, 250)));
        for (var i = 0; i < 14; i++) using (At(Next(-half_, half_), Next(20, 460))) Ornament.Sparkle(ink_, light_, Next(9, 20));
    }

    private void Galaxy()
    {
        for (var i = 0; i < 30; i++)
        {
            // Dividing by 29 makes t run from exactly 0 to 1 over the 30 glows: the band climbs
            // from the left border at 420 to the right one at 90. The stars below use the same
            // line, but stray up to 80 from it instead of 40.
            var t = i / 29f;
            ink_.Glow(-half_ + t * half_ * 2, 420 - t * 330 + Next(-40, 40), Next(70, 150), (i % 3 == 0 ? Hex("#B48CE8") : Hex("#8CC0F8")).WithAlpha(56), SKBlendMode.Screen);
        }
        for (var i = 0; i < 150; i++) { var t = Next(0, 1); ink_.Circle(-half_ + t * half_ * 2, 420 - t * 330 + Next(-80, 80), Next(.8f, 2.6f), SKColors.White.WithAlpha(220)); }
    }

    private void Constellations()
    {
        for (var k = 0; k < 4; k++)
        {
            P at = (Next(-half_ * .9f, half_ * .9f), Next(60, 420));
            for (var i = 0; i < 4; i++)
            {
                var to = at + (Next(-110, 110), Next(-70, 70));
                ink_.Cord(light_.WithAlpha(110), 2, at, to);
                // The star at a joint is drawn after the line that arrives and the line that
                // leaves, so it covers both. With four stars for four lines, the last line ends
                // without one.
                using (At(at.X, at.Y)) Ornament.Sparkle(ink_, SKColors.White, Next(12, 22));
                at = to;
            }
        }
    }

    private void ShootingStars()
    {
        for (var i = 0; i < 13; i++)
        {
            // This is the head; the tail lies up and to the right of it, 200 across and 124 up for
            // far = 200, so the star falls to the lower left.
            P to = (Next(-half_, half_), Next(60, 640));
            var far = Next(140, 320);
            ink_.Line(light_.WithAlpha(230), Next(4, 10), .96f, to + (far, -far * .62f), to);
            ink_.Glow(to.X, to.Y, 26, SKColors.White, SKBlendMode.Screen);
            using (At(to.X, to.Y)) Ornament.Sparkle(ink_, SKColors.White, 20);
        }
    }

    private void Clouds()
    {
        // The five stand half of half_ apart, from border to border, give or take 40, and i % 3
        // sets them at heights of about 190, 320 and 450.
        for (var i = 0; i < 5; i++) Cloud(-half_ + i * half_ * .5f + Next(-40, 40), 190 + i % 3 * 130 + Next(-30, 30), Next(.6f, 1.3f));
    }

    private void CloudSea()
    {
        // Rows go from back to front: each next one is 105 lower and .28 larger and covers the
        // foot of the row before. Odd rows are shifted by 90, so the clouds do not stand in
        // columns.
        for (var row = 0; row < 4; row++)
            for (var i = 0; i < 6; i++) Cloud(-half_ - 60 + i * half_ * .46f + row % 2 * 90 + Next(-30, 30), 640 + row * 105, 1.05f + row * .28f);
    }

    private void GoldClouds()
    {
        GoldCloud(-half_ + 90, 120, 1); GoldCloud(half_ - 60, 250, .9f); GoldCloud(-half_ + 20, 520, .8f);
    }

    private void Mountains()
    {
        // The far range comes first; the nearer one starts 80 lower and reaches below the picture,
        // so it hides the foot of the first. Swapped, the far mountains would cover the near ones.
        Ridge(520, 95, 150, Tone.Mix(far_, middle_, .5f), low_);
        Ridge(600, 60, 130, far_, Tone.Mix(far_, low_, .7f));
    }

    private void Hills()
    {
        Ridge(660, 46, 210, Tone.Mix(far_, near_, .4f), near_);
        Ridge(770, 34, 240, near_, Tone.Mix(near_, Tone.Dark.Base, .25f));
    }

    private void SnowHills()
    {
        Ridge(610, 60, 170, Hex("#9CB0E0"), Hex("#6478B8"));
        Ridge(730, 34, 230, Hex("#D4E0F8"), Hex("#8498D0"));
    }

    private void Terraces()
    {
        for (var i = 0; i < 8; i++)
        {
            // each paddy is a mirror of the sky behind a bank of grass
            float y = 540 + i * 52f, thick = 18 + i * 6, bow = (i % 2 == 0 ? -34 : 30) - i * 5, shift = (i * 137 % 200 - 100) / 100f * half_ * .5f;
            // A paddy reaches below the picture, and the next, 52 lower, covers most of it, so the
            // loop must go downwards. The bend moves sideways by i * 137 % 200, which gives -1,
            // .37 and -.26 of half_ * .5 for the first three: irregular, but without random
            // numbers.
            var water = Curve.Closed(new P(-half_ - 80, y + 26, true), (shift - half_ * .4f, y + bow * .3f), (shift + half_ * .3f, y + bow), new P(half_ + 80, y + 6, true), new P(half_ + 80, 1020, true), new P(-half_ - 80, 1020, true));
            ink_.Fill(water, Ink.Down(y - 30, y + 70, Tone.Mix(middle_, SKColors.White, .55f), Tone.Mix(high_, middle_, .6f)));
            var bank = Curve.Ribbon([(-half_ - 90, y + 30 + thick), (shift - half_ * .4f, y + bow * .3f + thick * 1.7f), (shift + half_ * .3f, y + bow + thick * 1.7f), (half_ + 90, y + 10 + thick)], _ => thick, false);
            ink_.Fill(bank, Ink.Down(y, y + thick * 2.4f, Hex("#B4D868"), Hex("#5E9444")));
            ink_.Edge(bank, 0, -thick * .45f, Hex("#4A7A44"));
            for (var k = 0; k < 26; k++) { float x = Next(-half_, half_), gy = y + thick * 2.2f + Next(8, 24); ink_.Line(Hex("#6FA84A"), 4 + i * .5f, .1f, (x, gy), (x + 4, gy - 18 - i * 3)); }
        }
    }

    private void Sea()
    {
        Box(-half_, 610, half_, 1000, Tone.Mix(middle_, low_, .4f), Tone.Mix(high_, middle_, .3f), Tone.Mix(high_, Tone.Dark.Base, .2f));
        for (var i = 0; i < 60; i++)
        {
            var d = Next(0, 1);
            // Squaring d crowds the glints towards the horizon at 610 and leaves them sparse
            // below: d = .5 gives a y of about 710 and not 803. Length and thickness grow with the
            // same d, so near waves are long and thick.
            float x = Next(-half_, half_), y = 618 + d * d * 370, w = 20 + d * 90;
            ink_.Line((i % 3 == 0 ? light_ : SKColors.White).WithAlpha(i % 3 == 0 ? (byte)190 : (byte)110), 2 + d * 7, (x - w, y), (x, y - 2), (x + w, y));
        }
    }

    private void Boats()
    {
        // x is a share of half_, y the waterline, s the size. The lower a boat lies, the nearer
        // and larger it is: .45 at 626, .8 at 640, 1.15 at 668.
        foreach (var (x, y, s) in new[] { (-.72f, 640f, .8f), (.66f, 668f, 1.15f), (.28f, 626f, .45f) })
            using (At(x * half_, y, 0, s))
            {
                ink_.Cel(Curve.Closed(new P(-86, -4, true), new P(86, -10, true), (64, 24), (-60, 26)), Tone.Of(Shadowed("#8C5A3C")), 6, 2.6f);
                ink_.Cord(Tone.Wood.Line, 5, (0, 0), (0, -150));
                var sail = Curve.Closed(new P(5, -146, true), (64, -90), new P(58, -22, true), new P(5, -22, true));
                ink_.Cel(sail, Tone.Of(Shadowed("#FBF0D8")), 8, 2.4f);
                for (var i = 1; i < 4; i++) ink_.Cord(Hex("#C8321F"), 2.4f, (6, -146 + i * 32), (56, -138 + i * 32));
            }
    }

    private void Pier()
    {
        Poly(Shadowed("#A87850"), (-half_ * .9f, 1000), (-90, 640), (90, 640), (half_ * .9f, 1000));
        // i * i widens the gaps towards the viewer: the first lines lie at 650, 654.6 and 668.4,
        // the last at 944.4.
        for (var i = 0; i < 9; i++) { var y = 650 + i * i * 4.6f; ink_.Cord(Shadowed("#6E4836"), 3 + i * .6f, (-half_, y), (half_, y)); }
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 4; i++)
            {
                // t runs from 0 far away to 1 near by. Squared, it moves the posts outwards and
                // down in growing steps, while their height goes from 50 to 180 and half their
                // width from 7 to 17.
                var t = i / 3f;
                float x = side * (110 + t * t * half_ * .72f), y = 660 + t * t * 260, h = 50 + t * 130;
                Box(x - 7 - t * 10, y - h, x + 7 + t * 10, y + 20, Shadowed("#7A5240"));
                Box(x - 9 - t * 10, y - h - 6, x + 9 + t * 10, y - h + 5, Shadowed("#C89A6A"));
            }
    }

    private void Lighthouse()
    {
        using (At(half_ * .62f, 640))
        {
            ink_.Cel(Curve.Closed(new P(-44, 10, true), new P(-28, -270, true), new P(28, -270, true), new P(44, 10, true)), Tone.Of("#FBF4E6"), 12, 3);
            // The corners follow the slant of the tower, which reaches about 38 to each side at
            // -90 and 33 at -180; a change of the tower has to be carried over to this band.
            Poly(Hex("#D8493A"), (-39, -90), (-33, -180), (33, -180), (39, -90));
            Box(-24, -316, 24, -270, Hex("#FFE9A0"));
            ink_.Cel(Curve.Closed(new P(-36, -312, true), (0, -362), new P(36, -312, true)), Tone.Of("#2F6FA5"), 6, 2.8f);
            ink_.Glow(0, -292, 120, Hex("#FFF2B0").WithAlpha(190), SKBlendMode.Screen);
        }
    }

    private void Torii()
    {
        using (At(0, 800, 0, 1.5f))
        {
            var red = Tone.Of(Shadowed("#D84A34"));
            foreach (var side in new[] { -1, 1 }) ink_.Cel(Curve.Closed(new P(side * 150, -380, true), new P(side * 176, -380, true), new P(side * 190, 10, true), new P(side * 158, 10, true)), red, 7, 3);
            ink_.Cel(Curve.Closed(new P(-200, -330, true), new P(200, -330, true), new P(200, -302, true), new P(-200, -302, true)), red, 5, 3);
            ink_.Cel(Curve.Closed(new P(-252, -424, true), (0, -398), new P(252, -424, true), new P(238, -374, true), (0, -360), new P(-238, -374, true)), red, 8, 3);
            ink_.Cel(Curve.Closed(new P(-260, -438, true), (0, -410), new P(260, -438, true), new P(252, -418, true), (0, -392), new P(-252, -418, true)), Tone.Dark, 4, 3);
            for (var i = -3; i <= 3; i++) Poly(SKColors.White, (i * 44 - 10, -296), (i * 44 + 8, -296), (i * 44 + 16, -270), (i * 44 + 2, -268), (i * 44 + 10, -240), (i * 44 - 8, -262));
        }
    }

    private void CherryTrees()
    {
        // The colours go from dark to light because Tree paints them in that order, each clump
        // layer smaller and higher than the last. The trunks stand near the borders, away from the
        // person in the middle.
        Tree(-half_ * .86f, 860, 1.9f, "#E8849C", "#F8B4C4", "#FFDCE4"); Tree(half_ * .9f, 830, 1.7f, "#E8849C", "#F8B4C4", "#FFDCE4");
    }

    private void Maples()
    {
        Tree(-half_ * .88f, 880, 1.9f, "#A8384A", "#E0603A", "#F8A848"); Tree(half_ * .92f, 840, 1.7f, "#A8384A", "#E0603A", "#F8A848");
    }

    private void Pines()
    {
        foreach (var (x, s) in new[] { (-.95f, 1.5f), (-.62f, 1f), (.66f, 1.1f), (.97f, 1.6f), (.4f, .7f) })
            using (At(x * half_, 830, 0, s))
                for (var i = 4; i >= 0; i--)
                {
                    // The loop runs from the lowest tier up: the widest, 114 to either side, is
                    // painted first, and the smaller ones overlap it from above.
                    float y = -300 + i * 66, w = 34 + i * 20;
                    Poly(Shadowed("#3E6A5A"), (0, y - 60), (w, y + 60), (-w, y + 60));
                    // The white appears when the card names snow anywhere in its scene, before or
                    // after the pines. It lies on the upper part of its tier, and the tier painted
                    // next covers some of it.
                    if (card_.scene.Contains("snow")) Poly(Hex("#E4ECFC"), (0, y - 60), (w * .55f, y + 4), (w * .1f, y - 6), (-w * .3f, y + 12), (-w * .5f, y));
                }
    }

    private void Rooftops()
    {
        for (var row = 0; row < 3; row++)
            for (var i = 0; i < 6; i++)
            {
                var w = 190 + row * 46f;
                // Three rows from back to front, with larger houses further down. The weight that
                // goes with far_ in the walls falls from .5 to .32 and .14, so the rear rows fade
                // into the distance.
                House(-half_ + i * half_ * .44f + row * 70 - 40 + Next(-16, 16), 700 + row * 120 + Next(-14, 14), w, 130 + row * 18, Tone.Mix(Shadowed("#E8D2B0"), far_, .5f - row * .18f), Tone.Mix(Shadowed("#5A5A7A"), far_, .45f - row * .18f), IsLit);
            }
    }

    private void Market()
    {
        // Stalls go from the small inner ones to the large outer ones: x at .4, .68 and .96 of
        // half_, scale .8, 1.14 and 1.48. The nearer stall is painted over the farther, like a
        // lane that leads away.
        for (var side = -1; side <= 1; side += 2)
            for (var i = 0; i < 3; i++)
                using (At(side * half_ * (.4f + i * .28f), 720 + i * 66, 0, .8f + i * .34f))
                {
                    Box(-90, -130, 90, 10, Shadowed("#8A5444"));
                    Box(-84, -128, 84, -50, new SKColor(0xFFFFCE78), new SKColor(0xFFE8904A));
                    for (var k = 0; k < 7; k++) ink_.Circle(-70 + k * 23, -52, 11, Hex(k % 3 == 0 ? "#D8493A" : k % 3 == 1 ? "#F0B43C" : "#8CAA4A"));
                    for (var k = 0; k < 6; k++) ink_.Fill(Curve.Closed(new P(-108 + k * 36, -172, true), new P(-72 + k * 36, -172, true), new P(-72 + k * 36, -128, true), (-90 + k * 36, -114), new P(-108 + k * 36, -128, true)), k % 2 == 0 ? Hex("#C84A5A") : Hex("#FFE8C0"));
                    ink_.Glow(0, -80, 130, new SKColor(255, 180, 90, 110), SKBlendMode.Screen);
                }
        LanternString(120, 7, 120, 1.3f);
        LanternString(330, 9, 60, .8f);
    }

    private void LanternStrings()
    {
        LanternString(70, 6, 130, 1.5f);
        LanternString(250, 9, 70, .9f);
    }

    private void Bridge()
    {
        ink_.Fill(Curve.Closed(new P(-half_ - 20, 800, true), (-half_ * .5f, 700), (0, 668), (half_ * .5f, 700), new P(half_ + 20, 800, true), new P(half_ + 20, 900, true), (half_ * .5f, 790), (0, 760), (-half_ * .5f, 790), new P(-half_ - 20, 900, true)), Ink.Down(660, 880, Shadowed("#D8694A"), Shadowed("#8C3A3C")));
        for (var i = 0; i <= 10; i++)
        {
            // The posts follow the deck along a parabola: 680 in the middle and 790 at the
            // borders, where t * t is 1. If the curve of the deck changes, these numbers must
            // change with it.
            float x = -half_ + i * half_ / 5, t = x / half_, y = 680 + t * t * 110;
            Box(x - 9, y - 96, x + 9, y + 16, Shadowed("#B8483A"));
            ink_.Cel(Curve.Closed((x, y - 124), (x + 12, y - 108), (x + 10, y - 94), (x - 10, y - 94), (x - 12, y - 108)), Tone.Gold, 3, 2);
        }
        foreach (var d in new[] { 74f, 34f }) ink_.Cord(Shadowed("#C8543E"), 11, (-half_ - 20, 800 - d), (-half_ * .5f, 710 - d), (0, 682 - d), (half_ * .5f, 710 - d), (half_ + 20, 800 - d));
    }

    private void Forge()
    {
        Box(-half_, 0, half_, 1000, Hex("#3A2430"), Hex("#6E3A34"), Hex("#4A2A30"));
        for (var i = 0; i < 9; i++) ink_.Cord(Hex("#2A1A28"), 16, (-half_ + i * half_ / 4, 0), (-half_ + i * half_ / 4, 700));
        Box(-half_, 120, half_, 150, Hex("#2A1A28"));
        using (At(half_ * .45f, 640))
        {
            ink_.Cel(Curve.Closed(new P(-190, 200, true), (-180, -60), (0, -170), (180, -60), new P(190, 200, true)), Tone.Of("#7A5A58"), 16, 4);
            var mouth = Curve.Closed(new P(-110, 190, true), (-100, 0), (0, -70), (100, 0), new P(110, 190, true));
            ink_.Fill(mouth, Ink.Down(-60, 190, Hex("#A8321E"), Hex("#FF9A32"), Hex("#FFF0A0")));
            // The flame tips lie at 50 - i * 31 % 60, so at 50, 19, 48 and 17 for the first four:
            // uneven, yet without touching random_.
            for (var i = 0; i < 9; i++) ink_.Fill(Curve.Closed(new P(-100 + i * 24, 190, true), (-96 + i * 24, 110), new P(-80 + i * 24, 50 - i * 31 % 60, true), (-62 + i * 24, 120), new P(-58 + i * 24, 190, true)), Hex(i % 2 == 0 ? "#FFD45A" : "#FF8A2E"));
            ink_.Glow(0, 90, 560, new SKColor(255, 150, 60, 170), SKBlendMode.Screen);
        }
        foreach (var (x, a) in new[] { (-.86f, 4f), (-.7f, -3f), (-.54f, 3f) }) using (At(x * half_, 300, a)) { ink_.Cord(Hex("#C8C4D0"), 9, (0, -130), (0, 60)); ink_.Cord(Tone.Wood.Base, 13, (0, 60), (0, 120)); }
    }

    private void Blades()
    {
        for (var i = -4; i <= 4; i++)
        {
            // Nothing stands in the middle, where the person is; the other eight fan out by 7
            // degrees a step, to 28 at the outermost.
            if (i == 0) continue;
            using var scope = At(i * half_ * .23f, 800 - MathF.Abs(i) * 16, i * 7);
            ink_.Cel(Curve.Closed(new P(-13, 60, true), new P(-13, -440, true), new P(8, -500, true), new P(13, -440, true), new P(13, 60, true)), Tone.Steel, 9, 3);
            ink_.Cord(SKColors.White, 3, (-5, 40), (-5, -430));
            ink_.Oval(0, 66, 30, 9, Tone.Gold.Shade);
        }
    }

    private void Room()
    {
        Box(-half_, 0, half_, 1000, Shadowed("#F4E2C0"), Shadowed("#E6C898"), Shadowed("#B88A62"));
        for (var i = -2; i <= 1; i++)
        {
            // Four panels from i = -2 to 1, each half of half_ wide less 16, which leaves a strip
            // of wall between them. The lattice fits the panel: 90 + 6 * 95 = 660, its lower edge.
            float x = i * half_ * .5f + 8, w = half_ * .5f - 16;
            Box(x, 90, x + w, 660, IsLit ? Hex("#FFDFA0") : Hex("#FFFDF2"), IsLit ? Hex("#F8B868") : Hex("#FBEBCB"));
            for (var k = 0; k <= 4; k++) ink_.Cord(Shadowed("#8A5E44"), 5, (x + k * w / 4, 90), (x + k * w / 4, 660));
            for (var k = 0; k <= 6; k++) ink_.Cord(Shadowed("#8A5E44"), 5, (x, 90 + k * 95), (x + w, 90 + k * 95));
        }
        Box(-half_, 660, half_, 700, Shadowed("#7A5040"));
    }

    private void Studio()
    {
        // Room paints the whole picture, so it has to come before the sheets.
        Room();
        foreach (var (x, y, a, c) in new[] { (-.7f, 420f, -6f, "#D9486E"), (.68f, 470f, 5f, "#4BA8B8"), (-.3f, 250f, 3f, "#F0B43C") })
            using (At(x * half_, y, a))
            {
                ink_.Cel(Curve.Closed(new P(-95, -130, true), new P(95, -130, true), new P(95, 130, true), new P(-95, 130, true)), Tone.Paper, 8, 3.4f);
                ink_.Line(Hex(c), 54, .3f, (-70, 60), (-20, -60), (60, -30));
                ink_.Line(Tone.Dark.Base, 14, .2f, (-60, 90), (0, 40), (72, 70));
                ink_.Circle(62, 96, 13, Hex("#C8321F"));
            }
    }

    private void Library()
    {
        Box(-half_, 0, half_, 1000, Shadowed("#8C5E44"), Shadowed("#A8744E"), Shadowed("#5E3C34"));
        string[] backs = ["#B5483A", "#2F7F73", "#D9A441", "#5A5090", "#E8D8B8", "#7A3E58", "#47789C"];
        for (var row = 0; row < 6; row++)
        {
            var y = 130 + row * 140f;
            // The step to the next book is drawn apart from the width of this one, so books may
            // overlap or leave a gap. Their number depends on the steps and on half_; a wider
            // picture thus uses up more random numbers and changes the random parts of elements
            // named after this one.
            for (var x = -half_ + 6; x < half_; x += Next(18, 36))
            {
                float w = Next(15, 30), h = Next(78, 112);
                // The 7 is the number of colours in backs and has to change along with it.
                Box(x, y - h, x + w, y, Shadowed(backs[random_.Next(7)]));
                ink_.Cord(Tone.Gold.Base.WithAlpha(170), 3, (x + 3, y - h * .76f), (x + w - 3, y - h * .76f));
            }
            Box(-half_, y, half_, y + 18, Shadowed("#5E3C30"));
        }
        foreach (var x in new[] { -.98f, -.34f, .34f, .98f }) Box(x * half_ - 13, 0, x * half_ + 13, 1000, Shadowed("#6E4636"));
        ink_.Glow(0, 300, 560, (IsLit ? Hex("#9C8CF0") : Hex("#FFE6A0")).WithAlpha(150), SKBlendMode.Screen);
    }

    private void Observatory()
    {
        using (At(half_ * .55f, 760, 0, 1.3f))
        {
            Box(-130, -160, 130, 60, Hex("#4A5CA0"), Hex("#2A3668"));
            ink_.Fill(Curve.Closed(new P(-146, -156, true), (-110, -260), (0, -306), (110, -260), new P(146, -156, true)), Ink.Down(-300, -150, Hex("#A8BCEC"), Hex("#4E62AC")));
            Poly(Hex("#FFE9A8"), (-40, -160), (-64, -282), (-20, -300), (20, -160));
            // One line drawn three times, 34, 25 and 7 wide: a dark rim, the gold body and a shine
            // that is moved a little to the left. The order matters, as the widest would cover the
            // others.
            ink_.Cord(Tone.Gold.Line, 34, (-20, -190), (-130, -370));
            ink_.Cord(Tone.Gold.Base, 25, (-20, -190), (-130, -370));
            ink_.Cord(Tone.Gold.Light, 7, (-28, -196), (-134, -366));
            foreach (var x in new[] { -80f, 0f, 80f }) Box(x - 15, -110, x + 15, -50, Hex("#FFE09A"));
        }
    }

    private void Gate()
    {
        using (At(0, 760, 0, 1.5f))
        {
            var wall = Tone.Of("#566AA8");
            foreach (var side in new[] { -1, 1 }) { ink_.Cel(Curve.Closed(new P(side * 130, 60, true), new P(side * 140, -280, true), new P(side * 240, -280, true), new P(side * 256, 60, true)), wall, 14, 3.4f); for (var i = 0; i < 6; i++) ink_.Cord(wall.Shade, 3, (side * 134, -240 + i * 48), (side * 246, -240 + i * 48)); PaperLantern(side * 170, -220, 1, "#F4C05A"); }
            ink_.Cel(Curve.Closed(new P(-300, -270, true), (-220, -310), new P(-170, -390, true), new P(170, -390, true), (220, -310), new P(300, -270, true)), Tone.Of("#2C3A70"), 10, 3.4f);
            // The snow lies 6 above the ridge of the roof and 6 beyond its ends, with an uneven
            // lower edge. It has to follow the roof in the drawing order, or the roof would hide
            // most of it.
            ink_.Fill(Curve.Closed(new P(-236, -312, true), new P(-176, -396, true), new P(176, -396, true), new P(236, -312, true), (150, -344), (60, -334), (-40, -350), (-140, -332)), Hex("#F0F5FF"));
        }
    }

    private void Inn()
    {
        // Neighbours are .84 of half_ apart and .86 wide, so the walls meet without a gap. The
        // middle house is 400 high, the outer ones 330. The last argument lights the windows at
        // any time of day.
        for (var i = 0; i < 3; i++) House((i - 1) * half_ * .84f, 780, half_ * .86f, 400 - MathF.Abs(i - 1) * 70, Hex("#4A3A6A"), Hex("#241E48"), true);
        LanternString(300, 6, 40, 1.2f);
    }

    private void Banquet()
    {
        for (var i = 0; i < 7; i++)
            using (At(-half_ + i * half_ / 3, 880 + i % 2 * 30))
            {
                Box(-70, 0, 70, 18, Hex("#8C2F3A"));
                foreach (var (x, c) in new[] { (-40f, "#F4E8D0"), (4f, "#E8A23C"), (44f, "#F4E8D0") }) { ink_.Oval(x, -6, 20, 9, Hex("#3A2440")); for (var k = 0; k < 4; k++) ink_.Circle(x - 9 + k * 6, -12 - k % 2 * 8, 8, Hex(c)); }
            }
    }

    private void ShellMoon()
    {
        for (var ring = 0; ring < 4; ring++)
            for (var i = 0; i < 26; i++)
            {
                // 26 rays stand about 13.8 degrees apart; 7 more degrees per ring put the rays of
                // one ring between those of the last. Their outer ends drop by 4 more with each
                // ring, so the burst sags slightly.
                var a = i * 360f / 26 + ring * 7;
                P from = (0, 330);
                var r = 150 + ring * 100f;
                var color = Hex(ring switch { 0 => "#FFF6C0", 1 => "#FFB84A", 2 => "#F4606A", _ => "#C87AE8" });
                ink_.Line(color, 9, .8f, from.Reach(r - 70, a), from.Reach(r, a) + (0f, ring * 4));
                ink_.Circle(from.Reach(r + 12, a).X, from.Reach(r + 12, a).Y, 5.5f, color);
            }
        ink_.Glow(0, 330, 480, new SKColor(255, 190, 90, 110), SKBlendMode.Screen);
    }

    private void Fireworks()
    {
        foreach (var (x, y, r, c) in new[] { (-.6f, 210f, 150f, "#FF8A5A"), (.62f, 170f, 170f, "#FFD45A"), (.2f, 90f, 90f, "#F47AB0"), (-.86f, 430f, 90f, "#8CC8F8") })
            for (var i = 0; i < 28; i++)
            {
                var from = new P(x * half_, y);
                var a = i * 360f / 28;
                // Odd sparks reach .66 of the way, which makes a second, inner ring. The ends sag
                // by .06 of their reach, 9 for a radius of 150, and the white tips below use the
                // same sag to stay in line.
                var far = r * (i % 2 == 0 ? 1 : .66f);
                ink_.Line(Hex(c), 6, .85f, from.Reach(far * .3f, a), from.Reach(far, a) + (0f, far * .06f));
                var tip = from.Reach(far + 8, a);
                ink_.Circle(tip.X, tip.Y + far * .06f, 3.6f, SKColors.White);
            }
    }

    private void Kites()
    {
        foreach (var (x, y, s, c) in new[] { (-.74f, 180f, .8f, "#E8663A"), (.74f, 290f, 1f, "#2FA0A8"), (.3f, 110f, .5f, "#F2C84B"), (-.4f, 90f, .42f, "#8C6AC0") })
            using (At(x * half_, y, x * 20, s))
            {
                ink_.Line(SKColors.White, 3, .1f, (0, 90), (40, 260), (0, 520));
                ink_.Cel(Curve.Closed(new P(0, -110, true), new P(84, 0, true), new P(0, 110, true), new P(-84, 0, true)), Tone.Of(c), 8, 3);
                Poly(Hex("#FFF6E0"), (0, -110), (84, 0), (0, 0));
                Poly(Hex("#FFF6E0"), (0, 110), (-84, 0), (0, 0));
            }
    }

    private void GreatKite()
    {
        using (At(0, 360, -10, 1.35f))
        {
            ink_.Cel(Curve.Closed(new P(-290, -240, true), new P(290, -240, true), new P(290, 200, true), new P(-290, 200, true)), Tone.Paper, 14, 5);
            ink_.Circle(0, -20, 176, Hex("#E8482E"));
            for (var i = 0; i < 6; i++) using (ink_.At(-290 + i * 116, 200)) ink_.Fill(Curve.Closed(new P(0, -70, true), (30, -110), (58, -60), (86, -110), new P(116, -70, true), new P(116, 0, true), new P(0, 0, true)), Hex("#2FA0A8"));
            foreach (var x in new[] { -145f, 0f, 145f }) ink_.Cord(Tone.Wood.Base, 7, (x, -240), (x, 200));
            foreach (var y in new[] { -130f, 90f }) ink_.Cord(Tone.Wood.Base, 7, (-290, y), (290, y));
        }
    }

    private void Bells()
    {
        for (var i = 0; i < 13; i++)
        {
            // Cord length and bell size come from remainders, not from random_: i = 0, 1, 2 give
            // lengths of 90, 151, 212 and scales of 1.2, 1.68, 2.16. They look scattered, but do
            // not vary with the card.
            float x = -half_ + i * half_ / 6, y = 90 + i * 61 % 260, s = 1.2f + i * 7 % 5 * .24f;
            ink_.Cord(Hex("#D8352A"), 5, (x, 0), (x, y));
            using (At(x, y + 14 * s, Next(-14, 14), s)) Ornament.Bell(ink_);
        }
    }

    private void Web()
    {
        for (var i = 0; i < 26; i++) { P from = (Next(-half_, half_), 0), to = (Next(-half_, half_), 1000); ink_.Cord(Hex("#C03A50").WithAlpha((byte)(i % 3 == 0 ? 230 : 110)), i % 3 == 0 ? 3.4f : 1.8f, from, P.Mix(from, to, .5f) + (Next(-60, 60), 0f), to); }
    }

    private void Bolts()
    {
        for (var i = -3; i <= 3; i++)
        {
            if (i == 0) continue;
            // The tests go from left to right: 3 and -3 take the first colour, 2 and -2 the
            // second, 1 and -1 the third. A remainder of 0 is 0 for negative numbers too, so both
            // sides match.
            var cloth = Tone.Of(Shadowed(i % 3 == 0 ? "#7A4A6A" : i % 2 == 0 ? "#C03A50" : "#5A6A9C"));
            float x = i * half_ * .3f;
            ink_.Cel(Curve.Closed(new P(x - 70, -10, true), new P(x + 70, -10, true), (x + 56, 360), new P(x + 84, 760, true), (x, 784), new P(x - 80, 750, true), (x - 58, 380)), cloth, 16, 3.4f);
            for (var k = -1; k <= 1; k++) ink_.Line(cloth.Deep, 9, (x + k * 34, 0), (x + k * 26, 380), (x + k * 42, 750));
        }
    }

    private void Roll()
    {
        for (var i = 0; i < 2; i++)
        {
            var y = 190 + i * 300f;
            var band = Curve.Ribbon([(-half_ - 40, y + 60), (-half_ * .4f, y - 50), (half_ * .3f, y + 50), (half_ + 40, y - 40)], _ => 118, false);
            ink_.Cel(band, Tone.Paper, 12, 3.4f);
            using (ink_.Within(band))
                for (var x = -half_; x < half_; x += 30)
                {
                    // A sine that roughly follows the bends of the band, so the writing runs along
                    // with the paper; Within holds back what would still fall outside.
                    var cy = y + MathF.Sin((x / half_ + .1f) * 2.6f) * 46;
                    ink_.Line(Tone.Dark.Base.WithAlpha(170), 7, (x, cy - 40), (x + 4, cy), (x - 3, cy + Next(5, 42)));
                }
        }
    }

    private void Coins()
    {
        for (var i = 0; i < 42; i++)
            using (At(Next(-half_, half_), Next(90, 950), Next(-50, 50), Next(.6f, 1.5f)))
            {
                ink_.Oval(0, 0, 24, 19, Tone.Gold.Line);
                ink_.Oval(0, -1, 21.5f, 16.5f, Tone.Gold.Base);
                ink_.Oval(-3, -3, 15, 11, Tone.Gold.Light);
                Box(-5, -5, 5, 5, Tone.Gold.Shade);
            }
    }

    private void Cards()
    {
        for (var i = 0; i < 15; i++)
            using (At(0, 440, -110 + i * 15.7f))
            {
                // The cards stand 320 to 470 above a pivot at (0, 440) that turns by 15.7 degrees
                // each time, from -110 to about 110, and so form a fan. The emblem sits at -395,
                // halfway between those edges.
                var face = Curve.Closed(new P(-52, -470, true), new P(52, -470, true), new P(52, -320, true), new P(-52, -320, true));
                ink_.Cel(face, i % 2 == 0 ? Tone.Paper : Tone.Of("#C4532A"), 6, 3);
                using (ink_.At(0, -395, 0, 1.5f)) if (i % 2 == 0) Ornament.FoxMask(ink_, Tone.Of("#C4532A")); else Ornament.Chrysanthemum(ink_, Tone.Gold, Tone.Paper);
            }
    }

    private void ThreeSkies()
    {
        // These fixed skies cover the whole picture whatever the time, so elements named earlier
        // by the card disappear under them. The glow and the gold line below then hide the two
        // seams.
        Box(-half_, 0, -half_ / 3, 1000, Hex("#7EC8F0"), Hex("#FFF4D0"));
        Box(-half_ / 3, 0, half_ / 3, 1000, Hex("#8A4A90"), Hex("#F09060"), Hex("#FFD890"));
        Box(half_ / 3, 0, half_, 1000, Hex("#141C50"), Hex("#4A62B0"));
        foreach (var x in new[] { -half_ / 3, half_ / 3 }) { ink_.Glow(x, 500, 130, SKColors.White.WithAlpha(110), SKBlendMode.Screen, 5); ink_.Cord(Tone.Gold.Light, 5, (x, 0), (x, 1000)); }
        ink_.Circle(-half_ * .66f, 190, 76, Hex("#FFF6D0"));
        ink_.Circle(0, 150, 84, Hex("#FFC070"));
        using (At(half_ * .66f, 190)) Ornament.Crescent(ink_, Tone.Paper, 70);
        for (var i = 0; i < 40; i++) ink_.Circle(Next(half_ / 3, half_), Next(0, 800), Next(1, 3.4f), SKColors.White);
    }

    private void Puddles()
    {
        Box(-half_, 760, half_, 1000, Shadowed("#7A86B8"), Shadowed("#4A5488"));
        // The rings are four times as wide as high, as if seen at a slant. With y from 780 and at
        // most 15 of height above it, they stay below the edge of the ground at 760.
        for (var i = 0; i < 22; i++) { using var ring = new SKPath(); var s = Next(16, 60); float x = Next(-half_, half_), y = Next(780, 980); ring.AddOval(new SKRect(x - s, y - s * .25f, x + s, y + s * .25f)); ink_.Cord(ring, light_.WithAlpha(150), 2.6f); }
    }

    private void MedicineChest()
    {
        foreach (var side in new[] { -1, 1 })
            using (At(side * half_ * .74f, 1010))
            {
                ink_.Cel(Curve.Closed(new P(-150, -440, true), new P(150, -440, true), new P(150, 0, true), new P(-150, 0, true)), Tone.Of(Shadowed("#B07850")), 14, 3.6f);
                for (var row = 0; row < 5; row++)
                    for (var i = -1; i <= 1; i++)
                    {
                        // (row + i) % 3 picks one lighter drawer in each row, from the top:
                        // middle, left, right, middle, left. The remainder of -1 is -1 and not 0,
                        // so the top left one is not picked.
                        ink_.Cel(Curve.Closed(new P(i * 94 - 41, -424 + row * 84, true), new P(i * 94 + 41, -424 + row * 84, true), new P(i * 94 + 41, -350 + row * 84, true), new P(i * 94 - 41, -350 + row * 84, true)), Tone.Of(Shadowed((row + i) % 3 == 0 ? "#D8A878" : "#C89060")), 6, 2.6f);
                        ink_.Circle(i * 94, -376 + row * 84, 6, Tone.Gold.Base);
                        Box(i * 94 - 17, -416 + row * 84, i * 94 + 17, -394 + row * 84, Shadowed("#FFF0D0"));
                    }
                for (var i = -2; i <= 2; i++)
                {
                    ink_.Cel(Curve.Closed(new P(i * 58 - 22, -482, true), new P(i * 58 + 22, -482, true), new P(i * 58 + 16, -442, true), new P(i * 58 - 16, -442, true)), Tone.Of(Shadowed("#C8704A")), 4, 2.4f);
                    // The width follows a sine that starts at .15 of a half turn and ends with it:
                    // about 7.7 at the pot, 17 at the widest, 0 at the tip. k * k * 5 sets the
                    // outermost tips 20 lower than the middle one, so the leaves spread like a
                    // fan.
                    for (var k = -2; k <= 2; k++) ink_.Cel(Curve.Ribbon([(i * 58, -482), (i * 58 + k * 12, -516), (i * 58 + k * 24, -534 + k * k * 5)], t => 17 * MathF.Sin(MathF.PI * (.15f + t * .85f))), Tone.Of(i % 2 == 0 ? "#7CC08A" : "#A4D88C"), 3, 2);
                }
            }
    }

    private void Jars()
    {
        foreach (var side in new[] { -1, 1 })
            for (var row = 0; row < 4; row++)
            {
                Box(side * half_ * .7f - 150, 240 + row * 150, side * half_ * .7f + 150, 256 + row * 150, Shadowed("#8A5E50"));
                for (var i = -2; i <= 2; i++)
                    using (At(side * half_ * .7f + i * 56, 240 + row * 150))
                    {
                        // i + row moves the four colours on by one from shelf to shelf. & 3 also
                        // works for negative sums, where % would give a negative remainder: -2 & 3
                        // is 2 and -1 & 3 is 3.
                        ink_.Cel(Curve.Closed((-20, 0), (-22, -50), (-12, -66), (12, -66), (22, -50), (20, 0)), Tone.Of(Shadowed(((i + row) & 3) switch { 0 => "#A8D0A0", 1 => "#E8C08C", 2 => "#B8A0DC", _ => "#8CC0D0" })), 6, 2.4f);
                        Box(-13, -74, 13, -62, Shadowed("#B07A50"));
                    }
            }
    }
}
