namespace Content.Sound;

/// <summary>Voices without words: one soft syllable after another, in the pitch and manner of a character.</summary>
public static class Voices
{
    private static readonly (double First, double Second)[] VOWELS = [(780, 1250), (320, 2300), (370, 1400), (520, 1950), (500, 900)];

    /// <param name="pitch">Hertz: about 130 for a deep man, 300 for a child.</param>
    /// <param name="syllables">Length of what is said.</param>
    /// <param name="line">Lines of equal length still sound different.</param>
    public static Track Speak(double pitch, int syllables, int line)
    {
        var random = new Random(line);
        var track = new Track(syllables * 0.17 + 0.5);
        var at = 0.0;
        for (var i = 0; i < syllables; i++)
        {
            var melody = 1 + 0.16 * Math.Sin(i * 1.7 + line) + (i == syllables - 1 ? 0.12 : 0);
            var seconds = 0.09 + random.NextDouble() * 0.05;
            if (random.Next(3) > 0)     // a consonant: breath or lips before the vowel
            {
                var hard = random.Next(2) == 0;
                track.Mix(Instruments.Noise(0.04, hard ? 3800 : 1500, hard ? 0.006 : 0.014, line + i), at, hard ? 0.35 : 0.3);
                at += 0.022;
            }
            track.Mix(Syllable(pitch * melody, seconds, VOWELS[random.Next(VOWELS.Length)], random), at, 0.8);
            at += seconds * 1.08;
        }
        return track.Reverb(0.12).FadeOut(0.1);
    }

    private static float[] Syllable(double pitch, double seconds, (double First, double Second) vowel, Random random)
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
            phase += pitch * (1 + 0.05 * Math.Sin(t / seconds * Math.PI)) / Track.RATE;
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
