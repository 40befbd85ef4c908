using System.Numerics;
using System.Text.Json;
using Engine;
using SkiaSharp;

/// <summary>The place where a wave is fought: pictures in the depth of the field, which the camera moves against each other, and its weather.</summary>
public sealed class BattleBg
{
    public const string MAKER = "place";
    private const int WEATHER = 15000;      // before the fighters, behind the nearest things

    private readonly Dictionary<Id.Prefab, Qx.Prefab> prefabs_ = [];
    private Node? gobj_;
    private BattlePlaceData? data_;

    /// <summary>What shines on everybody; 1, 1, 1 is plain daylight.</summary>
    public Vector3 Light => data_ == null ? Vector3.One : Of(data_.light);

    /// <summary>Over all colours of the place: others act, or the sky itself takes part.</summary>
    public Vector3 Mood { get; set; } = Vector3.One;

    /// <summary>How much is seen of what stands before the fighters: it would hide those whom the camera looks at from near by.</summary>
    public float Near { get; set; } = 1;

    public bool Ready
    {
        get
        {
            foreach (var prefab in prefabs_.Values)
            {
                if (!Qx.Loadable.AllReady(prefab))
                {
                    return false;
                }
            }
            return true;
        }
    }

    public void Load(Id.Prefab id)
    {
        Template.Register(MAKER, Fill, static json => BattlePlaceData.Read(json));
        if (id >= 0 && !prefabs_.ContainsKey(id))
        {
            prefabs_.Add(id, Loader.Prefab.LoadAsync(id));
        }
    }

    /// <summary>Takes the place of the one before.</summary>
    public void StartWave(Id.Prefab id)
    {
        gobj_?.Destroy();
        (gobj_, data_) = (null, null);
        if (prefabs_.TryGetValue(id, out var prefab))
        {
            gobj_ = prefab.GetObject();
            gobj_.SetLayer((int)Qx.Layer.BG);
            data_ = gobj_.Get<BattlePlace>()!.Data;
        }
    }

    public void Update()
    {
        if (gobj_?.Get<BattlePlace>() is { } place)
        {
            (place.Mood, place.Near) = (Mood, Near);
        }
    }

    public void Delete()
    {
        gobj_?.Destroy();
        gobj_ = null;
        prefabs_.Clear();
    }

    private static void Fill(Node node, object data)
    {
        var place = new BattlePlace((BattlePlaceData)data);
        node.Add(place);
        for (var i = 0; i < place.Data.layers.Length; i++)
        {
            new Node("layer", node).Add(new BattlePlaceLayer(place, place.Data.layers[i]));
        }
        if (place.Data.weather is { } weather)
        {
            new Node("weather", node).Add(new ParticleSystem(weather) { Order = WEATHER });
        }
    }

    internal static Vector3 Of(uint color) => new Vector3(color >> 24, color >> 16 & 255, color >> 8 & 255) / 255;
}

/// <summary>A place as its file describes it. Lengths in units of the field, colours 0xRRGGBBAA.</summary>
public sealed class BattlePlaceData
{
    public uint light = uint.MaxValue;
    public ParticleData? weather;
    public Layer[] layers = [];

    /// <summary>A picture that stands in the field or, flat, lies on the ground; the farthest first.</summary>
    public sealed class Layer
    {
        public string picture = "";     // Base64
        public float x, y, z;           // middle of its lower edge
        public float width, height;
        public bool flat;               // height is its depth then
        public float drift;             // widths of itself a second, such as clouds
        public float sway;              // units that its upper edge swings
        public bool before;             // the fighters stand behind it

        private SKBitmap? bitmap_;
        private Texture? texture_;

        /// <summary>Main thread only.</summary>
        internal Texture Texture
        {
            get
            {
                if (texture_ == null)
                {
                    texture_ = Texture.FromBitmap(bitmap_!);
                    texture_.Repeat = drift != 0;
                    bitmap_!.Dispose();
                    bitmap_ = null;
                }
                return texture_;
            }
        }

        internal void Decode()
        {
            bitmap_ = SKBitmap.Decode(Convert.FromBase64String(picture)) ?? throw new InvalidDataException("A picture of the place cannot be decoded");
            picture = "";
        }
    }

    /// <summary>On the worker that loads the file.</summary>
    public static BattlePlaceData Read(JsonElement json)
    {
        var data = json.Deserialize<BattlePlaceData>(Json.Options) ?? throw new InvalidDataException("null is no place");
        data.weather = data.weather == null ? null : ParticleData.Read(json.GetProperty("weather"));
        Array.ForEach(data.layers, static layer => layer.Decode());
        return data;
    }
}

/// <summary>One instance of a place.</summary>
internal sealed class BattlePlace(BattlePlaceData data) : Component
{
    public BattlePlaceData Data => data;

    public Vector3 Mood { get; set; } = Vector3.One;

    public float Near { get; set; } = 1;
}

internal sealed class BattlePlaceLayer(BattlePlace place, BattlePlaceData.Layer layer) : Renderer
{
    private const int BACK = -20000, FRONT = 20000;
    private const float SWAYS = 0.9f;       // radians a second

    private static readonly Material material_ = new(new Shader("Battle/Place", new ShaderPass()));

    private float time_;

    protected override void Attached()
    {
        base.Attached();
        Order = layer.before ? FRONT : BACK;
    }

    protected override void Update() => time_ += Clock.DeltaTime;

    protected override void Draw()
    {
        var mood = place.Mood * 255;
        var color = (uint)mood.X << 24 | (uint)mood.Y << 16 | (uint)mood.Z << 8 | (layer.before ? (uint)(place.Near * 255) : 255);
        var (from, to) = (layer.drift * time_ % 1, layer.drift * time_ % 1 + 1);
        var sway = layer.sway * MathF.Sin(time_ * SWAYS + layer.z);
        var (left, right) = (layer.x - layer.width / 2, layer.x + layer.width / 2);
        var (far, high) = layer.flat ? (layer.z + layer.height, layer.y) : (layer.z, layer.y + layer.height);
        Graphics.Use(material_, 0, layer.Texture);
        var quad = Graphics.Quads(1);
        quad[0] = new Vertex(left, layer.y, layer.z, color, from, 0);
        quad[1] = new Vertex(right, layer.y, layer.z, color, to, 0);
        quad[2] = new Vertex(right + sway, high, far, color, to, 1);
        quad[3] = new Vertex(left + sway, high, far, color, from, 1);
    }
}
