namespace Content.Sound;

/// <summary>One note of one instrument: frequency in hertz, length in seconds, mono samples out.</summary>
public delegate float[] Instrument(double frequency, double seconds);

/// <summary>The small ensemble of the game: plucked strings, bamboo flute, bells, strings and drums.</summary>
public static class Instruments
{
    private const int RATE = Track.RATE;

    /// <summary>Koto: a plucked string with a soft nail.</summary>
    public static float[] Koto(double frequency, double seconds) => Pluck(frequency, seconds + 1.4, brightness: 0.45, ring: 0.7, position: 0.17);

    /// <summary>Shamisen: shorter and sharper, with the plectrum's slap on the skin.</summary>
    public static float[] Shamisen(double frequency, double seconds)
    {
        var sound = Pluck(frequency, seconds + 0.4, brightness: 0.85, ring: 0.3, position: 0.12);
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
        var phases = new[] { 0.1, 0.16, 0.27 };     // apart, but never against each other
        var (swell, fade) = (Math.Min(0.28, seconds * 0.15), Math.Min(0.55, 0.1 + seconds * 0.4));
        double first = 0, second = 0;
        var open = 1 - Math.Exp(-2 * Math.PI * Math.Max(900, 3.5 * frequency) / RATE);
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
            first += (sum - first) * open;
            second += (first - second) * open;
            sound[i] = (float)(second * 0.4 * Math.Min(1, t / swell) * Math.Clamp((seconds + fade - t) / fade, 0, 1));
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
            sound[i] = (float)(Math.Sin(phase) * Math.Exp(-t * 6.5) * 0.8 + Math.Sin(phase * 1.59) * Math.Exp(-t * 11) * 0.5 + Math.Sin(phase * 2.3) * Math.Exp(-t * 16) * 0.45 + Math.Sin(phase * 3.6) * Math.Exp(-t * 24) * 0.35);
        }
        Add(sound, Noise(0.08, 1400, 0.02, Grain(frequency)), 0.45);
        return sound;
    }

    /// <summary>Wooden clappers.</summary>
    public static float[] Clap(double frequency, double seconds)
    {
        var sound = Noise(0.12, frequency * 4, 0.018, Grain(frequency));
        for (var i = 0; i < sound.Length; i++)
        {
            var t = (double)i / RATE;
            sound[i] = (float)(sound[i] * 0.6 + Math.Sin(2 * Math.PI * frequency * 2 * t) * Math.Exp(-t * 70));
        }
        return sound;
    }

    /// <summary>Small bells shaken together.</summary>
    public static float[] Shaker(double frequency, double seconds) => Noise(0.14, 8500, 0.045, Grain(frequency));

    /// <summary>Each stroke finds another place of the skin.</summary>
    private static int Grain(double frequency) => (int)(frequency * 1000);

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

    /// <param name="ring">Seconds until a third of the sound is left, whatever the pitch.</param>
    /// <param name="position">Where the string is plucked, from the bridge: 0.5 is its middle.</param>
    private static float[] Pluck(double frequency, double seconds, double brightness, double ring, double position)
    {
        var sound = new float[(int)(seconds * RATE)];
        var random = new Random((int)(frequency * 10));
        var damping = Math.Min(0.24, 0.5 / (ring * frequency * (1 - Math.Cos(2 * Math.PI * frequency / RATE))));
        var blend = Math.Min(0.5 - brightness * 0.2, (1 - Math.Sqrt(1 - 4 * damping)) / 2);
        var period = RATE / frequency - blend;
        var size = (int)(period - 0.3);
        var pass = (1 - (period - size)) / (1 + (period - size));        // all-pass: a part of a sample, without damping
        var line = new double[size];
        for (var part = 1; part <= Math.Min(size / 2, 40); part++)
        {
            var (level, phase) = (Math.Sin(Math.PI * part * position) / Math.Pow(part, 1.9 - brightness), random.NextDouble() * 2 * Math.PI);
            for (var i = 0; i < size; i++) { line[i] += level * Math.Sin(2 * Math.PI * part * i / size + phase); }
        }
        var loud = 0.42 / Math.Sqrt(line.Sum(value => value * value) / size);
        var loss = Math.Exp(-1 / (ring * frequency));
        double last = 0, before = 0;
        for (int i = 0, at = 0; i < sound.Length; i++, at = at + 1 == size ? 0 : at + 1)
        {
            var value = pass * (line[at] - last) + before;
            before = line[at];
            sound[i] = (float)(value * loud * Math.Min(1, i / 40.0));
            line[at] = loss * (value * (1 - blend) + last * blend);
            last = value;
        }
        Add(sound, Noise(0.03, 2600, 0.004, (int)frequency), 0.25 * brightness);      // the nail; then the tail's fade as before
        var tail = Math.Min(sound.Length, RATE / 8);
        for (var i = 0; i < tail; i++)
        {
            sound[^(i + 1)] *= (float)i / tail;
        }
        return sound;
    }
}
