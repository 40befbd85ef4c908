/// <summary>A flash of light where a page shows what has just grown.</summary>
public sealed class GainFlash : IPart
{
    private readonly Qx.AePlayer ae_ = Loader.AePlayer.LoadAsync(
        Id.Ae.ReinforceFlash, [Loader.Atlas.LoadAsync(Id.Atlas.CardInfo), Loader.Atlas.LoadAsync(Id.Atlas.Com)]);

    public bool Ready => ae_.Ready;

    public void Start(Qx.AeLayer place)
    {
        (ae_.X, ae_.Y) = (place.X + place.W / 2, place.Y + place.H / 2);
        ae_.Play();
        ae_.LoopCount = 1;
    }

    public void Stop() => ae_.Stop();

    public void Disp()
    {
        if (ae_.EndFrame)
        {
            ae_.Stop();
        }
        ae_.Disp();
    }

    public void Delete() => ae_.Delete();
}
