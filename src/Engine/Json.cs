using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Engine;

/// <summary>
/// Records to JSON and back: public fields by their exact names, those of the base first, in the order of declaration; enums as numbers, no
/// spaces. There is no null: an absent text, array or record is written empty. Unknown and missing names are no error.
/// </summary>
public static class Json
{
    public static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,      // our texts are never put into a web page
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { Shape } },
    };

    public static string ToText<T>(T value) => JsonSerializer.Serialize(value, Options);

    /// <summary>Throws <see cref="JsonException"/> where the text is no JSON or does not fit the record.</summary>
    public static T FromText<T>(string text) => JsonSerializer.Deserialize<T>(text, Options) ?? throw new JsonException($"null in place of a {typeof(T).Name}");

    private static void Shape(JsonTypeInfo type)
    {
        for (var i = type.Properties.Count - 1; i >= 0; i--)
        {
            var property = type.Properties[i];
            if (property.AttributeProvider is not FieldInfo field)
            {
                type.Properties.RemoveAt(i);
                continue;
            }
            property.Order = Depth(field.DeclaringType);
            if (!field.FieldType.IsValueType)
            {
                property.Get = record => field.GetValue(record) ?? Empty(field.FieldType);
            }
        }
    }

    private static int Depth(Type? type) => type == null ? 0 : 1 + Depth(type.BaseType);

    private static object? Empty(Type type) => type switch
    {
        _ when type == typeof(string) => "",
        { IsArray: true } => Array.CreateInstance(type.GetElementType()!, 0),
        _ => type.GetConstructor([])?.Invoke(null),
    };
}
