using Engine;
using Qx;

namespace Tests.Framework;

[Collection("Host")]
public class SoundTests
{
    [Fact]
    public void Effects_give_way_to_more_important_ones()
    {
        using var host = TestHost.Open();
        var clip = new AudioClip(new short[48000], 1, 48000);
        var players = new[] { 10, 20, 20, 5, 5, 5, 5, 5 }.Select(priority => Se.Play(clip, priority, 1, loop: true)).ToList();
        Assert.Null(Se.Play(clip, 25, 1, loop: false));
        Assert.Same(players[2], Se.Play(clip, 15, 1, loop: false));
        host.Step(70);
        Assert.False(players[2]!.Active);       // its second is over
    }

    [Fact]
    public void What_is_kept_decoded_sounds_the_same()
    {
        short[] samples = [-30000, 30000, 1, -2, 32767, -32768, -32768, 32767, 5];
        var clip = AudioClip.Decode(new AudioClip(samples, channels: 2, rate: 44100).Pack());
        Assert.Equal(samples, clip.Samples);
        Assert.Equal((2, 44100), (clip.Channels, clip.Rate));
    }

    [Fact]
    public void A_fade_ends_the_sound_on_the_games_clock()
    {
        using var host = TestHost.Open();
        var player = Bgm.Play(new AudioClip(new short[48000 * 9], 1, 48000), loop: true);
        Clock.TimeScale = 0;
        player.Stop(1);
        host.Step(100);
        Assert.Equal(1, player.Volume);
        Clock.TimeScale = 1;
        host.Step(30);
        Assert.InRange(player.Volume, 0.45f, 0.55f);
        host.Step(32);
        Assert.False(player.Active);
    }

    [Fact]
    public void A_paused_sound_goes_on_and_ends_with_its_next_fade()
    {
        using var host = TestHost.Open();
        var player = Bgm.Play(new AudioClip(new short[48000 * 9], 1, 48000), loop: true);
        player.Pause = true;
        player.Stop(0.1f);
        player.Pause = false;
        host.Step(30);
        Assert.Equal((true, 1f), (player.Playing, player.Volume));
        player.Fade(1, 0.5f, 0.1f);
        host.Step(30);
        Assert.False(player.Active);
    }
}
