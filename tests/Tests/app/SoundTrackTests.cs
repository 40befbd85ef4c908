/*
 * Plays sounds on a host without display and reads the state of their tracks after a counted
 * number of frames, 60 to the second. The constructor serves silent sounds from a server of its
 * own and waits until the effects are loaded. Tests of a single track queue a clip made in memory;
 * those of effects and music go by id through Sound.Se and Sound.Bgm.
 */
using Content.Store;
using Engine;
using Tests.Assets;

namespace Tests.App;

/// <summary>Sounds of one second each, numbered from 0.</summary>
[Collection("Host")]
public sealed class SoundTrackTests : IDisposable
{
    private const int LONG = 1;     // music that plays on

    private readonly AssetServer server_ = new();
    private readonly string folder_ = Scratch.Folder();
    private readonly TestHost host_ = TestHost.Open();
    private readonly AssetClient client_;
    private readonly AudioClip second_ = new(new short[8000], 1, 8000);

    public SoundTrackTests()
    {
        server_.Pack(
        [
            .. from id in Enumerable.Range(0, 3)
               from grp in (int[])[Qxam.Group.Se, Qxam.Group.Bgm, Qxam.Group.Voice]
               select new StoreItem(grp, id, $"sound{id}", static () => AssetFile.Pack(AssetKind.SOUND, AssetServer.Silence(8000))),
        ]);
        client_ = new AssetClient(server_.Address, folder_);
        // The volumes are static and the music test leaves them at 0.3 and 0, so they are set for
        // every test.
        Sound.System.Create(8, 8);
        Sound.System.Volume = Sound.Bgm.Volume = Sound.Se.Volume = 1;
        Sound.Se.LoadAssetBundle();
        TestHost.Await(static () => !Sound.Se.Loading);
    }

    public void Dispose()
    {
        // Sound ends first, and a frame passes while client and host still exist; the folder goes
        // after the client that works in it.
        Sound.System.Delete();
        host_.Step();
        client_.Dispose();
        host_.Dispose();
        server_.Dispose();
        Directory.Delete(folder_, recursive: true);
    }

    [Fact]
    public void A_track_plays_its_queue_one_after_the_other()
    {
        var track = Sound.Se.GetPlayer(0);
        Play(track, 1, wait: 0.5f);
        Play(track, 2);
        Play(track, 3, wait: 0.5f);
        // The first starts after its wait at 0.5 and ends at 1.5, where the second follows at
        // once; that ends at 2.5, and the third waits until 3 and ends at 4.
        Assert.Equal([.5f, 1.5f, 2.5f, 3f, 4f], Changes(() => (track.Playing, track.Volume)), new Near());
        Assert.False(track.Active);
    }

    [Fact]
    public void A_fading_track_drops_its_queue_and_plays_what_comes_after()
    {
        var track = Sound.Se.GetPlayer(0);
        Play(track, 1, loop: true);
        Play(track, 2);
        host_.Step(10);
        Clock.TimeScale = 0;        // fades run in real time
        track.Stop(0.5f);
        Play(track, 3);
        // Half of the 30 frames of the fade leave about half the volume. After 32 the fade is over
        // and sound 3 plays; sound 2, queued before the stop, is gone.
        host_.Step(15);
        Assert.InRange(track.Volume, 0.45f, 0.55f);
        host_.Step(17);
        Clock.TimeScale = 1;
        Assert.Equal((true, 3f), (track.Playing, track.Volume));
    }

    [Fact]
    public void A_sound_that_ends_during_its_fade_does_not_take_the_next_one_along()
    {
        var track = Sound.Se.GetPlayer(0);
        Play(track, 1);
        // Ten frames of sound are left for a fade of 60. The next one loops, so only a leftover of
        // that fade could have silenced it after 120 frames.
        host_.Step(50);
        track.Stop(1);
        Play(track, 2, loop: true);
        host_.Step(120);
        Assert.Equal((true, 2f), (track.Playing, track.Volume));
    }

