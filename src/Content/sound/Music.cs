using static Content.Sound.Instruments;

namespace Content.Sound;

/// <summary>The game's music. Melodies stay in five-note scales; each time of day has its own colour of sound.</summary>
public static partial class Music
{
    public static readonly IReadOnlyDictionary<string, Func<Track>> PIECES = new Dictionary<string, Func<Track>>
    {
        ["BGM_OP_SHORT"] = Title,
        ["BGM_HOME_hiru"] = HomeDay,
        ["BGM_HOME_yuu"] = HomeTwilight,
        ["BGM_HOME_yoru"] = HomeNight,
        ["BGM_QUEST"] = Quest,
        ["BGM_STORY"] = Story,
        ["BGM_GACHA"] = Gacha,
        ["BGM_BATTLE1_hiru"] = () => Battle(156, Flute, 0.72),
        ["BGM_BATTLE1_yuu"] = () => Battle(148, Shamisen, 0.89),
        ["BGM_BATTLE1_yoru"] = () => Battle(140, Bell, 0.51),
        ["BGM_BOSS"] = Boss,
        ["BGM_RESULT"] = Result,
        ["BGM_SHOP"] = Shop,
        ["BGM_SHRINE"] = Shrine,
        ["BGM_TOWER"] = Tower,
        ["BGM_HUNT"] = Hunt,
        ["BGM_CLUB"] = Club,
        ["BGM_VERSUS"] = Versus,
        ["BGM_SORROW"] = Sorrow,
        ["BGM_MERRY"] = Merry,
        ["BGM_THREAT"] = Threat,
    };

    private const int AGAIN = 128, HALF = 64;       // eighths in sixteen bars and in eight

    private static Track Title()
    {
        const string CHORDS = "Bm G D A Bm G A D D A Bm F#m G D Em D";
        return new Score(92)
            .Play(Flute, """
                f#5*3 e5 d5*2 b4*2 | a4*4 b4*2 d5*2 | e5*3 f#5 e5*2 d5*2 | b4*6 .*2 | f#5*3 e5 d5*2 b4*2 | a4*4 d5*2 e5*2 | f#5*3 a5 e5*2 d5*2 | d5*6 .*2 |
                a5*6 f#5 a5 | e5*8 | d5*2 f#5*2 b5*4 | a5*6 f#5 e5 | d5*3 e5 f#5*2 a5*2 | b5*4 a5*2 f#5*2 | e5*3 f#5 e5*2 b4*2 | d5*6 .*2
                """, 0.65, 0.1)
            .Play(Koto, Harmony.Pattern(CHORDS, "0 1 2 3 4 3 2 1", 3), 0.21, -0.35)
            .Play(Koto, Harmony.Pattern(CHORDS, ".*6 4 5", 4), 0.29, 0.45)
            .Play(Strings, Harmony.Hold(CHORDS), 0.13)
            .Play(Bass, Harmony.Pattern(CHORDS, "0*3 0 1*2 0*2", 2), 0.29)
            .Play(Taiko, "(.*8)x8 (c2*3 c2 c2*4)x7 c2 c2 c2*2 c2 c2 c2*2", 0.57, 0.15)
            .Play(Bell, "(.*8)x7 .*4 a5 b5 d6 f#6 (d6*8 .*8)x4", 0.16, 0.5)
            .Record(0.55, loop: true);
    }

