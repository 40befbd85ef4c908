using static Content.Sound.Foley;
using static Content.Sound.Instruments;

namespace Content.Sound;

/// <summary>Short sounds of the interface and of battles.</summary>
public static class Effects
{
    public static readonly IReadOnlyDictionary<string, Func<Track>> SOUNDS = new Dictionary<string, Func<Track>>
    {
        ["JINGLE_001"] = Fanfare,
        ["SE_001_TitleTap"] = () => Notes(1.9, 0.6, (Bell, "d5", 0, 0.5), (Bell, "a5", 0.07, 0.5), (Bell, "d6", 0.14, 0.6), (Taiko, "c2", 0, 0.6)),
        ["SE_002_Decision"] = () => Notes(0.7, 0.25, (Koto, "a5", 0, 0.6), (Koto, "e6", 0.06, 0.6), (Clap, "g4", 0, 0.25)),
        ["SE_003_Cancel"] = () => Notes(0.6, 0.2, (Koto, "e5", 0, 0.6), (Koto, "a4", 0.07, 0.6)),
        ["SE_004_Tap"] = () => Notes(0.25, 0.1, (Clap, "c5", 0, 0.5), (Koto, "e6", 0, 0.2)),
        ["SE_005_WindowPopup"] = () => Notes(0.8, 0.3, (Paper, "a5", 0, 0.5), (Bell, "a5", 0.05, 0.22)),
        ["SE_008_GetItem"] = () => Notes(1.5, 0.5, (Bell, "a5", 0, 0.4), (Bell, "d6", 0.09, 0.4), (Bell, "e6", 0.18, 0.4), (Bell, "a6", 0.27, 0.5)),
        ["SE_009_CharaLvup"] = () => Notes(1.8, 0.5, (Koto, "d5", 0, 0.5), (Koto, "g5", 0.08, 0.5), (Koto, "a5", 0.16, 0.5), (Koto, "d6", 0.24, 0.6), (Bell, "e6", 0.32, 0.4)),
        ["SE_010_GaugeUp"] = () => new Score(150).Play(Koto, "d6 a5 e6 a5", 0.4).Record(0.1, loop: true),
        ["SE_011_ResultStar"] = () => Notes(0.9, 0.3, (Taiko, "g2", 0, 0.6), (Wood, "d4", 0, 0.5), (Paper, "a4", 0.02, 0.3), (Bell, "d6", 0.03, 0.32)),
        ["SE_013_BattleStart"] = () => Notes(1.8, 0.5, (Taiko, "c2", 0, 0.8), (Taiko, "c2", 0.18, 0.8), (Taiko, "g1", 0.36, 1), (Clap, "e4", 0.36, 0.4)),
        ["SE_014_NewAreaOpen"] = () => Notes(2.6, 0.7, (Strings, "d4", 0, 0.5), (Strings, "a4", 0, 0.5), (Bell, "d5", 0, 0.4), (Bell, "a5", 0.15, 0.4), (Bell, "d6", 0.3, 0.4), (Bell, "e6", 0.45, 0.5)),
        ["SE_015_CardSet"] = () => Notes(0.7, 0.2, (Paper, "a5", 0, 0.7), (Clap, "a4", 0.06, 0.5), (Koto, "a5", 0.06, 0.3)),
        ["SE_016_SpecialStart"] = () => Join(Sweep(0.9, 200, 2400, 0.5), Notes(1.6, 0.5, (Taiko, "c2", 0.55, 1), (Bell, "a6", 0.55, 0.3))),
        ["SE_017_TragedyStart"] = () => Notes(2.4, 0.6, (Strings, "c3", 0, 0.9), (Strings, "c#3", 0, 0.9), (Taiko, "c1", 0, 1), (Taiko, "c1", 0.7, 1)),
        ["SE_018_TragedyPass"] = () => Join(Shatter(1.4), Notes(1.6, 0.5, (Bell, "a5", 0.1, 0.4), (Bell, "e6", 0.2, 0.4))),
        ["SE_019_TragedyCountDown"] = () => Notes(0.5, 0.2, (Clap, "c4", 0, 0.8), (Taiko, "c2", 0, 0.4)),
        ["SE_020_BattleFinish"] = () => Notes(3.4, 0.6, (Paper, "a4", 1.4, 0.8), (Taiko, "c2", 1.6, 0.9), (Koto, "d5", 1.65, 0.4), (Koto, "a5", 1.7, 0.4)),     // with the sun, not with the last blow
        ["SE_020_FinishKO"] = () => Join(Gust(1.2, 1800, 120, 0.5), Notes(1.8, 0.7, (Taiko, "c1", 0, 1), (Shamisen, "d4", 0, 0.7))),
        ["SE_021_TragedyActive"] = () => Join(Shatter(1.2), Notes(2.2, 0.7, (Taiko, "c1", 0, 1), (Taiko, "f1", 0.08, 1), (Strings, "c#3", 0, 0.8))),
        ["SE_022_WaveStart"] = () => Notes(1, 0.3, (Paper, "e5", 0, 0.8), (Taiko, "d2", 0.12, 0.6)),
        ["SE_023_BossEncount"] = () => Notes(2.4, 0.7, (Taiko, "c1", 0, 1), (Taiko, "c1", 0.35, 1), (Shamisen, "e3", 0.7, 0.8), (Strings, "e3", 0.7, 0.6), (Strings, "f3", 0.7, 0.5)),
        ["SE_024_TreasureCount"] = () => Notes(0.5, 0.2, (Bell, "e6", 0, 0.5), (Bell, "a6", 0.05, 0.4)),
        ["SE_025_BattleStarting"] = () => Notes(1.6, 0.5, (Paper, "c5", 0, 0.9), (Clap, "e4", 0.3, 0.5), (Clap, "e4", 0.5, 0.6), (Taiko, "c2", 0.7, 0.9)),
        ["SE_026_Move"] = Footsteps,
        ["SE_027_SpecialGo"] = () => Notes(1.2, 0.4, (Bell, "e6", 0, 0.4), (Bell, "a6", 0.06, 0.5), (Shaker, "c4", 0, 0.4)),
        ["SE_028_Death"] = () => Join(Gust(0.8, 900, 150, 0.35), Notes(1, 0.4, (Paper, "c4", 0, 0.6))),
        ["SE_052_gacha_talk"] = () => Notes(0.5, 0.2, (Koto, "d6", 0, 0.5), (Clap, "c5", 0, 0.2)),
        ["SE_055_gacha_kakeraSet"] = () => Notes(1, 0.5, (Drop, "a5", 0, 0.7), (Bell, "a5", 0.03, 0.28)),
        ["SE_057_gacha_allFlash"] = () => Join(Brush(0.9, 0.5), Notes(2.4, 0.7, (Strings, "d4", 0.1, 0.5), (Strings, "a4", 0.2, 0.4), (Koto, "d5", 0.32, 0.4), (Koto, "e5", 0.4, 0.4), (Koto, "a5", 0.48, 0.45), (Bell, "d6", 0.56, 0.5), (Bell, "a6", 0.6, 0.45), (Taiko, "c2", 0.56, 0.6))),
        ["SE_058_gacha_cardchange"] = () => Join(Gust(0.35, 500, 3000, 0.25), Notes(1.3, 0.5, (Drop, "d5", 0, 0.7), (Paper, "e5", 0.3, 0.8), (Bell, "e6", 0.34, 0.25), (Bell, "a6", 0.4, 0.3))),
        ["SE_059_gacha_cardopen"] = () => Notes(0.9, 0.35, (Paper, "a5", 0, 0.9), (Paper, "e5", 0.1, 0.5), (Wood, "a4", 0.16, 0.2), (Koto, "a5", 0.14, 0.4), (Koto, "d6", 0.2, 0.35)),
        ["SE_060_gacha_ssr"] = () => Join(Brush(0.5, 0.4), Notes(3.4, 0.7, (Taiko, "c1", 0.12, 0.7), (Taiko, "c2", 0.12, 0.8), (Strings, "d4", 0.1, 0.55), (Strings, "a4", 0.1, 0.55), (Strings, "e5", 0.2, 0.35), (Koto, "d5", 0.12, 0.4), (Koto, "a5", 0.2, 0.4), (Koto, "d6", 0.28, 0.4), (Bell, "e6", 0.36, 0.45), (Bell, "a6", 0.46, 0.5), (Bell, "d7", 0.58, 0.4))),
        ["SE_061_gacha_omochikaeri"] = () => Join(Gust(0.7, 260, 2600, 0.35), Notes(3, 0.6, (Taiko, "c2", 0, 0.6), (Taiko, "c2", 0.25, 0.7), (Taiko, "c1", 0.62, 1), (Koto, "d5", 0.62, 0.5), (Koto, "e5", 0.68, 0.5), (Koto, "g5", 0.74, 0.5), (Koto, "a5", 0.8, 0.5), (Koto, "d6", 0.88, 0.6), (Strings, "d4", 0.62, 0.5), (Strings, "a4", 0.62, 0.5), (Bell, "a6", 1, 0.4))),
        ["SE_300_HitSlash"] = () => Join(Blade(0.16, 5200, 2600), Notes(0.3, 0.15, (Clap, "a5", 0, 0.5), (Paper, "a5", 0, 0.8), (Taiko, "a2", 0, 0.4), (Shamisen, "d5", 0, 0.3))),
        ["SE_301_HitPierce"] = () => Join(Blade(0.2, 3400, 6400), Notes(0.3, 0.12, (Clap, "e5", 0.01, 0.8), (Taiko, "g2", 0.01, 0.4))),
        ["SE_302_HitBlow"] = () => Notes(0.5, 0.2, (Taiko, "a1", 0, 1), (Clap, "c4", 0, 0.7), (Paper, "c3", 0.01, 0.7)),
        ["SE_303_HitLight"] = () => Notes(0.6, 0.3, (Bell, "e6", 0, 0.4), (Bell, "a6", 0.02, 0.35), (Clap, "c5", 0, 0.4), (Taiko, "d2", 0, 0.3)),
        ["SE_304_HitInk"] = () => Join(Gust(0.22, 420, 90, 0.5), Notes(0.35, 0.12, (Paper, "c3", 0, 1), (Taiko, "c2", 0.02, 0.5), (Drop, "d4", 0.05, 0.4))),
        ["SE_305_HitHeavy"] = () => Join(Sweep(0.5, 260, 38, 0.9), Notes(0.6, 0.3, (Taiko, "c1", 0, 1), (Clap, "a3", 0, 0.8))),
        ["SE_306_Swing"] = () => Blade(0.24, 700, 2400),
        ["SE_309_SwingLight"] = () => Blade(0.3, 1400, 3600),
        ["SE_310_SwingHeavy"] = () => Blade(0.5, 400, 1100),
        ["SE_307_CutIn"] = () => Join(Blade(0.5, 500, 5200), Notes(1.4, 0.5, (Taiko, "c1", 0.12, 1), (Taiko, "c2", 0.12, 0.7), (Shamisen, "d4", 0.14, 0.7), (Bell, "a6", 0.3, 0.3))),
        ["SE_308_Heal"] = () => Notes(0.9, 0.4, (Bell, "a5", 0, 0.3), (Bell, "d6", 0.06, 0.3), (Bell, "e6", 0.12, 0.3)),
        ["SE_311_Roar"] = () => Roar(1.1),
        ["SE_312_NameStroke"] = () => Brush(0.34, 1),
        ["SE_313_NameDone"] = () => Notes(0.9, 0.35, (Taiko, "c1", 0, 1), (Taiko, "c2", 0, 0.7), (Wood, "d4", 0, 0.5), (Clap, "a4", 0, 0.5)),
        ["SE_070_UserLvup"] = () => Notes(2.6, 0.6, (Taiko, "c2", 0, 0.8), (Taiko, "g2", 0.2, 0.6), (Taiko, "g2", 0.3, 0.6), (Taiko, "c2", 0.4, 1), (Flute, "d5", 0.4, 0.4), (Flute, "a5", 0.6, 0.5), (Shamisen, "d4", 0.4, 0.6), (Shamisen, "a4", 0.4, 0.5), (Shamisen, "d5", 0.6, 0.6)),
        ["SE_071_NewStory"] = () => Join(Brush(0.8, 0.5), Notes(2.4, 0.6, (Paper, "a5", 0.5, 0.6), (Paper, "e5", 0.75, 0.5), (Koto, "a4", 0.8, 0.5), (Koto, "e5", 0.95, 0.5), (Koto, "d5", 1.15, 0.5))),
        ["SE_218_down"] = () => Notes(0.8, 0.3, (Taiko, "a1", 0, 0.9), (Paper, "c3", 0.02, 0.5)),
    };

