using System.Text.Json;

namespace Game.Data;

/// <summary>Says in which field a text ceases to make sense, and what was to be read from it.</summary>
public sealed class ObjectPackerException : JsonException
{
    ObjectPackerException(Type type, string path, JsonException cause)
        : base($"{type.Name} [{path}] {cause.Message}", path, cause.LineNumber, cause.BytePositionInLine, cause)
    {
    }

    internal static ObjectPackerException Create(Type type, ReadOnlySpan<byte> utf8, JsonException cause) => new(type, FieldPath.At(utf8, utf8.Length), cause);
}
