namespace Qxam;

/// <summary>Assets by their generated ids: downloaded groups first, then what ships with the program.</summary>
public partial class Loader
{
    public static readonly string[] PathPkgAe = PackagePaths<Id.PkgAe>("PkgAe/");
    public static readonly string[] PathPkgAtlas = PackagePaths<Id.PkgAtlas>("PkgAtlas/");
    public static readonly string[] PathPkgBytes = PackagePaths<Id.PkgBytes>("PkgBytes/");
    public static readonly string[] PathPkgPrefab = PackagePaths<Id.PkgPrefab>("PkgPrefab/");
    public static readonly string[] PathShader = PackagePaths<Id.Shader>("Shader/");

    public static Bytes LoadAsync(Id.Ae id) => AssetBundle.Create<Bytes>(Group.Ae, (int)id);

    public static string? GetPath(Id.Ae id) => GetItemPath(Group.Ae, (int)id);

    public static bool CheckInstalled(Id.Ae id) => Installer.Check(Group.Ae, (int)id);

    public static int GetAeId(string name) => GetItemId(Group.Ae, name);

    public static int GetAeCount() => GetItems(Group.Ae).Length;

    public static Item[] GetAeItems() => GetItems(Group.Ae);

    public static Bytes LoadAsync(Id.Atlas id) => AssetBundle.Create<Bytes>(Group.Atlas, (int)id);

    public static string? GetPath(Id.Atlas id) => GetItemPath(Group.Atlas, (int)id);

    public static bool CheckInstalled(Id.Atlas id) => Installer.Check(Group.Atlas, (int)id);

    public static int GetAtlasId(string name) => GetItemId(Group.Atlas, name);

    public static int GetAtlasCount() => GetItems(Group.Atlas).Length;

    public static Item[] GetAtlasItems() => GetItems(Group.Atlas);

    public static AudioClip LoadAsync(Id.Bgm id) => AssetBundle.Create<AudioClip>(Group.Bgm, (int)id);

    public static string? GetPath(Id.Bgm id) => GetItemPath(Group.Bgm, (int)id);

    public static bool CheckInstalled(Id.Bgm id) => Installer.Check(Group.Bgm, (int)id);

    public static int GetBgmId(string name) => GetItemId(Group.Bgm, name);

    public static int GetBgmCount() => GetItems(Group.Bgm).Length;

    public static Item[] GetBgmItems() => GetItems(Group.Bgm);

    public static Bytes LoadAsync(Id.Bytes id) => AssetBundle.Create<Bytes>(Group.Bytes, (int)id);

    public static string? GetPath(Id.Bytes id) => GetItemPath(Group.Bytes, (int)id);

    public static bool CheckInstalled(Id.Bytes id) => Installer.Check(Group.Bytes, (int)id);

    public static int GetBytesId(string name) => GetItemId(Group.Bytes, name);

    public static int GetBytesCount() => GetItems(Group.Bytes).Length;

    public static Item[] GetBytesItems() => GetItems(Group.Bytes);

    public static Prefab LoadAsync(Id.Prefab id) => AssetBundle.Create<Prefab>(Group.Prefab, (int)id);

    public static string? GetPath(Id.Prefab id) => GetItemPath(Group.Prefab, (int)id);

    public static bool CheckInstalled(Id.Prefab id) => Installer.Check(Group.Prefab, (int)id);

    public static int GetPrefabId(string name) => GetItemId(Group.Prefab, name);

    public static int GetPrefabCount() => GetItems(Group.Prefab).Length;

    public static Item[] GetPrefabItems() => GetItems(Group.Prefab);

    public static AudioClip LoadAsync(Id.Se id) => AssetBundle.Create<AudioClip>(Group.Se, (int)id);

    public static string? GetPath(Id.Se id) => GetItemPath(Group.Se, (int)id);

    public static bool CheckInstalled(Id.Se id) => Installer.Check(Group.Se, (int)id);

    public static int GetSeId(string name) => GetItemId(Group.Se, name);

