using Engine;

/// <summary>Experience that comes in within a second.</summary>
public sealed class ResultExp(int start, int target)
{
    private float time_;

    public int NowExp => start + (int)((target - start) * time_);

    public bool IsEnd => time_ >= 1;

    public void Update() => time_ = MathF.Min(1, time_ + Clock.DeltaTime);
}
