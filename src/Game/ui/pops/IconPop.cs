/// <summary>A pop-up on the panel that shows one icon with a name and a description.</summary>
public abstract class IconPop : LongTapPop
{
    protected readonly Qx.Atlas atlas_icon_;
    protected readonly Qx.AePlayer ae_icon_;

    /// <summary>The description needs the tall frame.</summary>
    protected bool big_;

    protected IconPop(Action? end_action, Id.Ae icon) : base(end_action, Id.Ae.DialogDitail1)
    {
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_icon_ = Part(icon, atlas_icon_);
    }

    protected override string LoopName => big_ ? "Ditail2Loop" : "Ditail1Loop";

    /// <summary>The panel for what the player can't own a number of: icon, name and one text.</summary>
    protected static void Fill(Qx.AePlayer ae, Qx.AePlayer ae_icon, Qx.Atlas atlas_icon, Id.ITEM_TYPES type, int id, int qty, string title, string text)
    {
        SetIcon(ae, AeId.DialogDitail1.Icon, ae_icon);
        IconUtil.SetRewardIcon(ae_icon, atlas_icon, (int)type, id, qty);
        ae[AeId.DialogDitail1.TextTitle].String = title;
        ae[AeId.DialogDitail1.TextPoint1].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_EXPLAIN];
        ae[AeId.DialogDitail1.TextPoint1Main].String = text;
    }

    /// <summary>The panel for what the player can: icon, name, the number held and a text.</summary>
    protected static void Fill(Qx.AePlayer ae, Qx.AePlayer ae_icon, string title, string held, string text)
    {
        SetIcon(ae, AeId.DialogDitail1.Icon, ae_icon);
        ae[AeId.DialogDitail1.TextTitle].String = title;
        ae[AeId.DialogDitail1.TextPoint1].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_HAVE];
        ae[AeId.DialogDitail1.TextPoint2].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_EXPLAIN];
        ae[AeId.DialogDitail1.TextPoint1Main].String = held;
        ae[AeId.DialogDitail1.TextPoint2Main].String = text;
    }
}
