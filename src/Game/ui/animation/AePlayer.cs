using System.Collections;
using System.Numerics;
using Engine;

namespace Qx;

/// <summary>Mirroring of a player's layers.</summary>
public enum Flip
{
    NORMAL,
    H,
    V,
    HV,
}

/// <summary>
/// One running instance of a layered key-frame animation: what every screen, window, button and list cell is made of. Its owner steps it with
/// <see cref="Disp"/>, or <see cref="Play(Priority)"/> makes a task do so.
/// </summary>
public sealed partial class AePlayer : Loadable, IPart
{
    public const string VERSION = AeFile.VERSION;

    public bool Visible = true;
    public float X;
    public float Y;
    public Vector2 Scale = Vector2.One;
    public float Alpha = 1;
    public bool AutoPlay;

    /// <summary>At its end a section begins again, unless another one waits.</summary>
    public bool Loop = true;

    public bool Pause;
    public int Frame;
    public Flip Flip;

    /// <summary>Flip-books and particles start afresh with a section.</summary>
    public bool Reset = true;

    /// <summary>The most frames that one step may advance: after a hitch the animation slows down instead of jumping.</summary>
    public int SkipFrame = Define.AE_SKIP_FRAME;

    /// <summary>Follows real time instead of the game's.</summary>
    public bool UnscaleTime;

    private Task? task_;
    private int last_frame_;
    private int start_frame_;
    private int end_frame_;
    private Marker[] marker_ = [];
    private readonly Dictionary<string, int> marker_dic_ = [];
    private LayerData[] layer_ = [];
    private int[] order_ = [];          // layers from the lowest to the highest
    private readonly Dictionary<string, int> layer_dic_ = [];
    private int loop_count_;
    private int next_play_ = -1;
    private Routine? loading_;
    private AeLayerMask? mask_;     // the one whose section is open
    private AeAnchor anchor_;
    private (float? X, float? Y, float? Scale) edge_;       // what the anchor gave last

    private AePlayer() { }

    /// <summary>Playing; otherwise nothing is drawn and nothing moves.</summary>
    public bool Active { get; private set; }

    /// <summary>The last step reached the end of the section.</summary>
    public bool EndFrame { get; private set; }

    /// <summary>How many times the section is played before the player stops by itself; 0 for ever.</summary>
    public int LoopCount
    {
        get => loop_count_;
        set
        {
            Loop = true;
            loop_count_ = value;
        }
    }

    public int Length => layer_.Length;

    public int MarkerCount => marker_.Length;

    /// <summary>A layer; another one set in its place moves as that one did.</summary>
    public AeLayer this[int no]
    {
        get => layer_[no].AeLayer;
        set => layer_[no].AeLayer = value;
    }

    public AeLayer this[string name]
    {
        get => this[layer_dic_[name]];
        set => this[layer_dic_[name]] = value;
    }

    public static AePlayer Create() => new();

    public static AePlayer Create(string aedata, bool autoplay) => Create(aedata, [], autoplay);

    public static AePlayer Create(string aedata, Atlas atlas, bool autoplay) => Create(aedata, [atlas], autoplay);

    /// <summary>The packaged resource of that name, read at once.</summary>
    public static AePlayer Create(string aedata, Atlas[] atlas, bool autoplay) => Create(Resources.Read(aedata), atlas, autoplay);

    public static AePlayer Create(byte[] bytes, bool autoplay) => Create(bytes, [], autoplay);

    public static AePlayer Create(byte[] bytes, Atlas atlas, bool autoplay) => Create(bytes, [atlas], autoplay);

    public static AePlayer Create(byte[] bytes, Atlas[] atlas, bool autoplay)
    {
        var ae = new AePlayer { AutoPlay = autoplay };
        ae.SetData(bytes, atlas);
        return ae;
    }

    public static AePlayer CreateAsync(string aedata, Atlas atlas, bool autoplay) => CreateAsync(aedata, [atlas], autoplay);

    public static AePlayer CreateAsync(string aedata, Atlas[] atlas, bool autoplay)
    {
        var ae = new AePlayer { AutoPlay = autoplay };
        ae.Start(ae.LoadResource(Resources.ReadAsync(aedata), atlas));
        return ae;
    }

    public static AePlayer CreateAsync(byte[] bytes, Atlas atlas, bool autoplay) => CreateAsync(bytes, [atlas], autoplay);

    public static AePlayer CreateAsync(byte[] bytes, Atlas[] atlas, bool autoplay)
    {
        var ae = new AePlayer { AutoPlay = autoplay };
        ae.SetDataAsync(bytes, atlas);
        return ae;
    }

    /// <summary>Loads the pictures of particles.</summary>
    public static void Init() => AeParticleData.Init();

    public static void SetParticleTexture(int no, Engine.Texture tex) => AeParticleData.Tex[no] = tex;

    public void SetData(byte[] data, Atlas atlas) => SetData(data, [atlas]);

