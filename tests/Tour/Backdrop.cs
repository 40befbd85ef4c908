using Qx;

namespace Tour;

/// <summary>A quiet place behind windows and lists, as the home hub has one.</summary>
internal static class Backdrop
{
    private static Atlas? atlas_;

    public static void Load() => atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.Home_HomeBg0001);

    public static void Disp() => Sprite.Disp(atlas_![0], 0, 0, 1920, 1080, Qx.Attribute.NORMAL);
}
