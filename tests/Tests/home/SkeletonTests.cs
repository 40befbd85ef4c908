using System.Numerics;
using Content.Figures;
using Engine;

namespace Tests.Hub;

[Collection("Host")]
public sealed class SkeletonTests : IDisposable
{
    private readonly TestHost host_ = TestHost.Open();
    private readonly SkeletonAnimation figure_;

    public SkeletonTests()
    {
        SkeletonRenderer.Register(SpinePool.MAKER);
        figure_ = Template.Parse(Living.Write("figure", Cast.Cards.First())).Instantiate().Get<SkeletonAnimation>()!;
        figure_.Enabled = false;        // stepped by hand
    }

    public void Dispose() => host_.Dispose();

    [Fact]
    public void Motions_follow_each_other_and_loops_tell_their_events_every_round()
    {
        var told = new List<string>();
        figure_.State.Event += (entry, moment) => told.Add($"{entry.Motion!.Name}:{moment.Name}");
        var attack = figure_.State.SetAnimation(0, "attack", false);
        figure_.State.AddAnimation(0, "idle_loop", true, 0);
        figure_.Step(attack.AnimationEnd / 2);
        Assert.Equal(["attack:effect_root_strike"], told);
        figure_.Step(attack.AnimationEnd);
        Assert.Equal("idle_loop", figure_.State.GetCurrent(0)!.Motion!.Name);

        told.Clear();
        figure_.State.SetAnimation(0, "attack", true);
        for (var i = 0; i < 300; i++)
        {
            figure_.Step(attack.AnimationEnd / 100);
        }
        Assert.Equal(3, told.Count);
    }

    [Fact]
    public void Motions_cut_short_again_and_again_cost_no_memory()
    {
        long Play()
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < 100; i++)
            {
                figure_.State.SetAnimation(0, "attack", false);
                figure_.State.AddAnimation(0, "idle_loop", true, 0);
                figure_.Step(i % 7 * 0.1f);
            }
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
        Play();
        Assert.Equal(0, Play());
        Assert.Equal("attack", figure_.State.GetCurrent(0)!.Motion!.Name);
        figure_.Step(5);
        Assert.Equal("idle_loop", figure_.State.GetCurrent(0)!.Motion!.Name);
    }

    [Fact]
    public void A_timeline_freezes_the_motion_that_it_leaves()
    {
        var timeline = figure_.Node.Add<SpineTimeline>();
        figure_.Enabled = true;
        timeline.Anim = SpineTimeline.ANIM.attack;
        host_.Step(12);
        var attack = figure_.State.GetCurrent(0)!;
        timeline.Anim = SpineTimeline.ANIM.idle_loop;
        host_.Step(12);
        Assert.Equal("idle_loop", figure_.State.GetCurrent(0)!.Motion!.Name);
        Assert.InRange(attack.AnimationTime, 0.1f, 0.25f);

        figure_.Node.Scale = new Vector3(-1, 1, 1);
        host_.Step();
        Assert.Equal(-1, figure_.ScaleX);       // mirrored twice is not mirrored
    }

    [Fact]
    public void Wrappers_know_the_places_of_effects()
    {
        var spine = new SpineObject();
        Assert.True(spine.IsEndAnimation);
        spine.Init(figure_.Node, 0);
        Assert.Equal(["effect_root", "effect_root_strike"], spine.EfRoot.ConvertAll(static bone => bone.Name));
        Assert.Equal("center_bone", spine.BoneCenter!.Name);
        Assert.InRange(spine.Size.Y, 3, 4.5f);

        spine.SetAnimation("attack", false);
        Assert.False(spine.IsEndAnimation);
        figure_.Step(2);
        Assert.True(spine.IsEndAnimation);
        var events = 0;
        spine.EventFunc += (_, _) => events++;
        spine.Delete();
        figure_.State.SetAnimation(0, "attack", false);
        figure_.Step(1);
        Assert.Equal(0, events);
    }
}
