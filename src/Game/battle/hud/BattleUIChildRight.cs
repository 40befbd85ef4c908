/// <summary>What is left of the wave's time, the way into the menu, and in a match whom one meets.</summary>
public sealed class BattleUIChildRight : BattleUIChild
{
    public BattleUIChildRight(Battle battle)
        : base(battle) => Ae = Load(Id.Ae.BattleUIRight);

    public override void Init()
    {
        var is_match = Rules.Config.Kind == BattleConfig.KIND.PVP;
        Ae[AeId.BattleUIRight.RivalGround].Visible = Ae[AeId.BattleUIRight.TextRival].Visible = is_match;
        Ae[AeId.BattleUIRight.TextRival].String = is_match ? UserData.Pvp.SelectEnemy!.UserName : "";
        PlayTo(Ae);
    }

    public override void Update()
    {
        var seconds = (int)Rules.Timer.TimeRemining;
        Ae[AeId.BattleUIRight.NumberTimeM].Number = seconds / 60;
        Ae[AeId.BattleUIRight.NumberTimeS].Number = seconds % 60;
    }
}
