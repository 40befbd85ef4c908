using System.Buffers;
using System.Runtime.CompilerServices;
using MessagePack;
using MessagePack.Resolvers;

namespace Network;

/// <summary>The bytes of the records that client and server exchange, and what their generated formatters share.</summary>
public static class Wire
{
    private const int DEPTH_MAX = 64;       // the deepest answer, opponents with teams with cards with skills, needs 8

    /// <summary>Our records first; numbers, texts and arrays by the package's own rules.</summary>
    public static readonly MessagePackSerializerOptions Options = MessagePackSerializerOptions.Standard
        .WithResolver(CompositeResolver.Create(GeneratedResolver.Instance, StandardResolver.Instance))
        .WithSecurity(MessagePackSecurity.UntrustedData);

    public static byte[] Encode<T>(T record) => MessagePackSerializer.Serialize(record, Options);

    /// <summary>Reads the record at the front; what follows it is ignored. Throws <see cref="MessagePackSerializationException"/>.</summary>
    public static T? Decode<T>(ReadOnlyMemory<byte> bytes) => MessagePackSerializer.Deserialize<T?>(bytes, Options);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal static void PutKey(Span<byte> span, ref int at, ReadOnlySpan<byte> key)
    {
        key.CopyTo(span[at..]);
        at += key.Length;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal static void Put(Span<byte> span, ref int at, int value)
    {
        if ((uint)value < 128)
        {
            span[at++] = (byte)value;
            return;
        }
        MessagePackPrimitives.TryWrite(span[at..], value, out var length);
        at += length;
    }

    internal static void Put(Span<byte> span, ref int at, long value)
    {
        MessagePackPrimitives.TryWrite(span[at..], value, out var length);
        at += length;
    }

    internal static void Put(Span<byte> span, ref int at, float value)
    {
        MessagePackPrimitives.TryWrite(span[at..], value, out var length);
        at += length;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal static void Put(Span<byte> span, ref int at, bool value) => span[at++] = value ? MessagePackCode.True : MessagePackCode.False;

    internal static ReadOnlySpan<byte> ReadKey(ref MessagePackReader reader)
    {
        if (reader.TryReadStringSpan(out var key))
        {
            return key;
        }
        return reader.ReadStringSequence()?.ToArray() ?? throw new MessagePackSerializationException("A map has nil for a key, expected a text");
    }

    internal static void Enter(ref MessagePackReader reader)
    {
        if (++reader.Depth > DEPTH_MAX)
        {
            throw new MessagePackSerializationException($"Records nested deeper than {DEPTH_MAX}");
        }
    }

    /// <summary>A record without fields; false when it is absent.</summary>
    internal static bool ReadEmpty(ref MessagePackReader reader)
    {
        if (reader.TryReadNil())
        {
            return false;
        }
        for (var count = reader.ReadArrayHeader(); count > 0; count--)
        {
            reader.Skip();
        }
        return true;
    }
}
