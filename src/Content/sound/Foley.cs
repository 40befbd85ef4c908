using static Content.Sound.Instruments;

namespace Content.Sound;

/// <summary>What things sound like that are no instruments: air, paper, ink, wood, water.</summary>
public static class Foley
{
    public static Track Footsteps()
    {
        var track = new Track(1.2);
        for (var step = 0; step < 4; step++)
        {
            track.Mix(Noise(0.12, 380 + step % 2 * 90, 0.025, step), step * 0.3, 1, step % 2 * 0.4 - 0.2);
        }
        return track;
    }

    public static Track Sweep(double seconds, double from, double to, double volume)
    {
        var sound = new float[(int)(seconds * Track.RATE)];
        var phase = 0.0;
        for (var i = 0; i < sound.Length; i++)
        {
            var place = (double)i / sound.Length;
            phase += 2 * Math.PI * from * Math.Pow(to / from, place) / Track.RATE;
            sound[i] = (float)(Math.Sin(Math.PI * Math.Min(1, place + 0.1)) * (Math.Sin(phase) + 0.4 * Math.Sin(2.01 * phase)) * volume);
        }
        var track = new Track(seconds + 0.5);
        track.Mix(sound, 0, 1);
        return track.Reverb(0.4).FadeOut(0.2);
    }

    /// <summary>Air that something cuts: noise whose middle runs from one pitch to another.</summary>
    public static Track Blade(double seconds, double from, double to, double volume = 1)
    {
        var random = new Random(5);
        var air = new float[(int)(seconds * Track.RATE)];
        double low = 0, band = 0, low2 = 0, band2 = 0;
        for (var i = 0; i < air.Length; i++)
        {
            var place = (double)i / air.Length;
            var f = 2 * Math.Sin(Math.PI * from * Math.Pow(to / from, place) / Track.RATE);
            low += f * band;
            band += f * (random.NextDouble() * 2 - 1 - low - 0.7 * band);
            low2 += f * band2;
            band2 += f * (band - low2 - 0.7 * band2);
            air[i] = (float)(band2 * Math.Pow(Math.Sin(Math.PI * Math.Pow(place, 0.6)), 2));
        }
        var track = new Track(seconds + 0.2);
        track.Mix(air, 0, volume);
        return track.FadeOut(0.1);
    }

    public static Track Shatter(double seconds)
    {
        var track = new Track(seconds);
        var random = new Random(4);
        track.Mix(Noise(0.5, 3000, 0.09, 9), 0, 0.9);
        for (var i = 0; i < 40; i++)
        {
            var at = Math.Pow(random.NextDouble(), 2) * seconds * 0.6;
            track.Mix(Bell(2000 + random.NextDouble() * 4500, 0.02), at, 0.12 * (1 - at / seconds), random.NextDouble() * 1.6 - 0.8);
        }
        return track.Reverb(0.4).FadeOut(0.3);
    }

    /// <summary>Paper slid over paper.</summary>
    public static float[] Paper(double frequency, double seconds)
    {
        var sound = Noise(0.28, frequency * 3, 0.09, seed: 21);
        for (var i = 0; i < sound.Length; i++)
        {
            sound[i] *= Math.Min(1, i / (0.05f * Track.RATE));
        }
        return sound;
    }

    /// <summary>A drop falls on wet paper: the lower the note, the larger the drop.</summary>
    public static float[] Drop(double frequency, double seconds)
    {
        var sound = new float[Track.RATE / 3];
        var phase = 0.0;
        for (var i = 0; i < sound.Length; i++)
        {
            var t = (double)i / Track.RATE;
            phase += 2 * Math.PI * frequency * (1 - 0.45 * Math.Exp(-t * 55)) / Track.RATE;
            sound[i] = (float)(Math.Sin(phase) * Math.Min(1, t * 900) * Math.Exp(-t * 24));
        }
        return sound;
    }

    /// <summary>A wooden thing is moved and knocks: the note is that of the knock.</summary>
    public static float[] Wood(double frequency, double seconds)
    {
        var sound = Noise(0.2, frequency * 2, 0.022, seed: (int)frequency);
        double[] parts = [1, 2.57, 4.95];
        for (var i = 0; i < sound.Length; i++)
        {
            var t = (double)i / Track.RATE;
            var knock = 0.0;
            for (var part = 0; part < parts.Length; part++)
            {
                knock += Math.Sin(2 * Math.PI * frequency * parts[part] * t) * Math.Exp(-t * (32 + 26 * part)) / (part + 1);
            }
            sound[i] = (float)(sound[i] * 0.5 + knock * 0.8 * Math.Min(1, t * 1500));
        }
        return sound;
    }

    /// <summary>A broad brush over paper: bristles catch in the grain, the stroke thins out.</summary>
    public static Track Brush(double seconds, double volume)
    {
        var random = new Random(8);
        var stroke = Noise(seconds, 2300, seconds, seed: 12);
        var grain = 0.0;
        for (var i = 0; i < stroke.Length; i++)
        {
            grain += (random.NextDouble() - grain) * 0.004;
            var place = (double)i / stroke.Length;
            stroke[i] *= (float)(Math.Min(1, place * 9) * Math.Pow(1 - place, 0.7) * (0.2 + 1.6 * grain));
        }
        var track = new Track(seconds + 0.3);
        track.Mix(stroke, 0, volume, -0.3);
        return track.FadeOut(0.1);
    }

    /// <summary>A creature of ink opens its mouth: a growl that rises and sinks again, wet at its edges.</summary>
    public static Track Roar(double seconds)
    {
        var (growl, random) = (new float[(int)(seconds * Track.RATE)], new Random(6));
        double phase = 0, wet = 0;
        for (var i = 0; i < growl.Length; i++)
        {
            var place = (double)i / growl.Length;
            var rise = Math.Sin(Math.PI * Math.Pow(place, 0.7));
            wet += (random.NextDouble() * 2 - 1 - wet) * 0.06;
            phase += 2 * Math.PI * (90 + 210 * rise * rise) * (1 + 0.5 * wet) / Track.RATE;
            // a throat that flutters: the voice breaks some thirty times a second
            var flutter = 0.55 + 0.45 * Math.Sin(2 * Math.PI * (34 - 12 * place) * place * seconds);
            growl[i] = (float)(Math.Pow(rise, 0.6) * flutter * (Math.Tanh(3 * Math.Sin(phase) + 1.2 * Math.Sin(0.5 * phase)) + 1.4 * wet));
        }
        var track = new Track(seconds + 0.6);
        track.Mix(growl, 0, 0.7);
        track.Mix(Paper(130, 0.3), 0.05, 0.6);
        return track.Reverb(0.5).FadeOut(0.3);
    }

    /// <summary>Something large goes through the air: a gust with a hint of a tone in it.</summary>
    public static Track Gust(double seconds, double from, double to, double volume) => Effects.Join(Sweep(seconds, from, to, volume / 3), Blade(seconds, from * 1.5, to * 1.5, volume * 4));
}
