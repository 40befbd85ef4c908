using Content.Style;
using Engine;

namespace Tests;

[Collection("Host")]
public sealed class ParticleTests : IDisposable
{
    private readonly TestHost host_ = TestHost.Open();
    private readonly Node node_ = Template.Parse(Particles.Find("Effect_Ef_JoyPaper001")!()).Instantiate();

    public void Dispose() => host_.Dispose();

    [Fact]
    public void An_effect_begins_anew_whenever_its_node_becomes_active()
    {
        var effect = node_.Get<ParticleSystem>()!;
        host_.Step(2);
        var burst = effect.Count;
        Assert.InRange(burst, 100, 250);

        node_.SetActive(false);
        host_.Step(60);
        Assert.Equal(burst, effect.Count);
        node_.SetActive(true);
        host_.Step(2);
        Assert.InRange(effect.Time, 0.01f, 0.1f);
    }

    [Fact]
    public void A_pause_keeps_everything_in_the_air_and_a_stop_lets_it_fall()
    {
        var effect = node_.Get<ParticleSystem>()!;
        host_.Step(60);
        effect.Pause();
        var (count, time) = (effect.Count, effect.Time);
        host_.Step(600);
        Assert.Equal((count, time, false), (effect.Count, effect.Time, effect.IsPlaying));

        effect.Play();
        host_.Step();
        Assert.True(effect.Time > time);
        effect.Stop();
        Assert.True(effect.IsPlaying);
        host_.StepUntil(() => !effect.IsPlaying);
        Assert.Equal(0, effect.Count);
    }

    [Theory]
    [InlineData("\"burst\":90", "\"burst\":90000000")]
    [InlineData("\"forms\":", "\"forms\":-")]
    [InlineData("\"colors\":[", "\"colors\":[],\"unknown\":[")]
    public void Wild_numbers_in_a_file_are_refused(string sound, string wild)
    {
        var json = System.Text.Encoding.UTF8.GetString(Particles.Find("Effect_Ef_JoyPaper001")!());
        Assert.Contains(sound, json);
        Assert.Throws<InvalidDataException>(() => Template.Parse(System.Text.Encoding.UTF8.GetBytes(json.Replace(sound, wild))));
    }
}
