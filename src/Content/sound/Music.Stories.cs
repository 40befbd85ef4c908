using static Content.Sound.Instruments;

namespace Content.Sound;

/// <content>What stories need beside the calm pieces: grief, laughter and fear.</content>
public static partial class Music
{
    private static Track Sorrow()
    {
        const string CHORDS = "Em C Am B Em D C B C D Bm Em Am Em C B";
        return new Score(58)
            .Play(Flute, """
                e5*6 d5*2 | c5*4 g4*4 | a4*6 c5*2 | b4*8 | b4*4 e5*4 | f#5*6 e5*2 | e5*4 c5*4 | d#5*4 b4*4 |
                g5*4 e5*4 | a5*4 f#5*4 | f#5*6 d5*2 | e5*8 | c5*4 e5*4 | g5*6 f#5 e5 | e5*4 g4*4 | d#5*4 b4*4
                """, 0.55, 0.1)
            .Play(Strings, Harmony.Hold(CHORDS), 0.15)
            .Play(Koto, "(.*8)x8 " + Harmony.Pattern("C D Bm Em Am Em C B", "0*2 1*2 3*2 1*2", 3), 0.2, -0.3)
            .Play(Bass, Harmony.Pattern(CHORDS, "0*8", 2), 0.26)
            .Record(0.85, loop: true);
    }

    private static Track Merry()
    {
        const string CHORDS = "G D G C G D C G Em C G D Em C D G";
        const string TUNE = """
            g5 . e5 . d5 e5 g5*2 | a5 . f#5 . e5 d5 a4*2 | b4 d5 e5 d5 b4*2 d5*2 | e5*2 g5 e5 c5*4 | g5 . e5 . d5 e5 g5*2 | a5*2 b5 a5 f#5*2 d5*2 | e5 g5 e5 c5 e5*2 d5 c5 | b4*2 d5*2 g5*4 |
            e5*2 g5 e5 b4*2 e5*2 | g5*2 e5 c5 e5*4 | d5*2 g5 b5 a5 g5 d5*2 | f#5*2 a5*2 d5*4 | b5*2 g5 e5 b4*2 e5*2 | c6*2 g5 e5 c5*4 | d5 f#5 a5 f#5 d5*2 a4*2 | g5*4 .*4
            """;
        return new Score(132)
            .Play(Koto, TUNE, 0.6, 0.1)
            .Play(Flute, TUNE, 0.62, 0.1, AGAIN)
            .Play(Shamisen, Harmony.Pattern(CHORDS + " " + CHORDS, "0 . 3+4 . 1 . 3+4 .", 3), 0.28, -0.35)
            .Play(Bass, Harmony.Pattern(CHORDS + " " + CHORDS, "0*2 . . 1*2 . .", 2), 0.36)
            .Play(Clap, "(. . e4 . . . e4 e4?)x32", 0.34, -0.2)
            .Play(Shaker, "(.*8)x16 (c4? c4)x64", 0.1, 0.35)
            .Record(0.3, loop: true);
    }

    private static Track Threat() => new Score(70)
        .Play(Strings, "(e3+b3*16 f3+c4*16)x4", 0.3)
        .Play(Strings, "(.*8)x8 (.*4 b4*4? c5*8? .*8 .*8)x2", 0.16, 0.3)
        .Play(Taiko, "(c2 c2? .*6)x16", 0.6)
        .Play(Shamisen, "(.*12 f5 e5 .*18)x4", 0.5, -0.3)
        .Play(Bell, "(.*24 c6*8?)x4", 0.12, 0.5)
        .Record(0.85, loop: true);
}
