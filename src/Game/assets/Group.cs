namespace Qxam;

/// <summary>Groups of assets: 0 and up are downloaded, negative ones are packaged with the program.</summary>
public static class Group
{
    public const int Ae = 0;
    public const int Atlas = 1;
    public const int Bgm = 2;
    public const int Bytes = 3;
    public const int Prefab = 4;
    public const int Se = 5;
    public const int Texture = 6;
    public const int Voice = 7;

    public const int PkgAe = -1;
    public const int PkgAtlas = -2;
    public const int PkgBytes = -3;
    public const int PkgPrefab = -4;
    public const int Shader = -5;
}
