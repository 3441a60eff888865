using System.Text.Json;

namespace Game.Data;

/// <summary>Says in which field a text ceases to make sense, and what was to be read from it.</summary>
public sealed class ObjectPackerException : JsonException
{
    ObjectPackerException(Type type, string path, JsonException cause)
        : base($"{type.Name} [{path}] {cause.Message}", path, cause.LineNumber, cause.BytePositionInLine, cause)
    {
    }

    /// <summary>Reading itself keeps no names: they are looked up now.</summary>
    internal static ObjectPackerException Create(Type type, ReadOnlySpan<byte> utf8, JsonException cause)
    {
        var reader = new Utf8JsonReader(utf8);
        List<(int Depth, string Name)> names = [];
        try
        {
            while (reader.Read())
            {
                var (depth, isName) = (reader.CurrentDepth, reader.TokenType == JsonTokenType.PropertyName);
                names.RemoveAll(name => name.Depth > depth || isName && name.Depth == depth);
                if (isName)
                    names.Add((depth, reader.GetString()!));
            }
        }
        catch (JsonException)
        {
            // This is the place.
        }
        return new ObjectPackerException(type, string.Join("->", names.Select(name => name.Name)), cause);
    }
}
