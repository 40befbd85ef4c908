using Engine;

namespace Content.Sound;

/// <summary>What can be measured of a finished sound, for those who can't listen.</summary>
/// <param name="Seam">The jump where a loop begins again, in parts of the largest steps around it: above 2 it clicks.</param>
public readonly record struct Measured(double Seconds, double Loudness, double Peak, double Offset, double Seam)
{
    public static Measured Of(byte[] file)
    {
        var clip = AudioClip.Decode(file);
        var channels = Enumerable.Range(0, clip.Channels).Select(channel => clip.Samples.Where((_, i) => i % clip.Channels == channel).Select(sample => sample / 32768f).ToArray()).ToArray();
        var first = channels[0];
        var steps = Enumerable.Range(1, 400).Select(i => Math.Abs(first[i] - first[i - 1]) + Math.Abs(first[^i] - first[^(i + 1)])).Max() / 2;
        return new(clip.Length, Content.Sound.Loudness.Of(clip.Channels == 1 ? [first, first] : channels), channels.Max(side => side.Max(Math.Abs)), channels.Max(side => Math.Abs(side.Average())),
            Math.Abs(first[0] - first[^1]) / (steps + 0.0005f));
    }
}

public static class SoundTable
{
    public static void Write(IEnumerable<(string Name, byte[] File)> sounds)
    {
        Console.WriteLine("sound                             seconds  loudness    peak  offset    seam");
        foreach (var (name, file) in sounds)
        {
            var sound = Measured.Of(file);
            Console.WriteLine($"{name,-32} {sound.Seconds,8:0.000} {sound.Loudness,9:0.0} {sound.Peak,7:0.00} {sound.Offset,7:0.0000} {sound.Seam,7:0.0}");
        }
    }
}
