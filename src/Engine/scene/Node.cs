using System.Numerics;

namespace Engine;

/// <summary>An object of the scene tree: a place, children in order and at most one component of a type.</summary>
public sealed class Node
{
    private readonly List<Node> children_ = [];
    private readonly List<Component> components_ = [];
    private bool active_ = true;

    public Node(string name, Node? parent = null)
    {
        Name = name;
        if (parent == null)
        {
            Scene = Scenes.Active;
            Scene.Add(this);
        }
        else
        {
            Parent = parent;
            Scene = parent.Scene;
            Layer = parent.Layer;
            parent.children_.Add(this);
        }
    }

    public string Name { get; set; }

    public Node? Parent { get; private set; }

    public Scene Scene { get; private set; }

    /// <summary>Drawn by the cameras whose mask holds this layer number (0 to 31).</summary>
    public int Layer { get; set; }

    public Vector3 Position { get; set; }

    public Quaternion Rotation { get; set; } = Quaternion.Identity;

    public Vector3 Scale { get; set; } = Vector3.One;

    public IReadOnlyList<Node> Children => children_;

    /// <summary>False from <see cref="Destroy"/> on, although hooks run and children go at the end of the frame.</summary>
    public bool Alive { get; private set; } = true;

    public bool ActiveSelf => active_;

    public bool ActiveInTree
    {
        get
        {
            for (var node = this; node != null; node = node.Parent)
            {
                if (!node.active_)
                {
                    return false;
                }
            }
            return Alive;
        }
    }

    public Matrix4x4 LocalMatrix
        => Matrix4x4.CreateScale(Scale) * Matrix4x4.CreateFromQuaternion(Rotation) * Matrix4x4.CreateTranslation(Position);

    public Matrix4x4 WorldMatrix
    {
        get
        {
            var matrix = LocalMatrix;
            for (var node = Parent; node != null; node = node.Parent)
            {
                matrix *= node.LocalMatrix;
            }
            return matrix;
        }
    }

    public void SetActive(bool active) => active_ = active;

    /// <summary>Layer of this node and of all below it.</summary>
    public void SetLayer(int layer)
    {
        Layer = layer;
        foreach (var child in children_)
        {
            child.SetLayer(layer);
        }
    }

    public T Add<T>() where T : Component, new()
    {
        var component = new T();
        Add(component);
        return component;
    }

    public void Add(Component component)
    {
        foreach (var other in components_)
        {
            if (other.GetType() == component.GetType())
            {
                throw new InvalidOperationException($"{Name} already has a {component.GetType().Name}");
            }
        }
        components_.Add(component);
        component.Attach(this);
        Scenes.Register(component);
    }

    public T? Get<T>() where T : class
    {
        foreach (var component in components_)
        {
            if (component is T found)
            {
                return found;
            }
        }
        return null;
    }

    /// <summary>The component on this node or, depth first, on a node below it.</summary>
    public T? GetInTree<T>() where T : class
    {
        if (Get<T>() is { } own)
        {
            return own;
        }
        foreach (var child in children_)
        {
            if (child.GetInTree<T>() is { } found)
            {
                return found;
            }
        }
        return null;
    }

    /// <summary>The node at a path of child names, such as "Body/Arm".</summary>
    public Node? Find(string path)
    {
        var node = this;
        foreach (var part in path.Split('/'))
        {
            node = node.children_.Find(child => child.Name == part);
            if (node == null)
            {
                return null;
            }
        }
        return node;
    }

    /// <summary>Moves the node; with a null parent to the top level of the active scene.</summary>
    public void SetParent(Node? parent, bool keep_world = true)
    {
        var world = WorldMatrix;
        Unlink();
        Parent = parent;
        if (parent == null)
        {
            MoveTo(Scenes.Active);
            Scene.Add(this);
        }
        else
        {
            parent.children_.Add(this);
            MoveTo(parent.Scene);
        }
        if (keep_world)
        {
            var local = parent != null && Matrix4x4.Invert(parent.WorldMatrix, out var inverse) ? world * inverse : world;
            if (Matrix4x4.Decompose(local, out var scale, out var rotation, out var position))
            {
                (Scale, Rotation, Position) = (scale, rotation, position);
            }
        }
    }

    public void SetAsLastSibling()
    {
        if (Parent is { } parent)
        {
            parent.children_.Remove(this);
            parent.children_.Add(this);
        }
        else
        {
            Scene.Remove(this);
            Scene.Add(this);
        }
    }

    /// <summary>Takes the node out of scene changes: it lives until it is destroyed.</summary>
    public void Persist()
    {
        Unlink();
        Parent = null;
        MoveTo(Scenes.Persistent);
        Scene.Add(this);
    }

    /// <summary>Dead at once, taken out of the tree at the end of the frame.</summary>
    public void Destroy()
    {
        if (Alive)
        {
            MarkDead();
            Scenes.DestroyLater(this);
        }
    }

    internal void Dismantle()
    {
        Unlink();
        MarkDead();     // again, for what was hung below it since
        NotifyDestroyed();
    }

    private void MarkDead()
    {
        Alive = false;
        foreach (var component in components_)
        {
            component.Alive = false;
        }
        foreach (var child in children_)
        {
            child.MarkDead();
        }
    }

    private void NotifyDestroyed()
    {
        foreach (var child in children_)
        {
            child.NotifyDestroyed();
        }
        foreach (var component in components_)
        {
            Mistakes.Contain(component, static component => component.NotifyDestroyed());
        }
    }

    private void Unlink()
    {
        if (Parent is { } parent)
        {
            parent.children_.Remove(this);
        }
        else
        {
            Scene.Remove(this);
        }
    }

    private void MoveTo(Scene scene)
    {
        Scene = scene;
        foreach (var child in children_)
        {
            child.MoveTo(scene);
        }
    }
}