    public static int GetSeCount() => GetItems(Group.Se).Length;

    public static Item[] GetSeItems() => GetItems(Group.Se);

    public static Texture2D LoadAsync(Id.Texture id) => AssetBundle.Create<Texture2D>(Group.Texture, (int)id);

    public static string? GetPath(Id.Texture id) => GetItemPath(Group.Texture, (int)id);

    public static bool CheckInstalled(Id.Texture id) => Installer.Check(Group.Texture, (int)id);

    public static int GetTextureId(string name) => GetItemId(Group.Texture, name);

    public static int GetTextureCount() => GetItems(Group.Texture).Length;

    public static Item[] GetTextureItems() => GetItems(Group.Texture);

    public static AudioClip LoadAsync(Id.Voice id) => AssetBundle.Create<AudioClip>(Group.Voice, (int)id);

    public static string? GetPath(Id.Voice id) => GetItemPath(Group.Voice, (int)id);

    public static bool CheckInstalled(Id.Voice id) => Installer.Check(Group.Voice, (int)id);

    public static int GetVoiceId(string name) => GetItemId(Group.Voice, name);

    public static int GetVoiceCount() => GetItems(Group.Voice).Length;

    public static Item[] GetVoiceItems() => GetItems(Group.Voice);

    public static byte[] Load(Id.PkgAe id) => Resource.LoadBytes(GetPath(id));

    public static Bytes LoadAsync(Id.PkgAe id) => Resource.CreateBytes(GetPath(id));

    public static string GetPath(Id.PkgAe id) => PathPkgAe[(int)id];

    public static bool CheckInstalled(Id.PkgAe id) => true;

    public static int GetPkgAeCount() => PathPkgAe.Length;

    public static byte[] Load(Id.PkgAtlas id) => Resource.LoadBytes(GetPath(id));

    public static Bytes LoadAsync(Id.PkgAtlas id) => Resource.CreateBytes(GetPath(id));

    public static string GetPath(Id.PkgAtlas id) => PathPkgAtlas[(int)id];

    public static bool CheckInstalled(Id.PkgAtlas id) => true;

    public static int GetPkgAtlasCount() => PathPkgAtlas.Length;

    public static string Load(Id.PkgBytes id) => Resource.LoadText(GetPath(id));

    public static Text LoadAsync(Id.PkgBytes id) => Resource.CreateText(GetPath(id));

    public static string GetPath(Id.PkgBytes id) => PathPkgBytes[(int)id];

    public static bool CheckInstalled(Id.PkgBytes id) => true;

    public static int GetPkgBytesCount() => PathPkgBytes.Length;

    public static Engine.Template Load(Id.PkgPrefab id) => Resource.LoadPrefab(GetPath(id));

    public static Prefab LoadAsync(Id.PkgPrefab id) => Resource.CreatePrefab(GetPath(id));

    public static string GetPath(Id.PkgPrefab id) => PathPkgPrefab[(int)id];

    public static bool CheckInstalled(Id.PkgPrefab id) => true;

    public static int GetPkgPrefabCount() => PathPkgPrefab.Length;

    public static Engine.Shader Load(Id.Shader id) => Resource.LoadShader(GetPath(id));

    public static Shader LoadAsync(Id.Shader id) => Resource.CreateShader(GetPath(id));

    public static string GetPath(Id.Shader id) => PathShader[(int)id];

    public static bool CheckInstalled(Id.Shader id) => true;

    public static int GetShaderCount() => PathShader.Length;

    /// <summary>An underscore in a template's name stands for a folder.</summary>
    private static string[] PackagePaths<T>(string folder) where T : struct, Enum
    {
        var paths = new string[Enum.GetValues<T>().Max(static id => Convert.ToInt32(id)) + 1];
        foreach (var id in Enum.GetValues<T>())
        {
            var name = id.ToString();
            paths[Convert.ToInt32(id)] = folder + (typeof(T) == typeof(Id.PkgPrefab) ? name.Replace('_', '/') : name);
        }
        return paths;
    }
}
