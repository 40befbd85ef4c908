using QxUtil;

/// <summary>A seal in a list, with one of its values under the icon.</summary>
/// <param name="seal">The seal.</param>
/// <param name="strength">Mark seals that can grow and those in a team.</param>
public sealed class SealListElement(SealData seal, bool strength) : IconElement
{
    public SealData Seal => seal;

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        IconUtil.SetSealListIcon(Ae, Atlas!, seal, Info, strength);
    }
}
