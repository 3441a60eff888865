using System.Text.Json;

namespace Game.Data;

/// <summary>
/// Names values that were passed over because another kind of value belongs there. What says nothing is no mistake:
/// servers send null, an empty text or an empty list for what there isn't.
/// </summary>
static class Misfits
{
    // One text at a time is read on a thread.
    [ThreadStatic] static (long Place, Type Wanted, JsonTokenType Found) first;
    [ThreadStatic] static int count;

    /// <summary>Takes the reader to the end of a value that is of no use.</summary>
    public static void PassOver<T>(ref Utf8JsonReader reader)
    {
        var (place, found) = (reader.TokenStartIndex, reader.TokenType);
        reader.Skip();
        // "", [] and {} are two characters; so are some numbers, which do say something.
        var saysNothing = found == JsonTokenType.Null || found != JsonTokenType.Number && reader.BytesConsumed - place == 2;
        if (!saysNothing && count++ == 0)
            first = (place, typeof(T), found);
    }

    public static void Tell(Type record, ReadOnlySpan<byte> utf8)
    {
        if (count > 0)
            Log.Warn($"{record.Name} [{FieldPath.At(utf8, first.Place)}] wants {Describe(first.Wanted)} and got {first.Found}{(count > 1 ? $"; {count - 1} more" : "")}");
        count = 0;
    }

    static string Describe(Type type) => type.IsGenericType ? $"{type.GetGenericArguments()[0].Name}[]" : type.Name;
}
