using System.Collections;
using Engine;

namespace Qx;

/// <summary>One texture with many named parts. Bytes are unpacked at once or on a worker.</summary>
public sealed class Atlas : Loadable
{
    public const string VERSION = AtlasFile.VERSION;

    private readonly Dictionary<string, int> list_dic_ = [];
    private Engine.Texture? tex_;
    private Engine.Texture? tex_a_;
    private Texture[] list_ = [];
    private bool repeat_;
    private Routine? loading_;

    private Atlas() { }

    public int Length => list_.Length;

    /// <summary>Coordinates past the edge repeat the texture.</summary>
    public bool Repeat
    {
        set
        {
            if (repeat_ == value)
            {
                return;
            }
            repeat_ = value;
            ApplyRepeat();
        }
    }

    public Texture this[int no] => list_[no];

    public Texture this[string name] => list_[list_dic_[name]];

    /// <summary>An empty one, to be filled by <see cref="SetData"/> or <see cref="SetDataAsync"/>.</summary>
    public static Atlas Create() => new();

    /// <summary>The packaged resource of that name.</summary>
    public static Atlas Create(string name) => Create(Resources.Read(name));

    public static Atlas Create(byte[] bytes)
    {
        var atlas = new Atlas();
        atlas.SetData(bytes);
        return atlas;
    }

    public static Atlas CreateAsync(string name)
    {
        var atlas = new Atlas();
        atlas.Start(atlas.LoadResource(Resources.ReadAsync(name)));
        return atlas;
    }

    public static Atlas CreateAsync(byte[] bytes)
    {
        var atlas = new Atlas();
        atlas.SetDataAsync(bytes);
        return atlas;
    }

    public void SetData(byte[] bytes)
    {
        Start(null);
        var unpacking = Job<AtlasFile>.Finish(() => AtlasFile.Read(bytes));
        if (Take(unpacking))
        {
            Finish(unpacking.Result!);
        }
    }

    public void SetDataAsync(byte[] bytes) => Start(Load(bytes));

    /// <summary>The number of a part, or -1.</summary>
    public int GetTextureNo(string name) => list_dic_.GetValueOrDefault(name, -1);

    public bool CheckTextureName(string name) => list_dic_.ContainsKey(name);

    /// <summary>Appends a part and returns its number.</summary>
    public int AddTexture(Texture tex, string? name = null)
    {
        var no = list_.Length;
        if (name != null)
        {
            list_dic_.Add(name, no);
        }
        list_ = [.. list_, tex];
        Finish();
        return no;
    }

    /// <summary>Forgets the textures; they are freed once nobody else refers to them.</summary>
    public void Delete()
    {
        foreach (var part in list_)
        {
            part.Tex = part.TexA = null;
        }
        tex_ = tex_a_ = null;
    }

    private void Start(IEnumerator? load)
    {
        loading_?.Stop();
        Begin();
        loading_ = load == null ? null : Routines.Start(load);
    }

    private IEnumerator LoadResource(Job<byte[]> read)
    {
        while (!read.Done)
        {
            yield return null;
        }
        if (read.Result != null)
        {
            yield return Load(read.Result);
        }
        else
        {
            Fail(read.Error!);
        }
    }

    private IEnumerator Load(byte[] bytes)
    {
        var unpacking = Job<AtlasFile>.Start(() => AtlasFile.Read(bytes));
        do
        {
            yield return null;
        }
        while (!unpacking.Done);
        if (Take(unpacking))
        {
            yield return null;      // the upload had this frame
            Finish(unpacking.Result!);
        }
    }

    private bool Take(Job<AtlasFile> unpacking)
    {
        if (unpacking.Result is not { } file)
        {
            Fail(unpacking.Error!);
            return false;
        }
        tex_ = new Engine.Texture(file.Width, file.Height, file.Format, file.Color);
        ApplyRepeat();
        return true;
    }

    private void Finish(AtlasFile file)
    {
        list_dic_.Clear();
        list_ = new Texture[file.Entries.Count];
        for (var i = 0; i < list_.Length; i++)
        {
            var entry = file.Entries[i];
            list_dic_.Add(entry.Name, i);
            list_[i] = new Texture(tex_!, entry);
        }
        Finish();
    }

