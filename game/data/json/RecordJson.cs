using System.Buffers;
using System.Runtime.CompilerServices;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Game.Data;

/// <summary>
/// Reads and writes records as JSON; saves, requests, answers and master data all go through here.
/// A record's public fields stand in it under their names, in the order of their declaration, and nothing is ever null.
/// </summary>
/// <remarks>
/// Reading is lenient, because servers are not: an unknown key is passed over, a number may stand as text and the
/// reverse, and a key whose value is of no use leaves the field as the constructor made it. The log names such a key.
/// </remarks>
public static class RecordJson
{
    // Texts stay readable; nothing written here ever stands inside a page.
    static readonly JsonWriterOptions Plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static T Read<T>(string text) where T : class => Read<T>(Encoding.UTF8.GetBytes(text));

    public static T Read<T>(ReadOnlySpan<byte> utf8) where T : class => (T)Read(typeof(T), utf8);

    public static object Read(Type type, ReadOnlySpan<byte> utf8) => Fill(type, utf8, null);

    /// <summary>Changes only those fields of a record that the text names.</summary>
    public static void Overwrite(object record, string text) =>
        Fill(record.GetType(), Encoding.UTF8.GetBytes(text), record);

    public static string Write(object record) => Encoding.UTF8.GetString(WriteUtf8(record));

    public static ReadOnlySpan<byte> WriteUtf8(object record)
    {
        var buffer = new ArrayBufferWriter<byte>(1024);
        using var writer = new Utf8JsonWriter(buffer, Plain);
        StoredType.Get(record.GetType()).Write(writer, ref Unsafe.As<object, byte>(ref record));
        writer.Flush();
        return buffer.WrittenSpan;
    }

    /// <summary>A record equal to the given one that shares nothing with it.</summary>
    public static T Copy<T>(T record) where T : class => (T)Read(record.GetType(), WriteUtf8(record));

    static object Fill(Type type, ReadOnlySpan<byte> utf8, object? record)
    {
        var reader = new Utf8JsonReader(utf8);
        try
        {
            reader.Read();
            StoredType.Get(type).Read(ref reader, ref Unsafe.As<object?, byte>(ref record));
        }
        catch (JsonException error)
        {
            throw ObjectPackerException.Create(type, utf8, error);
        }
        finally
        {
            Misfits.Tell(type, utf8);
        }
        return record ?? throw new JsonException($"The text holds no {type.Name}.");
    }
}
