/*
 * Stores lists and arrays as JSON arrays, leaving each item to the stored type of the element. The
 * array form borrows the loops of the list form and only copies the result. A value that is not a
 * JSON array goes to Misfits, and the list or array already in place is kept.
 */
using System.Text.Json;

namespace Game.Data;

sealed class StoredList<T>(StoredType<T> element) : StoredType<List<T>?>
{
    public override List<T> Empty => [];

    public override void Read(ref Utf8JsonReader reader, ref List<T>? value)
    {
        if (reader.TokenType == JsonTokenType.StartArray)
            value = ReadElements(ref reader);
        else
            Misfits.PassOver<List<T>>(ref reader);
    }

    public override void Write(Utf8JsonWriter writer, List<T>? value) => WriteElements(writer, value);

    public List<T> ReadElements(ref Utf8JsonReader reader)
    {
        var list = new List<T>();
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
        {
            // Each item starts from Empty because an element's Read may leave it untouched; an
            // unusable number thus becomes 0 and later items keep their index.
            var item = element.Empty;
            element.Read(ref reader, ref item);
            list.Add(item);
        }
        return list;
    }

    public void WriteElements(Utf8JsonWriter writer, IEnumerable<T>? items)
    {
        writer.WriteStartArray();
        // Null is written as [], and so comes back as an empty list.
        foreach (var item in items ?? [])
            element.Write(writer, item);
        writer.WriteEndArray();
    }
}

sealed class StoredArray<T>(StoredType<T> element) : StoredType<T[]?>
{
    readonly StoredList<T> list = new(element);

    public override T[] Empty => [];

    public override void Read(ref Utf8JsonReader reader, ref T[]? value)
    {
        if (reader.TokenType == JsonTokenType.StartArray)
            value = list.ReadElements(ref reader).ToArray();
        else
            Misfits.PassOver<T[]>(ref reader);
    }

    public override void Write(Utf8JsonWriter writer, T[]? value) => list.WriteElements(writer, value);
}