    private void ApplyRepeat()
    {
        if (tex_ != null)
        {
            tex_.Repeat = repeat_;
        }
        if (tex_a_ != null)
        {
            tex_a_.Repeat = repeat_;
        }
    }

    /// <summary>A part of an atlas. A trimmed picture covers only a part of its box.</summary>
    public sealed class Texture
    {
        public Engine.Texture? Tex;

        /// <summary>A separate texture for the transparency, or none.</summary>
        public Engine.Texture? TexA;

        /// <summary>The box, in units of the virtual screen at scale 1.</summary>
        public float W;
        public float H;

        /// <summary>The part of the box that is covered, as fractions from its left bottom corner.</summary>
        public float X0;
        public float Y0;
        public float X1;
        public float Y1;

        public Position4 Uv;

        private AtlasEdges? edges_;

        public Texture() { }

        /// <summary>A whole texture as one part.</summary>
        public Texture(Engine.Texture tex)
        {
            Tex = tex;
            (W, H) = (tex.Width, tex.Height);
            (X1, Y1) = (1, 1);
            Uv = Position4.INIT;
        }

        internal Texture(Engine.Texture tex, in AtlasEntry entry)
        {
            Tex = tex;
            (W, H) = (entry.W, entry.H);
            (X0, Y0, X1, Y1) = (entry.X0, entry.Y0, entry.X1, entry.Y1);
            Uv = new Position4(entry.U0, entry.V0, entry.U1, entry.V0, entry.U1, entry.V1, entry.U0, entry.V1);
            edges_ = entry.Edges;
            if (edges_ is { IsHollow: true } hollow)
            {
                Cuts = CutsAt(hollow, this);
            }
        }

        /// <summary>Of a surface that is drawn in nine parts: where they meet.</summary>
        internal SurfaceCuts? Cuts { get; private set; }

        /// <summary>The same picture for a box of this size: a surface keeps its edges as they are, anything else is stretched as a whole.</summary>
        public Texture Fit(float w, float h)
        {
            if (edges_ is not { IsHollow: false } edges || w <= 0 || h <= 0)
            {
                return this;
            }
            var fitted = new Texture
            {
                Tex = Tex,
                TexA = TexA,
                W = w,
                H = h,
                X0 = X0 * W / w,
                Y0 = Y0 * H / h,
                X1 = 1 - (1 - X1) * W / w,
                Y1 = 1 - (1 - Y1) * H / h,
                Uv = Uv,
                edges_ = edges_,
            };
            fitted.Cuts = CutsAt(edges, fitted);
            return fitted;
        }

        /// <summary>Where the edges end in a box that this picture was fitted to.</summary>
        private SurfaceCuts CutsAt(in AtlasEdges edges, Texture fitted)
        {
            // in units of what is covered
            float left = edges.Left - X0 * W, right = edges.Right - (1 - X1) * W, bottom = edges.Bottom - Y0 * H, top = edges.Top - (1 - Y1) * H;
            float wide = (X1 - X0) * W, high = (Y1 - Y0) * H, fitted_wide = (fitted.X1 - fitted.X0) * fitted.W, fitted_high = (fitted.Y1 - fitted.Y0) * fitted.H;
            return new SurfaceCuts
            {
                IsHollow = edges.IsHollow,
                X = [0, left / fitted_wide, 1 - right / fitted_wide, 1],
                Y = [0, bottom / fitted_high, 1 - top / fitted_high, 1],
                U = [Uv.X0, Uv.X0 + (Uv.X1 - Uv.X0) * left / wide, Uv.X1 - (Uv.X1 - Uv.X0) * right / wide, Uv.X1],
                V = [Uv.Y0, Uv.Y0 + (Uv.Y3 - Uv.Y0) * bottom / high, Uv.Y3 - (Uv.Y3 - Uv.Y0) * top / high, Uv.Y3],
            };
        }
    }
}