    // Menus are heard for long: the second time another instrument has the tune, and for eight bars drums and bass are silent.
    private static Track HomeDay()
    {
        const string LATER = "G G C Em C D G G", CHORDS = "G G C G Em C D D " + LATER;
        const string TUNE = """
            d5 e5 g5*2 e5 d5 b4*2 | d5*2 e5 g5 a5*2 g5*2 | e5 g5 e5 d5 b4*2 d5*2 | b4*4 .*4 | b4 d5 e5*2 g5 e5 d5*2 | e5*2 g5 a5 b5*2 a5*2 | a5 g5 e5 d5 e5*2 g5*2 | a5*4 .*4 |
            b5 a5 g5*2 a5 g5 e5*2 | d5*2 e5 g5 a5*2 b5*2 | g5 a5 g5 e5 d5*2 e5*2 | g5*2 e5 d5 b4*4 | e5 e5 g5*2 a5 a5 b5*2 | a5*2 g5 e5 d5*2 e5*2 | g5*4 d5 e5 g5*2 | g5*4 .*4
            """;
        return new Score(112)
            .Play(Koto, TUNE, 0.58, 0.1)
            .Play(Flute, TUNE, 0.62, 0.1, AGAIN)
            .Play(Bell, "(.*8)x8 (.*4 d6 .*3 .*8)x4", 0.22, 0.5)
            .Play(Bell, "(d6*8? .*4 b5 .*3)x4 (.*4 d6 .*3 .*8)x4", 0.22, 0.5, AGAIN)
            .Play(Koto, Harmony.Pattern(CHORDS + " " + CHORDS, "0*2 3+4 . 1*2 3+4 .", 3), 0.22, -0.4)
            .Play(Flute, "(.*8)x8 d5*8 b4*8 c5*8 b4*4 d5*4 e5*8 d5*8 b4*8 g4*6 .*2", 0.39, -0.2)
            .Play(Bass, Harmony.Pattern(CHORDS, "0*4 1*4", 2), 0.36)
            .Play(Bass, Harmony.Pattern(LATER, "0*4 1*4", 2), 0.36, 0, AGAIN + HALF)
            .Play(Shaker, "(. c4 c4? . . c4 c4? c4)x16 (.*8)x8 (. c4 c4? . . c4 c4? c4)x8", 0.12, 0.3)
            .Play(Clap, "(.*4 e4*4)x16 (.*8)x8 (.*4 e4*4)x8", 0.37, -0.2)
            .Record(0.35, loop: true);
    }

    private static Track HomeTwilight()
    {
        const string LATER = "Em C G Am Em B Em", CHORDS = "Em C G D Em C Am B Am " + LATER;
        const string TUNE = "e4 . b4 e5 d5*2 b4*2 | g4*2 a4 b4 a4*4 | b4 . d5 e5 g5*2 e5*2 | d5*2 b4 a4 b4*4 | e4 . b4 e5 d5*2 b4*2 | g4*2 a4 b4 d5*4 | e5*2 d5 b4 a4*2 g4*2 | b4*6 .*2";
        const string ANSWER = "a4*4 c5*2 e5*2 | g5*6 .*2 | e5*4 d5*2 c5*2 | b4*6 .*2 | c5*4 e5*2 a5*2 | g5*4 e5*4 | f#5*3 e5 d#5*4 | e5*6 .*2";
        const string CALLS = ".*8 | .*4 b4 d5 e5*2 | .*8 | .*4 g5 e5 d5*2 | .*8 | .*4 e5 d5 b4*2 | a4*2 b4*2 a4 g4 f#4*2 | e4*6 .*2";
        return new Score(88)
            .Play(Shamisen, TUNE + " | " + CALLS, 0.77, -0.15)
            .Play(Flute, ANSWER, 0.60, 0.2, HALF)
            .Play(Koto, TUNE, 0.62, 0.1, AGAIN)
            .Play(Koto, ANSWER, 0.62, 0.1, AGAIN + HALF)
            .Play(Shamisen, CALLS, 0.6, -0.15, AGAIN + HALF)
            .Play(Strings, Harmony.Hold(CHORDS + " " + CHORDS), 0.13)
            .Play(Koto, Harmony.Pattern(CHORDS + " " + CHORDS, "0 . 2 3 4 . 3 2", 3), 0.27, 0.4)
            .Play(Bass, Harmony.Pattern(CHORDS, "0*6 1*2", 2), 0.31)
            .Play(Bass, Harmony.Pattern("Am " + LATER, "0*6 1*2", 2), 0.31, 0, AGAIN + HALF)
            .Play(Taiko, "(d2*8 .*4 d2*4?)x8 (.*8)x8 (d2*8 .*4 d2*4?)x4", 0.59, 0.1)
            .Record(0.6, loop: true);
    }

