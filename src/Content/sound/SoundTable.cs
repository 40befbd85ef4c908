using Engine;

namespace Content.Sound;

/// <summary>What can be measured of finished sounds, for those who can't listen.</summary>
public static class SoundTable
{
    public static void Write(IEnumerable<(string Name, byte[] File)> sounds)
    {
        Console.WriteLine("sound                             seconds  loudness    peak  offset    seam");
        foreach (var (name, file) in sounds)
        {
            var clip = AudioClip.Decode(file);
            var channels = Enumerable.Range(0, clip.Channels).Select(channel => clip.Samples.Where((_, i) => i % clip.Channels == channel).Select(sample => sample / 32768f).ToArray()).ToArray();
            var first = channels[0];
            // a click at the seam is a step far beyond the steps around it
            var steps = Enumerable.Range(1, 400).Select(i => Math.Abs(first[i] - first[i - 1]) + Math.Abs(first[^i] - first[^(i + 1)])).Max() / 2;
            Console.WriteLine($"{name,-32} {clip.Length,8:0.000} {Loudness.Of(clip.Channels == 1 ? [first, first] : channels),9:0.0} {channels.Max(side => side.Max(Math.Abs)),7:0.00} {channels.Max(side => Math.Abs(side.Average())),7:0.0000} {Math.Abs(first[0] - first[^1]) / (steps + 0.0005f),7:0.0}");
        }
    }
}