    public void SetData(byte[] data, Atlas[] atlas)
    {
        Start(null);
        Take(Job<AeFile>.Finish(() => AeFile.Read(new BinaryReader(data))), atlas);
    }

    public void SetDataAsync(byte[] data, Atlas atlas) => SetDataAsync(data, [atlas]);

    /// <summary>Reads on a worker; the atlases may still be loading themselves.</summary>
    public void SetDataAsync(byte[] data, Atlas[] atlas) => Start(Load(data, atlas));

    /// <summary>The whole timeline.</summary>
    public void Play() => Play(0, last_frame_, -1);

    /// <summary>A section, and then perhaps another one.</summary>
    public void Play(int marker, int next) => Play(marker_[marker].StartFrame, marker_[marker].EndFrame, next);

    public void Play(string marker, string? next)
    {
        MustBeReady();
        Play(GetMarkerNo(marker), next == null ? -1 : GetMarkerNo(next));
    }

    /// <summary>Also steps the player every frame, until it is stopped or played again.</summary>
    public void Play(Priority pri)
    {
        Play();
        task_ = Task.Create(Disp, pri);
    }

    public void Play(Priority pri, int marker, int next)
    {
        Play(marker, next);
        task_ = Task.Create(Disp, pri);
    }

    public void Play(Priority pri, string marker, string? next)
    {
        Play(marker, next);
        task_ = Task.Create(Disp, pri);
    }

    public void Stop()
    {
        AutoPlay = false;       // also when the data is still on its way
        ClearTask();
        Active = false;
    }

    public void Delete() => Stop();

    /// <summary>One step: draws the current frame, then advances.</summary>
    public void Disp()
    {
        if (!Active)
        {
            return;
        }
        FollowEdge();
        for (var i = 0; i < order_.Length; i++)
        {
            layer_[order_[i]].Update(this);
        }
        Draw();
        if (Pause)
        {
            EndFrame = Frame >= end_frame_;
            return;
        }
        Frame += System.Math.Min(SkipFrame, UnscaleTime ? Sys.UnscaledDeltaFrame : Sys.DeltaFrame);
        EndFrame = Frame >= end_frame_;
        if (!EndFrame)
        {
            return;
        }
        if (next_play_ >= 0)
        {
            var next = marker_[next_play_];
            start_frame_ = Frame = next.StartFrame;
            end_frame_ = next.EndFrame;
            next_play_ = -1;
        }
        else if (Loop)
        {
            Frame = start_frame_;
            if (Reset)
            {
                ResetLayers();
            }
            if (loop_count_ >= 1 && --loop_count_ == 0)
            {
                ClearTask();
                Active = false;
            }
        }
        else
        {
            Frame = end_frame_;
        }
    }

    /// <summary>Draws once more what the last step showed.</summary>
    public void Redisp()
    {
        OpenMask(0);
        Draw();
    }

    /// <summary>Moves the places that answer touches after the player was moved.</summary>
    public void UpdatePos()
    {
        for (var i = 0; i < layer_.Length; i++)
        {
            layer_[i].UpdatePos(this);
        }
    }

    public int GetLayerNo(string name) => layer_dic_[name];

    public int GetMarkerNo(string name) => marker_dic_[name];

    public bool CheckLayerName(string name) => layer_dic_.ContainsKey(name);

    public bool CheckMarkerName(string name) => marker_dic_.ContainsKey(name);

    public string? GetLayerName(int no) => GetName(layer_dic_, no);

    public string? GetMarkerName(int no) => GetName(marker_dic_, no);

    public Marker GetMarkerData(int no) => marker_[no];

    public Marker GetMarkerData(string name) => marker_[GetMarkerNo(name)];

    /// <summary>A mask layer asks whether its section may begin now: one at a time, and none that the player won't draw to its end.</summary>
    internal bool BeginMask(AeLayerMask mask)
    {
        if (mask_ != null || !Visible)
        {
            return false;
        }
        mask_ = mask;
        return true;
    }

    private static string? GetName(Dictionary<string, int> names, int no)
    {
        foreach (var (name, number) in names)
        {
            if (number == no)
            {
                return name;
            }
        }
        return null;
    }

    private void MustBeReady()
    {
        if (!Ready)
        {
            throw new InvalidOperationException("Play before the animation was read", Error);
        }
    }

    private void Play(int start, int end, int next)
    {
        MustBeReady();
        ClearTask();
        if (Reset)
        {
            ResetLayers();
        }
        Active = true;
        EndFrame = false;
        start_frame_ = Frame = start;
        end_frame_ = end;
        next_play_ = next;
    }

    /// <summary>Drops what has gathered in them, such as falling snow.</summary>
    public void ResetLayers()
    {
        for (var i = 0; i < layer_.Length; i++)
        {
            layer_[i].AeLayer.Reset();
        }
    }

