namespace Tour;

/// <summary>
/// One stop of the tour: brings the game to a screen by taps and takes pictures. A new class in pages/ is found by itself.
/// </summary>
internal abstract class Page
{
    public static IReadOnlyList<Page> All { get; } =
    [
        .. typeof(Page).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(Page)) && !type.IsAbstract)
            .Select(static type => (Page)Activator.CreateInstance(type)!).OrderBy(static page => page.Order).ThenBy(static page => page.Name, StringComparer.Ordinal),
    ];

    public abstract string Name { get; }

    /// <summary>Where the page stands in the album; pages of equal order go by name.</summary>
    public virtual int Order => 100;

    public abstract void Run(Visit visit);
}
