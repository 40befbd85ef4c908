/// <summary>A list of wares with Kotori behind it.</summary>
/// <param name="pose">Hers.</param>
public abstract class UIShopCounter(string pose) : UITitledList
{
    private const float KEEPER_X = 250;      // from the left edge
    private const float KEEPER_Y = -490;     // behind the footer
    private const float KEEPER_SIZE = 1.3f;

    private protected readonly ShopKeeper keeper_ = new(pose);

    /// <summary>Not to who was only at the counter next door.</summary>
    protected virtual bool Greets => true;

    protected virtual bool SaysGoodbye => true;

    public override void Load()
    {
        base.Load();
        Own(keeper_);
    }

    public override void DispIn()
    {
        base.DispIn();
        keeper_.Come((Qx.Graphic.OverW - Qx.Define.DISP_W) / 2 + KEEPER_X, KEEPER_Y, KEEPER_SIZE, Greets);
    }

    public override void DispOut()
    {
        base.DispOut();
        keeper_.Leave(SaysGoodbye);
    }

    public override void DispStop()
    {
        base.DispStop();
        keeper_.Delete();
    }
}