    private static Track HomeNight()
    {
        const string LATER = "F C Dm Am F C E Am", CHORDS = "Am F C G Am F Dm E " + LATER;
        const string TUNE = """
            a5*2 e5*2 c5 b4 e5*2 | f5*2 e5*2 c5*4 | e5*2 g5*2 e5 c5 b4*2 | b4*4 d5*4 | a5*2 e5*2 c5 b4 e5*2 | f5*2 a5*2 c6*4 | a5*2 f5*2 e5*2 d5*2 | e5*6 .*2 |
            c6*3 a5 f5*4 | g5*2 e5*2 c5*4 | d5*2 f5*2 a5*2 f5*2 | e5*6 .*2 | a5*3 c6 a5*2 f5*2 | e5*2 g5*2 e5*4 | g#5*2 e5*2 d5*2 b4*2 | a4*6 .*2
            """;
        const string LOW = """
            a4*2 e4*2 c4 b3 e4*2 | f4*2 e4*2 c4*4 | e4*2 g4*2 e4 c4 b3*2 | b3*4 d4*4 | a4*2 e4*2 c4 b3 e4*2 | f4*2 a4*2 c5*4 | a4*2 f4*2 e4*2 d4*2 | e4*6 .*2 |
            c5*3 a4 f4*4 | g4*2 e4*2 c4*4 | d4*2 f4*2 a4*2 f4*2 | e4*6 .*2 | a4*3 c5 a4*2 f4*2 | e4*2 g4*2 e4*4 | g#4*2 e4*2 d4*2 b3*2 | a3*6 .*2
            """;
        return new Score(74)
            .Play(Bell, TUNE, 0.47, 0.15)
            .Play(Flute, LOW, 0.5, -0.1, AGAIN)
            .Play(Bell, "(e6*8? .*8)x8", 0.16, 0.4, AGAIN)
            .Play(Strings, Harmony.Hold(CHORDS + " " + CHORDS), 0.11)
            .Play(Flute, "(.*8)x8 a4*8 g4*8 f4*8 e4*8 a4*4 c5*4 g4*8 g#4*4 b4*4 a4*6 .*2", 0.27, -0.25)
            .Play(Koto, Harmony.Pattern(CHORDS + " " + CHORDS, "0 2 4 5 4 2 . .", 3), 0.21, -0.4)
            .Play(Bass, Harmony.Pattern(CHORDS, "0*8", 2), 0.39)
            .Play(Bass, Harmony.Pattern(LATER, "0*8", 2), 0.39, 0, AGAIN + HALF)
            .Record(0.85, loop: true);
    }

    private static Track Quest()
    {
        const string LATER = "A# C Dm F A# C A Dm", CHORDS = "Dm C A# C Dm C F A " + LATER;
        const string TUNE = """
            d5*3 f5 g5*2 a5*2 | g5*3 f5 e5*4 | f5*3 d5 c5*2 d5*2 | e5*4 g5*4 | a5*3 g5 f5*2 d5*2 | e5*3 g5 c5*4 | f5*2 g5*2 a5*2 c6*2 | a5*6 .*2 |
            a#5*3 a5 g5*2 f5*2 | g5*3 f5 e5*4 | f5*2 a5*2 d6*2 c6*2 | a5*6 .*2 | g5*3 f5 d5*2 f5*2 | g5*3 a5 g5*4 | e5*2 c#5*2 e5*2 a5*2 | d5*6 .*2
            """;
        return new Score(120)
            .Play(Flute, TUNE, 0.69, 0.1)
            .Play(Shamisen, TUNE, 0.72, 0.1, AGAIN)
            .Play(Koto, Harmony.Pattern(CHORDS + " " + CHORDS, "0 3 4 3 1 3 4 3", 3), 0.19, -0.35)
            .Play(Strings, Harmony.Hold(CHORDS + " " + CHORDS), 0.14)
            .Play(Bass, Harmony.Pattern(CHORDS, "0*2 0 1 0*2 1*2", 2), 0.30)
            .Play(Bass, Harmony.Pattern(LATER, "0*2 0 1 0*2 1*2", 2), 0.30, 0, AGAIN + HALF)
            .Play(Taiko, "(c2*3! c2*3 g2 g2?)x16 (.*8)x7 .*4 g2? g2 c2 c2! (c2*3! c2*3 g2 g2?)x8", 0.44)
            .Play(Shaker, "(c4 . c4? c4)x32 (.*8)x8 (c4 . c4? c4)x16", 0.12, 0.35)
            .Record(0.4, loop: true);
    }