    private void Draw()
    {
        if (!Visible)
        {
            return;
        }
        for (var i = 0; i < order_.Length; i++)
        {
            ref var layer = ref layer_[order_[i]];
            layer.Disp(this);
            if (mask_ != null && ReferenceEquals(mask_, layer.AeLayer))
            {
                CloseMask();
                OpenMask(i + 1);
            }
        }
        CloseMask();        // a layer's callback may have hidden it meanwhile
    }

    /// <summary>The next mask clips what lies between the one before and itself.</summary>
    private void OpenMask(int from)
    {
        for (var i = from; i < order_.Length && mask_ == null; i++)
        {
            if (layer_[order_[i]].AeLayer is AeLayerMask)
            {
                layer_[order_[i]].PreDisp(this);
            }
        }
    }

    private void CloseMask()
    {
        mask_?.MaskEnd();
        mask_ = null;
    }

    private void ClearTask()
    {
        task_?.Clear();
        task_ = null;
    }

    private void Start(IEnumerator? load)
    {
        loading_?.Stop();
        Begin();
        loading_ = load == null ? null : Routines.Start(load);
    }

    private IEnumerator LoadResource(Job<byte[]> read, Atlas[] atlas)
    {
        while (!read.Done)
        {
            yield return null;
        }
        if (read.Result != null)
        {
            yield return Load(read.Result, atlas);
        }
        else
        {
            Fail(read.Error!);
        }
    }

    private IEnumerator Load(byte[] data, Atlas[] atlas)
    {
        var parsing = Job<AeFile>.Start(() => AeFile.Read(new BinaryReader(data)));
        do
        {
            yield return null;
        }
        while (!parsing.Done || Array.Exists(atlas, static one => !one.Settled));
        Take(parsing, atlas);
    }

    private void Take(Job<AeFile> parsing, Atlas[] atlas)
    {
        try
        {
            Set(parsing.Result ?? throw parsing.Error!, atlas);
        }
        catch (Exception error)     // a bad file must not stop the frame; the owner sees it here
        {
            Fail(error);
            return;
        }
        Finish();
        if (AutoPlay)
        {
            Play(Priority.QX_AE_DISP);
        }
    }

    private void Set(AeFile file, Atlas[] atlas)
    {
        last_frame_ = file.LastFrame;
        SetAnchor(file.Anchor);
        marker_dic_.Clear();
        marker_ = new Marker[file.Markers.Count];
        for (var i = 0; i < marker_.Length; i++)
        {
            var marker = file.Markers[i];
            marker_dic_.Add(marker.Name, i);
            marker_[i] = new Marker { StartFrame = marker.StartFrame, EndFrame = marker.EndFrame };
        }
        layer_dic_.Clear();
        layer_ = new LayerData[file.Layers.Count];
        order_ = file.Order.Count > 0 ? [.. file.Order] : [.. Enumerable.Range(0, layer_.Length)];
        for (var i = 0; i < layer_.Length; i++)
        {
            layer_dic_.TryAdd(file.Layers[i].Name, i);
            layer_[i] = new LayerData(file.Layers[i], AeLayerFactory.Create(file.Layers[i], atlas), last_frame_);
        }
    }

    private void SetAnchor(AeAnchor anchor)
    {
        anchor_ = anchor;
        edge_ = Edge(anchor);
        X = edge_.X ?? X;
        Y = edge_.Y ?? Y;
        Scale = edge_.Scale is { } scale ? new Vector2(scale) : Scale;
    }

    /// <summary>The window has another shape: what the owner added to the place stays.</summary>
    private void FollowEdge()
    {
        var edge = Edge(anchor_);
        if (edge == edge_)
        {
            return;
        }
        X += (edge.X ?? 0) - (edge_.X ?? 0);
        Y += (edge.Y ?? 0) - (edge_.Y ?? 0);
        Scale = edge.Scale is { } scale ? Scale * (scale / edge_.Scale!.Value) : Scale;
        edge_ = edge;
    }

    /// <summary>Where that edge of the visible area puts the player; null leaves a value to the owner.</summary>
    private static (float? X, float? Y, float? Scale) Edge(AeAnchor anchor)
    {
        var left = (anchor & AeAnchor.LEFT) != 0;
        var right = !left && (anchor & AeAnchor.RIGHT) != 0;
        var top = (anchor & AeAnchor.TOP) != 0;
        var bottom = !top && (anchor & AeAnchor.BOTTOM) != 0;
        if ((anchor & AeAnchor.FIT) == 0)
        {
            return (left ? Graphic.OverW : right ? -Graphic.OverW : null, top ? -Graphic.OverH : bottom ? Graphic.OverH : null, null);
        }
        if (left || right)
        {
            return (left ? Graphic.FitW : -Graphic.FitW, null, Graphic.FitScaleH);
        }
        if (top || bottom)
        {
            return (null, top ? -Graphic.FitH : Graphic.FitH, Graphic.FitScaleW);
        }
        return (null, null, Graphic.BaseH ? Graphic.FitScaleW : Graphic.FitScaleH);
    }
}
