using Engine;

namespace Qxam;

/// <summary>What the game holds while an asset loads, and through which it receives it.</summary>
public abstract class Request : Qx.Loadable
{
    public bool Loading => !Settled;

    public int Group { get; internal init; }

    public int Id { get; internal init; }

    /// <summary>Lent while the item is read.</summary>
    internal Reader? Reader { get; set; }

    /// <summary>Brings the asset; dropped when it has.</summary>
    internal IAssetSource? Source { get; set; }

    /// <summary>The next one who asks loads the asset anew; what was handed out stays usable.</summary>
    public virtual void Release() => AssetBundle.Forget(this);

    /// <summary>Another user asked for the same item.</summary>
    internal virtual void Share() { }

    /// <summary>False for what outlives the scene that loaded it.</summary>
    internal virtual bool EndsWithScene => true;

    internal abstract void Update();
}

public abstract class Request<T> : Request where T : class
{
    /// <summary>Null while it loads, and when the item holds something else.</summary>
    public T? Asset { get; private set; }

    internal override void Update()
    {
        if (Source == null || !Source.Step(this))
        {
            return;
        }
        Asset = Source.Asset as T;
        if (Asset != null)
        {
            Finish();
        }
        else
        {
            Fail(Source.Error ?? new InvalidDataException($"It holds {Source.Asset}, no {typeof(T).Name}"));
            Console.Error.WriteLine($"Asset {Group}/{Id}: {Error!.Message}");
        }
        Source = null;
    }
}

/// <summary>Where a request gets its asset from.</summary>
internal interface IAssetSource
{
    object? Asset { get; }

    Exception? Error { get; }

    /// <summary>Once a frame; true when the asset is there.</summary>
    bool Step(Request owner);
}

public sealed class Bytes : Request<byte[]>;

public sealed class Text : Request<string>;

public sealed class Texture2D : Request<Texture>;

public sealed class Shader : Request<Engine.Shader>;

public sealed class Prefab : Request<Template>
{
    public Node Instantiate() => Asset!.Instantiate();
}