    private static Track Story()
    {
        const string CHORDS = "F C Dm A# F C A# C Dm Am A# F Gm C F F";
        const string TUNE = """
            a4*2 c5*2 f5*4 | e5*2 c5*2 g4*4 | a4*2 d5*2 f5*2 e5*2 | d5*6 .*2 | c5*2 f5*2 a5*4 | g5*2 e5*2 c5*4 | d5*2 f5*2 g5*2 a5*2 | g5*6 .*2 |
            a5*3 g5 f5*2 d5*2 | e5*3 c5 a4*4 | a#4*2 d5*2 f5*2 a5*2 | g5*2 f5*2 c5*4 | a#4*2 d5*2 g5*4 | e5*2 g5*2 e5*2 c5*2 | f5*8 | .*8
            """;
        return new Score(78)
            .Play(Koto, TUNE, 0.61, 0.1)
            .Play(Flute, TUNE, 0.58, 0.1, AGAIN)
            .Play(Strings, Harmony.Hold(CHORDS + " " + CHORDS), 0.12)
            .Play(Koto, Harmony.Pattern(CHORDS, "0*2 1*2 2*2 1*2", 2), 0.29, -0.3)
            .Play(Koto, Harmony.Pattern(CHORDS, "0*2 1*2 3*2 2*2", 2), 0.29, -0.3, AGAIN)
            .Play(Bell, "(.*16 .*6 c6 f6)x4", 0.13, 0.5)
            .Play(Bell, "(.*16 .*6 c6 f6)x4", 0.13, 0.5, AGAIN)
            .Record(0.7, loop: true);
    }

    private static Track Gacha()
    {
        const string LATER = "Bm F#m G D G A D D", CHORDS = "D A Bm G D A G A " + LATER;
        const string TUNE = """
            d5*2 f#5*2 a5*4 | b5 a5 f#5*2 e5*4 | f#5*2 d5*2 b4*2 d5*2 | e5*6 .*2 | d5*2 f#5*2 a5*4 | b5*2 d6*2 a5*4 | b5 a5 f#5*2 e5*2 d5*2 | e5*6 .*2 |
            f#5*3 e5 d5*2 b4*2 | a4*2 b4 d5 e5*4 | f#5*3 a5 b5*2 a5*2 | f#5*6 .*2 | b5*3 a5 f#5*2 e5*2 | e5*2 f#5 a5 b5*4 | d6*8 | .*8
            """;
        return new Score(126)
            .Play(Bell, "(d6 a5 f#5 a5 d6 f#6 d6 a5 c#6 a5 e5 a5 c#6 e6 c#6 a5)x8", 0.11, 0.3)
            .Play(Koto, TUNE, 0.57, -0.1)
            .Play(Flute, TUNE, 0.6, -0.1, AGAIN)
            .Play(Koto, Harmony.Pattern(CHORDS, "0 2 3 4 3 2 1 2", 3), 0.2, 0.35, AGAIN)
            .Play(Strings, Harmony.Hold(CHORDS + " " + CHORDS), 0.13)
            .Play(Bass, Harmony.Pattern(CHORDS, "0 . 0 0 1 . 1 0", 2), 0.26)
            .Play(Bass, Harmony.Pattern(LATER, "0 . 0 0 1 . 1 0", 2), 0.26, 0, AGAIN + HALF)
            .Play(Taiko, "(d2*4! d2*2 d2*2?)x16 (.*8)x8 (d2*4! d2*2 d2*2?)x8", 0.60)
            .Play(Shaker, "(. c4)x64 (.*8)x8 (. c4)x32", 0.16, 0.3)
            .Record(0.45, loop: true);
    }