    private static readonly string[] SMALL = ["SE_002", "SE_003", "SE_004", "SE_005", "SE_010", "SE_015", "SE_019", "SE_024", "SE_026", "SE_028", "SE_052", "SE_055", "SE_218", "SE_312"];

    /// <summary>With each blow and each help.</summary>
    private static readonly string[] FREQUENT = ["SE_306", "SE_308", "SE_309", "SE_310"];

    public static double LevelOf(string name) => FREQUENT.Any(name.StartsWith) ? Loudness.FREQUENT_EFFECT : SMALL.Any(name.StartsWith) ? Loudness.SMALL_EFFECT : name is "SE_020_FinishKO" ? Loudness.LAST_BLOW : Loudness.EFFECT;

    private static Track Notes(double seconds, double reverb, params (Instrument Instrument, string Note, double At, double Volume)[] notes)
    {
        var score = new Track(seconds + 0.4);
        foreach (var (instrument, note, at, volume) in notes)
        {
            score.Mix(instrument(Score.Frequency(note), 0.25), at, volume);
        }
        return score.Reverb(reverb).FadeOut(0.3);
    }

    private static Track Fanfare() => new Score(132)
        .Play(Flute, "d5 d5 d5 a5*3 g5 a5 d6*6", 0.5)
        .Play(Koto, "d5+a5 . d5 a5+d6*3 g5 a5 d5+a5+d6*6", 0.5, -0.2)
        .Play(Bell, ".*8 d6 e6 a6 d7", 0.25, 0.3)
        .Play(Strings, "d4+a4*3 g3+d4*3 a3+e4*2 d4+a4+d5*6", 0.4)
        .Play(Taiko, "c2 c2 c2 c2*3 c2 c2 c2*6", 0.6)
        .Record(0.6, loop: false).FadeOut(0.8);

    public static Track Join(Track first, Track second)
    {
        var longer = first.Length > second.Length ? first : second;
        longer.Add(longer == first ? second : first);
        return longer;
    }
}
