using Content;
using Content.Sound;
using Engine;
using Tests;

namespace Bench.Benchmarks;

/// <summary>
/// All sounds, and what a boss fight sounds like: everything that plays is mixed as a device would, with all volumes at full. A step of the
/// game is a sixtieth of a second of sound.
/// </summary>
internal sealed class SoundMix : Benchmark
{
    private const int QUEST = 1100105;
    private const int LEVEL = 12;
    private const int LONGEST = 60 * 60 * 5;        // frames
    private const int RESULT = 60 * 20;             // frames after the victory
    private const int BLOW = 30;                    // frames in which the last blow sounds
    private const int STEP = Track.RATE / 60;
    private const int WINDOW = 12;                  // frames in which voices are compared with the rest

    private readonly Dictionary<AudioClip, Id.Se> effects_ = [];
    private readonly Dictionary<AudioSource, (AudioClip Clip, float Time)> before_ = [];
    private readonly Dictionary<Id.Se, (int Count, int Alike, int Run, float Pitch, float Volume)> played_ = [];
    private readonly double[] power_ = new double[3];       // of music, effects and voices in this window
    private readonly List<double> clear_ = [];              // decibels by which voices stand above the rest
    private readonly float[] left_ = new float[STEP], right_ = new float[STEP];
    private int clipped_, voices_, most_, frames_;
    private float peak_;

    public override IReadOnlyList<string> Names =>
        ["sound.all", "sound.seam", "sound.battle.seconds", "sound.battle.peak", "sound.battle.clipped", "sound.battle.together", "sound.battle.voices", "sound.battle.voice.above", "sound.battle.alike", "sound.battle.last", "sound.result.silent", "sound.minute"];

    public override IEnumerable<Figure> Run()
    {
        var sounds = ContentMaker.MakeSounds().Select(static sound => (sound.Name, Measured.Of(sound.File))).ToArray();
        yield return new Figure("sound.all", sounds.Length, "sounds");
        var loops = sounds.Where(static sound => sound.Name.StartsWith("BGM_", StringComparison.Ordinal) || sound.Name is "SE_010_GaugeUp" or "SE_026_Move").ToArray();
        yield return new Figure("sound.seam", loops.Max(static sound => sound.Item2.Seam), $"at {loops.MaxBy(static sound => sound.Item2.Seam).Name}; 2 clicks");

        using var host = TestHost.Open(64, 36);
        using var game = new LiveGame(host, ContentMaker.Make(), english: false);
        game.EnterBattle(QUEST, LEVEL);
        foreach (var id in Enum.GetValues<Id.Se>().Where(static id => id >= 0))
        {
            if (Qxam.Loader.LoadAsync(id).Asset is { } clip)
            {
                effects_[clip] = id;
            }
        }
        var battle = LiveGame.Fight!;
        battle.Rules.SetAuto(true);
        var (before, last) = (0f, 0f);
        while (!battle.Rules.IsDecided && frames_ < LONGEST)
        {
            (before, last) = (peak_, Listen(host));
        }
        var minutes = frames_ / 3600.0;
        if (battle.Rules.Phase != BattleRules.PHASE.FINISH)
        {
            throw new InvalidOperationException("The battle was lost: no result to listen to");
        }
        yield return new Figure("sound.battle.seconds", frames_ / 60.0, "s");
        yield return new Figure("sound.battle.peak", peak_, "of full scale");
        yield return new Figure("sound.battle.clipped", clipped_ / minutes, "moments a minute");
        yield return new Figure("sound.battle.together", most_, "at once");
        yield return new Figure("sound.battle.voices", voices_ / minutes, "a minute");
        yield return new Figure("sound.battle.voice.above", clear_.Order().ElementAt(clear_.Count / 2), "dB over all else, half of the time");
        yield return new Figure("sound.battle.alike", played_.Values.Max(static one => one.Alike), $"times in a row the same {played_.MaxBy(static one => one.Value.Alike).Key}");
        var played = played_.OrderByDescending(static one => one.Value.Count).ToArray();

        var silent = 0;
        for (var frame = 0; frame < RESULT; frame++)
        {
            var heard = Listen(host);
            last = frame < BLOW ? MathF.Max(last, heard) : last;
            silent += heard < 0.003f ? 1 : 0;
        }
        yield return new Figure("sound.battle.last", last / before, "of the loudest moment before the last blow");
        yield return new Figure("sound.result.silent", silent / 60.0, $"of {RESULT / 60} s");
        foreach (var (id, one) in played)
        {
            yield return new Figure($"sound.minute.{id}", one.Count / minutes, "times");
        }
    }

    /// <summary>One frame of the game; gives the loudest moment in it.</summary>
    private float Listen(TestHost host)
    {
        host.Step();
        while (Loader.System.Loading || Qxam.Loader.Loading || Network.System.Active)
        {
            Thread.Sleep(1);
            Host.Step(0, draw: false);
        }
        Array.Clear(left_);
        Array.Clear(right_);
        var together = 0;
        foreach (var source in AudioSource.All)
        {
            if (!source.IsPlaying || source.Clip is not { } clip)
            {
                continue;
            }
            together++;
            var kind = effects_.ContainsKey(clip) ? 1 : source.Loop ? 0 : 2;
            if (!before_.TryGetValue(source, out var before) || before.Clip != clip || (source.Time < before.Time && !source.Loop))
            {
                Count(source, clip, kind);
            }
            before_[source] = (clip, source.Time);
            power_[kind] += Mix(source, clip);
        }
        var peak = 0f;
        for (var i = 0; i < STEP; i++)
        {
            peak = MathF.Max(peak, MathF.Max(MathF.Abs(left_[i]), MathF.Abs(right_[i])));
        }
        (peak_, most_, clipped_) = (MathF.Max(peak_, peak), Math.Max(most_, together), clipped_ + (peak > 1 ? 1 : 0));
        if (++frames_ % WINDOW == 0)
        {
            if (power_[2] > 1)
            {
                clear_.Add(10 * Math.Log10(power_[2] / (power_[0] + power_[1] + 1e-9)));
            }
            Array.Clear(power_);
        }
        return peak;
    }

    private void Count(AudioSource source, AudioClip clip, int kind)
    {
        voices_ += kind == 2 ? 1 : 0;
        if (kind != 1)
        {
            return;
        }
        var one = played_.GetValueOrDefault(effects_[clip]);
        var same = MathF.Abs(source.Pitch - one.Pitch) < 0.01f && MathF.Abs(source.Volume - one.Volume) < 0.03f * one.Volume;
        var run = same ? one.Run + 1 : 1;
        played_[effects_[clip]] = (one.Count + 1, Math.Max(one.Alike, run), run, source.Pitch, source.Volume);
    }

    private float Mix(AudioSource source, AudioClip clip)
    {
        // half of full is what new players have
        var (power, volume, length) = (0f, source.Volume * 2 * AudioSource.HEADROOM / 32768f, clip.Samples.Length / clip.Channels);
        for (var i = 0; i < STEP; i++)
        {
            var at = (int)((source.Time + i * source.Pitch / Track.RATE) * clip.Rate);
            if (at >= length && !source.Loop)
            {
                break;
            }
            at = at % length * clip.Channels;
            var (left, right) = (clip.Samples[at] * volume, clip.Samples[at + clip.Channels - 1] * volume);
            left_[i] += left;
            right_[i] += right;
            power += left * left + right * right;
        }
        return power;
    }
}