    private static Track Battle(double tempo, Instrument lead, double volume)
    {
        const string CHORDS = "Dm Dm A# C Dm Dm A# A Gm Dm C F Gm Dm A Dm A# C Dm Dm A# C F F Gm A Dm A# Gm Gm A A";
        return new Score(tempo)
            .Play(lead, """
                d5*2 a5*2 g5 f5 g5*2 | a5*4 d5 f5 g5*2 | f5*2 d5*2 f5 g5 a5*2 | g5*4 e5*4 | d5*2 a5*2 g5 f5 g5*2 | a5*4 c6*2 a5*2 | a#5*2 a5 g5 f5*2 d5*2 | e5*4 c#5*4 |
                d6*3 c6 a#5*2 g5*2 | a5*3 g5 f5*2 d5*2 | e5*3 f5 g5*2 c6*2 | a5*6 g5 a5 | a#5*3 a5 g5*2 a#5*2 | a5*3 f5 d5*4 | c#5*2 e5*2 g5*2 a5*2 | d5*6 .*2 |
                f5*3 e5 d5*2 a#4*2 | c5*4 e5*2 g5*2 | a5*3 g5 f5*2 d5*2 | a4*6 .*2 | f5*3 e5 d5*2 f5*2 | g5*4 e5*2 c5*2 | a5*3 a#5 a5*2 c6*2 | a5*6 .*2 | d6*3 c6 a#5*2 g5*2 | c#6*4 a5*2 e5*2 | f5*3 g5 a5*2 d6*2 | d6*4 a#5*2 f5*2 | g5 a5 a#5*2 g5*2 d5*2 | a#5*2 a5*2 g5*4 | a5*2 g5*2 e5*2 c#5*2 | e5 g5 a5 c#6 e6*4
                """, volume, 0.1)
            .Play(Shamisen, Harmony.Pattern(CHORDS, "0 0 2 0 1 0 2 1", 3), 0.28, -0.35)
            .Play(Strings, Harmony.Hold(CHORDS), 0.15, 0.2)
            .Play(Bass, Harmony.Pattern(CHORDS, "0 0 0 0 0 0 1 1", 2), 0.25)
            .Play(Taiko, "(c2*2! . c2? c2 . c2*2)x15 c2 c2 c2 c2 c2 c2 c2 c2 (c2*4 g2*4)x8 (c2*2! . c2? c2 . c2*2)x7 c2 c2 c2 c2 c2 c2 c2 c2", 0.47)
            .Play(Taiko, "(.*2 a2 . . a2 a2 .)x16 (.*8)x8 (.*2 a2 . . a2 a2 .)x8", 0.44, 0.3)
            .Play(Clap, "(. . e4 . . . e4 .)x32", 0.38, -0.3)
            .Play(Shaker, "c4*0.5 (c4*0.5? c4*0.5)x255 c4*0.5", 0.08, 0.4)
            .Record(0.3, loop: true);
    }

    private static Track Boss()
    {
        const string CHORDS = "Em Em F Em Em Em F B Am Em F Em C D D# B Am Am F F C C B B Em F Em F Am C B B";
        const string LATER = """
            a4*3 b4 c5*2 e5*2 | a5*4 e5*4 | f5*3 e5 c5*2 a4*2 | c5*6 .*2 | g5*3 f5 e5*2 c5*2 | e5*2 g5*2 c6*4 | b5*3 a5 f#5*2 d#5*2 | f#5*4 b4*4 |
            e5 f5 g5 b5 e6*4 | c6*2 a5*2 f5*4 | b5 a5 g5 f5 e5*4 | a5*2 f5*2 c6*4 | c6*3 b5 a5*2 e5*2 | g5*3 a5 g5*2 e5*2 | d#5*2 f#5*2 a5*2 b5*2 | b5*8
            """;
        return new Score(164)
            .Play(Strings, Harmony.Pattern(CHORDS, "2 2 2 2 2 3 2 4", 3), 0.40, -0.2)
            .Play(Shamisen, """
                e5 e5 f5 e5 b4*2 e5*2 | g5 f5 e5 f5 e5*4 | f5*2 c5*2 f5 g5 a5*2 | g5 f5 e5*2 b4*4 | e5 e5 f5 e5 b4*2 e5*2 | g5 a5 b5 a5 g5*4 | a5*2 f5*2 c6*2 a5*2 | b5*4 d#5*4 |
                c6*3 b5 a5*2 e5*2 | b5*3 a5 g5*2 e5*2 | a5*3 g5 f5*2 c5*2 | e5*8 | g5*2 e5*2 c5*2 e5*2 | a5*2 f#5*2 d5*2 f#5*2 | a#5*2 g5*2 d#5*2 g5*2 | b5*4 f#5*2 d#5*2
                """, 0.80, 0.15)
            .Play(Shamisen, LATER, 0.80, 0.15, AGAIN)
            .Play(Bass, Harmony.Pattern(CHORDS, "0 0 1 0 0 0 1 2", 2), 0.24)
            .Play(Taiko, "(c2! . c2? c2 . c2 c2? c2)x16 (c2*4 g2*4)x8 (c2! . c2? c2 . c2 c2? c2)x8", 0.41)
            .Play(Taiko, "(g2*8 .*6 g2 g2)x8 (.*8)x8 (g2*8 .*6 g2 g2)x4", 0.40, 0.3)
            .Play(Flute, "(.*8)x8 (e5*16 .*16)x2", 0.50, -0.3)
            .Play(Flute, LATER, 0.50, -0.3, AGAIN)
            .Record(0.35, loop: true);
    }
}
