using QxUtil;

/// <summary>A card or a seal in a list, with one of its values under the icon.</summary>
public abstract class IconElement : ElementBase
{
    public IconInfo Info { get; set; }

    public override bool Tap => Ready && Ae[AeId.ListChara.FrameList].Tap;

    public override bool LongTap => Ready && Ae[AeId.ListChara.FrameList].LongTap;
}
