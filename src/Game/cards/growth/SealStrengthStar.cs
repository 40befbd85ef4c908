using Layer = AeId.ReinforceSealStar;

/// <summary>Raises the star rank of a seal with other copies of it.</summary>
public sealed class SealStrengthStar(StatusUpText stats_text, UISealStrength parent) : SealStrengthBase(Id.Ae.ReinforceSealStar, stats_text, parent)
{
    public override int CombatLayer => Layer.TextPower;

    public override int IconLayer => Layer.Card;
}
