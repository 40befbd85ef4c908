namespace Qx;

/// <summary>The dice of the particle layers.</summary>
internal static class ParticleRandom
{
    public static float Between(float low, float high) => low + (high - low) * Random.Shared.NextSingle();

    public static (float Sin, float Cos) Direction()
    {
        var angle = Random.Shared.Next(65536);
        return (Math.Sin(angle), Math.Cos(angle));
    }

    /// <summary>Where particles are born; a mirrored player mirrors the place, not the particles.</summary>
    public static (float X, float Y) Emitter(AePlayer ae, ref AePlayer.FrameData dat)
        => (ae.Flip is Flip.H or Flip.HV ? -dat.XZ : dat.XZ, ae.Flip is Flip.V or Flip.HV ? -dat.XW : dat.XW);
}
