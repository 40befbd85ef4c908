/// <summary>Something that crosses the screen once at the start of some waves: the call to battle, the warning of a great foe.</summary>
public sealed class BattleUIChildBanner : BattleUIChild
{
    private readonly Func<BattleRules, bool> belongs_;

    public BattleUIChildBanner(Battle battle, Id.Ae id, Func<BattleRules, bool> belongs)
        : base(battle)
    {
        belongs_ = belongs;
        Ae = Load(id);
    }

    public override bool IsCrossing => Ae.Active && !Ae.EndFrame;

    public override void StartWave()
    {
        if (belongs_(Rules))
        {
            Ae.Play();
            Ae.LoopCount = 1;
        }
    }
}
