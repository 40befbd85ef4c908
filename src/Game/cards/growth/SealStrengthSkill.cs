using Layer = AeId.ReinforceSealSkill;

/// <summary>Raises the skill of a seal.</summary>
public sealed class SealStrengthSkill(StatusUpText stats_text, UISealStrength parent) : SealStrengthBase(Id.Ae.ReinforceSealSkill, stats_text, parent)
{
    public override int CombatLayer => Layer.TextPower;

    public override int IconLayer => Layer.Card;
}
