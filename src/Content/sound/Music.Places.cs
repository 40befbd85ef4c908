using static Content.Sound.Instruments;

namespace Content.Sound;

/// <content>Where players stay a while: each place is known with closed eyes.</content>
public static partial class Music
{
    /// <summary>After the fanfare: the title's tune, at rest.</summary>
    private static Track Result()
    {
        const string CHORDS = "G A Bm D G A D D Em F#m G D Em A D D";
        return new Score(80)
            .Play(Koto, """
                b4*2 d5*2 g5*4 | e5*3 c#5 a4*4 | f#5*3 e5 d5*2 b4*2 | a4*6 .*2 | b4*2 d5*2 g5*2 b5*2 | a5*4 e5*4 | f#5*3 e5 d5*4 | d5*6 .*2 |
                g5*3 e5 b4*4 | a5*3 f#5 c#5*4 | b5*3 a5 g5*2 d5*2 | f#5*6 .*2 | g5*2 e5*2 b4*2 e5*2 | e5*2 c#5*2 a4*4 | d5*2 f#5*2 a5*4 | d5*6 .*2
                """, 0.58, 0.1)
            .Play(Strings, Harmony.Hold(CHORDS), 0.11)
            .Play(Koto, Harmony.Pattern(CHORDS, "0*2 1*2 3*2 1*2", 3), 0.2, -0.35)
            .Play(Bell, "(.*24 .*4 a6*4?)x4", 0.12, 0.5)
            .Play(Bass, Harmony.Pattern(CHORDS, "0*8", 2), 0.3)
            .Record(0.6, loop: true);
    }

    /// <summary>A chest of many drawers: each opens with a knock of wood.</summary>
    private static Track Shop()
    {
        const string LATER = "F Em F G C F G C", CHORDS = "C Am F G C Am Dm G " + LATER;
        const string TUNE = """
            e5 . g5 e5 c5*2 e5*2 | a5 . g5 e5 c5*4 | f5 . a5 f5 c5*2 f5*2 | d5*2 g5*2 d5*4 | e5 . g5 e5 c5*2 e5*2 | a5 . c6 a5 e5*4 | f5*2 e5 d5 a4*2 d5*2 | g5*4 .*4 |
            a5*3 g5 f5*2 c5*2 | g5*3 e5 b4*4 | a5*2 c6*2 a5 f5 c5*2 | b5*2 g5*2 d5*4 | e5 . g5 e5 c5*2 e5*2 | a5 . c6 a5 f5*4 | g5 f5 d5 b4 d5*2 f5*2 | e5*2 c5*2 c5*4
            """;
        return new Score(108)
            .Play(Koto, TUNE, 0.6, 0.1)
            .Play(Bell, TUNE, 0.4, 0.1, AGAIN)
            .Play(Flute, "(.*8)x8 c5*8 b4*8 a4*4 c5*4 d5*8 e5*8 f5*4 a5*4 g5*8 e5*6 .*2", 0.35, -0.25, AGAIN)
            .Play(Shamisen, Harmony.Pattern(CHORDS + " " + CHORDS, ". . 3+4? . . . 3+4 .", 3), 0.26, -0.35)
            .Play(Bass, Harmony.Pattern(CHORDS + " " + CHORDS, "0*2 . 0 1*2 . 1", 2), 0.36)
            .Play(Clap, "(c4 .*3 g4? . g4 .)x7 c4 . c4 . g4 g4? g4 . (c4 .*3 g4? . g4 .)x8 (.*8)x8 (c4 .*3 g4? . g4 .)x8", 0.32, 0.3)
            .Record(0.3, loop: true);
    }

    /// <summary>Between the posts of a gate at dusk; nobody is in a hurry.</summary>
    private static Track Shrine()
    {
        const string CHORDS = "Em Em F Em Am F Em Em C Dm Am Em F Am F Em";
        return new Score(66)
            .Play(Flute, """
                e5*6 f5 e5 | b4*8 | c5*4 a4*4 | b4*6 .*2 | c5*3 e5 a5*4 | f5*3 e5 c5*4 | b4*4 e5*4 | e5*6 .*2 |
                g5*4 e5*4 | f5*4 a5*2 f5*2 | e5*6 c5*2 | b4*6 .*2 | a4*3 c5 f5*4 | e5*3 c5 a4*4 | a4*2 c5*2 f5*4 | e5*6 .*2
                """, 0.6, 0.1)
            .Play(Koto, Harmony.Pattern(CHORDS, "0*2 2 . 4*2 2*2", 3), 0.24, -0.35)
            .Play(Koto, "(.*8 .*5 b5 f5 e5 .*8 .*8)x4", 0.22, 0.4)
            .Play(Strings, Harmony.Hold(CHORDS), 0.09)
            .Play(Bell, "(e5*32 .*32)x2", 0.3, -0.1)
            .Play(Taiko, "(d2*8 .*22 d2? d2?)x4", 0.36, 0.15)
            .Record(0.85, loop: true);
    }

