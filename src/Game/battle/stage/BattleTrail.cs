using System.Numerics;
using Engine;

/// <summary>The way of a blade through the air, drawn as one stroke of a brush that dries from its beginning.</summary>
public sealed class BattleTrail(uint color) : Renderer
{
    private const int LENGTH = 14;
    private const float SECONDS = 0.13f;        // until it is dry
    private const float JUMP = 1.6f;            // units between two frames that no blade makes
    private const float SLOWEST = 9;            // units a second below which a blade leaves nothing

    private static readonly Material material_ = new(new Shader("Battle/Trail", new ShaderPass()));

    private readonly Sample[] samples_ = new Sample[LENGTH];
    private int count_;

    private struct Sample
    {
        public Vector3 Hilt, Tip;
        public float Age, Weight;
    }

    /// <summary>Where the blade is now, seen from the feet.</summary>
    public void Add(Vector3 hilt, Vector3 tip, float seconds, bool strikes)
    {
        for (var i = 0; i < count_; i++)
        {
            samples_[i].Age += seconds;
        }
        while (count_ > 0 && samples_[count_ - 1].Age > SECONDS)
        {
            count_--;
        }
        if (seconds <= 0)
        {
            return;
        }
        if (count_ > 0 && (tip - samples_[0].Tip).Length() > JUMP)
        {
            count_ = 0;     // another motion began
        }
        var speed = count_ > 0 ? (tip - samples_[0].Tip).Length() / seconds : 0;
        count_ = Math.Min(count_, LENGTH - 1);
        Array.Copy(samples_, 0, samples_, 1, count_);
        samples_[0] = new Sample { Hilt = Vector3.Lerp(hilt, tip, 0.45f), Tip = tip, Weight = strikes ? Math.Clamp((speed - SLOWEST) / SLOWEST, 0, 1) : 0 };
        count_++;
    }

    protected override void Draw()
    {
        if (count_ < 2)
        {
            return;
        }
        Graphics.Use(material_, 0, null);
        var foot = Node.Position;
        for (var i = 1; i < count_; i++)
        {
            ref readonly var now = ref samples_[i - 1];
            ref readonly var old = ref samples_[i];
            if (now.Weight <= 0 && old.Weight <= 0)
            {
                continue;
            }
            var (near, far) = (Alpha(now), Alpha(old));
            var quad = Graphics.Quads(1);
            quad[0] = Corner(foot + Vector3.Lerp(now.Tip, now.Hilt, Width(now)), 0);
            quad[1] = Corner(foot + now.Tip, near);
            quad[2] = Corner(foot + old.Tip, far);
            quad[3] = Corner(foot + Vector3.Lerp(old.Tip, old.Hilt, Width(old)), 0);
        }
    }

    private static float Width(in Sample sample) => 1 - sample.Age / SECONDS * 0.8f;

    private static float Alpha(in Sample sample) => sample.Weight * MathF.Max(0, 1 - sample.Age / SECONDS);

    private Vertex Corner(Vector3 at, float alpha) => new(at.X, at.Y, at.Z, (color & 0xFFFFFF00) | (uint)(alpha * 235), 0.5f, 0.5f);
}
