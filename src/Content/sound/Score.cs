namespace Content.Sound;

/// <summary>
/// Music as text. Notes stand apart by spaces: "d5" lasts an eighth, "d5*3" three, "." rests, "d4+f4+a4" sounds together,
/// "|" ends a bar, all as long as the first. "(...)x4" repeats. "c2!" is struck harder, "c2?" softer; the mark comes last.
/// </summary>
public sealed class Score(double beats_per_minute)
{
    private readonly List<(double At, double Length, double Frequency, Instrument Instrument, double Volume, double Pan)> notes_ = [];
    private readonly double eighth_ = 30 / beats_per_minute;
    private double end_;

    public Score Play(Instrument instrument, string notes, double volume, double pan = 0, double from_eighth = 0)
    {
        var (at, bar, length_of_bar) = (from_eighth, from_eighth, 0.0);
        foreach (var word in Unfold(notes).Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))
        {
            if (word == "|")
            {
                length_of_bar = length_of_bar == 0 ? at - bar : length_of_bar;
                if (Math.Abs(at - bar - length_of_bar) > 0.01)
                {
                    throw new FormatException($"The bar before eighth {at} has {at - bar} eighths, not {length_of_bar}");
                }
                bar = at;
                continue;
            }
            var force = word[^1] switch { '!' => 1.35, '?' => 0.6, _ => 1 };
            var parts = word.TrimEnd('!', '?').Split('*');
            var length = parts.Length > 1 ? double.Parse(parts[1], System.Globalization.CultureInfo.InvariantCulture) : 1;
            if (parts[0] != ".")
            {
                foreach (var note in parts[0].Split('+'))
                {
                    notes_.Add((at * eighth_, length * eighth_, Frequency(note), instrument, volume * force, pan));
                }
            }
            at += length;
        }
        end_ = Math.Max(end_, at * eighth_);
        return this;
    }

    /// <summary>The piece with its room; a loop carries the last notes' ring over to its beginning.</summary>
    public Track Record(double reverb, bool loop)
    {
        var track = new Track(end_ + 3);
        var random = new Random(1);
        foreach (var (at, length, frequency, instrument, volume, pan) in notes_)
        {
            // Nobody plays like a machine: a few milliseconds, a little force, a hair's breadth on the string either way.
            var human = at + random.NextDouble() * 0.012;
            track.Mix(instrument(frequency * (0.998 + 0.004 * random.NextDouble()), length), human, volume * (0.88 + 0.24 * random.NextDouble()), pan);
        }
        track.Reverb(reverb);
        return loop ? track.Wrap(end_) : track;
    }

    private static string Unfold(string notes)
    {
        for (int close; (close = notes.IndexOf(")x", StringComparison.Ordinal)) >= 0;)
        {
            var open = notes.LastIndexOf('(', close);
            var end = close + 2;
            while (end < notes.Length && char.IsDigit(notes[end]))
            {
                end++;
            }
            var times = int.Parse(notes[(close + 2)..end], System.Globalization.CultureInfo.InvariantCulture);
            notes = notes[..open] + string.Concat(Enumerable.Repeat(notes[(open + 1)..close] + " ", times)) + notes[end..];
        }
        return notes;
    }

    public static double Frequency(string note)
    {
        var step = "c.d.ef.g.a.b".IndexOf(note[0]);
        if (step < 0 || note.Length < 2)
        {
            throw new FormatException($"\"{note}\" is no note");
        }
        var sharp = note[1] switch { '#' => 1, 'b' => -1, _ => 0 };
        return 440 * Math.Pow(2, (note[^1] - '4') + (step + sharp - 9) / 12.0);
    }
}
