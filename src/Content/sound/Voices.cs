namespace Content.Sound;

/// <summary>Voices without words: one soft syllable after another, in the pitch and manner of a character.</summary>
public static class Voices
{
    private static readonly (double First, double Second)[] VOWELS = [(780, 1250), (320, 2300), (370, 1400), (520, 1950), (500, 900)];

    /// <summary>How somebody speaks at an occasion. Names begin with it: "attack2", "shop_visit_1".</summary>
    /// <param name="Syllables">Length of what is said.</param>
    /// <param name="Slope">By how much the pitch rises until the end; a fall is negative.</param>
    /// <param name="Pace">Above 1 is slower.</param>
    /// <param name="Last">Seconds of the last syllable; 0 leaves it as long as the others.</param>
    private readonly record struct Manner(int Syllables, double Slope = 0, double Pace = 1, double Last = 0);

    private static readonly (string Occasion, Manner Manner)[] MANNERS =
    [
        ("attack", new(2, 0.25, 0.8, 0.2)),
        ("skill", new(3, 0.2, 0.9, 0.22)),
        ("damage", new(1, -0.3, 1, 0.16)),
        ("down", new(3, -0.35, 1.2, 0.35)),
        ("recover", new(3, 0.12)),
        ("sp_cutin", new(4, 0.2, 1, 0.4)),
        ("wait_normal", new(4, -0.05, 1.1)),
        ("wait_pinch", new(3, -0.2, 1.25, 0.22)),
        ("wmove", new(5, 0.14, 0.95, 0.2)),
        ("battle_win", new(6, 0.2, 0.95, 0.25)),
        ("battle_lose", new(5, -0.2, 1.3, 0.3)),
        ("lvup", new(5, 0.2, 0.9, 0.2)),
        ("evolution", new(7, 0.2, 1, 0.3)),
        ("battle_start", new(5, 0.15, 0.9)),
        ("start", new(5, 0.12, 0.9)),
        ("home", new(11)),
        ("event", new(11, 0.08)),
        ("gacha", new(8, 0.1)),
        ("hunt_start", new(6, 0.18, 0.9, 0.2)),
        ("hunt_finish", new(7, -0.05, 1.1)),
        ("shop_visit", new(7, 0.15, 0.9, 0.2)),
        ("shop_leave", new(6, -0.08, 1, 0.25)),
        ("shop_buy", new(5, 0.22, 0.85, 0.22)),
        ("kinomaru_in", new(6, -0.05, 1.25, 0.25)),
        ("kinomaru_reload", new(5, 0.18, 1.25)),
        ("kinomaru", new(7, 0.08, 1.2, 0.28)),
        ("gift", new(6, 0.15, 1.05, 0.2)),
    ];

    /// <param name="pitch">Hertz: about 130 for a deep man, 300 for a child.</param>
    /// <param name="occasion">What it is said for; "say7b" has seven syllables.</param>
    /// <param name="line">Lines of equal length still sound different.</param>
    public static Track Speak(double pitch, string occasion, int line)
    {
        var manner = occasion.StartsWith("say", StringComparison.Ordinal) ? new Manner(int.Parse(occasion.AsSpan(3, occasion.Length - 4), System.Globalization.CultureInfo.InvariantCulture))
            : Array.Find(MANNERS, one => occasion.StartsWith(one.Occasion, StringComparison.Ordinal)) is { Occasion: not null } found ? found.Manner : new Manner(5);
        var random = new Random(line);
        var track = new Track(manner.Syllables * 0.17 * Math.Max(1, manner.Pace) + manner.Last + 0.5);
        var at = 0.0;
        for (var i = 0; i < manner.Syllables; i++)
        {
            var (is_last, way) = (i == manner.Syllables - 1, manner.Syllables == 1 ? 0 : (double)i / (manner.Syllables - 1));
            var melody = manner.Slope == 0 ? 1 + 0.16 * Math.Sin(i * 1.7 + line) + (is_last ? 0.12 : 0) : 1 + 0.06 * Math.Sin(i * 1.7 + line) + manner.Slope * way;
            var seconds = is_last && manner.Last > 0 ? manner.Last : (0.09 + random.NextDouble() * 0.05) * manner.Pace;
            if (random.Next(3) > 0)     // a consonant: breath or lips before the vowel
            {
                var hard = random.Next(2) == 0;
                track.Mix(Instruments.Noise(0.04, hard ? 3800 : 1500, hard ? 0.006 : 0.014, line + i), at, hard ? 0.35 : 0.3);
                at += 0.022;
            }
            // who cries out does so with an open mouth, and the cry itself rises or falls
            var vowel = Math.Abs(manner.Slope) >= 0.25 && is_last ? VOWELS[0] : VOWELS[random.Next(VOWELS.Length)];
            track.Mix(Syllable(pitch * melody, seconds, is_last ? manner.Slope * 0.6 : 0, vowel, random), at, 0.8);
            at += seconds * 1.08;
        }
        return track.Reverb(0.12).FadeOut(0.1);
    }

    private static float[] Syllable(double pitch, double seconds, double slide, (double First, double Second) vowel, Random random)
    {
        var sound = new float[(int)((seconds + 0.05) * Track.RATE)];
        var scale = Math.Pow(pitch / 200, 0.25);            // smaller people, smaller mouths
        double phase = 0, low1 = 0, band1 = 0, low2 = 0, band2 = 0, low3 = 0, band3 = 0;
        var f3 = 2 * Math.Sin(Math.PI * 2900 * scale / Track.RATE);
        var f1 = 2 * Math.Sin(Math.PI * vowel.First * scale / Track.RATE);
        var f2 = 2 * Math.Sin(Math.PI * vowel.Second * scale / Track.RATE);
        for (var i = 0; i < sound.Length; i++)
        {
            var t = (double)i / Track.RATE;
            phase += pitch * (1 + 0.05 * Math.Sin(t / seconds * Math.PI) + slide * t / seconds) / Track.RATE;
            phase -= Math.Floor(phase);
            var source = Math.Pow(1 - phase, 3) * 2 - 0.5 + (random.NextDouble() - 0.5) * 0.08;
            low1 += f1 * band1;
            band1 += f1 * (source - low1 - 0.18 * band1);
            low2 += f2 * band2;
            band2 += f2 * (source - low2 - 0.14 * band2);
            low3 += f3 * band3;
            band3 += f3 * (source - low3 - 0.12 * band3);
            var level = Math.Min(1, t * 55) * Math.Clamp((seconds + 0.02 - t) * 40, 0, 1);
            sound[i] = (float)(level * (band1 + band2 * 0.6 + band3 * 0.3) * 0.35);
        }
        return sound;
    }
}
