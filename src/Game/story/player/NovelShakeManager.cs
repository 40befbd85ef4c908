/// <summary>The shakes that a script has described, by name.</summary>
public sealed class NovelShakeManager
{
    private readonly Dictionary<string, ShakeSetting> settings_ = [];

    public NovelShakeManager() => Instance = this;

    /// <summary>That of the story that runs.</summary>
    public static NovelShakeManager? Instance { get; private set; }

    /// <summary>The first description of a name holds.</summary>
    public void Add(string key, float time_length, string type, float range, float period) => settings_.TryAdd(key, new ShakeSetting(time_length, type, range, period));

    /// <summary>A name that nobody has described shakes nothing.</summary>
    public NovelShake? Play(string name, Action? end_action)
    {
        if (settings_.TryGetValue(name, out var set))
        {
            return new NovelShake(set, end_action);
        }
        end_action?.Invoke();
        return null;
    }

    public void Delete() => settings_.Clear();
}