    [Fact]
    public void A_paused_track_keeps_its_place()
    {
        var track = Sound.Se.GetPlayer(0);
        Play(track, 1);
        host_.Step(30);
        track.Pause = true;
        // The pause is longer than the half second that remains. Afterwards 30 + 20 frames are
        // still within the 60 of the clip, and 20 more are past its end.
        host_.Step(100);
        Assert.Equal((true, false), (track.Active, track.Playing));
        track.Pause = false;
        host_.Step(20);
        Assert.True(track.Playing);
        host_.Step(20);
        Assert.False(track.Active);
    }

    [Fact]
    public void Effects_share_the_tracks_by_importance()
    {
        var tracks = Enumerable.Range(0, 9).Select(static i => Sound.Se.Play((Id.Se)(i % 3), loop: true)).ToArray();
        host_.Step();
        // Each track is turned into its number: eight looping effects fill tracks 0 to 7, and the
        // ninth takes over 7.
        Assert.Equal([.. Enumerable.Range(0, 8), 7], tracks.Select(static track => Enumerable.Range(0, 8).First(i => Sound.Se.GetPlayer(i) == track)));
        Assert.Null(Sound.Se.Play((Id.Se)0, pri: 200));
        Assert.Null(Sound.Se.Play((Id.Se)77));
        Assert.True(Sound.Se.CheckPlaying((Id.Se)1));
        Sound.Se.Stop(0);
        Assert.False(Sound.Se.Playing);
    }

    [Fact]
    public void A_track_forgets_the_pitch_of_the_sound_before()
    {
        Sound.Se.Play((Id.Se)0)!.Pitch = 1.1f;
        // At pitch 1.1 the second is over after about 55 frames, so track 0 is free again. The
        // tuple below calls Play before it reads the pitch.
        host_.Step(70);
        Assert.Equal((Sound.Se.GetPlayer(0), 1f), (Sound.Se.Play((Id.Se)1), Sound.Se.GetPlayer(0).Pitch));
    }

    [Fact]
    public void Music_goes_on_changes_after_its_fade_or_crosses_over()
    {
        var old = Sound.Bgm.Play((Id.Bgm)0)!;
        TestHost.Await(static () => Sound.Bgm.Playing);
        host_.Step(20);
        Sound.Bgm.Play((Id.Bgm)0);
        host_.Step(10);
        // 30 frames make 0.5 seconds; had the second Play started the music anew, it would stand
        // near 0.17.
        Assert.True(old.Time > 0.4f);

        Sound.Bgm.PlayCrossFade((Id.Bgm)LONG, fade: 0.5f);
        // The old music keeps its full volume right after the call; its fade is measured once the
        // new music plays.
        Assert.Equal((true, 1f), (old.Playing, old.Volume));
        TestHost.Await(static () => Sound.Bgm.Playing);
        host_.Step(15);
        Assert.Equal((true, true), (old.Playing, old.Volume < 0.7f));
        host_.Step(20);
        Assert.False(old.Active);

        Sound.Bgm.Volume = 0.3f;
        Sound.System.Volume = 0;
        // Silence from the system volume neither stops the music nor changes its own setting.
        Assert.Equal((0f, 0.3f, true), (Sound.Bgm.GetPlayer()!.TypeVolume, Sound.Bgm.Volume, Sound.Bgm.Playing));
    }

    /// <summary>The volume tells the requests apart.</summary>
    private void Play(Sound.Player track, float volume, bool loop = false, float wait = 0) => track.PlaySe(second_, Qxam.Group.Se, 0, volume, loop, wait, 128);

    /// <summary>Seconds at which something changes, within five.</summary>
    private List<float> Changes<T>(Func<T> look)
    {
        var (changes, last) = (new List<float>(), look());
        for (var frame = 0; frame < 300; frame++)
        {
            host_.Step();
            if (!Equals(look(), last))
            {
                last = look();
                // The first step counts as 0, so a change seen after the 31st is noted as 0.5.
                changes.Add(frame * TestHost.FRAME);
            }
        }
        return changes;
    }

    private sealed class Near : IEqualityComparer<float>
    {
        public bool Equals(float a, float b) => MathF.Abs(a - b) < 0.06f;

        /// <summary>
        /// Values that are merely near count as equal, so their hashes must not differ.
        /// </summary>
        public int GetHashCode(float value) => 0;
    }
}
