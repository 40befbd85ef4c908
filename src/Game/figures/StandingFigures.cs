/// <summary>Living figures between a place and its screen: a party that stands there, a foe that waits.</summary>
/// <param name="count">How many have room.</param>
/// <param name="appear">Seconds that each takes to appear.</param>
public sealed class StandingFigures(int count, float appear = ReplaceableObject.FADE_TIME) : IPart
{
    private const float DEPTH = 1;
    private const Id.Prefab NOBODY = (Id.Prefab)(-1);
    private const Qx.Layer LAYER = Qx.Layer.ADV_SPINE;      // no window shows them a second time before itself

    private readonly (ReplaceableObject Figure, Id.Prefab Who)[] places_ = [.. Enumerable.Range(0, count).Select(_ => (new ReplaceableObject { AppearTime = appear }, NOBODY))];
    private Engine.Node? camera_;

    /// <summary>A screen opens before its figures come.</summary>
    public bool Ready => true;

    /// <summary>Each stands there, or will not come.</summary>
    public bool IsSettled => Array.TrueForAll(places_, static place => place.Figure.Idle);

    /// <summary>Null while nobody stands there.</summary>
    public SpineObject? this[int place] => places_[place].Figure is { Ready: true, Spine: { } spine } ? spine : null;

    /// <summary>Who stands there from now on. Whoever does already stays.</summary>
    /// <param name="place">From 0.</param>
    /// <param name="who">Takes the place of the last one, and fades in.</param>
    /// <param name="arrived">Lets it stand, as soon as it is there.</param>
    public void Show(int place, Id.Prefab who, Action<ReplaceableObject> arrived)
    {
        var (figure, last) = places_[place];
        if (who == last)
        {
            return;
        }
        Clear(place);
        camera_ ??= SpineCamera.Create(LAYER, DEPTH).Node;
        places_[place].Who = who;
        figure.InitFunc = spine =>
        {
            arrived(figure);
            spine.GameObj!.SetLayer((int)LAYER);
        };
        figure.ChangeChara<SpineObject>(who);
    }

    public void Repeat(int place, string motion) => this[place]?.SetAnimation(motion, true);

    public void Clear(int place)
    {
        places_[place].Figure.ClearSpine(false);
        places_[place].Who = NOBODY;
    }

    /// <param name="seconds">Until they have vanished.</param>
    public void Leave(float seconds = ReplaceableObject.FADE_TIME)
    {
        foreach (var (figure, _) in places_)
        {
            figure.FadeOut(seconds);
        }
    }

    public void Delete()
    {
        for (var i = 0; i < places_.Length; i++)
        {
            Clear(i);
        }
        camera_?.Destroy();
        camera_ = null;
    }
}
