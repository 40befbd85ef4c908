namespace Content.Sound;

/// <summary>One note of one instrument: frequency in hertz, length in seconds, mono samples out.</summary>
public delegate float[] Instrument(double frequency, double seconds);

/// <summary>The small ensemble of the game: plucked strings, bamboo flute, bells, strings and drums.</summary>
public static class Instruments
{
    private const int RATE = Track.RATE;

    /// <summary>Koto: a plucked string with a soft nail.</summary>
    public static float[] Koto(double frequency, double seconds) => Pluck(frequency, seconds + 1.4, brightness: 0.45, decay: 0.9965, position: 0.17);

    /// <summary>Shamisen: shorter and sharper, with the plectrum's slap on the skin.</summary>
    public static float[] Shamisen(double frequency, double seconds)
    {
        var sound = Pluck(frequency, seconds + 0.4, brightness: 0.85, decay: 0.988, position: 0.08);
        Add(sound, Noise(0.03, 900, 0.008, seed: 7), 0.5);
        return sound;
    }

    /// <summary>Shakuhachi: breath, a slow vibrato that grows, a scoop into the note.</summary>
    public static float[] Flute(double frequency, double seconds)
    {
        var sound = new float[(int)((seconds + 0.18) * RATE)];
        var random = new Random((int)frequency);
        double phase = 0, breath = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            var t = (double)i / RATE;
            var bend = 1 - 0.03 * Math.Exp(-t * 28) + 0.006 * Math.Min(1, t * 1.6) * Math.Sin(t * 2 * Math.PI * 5.1);
            phase += 2 * Math.PI * frequency * bend / RATE;
            breath += (random.NextDouble() * 2 - 1 - breath) * 0.25;
            var level = Math.Min(1, t * 14) * Math.Clamp((seconds + 0.18 - t) * 7, 0, 1);
            sound[i] = (float)(level * (Math.Sin(phase) + 0.28 * Math.Sin(2 * phase) + 0.1 * Math.Sin(3 * phase) + breath * (0.16 + 0.5 * Math.Exp(-t * 30))) * 0.34);
        }
        return sound;
    }

    /// <summary>Bell or music box: two tuned operators, long ring.</summary>
    public static float[] Bell(double frequency, double seconds)
    {
        var sound = new float[(int)((seconds + 1.8) * RATE)];
        for (var i = 0; i < sound.Length; i++)
        {
            var t = (double)i / RATE;
            var wave = 2 * Math.PI * frequency * t;
            var color = 2.2 * Math.Exp(-t * 6);
            sound[i] = (float)(Math.Exp(-t * 3.2) * (Math.Sin(wave + color * Math.Sin(wave * 3.5)) * 0.6 + 0.25 * Math.Sin(wave * 2.003)));
        }
        return sound;
    }

    /// <summary>Strings: detuned saws behind a gentle filter.</summary>
    public static float[] Strings(double frequency, double seconds)
    {
        var sound = new float[(int)((seconds + 0.7) * RATE)];
        double[] detunes = [0.9965, 1.0, 1.0038];
        var phases = new[] { 0.1, 0.45, 0.8 };
        double first = 0, second = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            var t = (double)i / RATE;
            var sum = 0.0;
            for (var k = 0; k < 3; k++)
            {
                phases[k] += frequency * detunes[k] / RATE;
                phases[k] -= Math.Floor(phases[k]);
                sum += phases[k] * 2 - 1;
            }
            first += (sum - first) * 0.09;
            second += (first - second) * 0.09;
            sound[i] = (float)(second * 0.4 * Math.Min(1, t * 3.5) * Math.Clamp((seconds + 0.7 - t) * 1.8, 0, 1));
        }
        return sound;
    }

    public static float[] Bass(double frequency, double seconds)
    {
        var sound = new float[(int)((seconds + 0.15) * RATE)];
        for (var i = 0; i < sound.Length; i++)
        {
            var t = (double)i / RATE;
            var wave = 2 * Math.PI * frequency * t;
            sound[i] = (float)(Math.Min(1, t * 120) * Math.Exp(-t * 2.2) * Math.Clamp((seconds + 0.15 - t) * 9, 0, 1)
                * (Math.Sin(wave) + 0.35 * Math.Sin(2 * wave) * Math.Exp(-t * 7) + 0.12 * Math.Sin(3 * wave) * Math.Exp(-t * 12)));
        }
        return sound;
    }

    /// <summary>Taiko: a skin whose pitch falls; the frequency sets its size.</summary>
    public static float[] Taiko(double frequency, double seconds)
    {
        var sound = new float[(int)(0.9 * RATE)];
        var phase = 0.0;
        for (var i = 0; i < sound.Length; i++)
        {
            var t = (double)i / RATE;
            phase += 2 * Math.PI * frequency * (1 + 0.9 * Math.Exp(-t * 30)) / RATE;
            sound[i] = (float)(Math.Sin(phase) * Math.Exp(-t * 6.5) * 1.1);
        }
        Add(sound, Noise(0.08, 1400, 0.02, seed: 3), 0.45);
        return sound;
    }

    /// <summary>Wooden clappers.</summary>
    public static float[] Clap(double frequency, double seconds)
    {
        var sound = Noise(0.12, frequency * 4, 0.018, seed: 11);
        for (var i = 0; i < sound.Length; i++)
        {
            var t = (double)i / RATE;
            sound[i] = (float)(sound[i] * 0.6 + Math.Sin(2 * Math.PI * frequency * 2 * t) * Math.Exp(-t * 70));
        }
        return sound;
    }

    /// <summary>Small bells shaken together.</summary>
    public static float[] Shaker(double frequency, double seconds) => Noise(0.14, 8500, 0.045, seed: 5);

    /// <summary>Noise around a frequency that fades with a time constant.</summary>
    public static float[] Noise(double seconds, double around, double fade_seconds, int seed)
    {
        var sound = new float[(int)(seconds * RATE)];
        var random = new Random(seed);
        var f = 2 * Math.Sin(Math.PI * Math.Min(around, RATE / 6.5) / RATE);
        double low = 0, band = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            low += f * band;
            band += f * (random.NextDouble() * 2 - 1 - low - 0.5 * band);
            sound[i] = (float)(band * Math.Exp(-i / (fade_seconds * RATE)));
        }
        return sound;
    }

    public static void Add(float[] target, ReadOnlySpan<float> sound, double volume)
    {
        for (var i = 0; i < Math.Min(target.Length, sound.Length); i++)
        {
            target[i] += sound[i] * (float)volume;
        }
    }

    private static float[] Pluck(double frequency, double seconds, double brightness, double decay, double position)
    {
        var sound = new float[(int)(seconds * RATE)];
        var blend = 0.5 - brightness * 0.2;                     // of the sample before: damps, and delays by as much
        var period = RATE / frequency - blend;
        var size = (int)period;
        var fraction = 1 - (period - size);
        var random = new Random((int)(frequency * 10));
        var line = new double[size + 1];
        var soft = 0.0;
        for (var i = 0; i < line.Length; i++)
        {
            soft += (random.NextDouble() * 2 - 1 - soft) * (0.25 + 0.75 * brightness);
            line[i] = soft;
        }
        var comb = Math.Max(1, (int)(size * position));         // where the string is plucked
        var excited = (double[])line.Clone();
        for (var i = 0; i < line.Length; i++)
        {
            line[i] = excited[i] - excited[(i + comb) % line.Length] * 0.9;
        }
        var middle = line.Average();                            // a string swings around its rest
        for (var i = 0; i < line.Length; i++)
        {
            line[i] -= middle;
        }
        double last = 0;
        for (int i = 0, at = 0; i < sound.Length; i++)
        {
            var next = at + 1 == line.Length ? 0 : at + 1;
            var value = line[at] * (1 - fraction) + line[next] * fraction;
            sound[i] = (float)(value * 0.9);
            line[at] = decay * (value * (1 - blend) + last * blend);
            last = value;
            at = next;
        }
        var tail = Math.Min(sound.Length, RATE / 8);
        for (var i = 0; i < tail; i++)
        {
            sound[^(i + 1)] *= (float)i / tail;
        }
        return sound;
    }
}
