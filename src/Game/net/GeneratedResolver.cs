using MessagePack.Formatters;

namespace MessagePack.Resolvers;

/// <summary>Finds the formatter that the build generated for a record of the server API.</summary>
public sealed class GeneratedResolver : IFormatterResolver
{
    public static readonly GeneratedResolver Instance = new();

    private GeneratedResolver()
    {
    }

    public IMessagePackFormatter<T>? GetFormatter<T>() => Cache<T>.formatter;

    private static class Cache<T>
    {
        internal static readonly IMessagePackFormatter<T>? formatter = (IMessagePackFormatter<T>?)GeneratedResolverGetFormatterHelper.GetFormatter(typeof(T));
    }
}

public static class GeneratedResolverGetFormatterHelper
{
    /// <summary>A new formatter, or null for a type that is no record.</summary>
    public static object? GetFormatter(Type type)
    {
        var name = $"MessagePack.Formatters.Network.{type.DeclaringType?.Name}_{type.Name}Formatter";
        return type is { IsNested: true, Namespace: "Network" } && typeof(GeneratedResolver).Assembly.GetType(name) is { } formatter
            ? Activator.CreateInstance(formatter)
            : null;
    }
}
