/// <summary>A list of wares with Kotori behind it.</summary>
/// <param name="pose">Hers.</param>
public abstract class UIShopCounter(string pose) : UITitledList
{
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
        keeper_.Come(Greets);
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
