namespace Qxam;

/// <summary>Shared by count, over scene changes, until the last user releases it.</summary>
public sealed class AudioClip : Request<Engine.AudioClip>
{
    private int ref_ = 1;

    internal override bool EndsWithScene => false;

    public override void Release()
    {
        ref_--;
        if (ref_ <= 0 && !Loading)
        {
            base.Release();
        }
    }

    internal override void Share() => ref_++;

    internal override void Update()
    {
        base.Update();
        if (!Loading && ref_ <= 0)
        {
            base.Release();     // everybody left while it was loading
        }
    }
}
