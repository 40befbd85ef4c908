using Layer = AeId.ReinforceSealLv;

/// <summary>Raises a seal's level with seal paste.</summary>
public sealed class SealStrengthLv(StatusUpText stats_text, UISealStrength parent) : SealStrengthBase(Id.Ae.ReinforceSealLv, stats_text, parent)
{
    public override int CombatLayer => Layer.TextPower;

    public override int IconLayer => Layer.Card;
}
