/// <summary>What is left of the wave's time, and the way into the menu.</summary>
public sealed class BattleUIChildRight : BattleUIChild
{
    public BattleUIChildRight(Battle battle)
        : base(battle) => Ae = Load(Id.Ae.BattleUIRight);

    public override void Init() => PlayTo(Ae);

    public override void Update()
    {
        var seconds = (int)Rules.Timer.TimeRemining;
        Ae[AeId.BattleUIRight.NumberTimeM].Number = seconds / 60;
        Ae[AeId.BattleUIRight.NumberTimeS].Number = seconds % 60;
    }
}