    /// <summary>Stairs under the moon: the accompaniment never stops climbing.</summary>
    private static Track Tower()
    {
        const string LATER = "Dm F C Gm A# C Dm Dm", CHORDS = "Dm Dm C C A# A# A A " + LATER;
        const string TUNE = """
            d5*4 f5*2 a5*2 | a5*6 .*2 | e5*4 g5*2 c6*2 | g5*6 .*2 | f5*4 a#5*2 d6*2 | a#5*4 f5*4 | e5*4 a5*4 | c#5*4 e5*4 |
            a5*3 g5 f5*2 d5*2 | c5*2 f5*2 a5*4 | g5*3 f5 e5*2 c5*2 | d5*2 g5*2 a#5*4 | d6*3 c6 a#5*2 f5*2 | e5*2 g5*2 c6*4 | a5*2 f5*2 d5*4 | d5*8
            """;
        return new Score(96)
            .Play(Bell, TUNE, 0.45, 0.15)
            .Play(Flute, TUNE, 0.66, 0.1, AGAIN)
            .Play(Koto, Harmony.Pattern(CHORDS + " " + CHORDS, "0 1 2 3 1 2 3 4", 3), 0.24, -0.35)
            .Play(Strings, Harmony.Hold(CHORDS + " " + CHORDS), 0.14)
            .Play(Bass, Harmony.Pattern(CHORDS, "0*6 0*2", 2), 0.34)
            .Play(Bass, Harmony.Pattern(LATER, "0*6 0*2", 2), 0.34, 0, AGAIN + HALF)
            .Play(Taiko, "(.*8)x8 (c2*3! c2*3 g2*2?)x8 (.*8)x8 (c2*3! c2*3 g2*2?)x8", 0.46, 0.1)
            .Record(0.65, loop: true);
    }

    /// <summary>A boat on its way: six eighths a bar, as the oars go.</summary>
    private static Track Hunt()
    {
        const string CHORDS = "G G C G Em C D D G G C G Am D G G C C G G Am Am D D G G C G Am D G G";
        const string HOME = "g5*2 d5 b4*2 d5 | d5*2 e5 d5*3 | e5*2 g5 c6*2 g5 | g5*3 d5*3 | c5*2 e5 a5*2 e5 | f#5*2 e5 d5*2 a4 | b4*2 d5 g5*3 | g5*3 .*3";
        return new Score(116)
            .Play(Flute, "g4*2 b4 d5*2 b4 | d5*2 e5 d5*3 | e5*2 g5 e5*2 c5 | d5*3 b4*3 | e5*2 e5 g5*2 e5 | e5*2 d5 c5*3 | d5*2 a4 d5*2 f#5 | a5*6 | " + HOME, 0.66, 0.1)
            .Play(Koto, "c6*3 g5*3 | e5*2 g5 c6*3 | b5*3 g5*3 | d5*6 | a5*3 e5*3 | c5*2 e5 a5*3 | a5*2 f#5 d5*2 f#5 | a5*6", 0.62, 0.1, 96)
            .Play(Flute, HOME, 0.66, 0.1, 144)
            .Play(Shamisen, HOME, 0.4, -0.2, 144)
            .Play(Koto, Harmony.Pattern(CHORDS, "0*2 3+4? 1*2 3+4?", 3), 0.24, -0.35)
            .Play(Strings, Harmony.Hold(CHORDS, 6), 0.12)
            .Play(Bass, Harmony.Pattern(CHORDS, "0*3 1*3", 2), 0.34)
            .Play(Taiko, "(c2*3! g2*2 g2?)x16 (c2*6?)x8 (c2*3! g2*2 g2?)x8", 0.44, 0.1)
            .Play(Shaker, "(c4*2 c4? c4*2 c4?)x32", 0.12, 0.35)
            .Record(0.4, loop: true);
    }

