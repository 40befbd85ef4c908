using System.Numerics;
using Engine;

/// <summary>All effects of a battle by name: loaded once, made ahead, and used in turns.</summary>
public sealed class BattlePrefabManager
{
    public const string EFFECT_PATH = "Effect_";
    private const int MOST = BattleUnitManager.MAX_ENEMY_NUM * 2;       // of one kind at once, as many as can fight; then the oldest begins anew

    private readonly Dictionary<string, Kind> kinds_ = [];
    private readonly List<BattleEffect> effects_ = [];
    private Node? parent_;

    private sealed class Kind(Qx.Prefab prefab)
    {
        public Qx.Prefab Prefab => prefab;

        public List<BattleEffect> Effects { get; } = new(MOST);

        public int Next { get; set; }
    }

    public bool Ready
    {
        get
        {
            foreach (var kind in kinds_.Values)
            {
                if (!Qx.Loadable.AllReady(kind.Prefab))
                {
                    return false;
                }
            }
            return true;
        }
    }

    /// <summary>Effects that the content lacks are never seen.</summary>
    public void Load(string name)
    {
        if (name.Length > 0 && !kinds_.ContainsKey(name) && Qxam.Loader.GetPrefabId(EFFECT_PATH + name) is var id and >= 0)
        {
            kinds_.Add(name, new Kind(Loader.Prefab.LoadAsync((Id.Prefab)id)));
        }
    }

    public void Init()
    {
        parent_ = new Node("Effect");
        foreach (var kind in kinds_.Values)
        {
            for (var i = 0; i < MOST; i++)
            {
                Make(kind);
            }
        }
    }

    /// <summary>Shows or hides all of them, such as under the result.</summary>
    public void SetActive(bool active) => parent_?.SetActive(active);

    /// <summary>Null for a name that nobody made.</summary>
    public BattleEffect? Play(string name, Vector3 pos, bool flip, float scale = 1, float rotate = 0, uint tint = uint.MaxValue)
    {
        if (!kinds_.TryGetValue(name, out var kind))
        {
            return null;
        }
        var effect = Idle(kind);
        (effect.IsScene, effect.ClearOnSp) = (false, false);
        effect.Start(pos, flip, scale, rotate, tint);
        return effect;
    }

    /// <summary>Slow motion leaves alone whatever plays farther than that from a place, and what is left of a staged scene.</summary>
    public void Hurry(Vector3 place, float distance)
    {
        foreach (var effect in effects_)
        {
            effect.UnscaledTime = effect.IsActive && (effect.IsScene || MathF.Abs(effect.Gobj.Position.X - place.X) > distance);
        }
    }

    /// <param name="is_scene">A special move is acted: the battle's own effects wait, unseen.</param>
    public void Update(float seconds, bool is_scene)
    {
        for (var i = 0; i < effects_.Count; i++)
        {
            effects_[i].Update(seconds, is_scene);
        }
    }

    public void Delete()
    {
        parent_?.Destroy();
        parent_ = null;
        effects_.Clear();
        kinds_.Clear();     // the templates belong to the scene's loader
    }

    private BattleEffect Idle(Kind kind)
    {
        for (var i = 0; i < kind.Effects.Count; i++)
        {
            if (!kind.Effects[i].IsActive)
            {
                return kind.Effects[i];
            }
        }
        return kind.Effects[kind.Next++ % MOST];
    }

    private void Make(Kind kind)
    {
        var gobj = kind.Prefab.GetObject();
        gobj.SetParent(parent_, keep_world: false);
        var effect = new BattleEffect(gobj);
        kind.Effects.Add(effect);
        effects_.Add(effect);
    }
}
