using System.Collections;
using Engine;

namespace Qx;

/// <summary>A template and the idle instances of it, which wait under the frame driver's root and so survive scene changes.</summary>
public sealed class Prefab : Loadable
{
    private static Node? pool_root_;

    private readonly Stack<Node> idle_ = [];

    private Prefab() { }

    /// <summary>The template; null until it is set.</summary>
    public Template? Object { get; private set; }

    private static Node PoolRoot => pool_root_ is { Alive: true } root ? root : pool_root_ = new Node("Pool", Sys.Object);

    /// <summary>Without a template, which <see cref="SetPrefab"/> brings later.</summary>
    public static Prefab Create() => new();

    public static Prefab Create(string path) => Create(Template.Parse(Resources.Read(path)));

    public static Prefab Create(Template template)
    {
        var prefab = new Prefab();
        prefab.SetPrefab(template);
        return prefab;
    }

    /// <summary>Ready once the packaged template is read.</summary>
    public static Prefab CreateAsync(string path)
    {
        var prefab = new Prefab();
        Routines.Start(prefab.Load(path));
        return prefab;
    }

    public void SetPrefab(Template template)
    {
        Object = template;
        Finish();
    }

    /// <summary>An active instance, at the top level of the scene or, if it must outlive the scene, under the frame driver's root.</summary>
    public Node GetObject(bool dont_destroy = false)
    {
        var parent = dont_destroy ? Sys.Object : null;
        while (idle_.TryPop(out var node))
        {
            if (node.Alive)
            {
                node.SetActive(true);
                node.SetParent(parent);
                return node;
            }
        }
        var template = Object ?? throw new InvalidOperationException("GetObject before the template is there: wait for Ready");
        return template.Instantiate(parent);
    }

    public void ReturnObject(Node? instance)
    {
        if (instance is { Alive: true } && instance.Parent != PoolRoot)
        {
            instance.SetActive(false);
            instance.SetParent(PoolRoot);
            idle_.Push(instance);
        }
    }

    /// <summary>Destroys the idle instances; those handed out belong to their holders.</summary>
    public void Delete()
    {
        while (idle_.TryPop(out var node))
        {
            node.Destroy();
        }
        Object = null;
        Begin();
    }

    private IEnumerator Load(string path)
    {
        var reading = Job<Template>.Start(() => Template.Parse(Resources.Read(path)));
        while (!reading.Done)
        {
            yield return null;
        }
        if (reading.Result != null)
        {
            SetPrefab(reading.Result);
        }
        else
        {
            Console.Error.WriteLine($"There is no template {path}: {reading.Error!.Message}");
            Fail(reading.Error);
        }
    }
}
