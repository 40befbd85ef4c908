/// <summary>A seal in a strip.</summary>
public sealed class SealIconElement(SealData seal) : StripElement
{
    public SealData Seal => seal;

    public override long UID => seal.UID;

    protected override void Fill() => IconUtil.SetSealIcon(Ae, Atlas!, seal);
}
