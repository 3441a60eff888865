using System.Text.Json;

namespace Game.Data;

/// <summary>Finds the field at a place in a text. Reading itself keeps no names: they are looked up when one is asked for.</summary>
static class FieldPath
{
    /// <summary>The names from the outermost on; of a broken text at most those before the break.</summary>
    public static string At(ReadOnlySpan<byte> utf8, long place)
    {
        var reader = new Utf8JsonReader(utf8);
        List<(int Depth, string Name)> names = [];
        try
        {
            while (reader.Read() && reader.TokenStartIndex < place)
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
        return string.Join("->", names.Select(name => name.Name));
    }
}
