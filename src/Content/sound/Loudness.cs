namespace Content.Sound;

/// <summary>How loud ears find a sound, in decibels below full scale: without deep bass, with more treble, in windows of 0.4 seconds.</summary>
public static class Loudness
{
    public const double MUSIC = -20;
    public const double VOICE = -14;
    public const double EFFECT = -16;

    /// <summary>Once a battle, and nothing in it is louder.</summary>
    public const double LAST_BLOW = -8;

    /// <summary>Heard at every touch.</summary>
    public const double SMALL_EFFECT = -20;

    /// <summary>Several at once in every battle.</summary>
    public const double FREQUENT_EFFECT = -24;

    private const int WINDOW = Track.RATE * 2 / 5;

    /// <summary>The mean of the loudest tenth.</summary>
    public static double Of(params ReadOnlySpan<float[]> channels)
    {
        var powers = new double[channels[0].Length / (WINDOW / 4) + 1];
        foreach (var channel in channels)
        {
            double above = 0, before = 0, low = 0;
            for (var i = 0; i < channel.Length; i++)
            {
                // one pole each: a high pass at 60 Hz and a shelf that lifts by 4 dB from 1500 Hz on
                above = 0.9915 * (above + channel[i] - before);
                before = channel[i];
                low += (above - low) * 0.19;
                var heard = above + (above - low) * 0.58;
                powers[i / (WINDOW / 4)] += heard * heard;
            }
        }
        var windows = Enumerable.Range(0, powers.Length).Select(i => powers.AsSpan(i, Math.Min(4, powers.Length - i)).ToArray().Sum() / WINDOW).OrderDescending().ToArray();
        return 10 * Math.Log10(windows.Take(Math.Max(1, windows.Length / 10)).Average() + 1e-12);
    }
}
