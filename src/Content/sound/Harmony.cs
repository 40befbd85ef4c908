namespace Content.Sound;

/// <summary>Accompaniment from chord names, one chord a bar of eight eighths: "Bm G D A".</summary>
public static class Harmony
{
    private static readonly string[] NOTES = ["c", "c#", "d", "d#", "e", "f", "f#", "g", "g#", "a", "a#", "b"];

    /// <summary>
    /// Plays the pattern over every chord. Its numbers are places in the spread chord: 0 root, 1 fifth, 2 octave, 3 third above it,
    /// 4 fifth above it, 5 two octaves; written like notes ("0*2 4 .").
    /// </summary>
    public static string Pattern(string chords, string pattern, int octave)
        => string.Join(" ", chords.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(chord => Bar(chord, pattern, octave)));

    /// <summary>Each chord held for its bar, its notes between g3 and f#4: from one to the next, voices move by steps.</summary>
    public static string Hold(string chords, int eighths = 8) => string.Join(" ", chords.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(chord =>
    {
        var (root, minor) = Read(chord);
        return string.Join("+", new[] { root, root + (minor ? 3 : 4), root + 7 }.Select(static semitone => Name(semitone % 12, semitone % 12 >= 7 ? 3 : 4))) + "*" + eighths;
    }));

    private static string Bar(string chord, string pattern, int octave)
    {
        var (root, minor) = Read(chord);
        int[] places = [0, 7, 12, minor ? 15 : 16, 19, 24];
        return string.Join(" ", pattern.Split(' ').Select(word =>
        {
            var force = word[^1] is '!' or '?' ? word[^1..] : "";
            var parts = word.TrimEnd('!', '?').Split('*');
            var notes = parts[0] == "." ? "." : string.Join("+", parts[0].Split('+').Select(place => Name(root + places[place[0] - '0'], octave)));
            return (parts.Length > 1 ? $"{notes}*{parts[1]}" : notes) + force;
        }));
    }

    private static (int Root, bool Minor) Read(string chord)
        => Array.IndexOf(NOTES, chord.TrimEnd('m').ToLowerInvariant()) is >= 0 and var root ? (root, chord.EndsWith('m')) : throw new FormatException($"\"{chord}\" is no chord");

    private static string Name(int semitone, int octave) => NOTES[semitone % 12] + (octave + semitone / 12);
}