    /// <summary>Around the hearth: somebody begins, somebody else joins in.</summary>
    private static Track Club()
    {
        const string CHORDS = "F Dm A# C F Dm Gm C A# F Gm Dm A# C F F";
        const string TUNE = """
            a4*2 c5*2 f5*3 e5 | d5*4 a4*4 | d5*2 f5*2 a#5*3 a5 | g5*6 .*2 | a5*3 g5 f5*2 c5*2 | d5*2 f5*2 a5*4 | g5*3 f5 d5*2 a#4*2 | c5*6 .*2 |
            f5*3 d5 a#4*2 d5*2 | c5*2 f5*2 a5*4 | a#5*3 a5 g5*2 d5*2 | f5*4 d5*4 | d5*2 f5*2 a#5*2 f5*2 | e5*2 g5*2 c6*4 | a5*3 g5 f5*4 | f5*6 .*2
            """;
        return new Score(88)
            .Play(Koto, TUNE, 0.6, 0.15)
            .Play(Flute, TUNE, 0.64, 0.1, AGAIN)
            .Play(Koto, "(.*6 c6 a5 .*8)x7 .*16", 0.26, 0.4, AGAIN)
            .Play(Shamisen, Harmony.Pattern(CHORDS + " " + CHORDS, "0*2 3+4*2? 1*2 3+4*2?", 3), 0.26, -0.35)
            .Play(Strings, "(.*8)x8 " + Harmony.Hold("A# F Gm Dm A# C F F " + CHORDS), 0.11)
            .Play(Bass, Harmony.Pattern(CHORDS + " " + CHORDS, "0*4 1*4", 2), 0.34)
            .Play(Clap, "(.*8)x16 (.*4 e4*4?)x16", 0.28, -0.2)
            .Record(0.45, loop: true);
    }

    /// <summary>Two parties at the ends of a bridge: one calls from the left, one answers from the right, then they meet.</summary>
    private static Track Versus()
    {
        const string CHORDS = "Am Am G G F F E E Am C G Dm F E Am Am";
        const string MEET = "a5*3 g5 e5*2 c5*2 | g5*3 e5 c5*4 | d5*2 g5*2 b5*3 a5 | a5*2 f5*2 d5*4 | c5*2 f5*2 a5*3 g5 | g#5*4 e5*4 | a5*2 e5*2 c5*2 e5*2 | a4*6 .*2";
        return new Score(112)
            .Play(Shamisen, "a4 . a4 c5 e5*2 .*2 | .*8 | g4 . g4 b4 d5*2 .*2 | .*8 | f5 . f5 e5 c5*2 a4*2 | .*8 | e5 . e5 f5 e5*2 b4*2 | .*8 | " + MEET, 0.8, -0.45)
            .Play(Flute, ".*8 | e5 . e5 d5 c5*2 .*2 | .*8 | d5 . d5 c5 b4*2 .*2 | .*8 | a5 . a5 g5 f5*2 c5*2 | .*8 | g#5*2 b5*2 e5*4", 0.68, 0.45)
            .Play(Flute, MEET, 0.6, 0.45, AGAIN + HALF)
            .Play(Shamisen, "a4 . a4 c5 e5 . e5 a5 | e5*4 .*4 | g4 . g4 b4 d5 . d5 g5 | d5*4 .*4 | f5 . f5 e5 c5*2 a4*2 | .*8 | e5 . e5 f5 e5*2 b4*2 | .*8", 0.8, -0.45, AGAIN)
            .Play(Flute, ".*8 | a5*4 e5*4 | .*8 | b5*4 g5*4 | .*8 | a5 . a5 g5 f5*2 c5*2 | .*8 | g#5*2 b5*2 e5*4", 0.68, 0.45, AGAIN)
            .Play(Strings, Harmony.Hold(CHORDS + " " + CHORDS), 0.14)
            .Play(Bass, Harmony.Pattern(CHORDS + " " + CHORDS, "0*3 0 . 0 1*2", 2), 0.32)
            .Play(Taiko, "(c2*3! c2 . c2? g2 g2)x32", 0.44, -0.1)
            .Play(Clap, "(.*8 .*6 e4 e4!)x16", 0.4, 0.3)
            .Record(0.4, loop: true);
    }
}
