using System.Text;
using Engine;

namespace Qxam;

/// <summary>Assets that ship with the program, by path. Their files hold the bare content.</summary>
public static class Resource
{
    public static byte[] LoadBytes(string path) => Resources.Read(path);

    public static string LoadText(string path) => Encoding.UTF8.GetString(Resources.Read(path));

    public static Template LoadPrefab(string path) => Template.Parse(Resources.Read(path));

    /// <summary>Shaders are part of the program itself; the path is their name.</summary>
    public static Engine.Shader LoadShader(string path) => Engine.Shader.Find(path);

    /// <summary>Never cached: every call reads the file.</summary>
    public static Bytes CreateBytes(string path) => Run(new Bytes { Source = new FileSource(path, static file => file) });

    public static Text CreateText(string path) => Run(new Text { Source = new FileSource(path, Encoding.UTF8.GetString) });

    public static Prefab CreatePrefab(string path) => Run(new Prefab { Source = new FileSource(path, static file => Template.Parse(file)) });

    public static Shader CreateShader(string path) => Run(new Shader { Source = new ShaderSource(path) });

    private static T Run<T>(T request) where T : Request
    {
        Loader.RequestManager.Run(request);
        return request;
    }

    private sealed class FileSource(string path, Func<byte[], object> convert) : IAssetSource
    {
        private readonly Job<object> reading_ = Job<object>.Start(() => convert(Resources.Read(path)));

        public object? Asset => reading_.Result;

        public Exception? Error => reading_.Error;

        public bool Step(Request owner) => reading_.Done;
    }

    private sealed class ShaderSource(string path) : IAssetSource
    {
        public object Asset { get; } = Engine.Shader.Find(path);

        public Exception? Error => null;

        public bool Step(Request owner) => true;
    }
}
